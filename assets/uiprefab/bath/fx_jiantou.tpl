. | pic=👇

. | pic=👇 scale=2.5

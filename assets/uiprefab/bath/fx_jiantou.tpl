. | pic=scene/hand

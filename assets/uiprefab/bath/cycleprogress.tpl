. | inscene
Img_Cycle | 34x34 free by=0,50 ring=#ffab33

. | inscene
Img_Cycle | 34x34 free by=0,22 ring=#ffab33

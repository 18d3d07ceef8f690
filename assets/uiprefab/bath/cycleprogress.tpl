. | inscene
Img_Cycle | 40x40 ring=#ffab33

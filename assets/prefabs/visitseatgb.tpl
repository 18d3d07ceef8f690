Text_UI
  Image_Skill | scale=280 inscene notaps 30x30 ring=#ffab33 filled=0

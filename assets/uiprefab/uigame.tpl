# The main page of a stage. Its background keeps fingers from the scene until the stage begins.
UIBackgroundImage | free veil=#ffffff01
strength | free=left,top by=14,-12 pill space=6
  {0..9} | 36x36 pile
    - | img 34x34 = 🤍
    full | img 36x36 = ❤️
coin | free=right,top by=-14,-12 pill
  - | img 36x36 = 🪙
  Text | text
UP | free=top by=0,-72 692x84 card space=20
  MoneyGroup | badge
    NumberText | text
  ScheduleSlider | slider=#ffab33 x30 grow back=#ecdcc4,#f4e8d4 round=15
    FillArea | free
      ValueText | free text font=20 color=#a4581a
    marker | free=left by=0,4 56x56
      - | img 56x56 = 🐅
  - | img 52x52 = 🏁
ReviveButton | free=bottom by=0,56 btn orange 340x104 breathe
  - | text font=42 = #crossroad_start
TipsGroup | free=bottom by=0,182 tight vbox space=10 align=center
  - | pill x60
    - | text font=30 = #crossroad_tips
  TipsHand | free=bottom by=130,-110 96x96
HoldTips | free=left,bottom by=56,80 tight vbox space=0 align=center notaps
  - | 176x176 pile back=#ffffff50 edge=#ffffffd0,6 round=88 align=center,middle
    - | 110x110 pile back=#ffffff60 edge=#ffffff,5 round=55
      - | free=left,top by=36,-44 img 100x100 pulse=1,0.9,0.6 = 👆
  - | btn orange 260x72 = #crossroad_hold

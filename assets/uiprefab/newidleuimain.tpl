# What the player owns stands at the top, the ways to more at the bottom, and the island between.
MoneyGroup | free=top by=0,-12 692x tight vbox space=8
  - | hbox space=10
    MoneyNumber | pill grow
      - | img 36x36 = 🪙
      GoldText | text
      - | grow
      SText | text font=21 color=#ffe6ae
    RmbNumber | pill
      - | img 36x36 = 💎
      Text | text
  - | hbox space=10
    AnimalNumber | pill grow align=center
      - | img 34x34 = 🦁
      Text | text
    LoveNumber | pill grow align=center
      - | img 34x34 = ❤️
      Text | text
    StudyNumber | pill grow align=center
      - | img 34x34 = 💡
      Text | text

SetMainShow | free
  OwnButtonGroup | free=right,bottom by=-14,312 tight vbox space=12
    MapButton | tool 96x88
      - | img 44x44 = 🗺️
      - | small = #zoo_map
    CollectButton | tool 96x88
      - | img 44x44 = 📖
      - | small = #zoo_collection
    CrossRoadButton | tool 96x88
      - | img 44x44 = 🚸
      - | small = #crossroad_title
  UpButtonGroup | free=bottom by=0,180 tight hbox space=24
    StudyButton | blue orb
      - | img 50x50 = 🎓
      - | text font=22 = #zoo_study
      TipsRed | dot off = !
    TaskButton | orange orb
      - | img 50x50 = 📋
      - | text font=22 = #zoo_tasks
      TipsRed | dot off = !
      Fx_Ui_Bth | free 126x126 off notaps back=#fff3b030 edge=#ffd34d,9 round=63 pulse=0.94,1.06,0.5
    AnimalBuyButton | pink orb
      - | img 50x50 = 🐼
      - | text font=22 = #zoo_animals
      TipsRed | dot off = !
      effectNode | free
    BuildUpButton | green orb
      - | img 50x50 = 🏗️
      - | text font=22 = #zoo_build
      TipsRed | dot off = !
      effectNode | free
  LowerButtonGroup | free=bottom by=0,14 692x tight
    LvUpGroup | card x138 space=16 round=26 shadow=8
      - | 104x104 pile back=#fff3d2,#fbe5b4 edge=#f3d9a4,4 round=20
        IconBg | img 84x84
      - | vbox grow space=6
        Text_1 | big
        - | hbox space=8
          - | text font=24 color=#a98562 = Lv
          LvText | text font=24 color=#a98562
          Text_3 | text font=26 color=#4a9a3a
      LvUpButton | btn 212x90
        ButtonBg_{1..2} | free
        - | img 40x40 = 🪙
        Text_2 | text font=34
        TipsRed | dot off = !
        effectNode | free by=42,30
  Debug | free=left tight vbox off
    Btn_Extend | btn = 1
    Btn_Extend01 | btn = 2
    Btn_Extend02 | btn = 0
BG_Dark | free off

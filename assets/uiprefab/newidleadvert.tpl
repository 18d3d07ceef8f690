. | sheet x450
- | title
  AdvertName | text
CloseButton | close
WordText | text wrap
UIPage/AdvertInfoGroup | vbox grow space=16
  AdvertGroup | hbox grow space=20 align=center,middle
    - | 170x170 pile back=#fff3d2,#fbe5b4 edge=#f3d9a4,4 round=85
      RewardIcon | img 120x120
    - | vbox 330x space=12 align=center,middle
      Text_2 | huge
      ReceiveButton | btn orange 310x92
        - | img 44x44 = 🎬
        Text_1 | text font=34 = #zoo_watch
  RewardGroup | card space=16
    - | vbox grow space=8
      Text_2 | text font=24
      Slider | slider meter x22
    ReceiveButton | btn 190x70
      ButtonBg_{1..2} | free
      - | img 32x32 = 🪙
      NumberText | text font=28

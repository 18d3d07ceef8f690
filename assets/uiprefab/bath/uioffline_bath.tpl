. | dialog
- | title = #offline_title
- | img 130x130 = 🌙
- | soft = #offline_tips
info_group | vbox space=14
  jindutiaobg/content | stat x96 align=center,middle
    - | img 64x64 = 🪙
    Text | huge
  - | align=center
    2xButton | btn orange 360x92
      - | img 46x46 = 🎬
      - | text font=34 = #task_get2x
Button | btn 300x84
  - | text font=32 = #task_get
tipsbg | vbox space=2 align=center
  offlinetime | soft
  offlinetimetips | soft

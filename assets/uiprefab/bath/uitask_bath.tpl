. | sheet x440
- | title = #task_title
Button_close | close
info_group | vbox space=18 grow
  - | row space=16
    - | img 96x96 = 🎯
    - | vbox grow space=4
      tasktitle | big
      tasktips | soft wrap
  jindutiaobg | row space=12
    bar | meter
    profitnumber | text
  content_reward | stat x70 align=center,middle
    - | soft = #task_reward
    money | img 44x44 = 🪙
    diamond | img 44x44 = 💎
    Text | text font=34
  - | row space=20 align=center
    Button_get | btn 250x84
      - | text font=32 = #task_get
    2xButton | btn orange 250x84
      - | img 44x44 = 🎬
      - | text font=32 = #task_get2x
    Button_go | btn blue 280x84
      - | text font=32 = #task_btn

. | sheet x430
- | title = #passengers_title
info_group | vbox space=20 grow align=center,middle
  - | row space=20
    - | img 130x130 = 📢
    txt | text grow wrap font=30
  - | row space=20 align=center
    Button | btn blue 230x88
      - | text font=32 = #quickmoney_no
    2xButton | btn orange 300x88
      - | img 46x46 = 🎬
      - | text font=32 = #watch_video

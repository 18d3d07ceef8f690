. | dialog
- | title = #bighongbao_title
info_group | vbox space=18 align=center
  - | img 190x190 breathe = 🧧
  jindutiaobg/content | row space=10 align=center
    - | img 60x60 = 💎
    Text | huge
  - | soft = #bighongbao_tips
  txtid | small off
  - | row space=20 align=center
    Button | btn blue 220x88
      - | text font=32 = #quickmoney_no
    2xButton | btn orange 280x88
      - | img 46x46 = 🎬
      - | text font=32 = #watch_video

. | dialog
- | title = #diamond_title
close | close
diamondreward | vbox space=16 align=center
  - | img 130x130 = 🏴‍☠️
  tips1 | text wrap font=28
  diamond | row space=12 align=center
    - | img 76x76 = 💎
    number | huge font=64
      - | free fx=✨ loop
  tipsbg/tips2 | soft wrap
  Content | row space=20 align=center
    okButton | btn 240x88 = #diamond_btn
    2xButton | btn orange 240x88
      - | img 46x46 = 🎬
      - | text font=34 = ×2

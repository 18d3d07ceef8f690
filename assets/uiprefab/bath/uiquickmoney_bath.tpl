. | sheet x430
- | title = #quickmoney_title
info_group | vbox space=20 grow align=center,middle
  - | row space=20
    - | img 130x130 = 👼
    - | vbox grow space=8
      - | text wrap font=28 = #quickmoney_tips
      jindutiaobg/content | row space=10
        money | img 56x56 = 🪙
        diamond | img 56x56 = 💎
        Text | huge font=44
  - | row space=20 align=center
    Button | btn blue 230x88
      - | text font=32 = #quickmoney_no
    2xButton | btn orange 300x88
      - | img 46x46 = 🎬
      - | text font=32 = #quickmoney_yes

. | sheet
- | title = #casher_title
Button_close | close
info_group | row
  casher | stat grow
    - | img 40x40 = 🛎️
    - | soft = #casher_number
    number | text
  jindutiaobg | stat grow
    - | img 40x40 = ⏱️
    content/Text | text
Scroll View | scroll grow
  Viewport/Content | vbox space=12
    casheradd | card
      - | img 64x64 = 🧑‍💼
      - | vbox grow
        - | text font=28 = #casher_addtitle
        txt | soft wrap
      lvmax | img off = ✅
      Button | btn
        - | img 36x36 = 🪙
        content/Text | text
    casher_{0..7} | card off
      - | img 64x64 = 🛎️
        numberbg | badge free=right,bottom by=6,-6 x32 pad=10,0 round=16
          number | text font=20
      - | vbox grow
        - | hbox space=6
          - | text font=28 = Lv
          lvbg/lv | text font=28
        nowefficiency/number | soft
      jindutiaobg | hbox space=4
        - | img 44x44 = 🧍
        content/Text | text
      lvmax | img off = ✅
      Button_{} | btn
        - | img 36x36 = 🪙
        content/Text | text

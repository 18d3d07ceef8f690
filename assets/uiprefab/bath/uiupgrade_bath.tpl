. | sheet
title | title text
Button_close | close
info_group | vbox space=12
  - | row space=16
    icon | img 116x116
    - | vbox grow space=6
      - | row
        name | big
        Button_info | btn blue 56x56 = i
      txt | soft
      jindutiaobg | row space=8
        - | text = Lv
        nowlv | text
        bar | meter
          fx_ui_jindutiao | free fx=✨ waits
        nextlv | soft
        profitnumber | text
  - | row
    price | stat grow
      - | img 40x40 = 🪙
      number | text
    seat | stat grow
      - | img 40x40 = 🪑
      number | text
    queue | stat grow
      - | img 40x40 = 🧍
      number | text
    efficiency | stat grow
      - | img 40x40 = ⏱️
      number | text
upgrade_group | vbox space=12
  price_up | card
    - | img 60x60 = 💰
    - | vbox grow
      name | text
      txt | soft wrap
    lvmax | img off = ✅
    Buttonmax | btn blue vbox 148x76 space=0 align=center,middle
      Text | row align=center
        Text | small
      content | row space=6 tight
        - | img 28x28 = 🪙
        Text | text
    Button | btn
      - | img 36x36 = 🪙
      content/Text | text
  seat_up | card
    - | img 60x60 = 🪑
    - | vbox grow
      - | text = #seat_title
      - | soft wrap = #seat_tips
    lvmax | img off = ✅
    Button | btn
      - | img 36x36 = 🪙
      content/Text | text
  efficiency_up | card
    - | img 60x60 = ⏱️
    - | vbox grow
      - | text = #efficiency_title
      - | soft wrap = #efficiency_tips
    lvmax | img off = ✅
    Button | btn
      - | img 36x36 = 🪙
      content/Text | text
- | pile
  table | row
    previousButton | arrow = ‹
    - | grow
    nextButton | arrow = ›
  label_group | tight hbox space=10
    content | 18x18 pile
      bai | image 14x14 back=#ecdcc4 round=7
      huang | image 18x18 back=#ffab33 round=9 off
level_list | button off free veil=#2b1a1080 pile
  bg | 660x free tight vbox space=16 pad=24 align=center,top back=#fffaf0,#fdeccb edge=#ffffff,5 round=34 shadow=18 ink=#6b4226,,26
    title | text
    Scroll View | scroll=x x250
      Viewport/Content | hbox space=12
        iconbg | card vbox 120x x230 align=center,middle
          Icon | img 90x90
        iconbg1 | card vbox 160x x230 align=center,middle space=6
          - | hbox tight space=6
            - | text = Lv
            lv | text
          Icon | img 90x90
          profitnumber | text
          jindutiaobg/bar | meter
          getbg | free=right,top by=-8,-8 img 30x30 = 🔒

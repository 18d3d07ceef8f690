. | sheet x380
- | title = #locker_title
Button_close | close
info_group | vbox space=14
  - | row space=16
    - | img 100x100 = 🚪
    - | vbox grow space=8
      - | soft = #locker_tips
      jindutiaobg | row space=8
        - | text = Lv
        nowlv | text
        bar | meter
          fx_ui_jindutiao | free fx=✨ waits
        nextlv | soft
  - | row
    seattotal | stat grow
      - | img 40x40 = 🗄️
      number | text
    seated | stat grow
      - | soft = #occupiedseat
      number | text
    efficiency | stat grow
      - | img 40x40 = 🚶
      number | text
upgrade_group/seat_up | card
  - | img 60x60 = 🗄️
  - | vbox grow
    - | text = #locker_addtitle
    - | soft wrap = #locker_addtips
  lvmax | img off = ✅
  Button | btn
    - | img 36x36 = 🪙
    content/Text | text

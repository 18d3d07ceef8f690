. | sheet x380
- | title = #gate_title
Button_close | close
info_group | vbox space=14
  - | row space=16
    - | img 100x100 = 🛁
    - | vbox grow space=8
      - | soft = #gate_tip
      jindutiaobg | row space=8
        - | text = Lv
        nowlv | text
        bar | meter
          fx_ui_jindutiao | free fx=✨ waits
        nextlv | soft
  efficiency | stat
    - | img 40x40 = 🚶
    - | soft = #passenger_flow
    number | text
upgrade_group/efficiency_up | card
  - | img 60x60 = 📣
  - | text grow = #passengers_title
  lvmax | img off = ✅
  Button | btn
    - | img 36x36 = 🪙
    content/Text | text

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
    content/Text | text = #efficiency_casher_total
Scroll View | scroll grow
  Viewport/Content | vbox space=12
    casheradd | card
      - | img 60x60 = 🧑‍💼
      - | vbox grow
        - | text = #casher_addtitle
        txt | soft wrap = #casher_addtips
      lvmax | img off = ✅
      Button | btn
        - | img 36x36 = 🪙
        content/Text | text
    casher_{0..7} | card off
      numberbg | badge
        number | text
      - | vbox grow
        - | row
          - | text = Lv
          lvbg/lv | text
        nowefficiency/number | soft = #efficiencynum
      jindutiaobg | row
        - | img 40x40 = 🧍
        content/Text | text
      lvmax | img off = ✅
      Button_{} | btn
        - | img 36x36 = 🪙
        content/Text | text

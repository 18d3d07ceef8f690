. | sheet x860
- | title = #overview_title
Button_close | close
info_group | vbox space=12
  - | row
    MoneyST | stat grow
      - | img 40x40 = 🪙
      SText | text
    jindutiao1bg | stat grow
      - | img 40x40 = 🧍
      - | soft = #overview_mpp
      content/Text | text
  - | row
    1002 | button card vbox grow=1 10x132 align=center,middle space=4
      - | img 44x44 = 🛁
      - | soft = #overview_kll
      content | align=center
        Text | text
      group | free
        bad | dot = !
    1001 | button card vbox grow=1 10x132 align=center,middle space=4
      - | img 44x44 = 🚪
      - | soft = #overview_locker
      Text | text
      group | free
        bad | dot = !
    1080 | button card vbox grow=1 10x132 align=center,middle space=4
      - | img 44x44 = 🛎️
      - | soft = #overview_casher
      content | align=center
        Text | text
      group | free
        bad | dot = !
- | soft = #overview_tips
Scroll View | scroll grow
  Viewport/Content | vbox space=12
    service_{1003..1014} | button card off
      icon | img 84x84
      - | vbox grow space=4
        - | row
          name | text grow
          bad | badge x34 red flat round=17 ink=#ffffff,#a03028,21 = #overview_bad
          good | badge x34 green flat round=17 ink=#ffffff,#2f7a2c,21 = #overview_good
        txt | soft wrap
      - | img 30x30 = ▶️

. | sheet x860
- | title = #superupgrade_title
Button_close | close
- | soft = #superupgrade_tips
Scroll View | scroll grow
  Viewport/Content | grid=2 space=14
    city_0 | card vbox space=8 pad=14 off
      - | row
        icon | img 72x72
        - | vbox grow
          name | text
          xiaoguo | text font=30 color=#b89b7c
      txt | soft font=20
      - | row space=10
        lvtxt | 44x44 pile
          Image | 44x44 image back=#ecdcc4 round=22
          lvnumber | text
        jindutiaobg | pile grow
          bar | meter
      lvmax | x60 pile off
        - | img 48x48 = ✅
      Button_0 | btn orange 0x60
        - | img 34x34 = 💎
        content/Text | text

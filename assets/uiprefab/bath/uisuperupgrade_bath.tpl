. | sheet x860
- | title = #superupgrade_title
Button_close | close
- | soft = #superupgrade_tips
Scroll View | scroll grow
  Viewport/Content | grid=2 space=14
    city_0 | vbox space=8 pad=14 back=#7a5641,#5f402e edge=#f3d9b0,3 round=22 ink=#ffffff,,24 off
      - | row
        icon | img 72x72
        - | vbox grow
          name | text
          xiaoguo | text font=30
      txt | text font=20 color=#e8d3bd
      - | row space=10
        lvtxt | 44x44 pile
          Image | 44x44 image back=#a98870 round=22
          lvnumber | text
        jindutiaobg | pile grow
          bar | meter back=#4a3022,#4a3022
      lvmax | x60 pile off
        - | img 48x48 = ✅
      Button_0 | btn orange 0x60
        - | img 34x34 = 💎
        content/Text | text

. | sheet x610
- | title = #2xbuff_title
Button_close | close
info_group | vbox space=10
  - | row space=16
    - | img 90x90 = 📣
    tips | soft grow wrap
  jindutiaobg | pile
    bar | meter x40
    time | text font=24
- | hbox space=8 align=center
  number{0..5} | x50 grow align=center,middle back=#ffffff,#fff3dd edge=#f3e0c4,3 round=16 ink=#6b4226,,24 text
info_groupdown | vbox space=16
  - | card vbox space=10
    - | soft = #2xbuffdiamond_tips
    jindutiaobg | row space=14
      bar | meter x34 grow
      diamondreward | row space=8
        - | img 44x44 = 💎
        title | big
        cdtime | text
        Button | btn 150x66 = #task_get
  - | align=center
    Button | btn orange 340x88
      - | img 46x46 = 🎬
      - | text font=34 = #main_dcbtn

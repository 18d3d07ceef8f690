# First what chests cost; then they open card by card; at last all that was in ten of them.
diamondreward | sheet x560
  Image | free
    title | title text by=0,32
  close | close
  - | row space=20 align=center
    - | img 150x150 breathe = 🎁
    - | vbox space=10 align=center
      - | text = #chest_tips
      - | pill
        tips1 | text
  - | row space=14
    - | card vbox grow=1 10x align=center space=12
      - | big = #chest_open1
      m1xButton | btn 270x78
        - | img 42x42 = 🪙
        content/Text | text font=32
      d1xButton | btn orange 270x78
        - | img 42x42 = 💎
        content/Text | text font=32
    - | card vbox grow=1 10x align=center space=12
      - | big = #chest_open10
      m10xButton | btn 270x78
        - | img 42x42 = 🪙
        content/Text | text font=32
      d10xButton | btn orange 270x78
        - | img 42x42 = 💎
        content/Text | text font=32
dark | free veil=#2b1a10c8 off
chestopen | free vbox align=center,middle space=22 animator off
  tips | text off
  chestbg | align=center
    chest | 170x170 pile
      - | img 170x170 = 🎁
      numberbg | badge free=right,top by=14,0 x50 round=25
        number | text font=32
  zswcard | 340x430 image ink=#6b4226,,26 vbox align=center,top space=12 pad=24,22
    Imagetitle | align=center
      title | text font=34 color=#6b4226
    - | 180x180 pile
      Imagezsw | img 180x180
      Imagelevel | badge free=right,bottom by=10,-4
        leveltxt | text
    content | align=center
      Text | text font=36 color=#4a9c30
    jindutiaobg | pile x36
      bar | meter
      profitnumber | text font=24 color=#6b4226
    back | free pile back=#ff8d78,#ec5a48 edge=#ffffff,6 lip=#b93a30,6 round=24 shadow=6
      - | img 170x170 = 🎁
  Button | btn 340x88
    - | text font=32
  Button_re | btn orange 380x88 off
    - | img 46x46 = 🎬
    - | text font=32 = #chest_button1
chestfinish | sheet x900 off
  - | title = #chest_tips1
  Scroll View | scroll grow
    Viewport/Content | grid=4 space=12
      decoration | x224 image ink=#6b4226,,22 vbox align=center,top space=6 pad=10,12
        Imagetitle | align=center
          title | text font=20
        - | 84x84 pile
          Imagezsw | img 84x84
          Imagelevel | badge free=right,bottom by=10,-4
            leveltxt | text
        content | align=center
          Text | text font=24 color=#4a9c30
        jindutiaobg | pile x25
          bar | meter
          profitnumber | text font=17
  - | row space=20 align=center
    Button_re | btn orange 310x88
      - | img 46x46 = 🎬
      - | text font=30 = #chest_button1
    okButton | btn 280x88
      - | text font=32 = #chest_button

decorate | sheet x480
  Image | free
    title | title text by=0,32
  close | close
  - | row space=10
    zswcard_{0..3} | vbox grow=1 10x284 align=center,top space=6 pad=8,10 back=#ffffff,#fff3dc edge=#f3e0c4,3 lip=#e9cfa5,4 round=20 ink=#6b4226,,22
      Imagetitle | align=center
        title | text font=21
      - | pile 84x84
        Imagezsw | img 84x84
        unlock | pile free back=#6b422680 round=16
          - | img 40x40 = 🔒
        Imagelevel | free=right,bottom by=8,-6 32x32 pile back=#ffc45c,#ffa03a edge=#ffffff,3 round=16 ink=#ffffff,#a4581a,18
          leveltxt | text
        Fx_Glow | free fx=✨ waits
      content | align=center
        Text | text font=24 color=#5cae3c
      jindutiaobg | pile x28
        bar | meter
        profitnumber | text font=18
      okButton_{} | btn 130x60
        tips | text
table | free=bottom x84 row pad=24,0,24,24
  previousButton | arrow = ‹
  - | grow
  nextButton | arrow = ›
label_group | free=bottom by=0,45 tight hbox space=10
  content | 18x18 pile
    bai | image 14x14 back=#ecdcc4 round=7
    huang | image 18x18 back=#ffab33 round=9 off

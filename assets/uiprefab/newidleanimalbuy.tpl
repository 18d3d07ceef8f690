. | sheet
- | title = #zoo_buy_title
CloseButton | close
UIPage | vbox grow space=10
  NumberGroup | hbox x40 space=8 align=center
    - | img 34x34 = 🐾
    Text_2 | text font=30
  AnimalBuygroup | grow
    Cell | x136 pad=0,0,0,12
      OpenGroup | card grow
        Parameter | hbox grow space=16
          AnimalIcon | img 96x96
          - | vbox space=2 align=left,middle
            Text_1 | text font=29
            - | hbox space=6
              - | img 24x24 = 🐾
              NumberText | soft
        BuyButton | btn 196x76
          ButtonBg_{1..2} | free
          - | img 34x34 = 🪙
          Text | text font=30
          effectNode | free off
            - | hand by=70,-24 76x76
      LockGroup | card grow back=#eef6e4,#dcebcb edge=#c9dcb2,3 lip=#b4cb9a,4
        Parameter | hbox grow space=16
          AnimalIcon | img 96x96
          - | vbox grow space=2 align=left,middle
            Text_1 | text font=29
            Text_3 | soft
          - | img 50x50 = 🔒

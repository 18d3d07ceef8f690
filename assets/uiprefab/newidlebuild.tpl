. | sheet
- | title = #zoo_build_title
CloseButton | close
UIPage | grow
  OpenInfogroup | x248 pad=0,0,0,12
    UIBuild_LvUp | card vbox grow space=8 align=left,middle
      ParameterGroup/Parameter | space=8
        Parameter_1 | hbox x50 space=12
          Icon | img 50x50
          Text_1 | text font=31
          - | grow
          Text_2 | text font=23 color=#a98562
        Parameter_2 | hbox x70 space=12
          - | 50x50 pile back=#ffeec4,#f8d998 round=14
            Icon | img 46x46
          - | vbox grow space=0 align=left,middle
            Text_1 | text font=23
            - | hbox space=8
              - | soft = Lv
              Level/LvText | soft
              Text_3 | text font=23 color=#4a9a3a
          Button | btn 178x70
            ButtonBg_{1..2} | free
            - | img 32x32 = 🪙
            NeedGoldNum | text
            effectNode | free off
              - | hand by=66,-14 64x64
        Parameter_3 | hbox x70 space=12
          Icon | img 50x50 = 🏡
          - | vbox grow space=0 align=left,middle
            Text_2 | text font=23
            - | hbox space=8
              - | soft = ⭐
              Level/LvText | soft
              Text_3 | text font=23 color=#4a9a3a
          Button | btn pink 178x70
            ButtonBg_{1..2} | free
            - | img 32x32 = ❤️
            NeedGoldNum | text
            effectNode | free off
              - | hand by=66,-14 64x64
    LockInfogroup | card grow back=#eef6e4,#dcebcb edge=#c9dcb2,3 lip=#b4cb9a,4
      UIBuild_LvUp/ParameterGroup | hbox grow space=24
        - | 170x170 pile back=#ffffffb0 round=85
          AnimalIcon | img 136x136
        - | vbox grow space=10 align=left,middle
          Text_Name | text font=34
          Text_First | soft off
          OpenButton | btn 240x80
            ButtonBg_{1..2} | free
            - | img 36x36 = 🪙
            Text_2 | text font=32
            effectNode | free off
              - | hand

UIBg | free veil=#00000001
  Effect | free=top by=0,-380 10x10
  UIShowGroup | free
    - | free=top by=0,-160 tight vbox space=6 pad=48,18,48,22 align=center back=#ffc45c,#ff9a2e edge=#ffffff,6 round=44 shadow=10 ink=#ffffff,#a4581a,46
      TitleText | text
      - | text font=30 = #zoo_opened
    OkButton | free=bottom by=0,110 btn 320x100
      ButtonText | text font=36 = #zoo_ok
      effectNode | free off
        - | hand

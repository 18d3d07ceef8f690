. | full pad=0 back=#ffe9a8,#ffc971
- | free 900x900 image back=#ffffff50 round=450
- | free 640x640 image back=#ffffff70 round=320
RawImage | free by=0,-20 500x500
ReceiveBg | free
  MoneyGroup | free=top by=0,-14 692x tight hbox space=10
    Money_1 | pill grow
      GoldIcon | img 36x36
      Text | text
      - | grow
      MText | text font=21 color=#ffe6ae
    Money_2 | pill
      - | img 34x34 = ⭐
      Text | text
    Money_3 | pill
      - | img 34x34 = 💎
      Text | text
  - | free=top by=0,-140 tight vbox space=6 pad=48,18,48,22 align=center back=#ffc45c,#ff9a2e edge=#ffffff,6 round=44 shadow=10 ink=#ffffff,#a4581a,46
    TitleText | text
    - | text font=30 = #zoo_new_animal
  Fx_Glow | free 10x10
    - | free by=-270,40 10x10 fx=effect/balloon loop
    - | free by=280,-30 10x10 fx=effect/balloon loop
    - | free by=-230,220 10x10 fx=effect/sparkle loop
    - | free by=240,150 10x10 fx=effect/sparkle loop
    - | free by=60,270 10x10 fx=effect/sparkle loop
  CloseButton | free=bottom by=0,130 btn 320x100
    - | text font=36 = #zoo_ok
    effectNode | free off
      - | hand

# The box reaches down to the present itself.
Fx_aixin_Modle | box=11,32,11 boxat=0,1,0
  - | at=0,11,0 scale=8
    - | inscene notaps breathe 50x50 pile align=center,middle back=#ffffff,#ffe9ee edge=#ff8fa3,4 round=25 shadow=3
      - | img 32x32 = ❤️
  effectNode | at=0,11,0 scale=8 off
    - | inscene notaps
      - | img 40x40 free by=24,-28 swing=-8,8,0.5 = 👆
SceneButton | scale=8
  FlutterText | inscene notaps by=0,34 text font=20 color=#ffffff outline=#8a4b12 animator off
  moneyeffect | fx=effect/heart waits

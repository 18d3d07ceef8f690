Fx_jinbi_Modle | inscene notaps breathe scale=8 52x52 pile align=center,middle back=#ffffff,#fff3d0 edge=#f5b932,4 round=26 shadow=3 box=1.3,1.3,1.3
  - | img 36x36 = 🪙
  effectNode | off img 40x40 free by=26,-30 = 👆
SceneButton
  FlutterText | inscene notaps scale=8 text font=18 color=#ffffff outline=#8a4b12 animator off
  moneyeffect | fx=🪙 waits

- | scale=8
  SceneFlutterText01 | inscene notaps by=0,44 text font=18 color=#ffe27a outline=#8a4b12 animator

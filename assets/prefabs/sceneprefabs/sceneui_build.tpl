SceneButton | scale=8
  FlutterText | inscene notaps text font=24 color=#ffffff outline=#3c8a36 animator

SceneButton
  FlutterText | inscene notaps scale=8 text font=24 color=#ffffff outline=#3c8a36 animator = ⬆️

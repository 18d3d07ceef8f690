SceneFlutterText01 | animator

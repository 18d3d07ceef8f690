. | full pad=0 back=#7fd0f2,#4fb2e6
MapBg | free
  MoneyGroup | free=left,top by=14,-16 600x tight hbox space=10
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
  CloseButton | close by=-18,-8
  SceneGroup_1 | free by=0,452 692x180 hbox space=8 pad=18,10,18,38 align=center,middle back=#c8f0ff,#a4dcf6 edge=#ffffff,4 round=34 shadow=5 ink=#ffffff,#5b4a3a,21
    Scene_{0..4} | 122x122 button pile back=#fbfdff,#edf4fa round=61
      Picture | free 88x88 image = 🏝️
      StarBg | free=bottom by=0,-30 112x30 hbox space=3 align=center,middle
        StarIcon | img 24x24
        StarNum | text
      MapName | free=bottom by=0,-30 150x30 text
      Perfecttext | free=right,top by=4,4 34x34 text font=26 = ✅
      - | free=right,bottom by=4,2 50x50 notaps
        LockIcon | free image = 🔒
      TipsBubbleNode | free=top by=0,10 10x10 notaps
    BigLock | free notaps 96x96 image = 🔒
      StarBg | free=bottom by=0,-36 tight pill x40
        StarIcon | img 28x28 = ⭐
        StarNum | text font=25
  SceneGroup_2 | free by=0,262 692x180 hbox space=8 pad=18,10,18,38 align=center,middle back=#ece6f6,#d3c9ea edge=#ffffff,4 round=34 shadow=5 ink=#ffffff,#5b4a3a,21
    Scene_{5..9} | 122x122 button pile back=#fbfdff,#edf4fa round=61
      Picture | free 88x88 image = 🏙️
      StarBg | free=bottom by=0,-30 112x30 hbox space=3 align=center,middle
        StarIcon | img 24x24
        StarNum | text
      MapName | free=bottom by=0,-30 150x30 text
      Perfecttext | free=right,top by=4,4 34x34 text font=26 = ✅
      - | free=right,bottom by=4,2 50x50 notaps
        LockIcon | free image = 🔒
      TipsBubbleNode | free=top by=0,10 10x10 notaps
    BigLock | free notaps 96x96 image = 🔒
      StarBg | free=bottom by=0,-36 tight pill x40
        StarIcon | img 28x28 = ⭐
        StarNum | text font=25
  SceneGroup_3 | free by=0,72 692x180 hbox space=8 pad=18,10,18,38 align=center,middle back=#ffeec2,#fbd995 edge=#ffffff,4 round=34 shadow=5 ink=#ffffff,#5b4a3a,21
    Scene_{10..14} | 122x122 button pile back=#fbfdff,#edf4fa round=61
      Picture | free 88x88 image = 🏜️
      StarBg | free=bottom by=0,-30 112x30 hbox space=3 align=center,middle
        StarIcon | img 24x24
        StarNum | text
      MapName | free=bottom by=0,-30 150x30 text
      Perfecttext | free=right,top by=4,4 34x34 text font=26 = ✅
      - | free=right,bottom by=4,2 50x50 notaps
        LockIcon | free image = 🔒
      TipsBubbleNode | free=top by=0,10 10x10 notaps
    BigLock | free notaps 96x96 image = 🔒
      StarBg | free=bottom by=0,-36 tight pill x40
        StarIcon | img 28x28 = ⭐
        StarNum | text font=25
  SceneGroup_4 | free by=0,-118 692x180 hbox space=8 pad=18,10,18,38 align=center,middle back=#e0f5c4,#c2e69c edge=#ffffff,4 round=34 shadow=5 ink=#ffffff,#5b4a3a,21
    Scene_{15..19} | 122x122 button pile back=#fbfdff,#edf4fa round=61
      Picture | free 88x88 image = 🌴
      StarBg | free=bottom by=0,-30 112x30 hbox space=3 align=center,middle
        StarIcon | img 24x24
        StarNum | text
      MapName | free=bottom by=0,-30 150x30 text
      Perfecttext | free=right,top by=4,4 34x34 text font=26 = ✅
      - | free=right,bottom by=4,2 50x50 notaps
        LockIcon | free image = 🔒
      TipsBubbleNode | free=top by=0,10 10x10 notaps
    BigLock | free notaps 96x96 image = 🔒
      StarBg | free=bottom by=0,-36 tight pill x40
        StarIcon | img 28x28 = ⭐
        StarNum | text font=25
  SceneGroup_5 | free by=0,-308 692x180 hbox space=8 pad=18,10,18,38 align=center,middle back=#ffe2ec,#fcc3d6 edge=#ffffff,4 round=34 shadow=5 ink=#ffffff,#5b4a3a,21
    Scene_{20..24} | 122x122 button pile back=#fbfdff,#edf4fa round=61
      Picture | free 88x88 image = 🌺
      StarBg | free=bottom by=0,-30 112x30 hbox space=3 align=center,middle
        StarIcon | img 24x24
        StarNum | text
      MapName | free=bottom by=0,-30 150x30 text
      Perfecttext | free=right,top by=4,4 34x34 text font=26 = ✅
      - | free=right,bottom by=4,2 50x50 notaps
        LockIcon | free image = 🔒
      TipsBubbleNode | free=top by=0,10 10x10 notaps
    BigLock | free notaps 96x96 image = 🔒
      StarBg | free=bottom by=0,-36 tight pill x40
        StarIcon | img 28x28 = ⭐
        StarNum | text font=25
  GetIntoButton | free=bottom by=0,24 btn 300x96
    - | text font=36 = #zoo_enter
- | free by=0,-526 10x10 notaps
  SceneInfo | free tight alpha=1 vbox space=4 pad=34,14 align=center back=#4b382ee8,#3a2a22e8 round=34 ink=#ffffff,,28
    NameText | text font=34
    SceneTipsText | text font=24
TipsBubble | free off 60x60 image breathe = ❗
TipsPointer | free off 56x56 image breathe = 📍
CoinEffect | free off 10x10
  - | free fx=🪙
  UIFlutterText | free 200x44
    Text | text font=32 color=#ffe27a outline=#8a4b12 animator
CoinEffect_2 | free off 10x10
  - | free fx=🪙
  UIFlutterText | free 200x44
    Text | text font=32 color=#ffe27a outline=#8a4b12 animator
CoinEffect_3 | free off 10x10
  - | free fx=🪙
  UIFlutterText | free 200x44
    Text | text font=32 color=#ffe27a outline=#8a4b12 animator
CoinEffect_4 | free off 10x10
  - | free fx=🪙
  UIFlutterText | free 200x44
    Text | text font=32 color=#ffe27a outline=#8a4b12 animator
CoinEffect_5 | free off 10x10
  - | free fx=🪙
  UIFlutterText | free 200x44
    Text | text font=32 color=#ffe27a outline=#8a4b12 animator

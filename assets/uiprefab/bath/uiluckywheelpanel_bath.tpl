. | sheet x870 space=10
Tittle | free
  - | title = #spin_title
  CloseButton | close
- | pill
  times | text
wheel | 560x560 pile
  - | free back=#ff9a2e,#f07a1e round=280 shadow=8
  RotateImg | free wheel
    Image1 | free 528x528 turn=0,0,0 slice=#ffd76e filled=0.1667
      Icon | free=top by=0,-34 tight vbox space=0 align=center
        - | img 72x72 = 🪙
        Text | text font=28 color=#7a3c10 outline=#ffffffb0
      black | free slice=#b5a698 filled=0.1667 off
        - | img free=top by=0,-60 70x70 = ✅
    Image2 | free 528x528 turn=0,0,-60 slice=#ff9fb0 filled=0.1667
      Icon | free=top by=0,-34 tight vbox space=0 align=center
        - | img 72x72 = 💎
        Text | text font=28 color=#7a3c10 outline=#ffffffb0
      black | free slice=#b5a698 filled=0.1667 off
        - | img free=top by=0,-60 70x70 = ✅
    Image3 | free 528x528 turn=0,0,-120 slice=#ffe9a8 filled=0.1667
      Icon | free=top by=0,-34 tight vbox space=0 align=center
        - | img 72x72 = 🪙
        Text | text font=28 color=#7a3c10 outline=#ffffffb0
      black | free slice=#b5a698 filled=0.1667 off
        - | img free=top by=0,-60 70x70 = ✅
    Image4 | free 528x528 turn=0,0,-180 slice=#9fd6ff filled=0.1667
      Icon | free=top by=0,-34 tight vbox space=0 align=center
        - | img 72x72 = 💎
        Text | text font=28 color=#7a3c10 outline=#ffffffb0
      black | free slice=#b5a698 filled=0.1667 off
        - | img free=top by=0,-60 70x70 = ✅
    Image5 | free 528x528 turn=0,0,-240 slice=#ffc45c filled=0.1667
      Icon | free=top by=0,-34 tight vbox space=0 align=center
        - | img 72x72 = 🪙
        Text | text font=28 color=#7a3c10 outline=#ffffffb0
      black | free slice=#b5a698 filled=0.1667 off
        - | img free=top by=0,-60 70x70 = ✅
    Image6 | free 528x528 turn=0,0,-300 slice=#c9b3ff filled=0.1667
      Icon | free=top by=0,-34 tight vbox space=0 align=center
        - | img 72x72 = 💎
        Text | text font=28 color=#7a3c10 outline=#ffffffb0
      black | free slice=#b5a698 filled=0.1667 off
        - | img free=top by=0,-60 70x70 = ✅
  - | free 548x548 back=#ffffff01 edge=#ff9a2e,14 round=274
  - | free back=#ffffff01 edge=#ffffff,7 round=280
  - | free 92x92 pile back=#ffffff,#ffe9c8 edge=#ffb347,6 round=46 shadow=5
    - | img 60x60 = ⭐
  - | free=top by=0,22 img 66x66 = 🔻
cdtime | soft
YesBtn | btn 320x88
  - | text font=34 = #spin_start
ADBtn | btn orange 360x88
  - | img 46x46 = 🎬
  - | text font=32 = #spin_video

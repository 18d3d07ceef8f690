# Written by tools/zoo_layout.py.
. | box=36,4,36 boxat=0,2,0
effect_node | at=0,2,0
  Fx_Ui_Hand | off at=0,4,0 scale=8
    - | inscene notaps
      - | img 64x64 free by=20,-24 swing=-8,8,0.5 = 👆
body | clips=build:0.6
  - | at=0,0.02,0 scale=8 floor=4.5,4.5,#e4f4fb,#d3ebf6
  - | at=-18,0,0 turn=90 scale=8 wall=4.5,0.38,#ffc94d,0.25
  - | at=0,0,-18 scale=8 wall=4.5,0.38,#ffc94d,0.25
  - | at=18,0,0 turn=90 scale=8 wall=4.5,0.38,#ffc94d,0.25
  - | at=0,0,18 scale=8 wall=4.5,0.38,#ffc94d,0.25
  - | at=-13,0,13 pic=🪨 scale=6
  - | at=13,0,14 pic=🌲 scale=15
  - | at=-18,2.8,-18 pic=⭐ scale=3.4
  - | at=-18,2.8,18 pic=⭐ scale=3.4
  - | at=18,2.8,-18 pic=⭐ scale=3.4
  - | at=18,2.8,18 pic=⭐ scale=3.4
- | at=14,0,19.4 pic=scene/guest_4 scale=1
- | at=-6,0,19.4 pic=scene/guest_6 scale=1
- | at=-19.4,0,-2 pic=scene/guest_1 scale=1
- | at=-10,0,19.4 pic=scene/guest_3 scale=1
- | at=-14,0,19.4 pic=scene/guest_5 scale=1
- | at=-19.4,0,10 pic=scene/guest_2 scale=1
- | at=18,1,-18 scale=8
  - | inscene notaps tight pad=7,1 back=#b87a45,#955a2b edge=#ffffff,2 round=7 shadow=2 ink=#ffffff,#6b3f1c,14
    level | text

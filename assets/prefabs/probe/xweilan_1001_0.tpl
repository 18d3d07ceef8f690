# Written by tools/zoo_layout.py.
. | box=36,4,36 boxat=0,2,0
effect_node | at=0,2,0
  Fx_Ui_Hand | off at=0,4,0 scale=8
    - | inscene notaps
      - | img 64x64 free by=20,-24 swing=-8,8,0.5 = 👆
animation
  close
    - | at=18,5,0 scale=8
      - | inscene notaps tight pad=4,4 back=#fffdf2,#f3ead8 edge=#e2cfae,2 round=14
        - | img 24x24 = 🔒
body | clips=build:0.6
  - | at=0,0.02,0 scale=8 floor=4.5,4.5,#c3cfae,#b8c5a2
  - | at=-18,0,0 turn=90 scale=8 wall=4.5,0.38,#ffc94d,0.25
  - | at=0,0,-18 scale=8 wall=4.5,0.38,#ffc94d,0.25
  - | at=18,0,0 turn=90 scale=8 wall=4.5,0.38,#ffc94d,0.25
  - | at=0,0,18 scale=8 wall=4.5,0.38,#ffc94d,0.25
  - | at=-3,0,4 pic=prefabs/Animal/animal_001a paint=#34405acc
  - | at=13,0,-13 pic=🚧 scale=5
  - | at=13,0,13 pic=🚧 scale=5

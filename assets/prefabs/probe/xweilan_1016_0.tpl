# Written by tools/zoo_layout.py.
. | box=36,4,36 boxat=0,2,0
effect_node | at=0,2,0
animation
  close
    - | at=0,5,0 pic=🔒 scale=8
body | clips=build:0.6
  - | at=0,0.02,0 scale=8 floor=4.5,4.5,#c9d3b4,#bfcaa9
  - | at=-18,0,0 turn=90 scale=8 wall=4.5,0.38,#ffc94d
  - | at=0,0,-18 scale=8 wall=4.5,0.38,#ffc94d
  - | at=18,0,0 turn=90 scale=8 wall=4.5,0.38,#ffc94d
  - | at=0,0,18 scale=8 wall=4.5,0.38,#ffc94d

# Written by tools/crossroad_layout.py.
. | box=60,0.2,2
  - | at=0,0.01,-1.34 floor=60,0.16,#d9cba8
  - | at=0,0.02,0 floor=60,2.6,#f3ead6
  - | at=0,0.03,0 floor=60,2,#828ca0
  - | at=0,0.05,-0.5 floor=3.4,0.5,#f4f4ee
  - | at=0,0.05,0.5 floor=3.4,0.5,#f4f4ee

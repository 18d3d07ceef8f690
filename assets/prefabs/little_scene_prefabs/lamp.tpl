# Written by tools/crossroad_layout.py.
.
  - | at=0,0.05,0 pic=⚫ scale=0.62
  light | at=0,0.02,-0.02 off pic=🔴 scale=0.8

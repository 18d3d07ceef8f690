# Written by tools/crossroad_layout.py.
.
  - | pic=🚨 tint=#6f7686 scale=0.75
  light | at=0,0,-0.05 off
    - | pic=🚨 scale=1.35

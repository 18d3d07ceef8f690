# Written by tools/crossroad_layout.py.
. | box=60,0.2,36
  - | at=0,0,6 floor=60,48,#b9e193,#b0db88
  - | at=0,0.01,-4.5 floor=16,13,#f6e9cd,#efdcb6
  - | at=0,0.02,-14 floor=16,2,#ffffff,#3a3f4c
  - | at=-8.4,0,-14 pic=🏁 scale=2.6
  - | at=-8.4,0.6,-9 pic=🎈 scale=1.8
  - | at=-8.4,0.6,-3 pic=🎈 scale=1.8
  - | at=-8.4,0,-6 pic=🌷 scale=1
  - | at=8.4,0,-14 pic=🏁 scale=2.6
  - | at=8.4,0.6,-9 pic=🎈 scale=1.8
  - | at=8.4,0.6,-3 pic=🎈 scale=1.8
  - | at=8.4,0,-6 pic=🌷 scale=1
  - | at=0,0,4 pic=🏆 scale=3.4
  - | at=-6,0,5 pic=🌴 scale=4
  - | at=6,0,5 pic=🌴 scale=4
  - | at=-11,0,2 pic=🌳 scale=4
  - | at=11,0,2 pic=🌳 scale=4
  - | at=-14,0,8.47 pic=🌷 scale=1
  - | at=-11,0,9.44 pic=🌺 scale=1
  - | at=-8,0,8.31 pic=🌷 scale=1
  - | at=-5,0,8.04 pic=🌻 scale=1
  - | at=-2,0,9.6 pic=🌷 scale=1
  - | at=1,0,8.44 pic=🌻 scale=1
  - | at=4,0,8.55 pic=🌼 scale=1
  - | at=7,0,9.65 pic=🌻 scale=1
  - | at=10,0,8.43 pic=🌷 scale=1
  - | at=13,0,9.66 pic=🌻 scale=1
  EndEffectNodeName
    - | at=-4,3,-11 scale=3 fx=🎊 waits
    - | at=4,3,-11 scale=3 fx=🎉 waits
    - | at=0,3,-5 scale=3 fx=✨ waits
  AnimalGatherSpot | at=0,0,-11
  AnimalStopSpot
    0 | at=0,0,-0.5
    1 | at=-2.6,0,-0.5
    2 | at=2.6,0,-0.5
    3 | at=-5.2,0,-0.5
    4 | at=5.2,0,-0.5
    5 | at=0,0,-3.7
    6 | at=-2.6,0,-3.7
    7 | at=2.6,0,-3.7
    8 | at=-5.2,0,-3.7
    9 | at=5.2,0,-3.7
    10 | at=0,0,-6.9
    11 | at=-2.6,0,-6.9
    12 | at=2.6,0,-6.9
    13 | at=-5.2,0,-6.9
    14 | at=5.2,0,-6.9

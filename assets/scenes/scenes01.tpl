# Written by tools/layout.py.
Camera
garden
  - | at=-2.4,-0.04,-0.1 floor=100.8,109.4,#b9e193,#b0db88
  - | at=-3,-0.02,18.8 floor=66,3.8,#efe2c0,#e6d6ae
  - | at=-7.9,-0.02,15.8 floor=3.2,2.2,#efe2c0,#e6d6ae
  - | at=13.03,0,15.19 pic=🌳 scale=3.36
  - | at=10.31,0,-10 pic=🌲 scale=2.72
  - | at=1.34,0,23.51 pic=🌲 scale=3.24
  - | at=-13.58,0,23.6 pic=🌳 scale=2.7
  - | at=11.5,0,23.18 pic=🌳 scale=2.7
  - | at=7.9,0,23 pic=🌴 scale=2.69
  - | at=-3.65,0,-21.22 pic=🌳 scale=3.25
  - | at=11.27,0,3.6 pic=🌷 scale=0.6
  - | at=5.13,0,-26.74 pic=🌳 scale=2.69
  - | at=14.07,0,-13.29 pic=🌳 scale=3.34
  - | at=14.2,0,-16.21 pic=🌳 scale=2.75
  - | at=-14.11,0,26.8 pic=🌲 scale=3.3
  - | at=-2.04,0,24.88 pic=🌺 scale=0.6
  - | at=-11.79,0,-16.31 pic=🌼 scale=0.6
  - | at=2.65,0,9.58 pic=🌴 scale=3.07
  - | at=-20.78,0,15.17 pic=🌲 scale=2.75
  - | at=16.55,0,3.15 pic=🌳 scale=3.16
  - | at=17.75,0,5.32 pic=🌴 scale=3.13
  - | at=4.78,0,28.39 pic=🌲 scale=2.88
  - | at=10.74,0,-22.24 pic=🌲 scale=2.97
  - | at=6.46,0,-24.29 pic=🌳 scale=3.02
  - | at=-23.6,0,8.38 pic=🌳 scale=2.77
  - | at=19.13,0,-24.78 pic=🌺 scale=0.6
  - | at=18.25,0,-16.55 pic=🌼 scale=0.6
  - | at=-23.78,0,-3.22 pic=🌷 scale=0.6
  - | at=-13.16,0,-14.57 pic=🌲 scale=3.01
  - | at=-9.11,0,-16.81 pic=🌳 scale=2.69
  - | at=-23.04,0,-21.21 pic=🌳 scale=2.67
  - | at=0.31,0,-26.11 pic=🌲 scale=2.62
  - | at=-9.75,0,-24.27 pic=🌻 scale=0.6
  - | at=-24.73,0,-16.15 pic=🌲 scale=3.3
  - | at=14.42,0,4.68 pic=🌳 scale=2.7
  - | at=-13.19,0,-18.06 pic=🌳 scale=2.77
  - | at=14.8,0,0.6 pic=🌲 scale=3.07
  - | at=11.6,0,-16.38 pic=🌲 scale=3.1
  - | at=3.56,0,-22.18 pic=🌲 scale=3.23
  - | at=19.41,0,-4.54 pic=🌴 scale=2.78
  - | at=-20.42,0,-20.21 pic=🌳 scale=3.25
  - | at=-21.16,0,-11.58 pic=🌴 scale=3.09
  - | at=-22.98,0,10.93 pic=🌳 scale=2.84
  - | at=17.6,0,25.19 pic=🌴 scale=2.96
  - | at=4.56,0,12.66 pic=🌲 scale=3.19
  - | at=-15.49,0,5.73 pic=🌺 scale=0.6
  - | at=-18.03,0,-8.33 pic=🌳 scale=2.89
  - | at=-22.95,0,-17.72 pic=🌲 scale=2.9
  - | at=-21.63,0,-4.46 pic=🌴 scale=3.24
  - | at=-6.22,0,-21.29 pic=🌳 scale=3.18
  - | at=15.27,0,24.15 pic=🌲 scale=3.12
  - | at=-7.97,0,27.19 pic=🌲 scale=2.89
  - | at=-22.06,0,-26.37 pic=🌲 scale=2.67
  - | at=10.01,0,-2.91 pic=🌳 scale=3.36
  - | at=15.65,0,-1.78 pic=🌲 scale=3.2
  - | at=-22.91,0,25.72 pic=🌷 scale=0.6
  - | at=-18.24,0,-15.83 pic=🌲 scale=2.93
  - | at=-0.32,0,-18.42 pic=🌳 scale=3.17
  - | at=19.24,0,-18.58 pic=🌳 scale=3.07
  - | at=5.66,0,21.82 pic=🌲 scale=3.22
  - | at=16.28,0,-8.94 pic=🌳 scale=3.36
  - | at=18.32,0,23.01 pic=🌴 scale=2.95
  - | at=-14.72,0,-24.55 pic=🌻 scale=0.6
  - | at=13.01,0,-8.49 pic=🌼 scale=0.6
  - | at=-18.13,0,9.55 pic=🌳 scale=3.14
  - | at=9.15,0,28.08 pic=🌴 scale=3.3
  - | at=10.64,0,-5.27 pic=🌲 scale=2.98
  - | at=5.37,0,-18.41 pic=🌴 scale=3.11
  - | at=-22.69,0,-0.71 pic=🌼 scale=0.6
  - | at=-20.08,0,3.62 pic=🌴 scale=3.34
  - | at=14.68,0,7 pic=🌳 scale=2.64
  - | at=-19.11,0,23.71 pic=🌳 scale=3.15
  - | at=10.12,0,11.9 pic=🌳 scale=3.06
  - | at=-11.12,0,-20.52 pic=🌲 scale=2.82
  - | at=18.31,0,13.23 pic=🌺 scale=0.6
  - | at=-21.65,0,-6.9 pic=🌼 scale=0.6
  - | at=-15.48,0,-15.45 pic=🌲 scale=3.31
  - | at=17.23,0,-19.98 pic=🌻 scale=0.6
  - | at=18.5,0,-6.73 pic=🌳 scale=2.82
  - | at=-11.69,0,25.12 pic=🌲 scale=2.67
  - | at=3.69,0,-16.6 pic=🌲 scale=3.39
  - | at=-18.88,0,-25.66 pic=🌺 scale=0.6
  - | at=8.39,0,-18.92 pic=🌲 scale=3.06
  - | at=-4.49,0,25.12 pic=🌷 scale=0.6
  - | at=-15.68,0,-26.7 pic=🌲 scale=2.7
  - | at=2.92,0,-26.37 pic=🌻 scale=0.6
  - | at=9.63,0,8.04 pic=🌲 scale=3.39
  - | at=-17.8,0,12.33 pic=🌴 scale=2.8
  - | at=5.58,0,15.31 pic=🌺 scale=0.6
  - | at=-3.68,0,22.43 pic=🌻 scale=0.6
  - | at=-1.2,0,-23.12 pic=🌲 scale=3.06
  - | at=-24.51,0,-24.52 pic=🌴 scale=2.82
  - | at=1.48,0,-24.04 pic=🌳 scale=2.86
  - | at=-14.32,0,-22.11 pic=🌼 scale=0.6
  - | at=-7.04,0,24.25 pic=🌳 scale=2.66
  - | at=11.44,0,27.43 pic=🌳 scale=2.78
  - | at=-19.51,0,-22.29 pic=🌺 scale=0.6
  - | at=-16.72,0,0.35 pic=🌺 scale=0.6
  - | at=-13.65,0,-11.04 pic=🌴 scale=2.68
  - | at=13.69,0,-20.05 pic=🌳 scale=2.87
  - | at=-4.39,0,-26.1 pic=🌺 scale=0.6
  - | at=17.91,0,-0.16 pic=🌳 scale=2.67
  - | at=-7.59,0,-23.52 pic=🌺 scale=0.6
  - | at=16.48,0,-4.15 pic=🌳 scale=3.3
  - | at=-24.66,0,-19.14 pic=🌲 scale=3.2
  - | at=-17.26,0,-22.45 pic=🌲 scale=2.71
  - | at=-18.08,0,6.55 pic=🌻 scale=0.6
  - | at=11.3,0,13.79 pic=🌼 scale=0.6
  - | at=-23.87,0,14.19 pic=🌼 scale=0.6
  - | at=1.46,0,13.09 pic=🌳 scale=2.63
  - | at=4.82,0,24.37 pic=🌳 scale=2.85
  - | at=17.37,0,10.89 pic=🌲 scale=3.4
  - | at=16.77,0,8.37 pic=🌲 scale=3.01
  - | at=-24.31,0,-12.92 pic=🌳 scale=3.26
  - | at=-7.36,0,21.96 pic=🌺 scale=0.6
  - | at=19.3,0,15.57 pic=🌼 scale=0.6
  - | at=9.43,0,-24.21 pic=🌲 scale=3.27
  - | at=-22.85,0,3.94 pic=🌴 scale=2.71
  - | at=17.11,0,28.52 pic=🌼 scale=0.6
  - | at=-4.25,0,-17.97 pic=🌲 scale=2.84
  - | at=-1.84,0,27.89 pic=🌲 scale=2.72
  - | at=-16.14,0,-3.87 pic=🌻 scale=0.6
  - | at=14.98,0,10.79 pic=🌻 scale=0.6
  - | at=14.85,0,-6.2 pic=🌷 scale=0.6
  - | at=-22.99,0,-8.99 pic=🌳 scale=2.89
  - | at=1.64,0,28.38 pic=🌺 scale=0.6
  - | at=3.36,0,15.64 pic=🌳 scale=3.37
  - | at=-21.39,0,12.58 pic=🌳 scale=3.34
  - | at=13.49,0,-4.15 pic=🌲 scale=2.75
  - | at=14.65,0,28.19 pic=🌲 scale=3.31
  - | at=6.42,0,9.06 pic=🌼 scale=0.6
  - | at=10.74,0,-26.22 pic=🌳 scale=3.29
  - | at=11.82,0,-0.17 pic=🌷 scale=0.6
  - | at=-18.78,0,-5.29 pic=🌲 scale=2.98
  - | at=-20.91,0,5.79 pic=🌴 scale=3.22
  - | at=-16.43,0,26.16 pic=🌳 scale=3.17
  - | at=5.84,0,-21.71 pic=🌴 scale=2.77
  - | at=-20.61,0,-15.7 pic=🌳 scale=3.16
  - | at=13.11,0,-23.1 pic=🌼 scale=0.6
  - | at=-20.68,0,25.56 pic=🌳 scale=3
  - | at=7.61,0,-26.47 pic=🌲 scale=2.91
  - | at=7.63,0,-16.65 pic=🌳 scale=3.3
  - | at=-18.79,0,-2.25 pic=🌳 scale=3.16
  - | at=-18.23,0,14.98 pic=🌳 scale=2.68
  - | at=8.58,0,15.71 pic=🌺 scale=0.6
  - | at=10.23,0,-7.56 pic=🌳 scale=3.24
  - | at=19.27,0,-11.46 pic=🌳 scale=3.19
  - | at=-17,0,-13.45 pic=🌳 scale=2.61
  - | at=-1.97,0,-26.05 pic=🌼 scale=0.6
  - | at=10.04,0,1.25 pic=🌳 scale=3.31
  - | at=15.4,0,-25.06 pic=🌲 scale=2.73
  - | at=-18.61,0,27.44 pic=🌴 scale=2.88
  - | at=-9.99,0,22.83 pic=🌷 scale=0.6
  - | at=17.62,0,-26.73 pic=🌲 scale=2.94
  - | at=13.99,0,22.23 pic=🌳 scale=2.93
  - | at=-17.47,0,4.07 pic=🌻 scale=0.6
  - | at=-21.29,0,22.96 pic=🌲 scale=3.26
  - | at=8.08,0,10.61 pic=🌺 scale=0.6
  - | at=18.87,0,-2.39 pic=🌲 scale=2.89
  - | at=19.76,0,2.09 pic=🌲 scale=3.16
  - | at=-17.84,0,-18.57 pic=🌳 scale=3.29
  - | at=11.32,0,5.83 pic=🌴 scale=3.05
  - | at=14.65,0,12.97 pic=🌷 scale=0.6
  - | at=19.64,0,9.75 pic=🌴 scale=3.18
  - | at=-4.13,0,-23.48 pic=🌲 scale=3.11
  - | at=-23.23,0,21.91 pic=🌼 scale=0.6
  - | at=-10.31,0,27.79 pic=🌷 scale=0.6
  - | at=10.74,0,-18.79 pic=🌻 scale=0.6
  - | at=-16.31,0,-20.39 pic=🌳 scale=2.8
  - | at=-7.22,0,-18.28 pic=🌳 scale=2.96
  - | at=-10.68,0,-12.81 pic=🌼 scale=0.6
  - | at=6.98,0,13.28 pic=🌲 scale=3.37
  - | at=16.84,0,-23.19 pic=🌴 scale=3.23
  - | at=15.29,0,-11.27 pic=🌲 scale=3.11
  - | at=8.64,0,-21.57 pic=🌳 scale=2.68
  - | at=0.3,0,25.49 pic=🌻 scale=0.6
  - | at=13.34,0,25.94 pic=🌳 scale=2.75
  - | at=-7.87,0,-10.08 pic=🌼 scale=0.6
  - | at=-22.81,0,-14.82 pic=🌲 scale=3.07
  - | at=3.23,0,26.48 pic=🌲 scale=3.13
  - | at=19.82,0,-8.57 pic=🌳 scale=3.32
  - | at=-17.01,0,23 pic=🌷 scale=0.6
  - | at=-12.95,0,-26.7 pic=🌺 scale=0.6
  - | at=9.53,0,25.65 pic=🌺 scale=0.6
  - | at=-15.53,0,-18.06 pic=🌲 scale=2.7
  - | at=2.49,0,-19.43 pic=🌺 scale=0.6
  - | at=11.55,0,-12.12 pic=🌳 scale=2.91
  - | at=12.6,0,8.15 pic=🌳 scale=2.65
  - | at=-14.48,0,-1.6 pic=🌼 scale=0.6
  - | at=6.89,0,25.88 pic=🌲 scale=2.86
  - | at=19.01,0,-21.37 pic=🌴 scale=2.83
  - | at=-4.46,0,28.41 pic=🌲 scale=3.29
  - | at=-11.09,0,-10.46 pic=🌳 scale=3.27
  - | at=-20.85,0,8.87 pic=🌴 scale=2.63
  - | at=-24.38,0,-6.76 pic=🌲 scale=2.86
  - | at=-16.31,0,-6.85 pic=🌼 scale=0.6
  - | at=-20.46,0,-17.97 pic=🌺 scale=0.6
  - | at=-10.61,0,-26.56 pic=🌲 scale=3.19
  - | at=6.31,0,5.42 pic=🌻 scale=0.6
  - | at=-15.62,0,-9 pic=🌷 scale=0.6
  - | at=15.41,0,15.91 pic=🌷 scale=0.6
  - | at=-18.64,0,-11.83 pic=🌻 scale=0.6
  - | at=-24.72,0,5.19 pic=🌼 scale=0.6
  - | at=19.91,0,6.97 pic=🌳 scale=3.39
  - | at=0.65,0,15.58 pic=🌴 scale=3.27
  - | at=0.06,0,5.72 pic=🌻 scale=0.6
  - | at=19.79,0,27.86 pic=🌲 scale=2.76
  - | at=-19.89,0,1.27 pic=🌻 scale=0.6
  - | at=-11.98,0,-23.26 pic=🌳 scale=3.11
  - | at=-15.24,0,14.77 pic=🌻 scale=0.6
  - | at=13.28,0,-1.84 pic=🌲 scale=3.2
  - | at=-14.65,0,1.21 pic=🌼 scale=0.6
  - | at=1.38,0,-16.75 pic=🌳 scale=3.31
  - | at=16.5,0,-13.76 pic=🌳 scale=2.8
  - | at=-24.66,0,27.27 pic=🌲 scale=3.18
  - | at=-7.34,0,-26.19 pic=🌲 scale=3.34
  - | at=9.76,0,-13.47 pic=🌳 scale=2.69
  - | at=3.45,0,7.06 pic=🌺 scale=0.6
  - | at=-21.11,0,-24.05 pic=🌼 scale=0.6
  - | at=-21.44,0,28.46 pic=🌼 scale=0.6
  - | at=3.1,0,21.71 pic=🌲 scale=2.98
  - | at=0.9,0,-21.64 pic=🌼 scale=0.6
  - | at=-9.15,0,25.16 pic=🌻 scale=0.6
centre
  - | at=-7.2,0,11.4 floor=11.2,6.4,#f7e4c3,#f1d9b2
  - | at=-9.9,0,6.2 floor=5.8,4,#f9d5dc,#f4c8d1
  - | at=-4.3,0,6.2 floor=5.4,4,#f9d5dc,#f4c8d1
  - | at=-5.8,0,-2 floor=14,12.4,#e8ecf2,#dce3ec
  - | at=-7.2,0,-6.55 floor=11.2,3.3,#cfe8f6,#bfdff2
  - | at=4.6,0,1.1 floor=6.8,6.2,#e4dcf5,#d8cdef
  - | at=-10.8,0,14.6 wall=4,0.5,#f3e2c7
  - | at=-4.3,0,14.6 wall=5.4,0.5,#f3e2c7
  - | at=-12.5,0,8.2 wall=0.6,0.5,#f3e2c7
  - | at=-7.9,0,8.2 wall=5,0.5,#f3e2c7
  - | at=-2.6,0,8.2 wall=2,0.5,#f3e2c7
  - | at=-1.6,0,11.4 turn=90 wall=6.4,1.4,#fbf0dc
  - | at=-12.8,0,11.4 turn=90 wall=6.4,0.5,#f3e2c7
  - | at=-12.3,0,4.2 wall=1,0.5,#f3e2c7
  - | at=-8.5,0,4.2 wall=3,0.5,#f3e2c7
  - | at=-7,0,6.2 turn=90 wall=4,0.5,#f3e2c7
  - | at=-12.8,0,6.2 turn=90 wall=4,0.5,#f3e2c7
  - | at=-5.55,0,4.2 wall=2.9,0.5,#f3e2c7
  - | at=-1.95,0,4.2 wall=0.7,0.5,#f3e2c7
  - | at=-1.6,0,6.2 turn=90 wall=4,1.4,#fbf0dc
  - | at=-0.2,0,4.2 wall=2.8,0.5,#f3e2c7
  - | at=-7.15,0,-8.2 wall=11.3,1.4,#fbf0dc
  - | at=0.75,0,-8.2 wall=0.9,0.5,#f3e2c7
  - | at=1.2,0,-7.15 turn=90 wall=2.1,0.5,#f3e2c7
  - | at=1.2,0,-2.05 turn=90 wall=4.5,0.5,#f3e2c7
  - | at=1.2,0,3.1 turn=90 wall=2.2,0.5,#f3e2c7
  - | at=-12.8,0,-2 turn=90 wall=12.4,0.5,#f3e2c7
  - | at=4.6,0,4.2 wall=6.8,0.5,#f3e2c7
  - | at=4.6,0,-2 wall=6.8,0.5,#f3e2c7
  - | at=8,0,1.1 turn=90 wall=6.2,1.4,#fbf0dc
  - | at=-6.6,0,-0.9 water=6.8,5
  - | at=-2.2,0,14 pic=🪴 scale=1.2
  - | at=-12.2,0,14.1 pic=🪴 scale=1.2
  - | at=-10.2,0,14.1 pic=🪴 scale=1.2
  - | at=-7.6,0,5 pic=🗄 scale=1.2
  - | at=-7.6,0,6 pic=🗄 scale=1.2
  - | at=-7.6,0,7 pic=🗄 scale=1.2
  - | at=-2.1,0,5.4 pic=🗄 scale=1.2
  - | at=-2.1,0,6.4 pic=🗄 scale=1.2
  - | at=-2.1,0,7.4 pic=🗄 scale=1.2
  - | at=-12.2,0,3.6 pic=🪴 scale=1.2
  - | at=-12.2,0,-4.4 pic=🪴 scale=1.2
  - | at=-3.8,0,1.2 pic=🦆 scale=0.5
  - | at=3.6,0,10.4 pic=⛲ scale=3
  - | at=-10.2,0,21.2 pic=🚏 scale=1.8
  - | at=7.6,0,21.2 pic=🚏 scale=1.8
  click_1001 | at=-9.9,0,6.2 box=5.8,0.4,4 click=1001
    centerPoint | at=0,0.5,0
  click_1002 | at=-6.6,0,-0.9 box=6.8,0.4,5 click=1002
    centerPoint | at=0,0.5,0
  - | at=-4.03,0,12.02 turn=90 wall=0.66,0.6,#c88a50
  - | at=-3.95,0.6,12.02 pic=🛎 scale=0.35
  casher_0 | at=-3.3,0,12.02 pic=💁‍♀️ scale=1.5
  - | at=-4.03,0,11.22 turn=90 wall=0.66,0.6,#c88a50
  - | at=-3.95,0.6,11.22 pic=🛎 scale=0.35
  casher_1 | at=-3.3,0,11.22 pic=💁‍♀️ scale=1.5
  - | at=-4.03,0,10.42 turn=90 wall=0.66,0.6,#c88a50
  - | at=-3.95,0.6,10.42 pic=🛎 scale=0.35
  casher_2 | at=-3.3,0,10.42 pic=💁‍♀️ scale=1.5
  - | at=-4.03,0,9.62 turn=90 wall=0.66,0.6,#c88a50
  - | at=-3.95,0.6,9.62 pic=🛎 scale=0.35
  casher_3 | at=-3.3,0,9.62 pic=💁‍♀️ scale=1.5
  click_1080 | at=-4.9,0,10.82 box=4.2,0.4,3.2 click=1080
    centerPoint | at=0,0.5,0
  - | at=-0.4,0,3.5 pic=🏧 scale=1.4
  s01_qian | at=-0.4,1.6,3.5 pic=🪙 scale=0.7
  click_1079 | at=-0.4,0,3.5 box=1.2,0.4,1.2 click=1079
    centerPoint | at=0,0.5,0
  click_1003 | at=-7.2,0,-6.55 box=11.2,0.4,3.3 click=1003
    centerPoint | at=0,0.5,0
  linyu_0 | at=-4.09,0,-6.9
    - | at=0,1.2,-1 pic=🚿 scale=1
  linyu_1 | at=-5.8,0,-6.9
    - | at=0,1.2,-1 pic=🚿 scale=1
  linyu_2 | at=-7.5,0,-6.9
    - | at=0,1.2,-1 pic=🚿 scale=1
  linyu_3 | at=-9.2,0,-6.9
    - | at=0,1.2,-1 pic=🚿 scale=1
  linyu_4 | at=-10.9,0,-6.9
    - | at=0,1.2,-1 pic=🚿 scale=1
  click_1004 | at=4.6,0,1.1 box=6.8,0.4,6.2 click=1004
    centerPoint | at=0,0.5,0
  massage_0 | at=2.9,0,-0.5
    - | at=0,0,-0.1 pic=🛏 scale=1.6
    - | at=0,0,-1.1 pic=🧑‍⚕️ scale=1.5 clips=massage:2,idle clip=idle
  massage_1 | at=4.7,0,-0.5
    - | at=0,0,-0.1 pic=🛏 scale=1.6
    - | at=0,0,-1.1 pic=🧑‍⚕️ scale=1.5 clips=massage:2,idle clip=idle
  massage_2 | at=6.5,0,-0.5
    - | at=0,0,-0.1 pic=🛏 scale=1.6
    - | at=0,0,-1.1 pic=🧑‍⚕️ scale=1.5 clips=massage:2,idle clip=idle
  massage_3 | at=4.2,0,3
    - | at=0,0,-0.1 pic=🛏 scale=1.6
    - | at=0,0,-1.1 pic=🧑‍⚕️ scale=1.5 clips=massage:2,idle clip=idle
  massage_4 | at=6.5,0,3
    - | at=0,0,-0.1 pic=🛏 scale=1.6
    - | at=0,0,-1.1 pic=🧑‍⚕️ scale=1.5 clips=massage:2,idle clip=idle
scenes01_fz03
  - | at=4.6,0,-5.1 floor=6.8,6.2,#f6d2ac,#efc396
  - | at=4.6,0,-8.2 wall=6.8,0.5,#f3e2c7
  - | at=8,0,-5.1 turn=90 wall=6.2,1.4,#fbf0dc
  click_1006 | at=4.6,0,-5.1 box=6.8,0.4,6.2 click=1006
    centerPoint | at=0,0.5,0
  s01_sangna | at=4.6,0,-5.1
    - | at=0,0,0 pic=🔥 scale=1
  s01_table03_0 | at=2.9,0,-6.9
    - | at=0,0,0.2 pic=🪵 scale=0.9
  s01_table03_1 | at=4.7,0,-6.9
    - | at=0,0,0.2 pic=🪵 scale=0.9
  s01_table03_2 | at=6.5,0,-6.9
    - | at=0,0,0.2 pic=🪵 scale=0.9
  s01_table03_3 | at=4.2,0,-3.4
    - | at=0,0,0.2 pic=🪵 scale=0.9
  s01_table03_4 | at=6.5,0,-3.4
    - | at=0,0,0.2 pic=🪵 scale=0.9
scenes01_fz04
  - | at=0.75,0,-11.5 floor=14.5,6.6,#dcedc4,#cfe5b1
  - | at=0.75,0,-14.8 wall=14.5,1.4,#fbf0dc
  - | at=8,0,-11.5 turn=90 wall=6.6,1.4,#fbf0dc
  - | at=-6.5,0,-11.5 turn=90 wall=6.6,0.5,#f3e2c7
  click_1007 | at=0.75,0,-11.5 box=14.5,0.4,6.6 click=1007
    centerPoint | at=0,0.5,0
  cook_0 | at=-4.6,0,-13.18
    - | at=0,0.5,0.8 pic=🍲 scale=0.7
    - | at=0,0,1.3 pic=🧑‍🍳 scale=1.5 clips=idle clip=idle
  cook_1 | at=-1.9,0,-13.18
    - | at=0,0.5,0.8 pic=🍲 scale=0.7
    - | at=0,0,1.3 pic=🧑‍🍳 scale=1.5 clips=idle clip=idle
  cook_2 | at=0.8,0,-13.18
    - | at=0,0.5,0.8 pic=🍲 scale=0.7
    - | at=0,0,1.3 pic=🧑‍🍳 scale=1.5 clips=idle clip=idle
  cook_3 | at=3.5,0,-13.18
    - | at=0,0.5,0.8 pic=🍲 scale=0.7
    - | at=0,0,1.3 pic=🧑‍🍳 scale=1.5 clips=idle clip=idle
  cook_4 | at=6.2,0,-13.18
    - | at=0,0.5,0.8 pic=🍲 scale=0.7
    - | at=0,0,1.3 pic=🧑‍🍳 scale=1.5 clips=idle clip=idle
jishupai_01
  bit_0 | at=-8.6,2.2,14.6
    {0..9} | pic=scene/digit_{} scale=0.7
  bit_1 | at=-7.9,2.2,14.6
    {0..9} | pic=scene/digit_{} scale=0.7
  bit_2 | at=-7.2,2.2,14.6
    {0..9} | pic=scene/digit_{} scale=0.7
effect
  water_0 | at=-4.09,0.6,-6.9 fx=💦 loop
  water_1 | at=-5.8,0.6,-6.9 fx=💦 loop
  water_2 | at=-7.5,0.6,-6.9 fx=💦 loop
  water_3 | at=-9.2,0.6,-6.9 fx=💦 loop
  water_4 | at=-10.9,0.6,-6.9 fx=💦 loop
  fx_sauna | at=4.6,1,-5.1 fx=♨ loop
  fx_unlock1 | at=4.6,1,1.1 fx=🔒 loop
  fx_unlock2 | at=4.6,1,-5.1 fx=🔒 loop
  fx_unlock3 | at=0.75,1,-11.5 fx=🔒 loop
  speed_1003 | at=-7.2,1,-6.55 fx=⚡ loop effect=1003
  speed_1004 | at=4.6,1,1.1 fx=⚡ loop effect=1004
  speed_1006 | at=4.6,1,-5.1 fx=⚡ loop effect=1006
  speed_1007 | at=0.75,1,-11.5 fx=⚡ loop effect=1007
scenes01_fz02_wall
  - | at=1.2,0,1.1 turn=90 wall=1.8,0.9,#e0a060
  - | at=1.2,0,1.1 pic=🚧 scale=0.9
scenes01_fz01_wall01
  - | at=1.2,0,-5.2 turn=90 wall=1.8,0.9,#e0a060
  - | at=1.2,0,-5.2 pic=🚧 scale=0.9
scenes01_fz01_wall02
  - | at=-0.6,0,-8.2 wall=1.8,0.9,#e0a060
  - | at=-0.6,0,-8.2 pic=🚧 scale=0.9
scenes01_fz03_wall01
  - | at=-0.6,0,-8.2 wall=1.8,0.9,#e0a060
  - | at=-0.6,0,-8.2 pic=🚧 scale=0.9

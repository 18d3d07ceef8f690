# Written by tools/layout.py.
Camera
garden
  - | at=-2.4,-0.04,-0.1 floor=110.8,119.4,#b9e193,#b0db88
  - | at=-3,-0.02,18.8 floor=66,3.8,#efe2c0,#e6d6ae
  - | at=-7.9,-0.02,15.8 floor=3.2,2.2,#efe2c0,#e6d6ae
  - | at=14.41,0,22.29 pic=🌴 scale=2.81
  - | at=-3.09,0,33.09 pic=🌲 scale=3.37
  - | at=1.67,0,32.41 pic=🌳 scale=2.83
  - | at=21.16,0,25.81 pic=🌳 scale=2.85
  - | at=-21.89,0,0.46 pic=🌴 scale=3.33
  - | at=-3.52,0,29.52 pic=🌷 scale=0.6
  - | at=-22.25,0,27.82 pic=🌳 scale=3.23
  - | at=3.06,0,27.01 pic=🌳 scale=3.18
  - | at=-17.48,0,9.45 pic=🌼 scale=0.6
  - | at=12.4,0,1.39 pic=🌻 scale=0.6
  - | at=15.9,0,38.46 pic=🌲 scale=2.84
  - | at=-0.43,0,36.16 pic=🌲 scale=3.07
  - | at=-22.33,0,24.98 pic=🌳 scale=2.79
  - | at=-17.56,0,-16.21 pic=🌲 scale=3.13
  - | at=-19.5,0,-26.2 pic=🌺 scale=0.6
  - | at=14.09,0,6.56 pic=🌳 scale=2.79
  - | at=16.88,0,10.95 pic=🌲 scale=3.06
  - | at=21.14,0,-4.71 pic=🌴 scale=2.69
  - | at=8.9,0,-20.91 pic=🌼 scale=0.6
  - | at=-10.57,0,26.19 pic=🌼 scale=0.6
  - | at=14.94,0,-14.05 pic=🌴 scale=3.11
  - | at=2.59,0,-23.81 pic=🌼 scale=0.6
  - | at=2.79,0,10.02 pic=🌳 scale=2.9
  - | at=-25.02,0,-27.34 pic=🌳 scale=2.75
  - | at=13.99,0,-24.08 pic=🌻 scale=0.6
  - | at=-9.71,0,-16.65 pic=🌳 scale=2.63
  - | at=17.33,0,2.89 pic=🌳 scale=3.06
  - | at=20.37,0,-24.89 pic=🌲 scale=3.28
  - | at=-0.96,0,-20.9 pic=🌳 scale=3.13
  - | at=14.08,0,-11.89 pic=🌳 scale=2.61
  - | at=-10.41,0,-25.72 pic=🌼 scale=0.6
  - | at=10.39,0,3.68 pic=🌴 scale=3.14
  - | at=19.41,0,13.91 pic=🌲 scale=3.17
  - | at=9.73,0,27.07 pic=🌼 scale=0.6
  - | at=7.29,0,-18.01 pic=🌺 scale=0.6
  - | at=-8.32,0,30.2 pic=🌲 scale=2.93
  - | at=-24.9,0,-6.83 pic=🌲 scale=2.64
  - | at=-17.63,0,38.56 pic=🌳 scale=2.67
  - | at=21.36,0,-1.72 pic=🌳 scale=2.85
  - | at=-26.1,0,22.07 pic=🌴 scale=3.14
  - | at=-22.03,0,-20.79 pic=🌲 scale=3.3
  - | at=17.8,0,25.11 pic=🌻 scale=0.6
  - | at=-20.29,0,6.31 pic=🌳 scale=2.88
  - | at=-13.21,0,-27.55 pic=🌻 scale=0.6
  - | at=17.6,0,-25.97 pic=🌲 scale=3.16
  - | at=7.96,0,32.04 pic=🌴 scale=2.9
  - | at=-18.1,0,-3.49 pic=🌼 scale=0.6
  - | at=-19.43,0,-6.33 pic=🌲 scale=3.17
  - | at=11.24,0,-26.4 pic=🌼 scale=0.6
  - | at=21.12,0,-9.29 pic=🌲 scale=3.04
  - | at=-11.78,0,28.96 pic=🌲 scale=2.84
  - | at=-12.2,0,-21.48 pic=🌲 scale=2.98
  - | at=-22.67,0,21.74 pic=🌷 scale=0.6
  - | at=-22.01,0,8.71 pic=🌺 scale=0.6
  - | at=-22.72,0,-13.96 pic=🌳 scale=3.07
  - | at=19.46,0,-14.25 pic=🌼 scale=0.6
  - | at=-21.69,0,11.39 pic=🌲 scale=3.05
  - | at=-19.56,0,-11.49 pic=🌴 scale=3.27
  - | at=12.27,0,29.75 pic=🌲 scale=2.9
  - | at=6.31,0,25.46 pic=🌲 scale=3.39
  - | at=11.8,0,-2.61 pic=🌳 scale=3.28
  - | at=5.26,0,-28.78 pic=🌻 scale=0.6
  - | at=-25.08,0,2.63 pic=🌳 scale=2.68
  - | at=-25.81,0,11.53 pic=🌻 scale=0.6
  - | at=-8.09,0,23.53 pic=🌴 scale=3.31
  - | at=7.4,0,12.61 pic=🌴 scale=3.12
  - | at=19.93,0,37.48 pic=🌼 scale=0.6
  - | at=-24.94,0,-2.38 pic=🌲 scale=2.75
  - | at=-16.26,0,-22.5 pic=🌴 scale=3.31
  - | at=18.24,0,34.27 pic=🌳 scale=2.68
  - | at=6.7,0,-26.77 pic=🌲 scale=3.37
  - | at=-22.97,0,-24.06 pic=🌲 scale=2.62
  - | at=-18.12,0,27.16 pic=🌻 scale=0.6
  - | at=-23.36,0,31.42 pic=🌼 scale=0.6
  - | at=9.7,0,-9.03 pic=🌳 scale=3.35
  - | at=-9.99,0,35.85 pic=🌼 scale=0.6
  - | at=1.55,0,-18.26 pic=🌳 scale=3.36
  - | at=-11.38,0,-12.43 pic=🌲 scale=2.83
  - | at=5.56,0,29.23 pic=🌳 scale=2.92
  - | at=-20.36,0,-8.62 pic=🌴 scale=3.34
  - | at=12.07,0,-10.13 pic=🌲 scale=3.15
  - | at=-18.27,0,35.87 pic=🌲 scale=3.02
  - | at=-16.86,0,-28.68 pic=🌳 scale=3.09
  - | at=20.09,0,7.85 pic=🌳 scale=3.11
  - | at=-20.9,0,30.76 pic=🌻 scale=0.6
  - | at=15.21,0,-9.74 pic=🌼 scale=0.6
  - | at=5.02,0,-24.74 pic=🌳 scale=3.2
  - | at=-7.72,0,38.12 pic=🌳 scale=3.38
  - | at=21.98,0,30.05 pic=🌳 scale=3.18
  - | at=-19.93,0,9.81 pic=🌺 scale=0.6
  - | at=-6.22,0,31.67 pic=🌳 scale=2.96
  - | at=-5.13,0,24.4 pic=🌲 scale=3.25
  - | at=8.81,0,24.82 pic=🌳 scale=2.76
  - | at=15.71,0,-4.29 pic=🌳 scale=3.14
  - | at=3.01,0,12.48 pic=🌲 scale=3.01
  - | at=-26.45,0,-24.51 pic=🌴 scale=2.78
  - | at=11.99,0,-7.03 pic=🌳 scale=2.86
  - | at=0.14,0,-28.18 pic=🌲 scale=2.95
  - | at=20.97,0,2.24 pic=🌷 scale=0.6
  - | at=-15.03,0,26.89 pic=🌼 scale=0.6
  - | at=-5.3,0,-23.6 pic=🌲 scale=3.2
  - | at=-24.88,0,-16.64 pic=🌲 scale=2.7
  - | at=18.8,0,-7.26 pic=🌲 scale=3.05
  - | at=2.97,0,24.38 pic=🌴 scale=3.22
  - | at=2.71,0,7.34 pic=🌼 scale=0.6
  - | at=-18.38,0,-0.85 pic=🌷 scale=0.6
  - | at=-20.86,0,14.69 pic=🌻 scale=0.6
  - | at=15.99,0,-18.34 pic=🌷 scale=0.6
  - | at=-20.18,0,-14.88 pic=🌳 scale=3
  - | at=-15.32,0,-19.89 pic=🌺 scale=0.6
  - | at=17.16,0,-21.52 pic=🌲 scale=3.02
  - | at=7.57,0,-23.49 pic=🌺 scale=0.6
  - | at=-8.06,0,-24.81 pic=🌼 scale=0.6
  - | at=-15.78,0,15.27 pic=🌷 scale=0.6
  - | at=16.68,0,7.17 pic=🌲 scale=3.38
  - | at=10.24,0,9.26 pic=🌺 scale=0.6
  - | at=-18.44,0,4.94 pic=🌳 scale=3.13
  - | at=3.74,0,31.15 pic=🌳 scale=2.89
  - | at=19.29,0,-27.8 pic=🌲 scale=2.83
  - | at=20.89,0,23.29 pic=🌳 scale=2.81
  - | at=-2.59,0,-27.41 pic=🌴 scale=2.63
  - | at=10.39,0,22.6 pic=🌲 scale=2.91
  - | at=20.46,0,33.51 pic=🌲 scale=3.18
  - | at=14.5,0,26.47 pic=🌳 scale=2.64
  - | at=-24.67,0,-20.32 pic=🌲 scale=3.36
  - | at=-14.23,0,12.46 pic=🌺 scale=0.6
  - | at=-23.71,0,14.29 pic=🌴 scale=3.35
  - | at=2.73,0,22.07 pic=🌻 scale=0.6
  - | at=-5.73,0,-19.25 pic=🌼 scale=0.6
  - | at=10.3,0,31.85 pic=🌳 scale=3.39
  - | at=18.41,0,-23.55 pic=🌲 scale=3.2
  - | at=15.35,0,31.52 pic=🌳 scale=2.68
  - | at=-18.77,0,33.45 pic=🌲 scale=3.11
  - | at=-14.47,0,30.63 pic=🌳 scale=3.09
  - | at=13.34,0,10.47 pic=🌴 scale=3.06
  - | at=-24.7,0,33.76 pic=🌲 scale=3.36
  - | at=11.38,0,6.08 pic=🌲 scale=3.33
  - | at=-4.76,0,27.38 pic=🌳 scale=3.39
  - | at=11.97,0,-17.47 pic=🌲 scale=3.34
  - | at=-9.35,0,-20.49 pic=🌴 scale=2.74
  - | at=-25.44,0,5.97 pic=🌲 scale=2.66
  - | at=16.09,0,13.31 pic=🌲 scale=2.99
  - | at=-24.64,0,-12.6 pic=🌼 scale=0.6
  - | at=-18.41,0,-18.77 pic=🌻 scale=0.6
  - | at=-0.77,0,-23.88 pic=🌳 scale=3.13
  - | at=-15.23,0,-26.08 pic=🌳 scale=3.24
  - | at=-0.72,0,28.66 pic=🌺 scale=0.6
  - | at=-7.62,0,33.52 pic=🌳 scale=3.08
  - | at=18.02,0,29.47 pic=🌲 scale=2.69
  - | at=19.92,0,-16.88 pic=🌳 scale=2.84
  - | at=-16.68,0,-13.42 pic=🌲 scale=3.26
  - | at=-15.35,0,32.86 pic=🌲 scale=2.91
  - | at=21.11,0,-21.31 pic=🌲 scale=3.09
  - | at=-22.63,0,-26.37 pic=🌻 scale=0.6
  - | at=13.09,0,3.6 pic=🌺 scale=0.6
  - | at=4.59,0,-17.56 pic=🌳 scale=2.93
  - | at=12.35,0,14.61 pic=🌲 scale=2.79
  - | at=-13.85,0,-13.31 pic=🌴 scale=2.84
  - | at=13.78,0,-19.12 pic=🌷 scale=0.6
  - | at=-22.3,0,3.71 pic=🌲 scale=2.84
  - | at=-26.46,0,29.3 pic=🌲 scale=3.2
  - | at=9.26,0,36.14 pic=🌲 scale=2.72
  - | at=-14.92,0,-16.2 pic=🌳 scale=3
  - | at=6.44,0,36.94 pic=🌴 scale=2.97
  - | at=-26.78,0,-14.64 pic=🌲 scale=2.63
  - | at=10.88,0,-19.64 pic=🌻 scale=0.6
  - | at=12.33,0,35.98 pic=🌴 scale=3.15
  - | at=5.56,0,33.8 pic=🌲 scale=2.63
  - | at=15.85,0,-1.07 pic=🌷 scale=0.6
  - | at=9.91,0,-15.05 pic=🌳 scale=2.89
  - | at=-1.78,0,-18.46 pic=🌺 scale=0.6
  - | at=-23.71,0,38.13 pic=🌳 scale=2.86
  - | at=-26.78,0,15.7 pic=🌲 scale=3.3
  - | at=-20.8,0,-3.56 pic=🌲 scale=2.78
  - | at=-12.12,0,-19.01 pic=🌳 scale=2.8
  - | at=17.36,0,-15.33 pic=🌲 scale=2.9
  - | at=-20.61,0,-23.01 pic=🌷 scale=0.6
  - | at=17.95,0,-11.35 pic=🌴 scale=3.33
  - | at=18.28,0,22.85 pic=🌳 scale=3.25
  - | at=1.72,0,-21.29 pic=🌺 scale=0.6
  - | at=19.72,0,31.08 pic=🌲 scale=3.23
  - | at=16.43,0,-7.68 pic=🌲 scale=2.67
  - | at=-24.5,0,23.91 pic=🌻 scale=0.6
  - | at=-14.47,0,-1.63 pic=🌷 scale=0.6
  - | at=-1.25,0,23.65 pic=🌳 scale=3.11
  - | at=-1.14,0,38.46 pic=🌺 scale=0.6
  - | at=-8.21,0,-12.58 pic=🌼 scale=0.6
  - | at=8.87,0,-25.88 pic=🌳 scale=3.08
  - | at=-5.2,0,34.6 pic=🌳 scale=2.82
  - | at=1.99,0,15.12 pic=🌲 scale=2.71
  - | at=-17.28,0,24.53 pic=🌲 scale=2.81
  - | at=-19.8,0,1.78 pic=🌻 scale=0.6
  - | at=19.16,0,-19.41 pic=🌳 scale=3.03
  - | at=-23.49,0,-9.97 pic=🌺 scale=0.6
  - | at=-4.69,0,36.85 pic=🌻 scale=0.6
  - | at=-10.68,0,23.73 pic=🌷 scale=0.6
  - | at=-14.6,0,22.5 pic=🌲 scale=2.95
  - | at=-12.71,0,-24.69 pic=🌳 scale=2.69
  - | at=1.94,0,36.61 pic=🌴 scale=2.83
  - | at=-7.25,0,-28.76 pic=🌲 scale=2.83
  - | at=18.8,0,0.37 pic=🌺 scale=0.6
  - | at=14.67,0,36.35 pic=🌴 scale=3.35
  - | at=11,0,37.93 pic=🌲 scale=2.63
  - | at=-26.55,0,25.04 pic=🌼 scale=0.6
  - | at=2.87,0,-27.23 pic=🌴 scale=3.01
  - | at=-16.89,0,-10.45 pic=🌳 scale=2.93
  - | at=-2.75,0,25.78 pic=🌲 scale=2.88
  - | at=10.03,0,12.12 pic=🌺 scale=0.6
  - | at=15.61,0,15.59 pic=🌺 scale=0.6
  - | at=-2.19,0,15.88 pic=🌻 scale=0.6
  - | at=-17.34,0,-24.57 pic=🌼 scale=0.6
  - | at=-11.36,0,-9.89 pic=🌺 scale=0.6
  - | at=-17.38,0,29.8 pic=🌼 scale=0.6
  - | at=-21.13,0,34.48 pic=🌳 scale=3.16
  - | at=0.43,0,12.16 pic=🌼 scale=0.6
  - | at=13.13,0,-28.23 pic=🌺 scale=0.6
  - | at=-13.35,0,34.91 pic=🌴 scale=2.69
  - | at=-12.46,0,38.31 pic=🌳 scale=2.89
  - | at=-11.45,0,31.29 pic=🌷 scale=0.6
  - | at=-26.18,0,36.4 pic=🌼 scale=0.6
  - | at=-26.29,0,-0.28 pic=🌲 scale=3.26
  - | at=-15.18,0,6.47 pic=🌺 scale=0.6
  - | at=-20.68,0,37.78 pic=🌲 scale=3.13
  - | at=21.33,0,-11.94 pic=🌳 scale=2.88
  - | at=-21.92,0,-6.52 pic=🌳 scale=3.37
  - | at=21.91,0,-18.32 pic=🌲 scale=2.99
  - | at=18.99,0,-2.35 pic=🌺 scale=0.6
  - | at=12.35,0,-21.56 pic=🌲 scale=2.98
  - | at=-12.14,0,-14.85 pic=🌷 scale=0.6
  - | at=-4.78,0,-25.86 pic=🌲 scale=2.92
  - | at=5.38,0,9.8 pic=🌳 scale=2.85
  - | at=-18.21,0,12.89 pic=🌴 scale=2.67
  - | at=4.78,0,-21.61 pic=🌳 scale=2.9
  - | at=-7.85,0,27.72 pic=🌲 scale=3.25
  - | at=-16.63,0,2.04 pic=🌻 scale=0.6
  - | at=21.83,0,35.47 pic=🌼 scale=0.6
  - | at=16.57,0,-28.75 pic=🌴 scale=3.07
  - | at=-23.5,0,-4.32 pic=🌼 scale=0.6
  - | at=0.65,0,25.55 pic=🌺 scale=0.6
  - | at=14.14,0,-16.59 pic=🌲 scale=3.08
  - | at=12.54,0,-13.8 pic=🌲 scale=3.08
  - | at=-8.12,0,-18.4 pic=🌷 scale=0.6
  - | at=21.79,0,11.66 pic=🌴 scale=3.26
  - | at=-6.27,0,21.72 pic=🌳 scale=3.03
  - | at=-19.88,0,24.82 pic=🌲 scale=3.27
  - | at=4.68,0,15.63 pic=🌲 scale=2.81
  - | at=-26.77,0,-4.56 pic=🌼 scale=0.6
  - | at=6.23,0,22.63 pic=🌳 scale=2.77
  - | at=20.42,0,4.73 pic=🌳 scale=3.21
  - | at=-18.89,0,22.01 pic=🌻 scale=0.6
  - | at=-24.38,0,9.22 pic=🌼 scale=0.6
  - | at=-13.18,0,24.98 pic=🌳 scale=2.99
  - | at=14.73,0,28.8 pic=🌺 scale=0.6
  - | at=8.18,0,15.1 pic=🌳 scale=3.05
  - | at=11.33,0,-23.92 pic=🌳 scale=2.77
  - | at=-18.12,0,15.28 pic=🌲 scale=3.33
  - | at=9.58,0,1.36 pic=🌳 scale=3.15
  - | at=0,0,8.19 pic=🌺 scale=0.6
  - | at=14.36,0,33.83 pic=🌴 scale=3.11
  - | at=-3.19,0,-21.65 pic=🌲 scale=2.62
  - | at=-21.55,0,-17.39 pic=🌲 scale=3.22
  - | at=-1.16,0,31.48 pic=🌺 scale=0.6
  - | at=1.25,0,5.25 pic=🌺 scale=0.6
  - | at=-17.54,0,-7.96 pic=🌳 scale=3
  - | at=4.06,0,37.98 pic=🌲 scale=2.79
  - | at=-19.1,0,-21.02 pic=🌲 scale=3.23
  - | at=-26.36,0,-9.49 pic=🌲 scale=3.35
  - | at=15.3,0,-26.42 pic=🌳 scale=2.8
  - | at=-5.13,0,-16.44 pic=🌻 scale=0.6
  - | at=14.29,0,-6.7 pic=🌲 scale=2.88
  - | at=7.92,0,9.63 pic=🌳 scale=2.95
  - | at=-22.77,0,6.11 pic=🌴 scale=2.74
  - | at=17.91,0,5.22 pic=🌲 scale=3.06
  - | at=-10.45,0,-28.06 pic=🌴 scale=3.35
  - | at=-26.6,0,8.01 pic=🌼 scale=0.6
  - | at=14.98,0,1.39 pic=🌻 scale=0.6
  - | at=-13.98,0,-4.56 pic=🌻 scale=0.6
  - | at=9.01,0,6.5 pic=🌻 scale=0.6
  - | at=11.69,0,24.72 pic=🌴 scale=3.13
  - | at=20.39,0,28.15 pic=🌲 scale=2.79
  - | at=8.04,0,28.65 pic=🌲 scale=3.05
  - | at=21.54,0,15.27 pic=🌷 scale=0.6
  - | at=21.96,0,-26.77 pic=🌳 scale=3.33
  - | at=-15.09,0,9.35 pic=🌺 scale=0.6
  - | at=10.04,0,-11.41 pic=🌲 scale=2.82
  - | at=6.61,0,6.54 pic=🌺 scale=0.6
  - | at=-14.4,0,3.58 pic=🌼 scale=0.6
  - | at=-14.88,0,37.16 pic=🌷 scale=0.6
  - | at=18.95,0,9.92 pic=🌺 scale=0.6
  - | at=-3.83,0,22.24 pic=🌲 scale=3.2
  - | at=-14.47,0,-8.65 pic=🌺 scale=0.6
  - | at=0.15,0,-16.39 pic=🌲 scale=2.9
  - | at=-16.15,0,-5.65 pic=🌻 scale=0.6
  - | at=-26.33,0,31.87 pic=🌲 scale=2.83
  - | at=3.38,0,34.58 pic=🌼 scale=0.6
  - | at=3.6,0,10.4 pic=⛲ scale=3
  - | at=-10.2,0,21.4 pic=🚏 scale=1.8
  - | at=7.6,0,21.4 pic=🚏 scale=1.8
centre
  - | at=-7.2,0,11.4 floor=11.2,6.4,#f7e4c3,#f1d9b2
  - | at=-12.1,0,13.9 pic=🪴 scale=1.2
  - | at=-2.3,0,8.9 pic=🪴 scale=1.2
  - | at=-2.3,0,13.9 pic=🪴 scale=1.2
  - | at=-9.9,0,6.2 floor=5.8,4,#f9d5dc,#f4c8d1
  - | at=-12.1,0,4.9 pic=🚪 scale=1.2
  - | at=-12.1,0,5.9 pic=🚪 scale=1.2
  - | at=-12.1,0,6.9 pic=🚪 scale=1.2
  - | at=-7.7,0,4.9 pic=🚪 scale=1.2
  - | at=-7.7,0,5.9 pic=🚪 scale=1.2
  - | at=-7.7,0,6.9 pic=🚪 scale=1.2
  - | at=-4.3,0,6.2 floor=5.4,4,#f9d5dc,#f4c8d1
  - | at=-6.3,0,4.9 pic=🚪 scale=1.2
  - | at=-6.3,0,5.9 pic=🚪 scale=1.2
  - | at=-6.3,0,6.9 pic=🚪 scale=1.2
  - | at=-2.3,0,4.9 pic=🚪 scale=1.2
  - | at=-2.3,0,5.9 pic=🚪 scale=1.2
  - | at=-2.3,0,6.9 pic=🚪 scale=1.2
  - | at=-5.8,0,-2 floor=14,12.4,#e8ecf2,#dce3ec
  - | at=-12.1,0,-7.5 pic=🪴 scale=1.2
  - | at=-12.1,0,3.5 pic=🪴 scale=1.2
  - | at=0.5,0,3.5 pic=🪴 scale=1.2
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
  click_1001 | at=-9.9,0,6.2 box=5.8,0.4,4 click=1001
    centerPoint | at=0,0.5,0
  click_1002 | at=-6.6,0,-0.9 box=6.8,0.4,5 click=1002
    centerPoint | at=0,0.5,0
  - | at=-4.03,0,12.02 turn=90 wall=0.66,0.6,#c88a50
  - | at=-3.9,0.6,12.02 pic=🛎 scale=0.35
  casher_0 | at=-3.4,0,12 pic=scene/cashier scale=1
  - | at=-4.03,0,11.22 turn=90 wall=0.66,0.6,#c88a50
  - | at=-3.9,0.6,11.22 pic=🛎 scale=0.35
  casher_1 | at=-3.4,0,11.2 pic=scene/cashier scale=1
  - | at=-4.03,0,10.42 turn=90 wall=0.66,0.6,#c88a50
  - | at=-3.9,0.6,10.42 pic=🛎 scale=0.35
  casher_2 | at=-3.4,0,10.4 pic=scene/cashier scale=1
  - | at=-4.03,0,9.62 turn=90 wall=0.66,0.6,#c88a50
  - | at=-3.9,0.6,9.62 pic=🛎 scale=0.35
  casher_3 | at=-3.4,0,9.6 pic=scene/cashier scale=1
  click_1080 | at=-4.9,0,10.82 box=4.2,0.4,3.2 click=1080
    centerPoint | at=0,0.5,0
  - | at=-0.4,0,3.5 wall=0.8,1.5,#d8544c
  - | at=-0.4,0.7,3.6 pic=🥤 scale=0.6
  s01_qian | at=-0.4,1.7,3.5 pic=🪙 scale=0.7
  click_1079 | at=-0.4,0,3.5 box=1.2,0.4,1.2 click=1079
    centerPoint | at=0,0.5,0
  click_1003 | at=-7.2,0,-6.55 box=11.2,0.4,3.3 click=1003
    centerPoint | at=0,0.5,0
  linyu_0 | at=-4.09,0,-6.9
    - | at=0,1.1,-0.91 pic=🚿 scale=1
  linyu_1 | at=-5.79,0,-6.9
    - | at=0,1.1,-0.91 pic=🚿 scale=1
  linyu_2 | at=-7.5,0,-6.9
    - | at=0,1.1,-0.91 pic=🚿 scale=1
  linyu_3 | at=-9.2,0,-6.9
    - | at=0,1.1,-0.91 pic=🚿 scale=1
  linyu_4 | at=-10.9,0,-6.9
    - | at=0,1.1,-0.91 pic=🚿 scale=1
  click_1004 | at=4.6,0,1.1 box=6.8,0.4,6.2 click=1004
    centerPoint | at=0,0.5,0
  massage_0 | at=2.9,0,-0.5
    - | at=0,0,0 pic=🛏 scale=1.2
    - | at=0,0,-1.04 pic=scene/masseur scale=1 clips=massage:2,idle:1 clip=idle
  massage_1 | at=4.7,0,-0.5
    - | at=0,0,0 pic=🛏 scale=1.2
    - | at=0,0,-1.04 pic=scene/masseur scale=1 clips=massage:2,idle:1 clip=idle
  massage_2 | at=6.5,0,-0.5
    - | at=0,0,0 pic=🛏 scale=1.2
    - | at=0,0,-1.04 pic=scene/masseur scale=1 clips=massage:2,idle:1 clip=idle
  massage_3 | at=4.2,0,2.7
    - | at=0,0,0 pic=🛏 scale=1.2
    - | at=0,0,1.04 pic=scene/masseur scale=1 clips=massage:2,idle:1 clip=idle
  massage_4 | at=6.5,0,2.7
    - | at=0,0,0 pic=🛏 scale=1.2
    - | at=0,0,1.04 pic=scene/masseur scale=1 clips=massage:2,idle:1 clip=idle
scenes01_fz03
  - | at=4.6,0,-5.1 floor=6.8,6.2,#f6d2ac,#efc396
  - | at=4.6,0,-8.2 wall=6.8,0.5,#f3e2c7
  - | at=8,0,-5.1 turn=90 wall=6.2,1.4,#fbf0dc
  click_1006 | at=4.6,0,-5.1 box=6.8,0.4,6.2 click=1006
    centerPoint | at=0,0.5,0
  s01_sangna | at=4.6,0,-5.1 pic=🔥 scale=1
  s01_table03_0 | at=2.9,0,-6.8
    - | at=0,0,-0.2 pic=🪵 scale=0.9
  s01_table03_1 | at=4.7,0,-6.8
    - | at=0,0,-0.2 pic=🪵 scale=0.9
  s01_table03_2 | at=6.5,0,-6.8
    - | at=0,0,-0.2 pic=🪵 scale=0.9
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
    - | at=0,0.4,-0.72 pic=🍲 scale=0.7
    - | at=0,0,-1.3 pic=scene/cook scale=1
  cook_1 | at=-1.9,0,-13.18
    - | at=0,0.4,-0.72 pic=🍲 scale=0.7
    - | at=0,0,-1.3 pic=scene/cook scale=1
  cook_2 | at=0.8,0,-13.18
    - | at=0,0.4,-0.72 pic=🍲 scale=0.7
    - | at=0,0,-1.3 pic=scene/cook scale=1
  cook_3 | at=3.5,0,-13.18
    - | at=0,0.4,-0.72 pic=🍲 scale=0.7
    - | at=0,0,-1.3 pic=scene/cook scale=1
  cook_4 | at=6.2,0,-13.18
    - | at=0,0.4,-0.72 pic=🍲 scale=0.7
    - | at=0,0,-1.3 pic=scene/cook scale=1
jishupai_01
  bit_0 | at=-8.6,2.2,14.6
    {0..9} | pic=scene/digit_{} scale=0.7
  bit_1 | at=-7.9,2.2,14.6
    {0..9} | pic=scene/digit_{} scale=0.7
  bit_2 | at=-7.2,2.2,14.6
    {0..9} | pic=scene/digit_{} scale=0.7
effect
  speed_1001 | at=-11,1,5.7 fx=⚡ loop effect=1001
  speed_1002 | at=-6.6,1,-0.9 fx=⚡ loop effect=1002
  speed_1080 | at=-5,1,10.42 fx=⚡ loop effect=1080
  speed_1003 | at=-7.2,1,-6.55 fx=⚡ loop effect=1003
  water_0 | at=-4.09,0.6,-6.9 fx=💦 loop
  water_1 | at=-5.79,0.6,-6.9 fx=💦 loop
  water_2 | at=-7.5,0.6,-6.9 fx=💦 loop
  water_3 | at=-9.2,0.6,-6.9 fx=💦 loop
  water_4 | at=-10.9,0.6,-6.9 fx=💦 loop
  speed_1004 | at=4.6,1,1.1 fx=⚡ loop effect=1004
  fx_unlock1 | at=4.6,1,1.1 fx=🔒 loop
  speed_1006 | at=4.6,1,-5.1 fx=⚡ loop effect=1006
  fx_sauna | at=4.6,1,-5.1 fx=♨ loop
  fx_unlock2 | at=4.6,1,-5.1 fx=🔒 loop
  speed_1007 | at=0.75,1,-11.5 fx=⚡ loop effect=1007
  fx_unlock3 | at=0.75,1,-11.5 fx=🔒 loop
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

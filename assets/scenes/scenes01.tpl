# Written by tools/layout.py.
Camera
garden
  - | at=-2.4,-0.04,-0.1 floor=110.8,119.4,#b9e193,#b0db88
  - | at=-3,-0.02,18.8 floor=66,3.8,#efe2c0,#e6d6ae
  - | at=-7.9,-0.02,15.8 floor=3.2,2.2,#efe2c0,#e6d6ae
  - | at=3.6,0,10.4 pic=⛲ scale=3
  - | at=-8.48,0,20.32 pic=🚌 scale=2.4
  - | at=-10.68,0,20.42 pic=🚏 scale=1.8
  - | at=7.03,0,19.12 pic=🚌 scale=2.4
  - | at=4.83,0,19.22 pic=🚏 scale=1.8
  - | at=18.54,0,25.38 pic=🌲 scale=3.37
  - | at=-3.26,0,38.11 pic=🌲 scale=2.89
  - | at=21.41,0,-17.46 pic=🌼 scale=0.6
  - | at=13.15,0,14.3 pic=🌼 scale=0.6
  - | at=-13.94,0,23.15 pic=🌲 scale=2.98
  - | at=-26.68,0,-0.33 pic=🌳 scale=3.37
  - | at=-3.8,0,33.91 pic=🌷 scale=0.6
  - | at=-27.13,0,31.9 pic=🌳 scale=3.09
  - | at=17.55,0,-8.35 pic=🌳 scale=2.75
  - | at=16.03,0,0.77 pic=🌻 scale=0.6
  - | at=20.41,0,44.44 pic=🌲 scale=3.04
  - | at=10.16,0,8.67 pic=🌴 scale=2.76
  - | at=15.81,0,8.65 pic=🌷 scale=0.6
  - | at=-15.15,0,-19.76 pic=🌻 scale=0.6
  - | at=-3.83,0,-27.67 pic=🌳 scale=3.34
  - | at=18.42,0,36.51 pic=🌴 scale=3.15
  - | at=-18.48,0,-17.71 pic=🌲 scale=3.06
  - | at=22.95,0,28.19 pic=🌷 scale=0.6
  - | at=-18.02,0,23.28 pic=🌼 scale=0.6
  - | at=-10.18,0,-21.26 pic=🌳 scale=2.68
  - | at=2.09,0,37.46 pic=🌳 scale=2.62
  - | at=5.81,0,13.34 pic=🌲 scale=2.67
  - | at=17.9,0,-25.59 pic=🌳 scale=3.37
  - | at=-21.55,0,-24.96 pic=🌷 scale=0.6
  - | at=24.17,0,-32.99 pic=🌳 scale=3.27
  - | at=-28.54,0,-29.09 pic=🌲 scale=2.74
  - | at=-2.18,0,-31.67 pic=🌺 scale=0.6
  - | at=-20.68,0,-6.33 pic=🌴 scale=2.74
  - | at=8.1,0,41.94 pic=🌼 scale=0.6
  - | at=18.13,0,-14.88 pic=🌳 scale=2.97
  - | at=-27.99,0,23.88 pic=🌳 scale=2.79
  - | at=25.15,0,-6.83 pic=🌻 scale=0.6
  - | at=-24.75,0,-10.16 pic=🌳 scale=2.6
  - | at=9.87,0,-1.59 pic=🌳 scale=2.73
  - | at=-32.8,0,-31.71 pic=🌲 scale=2.64
  - | at=17.22,0,42.55 pic=🌴 scale=3.4
  - | at=5.69,0,-28.17 pic=🌳 scale=2.92
  - | at=10.81,0,-34.61 pic=🌴 scale=3.09
  - | at=-21.22,0,13.5 pic=🌻 scale=0.6
  - | at=-15.78,0,42.89 pic=🌺 scale=0.6
  - | at=5.36,0,-33.07 pic=🌳 scale=3.29
  - | at=-24.69,0,6.56 pic=🌲 scale=2.69
  - | at=-23.41,0,32.79 pic=🌼 scale=0.6
  - | at=24.26,0,37.44 pic=🌺 scale=0.6
  - | at=10.51,0,36.88 pic=🌲 scale=3.3
  - | at=-24.38,0,-13.25 pic=🌲 scale=3.17
  - | at=-22.84,0,43.16 pic=🌺 scale=0.6
  - | at=27.35,0,-24.51 pic=🌼 scale=0.6
  - | at=23.97,0,-10.35 pic=🌳 scale=2.84
  - | at=15.71,0,29.7 pic=🌷 scale=0.6
  - | at=12.79,0,-29.94 pic=🌺 scale=0.6
  - | at=15.13,0,21.92 pic=🌷 scale=0.6
  - | at=-10.41,0,43.68 pic=🌼 scale=0.6
  - | at=-8.6,0,-18.35 pic=🌼 scale=0.6
  - | at=-10.81,0,30.86 pic=🌺 scale=0.6
  - | at=-23.78,0,-2.57 pic=🌴 scale=3
  - | at=4.27,0,-17.43 pic=🌲 scale=3.25
  - | at=-30.64,0,-23.02 pic=🌼 scale=0.6
  - | at=18.41,0,11.49 pic=🌲 scale=2.65
  - | at=-19.11,0,-31.57 pic=🌺 scale=0.6
  - | at=21.99,0,5.09 pic=🌴 scale=3.21
  - | at=27.42,0,24.51 pic=🌳 scale=2.83
  - | at=21.99,0,-1.62 pic=🌲 scale=3.09
  - | at=-18.6,0,33.86 pic=🌷 scale=0.6
  - | at=12.24,0,-10.79 pic=🌲 scale=2.65
  - | at=19.48,0,40.07 pic=🌲 scale=2.91
  - | at=21.31,0,13 pic=🌼 scale=0.6
  - | at=14.51,0,-33.19 pic=🌳 scale=3.1
  - | at=-9.49,0,26.85 pic=🌳 scale=3.09
  - | at=15.8,0,38 pic=🌳 scale=3.02
  - | at=14.96,0,-19.78 pic=🌲 scale=2.9
  - | at=-7.14,0,-28.13 pic=🌷 scale=0.6
  - | at=-26.77,0,26.64 pic=🌳 scale=3.23
  - | at=-11.37,0,-25.16 pic=🌲 scale=2.88
  - | at=-32.19,0,42.56 pic=🌳 scale=3.08
  - | at=-24.09,0,-34.54 pic=🌳 scale=3.2
  - | at=-18.64,0,-23.53 pic=🌲 scale=2.88
  - | at=24.18,0,41.28 pic=🌳 scale=3.07
  - | at=-27.89,0,7.54 pic=🌲 scale=3.32
  - | at=-7.28,0,-31.13 pic=🌷 scale=0.6
  - | at=-17.72,0,15.44 pic=🌴 scale=2.65
  - | at=-20.42,0,-34.65 pic=🌴 scale=2.97
  - | at=25.62,0,8.37 pic=🌳 scale=2.7
  - | at=20.93,0,-31.58 pic=🌺 scale=0.6
  - | at=-5.77,0,24.48 pic=🌳 scale=3.08
  - | at=-30.64,0,28.1 pic=🌲 scale=2.69
  - | at=-26.4,0,41.08 pic=🌲 scale=2.83
  - | at=-29.14,0,-10.97 pic=🌳 scale=3.31
  - | at=27.57,0,32.39 pic=🌳 scale=3.15
  - | at=-30.3,0,14.5 pic=🌲 scale=3.18
  - | at=-0.93,0,-24.54 pic=🌲 scale=2.88
  - | at=27,0,-0.87 pic=🌳 scale=3.24
  - | at=20.16,0,-5.93 pic=🌳 scale=2.79
  - | at=-14.71,0,-27.92 pic=🌲 scale=3.22
  - | at=0.47,0,23.51 pic=🌲 scale=2.99
  - | at=10.01,0,-17.7 pic=🌷 scale=0.6
  - | at=-29.6,0,-7.03 pic=🌷 scale=0.6
  - | at=-0.91,0,-19.89 pic=🌻 scale=0.6
  - | at=-13.82,0,33.48 pic=🌻 scale=0.6
  - | at=0.76,0,-34.07 pic=🌲 scale=2.64
  - | at=-25.62,0,-28.33 pic=🌼 scale=0.6
  - | at=-7.63,0,38.19 pic=🌳 scale=3.25
  - | at=25.5,0,-14.97 pic=🌻 scale=0.6
  - | at=-20.57,0,-11.25 pic=🌴 scale=2.97
  - | at=27.83,0,-34.29 pic=🌲 scale=3.29
  - | at=12.03,0,-6.3 pic=🌴 scale=3.13
  - | at=5.44,0,36.72 pic=🌷 scale=0.6
  - | at=-32.03,0,-17.33 pic=🌲 scale=3.25
  - | at=24.58,0,-18.23 pic=🌳 scale=2.87
  - | at=-19.64,0,-0.24 pic=🌳 scale=3.12
  - | at=11.47,0,27.55 pic=🌳 scale=2.93
  - | at=-22.53,0,27.74 pic=🌳 scale=3.17
  - | at=-6.83,0,33.85 pic=🌺 scale=0.6
  - | at=-31.9,0,7.31 pic=🌺 scale=0.6
  - | at=-31.54,0,23.95 pic=🌻 scale=0.6
  - | at=18.65,0,30.31 pic=🌳 scale=3.05
  - | at=-13.16,0,27.35 pic=🌳 scale=2.6
  - | at=-24.24,0,-31.34 pic=🌷 scale=0.6
  - | at=24.88,0,3.34 pic=🌲 scale=3.2
  - | at=-21.39,0,8.78 pic=🌳 scale=3.02
  - | at=24.45,0,15.39 pic=🌲 scale=3.2
  - | at=-16.64,0,-12.17 pic=🌲 scale=3.36
  - | at=-0.1,0,9.23 pic=🌳 scale=3.16
  - | at=-6.55,0,-23.55 pic=🌼 scale=0.6
  - | at=-26.69,0,-19.85 pic=🌳 scale=3.34
  - | at=5.79,0,39.87 pic=🌻 scale=0.6
  - | at=-30.18,0,38.89 pic=🌳 scale=2.85
  - | at=-8.22,0,-10.5 pic=🌼 scale=0.6
  - | at=10.75,0,22.65 pic=🌴 scale=2.63
  - | at=16.92,0,-29.11 pic=🌲 scale=3.09
  - | at=22.69,0,-24.09 pic=🌳 scale=3.03
  - | at=-13.53,0,-33 pic=🌳 scale=2.87
  - | at=3.71,0,28.28 pic=🌷 scale=0.6
  - | at=-31.5,0,-2.74 pic=🌳 scale=2.86
  - | at=-12.27,0,40.19 pic=🌳 scale=2.74
  - | at=-22.46,0,-15.89 pic=🌺 scale=0.6
  - | at=-26,0,13.75 pic=🌲 scale=3.23
  - | at=23.16,0,-29.32 pic=🌻 scale=0.6
  - | at=23.41,0,21.83 pic=🌳 scale=2.74
  - | at=-26.09,0,-6.46 pic=🌺 scale=0.6
  - | at=-24.39,0,-22.65 pic=🌷 scale=0.6
  - | at=-0.86,0,30.23 pic=🌴 scale=3.19
  - | at=25.85,0,44.27 pic=🌳 scale=2.72
  - | at=2.68,0,15.54 pic=🌴 scale=2.69
  - | at=3.87,0,5.97 pic=🌼 scale=0.6
  - | at=-17.36,0,3.83 pic=🌳 scale=3.05
  - | at=17.86,0,4.13 pic=🌲 scale=2.81
  - | at=16.72,0,-11.24 pic=🌳 scale=2.71
  - | at=-13.86,0,-16.97 pic=🌴 scale=3.34
  - | at=12.13,0,41.71 pic=🌳 scale=2.79
  - | at=-9.53,0,-34.44 pic=🌼 scale=0.6
  - | at=-5.58,0,-20.61 pic=🌳 scale=2.93
  - | at=-30.57,0,34.28 pic=🌲 scale=2.91
  - | at=-21.39,0,4.59 pic=🌷 scale=0.6
  - | at=10.52,0,12.4 pic=🌴 scale=2.99
  - | at=-30.8,0,3.93 pic=🌲 scale=3.04
  - | at=8.82,0,33.64 pic=🌲 scale=3.34
  - | at=18.47,0,22.17 pic=🌲 scale=3.28
  - | at=-17.09,0,12.33 pic=🌼 scale=0.6
  - | at=-19.22,0,-27.11 pic=🌳 scale=3.4
  - | at=4.21,0,24.38 pic=🌲 scale=3.18
  - | at=-24.99,0,9.75 pic=🌳 scale=2.67
  - | at=27.8,0,-20.97 pic=🌺 scale=0.6
  - | at=-0.94,0,26.65 pic=🌳 scale=3.18
  - | at=-27.57,0,-33.87 pic=🌳 scale=2.61
  - | at=12.61,0,-15.5 pic=🌲 scale=3.39
  - | at=12.24,0,33.33 pic=🌳 scale=3.01
  - | at=14.5,0,25.65 pic=🌻 scale=0.6
  - | at=9.05,0,-24.19 pic=🌳 scale=3.09
  - | at=-12.17,0,-10.87 pic=🌻 scale=0.6
  - | at=-14.46,0,37.16 pic=🌳 scale=3.37
  - | at=-21.55,0,-21.02 pic=🌲 scale=3.09
  - | at=15.08,0,11.61 pic=🌼 scale=0.6
  - | at=12.6,0,3.49 pic=🌳 scale=3.15
  - | at=5.62,0,-23.65 pic=🌴 scale=3.2
  - | at=-24.74,0,23.25 pic=🌺 scale=0.6
  - | at=-20.2,0,41.07 pic=🌴 scale=2.98
  - | at=19.79,0,33.66 pic=🌳 scale=3.3
  - | at=13.51,0,-24.11 pic=🌲 scale=2.61
  - | at=-0.79,0,-28.38 pic=🌲 scale=3.03
  - | at=24.25,0,34.23 pic=🌴 scale=3.25
  - | at=3.67,0,42.71 pic=🌺 scale=0.6
  - | at=-17.66,0,28.89 pic=🌳 scale=2.83
  - | at=-20.82,0,31.2 pic=🌲 scale=2.66
  - | at=-3.51,0,-17.3 pic=🌳 scale=3.4
  - | at=-0.5,0,33.84 pic=🌻 scale=0.6
  - | at=8.43,0,25.18 pic=🌳 scale=3.32
  - | at=21.16,0,8.71 pic=🌳 scale=2.99
  - | at=26.8,0,27.8 pic=🌳 scale=3.38
  - | at=3.94,0,31.57 pic=🌻 scale=0.6
  - | at=8.76,0,-28.8 pic=🌳 scale=2.76
  - | at=-17.36,0,-2.42 pic=🌲 scale=3.12
  - | at=-15.86,0,-24.92 pic=🌲 scale=2.6
  - | at=17.63,0,-21.48 pic=🌴 scale=2.62
  - | at=26.93,0,-27.97 pic=🌲 scale=2.9
  - | at=-6.02,0,41.26 pic=🌺 scale=0.6
  - | at=-23.2,0,36.36 pic=🌲 scale=3.25
  - | at=-17.39,0,38.78 pic=🌳 scale=2.74
  - | at=-7.99,0,29.79 pic=🌲 scale=2.6
  - | at=-24.33,0,2.24 pic=🌻 scale=0.6
  - | at=-29.29,0,-25.82 pic=🌲 scale=3.09
  - | at=21.61,0,-12.54 pic=🌳 scale=3.27
  - | at=-7.36,0,43.98 pic=🌳 scale=3.35
  - | at=16.55,0,14.87 pic=🌴 scale=3.4
  - | at=6.98,0,-19.6 pic=🌲 scale=2.86
  - | at=-11.21,0,-14.74 pic=🌳 scale=2.85
  - | at=0.43,0,-16.84 pic=🌴 scale=2.93
  - | at=-10.52,0,-31.27 pic=🌺 scale=0.6
  - | at=-16.61,0,-8.02 pic=🌻 scale=0.6
  - | at=27.46,0,36.98 pic=🌷 scale=0.6
  - | at=27.75,0,-8.67 pic=🌴 scale=2.76
  - | at=-26.7,0,44.34 pic=🌴 scale=2.73
  - | at=2.42,0,-28.56 pic=🌼 scale=0.6
  - | at=7.9,0,28.82 pic=🌺 scale=0.6
  - | at=-30.39,0,10.48 pic=🌴 scale=3.04
  - | at=-26.22,0,-25.15 pic=🌼 scale=0.6
  - | at=18.32,0,-18.31 pic=🌻 scale=0.6
  - | at=-3.22,0,15.85 pic=🌼 scale=0.6
  - | at=10.56,0,-20.79 pic=🌼 scale=0.6
  - | at=-0.9,0,44.14 pic=🌳 scale=3.11
  - | at=-28.03,0,-16.4 pic=🌳 scale=2.72
  - | at=-32.53,0,1.31 pic=🌲 scale=3.36
  - | at=-16.54,0,-33.35 pic=🌳 scale=2.65
  - | at=-32.21,0,-14.06 pic=🌴 scale=2.72
  - | at=-10.77,0,34.1 pic=🌺 scale=0.6
  - | at=18.9,0,-34.03 pic=🌲 scale=2.73
  - | at=14.25,0,-2.77 pic=🌲 scale=2.96
  - | at=27.05,0,11.12 pic=🌴 scale=3.08
  - | at=-26.39,0,37.86 pic=🌷 scale=0.6
  - | at=-13.88,0,9.24 pic=🌻 scale=0.6
  - | at=6.96,0,7.35 pic=🌷 scale=0.6
  - | at=9.44,0,15.8 pic=🌺 scale=0.6
  - | at=15.34,0,32.69 pic=🌲 scale=3.19
  - | at=2.56,0,-21.61 pic=🌳 scale=3.02
  - | at=-1.47,0,40.79 pic=🌳 scale=2.74
  - | at=-15.15,0,30.67 pic=🌷 scale=0.6
  - | at=-32.76,0,-6.24 pic=🌼 scale=0.6
  - | at=-2.94,0,21.84 pic=🌳 scale=3.21
  - | at=-21.29,0,24.86 pic=🌲 scale=3.26
  - | at=20.78,0,1.67 pic=🌴 scale=2.63
  - | at=-21.55,0,-29.12 pic=🌴 scale=3.4
  - | at=-14.86,0,-0.18 pic=🌺 scale=0.6
  - | at=-17.81,0,7.74 pic=🌴 scale=2.65
  - | at=10.22,0,-13.54 pic=🌲 scale=2.86
  - | at=-31.76,0,-9.19 pic=🌼 scale=0.6
  - | at=21.47,0,-21.17 pic=🌴 scale=3.28
  - | at=-31.33,0,-34.45 pic=🌳 scale=3.39
  - | at=12.18,0,-26.89 pic=🌳 scale=3.32
  - | at=-11,0,15.65 pic=🌻 scale=0.6
  - | at=-4.96,0,30.78 pic=🌷 scale=0.6
  - | at=21.98,0,24.92 pic=🌴 scale=3.26
  - | at=-28.47,0,-3.7 pic=🌴 scale=3.02
  - | at=-25.09,0,29.51 pic=🌲 scale=2.68
  - | at=-23.46,0,15.69 pic=🌼 scale=0.6
  - | at=18.93,0,-1.2 pic=🌲 scale=3.31
  - | at=-31.72,0,31.39 pic=🌼 scale=0.6
  - | at=24.34,0,-3.59 pic=🌻 scale=0.6
  - | at=-23.86,0,-18.79 pic=🌷 scale=0.6
  - | at=15.92,0,-5.73 pic=🌲 scale=2.8
  - | at=-31.86,0,-28.84 pic=🌳 scale=2.88
  - | at=27.99,0,3.9 pic=🌻 scale=0.6
  - | at=21.79,0,31.25 pic=🌲 scale=2.98
  - | at=0.16,0,13.06 pic=🌳 scale=2.83
  - | at=10.15,0,30.84 pic=🌻 scale=0.6
  - | at=-27.03,0,4.28 pic=🌲 scale=2.93
  - | at=27.6,0,40.48 pic=🌲 scale=3.2
  - | at=2.48,0,34.31 pic=🌲 scale=2.89
  - | at=-15.74,0,25.64 pic=🌳 scale=3.31
  - | at=0.91,0,5.29 pic=🌼 scale=0.6
  - | at=-3.67,0,-34.69 pic=🌳 scale=3.23
  - | at=9.87,0,44.56 pic=🌺 scale=0.6
  - | at=-14.76,0,5.85 pic=🌼 scale=0.6
  - | at=-4.3,0,27.34 pic=🌷 scale=0.6
  - | at=9.86,0,-8.94 pic=🌲 scale=3.31
  - | at=23.72,0,10.9 pic=🌴 scale=3.19
  - | at=27.92,0,15.33 pic=🌻 scale=0.6
  - | at=14.65,0,5.78 pic=🌼 scale=0.6
  - | at=-14.18,0,-5.84 pic=🌼 scale=0.6
  - | at=-16.44,0,-15.37 pic=🌲 scale=2.92
  - | at=27.38,0,-11.92 pic=🌲 scale=3.29
  - | at=-7.72,0,-13.85 pic=🌼 scale=0.6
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
  - | at=-8.74,3.3,5.4 sign
    - | text says=locker_title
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
  - | at=-4.96,3.3,10.12 sign
    - | text says=casher_title
  - | at=-0.4,0,3.5 wall=0.8,1.5,#d8544c
  - | at=-0.4,0.7,3.6 pic=🥤 scale=0.6
  s01_qian | at=-0.4,1.7,3.5 pic=🪙 scale=0.7
  click_1079 | at=-0.4,0,3.5 box=1.2,0.4,1.2 click=1079
    centerPoint | at=0,0.5,0
  - | at=-9.3,0,15 pic=🏮 scale=1.2
  - | at=-6.5,0,15 pic=🏮 scale=1.2
  click_1003 | at=-7.2,0,-6.55 box=11.2,0.4,3.3 click=1003
    centerPoint | at=0,0.5,0
  - | at=-4.96,3.3,-7.21 sign
    - | text says=Build_1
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
  - | at=5.96,3.3,-0.14 sign
    - | text says=Build_2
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
  - | at=5.96,3.3,-6.34 sign
    - | text says=Build_3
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
  - | at=3.65,3.3,-12.82 sign
    - | text says=Build_4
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
  water_0 | at=-4.09,1,-6.9 fx=💦 loop
  water_1 | at=-5.79,1,-6.9 fx=💦 loop
  water_2 | at=-7.5,1,-6.9 fx=💦 loop
  water_3 | at=-9.2,1,-6.9 fx=💦 loop
  water_4 | at=-10.9,1,-6.9 fx=💦 loop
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

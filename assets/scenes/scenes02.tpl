# Written by tools/layout.py.
Camera
garden
  - | at=-0.7,-0.04,-11.2 floor=121.4,139.2,#b9e193,#b0db88
  - | at=0,-0.02,16.7 floor=100,3.4,#efe2c0,#e6d6ae
  - | at=-6.3,-0.02,14.25 floor=4.2,1.5,#efe2c0,#e6d6ae
  - | at=-22.42,0,24.1 pic=🌲 scale=2.8
  - | at=10.93,0,-26.58 pic=🌳 scale=3.07
  - | at=23.14,0,-47.13 pic=🌷 scale=0.6
  - | at=25.39,0,-16.56 pic=🌺 scale=0.6
  - | at=25.39,0,-1.59 pic=🌲 scale=3.14
  - | at=26.16,0,30.99 pic=🌳 scale=3.33
  - | at=-19.36,0,36.75 pic=🌲 scale=2.7
  - | at=22.8,0,35.07 pic=🌴 scale=3.37
  - | at=18.9,0,8.65 pic=🌲 scale=3.07
  - | at=19.86,0,-5.74 pic=🌳 scale=2.63
  - | at=-8.59,0,27.17 pic=🌳 scale=3.19
  - | at=-28.64,0,-46.01 pic=🌴 scale=3.39
  - | at=-16.92,0,-48.73 pic=🌼 scale=0.6
  - | at=-9.42,0,29.53 pic=🌳 scale=3.09
  - | at=-7.61,0,24.93 pic=🌴 scale=3.35
  - | at=17.66,0,-4.57 pic=🌳 scale=2.94
  - | at=25.5,0,-13.75 pic=🌳 scale=2.93
  - | at=-3.19,0,-47.36 pic=🌼 scale=0.6
  - | at=2.33,0,24.43 pic=🌳 scale=2.63
  - | at=-25.46,0,-48.34 pic=🌻 scale=0.6
  - | at=-15.58,0,-40.25 pic=🌳 scale=2.88
  - | at=-20.45,0,-27.55 pic=🌲 scale=3.13
  - | at=-29,0,-16.09 pic=🌳 scale=2.75
  - | at=-17.01,0,-15.15 pic=🌼 scale=0.6
  - | at=19.04,0,35.39 pic=🌲 scale=3.16
  - | at=-26.91,0,-23.76 pic=🌲 scale=3.3
  - | at=-26.2,0,-43.13 pic=🌳 scale=2.84
  - | at=-18.87,0,-40.69 pic=🌲 scale=2.84
  - | at=-29.38,0,3.58 pic=🌳 scale=2.83
  - | at=-18.47,0,-21.22 pic=🌲 scale=3.23
  - | at=1.23,0,-44.1 pic=🌼 scale=0.6
  - | at=-20.32,0,29.64 pic=🌻 scale=0.6
  - | at=5.25,0,23.55 pic=🌲 scale=2.87
  - | at=-16.43,0,32.52 pic=🌲 scale=3.17
  - | at=-22.36,0,-1.74 pic=🌷 scale=0.6
  - | at=-21.65,0,-38.9 pic=🌺 scale=0.6
  - | at=-25.85,0,-1.82 pic=🌲 scale=3.36
  - | at=22.51,0,-0.58 pic=🌲 scale=2.97
  - | at=-24,0,-45.81 pic=🌷 scale=0.6
  - | at=-24.95,0,-39.76 pic=🌳 scale=2.63
  - | at=19.79,0,-11.86 pic=🌴 scale=3.25
  - | at=23.61,0,-24.16 pic=🌺 scale=0.6
  - | at=-6.73,0,-44.2 pic=🌲 scale=3.08
  - | at=-23.79,0,-31.04 pic=🌴 scale=3.38
  - | at=21.14,0,-8.91 pic=🌳 scale=2.75
  - | at=-12.15,0,-28.32 pic=🌻 scale=0.6
  - | at=27.02,0,-46.22 pic=🌻 scale=0.6
  - | at=17.57,0,-41.77 pic=🌼 scale=0.6
  - | at=12.91,0,-47.92 pic=🌻 scale=0.6
  - | at=-1.1,0,25.42 pic=🌻 scale=0.6
  - | at=-25.82,0,32.97 pic=🌼 scale=0.6
  - | at=28.1,0,21.84 pic=🌴 scale=2.69
  - | at=19.18,0,2.69 pic=🌼 scale=0.6
  - | at=23.48,0,23.51 pic=🌳 scale=3.15
  - | at=20.81,0,-28.24 pic=🌲 scale=3.15
  - | at=17.61,0,-1.9 pic=🌲 scale=3.28
  - | at=-29.75,0,23.12 pic=🌺 scale=0.6
  - | at=-28.95,0,6.57 pic=🌳 scale=3.06
  - | at=-22.17,0,35.94 pic=🌺 scale=0.6
  - | at=26.42,0,12.36 pic=🌲 scale=3.09
  - | at=27.36,0,-30.66 pic=🌲 scale=3.21
  - | at=-15.51,0,-30.82 pic=🌳 scale=3.21
  - | at=28.66,0,-4.09 pic=🌻 scale=0.6
  - | at=26.59,0,-37.67 pic=🌳 scale=3.27
  - | at=-3.96,0,30.8 pic=🌲 scale=2.91
  - | at=-6.8,0,29.56 pic=🌲 scale=3.1
  - | at=-6.15,0,-39.5 pic=🌼 scale=0.6
  - | at=-20.13,0,-36.86 pic=🌻 scale=0.6
  - | at=16.59,0,20.71 pic=🌲 scale=3.04
  - | at=21.81,0,-31.94 pic=🌳 scale=3.32
  - | at=-22.29,0,-6.17 pic=🌴 scale=2.85
  - | at=-23.04,0,12.81 pic=🌲 scale=3.03
  - | at=16.12,0,9.79 pic=🌲 scale=3.12
  - | at=7.35,0,13.18 pic=🌳 scale=3.18
  - | at=28.23,0,-9.55 pic=🌲 scale=2.93
  - | at=4.01,0,34.81 pic=🌳 scale=3.1
  - | at=16.08,0,23.99 pic=🌴 scale=3.25
  - | at=-29.8,0,29.78 pic=🌴 scale=2.93
  - | at=-24.54,0,1.7 pic=🌷 scale=0.6
  - | at=8.62,0,-48.08 pic=🌳 scale=3.36
  - | at=-17.99,0,-31.69 pic=🌳 scale=2.82
  - | at=11.13,0,29.58 pic=🌴 scale=2.97
  - | at=13.36,0,-35.1 pic=🌴 scale=3.17
  - | at=21.08,0,-21.06 pic=🌼 scale=0.6
  - | at=19.72,0,-47.14 pic=🌲 scale=3.1
  - | at=-14.42,0,-43.47 pic=🌴 scale=3.3
  - | at=12.26,0,12.85 pic=🌲 scale=2.69
  - | at=-11.31,0,31.17 pic=🌴 scale=2.64
  - | at=22.3,0,-11.23 pic=🌴 scale=2.82
  - | at=10.74,0,-41.5 pic=🌲 scale=3
  - | at=14.19,0,35.08 pic=🌻 scale=0.6
  - | at=-21.78,0,8.17 pic=🌺 scale=0.6
  - | at=-12.38,0,-48.54 pic=🌳 scale=3.02
  - | at=-27.86,0,-25.94 pic=🌷 scale=0.6
  - | at=-19.11,0,-6.23 pic=🌻 scale=0.6
  - | at=10.39,0,23.94 pic=🌲 scale=2.91
  - | at=27.19,0,6.15 pic=🌷 scale=0.6
  - | at=24.24,0,-43.69 pic=🌷 scale=0.6
  - | at=-15.46,0,35.34 pic=🌼 scale=0.6
  - | at=20.36,0,24.51 pic=🌷 scale=0.6
  - | at=23.79,0,-5.08 pic=🌲 scale=2.68
  - | at=-28.02,0,-3.46 pic=🌲 scale=2.7
  - | at=14.95,0,28.57 pic=🌲 scale=3.19
  - | at=-25.03,0,19.99 pic=🌷 scale=0.6
  - | at=20.67,0,-44.73 pic=🌼 scale=0.6
  - | at=-14.94,0,-16.65 pic=🌻 scale=0.6
  - | at=-24.81,0,23.57 pic=🌲 scale=2.76
  - | at=-1.82,0,-38.49 pic=🌴 scale=3.02
  - | at=1.42,0,28.4 pic=🌳 scale=2.83
  - | at=-12.55,0,19.87 pic=🌲 scale=2.93
  - | at=23.92,0,-21.41 pic=🌲 scale=2.66
  - | at=24.38,0,20.08 pic=🌺 scale=0.6
  - | at=-2.8,0,35.63 pic=🌳 scale=2.73
  - | at=6.41,0,20.98 pic=🌳 scale=3.15
  - | at=-18.26,0,-43.98 pic=🌳 scale=3.11
  - | at=16.78,0,-30.84 pic=🌲 scale=3.01
  - | at=22.03,0,19.63 pic=🌲 scale=2.63
  - | at=-30.02,0,33.96 pic=🌴 scale=3.11
  - | at=-23.27,0,-23.41 pic=🌴 scale=3.2
  - | at=7.92,0,36.86 pic=🌺 scale=0.6
  - | at=1.8,0,21.58 pic=🌴 scale=2.93
  - | at=-6.51,0,31.86 pic=🌳 scale=3.14
  - | at=-2.82,0,19.6 pic=🌲 scale=3.2
  - | at=-26.57,0,-31.82 pic=🌷 scale=0.6
  - | at=-24.27,0,-36.22 pic=🌳 scale=2.68
  - | at=9.5,0,-39.45 pic=🌻 scale=0.6
  - | at=-19.76,0,20.41 pic=🌳 scale=2.64
  - | at=23.36,0,-39.67 pic=🌲 scale=2.68
  - | at=17.73,0,29.82 pic=🌲 scale=3.1
  - | at=-27.05,0,4.74 pic=🌷 scale=0.6
  - | at=-16.82,0,-25.86 pic=🌳 scale=2.93
  - | at=-0.14,0,32.68 pic=🌺 scale=0.6
  - | at=10.28,0,-30.07 pic=🌻 scale=0.6
  - | at=-5.32,0,-49.43 pic=🌻 scale=0.6
  - | at=-23.17,0,-19.54 pic=🌼 scale=0.6
  - | at=10.06,0,-46.22 pic=🌷 scale=0.6
  - | at=-8.91,0,-42.97 pic=🌳 scale=2.9
  - | at=-22.92,0,31.05 pic=🌷 scale=0.6
  - | at=22.96,0,5.37 pic=🌴 scale=2.64
  - | at=25.72,0,-26.98 pic=🌷 scale=0.6
  - | at=13.85,0,-43.78 pic=🌴 scale=2.89
  - | at=19.72,0,13.26 pic=🌲 scale=2.62
  - | at=1.51,0,-48.95 pic=🌴 scale=2.71
  - | at=25.57,0,-40.98 pic=🌺 scale=0.6
  - | at=-15.84,0,20.68 pic=🌻 scale=0.6
  - | at=7.12,0,33.31 pic=🌳 scale=2.78
  - | at=-10.46,0,34.78 pic=🌲 scale=3.23
  - | at=8.99,0,31.89 pic=🌳 scale=2.92
  - | at=3.54,0,31.01 pic=🌲 scale=2.72
  - | at=-5.77,0,19.87 pic=🌲 scale=3.35
  - | at=18.67,0,32.76 pic=🌺 scale=0.6
  - | at=17.77,0,11.65 pic=🌲 scale=2.78
  - | at=8.95,0,-43.17 pic=🌳 scale=3.05
  - | at=15.9,0,-39.42 pic=🌴 scale=2.91
  - | at=26.26,0,33.81 pic=🌷 scale=0.6
  - | at=-4.9,0,26.23 pic=🌲 scale=3.04
  - | at=5.06,0,8.86 pic=🌲 scale=3.34
  - | at=6.55,0,-40.81 pic=🌴 scale=2.95
  - | at=-26.94,0,22.45 pic=🌳 scale=3.25
  - | at=-23.72,0,-11.84 pic=🌴 scale=3.2
  - | at=11.65,0,21.64 pic=🌳 scale=3.34
  - | at=17.95,0,0.63 pic=🌳 scale=3.17
  - | at=28.18,0,-0.73 pic=🌳 scale=3.04
  - | at=-24.81,0,9.33 pic=🌺 scale=0.6
  - | at=19.13,0,-33.34 pic=🌼 scale=0.6
  - | at=19.93,0,-16.25 pic=🌴 scale=2.79
  - | at=-13.44,0,-46.05 pic=🌴 scale=3.39
  - | at=-6.86,0,36.8 pic=🌲 scale=3.27
  - | at=20.15,0,-25.58 pic=🌲 scale=3.23
  - | at=3.79,0,-39.9 pic=🌲 scale=2.61
  - | at=-0.7,0,20.86 pic=🌼 scale=0.6
  - | at=23.65,0,-18.33 pic=🌼 scale=0.6
  - | at=15.19,0,-28.29 pic=🌲 scale=3.2
  - | at=-12.5,0,26.37 pic=🌳 scale=3.26
  - | at=0.26,0,-46.73 pic=🌳 scale=3.24
  - | at=-28.69,0,-22.29 pic=🌳 scale=3.31
  - | at=24.67,0,3.78 pic=🌳 scale=3.34
  - | at=-29.57,0,-7.18 pic=🌷 scale=0.6
  - | at=-18.8,0,-33.97 pic=🌴 scale=2.84
  - | at=-29.17,0,-40.66 pic=🌲 scale=3.13
  - | at=8.03,0,-32.77 pic=🌴 scale=3
  - | at=-15.01,0,-22.75 pic=🌲 scale=2.64
  - | at=-27.45,0,12.69 pic=🌳 scale=3.14
  - | at=-22.78,0,10.43 pic=🌳 scale=3.09
  - | at=-16.64,0,-46.12 pic=🌼 scale=0.6
  - | at=21.82,0,-49.67 pic=🌲 scale=2.85
  - | at=-4.89,0,23.62 pic=🌳 scale=3.11
  - | at=-29.88,0,-31.37 pic=🌻 scale=0.6
  - | at=-19.55,0,-15.67 pic=🌺 scale=0.6
  - | at=17.48,0,-44.67 pic=🌳 scale=3.18
  - | at=19.08,0,-36.72 pic=🌻 scale=0.6
  - | at=-10.5,0,22.71 pic=🌲 scale=2.89
  - | at=22.25,0,30.11 pic=🌳 scale=3.15
  - | at=17.73,0,-17.14 pic=🌲 scale=2.75
  - | at=-9.03,0,-45.49 pic=🌳 scale=3.16
  - | at=22.44,0,2.54 pic=🌲 scale=3.23
  - | at=-27.47,0,-18.38 pic=🌳 scale=3.14
  - | at=-25.23,0,6.34 pic=🌻 scale=0.6
  - | at=25.04,0,8.6 pic=🌴 scale=2.85
  - | at=21.24,0,33.23 pic=🌳 scale=2.61
  - | at=7.24,0,-45.56 pic=🌳 scale=3.34
  - | at=-20.69,0,-31.63 pic=🌲 scale=2.97
  - | at=16.38,0,-25.16 pic=🌷 scale=0.6
  - | at=17.92,0,-20.11 pic=🌴 scale=3.17
  - | at=-20.09,0,2.34 pic=🌷 scale=0.6
  - | at=24.72,0,-29.76 pic=🌳 scale=2.95
  - | at=-11.42,0,-19.28 pic=🌼 scale=0.6
  - | at=19.48,0,-30.42 pic=🌻 scale=0.6
  - | at=12.31,0,-31.82 pic=🌲 scale=2.6
  - | at=-23.86,0,-14.9 pic=🌺 scale=0.6
  - | at=-26.52,0,-29.05 pic=🌺 scale=0.6
  - | at=-29.95,0,-12.29 pic=🌳 scale=2.93
  - | at=10.9,0,7.81 pic=🌴 scale=3.22
  - | at=27.79,0,1.62 pic=🌷 scale=0.6
  - | at=19.05,0,-22.14 pic=🌼 scale=0.6
  - | at=-14.55,0,-38.05 pic=🌴 scale=2.8
  - | at=15.21,0,-46.83 pic=🌲 scale=3.26
  - | at=-26.42,0,-10.87 pic=🌳 scale=2.78
  - | at=10.64,0,35.62 pic=🌴 scale=2.69
  - | at=20.98,0,-38.31 pic=🌲 scale=3.12
  - | at=-19.84,0,-18.54 pic=🌴 scale=3.08
  - | at=6.21,0,5.88 pic=🌻 scale=0.6
  - | at=13.15,0,-41.34 pic=🌳 scale=2.81
  - | at=-28.73,0,20.24 pic=🌳 scale=2.67
  - | at=-11.94,0,36.75 pic=🌲 scale=2.86
  - | at=-22.22,0,21.23 pic=🌴 scale=3.24
  - | at=-26,0,-16.13 pic=🌲 scale=2.73
  - | at=-14.71,0,-19.33 pic=🌷 scale=0.6
  - | at=-26.68,0,26.17 pic=🌴 scale=3.06
  - | at=21.5,0,-3.58 pic=🌳 scale=2.82
  - | at=-16.81,0,28.88 pic=🌴 scale=2.74
  - | at=-23.25,0,-27.15 pic=🌴 scale=2.86
  - | at=-27.35,0,-8.61 pic=🌴 scale=2.77
  - | at=28.4,0,-12.18 pic=🌴 scale=3.2
  - | at=23.76,0,12.23 pic=🌳 scale=2.84
  - | at=4.78,0,-45.02 pic=🌺 scale=0.6
  - | at=27.35,0,-34.49 pic=🌲 scale=2.71
  - | at=-20.92,0,5.45 pic=🌻 scale=0.6
  - | at=-29.96,0,11.94 pic=🌲 scale=3.11
  - | at=21.35,0,37.22 pic=🌲 scale=2.71
  - | at=16.97,0,-35.74 pic=🌻 scale=0.6
  - | at=-18.47,0,6.25 pic=🌺 scale=0.6
  - | at=10.47,0,10.21 pic=🌳 scale=3.25
  - | at=6.03,0,31.21 pic=🌴 scale=2.95
  - | at=2.72,0,-46.64 pic=🌼 scale=0.6
  - | at=-23.94,0,4.05 pic=🌳 scale=2.7
  - | at=22.62,0,27.01 pic=🌼 scale=0.6
  - | at=-19.75,0,32.53 pic=🌲 scale=3.27
  - | at=-20.02,0,11.37 pic=🌴 scale=2.9
  - | at=-29.34,0,-49.43 pic=🌳 scale=3.09
  - | at=-27.23,0,30.2 pic=🌳 scale=2.93
  - | at=15.5,0,-33.3 pic=🌲 scale=2.68
  - | at=-22,0,-44.46 pic=🌺 scale=0.6
  - | at=-18.03,0,25.49 pic=🌻 scale=0.6
  - | at=28.38,0,-18.8 pic=🌺 scale=0.6
  - | at=-23.42,0,27.32 pic=🌲 scale=2.89
  - | at=8.06,0,-35.1 pic=🌺 scale=0.6
  - | at=-6.08,0,34.18 pic=🌳 scale=2.74
  - | at=26.64,0,-49.15 pic=🌲 scale=3.27
  - | at=-29.3,0,-33.93 pic=🌳 scale=3.37
  - | at=14.98,0,32.06 pic=🌲 scale=3.38
  - | at=28.53,0,-14.83 pic=🌲 scale=3.19
  - | at=-13.87,0,-25.99 pic=🌼 scale=0.6
  - | at=-27.03,0,-36.25 pic=🌳 scale=3.24
  - | at=26.36,0,25.46 pic=🌲 scale=2.91
  - | at=-23.09,0,-48.98 pic=🌳 scale=2.66
  - | at=12.49,0,4.43 pic=🌻 scale=0.6
  - | at=18,0,-13.67 pic=🌺 scale=0.6
  - | at=-2.24,0,28.26 pic=🌴 scale=3.2
  - | at=-5.94,0,-47.17 pic=🌳 scale=2.78
  - | at=-28.26,0,36.82 pic=🌲 scale=2.63
  - | at=-14.13,0,30.38 pic=🌳 scale=2.87
  - | at=-20.46,0,-47.42 pic=🌴 scale=2.61
  - | at=18.77,0,-8.64 pic=🌳 scale=2.75
  - | at=-22.85,0,-8.75 pic=🌲 scale=3.01
  - | at=-16.98,0,-36.19 pic=🌲 scale=3.14
  - | at=18.14,0,26.71 pic=🌻 scale=0.6
  - | at=-0.57,0,-40.94 pic=🌷 scale=0.6
  - | at=7.78,0,-29.22 pic=🌴 scale=2.74
  - | at=21.64,0,10.72 pic=🌲 scale=2.74
  - | at=-12.27,0,-37.72 pic=🌲 scale=2.97
  - | at=-11.63,0,-41.33 pic=🌳 scale=2.93
  - | at=-25.69,0,-4.15 pic=🌲 scale=3.02
  - | at=26.53,0,-20.66 pic=🌴 scale=2.97
  - | at=6.97,0,-37.91 pic=🌺 scale=0.6
  - | at=-25.53,0,-20.99 pic=🌲 scale=3.05
  - | at=26.02,0,-7.1 pic=🌲 scale=3.23
  - | at=1.71,0,36.03 pic=🌲 scale=2.7
  - | at=24.58,0,36.61 pic=🌳 scale=2.8
  - | at=14.34,0,6.19 pic=🌳 scale=3.08
  - | at=29,0,-25.55 pic=🌲 scale=2.83
  - | at=12.78,0,-28.32 pic=🌳 scale=3.05
  - | at=20.69,0,-41.89 pic=🌳 scale=2.95
  - | at=3.94,0,-48.66 pic=🌳 scale=3.12
  - | at=15.29,0,-49.67 pic=🌳 scale=3.34
  - | at=-27.84,0,1.14 pic=🌼 scale=0.6
  - | at=18.36,0,22.43 pic=🌳 scale=3.17
  - | at=10.82,0,-33.71 pic=🌻 scale=0.6
  - | at=-25.15,0,-6.77 pic=🌳 scale=2.85
  - | at=-17.47,0,-2.39 pic=🌷 scale=0.6
  - | at=-19.41,0,-49.72 pic=🌷 scale=0.6
  - | at=-19.25,0,23.35 pic=🌺 scale=0.6
  - | at=8.02,0,4.21 pic=🌻 scale=0.6
  - | at=23.42,0,-36.43 pic=🌳 scale=3.1
  - | at=-25.7,0,36.12 pic=🌳 scale=2.7
  - | at=6.19,0,-49.74 pic=🌻 scale=0.6
  - | at=28.78,0,-48.24 pic=🌲 scale=2.64
  - | at=-30.17,0,-4.89 pic=🌳 scale=3.38
  - | at=15.13,0,3.2 pic=🌺 scale=0.6
  - | at=-14.52,0,24.51 pic=🌻 scale=0.6
  - | at=-22.19,0,-41.86 pic=🌼 scale=0.6
  - | at=9.23,0,26.58 pic=🌲 scale=2.85
  - | at=-8.82,0,31.88 pic=🌲 scale=3.17
  - | at=-11.95,0,28.65 pic=🌳 scale=3.31
  - | at=-17.63,0,2.57 pic=🌼 scale=0.6
  - | at=18.16,0,-28.34 pic=🌴 scale=3.21
  - | at=26.36,0,27.9 pic=🌻 scale=0.6
  - | at=25.28,0,-33.1 pic=🌳 scale=3.21
  - | at=8.02,0,23.21 pic=🌲 scale=3.36
  - | at=-24.45,0,-33.44 pic=🌼 scale=0.6
  - | at=-17.57,0,-38.42 pic=🌳 scale=2.71
  - | at=-3.56,0,-43.73 pic=🌷 scale=0.6
  - | at=12.31,0,25.94 pic=🌳 scale=2.63
  - | at=27.4,0,36.09 pic=🌳 scale=2.75
  - | at=-20.59,0,-23.54 pic=🌼 scale=0.6
  - | at=-20.51,0,25.42 pic=🌺 scale=0.6
  - | at=7.41,0,-25.53 pic=🌳 scale=3.37
  - | at=23.29,0,-7.6 pic=🌳 scale=3.02
  - | at=8.87,0,28.88 pic=🌲 scale=3.23
  - | at=-17.67,0,-28.55 pic=🌺 scale=0.6
  - | at=-29.18,0,25.38 pic=🌴 scale=2.63
  - | at=12.71,0,37.22 pic=🌻 scale=0.6
  - | at=27.99,0,9.78 pic=🌳 scale=3.4
  - | at=-30.33,0,0.78 pic=🌳 scale=3.25
  - | at=-22.14,0,-29.16 pic=🌴 scale=3.37
  - | at=13.42,0,-38.87 pic=🌻 scale=0.6
  - | at=-15.13,0,-28.31 pic=🌴 scale=2.89
  - | at=4.27,0,12.23 pic=🌳 scale=3.03
  - | at=28.72,0,12.87 pic=🌲 scale=2.99
  - | at=28.94,0,-22.28 pic=🌲 scale=2.69
  - | at=-18.26,0,-8.64 pic=🌼 scale=0.6
  - | at=-9.11,0,-49.08 pic=🌳 scale=2.92
  - | at=-17.31,0,-17.6 pic=🌲 scale=3.04
  - | at=28.28,0,-43.53 pic=🌲 scale=3.11
  - | at=-3.85,0,-39.69 pic=🌲 scale=3.23
  - | at=-17.81,0,-23.69 pic=🌷 scale=0.6
  - | at=15.59,0,12.44 pic=🌻 scale=0.6
  - | at=-23.11,0,33.44 pic=🌷 scale=0.6
  - | at=-19.92,0,-2.77 pic=🌷 scale=0.6
  - | at=-28.03,0,8.74 pic=🌳 scale=3.17
  - | at=-27.06,0,-13.5 pic=🌴 scale=3.23
  - | at=-0.73,0,30.27 pic=🌳 scale=3.18
  - | at=-9.59,0,-38.95 pic=🌼 scale=0.6
  - | at=-1.67,0,-45.08 pic=🌴 scale=2.9
  - | at=9.12,0,20.71 pic=🌲 scale=2.73
  - | at=-30.03,0,-20.1 pic=🌴 scale=3.21
  - | at=24.8,0,-9.78 pic=🌲 scale=3
  - | at=17.32,0,37.39 pic=🌲 scale=2.61
  - | at=-30.22,0,-38.06 pic=🌳 scale=3.39
  - | at=11.58,0,33.08 pic=🌼 scale=0.6
  - | at=-13.88,0,-35.76 pic=🌺 scale=0.6
  - | at=-12.04,0,-44.08 pic=🌳 scale=3
  - | at=6.29,0,10.93 pic=🌳 scale=3.27
  - | at=-30.35,0,-27.42 pic=🌻 scale=0.6
  - | at=7.78,0,8.62 pic=🌲 scale=2.86
  - | at=-30.06,0,-43.79 pic=🌲 scale=3.32
  - | at=18.91,0,4.99 pic=🌳 scale=2.97
  - | at=28.71,0,-36.6 pic=🌳 scale=3.14
  - | at=3.7,0,27.54 pic=🌷 scale=0.6
  - | at=-16.69,0,13.35 pic=🌼 scale=0.6
  - | at=-21.21,0,-34.39 pic=🌳 scale=2.96
  - | at=21.26,0,22.1 pic=🌳 scale=3.26
  - | at=23.38,0,-14.75 pic=🌺 scale=0.6
  - | at=28.96,0,24.52 pic=🌳 scale=2.75
  - | at=26.24,0,-24.35 pic=🌳 scale=3.24
  - | at=1.7,0,-37.78 pic=🌳 scale=2.7
  - | at=21.56,0,-34.71 pic=🌲 scale=3.17
  - | at=25.72,0,22.13 pic=🌳 scale=3.31
  - | at=12.99,0,9.26 pic=🌳 scale=3.06
  - | at=10.54,0,-36.42 pic=🌷 scale=0.6
  - | at=11.55,0,-44.15 pic=🌳 scale=3.29
  - | at=-28.61,0,32.05 pic=🌲 scale=2.97
  - | at=5.11,0,3.49 pic=🌻 scale=0.6
  - | at=-14.62,0,-14.31 pic=🌼 scale=0.6
  - | at=-25.24,0,11.69 pic=🌲 scale=3.02
  - | at=6.7,0,27.11 pic=🌲 scale=3.13
  - | at=-2.13,0,22.86 pic=🌼 scale=0.6
  - | at=-11.45,0,-32.85 pic=🌼 scale=0.6
  - | at=22.67,0,-26.31 pic=🌷 scale=0.6
  - | at=-1.4,0,-49.03 pic=🌳 scale=2.87
  - | at=16.56,0,-7.94 pic=🌷 scale=0.6
  - | at=9.29,0,6.13 pic=🌼 scale=0.6
  - | at=28.92,0,27.87 pic=🌺 scale=0.6
  - | at=-29.32,0,-1.35 pic=🌲 scale=3.27
  - | at=4.7,0,-42.37 pic=🌻 scale=0.6
  - | at=24.19,0,32.56 pic=🌲 scale=2.85
  - | at=28.48,0,-40.27 pic=🌴 scale=3.01
  - | at=9,0,8 pic=⛲ scale=3.4
  - | at=-17.2,0,19.2 pic=🚏 scale=1.8
  - | at=14.4,0,19.2 pic=🚏 scale=1.8
  s02_fz01_wall01 | at=5.2,0,-3.4 pic=🪧 scale=1
centre
  - | at=-6.4,0,10.3 floor=18,6.2,#f7e4c3,#f1d9b2
  - | at=-14.7,0,7.9 pic=🪴 scale=1.2
  - | at=-14.7,0,12.7 pic=🪴 scale=1.2
  - | at=1.9,0,7.9 pic=🪴 scale=1.2
  - | at=1.9,0,12.7 pic=🪴 scale=1.2
  - | at=-10.4,0,4.4 floor=10,5.6,#f9d5dc,#f4c8d1
  - | at=-14.7,0,2.3 pic=🚪 scale=1.2
  - | at=-14.7,0,3.3 pic=🚪 scale=1.2
  - | at=-14.7,0,4.3 pic=🚪 scale=1.2
  - | at=-14.7,0,5.3 pic=🚪 scale=1.2
  - | at=-14.7,0,6.3 pic=🚪 scale=1.2
  - | at=-6.1,0,2.3 pic=🚪 scale=1.2
  - | at=-6.1,0,3.3 pic=🚪 scale=1.2
  - | at=-6.1,0,4.3 pic=🚪 scale=1.2
  - | at=-6.1,0,5.3 pic=🚪 scale=1.2
  - | at=-6.1,0,6.3 pic=🚪 scale=1.2
  - | at=-1.4,0,4.4 floor=8,5.6,#f9d5dc,#f4c8d1
  - | at=-4.7,0,2.3 pic=🚪 scale=1.2
  - | at=-4.7,0,3.3 pic=🚪 scale=1.2
  - | at=-4.7,0,4.3 pic=🚪 scale=1.2
  - | at=-4.7,0,5.3 pic=🚪 scale=1.2
  - | at=-4.7,0,6.3 pic=🚪 scale=1.2
  - | at=1.9,0,2.3 pic=🚪 scale=1.2
  - | at=1.9,0,3.3 pic=🚪 scale=1.2
  - | at=1.9,0,4.3 pic=🚪 scale=1.2
  - | at=1.9,0,5.3 pic=🚪 scale=1.2
  - | at=1.9,0,6.3 pic=🚪 scale=1.2
  - | at=-6.9,0,-5.4 floor=19,14,#e8ecf2,#dce3ec
  - | at=-15.7,0,-11.7 pic=🪴 scale=1.2
  - | at=-15.7,0,0.9 pic=🪴 scale=1.2
  - | at=1.9,0,-11.7 pic=🪴 scale=1.2
  - | at=1.9,0,0.9 pic=🪴 scale=1.2
  - | at=-11.75,0,13.4 wall=7.3,0.5,#f3e2c7
  - | at=-0.95,0,13.4 wall=7.1,0.5,#f3e2c7
  - | at=-13.54,0,7.2 wall=3.72,0.5,#f3e2c7
  - | at=-6.19,0,7.2 wall=7.38,0.5,#f3e2c7
  - | at=0.95,0,7.2 wall=3.3,0.5,#f3e2c7
  - | at=2.6,0,10.3 turn=90 wall=6.2,1.4,#fbf0dc
  - | at=-15.4,0,10.3 turn=90 wall=6.2,0.5,#f3e2c7
  - | at=-13.4,0,1.6 wall=4,0.5,#f3e2c7
  - | at=-7.5,0,1.6 wall=4.2,0.5,#f3e2c7
  - | at=-5.4,0,4.4 turn=90 wall=5.6,0.5,#f3e2c7
  - | at=-15.4,0,4.4 turn=90 wall=5.6,0.5,#f3e2c7
  - | at=-2.75,0,1.6 wall=5.3,0.5,#f3e2c7
  - | at=2.15,0,1.6 wall=0.9,0.5,#f3e2c7
  - | at=2.6,0,4.4 turn=90 wall=5.6,1.4,#fbf0dc
  - | at=-15.9,0,1.6 wall=1,0.5,#f3e2c7
  - | at=-6.9,0,-12.4 wall=19,0.5,#f3e2c7
  - | at=2.6,0,-9.95 turn=90 wall=4.9,0.5,#f3e2c7
  - | at=2.6,0,-2.05 turn=90 wall=7.3,0.5,#f3e2c7
  - | at=-16.4,0,-5.4 turn=90 wall=14,0.5,#f3e2c7
  - | at=-8.3,0,-2.9 water=10.2,5.4
  click_1001 | at=-10.4,0,4.4 box=10,0.4,5.6 click=1001
    centerPoint | at=0,0.5,0
  click_1002 | at=-8.3,0,-2.9 box=10.2,0.4,5.4 click=1002
    centerPoint | at=0,0.5,0
  - | at=0.57,0,11.9 turn=90 wall=0.66,0.6,#c88a50
  - | at=0.7,0.6,11.9 pic=🛎 scale=0.35
  casher_0 | at=1.2,0,11.9 pic=scene/cashier scale=1
  - | at=0.57,0,11.18 turn=90 wall=0.66,0.6,#c88a50
  - | at=0.7,0.6,11.18 pic=🛎 scale=0.35
  casher_1 | at=1.2,0,11.18 pic=scene/cashier scale=1
  - | at=0.57,0,10.46 turn=90 wall=0.66,0.6,#c88a50
  - | at=0.7,0.6,10.46 pic=🛎 scale=0.35
  casher_2 | at=1.2,0,10.46 pic=scene/cashier scale=1
  - | at=0.57,0,9.74 turn=90 wall=0.66,0.6,#c88a50
  - | at=0.7,0.6,9.74 pic=🛎 scale=0.35
  casher_3 | at=1.2,0,9.74 pic=scene/cashier scale=1
  - | at=0.57,0,9.02 turn=90 wall=0.66,0.6,#c88a50
  - | at=0.7,0.6,9.02 pic=🛎 scale=0.35
  casher_4 | at=1.2,0,9.02 pic=scene/cashier scale=1
  - | at=0.57,0,8.3 turn=90 wall=0.66,0.6,#c88a50
  - | at=0.7,0.6,8.3 pic=🛎 scale=0.35
  casher_5 | at=1.2,0,8.3 pic=scene/cashier scale=1
  click_1080 | at=-0.3,0,10.1 box=4.2,0.4,4.4 click=1080
    centerPoint | at=0,0.5,0
  - | at=1.6,0,-9.6 wall=0.8,1.5,#d8544c
  - | at=1.6,0.7,-9.5 pic=🥤 scale=0.6
  s01_qian | at=1.6,1.7,-9.6 pic=🪙 scale=0.7
  click_1079 | at=1.6,0,-9.6 box=1.2,0.4,1.2 click=1079
    centerPoint | at=0,0.5,0
s02_dt01
  - | at=4.2,0,-5.4 floor=3.2,14,#f3ead8,#eadfc8
  - | at=4.2,0,1.6 wall=3.2,0.5,#f3e2c7
  - | at=5.8,0,-11.1 turn=90 wall=2.6,0.5,#f3e2c7
  - | at=5.8,0,-5.4 turn=90 wall=5.2,1.4,#fbf0dc
  - | at=5.8,0,0.3 turn=90 wall=2.6,0.5,#f3e2c7
s02_dt02
  - | at=4.2,0,-24.1 floor=3.2,23.4,#f3ead8,#eadfc8
  - | at=4.2,0,-35.8 wall=3.2,1.4,#fbf0dc
  - | at=5.8,0,-27.35 turn=90 wall=16.9,1.4,#fbf0dc
  - | at=5.8,0,-14.75 turn=90 wall=4.7,0.5,#f3e2c7
  - | at=2.6,0,-33.15 turn=90 wall=5.3,0.5,#f3e2c7
  - | at=2.6,0,-23.8 turn=90 wall=9.8,0.5,#f3e2c7
  - | at=2.6,0,-14.75 turn=90 wall=4.7,0.5,#f3e2c7
s02_fj01
  - | at=-9.8,0,-10.3 floor=13.2,4.2,#cfe8f6,#bfdff2
  click_1003 | at=-9.8,0,-10.3 box=13.2,0.4,4.2 click=1003
    centerPoint | at=0,0.5,0
  linyu_0 | at=-6.2,0,-10.9
    - | at=0,1.1,-0.91 pic=🚿 scale=1
  linyu_1 | at=-8.4,0,-10.9
    - | at=0,1.1,-0.91 pic=🚿 scale=1
  linyu_2 | at=-10.6,0,-10.9
    - | at=0,1.1,-0.91 pic=🚿 scale=1
  linyu_3 | at=-12.8,0,-10.9
    - | at=0,1.1,-0.91 pic=🚿 scale=1
  linyu_4 | at=-15,0,-10.9
    - | at=0,1.1,-0.91 pic=🚿 scale=1
  linyuzs_0 | at=-15.4,0,-11.4
  linyuzs_1 | at=-4.2,0,-11.4
  linyuzs_2 | at=-15.4,0,-9.2
  linyuzs_3 | at=-4.2,0,-9.2
s02_fj02
  - | at=10.3,0,-1.9 floor=9,7,#e4dcf5,#d8cdef
  - | at=10.3,0,1.6 wall=9,0.5,#f3e2c7
  - | at=10.3,0,-5.4 wall=9,0.5,#f3e2c7
  - | at=14.8,0,-1.9 turn=90 wall=7,1.4,#fbf0dc
  click_1004 | at=10.3,0,-1.9 box=9,0.4,7 click=1004
    centerPoint | at=0,0.5,0
  massage_0 | at=8,0,-3.9
    - | at=0,0,0 pic=🛏 scale=1.2
    - | at=0,0,-1.04 pic=scene/masseur scale=1 clips=massage:2,idle:1 clip=idle
  massage_1 | at=10.6,0,-3.9
    - | at=0,0,0 pic=🛏 scale=1.2
    - | at=0,0,-1.04 pic=scene/masseur scale=1 clips=massage:2,idle:1 clip=idle
  massage_2 | at=13.2,0,-3.9
    - | at=0,0,0 pic=🛏 scale=1.2
    - | at=0,0,-1.04 pic=scene/masseur scale=1 clips=massage:2,idle:1 clip=idle
  massage_3 | at=9.3,0,0
    - | at=0,0,0 pic=🛏 scale=1.2
    - | at=0,0,1.04 pic=scene/masseur scale=1 clips=massage:2,idle:1 clip=idle
  massage_4 | at=11.9,0,0
    - | at=0,0,0 pic=🛏 scale=1.2
    - | at=0,0,1.04 pic=scene/masseur scale=1 clips=massage:2,idle:1 clip=idle
  tuibeizs_0 | at=6.8,0,-4.4
  tuibeizs_1 | at=13.8,0,-4.4
  tuibeizs_2 | at=6.8,0,0.6
  tuibeizs_3 | at=13.8,0,0.6
s02_fj03
  - | at=10.3,0,-8.9 floor=9,7,#f6d2ac,#efc396
  - | at=10.3,0,-12.4 wall=9,0.5,#f3e2c7
  - | at=14.8,0,-8.9 turn=90 wall=7,1.4,#fbf0dc
  click_1006 | at=10.3,0,-8.9 box=9,0.4,7 click=1006
    centerPoint | at=0,0.5,0
  s01_sangna | at=10.3,0,-8.9 pic=🔥 scale=1
  s01_table03_0 | at=8,0,-11
    - | at=0,0,-0.2 pic=🪵 scale=0.9
  s01_table03_1 | at=10.6,0,-11
    - | at=0,0,-0.2 pic=🪵 scale=0.9
  s01_table03_2 | at=13.2,0,-11
    - | at=0,0,-0.2 pic=🪵 scale=0.9
  s01_table03_3 | at=9.3,0,-6.8
    - | at=0,0,0.2 pic=🪵 scale=0.9
  s01_table03_4 | at=11.9,0,-6.8
    - | at=0,0,0.2 pic=🪵 scale=0.9
  sangnazs_0 | at=6.8,0,-11.4
  sangnazs_1 | at=13.8,0,-11.4
  sangnazs_2 | at=6.8,0,-6.4
  sangnazs_3 | at=13.8,0,-6.4
s02_fj04
  - | at=-3.9,0,-18 floor=13,11.2,#dcedc4,#cfe5b1
  - | at=-3.9,0,-23.6 wall=13,0.5,#f3e2c7
  - | at=-10.4,0,-18 turn=90 wall=11.2,0.5,#f3e2c7
  click_1007 | at=-3.9,0,-18 box=13,0.4,11.2 click=1007
    centerPoint | at=0,0.5,0
  cook_0 | at=0.2,0,-21.4
    - | at=0,0.4,-0.72 pic=🍲 scale=0.7
    - | at=0,0,-1.3 pic=scene/cook scale=1
  cook_1 | at=-3.6,0,-21.4
    - | at=0,0.4,-0.72 pic=🍲 scale=0.7
    - | at=0,0,-1.3 pic=scene/cook scale=1
  cook_2 | at=-7.4,0,-21.4
    - | at=0,0.4,-0.72 pic=🍲 scale=0.7
    - | at=0,0,-1.3 pic=scene/cook scale=1
  cook_3 | at=-1.7,0,-14.8
    - | at=0,0.4,0.72 pic=🍲 scale=0.7
    - | at=0,0,1.3 pic=scene/cook scale=1
  cook_4 | at=-5.5,0,-14.8
    - | at=0,0.4,0.72 pic=🍲 scale=0.7
    - | at=0,0,1.3 pic=scene/cook scale=1
  cantingzs_0 | at=-9.4,0,-22.6
  cantingzs_1 | at=1.6,0,-22.6
  cantingzs_2 | at=-9.4,0,-13.4
  cantingzs_3 | at=1.6,0,-13.4
s02_fj05
  - | at=10.4,0,-18 floor=9.2,11.2,#f8d3e0,#f2c3d4
  - | at=14.9,0,-12.4 turn=90 wall=0.2,0.5,#f3e2c7
  - | at=10.4,0,-23.6 wall=9.2,1.4,#fbf0dc
  - | at=15,0,-18 turn=90 wall=11.2,1.4,#fbf0dc
  - | at=9.3,0,-21.85 turn=90 wall=2.4,0.5,#f3e2c7
  - | at=11.85,0,-21.85 turn=90 wall=2.4,0.5,#f3e2c7
  - | at=10.6,0,-14.15 turn=90 wall=2.4,0.5,#f3e2c7
  click_1008 | at=10.4,0,-18 box=9.2,0.4,11.2 click=1008
    centerPoint | at=0,0.5,0
  fj05_bed_0 | at=8,0,-21.2
    - | at=0,0,0 pic=🛏 scale=1.2
    - | at=0,0,-1.04 pic=🕯 scale=0.6
  fj05_bed_1 | at=10.6,0,-21.2
    - | at=0,0,0 pic=🛏 scale=1.2
    - | at=0,0,-1.04 pic=🕯 scale=0.6
  fj05_bed_2 | at=13.1,0,-21.2
    - | at=0,0,0 pic=🛏 scale=1.2
    - | at=0,0,-1.04 pic=🕯 scale=0.6
  fj05_bed_3 | at=9.3,0,-14.8
    - | at=0,0,0 pic=🛏 scale=1.2
    - | at=0,0,1.04 pic=🕯 scale=0.6
  fj05_bed_4 | at=11.9,0,-14.8
    - | at=0,0,0 pic=🛏 scale=1.2
    - | at=0,0,1.04 pic=🕯 scale=0.6
  anmozs_0
    0 | at=7.2,0,-20.6
    1 | at=9.8,0,-20.6
    2 | at=12.3,0,-20.6
    3 | at=8.5,0,-14.2
    4 | at=11.1,0,-14.2
  anmozs_1
    0 | at=8.8,0,-20.6
    1 | at=11.4,0,-20.6
    2 | at=13.9,0,-20.6
    3 | at=10.1,0,-14.2
    4 | at=12.7,0,-14.2
  anmozs_2
    0 | at=7.2,0,-21.8
    1 | at=9.8,0,-21.8
    2 | at=12.3,0,-21.8
    3 | at=8.5,0,-15.4
    4 | at=11.1,0,-15.4
  anmozs_3
    0 | at=8.8,0,-21.8
    1 | at=11.4,0,-21.8
    2 | at=13.9,0,-21.8
    3 | at=10.1,0,-15.4
    4 | at=12.7,0,-15.4
s02_fj06
  - | at=-3.9,0,-29.7 floor=13,12.2,#cfd8f2,#c0cbec
  - | at=-3.9,0,-35.8 wall=13,1.4,#fbf0dc
  - | at=-10.4,0,-29.7 turn=90 wall=12.2,0.5,#f3e2c7
  click_1009 | at=-3.9,0,-29.7 box=13,0.4,12.2 click=1009
    centerPoint | at=0,0.5,0
  s02_jieji_0 | at=0.6,0,-34.01
    - | at=0,0,-0.91 pic=🎰 scale=1.4
  s02_jieji_1 | at=-1.65,0,-34.01
    - | at=0,0,-0.91 pic=🎰 scale=1.4
  s02_jieji_2 | at=-3.9,0,-34.01
    - | at=0,0,-0.91 pic=🎰 scale=1.4
  s02_jieji_3 | at=-6.15,0,-34.01
    - | at=0,0,-0.91 pic=🎰 scale=1.4
  s02_jieji_4 | at=-8.4,0,-34.01
    - | at=0,0,-0.91 pic=🎰 scale=1.4
  jiejizs_0 | at=-9.4,0,-34.8
  jiejizs_1 | at=1.6,0,-34.8
  jiejizs_2 | at=-9.4,0,-24.6
  jiejizs_3 | at=1.6,0,-24.6
jishupai_01
  bit_0 | at=-7.9,2.2,13.4
    {0..9} | pic=scene/digit_{} scale=0.7
  bit_1 | at=-7.2,2.2,13.4
    {0..9} | pic=scene/digit_{} scale=0.7
  bit_2 | at=-6.5,2.2,13.4
    {0..9} | pic=scene/digit_{} scale=0.7
effect
  speed_1001 | at=-10.78,1,3.9 fx=⚡ loop effect=1001
  speed_1002 | at=-8.3,1,-2.9 fx=⚡ loop effect=1002
  speed_1080 | at=-0.4,1,9.74 fx=⚡ loop effect=1080
  speed_1003 | at=-9.8,1,-10.3 fx=⚡ loop effect=1003
  water_0 | at=-6.2,0.6,-10.9 fx=💦 loop
  water_1 | at=-8.4,0.6,-10.9 fx=💦 loop
  water_2 | at=-10.6,0.6,-10.9 fx=💦 loop
  water_3 | at=-12.8,0.6,-10.9 fx=💦 loop
  water_4 | at=-15,0.6,-10.9 fx=💦 loop
  speed_1004 | at=10.3,1,-1.9 fx=⚡ loop effect=1004
  fx_unlock1 | at=10.3,1,-1.9 fx=🔒 loop
  speed_1006 | at=10.3,1,-8.9 fx=⚡ loop effect=1006
  fx_sauna | at=10.3,1,-8.9 fx=♨ loop
  fx_unlock2 | at=10.3,1,-8.9 fx=🔒 loop
  speed_1007 | at=-3.9,1,-18 fx=⚡ loop effect=1007
  fx_unlock3 | at=-3.9,1,-18 fx=🔒 loop
  speed_1008 | at=10.4,1,-18 fx=⚡ loop effect=1008
  pink_0 | at=8,0.6,-21.2 fx=💗 loop
  pink_1 | at=10.6,0.6,-21.2 fx=💗 loop
  pink_2 | at=13.1,0.6,-21.2 fx=💗 loop
  pink_3 | at=9.3,0.6,-14.8 fx=💗 loop
  pink_4 | at=11.9,0.6,-14.8 fx=💗 loop
  fx_unlock4 | at=10.4,1,-18 fx=🔒 loop
  speed_1009 | at=-3.9,1,-29.7 fx=⚡ loop effect=1009
  fx_unlock5 | at=-3.9,1,-29.7 fx=🔒 loop
s02_fz01_wall02
  - | at=5.8,0,-1.9 turn=90 wall=1.8,0.9,#e0a060
  - | at=5.8,0,-1.9 pic=🚧 scale=0.9
s02_fz02_wall01
  - | at=5.8,0,-8.9 turn=90 wall=1.8,0.9,#e0a060
  - | at=5.8,0,-8.9 pic=🚧 scale=0.9
s02_fz03_wall01
  - | at=2.6,0,-18 turn=90 wall=1.8,0.9,#e0a060
  - | at=2.6,0,-18 pic=🚧 scale=0.9
s02_fz04_wall01
  - | at=5.8,0,-18 turn=90 wall=1.8,0.9,#e0a060
  - | at=5.8,0,-18 pic=🚧 scale=0.9
s02_fj05_03
  - | at=2.6,0,-29.6 turn=90 wall=1.8,0.9,#e0a060
  - | at=2.6,0,-29.6 pic=🚧 scale=0.9

# Written by tools/layout.py.
Camera
garden
  - | at=-0.7,-0.04,-11.2 floor=121.4,139.2,#b9e193,#b0db88
  - | at=0,-0.02,16.7 floor=100,3.4,#efe2c0,#e6d6ae
  - | at=-6.3,-0.02,14.25 floor=4.2,1.5,#efe2c0,#e6d6ae
  - | at=9,0,8 pic=⛲ scale=3.4
  s02_fz01_wall01 | at=5.2,0,-3.4 pic=🪧 scale=1
  - | at=-16.12,0,17.92 pic=🚌 scale=2.4
  - | at=-18.32,0,18.02 pic=🚏 scale=1.8
  - | at=13.78,0,17.3 pic=🚌 scale=2.4
  - | at=11.58,0,17.4 pic=🚏 scale=1.8
  - | at=-26.81,0,28.27 pic=🌲 scale=2.69
  - | at=17.93,0,-8.95 pic=🌳 scale=2.68
  - | at=-34.38,0,27.11 pic=🌳 scale=3.16
  - | at=-17.38,0,23.74 pic=🌳 scale=3.32
  - | at=-34.22,0,-53.28 pic=🌲 scale=3.15
  - | at=18.13,0,37.37 pic=🌲 scale=2.78
  - | at=-20.78,0,-10.21 pic=🌷 scale=0.6
  - | at=-6.68,0,35.09 pic=🌳 scale=2.75
  - | at=34.47,0,29.51 pic=🌻 scale=0.6
  - | at=27.54,0,40.75 pic=🌲 scale=3.01
  - | at=28.59,0,-36.97 pic=🌺 scale=0.6
  - | at=24.02,0,-5.68 pic=🌳 scale=2.98
  - | at=16.7,0,-15.69 pic=🌲 scale=3.04
  - | at=13.8,0,11.11 pic=🌲 scale=3.13
  - | at=-28.69,0,-39.56 pic=🌲 scale=2.99
  - | at=33.8,0,3.04 pic=🌳 scale=2.73
  - | at=-20.2,0,-54.58 pic=🌼 scale=0.6
  - | at=-11.18,0,34.45 pic=🌴 scale=3.37
  - | at=-35.99,0,21.94 pic=🌴 scale=3.25
  - | at=-32.39,0,30.51 pic=🌳 scale=3.35
  - | at=-6.88,0,24.88 pic=🌳 scale=3.03
  - | at=-34.4,0,-33.02 pic=🌼 scale=0.6
  - | at=25.08,0,23.41 pic=🌲 scale=2.63
  - | at=30.97,0,-48.81 pic=🌲 scale=2.61
  - | at=17.55,0,-31.04 pic=🌼 scale=0.6
  - | at=-11.81,0,-48.9 pic=🌼 scale=0.6
  - | at=-17.95,0,-30.66 pic=🌳 scale=3.37
  - | at=-5.58,0,40.97 pic=🌺 scale=0.6
  - | at=-20.65,0,40.98 pic=🌴 scale=2.96
  - | at=1.01,0,-52.75 pic=🌲 scale=3.13
  - | at=-21.25,0,-51.09 pic=🌷 scale=0.6
  - | at=-14.24,0,37.38 pic=🌲 scale=3.05
  - | at=-27.09,0,-0.18 pic=🌴 scale=3.26
  - | at=-21.71,0,11.08 pic=🌳 scale=2.99
  - | at=30.57,0,-17.11 pic=🌳 scale=2.86
  - | at=25.83,0,33.45 pic=🌼 scale=0.6
  - | at=-26.75,0,-13.22 pic=🌷 scale=0.6
  - | at=23.41,0,36.67 pic=🌴 scale=2.99
  - | at=33.97,0,-32.52 pic=🌳 scale=2.71
  - | at=-24.51,0,-2.41 pic=🌻 scale=0.6
  - | at=6.45,0,27.64 pic=🌲 scale=2.69
  - | at=-19.61,0,37.84 pic=🌲 scale=2.71
  - | at=2.95,0,-45.46 pic=🌷 scale=0.6
  - | at=-9.25,0,42.53 pic=🌼 scale=0.6
  - | at=-30.56,0,-29.34 pic=🌴 scale=3.03
  - | at=-28.24,0,33.16 pic=🌷 scale=0.6
  - | at=22.7,0,-54.57 pic=🌳 scale=2.93
  - | at=19.69,0,2.41 pic=🌺 scale=0.6
  - | at=-24.45,0,-31.85 pic=🌳 scale=2.95
  - | at=32.48,0,24.2 pic=🌲 scale=3.04
  - | at=-13.74,0,-53.1 pic=🌲 scale=3.18
  - | at=-31.82,0,-24.32 pic=🌲 scale=2.69
  - | at=-21.04,0,5.49 pic=🌴 scale=3.29
  - | at=-21.56,0,-36.04 pic=🌲 scale=2.67
  - | at=17.38,0,-46.82 pic=🌲 scale=3.35
  - | at=-13.79,0,28.24 pic=🌲 scale=2.8
  - | at=-29.19,0,4.85 pic=🌳 scale=2.8
  - | at=2.96,0,-48.77 pic=🌷 scale=0.6
  - | at=25.19,0,-40.51 pic=🌲 scale=2.66
  - | at=31.37,0,-38.61 pic=🌳 scale=3.26
  - | at=-13.57,0,-45.2 pic=🌴 scale=2.83
  - | at=21,0,34.19 pic=🌳 scale=2.74
  - | at=-5.51,0,-40.14 pic=🌳 scale=2.8
  - | at=-31.8,0,39.77 pic=🌴 scale=2.8
  - | at=-35.05,0,12.82 pic=🌴 scale=2.7
  - | at=-35.87,0,-3.35 pic=🌲 scale=3.34
  - | at=9.23,0,-33.41 pic=🌲 scale=3.37
  - | at=20.18,0,-35.58 pic=🌻 scale=0.6
  - | at=24.22,0,-18.94 pic=🌲 scale=3.08
  - | at=4.39,0,-38.31 pic=🌼 scale=0.6
  - | at=-8.98,0,28.07 pic=🌳 scale=3.02
  - | at=12.63,0,-47.66 pic=🌳 scale=3.38
  - | at=-24.64,0,-23.51 pic=🌺 scale=0.6
  - | at=32.1,0,-43.98 pic=🌲 scale=3.33
  - | at=10.76,0,-28.25 pic=🌴 scale=2.6
  - | at=-21.65,0,-27.55 pic=🌲 scale=2.85
  - | at=17.68,0,26.77 pic=🌳 scale=3.04
  - | at=-1.36,0,29.09 pic=🌴 scale=3.3
  - | at=-21.78,0,24.61 pic=🌳 scale=2.69
  - | at=16.95,0,-1.71 pic=🌳 scale=2.66
  - | at=15.61,0,-36.07 pic=🌴 scale=3.27
  - | at=-14.6,0,-38.9 pic=🌴 scale=2.76
  - | at=32.88,0,-22.47 pic=🌳 scale=2.99
  - | at=16.85,0,7.72 pic=🌳 scale=2.93
  - | at=2.46,0,-40.71 pic=🌲 scale=2.74
  - | at=-24.86,0,-46.57 pic=🌲 scale=3.08
  - | at=-17.19,0,-48.37 pic=🌴 scale=3.13
  - | at=-17.92,0,4.71 pic=🌷 scale=0.6
  - | at=24.42,0,30.35 pic=🌲 scale=3.35
  - | at=15.89,0,30.61 pic=🌴 scale=3.33
  - | at=15.6,0,4.34 pic=🌼 scale=0.6
  - | at=-26.5,0,-42.1 pic=🌲 scale=2.85
  - | at=-7.79,0,-44.31 pic=🌻 scale=0.6
  - | at=-0.96,0,-44.79 pic=🌷 scale=0.6
  - | at=-33.1,0,23.31 pic=🌲 scale=3.31
  - | at=24.14,0,-27.31 pic=🌼 scale=0.6
  - | at=26.43,0,19.45 pic=🌷 scale=0.6
  - | at=-35.32,0,-41.4 pic=🌳 scale=3.05
  - | at=19.35,0,-12.9 pic=🌺 scale=0.6
  - | at=23.98,0,9.97 pic=🌲 scale=3.38
  - | at=30.37,0,2.78 pic=🌴 scale=3.16
  - | at=9.18,0,40.34 pic=🌴 scale=2.93
  - | at=-22.17,0,31.51 pic=🌳 scale=3.17
  - | at=29.19,0,28.97 pic=🌳 scale=3.11
  - | at=28.74,0,-4.93 pic=🌳 scale=3.39
  - | at=-27.25,0,-16.6 pic=🌲 scale=2.62
  - | at=-30.27,0,-52.41 pic=🌲 scale=2.85
  - | at=-27.12,0,23.02 pic=🌲 scale=2.68
  - | at=27.55,0,-8.07 pic=🌺 scale=0.6
  - | at=33.56,0,42.52 pic=🌳 scale=2.9
  - | at=4.65,0,-51.48 pic=🌴 scale=2.85
  - | at=-15.1,0,-20.82 pic=🌴 scale=3
  - | at=-13.15,0,-23.31 pic=🌻 scale=0.6
  - | at=-2.15,0,34.76 pic=🌲 scale=3.25
  - | at=29.68,0,35.69 pic=🌳 scale=2.64
  - | at=-20.61,0,-42.57 pic=🌺 scale=0.6
  - | at=33.47,0,11.79 pic=🌳 scale=2.81
  - | at=-16.14,0,32.62 pic=🌳 scale=2.94
  - | at=16.92,0,20.62 pic=🌲 scale=2.66
  - | at=-35.94,0,39.48 pic=🌳 scale=3.03
  - | at=-13.87,0,21.24 pic=🌴 scale=2.83
  - | at=-4.09,0,-42.81 pic=🌳 scale=3.04
  - | at=27.53,0,10.63 pic=🌳 scale=3.28
  - | at=-27.16,0,40.08 pic=🌷 scale=0.6
  - | at=-29.33,0,8.65 pic=🌷 scale=0.6
  - | at=31.15,0,40.38 pic=🌺 scale=0.6
  - | at=12.48,0,-38.04 pic=🌳 scale=3.23
  - | at=28.22,0,-44.28 pic=🌳 scale=2.72
  - | at=7.41,0,13.88 pic=🌻 scale=0.6
  - | at=32.76,0,-29.26 pic=🌲 scale=2.84
  - | at=-18.1,0,-15.35 pic=🌳 scale=3.03
  - | at=7.08,0,-41.03 pic=🌲 scale=2.98
  - | at=13.46,0,-33.48 pic=🌳 scale=3.05
  - | at=4.12,0,31.92 pic=🌳 scale=3.22
  - | at=22.27,0,25.76 pic=🌼 scale=0.6
  - | at=-27.71,0,-21.38 pic=🌼 scale=0.6
  - | at=12.24,0,-51.73 pic=🌷 scale=0.6
  - | at=-14.98,0,-31.1 pic=🌲 scale=2.62
  - | at=25.75,0,-15.61 pic=🌴 scale=3.18
  - | at=-19.22,0,33.21 pic=🌷 scale=0.6
  - | at=2.5,0,27.91 pic=🌴 scale=2.62
  - | at=-20.96,0,27.69 pic=🌲 scale=2.89
  - | at=-26.04,0,-26.51 pic=🌴 scale=3.36
  - | at=1.47,0,19.91 pic=🌴 scale=3.33
  - | at=10.36,0,23.77 pic=🌳 scale=3.34
  - | at=8,0,-45.33 pic=🌳 scale=2.69
  - | at=-28.3,0,-4.91 pic=🌲 scale=3.32
  - | at=17.68,0,-43.75 pic=🌲 scale=3.32
  - | at=-31.07,0,-37.65 pic=🌴 scale=3.24
  - | at=-19.32,0,21.08 pic=🌳 scale=2.74
  - | at=19.33,0,5.91 pic=🌲 scale=3.34
  - | at=3.97,0,-54.46 pic=🌲 scale=2.78
  - | at=-31.37,0,1.67 pic=🌴 scale=2.94
  - | at=25.85,0,1.5 pic=🌲 scale=3.17
  - | at=-30.5,0,36.93 pic=🌷 scale=0.6
  - | at=-34.24,0,-15.59 pic=🌳 scale=3.07
  - | at=23.48,0,-33.47 pic=🌲 scale=2.99
  - | at=19.38,0,-39.94 pic=🌷 scale=0.6
  - | at=16.77,0,-5.78 pic=🌳 scale=3.26
  - | at=-27.77,0,-35.81 pic=🌲 scale=3.13
  - | at=11.39,0,26.91 pic=🌷 scale=0.6
  - | at=-3.99,0,-51.35 pic=🌻 scale=0.6
  - | at=-10.72,0,31.25 pic=🌳 scale=2.87
  - | at=25.84,0,-54.07 pic=🌲 scale=3.24
  - | at=-34.71,0,1.91 pic=🌷 scale=0.6
  - | at=17.17,0,-52.38 pic=🌳 scale=2.99
  - | at=-0.69,0,24.59 pic=🌼 scale=0.6
  - | at=28.56,0,-20 pic=🌼 scale=0.6
  - | at=-17.85,0,-19.25 pic=🌳 scale=3.26
  - | at=-17.44,0,40.35 pic=🌴 scale=3.23
  - | at=-33.74,0,42.34 pic=🌳 scale=3.31
  - | at=5.49,0,-43.65 pic=🌼 scale=0.6
  - | at=19.39,0,-19.96 pic=🌴 scale=3.18
  - | at=33.69,0,-52.6 pic=🌷 scale=0.6
  - | at=31.59,0,-12.9 pic=🌲 scale=2.87
  - | at=9.79,0,-36.43 pic=🌲 scale=3.36
  - | at=23.02,0,0.11 pic=🌴 scale=3.28
  - | at=-12.44,0,42.26 pic=🌺 scale=0.6
  - | at=-32.53,0,-44.77 pic=🌳 scale=2.8
  - | at=22.44,0,-50.87 pic=🌲 scale=2.7
  - | at=34.22,0,8.23 pic=🌻 scale=0.6
  - | at=-34.17,0,-19.02 pic=🌴 scale=2.99
  - | at=-5.21,0,22.01 pic=🌼 scale=0.6
  - | at=-31.52,0,-55.49 pic=🌷 scale=0.6
  - | at=-7.36,0,-54.21 pic=🌷 scale=0.6
  - | at=-25.69,0,-51.52 pic=🌻 scale=0.6
  - | at=-23.65,0,8.59 pic=🌺 scale=0.6
  - | at=-2.75,0,-54.1 pic=🌼 scale=0.6
  - | at=15.5,0,-39.24 pic=🌳 scale=2.71
  - | at=1.77,0,41.92 pic=🌳 scale=3.12
  - | at=-23.22,0,-18.56 pic=🌴 scale=3.17
  - | at=-20.49,0,-5.59 pic=🌼 scale=0.6
  - | at=-20.12,0,-24.9 pic=🌴 scale=3.08
  - | at=25.3,0,-36.41 pic=🌲 scale=2.76
  - | at=25.53,0,-47.16 pic=🌳 scale=3.08
  - | at=-24.62,0,12.79 pic=🌳 scale=2.77
  - | at=34.27,0,34.32 pic=🌻 scale=0.6
  - | at=-1.59,0,38.52 pic=🌻 scale=0.6
  - | at=-20.88,0,-20.44 pic=🌴 scale=3
  - | at=16.75,0,13.28 pic=🌺 scale=0.6
  - | at=-25.69,0,-8.07 pic=🌳 scale=3.18
  - | at=29.08,0,23.07 pic=🌲 scale=2.92
  - | at=24.38,0,-11.97 pic=🌳 scale=2.73
  - | at=-27.59,0,-29.8 pic=🌲 scale=2.71
  - | at=21.68,0,-22.03 pic=🌴 scale=3.19
  - | at=-4.82,0,27.06 pic=🌷 scale=0.6
  - | at=-23.52,0,21.15 pic=🌳 scale=3.38
  - | at=-11.41,0,-42.19 pic=🌼 scale=0.6
  - | at=34.24,0,-0.23 pic=🌲 scale=2.61
  - | at=6.74,0,21.59 pic=🌳 scale=2.79
  - | at=-11.34,0,24.41 pic=🌳 scale=3.03
  - | at=15.92,0,42.13 pic=🌳 scale=2.9
  - | at=-22.55,0,-39.46 pic=🌳 scale=2.7
  - | at=10.77,0,34.05 pic=🌴 scale=3.2
  - | at=-31.99,0,-13.24 pic=🌷 scale=0.6
  - | at=34.51,0,-6.84 pic=🌳 scale=3.26
  - | at=-17.9,0,27.41 pic=🌴 scale=3.3
  - | at=14.36,0,-54.35 pic=🌻 scale=0.6
  - | at=8.05,0,-49.37 pic=🌳 scale=3.12
  - | at=-24.29,0,5.42 pic=🌳 scale=3.04
  - | at=-17.35,0,-42.44 pic=🌳 scale=2.66
  - | at=30.89,0,7.14 pic=🌲 scale=3.04
  - | at=-34.65,0,9.78 pic=🌲 scale=2.96
  - | at=17.17,0,-27.62 pic=🌲 scale=3.16
  - | at=20.83,0,20.74 pic=🌲 scale=3.24
  - | at=-7.09,0,-47.46 pic=🌲 scale=2.67
  - | at=8.41,0,31.16 pic=🌼 scale=0.6
  - | at=-17.86,0,-35.7 pic=🌷 scale=0.6
  - | at=28.48,0,-29.6 pic=🌲 scale=2.64
  - | at=26.04,0,6.39 pic=🌲 scale=2.63
  - | at=25.99,0,-3.22 pic=🌲 scale=2.67
  - | at=26.93,0,-32.99 pic=🌼 scale=0.6
  - | at=-32.06,0,19.85 pic=🌳 scale=2.96
  - | at=0.15,0,32.31 pic=🌲 scale=3.27
  - | at=-34.42,0,-6.08 pic=🌻 scale=0.6
  - | at=-34.63,0,-47.42 pic=🌳 scale=2.78
  - | at=21.32,0,-8.97 pic=🌳 scale=3.05
  - | at=3.76,0,36.75 pic=🌷 scale=0.6
  - | at=-25.47,0,-38.01 pic=🌷 scale=0.6
  - | at=-23.96,0,-55.33 pic=🌴 scale=3.02
  - | at=2.31,0,24.75 pic=🌴 scale=2.78
  - | at=20.77,0,-30.77 pic=🌺 scale=0.6
  - | at=-32.74,0,-8.94 pic=🌳 scale=2.88
  - | at=24.79,0,-23.03 pic=🌲 scale=2.65
  - | at=5.94,0,40.74 pic=🌳 scale=2.72
  - | at=7.62,0,34.65 pic=🌳 scale=2.84
  - | at=-31.03,0,-19.28 pic=🌺 scale=0.6
  - | at=29.11,0,-0.63 pic=🌳 scale=2.67
  - | at=-8.41,0,37.92 pic=🌴 scale=3.25
  - | at=-11.54,0,-15.67 pic=🌻 scale=0.6
  - | at=15.67,0,23.93 pic=🌳 scale=3.27
  - | at=21.3,0,-26.25 pic=🌳 scale=3.3
  - | at=-9.75,0,19.54 pic=🌼 scale=0.6
  - | at=-1.97,0,21.66 pic=🌲 scale=2.61
  - | at=12.95,0,37.97 pic=🌲 scale=3.22
  - | at=-15.36,0,-26.14 pic=🌻 scale=0.6
  - | at=-14.59,0,-14.58 pic=🌻 scale=0.6
  - | at=-27.17,0,-54.77 pic=🌻 scale=0.6
  - | at=-34.54,0,32.74 pic=🌲 scale=3.24
  - | at=-1.75,0,-48.64 pic=🌲 scale=2.77
  - | at=13.17,0,-25.5 pic=🌷 scale=0.6
  - | at=-27.4,0,10.96 pic=🌴 scale=3
  - | at=19.32,0,11.7 pic=🌴 scale=3.05
  - | at=-17.41,0,1.58 pic=🌼 scale=0.6
  - | at=-17.74,0,-51.66 pic=🌼 scale=0.6
  - | at=7.68,0,-27.37 pic=🌻 scale=0.6
  - | at=-1.89,0,-40.66 pic=🌳 scale=2.91
  - | at=-31.24,0,-48.33 pic=🌲 scale=3.29
  - | at=-22.58,0,-12.89 pic=🌳 scale=2.66
  - | at=25.98,0,-50.65 pic=🌳 scale=3.4
  - | at=31.02,0,-54.5 pic=🌳 scale=2.64
  - | at=32.34,0,-4.43 pic=🌷 scale=0.6
  - | at=20.55,0,-3.68 pic=🌳 scale=3.17
  - | at=34.14,0,-14.8 pic=🌺 scale=0.6
  - | at=-32.35,0,-40.39 pic=🌳 scale=2.71
  - | at=34.52,0,-11.22 pic=🌲 scale=3.4
  - | at=21.88,0,41.68 pic=🌲 scale=2.82
  - | at=28.16,0,-24.03 pic=🌻 scale=0.6
  - | at=10.88,0,11.84 pic=🌼 scale=0.6
  - | at=33.93,0,-25.42 pic=🌲 scale=2.83
  - | at=7.35,0,-53.51 pic=🌲 scale=3.25
  - | at=-34.66,0,5.52 pic=🌲 scale=2.68
  - | at=-33.89,0,36.75 pic=🌳 scale=2.95
  - | at=-10.93,0,-55.52 pic=🌴 scale=3.39
  - | at=31.14,0,32.32 pic=🌳 scale=2.95
  - | at=-9.93,0,-37.54 pic=🌳 scale=2.63
  - | at=24.94,0,-44.16 pic=🌲 scale=2.96
  - | at=14.25,0,-42.49 pic=🌳 scale=3.24
  - | at=24.92,0,-30.26 pic=🌷 scale=0.6
  - | at=-29.31,0,-44.48 pic=🌳 scale=2.99
  - | at=-19.23,0,12.81 pic=🌻 scale=0.6
  - | at=30.84,0,10.33 pic=🌷 scale=0.6
  - | at=-20.69,0,1.55 pic=🌺 scale=0.6
  - | at=-19.73,0,8.3 pic=🌼 scale=0.6
  - | at=19.15,0,23.48 pic=🌳 scale=2.8
  - | at=30.9,0,-34.93 pic=🌴 scale=2.67
  - | at=17.45,0,34.1 pic=🌴 scale=2.97
  - | at=-33.86,0,-36.29 pic=🌴 scale=2.78
  - | at=33.08,0,-18.96 pic=🌼 scale=0.6
  - | at=10.43,0,-41.38 pic=🌴 scale=3.37
  - | at=-3.01,0,42.96 pic=🌲 scale=3.28
  - | at=-23.67,0,38.09 pic=🌼 scale=0.6
  - | at=22.16,0,-15.61 pic=🌼 scale=0.6
  - | at=5.56,0,7.9 pic=🌳 scale=2.91
  - | at=17.65,0,-55.37 pic=🌴 scale=3.14
  - | at=31,0,-7.53 pic=🌲 scale=3.08
  - | at=-17.56,0,-11.24 pic=🌷 scale=0.6
  - | at=-23.79,0,0.52 pic=🌲 scale=2.74
  - | at=13.61,0,-29.61 pic=🌴 scale=2.86
  - | at=10.39,0,4.72 pic=🌼 scale=0.6
  - | at=9.18,0,19.79 pic=🌳 scale=3.11
  - | at=-23.55,0,43.06 pic=🌷 scale=0.6
  - | at=22.23,0,4.7 pic=🌴 scale=3.17
  - | at=19.3,0,-49.85 pic=🌴 scale=3.38
  - | at=-30.33,0,25.75 pic=🌳 scale=2.74
  - | at=20.39,0,-46.49 pic=🌳 scale=2.86
  - | at=30.24,0,13.47 pic=🌼 scale=0.6
  - | at=30.88,0,-26.25 pic=🌳 scale=2.69
  - | at=13.97,0,33.03 pic=🌳 scale=3
  - | at=-30.02,0,-10.88 pic=🌺 scale=0.6
  - | at=34.49,0,-36.91 pic=🌲 scale=3.03
  - | at=-24.29,0,34.99 pic=🌺 scale=0.6
  - | at=12.78,0,6.81 pic=🌲 scale=3.21
  - | at=-29.79,0,13.09 pic=🌷 scale=0.6
  - | at=-24.19,0,-15.61 pic=🌲 scale=2.77
  - | at=16.65,0,-21.72 pic=🌳 scale=2.73
  - | at=-33.07,0,-0.99 pic=🌳 scale=3.16
  - | at=31.7,0,20.93 pic=🌻 scale=0.6
  - | at=-21.03,0,-47.89 pic=🌲 scale=2.66
  - | at=-20.94,0,-32.46 pic=🌲 scale=2.85
  - | at=-33.85,0,-27.04 pic=🌳 scale=3.37
  - | at=-5.29,0,32.16 pic=🌺 scale=0.6
  - | at=4.88,0,12.18 pic=🌲 scale=3.04
  - | at=-9.73,0,-51.8 pic=🌳 scale=2.86
  - | at=21.06,0,28.66 pic=🌺 scale=0.6
  - | at=-17.72,0,-22.41 pic=🌺 scale=0.6
  - | at=-18.73,0,-38.85 pic=🌼 scale=0.6
  - | at=-24.57,0,-34.98 pic=🌴 scale=2.74
  - | at=-13.07,0,-18.34 pic=🌻 scale=0.6
  - | at=12.25,0,41.98 pic=🌷 scale=0.6
  - | at=34.14,0,-48.67 pic=🌳 scale=2.88
  - | at=7.45,0,3.42 pic=🌺 scale=0.6
  - | at=-31.84,0,-4.5 pic=🌲 scale=2.83
  - | at=-11.36,0,38.67 pic=🌷 scale=0.6
  - | at=5.51,0,24.69 pic=🌷 scale=0.6
  - | at=-31.26,0,33.59 pic=🌺 scale=0.6
  - | at=28.03,0,-13.11 pic=🌲 scale=3.27
  - | at=10.67,0,-55.47 pic=🌲 scale=2.76
  - | at=-36.33,0,-51.01 pic=🌷 scale=0.6
  - | at=-36.04,0,-24.83 pic=🌺 scale=0.6
  - | at=-25.76,0,31.09 pic=🌳 scale=3.38
  - | at=33.75,0,38.75 pic=🌳 scale=3.1
  - | at=-2.93,0,-37.33 pic=🌳 scale=3.33
  - | at=14.5,0,27.48 pic=🌼 scale=0.6
  - | at=21.77,0,-42.37 pic=🌷 scale=0.6
  - | at=-29.78,0,-33.41 pic=🌼 scale=0.6
  - | at=34.85,0,-41.8 pic=🌲 scale=2.99
  - | at=0.85,0,-38.12 pic=🌳 scale=3.26
  - | at=-29.93,0,42.37 pic=🌳 scale=2.7
  - | at=28.15,0,-39.94 pic=🌼 scale=0.6
  - | at=-11.97,0,-32.3 pic=🌻 scale=0.6
  - | at=-29.39,0,30.09 pic=🌴 scale=2.7
  - | at=-17.94,0,-7.9 pic=🌷 scale=0.6
  - | at=-15.2,0,-34.29 pic=🌲 scale=2.91
  - | at=-24.23,0,26.65 pic=🌲 scale=2.99
  - | at=27.11,0,13.64 pic=🌻 scale=0.6
  - | at=17.96,0,-24.45 pic=🌺 scale=0.6
  - | at=26.9,0,37.34 pic=🌴 scale=2.74
  - | at=27.64,0,25.95 pic=🌲 scale=2.65
  - | at=23.92,0,13.79 pic=🌳 scale=2.91
  - | at=29.22,0,-51.86 pic=🌲 scale=2.79
  - | at=-11.88,0,-26.74 pic=🌺 scale=0.6
  - | at=22.13,0,-38.03 pic=🌴 scale=3.06
  - | at=-8.57,0,-40.46 pic=🌲 scale=2.67
  - | at=-21.03,0,-2.03 pic=🌲 scale=2.91
  - | at=-32.17,0,7.34 pic=🌳 scale=3.09
  - | at=-35.66,0,29.86 pic=🌼 scale=0.6
  - | at=-30.38,0,-15.97 pic=🌳 scale=2.83
  - | at=-34.96,0,-11.78 pic=🌺 scale=0.6
  - | at=11.15,0,-44.36 pic=🌲 scale=3.2
  - | at=-18.4,0,-27.43 pic=🌲 scale=3.03
  - | at=-27.71,0,-48.51 pic=🌳 scale=2.96
  - | at=12.69,0,20.32 pic=🌴 scale=3.39
  - | at=-35.31,0,-30.01 pic=🌴 scale=3.14
  - | at=34.73,0,21.58 pic=🌳 scale=2.65
  - | at=-36.2,0,-8.68 pic=🌳 scale=2.71
  - | at=9.61,0,37.16 pic=🌴 scale=3.08
  - | at=30.38,0,43.36 pic=🌲 scale=3.2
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
  - | at=-8.4,3.3,3.28 sign
    - | text says=locker_title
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
  - | at=-2.8,3.3,9.06 sign
    - | text says=casher_title
  - | at=1.6,0,-9.6 wall=0.8,1.5,#d8544c
  - | at=1.6,0.7,-9.5 pic=🥤 scale=0.6
  s01_qian | at=1.6,1.7,-9.6 pic=🪙 scale=0.7
  click_1079 | at=1.6,0,-9.6 box=1.2,0.4,1.2 click=1079
    centerPoint | at=0,0.5,0
  - | at=-8.6,0,13.8 pic=🏮 scale=1.2
  - | at=-4,0,13.8 pic=🏮 scale=1.2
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
  - | at=-7.16,3.3,-11.14 sign
    - | text says=Build_1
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
  linyuzs_1 | at=-15.4,0,-9.2
  linyuzs_2 | at=-4.2,0,-11.4
  linyuzs_3 | at=-4.2,0,-9.2
s02_fj02
  - | at=10.3,0,-1.9 floor=9,7,#e4dcf5,#d8cdef
  - | at=10.3,0,1.6 wall=9,0.5,#f3e2c7
  - | at=10.3,0,-5.4 wall=9,0.5,#f3e2c7
  - | at=14.8,0,-1.9 turn=90 wall=7,1.4,#fbf0dc
  click_1004 | at=10.3,0,-1.9 box=9,0.4,7 click=1004
    centerPoint | at=0,0.5,0
  - | at=12.1,3.3,-3.3 sign
    - | text says=Build_2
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
  tuibeizs_1 | at=6.8,0,0.6
  tuibeizs_2 | at=13.8,0,-4.4
  tuibeizs_3 | at=13.8,0,0.6
s02_fj03
  - | at=10.3,0,-8.9 floor=9,7,#f6d2ac,#efc396
  - | at=10.3,0,-12.4 wall=9,0.5,#f3e2c7
  - | at=14.8,0,-8.9 turn=90 wall=7,1.4,#fbf0dc
  click_1006 | at=10.3,0,-8.9 box=9,0.4,7 click=1006
    centerPoint | at=0,0.5,0
  - | at=12.1,3.3,-10.3 sign
    - | text says=Build_3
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
  sangnazs_1 | at=6.8,0,-6.4
  sangnazs_2 | at=13.8,0,-11.4
  sangnazs_3 | at=13.8,0,-6.4
s02_fj04
  - | at=-3.9,0,-18 floor=13,11.2,#dcedc4,#cfe5b1
  - | at=-3.9,0,-23.6 wall=13,0.5,#f3e2c7
  - | at=-10.4,0,-18 turn=90 wall=11.2,0.5,#f3e2c7
  click_1007 | at=-3.9,0,-18 box=13,0.4,11.2 click=1007
    centerPoint | at=0,0.5,0
  - | at=-1.3,3.3,-20.24 sign
    - | text says=Build_4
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
  cantingzs_1 | at=-9.4,0,-13.4
  cantingzs_2 | at=1.6,0,-22.6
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
  - | at=12.24,3.3,-20.24 sign
    - | text says=Build_5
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
  - | at=-1.3,3.3,-32.14 sign
    - | text says=Build_6
  s02_jieji_0 | at=0,0,-34.01
    - | at=0,0,-0.91 pic=🎰 scale=1.4
  s02_jieji_1 | at=-3.8,0,-34.01
    - | at=0,0,-0.91 pic=🎰 scale=1.4
  s02_jieji_2 | at=-7.6,0,-34.01
    - | at=0,0,-0.91 pic=🎰 scale=1.4
  s02_jieji_3 | at=-1.9,0,-25.9
    - | at=0,0,0.91 pic=🎰 scale=1.4
  s02_jieji_4 | at=-5.7,0,-25.9
    - | at=0,0,0.91 pic=🎰 scale=1.4
  jiejizs_0 | at=-9.4,0,-34.8
  jiejizs_1 | at=-9.4,0,-24.6
  jiejizs_2 | at=1.6,0,-34.8
  jiejizs_3 | at=1.6,0,-24.6
jishupai_01
  bit_0 | at=-7,2.2,13.4
    {0..9} | pic=scene/digit_{} scale=0.7
  bit_1 | at=-6.3,2.2,13.4
    {0..9} | pic=scene/digit_{} scale=0.7
  bit_2 | at=-5.6,2.2,13.4
    {0..9} | pic=scene/digit_{} scale=0.7
effect
  speed_1001 | at=-10.78,1,3.9 fx=⚡ loop effect=1001
  speed_1002 | at=-8.3,1,-2.9 fx=⚡ loop effect=1002
  speed_1080 | at=-0.4,1,9.74 fx=⚡ loop effect=1080
  speed_1003 | at=-9.8,1,-10.3 fx=⚡ loop effect=1003
  water_0 | at=-6.2,1,-10.9 fx=💦 loop
  water_1 | at=-8.4,1,-10.9 fx=💦 loop
  water_2 | at=-10.6,1,-10.9 fx=💦 loop
  water_3 | at=-12.8,1,-10.9 fx=💦 loop
  water_4 | at=-15,1,-10.9 fx=💦 loop
  speed_1004 | at=10.3,1,-1.9 fx=⚡ loop effect=1004
  fx_unlock1 | at=10.3,1,-1.9 fx=🔒 loop
  speed_1006 | at=10.3,1,-8.9 fx=⚡ loop effect=1006
  fx_sauna | at=10.3,1,-8.9 fx=♨ loop
  fx_unlock2 | at=10.3,1,-8.9 fx=🔒 loop
  speed_1007 | at=-3.9,1,-18 fx=⚡ loop effect=1007
  fx_unlock3 | at=-3.9,1,-18 fx=🔒 loop
  speed_1008 | at=10.4,1,-18 fx=⚡ loop effect=1008
  pink_0 | at=8,1,-21.2 fx=💗 loop
  pink_1 | at=10.6,1,-21.2 fx=💗 loop
  pink_2 | at=13.1,1,-21.2 fx=💗 loop
  pink_3 | at=9.3,1,-14.8 fx=💗 loop
  pink_4 | at=11.9,1,-14.8 fx=💗 loop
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

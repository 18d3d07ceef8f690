# Written by tools/layout.py.
Camera
garden
  - | at=3.6,-0.04,-18.5 floor=147.2,152.6,#b9e193,#b0db88
  - | at=0,-0.02,32.1 floor=120,5.8,#efe2c0,#e6d6ae
  - | at=-6.6,-0.02,21.05 floor=4.8,16.3,#efe2c0,#e6d6ae
  - | at=-37.88,0,20.45 pic=🌼 scale=0.6
  - | at=-22.66,0,8.35 pic=🌲 scale=3.04
  - | at=34.96,0,-11.17 pic=🌳 scale=3.14
  - | at=27.46,0,19.05 pic=🌺 scale=0.6
  - | at=35.88,0,-54 pic=🌼 scale=0.6
  - | at=33.87,0,-21.43 pic=🌴 scale=3.06
  - | at=45.43,0,3.73 pic=🌻 scale=0.6
  - | at=43.19,0,27.21 pic=🌳 scale=3.17
  - | at=-28.4,0,-15.31 pic=🌲 scale=2.99
  - | at=-35.24,0,-1.98 pic=🌻 scale=0.6
  - | at=-18.9,0,-60.18 pic=🌷 scale=0.6
  - | at=12.1,0,-60.64 pic=🌺 scale=0.6
  - | at=44.49,0,-29.61 pic=🌲 scale=2.71
  - | at=34.85,0,4.71 pic=🌻 scale=0.6
  - | at=7.73,0,-62.65 pic=🌳 scale=3.06
  - | at=39.16,0,-2.55 pic=🌺 scale=0.6
  - | at=-37.11,0,-57.71 pic=🌲 scale=3.37
  - | at=-23.88,0,-45.16 pic=🌲 scale=3.28
  - | at=-36.71,0,-6.53 pic=🌳 scale=2.85
  - | at=18.77,0,1.54 pic=🌻 scale=0.6
  - | at=41.87,0,4.1 pic=🌼 scale=0.6
  - | at=-32.19,0,10.85 pic=🌺 scale=0.6
  - | at=-15.94,0,15.37 pic=🌼 scale=0.6
  - | at=-12.15,0,20.32 pic=🌲 scale=3.29
  - | at=29.78,0,0.78 pic=🌳 scale=2.88
  - | at=9.42,0,-60.22 pic=🌲 scale=2.76
  - | at=41.37,0,24.73 pic=🌳 scale=2.95
  - | at=-36.25,0,-17.86 pic=🌲 scale=3.2
  - | at=7.34,0,25.7 pic=🌲 scale=3.29
  - | at=-28.78,0,-39.2 pic=🌼 scale=0.6
  - | at=37.39,0,26.71 pic=🌳 scale=2.61
  - | at=34.41,0,-15.79 pic=🌳 scale=2.88
  - | at=-28.59,0,25.5 pic=🌼 scale=0.6
  - | at=31.16,0,-63.05 pic=🌳 scale=3.29
  - | at=5.28,0,-58.67 pic=🌳 scale=3.26
  - | at=27.05,0,-59.15 pic=🌺 scale=0.6
  - | at=44.04,0,22.16 pic=🌺 scale=0.6
  - | at=-12.09,0,-32.15 pic=🌴 scale=3.12
  - | at=-2.47,0,-50.96 pic=🌺 scale=0.6
  - | at=15.24,0,-59.43 pic=🌲 scale=2.64
  - | at=-3.36,0,-62 pic=🌻 scale=0.6
  - | at=20.23,0,-56.6 pic=🌳 scale=2.94
  - | at=40.79,0,-26.15 pic=🌲 scale=3.23
  - | at=-28.65,0,5.67 pic=🌴 scale=3.19
  - | at=28.52,0,3.36 pic=🌳 scale=3.05
  - | at=30.15,0,8.29 pic=🌲 scale=2.79
  - | at=-35.22,0,-54.57 pic=🌺 scale=0.6
  - | at=-23.74,0,-61.44 pic=🌳 scale=2.7
  - | at=18.39,0,20.32 pic=🌳 scale=3.06
  - | at=-35.91,0,13.4 pic=🌳 scale=3.17
  - | at=8.24,0,-53.75 pic=🌴 scale=3.04
  - | at=-23.63,0,-56.02 pic=🌲 scale=3.12
  - | at=13.48,0,12.01 pic=🌲 scale=2.89
  - | at=40.98,0,-7.8 pic=🌳 scale=2.9
  - | at=43.9,0,-22.27 pic=🌴 scale=2.73
  - | at=25.42,0,3.99 pic=🌲 scale=2.99
  - | at=37.46,0,-48.78 pic=🌺 scale=0.6
  - | at=39.1,0,-11.76 pic=🌳 scale=3.18
  - | at=-27.39,0,11.86 pic=🌻 scale=0.6
  - | at=40.64,0,21.86 pic=🌲 scale=3.22
  - | at=36.78,0,-32.89 pic=🌺 scale=0.6
  - | at=-21.91,0,-6.47 pic=🌺 scale=0.6
  - | at=26.96,0,-49.35 pic=🌴 scale=2.98
  - | at=36.13,0,-59.19 pic=🌳 scale=3.31
  - | at=21.04,0,22.57 pic=🌳 scale=2.8
  - | at=-31.68,0,-54.48 pic=🌲 scale=2.83
  - | at=-36.5,0,-30.45 pic=🌴 scale=2.66
  - | at=-11.84,0,25.07 pic=🌺 scale=0.6
  - | at=26.81,0,12.39 pic=🌻 scale=0.6
  - | at=23.02,0,10.87 pic=🌳 scale=3.18
  - | at=-23.74,0,25.73 pic=🌴 scale=2.7
  - | at=0,0,-32.37 pic=🌷 scale=0.6
  - | at=-29.85,0,-45.57 pic=🌲 scale=3.06
  - | at=-8.39,0,-37.06 pic=🌳 scale=3.3
  - | at=1.79,0,-36.51 pic=🌲 scale=3.01
  - | at=41.52,0,-18.71 pic=🌲 scale=2.66
  - | at=33.15,0,-52.52 pic=🌷 scale=0.6
  - | at=-28.05,0,-2.65 pic=🌴 scale=3.24
  - | at=29.43,0,25.85 pic=🌴 scale=2.91
  - | at=17.88,0,-60.76 pic=🌷 scale=0.6
  - | at=-29.84,0,12.25 pic=🌼 scale=0.6
  - | at=-8.34,0,-40.32 pic=🌷 scale=0.6
  - | at=40.22,0,-31.29 pic=🌳 scale=3.16
  - | at=-32.14,0,20.61 pic=🌳 scale=2.63
  - | at=-25.3,0,-13.79 pic=🌲 scale=3.03
  - | at=-21.25,0,-14.6 pic=🌺 scale=0.6
  - | at=37.63,0,8.6 pic=🌴 scale=2.9
  - | at=-1.28,0,-45.21 pic=🌲 scale=2.92
  - | at=43.26,0,-41.78 pic=🌺 scale=0.6
  - | at=45.59,0,-31.91 pic=🌺 scale=0.6
  - | at=43.58,0,-4.22 pic=🌷 scale=0.6
  - | at=2.05,0,-44.78 pic=🌲 scale=2.86
  - | at=-23.33,0,16.85 pic=🌲 scale=2.96
  - | at=41.89,0,-59.5 pic=🌷 scale=0.6
  - | at=31.1,0,-54.55 pic=🌲 scale=3.13
  - | at=-18.79,0,21.07 pic=🌳 scale=3.3
  - | at=-0.67,0,26.43 pic=🌲 scale=2.87
  - | at=-38.86,0,-44.2 pic=🌲 scale=3.33
  - | at=-25.99,0,1.04 pic=🌳 scale=2.61
  - | at=-14.5,0,-42.8 pic=🌴 scale=3.01
  - | at=15.68,0,12.8 pic=🌴 scale=2.88
  - | at=17.32,0,14.45 pic=🌺 scale=0.6
  - | at=30.42,0,-43.08 pic=🌳 scale=2.97
  - | at=-9.9,0,-44.49 pic=🌲 scale=3.34
  - | at=-20.44,0,-47.17 pic=🌴 scale=3.18
  - | at=42.58,0,-61.98 pic=🌳 scale=2.62
  - | at=-2.16,0,-29.11 pic=🌲 scale=3.2
  - | at=-26.82,0,-19.13 pic=🌳 scale=2.96
  - | at=-7.26,0,-47.57 pic=🌴 scale=2.97
  - | at=46.08,0,-41.41 pic=🌳 scale=2.83
  - | at=-38.14,0,-50.57 pic=🌳 scale=3.03
  - | at=-0.66,0,-37.47 pic=🌲 scale=3
  - | at=-10.07,0,-60.85 pic=🌼 scale=0.6
  - | at=38.75,0,17.54 pic=🌼 scale=0.6
  - | at=24.36,0,20.84 pic=🌲 scale=3.2
  - | at=-37.55,0,0.9 pic=🌲 scale=3.32
  - | at=44.28,0,-11.97 pic=🌲 scale=3.11
  - | at=-23.41,0,4.99 pic=🌲 scale=3.04
  - | at=2.37,0,-40.61 pic=🌲 scale=3.07
  - | at=38.67,0,-53.49 pic=🌴 scale=2.9
  - | at=-34.8,0,-42.25 pic=🌻 scale=0.6
  - | at=-32.25,0,-40.69 pic=🌷 scale=0.6
  - | at=20.49,0,-52.22 pic=🌳 scale=2.7
  - | at=21.11,0,5.62 pic=🌳 scale=2.92
  - | at=-26.88,0,-58.31 pic=🌳 scale=2.74
  - | at=5.65,0,-48.51 pic=🌷 scale=0.6
  - | at=-30.1,0,-52.22 pic=🌺 scale=0.6
  - | at=44.49,0,-39.06 pic=🌲 scale=3.36
  - | at=-12.98,0,-48.8 pic=🌴 scale=2.91
  - | at=-13.38,0,22.59 pic=🌳 scale=2.85
  - | at=-25.54,0,-51.48 pic=🌲 scale=3.06
  - | at=-7.18,0,-31.8 pic=🌲 scale=3.08
  - | at=34.46,0,20.22 pic=🌻 scale=0.6
  - | at=-16.02,0,-51.41 pic=🌲 scale=3.19
  - | at=28.19,0,-46.11 pic=🌴 scale=3.02
  - | at=-34.61,0,-21.81 pic=🌲 scale=3.09
  - | at=-33.94,0,22.16 pic=🌲 scale=3.39
  - | at=-28.98,0,9.86 pic=🌳 scale=3.05
  - | at=-32.05,0,-31.54 pic=🌷 scale=0.6
  - | at=-36.58,0,9.96 pic=🌲 scale=2.96
  - | at=31.58,0,20.47 pic=🌴 scale=2.95
  - | at=-31.77,0,-60.98 pic=🌳 scale=2.61
  - | at=1.27,0,-49.72 pic=🌺 scale=0.6
  - | at=-11.36,0,28.01 pic=🌲 scale=2.68
  - | at=15.88,0,24.89 pic=🌻 scale=0.6
  - | at=-13.56,0,26.73 pic=🌻 scale=0.6
  - | at=-21.65,0,-57.78 pic=🌳 scale=2.85
  - | at=3.05,0,22.09 pic=🌷 scale=0.6
  - | at=40.89,0,-51.76 pic=🌳 scale=2.92
  - | at=-17.96,0,24.73 pic=🌳 scale=3.18
  - | at=-10.01,0,-52.62 pic=🌺 scale=0.6
  - | at=-21.18,0,17.77 pic=🌴 scale=2.79
  - | at=28.03,0,22.68 pic=🌲 scale=3.06
  - | at=14.11,0,6.82 pic=🌴 scale=3.07
  - | at=-14.18,0,-62.71 pic=🌲 scale=3.19
  - | at=38.97,0,-14.91 pic=🌲 scale=2.97
  - | at=17.7,0,-51.81 pic=🌲 scale=2.69
  - | at=-33.37,0,-36 pic=🌳 scale=3.35
  - | at=-20.96,0,-52.73 pic=🌲 scale=2.72
  - | at=43.01,0,-45.08 pic=🌳 scale=3.01
  - | at=-9.38,0,-29.27 pic=🌼 scale=0.6
  - | at=-2.56,0,17.11 pic=🌻 scale=0.6
  - | at=33.24,0,9.37 pic=🌴 scale=2.63
  - | at=-28.95,0,-41.92 pic=🌲 scale=2.66
  - | at=-27.23,0,-63.09 pic=🌺 scale=0.6
  - | at=-33.04,0,4.85 pic=🌲 scale=2.61
  - | at=-30.34,0,16.9 pic=🌲 scale=3.24
  - | at=40.71,0,8.76 pic=🌳 scale=2.95
  - | at=-3.57,0,-54.15 pic=🌴 scale=3.06
  - | at=45.01,0,-25.44 pic=🌴 scale=2.77
  - | at=-2.66,0,-32.77 pic=🌺 scale=0.6
  - | at=3.61,0,-53.77 pic=🌴 scale=3.07
  - | at=-26.39,0,-11.54 pic=🌳 scale=3.02
  - | at=-7.8,0,36.73 pic=🌺 scale=0.6
  - | at=-33.19,0,16.93 pic=🌳 scale=3.22
  - | at=-38.01,0,-16.16 pic=🌺 scale=0.6
  - | at=39.91,0,-21.38 pic=🌲 scale=3.05
  - | at=-30.7,0,-37.47 pic=🌳 scale=2.94
  - | at=46.03,0,-58.91 pic=🌲 scale=2.91
  - | at=-19.55,0,-44.01 pic=🌳 scale=3.11
  - | at=1.41,0,-57.94 pic=🌳 scale=2.73
  - | at=27.17,0,26.68 pic=🌼 scale=0.6
  - | at=41.68,0,-34.32 pic=🌲 scale=3.33
  - | at=45.51,0,-47.94 pic=🌲 scale=3.1
  - | at=-17.36,0,-61.96 pic=🌲 scale=2.85
  - | at=35.29,0,-30.21 pic=🌴 scale=2.67
  - | at=25.16,0,18.67 pic=🌻 scale=0.6
  - | at=-9.7,0,-34.55 pic=🌳 scale=2.77
  - | at=-2.62,0,-58.14 pic=🌲 scale=2.81
  - | at=28.73,0,14.53 pic=🌷 scale=0.6
  - | at=12.79,0,-51.5 pic=🌻 scale=0.6
  - | at=-4.33,0,-30.18 pic=🌺 scale=0.6
  - | at=-24.65,0,-63.72 pic=🌲 scale=2.9
  - | at=-8.1,0,-63.36 pic=🌻 scale=0.6
  - | at=-6.71,0,-53.04 pic=🌲 scale=2.96
  - | at=28.8,0,36.7 pic=🌴 scale=3.3
  - | at=24.14,0,-52.84 pic=🌳 scale=3.13
  - | at=-35.79,0,-12.43 pic=🌲 scale=2.77
  - | at=24.38,0,-1.43 pic=🌳 scale=3.16
  - | at=-10.57,0,17.34 pic=🌻 scale=0.6
  - | at=24.42,0,14.37 pic=🌲 scale=3.28
  - | at=38.29,0,-37.45 pic=🌳 scale=3.35
  - | at=17.21,0,17.99 pic=🌲 scale=2.6
  - | at=44.81,0,-15.91 pic=🌼 scale=0.6
  - | at=-25.55,0,-54.35 pic=🌳 scale=3.06
  - | at=-38.03,0,-8.94 pic=🌴 scale=2.86
  - | at=30.74,0,-5.51 pic=🌺 scale=0.6
  - | at=26.88,0,-55.69 pic=🌲 scale=2.94
  - | at=35.77,0,12.62 pic=🌳 scale=3.28
  - | at=38.32,0,-28.77 pic=🌳 scale=2.62
  - | at=36.23,0,-63.79 pic=🌳 scale=2.99
  - | at=-4.52,0,-38.06 pic=🌳 scale=3.06
  - | at=-21.42,0,1.88 pic=🌻 scale=0.6
  - | at=38.06,0,2.85 pic=🌲 scale=3.05
  - | at=35.19,0,-37.29 pic=🌷 scale=0.6
  - | at=44.73,0,-52.62 pic=🌴 scale=3.36
  - | at=-27.75,0,27.96 pic=🌺 scale=0.6
  - | at=-18.55,0,4.23 pic=🌲 scale=3.23
  - | at=-3.07,0,25.44 pic=🌲 scale=2.85
  - | at=7.36,0,22.62 pic=🌳 scale=2.88
  - | at=-21.35,0,15.24 pic=🌳 scale=2.78
  - | at=-31.48,0,-56.98 pic=🌳 scale=3.14
  - | at=-32.83,0,-14.9 pic=🌳 scale=2.71
  - | at=-24.33,0,-0.74 pic=🌷 scale=0.6
  - | at=26.6,0,-40.02 pic=🌼 scale=0.6
  - | at=10.12,0,10.68 pic=🌴 scale=2.78
  - | at=-18.81,0,18.58 pic=🌲 scale=3.36
  - | at=38.93,0,-17.61 pic=🌷 scale=0.6
  - | at=-37.24,0,-27.71 pic=🌼 scale=0.6
  - | at=17.23,0,27.66 pic=🌳 scale=3.25
  - | at=-25.95,0,5.07 pic=🌳 scale=3.05
  - | at=-29.78,0,-25.64 pic=🌲 scale=3.17
  - | at=-37.23,0,24.38 pic=🌲 scale=3.14
  - | at=-32.72,0,-4.22 pic=🌷 scale=0.6
  - | at=35,0,-18.51 pic=🌼 scale=0.6
  - | at=-8.06,0,-58.81 pic=🌲 scale=2.82
  - | at=44.99,0,-55.5 pic=🌳 scale=3.06
  - | at=-29.51,0,2.02 pic=🌲 scale=2.91
  - | at=-14.25,0,-53.82 pic=🌷 scale=0.6
  - | at=-17.56,0,27.97 pic=🌼 scale=0.6
  - | at=44.11,0,9.96 pic=🌳 scale=3.02
  - | at=40.11,0,-39.98 pic=🌳 scale=2.74
  - | at=9.36,0,26.81 pic=🌻 scale=0.6
  - | at=37.42,0,-45.79 pic=🌳 scale=2.7
  - | at=9.47,0,14.78 pic=🌲 scale=3.01
  - | at=-1.58,0,22.59 pic=🌻 scale=0.6
  - | at=4.85,0,-61.19 pic=🌴 scale=3.05
  - | at=-10.24,0,-55.03 pic=🌴 scale=2.8
  - | at=-0.86,0,-55.31 pic=🌷 scale=0.6
  - | at=-26.05,0,-32.26 pic=🌻 scale=0.6
  - | at=-29.68,0,-5.45 pic=🌷 scale=0.6
  - | at=-22.93,0,-17.55 pic=🌲 scale=3.37
  - | at=27.2,0,-43.56 pic=🌳 scale=3.35
  - | at=-20.95,0,36.65 pic=🌻 scale=0.6
  - | at=-27.67,0,19.08 pic=🌲 scale=2.94
  - | at=24.37,0,26.34 pic=🌲 scale=2.71
  - | at=4.49,0,18.1 pic=🌷 scale=0.6
  - | at=32.82,0,0.6 pic=🌳 scale=2.84
  - | at=25.52,0,23.46 pic=🌴 scale=3.01
  - | at=9.72,0,-56.26 pic=🌳 scale=2.93
  - | at=-38.96,0,9.09 pic=🌳 scale=2.63
  - | at=38.59,0,-61.86 pic=🌳 scale=3.04
  - | at=46.06,0,13.61 pic=🌼 scale=0.6
  - | at=-16.93,0,6.22 pic=🌷 scale=0.6
  - | at=13.29,0,23.32 pic=🌲 scale=2.69
  - | at=32.79,0,-59.81 pic=🌺 scale=0.6
  - | at=-32.85,0,0.06 pic=🌺 scale=0.6
  - | at=32.48,0,3.91 pic=🌴 scale=3.19
  - | at=34.58,0,-26.84 pic=🌲 scale=2.91
  - | at=-7.57,0,-50.88 pic=🌼 scale=0.6
  - | at=-14.8,0,-46.31 pic=🌲 scale=3.08
  - | at=36.14,0,-8.83 pic=🌳 scale=2.62
  - | at=-16.91,0,-55.95 pic=🌲 scale=2.84
  - | at=36.33,0,36.09 pic=🌴 scale=3.33
  - | at=-10.37,0,21.9 pic=🌳 scale=2.9
  - | at=-38.72,0,-23.17 pic=🌳 scale=2.74
  - | at=-30.26,0,-18.12 pic=🌳 scale=2.91
  - | at=16.38,0,7.72 pic=🌲 scale=3.32
  - | at=33.5,0,-45.86 pic=🌺 scale=0.6
  - | at=-22.6,0,12.44 pic=🌲 scale=2.88
  - | at=-22.85,0,-41.85 pic=🌻 scale=0.6
  - | at=-12.82,0,16.17 pic=🌷 scale=0.6
  - | at=43.32,0,17.37 pic=🌲 scale=3.22
  - | at=-33.47,0,-46.99 pic=🌴 scale=3.28
  - | at=-30.69,0,-48.74 pic=🌲 scale=3.3
  - | at=29.25,0,6.13 pic=🌳 scale=3.14
  - | at=-18.05,0,-52.6 pic=🌴 scale=3.31
  - | at=25.04,0,7.63 pic=🌺 scale=0.6
  - | at=-3.09,0,20.75 pic=🌳 scale=3.06
  - | at=-23.16,0,-47.65 pic=🌳 scale=3.12
  - | at=-0.82,0,-60.97 pic=🌲 scale=2.82
  - | at=-31.99,0,-6.53 pic=🌳 scale=2.64
  - | at=41.21,0,-47.33 pic=🌻 scale=0.6
  - | at=-31.1,0,-11.18 pic=🌲 scale=3.25
  - | at=38.88,0,-34.67 pic=🌺 scale=0.6
  - | at=-24.29,0,-22.07 pic=🌺 scale=0.6
  - | at=34.29,0,-34.47 pic=🌻 scale=0.6
  - | at=42.88,0,-1.14 pic=🌷 scale=0.6
  - | at=36.16,0,-25.16 pic=🌳 scale=3
  - | at=-37.02,0,-60.73 pic=🌳 scale=2.84
  - | at=-38.97,0,-55.8 pic=🌻 scale=0.6
  - | at=-10.73,0,-57.68 pic=🌳 scale=2.61
  - | at=-28.6,0,-35.84 pic=🌺 scale=0.6
  - | at=32.24,0,-48.86 pic=🌷 scale=0.6
  - | at=33.79,0,27.68 pic=🌳 scale=2.79
  - | at=32.05,0,6.24 pic=🌲 scale=2.66
  - | at=-26.48,0,-43.67 pic=🌲 scale=2.78
  - | at=-5.94,0,-55.23 pic=🌲 scale=2.87
  - | at=-34.28,0,-57.27 pic=🌲 scale=2.76
  - | at=-0.24,0,16.01 pic=🌻 scale=0.6
  - | at=-36.5,0,-48.63 pic=🌴 scale=2.68
  - | at=-3.91,0,-44.47 pic=🌲 scale=3.15
  - | at=-32.22,0,25.1 pic=🌲 scale=3.38
  - | at=35.95,0,-1.91 pic=🌲 scale=3.01
  - | at=-26.16,0,-26.42 pic=🌼 scale=0.6
  - | at=13.08,0,27.87 pic=🌳 scale=3.4
  - | at=-35.99,0,3.92 pic=🌳 scale=3.12
  - | at=16.03,0,22.22 pic=🌺 scale=0.6
  - | at=22.23,0,-55.47 pic=🌻 scale=0.6
  - | at=29.3,0,11.29 pic=🌴 scale=2.89
  - | at=22.31,0,16.61 pic=🌴 scale=2.61
  - | at=31.29,0,23.62 pic=🌴 scale=3
  - | at=38.54,0,-42.86 pic=🌷 scale=0.6
  - | at=29.67,0,-50.82 pic=🌲 scale=2.93
  - | at=-20.28,0,-17.83 pic=🌼 scale=0.6
  - | at=36.19,0,-41.11 pic=🌴 scale=2.68
  - | at=-10.95,0,-37.66 pic=🌼 scale=0.6
  - | at=-18.71,0,-8.64 pic=🌼 scale=0.6
  - | at=32.7,0,16.41 pic=🌷 scale=0.6
  - | at=-11.77,0,-40.58 pic=🌳 scale=3.28
  - | at=16.88,0,-54.51 pic=🌲 scale=2.81
  - | at=42.45,0,-16.27 pic=🌲 scale=3
  - | at=-26.67,0,24.13 pic=🌲 scale=2.9
  - | at=35.12,0,2.23 pic=🌴 scale=3.35
  - | at=16.41,0,-63.34 pic=🌺 scale=0.6
  - | at=38.43,0,14.68 pic=🌷 scale=0.6
  - | at=6.36,0,36.56 pic=🌻 scale=0.6
  - | at=-36.85,0,-34.73 pic=🌴 scale=2.8
  - | at=17.22,0,36.05 pic=🌳 scale=2.84
  - | at=-26.81,0,16.73 pic=🌷 scale=0.6
  - | at=11.92,0,17.36 pic=🌳 scale=2.91
  - | at=9.21,0,5.23 pic=🌴 scale=3.07
  - | at=6.84,0,14.69 pic=🌺 scale=0.6
  - | at=9.09,0,19.82 pic=🌲 scale=2.98
  - | at=45.9,0,-5.63 pic=🌳 scale=2.93
  - | at=45.82,0,6.89 pic=🌳 scale=3.18
  - | at=31.65,0,-57.8 pic=🌲 scale=3.28
  - | at=-27.52,0,-55.92 pic=🌴 scale=2.88
  - | at=20.26,0,-61.38 pic=🌳 scale=2.67
  - | at=24.53,0,-60.83 pic=🌺 scale=0.6
  - | at=12.68,0,-62.94 pic=🌻 scale=0.6
  - | at=-35.16,0,-8.81 pic=🌲 scale=3.08
  - | at=-35.85,0,18.08 pic=🌴 scale=2.95
  - | at=-19.14,0,-55.32 pic=🌳 scale=2.9
  - | at=37.48,0,-21.43 pic=🌳 scale=2.99
  - | at=-21.98,0,-1.1 pic=🌳 scale=2.96
  - | at=45.73,0,-63.66 pic=🌳 scale=2.95
  - | at=42.69,0,13.79 pic=🌳 scale=2.6
  - | at=14.94,0,19.1 pic=🌴 scale=2.64
  - | at=-34.86,0,1.2 pic=🌷 scale=0.6
  - | at=-25.19,0,-4.34 pic=🌷 scale=0.6
  - | at=-36.66,0,27.72 pic=🌲 scale=3.37
  - | at=34.72,0,-4.2 pic=🌴 scale=2.93
  - | at=22.07,0,25.8 pic=🌻 scale=0.6
  - | at=1.97,0,17.42 pic=🌴 scale=3.33
  - | at=-32.02,0,-63.43 pic=🌲 scale=2.82
  - | at=22.77,0,1.05 pic=🌼 scale=0.6
  - | at=35.45,0,-44.41 pic=🌴 scale=2.67
  - | at=39.11,0,23.95 pic=🌳 scale=3.06
  - | at=30.34,0,-47.38 pic=🌺 scale=0.6
  - | at=24.18,0,-58.42 pic=🌷 scale=0.6
  - | at=29.25,0,-57.28 pic=🌴 scale=2.67
  - | at=-7.2,0,-43.61 pic=🌳 scale=2.92
  - | at=1.83,0,-61.57 pic=🌲 scale=3.15
  - | at=-2.42,0,-40.61 pic=🌳 scale=3.1
  - | at=-33.8,0,-49.79 pic=🌺 scale=0.6
  - | at=42.01,0,-54.48 pic=🌺 scale=0.6
  - | at=3.84,0,-63.68 pic=🌲 scale=3.18
  - | at=17.79,0,-57.59 pic=🌷 scale=0.6
  - | at=-28.14,0,-53.68 pic=🌲 scale=2.77
  - | at=6.36,0,-55.85 pic=🌷 scale=0.6
  - | at=-30.86,0,-2.22 pic=🌳 scale=3.23
  - | at=-26.18,0,7.46 pic=🌳 scale=3.18
  - | at=35.32,0,-50.42 pic=🌲 scale=3.34
  - | at=4.84,0,-31.38 pic=🌻 scale=0.6
  - | at=-1.16,0,-63.43 pic=🌲 scale=3.35
  - | at=-19.48,0,-21.8 pic=🌻 scale=0.6
  - | at=14.68,0,-52.9 pic=🌲 scale=2.95
  - | at=-25.68,0,-8.05 pic=🌳 scale=2.75
  - | at=-29.09,0,22.73 pic=🌲 scale=3.02
  - | at=44.02,0,-35.3 pic=🌷 scale=0.6
  - | at=0.37,0,21.08 pic=🌳 scale=3.33
  - | at=-27.13,0,-47.2 pic=🌷 scale=0.6
  - | at=35.89,0,24.8 pic=🌲 scale=2.66
  - | at=12.2,0,21.09 pic=🌼 scale=0.6
  - | at=-23.68,0,-11.06 pic=🌲 scale=3.15
  - | at=5.19,0,-38.28 pic=🌼 scale=0.6
  - | at=33.94,0,-41.72 pic=🌷 scale=0.6
  - | at=11.62,0,7.72 pic=🌷 scale=0.6
  - | at=20.51,0,11.27 pic=🌴 scale=2.95
  - | at=13.68,0,-57.68 pic=🌲 scale=3.22
  - | at=-30.72,0,-28.19 pic=🌲 scale=2.72
  - | at=21.04,0,14.29 pic=🌷 scale=0.6
  - | at=-38.93,0,-39.33 pic=🌴 scale=2.7
  - | at=1.71,0,24.71 pic=🌷 scale=0.6
  - | at=-35.67,0,-52.03 pic=🌲 scale=3.14
  - | at=41.99,0,-37.04 pic=🌳 scale=3.17
  - | at=42.88,0,-50.46 pic=🌳 scale=2.9
  - | at=-34.95,0,-26.21 pic=🌲 scale=2.78
  - | at=31.61,0,-2.07 pic=🌲 scale=3.06
  - | at=-27.38,0,-29.01 pic=🌻 scale=0.6
  - | at=45.23,0,26.13 pic=🌴 scale=3.39
  - | at=43.41,0,7.01 pic=🌴 scale=2.91
  - | at=33.54,0,-63.02 pic=🌴 scale=3.36
  - | at=-32.62,0,-19.99 pic=🌲 scale=2.69
  - | at=44.68,0,0.54 pic=🌳 scale=3.14
  - | at=0.07,0,-40.02 pic=🌼 scale=0.6
  - | at=-38.88,0,-33.05 pic=🌲 scale=2.7
  - | at=-18.12,0,13.56 pic=🌺 scale=0.6
  - | at=-33.77,0,8.94 pic=🌳 scale=2.75
  - | at=-14.84,0,-59.88 pic=🌳 scale=3.03
  - | at=33.43,0,36.15 pic=🌷 scale=0.6
  - | at=39.19,0,-59.57 pic=🌲 scale=2.6
  - | at=45.94,0,-37.18 pic=🌴 scale=2.8
  - | at=-20.32,0,25.65 pic=🌴 scale=2.89
  - | at=-37.9,0,-63.45 pic=🌷 scale=0.6
  - | at=-29.73,0,-20.63 pic=🌲 scale=3.32
  - | at=26.55,0,-5.81 pic=🌷 scale=0.6
  - | at=-15.85,0,19.66 pic=🌼 scale=0.6
  - | at=7.45,0,17.15 pic=🌼 scale=0.6
  - | at=-25.25,0,-48.79 pic=🌲 scale=2.83
  - | at=-30.01,0,-33.63 pic=🌳 scale=3.24
  - | at=16.73,0,5.28 pic=🌲 scale=3.17
  - | at=-38.67,0,-29.63 pic=🌲 scale=2.99
  - | at=-11.04,0,36.59 pic=🌻 scale=0.6
  - | at=20,0,17.14 pic=🌼 scale=0.6
  - | at=-20.38,0,7.35 pic=🌳 scale=2.96
  - | at=33.32,0,25.29 pic=🌲 scale=3.3
  - | at=-34.12,0,-32.84 pic=🌳 scale=3.36
  - | at=-35.67,0,-15.13 pic=🌲 scale=3.06
  - | at=0.54,0,-46.8 pic=🌲 scale=2.65
  - | at=43.85,0,19.69 pic=🌲 scale=3.05
  - | at=0.66,0,-53.01 pic=🌴 scale=2.97
  - | at=-16.14,0,-48.76 pic=🌴 scale=2.94
  - | at=-34.71,0,-44.89 pic=🌻 scale=0.6
  - | at=39.75,0,0.84 pic=🌳 scale=3.07
  - | at=12.25,0,-55.46 pic=🌼 scale=0.6
  - | at=12.27,0,1.76 pic=🌺 scale=0.6
  - | at=39.05,0,-57.17 pic=🌼 scale=0.6
  - | at=-16.01,0,2.87 pic=🌷 scale=0.6
  - | at=-33.53,0,-11.36 pic=🌲 scale=2.75
  - | at=37.85,0,11.06 pic=🌲 scale=2.96
  - | at=6.71,0,19.48 pic=🌳 scale=3.33
  - | at=14.34,0,9.59 pic=🌲 scale=2.85
  - | at=-38.87,0,-18.5 pic=🌲 scale=2.98
  - | at=-33.02,0,-29.02 pic=🌳 scale=3.16
  - | at=-38.42,0,-41.75 pic=🌼 scale=0.6
  - | at=4.61,0,25.1 pic=🌳 scale=2.84
  - | at=-19.08,0,-5.56 pic=🌻 scale=0.6
  - | at=-36.26,0,-37.72 pic=🌴 scale=3.31
  - | at=0.22,0,-29.52 pic=🌺 scale=0.6
  - | at=41.54,0,-13.26 pic=🌻 scale=0.6
  - | at=-16.09,0,-0.96 pic=🌻 scale=0.6
  - | at=39.2,0,19.82 pic=🌲 scale=3.08
  - | at=8.95,0,7.99 pic=🌻 scale=0.6
  - | at=35.5,0,-13.44 pic=🌲 scale=2.97
  - | at=28.76,0,-1.54 pic=🌳 scale=2.62
  - | at=-19.97,0,-62.61 pic=🌴 scale=3.04
  - | at=18.39,0,9.88 pic=🌺 scale=0.6
  - | at=38.04,0,-51.15 pic=🌳 scale=2.85
  - | at=-19.35,0,-50.43 pic=🌷 scale=0.6
  - | at=-38.56,0,13.63 pic=🌴 scale=3.26
  - | at=36,0,15.13 pic=🌲 scale=2.61
  - | at=-21.93,0,27.53 pic=🌲 scale=2.79
  - | at=24.95,0,-63.55 pic=🌳 scale=3.13
  - | at=-11.29,0,-62.96 pic=🌲 scale=2.81
  - | at=39.91,0,-24.01 pic=🌺 scale=0.6
  - | at=30.16,0,16.77 pic=🌷 scale=0.6
  - | at=22.07,0,19.19 pic=🌳 scale=2.62
  - | at=9.26,0,-51.54 pic=🌻 scale=0.6
  - | at=5.55,0,-42.86 pic=🌻 scale=0.6
  - | at=-33.5,0,-17.83 pic=🌺 scale=0.6
  - | at=-19.19,0,-1.19 pic=🌲 scale=3.27
  - | at=27.49,0,-63.01 pic=🌲 scale=2.7
  - | at=-33.85,0,27.41 pic=🌳 scale=3.19
  - | at=-18.14,0,1.28 pic=🌻 scale=0.6
  - | at=-22.83,0,-50.58 pic=🌼 scale=0.6
  - | at=-34.66,0,-63.22 pic=🌳 scale=2.98
  - | at=-23.43,0,20.57 pic=🌲 scale=3.39
  - | at=5.68,0,-52.23 pic=🌲 scale=2.65
  - | at=-23.8,0,36.28 pic=🌲 scale=3.3
  - | at=-24.66,0,10.94 pic=🌳 scale=2.69
  - | at=-25.06,0,15.2 pic=🌼 scale=0.6
  - | at=-12.23,0,-59.67 pic=🌺 scale=0.6
  - | at=-16.95,0,-44.32 pic=🌴 scale=3
  - | at=33.47,0,-56.34 pic=🌳 scale=2.77
  - | at=22.4,0,8.24 pic=🌼 scale=0.6
  - | at=-10.06,0,-49.22 pic=🌴 scale=3.25
  - | at=-14.15,0,36.1 pic=🌴 scale=3.04
  - | at=43.81,0,-57.8 pic=🌳 scale=2.93
  - | at=10.19,0,24.45 pic=🌲 scale=3.32
  - | at=-17.13,0,8.6 pic=🌷 scale=0.6
  - | at=19.25,0,26.1 pic=🌲 scale=3.39
  - | at=-22.99,0,-8.73 pic=🌼 scale=0.6
  - | at=33.47,0,14.02 pic=🌳 scale=2.83
  - | at=12.9,0,4.5 pic=🌲 scale=3.22
  - | at=36.36,0,17.87 pic=🌳 scale=2.67
  - | at=10.37,0,-63.51 pic=🌴 scale=2.88
  - | at=-29.23,0,-8.27 pic=🌴 scale=3.05
  - | at=36.58,0,21.35 pic=🌲 scale=2.86
  - | at=44.81,0,-7.99 pic=🌴 scale=2.99
  - | at=-5.26,0,-50.9 pic=🌲 scale=3.1
  - | at=-0.81,0,-34.77 pic=🌴 scale=3.33
  - | at=-0.51,0,18.49 pic=🌼 scale=0.6
  - | at=-38.69,0,-1.7 pic=🌴 scale=2.8
  - | at=36.44,0,-6.1 pic=🌲 scale=3.16
  - | at=-33.11,0,-52.09 pic=🌺 scale=0.6
  - | at=36.46,0,-56.88 pic=🌷 scale=0.6
  - | at=-28.46,0,14.79 pic=🌲 scale=2.66
  - | at=-30.53,0,-14.14 pic=🌻 scale=0.6
  - | at=39.91,0,26.88 pic=🌻 scale=0.6
  - | at=-36.07,0,36.37 pic=🌲 scale=3.07
  - | at=-5.84,0,-62.09 pic=🌴 scale=2.9
  - | at=42.43,0,-10.41 pic=🌴 scale=2.82
  - | at=-38.36,0,-4.21 pic=🌳 scale=3.05
  - | at=-32.64,0,-24.09 pic=🌳 scale=2.6
  - | at=-22.14,0,-63.53 pic=🌻 scale=0.6
  - | at=29.87,0,-60.2 pic=🌴 scale=3.03
  - | at=-28.2,0,-50.34 pic=🌺 scale=0.6
  - | at=10.15,0,36.52 pic=🌲 scale=2.99
  - | at=-32.04,0,13.68 pic=🌳 scale=3.33
  - | at=36.92,0,0.22 pic=🌻 scale=0.6
  - | at=39.18,0,-4.95 pic=🌲 scale=3.38
  - | at=27.13,0,0.88 pic=🌳 scale=2.69
  - | at=-25.82,0,21.56 pic=🌳 scale=3.19
  - | at=-29.98,0,19.54 pic=🌴 scale=3.39
  - | at=-16.12,0,22.83 pic=🌲 scale=3.02
  - | at=-2.9,0,-46.94 pic=🌲 scale=3
  - | at=15.28,0,15.72 pic=🌷 scale=0.6
  - | at=22.89,0,4.08 pic=🌻 scale=0.6
  - | at=-5.07,0,-41.73 pic=🌴 scale=3.08
  - | at=31.68,0,-40.97 pic=🌳 scale=3.13
  - | at=-25.45,0,27.91 pic=🌼 scale=0.6
  - | at=-11.14,0,14.03 pic=🌻 scale=0.6
  - | at=-12.01,0,-46.42 pic=🌳 scale=2.84
  - | at=-6.48,0,-35.61 pic=🌷 scale=0.6
  - | at=40.07,0,-45.23 pic=🌻 scale=0.6
  - | at=4.23,0,-33.7 pic=🌼 scale=0.6
  - | at=-38.06,0,-13.46 pic=🌻 scale=0.6
  - | at=-37.8,0,5.61 pic=🌲 scale=2.76
  - | at=3.37,0,-47.34 pic=🌷 scale=0.6
  - | at=16.42,0,2.53 pic=🌷 scale=0.6
  - | at=-31.32,0,-43 pic=🌲 scale=2.73
  - | at=11.27,0,12.7 pic=🌺 scale=0.6
  - | at=-25.29,0,19.04 pic=🌼 scale=0.6
  - | at=42.09,0,-29.68 pic=🌳 scale=3.26
  - | at=3.43,0,13.92 pic=🌷 scale=0.6
  - | at=-0.26,0,-43.07 pic=🌲 scale=3.14
  - | at=27.08,0,16.46 pic=🌺 scale=0.6
  - | at=-17.87,0,-41.86 pic=🌳 scale=2.94
  - | at=23.99,0,-5.66 pic=🌼 scale=0.6
  - | at=42.07,0,11.56 pic=🌻 scale=0.6
  - | at=35.74,0,6.95 pic=🌲 scale=2.64
  - | at=-26.91,0,-23.63 pic=🌷 scale=0.6
  - | at=-14.84,0,-57.05 pic=🌻 scale=0.6
  - | at=-0.8,0,20 pic=⛲ scale=4
  - | at=-12.4,0,20 pic=⛲ scale=4
  - | at=-18.2,0,35.8 pic=🚏 scale=1.8
  - | at=12.8,0,35.8 pic=🚏 scale=1.8
centre
  - | at=-3.3,0,7.1 floor=20.6,11.4,#f7e4c3,#f1d9b2
  - | at=-12.9,0,2.1 pic=🪴 scale=1.2
  - | at=-12.9,0,12.1 pic=🪴 scale=1.2
  - | at=6.3,0,2.1 pic=🪴 scale=1.2
  - | at=6.3,0,12.1 pic=🪴 scale=1.2
  - | at=-8,0,-2.4 floor=11.2,7.6,#f9d5dc,#f4c8d1
  - | at=-12.9,0,-5.5 pic=🚪 scale=1.2
  - | at=-12.9,0,-4.5 pic=🚪 scale=1.2
  - | at=-12.9,0,-3.5 pic=🚪 scale=1.2
  - | at=-12.9,0,-2.5 pic=🚪 scale=1.2
  - | at=-12.9,0,-1.5 pic=🚪 scale=1.2
  - | at=-12.9,0,-0.5 pic=🚪 scale=1.2
  - | at=-12.9,0,0.5 pic=🚪 scale=1.2
  - | at=-3.1,0,-5.5 pic=🚪 scale=1.2
  - | at=-3.1,0,-4.5 pic=🚪 scale=1.2
  - | at=-3.1,0,-3.5 pic=🚪 scale=1.2
  - | at=-3.1,0,-2.5 pic=🚪 scale=1.2
  - | at=-3.1,0,-1.5 pic=🚪 scale=1.2
  - | at=-3.1,0,-0.5 pic=🚪 scale=1.2
  - | at=-3.1,0,0.5 pic=🚪 scale=1.2
  - | at=2.3,0,-2.4 floor=9.4,7.6,#f9d5dc,#f4c8d1
  - | at=-1.7,0,-5.5 pic=🚪 scale=1.2
  - | at=-1.7,0,-4.5 pic=🚪 scale=1.2
  - | at=-1.7,0,-3.5 pic=🚪 scale=1.2
  - | at=-1.7,0,-2.5 pic=🚪 scale=1.2
  - | at=-1.7,0,-1.5 pic=🚪 scale=1.2
  - | at=-1.7,0,-0.5 pic=🚪 scale=1.2
  - | at=-1.7,0,0.5 pic=🚪 scale=1.2
  - | at=6.3,0,-5.5 pic=🚪 scale=1.2
  - | at=6.3,0,-4.5 pic=🚪 scale=1.2
  - | at=6.3,0,-3.5 pic=🚪 scale=1.2
  - | at=6.3,0,-2.5 pic=🚪 scale=1.2
  - | at=6.3,0,-1.5 pic=🚪 scale=1.2
  - | at=6.3,0,-0.5 pic=🚪 scale=1.2
  - | at=6.3,0,0.5 pic=🚪 scale=1.2
  - | at=-5.3,0,-15 floor=24.6,17.6,#e8ecf2,#dce3ec
  - | at=-16.9,0,-23.1 pic=🪴 scale=1.2
  - | at=-16.9,0,-6.9 pic=🪴 scale=1.2
  - | at=6.3,0,-23.1 pic=🪴 scale=1.2
  - | at=6.3,0,-6.9 pic=🪴 scale=1.2
  - | at=-11.05,0,12.8 wall=5.1,0.5,#f3e2c7
  - | at=1.05,0,12.8 wall=11.9,0.5,#f3e2c7
  - | at=-11.15,0,1.4 wall=4.9,0.5,#f3e2c7
  - | at=-2.7,0,1.4 wall=8.4,0.5,#f3e2c7
  - | at=5.15,0,1.4 wall=3.7,0.5,#f3e2c7
  - | at=7,0,7.1 turn=90 wall=11.4,1.4,#fbf0dc
  - | at=-13.6,0,7.1 turn=90 wall=11.4,0.5,#f3e2c7
  - | at=-10.55,0,-6.2 wall=6.1,0.5,#f3e2c7
  - | at=-4.05,0,-6.2 wall=3.3,0.5,#f3e2c7
  - | at=-2.4,0,-2.4 turn=90 wall=7.6,0.5,#f3e2c7
  - | at=-13.6,0,-2.4 turn=90 wall=7.6,0.5,#f3e2c7
  - | at=0.05,0,-6.2 wall=4.9,0.5,#f3e2c7
  - | at=5.65,0,-6.2 wall=2.7,0.5,#f3e2c7
  - | at=7,0,-2.4 turn=90 wall=7.6,0.5,#f3e2c7
  - | at=-15.6,0,-6.2 wall=4,0.5,#f3e2c7
  - | at=-5.3,0,-23.8 wall=24.6,0.5,#f3e2c7
  - | at=7,0,-20.65 turn=90 wall=6.3,0.5,#f3e2c7
  - | at=7,0,-10.95 turn=90 wall=9.5,0.5,#f3e2c7
  - | at=-17.6,0,-15 turn=90 wall=17.6,0.5,#f3e2c7
  - | at=-7.2,0,-12.1 water=14,7.4
  click_1001 | at=-8,0,-2.4 box=11.2,0.4,7.6 click=1001
    centerPoint | at=0,0.5,0
  click_1002 | at=-7.2,0,-12.1 box=14,0.4,7.4 click=1002
    centerPoint | at=0,0.5,0
  - | at=5.18,0,11.6 turn=90 wall=0.66,0.6,#c88a50
  - | at=5.3,0.6,11.6 pic=🛎 scale=0.35
  casher_0 | at=5.8,0,11.6 pic=scene/cashier scale=1
  - | at=5.18,0,10.8 turn=90 wall=0.66,0.6,#c88a50
  - | at=5.3,0.6,10.8 pic=🛎 scale=0.35
  casher_1 | at=5.8,0,10.8 pic=scene/cashier scale=1
  - | at=5.18,0,10 turn=90 wall=0.66,0.6,#c88a50
  - | at=5.3,0.6,10 pic=🛎 scale=0.35
  casher_2 | at=5.8,0,10 pic=scene/cashier scale=1
  - | at=5.18,0,9.2 turn=90 wall=0.66,0.6,#c88a50
  - | at=5.3,0.6,9.2 pic=🛎 scale=0.35
  casher_3 | at=5.8,0,9.2 pic=scene/cashier scale=1
  - | at=5.18,0,8.4 turn=90 wall=0.66,0.6,#c88a50
  - | at=5.3,0.6,8.4 pic=🛎 scale=0.35
  casher_4 | at=5.8,0,8.4 pic=scene/cashier scale=1
  - | at=5.18,0,7.6 turn=90 wall=0.66,0.6,#c88a50
  - | at=5.3,0.6,7.6 pic=🛎 scale=0.35
  casher_5 | at=5.8,0,7.6 pic=scene/cashier scale=1
  - | at=5.18,0,6.8 turn=90 wall=0.66,0.6,#c88a50
  - | at=5.3,0.6,6.8 pic=🛎 scale=0.35
  casher_6 | at=5.8,0,6.8 pic=scene/cashier scale=1
  - | at=5.18,0,6 turn=90 wall=0.66,0.6,#c88a50
  - | at=5.3,0.6,6 pic=🛎 scale=0.35
  casher_7 | at=5.8,0,6 pic=scene/cashier scale=1
  click_1080 | at=4.3,0,8.8 box=4.2,0.4,6.4 click=1080
    centerPoint | at=0,0.5,0
  - | at=5.9,0,-21.2 wall=0.8,1.5,#d8544c
  - | at=5.9,0.7,-21.1 pic=🥤 scale=0.6
  s01_qian | at=5.9,1.7,-21.2 pic=🪙 scale=0.7
  click_1079 | at=5.9,0,-21.2 box=1.2,0.4,1.2 click=1079
    centerPoint | at=0,0.5,0
s04_dt01
  - | at=8.8,0,-12.4 floor=3.6,22.8,#f3ead8,#eadfc8
  - | at=8.8,0,-1 wall=3.6,0.5,#f3e2c7
  - | at=10.6,0,-23.35 turn=90 wall=0.9,0.5,#f3e2c7
  - | at=10.6,0,-18.5 turn=90 wall=5.2,0.5,#f3e2c7
  - | at=10.6,0,-10.2 turn=90 wall=7.8,0.5,#f3e2c7
  - | at=10.6,0,-2.75 turn=90 wall=3.5,0.5,#f3e2c7
s04_dt02
  - | at=8.8,0,-30.4 floor=3.6,13.2,#f3ead8,#eadfc8
  - | at=10.6,0,-33.95 turn=90 wall=6.1,0.5,#f3e2c7
  - | at=10.6,0,-26.45 turn=90 wall=5.3,0.5,#f3e2c7
  - | at=7,0,-31.75 turn=90 wall=10.5,0.5,#f3e2c7
  - | at=7,0,-24.25 turn=90 wall=0.9,0.5,#f3e2c7
s04_dt03
  - | at=21.4,0,-22 floor=21.6,3.6,#f3ead8,#eadfc8
  - | at=16.35,0,-20.2 wall=11.5,0.5,#f3e2c7
  - | at=28.05,0,-20.2 wall=8.3,0.5,#f3e2c7
  - | at=16.55,0,-23.8 wall=11.9,0.5,#f3e2c7
  - | at=28.25,0,-23.8 wall=7.9,0.5,#f3e2c7
  - | at=32.2,0,-22 turn=90 wall=3.6,1.4,#fbf0dc
s04_dt04
  - | at=8.8,0,-43.4 floor=3.6,12.8,#f3ead8,#eadfc8
  - | at=-9,0,-25.6 floor=32,3.6,#f3ead8,#eadfc8
  - | at=8.8,0,-49.8 wall=3.6,1.4,#fbf0dc
  - | at=10.6,0,-46.65 turn=90 wall=6.3,0.5,#f3e2c7
  - | at=10.6,0,-39.35 turn=90 wall=4.7,0.5,#f3e2c7
  - | at=7,0,-43.4 turn=90 wall=12.8,0.5,#f3e2c7
  - | at=-21.3,0,-23.8 wall=7.4,0.5,#f3e2c7
  - | at=-24.35,0,-27.4 wall=1.3,0.5,#f3e2c7
  - | at=-7.45,0,-27.4 wall=28.9,1.4,#fbf0dc
  - | at=-25,0,-25.6 turn=90 wall=3.6,0.5,#f3e2c7
s04_fj01
  - | at=-9,0,-21.4 floor=17.2,4.8,#cfe8f6,#bfdff2
  click_1003 | at=-9,0,-21.4 box=17.2,0.4,4.8 click=1003
    centerPoint | at=0,0.5,0
  linyu_0 | at=-5.4,0,-22.2
    - | at=0,1.1,-0.91 pic=🚿 scale=1
  linyu_1 | at=-8.15,0,-22.2
    - | at=0,1.1,-0.91 pic=🚿 scale=1
  linyu_2 | at=-10.9,0,-22.2
    - | at=0,1.1,-0.91 pic=🚿 scale=1
  linyu_3 | at=-13.65,0,-22.2
    - | at=0,1.1,-0.91 pic=🚿 scale=1
  linyu_4 | at=-16.4,0,-22.2
    - | at=0,1.1,-0.91 pic=🚿 scale=1
  linyuzs_0 | at=-16.6,0,-22.8
  linyuzs_1 | at=-1.4,0,-22.8
  linyuzs_2 | at=-16.6,0,-20
  linyuzs_3 | at=-1.4,0,-20
s04_fj02
  - | at=16.1,0,-5.4 floor=11,8.8,#e4dcf5,#d8cdef
  - | at=16.1,0,-1 wall=11,0.5,#f3e2c7
  - | at=16.1,0,-9.8 wall=11,0.5,#f3e2c7
  - | at=21.6,0,-5.4 turn=90 wall=8.8,1.4,#fbf0dc
  click_1004 | at=16.1,0,-5.4 box=11,0.4,8.8 click=1004
    centerPoint | at=0,0.5,0
  wall01
    - | at=10.6,0,-5.4 turn=90 wall=1.8,0.9,#e0a060
    - | at=10.6,0,-5.4 pic=🚧 scale=0.9
  massage_0 | at=13,0,-8
    - | at=0,0,0 pic=🛏 scale=1.2
    - | at=0,0,-1.04 pic=scene/masseur scale=1 clips=massage:2,idle:1 clip=idle
  massage_1 | at=16.1,0,-8
    - | at=0,0,0 pic=🛏 scale=1.2
    - | at=0,0,-1.04 pic=scene/masseur scale=1 clips=massage:2,idle:1 clip=idle
  massage_2 | at=19.2,0,-8
    - | at=0,0,0 pic=🛏 scale=1.2
    - | at=0,0,-1.04 pic=scene/masseur scale=1 clips=massage:2,idle:1 clip=idle
  massage_3 | at=14.5,0,-2.8
    - | at=0,0,0 pic=🛏 scale=1.2
    - | at=0,0,1.04 pic=scene/masseur scale=1 clips=massage:2,idle:1 clip=idle
  massage_4 | at=17.6,0,-2.8
    - | at=0,0,0 pic=🛏 scale=1.2
    - | at=0,0,1.04 pic=scene/masseur scale=1 clips=massage:2,idle:1 clip=idle
  tuibeizs_0 | at=11.6,0,-8.8
  tuibeizs_1 | at=20.6,0,-8.8
  tuibeizs_2 | at=11.6,0,-2
  tuibeizs_3 | at=20.6,0,-2
s04_fj03
  - | at=16.1,0,-15 floor=11,10.4,#f6d2ac,#efc396
  - | at=21.6,0,-15 turn=90 wall=10.4,0.5,#f3e2c7
  click_1006 | at=16.1,0,-15 box=11,0.4,10.4 click=1006
    centerPoint | at=0,0.5,0
  wall01
    - | at=10.6,0,-15 turn=90 wall=1.8,0.9,#e0a060
    - | at=10.6,0,-15 pic=🚧 scale=0.9
  s01_sangna | at=16.1,0,-15 pic=🔥 scale=1
  s01_table03_0 | at=13,0,-18.2
    - | at=0,0,-0.2 pic=🪵 scale=0.9
  s01_table03_1 | at=16.1,0,-18.2
    - | at=0,0,-0.2 pic=🪵 scale=0.9
  s01_table03_2 | at=19.2,0,-18.2
    - | at=0,0,-0.2 pic=🪵 scale=0.9
  s01_table03_3 | at=14.5,0,-11.8
    - | at=0,0,0.2 pic=🪵 scale=0.9
  s01_table03_4 | at=17.6,0,-11.8
    - | at=0,0,0.2 pic=🪵 scale=0.9
  sangnazs_0 | at=11.6,0,-19.2
  sangnazs_1 | at=20.6,0,-19.2
  sangnazs_2 | at=11.6,0,-10.8
  sangnazs_3 | at=20.6,0,-10.8
s04_fj04
  - | at=16.3,0,-29.9 floor=11.4,12.2,#dcedc4,#cfe5b1
  - | at=16.3,0,-36 wall=11.4,1.4,#fbf0dc
  - | at=22,0,-29.9 turn=90 wall=12.2,0.5,#f3e2c7
  click_1007 | at=16.3,0,-29.9 box=11.4,0.4,12.2 click=1007
    centerPoint | at=0,0.5,0
  wall01
    - | at=10.6,0,-30 turn=90 wall=1.8,0.9,#e0a060
    - | at=10.6,0,-30 pic=🚧 scale=0.9
  cook_0 | at=13.2,0,-33.8
    - | at=0,0.4,-0.72 pic=🍲 scale=0.7
    - | at=0,0,-1.3 pic=scene/cook scale=1
  cook_1 | at=16.4,0,-33.8
    - | at=0,0.4,-0.72 pic=🍲 scale=0.7
    - | at=0,0,-1.3 pic=scene/cook scale=1
  cook_2 | at=19.6,0,-33.8
    - | at=0,0.4,-0.72 pic=🍲 scale=0.7
    - | at=0,0,-1.3 pic=scene/cook scale=1
  cook_3 | at=14.8,0,-26
    - | at=0,0.4,0.72 pic=🍲 scale=0.7
    - | at=0,0,1.3 pic=scene/cook scale=1
  cook_4 | at=18,0,-26
    - | at=0,0.4,0.72 pic=🍲 scale=0.7
    - | at=0,0,1.3 pic=scene/cook scale=1
  cantingzs_0 | at=11.6,0,-35
  cantingzs_1 | at=21,0,-35
  cantingzs_2 | at=11.6,0,-24.8
  cantingzs_3 | at=21,0,-24.8
s04_fj05
  - | at=26.9,0,-13.6 floor=10.6,13.2,#f8d3e0,#f2c3d4
  - | at=26.9,0,-7 wall=10.6,0.5,#f3e2c7
  - | at=32.2,0,-13.6 turn=90 wall=13.2,1.4,#fbf0dc
  - | at=30.42,0,-16.65 wall=2.4,0.5,#f3e2c7
  - | at=30.42,0,-14.35 wall=2.4,0.5,#f3e2c7
  - | at=30.42,0,-12.05 wall=2.4,0.5,#f3e2c7
  - | at=30.42,0,-9.75 wall=2.4,0.5,#f3e2c7
  click_1008 | at=26.9,0,-13.6 box=10.6,0.4,13.2 click=1008
    centerPoint | at=0,0.5,0
  wall01
    - | at=23,0,-20.2 wall=1.8,0.9,#e0a060
    - | at=23,0,-20.2 pic=🚧 scale=0.9
  fj05_bed_0 | at=29.77,0,-17.8
    - | at=0,0,0 pic=🛏 scale=1.2
    - | at=1.04,0,0 pic=🕯 scale=0.6
  fj05_bed_1 | at=29.77,0,-15.5
    - | at=0,0,0 pic=🛏 scale=1.2
    - | at=1.04,0,0 pic=🕯 scale=0.6
  fj05_bed_2 | at=29.77,0,-13.2
    - | at=0,0,0 pic=🛏 scale=1.2
    - | at=1.04,0,0 pic=🕯 scale=0.6
  fj05_bed_3 | at=29.77,0,-10.9
    - | at=0,0,0 pic=🛏 scale=1.2
    - | at=1.04,0,0 pic=🕯 scale=0.6
  fj05_bed_4 | at=29.77,0,-8.6
    - | at=0,0,0 pic=🛏 scale=1.2
    - | at=1.04,0,0 pic=🕯 scale=0.6
  anmozs_0
    0 | at=28.97,0,-17.2
    1 | at=28.97,0,-14.9
    2 | at=28.97,0,-12.6
    3 | at=28.97,0,-10.3
    4 | at=28.97,0,-8
  anmozs_1
    0 | at=30.57,0,-17.2
    1 | at=30.57,0,-14.9
    2 | at=30.57,0,-12.6
    3 | at=30.57,0,-10.3
    4 | at=30.57,0,-8
  anmozs_2
    0 | at=28.97,0,-18.4
    1 | at=28.97,0,-16.1
    2 | at=28.97,0,-13.8
    3 | at=28.97,0,-11.5
    4 | at=28.97,0,-9.2
  anmozs_3
    0 | at=30.57,0,-18.4
    1 | at=30.57,0,-16.1
    2 | at=30.57,0,-13.8
    3 | at=30.57,0,-11.5
    4 | at=30.57,0,-9.2
s04_fj06
  - | at=27.1,0,-30.9 floor=10.2,14.2,#cfd8f2,#c0cbec
  - | at=27.1,0,-38 wall=10.2,1.4,#fbf0dc
  - | at=32.2,0,-30.9 turn=90 wall=14.2,1.4,#fbf0dc
  - | at=22,0,-37 turn=90 wall=2,0.5,#f3e2c7
  click_1009 | at=27.1,0,-30.9 box=10.2,0.4,14.2 click=1009
    centerPoint | at=0,0.5,0
  wall01
    - | at=23.4,0,-23.8 wall=1.8,0.9,#e0a060
    - | at=23.4,0,-23.8 pic=🚧 scale=0.9
  s02_jieji_0 | at=23.4,0,-35.8
    - | at=0,0,-0.91 pic=🎰 scale=1.4
  s02_jieji_1 | at=24.9,0,-35.8
    - | at=0,0,-0.91 pic=🎰 scale=1.4
  s02_jieji_2 | at=26.4,0,-35.8
    - | at=0,0,-0.91 pic=🎰 scale=1.4
  s02_jieji_3 | at=27.9,0,-35.8
    - | at=0,0,-0.91 pic=🎰 scale=1.4
  s02_jieji_4 | at=29.4,0,-35.8
    - | at=0,0,-0.91 pic=🎰 scale=1.4
  jiejizs_0 | at=23,0,-37
  jiejizs_1 | at=31.2,0,-37
  jiejizs_2 | at=23,0,-24.8
  jiejizs_3 | at=31.2,0,-24.8
s04_fj07
  - | at=-19.3,0,-33.7 floor=11.4,12.6,#f5dcc0,#eccdaa
  - | at=-19.3,0,-40 wall=11.4,1.4,#fbf0dc
  - | at=-13.6,0,-33.7 turn=90 wall=12.6,1.4,#fbf0dc
  - | at=-25,0,-33.7 turn=90 wall=12.6,0.5,#f3e2c7
  click_1010 | at=-19.3,0,-33.7 box=11.4,0.4,12.6 click=1010
    centerPoint | at=0,0.5,0
  wall01
    - | at=-22.8,0,-27.4 wall=1.8,0.9,#e0a060
    - | at=-22.8,0,-27.4 pic=🚧 scale=0.9
  - | at=-19.3,0.01,-33.7 floor=4.4,2.4,#c9524e
  npc_dance_01 | at=-20.5,0,-33.7 pic=💃 scale=1.5
  npc_dance_02 | at=-19.3,0,-33.7 pic=🕺 scale=1.5
  npc_dance_03 | at=-18.1,0,-33.7 pic=💃 scale=1.5
  s03_wutaitable_0 | at=-23.8,0,-38.2
    - | at=0,0.3,0.78 pic=🍽 scale=0.7
  s03_wutaitable_1 | at=-19.7,0,-38.2
    - | at=0,0.3,0.78 pic=🍽 scale=0.7
  s03_wutaitable_2 | at=-15.6,0,-38.2
    - | at=0,0.3,0.78 pic=🍽 scale=0.7
  s03_wutaitable_3 | at=-15.2,0,-32.6
    - | at=0,0.3,-0.78 pic=🍽 scale=0.7
  s03_wutaitable_4 | at=-18.51,0,-32.82
    - | at=0,0.3,-0.78 pic=🍽 scale=0.7
  wutaizs_0 | at=-24,0,-39
  wutaizs_1 | at=-14.6,0,-39
  wutaizs_2 | at=-24,0,-28.4
  wutaizs_3 | at=-14.6,0,-28.4
s04_fj08
  - | at=17.5,0,-43.9 floor=13.8,11.8,#e9d3bd,#dfc4a8
  - | at=16.3,0,-38 wall=11.4,0.5,#f3e2c7
  - | at=17.5,0,-49.8 wall=13.8,1.4,#fbf0dc
  - | at=24.4,0,-43.9 turn=90 wall=11.8,1.4,#fbf0dc
  click_1011 | at=17.5,0,-43.9 box=13.8,0.4,11.8 click=1011
    centerPoint | at=0,0.5,0
  wall01
    - | at=10.6,0,-42.6 turn=90 wall=1.8,0.9,#e0a060
    - | at=10.6,0,-42.6 pic=🚧 scale=0.9
  npc_bartender_0 | at=13,0,-47.31
    - | at=0,0.5,-0.72 pic=🍸 scale=0.5
    - | at=0,0,-1.3 pic=scene/barkeeper scale=1
  npc_bartender_1 | at=15.25,0,-47.31
    - | at=0,0.5,-0.72 pic=🍸 scale=0.5
    - | at=0,0,-1.3 pic=scene/barkeeper scale=1
  npc_bartender_2 | at=17.5,0,-47.31
    - | at=0,0.5,-0.72 pic=🍸 scale=0.5
    - | at=0,0,-1.3 pic=scene/barkeeper scale=1
  npc_bartender_3 | at=19.75,0,-47.31
    - | at=0,0.5,-0.72 pic=🍸 scale=0.5
    - | at=0,0,-1.3 pic=scene/barkeeper scale=1
  npc_bartender_4 | at=22,0,-47.31
    - | at=0,0.5,-0.72 pic=🍸 scale=0.5
    - | at=0,0,-1.3 pic=scene/barkeeper scale=1
  jiubazs_0 | at=11.6,0,-48.8
  jiubazs_1 | at=23.4,0,-48.8
  jiubazs_2 | at=11.6,0,-39
  jiubazs_3 | at=23.4,0,-39
jishupai_01
  bit_0 | at=-8.3,2.2,12.8
    {0..9} | pic=scene/digit_{} scale=0.7
  bit_1 | at=-7.6,2.2,12.8
    {0..9} | pic=scene/digit_{} scale=0.7
  bit_2 | at=-6.9,2.2,12.8
    {0..9} | pic=scene/digit_{} scale=0.7
effect
  speed_1001 | at=-6.6,1,-3.8 fx=⚡ loop effect=1001
  speed_1002 | at=-7.2,1,-12.1 fx=⚡ loop effect=1002
  speed_1080 | at=4.2,1,8.4 fx=⚡ loop effect=1080
  speed_1003 | at=-9,1,-21.4 fx=⚡ loop effect=1003
  water_0 | at=-5.4,0.6,-22.2 fx=💦 loop
  water_1 | at=-8.15,0.6,-22.2 fx=💦 loop
  water_2 | at=-10.9,0.6,-22.2 fx=💦 loop
  water_3 | at=-13.65,0.6,-22.2 fx=💦 loop
  water_4 | at=-16.4,0.6,-22.2 fx=💦 loop
  speed_1004 | at=16.1,1,-5.4 fx=⚡ loop effect=1004
  fx_unlock1 | at=16.1,1,-5.4 fx=🔒 loop
  speed_1006 | at=16.1,1,-15 fx=⚡ loop effect=1006
  fx_sauna | at=16.1,1,-15 fx=♨ loop
  fx_unlock2 | at=16.1,1,-15 fx=🔒 loop
  speed_1007 | at=16.3,1,-29.9 fx=⚡ loop effect=1007
  fx_unlock3 | at=16.3,1,-29.9 fx=🔒 loop
  speed_1008 | at=26.9,1,-13.6 fx=⚡ loop effect=1008
  pink_0 | at=29.77,0.6,-17.8 fx=💗 loop
  pink_1 | at=29.77,0.6,-15.5 fx=💗 loop
  pink_2 | at=29.77,0.6,-13.2 fx=💗 loop
  pink_3 | at=29.77,0.6,-10.9 fx=💗 loop
  pink_4 | at=29.77,0.6,-8.6 fx=💗 loop
  fx_unlock4 | at=26.9,1,-13.6 fx=🔒 loop
  speed_1009 | at=27.1,1,-30.9 fx=⚡ loop effect=1009
  fx_unlock5 | at=27.1,1,-30.9 fx=🔒 loop
  speed_1010 | at=-19.3,1,-33.7 fx=⚡ loop effect=1010
  fx_unlock6 | at=-19.3,1,-33.7 fx=🔒 loop
  speed_1011 | at=17.5,1,-43.9 fx=⚡ loop effect=1011
  fx_unlock7 | at=17.5,1,-43.9 fx=🔒 loop

# Written by tools/layout.py.
Camera
garden
  - | at=9.3,-0.04,-27 floor=140.2,156.8,#b9e193,#b0db88
  - | at=0,-0.02,22 floor=140,6.8,#efe2c0,#e6d6ae
  - | at=-6.4,-0.02,12.5 floor=4.4,12.2,#efe2c0,#e6d6ae
  - | at=-11.34,0,-63.59 pic=🌳 scale=2.72
  - | at=-28.25,0,-16.82 pic=🌷 scale=0.6
  - | at=-16.3,0,-63.27 pic=🌷 scale=0.6
  - | at=35.02,0,10.14 pic=🌲 scale=2.75
  - | at=36.55,0,-35.37 pic=🌲 scale=2.87
  - | at=33.74,0,-69.87 pic=🌻 scale=0.6
  - | at=-18.46,0,-3.79 pic=🌼 scale=0.6
  - | at=-14.26,0,-40.49 pic=🌲 scale=3.17
  - | at=30.04,0,-9.9 pic=🌻 scale=0.6
  - | at=43.28,0,-43.91 pic=🌻 scale=0.6
  - | at=-7.2,0,26.84 pic=🌴 scale=2.93
  - | at=23.38,0,-66.25 pic=🌲 scale=3.32
  - | at=-19.13,0,-34.4 pic=🌳 scale=2.87
  - | at=33.1,0,30.11 pic=🌳 scale=2.95
  - | at=3.35,0,-52.61 pic=🌷 scale=0.6
  - | at=-4.66,0,-70.67 pic=🌲 scale=2.83
  - | at=-12.93,0,-54.73 pic=🌻 scale=0.6
  - | at=-10.85,0,-52.59 pic=🌻 scale=0.6
  - | at=-18.72,0,-69.03 pic=🌴 scale=3.05
  - | at=32.05,0,3.65 pic=🌳 scale=2.67
  - | at=42.92,0,-14.42 pic=🌲 scale=2.73
  - | at=21.57,0,9.39 pic=🌴 scale=3.25
  - | at=37.34,0,-45.05 pic=🌲 scale=2.75
  - | at=40.5,0,-61.02 pic=🌳 scale=3.13
  - | at=38.24,0,-2.31 pic=🌲 scale=2.98
  - | at=42.73,0,-51.5 pic=🌼 scale=0.6
  - | at=-28.77,0,17.45 pic=🌺 scale=0.6
  - | at=38.85,0,-16.7 pic=🌴 scale=2.76
  - | at=-27.13,0,-12.1 pic=🌴 scale=3.29
  - | at=30.74,0,-70.06 pic=🌷 scale=0.6
  - | at=45.26,0,-26.84 pic=🌻 scale=0.6
  - | at=1.48,0,-66.31 pic=🌲 scale=3.24
  - | at=30.93,0,-67.39 pic=🌲 scale=2.76
  - | at=42.91,0,-24.23 pic=🌼 scale=0.6
  - | at=-0.74,0,-57.34 pic=🌲 scale=2.86
  - | at=-9.58,0,27.65 pic=🌼 scale=0.6
  - | at=-29.37,0,-41.72 pic=🌴 scale=2.99
  - | at=8.07,0,-66.47 pic=🌻 scale=0.6
  - | at=41.47,0,-42.37 pic=🌴 scale=3.23
  - | at=16.89,0,28.92 pic=🌴 scale=2.95
  - | at=-18.54,0,10.39 pic=🌻 scale=0.6
  - | at=39.27,0,-66.32 pic=🌲 scale=3.32
  - | at=-27.99,0,-72.29 pic=🌲 scale=3.26
  - | at=43.54,0,5.27 pic=🌲 scale=2.69
  - | at=23.02,0,3.7 pic=🌲 scale=3.27
  - | at=9.79,0,27.2 pic=🌴 scale=2.95
  - | at=-28.77,0,-55.13 pic=🌴 scale=3.15
  - | at=-27.62,0,-20.82 pic=🌲 scale=3.37
  - | at=40,0,7.13 pic=🌼 scale=0.6
  - | at=-24.4,0,-60.5 pic=🌺 scale=0.6
  - | at=32.01,0,-3.06 pic=🌲 scale=3.37
  - | at=-28.35,0,-48.68 pic=🌲 scale=2.76
  - | at=-23.39,0,-46.04 pic=🌴 scale=3.11
  - | at=-17.74,0,14.09 pic=🌳 scale=2.65
  - | at=-16.49,0,-67.91 pic=🌳 scale=2.82
  - | at=-20.73,0,-10.54 pic=🌼 scale=0.6
  - | at=-15.33,0,12.11 pic=🌲 scale=3.17
  - | at=-3.51,0,-56.31 pic=🌲 scale=2.75
  - | at=-26.89,0,-8.17 pic=🌻 scale=0.6
  - | at=33.33,0,-65.67 pic=🌻 scale=0.6
  - | at=39.27,0,-5.41 pic=🌴 scale=3.08
  - | at=34.88,0,0.11 pic=🌷 scale=0.6
  - | at=34.71,0,13.52 pic=🌼 scale=0.6
  - | at=27.52,0,-70.81 pic=🌲 scale=2.72
  - | at=47.04,0,15.51 pic=🌳 scale=2.92
  - | at=2.44,0,27.77 pic=🌲 scale=3.29
  - | at=25.2,0,-40.67 pic=🌺 scale=0.6
  - | at=36.04,0,-40.74 pic=🌴 scale=2.8
  - | at=-23.03,0,-32.16 pic=🌳 scale=3.14
  - | at=43.27,0,-47.82 pic=🌺 scale=0.6
  - | at=29.97,0,-6.75 pic=🌼 scale=0.6
  - | at=-16.78,0,-48.81 pic=🌲 scale=2.69
  - | at=-15.78,0,0.88 pic=🌼 scale=0.6
  - | at=19.57,0,2.73 pic=🌳 scale=3.28
  - | at=-16.36,0,-51.87 pic=🌳 scale=3.36
  - | at=1.93,0,-70.61 pic=🌲 scale=2.74
  - | at=-12.65,0,-49.43 pic=🌴 scale=2.76
  - | at=-21.05,0,-50.87 pic=🌴 scale=2.75
  - | at=-13.17,0,-71.58 pic=🌻 scale=0.6
  - | at=-27.47,0,7.73 pic=🌳 scale=2.93
  - | at=-23.67,0,-57.49 pic=🌴 scale=2.65
  - | at=-10.95,0,-39.54 pic=🌷 scale=0.6
  - | at=0.14,0,-50.15 pic=🌳 scale=3.1
  - | at=-15.49,0,-44.47 pic=🌲 scale=2.85
  - | at=-16.5,0,-38.19 pic=🌴 scale=3.04
  - | at=37.66,0,-53.76 pic=🌴 scale=2.7
  - | at=-14.47,0,-57.74 pic=🌳 scale=2.71
  - | at=-18.13,0,-55.95 pic=🌲 scale=2.84
  - | at=11.6,0,15.05 pic=🌲 scale=2.66
  - | at=28.56,0,-65.94 pic=🌷 scale=0.6
  - | at=44.95,0,-19.93 pic=🌴 scale=2.65
  - | at=-24.76,0,-28.68 pic=🌷 scale=0.6
  - | at=-29.4,0,-69.88 pic=🌺 scale=0.6
  - | at=48.27,0,-13.6 pic=🌼 scale=0.6
  - | at=40.37,0,-7.6 pic=🌺 scale=0.6
  - | at=-22.31,0,29.86 pic=🌷 scale=0.6
  - | at=-15.36,0,-31.81 pic=🌳 scale=2.73
  - | at=13.81,0,27.76 pic=🌳 scale=2.88
  - | at=-29.76,0,-36.29 pic=🌲 scale=3.06
  - | at=11.25,0,4.33 pic=🌷 scale=0.6
  - | at=41.65,0,-63.61 pic=🌴 scale=3.3
  - | at=36.24,0,-61.41 pic=🌲 scale=2.61
  - | at=-7.87,0,-59.61 pic=🌴 scale=2.81
  - | at=41.81,0,27.78 pic=🌳 scale=3.08
  - | at=-15.18,0,-6.6 pic=🌷 scale=0.6
  - | at=-19.44,0,-74.19 pic=🌻 scale=0.6
  - | at=-24.86,0,-10.05 pic=🌷 scale=0.6
  - | at=36.95,0,-20.6 pic=🌷 scale=0.6
  - | at=41.91,0,-5.22 pic=🌲 scale=3.09
  - | at=-22.28,0,15.95 pic=🌲 scale=3.17
  - | at=-24.42,0,0.21 pic=🌺 scale=0.6
  - | at=26.29,0,-65.5 pic=🌺 scale=0.6
  - | at=-8.68,0,-73.62 pic=🌲 scale=3.05
  - | at=31.63,0,-0.54 pic=🌼 scale=0.6
  - | at=12.49,0,-66.93 pic=🌲 scale=2.66
  - | at=-20.68,0,-47.62 pic=🌲 scale=3.02
  - | at=-29.31,0,-32.59 pic=🌲 scale=2.73
  - | at=17.21,0,1.39 pic=🌲 scale=3.2
  - | at=45.59,0,-57.11 pic=🌳 scale=2.87
  - | at=43.11,0,-54.62 pic=🌲 scale=3.35
  - | at=10.37,0,11.58 pic=🌳 scale=2.86
  - | at=-21.04,0,-5.5 pic=🌴 scale=3.32
  - | at=-23.09,0,-35.12 pic=🌴 scale=3.08
  - | at=29.61,0,29.04 pic=🌻 scale=0.6
  - | at=-25.77,0,2.14 pic=🌲 scale=2.9
  - | at=27.92,0,-59.92 pic=🌳 scale=2.8
  - | at=-1.47,0,8.69 pic=🌼 scale=0.6
  - | at=-19.13,0,-31.68 pic=🌴 scale=3.23
  - | at=-24.13,0,-40.36 pic=🌲 scale=3.31
  - | at=-16.42,0,-72.08 pic=🌲 scale=2.8
  - | at=-21.72,0,-22.47 pic=🌳 scale=2.93
  - | at=36.27,0,17.3 pic=🌴 scale=2.66
  - | at=-14.83,0,30.06 pic=🌲 scale=3.03
  - | at=-24.99,0,7.76 pic=🌲 scale=3.04
  - | at=0.74,0,-44.72 pic=🌲 scale=2.71
  - | at=45.45,0,-72.61 pic=🌳 scale=2.86
  - | at=-23.66,0,-20.97 pic=🌲 scale=2.73
  - | at=9.32,0,-1.62 pic=🌻 scale=0.6
  - | at=2.18,0,14.97 pic=🌻 scale=0.6
  - | at=35.04,0,-56.97 pic=🌺 scale=0.6
  - | at=27.83,0,13.09 pic=🌻 scale=0.6
  - | at=27.17,0,2.21 pic=🌼 scale=0.6
  - | at=18.42,0,15.29 pic=🌻 scale=0.6
  - | at=38.73,0,-56.53 pic=🌲 scale=2.87
  - | at=45.23,0,-5.79 pic=🌷 scale=0.6
  - | at=-29.71,0,-19.45 pic=🌻 scale=0.6
  - | at=20.82,0,-68.09 pic=🌴 scale=3.34
  - | at=28.85,0,-40.56 pic=🌼 scale=0.6
  - | at=25.95,0,-45.95 pic=🌲 scale=2.77
  - | at=16.01,0,-62.06 pic=🌳 scale=3.14
  - | at=47.65,0,4.06 pic=🌷 scale=0.6
  - | at=33.56,0,16.64 pic=🌲 scale=2.67
  - | at=34.18,0,-51.19 pic=🌲 scale=3.29
  - | at=-27.95,0,-58.51 pic=🌴 scale=3.02
  - | at=-17.91,0,27.54 pic=🌼 scale=0.6
  - | at=31.04,0,-61.27 pic=🌴 scale=3.28
  - | at=-20.4,0,17.47 pic=🌻 scale=0.6
  - | at=29.59,0,1.3 pic=🌲 scale=3.38
  - | at=43.83,0,-28.95 pic=🌴 scale=2.95
  - | at=22.26,0,7.1 pic=🌺 scale=0.6
  - | at=-23.84,0,-37.86 pic=🌲 scale=2.8
  - | at=7.59,0,-63.74 pic=🌴 scale=2.68
  - | at=-22.45,0,8.05 pic=🌼 scale=0.6
  - | at=-13.46,0,-43.13 pic=🌼 scale=0.6
  - | at=-12.34,0,9.67 pic=🌺 scale=0.6
  - | at=38.02,0,-38.53 pic=🌴 scale=3.33
  - | at=-17.3,0,-29.66 pic=🌲 scale=3.13
  - | at=8.5,0,5.97 pic=🌳 scale=2.71
  - | at=-12.78,0,-33.11 pic=🌲 scale=3.2
  - | at=20.12,0,-74.12 pic=🌲 scale=3.22
  - | at=40.01,0,-19.06 pic=🌲 scale=2.89
  - | at=28.24,0,17.2 pic=🌲 scale=3.09
  - | at=-6.44,0,30.31 pic=🌳 scale=3.37
  - | at=26.05,0,11.52 pic=🌼 scale=0.6
  - | at=-6,0,-43.88 pic=🌷 scale=0.6
  - | at=-26.7,0,-40.78 pic=🌳 scale=2.63
  - | at=40.35,0,-12.42 pic=🌲 scale=2.99
  - | at=32.02,0,-54.12 pic=🌲 scale=3.13
  - | at=37.94,0,11.17 pic=🌳 scale=2.61
  - | at=29.61,0,-72.82 pic=🌲 scale=2.82
  - | at=-25.51,0,-44.05 pic=🌲 scale=2.7
  - | at=-10.83,0,-45.62 pic=🌲 scale=2.65
  - | at=-21.88,0,26.69 pic=🌴 scale=3.35
  - | at=28.13,0,-4.53 pic=🌳 scale=3.25
  - | at=-13.64,0,26.51 pic=🌼 scale=0.6
  - | at=31.59,0,-41.27 pic=🌳 scale=3.09
  - | at=-26.95,0,-29.81 pic=🌳 scale=2.99
  - | at=43.29,0,-10.22 pic=🌴 scale=2.63
  - | at=36.93,0,28.24 pic=🌴 scale=3.05
  - | at=28.68,0,-68.31 pic=🌲 scale=3.11
  - | at=46.56,0,-31.6 pic=🌲 scale=2.8
  - | at=30.16,0,13.19 pic=🌼 scale=0.6
  - | at=-25.68,0,15.88 pic=🌳 scale=2.87
  - | at=12.5,0,-69.73 pic=🌳 scale=3.3
  - | at=34.6,0,6.83 pic=🌻 scale=0.6
  - | at=-22,0,-26.99 pic=🌲 scale=2.79
  - | at=-4.36,0,-45.72 pic=🌼 scale=0.6
  - | at=37.67,0,-27.74 pic=🌲 scale=3.08
  - | at=-8.66,0,-66.74 pic=🌷 scale=0.6
  - | at=15.58,0,6.64 pic=🌼 scale=0.6
  - | at=24.55,0,27.04 pic=🌲 scale=3.07
  - | at=-22.71,0,10.69 pic=🌴 scale=2.75
  - | at=46.19,0,-42.75 pic=🌳 scale=2.64
  - | at=-21.8,0,-0.67 pic=🌳 scale=3.12
  - | at=-25.83,0,-4.01 pic=🌺 scale=0.6
  - | at=46.61,0,28.13 pic=🌷 scale=0.6
  - | at=-3.08,0,-68.29 pic=🌺 scale=0.6
  - | at=25.14,0,5.76 pic=🌻 scale=0.6
  - | at=16.88,0,4.63 pic=🌲 scale=3.1
  - | at=33.51,0,-62.54 pic=🌳 scale=2.67
  - | at=14.99,0,-66.2 pic=🌻 scale=0.6
  - | at=39.89,0,-49.6 pic=🌺 scale=0.6
  - | at=21.13,0,14.54 pic=🌲 scale=3.33
  - | at=26.76,0,-1.36 pic=🌳 scale=2.69
  - | at=42.81,0,13.42 pic=🌳 scale=2.74
  - | at=26.12,0,-6.39 pic=🌳 scale=2.69
  - | at=-18.3,0,-16.87 pic=🌺 scale=0.6
  - | at=42.3,0,10.28 pic=🌺 scale=0.6
  - | at=24.17,0,10.04 pic=🌳 scale=3.05
  - | at=30.46,0,16.45 pic=🌳 scale=2.94
  - | at=47.64,0,-55.37 pic=🌳 scale=2.86
  - | at=27.54,0,5.47 pic=🌲 scale=3.39
  - | at=42.59,0,17.49 pic=🌳 scale=2.98
  - | at=-0.52,0,-67.68 pic=🌲 scale=2.97
  - | at=47.96,0,-25.33 pic=🌲 scale=2.67
  - | at=5.68,0,-65.13 pic=🌲 scale=3.13
  - | at=26.16,0,30.28 pic=🌲 scale=3.22
  - | at=-17.69,0,6.97 pic=🌻 scale=0.6
  - | at=2.2,0,11.74 pic=🌼 scale=0.6
  - | at=-18.22,0,16.58 pic=🌲 scale=2.75
  - | at=-10.24,0,11.24 pic=🌳 scale=3.2
  - | at=35.75,0,-67.4 pic=🌲 scale=2.81
  - | at=16.7,0,-71.65 pic=🌲 scale=3.06
  - | at=45.75,0,11.57 pic=🌴 scale=3.2
  - | at=5.46,0,-73.58 pic=🌲 scale=3.32
  - | at=-17.62,0,2.53 pic=🌷 scale=0.6
  - | at=47.09,0,-18.56 pic=🌳 scale=2.94
  - | at=39.51,0,-9.8 pic=🌺 scale=0.6
  - | at=31.49,0,-51.8 pic=🌲 scale=2.82
  - | at=47.48,0,-66.7 pic=🌴 scale=3
  - | at=34.62,0,4.17 pic=🌴 scale=2.88
  - | at=36.98,0,-18.18 pic=🌻 scale=0.6
  - | at=29.78,0,-47.55 pic=🌳 scale=2.76
  - | at=-29.41,0,-44.07 pic=🌲 scale=2.82
  - | at=39.47,0,1.03 pic=🌷 scale=0.6
  - | at=1.76,0,17.42 pic=🌼 scale=0.6
  - | at=-19.29,0,-40.09 pic=🌳 scale=2.62
  - | at=-25.75,0,-16.46 pic=🌺 scale=0.6
  - | at=40.46,0,-35.34 pic=🌲 scale=3.11
  - | at=-19.86,0,1.15 pic=🌳 scale=3.22
  - | at=-9,0,-44.01 pic=🌻 scale=0.6
  - | at=43.91,0,-33.73 pic=🌴 scale=3.22
  - | at=12.71,0,6.85 pic=🌲 scale=2.63
  - | at=-9.85,0,-57.14 pic=🌺 scale=0.6
  - | at=17.49,0,-69.28 pic=🌳 scale=2.91
  - | at=46.77,0,-40.3 pic=🌲 scale=3.02
  - | at=30.92,0,26.57 pic=🌲 scale=2.72
  - | at=43.96,0,29.54 pic=🌳 scale=2.84
  - | at=32.37,0,10.82 pic=🌴 scale=2.79
  - | at=-18.43,0,-53.08 pic=🌻 scale=0.6
  - | at=-25.65,0,27.58 pic=🌲 scale=3.16
  - | at=3.26,0,-59.39 pic=🌻 scale=0.6
  - | at=-13.93,0,-29.97 pic=🌷 scale=0.6
  - | at=-19.29,0,30.18 pic=🌳 scale=2.66
  - | at=6.09,0,14.8 pic=🌲 scale=2.76
  - | at=13.51,0,11.57 pic=🌲 scale=3.38
  - | at=-20.72,0,-15.71 pic=🌺 scale=0.6
  - | at=45.02,0,-15.88 pic=🌲 scale=3.12
  - | at=36.67,0,-70.64 pic=🌴 scale=2.85
  - | at=-21.65,0,-42.21 pic=🌷 scale=0.6
  - | at=-23.94,0,-49.75 pic=🌲 scale=3.21
  - | at=48.11,0,11.21 pic=🌳 scale=2.92
  - | at=-25.53,0,4.97 pic=🌲 scale=3.26
  - | at=-26.14,0,-32.32 pic=🌺 scale=0.6
  - | at=20.44,0,26.86 pic=🌲 scale=3.38
  - | at=36,0,-5.08 pic=🌴 scale=2.94
  - | at=-5.56,0,-52.9 pic=🌳 scale=2.72
  - | at=30.2,0,-63.99 pic=🌴 scale=3.38
  - | at=40.24,0,-71.35 pic=🌴 scale=2.85
  - | at=21.63,0,1.19 pic=🌼 scale=0.6
  - | at=-4.02,0,30.28 pic=🌺 scale=0.6
  - | at=7.83,0,16.95 pic=🌳 scale=2.87
  - | at=-29.28,0,1.41 pic=🌳 scale=2.65
  - | at=-7.46,0,-49.87 pic=🌲 scale=2.97
  - | at=39.33,0,29.44 pic=🌺 scale=0.6
  - | at=45.91,0,-46.66 pic=🌴 scale=3.38
  - | at=17.62,0,-64.51 pic=🌳 scale=2.66
  - | at=-28.35,0,-3.73 pic=🌴 scale=2.9
  - | at=-12.69,0,17.27 pic=🌷 scale=0.6
  - | at=-3.19,0,16.2 pic=🌲 scale=3.18
  - | at=-21.67,0,-65.44 pic=🌼 scale=0.6
  - | at=48.26,0,-10.75 pic=🌲 scale=3.22
  - | at=-0.29,0,-64.24 pic=🌳 scale=2.61
  - | at=45.62,0,-37.66 pic=🌻 scale=0.6
  - | at=-28.75,0,-23.06 pic=🌳 scale=3.19
  - | at=36.61,0,-49.67 pic=🌲 scale=2.75
  - | at=43.46,0,-7.32 pic=🌼 scale=0.6
  - | at=36.39,0,-63.9 pic=🌲 scale=3.32
  - | at=47.82,0,-64.16 pic=🌲 scale=2.73
  - | at=39.66,0,-30.61 pic=🌳 scale=3.03
  - | at=3.76,0,29.88 pic=🌲 scale=3.33
  - | at=22.84,0,16.35 pic=🌲 scale=2.73
  - | at=-1.3,0,-54.38 pic=🌷 scale=0.6
  - | at=-9.23,0,-54.64 pic=🌴 scale=3.18
  - | at=-22.18,0,5.52 pic=🌴 scale=3.14
  - | at=-1.6,0,-40.93 pic=🌲 scale=2.77
  - | at=-27.85,0,29.05 pic=🌳 scale=2.69
  - | at=47.87,0,7.31 pic=🌲 scale=2.71
  - | at=-5.09,0,-59.74 pic=🌺 scale=0.6
  - | at=-14.2,0,-4.36 pic=🌻 scale=0.6
  - | at=-0.9,0,28.49 pic=🌲 scale=3.21
  - | at=-22.73,0,-67.77 pic=🌲 scale=2.91
  - | at=2.94,0,-56.16 pic=🌺 scale=0.6
  - | at=-26.3,0,-62.81 pic=🌷 scale=0.6
  - | at=-26.18,0,-22.83 pic=🌳 scale=3.24
  - | at=-21.81,0,-72.35 pic=🌷 scale=0.6
  - | at=17.83,0,-66.98 pic=🌻 scale=0.6
  - | at=8.73,0,8.63 pic=🌻 scale=0.6
  - | at=33.21,0,-10.61 pic=🌼 scale=0.6
  - | at=-10.13,0,-70.7 pic=🌷 scale=0.6
  - | at=47.91,0,-29.58 pic=🌺 scale=0.6
  - | at=14.83,0,2.17 pic=🌲 scale=3.26
  - | at=25.03,0,-56.86 pic=🌻 scale=0.6
  - | at=8.24,0,30.36 pic=🌲 scale=3.09
  - | at=-25.09,0,10.11 pic=🌳 scale=3.38
  - | at=-24.05,0,-7.27 pic=🌴 scale=2.82
  - | at=20.53,0,11.59 pic=🌳 scale=3.13
  - | at=38.36,0,-24.22 pic=🌳 scale=3.04
  - | at=-20.18,0,-63.57 pic=🌼 scale=0.6
  - | at=26.95,0,-10.01 pic=🌺 scale=0.6
  - | at=-14.81,0,-46.82 pic=🌳 scale=3.09
  - | at=36.06,0,-11.32 pic=🌻 scale=0.6
  - | at=-5.92,0,-64.55 pic=🌲 scale=3.12
  - | at=32.56,0,-6.44 pic=🌻 scale=0.6
  - | at=27.95,0,-57.46 pic=🌲 scale=2.9
  - | at=37.75,0,15.44 pic=🌳 scale=2.86
  - | at=-6.72,0,-72.25 pic=🌳 scale=2.93
  - | at=-2.65,0,-64.48 pic=🌲 scale=3.4
  - | at=-26.11,0,-65.72 pic=🌲 scale=3.37
  - | at=-19.41,0,-61.33 pic=🌲 scale=2.77
  - | at=8.53,0,1.24 pic=🌲 scale=3.29
  - | at=-3.72,0,-62 pic=🌳 scale=2.96
  - | at=40.05,0,-45.68 pic=🌲 scale=3.18
  - | at=13.14,0,-62 pic=🌺 scale=0.6
  - | at=25.27,0,17.48 pic=🌲 scale=3.12
  - | at=-29.09,0,-65.64 pic=🌳 scale=3.02
  - | at=38.18,0,-73.43 pic=🌴 scale=2.72
  - | at=17.94,0,7.72 pic=🌼 scale=0.6
  - | at=3.6,0,-44.46 pic=🌻 scale=0.6
  - | at=7.86,0,11.43 pic=🌳 scale=3.37
  - | at=20.18,0,17.39 pic=🌲 scale=3
  - | at=45.82,0,-51.87 pic=🌲 scale=2.82
  - | at=-17.73,0,-22.41 pic=🌼 scale=0.6
  - | at=38.32,0,-59.75 pic=🌺 scale=0.6
  - | at=47.74,0,-34.71 pic=🌳 scale=2.69
  - | at=47.63,0,-48.43 pic=🌲 scale=2.89
  - | at=-21.79,0,-39.33 pic=🌴 scale=2.93
  - | at=16.92,0,-1.28 pic=🌼 scale=0.6
  - | at=29.39,0,-53.29 pic=🌲 scale=3.3
  - | at=1.34,0,-61.63 pic=🌼 scale=0.6
  - | at=12.62,0,-73.44 pic=🌲 scale=2.96
  - | at=-10.94,0,-28.95 pic=🌷 scale=0.6
  - | at=43.71,0,-61.33 pic=🌲 scale=2.77
  - | at=10.78,0,1.9 pic=🌲 scale=2.68
  - | at=34.46,0,-72.57 pic=🌼 scale=0.6
  - | at=31.18,0,-43.56 pic=🌻 scale=0.6
  - | at=45.62,0,-62.73 pic=🌲 scale=3.28
  - | at=45.8,0,0.11 pic=🌳 scale=2.72
  - | at=-18.63,0,-66.41 pic=🌳 scale=2.81
  - | at=36.64,0,-8.66 pic=🌺 scale=0.6
  - | at=37.02,0,8.36 pic=🌻 scale=0.6
  - | at=2.57,0,-48.56 pic=🌼 scale=0.6
  - | at=34.61,0,27.59 pic=🌴 scale=3.23
  - | at=26.54,0,-73.89 pic=🌺 scale=0.6
  - | at=6.71,0,26.46 pic=🌺 scale=0.6
  - | at=23.54,0,12.92 pic=🌳 scale=2.93
  - | at=-29.74,0,-27.42 pic=🌼 scale=0.6
  - | at=10.71,0,30.18 pic=🌳 scale=2.94
  - | at=43.73,0,-39.72 pic=🌻 scale=0.6
  - | at=48.35,0,-73.47 pic=🌷 scale=0.6
  - | at=45.79,0,-12.82 pic=🌷 scale=0.6
  - | at=-25.21,0,-52.4 pic=🌻 scale=0.6
  - | at=23.69,0,29.73 pic=🌲 scale=2.69
  - | at=41.99,0,-37.25 pic=🌳 scale=3.32
  - | at=-6.22,0,-67.03 pic=🌲 scale=2.67
  - | at=-19.03,0,-7.58 pic=🌳 scale=2.86
  - | at=15.69,0,17.14 pic=🌷 scale=0.6
  - | at=-24.36,0,-71.17 pic=🌼 scale=0.6
  - | at=-10.25,0,-36.37 pic=🌼 scale=0.6
  - | at=41.19,0,-21.53 pic=🌲 scale=2.79
  - | at=34.96,0,-43.31 pic=🌲 scale=3.25
  - | at=43.37,0,-74.07 pic=🌲 scale=3
  - | at=-27.98,0,10.79 pic=🌷 scale=0.6
  - | at=48.01,0,-52.77 pic=🌲 scale=2.82
  - | at=25.85,0,-67.97 pic=🌼 scale=0.6
  - | at=-9.74,0,16.12 pic=🌷 scale=0.6
  - | at=-22.3,0,-54.24 pic=🌲 scale=2.65
  - | at=22.18,0,-70.51 pic=🌲 scale=2.69
  - | at=42.77,0,-1.49 pic=🌲 scale=2.67
  - | at=23.98,0,-62.43 pic=🌼 scale=0.6
  - | at=-29.23,0,-51.25 pic=🌴 scale=3.33
  - | at=41.05,0,-27.07 pic=🌲 scale=3
  - | at=32.06,0,-57.67 pic=🌲 scale=2.88
  - | at=-27.45,0,13.43 pic=🌲 scale=3.11
  - | at=29.92,0,6.08 pic=🌺 scale=0.6
  - | at=-28.7,0,-6.68 pic=🌻 scale=0.6
  - | at=-22.54,0,-18.76 pic=🌳 scale=3.29
  - | at=-17.77,0,-13.45 pic=🌷 scale=0.6
  - | at=-16.56,0,-60.46 pic=🌴 scale=2.74
  - | at=-25.32,0,-74.08 pic=🌳 scale=3.22
  - | at=-20.6,0,11.89 pic=🌴 scale=3.09
  - | at=-14.21,0,4.33 pic=🌷 scale=0.6
  - | at=23.58,0,-72.65 pic=🌳 scale=3.05
  - | at=29.03,0,-50.44 pic=🌳 scale=2.63
  - | at=-27.77,0,-25.2 pic=🌼 scale=0.6
  - | at=25.84,0,-48.61 pic=🌻 scale=0.6
  - | at=6.79,0,-70.34 pic=🌲 scale=2.87
  - | at=-19.49,0,-58.09 pic=🌲 scale=3.24
  - | at=3.14,0,-68.43 pic=🌴 scale=3.14
  - | at=-3.79,0,-48.8 pic=🌴 scale=2.76
  - | at=-17.08,0,-46.16 pic=🌼 scale=0.6
  - | at=-1.97,0,-72.31 pic=🌴 scale=2.82
  - | at=-1.16,0,-46.16 pic=🌲 scale=2.88
  - | at=47.97,0,-15.99 pic=🌴 scale=3.19
  - | at=19.21,0,-62.57 pic=🌲 scale=2.69
  - | at=-27.05,0,-70.05 pic=🌳 scale=2.99
  - | at=32.37,0,13.95 pic=🌳 scale=2.64
  - | at=25.46,0,-52.21 pic=🌲 scale=2.94
  - | at=-23.97,0,-2.47 pic=🌲 scale=2.84
  - | at=-16.47,0,-41.65 pic=🌳 scale=2.93
  - | at=44.77,0,-22.77 pic=🌳 scale=3.19
  - | at=-14.23,0,-35.23 pic=🌳 scale=3.39
  - | at=25.49,0,-3.36 pic=🌴 scale=2.73
  - | at=-8.3,0,-62.54 pic=🌲 scale=2.8
  - | at=47.12,0,-7.59 pic=🌴 scale=3.22
  - | at=-2.73,0,-43.34 pic=🌲 scale=3.36
  - | at=47.69,0,-69.18 pic=🌲 scale=2.8
  - | at=28.26,0,-45.55 pic=🌼 scale=0.6
  - | at=44.41,0,26.53 pic=🌻 scale=0.6
  - | at=42.41,0,-57.44 pic=🌺 scale=0.6
  - | at=-11.48,0,28.98 pic=🌳 scale=2.77
  - | at=10.61,0,-65.16 pic=🌳 scale=3.04
  - | at=25.69,0,-59.06 pic=🌻 scale=0.6
  - | at=8.22,0,-73.85 pic=🌲 scale=3
  - | at=9.8,0,-68.53 pic=🌲 scale=3.15
  - | at=-23.13,0,-13.78 pic=🌳 scale=3.07
  - | at=16.09,0,12.38 pic=🌺 scale=0.6
  - | at=-19.39,0,-71.48 pic=🌴 scale=2.67
  - | at=42.12,0,-69.93 pic=🌲 scale=2.95
  - | at=-19.63,0,4.43 pic=🌳 scale=2.9
  - | at=-23.51,0,-63.05 pic=🌷 scale=0.6
  - | at=45.15,0,3.08 pic=🌳 scale=2.72
  - | at=47.67,0,-5.06 pic=🌺 scale=0.6
  - | at=43.01,0,0.97 pic=🌲 scale=2.95
  - | at=-10.23,0,-49.1 pic=🌲 scale=3.05
  - | at=12.27,0,-0.05 pic=🌷 scale=0.6
  - | at=37.74,0,-14.68 pic=🌲 scale=2.74
  - | at=4.39,0,-63.13 pic=🌻 scale=0.6
  - | at=-0.71,0,13.85 pic=🌲 scale=3.33
  - | at=20.74,0,-65.24 pic=🌳 scale=3.01
  - | at=29.66,0,9.09 pic=🌲 scale=3.02
  - | at=-0.79,0,10.91 pic=🌳 scale=3.35
  - | at=37.19,0,3.13 pic=🌲 scale=2.65
  - | at=32.15,0,-74.12 pic=🌴 scale=2.98
  - | at=-23.38,0,2.34 pic=🌳 scale=2.65
  - | at=-15.81,0,-1.79 pic=🌺 scale=0.6
  - | at=-0.75,0,17.54 pic=🌳 scale=3.25
  - | at=11.5,0,9.56 pic=🌷 scale=0.6
  - | at=38.57,0,-62.74 pic=🌺 scale=0.6
  - | at=-21.91,0,-29.35 pic=🌳 scale=3.22
  - | at=-27.44,0,-0.16 pic=🌳 scale=3.17
  - | at=31.99,0,8.47 pic=🌲 scale=3.18
  - | at=-29.58,0,-61.94 pic=🌲 scale=2.85
  - | at=-2.39,0,-51.87 pic=🌳 scale=3.32
  - | at=-18.64,0,-44.37 pic=🌲 scale=3.39
  - | at=26.95,0,-54.73 pic=🌲 scale=2.61
  - | at=-12.81,0,-61.39 pic=🌼 scale=0.6
  - | at=3.19,0,8.52 pic=🌺 scale=0.6
  - | at=-7.77,0,-47.21 pic=🌲 scale=3.37
  - | at=-29.79,0,27.17 pic=🌻 scale=0.6
  - | at=45.31,0,-49.38 pic=🌳 scale=3.12
  - | at=-0.96,0,-60.74 pic=🌴 scale=2.71
  - | at=43.53,0,-65.26 pic=🌴 scale=3.23
  - | at=-20.63,0,-36.93 pic=🌲 scale=2.98
  - | at=38.17,0,-32.42 pic=🌲 scale=2.61
  - | at=34.97,0,-47.43 pic=🌴 scale=2.95
  - | at=40.61,0,12.53 pic=🌺 scale=0.6
  - | at=26.74,0,-63.2 pic=🌺 scale=0.6
  - | at=-11.81,0,14.38 pic=🌳 scale=2.8
  - | at=-14.94,0,-11.31 pic=🌺 scale=0.6
  - | at=34.93,0,-2.43 pic=🌻 scale=0.6
  - | at=-6.29,0,-55.62 pic=🌻 scale=0.6
  - | at=-23.92,0,-23.94 pic=🌻 scale=0.6
  - | at=-23.39,0,-5.05 pic=🌲 scale=3.33
  - | at=16.46,0,9.99 pic=🌼 scale=0.6
  - | at=32.02,0,-48.43 pic=🌳 scale=3.29
  - | at=40.25,0,-54.71 pic=🌴 scale=2.6
  - | at=27.55,0,27.08 pic=🌻 scale=0.6
  - | at=44.48,0,7.7 pic=🌲 scale=2.92
  - | at=-16.91,0,-19.74 pic=🌷 scale=0.6
  - | at=-6.57,0,-40.84 pic=🌲 scale=3.36
  - | at=-15.75,0,16.41 pic=🌴 scale=2.86
  - | at=-28.79,0,-9.62 pic=🌷 scale=0.6
  - | at=43.21,0,-17.47 pic=🌴 scale=2.76
  - | at=42.1,0,-32.29 pic=🌷 scale=0.6
  - | at=15.06,0,14.47 pic=🌻 scale=0.6
  - | at=-9.18,0,30.1 pic=🌳 scale=2.81
  - | at=37.62,0,5.57 pic=🌺 scale=0.6
  - | at=-11.69,0,-68.76 pic=🌼 scale=0.6
  - | at=-18.28,0,-0.74 pic=🌳 scale=3.26
  - | at=-15.61,0,27.74 pic=🌺 scale=0.6
  - | at=-19.32,0,-27.76 pic=🌺 scale=0.6
  - | at=19.36,0,5.65 pic=🌲 scale=2.98
  - | at=1.94,0,-73.16 pic=🌳 scale=2.61
  - | at=-24.55,0,12.84 pic=🌷 scale=0.6
  - | at=11.99,0,-2.46 pic=🌷 scale=0.6
  - | at=14.04,0,30.13 pic=🌲 scale=3.26
  - | at=9.95,0,-72.1 pic=🌷 scale=0.6
  - | at=0.84,0,-40.94 pic=🌳 scale=2.85
  - | at=-12.99,0,-66.54 pic=🌳 scale=2.93
  - | at=21.38,0,29.37 pic=🌴 scale=2.67
  - | at=-16.96,0,-9.82 pic=🌻 scale=0.6
  - | at=19.81,0,-1.9 pic=🌷 scale=0.6
  - | at=-28.77,0,4.64 pic=🌳 scale=3.09
  - | at=-29.51,0,14.55 pic=🌴 scale=2.68
  - | at=13.89,0,8.97 pic=🌼 scale=0.6
  - | at=47.63,0,-58.3 pic=🌳 scale=3.21
  - | at=22.67,0,-2.52 pic=🌺 scale=0.6
  - | at=34.59,0,-59.44 pic=🌳 scale=2.69
  - | at=-26.19,0,-37.54 pic=🌲 scale=3.34
  - | at=-4.5,0,-74.08 pic=🌲 scale=2.91
  - | at=-10.85,0,-59.71 pic=🌳 scale=3.23
  - | at=43.47,0,-67.99 pic=🌺 scale=0.6
  - | at=40.82,0,15.58 pic=🌻 scale=0.6
  - | at=41.17,0,5.01 pic=🌴 scale=2.84
  - | at=-15.02,0,-69.93 pic=🌲 scale=3
  - | at=-29.18,0,-13.21 pic=🌳 scale=2.61
  - | at=24.8,0,1.62 pic=🌴 scale=2.8
  - | at=-0.87,0,-70.12 pic=🌲 scale=2.6
  - | at=-9.09,0,-31.37 pic=🌺 scale=0.6
  - | at=-20.06,0,7.9 pic=🌲 scale=2.77
  - | at=-3.34,0,27.24 pic=🌲 scale=2.72
  - | at=35.36,0,-54.1 pic=🌲 scale=2.98
  - | at=45.21,0,-59.55 pic=🌳 scale=3.18
  - | at=-13.9,0,-73.8 pic=🌴 scale=3.22
  - | at=0.97,0,-59.09 pic=🌼 scale=0.6
  - | at=-0.4,0,12.4 pic=⛲ scale=4
  - | at=-12.4,0,12.4 pic=⛲ scale=4
  - | at=-17.2,0,26.2 pic=🚏 scale=1.8
  - | at=14.6,0,26.2 pic=🚏 scale=1.8
centre
  - | at=-3.6,0,0.4 floor=18.8,12,#f7e4c3,#f1d9b2
  - | at=-12.3,0,-4.9 pic=🪴 scale=1.2
  - | at=-12.3,0,5.7 pic=🪴 scale=1.2
  - | at=5.1,0,-4.9 pic=🪴 scale=1.2
  - | at=5.1,0,5.7 pic=🪴 scale=1.2
  - | at=-7.8,0,-9 floor=10.4,6.8,#f9d5dc,#f4c8d1
  - | at=-12.3,0,-11.7 pic=🚪 scale=1.2
  - | at=-12.3,0,-10.7 pic=🚪 scale=1.2
  - | at=-12.3,0,-9.7 pic=🚪 scale=1.2
  - | at=-12.3,0,-8.7 pic=🚪 scale=1.2
  - | at=-12.3,0,-7.7 pic=🚪 scale=1.2
  - | at=-12.3,0,-6.7 pic=🚪 scale=1.2
  - | at=-3.3,0,-11.7 pic=🚪 scale=1.2
  - | at=-3.3,0,-10.7 pic=🚪 scale=1.2
  - | at=-3.3,0,-9.7 pic=🚪 scale=1.2
  - | at=-3.3,0,-8.7 pic=🚪 scale=1.2
  - | at=-3.3,0,-7.7 pic=🚪 scale=1.2
  - | at=-3.3,0,-6.7 pic=🚪 scale=1.2
  - | at=1.6,0,-9 floor=8.4,6.8,#f9d5dc,#f4c8d1
  - | at=-1.9,0,-11.7 pic=🚪 scale=1.2
  - | at=-1.9,0,-10.7 pic=🚪 scale=1.2
  - | at=-1.9,0,-9.7 pic=🚪 scale=1.2
  - | at=-1.9,0,-8.7 pic=🚪 scale=1.2
  - | at=-1.9,0,-7.7 pic=🚪 scale=1.2
  - | at=-1.9,0,-6.7 pic=🚪 scale=1.2
  - | at=5.1,0,-11.7 pic=🚪 scale=1.2
  - | at=5.1,0,-10.7 pic=🚪 scale=1.2
  - | at=5.1,0,-9.7 pic=🚪 scale=1.2
  - | at=5.1,0,-8.7 pic=🚪 scale=1.2
  - | at=5.1,0,-7.7 pic=🚪 scale=1.2
  - | at=5.1,0,-6.7 pic=🚪 scale=1.2
  - | at=-4.2,0,-19.9 floor=23.2,15,#e8ecf2,#dce3ec
  - | at=-15.1,0,-26.7 pic=🪴 scale=1.2
  - | at=-15.1,0,-13.1 pic=🪴 scale=1.2
  - | at=6.7,0,-26.7 pic=🪴 scale=1.2
  - | at=6.7,0,-13.1 pic=🪴 scale=1.2
  - | at=-10.55,0,6.4 wall=4.9,0.5,#f3e2c7
  - | at=0.55,0,6.4 wall=10.5,0.5,#f3e2c7
  - | at=-10.25,0,-5.6 wall=5.5,0.5,#f3e2c7
  - | at=-3.15,0,-5.6 wall=5.1,0.5,#f3e2c7
  - | at=3.5,0,-5.6 wall=4.6,0.5,#f3e2c7
  - | at=5.8,0,0.4 turn=90 wall=12,1.4,#fbf0dc
  - | at=-13,0,0.4 turn=90 wall=12,0.5,#f3e2c7
  - | at=-9.9,0,-12.4 wall=6.2,0.5,#f3e2c7
  - | at=-3.8,0,-12.4 wall=2.4,0.5,#f3e2c7
  - | at=-2.6,0,-9 turn=90 wall=6.8,0.5,#f3e2c7
  - | at=-13,0,-9 turn=90 wall=6.8,0.5,#f3e2c7
  - | at=-0.95,0,-12.4 wall=3.3,0.5,#f3e2c7
  - | at=4.15,0,-12.4 wall=3.3,0.5,#f3e2c7
  - | at=5.8,0,-9 turn=90 wall=6.8,1.4,#fbf0dc
  - | at=-14.4,0,-12.4 wall=2.8,0.5,#f3e2c7
  - | at=6.6,0,-12.4 wall=1.6,0.5,#f3e2c7
  - | at=-4.2,0,-27.4 wall=23.2,0.5,#f3e2c7
  - | at=7.4,0,-24.65 turn=90 wall=5.5,0.5,#f3e2c7
  - | at=7.4,0,-16.25 turn=90 wall=7.7,0.5,#f3e2c7
  - | at=-15.8,0,-19.9 turn=90 wall=15,0.5,#f3e2c7
  - | at=-6,0,-17.35 water=11.2,5.9
  click_1001 | at=-7.8,0,-9 box=10.4,0.4,6.8 click=1001
    centerPoint | at=0,0.5,0
  click_1002 | at=-6,0,-17.35 box=11.2,0.4,5.9 click=1002
    centerPoint | at=0,0.5,0
  - | at=4.21,0,0.94 turn=90 wall=0.66,0.6,#c88a50
  - | at=4.34,0.6,0.94 pic=🛎 scale=0.35
  casher_0 | at=4.9,0,0.91 pic=scene/cashier scale=1
  - | at=4.21,0,0.21 turn=90 wall=0.66,0.6,#c88a50
  - | at=4.34,0.6,0.21 pic=🛎 scale=0.35
  casher_1 | at=4.86,0,0.2 pic=scene/cashier scale=1
  - | at=4.21,0,-0.54 turn=90 wall=0.66,0.6,#c88a50
  - | at=4.33,0.6,-0.54 pic=🛎 scale=0.35
  casher_2 | at=4.88,0,-0.53 pic=scene/cashier scale=1
  - | at=4.21,0,-1.29 turn=90 wall=0.66,0.6,#c88a50
  - | at=4.33,0.6,-1.29 pic=🛎 scale=0.35
  casher_3 | at=4.87,0,-1.26 pic=scene/cashier scale=1
  - | at=4.18,0,-1.98 turn=90 wall=0.66,0.6,#c88a50
  - | at=4.3,0.6,-1.98 pic=🛎 scale=0.35
  casher_4 | at=4.84,0,-2.01 pic=scene/cashier scale=1
  - | at=4.15,0,-2.68 turn=90 wall=0.66,0.6,#c88a50
  - | at=4.28,0.6,-2.68 pic=🛎 scale=0.35
  casher_5 | at=4.85,0,-2.73 pic=scene/cashier scale=1
  - | at=4.15,0,-3.44 turn=90 wall=0.66,0.6,#c88a50
  - | at=4.28,0.6,-3.44 pic=🛎 scale=0.35
  casher_6 | at=4.88,0,-3.43 pic=scene/cashier scale=1
  - | at=4.15,0,-4.2 turn=90 wall=0.66,0.6,#c88a50
  - | at=4.28,0.6,-4.2 pic=🛎 scale=0.35
  casher_7 | at=4.88,0,-4.18 pic=scene/cashier scale=1
  click_1080 | at=3.34,0,-1.63 box=4.2,0.4,5.94 click=1080
    centerPoint | at=0,0.5,0
  - | at=2.95,0,-23.47 wall=0.8,1.5,#d8544c
  - | at=2.95,0.7,-23.37 pic=🥤 scale=0.6
  s01_qian | at=2.95,1.7,-23.47 pic=🪙 scale=0.7
  click_1079 | at=2.95,0,-23.47 box=1.2,0.4,1.2 click=1079
    centerPoint | at=0,0.5,0
s05_dt01
  - | at=9.2,0,-15.6 floor=3.6,23.6,#f3ead8,#eadfc8
  - | at=9.2,0,-3.8 wall=3.6,0.5,#f3e2c7
  - | at=11,0,-26.77 turn=90 wall=1.25,0.5,#f3e2c7
  - | at=11,0,-21.12 turn=90 wall=6.45,0.5,#f3e2c7
  - | at=11,0,-12.1 turn=90 wall=8,0.5,#f3e2c7
  - | at=11,0,-5.05 turn=90 wall=2.5,0.5,#f3e2c7
  - | at=7.4,0,-8.1 turn=90 wall=8.6,0.5,#f3e2c7
s05_dt02
  - | at=8.3,0,-33.2 floor=5.4,11.6,#f3ead8,#eadfc8
  - | at=11,0,-33.2 turn=90 wall=11.6,0.5,#f3e2c7
  - | at=5.6,0,-36.45 turn=90 wall=5.1,0.5,#f3e2c7
  - | at=5.6,0,-29.75 turn=90 wall=4.7,0.5,#f3e2c7
s05_dt03
  - | at=8.3,0,-44.25 floor=5.4,10.5,#f3ead8,#eadfc8
  - | at=17.8,0,-25.4 floor=13.6,4,#f3ead8,#eadfc8
  - | at=11,0,-47.2 turn=90 wall=4.6,0.5,#f3e2c7
  - | at=11,0,-41.05 turn=90 wall=4.1,0.5,#f3e2c7
  - | at=5.6,0,-44.25 turn=90 wall=10.5,0.5,#f3e2c7
  - | at=16.95,0,-23.4 wall=11.9,0.5,#f3e2c7
  - | at=14.7,0,-27.4 wall=7.4,0.5,#f3e2c7
  - | at=22.4,0,-27.4 wall=4.4,0.5,#f3e2c7
s05_dt04
  - | at=8.3,0,-54.95 floor=5.4,10.9,#f3ead8,#eadfc8
  - | at=8.3,0,-60.4 wall=5.4,1.4,#fbf0dc
  - | at=11,0,-57.95 turn=90 wall=4.9,0.5,#f3e2c7
  - | at=11,0,-51.6 turn=90 wall=4.2,0.5,#f3e2c7
  - | at=5.6,0,-54.95 turn=90 wall=10.9,0.5,#f3e2c7
s05_dt05
  - | at=29.5,0,-25.4 floor=9.8,4,#f3ead8,#eadfc8
  - | at=29.55,0,-23.4 wall=9.7,0.5,#f3e2c7
  - | at=28.15,0,-27.4 wall=7.1,0.5,#f3e2c7
  - | at=33.95,0,-27.4 wall=0.9,0.5,#f3e2c7
  - | at=34.4,0,-25.4 turn=90 wall=4,1.4,#fbf0dc
s05_fj01
  - | at=-8.6,0,-25 floor=14.4,4.8,#cfe8f6,#bfdff2
  click_1003 | at=-8.6,0,-25 box=14.4,0.4,4.8 click=1003
    centerPoint | at=0,0.5,0
  linyu_0 | at=-5.47,0,-25.57
    - | at=0,1.1,-0.91 pic=🚿 scale=1
  linyu_1 | at=-7.68,0,-25.57
    - | at=0,1.1,-0.91 pic=🚿 scale=1
  linyu_2 | at=-9.89,0,-25.58
    - | at=0,1.1,-0.91 pic=🚿 scale=1
  linyu_3 | at=-12.1,0,-25.58
    - | at=0,1.1,-0.91 pic=🚿 scale=1
  linyu_4 | at=-14.31,0,-25.58
    - | at=0,1.1,-0.91 pic=🚿 scale=1
  linyuzs_0 | at=-14.8,0,-26.4
  linyuzs_1 | at=-2.4,0,-26.4
  linyuzs_2 | at=-14.8,0,-23.6
  linyuzs_3 | at=-2.4,0,-23.6
s05_fj02
  - | at=17,0,-8 floor=12,8.4,#e4dcf5,#d8cdef
  - | at=17,0,-3.8 wall=12,0.5,#f3e2c7
  - | at=17,0,-12.2 wall=12,0.5,#f3e2c7
  - | at=23,0,-8 turn=90 wall=8.4,1.4,#fbf0dc
  click_1004 | at=17,0,-8 box=12,0.4,8.4 click=1004
    centerPoint | at=0,0.5,0
  wall01
    - | at=11,0,-7.2 turn=90 wall=1.8,0.9,#e0a060
    - | at=11,0,-7.2 pic=🚧 scale=0.9
  massage_0 | at=17.35,0,-9.47
    - | at=0,0,0 pic=🛏 scale=1.2
    - | at=-1.02,0,-0.06 pic=scene/masseur scale=1 clips=massage:2,idle:1 clip=idle
  massage_1 | at=20.74,0,-9.53
    - | at=0,0,0 pic=🛏 scale=1.2
    - | at=-1.02,0,0 pic=scene/masseur scale=1 clips=massage:2,idle:1 clip=idle
  massage_2 | at=13.98,0,-5.84
    - | at=0,0,0 pic=🛏 scale=1.2
    - | at=-1.03,0,-0.02 pic=scene/masseur scale=1 clips=massage:2,idle:1 clip=idle
  massage_3 | at=17.36,0,-5.91
    - | at=0,0,0 pic=🛏 scale=1.2
    - | at=-1.13,0,-0.01 pic=scene/masseur scale=1 clips=massage:2,idle:1 clip=idle
  massage_4 | at=20.71,0,-5.88
    - | at=0,0,0 pic=🛏 scale=1.2
    - | at=-1.07,0,-0.03 pic=scene/masseur scale=1 clips=massage:2,idle:1 clip=idle
  tuibeizs_0 | at=12,0,-11.2
  tuibeizs_1 | at=22,0,-11.2
  tuibeizs_2 | at=12,0,-4.8
  tuibeizs_3 | at=22,0,-4.8
s05_fj03
  - | at=16.8,0,-17.8 floor=11.6,11.2,#f6d2ac,#efc396
  - | at=22.6,0,-17.8 turn=90 wall=11.2,0.5,#f3e2c7
  click_1006 | at=16.8,0,-17.8 box=11.6,0.4,11.2 click=1006
    centerPoint | at=0,0.5,0
  wall01
    - | at=11,0,-17 turn=90 wall=1.8,0.9,#e0a060
    - | at=11,0,-17 pic=🚧 scale=0.9
  s01_sangna | at=16.8,0,-17.8 pic=🔥 scale=1
  s01_table03_0 | at=14,0,-21
    - | at=0,0,-0.2 pic=🪵 scale=0.9
  s01_table03_1 | at=17,0,-21
    - | at=0,0,-0.2 pic=🪵 scale=0.9
  s01_table03_2 | at=20,0,-21
    - | at=0,0,-0.2 pic=🪵 scale=0.9
  s01_table03_3 | at=15.5,0,-14.4
    - | at=0,0,0.2 pic=🪵 scale=0.9
  s01_table03_4 | at=18.5,0,-14.4
    - | at=0,0,0.2 pic=🪵 scale=0.9
  sangnazs_0 | at=12,0,-22.4
  sangnazs_1 | at=21.6,0,-22.4
  sangnazs_2 | at=12,0,-13.2
  sangnazs_3 | at=21.6,0,-13.2
s05_fj04
  - | at=-0.7,0,-33.2 floor=12.6,11.6,#dcedc4,#cfe5b1
  - | at=-0.7,0,-39 wall=12.6,1.4,#fbf0dc
  - | at=-7,0,-33.2 turn=90 wall=11.6,0.5,#f3e2c7
  click_1007 | at=-0.7,0,-33.2 box=12.6,0.4,11.6 click=1007
    centerPoint | at=0,0.5,0
  wall01
    - | at=5.6,0,-33 turn=90 wall=1.8,0.9,#e0a060
    - | at=5.6,0,-33 pic=🚧 scale=0.9
  cook_0 | at=2.6,0,-36.4
    - | at=0,0.4,-0.72 pic=🍲 scale=0.7
    - | at=0,0,-1.3 pic=scene/cook scale=1
  cook_1 | at=-0.8,0,-36.4
    - | at=0,0.4,-0.72 pic=🍲 scale=0.7
    - | at=0,0,-1.3 pic=scene/cook scale=1
  cook_2 | at=-4.2,0,-36.4
    - | at=0,0.4,-0.72 pic=🍲 scale=0.7
    - | at=0,0,-1.3 pic=scene/cook scale=1
  cook_3 | at=0.9,0,-30
    - | at=0,0.4,0.72 pic=🍲 scale=0.7
    - | at=0,0,1.3 pic=scene/cook scale=1
  cook_4 | at=-2.5,0,-30
    - | at=0,0.4,0.72 pic=🍲 scale=0.7
    - | at=0,0,1.3 pic=scene/cook scale=1
  cantingzs_0 | at=-6,0,-38
  cantingzs_1 | at=4.6,0,-38
  cantingzs_2 | at=-6,0,-28.4
  cantingzs_3 | at=4.6,0,-28.4
s05_fj05
  - | at=17.25,0,-44.25 floor=12.5,10.5,#f8d3e0,#f2c3d4
  - | at=17.25,0,-39 wall=12.5,0.5,#f3e2c7
  - | at=17.25,0,-49.5 wall=12.5,0.5,#f3e2c7
  - | at=23.5,0,-44.25 turn=90 wall=10.5,1.4,#fbf0dc
  - | at=15.75,0,-47.65 turn=90 wall=2.4,0.5,#f3e2c7
  - | at=19.25,0,-47.65 turn=90 wall=2.4,0.5,#f3e2c7
  - | at=17.55,0,-40.55 turn=90 wall=2.4,0.5,#f3e2c7
  click_1008 | at=17.25,0,-44.25 box=12.5,0.4,10.5 click=1008
    centerPoint | at=0,0.5,0
  wall01
    - | at=11,0,-44 turn=90 wall=1.8,0.9,#e0a060
    - | at=11,0,-44 pic=🚧 scale=0.9
  fj05_bed_0 | at=14,0,-47
    - | at=0,0,0 pic=🛏 scale=1.2
    - | at=0,0,-1.04 pic=🕯 scale=0.6
  fj05_bed_1 | at=17.5,0,-47
    - | at=0,0,0 pic=🛏 scale=1.2
    - | at=0,0,-1.04 pic=🕯 scale=0.6
  fj05_bed_2 | at=21,0,-47
    - | at=0,0,0 pic=🛏 scale=1.2
    - | at=0,0,-1.04 pic=🕯 scale=0.6
  fj05_bed_3 | at=15.8,0,-41.2
    - | at=0,0,0 pic=🛏 scale=1.2
    - | at=0,0,1.04 pic=🕯 scale=0.6
  fj05_bed_4 | at=19.3,0,-41.2
    - | at=0,0,0 pic=🛏 scale=1.2
    - | at=0,0,1.04 pic=🕯 scale=0.6
  anmozs_0
    0 | at=13.2,0,-46.4
    1 | at=16.7,0,-46.4
    2 | at=20.2,0,-46.4
    3 | at=15,0,-40.6
    4 | at=18.5,0,-40.6
  anmozs_1
    0 | at=14.8,0,-46.4
    1 | at=18.3,0,-46.4
    2 | at=21.8,0,-46.4
    3 | at=16.6,0,-40.6
    4 | at=20.1,0,-40.6
  anmozs_2
    0 | at=13.2,0,-47.6
    1 | at=16.7,0,-47.6
    2 | at=20.2,0,-47.6
    3 | at=15,0,-41.8
    4 | at=18.5,0,-41.8
  anmozs_3
    0 | at=14.8,0,-47.6
    1 | at=18.3,0,-47.6
    2 | at=21.8,0,-47.6
    3 | at=16.6,0,-41.8
    4 | at=20.1,0,-41.8
s05_fj06
  - | at=28.5,0,-17.8 floor=11.8,11.2,#cfd8f2,#c0cbec
  - | at=28.7,0,-12.2 wall=11.4,0.5,#f3e2c7
  - | at=34.4,0,-17.8 turn=90 wall=11.2,1.4,#fbf0dc
  click_1009 | at=28.5,0,-17.8 box=11.8,0.4,11.2 click=1009
    centerPoint | at=0,0.5,0
  wall01
    - | at=23.8,0,-23.4 wall=1.8,0.9,#e0a060
    - | at=23.8,0,-23.4 pic=🚧 scale=0.9
  s02_jieji_0 | at=24.4,0,-14.8
    - | at=0,0,0.91 pic=🎰 scale=1.4
  s02_jieji_1 | at=26.2,0,-14.8
    - | at=0,0,0.91 pic=🎰 scale=1.4
  s02_jieji_2 | at=28,0,-14.8
    - | at=0,0,0.91 pic=🎰 scale=1.4
  s02_jieji_3 | at=29.8,0,-14.8
    - | at=0,0,0.91 pic=🎰 scale=1.4
  s02_jieji_4 | at=31.6,0,-14.8
    - | at=0,0,0.91 pic=🎰 scale=1.4
  jiejizs_0 | at=23.6,0,-22.4
  jiejizs_1 | at=33.4,0,-22.4
  jiejizs_2 | at=23.6,0,-13.2
  jiejizs_3 | at=33.4,0,-13.2
s05_fj07
  - | at=17.25,0,-54.95 floor=12.5,10.9,#f5dcc0,#eccdaa
  - | at=17.25,0,-60.4 wall=12.5,1.4,#fbf0dc
  - | at=23.5,0,-54.95 turn=90 wall=10.9,1.4,#fbf0dc
  click_1010 | at=17.25,0,-54.95 box=12.5,0.4,10.9 click=1010
    centerPoint | at=0,0.5,0
  wall01
    - | at=11,0,-54.6 turn=90 wall=1.8,0.9,#e0a060
    - | at=11,0,-54.6 pic=🚧 scale=0.9
  - | at=17.25,0.01,-54.95 floor=4.4,2.4,#c9524e
  npc_dance_01 | at=16.05,0,-54.95 pic=💃 scale=1.5
  npc_dance_02 | at=17.25,0,-54.95 pic=🕺 scale=1.5
  npc_dance_03 | at=18.45,0,-54.95 pic=💃 scale=1.5
  s03_wutaitable_0 | at=14,0,-58.59
    - | at=0,0.3,0.78 pic=🍽 scale=0.7
  s03_wutaitable_1 | at=17.5,0,-58.59
    - | at=0,0.3,0.78 pic=🍽 scale=0.7
  s03_wutaitable_2 | at=21,0,-58.59
    - | at=0,0.3,0.78 pic=🍽 scale=0.7
  s03_wutaitable_3 | at=15.8,0,-51.2
    - | at=0,0.3,-0.78 pic=🍽 scale=0.7
  s03_wutaitable_4 | at=19.3,0,-51.2
    - | at=0,0.3,-0.78 pic=🍽 scale=0.7
  wutaizs_0 | at=12,0,-59.4
  wutaizs_1 | at=22.5,0,-59.4
  wutaizs_2 | at=12,0,-50.5
  wutaizs_3 | at=22.5,0,-50.5
s05_fj08
  - | at=17.8,0,-33.2 floor=13.6,11.6,#e9d3bd,#dfc4a8
  - | at=24.05,0,-39 wall=1.1,1.4,#fbf0dc
  - | at=24.6,0,-33.2 turn=90 wall=11.6,0.5,#f3e2c7
  click_1011 | at=17.8,0,-33.2 box=13.6,0.4,11.6 click=1011
    centerPoint | at=0,0.5,0
  wall01
    - | at=19.3,0,-27.4 wall=1.8,0.9,#e0a060
    - | at=19.3,0,-27.4 pic=🚧 scale=0.9
  npc_bartender_0 | at=13,0,-35.6
    - | at=0,0.5,-0.72 pic=🍸 scale=0.5
    - | at=0,0,-1.3 pic=scene/barkeeper scale=1
  npc_bartender_1 | at=15.4,0,-35.6
    - | at=0,0.5,-0.72 pic=🍸 scale=0.5
    - | at=0,0,-1.3 pic=scene/barkeeper scale=1
  npc_bartender_2 | at=17.8,0,-35.6
    - | at=0,0.5,-0.72 pic=🍸 scale=0.5
    - | at=0,0,-1.3 pic=scene/barkeeper scale=1
  npc_bartender_3 | at=20.2,0,-35.6
    - | at=0,0.5,-0.72 pic=🍸 scale=0.5
    - | at=0,0,-1.3 pic=scene/barkeeper scale=1
  npc_bartender_4 | at=22.6,0,-35.6
    - | at=0,0.5,-0.72 pic=🍸 scale=0.5
    - | at=0,0,-1.3 pic=scene/barkeeper scale=1
  jiubazs_0 | at=12,0,-38
  jiubazs_1 | at=23.6,0,-38
  jiubazs_2 | at=12,0,-28.4
  jiubazs_3 | at=23.6,0,-28.4
s05_fj09
  - | at=29.5,0,-33.2 floor=9.8,11.6,#c9cfe0,#bac2d6
  - | at=29.5,0,-39 wall=9.8,1.4,#fbf0dc
  - | at=34.4,0,-33.2 turn=90 wall=11.6,1.4,#fbf0dc
  - | at=31.17,0,-30.27 wall=2.4,0.5,#f3e2c7
  - | at=31.17,0,-32.42 wall=2.4,0.5,#f3e2c7
  - | at=31.17,0,-34.58 wall=2.4,0.5,#f3e2c7
  - | at=31.17,0,-36.73 wall=2.4,0.5,#f3e2c7
  click_1012 | at=29.5,0,-33.2 box=9.8,0.4,11.6 click=1012
    centerPoint | at=0,0.5,0
  wall01
    - | at=32.6,0,-27.4 wall=1.8,0.9,#e0a060
    - | at=32.6,0,-27.4 pic=🚧 scale=0.9
  film_0 | at=31.82,0,-29.2
    - | at=0,0,0 pic=🛋 scale=1.2
    - | at=-1.17,0.2,0 pic=📺 scale=1.2
  film_1 | at=31.82,0,-31.35
    - | at=0,0,0 pic=🛋 scale=1.2
    - | at=-1.17,0.2,0 pic=📺 scale=1.2
  film_2 | at=31.82,0,-33.5
    - | at=0,0,0 pic=🛋 scale=1.2
    - | at=-1.17,0.2,0 pic=📺 scale=1.2
  film_3 | at=31.82,0,-35.65
    - | at=0,0,0 pic=🛋 scale=1.2
    - | at=-1.17,0.2,0 pic=📺 scale=1.2
  film_4 | at=31.82,0,-37.8
    - | at=0,0,0 pic=🛋 scale=1.2
    - | at=-1.17,0.2,0 pic=📺 scale=1.2
  sirenzs_0
    0 | at=31.02,0,-28.6
    1 | at=31.02,0,-30.75
    2 | at=31.02,0,-32.9
    3 | at=31.02,0,-35.05
    4 | at=31.02,0,-37.2
  sirenzs_1
    0 | at=32.62,0,-28.6
    1 | at=32.62,0,-30.75
    2 | at=32.62,0,-32.9
    3 | at=32.62,0,-35.05
    4 | at=32.62,0,-37.2
  sirenzs_2
    0 | at=31.02,0,-29.8
    1 | at=31.02,0,-31.95
    2 | at=31.02,0,-34.1
    3 | at=31.02,0,-36.25
    4 | at=31.02,0,-38.4
  sirenzs_3
    0 | at=32.62,0,-29.8
    1 | at=32.62,0,-31.95
    2 | at=32.62,0,-34.1
    3 | at=32.62,0,-36.25
    4 | at=32.62,0,-38.4
jishupai_01
  bit_0 | at=-7.9,2.2,6.4
    {0..9} | pic=scene/digit_{} scale=0.7
  bit_1 | at=-7.2,2.2,6.4
    {0..9} | pic=scene/digit_{} scale=0.7
  bit_2 | at=-6.5,2.2,6.4
    {0..9} | pic=scene/digit_{} scale=0.7
effect
  speed_1001 | at=-5.94,1,-11.02 fx=⚡ loop effect=1001
  speed_1002 | at=-6,1,-17.35 fx=⚡ loop effect=1002
  speed_1080 | at=3.2,1,-1.98 fx=⚡ loop effect=1080
  speed_1003 | at=-8.6,1,-25 fx=⚡ loop effect=1003
  water_0 | at=-5.47,0.6,-25.57 fx=💦 loop
  water_1 | at=-7.68,0.6,-25.57 fx=💦 loop
  water_2 | at=-9.89,0.6,-25.58 fx=💦 loop
  water_3 | at=-12.1,0.6,-25.58 fx=💦 loop
  water_4 | at=-14.31,0.6,-25.58 fx=💦 loop
  speed_1004 | at=17,1,-8 fx=⚡ loop effect=1004
  fx_unlock1 | at=17,1,-8 fx=🔒 loop
  speed_1006 | at=16.8,1,-17.8 fx=⚡ loop effect=1006
  fx_sauna | at=16.8,1,-17.8 fx=♨ loop
  fx_unlock2 | at=16.8,1,-17.8 fx=🔒 loop
  speed_1007 | at=-0.7,1,-33.2 fx=⚡ loop effect=1007
  fx_unlock3 | at=-0.7,1,-33.2 fx=🔒 loop
  speed_1008 | at=17.25,1,-44.25 fx=⚡ loop effect=1008
  pink_0 | at=14,0.6,-47 fx=💗 loop
  pink_1 | at=17.5,0.6,-47 fx=💗 loop
  pink_2 | at=21,0.6,-47 fx=💗 loop
  pink_3 | at=15.8,0.6,-41.2 fx=💗 loop
  pink_4 | at=19.3,0.6,-41.2 fx=💗 loop
  fx_unlock4 | at=17.25,1,-44.25 fx=🔒 loop
  speed_1009 | at=28.5,1,-17.8 fx=⚡ loop effect=1009
  fx_unlock5 | at=28.5,1,-17.8 fx=🔒 loop
  speed_1010 | at=17.25,1,-54.95 fx=⚡ loop effect=1010
  fx_unlock6 | at=17.25,1,-54.95 fx=🔒 loop
  speed_1011 | at=17.8,1,-33.2 fx=⚡ loop effect=1011
  fx_unlock7 | at=17.8,1,-33.2 fx=🔒 loop
  speed_1012 | at=29.5,1,-33.2 fx=⚡ loop effect=1012
  kandianying_0 | at=31.82,0.6,-29.2 fx=🍿 loop
  kandianying_1 | at=31.82,0.6,-31.35 fx=🍿 loop
  kandianying_2 | at=31.82,0.6,-33.5 fx=🍿 loop
  kandianying_3 | at=31.82,0.6,-35.65 fx=🍿 loop
  kandianying_4 | at=31.82,0.6,-37.8 fx=🍿 loop
  fx_unlock8 | at=29.5,1,-33.2 fx=🔒 loop

# Written by tools/layout.py.
Camera
garden
  - | at=9.3,-0.04,-27 floor=140.2,156.8,#b9e193,#b0db88
  - | at=0,-0.02,22 floor=140,6.8,#efe2c0,#e6d6ae
  - | at=-6.4,-0.02,12.5 floor=4.4,12.2,#efe2c0,#e6d6ae
  - | at=18.91,0,3.34 pic=🌴 scale=3.35
  - | at=-27.53,0,-25.6 pic=🌳 scale=3.12
  - | at=-20.95,0,-25.24 pic=🌷 scale=0.6
  - | at=15.08,0,-73.03 pic=🌻 scale=0.6
  - | at=-15.56,0,16.51 pic=🌳 scale=3.21
  - | at=-18.95,0,-9.69 pic=🌷 scale=0.6
  - | at=46.24,0,-73.84 pic=🌳 scale=3.37
  - | at=38.42,0,-44.08 pic=🌳 scale=3.03
  - | at=-15.59,0,27.1 pic=🌺 scale=0.6
  - | at=-18.41,0,-67.57 pic=🌳 scale=3.08
  - | at=16.81,0,-0.24 pic=🌻 scale=0.6
  - | at=7.83,0,-0.55 pic=🌷 scale=0.6
  - | at=44.43,0,-36.92 pic=🌲 scale=3.04
  - | at=-26.15,0,-55.44 pic=🌳 scale=2.76
  - | at=-21.35,0,4.03 pic=🌳 scale=3.29
  - | at=4.06,0,28.13 pic=🌻 scale=0.6
  - | at=41.99,0,-38.77 pic=🌲 scale=3.04
  - | at=20.12,0,9.61 pic=🌴 scale=2.77
  - | at=44.47,0,-8.33 pic=🌲 scale=2.69
  - | at=-0.63,0,-68.24 pic=🌴 scale=2.71
  - | at=36.85,0,27.89 pic=🌲 scale=2.99
  - | at=-18.34,0,-34.89 pic=🌲 scale=3.37
  - | at=38.06,0,-55.52 pic=🌴 scale=3.01
  - | at=38.03,0,-36.53 pic=🌴 scale=3.22
  - | at=22.13,0,5.21 pic=🌲 scale=3.16
  - | at=35.52,0,-46.64 pic=🌲 scale=3.17
  - | at=6.4,0,11.19 pic=🌲 scale=3.24
  - | at=38,0,-27.26 pic=🌳 scale=2.87
  - | at=43.5,0,-24.39 pic=🌲 scale=3.18
  - | at=30.78,0,-7.66 pic=🌳 scale=2.62
  - | at=29.55,0,-55.48 pic=🌳 scale=3.39
  - | at=45.9,0,-23.82 pic=🌲 scale=2.93
  - | at=-20.8,0,12.73 pic=🌴 scale=2.63
  - | at=-6.23,0,-43.45 pic=🌲 scale=3.36
  - | at=45.14,0,11.38 pic=🌴 scale=3.25
  - | at=-29.73,0,-63.09 pic=🌳 scale=3.09
  - | at=37.06,0,-57.73 pic=🌲 scale=3.19
  - | at=34.86,0,-73.02 pic=🌲 scale=2.82
  - | at=31.35,0,-48.65 pic=🌼 scale=0.6
  - | at=26.62,0,-44.46 pic=🌴 scale=3.39
  - | at=39.64,0,-17.22 pic=🌺 scale=0.6
  - | at=20.94,0,15.59 pic=🌳 scale=2.98
  - | at=40.49,0,-25.66 pic=🌳 scale=2.84
  - | at=33.68,0,-67.23 pic=🌷 scale=0.6
  - | at=32.11,0,-4.85 pic=🌺 scale=0.6
  - | at=46.73,0,30.23 pic=🌳 scale=2.64
  - | at=25.91,0,-60.29 pic=🌺 scale=0.6
  - | at=-21.34,0,-34.66 pic=🌷 scale=0.6
  - | at=14.86,0,-62 pic=🌳 scale=3.1
  - | at=-25.44,0,-1.32 pic=🌻 scale=0.6
  - | at=-23.13,0,-4.4 pic=🌷 scale=0.6
  - | at=6.38,0,26.55 pic=🌷 scale=0.6
  - | at=44.07,0,-29.41 pic=🌳 scale=3.2
  - | at=46.26,0,-4.7 pic=🌴 scale=2.71
  - | at=-0.41,0,13.19 pic=🌻 scale=0.6
  - | at=-1.78,0,-43.39 pic=🌲 scale=3.37
  - | at=-27.21,0,-53.19 pic=🌺 scale=0.6
  - | at=21.29,0,-66.94 pic=🌲 scale=3.3
  - | at=-17.9,0,-47.77 pic=🌼 scale=0.6
  - | at=28.88,0,-3.98 pic=🌷 scale=0.6
  - | at=-25.19,0,-72.12 pic=🌳 scale=3.28
  - | at=-20.58,0,-4.33 pic=🌼 scale=0.6
  - | at=27.23,0,-57.29 pic=🌷 scale=0.6
  - | at=41.49,0,-0.34 pic=🌲 scale=2.75
  - | at=13.09,0,29.31 pic=🌳 scale=2.88
  - | at=26.23,0,-49.56 pic=🌲 scale=2.67
  - | at=-25.6,0,-48.89 pic=🌺 scale=0.6
  - | at=31.32,0,-69.38 pic=🌳 scale=2.96
  - | at=24.61,0,-7.27 pic=🌼 scale=0.6
  - | at=-23.2,0,-41.5 pic=🌼 scale=0.6
  - | at=16.99,0,15.39 pic=🌷 scale=0.6
  - | at=-28.83,0,4.85 pic=🌳 scale=3.31
  - | at=24.72,0,9.32 pic=🌲 scale=3.13
  - | at=-14.17,0,-44.43 pic=🌲 scale=2.68
  - | at=-29.79,0,-44.44 pic=🌳 scale=2.71
  - | at=44.86,0,1.9 pic=🌲 scale=2.81
  - | at=-27.14,0,-17.56 pic=🌳 scale=2.62
  - | at=-25.84,0,-60.76 pic=🌴 scale=3.29
  - | at=-14.07,0,-36.86 pic=🌼 scale=0.6
  - | at=27.04,0,-64.41 pic=🌳 scale=2.74
  - | at=-20.56,0,-41.17 pic=🌲 scale=2.97
  - | at=-16.39,0,-69.32 pic=🌲 scale=2.73
  - | at=46.03,0,-11.94 pic=🌺 scale=0.6
  - | at=41.28,0,-49.69 pic=🌲 scale=2.88
  - | at=-10.91,0,-37.53 pic=🌷 scale=0.6
  - | at=-16.54,0,-64.05 pic=🌳 scale=3.32
  - | at=32.48,0,4.73 pic=🌴 scale=2.98
  - | at=-29.01,0,-20.77 pic=🌲 scale=2.75
  - | at=-28.06,0,-3.35 pic=🌴 scale=3.01
  - | at=-23.72,0,-65.25 pic=🌲 scale=3.06
  - | at=26.2,0,-66.85 pic=🌲 scale=3.14
  - | at=27.96,0,-10.37 pic=🌷 scale=0.6
  - | at=0.44,0,-62.99 pic=🌲 scale=3.04
  - | at=-10.33,0,-63.91 pic=🌻 scale=0.6
  - | at=-23.8,0,-31.11 pic=🌷 scale=0.6
  - | at=2.91,0,-65.55 pic=🌲 scale=2.86
  - | at=36.7,0,-6.78 pic=🌴 scale=2.78
  - | at=35.94,0,-24.44 pic=🌼 scale=0.6
  - | at=22.78,0,-62.7 pic=🌳 scale=2.89
  - | at=-14.51,0,-40.43 pic=🌷 scale=0.6
  - | at=-29.36,0,28.34 pic=🌳 scale=2.71
  - | at=8.95,0,26.49 pic=🌲 scale=2.66
  - | at=-28.56,0,10.44 pic=🌳 scale=3.2
  - | at=42.02,0,-34.36 pic=🌺 scale=0.6
  - | at=-21.21,0,-31.63 pic=🌲 scale=2.65
  - | at=-22.62,0,-37.12 pic=🌳 scale=2.6
  - | at=-1.57,0,-72.68 pic=🌺 scale=0.6
  - | at=45.02,0,16.58 pic=🌼 scale=0.6
  - | at=-14.64,0,9.8 pic=🌷 scale=0.6
  - | at=6.98,0,-72.04 pic=🌺 scale=0.6
  - | at=23.96,0,-70.64 pic=🌳 scale=2.72
  - | at=45.66,0,-59.68 pic=🌷 scale=0.6
  - | at=25.39,0,-73.55 pic=🌴 scale=2.94
  - | at=39.34,0,6.98 pic=🌳 scale=2.95
  - | at=44.46,0,29.15 pic=🌳 scale=2.73
  - | at=18.63,0,-64.08 pic=🌲 scale=3.25
  - | at=35.08,0,-59.94 pic=🌴 scale=3
  - | at=28.23,0,-62.15 pic=🌲 scale=2.9
  - | at=-9.21,0,-45.5 pic=🌲 scale=3.19
  - | at=-10.15,0,-71.8 pic=🌼 scale=0.6
  - | at=-15.96,0,-60.01 pic=🌻 scale=0.6
  - | at=-26.69,0,-12.69 pic=🌺 scale=0.6
  - | at=-21.12,0,-67.69 pic=🌳 scale=2.67
  - | at=12.51,0,13.54 pic=🌲 scale=3.14
  - | at=-6.45,0,-74.24 pic=🌲 scale=3.01
  - | at=41.53,0,-59.2 pic=🌺 scale=0.6
  - | at=-10.15,0,-41.54 pic=🌲 scale=2.76
  - | at=-20.69,0,6.28 pic=🌲 scale=2.68
  - | at=36.23,0,-13.36 pic=🌺 scale=0.6
  - | at=-21.99,0,15.5 pic=🌲 scale=2.85
  - | at=43.97,0,8.45 pic=🌳 scale=3.01
  - | at=6.31,0,-66.88 pic=🌴 scale=3.35
  - | at=-7.12,0,-63.1 pic=🌳 scale=3.35
  - | at=6.65,0,-63.63 pic=🌴 scale=2.69
  - | at=39.17,0,28.45 pic=🌼 scale=0.6
  - | at=41.96,0,-14.25 pic=🌲 scale=2.83
  - | at=-22.11,0,-11.94 pic=🌳 scale=3.36
  - | at=20.45,0,0.99 pic=🌺 scale=0.6
  - | at=3.11,0,13.39 pic=🌴 scale=2.87
  - | at=32.45,0,-57.7 pic=🌲 scale=2.6
  - | at=30.53,0,13.33 pic=🌷 scale=0.6
  - | at=-29.01,0,-5.58 pic=🌴 scale=3.19
  - | at=-22.47,0,-15.97 pic=🌳 scale=3.24
  - | at=-14.95,0,-56.35 pic=🌲 scale=3.32
  - | at=36.75,0,-9.7 pic=🌺 scale=0.6
  - | at=47.58,0,-53.3 pic=🌻 scale=0.6
  - | at=-16.34,0,-32.94 pic=🌷 scale=0.6
  - | at=37.47,0,-2.83 pic=🌲 scale=3.3
  - | at=-29.26,0,-58.8 pic=🌳 scale=2.68
  - | at=40.45,0,1.73 pic=🌲 scale=2.99
  - | at=-29.27,0,-68.27 pic=🌲 scale=3.21
  - | at=-4.06,0,27.18 pic=🌴 scale=2.91
  - | at=31.1,0,-41.96 pic=🌴 scale=2.7
  - | at=23.5,0,-65.48 pic=🌳 scale=3.3
  - | at=37.63,0,-40.02 pic=🌳 scale=2.96
  - | at=10.34,0,-64.6 pic=🌲 scale=3.31
  - | at=48.17,0,-60.76 pic=🌲 scale=3.18
  - | at=10.54,0,-61.99 pic=🌳 scale=2.76
  - | at=-26.25,0,-22.05 pic=🌼 scale=0.6
  - | at=31.83,0,-51.24 pic=🌳 scale=2.63
  - | at=35.76,0,5.99 pic=🌳 scale=2.79
  - | at=27.25,0,2.26 pic=🌲 scale=3.05
  - | at=-12.94,0,13.71 pic=🌳 scale=2.96
  - | at=14.32,0,-65.06 pic=🌺 scale=0.6
  - | at=27.33,0,-52.76 pic=🌴 scale=2.7
  - | at=18.3,0,13.42 pic=🌲 scale=2.78
  - | at=19.4,0,-2 pic=🌼 scale=0.6
  - | at=16.32,0,9.5 pic=🌲 scale=3.14
  - | at=-28.68,0,-72.96 pic=🌼 scale=0.6
  - | at=-27.37,0,-46.11 pic=🌺 scale=0.6
  - | at=-0.18,0,10.28 pic=🌺 scale=0.6
  - | at=18.72,0,-68.01 pic=🌲 scale=2.78
  - | at=7.7,0,14.72 pic=🌺 scale=0.6
  - | at=-12.57,0,-59.02 pic=🌺 scale=0.6
  - | at=32.99,0,12.42 pic=🌺 scale=0.6
  - | at=47.59,0,-19.92 pic=🌳 scale=2.87
  - | at=45.22,0,-41 pic=🌳 scale=2.63
  - | at=-11.55,0,-30.98 pic=🌺 scale=0.6
  - | at=-2.1,0,-48.22 pic=🌺 scale=0.6
  - | at=-15.4,0,-29.21 pic=🌳 scale=2.91
  - | at=-9.51,0,29.23 pic=🌳 scale=3.19
  - | at=47.41,0,-16.31 pic=🌲 scale=2.67
  - | at=27.95,0,29.49 pic=🌷 scale=0.6
  - | at=22.15,0,-69.11 pic=🌴 scale=3.27
  - | at=-18.04,0,-37.58 pic=🌲 scale=3.22
  - | at=40.65,0,-22.85 pic=🌳 scale=2.71
  - | at=-6.55,0,28.35 pic=🌴 scale=3.34
  - | at=39.05,0,-64.43 pic=🌺 scale=0.6
  - | at=-12.64,0,-62.59 pic=🌻 scale=0.6
  - | at=31.96,0,0.21 pic=🌺 scale=0.6
  - | at=36.48,0,16.23 pic=🌳 scale=3.35
  - | at=17.02,0,28.09 pic=🌳 scale=3.28
  - | at=-18.38,0,-54.42 pic=🌲 scale=3
  - | at=48.35,0,-65.6 pic=🌲 scale=3.38
  - | at=-29.7,0,-35.2 pic=🌺 scale=0.6
  - | at=-28.1,0,-40.23 pic=🌲 scale=3.26
  - | at=37.9,0,13.02 pic=🌼 scale=0.6
  - | at=-13.38,0,28.97 pic=🌳 scale=2.74
  - | at=-28.57,0,17.58 pic=🌳 scale=2.98
  - | at=-9.89,0,-59.49 pic=🌺 scale=0.6
  - | at=-11.52,0,-55.99 pic=🌻 scale=0.6
  - | at=44.11,0,-69.64 pic=🌳 scale=2.78
  - | at=43.67,0,-16.58 pic=🌴 scale=2.85
  - | at=-23.33,0,-52.34 pic=🌳 scale=3.23
  - | at=-19.24,0,-1.71 pic=🌻 scale=0.6
  - | at=-18.65,0,3.03 pic=🌲 scale=2.76
  - | at=1.2,0,30.16 pic=🌳 scale=3.32
  - | at=42.43,0,-6.2 pic=🌼 scale=0.6
  - | at=-23.97,0,-59.18 pic=🌳 scale=3.17
  - | at=37.84,0,-50.75 pic=🌲 scale=3.29
  - | at=22.64,0,11.51 pic=🌴 scale=3.31
  - | at=-24.28,0,-8.88 pic=🌴 scale=2.97
  - | at=11.63,0,-66.55 pic=🌲 scale=3.11
  - | at=45.74,0,-1.32 pic=🌻 scale=0.6
  - | at=38.91,0,-73.08 pic=🌲 scale=2.71
  - | at=25.14,0,4.48 pic=🌲 scale=2.72
  - | at=0.77,0,16.93 pic=🌻 scale=0.6
  - | at=41.15,0,10.51 pic=🌷 scale=0.6
  - | at=-24.93,0,15.03 pic=🌻 scale=0.6
  - | at=48.01,0,6.5 pic=🌴 scale=3.2
  - | at=45.69,0,-26.27 pic=🌷 scale=0.6
  - | at=29.86,0,-59.48 pic=🌳 scale=3.16
  - | at=24.11,0,16.66 pic=🌲 scale=2.94
  - | at=11.79,0,6.51 pic=🌲 scale=2.88
  - | at=-24.27,0,-28.8 pic=🌼 scale=0.6
  - | at=20.88,0,-71.36 pic=🌳 scale=3.26
  - | at=2.38,0,-48.13 pic=🌻 scale=0.6
  - | at=30.04,0,10.64 pic=🌲 scale=3.24
  - | at=32.18,0,-54.53 pic=🌲 scale=2.71
  - | at=-13.42,0,-49.72 pic=🌳 scale=3.16
  - | at=43.44,0,-66.51 pic=🌲 scale=3.17
  - | at=36.06,0,-20 pic=🌳 scale=2.97
  - | at=-15.86,0,-49.56 pic=🌲 scale=3.04
  - | at=-23.45,0,-22.09 pic=🌴 scale=2.94
  - | at=47.41,0,-39.49 pic=🌷 scale=0.6
  - | at=47.75,0,16.3 pic=🌲 scale=3.18
  - | at=-6.59,0,-66.27 pic=🌳 scale=3.19
  - | at=-0.69,0,27.47 pic=🌼 scale=0.6
  - | at=-25.67,0,5.73 pic=🌷 scale=0.6
  - | at=29.2,0,17.34 pic=🌼 scale=0.6
  - | at=11.53,0,15.96 pic=🌳 scale=2.73
  - | at=-11.05,0,7.95 pic=🌻 scale=0.6
  - | at=10.98,0,-69.77 pic=🌼 scale=0.6
  - | at=-20.57,0,-72.62 pic=🌳 scale=3.3
  - | at=-25.72,0,-15.06 pic=🌲 scale=3.31
  - | at=-16.27,0,30.27 pic=🌺 scale=0.6
  - | at=16.14,0,12.11 pic=🌼 scale=0.6
  - | at=44.09,0,-49.05 pic=🌴 scale=3.3
  - | at=14.3,0,0.25 pic=🌷 scale=0.6
  - | at=27.82,0,-69.31 pic=🌴 scale=2.97
  - | at=35.63,0,-54.57 pic=🌴 scale=3.34
  - | at=47.88,0,9.93 pic=🌲 scale=3.31
  - | at=34.79,0,-41.39 pic=🌳 scale=3.35
  - | at=43.59,0,-55.9 pic=🌳 scale=3.19
  - | at=-23.63,0,-45.25 pic=🌲 scale=3.35
  - | at=14.56,0,16.28 pic=🌳 scale=2.92
  - | at=31,0,-63.19 pic=🌺 scale=0.6
  - | at=-26.18,0,17.28 pic=🌺 scale=0.6
  - | at=29.52,0,-67.23 pic=🌳 scale=3.34
  - | at=24.96,0,1.92 pic=🌳 scale=3.3
  - | at=32.19,0,27.61 pic=🌲 scale=3.38
  - | at=9.34,0,7.62 pic=🌲 scale=3.3
  - | at=13.86,0,11.66 pic=🌳 scale=3.28
  - | at=47.08,0,-63.18 pic=🌻 scale=0.6
  - | at=-27.41,0,13.41 pic=🌳 scale=2.98
  - | at=13.94,0,4.37 pic=🌳 scale=3.14
  - | at=-6.06,0,-69.93 pic=🌷 scale=0.6
  - | at=38.54,0,3.38 pic=🌴 scale=3.1
  - | at=11.64,0,-1 pic=🌷 scale=0.6
  - | at=43.39,0,-11.35 pic=🌴 scale=2.91
  - | at=46.52,0,-47.91 pic=🌴 scale=3.2
  - | at=15.79,0,-67.61 pic=🌳 scale=2.66
  - | at=-9.33,0,-32.52 pic=🌻 scale=0.6
  - | at=-14.25,0,-3.31 pic=🌼 scale=0.6
  - | at=-20.28,0,-52.81 pic=🌳 scale=2.69
  - | at=2.7,0,-62.23 pic=🌲 scale=3.08
  - | at=38.86,0,-5.35 pic=🌳 scale=3.2
  - | at=3.58,0,-72.09 pic=🌷 scale=0.6
  - | at=-26.68,0,-62.96 pic=🌻 scale=0.6
  - | at=-15.07,0,-73.49 pic=🌲 scale=3.31
  - | at=35.67,0,-4.5 pic=🌴 scale=3.33
  - | at=32.47,0,8.05 pic=🌳 scale=2.77
  - | at=-3.8,0,-68.94 pic=🌴 scale=2.92
  - | at=-14.66,0,4.03 pic=🌷 scale=0.6
  - | at=-22.02,0,-19.12 pic=🌲 scale=3.12
  - | at=-27.54,0,1.12 pic=🌴 scale=2.88
  - | at=-18.34,0,-28.46 pic=🌺 scale=0.6
  - | at=12.79,0,-73.67 pic=🌴 scale=2.95
  - | at=42.81,0,-45.19 pic=🌲 scale=3.11
  - | at=19.99,0,28.76 pic=🌳 scale=2.96
  - | at=43.72,0,-61.38 pic=🌳 scale=3
  - | at=30.86,0,-45.49 pic=🌳 scale=2.78
  - | at=30.79,0,2.54 pic=🌷 scale=0.6
  - | at=46.67,0,27.91 pic=🌴 scale=2.75
  - | at=48.15,0,-3.04 pic=🌳 scale=3.03
  - | at=-19.04,0,-23.93 pic=🌷 scale=0.6
  - | at=-24.08,0,9.13 pic=🌷 scale=0.6
  - | at=39.72,0,-31.8 pic=🌳 scale=3.3
  - | at=27.18,0,9.24 pic=🌼 scale=0.6
  - | at=5.29,0,14.84 pic=🌳 scale=2.73
  - | at=25.2,0,-46.41 pic=🌳 scale=3.04
  - | at=29.19,0,-1.58 pic=🌳 scale=3.05
  - | at=38.47,0,-22.01 pic=🌲 scale=2.83
  - | at=33.19,0,17.4 pic=🌴 scale=2.82
  - | at=9.19,0,10.36 pic=🌲 scale=3.33
  - | at=41.37,0,-29.27 pic=🌷 scale=0.6
  - | at=35.8,0,2.72 pic=🌺 scale=0.6
  - | at=9.5,0,-73.04 pic=🌲 scale=2.91
  - | at=35.03,0,8.31 pic=🌳 scale=3.3
  - | at=45.99,0,-51.55 pic=🌳 scale=3.11
  - | at=15.15,0,26.67 pic=🌴 scale=3.32
  - | at=41.17,0,15.05 pic=🌲 scale=2.98
  - | at=40.57,0,-2.9 pic=🌳 scale=3.12
  - | at=-26.59,0,-65.94 pic=🌷 scale=0.6
  - | at=-9.14,0,-51.91 pic=🌷 scale=0.6
  - | at=-24.92,0,3.14 pic=🌲 scale=3.04
  - | at=28.25,0,5.15 pic=🌳 scale=2.79
  - | at=-18.76,0,-43.2 pic=🌻 scale=0.6
  - | at=40.01,0,-11.83 pic=🌻 scale=0.6
  - | at=-25.31,0,26.66 pic=🌴 scale=3.26
  - | at=47.66,0,-56.75 pic=🌻 scale=0.6
  - | at=48.23,0,-32.21 pic=🌲 scale=3.08
  - | at=-29.7,0,-54.12 pic=🌴 scale=3.19
  - | at=-17.84,0,6.53 pic=🌺 scale=0.6
  - | at=41.9,0,-8.65 pic=🌻 scale=0.6
  - | at=-25.39,0,-36.26 pic=🌴 scale=3.35
  - | at=47.74,0,-37 pic=🌳 scale=3.32
  - | at=-16.55,0,-0.13 pic=🌼 scale=0.6
  - | at=-17.21,0,14.76 pic=🌻 scale=0.6
  - | at=-12,0,-45.52 pic=🌳 scale=2.84
  - | at=39.4,0,-69.89 pic=🌻 scale=0.6
  - | at=-29.36,0,-47.32 pic=🌴 scale=3.14
  - | at=38.34,0,-60.57 pic=🌲 scale=2.69
  - | at=1.06,0,-42.82 pic=🌻 scale=0.6
  - | at=-4.47,0,-48.28 pic=🌼 scale=0.6
  - | at=24.83,0,-10.76 pic=🌺 scale=0.6
  - | at=0.84,0,-72.41 pic=🌲 scale=3.22
  - | at=1.64,0,-69.86 pic=🌻 scale=0.6
  - | at=29.07,0,-71.7 pic=🌳 scale=3.2
  - | at=42.29,0,-31.83 pic=🌷 scale=0.6
  - | at=-22.01,0,-0.23 pic=🌳 scale=2.85
  - | at=21.42,0,7.6 pic=🌳 scale=2.69
  - | at=20.11,0,-62.22 pic=🌲 scale=2.77
  - | at=-12.54,0,-71.45 pic=🌳 scale=2.69
  - | at=39.4,0,-52.61 pic=🌺 scale=0.6
  - | at=36.35,0,-67.3 pic=🌼 scale=0.6
  - | at=36.36,0,-64.36 pic=🌷 scale=0.6
  - | at=-28.47,0,-56.31 pic=🌴 scale=3.12
  - | at=31.95,0,-60.57 pic=🌼 scale=0.6
  - | at=17.15,0,6.3 pic=🌲 scale=3.07
  - | at=-4.4,0,-64.55 pic=🌲 scale=3.29
  - | at=22.57,0,30.35 pic=🌺 scale=0.6
  - | at=45.07,0,-20.7 pic=🌴 scale=3.01
  - | at=24.94,0,13.6 pic=🌼 scale=0.6
  - | at=-25.53,0,-5.2 pic=🌲 scale=3.19
  - | at=-18.22,0,-73.52 pic=🌳 scale=2.92
  - | at=17.23,0,-74 pic=🌲 scale=3.33
  - | at=37.09,0,-34.19 pic=🌼 scale=0.6
  - | at=3.1,0,16.33 pic=🌳 scale=2.86
  - | at=-22.26,0,28.62 pic=🌲 scale=3.03
  - | at=-8.46,0,-69.81 pic=🌲 scale=2.68
  - | at=-17.34,0,12.19 pic=🌼 scale=0.6
  - | at=40.26,0,-46.06 pic=🌺 scale=0.6
  - | at=-8.99,0,-66.01 pic=🌳 scale=3.25
  - | at=41.59,0,-73.07 pic=🌳 scale=2.75
  - | at=47.35,0,12.45 pic=🌲 scale=3.17
  - | at=-13.4,0,-53.33 pic=🌲 scale=2.89
  - | at=31.92,0,-72.3 pic=🌲 scale=2.82
  - | at=-18.62,0,-14.88 pic=🌷 scale=0.6
  - | at=-23.96,0,-34.15 pic=🌲 scale=3.18
  - | at=-11.58,0,15.97 pic=🌳 scale=2.95
  - | at=-25.33,0,29.09 pic=🌷 scale=0.6
  - | at=-26.41,0,-69.74 pic=🌲 scale=3.35
  - | at=34.64,0,14.66 pic=🌴 scale=2.76
  - | at=26.08,0,27.72 pic=🌲 scale=3.22
  - | at=36.98,0,0.22 pic=🌳 scale=2.72
  - | at=-17.19,0,-22.17 pic=🌻 scale=0.6
  - | at=39.35,0,-14.6 pic=🌲 scale=2.75
  - | at=4.93,0,8.76 pic=🌼 scale=0.6
  - | at=17.33,0,-70.37 pic=🌷 scale=0.6
  - | at=-20.76,0,-59.51 pic=🌻 scale=0.6
  - | at=9.04,0,17.53 pic=🌳 scale=2.92
  - | at=-26.67,0,-8.77 pic=🌳 scale=2.84
  - | at=-20.29,0,-46.64 pic=🌲 scale=3.17
  - | at=-0.52,0,-40.75 pic=🌷 scale=0.6
  - | at=-28.71,0,-30.61 pic=🌼 scale=0.6
  - | at=-11.48,0,11.26 pic=🌼 scale=0.6
  - | at=14.06,0,-70.5 pic=🌳 scale=2.77
  - | at=27.53,0,13.32 pic=🌲 scale=3.29
  - | at=-9.7,0,26.4 pic=🌴 scale=3.14
  - | at=-23.96,0,-68.71 pic=🌲 scale=3.04
  - | at=-25.36,0,-38.72 pic=🌴 scale=3.05
  - | at=45.22,0,-14.83 pic=🌲 scale=2.63
  - | at=-10.62,0,-74.16 pic=🌲 scale=3.3
  - | at=-19.45,0,-62.91 pic=🌴 scale=3
  - | at=26.55,0,-1.59 pic=🌴 scale=3.34
  - | at=40.9,0,30.2 pic=🌴 scale=2.65
  - | at=-14.71,0,6.72 pic=🌺 scale=0.6
  - | at=42.55,0,-18.63 pic=🌲 scale=2.77
  - | at=22.43,0,27.67 pic=🌳 scale=2.97
  - | at=9.11,0,-67.03 pic=🌲 scale=3.19
  - | at=39.85,0,-57.35 pic=🌲 scale=3.27
  - | at=-23.7,0,12.99 pic=🌳 scale=2.72
  - | at=37.03,0,10.74 pic=🌲 scale=2.8
  - | at=-19.02,0,-57.22 pic=🌳 scale=3.08
  - | at=37.65,0,-30.19 pic=🌲 scale=2.81
  - | at=-19.2,0,-50.24 pic=🌼 scale=0.6
  - | at=34.67,0,26.82 pic=🌲 scale=3.31
  - | at=-2.58,0,30.05 pic=🌲 scale=3.35
  - | at=-18.68,0,-31.08 pic=🌲 scale=3.37
  - | at=29.42,0,-43.56 pic=🌼 scale=0.6
  - | at=6.24,0,29.14 pic=🌺 scale=0.6
  - | at=-11.46,0,-69.25 pic=🌳 scale=3.2
  - | at=-26.66,0,-43.47 pic=🌴 scale=2.72
  - | at=-29.51,0,-17.32 pic=🌳 scale=2.66
  - | at=48.27,0,2.61 pic=🌲 scale=2.96
  - | at=-19.52,0,-65.45 pic=🌳 scale=3.09
  - | at=-21.61,0,-8.45 pic=🌷 scale=0.6
  - | at=-12.58,0,-33.64 pic=🌲 scale=3.16
  - | at=33.25,0,-7.03 pic=🌲 scale=3.11
  - | at=25.99,0,-4.67 pic=🌻 scale=0.6
  - | at=-18.88,0,28.07 pic=🌲 scale=2.95
  - | at=35.25,0,-43.68 pic=🌲 scale=2.68
  - | at=-28.67,0,-14.26 pic=🌴 scale=2.65
  - | at=22.72,0,0.12 pic=🌻 scale=0.6
  - | at=-5.38,0,-45.93 pic=🌲 scale=2.86
  - | at=-19.56,0,-20.73 pic=🌺 scale=0.6
  - | at=8.01,0,4.29 pic=🌴 scale=3.16
  - | at=27,0,-6.91 pic=🌷 scale=0.6
  - | at=-28.36,0,-37.21 pic=🌳 scale=3.39
  - | at=5.71,0,-69.43 pic=🌳 scale=2.84
  - | at=-23.81,0,-56.11 pic=🌳 scale=2.86
  - | at=-26.94,0,8.14 pic=🌲 scale=3.08
  - | at=45.64,0,-43.46 pic=🌲 scale=3.24
  - | at=29.26,0,7.44 pic=🌴 scale=3.36
  - | at=11.53,0,10.53 pic=🌲 scale=3.38
  - | at=-16.43,0,-43.68 pic=🌳 scale=2.64
  - | at=-2.77,0,-66.27 pic=🌲 scale=2.73
  - | at=-20.9,0,-14.02 pic=🌴 scale=3.37
  - | at=39.74,0,-40.98 pic=🌲 scale=3.28
  - | at=9.6,0,2.41 pic=🌴 scale=2.69
  - | at=46.76,0,-69.11 pic=🌺 scale=0.6
  - | at=-29.75,0,15.2 pic=🌲 scale=3.12
  - | at=43.17,0,-3.41 pic=🌳 scale=3.15
  - | at=32.87,0,-43.86 pic=🌲 scale=2.6
  - | at=44.09,0,14.09 pic=🌳 scale=2.96
  - | at=-26.13,0,-32.05 pic=🌲 scale=2.64
  - | at=-29.68,0,-50.54 pic=🌲 scale=3.04
  - | at=26.15,0,-42.07 pic=🌲 scale=2.71
  - | at=-28.84,0,-10.73 pic=🌲 scale=2.78
  - | at=41.74,0,7.78 pic=🌴 scale=2.91
  - | at=-19.38,0,-17.84 pic=🌼 scale=0.6
  - | at=-26.14,0,-58.03 pic=🌷 scale=0.6
  - | at=42.68,0,-63.48 pic=🌳 scale=3.1
  - | at=-10.65,0,-48.17 pic=🌻 scale=0.6
  - | at=48.31,0,-22.78 pic=🌲 scale=3.04
  - | at=-24.55,0,-17.78 pic=🌴 scale=3.23
  - | at=-24.09,0,-26.11 pic=🌷 scale=0.6
  - | at=42.49,0,27.41 pic=🌻 scale=0.6
  - | at=9.58,0,13.1 pic=🌻 scale=0.6
  - | at=-28.4,0,-33.26 pic=🌲 scale=2.8
  - | at=-23.55,0,17.39 pic=🌳 scale=3.37
  - | at=-13.22,0,-66.42 pic=🌷 scale=0.6
  - | at=-17.47,0,-7.73 pic=🌼 scale=0.6
  - | at=-4.25,0,-72.08 pic=🌴 scale=2.73
  - | at=31.74,0,-9.91 pic=🌼 scale=0.6
  - | at=3.02,0,-40.82 pic=🌻 scale=0.6
  - | at=44.88,0,-71.91 pic=🌴 scale=3.08
  - | at=43.39,0,5.39 pic=🌷 scale=0.6
  - | at=-21.99,0,-63.69 pic=🌲 scale=2.85
  - | at=42.47,0,-41.29 pic=🌳 scale=2.96
  - | at=32.12,0,30.17 pic=🌲 scale=3.22
  - | at=-3.77,0,-41.42 pic=🌳 scale=3.31
  - | at=33.92,0,-2.82 pic=🌴 scale=3.02
  - | at=-17.51,0,9.02 pic=🌲 scale=2.62
  - | at=40.62,0,17.3 pic=🌳 scale=2.8
  - | at=-20.12,0,30.28 pic=🌲 scale=2.81
  - | at=28.74,0,-40.79 pic=🌳 scale=3.09
  - | at=26.84,0,17.05 pic=🌳 scale=3.1
  - | at=-17.96,0,17.15 pic=🌳 scale=3.06
  - | at=-29.73,0,1.93 pic=🌼 scale=0.6
  - | at=-6.5,0,-41.1 pic=🌴 scale=2.98
  - | at=-15.82,0,-54.09 pic=🌳 scale=3.03
  - | at=-9.71,0,13.19 pic=🌳 scale=2.79
  - | at=-14.87,0,-47.23 pic=🌷 scale=0.6
  - | at=37.85,0,-48.32 pic=🌲 scale=3.18
  - | at=-17.15,0,-40.44 pic=🌻 scale=0.6
  - | at=22.79,0,-2.72 pic=🌼 scale=0.6
  - | at=-29.36,0,7.74 pic=🌼 scale=0.6
  - | at=0.32,0,-46.81 pic=🌻 scale=0.6
  - | at=45.34,0,-32.04 pic=🌲 scale=2.97
  - | at=-2.13,0,16.1 pic=🌴 scale=3.18
  - | at=37.06,0,-70.93 pic=🌺 scale=0.6
  - | at=12.08,0,2.77 pic=🌷 scale=0.6
  - | at=39.7,0,-66.72 pic=🌳 scale=2.71
  - | at=34.57,0,0.41 pic=🌳 scale=3.36
  - | at=2.56,0,10.6 pic=🌻 scale=0.6
  - | at=8.25,0,-69.42 pic=🌳 scale=3.09
  - | at=35.05,0,-49.42 pic=🌻 scale=0.6
  - | at=5.52,0,-74.38 pic=🌳 scale=2.82
  - | at=42.38,0,-53.01 pic=🌲 scale=3.4
  - | at=9.62,0,28.81 pic=🌲 scale=2.84
  - | at=-22.96,0,-47.73 pic=🌷 scale=0.6
  - | at=-29.49,0,-24.3 pic=🌲 scale=3.32
  - | at=40.32,0,-20.54 pic=🌻 scale=0.6
  - | at=-19.74,0,-6.86 pic=🌳 scale=3.08
  - | at=-15.07,0,12.71 pic=🌻 scale=0.6
  - | at=48.07,0,-45.17 pic=🌴 scale=3.28
  - | at=36.45,0,-61.98 pic=🌴 scale=3.38
  - | at=-14.02,0,-31.28 pic=🌲 scale=3.39
  - | at=5.44,0,17.31 pic=🌴 scale=2.68
  - | at=47.75,0,-42.39 pic=🌲 scale=3.24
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
  - | at=-6.4,0,-17.35 water=12,5.9
  click_1001 | at=-7.8,0,-9 box=10.4,0.4,6.8 click=1001
    centerPoint | at=0,0.5,0
  click_1002 | at=-6.4,0,-17.35 box=12,0.4,5.9 click=1002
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
s06_dt01
  - | at=9.2,0,-15.6 floor=3.6,23.6,#f3ead8,#eadfc8
  - | at=9.2,0,-3.8 wall=3.6,0.5,#f3e2c7
  - | at=11,0,-26.77 turn=90 wall=1.25,0.5,#f3e2c7
  - | at=11,0,-21.12 turn=90 wall=6.45,0.5,#f3e2c7
  - | at=11,0,-12.1 turn=90 wall=8,0.5,#f3e2c7
  - | at=11,0,-5.05 turn=90 wall=2.5,0.5,#f3e2c7
  - | at=7.4,0,-8.1 turn=90 wall=8.6,0.5,#f3e2c7
s06_dt02
  - | at=8.3,0,-33.2 floor=5.4,11.6,#f3ead8,#eadfc8
  - | at=11,0,-33.2 turn=90 wall=11.6,0.5,#f3e2c7
  - | at=5.6,0,-36.45 turn=90 wall=5.1,0.5,#f3e2c7
  - | at=5.6,0,-29.75 turn=90 wall=4.7,0.5,#f3e2c7
s06_dt03
  - | at=8.3,0,-44.25 floor=5.4,10.5,#f3ead8,#eadfc8
  - | at=17.8,0,-25.4 floor=13.6,4,#f3ead8,#eadfc8
  - | at=11,0,-47.2 turn=90 wall=4.6,0.5,#f3e2c7
  - | at=11,0,-41.05 turn=90 wall=4.1,0.5,#f3e2c7
  - | at=5.6,0,-44.25 turn=90 wall=10.5,0.5,#f3e2c7
  - | at=16.95,0,-23.4 wall=11.9,0.5,#f3e2c7
  - | at=14.7,0,-27.4 wall=7.4,0.5,#f3e2c7
  - | at=22.4,0,-27.4 wall=4.4,0.5,#f3e2c7
s06_dt04
  - | at=8.3,0,-54.95 floor=5.4,10.9,#f3ead8,#eadfc8
  - | at=8.3,0,-60.4 wall=5.4,1.4,#fbf0dc
  - | at=11,0,-57.95 turn=90 wall=4.9,0.5,#f3e2c7
  - | at=11,0,-51.6 turn=90 wall=4.2,0.5,#f3e2c7
  - | at=5.6,0,-59.37 turn=90 wall=2.06,0.5,#f3e2c7
  - | at=5.6,0,-53.02 turn=90 wall=7.04,0.5,#f3e2c7
s06_dt05
  - | at=29.5,0,-25.4 floor=9.8,4,#f3ead8,#eadfc8
  - | at=29.55,0,-23.4 wall=9.7,0.5,#f3e2c7
  - | at=28.15,0,-27.4 wall=7.1,0.5,#f3e2c7
  - | at=33.95,0,-27.4 wall=0.9,0.5,#f3e2c7
  - | at=34.4,0,-25.4 turn=90 wall=4,1.4,#fbf0dc
s06_fj01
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
s06_fj02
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
s06_fj03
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
s06_fj04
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
s06_fj05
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
s06_fj06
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
s06_fj07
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
s06_fj08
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
s06_fj09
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
s06_fj10
  - | at=-1.2,0,-55.45 floor=13.6,9.9,#d6cbef,#c8bae8
  - | at=-1.2,0,-50.5 wall=13.6,0.5,#f3e2c7
  - | at=-1.2,0,-60.4 wall=13.6,1.4,#fbf0dc
  - | at=-8,0,-55.45 turn=90 wall=9.9,0.5,#f3e2c7
  click_1013 | at=-1.2,0,-55.45 box=13.6,0.4,9.9 click=1013
    centerPoint | at=0,0.5,0
  wall01
    - | at=5.6,0,-57.44 turn=90 wall=1.8,0.9,#e0a060
    - | at=5.6,0,-57.44 pic=🚧 scale=0.9
  disco_0 | at=1.85,0,-54.09
    - | at=0,0,-1.04 pic=🔊 scale=0.9
  disco_1 | at=-1.3,0,-54.4
    - | at=0,0,-1.04 pic=🔊 scale=0.9
  disco_2 | at=-4.6,0,-55.9
    - | at=0,0,-1.04 pic=🔊 scale=0.9
  disco_3 | at=0.3,0,-51.9
    - | at=0,0,-1.04 pic=🔊 scale=0.9
  disco_4 | at=-3,0,-51.9
    - | at=0,0,-1.04 pic=🔊 scale=0.9
  yedianzs_0 | at=-7,0,-59.4
  yedianzs_1 | at=4.6,0,-59.4
  yedianzs_2 | at=-7,0,-51.5
  yedianzs_3 | at=4.6,0,-51.5
jishupai_01
  bit_0 | at=-7.9,2.2,6.4
    {0..9} | pic=scene/digit_{} scale=0.7
  bit_1 | at=-7.2,2.2,6.4
    {0..9} | pic=scene/digit_{} scale=0.7
  bit_2 | at=-6.5,2.2,6.4
    {0..9} | pic=scene/digit_{} scale=0.7
effect
  speed_1001 | at=-5.94,1,-11.02 fx=⚡ loop effect=1001
  speed_1002 | at=-6.4,1,-17.35 fx=⚡ loop effect=1002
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
  speed_1013 | at=-1.2,1,-55.45 fx=⚡ loop effect=1013
  fx_dance_0 | at=1.85,0.6,-54.09 fx=🎶 loop
  fx_dance_1 | at=-1.3,0.6,-54.4 fx=🎶 loop
  fx_dance_2 | at=-4.6,0.6,-55.9 fx=🎶 loop
  fx_dance_3 | at=0.3,0.6,-51.9 fx=🎶 loop
  fx_dance_4 | at=-3,0.6,-51.9 fx=🎶 loop
  fx_unlock9 | at=-1.2,1,-55.45 fx=🔒 loop

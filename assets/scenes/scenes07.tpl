# Written by tools/layout.py.
Camera
garden
  - | at=3.5,-0.04,-27 floor=151.8,156.8,#b9e193,#b0db88
  - | at=0,-0.02,22 floor=140,6.8,#efe2c0,#e6d6ae
  - | at=-6.4,-0.02,12.5 floor=4.4,12.2,#efe2c0,#e6d6ae
  - | at=29.84,0,11.74 pic=🌳 scale=2.81
  - | at=-28.33,0,-12.94 pic=🌲 scale=3.19
  - | at=27.76,0,-45.82 pic=🌲 scale=3.18
  - | at=40.37,0,-17.89 pic=🌻 scale=0.6
  - | at=-3.26,0,29.38 pic=🌲 scale=2.93
  - | at=-1.42,0,-64.57 pic=🌻 scale=0.6
  - | at=-32.64,0,-69.61 pic=🌲 scale=3.26
  - | at=2.31,0,12.87 pic=🌷 scale=0.6
  - | at=-21.4,0,-11.8 pic=🌴 scale=3.3
  - | at=-40.28,0,7.14 pic=🌻 scale=0.6
  - | at=11.93,0,30.22 pic=🌺 scale=0.6
  - | at=-19.37,0,28.23 pic=🌲 scale=3.14
  - | at=-1.24,0,12.72 pic=🌲 scale=3.01
  - | at=-14.15,0,11.17 pic=🌲 scale=2.75
  - | at=-39.74,0,-18.02 pic=🌻 scale=0.6
  - | at=-24.56,0,-21.71 pic=🌲 scale=3.01
  - | at=41.84,0,-30.2 pic=🌲 scale=3.08
  - | at=46.16,0,2.03 pic=🌻 scale=0.6
  - | at=-25,0,-10.48 pic=🌲 scale=3.15
  - | at=-35.81,0,-54.21 pic=🌲 scale=3.09
  - | at=31,0,9.46 pic=🌳 scale=2.66
  - | at=-32.41,0,-36.47 pic=🌼 scale=0.6
  - | at=-32.66,0,-63.35 pic=🌳 scale=2.97
  - | at=15.1,0,-0.9 pic=🌷 scale=0.6
  - | at=-26.94,0,-8.25 pic=🌺 scale=0.6
  - | at=3.47,0,-72.27 pic=🌳 scale=3.25
  - | at=40.21,0,-28.2 pic=🌲 scale=2.96
  - | at=-15.2,0,-36.31 pic=🌴 scale=2.63
  - | at=35.66,0,-45.08 pic=🌲 scale=2.94
  - | at=-38.53,0,-65.42 pic=🌴 scale=3.11
  - | at=25.54,0,3.05 pic=🌳 scale=2.63
  - | at=24.29,0,-62.45 pic=🌲 scale=2.97
  - | at=46.47,0,-54.94 pic=🌳 scale=2.75
  - | at=4.16,0,14.69 pic=🌴 scale=3.36
  - | at=26.6,0,29.71 pic=🌴 scale=2.6
  - | at=5.86,0,-73.39 pic=🌳 scale=3.02
  - | at=-35.92,0,-70.22 pic=🌴 scale=2.69
  - | at=7.34,0,8.02 pic=🌻 scale=0.6
  - | at=-33.07,0,-66.3 pic=🌲 scale=2.65
  - | at=19.3,0,2.05 pic=🌲 scale=2.83
  - | at=-20.57,0,11.1 pic=🌳 scale=3.03
  - | at=-16.45,0,-73.03 pic=🌲 scale=3.19
  - | at=28.38,0,-64.58 pic=🌲 scale=2.63
  - | at=20.17,0,27.38 pic=🌲 scale=2.62
  - | at=-35.29,0,-74.13 pic=🌴 scale=2.67
  - | at=46.78,0,-29.43 pic=🌲 scale=3.26
  - | at=2.26,0,16.73 pic=🌲 scale=3.03
  - | at=-22.06,0,-6.89 pic=🌲 scale=3.22
  - | at=36.7,0,15.2 pic=🌳 scale=2.8
  - | at=-21.35,0,7.35 pic=🌺 scale=0.6
  - | at=14.5,0,6.11 pic=🌲 scale=2.67
  - | at=5.73,0,27.12 pic=🌲 scale=3.31
  - | at=16.92,0,9.21 pic=🌼 scale=0.6
  - | at=-37.7,0,-12.68 pic=🌴 scale=3.39
  - | at=45.5,0,-65.33 pic=🌳 scale=3.2
  - | at=40.92,0,-56.05 pic=🌼 scale=0.6
  - | at=35.78,0,3.04 pic=🌴 scale=2.69
  - | at=-29.13,0,27.38 pic=🌻 scale=0.6
  - | at=24.51,0,27.37 pic=🌲 scale=3.33
  - | at=26.19,0,-68 pic=🌲 scale=2.98
  - | at=-12.83,0,-73.22 pic=🌴 scale=2.68
  - | at=-28.65,0,4.81 pic=🌲 scale=3.21
  - | at=30.58,0,6.85 pic=🌻 scale=0.6
  - | at=-0.72,0,28.43 pic=🌳 scale=2.64
  - | at=37.52,0,-22.49 pic=🌳 scale=2.74
  - | at=-12.59,0,15.63 pic=🌲 scale=2.75
  - | at=-36.17,0,1.83 pic=🌳 scale=3.31
  - | at=-30.37,0,2.47 pic=🌴 scale=2.64
  - | at=-23.1,0,-28.38 pic=🌷 scale=0.6
  - | at=-14.4,0,-29.75 pic=🌴 scale=3.39
  - | at=-35.92,0,-21.57 pic=🌳 scale=3.39
  - | at=-41.29,0,-46.53 pic=🌴 scale=2.91
  - | at=21.8,0,12.88 pic=🌷 scale=0.6
  - | at=38.86,0,-49.2 pic=🌷 scale=0.6
  - | at=25.48,0,-73.12 pic=🌼 scale=0.6
  - | at=8.76,0,-71.16 pic=🌼 scale=0.6
  - | at=-35.14,0,-45.51 pic=🌼 scale=0.6
  - | at=-27.59,0,15.15 pic=🌲 scale=3.08
  - | at=39.31,0,-24.58 pic=🌴 scale=2.96
  - | at=-16.73,0,13.43 pic=🌳 scale=3.06
  - | at=39.68,0,-36.26 pic=🌲 scale=2.8
  - | at=1,0,-63.5 pic=🌴 scale=2.73
  - | at=-2.91,0,26.48 pic=🌲 scale=2.66
  - | at=48.36,0,-73.15 pic=🌲 scale=3.09
  - | at=-2.42,0,-68.24 pic=🌻 scale=0.6
  - | at=48.24,0,-57.57 pic=🌷 scale=0.6
  - | at=31.92,0,-49.99 pic=🌴 scale=2.8
  - | at=5.47,0,17.31 pic=🌲 scale=3.27
  - | at=-9.73,0,-72.76 pic=🌳 scale=2.61
  - | at=-23.23,0,-35.18 pic=🌼 scale=0.6
  - | at=-36.94,0,-51.05 pic=🌲 scale=2.93
  - | at=38.4,0,1.56 pic=🌴 scale=3.19
  - | at=43.32,0,-7.41 pic=🌴 scale=2.7
  - | at=-32.52,0,-14.78 pic=🌳 scale=2.86
  - | at=-40.56,0,-40.21 pic=🌴 scale=2.84
  - | at=-40.76,0,-43.77 pic=🌳 scale=3.3
  - | at=36.46,0,-12.12 pic=🌳 scale=2.74
  - | at=-38.46,0,-28.46 pic=🌼 scale=0.6
  - | at=-25.83,0,-16.51 pic=🌼 scale=0.6
  - | at=33.73,0,-70.21 pic=🌳 scale=2.88
  - | at=36.65,0,-17.86 pic=🌻 scale=0.6
  - | at=29.93,0,15.88 pic=🌻 scale=0.6
  - | at=-33.65,0,-7.15 pic=🌴 scale=3.4
  - | at=13.17,0,-74.38 pic=🌳 scale=3.39
  - | at=-35.2,0,28.59 pic=🌻 scale=0.6
  - | at=8.91,0,29.09 pic=🌼 scale=0.6
  - | at=-34.99,0,-14.18 pic=🌳 scale=2.64
  - | at=41.87,0,-13.52 pic=🌲 scale=3.11
  - | at=38.26,0,-5.06 pic=🌲 scale=3.09
  - | at=-22.95,0,-3.34 pic=🌳 scale=3.23
  - | at=-9.26,0,-54.85 pic=🌺 scale=0.6
  - | at=22.01,0,6.16 pic=🌳 scale=2.76
  - | at=-41.06,0,-24.68 pic=🌲 scale=3.37
  - | at=-19.38,0,-59.17 pic=🌳 scale=3.35
  - | at=28.05,0,6.48 pic=🌲 scale=3.29
  - | at=35.51,0,0.3 pic=🌷 scale=0.6
  - | at=-27.28,0,-72.85 pic=🌳 scale=2.61
  - | at=-30.09,0,-73.11 pic=🌼 scale=0.6
  - | at=-32,0,-51.73 pic=🌲 scale=3.15
  - | at=38.22,0,6.41 pic=🌺 scale=0.6
  - | at=40.84,0,8.12 pic=🌴 scale=3.11
  - | at=12.98,0,26.52 pic=🌲 scale=3.11
  - | at=-7.92,0,-62.52 pic=🌲 scale=2.76
  - | at=15.73,0,12.08 pic=🌲 scale=2.69
  - | at=-39.46,0,-3.01 pic=🌲 scale=2.85
  - | at=44.28,0,30.12 pic=🌻 scale=0.6
  - | at=-19.72,0,-62.19 pic=🌲 scale=3.03
  - | at=-16.7,0,-69.97 pic=🌳 scale=2.85
  - | at=-19.32,0,-5.84 pic=🌺 scale=0.6
  - | at=25.55,0,-4.5 pic=🌳 scale=2.63
  - | at=40.39,0,-39.37 pic=🌲 scale=3.29
  - | at=-28.44,0,-25.63 pic=🌷 scale=0.6
  - | at=-32.97,0,10.43 pic=🌲 scale=3.06
  - | at=-30.38,0,-63 pic=🌳 scale=3.3
  - | at=34.79,0,-51.99 pic=🌷 scale=0.6
  - | at=36.05,0,-61.64 pic=🌲 scale=2.68
  - | at=14.35,0,-67.84 pic=🌲 scale=2.83
  - | at=42.65,0,-42.49 pic=🌲 scale=3.04
  - | at=-30.77,0,-34.13 pic=🌲 scale=3.39
  - | at=-25.64,0,-30.39 pic=🌺 scale=0.6
  - | at=48.21,0,13.08 pic=🌲 scale=2.96
  - | at=12.75,0,12.88 pic=🌲 scale=2.68
  - | at=44.56,0,-46.32 pic=🌳 scale=2.77
  - | at=13.64,0,17.26 pic=🌲 scale=2.94
  - | at=7.67,0,1.75 pic=🌺 scale=0.6
  - | at=46.92,0,-69.68 pic=🌲 scale=3.05
  - | at=41.49,0,28.34 pic=🌴 scale=2.83
  - | at=-30.7,0,10.99 pic=🌲 scale=3.38
  - | at=25.43,0,5.71 pic=🌳 scale=2.83
  - | at=19.89,0,-68.78 pic=🌲 scale=3.36
  - | at=43.48,0,-15.51 pic=🌼 scale=0.6
  - | at=-39.14,0,-15.28 pic=🌷 scale=0.6
  - | at=30.73,0,-54.89 pic=🌲 scale=3.08
  - | at=44.83,0,8.72 pic=🌳 scale=3
  - | at=-39.72,0,13.16 pic=🌳 scale=2.62
  - | at=-34.78,0,-25.32 pic=🌲 scale=2.89
  - | at=36.03,0,-15.1 pic=🌳 scale=3.36
  - | at=32.65,0,-59.16 pic=🌲 scale=3.17
  - | at=26.84,0,-58.21 pic=🌻 scale=0.6
  - | at=46.86,0,-7.67 pic=🌴 scale=2.86
  - | at=44.42,0,12.52 pic=🌻 scale=0.6
  - | at=-22.9,0,-23.63 pic=🌼 scale=0.6
  - | at=-24.52,0,-68.72 pic=🌴 scale=2.61
  - | at=-24.21,0,-25.7 pic=🌻 scale=0.6
  - | at=-35.27,0,-67.79 pic=🌳 scale=2.65
  - | at=-32.58,0,-56.79 pic=🌴 scale=3.4
  - | at=31.61,0,-41.65 pic=🌻 scale=0.6
  - | at=12.62,0,-64.31 pic=🌳 scale=2.95
  - | at=22.78,0,3.51 pic=🌳 scale=3.17
  - | at=-29.33,0,-20.66 pic=🌳 scale=3.07
  - | at=19.4,0,14.45 pic=🌻 scale=0.6
  - | at=23.23,0,29.76 pic=🌻 scale=0.6
  - | at=-30.5,0,-28.42 pic=🌻 scale=0.6
  - | at=-24.73,0,13.49 pic=🌼 scale=0.6
  - | at=6.12,0,-62.43 pic=🌴 scale=3.2
  - | at=-13.34,0,27.58 pic=🌳 scale=2.72
  - | at=-23.77,0,29.71 pic=🌳 scale=3.25
  - | at=43.5,0,-21.37 pic=🌴 scale=2.86
  - | at=-18.98,0,-31.2 pic=🌻 scale=0.6
  - | at=41.64,0,-45.9 pic=🌲 scale=2.91
  - | at=15.62,0,-73.23 pic=🌷 scale=0.6
  - | at=40.88,0,-69.88 pic=🌳 scale=2.66
  - | at=28.8,0,-52.81 pic=🌳 scale=2.91
  - | at=-11.56,0,-66.78 pic=🌲 scale=3.35
  - | at=-41.29,0,16.38 pic=🌲 scale=3.14
  - | at=-36.84,0,-63.4 pic=🌻 scale=0.6
  - | at=46.3,0,-39.27 pic=🌲 scale=2.86
  - | at=-8.54,0,-29.14 pic=🌼 scale=0.6
  - | at=38.55,0,10.64 pic=🌳 scale=3.02
  - | at=5.85,0,-65 pic=🌲 scale=2.71
  - | at=34.19,0,14.29 pic=🌷 scale=0.6
  - | at=8.15,0,-73.91 pic=🌺 scale=0.6
  - | at=-24.4,0,-5.64 pic=🌻 scale=0.6
  - | at=-25.4,0,8.35 pic=🌴 scale=2.91
  - | at=-2.25,0,-41.82 pic=🌳 scale=3.15
  - | at=29.12,0,-68.6 pic=🌳 scale=2.98
  - | at=-26.58,0,-69.87 pic=🌺 scale=0.6
  - | at=44.3,0,5.02 pic=🌻 scale=0.6
  - | at=-33.98,0,-2.01 pic=🌼 scale=0.6
  - | at=-13.26,0,-61.81 pic=🌻 scale=0.6
  - | at=0.21,0,15.64 pic=🌻 scale=0.6
  - | at=-39.2,0,-54.52 pic=🌻 scale=0.6
  - | at=27.19,0,-10.6 pic=🌷 scale=0.6
  - | at=10.02,0,4.15 pic=🌲 scale=2.82
  - | at=-20.61,0,-69.31 pic=🌻 scale=0.6
  - | at=-24.35,0,-62.45 pic=🌻 scale=0.6
  - | at=-38.79,0,-31.05 pic=🌳 scale=2.61
  - | at=25,0,-70.35 pic=🌲 scale=3.4
  - | at=-19.49,0,-66.77 pic=🌳 scale=3.21
  - | at=42.37,0,-60.76 pic=🌲 scale=2.7
  - | at=-11.89,0,-34.91 pic=🌳 scale=2.69
  - | at=-33.36,0,1.91 pic=🌳 scale=2.82
  - | at=27.69,0,-49.76 pic=🌳 scale=3.18
  - | at=-29.35,0,-36.15 pic=🌳 scale=3.04
  - | at=-28.4,0,11.7 pic=🌲 scale=3.38
  - | at=-31.87,0,-4.78 pic=🌲 scale=2.93
  - | at=-15.2,0,-10.46 pic=🌼 scale=0.6
  - | at=37.43,0,26.99 pic=🌳 scale=3.32
  - | at=42.17,0,-49.94 pic=🌺 scale=0.6
  - | at=-32.58,0,7 pic=🌺 scale=0.6
  - | at=-29.11,0,-66.58 pic=🌴 scale=2.95
  - | at=-37.42,0,-25.79 pic=🌴 scale=3.1
  - | at=48.24,0,0.35 pic=🌳 scale=2.89
  - | at=-30.79,0,-13.18 pic=🌲 scale=3.2
  - | at=-22.61,0,-65.43 pic=🌳 scale=2.83
  - | at=40.41,0,3.18 pic=🌴 scale=3.29
  - | at=37.12,0,-74.32 pic=🌴 scale=3.1
  - | at=-21.21,0,16.85 pic=🌺 scale=0.6
  - | at=-17.62,0,0.83 pic=🌲 scale=2.6
  - | at=45.11,0,27.85 pic=🌳 scale=2.75
  - | at=-37.97,0,9.73 pic=🌴 scale=3.11
  - | at=36.26,0,-29.96 pic=🌳 scale=3.22
  - | at=-2.22,0,15.26 pic=🌲 scale=3.05
  - | at=-30.28,0,-30.74 pic=🌳 scale=3.01
  - | at=-25,0,-36.95 pic=🌼 scale=0.6
  - | at=-28.61,0,-2.35 pic=🌴 scale=2.66
  - | at=38.09,0,-19.68 pic=🌴 scale=3.05
  - | at=30.16,0,-73.83 pic=🌳 scale=2.9
  - | at=30.11,0,-6.49 pic=🌳 scale=2.66
  - | at=34.85,0,8.49 pic=🌲 scale=3.29
  - | at=-24.75,0,4 pic=🌲 scale=2.68
  - | at=32.37,0,12.19 pic=🌲 scale=2.9
  - | at=29.46,0,-2.04 pic=🌻 scale=0.6
  - | at=-37.63,0,-1.14 pic=🌲 scale=3.4
  - | at=46.37,0,-35.61 pic=🌲 scale=3.23
  - | at=40.88,0,11.91 pic=🌳 scale=2.89
  - | at=-32.97,0,27.17 pic=🌺 scale=0.6
  - | at=40.64,0,-1.65 pic=🌳 scale=3.15
  - | at=-17.18,0,-62.14 pic=🌳 scale=3.35
  - | at=44.56,0,-59.73 pic=🌳 scale=2.64
  - | at=29.09,0,-71.65 pic=🌳 scale=2.89
  - | at=-12.41,0,-39.6 pic=🌻 scale=0.6
  - | at=-37.9,0,-68.32 pic=🌳 scale=3.3
  - | at=31.96,0,27.34 pic=🌳 scale=2.93
  - | at=-33.27,0,-12 pic=🌺 scale=0.6
  - | at=-27.1,0,-34.35 pic=🌼 scale=0.6
  - | at=36.81,0,-58.98 pic=🌺 scale=0.6
  - | at=15.24,0,30.37 pic=🌲 scale=3.19
  - | at=-39.53,0,-56.98 pic=🌳 scale=2.85
  - | at=33.96,0,-6.6 pic=🌳 scale=2.77
  - | at=35.46,0,-72.46 pic=🌴 scale=2.85
  - | at=-41.27,0,-71.57 pic=🌴 scale=3.14
  - | at=31.83,0,-52.64 pic=🌲 scale=3.16
  - | at=6.28,0,-69.64 pic=🌳 scale=2.78
  - | at=-11.95,0,-31.71 pic=🌲 scale=2.85
  - | at=48.26,0,15.39 pic=🌲 scale=3
  - | at=2.37,0,7.44 pic=🌷 scale=0.6
  - | at=22.7,0,-73.44 pic=🌳 scale=3.23
  - | at=-33.03,0,4.19 pic=🌺 scale=0.6
  - | at=44.27,0,15.73 pic=🌻 scale=0.6
  - | at=-14.15,0,-69.33 pic=🌴 scale=3.13
  - | at=37.3,0,-38.65 pic=🌳 scale=3.3
  - | at=37.16,0,-26.51 pic=🌴 scale=2.98
  - | at=-14.75,0,-66.56 pic=🌲 scale=2.85
  - | at=36.43,0,-35.02 pic=🌴 scale=2.93
  - | at=-39.11,0,17.36 pic=🌲 scale=3.28
  - | at=-11.95,0,12.8 pic=🌻 scale=0.6
  - | at=-41.39,0,-58.64 pic=🌲 scale=2.65
  - | at=-19.63,0,4.56 pic=🌴 scale=2.97
  - | at=-21.15,0,-41.71 pic=🌺 scale=0.6
  - | at=-23.34,0,-18.13 pic=🌺 scale=0.6
  - | at=-35.28,0,-36.19 pic=🌼 scale=0.6
  - | at=10.15,0,14.86 pic=🌴 scale=2.85
  - | at=-40.68,0,-27.27 pic=🌴 scale=3.31
  - | at=-5.18,0,26.88 pic=🌺 scale=0.6
  - | at=-36.98,0,-9.97 pic=🌴 scale=2.61
  - | at=38.09,0,-41.35 pic=🌳 scale=3.03
  - | at=30.18,0,-66.38 pic=🌳 scale=2.79
  - | at=38.49,0,17.48 pic=🌲 scale=2.98
  - | at=37.5,0,-2.05 pic=🌻 scale=0.6
  - | at=-38.34,0,-38.46 pic=🌴 scale=2.9
  - | at=-23.29,0,9.93 pic=🌷 scale=0.6
  - | at=39.51,0,-60.35 pic=🌳 scale=3.35
  - | at=17.7,0,5.7 pic=🌺 scale=0.6
  - | at=-20.39,0,-35.47 pic=🌼 scale=0.6
  - | at=-35.02,0,-4.62 pic=🌻 scale=0.6
  - | at=40,0,15.24 pic=🌳 scale=3.06
  - | at=45.63,0,-73.32 pic=🌺 scale=0.6
  - | at=-29.92,0,-45.32 pic=🌺 scale=0.6
  - | at=-39.24,0,2.01 pic=🌲 scale=3.01
  - | at=42.78,0,-67.3 pic=🌲 scale=3.28
  - | at=-18.59,0,-28.91 pic=🌷 scale=0.6
  - | at=30.09,0,-62.93 pic=🌴 scale=2.79
  - | at=-25.39,0,-65.09 pic=🌲 scale=3.3
  - | at=47.22,0,-16.59 pic=🌲 scale=3.13
  - | at=-37.4,0,15.06 pic=🌴 scale=2.89
  - | at=33.89,0,-67.88 pic=🌴 scale=2.61
  - | at=-37.58,0,-18.84 pic=🌲 scale=3.23
  - | at=-28.55,0,-5.49 pic=🌼 scale=0.6
  - | at=39.07,0,-7.89 pic=🌲 scale=2.99
  - | at=8.81,0,-65.95 pic=🌲 scale=2.64
  - | at=15.91,0,-65.44 pic=🌼 scale=0.6
  - | at=38.33,0,-44.93 pic=🌼 scale=0.6
  - | at=-40.45,0,27.41 pic=🌲 scale=2.71
  - | at=38.2,0,30.14 pic=🌲 scale=2.79
  - | at=32.29,0,4.12 pic=🌲 scale=3.29
  - | at=45.5,0,-31.48 pic=🌳 scale=2.72
  - | at=-19.32,0,13.51 pic=🌺 scale=0.6
  - | at=42.49,0,-36.14 pic=🌴 scale=2.67
  - | at=-39.4,0,-61.45 pic=🌺 scale=0.6
  - | at=25.01,0,-41.97 pic=🌳 scale=3.27
  - | at=28.31,0,0.46 pic=🌳 scale=2.99
  - | at=46.82,0,-11.45 pic=🌳 scale=2.71
  - | at=42.71,0,2.53 pic=🌲 scale=3.29
  - | at=47.01,0,5.78 pic=🌷 scale=0.6
  - | at=-17.32,0,-11.8 pic=🌺 scale=0.6
  - | at=36.13,0,5.33 pic=🌼 scale=0.6
  - | at=17.89,0,26.52 pic=🌳 scale=2.92
  - | at=26.13,0,-63.88 pic=🌳 scale=3.13
  - | at=-22.61,0,26.82 pic=🌴 scale=2.72
  - | at=47.36,0,-27.11 pic=🌲 scale=2.93
  - | at=-39.65,0,-49.94 pic=🌺 scale=0.6
  - | at=43.63,0,-10.1 pic=🌷 scale=0.6
  - | at=44.44,0,-18.14 pic=🌷 scale=0.6
  - | at=25.15,0,-0.65 pic=🌳 scale=2.88
  - | at=-40.22,0,-52.19 pic=🌳 scale=2.72
  - | at=-0.91,0,-73.01 pic=🌲 scale=3.02
  - | at=16.95,0,-67.61 pic=🌼 scale=0.6
  - | at=25.41,0,-55.31 pic=🌼 scale=0.6
  - | at=-3.34,0,-72.67 pic=🌳 scale=2.95
  - | at=-37.1,0,-60.83 pic=🌲 scale=3.31
  - | at=44.16,0,-56.41 pic=🌼 scale=0.6
  - | at=-21.23,0,-20.93 pic=🌼 scale=0.6
  - | at=38.16,0,-66.13 pic=🌳 scale=2.63
  - | at=42.94,0,10.19 pic=🌲 scale=3.17
  - | at=-31.7,0,-20.91 pic=🌳 scale=3.28
  - | at=-15.3,0,-32.56 pic=🌲 scale=3.36
  - | at=23.15,0,-65.61 pic=🌴 scale=2.65
  - | at=-34.38,0,-30.34 pic=🌲 scale=3.31
  - | at=-33.17,0,16.56 pic=🌷 scale=0.6
  - | at=25.36,0,-51.61 pic=🌻 scale=0.6
  - | at=-40.44,0,-9.05 pic=🌼 scale=0.6
  - | at=34.32,0,-41.98 pic=🌲 scale=3.29
  - | at=-26.04,0,-39.99 pic=🌺 scale=0.6
  - | at=18.63,0,-62.82 pic=🌼 scale=0.6
  - | at=-35.57,0,-32.76 pic=🌳 scale=3.3
  - | at=39.61,0,-53.49 pic=🌲 scale=2.68
  - | at=22.78,0,-0.71 pic=🌻 scale=0.6
  - | at=-32.42,0,13.25 pic=🌼 scale=0.6
  - | at=-38.22,0,-70.77 pic=🌺 scale=0.6
  - | at=0.69,0,-69.02 pic=🌲 scale=2.63
  - | at=4.29,0,-43.11 pic=🌼 scale=0.6
  - | at=-40.4,0,-0.15 pic=🌳 scale=3.16
  - | at=38.35,0,-14.8 pic=🌲 scale=3.31
  - | at=-29.08,0,-60.73 pic=🌳 scale=2.92
  - | at=-36.99,0,6.95 pic=🌼 scale=0.6
  - | at=-10.73,0,29.86 pic=🌳 scale=2.92
  - | at=-33.36,0,-47.56 pic=🌲 scale=2.8
  - | at=40.09,0,-32.13 pic=🌳 scale=2.8
  - | at=-12.15,0,-37.27 pic=🌳 scale=3.19
  - | at=10.29,0,10.66 pic=🌳 scale=2.85
  - | at=-26.06,0,-2.82 pic=🌷 scale=0.6
  - | at=30.28,0,-59.99 pic=🌷 scale=0.6
  - | at=-9.68,0,27.08 pic=🌺 scale=0.6
  - | at=-30.46,0,14.98 pic=🌴 scale=3.01
  - | at=-40.67,0,-37.36 pic=🌲 scale=3.39
  - | at=35.46,0,28.56 pic=🌷 scale=0.6
  - | at=46.77,0,-45.31 pic=🌺 scale=0.6
  - | at=-38.3,0,-47.56 pic=🌲 scale=2.78
  - | at=43.29,0,-69.69 pic=🌳 scale=3.01
  - | at=-26.12,0,0.52 pic=🌼 scale=0.6
  - | at=-20.52,0,-37.77 pic=🌼 scale=0.6
  - | at=25.38,0,11.8 pic=🌲 scale=3.3
  - | at=-21.39,0,-1.65 pic=🌷 scale=0.6
  - | at=-39.52,0,-5.96 pic=🌴 scale=2.98
  - | at=41.29,0,0.72 pic=🌲 scale=3.11
  - | at=-36.72,0,12.67 pic=🌷 scale=0.6
  - | at=45.38,0,-3.93 pic=🌼 scale=0.6
  - | at=32.16,0,-2.32 pic=🌻 scale=0.6
  - | at=-25.22,0,16.22 pic=🌳 scale=3.33
  - | at=42.29,0,-58.38 pic=🌼 scale=0.6
  - | at=34.6,0,-4.11 pic=🌳 scale=2.79
  - | at=21.09,0,8.55 pic=🌴 scale=3.25
  - | at=38.23,0,-68.63 pic=🌲 scale=3.15
  - | at=11.8,0,-69.57 pic=🌷 scale=0.6
  - | at=-15.87,0,16.9 pic=🌼 scale=0.6
  - | at=41.7,0,-24.51 pic=🌼 scale=0.6
  - | at=-11.55,0,-55.68 pic=🌷 scale=0.6
  - | at=41.45,0,-4.06 pic=🌻 scale=0.6
  - | at=48.27,0,-37.17 pic=🌼 scale=0.6
  - | at=36.81,0,-56.45 pic=🌴 scale=2.76
  - | at=31.52,0,17.58 pic=🌴 scale=3.08
  - | at=-22.41,0,-73.17 pic=🌳 scale=2.74
  - | at=30.08,0,-9.59 pic=🌻 scale=0.6
  - | at=-34.77,0,6.21 pic=🌳 scale=2.93
  - | at=10.82,0,1.22 pic=🌲 scale=2.81
  - | at=-35.24,0,-27.88 pic=🌲 scale=3.17
  - | at=41.01,0,-10.85 pic=🌲 scale=3.25
  - | at=26.18,0,9.01 pic=🌲 scale=3.22
  - | at=-26.92,0,29.64 pic=🌻 scale=0.6
  - | at=-31.18,0,-42.94 pic=🌻 scale=0.6
  - | at=44.84,0,-12.96 pic=🌲 scale=3.24
  - | at=19.84,0,-73.62 pic=🌺 scale=0.6
  - | at=-18.95,0,-40.22 pic=🌷 scale=0.6
  - | at=-24.37,0,-13.41 pic=🌲 scale=3.25
  - | at=35.18,0,-65.61 pic=🌳 scale=3.22
  - | at=-17.12,0,-24.11 pic=🌺 scale=0.6
  - | at=4.34,0,9.04 pic=🌻 scale=0.6
  - | at=-32.82,0,-59.5 pic=🌲 scale=2.63
  - | at=-16.54,0,28.37 pic=🌳 scale=3.4
  - | at=26.39,0,14.04 pic=🌳 scale=3.29
  - | at=-41,0,-34.7 pic=🌳 scale=2.66
  - | at=-7.83,0,-42.18 pic=🌻 scale=0.6
  - | at=-22.31,0,2.54 pic=🌷 scale=0.6
  - | at=30.6,0,-47.01 pic=🌴 scale=2.95
  - | at=-1.09,0,8.65 pic=🌻 scale=0.6
  - | at=38.24,0,-63.48 pic=🌳 scale=3.26
  - | at=-36.2,0,-58.52 pic=🌲 scale=3.02
  - | at=29.97,0,3.3 pic=🌲 scale=3.17
  - | at=-18.69,0,-9.4 pic=🌻 scale=0.6
  - | at=48.22,0,-41.89 pic=🌴 scale=3.27
  - | at=-40.22,0,-11.91 pic=🌳 scale=2.68
  - | at=18.01,0,-2.57 pic=🌷 scale=0.6
  - | at=29.05,0,-56.6 pic=🌳 scale=3.26
  - | at=-4.53,0,-70.54 pic=🌷 scale=0.6
  - | at=-33.79,0,-22.55 pic=🌳 scale=2.93
  - | at=43.39,0,-28.15 pic=🌲 scale=3.38
  - | at=28.22,0,-61.37 pic=🌳 scale=2.89
  - | at=21.28,0,-71.52 pic=🌴 scale=2.73
  - | at=9.83,0,-62.79 pic=🌲 scale=2.97
  - | at=-15.14,0,2.06 pic=🌷 scale=0.6
  - | at=24.19,0,16.55 pic=🌲 scale=2.7
  - | at=32.99,0,-56.08 pic=🌲 scale=3.11
  - | at=15.59,0,27.05 pic=🌳 scale=2.61
  - | at=-35.23,0,-39.67 pic=🌲 scale=3.3
  - | at=-30.18,0,-69.39 pic=🌴 scale=2.71
  - | at=40.33,0,-66.91 pic=🌳 scale=3.32
  - | at=36.43,0,-7.09 pic=🌳 scale=3.29
  - | at=-36.74,0,26.87 pic=🌲 scale=2.88
  - | at=20.24,0,-66.17 pic=🌴 scale=2.94
  - | at=-32.67,0,-18.16 pic=🌲 scale=3.02
  - | at=-40.96,0,-20.89 pic=🌳 scale=2.97
  - | at=3.13,0,-68.94 pic=🌻 scale=0.6
  - | at=12.69,0,3.86 pic=🌳 scale=3.04
  - | at=-19.39,0,-23.6 pic=🌺 scale=0.6
  - | at=36.97,0,12.78 pic=🌴 scale=2.64
  - | at=-38.44,0,-41.6 pic=🌳 scale=3.07
  - | at=-38.85,0,-35.63 pic=🌳 scale=3.05
  - | at=42.91,0,-73.53 pic=🌷 scale=0.6
  - | at=40.76,0,-22.09 pic=🌲 scale=2.98
  - | at=34.97,0,11.03 pic=🌲 scale=3.04
  - | at=-17.1,0,-5.15 pic=🌷 scale=0.6
  - | at=-9.9,0,15.91 pic=🌳 scale=3.35
  - | at=-23.76,0,-0.68 pic=🌴 scale=3.21
  - | at=-34.26,0,-50.85 pic=🌼 scale=0.6
  - | at=-17.24,0,10.96 pic=🌷 scale=0.6
  - | at=-39.72,0,29.81 pic=🌻 scale=0.6
  - | at=-2.93,0,-62.32 pic=🌻 scale=0.6
  - | at=-32.44,0,-25.64 pic=🌲 scale=3.4
  - | at=45.5,0,-23.97 pic=🌷 scale=0.6
  - | at=32.95,0,30.03 pic=🌼 scale=0.6
  - | at=-15.03,0,-2.45 pic=🌺 scale=0.6
  - | at=-32.8,0,-74.39 pic=🌺 scale=0.6
  - | at=47.23,0,-63.17 pic=🌴 scale=2.85
  - | at=-1.87,0,-70.53 pic=🌴 scale=2.98
  - | at=35.27,0,-9.42 pic=🌺 scale=0.6
  - | at=-40.17,0,4.6 pic=🌲 scale=3.38
  - | at=32.36,0,-44.15 pic=🌲 scale=2.67
  - | at=47.8,0,8.86 pic=🌴 scale=2.8
  - | at=-35.79,0,-43.01 pic=🌳 scale=2.66
  - | at=17.37,0,15.96 pic=🌳 scale=3.07
  - | at=46.96,0,-48.78 pic=🌺 scale=0.6
  - | at=42.44,0,-63.97 pic=🌳 scale=2.84
  - | at=-29.58,0,-0.12 pic=🌴 scale=2.96
  - | at=48.17,0,-20.88 pic=🌻 scale=0.6
  - | at=-29.53,0,-54 pic=🌺 scale=0.6
  - | at=19.91,0,16.7 pic=🌳 scale=2.94
  - | at=-9.31,0,-67.98 pic=🌻 scale=0.6
  - | at=-25.69,0,10.84 pic=🌳 scale=3.32
  - | at=42.29,0,14.53 pic=🌻 scale=0.6
  - | at=28.45,0,-4.58 pic=🌲 scale=2.86
  - | at=9.77,0,7.56 pic=🌺 scale=0.6
  - | at=-27.75,0,-64.19 pic=🌲 scale=3.33
  - | at=4.07,0,-40.76 pic=🌷 scale=0.6
  - | at=-8.65,0,-70.57 pic=🌴 scale=3.25
  - | at=-25.25,0,27.78 pic=🌴 scale=2.78
  - | at=-35.02,0,-18.43 pic=🌲 scale=3.28
  - | at=25.61,0,-44.51 pic=🌴 scale=2.79
  - | at=1.65,0,28.69 pic=🌲 scale=2.93
  - | at=-27.11,0,-22.78 pic=🌳 scale=3.02
  - | at=-20.97,0,-25.37 pic=🌼 scale=0.6
  - | at=-4.21,0,-65.67 pic=🌻 scale=0.6
  - | at=46.57,0,-1.38 pic=🌼 scale=0.6
  - | at=19.99,0,10.62 pic=🌲 scale=2.89
  - | at=34.65,0,-47.86 pic=🌲 scale=2.89
  - | at=-3.45,0,-44.69 pic=🌺 scale=0.6
  - | at=17.51,0,0.22 pic=🌺 scale=0.6
  - | at=-20.23,0,-15.44 pic=🌺 scale=0.6
  - | at=-27.72,0,-31.57 pic=🌻 scale=0.6
  - | at=32.43,0,0.84 pic=🌲 scale=3.17
  - | at=22.88,0,-68.57 pic=🌳 scale=2.79
  - | at=-27.27,0,-59.16 pic=🌻 scale=0.6
  - | at=48.03,0,-33.79 pic=🌴 scale=2.65
  - | at=-27.97,0,-15.28 pic=🌲 scale=3.26
  - | at=-14.86,0,7.56 pic=🌺 scale=0.6
  - | at=-29.97,0,-8.92 pic=🌴 scale=3.29
  - | at=-5.91,0,-73.03 pic=🌳 scale=2.73
  - | at=-19.74,0,1.96 pic=🌳 scale=3.33
  - | at=20.01,0,4.67 pic=🌳 scale=2.81
  - | at=-9.03,0,-52.54 pic=🌼 scale=0.6
  - | at=1.29,0,-66.78 pic=🌳 scale=3.15
  - | at=0.29,0,-40.59 pic=🌺 scale=0.6
  - | at=47.79,0,-5.31 pic=🌲 scale=3.07
  - | at=-17.81,0,26.44 pic=🌲 scale=3.19
  - | at=40.43,0,-43.34 pic=🌺 scale=0.6
  - | at=44.18,0,-1.12 pic=🌺 scale=0.6
  - | at=12.93,0,9.92 pic=🌳 scale=3.09
  - | at=-18.7,0,17.04 pic=🌴 scale=2.81
  - | at=29.14,0,28.52 pic=🌳 scale=2.9
  - | at=-7.47,0,-66.01 pic=🌴 scale=2.84
  - | at=1.17,0,9.77 pic=🌺 scale=0.6
  - | at=-11.13,0,-69.83 pic=🌲 scale=2.82
  - | at=31.44,0,-69.82 pic=🌲 scale=2.93
  - | at=-10.02,0,8.66 pic=🌻 scale=0.6
  - | at=43.06,0,-53.96 pic=🌲 scale=3.34
  - | at=3.33,0,-65.24 pic=🌳 scale=3.3
  - | at=48.23,0,27.49 pic=🌲 scale=3.24
  - | at=10.96,0,-66.8 pic=🌲 scale=3.07
  - | at=27.86,0,-7.07 pic=🌻 scale=0.6
  - | at=43.98,0,-39.99 pic=🌴 scale=2.88
  - | at=46.25,0,11.12 pic=🌳 scale=2.8
  - | at=6.89,0,14.12 pic=🌻 scale=0.6
  - | at=-29.17,0,17.52 pic=🌳 scale=3.02
  - | at=27.52,0,17.47 pic=🌼 scale=0.6
  - | at=15.66,0,-69.75 pic=🌷 scale=0.6
  - | at=-41.24,0,-14.13 pic=🌳 scale=2.82
  - | at=10.12,0,-1.77 pic=🌻 scale=0.6
  - | at=-32.46,0,-39.92 pic=🌻 scale=0.6
  - | at=-5.37,0,-43.22 pic=🌷 scale=0.6
  - | at=-31.43,0,29.22 pic=🌺 scale=0.6
  - | at=45.91,0,-20.33 pic=🌲 scale=3.09
  - | at=6.04,0,11.33 pic=🌴 scale=3.38
  - | at=-23.49,0,-32.05 pic=🌴 scale=2.94
  - | at=-29.14,0,7.86 pic=🌴 scale=3.3
  - | at=-40.63,0,9.72 pic=🌲 scale=3.31
  - | at=44.8,0,-62.53 pic=🌲 scale=2.86
  - | at=-18,0,-34.86 pic=🌺 scale=0.6
  - | at=25.4,0,-48.31 pic=🌲 scale=2.76
  - | at=13.28,0,0.51 pic=🌷 scale=0.6
  - | at=-26.44,0,-19.8 pic=🌳 scale=2.77
  - | at=16.77,0,2.57 pic=🌲 scale=2.96
  - | at=-4.42,0,-40.53 pic=🌴 scale=2.69
  - | at=-10.67,0,-61.46 pic=🌷 scale=0.6
  - | at=-5.81,0,29.57 pic=🌳 scale=3.11
  - | at=46.49,0,17.17 pic=🌲 scale=2.91
  - | at=-26.47,0,-67.19 pic=🌳 scale=2.96
  - | at=-36.52,0,-6.71 pic=🌺 scale=0.6
  - | at=46.97,0,30.04 pic=🌻 scale=0.6
  - | at=29.01,0,-42.61 pic=🌳 scale=2.7
  - | at=-15.62,0,-7.6 pic=🌼 scale=0.6
  - | at=-37.9,0,-33.28 pic=🌺 scale=0.6
  - | at=-28.98,0,-39.22 pic=🌼 scale=0.6
  - | at=-30.38,0,-23.61 pic=🌺 scale=0.6
  - | at=-22.27,0,-61.27 pic=🌳 scale=3.36
  - | at=-18.58,0,8.16 pic=🌳 scale=2.85
  - | at=-29.34,0,-17.86 pic=🌳 scale=3.17
  - | at=-24.27,0,-8.01 pic=🌲 scale=3.38
  - | at=-32.27,0,-31.92 pic=🌻 scale=0.6
  - | at=46.77,0,-67.29 pic=🌲 scale=3.13
  - | at=-29.24,0,-57.26 pic=🌼 scale=0.6
  - | at=46.75,0,-52.33 pic=🌲 scale=3.26
  - | at=7.4,0,4.78 pic=🌻 scale=0.6
  - | at=-40.46,0,-63.63 pic=🌷 scale=0.6
  - | at=-31.13,0,-49.3 pic=🌻 scale=0.6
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
s07_dt01
  - | at=9.2,0,-15.6 floor=3.6,23.6,#f3ead8,#eadfc8
  - | at=9.2,0,-3.8 wall=3.6,0.5,#f3e2c7
  - | at=11,0,-26.77 turn=90 wall=1.25,0.5,#f3e2c7
  - | at=11,0,-21.12 turn=90 wall=6.45,0.5,#f3e2c7
  - | at=11,0,-12.1 turn=90 wall=8,0.5,#f3e2c7
  - | at=11,0,-5.05 turn=90 wall=2.5,0.5,#f3e2c7
  - | at=7.4,0,-8.1 turn=90 wall=8.6,0.5,#f3e2c7
s07_dt02
  - | at=8.3,0,-33.2 floor=5.4,11.6,#f3ead8,#eadfc8
  - | at=11,0,-33.2 turn=90 wall=11.6,0.5,#f3e2c7
  - | at=5.6,0,-36.45 turn=90 wall=5.1,0.5,#f3e2c7
  - | at=5.6,0,-29.75 turn=90 wall=4.7,0.5,#f3e2c7
s07_dt03
  - | at=8.3,0,-44.25 floor=5.4,10.5,#f3ead8,#eadfc8
  - | at=17.8,0,-25.4 floor=13.6,4,#f3ead8,#eadfc8
  - | at=11,0,-47.2 turn=90 wall=4.6,0.5,#f3e2c7
  - | at=11,0,-41.05 turn=90 wall=4.1,0.5,#f3e2c7
  - | at=5.6,0,-49.45 wall=0.2,0.5,#f3e2c7
  - | at=5.6,0,-43.3 turn=90 wall=8.6,0.5,#f3e2c7
  - | at=16.95,0,-23.4 wall=11.9,0.5,#f3e2c7
  - | at=14.7,0,-27.4 wall=7.4,0.5,#f3e2c7
  - | at=22.4,0,-27.4 wall=4.4,0.5,#f3e2c7
s07_dt04
  - | at=8.3,0,-54.95 floor=5.4,10.9,#f3ead8,#eadfc8
  - | at=8.3,0,-60.4 wall=5.4,1.4,#fbf0dc
  - | at=11,0,-57.95 turn=90 wall=4.9,0.5,#f3e2c7
  - | at=11,0,-51.6 turn=90 wall=4.2,0.5,#f3e2c7
  - | at=5.6,0,-59.37 turn=90 wall=2.06,0.5,#f3e2c7
  - | at=5.6,0,-53.02 turn=90 wall=7.04,0.5,#f3e2c7
s07_dt05
  - | at=29.5,0,-25.4 floor=9.8,4,#f3ead8,#eadfc8
  - | at=29.55,0,-23.4 wall=9.7,0.5,#f3e2c7
  - | at=28.15,0,-27.4 wall=7.1,0.5,#f3e2c7
  - | at=33.95,0,-27.4 wall=0.9,0.5,#f3e2c7
  - | at=34.4,0,-25.4 turn=90 wall=4,1.4,#fbf0dc
s07_dt06
  - | at=-4.2,0,-48.55 floor=19.6,3.9,#f3ead8,#eadfc8
  - | at=-4.2,0,-46.6 wall=19.6,0.5,#f3e2c7
  - | at=-4.2,0,-50.5 wall=19.6,0.5,#f3e2c7
  - | at=-14,0,-49.95 turn=90 wall=1.1,0.5,#f3e2c7
  - | at=-14,0,-47.1 turn=90 wall=1,0.5,#f3e2c7
s07_fj01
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
s07_fj02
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
s07_fj03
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
s07_fj04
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
s07_fj05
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
s07_fj06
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
s07_fj07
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
s07_fj08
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
s07_fj09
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
s07_fj10
  - | at=-1.2,0,-55.45 floor=13.6,9.9,#d6cbef,#c8bae8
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
s07_fj11
  - | at=-20.7,0,-50.25 floor=13.4,14.5,#f0cfe8,#e6bfdd
  - | at=-20.7,0,-43 wall=13.4,0.5,#f3e2c7
  - | at=-20.7,0,-57.5 wall=13.4,1.4,#fbf0dc
  - | at=-14,0,-54 turn=90 wall=7,1.4,#fbf0dc
  - | at=-14,0,-44.8 turn=90 wall=3.6,1.4,#fbf0dc
  - | at=-27.4,0,-50.25 turn=90 wall=14.5,0.5,#f3e2c7
  - | at=-25.84,0,-46.16 wall=2.4,0.5,#f3e2c7
  - | at=-25.84,0,-48.89 wall=2.4,0.5,#f3e2c7
  - | at=-25.84,0,-51.61 wall=2.4,0.5,#f3e2c7
  - | at=-25.84,0,-54.34 wall=2.4,0.5,#f3e2c7
  click_1014 | at=-20.7,0,-50.25 box=13.4,0.4,14.5 click=1014
    centerPoint | at=0,0.5,0
  wall01
    - | at=-14,0,-48.5 turn=90 wall=1.8,0.9,#e0a060
    - | at=-14,0,-48.5 pic=🚧 scale=0.9
  ktv_0 | at=-25.25,0,-44.8
    - | at=0,0,0 pic=🛋 scale=1.2
    - | at=-1.07,0.2,0 pic=📺 scale=1.2
  ktv_1 | at=-25.25,0,-47.52
    - | at=0,0,0 pic=🛋 scale=1.2
    - | at=-1.07,0.2,0 pic=📺 scale=1.2
  ktv_2 | at=-25.25,0,-50.25
    - | at=0,0,0 pic=🛋 scale=1.2
    - | at=-1.07,0.2,0 pic=📺 scale=1.2
  ktv_3 | at=-25.25,0,-52.98
    - | at=0,0,0 pic=🛋 scale=1.2
    - | at=-1.07,0.2,0 pic=📺 scale=1.2
  ktv_4 | at=-25.25,0,-55.7
    - | at=0,0,0 pic=🛋 scale=1.2
    - | at=-1.07,0.2,0 pic=📺 scale=1.2
  ktvzs_0
    0 | at=-26.05,0,-44.2
    1 | at=-26.05,0,-46.92
    2 | at=-26.05,0,-49.65
    3 | at=-26.05,0,-52.38
    4 | at=-26.05,0,-55.1
  ktvzs_1
    0 | at=-24.45,0,-44.2
    1 | at=-24.45,0,-46.92
    2 | at=-24.45,0,-49.65
    3 | at=-24.45,0,-52.38
    4 | at=-24.45,0,-55.1
  ktvzs_2
    0 | at=-26.05,0,-45.4
    1 | at=-26.05,0,-48.12
    2 | at=-26.05,0,-50.85
    3 | at=-26.05,0,-53.58
    4 | at=-26.05,0,-56.3
  ktvzs_3
    0 | at=-24.45,0,-45.4
    1 | at=-24.45,0,-48.12
    2 | at=-24.45,0,-50.85
    3 | at=-24.45,0,-53.58
    4 | at=-24.45,0,-56.3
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
  speed_1014 | at=-20.7,1,-50.25 fx=⚡ loop effect=1014
  fx_ktv_0 | at=-25.25,0.6,-44.8 fx=🎵 loop
  fx_ktv_1 | at=-25.25,0.6,-47.52 fx=🎵 loop
  fx_ktv_2 | at=-25.25,0.6,-50.25 fx=🎵 loop
  fx_ktv_3 | at=-25.25,0.6,-52.98 fx=🎵 loop
  fx_ktv_4 | at=-25.25,0.6,-55.7 fx=🎵 loop
  fx_unlock10 | at=-20.7,1,-50.25 fx=🔒 loop

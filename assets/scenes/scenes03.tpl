# Written by tools/layout.py.
Camera
garden
  - | at=6.8,-0.04,-19.4 floor=143.2,154,#b9e193,#b0db88
  - | at=0,-0.02,32.3 floor=120,5.4,#efe2c0,#e6d6ae
  - | at=-7.5,-0.02,21.15 floor=5,16.9,#efe2c0,#e6d6ae
  - | at=-26.91,0,19.82 pic=🌲 scale=3.14
  - | at=-13.37,0,-43.75 pic=🌼 scale=0.6
  - | at=47.38,0,-0.28 pic=🌴 scale=3.29
  - | at=43.29,0,-9.89 pic=🌳 scale=2.81
  - | at=36.93,0,-28.27 pic=🌲 scale=3.33
  - | at=38.61,0,-11.77 pic=🌳 scale=2.79
  - | at=-19.45,0,-47.69 pic=🌴 scale=2.89
  - | at=30.9,0,9.51 pic=🌴 scale=3.21
  - | at=-20.71,0,11.51 pic=🌴 scale=2.97
  - | at=8.05,0,15.81 pic=🌲 scale=2.96
  - | at=32.35,0,19.77 pic=🌲 scale=3.09
  - | at=13.94,0,-33.59 pic=🌻 scale=0.6
  - | at=42.05,0,-1.83 pic=🌻 scale=0.6
  - | at=25.15,0,27.18 pic=🌷 scale=0.6
  - | at=-29.03,0,1.2 pic=🌼 scale=0.6
  - | at=21.62,0,28.02 pic=🌲 scale=2.71
  - | at=-4.38,0,-47.87 pic=🌳 scale=2.67
  - | at=-31.74,0,9 pic=🌻 scale=0.6
  - | at=8.68,0,-65.2 pic=🌳 scale=3.24
  - | at=-21.5,0,-61.7 pic=🌳 scale=3.09
  - | at=22.02,0,20.12 pic=🌼 scale=0.6
  - | at=-13.26,0,-51.97 pic=🌺 scale=0.6
  - | at=42.05,0,36.04 pic=🌺 scale=0.6
  - | at=-27.83,0,-57.2 pic=🌻 scale=0.6
  - | at=-33.41,0,-61.78 pic=🌳 scale=2.69
  - | at=-14.24,0,-55.22 pic=🌼 scale=0.6
  - | at=-25.26,0,-62.91 pic=🌴 scale=2.96
  - | at=44.41,0,8.95 pic=🌴 scale=3.01
  - | at=14.22,0,24.51 pic=🌳 scale=3.07
  - | at=44.21,0,-53.3 pic=🌲 scale=3.15
  - | at=-25.27,0,-45.16 pic=🌲 scale=3.26
  - | at=38.43,0,-2.82 pic=🌷 scale=0.6
  - | at=27.5,0,-45.78 pic=🌲 scale=2.91
  - | at=-22.46,0,-30.22 pic=🌳 scale=2.8
  - | at=44.13,0,5.25 pic=🌺 scale=0.6
  - | at=43.72,0,16.64 pic=🌲 scale=3.27
  - | at=-1.75,0,-49.45 pic=🌳 scale=3.04
  - | at=13.78,0,18.02 pic=🌻 scale=0.6
  - | at=39.13,0,16.05 pic=🌳 scale=3.15
  - | at=-23.36,0,-35.17 pic=🌻 scale=0.6
  - | at=-25.99,0,-12.72 pic=🌳 scale=2.81
  - | at=47,0,14.45 pic=🌲 scale=2.72
  - | at=24.57,0,17.19 pic=🌲 scale=3.19
  - | at=35.39,0,-42.45 pic=🌲 scale=2.92
  - | at=18.99,0,17.84 pic=🌼 scale=0.6
  - | at=38.04,0,-55.15 pic=🌳 scale=3.21
  - | at=-11.52,0,28.58 pic=🌴 scale=2.99
  - | at=-33.55,0,-15.89 pic=🌴 scale=3.13
  - | at=-27.32,0,11.5 pic=🌺 scale=0.6
  - | at=24.63,0,-59.88 pic=🌲 scale=3.39
  - | at=-21.15,0,-36.57 pic=🌳 scale=2.6
  - | at=36.88,0,-33.94 pic=🌴 scale=2.99
  - | at=23.94,0,-34.52 pic=🌻 scale=0.6
  - | at=-26.25,0,-0.8 pic=🌳 scale=3.02
  - | at=-7.95,0,-57.51 pic=🌲 scale=2.73
  - | at=36.8,0,-18.37 pic=🌺 scale=0.6
  - | at=46.65,0,-43.38 pic=🌼 scale=0.6
  - | at=-25.72,0,-41.14 pic=🌻 scale=0.6
  - | at=-18.75,0,-51.1 pic=🌻 scale=0.6
  - | at=33.07,0,-30.49 pic=🌴 scale=3.34
  - | at=13.37,0,9.28 pic=🌲 scale=2.92
  - | at=9.39,0,-0.43 pic=🌻 scale=0.6
  - | at=-31.52,0,-29.62 pic=🌲 scale=3.33
  - | at=-33.12,0,-32.72 pic=🌴 scale=3.08
  - | at=-22.25,0,-44.56 pic=🌺 scale=0.6
  - | at=-4.53,0,-56.31 pic=🌼 scale=0.6
  - | at=-19.39,0,-58.97 pic=🌲 scale=2.82
  - | at=8.67,0,20.83 pic=🌴 scale=3.21
  - | at=43.94,0,-42.17 pic=🌺 scale=0.6
  - | at=5.98,0,23.48 pic=🌳 scale=3.1
  - | at=46.5,0,20.36 pic=🌴 scale=2.93
  - | at=2.95,0,24.24 pic=🌳 scale=3.07
  - | at=-27.52,0,-34.21 pic=🌳 scale=2.61
  - | at=4.76,0,-58.81 pic=🌷 scale=0.6
  - | at=-22.54,0,-14.18 pic=🌼 scale=0.6
  - | at=-3.63,0,-65.25 pic=🌲 scale=2.8
  - | at=-16.6,0,-59.98 pic=🌺 scale=0.6
  - | at=42.12,0,-11.9 pic=🌴 scale=3.14
  - | at=-25.24,0,18.02 pic=🌲 scale=2.77
  - | at=-17.41,0,-30.65 pic=🌼 scale=0.6
  - | at=23.29,0,5.9 pic=🌴 scale=2.62
  - | at=-30.62,0,-51.31 pic=🌻 scale=0.6
  - | at=28.9,0,18.55 pic=🌳 scale=3.08
  - | at=22.15,0,36.31 pic=🌼 scale=0.6
  - | at=28.15,0,-55.99 pic=🌲 scale=3.29
  - | at=44.39,0,-49.33 pic=🌴 scale=3.26
  - | at=-23.89,0,6.24 pic=🌷 scale=0.6
  - | at=38.05,0,4.18 pic=🌲 scale=2.77
  - | at=-25.83,0,15.07 pic=🌻 scale=0.6
  - | at=-29.04,0,-11 pic=🌲 scale=3.13
  - | at=-27.95,0,-17.39 pic=🌴 scale=2.83
  - | at=-23.09,0,-50.05 pic=🌳 scale=2.9
  - | at=41.13,0,-31.24 pic=🌲 scale=2.91
  - | at=-16.33,0,-42.54 pic=🌳 scale=3.25
  - | at=42.69,0,-15.14 pic=🌺 scale=0.6
  - | at=25.84,0,-42.84 pic=🌺 scale=0.6
  - | at=-14.21,0,-60.44 pic=🌻 scale=0.6
  - | at=-26.77,0,2.94 pic=🌲 scale=2.71
  - | at=11.37,0,12.5 pic=🌲 scale=2.68
  - | at=-33.13,0,3.19 pic=🌳 scale=3.17
  - | at=1,0,-40.93 pic=🌷 scale=0.6
  - | at=-32.51,0,12.11 pic=🌳 scale=2.88
  - | at=-1.09,0,27.34 pic=🌷 scale=0.6
  - | at=22.4,0,-57.24 pic=🌳 scale=3.07
  - | at=45.26,0,-7.07 pic=🌲 scale=2.95
  - | at=35.44,0,-50.55 pic=🌼 scale=0.6
  - | at=16.67,0,-62.55 pic=🌴 scale=3.27
  - | at=16.44,0,27.16 pic=🌼 scale=0.6
  - | at=22.72,0,-28.4 pic=🌳 scale=2.88
  - | at=-14.85,0,26.03 pic=🌺 scale=0.6
  - | at=-1.25,0,-61.29 pic=🌲 scale=2.69
  - | at=23.62,0,-64.44 pic=🌴 scale=3.12
  - | at=45.01,0,23.86 pic=🌳 scale=3.06
  - | at=26.36,0,-31.99 pic=🌲 scale=3.22
  - | at=-14.17,0,20.83 pic=🌳 scale=2.74
  - | at=-4.6,0,-53.59 pic=🌻 scale=0.6
  - | at=4.58,0,-52.99 pic=🌲 scale=2.74
  - | at=40.12,0,-0.04 pic=🌺 scale=0.6
  - | at=9.87,0,27.61 pic=🌲 scale=3.17
  - | at=-10.54,0,-62.62 pic=🌲 scale=2.77
  - | at=40.19,0,-46.39 pic=🌳 scale=3.34
  - | at=-18.34,0,17.63 pic=🌻 scale=0.6
  - | at=-24.14,0,-54.83 pic=🌴 scale=3
  - | at=45.12,0,-15.09 pic=🌲 scale=2.89
  - | at=26.21,0,-64.7 pic=🌼 scale=0.6
  - | at=9.7,0,-56.29 pic=🌳 scale=3.06
  - | at=8.99,0,-53.41 pic=🌲 scale=2.7
  - | at=-23.3,0,-41.2 pic=🌲 scale=3.14
  - | at=41.9,0,19.35 pic=🌼 scale=0.6
  - | at=-18.15,0,22.02 pic=🌳 scale=3.28
  - | at=-12.01,0,-38.24 pic=🌼 scale=0.6
  - | at=38.66,0,21.16 pic=🌲 scale=3.02
  - | at=38.64,0,-48.82 pic=🌺 scale=0.6
  - | at=-30.34,0,-8.08 pic=🌲 scale=3.04
  - | at=-14.89,0,-48.93 pic=🌳 scale=2.78
  - | at=-31.73,0,-2.17 pic=🌳 scale=3.33
  - | at=-29.26,0,-15.36 pic=🌳 scale=3.35
  - | at=4.16,0,-46.61 pic=🌻 scale=0.6
  - | at=47.38,0,-57.86 pic=🌳 scale=3.21
  - | at=0.24,0,19.5 pic=🌳 scale=3.07
  - | at=-31.33,0,-43.58 pic=🌴 scale=3.05
  - | at=35,0,13.11 pic=🌳 scale=2.62
  - | at=-9.82,0,-53.17 pic=🌲 scale=2.62
  - | at=-11.34,0,-40.96 pic=🌼 scale=0.6
  - | at=32.7,0,-41.28 pic=🌳 scale=3.1
  - | at=-14.17,0,-31.72 pic=🌼 scale=0.6
  - | at=46.5,0,-28.7 pic=🌲 scale=2.77
  - | at=-10.76,0,-56.78 pic=🌲 scale=3.05
  - | at=47.37,0,-61.07 pic=🌲 scale=2.67
  - | at=43.48,0,-46.37 pic=🌳 scale=3.34
  - | at=-31.4,0,-27.08 pic=🌳 scale=3.02
  - | at=40.41,0,-60.77 pic=🌻 scale=0.6
  - | at=-29.21,0,-20.29 pic=🌳 scale=2.78
  - | at=34.35,0,-62.09 pic=🌷 scale=0.6
  - | at=7.97,0,-62.92 pic=🌳 scale=2.62
  - | at=40.13,0,28.33 pic=🌲 scale=2.66
  - | at=21.47,0,-62.29 pic=🌷 scale=0.6
  - | at=-32.37,0,25.74 pic=🌼 scale=0.6
  - | at=38.73,0,-36.94 pic=🌳 scale=3.29
  - | at=44.19,0,-56.79 pic=🌲 scale=2.82
  - | at=46.83,0,-37.55 pic=🌲 scale=3.3
  - | at=-16.02,0,36.07 pic=🌺 scale=0.6
  - | at=23.83,0,23.84 pic=🌳 scale=2.93
  - | at=43.3,0,-22.56 pic=🌼 scale=0.6
  - | at=37.72,0,-40.59 pic=🌷 scale=0.6
  - | at=-22.76,0,-0.04 pic=🌼 scale=0.6
  - | at=47.26,0,3.36 pic=🌴 scale=3.39
  - | at=35.32,0,-54.91 pic=🌷 scale=0.6
  - | at=17.45,0,13.18 pic=🌼 scale=0.6
  - | at=43.35,0,-61.47 pic=🌴 scale=3.02
  - | at=35.35,0,-12.73 pic=🌷 scale=0.6
  - | at=17.24,0,-58.54 pic=🌻 scale=0.6
  - | at=-16.56,0,-4.67 pic=🌷 scale=0.6
  - | at=-28.26,0,-48.68 pic=🌲 scale=2.68
  - | at=-33.51,0,21.14 pic=🌳 scale=3.19
  - | at=43.92,0,-39.46 pic=🌼 scale=0.6
  - | at=15.65,0,-29.78 pic=🌷 scale=0.6
  - | at=38.26,0,-9.21 pic=🌻 scale=0.6
  - | at=-19.13,0,1.76 pic=🌻 scale=0.6
  - | at=28.4,0,4.18 pic=🌺 scale=0.6
  - | at=10.64,0,19.39 pic=🌳 scale=2.94
  - | at=15.42,0,-56.93 pic=🌻 scale=0.6
  - | at=-31.1,0,-22.15 pic=🌲 scale=3.16
  - | at=31.86,0,-38.01 pic=🌲 scale=2.82
  - | at=-2.22,0,-52.51 pic=🌼 scale=0.6
  - | at=-16.14,0,28.4 pic=🌳 scale=2.64
  - | at=8.82,0,12.06 pic=🌴 scale=3.16
  - | at=-18.94,0,24.32 pic=🌲 scale=3.02
  - | at=0.23,0,25.43 pic=🌲 scale=2.73
  - | at=21.17,0,13.77 pic=🌳 scale=3.08
  - | at=-33.2,0,-9.93 pic=🌲 scale=2.65
  - | at=42.78,0,-64.47 pic=🌳 scale=3.21
  - | at=-15.68,0,-34.29 pic=🌺 scale=0.6
  - | at=-7.11,0,-40.53 pic=🌲 scale=2.79
  - | at=-30,0,5.76 pic=🌼 scale=0.6
  - | at=27.31,0,6.89 pic=🌲 scale=3.23
  - | at=17.93,0,-54.79 pic=🌷 scale=0.6
  - | at=-16.83,0,6.31 pic=🌷 scale=0.6
  - | at=29.73,0,-31.12 pic=🌴 scale=3.32
  - | at=26.11,0,22.2 pic=🌴 scale=2.64
  - | at=-31.17,0,18.23 pic=🌻 scale=0.6
  - | at=-31.28,0,14.3 pic=🌺 scale=0.6
  - | at=-24.16,0,-26.34 pic=🌳 scale=2.98
  - | at=35.24,0,24.14 pic=🌲 scale=2.86
  - | at=29.59,0,-44.38 pic=🌲 scale=2.89
  - | at=16.12,0,18.52 pic=🌼 scale=0.6
  - | at=-26.8,0,-14.88 pic=🌴 scale=2.73
  - | at=37.05,0,-57.85 pic=🌳 scale=2.98
  - | at=-20.95,0,-39.64 pic=🌷 scale=0.6
  - | at=33.11,0,-52.53 pic=🌴 scale=3.2
  - | at=44.7,0,-33.09 pic=🌺 scale=0.6
  - | at=35.52,0,18.17 pic=🌳 scale=3.19
  - | at=25.16,0,9.35 pic=🌳 scale=3.28
  - | at=29.75,0,-34.95 pic=🌴 scale=2.72
  - | at=-5.81,0,-63.69 pic=🌳 scale=2.79
  - | at=-11.62,0,36.36 pic=🌲 scale=3.17
  - | at=-27.42,0,28.32 pic=🌺 scale=0.6
  - | at=36.97,0,8.75 pic=🌺 scale=0.6
  - | at=-17.06,0,-44.88 pic=🌲 scale=3.05
  - | at=5.21,0,17.7 pic=🌴 scale=3.05
  - | at=11.98,0,22.02 pic=🌲 scale=2.74
  - | at=35.99,0,-10.34 pic=🌷 scale=0.6
  - | at=37.67,0,-21.13 pic=🌳 scale=2.82
  - | at=16.98,0,9.59 pic=🌷 scale=0.6
  - | at=15.78,0,3.93 pic=🌲 scale=3.26
  - | at=0.51,0,-47.97 pic=🌲 scale=3.24
  - | at=-3.64,0,23.42 pic=🌳 scale=3.38
  - | at=1.8,0,-55.7 pic=🌻 scale=0.6
  - | at=-33.79,0,-7.48 pic=🌳 scale=3.02
  - | at=1.31,0,36 pic=🌲 scale=2.75
  - | at=31.87,0,22.44 pic=🌳 scale=2.99
  - | at=31.97,0,-58.59 pic=🌲 scale=2.92
  - | at=14.35,0,28.18 pic=🌻 scale=0.6
  - | at=19.46,0,36.53 pic=🌺 scale=0.6
  - | at=20.51,0,5.71 pic=🌺 scale=0.6
  - | at=46.81,0,-24.79 pic=🌷 scale=0.6
  - | at=3.42,0,20.63 pic=🌻 scale=0.6
  - | at=-32.69,0,-37.47 pic=🌴 scale=2.64
  - | at=11.61,0,3.91 pic=🌲 scale=3.11
  - | at=31.41,0,-64.46 pic=🌺 scale=0.6
  - | at=31.85,0,-46.77 pic=🌲 scale=3.32
  - | at=-20.76,0,7.33 pic=🌴 scale=3.17
  - | at=-23.07,0,22.92 pic=🌳 scale=2.72
  - | at=3.67,0,-38.39 pic=🌺 scale=0.6
  - | at=-27.71,0,-52.74 pic=🌲 scale=3.21
  - | at=23.54,0,-54.35 pic=🌼 scale=0.6
  - | at=-0.18,0,-43.2 pic=🌳 scale=2.75
  - | at=46.62,0,-63.88 pic=🌷 scale=0.6
  - | at=47.31,0,-47.57 pic=🌲 scale=3.12
  - | at=20.24,0,-53.55 pic=🌲 scale=3.1
  - | at=-18.2,0,-36.14 pic=🌲 scale=2.68
  - | at=-17.15,0,11.51 pic=🌼 scale=0.6
  - | at=10.85,0,-64.43 pic=🌴 scale=3.24
  - | at=39.99,0,-21.98 pic=🌳 scale=2.61
  - | at=16.72,0,-0.65 pic=🌻 scale=0.6
  - | at=-5.76,0,36.05 pic=🌲 scale=2.6
  - | at=15.1,0,14.27 pic=🌷 scale=0.6
  - | at=-11.68,0,21.34 pic=🌳 scale=3.23
  - | at=19.08,0,1.32 pic=🌼 scale=0.6
  - | at=-9.81,0,-47.24 pic=🌼 scale=0.6
  - | at=-1.98,0,18.3 pic=🌴 scale=2.67
  - | at=24.69,0,12.43 pic=🌲 scale=3.19
  - | at=1.88,0,-52.72 pic=🌴 scale=2.77
  - | at=14.99,0,36.55 pic=🌷 scale=0.6
  - | at=-19.38,0,14.66 pic=🌻 scale=0.6
  - | at=1.59,0,-63.58 pic=🌳 scale=2.68
  - | at=-29.61,0,25.8 pic=🌲 scale=2.84
  - | at=29.17,0,-41.54 pic=🌷 scale=0.6
  - | at=-32.92,0,-46.25 pic=🌻 scale=0.6
  - | at=-21.17,0,-42.51 pic=🌴 scale=3.09
  - | at=6.95,0,7.48 pic=🌴 scale=2.93
  - | at=-18.77,0,-42.18 pic=🌴 scale=3
  - | at=42.69,0,28.3 pic=🌳 scale=3.38
  - | at=9.58,0,7.59 pic=🌳 scale=3.23
  - | at=43.2,0,1.3 pic=🌲 scale=2.89
  - | at=32.9,0,28.23 pic=🌳 scale=2.75
  - | at=-14.38,0,-38.59 pic=🌳 scale=2.91
  - | at=10.74,0,36.22 pic=🌼 scale=0.6
  - | at=-11.92,0,-31.2 pic=🌻 scale=0.6
  - | at=12.08,0,7.21 pic=🌲 scale=2.92
  - | at=11.52,0,-27.61 pic=🌴 scale=3.2
  - | at=-4.01,0,-60.7 pic=🌳 scale=2.77
  - | at=-14.78,0,17.28 pic=🌳 scale=2.94
  - | at=44.92,0,-4.26 pic=🌳 scale=3.14
  - | at=39.58,0,-53.28 pic=🌺 scale=0.6
  - | at=-4.41,0,-38.45 pic=🌻 scale=0.6
  - | at=-28.54,0,-29.46 pic=🌴 scale=2.62
  - | at=-0.76,0,-55.1 pic=🌴 scale=2.83
  - | at=-7.08,0,-46.86 pic=🌻 scale=0.6
  - | at=34.66,0,8.97 pic=🌴 scale=3.08
  - | at=34.62,0,-33.45 pic=🌼 scale=0.6
  - | at=40.53,0,24.31 pic=🌻 scale=0.6
  - | at=-17.33,0,-24.28 pic=🌲 scale=3.09
  - | at=-16.97,0,-0.35 pic=🌼 scale=0.6
  - | at=19.68,0,-28.59 pic=🌷 scale=0.6
  - | at=39.86,0,6.2 pic=🌺 scale=0.6
  - | at=0.85,0,15.57 pic=🌷 scale=0.6
  - | at=25.64,0,-55.94 pic=🌲 scale=2.74
  - | at=-13.03,0,-34.45 pic=🌼 scale=0.6
  - | at=30.84,0,13.76 pic=🌲 scale=2.93
  - | at=-28.31,0,-24.26 pic=🌴 scale=2.86
  - | at=6.47,0,26.89 pic=🌲 scale=3.07
  - | at=-32.69,0,-53.78 pic=🌲 scale=3.26
  - | at=-24.26,0,27.4 pic=🌲 scale=2.87
  - | at=28.17,0,12.7 pic=🌻 scale=0.6
  - | at=-17.99,0,3.96 pic=🌼 scale=0.6
  - | at=26.27,0,-50.09 pic=🌴 scale=2.68
  - | at=13.23,0,-63.07 pic=🌷 scale=0.6
  - | at=29.3,0,27.97 pic=🌺 scale=0.6
  - | at=-12.31,0,-47.32 pic=🌳 scale=2.87
  - | at=26.36,0,-39.18 pic=🌼 scale=0.6
  - | at=14.77,0,21.05 pic=🌲 scale=2.8
  - | at=36.65,0,-61.08 pic=🌲 scale=2.85
  - | at=19.83,0,-65.38 pic=🌳 scale=2.89
  - | at=-24.05,0,-2.66 pic=🌼 scale=0.6
  - | at=15.62,0,-65.04 pic=🌼 scale=0.6
  - | at=-0.97,0,-64.83 pic=🌳 scale=3.11
  - | at=29.8,0,-62.22 pic=🌲 scale=2.88
  - | at=-19.76,0,-30.84 pic=🌻 scale=0.6
  - | at=18.58,0,-32.82 pic=🌳 scale=2.95
  - | at=-15.89,0,-28.33 pic=🌳 scale=2.96
  - | at=41.02,0,9.28 pic=🌳 scale=3.4
  - | at=-31.86,0,-14.02 pic=🌲 scale=2.65
  - | at=-26.31,0,-36.94 pic=🌺 scale=0.6
  - | at=47.02,0,-18.59 pic=🌴 scale=3.02
  - | at=42.49,0,-17.9 pic=🌲 scale=3.17
  - | at=27.61,0,-52.38 pic=🌺 scale=0.6
  - | at=-5.88,0,-44.72 pic=🌻 scale=0.6
  - | at=-27.63,0,-39.23 pic=🌳 scale=2.8
  - | at=-25.03,0,-19.66 pic=🌳 scale=2.64
  - | at=-28.3,0,-3.85 pic=🌲 scale=3.34
  - | at=-20.14,0,19.97 pic=🌳 scale=3.04
  - | at=18.95,0,20.8 pic=🌻 scale=0.6
  - | at=4.58,0,-62.4 pic=🌴 scale=2.62
  - | at=41.16,0,-54.98 pic=🌲 scale=3.08
  - | at=40.68,0,-27.86 pic=🌳 scale=3.37
  - | at=-1.42,0,36.22 pic=🌳 scale=3.11
  - | at=18.81,0,27.18 pic=🌲 scale=2.72
  - | at=35.08,0,-7.93 pic=🌺 scale=0.6
  - | at=40.22,0,-14.45 pic=🌲 scale=2.94
  - | at=27.64,0,-37.21 pic=🌷 scale=0.6
  - | at=-11.67,0,25.11 pic=🌲 scale=3.36
  - | at=18.33,0,6.97 pic=🌳 scale=2.96
  - | at=41.01,0,3.83 pic=🌳 scale=3.37
  - | at=0.31,0,-58.21 pic=🌳 scale=2.83
  - | at=-20.81,0,4.5 pic=🌷 scale=0.6
  - | at=39.7,0,-65.12 pic=🌲 scale=2.73
  - | at=11.79,0,-60.52 pic=🌴 scale=3.38
  - | at=-7.87,0,-59.83 pic=🌷 scale=0.6
  - | at=46.19,0,27.38 pic=🌺 scale=0.6
  - | at=-24.2,0,11.72 pic=🌺 scale=0.6
  - | at=3.68,0,14.66 pic=🌼 scale=0.6
  - | at=-31.22,0,-24.56 pic=🌷 scale=0.6
  - | at=-25.61,0,-9.41 pic=🌳 scale=2.6
  - | at=40.04,0,12.66 pic=🌷 scale=0.6
  - | at=-15.47,0,-63.99 pic=🌲 scale=2.97
  - | at=-33.5,0,-20.72 pic=🌲 scale=3.13
  - | at=24.21,0,-30.51 pic=🌼 scale=0.6
  - | at=17.51,0,22.81 pic=🌳 scale=3.13
  - | at=26.48,0,0.48 pic=🌻 scale=0.6
  - | at=13.17,0,1.97 pic=🌺 scale=0.6
  - | at=-4.86,0,-50.38 pic=🌲 scale=3.21
  - | at=7.41,0,-58.16 pic=🌺 scale=0.6
  - | at=-9.09,0,-50.58 pic=🌳 scale=2.63
  - | at=-27.31,0,-31.62 pic=🌲 scale=3.03
  - | at=-25.91,0,-59.06 pic=🌺 scale=0.6
  - | at=19.53,0,-59.98 pic=🌲 scale=3.2
  - | at=39.97,0,-25.67 pic=🌴 scale=2.86
  - | at=-3.7,0,25.95 pic=🌻 scale=0.6
  - | at=35.31,0,-0.22 pic=🌻 scale=0.6
  - | at=1.6,0,27.41 pic=🌻 scale=0.6
  - | at=-18.96,0,-3.99 pic=🌷 scale=0.6
  - | at=19.27,0,11.54 pic=🌳 scale=2.92
  - | at=-3.34,0,-41.46 pic=🌼 scale=0.6
  - | at=-32.52,0,-56.74 pic=🌲 scale=2.83
  - | at=32.43,0,-49.18 pic=🌳 scale=3.2
  - | at=37.66,0,-25.75 pic=🌳 scale=3.39
  - | at=-20.92,0,-28.05 pic=🌴 scale=2.6
  - | at=-0.09,0,-38.49 pic=🌳 scale=3.05
  - | at=-33.24,0,23.44 pic=🌻 scale=0.6
  - | at=25.95,0,4.25 pic=🌳 scale=3.26
  - | at=43.64,0,-36.81 pic=🌼 scale=0.6
  - | at=42.16,0,14.25 pic=🌼 scale=0.6
  - | at=41.49,0,-51.31 pic=🌳 scale=2.91
  - | at=46.07,0,-11.17 pic=🌼 scale=0.6
  - | at=46.48,0,-31.33 pic=🌳 scale=2.95
  - | at=29.78,0,21.33 pic=🌷 scale=0.6
  - | at=28.37,0,-28.97 pic=🌲 scale=2.88
  - | at=46.18,0,-51.11 pic=🌲 scale=3.03
  - | at=34.97,0,-25.56 pic=🌲 scale=3.28
  - | at=-30.78,0,-60.68 pic=🌴 scale=3.11
  - | at=-1.26,0,21.91 pic=🌳 scale=2.86
  - | at=-26.19,0,-22.25 pic=🌴 scale=2.67
  - | at=-13.76,0,-27.29 pic=🌼 scale=0.6
  - | at=-13.98,0,-24.94 pic=🌴 scale=2.91
  - | at=30.98,0,25.75 pic=🌲 scale=3.26
  - | at=-22.14,0,-64.53 pic=🌲 scale=2.64
  - | at=-7.76,0,-38.29 pic=🌲 scale=3.3
  - | at=-21.26,0,-11.23 pic=🌷 scale=0.6
  - | at=-22.59,0,20.34 pic=🌴 scale=3.2
  - | at=-22.22,0,-8.6 pic=🌷 scale=0.6
  - | at=-31.35,0,28.14 pic=🌺 scale=0.6
  - | at=9.08,0,3.97 pic=🌻 scale=0.6
  - | at=36.04,0,2.33 pic=🌻 scale=0.6
  - | at=-32.4,0,-49.24 pic=🌴 scale=3.01
  - | at=-11.68,0,-54.53 pic=🌴 scale=3.23
  - | at=25.2,0,-52.43 pic=🌳 scale=3.17
  - | at=-30.19,0,-63 pic=🌴 scale=2.68
  - | at=12.96,0,-29.82 pic=🌺 scale=0.6
  - | at=22.53,0,2.52 pic=🌻 scale=0.6
  - | at=-29.2,0,23.38 pic=🌳 scale=2.81
  - | at=35.45,0,-22.17 pic=🌳 scale=2.99
  - | at=-28.42,0,9 pic=🌳 scale=2.76
  - | at=11.34,0,14.81 pic=🌳 scale=2.74
  - | at=-26.63,0,-55.03 pic=🌼 scale=0.6
  - | at=-30.94,0,-40.4 pic=🌲 scale=3.16
  - | at=29.98,0,16.17 pic=🌳 scale=3.19
  - | at=44.61,0,12.51 pic=🌻 scale=0.6
  - | at=47.23,0,-34.08 pic=🌻 scale=0.6
  - | at=10.97,0,10.14 pic=🌳 scale=2.74
  - | at=2.32,0,-60.81 pic=🌳 scale=2.76
  - | at=-16.61,0,-53.57 pic=🌳 scale=2.98
  - | at=-12.31,0,16.17 pic=🌻 scale=0.6
  - | at=15.04,0,-27.34 pic=🌳 scale=3.16
  - | at=18.25,0,4.52 pic=🌲 scale=2.89
  - | at=36.42,0,-46.46 pic=🌳 scale=3.23
  - | at=-27.6,0,-63.73 pic=🌼 scale=0.6
  - | at=37.47,0,-14.73 pic=🌳 scale=3.11
  - | at=-19.88,0,-55.38 pic=🌴 scale=3.17
  - | at=39.67,0,-34.76 pic=🌻 scale=0.6
  - | at=-22.64,0,36.48 pic=🌲 scale=3.14
  - | at=-10.28,0,-65.04 pic=🌳 scale=2.93
  - | at=20.07,0,8.51 pic=🌳 scale=2.75
  - | at=-28.86,0,-1.22 pic=🌷 scale=0.6
  - | at=45.26,0,36.44 pic=🌷 scale=0.6
  - | at=-17.92,0,-63.28 pic=🌴 scale=3.24
  - | at=11.62,0,-52.95 pic=🌻 scale=0.6
  - | at=-33.05,0,-18.44 pic=🌷 scale=0.6
  - | at=41.68,0,-57.71 pic=🌺 scale=0.6
  - | at=40.58,0,-40.36 pic=🌺 scale=0.6
  - | at=34.04,0,16.39 pic=🌻 scale=0.6
  - | at=21.73,0,-30.75 pic=🌳 scale=3.14
  - | at=-2.71,0,-45.95 pic=🌻 scale=0.6
  - | at=-22.11,0,-52.66 pic=🌲 scale=3.1
  - | at=-25.9,0,7.69 pic=🌲 scale=2.72
  - | at=0.39,0,-50.51 pic=🌷 scale=0.6
  - | at=35.18,0,6.02 pic=🌷 scale=0.6
  - | at=-33.62,0,-3.63 pic=🌴 scale=2.72
  - | at=35.39,0,26.71 pic=🌻 scale=0.6
  - | at=-33.37,0,5.93 pic=🌲 scale=2.65
  - | at=-22.67,0,9.46 pic=🌲 scale=3.09
  - | at=28.18,0,-58.29 pic=🌳 scale=2.82
  - | at=46.08,0,-21.79 pic=🌴 scale=3.25
  - | at=-30.64,0,-34.09 pic=🌳 scale=2.96
  - | at=40.37,0,-19.03 pic=🌲 scale=3.32
  - | at=-27.55,0,-26.79 pic=🌲 scale=3.01
  - | at=21.66,0,10.25 pic=🌳 scale=2.64
  - | at=33.21,0,-35.83 pic=🌲 scale=2.61
  - | at=-21.94,0,-23.89 pic=🌻 scale=0.6
  - | at=-29.87,0,-54.8 pic=🌲 scale=3.24
  - | at=43.73,0,-31 pic=🌳 scale=2.93
  - | at=-13.64,0,23.58 pic=🌲 scale=2.86
  - | at=10.9,0,1.37 pic=🌷 scale=0.6
  - | at=37.55,0,-44.15 pic=🌴 scale=2.75
  - | at=21.17,0,-34.99 pic=🌺 scale=0.6
  - | at=16.63,0,-36.71 pic=🌺 scale=0.6
  - | at=4,0,-48.94 pic=🌷 scale=0.6
  - | at=41.41,0,-5.8 pic=🌴 scale=3.04
  - | at=-22.14,0,16.04 pic=🌳 scale=3.08
  - | at=-29.55,0,-45.82 pic=🌴 scale=2.82
  - | at=-29.82,0,-37.91 pic=🌻 scale=0.6
  - | at=-25.3,0,23.96 pic=🌴 scale=2.63
  - | at=28.06,0,23.62 pic=🌳 scale=3.38
  - | at=20.83,0,25.14 pic=🌳 scale=3.38
  - | at=-23.95,0,3.46 pic=🌻 scale=0.6
  - | at=9.26,0,23.63 pic=🌳 scale=3.36
  - | at=15.28,0,-53.72 pic=🌲 scale=3.27
  - | at=45.89,0,-55.05 pic=🌳 scale=3.09
  - | at=37.9,0,10.98 pic=🌳 scale=2.61
  - | at=-16.35,0,-57.35 pic=🌳 scale=3.27
  - | at=6.88,0,36.32 pic=🌳 scale=2.98
  - | at=-20.63,0,-1.05 pic=🌲 scale=2.66
  - | at=32.11,0,7.4 pic=🌴 scale=2.98
  - | at=-33.69,0,-23.5 pic=🌴 scale=2.95
  - | at=14.19,0,11.56 pic=🌴 scale=2.88
  - | at=29.57,0,-47.86 pic=🌲 scale=2.99
  - | at=-32.19,0,0.45 pic=🌳 scale=3.25
  - | at=37.94,0,-63.56 pic=🌼 scale=0.6
  - | at=-33.77,0,-51.44 pic=🌺 scale=0.6
  - | at=-10.27,0,-43.7 pic=🌳 scale=3.23
  - | at=47.38,0,17.43 pic=🌲 scale=2.61
  - | at=30.08,0,-53.58 pic=🌳 scale=3.34
  - | at=-26.1,0,-28.59 pic=🌴 scale=3.29
  - | at=37.59,0,25.86 pic=🌷 scale=0.6
  - | at=-22.51,0,-47.63 pic=🌳 scale=3.01
  - | at=-26.5,0,-50.23 pic=🌲 scale=2.79
  - | at=22.29,0,-59.56 pic=🌼 scale=0.6
  - | at=41.34,0,-43.77 pic=🌳 scale=2.98
  - | at=-24.78,0,-31.87 pic=🌳 scale=2.77
  - | at=12.78,0,-36.35 pic=🌷 scale=0.6
  - | at=-24.78,0,-38.75 pic=🌳 scale=3.27
  - | at=40.59,0,-9.9 pic=🌲 scale=2.82
  - | at=32.94,0,4.35 pic=🌲 scale=2.73
  - | at=43.88,0,26.27 pic=🌴 scale=3.33
  - | at=36.85,0,14.5 pic=🌻 scale=0.6
  - | at=-7.11,0,-54.09 pic=🌳 scale=3.11
  - | at=32.13,0,-27.69 pic=🌲 scale=2.84
  - | at=-22.47,0,-58.88 pic=🌲 scale=2.73
  - | at=-25.01,0,-7.14 pic=🌲 scale=2.73
  - | at=-21.31,0,28.29 pic=🌷 scale=0.6
  - | at=42.4,0,-25.56 pic=🌳 scale=2.78
  - | at=10.54,0,-31.85 pic=🌷 scale=0.6
  - | at=4.31,0,36.03 pic=🌲 scale=3.24
  - | at=35.54,0,-16.14 pic=🌳 scale=2.9
  - | at=-24.23,0,-60.77 pic=🌴 scale=3.29
  - | at=38.1,0,36.26 pic=🌲 scale=2.83
  - | at=34.83,0,21.86 pic=🌳 scale=3.26
  - | at=7.36,0,-55.84 pic=🌷 scale=0.6
  - | at=-3.07,0,-58.31 pic=🌲 scale=3.37
  - | at=-13.22,0,-62.56 pic=🌳 scale=3.03
  - | at=27.63,0,26.26 pic=🌷 scale=0.6
  - | at=36.05,0,-5.09 pic=🌲 scale=2.67
  - | at=-20.63,0,25.96 pic=🌳 scale=2.66
  - | at=-30.85,0,36.09 pic=🌳 scale=2.73
  - | at=-32.19,0,-64.4 pic=🌳 scale=2.61
  - | at=-29.98,0,20.87 pic=🌼 scale=0.6
  - | at=44.35,0,-26.92 pic=🌻 scale=0.6
  - | at=38.48,0,-32.23 pic=🌺 scale=0.6
  - | at=7.12,0,2.4 pic=🌳 scale=3.08
  - | at=25.06,0,-45.88 pic=🌲 scale=3.23
  - | at=46.46,0,7.18 pic=🌳 scale=2.83
  - | at=34.08,0,-64.84 pic=🌺 scale=0.6
  - | at=32.13,0,-55.59 pic=🌺 scale=0.6
  - | at=41.27,0,-36.84 pic=🌻 scale=0.6
  - | at=-33.71,0,28 pic=🌴 scale=3
  - | at=42.87,0,21.74 pic=🌴 scale=2.91
  - | at=-28.66,0,18.26 pic=🌳 scale=2.78
  - | at=6.97,0,-60.8 pic=🌼 scale=0.6
  - | at=15.3,0,7.41 pic=🌴 scale=3.39
  - | at=-30.47,0,3.35 pic=🌻 scale=0.6
  - | at=39.35,0,-57.27 pic=🌲 scale=3.08
  - | at=4.74,0,28.57 pic=🌴 scale=3
  - | at=44.3,0,-0.81 pic=🌲 scale=2.94
  - | at=29.72,0,-50.36 pic=🌲 scale=3.29
  - | at=-18.47,0,-33.64 pic=🌴 scale=3.13
  - | at=6.26,0,-64.61 pic=🌷 scale=0.6
  - | at=-11.91,0,-58.79 pic=🌼 scale=0.6
  - | at=29.74,0,6.89 pic=🌲 scale=3
  - | at=-33.57,0,-42.89 pic=🌲 scale=2.7
  - | at=31.54,0,0.96 pic=🌼 scale=0.6
  - | at=-11.02,0,18.59 pic=🌲 scale=3.37
  - | at=12.3,0,26.48 pic=🌳 scale=2.89
  - | at=-16.55,0,19.1 pic=🌳 scale=3.21
  - | at=28,0,9.37 pic=🌳 scale=3.09
  - | at=14.14,0,-59.73 pic=🌲 scale=2.8
  - | at=-11.05,0,-26.26 pic=🌷 scale=0.6
  - | at=-23.73,0,-16.32 pic=🌼 scale=0.6
  - | at=46.03,0,-40.84 pic=🌲 scale=3.36
  - | at=38.95,0,-29.8 pic=🌴 scale=3.25
  - | at=-25.01,0,-47.7 pic=🌲 scale=2.66
  - | at=-18.52,0,-28.34 pic=🌲 scale=2.99
  - | at=-17.71,0,-39.73 pic=🌲 scale=3.15
  - | at=4.05,0,26.29 pic=🌲 scale=2.99
  - | at=19.36,0,-57.28 pic=🌺 scale=0.6
  - | at=2.05,0,18 pic=🌴 scale=3.1
  - | at=-14.2,0,13.88 pic=🌼 scale=0.6
  - | at=47.18,0,24.9 pic=🌷 scale=0.6
  - | at=-27.03,0,-43.14 pic=🌴 scale=2.76
  - | at=-1.6,0,21 pic=⛲ scale=3.6
  - | at=-13.4,0,21 pic=⛲ scale=3.6
  - | at=-19.4,0,35.8 pic=🚏 scale=1.8
  - | at=10.2,0,35.8 pic=🚏 scale=1.8
centre
  - | at=-4.6,0,6.6 floor=20,12,#f7e4c3,#f1d9b2
  - | at=-13.9,0,1.3 pic=🪴 scale=1.2
  - | at=-13.9,0,11.9 pic=🪴 scale=1.2
  - | at=4.7,0,1.3 pic=🪴 scale=1.2
  - | at=4.7,0,11.9 pic=🪴 scale=1.2
  - | at=-8.9,0,-3.1 floor=11.4,7.4,#f9d5dc,#f4c8d1
  - | at=-13.9,0,-6.1 pic=🚪 scale=1.2
  - | at=-13.9,0,-5.1 pic=🚪 scale=1.2
  - | at=-13.9,0,-4.1 pic=🚪 scale=1.2
  - | at=-13.9,0,-3.1 pic=🚪 scale=1.2
  - | at=-13.9,0,-2.1 pic=🚪 scale=1.2
  - | at=-13.9,0,-1.1 pic=🚪 scale=1.2
  - | at=-13.9,0,-0.1 pic=🚪 scale=1.2
  - | at=-3.9,0,-6.1 pic=🚪 scale=1.2
  - | at=-3.9,0,-5.1 pic=🚪 scale=1.2
  - | at=-3.9,0,-4.1 pic=🚪 scale=1.2
  - | at=-3.9,0,-3.1 pic=🚪 scale=1.2
  - | at=-3.9,0,-2.1 pic=🚪 scale=1.2
  - | at=-3.9,0,-1.1 pic=🚪 scale=1.2
  - | at=-3.9,0,-0.1 pic=🚪 scale=1.2
  - | at=1.1,0,-3.1 floor=8.6,7.4,#f9d5dc,#f4c8d1
  - | at=-2.5,0,-6.1 pic=🚪 scale=1.2
  - | at=-2.5,0,-5.1 pic=🚪 scale=1.2
  - | at=-2.5,0,-4.1 pic=🚪 scale=1.2
  - | at=-2.5,0,-3.1 pic=🚪 scale=1.2
  - | at=-2.5,0,-2.1 pic=🚪 scale=1.2
  - | at=-2.5,0,-1.1 pic=🚪 scale=1.2
  - | at=-2.5,0,-0.1 pic=🚪 scale=1.2
  - | at=4.7,0,-6.1 pic=🚪 scale=1.2
  - | at=4.7,0,-5.1 pic=🚪 scale=1.2
  - | at=4.7,0,-4.1 pic=🚪 scale=1.2
  - | at=4.7,0,-3.1 pic=🚪 scale=1.2
  - | at=4.7,0,-2.1 pic=🚪 scale=1.2
  - | at=4.7,0,-1.1 pic=🚪 scale=1.2
  - | at=4.7,0,-0.1 pic=🚪 scale=1.2
  - | at=-7.2,0,-14.6 floor=25.2,15.6,#e8ecf2,#dce3ec
  - | at=-19.1,0,-21.7 pic=🪴 scale=1.2
  - | at=-19.1,0,-7.5 pic=🪴 scale=1.2
  - | at=4.7,0,-21.7 pic=🪴 scale=1.2
  - | at=4.7,0,-7.5 pic=🪴 scale=1.2
  - | at=-12.05,0,12.6 wall=5.1,0.5,#f3e2c7
  - | at=-0.25,0,12.6 wall=11.3,0.5,#f3e2c7
  - | at=-12.05,0,0.6 wall=5.1,0.5,#f3e2c7
  - | at=-3.5,0,0.6 wall=8.4,0.5,#f3e2c7
  - | at=3.95,0,0.6 wall=2.9,0.5,#f3e2c7
  - | at=5.4,0,6.6 turn=90 wall=12,1.4,#fbf0dc
  - | at=-14.6,0,6.6 turn=90 wall=12,0.5,#f3e2c7
  - | at=-10.95,0,-6.8 wall=7.3,0.5,#f3e2c7
  - | at=-4.35,0,-6.8 wall=2.3,0.5,#f3e2c7
  - | at=-3.2,0,-3.1 turn=90 wall=7.4,0.5,#f3e2c7
  - | at=-14.6,0,-3.1 turn=90 wall=7.4,0.5,#f3e2c7
  - | at=-0.85,0,-6.8 wall=4.7,0.5,#f3e2c7
  - | at=4.35,0,-6.8 wall=2.1,0.5,#f3e2c7
  - | at=5.4,0,-3.1 turn=90 wall=7.4,0.5,#f3e2c7
  - | at=-17.2,0,-6.8 wall=5.2,0.5,#f3e2c7
  - | at=-7.2,0,-22.4 wall=25.2,1.4,#fbf0dc
  - | at=5.4,0,-19.35 turn=90 wall=6.1,0.5,#f3e2c7
  - | at=5.4,0,-10.65 turn=90 wall=7.7,0.5,#f3e2c7
  - | at=-19.8,0,-14.6 turn=90 wall=15.6,0.5,#f3e2c7
  - | at=-7.9,0,-12.3 water=13,6.6
  click_1001 | at=-8.9,0,-3.1 box=11.4,0.4,7.4 click=1001
    centerPoint | at=0,0.5,0
  click_1002 | at=-7.9,0,-12.3 box=13,0.4,6.6 click=1002
    centerPoint | at=0,0.5,0
  - | at=3.58,0,11.2 turn=90 wall=0.66,0.6,#c88a50
  - | at=3.7,0.6,11.2 pic=🛎 scale=0.35
  casher_0 | at=4.2,0,11.2 pic=scene/cashier scale=1
  - | at=3.58,0,10.3 turn=90 wall=0.66,0.6,#c88a50
  - | at=3.7,0.6,10.3 pic=🛎 scale=0.35
  casher_1 | at=4.2,0,10.3 pic=scene/cashier scale=1
  - | at=3.58,0,9.4 turn=90 wall=0.66,0.6,#c88a50
  - | at=3.7,0.6,9.4 pic=🛎 scale=0.35
  casher_2 | at=4.2,0,9.4 pic=scene/cashier scale=1
  - | at=3.58,0,8.5 turn=90 wall=0.66,0.6,#c88a50
  - | at=3.7,0.6,8.5 pic=🛎 scale=0.35
  casher_3 | at=4.2,0,8.5 pic=scene/cashier scale=1
  - | at=3.58,0,7.6 turn=90 wall=0.66,0.6,#c88a50
  - | at=3.7,0.6,7.6 pic=🛎 scale=0.35
  casher_4 | at=4.2,0,7.6 pic=scene/cashier scale=1
  - | at=3.58,0,6.7 turn=90 wall=0.66,0.6,#c88a50
  - | at=3.7,0.6,6.7 pic=🛎 scale=0.35
  casher_5 | at=4.2,0,6.7 pic=scene/cashier scale=1
  - | at=3.58,0,5.8 turn=90 wall=0.66,0.6,#c88a50
  - | at=3.7,0.6,5.8 pic=🛎 scale=0.35
  casher_6 | at=4.2,0,5.8 pic=scene/cashier scale=1
  click_1080 | at=2.7,0,8.5 box=4.2,0.4,6.2 click=1080
    centerPoint | at=0,0.5,0
  - | at=4.4,0,-19.8 wall=0.8,1.5,#d8544c
  - | at=4.4,0.7,-19.7 pic=🥤 scale=0.6
  s01_qian | at=4.4,1.7,-19.8 pic=🪙 scale=0.7
  click_1079 | at=4.4,0,-19.8 box=1.2,0.4,1.2 click=1079
    centerPoint | at=0,0.5,0
s03_dt01
  - | at=7.2,0,-12.3 floor=3.6,20.2,#f3ead8,#eadfc8
  - | at=7.2,0,-2.2 wall=3.6,0.5,#f3e2c7
  - | at=9,0,-21.55 turn=90 wall=1.7,0.5,#f3e2c7
  - | at=9,0,-16.3 turn=90 wall=5.2,0.5,#f3e2c7
  - | at=9,0,-9.7 turn=90 wall=4.4,0.5,#f3e2c7
  - | at=9,0,-3.95 turn=90 wall=3.5,0.5,#f3e2c7
s03_dt02
  - | at=14.7,0,-12.8 floor=11.4,3.6,#f3ead8,#eadfc8
  - | at=14.7,0,-11 wall=11.4,0.5,#f3e2c7
  - | at=14.7,0,-14.6 wall=11.4,0.5,#f3e2c7
s03_dt03
  - | at=26.9,0,-12.8 floor=13,3.6,#f3ead8,#eadfc8
  - | at=20.75,0,-11 wall=0.7,0.5,#f3e2c7
  - | at=28.15,0,-11 wall=10.5,0.5,#f3e2c7
  - | at=20.75,0,-14.6 wall=0.7,0.5,#f3e2c7
  - | at=28.15,0,-14.6 wall=10.5,0.5,#f3e2c7
  - | at=33.4,0,-12.8 turn=90 wall=3.6,1.4,#fbf0dc
s03_dt04
  - | at=7.2,0,-36.7 floor=3.6,28.6,#f3ead8,#eadfc8
  - | at=7.2,0,-51 wall=3.6,1.4,#fbf0dc
  - | at=9,0,-48.15 turn=90 wall=5.7,0.5,#f3e2c7
  - | at=9,0,-32.95 turn=90 wall=21.1,1.4,#fbf0dc
  - | at=5.4,0,-41.35 turn=90 wall=19.3,0.5,#f3e2c7
  - | at=5.4,0,-26.15 turn=90 wall=7.5,0.5,#f3e2c7
s03_fj01
  - | at=-10.6,0,-20.1 floor=18.4,4.6,#cfe8f6,#bfdff2
  click_1003 | at=-10.6,0,-20.1 box=18.4,0.4,4.6 click=1003
    centerPoint | at=0,0.5,0
  linyu_0 | at=-6.2,0,-20.9
    - | at=0,1.1,-0.91 pic=🚿 scale=1
  linyu_1 | at=-9.33,0,-20.9
    - | at=0,1.1,-0.91 pic=🚿 scale=1
  linyu_2 | at=-12.45,0,-20.9
    - | at=0,1.1,-0.91 pic=🚿 scale=1
  linyu_3 | at=-15.58,0,-20.9
    - | at=0,1.1,-0.91 pic=🚿 scale=1
  linyu_4 | at=-18.71,0,-20.9
    - | at=0,1.1,-0.91 pic=🚿 scale=1
  linyuzs_0 | at=-18.8,0,-21.4
  linyuzs_1 | at=-2.4,0,-21.4
  linyuzs_2 | at=-18.8,0,-18.8
  linyuzs_3 | at=-2.4,0,-18.8
s03_fj02
  - | at=14.7,0,-6.6 floor=11.4,8.8,#e4dcf5,#d8cdef
  - | at=14.7,0,-2.2 wall=11.4,0.5,#f3e2c7
  - | at=20.4,0,-6.6 turn=90 wall=8.8,0.5,#f3e2c7
  click_1004 | at=14.7,0,-6.6 box=11.4,0.4,8.8 click=1004
    centerPoint | at=0,0.5,0
  wall01
    - | at=9,0,-6.6 turn=90 wall=1.8,0.9,#e0a060
    - | at=9,0,-6.6 pic=🚧 scale=0.9
  massage_0 | at=11.6,0,-9.3
    - | at=0,0,0 pic=🛏 scale=1.2
    - | at=0,0,-1.04 pic=scene/masseur scale=1 clips=massage:2,idle:1 clip=idle
  massage_1 | at=14.8,0,-9.3
    - | at=0,0,0 pic=🛏 scale=1.2
    - | at=0,0,-1.04 pic=scene/masseur scale=1 clips=massage:2,idle:1 clip=idle
  massage_2 | at=18,0,-9.3
    - | at=0,0,0 pic=🛏 scale=1.2
    - | at=0,0,-1.04 pic=scene/masseur scale=1 clips=massage:2,idle:1 clip=idle
  massage_3 | at=13.2,0,-4
    - | at=0,0,0 pic=🛏 scale=1.2
    - | at=0,0,1.04 pic=scene/masseur scale=1 clips=massage:2,idle:1 clip=idle
  massage_4 | at=16.4,0,-4
    - | at=0,0,0 pic=🛏 scale=1.2
    - | at=0,0,1.04 pic=scene/masseur scale=1 clips=massage:2,idle:1 clip=idle
  tuibeizs_0 | at=10,0,-10
  tuibeizs_1 | at=19.4,0,-10
  tuibeizs_2 | at=10,0,-3.2
  tuibeizs_3 | at=19.4,0,-3.2
s03_fj03
  - | at=14.7,0,-20 floor=11.4,10.8,#f6d2ac,#efc396
  - | at=14.7,0,-25.4 wall=11.4,1.4,#fbf0dc
  - | at=20.4,0,-20 turn=90 wall=10.8,0.5,#f3e2c7
  click_1006 | at=14.7,0,-20 box=11.4,0.4,10.8 click=1006
    centerPoint | at=0,0.5,0
  wall01
    - | at=9,0,-19.8 turn=90 wall=1.8,0.9,#e0a060
    - | at=9,0,-19.8 pic=🚧 scale=0.9
  s01_sangna | at=14.7,0,-20 pic=🔥 scale=1
  s01_table03_0 | at=11.6,0,-23.4
    - | at=0,0,-0.2 pic=🪵 scale=0.9
  s01_table03_1 | at=14.8,0,-23.4
    - | at=0,0,-0.2 pic=🪵 scale=0.9
  s01_table03_2 | at=18,0,-23.4
    - | at=0,0,-0.2 pic=🪵 scale=0.9
  s01_table03_3 | at=13.2,0,-16.6
    - | at=0,0,0.2 pic=🪵 scale=0.9
  s01_table03_4 | at=16.4,0,-16.6
    - | at=0,0,0.2 pic=🪵 scale=0.9
  sangnazs_0 | at=10,0,-24.4
  sangnazs_1 | at=19.4,0,-24.4
  sangnazs_2 | at=10,0,-15.6
  sangnazs_3 | at=19.4,0,-15.6
s03_fj04
  - | at=26.9,0,-5.8 floor=13,10.4,#dcedc4,#cfe5b1
  - | at=26.9,0,-0.6 wall=13,0.5,#f3e2c7
  - | at=33.4,0,-5.8 turn=90 wall=10.4,1.4,#fbf0dc
  - | at=20.4,0,-1.4 turn=90 wall=1.6,0.5,#f3e2c7
  click_1007 | at=26.9,0,-5.8 box=13,0.4,10.4 click=1007
    centerPoint | at=0,0.5,0
  wall01
    - | at=22,0,-11 wall=1.8,0.9,#e0a060
    - | at=22,0,-11 pic=🚧 scale=0.9
  cook_0 | at=22.6,0,-2.8
    - | at=0,0.4,0.72 pic=🍲 scale=0.7
    - | at=0,0,1.3 pic=scene/cook scale=1
  cook_1 | at=24.75,0,-2.8
    - | at=0,0.4,0.72 pic=🍲 scale=0.7
    - | at=0,0,1.3 pic=scene/cook scale=1
  cook_2 | at=26.9,0,-2.8
    - | at=0,0.4,0.72 pic=🍲 scale=0.7
    - | at=0,0,1.3 pic=scene/cook scale=1
  cook_3 | at=29.05,0,-2.8
    - | at=0,0.4,0.72 pic=🍲 scale=0.7
    - | at=0,0,1.3 pic=scene/cook scale=1
  cook_4 | at=31.2,0,-2.8
    - | at=0,0.4,0.72 pic=🍲 scale=0.7
    - | at=0,0,1.3 pic=scene/cook scale=1
  cantingzs_0 | at=21.4,0,-10
  cantingzs_1 | at=32.4,0,-10
  cantingzs_2 | at=21.4,0,-1.6
  cantingzs_3 | at=32.4,0,-1.6
s03_fj05
  - | at=26.9,0,-20.3 floor=13,11.4,#f8d3e0,#f2c3d4
  - | at=26.9,0,-26 wall=13,1.4,#fbf0dc
  - | at=33.4,0,-20.3 turn=90 wall=11.4,1.4,#fbf0dc
  - | at=20.4,0,-25.7 turn=90 wall=0.6,0.5,#f3e2c7
  - | at=23.12,0,-23.85 turn=90 wall=2.4,0.5,#f3e2c7
  - | at=25.55,0,-23.85 turn=90 wall=2.4,0.5,#f3e2c7
  - | at=27.98,0,-23.85 turn=90 wall=2.4,0.5,#f3e2c7
  - | at=30.4,0,-23.85 turn=90 wall=2.4,0.5,#f3e2c7
  click_1008 | at=26.9,0,-20.3 box=13,0.4,11.4 click=1008
    centerPoint | at=0,0.5,0
  wall01
    - | at=22,0,-14.6 wall=1.8,0.9,#e0a060
    - | at=22,0,-14.6 pic=🚧 scale=0.9
  fj05_bed_0 | at=21.9,0,-23.2
    - | at=0,0,0 pic=🛏 scale=1.2
    - | at=0,0,-1.04 pic=🕯 scale=0.6
  fj05_bed_1 | at=24.33,0,-23.2
    - | at=0,0,0 pic=🛏 scale=1.2
    - | at=0,0,-1.04 pic=🕯 scale=0.6
  fj05_bed_2 | at=26.77,0,-23.2
    - | at=0,0,0 pic=🛏 scale=1.2
    - | at=0,0,-1.04 pic=🕯 scale=0.6
  fj05_bed_3 | at=29.2,0,-23.2
    - | at=0,0,0 pic=🛏 scale=1.2
    - | at=0,0,-1.04 pic=🕯 scale=0.6
  fj05_bed_4 | at=31.6,0,-23.2
    - | at=0,0,0 pic=🛏 scale=1.2
    - | at=0,0,-1.04 pic=🕯 scale=0.6
  anmozs_0
    0 | at=21.1,0,-22.6
    1 | at=23.53,0,-22.6
    2 | at=25.97,0,-22.6
    3 | at=28.4,0,-22.6
    4 | at=30.8,0,-22.6
  anmozs_1
    0 | at=22.7,0,-22.6
    1 | at=25.13,0,-22.6
    2 | at=27.57,0,-22.6
    3 | at=30,0,-22.6
    4 | at=32.4,0,-22.6
  anmozs_2
    0 | at=21.1,0,-23.8
    1 | at=23.53,0,-23.8
    2 | at=25.97,0,-23.8
    3 | at=28.4,0,-23.8
    4 | at=30.8,0,-23.8
  anmozs_3
    0 | at=22.7,0,-23.8
    1 | at=25.13,0,-23.8
    2 | at=27.57,0,-23.8
    3 | at=30,0,-23.8
    4 | at=32.4,0,-23.8
s03_fj06
  - | at=-2,0,-30.8 floor=14.8,11.6,#cfd8f2,#c0cbec
  - | at=-2,0,-25 wall=14.8,0.5,#f3e2c7
  - | at=-2,0,-36.6 wall=14.8,1.4,#fbf0dc
  - | at=-9.4,0,-30.8 turn=90 wall=11.6,0.5,#f3e2c7
  click_1009 | at=-2,0,-30.8 box=14.8,0.4,11.6 click=1009
    centerPoint | at=0,0.5,0
  wall01
    - | at=5.4,0,-30.8 turn=90 wall=1.8,0.9,#e0a060
    - | at=5.4,0,-30.8 pic=🚧 scale=0.9
  s02_jieji_0 | at=3.2,0,-34.6
    - | at=0,0,-0.91 pic=🎰 scale=1.4
  s02_jieji_1 | at=0.6,0,-34.6
    - | at=0,0,-0.91 pic=🎰 scale=1.4
  s02_jieji_2 | at=-2,0,-34.6
    - | at=0,0,-0.91 pic=🎰 scale=1.4
  s02_jieji_3 | at=-4.6,0,-34.6
    - | at=0,0,-0.91 pic=🎰 scale=1.4
  s02_jieji_4 | at=-7.2,0,-34.6
    - | at=0,0,-0.91 pic=🎰 scale=1.4
  jiejizs_0 | at=-8.4,0,-35.6
  jiejizs_1 | at=4.4,0,-35.6
  jiejizs_2 | at=-8.4,0,-26
  jiejizs_3 | at=4.4,0,-26
s03_fj07
  - | at=16.2,0,-44.6 floor=14.4,13.6,#f5dcc0,#eccdaa
  - | at=16.2,0,-37.8 wall=14.4,0.5,#f3e2c7
  - | at=16.2,0,-51.4 wall=14.4,1.4,#fbf0dc
  - | at=23.4,0,-44.6 turn=90 wall=13.6,1.4,#fbf0dc
  - | at=9,0,-51.2 turn=90 wall=0.4,0.5,#f3e2c7
  click_1010 | at=16.2,0,-44.6 box=14.4,0.4,13.6 click=1010
    centerPoint | at=0,0.5,0
  wall01
    - | at=9,0,-44.4 turn=90 wall=1.8,0.9,#e0a060
    - | at=9,0,-44.4 pic=🚧 scale=0.9
  - | at=16.2,0.01,-44.6 floor=4.4,2.4,#c9524e
  npc_dance_01 | at=15,0,-44.6 pic=💃 scale=1.5
  npc_dance_02 | at=16.2,0,-44.6 pic=🕺 scale=1.5
  npc_dance_03 | at=17.4,0,-44.6 pic=💃 scale=1.5
  s03_wutaitable_0 | at=12.4,0,-49.1
    - | at=0,0.3,0.78 pic=🍽 scale=0.7
  s03_wutaitable_1 | at=16.2,0,-49.1
    - | at=0,0.3,0.78 pic=🍽 scale=0.7
  s03_wutaitable_2 | at=20,0,-49.1
    - | at=0,0.3,0.78 pic=🍽 scale=0.7
  s03_wutaitable_3 | at=14.3,0,-39.6
    - | at=0,0.3,-0.78 pic=🍽 scale=0.7
  s03_wutaitable_4 | at=18.1,0,-39.6
    - | at=0,0.3,-0.78 pic=🍽 scale=0.7
  wutaizs_0 | at=10,0,-50.4
  wutaizs_1 | at=22.4,0,-50.4
  wutaizs_2 | at=10,0,-38.8
  wutaizs_3 | at=22.4,0,-38.8
jishupai_01
  bit_0 | at=-9.3,2.2,12.6
    {0..9} | pic=scene/digit_{} scale=0.7
  bit_1 | at=-8.6,2.2,12.6
    {0..9} | pic=scene/digit_{} scale=0.7
  bit_2 | at=-7.9,2.2,12.6
    {0..9} | pic=scene/digit_{} scale=0.7
effect
  speed_1001 | at=-6.5,1,-4.6 fx=⚡ loop effect=1001
  speed_1002 | at=-7.9,1,-12.3 fx=⚡ loop effect=1002
  speed_1080 | at=2.6,1,8.5 fx=⚡ loop effect=1080
  speed_1003 | at=-10.6,1,-20.1 fx=⚡ loop effect=1003
  water_0 | at=-6.2,0.6,-20.9 fx=💦 loop
  water_1 | at=-9.33,0.6,-20.9 fx=💦 loop
  water_2 | at=-12.45,0.6,-20.9 fx=💦 loop
  water_3 | at=-15.58,0.6,-20.9 fx=💦 loop
  water_4 | at=-18.71,0.6,-20.9 fx=💦 loop
  speed_1004 | at=14.7,1,-6.6 fx=⚡ loop effect=1004
  fx_unlock1 | at=14.7,1,-6.6 fx=🔒 loop
  speed_1006 | at=14.7,1,-20 fx=⚡ loop effect=1006
  fx_sauna | at=14.7,1,-20 fx=♨ loop
  fx_unlock2 | at=14.7,1,-20 fx=🔒 loop
  speed_1007 | at=26.9,1,-5.8 fx=⚡ loop effect=1007
  fx_unlock3 | at=26.9,1,-5.8 fx=🔒 loop
  speed_1008 | at=26.9,1,-20.3 fx=⚡ loop effect=1008
  pink_0 | at=21.9,0.6,-23.2 fx=💗 loop
  pink_1 | at=24.33,0.6,-23.2 fx=💗 loop
  pink_2 | at=26.77,0.6,-23.2 fx=💗 loop
  pink_3 | at=29.2,0.6,-23.2 fx=💗 loop
  pink_4 | at=31.6,0.6,-23.2 fx=💗 loop
  fx_unlock4 | at=26.9,1,-20.3 fx=🔒 loop
  speed_1009 | at=-2,1,-30.8 fx=⚡ loop effect=1009
  fx_unlock5 | at=-2,1,-30.8 fx=🔒 loop
  speed_1010 | at=16.2,1,-44.6 fx=⚡ loop effect=1010
  fx_unlock6 | at=16.2,1,-44.6 fx=🔒 loop

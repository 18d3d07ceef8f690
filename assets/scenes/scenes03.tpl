# Written by tools/layout.py.
Camera
garden
  - | at=6.8,-0.04,-19.4 floor=143.2,154,#b9e193,#b0db88
  - | at=0,-0.02,32.3 floor=120,5.4,#efe2c0,#e6d6ae
  - | at=-7.5,-0.02,21.15 floor=5,16.9,#efe2c0,#e6d6ae
  - | at=-1.6,0,21 pic=⛲ scale=3.6
  - | at=-13.4,0,21 pic=⛲ scale=3.6
  - | at=-18.4,0,34.7 pic=🚌 scale=2.4
  - | at=-20.6,0,34.8 pic=🚏 scale=1.8
  - | at=9.4,0,32.7 pic=🚌 scale=2.4
  - | at=7.2,0,32.8 pic=🚏 scale=1.8
  - | at=49.3,0,36.65 pic=🌷 scale=0.6
  - | at=-6.15,0,-52.12 pic=🌲 scale=2.8
  - | at=-20.02,0,-67.33 pic=🌲 scale=3.11
  - | at=35.1,0,26.67 pic=🌲 scale=3.04
  - | at=1.66,0,-40.82 pic=🌷 scale=0.6
  - | at=-23.26,0,-45.11 pic=🌼 scale=0.6
  - | at=-27.06,0,-13.23 pic=🌴 scale=2.75
  - | at=43.48,0,19.43 pic=🌲 scale=3.23
  - | at=-6.83,0,40.43 pic=🌳 scale=3.36
  - | at=-16.51,0,-39.58 pic=🌴 scale=3.27
  - | at=44.82,0,-40.83 pic=🌲 scale=2.84
  - | at=34.69,0,23.34 pic=🌴 scale=3.12
  - | at=15,0,-35.85 pic=🌻 scale=0.6
  - | at=47.26,0,-0.35 pic=🌻 scale=0.6
  - | at=29.61,0,-64.7 pic=🌲 scale=3.07
  - | at=-27.08,0,-41.09 pic=🌳 scale=2.94
  - | at=27.02,0,-67.77 pic=🌳 scale=2.8
  - | at=-37.62,0,-58.26 pic=🌷 scale=0.6
  - | at=36,0,-53.49 pic=🌷 scale=0.6
  - | at=-3.87,0,-66.48 pic=🌳 scale=3.38
  - | at=29.88,0,-38.79 pic=🌲 scale=2.96
  - | at=31.59,0,12.95 pic=🌲 scale=3.29
  - | at=21.79,0,-35.34 pic=🌺 scale=0.6
  - | at=33.68,0,36.68 pic=🌲 scale=2.99
  - | at=-15.4,0,39.26 pic=🌴 scale=3.37
  - | at=-23.89,0,-19.71 pic=🌷 scale=0.6
  - | at=52.89,0,-44.9 pic=🌲 scale=2.66
  - | at=-18.53,0,18.84 pic=🌲 scale=2.81
  - | at=-36.49,0,-24.81 pic=🌷 scale=0.6
  - | at=-17.35,0,-60.03 pic=🌼 scale=0.6
  - | at=-29.99,0,-68.61 pic=🌲 scale=2.85
  - | at=49.96,0,11.7 pic=🌴 scale=2.62
  - | at=4.92,0,-69.18 pic=🌳 scale=3.09
  - | at=-38.02,0,6.73 pic=🌻 scale=0.6
  - | at=-21.31,0,16.99 pic=🌲 scale=2.65
  - | at=17.38,0,-70.79 pic=🌻 scale=0.6
  - | at=47.37,0,-62.67 pic=🌳 scale=2.69
  - | at=-28.34,0,-1.11 pic=🌲 scale=3.37
  - | at=49.18,0,20.3 pic=🌲 scale=2.92
  - | at=-25.22,0,-3.39 pic=🌳 scale=3.07
  - | at=36.42,0,-60.46 pic=🌴 scale=2.72
  - | at=-0.96,0,-63.78 pic=🌷 scale=0.6
  - | at=-27.82,0,-37.61 pic=🌻 scale=0.6
  - | at=10.61,0,36.89 pic=🌳 scale=2.86
  - | at=-25.12,0,36.6 pic=🌻 scale=0.6
  - | at=1.32,0,-68.05 pic=🌳 scale=2.91
  - | at=-34.81,0,-40.17 pic=🌺 scale=0.6
  - | at=31.18,0,25.74 pic=🌼 scale=0.6
  - | at=36.26,0,-69.45 pic=🌴 scale=3.09
  - | at=36.22,0,16.04 pic=🌼 scale=0.6
  - | at=-23.62,0,9.85 pic=🌳 scale=2.88
  - | at=44.61,0,-10.62 pic=🌳 scale=3.2
  - | at=-32.36,0,14.55 pic=🌺 scale=0.6
  - | at=52.68,0,5.63 pic=🌻 scale=0.6
  - | at=41.33,0,-36.24 pic=🌲 scale=3.15
  - | at=26.48,0,-36.89 pic=🌻 scale=0.6
  - | at=-31.14,0,0.8 pic=🌴 scale=3.28
  - | at=-35.98,0,36.85 pic=🌴 scale=2.82
  - | at=49.46,0,-58.64 pic=🌲 scale=3.29
  - | at=-19.88,0,-30.81 pic=🌲 scale=2.73
  - | at=46.11,0,-21.01 pic=🌲 scale=2.86
  - | at=-30.52,0,-44.29 pic=🌻 scale=0.6
  - | at=-22.53,0,-55.41 pic=🌻 scale=0.6
  - | at=35.56,0,0.75 pic=🌲 scale=2.82
  - | at=26.73,0,8.91 pic=🌲 scale=3.03
  - | at=19.57,0,-63.12 pic=🌲 scale=2.74
  - | at=49.46,0,-31.04 pic=🌳 scale=2.85
  - | at=-24.23,0,-62.62 pic=🌲 scale=2.61
  - | at=-6.26,0,-48.36 pic=🌳 scale=3.23
  - | at=-8.92,0,-55.28 pic=🌳 scale=2.87
  - | at=-16.83,0,-44.03 pic=🌲 scale=3.35
  - | at=-14.46,0,-34.81 pic=🌳 scale=2.87
  - | at=53.15,0,-26.68 pic=🌴 scale=3.3
  - | at=10.96,0,-0.55 pic=🌺 scale=0.6
  - | at=52.37,0,24.45 pic=🌲 scale=2.91
  - | at=15.31,0,-57.9 pic=🌴 scale=3.33
  - | at=-32.59,0,-36.54 pic=🌳 scale=2.8
  - | at=0.02,0,40.7 pic=🌲 scale=2.64
  - | at=43.96,0,-43.87 pic=🌴 scale=2.62
  - | at=11.1,0,-70.69 pic=🌲 scale=3.15
  - | at=41.8,0,-55.44 pic=🌳 scale=3.03
  - | at=9.08,0,17.63 pic=🌴 scale=2.68
  - | at=35.83,0,-7.28 pic=🌲 scale=3.02
  - | at=-26.97,0,-9.04 pic=🌼 scale=0.6
  - | at=-20.01,0,-26.77 pic=🌼 scale=0.6
  - | at=18.49,0,13.21 pic=🌲 scale=3.03
  - | at=53.13,0,-55.39 pic=🌳 scale=3.21
  - | at=-31.2,0,6.89 pic=🌲 scale=3.37
  - | at=-25.12,0,-34.43 pic=🌴 scale=3.06
  - | at=25.66,0,-40.36 pic=🌳 scale=2.93
  - | at=-27.8,0,-51.93 pic=🌲 scale=3.38
  - | at=39.42,0,-32.9 pic=🌻 scale=0.6
  - | at=16.59,0,26.66 pic=🌼 scale=0.6
  - | at=38.2,0,-37.29 pic=🌷 scale=0.6
  - | at=-21.36,0,-35.71 pic=🌲 scale=3.23
  - | at=22.14,0,22.38 pic=🌺 scale=0.6
  - | at=45.42,0,2.14 pic=🌳 scale=2.72
  - | at=-11.9,0,38.59 pic=🌳 scale=3.09
  - | at=46.21,0,-33.22 pic=🌲 scale=3.02
  - | at=-17.93,0,-47.11 pic=🌼 scale=0.6
  - | at=-31.37,0,36.4 pic=🌳 scale=2.91
  - | at=0.33,0,-45.02 pic=🌻 scale=0.6
  - | at=14.34,0,8.95 pic=🌳 scale=2.82
  - | at=-37.06,0,-66.64 pic=🌳 scale=2.86
  - | at=4.3,0,36.26 pic=🌲 scale=3.15
  - | at=-30.73,0,-30.41 pic=🌲 scale=2.89
  - | at=-37.42,0,-32.6 pic=🌳 scale=2.88
  - | at=51.07,0,-10.47 pic=🌷 scale=0.6
  - | at=27.25,0,-31.15 pic=🌷 scale=0.6
  - | at=44.49,0,-66.82 pic=🌼 scale=0.6
  - | at=15.84,0,-63.69 pic=🌼 scale=0.6
  - | at=39.69,0,-5.05 pic=🌺 scale=0.6
  - | at=0,0,17.84 pic=🌼 scale=0.6
  - | at=0.97,0,37.01 pic=🌲 scale=2.73
  - | at=-14.69,0,-46.39 pic=🌳 scale=3.26
  - | at=38.49,0,39.49 pic=🌴 scale=2.81
  - | at=-16.85,0,25.23 pic=🌻 scale=0.6
  - | at=48.95,0,14.65 pic=🌴 scale=3.15
  - | at=8.78,0,-61.12 pic=🌲 scale=2.96
  - | at=-23.71,0,-41.31 pic=🌲 scale=2.84
  - | at=26.78,0,39.14 pic=🌻 scale=0.6
  - | at=2.58,0,-58.37 pic=🌲 scale=2.86
  - | at=46.39,0,17.85 pic=🌲 scale=2.92
  - | at=41.76,0,1.43 pic=🌳 scale=3.19
  - | at=31.28,0,-61.61 pic=🌻 scale=0.6
  - | at=27.48,0,-45.75 pic=🌳 scale=2.92
  - | at=-39.65,0,16.05 pic=🌳 scale=3.14
  - | at=45.73,0,41.83 pic=🌷 scale=0.6
  - | at=-6.29,0,-58.2 pic=🌻 scale=0.6
  - | at=-23.41,0,20.36 pic=🌲 scale=3.33
  - | at=45.13,0,-50.16 pic=🌳 scale=3.29
  - | at=-9.68,0,-40.31 pic=🌳 scale=3
  - | at=17.44,0,-31.35 pic=🌳 scale=2.85
  - | at=29.08,0,-70.61 pic=🌼 scale=0.6
  - | at=13.47,0,17.4 pic=🌻 scale=0.6
  - | at=52.37,0,28.36 pic=🌳 scale=2.93
  - | at=-31.77,0,23.68 pic=🌳 scale=2.76
  - | at=23.37,0,5.35 pic=🌲 scale=2.79
  - | at=29.8,0,-41.87 pic=🌲 scale=2.94
  - | at=-35.75,0,-52.32 pic=🌼 scale=0.6
  - | at=-3.28,0,41.81 pic=🌲 scale=2.97
  - | at=40.08,0,21.92 pic=🌳 scale=2.81
  - | at=8.43,0,21.31 pic=🌲 scale=3
  - | at=40.73,0,-27.36 pic=🌺 scale=0.6
  - | at=-9.8,0,-63.19 pic=🌺 scale=0.6
  - | at=42.82,0,-18.96 pic=🌺 scale=0.6
  - | at=31.45,0,-44.85 pic=🌺 scale=0.6
  - | at=13.7,0,22.58 pic=🌲 scale=3.04
  - | at=16.64,0,-53.36 pic=🌲 scale=3.01
  - | at=1.85,0,-47.72 pic=🌺 scale=0.6
  - | at=43.91,0,-63.84 pic=🌳 scale=2.62
  - | at=27.37,0,25.19 pic=🌴 scale=2.62
  - | at=-37.14,0,-42.3 pic=🌷 scale=0.6
  - | at=44.42,0,10.28 pic=🌳 scale=3.06
  - | at=-30.28,0,-4.64 pic=🌼 scale=0.6
  - | at=-39.75,0,37.54 pic=🌳 scale=2.83
  - | at=24.64,0,28.51 pic=🌼 scale=0.6
  - | at=-3.74,0,-71.05 pic=🌻 scale=0.6
  - | at=49.77,0,42.55 pic=🌻 scale=0.6
  - | at=-26.46,0,-68.03 pic=🌲 scale=2.9
  - | at=18.61,0,36.68 pic=🌳 scale=2.74
  - | at=-32.27,0,10 pic=🌴 scale=3.33
  - | at=-29.23,0,40.45 pic=🌻 scale=0.6
  - | at=-21.44,0,-2.07 pic=🌷 scale=0.6
  - | at=43.48,0,-71.1 pic=🌳 scale=3.25
  - | at=-24.14,0,-49.29 pic=🌲 scale=3.28
  - | at=52.74,0,-40.27 pic=🌲 scale=2.9
  - | at=-34.61,0,3.75 pic=🌲 scale=2.81
  - | at=10.11,0,-56.81 pic=🌴 scale=3.18
  - | at=23.21,0,-55.9 pic=🌳 scale=3.34
  - | at=10.38,0,23.85 pic=🌻 scale=0.6
  - | at=23.03,0,9.01 pic=🌴 scale=3.28
  - | at=-20.36,0,-41.03 pic=🌳 scale=3.15
  - | at=42.36,0,14.08 pic=🌳 scale=2.63
  - | at=3.18,0,23.26 pic=🌼 scale=0.6
  - | at=39.56,0,-12.53 pic=🌷 scale=0.6
  - | at=14.8,0,37.57 pic=🌳 scale=3.31
  - | at=39.46,0,28.28 pic=🌻 scale=0.6
  - | at=3.58,0,18.15 pic=🌳 scale=3.09
  - | at=-39.68,0,-2.86 pic=🌳 scale=2.93
  - | at=-16.1,0,-69.42 pic=🌻 scale=0.6
  - | at=43.6,0,-31.05 pic=🌲 scale=2.64
  - | at=7.96,0,26.64 pic=🌲 scale=3.05
  - | at=-32.27,0,-24.29 pic=🌲 scale=3.33
  - | at=52.34,0,-16.33 pic=🌴 scale=2.89
  - | at=-32.06,0,-51.73 pic=🌳 scale=2.83
  - | at=50.21,0,-67.61 pic=🌲 scale=2.92
  - | at=-14.78,0,-28.59 pic=🌻 scale=0.6
  - | at=-22.04,0,5.97 pic=🌲 scale=3.07
  - | at=51.85,0,38.57 pic=🌲 scale=3.26
  - | at=-37.19,0,-11.03 pic=🌲 scale=2.77
  - | at=19.14,0,16.87 pic=🌳 scale=2.97
  - | at=23.89,0,-67.76 pic=🌴 scale=3.32
  - | at=-26.8,0,6.95 pic=🌳 scale=3.11
  - | at=10.88,0,41.85 pic=🌻 scale=0.6
  - | at=-11.83,0,-24.19 pic=🌷 scale=0.6
  - | at=25.12,0,-48.5 pic=🌲 scale=3.05
  - | at=25.22,0,-51.67 pic=🌻 scale=0.6
  - | at=-3.12,0,23.79 pic=🌴 scale=2.8
  - | at=-27.55,0,19.43 pic=🌳 scale=3.32
  - | at=-23.76,0,-28.39 pic=🌳 scale=2.92
  - | at=33.12,0,-33.09 pic=🌴 scale=2.72
  - | at=-38.02,0,-22.04 pic=🌻 scale=0.6
  - | at=10.04,0,-53.77 pic=🌲 scale=3.09
  - | at=26.79,0,-27.69 pic=🌲 scale=3
  - | at=35.72,0,-24.87 pic=🌲 scale=2.85
  - | at=27.95,0,-55.58 pic=🌳 scale=3.35
  - | at=-38.17,0,22.05 pic=🌳 scale=3.11
  - | at=23.01,0,-31.87 pic=🌷 scale=0.6
  - | at=-7.67,0,-69.49 pic=🌳 scale=2.96
  - | at=-14.35,0,42.33 pic=🌴 scale=2.94
  - | at=37.83,0,6.31 pic=🌲 scale=2.89
  - | at=-15.4,0,28.21 pic=🌻 scale=0.6
  - | at=-11.9,0,28.06 pic=🌴 scale=2.68
  - | at=18.69,0,-66.23 pic=🌺 scale=0.6
  - | at=16.74,0,-0.32 pic=🌺 scale=0.6
  - | at=11.95,0,13.07 pic=🌷 scale=0.6
  - | at=49.94,0,-27.05 pic=🌲 scale=2.78
  - | at=34.73,0,-49.41 pic=🌴 scale=3.04
  - | at=24.99,0,-61.52 pic=🌴 scale=3.07
  - | at=-0.42,0,-51.92 pic=🌲 scale=2.91
  - | at=36.91,0,-56.75 pic=🌲 scale=2.81
  - | at=18.61,0,40.73 pic=🌺 scale=0.6
  - | at=18.55,0,-57.9 pic=🌲 scale=2.71
  - | at=-36.49,0,-0.13 pic=🌴 scale=2.7
  - | at=-39.6,0,-48.25 pic=🌷 scale=0.6
  - | at=30.37,0,39.27 pic=🌲 scale=3.39
  - | at=-36.58,0,40.72 pic=🌳 scale=2.72
  - | at=-37.43,0,-17.2 pic=🌴 scale=2.99
  - | at=-32.21,0,39.61 pic=🌳 scale=3.08
  - | at=-11.08,0,16.41 pic=🌷 scale=0.6
  - | at=-23.09,0,26.82 pic=🌻 scale=0.6
  - | at=8.38,0,3.37 pic=🌲 scale=3.17
  - | at=17.15,0,6.26 pic=🌳 scale=3.17
  - | at=48.2,0,-24.39 pic=🌲 scale=3.02
  - | at=47.37,0,-54.05 pic=🌴 scale=2.9
  - | at=-12.03,0,-43.53 pic=🌻 scale=0.6
  - | at=25.45,0,17.54 pic=🌲 scale=3.28
  - | at=39.07,0,-47.09 pic=🌲 scale=3.05
  - | at=23.53,0,14.64 pic=🌲 scale=3.08
  - | at=39.96,0,-71.05 pic=🌲 scale=2.85
  - | at=33.73,0,19.34 pic=🌺 scale=0.6
  - | at=-30.64,0,-56.34 pic=🌴 scale=2.63
  - | at=17.54,0,20.7 pic=🌴 scale=2.99
  - | at=39.57,0,-19.32 pic=🌲 scale=2.67
  - | at=39.43,0,-50.92 pic=🌳 scale=3.16
  - | at=-29.7,0,-61.17 pic=🌴 scale=3
  - | at=-12.84,0,-61.01 pic=🌳 scale=2.72
  - | at=53.29,0,-51.48 pic=🌲 scale=2.77
  - | at=47.22,0,-36.87 pic=🌲 scale=3.31
  - | at=52.47,0,-0.65 pic=🌻 scale=0.6
  - | at=-30.12,0,-13.08 pic=🌴 scale=2.69
  - | at=-31.69,0,-33.26 pic=🌳 scale=3.11
  - | at=-13.59,0,-54.28 pic=🌲 scale=3.29
  - | at=52.55,0,-30.96 pic=🌲 scale=2.61
  - | at=35.2,0,-43.48 pic=🌴 scale=2.6
  - | at=20.1,0,-28.1 pic=🌳 scale=3.31
  - | at=52.2,0,-70.66 pic=🌲 scale=2.64
  - | at=49.98,0,-46.96 pic=🌳 scale=3.28
  - | at=33,0,-58.7 pic=🌻 scale=0.6
  - | at=39.46,0,-8.15 pic=🌳 scale=3.22
  - | at=2.95,0,14.61 pic=🌷 scale=0.6
  - | at=51.33,0,-24.11 pic=🌼 scale=0.6
  - | at=29.32,0,6.67 pic=🌷 scale=0.6
  - | at=2.13,0,-63.02 pic=🌳 scale=3.28
  - | at=31.3,0,-30.25 pic=🌲 scale=3.34
  - | at=52.7,0,-60.98 pic=🌳 scale=3.19
  - | at=46,0,-47.1 pic=🌲 scale=2.66
  - | at=-38.01,0,-45.33 pic=🌲 scale=3.04
  - | at=-32.59,0,-65.09 pic=🌲 scale=2.82
  - | at=48.69,0,27.1 pic=🌷 scale=0.6
  - | at=33.51,0,-37.15 pic=🌳 scale=3.06
  - | at=-30.13,0,16.66 pic=🌷 scale=0.6
  - | at=44.88,0,38.49 pic=🌷 scale=0.6
  - | at=30.07,0,21.17 pic=🌲 scale=2.73
  - | at=-24.81,0,13.73 pic=🌴 scale=2.88
  - | at=7.08,0,-56.31 pic=🌺 scale=0.6
  - | at=14.81,0,2.83 pic=🌲 scale=3.05
  - | at=52.98,0,-37.01 pic=🌲 scale=3.29
  - | at=35.97,0,11.54 pic=🌴 scale=3.38
  - | at=48.36,0,-41.51 pic=🌲 scale=3.37
  - | at=42.54,0,-15.28 pic=🌳 scale=2.8
  - | at=-21.71,0,-5.22 pic=🌷 scale=0.6
  - | at=-19.11,0,1.69 pic=🌺 scale=0.6
  - | at=12.22,0,-29.16 pic=🌴 scale=2.66
  - | at=-35.5,0,25.33 pic=🌷 scale=0.6
  - | at=-34.07,0,-10.48 pic=🌳 scale=3.32
  - | at=-28.72,0,-65.74 pic=🌳 scale=2.68
  - | at=-35.49,0,-19.77 pic=🌴 scale=2.93
  - | at=28.02,0,42.6 pic=🌴 scale=2.89
  - | at=-32.12,0,-59.13 pic=🌻 scale=0.6
  - | at=-4.52,0,-39.32 pic=🌳 scale=2.85
  - | at=37.74,0,-15 pic=🌲 scale=3.17
  - | at=-36.46,0,-61.78 pic=🌳 scale=3.05
  - | at=48.59,0,8.12 pic=🌻 scale=0.6
  - | at=-24.12,0,-58.13 pic=🌳 scale=3.31
  - | at=-3.41,0,-54.35 pic=🌻 scale=0.6
  - | at=-26.92,0,25.19 pic=🌳 scale=2.99
  - | at=24.68,0,11.73 pic=🌳 scale=2.78
  - | at=-37.3,0,12.05 pic=🌺 scale=0.6
  - | at=20.66,0,-54.14 pic=🌻 scale=0.6
  - | at=33.41,0,6.1 pic=🌳 scale=2.82
  - | at=9.52,0,7.16 pic=🌴 scale=2.69
  - | at=-38.43,0,-70.73 pic=🌳 scale=2.99
  - | at=-19.95,0,38.7 pic=🌳 scale=3.26
  - | at=-2.39,0,-48.04 pic=🌴 scale=2.81
  - | at=-26.61,0,-21.98 pic=🌷 scale=0.6
  - | at=-15.13,0,-51.19 pic=🌲 scale=2.71
  - | at=22.89,0,39.82 pic=🌲 scale=2.94
  - | at=-10.61,0,-48.87 pic=🌳 scale=3.28
  - | at=-27.22,0,-29.25 pic=🌻 scale=0.6
  - | at=-2.63,0,36.68 pic=🌴 scale=3.1
  - | at=-12.03,0,-68.96 pic=🌳 scale=2.81
  - | at=25.7,0,0.94 pic=🌷 scale=0.6
  - | at=-2.9,0,13.64 pic=🌻 scale=0.6
  - | at=33.2,0,-67.85 pic=🌲 scale=2.9
  - | at=52.98,0,14.35 pic=🌳 scale=2.75
  - | at=24.86,0,36.36 pic=🌳 scale=2.7
  - | at=-32.99,0,-15.1 pic=🌲 scale=2.93
  - | at=39.84,0,42.45 pic=🌼 scale=0.6
  - | at=-17.86,0,-3.86 pic=🌻 scale=0.6
  - | at=40.55,0,-63.48 pic=🌻 scale=0.6
  - | at=-29.73,0,-20.28 pic=🌳 scale=2.64
  - | at=46.84,0,-68.98 pic=🌲 scale=2.76
  - | at=-33.04,0,-2.94 pic=🌼 scale=0.6
  - | at=42.02,0,-58.91 pic=🌷 scale=0.6
  - | at=43.4,0,-1.14 pic=🌷 scale=0.6
  - | at=28.86,0,2.68 pic=🌷 scale=0.6
  - | at=-24.69,0,40.54 pic=🌳 scale=2.76
  - | at=-11.33,0,-27.45 pic=🌺 scale=0.6
  - | at=45.64,0,-16.59 pic=🌼 scale=0.6
  - | at=30.89,0,-48.81 pic=🌲 scale=3.38
  - | at=48.46,0,-18.78 pic=🌳 scale=2.69
  - | at=36.54,0,-31.91 pic=🌳 scale=2.81
  - | at=-10.86,0,41.85 pic=🌲 scale=3.24
  - | at=-0.34,0,27.53 pic=🌳 scale=2.9
  - | at=-30.4,0,-8.83 pic=🌳 scale=3.4
  - | at=29.66,0,-33.28 pic=🌲 scale=2.97
  - | at=-1.67,0,-58.76 pic=🌲 scale=3.27
  - | at=-13.98,0,14.08 pic=🌻 scale=0.6
  - | at=40.8,0,10.73 pic=🌳 scale=3.19
  - | at=27.88,0,-60.29 pic=🌺 scale=0.6
  - | at=45,0,-4.76 pic=🌼 scale=0.6
  - | at=-36.35,0,-3.72 pic=🌷 scale=0.6
  - | at=-32.82,0,-48.58 pic=🌴 scale=2.97
  - | at=19.19,0,24.28 pic=🌺 scale=0.6
  - | at=22.6,0,-63.86 pic=🌲 scale=3.1
  - | at=39.13,0,17.93 pic=🌳 scale=3.22
  - | at=-22.74,0,-24.45 pic=🌲 scale=2.97
  - | at=15.57,0,42.21 pic=🌻 scale=0.6
  - | at=0.49,0,-55.7 pic=🌲 scale=3.12
  - | at=6.85,0,-65.86 pic=🌳 scale=2.89
  - | at=-14.09,0,-65.94 pic=🌴 scale=3.26
  - | at=-6.73,0,-65.52 pic=🌳 scale=3.12
  - | at=35.52,0,-29.07 pic=🌼 scale=0.6
  - | at=45.9,0,14.82 pic=🌳 scale=3.34
  - | at=50.67,0,-6.87 pic=🌺 scale=0.6
  - | at=20.56,0,6.9 pic=🌳 scale=2.91
  - | at=49.65,0,2.83 pic=🌳 scale=3.24
  - | at=-37.71,0,-38.15 pic=🌲 scale=2.88
  - | at=5.41,0,-61.32 pic=🌷 scale=0.6
  - | at=41.34,0,36.78 pic=🌳 scale=2.87
  - | at=-17.57,0,-24.34 pic=🌷 scale=0.6
  - | at=-33.42,0,-71.2 pic=🌺 scale=0.6
  - | at=13.15,0,-66.06 pic=🌲 scale=3.11
  - | at=13.95,0,28.4 pic=🌲 scale=2.88
  - | at=-26.47,0,3 pic=🌳 scale=2.84
  - | at=-30.34,0,3.76 pic=🌳 scale=3.11
  - | at=-39.2,0,-52.67 pic=🌲 scale=3.03
  - | at=-27.83,0,-58.09 pic=🌴 scale=2.66
  - | at=-33.42,0,-7.2 pic=🌻 scale=0.6
  - | at=24.13,0,24.99 pic=🌳 scale=3.07
  - | at=-5.87,0,-62.57 pic=🌲 scale=3.08
  - | at=-29.52,0,28.09 pic=🌲 scale=3.01
  - | at=7.41,0,42.2 pic=🌲 scale=2.95
  - | at=46.28,0,21.1 pic=🌻 scale=0.6
  - | at=-35.29,0,-29.32 pic=🌳 scale=3.34
  - | at=-22.29,0,2.66 pic=🌳 scale=2.9
  - | at=30.1,0,17.39 pic=🌲 scale=2.9
  - | at=48.92,0,23.96 pic=🌴 scale=3.15
  - | at=-7.17,0,-44.23 pic=🌳 scale=3.19
  - | at=-20.76,0,-63.85 pic=🌳 scale=3.04
  - | at=33.71,0,-64.69 pic=🌴 scale=3.08
  - | at=-38.64,0,27.29 pic=🌷 scale=0.6
  - | at=-27.26,0,9.93 pic=🌳 scale=3.04
  - | at=-39.04,0,-6.43 pic=🌲 scale=2.78
  - | at=34.55,0,39.68 pic=🌺 scale=0.6
  - | at=-26.52,0,-17.41 pic=🌳 scale=2.86
  - | at=44.13,0,26.82 pic=🌳 scale=3.12
  - | at=53.11,0,-66.55 pic=🌼 scale=0.6
  - | at=-16.62,0,-31.66 pic=🌲 scale=3.4
  - | at=3.4,0,39.5 pic=🌺 scale=0.6
  - | at=44.39,0,-26.18 pic=🌺 scale=0.6
  - | at=50.52,0,-63.07 pic=🌴 scale=2.67
  - | at=-20.53,0,-57.67 pic=🌲 scale=3.27
  - | at=-17.81,0,-55.55 pic=🌲 scale=2.65
  - | at=14.73,0,-69.1 pic=🌻 scale=0.6
  - | at=-36.37,0,17.64 pic=🌴 scale=3.03
  - | at=-22.77,0,-32 pic=🌲 scale=2.68
  - | at=-38.91,0,-28.44 pic=🌳 scale=3.09
  - | at=28.08,0,-50.02 pic=🌴 scale=3.1
  - | at=48.54,0,-14.21 pic=🌴 scale=2.71
  - | at=-14.87,0,17.66 pic=🌴 scale=2.89
  - | at=6.93,0,10.96 pic=🌳 scale=3.02
  - | at=39.16,0,13.68 pic=🌷 scale=0.6
  - | at=38.79,0,-1.82 pic=🌲 scale=2.99
  - | at=-20.18,0,-44.84 pic=🌴 scale=2.98
  - | at=53.21,0,17.39 pic=🌲 scale=2.89
  - | at=13.8,0,-61.07 pic=🌳 scale=3.25
  - | at=-19.99,0,-51.8 pic=🌳 scale=2.75
  - | at=42.04,0,7.43 pic=🌼 scale=0.6
  - | at=30.12,0,-57.68 pic=🌲 scale=3.06
  - | at=-24.37,0,-11 pic=🌲 scale=3.23
  - | at=49.37,0,-34.15 pic=🌳 scale=3.19
  - | at=35.02,0,-11.07 pic=🌴 scale=3.25
  - | at=-32.59,0,26.85 pic=🌳 scale=2.93
  - | at=50.91,0,-21.09 pic=🌴 scale=2.6
  - | at=-26.19,0,-25.01 pic=🌻 scale=0.6
  - | at=49.41,0,-49.93 pic=🌳 scale=2.93
  - | at=8.7,0,-68.42 pic=🌺 scale=0.6
  - | at=28.66,0,28.05 pic=🌲 scale=3.23
  - | at=17.23,0,-60.62 pic=🌻 scale=0.6
  - | at=2.72,0,-51.62 pic=🌷 scale=0.6
  - | at=-23.31,0,-69.27 pic=🌴 scale=3.05
  - | at=39.66,0,-43.33 pic=🌴 scale=2.76
  - | at=-12.67,0,-57.26 pic=🌴 scale=2.91
  - | at=15,0,12.22 pic=🌳 scale=2.96
  - | at=6.29,0,13.95 pic=🌷 scale=0.6
  - | at=3.57,0,-54.52 pic=🌳 scale=2.68
  - | at=28.1,0,14.14 pic=🌼 scale=0.6
  - | at=52.48,0,20.72 pic=🌼 scale=0.6
  - | at=12.52,0,-32.99 pic=🌼 scale=0.6
  - | at=-22.34,0,-16.72 pic=🌻 scale=0.6
  - | at=-38.86,0,3.61 pic=🌴 scale=2.76
  - | at=-10.98,0,-52.58 pic=🌼 scale=0.6
  - | at=-24.68,0,0.52 pic=🌳 scale=3.29
  - | at=37.1,0,21.36 pic=🌻 scale=0.6
  - | at=-34.88,0,-56.44 pic=🌳 scale=3.31
  - | at=39.65,0,-67.29 pic=🌲 scale=2.85
  - | at=35.73,0,-21.7 pic=🌴 scale=2.92
  - | at=21.03,0,-70.48 pic=🌴 scale=3.03
  - | at=-10.98,0,-33.8 pic=🌼 scale=0.6
  - | at=39.12,0,-22.69 pic=🌺 scale=0.6
  - | at=-16.76,0,4.07 pic=🌺 scale=0.6
  - | at=43.29,0,23.93 pic=🌺 scale=0.6
  - | at=-35.02,0,22.34 pic=🌳 scale=3.07
  - | at=-19.2,0,10.38 pic=🌲 scale=2.65
  - | at=43.54,0,-23.08 pic=🌻 scale=0.6
  - | at=25.25,0,20.73 pic=🌲 scale=3.13
  - | at=-27.95,0,13.55 pic=🌲 scale=3.27
  - | at=-12.27,0,-30.81 pic=🌷 scale=0.6
  - | at=22.05,0,17.96 pic=🌲 scale=3.18
  - | at=-18.94,0,23.07 pic=🌺 scale=0.6
  - | at=-13.3,0,-38.48 pic=🌲 scale=3.16
  - | at=-9.86,0,36.08 pic=🌼 scale=0.6
  - | at=16.24,0,-28.07 pic=🌴 scale=3.03
  - | at=32.84,0,-54.36 pic=🌲 scale=3.36
  - | at=-26.01,0,-55.49 pic=🌴 scale=3.14
  - | at=32.86,0,-40.24 pic=🌳 scale=3.36
  - | at=-1.26,0,-40.08 pic=🌺 scale=0.6
  - | at=52.3,0,8.74 pic=🌲 scale=2.84
  - | at=-13.29,0,24.49 pic=🌲 scale=3.2
  - | at=-20.4,0,13.41 pic=🌷 scale=0.6
  - | at=10.75,0,27.95 pic=🌼 scale=0.6
  - | at=-26.57,0,-45.23 pic=🌳 scale=2.81
  - | at=53.39,0,-5.43 pic=🌼 scale=0.6
  - | at=-39.27,0,-64.25 pic=🌴 scale=3.28
  - | at=-15.73,0,-62.77 pic=🌲 scale=3.22
  - | at=38.59,0,24.64 pic=🌲 scale=3.3
  - | at=46.36,0,-28.8 pic=🌼 scale=0.6
  - | at=20.28,0,28.33 pic=🌲 scale=3.29
  - | at=32.45,0,42.05 pic=🌴 scale=3.33
  - | at=-18.33,0,-35.16 pic=🌻 scale=0.6
  - | at=-21.46,0,41.88 pic=🌳 scale=3.34
  - | at=-9.88,0,-60.11 pic=🌷 scale=0.6
  - | at=-33.4,0,-62.16 pic=🌼 scale=0.6
  - | at=18.75,0,-34.87 pic=🌺 scale=0.6
  - | at=-19.75,0,-70.63 pic=🌲 scale=2.72
  - | at=-29.17,0,-47.49 pic=🌷 scale=0.6
  - | at=21.59,0,12.2 pic=🌴 scale=3.31
  - | at=-35.53,0,9.27 pic=🌳 scale=3.07
  - | at=2.81,0,26.88 pic=🌻 scale=0.6
  - | at=19.1,0,9.92 pic=🌺 scale=0.6
  - | at=25.85,0,-57.73 pic=🌻 scale=0.6
  - | at=21.67,0,-59.45 pic=🌳 scale=2.95
  - | at=11.56,0,3.84 pic=🌲 scale=2.93
  - | at=49.71,0,-2.69 pic=🌴 scale=2.72
  - | at=-39.66,0,-25.15 pic=🌳 scale=3.02
  - | at=35.93,0,-40.31 pic=🌺 scale=0.6
  - | at=32.81,0,9.58 pic=🌺 scale=0.6
  - | at=7.42,0,36.14 pic=🌷 scale=0.6
  - | at=-28.48,0,-34.55 pic=🌳 scale=2.67
  - | at=-15.42,0,36.24 pic=🌻 scale=0.6
  - | at=41.12,0,-40.29 pic=🌲 scale=2.72
  - | at=-17.66,0,14.88 pic=🌺 scale=0.6
  - | at=45.3,0,-59.3 pic=🌲 scale=2.68
  - | at=-33.77,0,-43.01 pic=🌲 scale=3.3
  - | at=13.76,0,-55.31 pic=🌳 scale=2.98
  - | at=-36.61,0,-14.18 pic=🌴 scale=3.02
  - | at=3.99,0,42.51 pic=🌳 scale=2.95
  - | at=-30.49,0,-40.93 pic=🌲 scale=2.88
  - | at=42.45,0,-48.44 pic=🌴 scale=2.89
  - | at=-29.62,0,-27.33 pic=🌷 scale=0.6
  - | at=36.98,0,-63.87 pic=🌺 scale=0.6
  - | at=45.46,0,6.69 pic=🌳 scale=3.17
  - | at=22.87,0,2.18 pic=🌷 scale=0.6
  - | at=35.77,0,-35.15 pic=🌻 scale=0.6
  - | at=23.57,0,-28.01 pic=🌳 scale=3.36
  - | at=-20.69,0,-48.57 pic=🌲 scale=2.98
  - | at=-20.84,0,-13.28 pic=🌷 scale=0.6
  - | at=-39.69,0,41.93 pic=🌳 scale=3.36
  - | at=47.52,0,-9.17 pic=🌲 scale=2.8
  - | at=-3.73,0,-43.53 pic=🌲 scale=3.12
  - | at=9.86,0,-64.23 pic=🌲 scale=2.71
  - | at=53.35,0,42.52 pic=🌲 scale=2.69
  - | at=-33.07,0,18.84 pic=🌲 scale=3.17
  - | at=-3.55,0,28.6 pic=🌳 scale=3.01
  - | at=-25.57,0,16.67 pic=🌲 scale=3.37
  - | at=-19.89,0,27.53 pic=🌳 scale=2.64
  - | at=30.65,0,36.06 pic=🌲 scale=2.96
  - | at=-29.97,0,-16.49 pic=🌳 scale=2.88
  - | at=26.31,0,4.57 pic=🌴 scale=2.61
  - | at=-0.28,0,-71 pic=🌳 scale=2.91
  - | at=-39.52,0,9.51 pic=🌻 scale=0.6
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
  - | at=-6.62,3.3,-4.58 sign
    - | text says=locker_title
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
  - | at=-0.6,3.3,4.2 sign
    - | text says=casher_title
  - | at=4.4,0,-19.8 wall=0.8,1.5,#d8544c
  - | at=4.4,0.7,-19.7 pic=🥤 scale=0.6
  s01_qian | at=4.4,1.7,-19.8 pic=🪙 scale=0.7
  click_1079 | at=4.4,0,-19.8 box=1.2,0.4,1.2 click=1079
    centerPoint | at=0,0.5,0
  - | at=-10,0,13 pic=🏮 scale=1.2
  - | at=-5.4,0,13 pic=🏮 scale=1.2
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
  - | at=-6.92,3.3,-21.02 sign
    - | text says=Build_1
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
  linyuzs_1 | at=-18.8,0,-18.8
  linyuzs_2 | at=-2.4,0,-21.4
  linyuzs_3 | at=-2.4,0,-18.8
s03_fj02
  - | at=14.7,0,-6.6 floor=11.4,8.8,#e4dcf5,#d8cdef
  - | at=14.7,0,-2.2 wall=11.4,0.5,#f3e2c7
  - | at=20.4,0,-6.6 turn=90 wall=8.8,0.5,#f3e2c7
  click_1004 | at=14.7,0,-6.6 box=11.4,0.4,8.8 click=1004
    centerPoint | at=0,0.5,0
  - | at=16.98,3.3,-8.36 sign
    - | text says=Build_2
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
  tuibeizs_1 | at=10,0,-3.2
  tuibeizs_2 | at=19.4,0,-10
  tuibeizs_3 | at=19.4,0,-3.2
s03_fj03
  - | at=14.7,0,-20 floor=11.4,10.8,#f6d2ac,#efc396
  - | at=14.7,0,-25.4 wall=11.4,1.4,#fbf0dc
  - | at=20.4,0,-20 turn=90 wall=10.8,0.5,#f3e2c7
  click_1006 | at=14.7,0,-20 box=11.4,0.4,10.8 click=1006
    centerPoint | at=0,0.5,0
  - | at=16.98,3.3,-22.16 sign
    - | text says=Build_3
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
  sangnazs_1 | at=10,0,-15.6
  sangnazs_2 | at=19.4,0,-24.4
  sangnazs_3 | at=19.4,0,-15.6
s03_fj04
  - | at=26.9,0,-5.8 floor=13,10.4,#dcedc4,#cfe5b1
  - | at=26.9,0,-0.6 wall=13,0.5,#f3e2c7
  - | at=33.4,0,-5.8 turn=90 wall=10.4,1.4,#fbf0dc
  - | at=20.4,0,-1.4 turn=90 wall=1.6,0.5,#f3e2c7
  click_1007 | at=26.9,0,-5.8 box=13,0.4,10.4 click=1007
    centerPoint | at=0,0.5,0
  - | at=29.5,3.3,-7.88 sign
    - | text says=Build_4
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
  cantingzs_1 | at=21.4,0,-1.6
  cantingzs_2 | at=32.4,0,-10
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
  - | at=29.5,3.3,-22.58 sign
    - | text says=Build_5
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
  - | at=0.96,3.3,-33.12 sign
    - | text says=Build_6
  wall01
    - | at=5.4,0,-30.8 turn=90 wall=1.8,0.9,#e0a060
    - | at=5.4,0,-30.8 pic=🚧 scale=0.9
  s02_jieji_0 | at=2.8,0,-34.6
    - | at=0,0,-0.91 pic=🎰 scale=1.4
  s02_jieji_1 | at=-1.8,0,-34.6
    - | at=0,0,-0.91 pic=🎰 scale=1.4
  s02_jieji_2 | at=-6.4,0,-34.6
    - | at=0,0,-0.91 pic=🎰 scale=1.4
  s02_jieji_3 | at=0.5,0,-27
    - | at=0,0,0.91 pic=🎰 scale=1.4
  s02_jieji_4 | at=-4.1,0,-27
    - | at=0,0,0.91 pic=🎰 scale=1.4
  jiejizs_0 | at=-8.4,0,-35.6
  jiejizs_1 | at=-8.4,0,-26
  jiejizs_2 | at=4.4,0,-35.6
  jiejizs_3 | at=4.4,0,-26
s03_fj07
  - | at=16.2,0,-44.6 floor=14.4,13.6,#f5dcc0,#eccdaa
  - | at=16.2,0,-37.8 wall=14.4,0.5,#f3e2c7
  - | at=16.2,0,-51.4 wall=14.4,1.4,#fbf0dc
  - | at=23.4,0,-44.6 turn=90 wall=13.6,1.4,#fbf0dc
  - | at=9,0,-51.2 turn=90 wall=0.4,0.5,#f3e2c7
  click_1010 | at=16.2,0,-44.6 box=14.4,0.4,13.6 click=1010
    centerPoint | at=0,0.5,0
  - | at=19.08,3.3,-47.32 sign
    - | text says=Build_7
  wall01
    - | at=9,0,-44.4 turn=90 wall=1.8,0.9,#e0a060
    - | at=9,0,-44.4 pic=🚧 scale=0.9
  - | at=16.2,0.01,-45.04 floor=4.4,2.4,#c9524e
  npc_dance_01 | at=15,0,-45.04 pic=💃 scale=1.5
  npc_dance_02 | at=16.2,0,-45.04 pic=🕺 scale=1.5
  npc_dance_03 | at=17.4,0,-45.04 pic=💃 scale=1.5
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
  wutaizs_1 | at=10,0,-38.8
  wutaizs_2 | at=22.4,0,-50.4
  wutaizs_3 | at=22.4,0,-38.8
jishupai_01
  bit_0 | at=-8.4,2.2,12.6
    {0..9} | pic=scene/digit_{} scale=0.7
  bit_1 | at=-7.7,2.2,12.6
    {0..9} | pic=scene/digit_{} scale=0.7
  bit_2 | at=-7,2.2,12.6
    {0..9} | pic=scene/digit_{} scale=0.7
effect
  speed_1001 | at=-6.5,1,-4.6 fx=⚡ loop effect=1001
  speed_1002 | at=-7.9,1,-12.3 fx=⚡ loop effect=1002
  speed_1080 | at=2.6,1,8.5 fx=⚡ loop effect=1080
  speed_1003 | at=-10.6,1,-20.1 fx=⚡ loop effect=1003
  water_0 | at=-6.2,1,-20.9 fx=💦 loop
  water_1 | at=-9.33,1,-20.9 fx=💦 loop
  water_2 | at=-12.45,1,-20.9 fx=💦 loop
  water_3 | at=-15.58,1,-20.9 fx=💦 loop
  water_4 | at=-18.71,1,-20.9 fx=💦 loop
  speed_1004 | at=14.7,1,-6.6 fx=⚡ loop effect=1004
  fx_unlock1 | at=14.7,1,-6.6 fx=🔒 loop
  speed_1006 | at=14.7,1,-20 fx=⚡ loop effect=1006
  fx_sauna | at=14.7,1,-20 fx=♨ loop
  fx_unlock2 | at=14.7,1,-20 fx=🔒 loop
  speed_1007 | at=26.9,1,-5.8 fx=⚡ loop effect=1007
  fx_unlock3 | at=26.9,1,-5.8 fx=🔒 loop
  speed_1008 | at=26.9,1,-20.3 fx=⚡ loop effect=1008
  pink_0 | at=21.9,1,-23.2 fx=💗 loop
  pink_1 | at=24.33,1,-23.2 fx=💗 loop
  pink_2 | at=26.77,1,-23.2 fx=💗 loop
  pink_3 | at=29.2,1,-23.2 fx=💗 loop
  pink_4 | at=31.6,1,-23.2 fx=💗 loop
  fx_unlock4 | at=26.9,1,-20.3 fx=🔒 loop
  speed_1009 | at=-2,1,-30.8 fx=⚡ loop effect=1009
  fx_unlock5 | at=-2,1,-30.8 fx=🔒 loop
  speed_1010 | at=16.2,1,-44.6 fx=⚡ loop effect=1010
  fx_unlock6 | at=16.2,1,-44.6 fx=🔒 loop

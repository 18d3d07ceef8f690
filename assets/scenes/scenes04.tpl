# Written by tools/layout.py.
Camera
garden
  - | at=3.6,-0.04,-18.5 floor=147.2,152.6,#b9e193,#b0db88
  - | at=0,-0.02,32.1 floor=120,5.8,#efe2c0,#e6d6ae
  - | at=-6.6,-0.02,21.05 floor=4.8,16.3,#efe2c0,#e6d6ae
  - | at=-0.8,0,20 pic=⛲ scale=4
  - | at=-12.4,0,20 pic=⛲ scale=4
  - | at=-17.2,0,34.7 pic=🚌 scale=2.4
  - | at=-19.4,0,34.8 pic=🚏 scale=1.8
  - | at=12,0,32.5 pic=🚌 scale=2.4
  - | at=9.8,0,32.6 pic=🚏 scale=1.8
  - | at=13.7,0,0.66 pic=🌷 scale=0.6
  - | at=43.34,0,-16.96 pic=🌳 scale=3.4
  - | at=0.71,0,24.39 pic=🌳 scale=2.79
  - | at=-43.53,0,17.72 pic=🌷 scale=0.6
  - | at=-15.72,0,-66.31 pic=🌲 scale=3.08
  - | at=44.44,0,-26.16 pic=🌲 scale=2.92
  - | at=40.43,0,-58.83 pic=🌼 scale=0.6
  - | at=-19.92,0,5.87 pic=🌲 scale=2.94
  - | at=36.01,0,-5.17 pic=🌲 scale=3.07
  - | at=42.89,0,6.99 pic=🌲 scale=3.39
  - | at=20.25,0,-51.43 pic=🌴 scale=3.32
  - | at=10.32,0,10.58 pic=🌻 scale=0.6
  - | at=-17.3,0,-62.65 pic=🌲 scale=2.67
  - | at=-40.7,0,-0.6 pic=🌻 scale=0.6
  - | at=-22.07,0,-65.74 pic=🌷 scale=0.6
  - | at=13.3,0,-66.27 pic=🌺 scale=0.6
  - | at=50.24,0,-31.54 pic=🌳 scale=3.32
  - | at=15.28,0,36.11 pic=🌲 scale=3.11
  - | at=31.63,0,41.39 pic=🌲 scale=3.09
  - | at=16.45,0,-63.03 pic=🌲 scale=2.88
  - | at=44.17,0,-1.24 pic=🌺 scale=0.6
  - | at=-42.84,0,-62.98 pic=🌲 scale=2.8
  - | at=-9.62,0,-34.59 pic=🌴 scale=2.81
  - | at=31.53,0,-57.99 pic=🌴 scale=3.15
  - | at=-32.23,0,-13.5 pic=🌲 scale=2.79
  - | at=-35.1,0,-33.55 pic=🌳 scale=2.95
  - | at=38.16,0,-50.74 pic=🌳 scale=3.31
  - | at=-1.15,0,-44.46 pic=🌼 scale=0.6
  - | at=-14.37,0,24.36 pic=🌲 scale=2.87
  - | at=35.48,0,-60.17 pic=🌴 scale=2.7
  - | at=-16.62,0,19.59 pic=🌻 scale=0.6
  - | at=-41.55,0,-23.27 pic=🌺 scale=0.6
  - | at=-2.78,0,37.19 pic=🌳 scale=2.63
  - | at=48.64,0,-8.56 pic=🌳 scale=3.29
  - | at=49.38,0,-56.29 pic=🌷 scale=0.6
  - | at=-43.72,0,14.12 pic=🌻 scale=0.6
  - | at=-32.81,0,39.65 pic=🌳 scale=2.88
  - | at=-25.82,0,-9.6 pic=🌳 scale=2.79
  - | at=30.35,0,-64.6 pic=🌺 scale=0.6
  - | at=49.74,0,26.41 pic=🌺 scale=0.6
  - | at=-26.43,0,-32.78 pic=🌷 scale=0.6
  - | at=31.88,0,-40.28 pic=🌳 scale=3.35
  - | at=26.1,0,25.89 pic=🌲 scale=3.13
  - | at=12.13,0,-69.25 pic=🌺 scale=0.6
  - | at=-40.69,0,-59.46 pic=🌺 scale=0.6
  - | at=-27.59,0,-67.16 pic=🌳 scale=2.62
  - | at=51.84,0,-6.33 pic=🌳 scale=2.69
  - | at=-21.47,0,-49.56 pic=🌺 scale=0.6
  - | at=9.11,0,39.01 pic=🌳 scale=3.38
  - | at=22.15,0,15.34 pic=🌴 scale=3.15
  - | at=-29.82,0,-24.64 pic=🌳 scale=2.68
  - | at=-19.01,0,-47.37 pic=🌲 scale=3.35
  - | at=37.76,0,-9.22 pic=🌲 scale=3.08
  - | at=11.82,0,40.97 pic=🌲 scale=2.62
  - | at=26.3,0,38.33 pic=🌳 scale=3.31
  - | at=18.01,0,17.73 pic=🌼 scale=0.6
  - | at=38,0,-42.54 pic=🌻 scale=0.6
  - | at=-31.64,0,0.23 pic=🌳 scale=3.32
  - | at=-20.21,0,27.61 pic=🌲 scale=2.67
  - | at=43.82,0,-65.73 pic=🌲 scale=2.61
  - | at=-24.58,0,-3.92 pic=🌲 scale=2.7
  - | at=19.43,0,5.64 pic=🌲 scale=2.69
  - | at=46.8,0,-31.68 pic=🌴 scale=2.69
  - | at=17.76,0,1.24 pic=🌺 scale=0.6
  - | at=-14.63,0,-49.94 pic=🌼 scale=0.6
  - | at=-10.08,0,-39.87 pic=🌳 scale=2.63
  - | at=37.32,0,-57.17 pic=🌷 scale=0.6
  - | at=-34.1,0,8.81 pic=🌲 scale=3.25
  - | at=27.77,0,-3.15 pic=🌺 scale=0.6
  - | at=-27.61,0,28 pic=🌲 scale=2.62
  - | at=16.59,0,40.21 pic=🌲 scale=3.32
  - | at=19.89,0,-66.4 pic=🌷 scale=0.6
  - | at=-34.55,0,15.32 pic=🌼 scale=0.6
  - | at=6.47,0,-65.63 pic=🌲 scale=2.69
  - | at=0.42,0,-59.81 pic=🌳 scale=2.89
  - | at=-22.31,0,-61.04 pic=🌲 scale=2.86
  - | at=39.61,0,8.42 pic=🌷 scale=0.6
  - | at=24.59,0,13.49 pic=🌳 scale=3.35
  - | at=38.73,0,-20.59 pic=🌲 scale=2.85
  - | at=-38.39,0,26.11 pic=🌺 scale=0.6
  - | at=-5.98,0,-49.47 pic=🌲 scale=2.89
  - | at=-23.24,0,-69.5 pic=🌻 scale=0.6
  - | at=-31.05,0,-18.01 pic=🌼 scale=0.6
  - | at=-42.84,0,-3.98 pic=🌳 scale=2.71
  - | at=36.8,0,-24.41 pic=🌳 scale=3.16
  - | at=-42.41,0,38.92 pic=🌷 scale=0.6
  - | at=46.56,0,19.07 pic=🌲 scale=2.8
  - | at=-19.16,0,21.93 pic=🌲 scale=2.85
  - | at=-39.49,0,-20.77 pic=🌷 scale=0.6
  - | at=28.05,0,1.31 pic=🌲 scale=2.75
  - | at=7.15,0,17.84 pic=🌲 scale=3.27
  - | at=-4.69,0,-43.97 pic=🌲 scale=2.88
  - | at=34.79,0,-12.71 pic=🌲 scale=3.36
  - | at=-40.85,0,-50.47 pic=🌲 scale=2.67
  - | at=22.25,0,4.58 pic=🌴 scale=3.27
  - | at=-6.18,0,37.81 pic=🌻 scale=0.6
  - | at=-34.3,0,-60.69 pic=🌳 scale=3.15
  - | at=-24.71,0,25.99 pic=🌴 scale=3.22
  - | at=13.74,0,19 pic=🌳 scale=2.97
  - | at=13.14,0,26.91 pic=🌻 scale=0.6
  - | at=-36.66,0,-17.41 pic=🌷 scale=0.6
  - | at=-34.22,0,24.26 pic=🌲 scale=2.76
  - | at=-37.49,0,-30.82 pic=🌳 scale=3.34
  - | at=-38.49,0,-11.4 pic=🌷 scale=0.6
  - | at=47.3,0,-15.28 pic=🌲 scale=2.98
  - | at=0.89,0,-47.86 pic=🌺 scale=0.6
  - | at=-2.97,0,-30.98 pic=🌲 scale=2.71
  - | at=-25.01,0,-14.93 pic=🌲 scale=3.38
  - | at=37.88,0,-37.69 pic=🌲 scale=3.25
  - | at=-16.09,0,-42.48 pic=🌳 scale=2.61
  - | at=16.15,0,-53.01 pic=🌷 scale=0.6
  - | at=-44.81,0,40.96 pic=🌲 scale=3.38
  - | at=-12.12,0,-64.03 pic=🌳 scale=2.96
  - | at=-41.37,0,42.35 pic=🌼 scale=0.6
  - | at=47.68,0,13.94 pic=🌲 scale=3.01
  - | at=-28.4,0,-49.2 pic=🌴 scale=2.68
  - | at=11.11,0,-54.08 pic=🌺 scale=0.6
  - | at=37.72,0,23.39 pic=🌴 scale=2.82
  - | at=-32.83,0,18.65 pic=🌲 scale=2.68
  - | at=42.06,0,38.33 pic=🌳 scale=2.85
  - | at=-6.45,0,-64.25 pic=🌷 scale=0.6
  - | at=-17.59,0,-54.99 pic=🌷 scale=0.6
  - | at=3.13,0,37.93 pic=🌴 scale=2.69
  - | at=-0.12,0,-37.21 pic=🌳 scale=2.79
  - | at=48.08,0,-53.56 pic=🌳 scale=3.15
  - | at=-14.77,0,3.24 pic=🌼 scale=0.6
  - | at=-7.83,0,-57.74 pic=🌳 scale=2.82
  - | at=-32.24,0,-53.44 pic=🌻 scale=0.6
  - | at=-44.28,0,-28.04 pic=🌺 scale=0.6
  - | at=-42.93,0,-30.91 pic=🌲 scale=3.06
  - | at=6.95,0,23.99 pic=🌻 scale=0.6
  - | at=45.67,0,25.72 pic=🌼 scale=0.6
  - | at=-27.71,0,-5.24 pic=🌷 scale=0.6
  - | at=49.94,0,-39.43 pic=🌼 scale=0.6
  - | at=-17.55,0,39.08 pic=🌲 scale=2.87
  - | at=31.66,0,-50 pic=🌴 scale=2.95
  - | at=37.37,0,17.74 pic=🌺 scale=0.6
  - | at=-7.67,0,40.69 pic=🌳 scale=2.64
  - | at=3.02,0,-56.55 pic=🌲 scale=3.17
  - | at=40.06,0,-3.99 pic=🌼 scale=0.6
  - | at=41.04,0,-46.25 pic=🌳 scale=2.62
  - | at=43.75,0,-20.1 pic=🌳 scale=3.01
  - | at=45.18,0,-44.48 pic=🌻 scale=0.6
  - | at=13.21,0,-60.25 pic=🌻 scale=0.6
  - | at=0.94,0,-54.04 pic=🌺 scale=0.6
  - | at=11.97,0,37.14 pic=🌻 scale=0.6
  - | at=51.4,0,-62.37 pic=🌺 scale=0.6
  - | at=48.12,0,-63.96 pic=🌴 scale=3.02
  - | at=42.47,0,-54.84 pic=🌴 scale=3.01
  - | at=3.72,0,25.03 pic=🌳 scale=2.86
  - | at=-28.64,0,-15.42 pic=🌻 scale=0.6
  - | at=31.47,0,26.99 pic=🌴 scale=2.74
  - | at=-33.84,0,-22.6 pic=🌳 scale=3.07
  - | at=-34.54,0,-10.34 pic=🌲 scale=3.1
  - | at=15.59,0,9.25 pic=🌴 scale=2.84
  - | at=-39.67,0,-15.5 pic=🌼 scale=0.6
  - | at=-34.3,0,-27.98 pic=🌻 scale=0.6
  - | at=48.56,0,-48.85 pic=🌴 scale=3.36
  - | at=-11.21,0,-31.15 pic=🌼 scale=0.6
  - | at=27.95,0,-44.42 pic=🌳 scale=2.86
  - | at=39.6,0,14.07 pic=🌴 scale=2.94
  - | at=-28.48,0,2.32 pic=🌼 scale=0.6
  - | at=9.11,0,14.16 pic=🌳 scale=2.69
  - | at=-23.86,0,37.76 pic=🌺 scale=0.6
  - | at=26.78,0,-52.97 pic=🌴 scale=3.18
  - | at=21.15,0,-59.06 pic=🌴 scale=2.91
  - | at=-0.7,0,42.13 pic=🌲 scale=2.74
  - | at=-4.63,0,-69.03 pic=🌲 scale=3.27
  - | at=-43.87,0,-9.49 pic=🌲 scale=3.1
  - | at=-24.11,0,-52.04 pic=🌲 scale=2.85
  - | at=-12.05,0,-47.68 pic=🌲 scale=3.11
  - | at=50.84,0,-26.87 pic=🌳 scale=3.02
  - | at=-3.54,0,-35.07 pic=🌺 scale=0.6
  - | at=-32.74,0,42.75 pic=🌻 scale=0.6
  - | at=-38.37,0,20.56 pic=🌲 scale=2.62
  - | at=2.77,0,17.88 pic=🌲 scale=3.1
  - | at=-36.39,0,38.77 pic=🌼 scale=0.6
  - | at=27.75,0,11.56 pic=🌼 scale=0.6
  - | at=-36.96,0,6.08 pic=🌴 scale=2.6
  - | at=-42.19,0,-35.39 pic=🌲 scale=3.23
  - | at=19.47,0,42.57 pic=🌺 scale=0.6
  - | at=-3.1,0,-65.3 pic=🌲 scale=2.89
  - | at=17.41,0,12.14 pic=🌺 scale=0.6
  - | at=-2.94,0,-47.27 pic=🌴 scale=3.17
  - | at=43.94,0,-47.91 pic=🌳 scale=3.38
  - | at=-33.14,0,-2.84 pic=🌲 scale=3.04
  - | at=-29.68,0,7.95 pic=🌲 scale=2.85
  - | at=42.59,0,-32.29 pic=🌳 scale=3.27
  - | at=-24.84,0,12.33 pic=🌻 scale=0.6
  - | at=34.33,0,-42.77 pic=🌻 scale=0.6
  - | at=42.93,0,-39.9 pic=🌼 scale=0.6
  - | at=24.54,0,19.71 pic=🌳 scale=2.8
  - | at=39.71,0,-31.09 pic=🌻 scale=0.6
  - | at=-40.38,0,17.94 pic=🌳 scale=2.93
  - | at=37.39,0,-15.83 pic=🌴 scale=2.76
  - | at=-37.8,0,-35.47 pic=🌷 scale=0.6
  - | at=48.54,0,-34.46 pic=🌳 scale=3.27
  - | at=-39.83,0,-27.12 pic=🌺 scale=0.6
  - | at=27.03,0,-57.53 pic=🌳 scale=2.76
  - | at=43.89,0,-35.68 pic=🌳 scale=2.79
  - | at=-23.95,0,-58.5 pic=🌴 scale=3.19
  - | at=41.45,0,-9.56 pic=🌳 scale=3.28
  - | at=34.03,0,18.34 pic=🌳 scale=2.76
  - | at=34.02,0,5.78 pic=🌺 scale=0.6
  - | at=50.61,0,-16.19 pic=🌼 scale=0.6
  - | at=-11.23,0,-69.02 pic=🌼 scale=0.6
  - | at=7.29,0,-68.52 pic=🌲 scale=2.71
  - | at=-27.47,0,20.11 pic=🌷 scale=0.6
  - | at=21.76,0,25.35 pic=🌻 scale=0.6
  - | at=-29.73,0,-40.18 pic=🌺 scale=0.6
  - | at=50.24,0,15.69 pic=🌲 scale=3.31
  - | at=-28.95,0,23.36 pic=🌲 scale=3.21
  - | at=-6.89,0,-46.56 pic=🌳 scale=3.3
  - | at=-30.04,0,-31.06 pic=🌻 scale=0.6
  - | at=46.89,0,4.18 pic=🌳 scale=3.36
  - | at=-19.62,0,-42.77 pic=🌴 scale=3.21
  - | at=28.87,0,-60.42 pic=🌳 scale=3.39
  - | at=-2.93,0,-56.74 pic=🌲 scale=3.25
  - | at=-20.4,0,17.02 pic=🌷 scale=0.6
  - | at=28.68,0,23.16 pic=🌲 scale=3.29
  - | at=-36.63,0,-25.35 pic=🌳 scale=3.32
  - | at=34.68,0,-46.47 pic=🌲 scale=3.22
  - | at=25.12,0,6.02 pic=🌳 scale=2.96
  - | at=3.61,0,-52.51 pic=🌺 scale=0.6
  - | at=39.46,0,0.23 pic=🌲 scale=3.3
  - | at=-1.38,0,16.89 pic=🌷 scale=0.6
  - | at=-20.73,0,-17.9 pic=🌼 scale=0.6
  - | at=41.49,0,20.11 pic=🌴 scale=2.91
  - | at=-28.98,0,-61.19 pic=🌳 scale=2.79
  - | at=34.59,0,22.31 pic=🌲 scale=3.33
  - | at=-27.55,0,-56.35 pic=🌴 scale=3.39
  - | at=16.37,0,26.36 pic=🌲 scale=2.64
  - | at=33.42,0,13.84 pic=🌲 scale=3.39
  - | at=24.18,0,-1.72 pic=🌳 scale=2.66
  - | at=49,0,-1.09 pic=🌺 scale=0.6
  - | at=-16.13,0,42.65 pic=🌴 scale=3.17
  - | at=-30.04,0,-69.26 pic=🌲 scale=2.96
  - | at=-21.25,0,24.29 pic=🌲 scale=2.69
  - | at=44.27,0,13.13 pic=🌳 scale=2.85
  - | at=2.7,0,14.82 pic=🌷 scale=0.6
  - | at=-43.15,0,-18.91 pic=🌴 scale=2.71
  - | at=-5.83,0,-52.63 pic=🌳 scale=2.65
  - | at=-40.48,0,-44.29 pic=🌷 scale=0.6
  - | at=-12.64,0,-58.39 pic=🌲 scale=2.67
  - | at=36.39,0,-30.28 pic=🌼 scale=0.6
  - | at=-16.77,0,-58.63 pic=🌷 scale=0.6
  - | at=10.63,0,-57.45 pic=🌳 scale=2.76
  - | at=22.32,0,39.27 pic=🌲 scale=3.38
  - | at=-2.31,0,26.89 pic=🌻 scale=0.6
  - | at=-43.97,0,23.81 pic=🌲 scale=3.13
  - | at=-24.34,0,-42.64 pic=🌴 scale=3.07
  - | at=46.85,0,-59.1 pic=🌲 scale=2.96
  - | at=-42.84,0,-14.69 pic=🌴 scale=3.26
  - | at=-6.24,0,-30.27 pic=🌳 scale=2.61
  - | at=18.13,0,23.67 pic=🌳 scale=2.7
  - | at=33.51,0,-55.47 pic=🌲 scale=3.19
  - | at=-10.08,0,14.35 pic=🌷 scale=0.6
  - | at=-40.15,0,-64.44 pic=🌺 scale=0.6
  - | at=-14.03,0,16.91 pic=🌼 scale=0.6
  - | at=-25.45,0,15.37 pic=🌳 scale=3.28
  - | at=-37.74,0,-42.86 pic=🌳 scale=3.2
  - | at=37.77,0,41.83 pic=🌲 scale=3.21
  - | at=16.42,0,4.13 pic=🌳 scale=2.85
  - | at=-13.7,0,27.76 pic=🌴 scale=3.2
  - | at=-26.93,0,37.5 pic=🌴 scale=2.92
  - | at=46.66,0,-28.63 pic=🌲 scale=3.16
  - | at=-30.28,0,-10.71 pic=🌳 scale=3.32
  - | at=-37.51,0,-47.33 pic=🌺 scale=0.6
  - | at=-37.98,0,1.68 pic=🌺 scale=0.6
  - | at=14.85,0,-55.77 pic=🌳 scale=3.37
  - | at=-25.74,0,-18.6 pic=🌲 scale=2.84
  - | at=-41.42,0,6.37 pic=🌷 scale=0.6
  - | at=-22.2,0,41.69 pic=🌷 scale=0.6
  - | at=50.68,0,-43.94 pic=🌲 scale=3.34
  - | at=-42.46,0,-47.5 pic=🌲 scale=3.01
  - | at=23.24,0,-52.34 pic=🌻 scale=0.6
  - | at=-26.58,0,-45.23 pic=🌻 scale=0.6
  - | at=51.54,0,-36.7 pic=🌼 scale=0.6
  - | at=50.61,0,22.03 pic=🌲 scale=3.19
  - | at=-34.56,0,-49.79 pic=🌺 scale=0.6
  - | at=35.86,0,8.47 pic=🌻 scale=0.6
  - | at=-31.42,0,-34.15 pic=🌼 scale=0.6
  - | at=-20.73,0,-12.49 pic=🌼 scale=0.6
  - | at=27.49,0,7.91 pic=🌼 scale=0.6
  - | at=20.87,0,21.17 pic=🌷 scale=0.6
  - | at=51,0,36.5 pic=🌲 scale=2.84
  - | at=-21.1,0,-57.26 pic=🌴 scale=2.8
  - | at=-33.36,0,-42.66 pic=🌲 scale=2.71
  - | at=51.03,0,10.89 pic=🌲 scale=2.92
  - | at=23.74,0,-65.17 pic=🌼 scale=0.6
  - | at=-36.34,0,-69.04 pic=🌲 scale=2.96
  - | at=-44.31,0,-39.31 pic=🌷 scale=0.6
  - | at=50.37,0,40.87 pic=🌺 scale=0.6
  - | at=37.05,0,-33.65 pic=🌲 scale=2.96
  - | at=-24.29,0,4.4 pic=🌻 scale=0.6
  - | at=49.17,0,-12.55 pic=🌷 scale=0.6
  - | at=-43.59,0,2.75 pic=🌴 scale=2.83
  - | at=-21.3,0,-0.49 pic=🌼 scale=0.6
  - | at=-37.47,0,-56.83 pic=🌲 scale=2.8
  - | at=-39.5,0,-69.73 pic=🌼 scale=0.6
  - | at=50.73,0,-66.32 pic=🌺 scale=0.6
  - | at=30.37,0,-46.21 pic=🌻 scale=0.6
  - | at=22.92,0,-55.85 pic=🌼 scale=0.6
  - | at=-38.44,0,14.34 pic=🌳 scale=3.31
  - | at=10.34,0,25.02 pic=🌳 scale=2.94
  - | at=19.29,0,-56.11 pic=🌳 scale=2.71
  - | at=-43.92,0,-51.86 pic=🌳 scale=2.86
  - | at=-33.14,0,-38.51 pic=🌺 scale=0.6
  - | at=46.71,0,38.07 pic=🌼 scale=0.6
  - | at=5.32,0,21.18 pic=🌳 scale=2.72
  - | at=-8.19,0,-69.67 pic=🌼 scale=0.6
  - | at=1.24,0,-64.52 pic=🌲 scale=3.38
  - | at=-30.71,0,-47.27 pic=🌳 scale=3.24
  - | at=-12.94,0,-53.63 pic=🌻 scale=0.6
  - | at=40.79,0,-67.88 pic=🌲 scale=2.61
  - | at=35.99,0,3.39 pic=🌳 scale=3.08
  - | at=0.98,0,-31.75 pic=🌳 scale=2.68
  - | at=-12.07,0,-42.78 pic=🌳 scale=2.9
  - | at=6.47,0,-58.85 pic=🌻 scale=0.6
  - | at=32.11,0,-68.61 pic=🌲 scale=2.85
  - | at=-30.35,0,-27.96 pic=🌼 scale=0.6
  - | at=9.76,0,-61.23 pic=🌼 scale=0.6
  - | at=33.12,0,-62.83 pic=🌳 scale=3.28
  - | at=39.95,0,3.25 pic=🌲 scale=2.97
  - | at=-44.77,0,10.9 pic=🌳 scale=2.94
  - | at=41.34,0,-23.9 pic=🌴 scale=2.8
  - | at=-28.09,0,-21.03 pic=🌷 scale=0.6
  - | at=21.54,0,36.04 pic=🌲 scale=3.33
  - | at=45.76,0,-11.47 pic=🌴 scale=2.68
  - | at=22.34,0,1.13 pic=🌼 scale=0.6
  - | at=-10.8,0,36.3 pic=🌲 scale=3.28
  - | at=12.53,0,14.34 pic=🌲 scale=3
  - | at=-16.8,0,-1.87 pic=🌻 scale=0.6
  - | at=-44.56,0,-56.03 pic=🌳 scale=3
  - | at=-14.94,0,37.36 pic=🌴 scale=3.35
  - | at=26.94,0,-48.53 pic=🌲 scale=2.78
  - | at=34.6,0,36.23 pic=🌳 scale=3.33
  - | at=-29.76,0,36.32 pic=🌼 scale=0.6
  - | at=-30.86,0,-57.89 pic=🌲 scale=3.26
  - | at=-1.94,0,-61.79 pic=🌴 scale=2.77
  - | at=-25.71,0,40.33 pic=🌻 scale=0.6
  - | at=-33.19,0,-63.82 pic=🌷 scale=0.6
  - | at=48.93,0,-20.87 pic=🌷 scale=0.6
  - | at=-17.77,0,-51.33 pic=🌲 scale=3.18
  - | at=45.24,0,-5.85 pic=🌲 scale=3.18
  - | at=31.27,0,16.7 pic=🌳 scale=2.97
  - | at=20.41,0,-63.02 pic=🌲 scale=3.15
  - | at=2.49,0,-41.56 pic=🌼 scale=0.6
  - | at=-21.54,0,11.21 pic=🌷 scale=0.6
  - | at=-36.41,0,-53.77 pic=🌳 scale=3.01
  - | at=-38.7,0,-4.18 pic=🌼 scale=0.6
  - | at=33.77,0,-8.05 pic=🌲 scale=2.97
  - | at=-16.15,0,10.82 pic=🌻 scale=0.6
  - | at=34.12,0,-35.64 pic=🌴 scale=3.37
  - | at=-36.8,0,-7.13 pic=🌳 scale=3.18
  - | at=49.45,0,7.38 pic=🌲 scale=3.14
  - | at=20.96,0,8.91 pic=🌷 scale=0.6
  - | at=36.35,0,-54.07 pic=🌲 scale=2.93
  - | at=23.53,0,-69.54 pic=🌻 scale=0.6
  - | at=-38.99,0,11.2 pic=🌲 scale=2.98
  - | at=8.07,0,42.27 pic=🌲 scale=3.1
  - | at=40.99,0,-26.92 pic=🌲 scale=2.6
  - | at=-31.18,0,-7.22 pic=🌴 scale=2.66
  - | at=41.57,0,-51.32 pic=🌳 scale=3.16
  - | at=37.21,0,-66.67 pic=🌲 scale=3.32
  - | at=8.48,0,-52.42 pic=🌳 scale=3
  - | at=-5.04,0,-60.45 pic=🌳 scale=3.35
  - | at=40.51,0,-63.32 pic=🌴 scale=2.77
  - | at=-26.58,0,-29.11 pic=🌷 scale=0.6
  - | at=46.14,0,-22.72 pic=🌲 scale=3.22
  - | at=-29.45,0,13.13 pic=🌲 scale=3.06
  - | at=3.87,0,-69.67 pic=🌴 scale=3.38
  - | at=50.86,0,-51.03 pic=🌲 scale=3.34
  - | at=30.59,0,-1.49 pic=🌳 scale=2.82
  - | at=7.16,0,27.25 pic=🌲 scale=2.9
  - | at=31.26,0,21 pic=🌳 scale=3.35
  - | at=-9.56,0,-60.27 pic=🌳 scale=2.84
  - | at=5,0,-35.11 pic=🌷 scale=0.6
  - | at=-15.26,0,-46.14 pic=🌲 scale=3.35
  - | at=-13.29,0,40.09 pic=🌳 scale=3.33
  - | at=42.22,0,-6.21 pic=🌲 scale=2.62
  - | at=46.96,0,-66.84 pic=🌳 scale=2.67
  - | at=-43.88,0,-68.09 pic=🌲 scale=2.83
  - | at=41.83,0,25.51 pic=🌲 scale=3.14
  - | at=31.94,0,10.81 pic=🌲 scale=2.84
  - | at=29.35,0,36.23 pic=🌳 scale=2.95
  - | at=-24.58,0,-63.28 pic=🌲 scale=2.99
  - | at=-20.64,0,2.89 pic=🌲 scale=3.36
  - | at=-29.18,0,16.27 pic=🌷 scale=0.6
  - | at=45.82,0,-38.87 pic=🌳 scale=2.62
  - | at=25.03,0,41.32 pic=🌻 scale=0.6
  - | at=-37.67,0,-60.98 pic=🌴 scale=2.97
  - | at=27.33,0,16.39 pic=🌳 scale=3.26
  - | at=-44.58,0,-43.09 pic=🌲 scale=3.14
  - | at=50.47,0,2.22 pic=🌳 scale=2.63
  - | at=-23.88,0,21.34 pic=🌳 scale=2.77
  - | at=35.91,0,-1.1 pic=🌲 scale=3.03
  - | at=-41.19,0,22.13 pic=🌺 scale=0.6
  - | at=3.13,0,41.31 pic=🌷 scale=0.6
  - | at=-30.91,0,26.63 pic=🌺 scale=0.6
  - | at=-5.15,0,-38.87 pic=🌲 scale=2.88
  - | at=-20.59,0,-5.13 pic=🌼 scale=0.6
  - | at=34.33,0,-27.64 pic=🌻 scale=0.6
  - | at=-16.82,0,28.11 pic=🌲 scale=2.95
  - | at=24.29,0,-62.13 pic=🌲 scale=2.79
  - | at=35.58,0,-39.69 pic=🌻 scale=0.6
  - | at=11.04,0,6.95 pic=🌺 scale=0.6
  - | at=35.22,0,-19.19 pic=🌼 scale=0.6
  - | at=0.11,0,-50.77 pic=🌳 scale=2.88
  - | at=-35.83,0,-1.17 pic=🌴 scale=3.27
  - | at=16.87,0,-68.63 pic=🌳 scale=2.9
  - | at=36.62,0,11.94 pic=🌲 scale=2.83
  - | at=-22.77,0,-46.12 pic=🌳 scale=2.61
  - | at=12.78,0,22 pic=🌴 scale=3.24
  - | at=-34.29,0,-57.49 pic=🌲 scale=2.64
  - | at=-22.6,0,-21.44 pic=🌼 scale=0.6
  - | at=-18.96,0,12.96 pic=🌴 scale=3.29
  - | at=38.95,0,37.41 pic=🌲 scale=3.05
  - | at=-10.87,0,24.37 pic=🌲 scale=2.83
  - | at=36.41,0,39.09 pic=🌳 scale=2.94
  - | at=30.06,0,-53.2 pic=🌷 scale=0.6
  - | at=-17.03,0,15.37 pic=🌼 scale=0.6
  - | at=-11.03,0,42.6 pic=🌴 scale=3.01
  - | at=-44.41,0,27.06 pic=🌷 scale=0.6
  - | at=27.45,0,-66.14 pic=🌲 scale=3.14
  - | at=-41.24,0,-41.03 pic=🌼 scale=0.6
  - | at=-39.11,0,-38.83 pic=🌺 scale=0.6
  - | at=-9.85,0,-51.8 pic=🌲 scale=3.2
  - | at=45.09,0,41.92 pic=🌼 scale=0.6
  - | at=30.7,0,7.17 pic=🌳 scale=3.02
  - | at=-37.07,0,-64.42 pic=🌲 scale=3.04
  - | at=-6.08,0,-33.33 pic=🌲 scale=3
  - | at=11.72,0,3.93 pic=🌳 scale=2.77
  - | at=46.44,0,9.2 pic=🌻 scale=0.6
  - | at=47.48,0,22.67 pic=🌳 scale=3.32
  - | at=-29.3,0,40.64 pic=🌷 scale=0.6
  - | at=-22.37,0,-8.39 pic=🌲 scale=2.97
  - | at=30.54,0,-5.52 pic=🌻 scale=0.6
  - | at=4.4,0,-47.84 pic=🌷 scale=0.6
  - | at=45.55,0,-62.17 pic=🌼 scale=0.6
  - | at=-24.21,0,8.8 pic=🌳 scale=2.62
  - | at=42.53,0,10.36 pic=🌷 scale=0.6
  - | at=-33.82,0,27.55 pic=🌼 scale=0.6
  - | at=-27.96,0,-36.78 pic=🌻 scale=0.6
  - | at=51.61,0,-9.91 pic=🌳 scale=3.38
  - | at=-19.36,0,-67.93 pic=🌼 scale=0.6
  - | at=3.78,0,-61.36 pic=🌷 scale=0.6
  - | at=-24.54,0,-0.22 pic=🌴 scale=3.19
  - | at=8.98,0,20.97 pic=🌲 scale=3.31
  - | at=0.45,0,-67.89 pic=🌷 scale=0.6
  - | at=45.23,0,-56.06 pic=🌲 scale=2.8
  - | at=-43.85,0,-59.82 pic=🌳 scale=2.98
  - | at=40.81,0,-36.03 pic=🌳 scale=2.61
  - | at=-3.69,0,41.69 pic=🌲 scale=2.97
  - | at=5.97,0,-55.57 pic=🌴 scale=2.78
  - | at=34.05,0,-16.3 pic=🌳 scale=3.06
  - | at=-28.98,0,-1.74 pic=🌲 scale=3.11
  - | at=52.2,0,-46.61 pic=🌲 scale=2.79
  - | at=-3,0,23.15 pic=🌳 scale=2.77
  - | at=-34.99,0,2.05 pic=🌼 scale=0.6
  - | at=-36.61,0,42.42 pic=🌳 scale=3.24
  - | at=16.47,0,15.06 pic=🌳 scale=2.71
  - | at=-44.64,0,-33.63 pic=🌼 scale=0.6
  - | at=28.83,0,-40.4 pic=🌲 scale=3.39
  - | at=17.01,0,20.76 pic=🌳 scale=2.7
  - | at=41.18,0,41.75 pic=🌳 scale=2.99
  - | at=9.95,0,-64.3 pic=🌲 scale=2.99
  - | at=37.32,0,27.4 pic=🌳 scale=3.11
  - | at=24.35,0,23.36 pic=🌲 scale=3.08
  - | at=16.37,0,-59.4 pic=🌳 scale=3.05
  - | at=-25.04,0,-48.83 pic=🌲 scale=2.91
  - | at=6.85,0,-62.07 pic=🌳 scale=2.69
  - | at=-6.79,0,-41.66 pic=🌴 scale=3.17
  - | at=-32.84,0,4.74 pic=🌻 scale=0.6
  - | at=-34.69,0,11.95 pic=🌲 scale=3.34
  - | at=-19.6,0,-21.3 pic=🌻 scale=0.6
  - | at=23.67,0,10.36 pic=🌷 scale=0.6
  - | at=-39.4,0,37.47 pic=🌲 scale=3.01
  - | at=40.72,0,-13.98 pic=🌼 scale=0.6
  - | at=44.83,0,-51.77 pic=🌼 scale=0.6
  - | at=48.11,0,-69.66 pic=🌲 scale=3.02
  - | at=51.79,0,-69.39 pic=🌲 scale=3.35
  - | at=-18.17,0,25.4 pic=🌲 scale=2.94
  - | at=44.08,0,2.62 pic=🌲 scale=2.66
  - | at=-44.28,0,-0.6 pic=🌴 scale=3.13
  - | at=-41.58,0,9.37 pic=🌳 scale=2.78
  - | at=-29.23,0,-53.84 pic=🌷 scale=0.6
  - | at=5.09,0,-39.85 pic=🌺 scale=0.6
  - | at=5.99,0,39.52 pic=🌼 scale=0.6
  - | at=36.11,0,-69.67 pic=🌼 scale=0.6
  - | at=-0.82,0,-40.55 pic=🌳 scale=2.89
  - | at=-2.96,0,-51.11 pic=🌲 scale=2.77
  - | at=51.95,0,-54.1 pic=🌲 scale=2.96
  - | at=-27.04,0,6.4 pic=🌳 scale=3.2
  - | at=-44.68,0,7.88 pic=🌳 scale=2.79
  - | at=42.44,0,16.43 pic=🌲 scale=3.19
  - | at=-32.89,0,-67.53 pic=🌳 scale=2.95
  - | at=-11.76,0,-36.97 pic=🌴 scale=2.93
  - | at=-39.78,0,-54.07 pic=🌲 scale=3.03
  - | at=43.33,0,-59.79 pic=🌲 scale=2.84
  - | at=-20.93,0,-52.97 pic=🌳 scale=3.03
  - | at=-19.48,0,-59.92 pic=🌳 scale=2.74
  - | at=-14.97,0,-69.59 pic=🌲 scale=3.03
  - | at=47.5,0,-25.41 pic=🌴 scale=3.35
  - | at=-44.68,0,-23.7 pic=🌳 scale=3.35
  - | at=-34.27,0,-46.49 pic=🌴 scale=3.3
  - | at=27.54,0,-69.67 pic=🌳 scale=3.19
  - | at=-31.49,0,-50.18 pic=🌳 scale=3.04
  - | at=-40.29,0,-7.74 pic=🌼 scale=0.6
  - | at=-27.45,0,-42.26 pic=🌳 scale=2.97
  - | at=31.57,0,3.75 pic=🌳 scale=3.03
  - | at=50.47,0,-59.49 pic=🌲 scale=3.31
  - | at=-36.68,0,18.02 pic=🌲 scale=2.65
  - | at=-19.2,0,-9.2 pic=🌷 scale=0.6
  - | at=-34.59,0,21.22 pic=🌳 scale=3.2
  - | at=-24.22,0,-55.11 pic=🌳 scale=2.69
  - | at=48.75,0,-5.15 pic=🌻 scale=0.6
  - | at=36.54,0,-63.16 pic=🌺 scale=0.6
  - | at=5.66,0,13.86 pic=🌻 scale=0.6
  - | at=33.98,0,-23.14 pic=🌳 scale=2.96
  - | at=51.67,0,-23.16 pic=🌳 scale=2.61
  - | at=39.65,0,-53.76 pic=🌷 scale=0.6
  - | at=-33.78,0,36.24 pic=🌲 scale=2.86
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
  - | at=-5.76,3.3,-3.92 sign
    - | text says=locker_title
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
  - | at=0.82,3.3,4.82 sign
    - | text says=casher_title
  - | at=5.9,0,-21.2 wall=0.8,1.5,#d8544c
  - | at=5.9,0.7,-21.1 pic=🥤 scale=0.6
  s01_qian | at=5.9,1.7,-21.2 pic=🪙 scale=0.7
  click_1079 | at=5.9,0,-21.2 box=1.2,0.4,1.2 click=1079
    centerPoint | at=0,0.5,0
  - | at=-9,0,13.2 pic=🏮 scale=1.2
  - | at=-4.4,0,13.2 pic=🏮 scale=1.2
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
  - | at=-5.56,3.3,-22.36 sign
    - | text says=Build_1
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
  linyuzs_1 | at=-16.6,0,-20
  linyuzs_2 | at=-1.4,0,-22.8
  linyuzs_3 | at=-1.4,0,-20
s04_fj02
  - | at=16.1,0,-5.4 floor=11,8.8,#e4dcf5,#d8cdef
  - | at=16.1,0,-1 wall=11,0.5,#f3e2c7
  - | at=16.1,0,-9.8 wall=11,0.5,#f3e2c7
  - | at=21.6,0,-5.4 turn=90 wall=8.8,1.4,#fbf0dc
  click_1004 | at=16.1,0,-5.4 box=11,0.4,8.8 click=1004
    centerPoint | at=0,0.5,0
  - | at=18.3,3.3,-7.16 sign
    - | text says=Build_2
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
  tuibeizs_1 | at=11.6,0,-2
  tuibeizs_2 | at=20.6,0,-8.8
  tuibeizs_3 | at=20.6,0,-2
s04_fj03
  - | at=16.1,0,-15 floor=11,10.4,#f6d2ac,#efc396
  - | at=21.6,0,-15 turn=90 wall=10.4,0.5,#f3e2c7
  click_1006 | at=16.1,0,-15 box=11,0.4,10.4 click=1006
    centerPoint | at=0,0.5,0
  - | at=18.3,3.3,-17.08 sign
    - | text says=Build_3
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
  sangnazs_1 | at=11.6,0,-10.8
  sangnazs_2 | at=20.6,0,-19.2
  sangnazs_3 | at=20.6,0,-10.8
s04_fj04
  - | at=16.3,0,-29.9 floor=11.4,12.2,#dcedc4,#cfe5b1
  - | at=16.3,0,-36 wall=11.4,1.4,#fbf0dc
  - | at=22,0,-29.9 turn=90 wall=12.2,0.5,#f3e2c7
  click_1007 | at=16.3,0,-29.9 box=11.4,0.4,12.2 click=1007
    centerPoint | at=0,0.5,0
  - | at=18.58,3.3,-32.34 sign
    - | text says=Build_4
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
  cantingzs_1 | at=11.6,0,-24.8
  cantingzs_2 | at=21,0,-35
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
  - | at=29.02,3.3,-16.24 sign
    - | text says=Build_5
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
  - | at=29.14,3.3,-33.74 sign
    - | text says=Build_6
  wall01
    - | at=23.4,0,-23.8 wall=1.8,0.9,#e0a060
    - | at=23.4,0,-23.8 pic=🚧 scale=0.9
  s02_jieji_0 | at=23.9,0,-35.8
    - | at=0,0,-0.91 pic=🎰 scale=1.4
  s02_jieji_1 | at=26.7,0,-35.8
    - | at=0,0,-0.91 pic=🎰 scale=1.4
  s02_jieji_2 | at=29.5,0,-35.8
    - | at=0,0,-0.91 pic=🎰 scale=1.4
  s02_jieji_3 | at=26.7,0,-26.1
    - | at=0,0,0.91 pic=🎰 scale=1.4
  s02_jieji_4 | at=29.5,0,-26.1
    - | at=0,0,0.91 pic=🎰 scale=1.4
  jiejizs_0 | at=23,0,-37
  jiejizs_1 | at=23,0,-24.8
  jiejizs_2 | at=31.2,0,-37
  jiejizs_3 | at=31.2,0,-24.8
s04_fj07
  - | at=-19.3,0,-33.7 floor=11.4,12.6,#f5dcc0,#eccdaa
  - | at=-19.3,0,-40 wall=11.4,1.4,#fbf0dc
  - | at=-13.6,0,-33.7 turn=90 wall=12.6,1.4,#fbf0dc
  - | at=-25,0,-33.7 turn=90 wall=12.6,0.5,#f3e2c7
  click_1010 | at=-19.3,0,-33.7 box=11.4,0.4,12.6 click=1010
    centerPoint | at=0,0.5,0
  - | at=-17.02,3.3,-36.22 sign
    - | text says=Build_7
  wall01
    - | at=-22.8,0,-27.4 wall=1.8,0.9,#e0a060
    - | at=-22.8,0,-27.4 pic=🚧 scale=0.9
  - | at=-18.56,0.01,-35.74 floor=4.4,2.4,#c9524e
  npc_dance_01 | at=-19.76,0,-35.74 pic=💃 scale=1.5
  npc_dance_02 | at=-18.56,0,-35.74 pic=🕺 scale=1.5
  npc_dance_03 | at=-17.36,0,-35.74 pic=💃 scale=1.5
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
  wutaizs_1 | at=-24,0,-28.4
  wutaizs_2 | at=-14.6,0,-39
  wutaizs_3 | at=-14.6,0,-28.4
s04_fj08
  - | at=17.5,0,-43.9 floor=13.8,11.8,#e9d3bd,#dfc4a8
  - | at=16.3,0,-38 wall=11.4,0.5,#f3e2c7
  - | at=17.5,0,-49.8 wall=13.8,1.4,#fbf0dc
  - | at=24.4,0,-43.9 turn=90 wall=11.8,1.4,#fbf0dc
  click_1011 | at=17.5,0,-43.9 box=13.8,0.4,11.8 click=1011
    centerPoint | at=0,0.5,0
  - | at=20.26,3.3,-46.26 sign
    - | text says=Build_8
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
  jiubazs_1 | at=11.6,0,-39
  jiubazs_2 | at=23.4,0,-48.8
  jiubazs_3 | at=23.4,0,-39
jishupai_01
  bit_0 | at=-7.4,2.2,12.8
    {0..9} | pic=scene/digit_{} scale=0.7
  bit_1 | at=-6.7,2.2,12.8
    {0..9} | pic=scene/digit_{} scale=0.7
  bit_2 | at=-6,2.2,12.8
    {0..9} | pic=scene/digit_{} scale=0.7
effect
  speed_1001 | at=-6.6,1,-3.8 fx=⚡ loop effect=1001
  speed_1002 | at=-7.2,1,-12.1 fx=⚡ loop effect=1002
  speed_1080 | at=4.2,1,8.4 fx=⚡ loop effect=1080
  speed_1003 | at=-9,1,-21.4 fx=⚡ loop effect=1003
  water_0 | at=-5.4,1,-22.2 fx=💦 loop
  water_1 | at=-8.15,1,-22.2 fx=💦 loop
  water_2 | at=-10.9,1,-22.2 fx=💦 loop
  water_3 | at=-13.65,1,-22.2 fx=💦 loop
  water_4 | at=-16.4,1,-22.2 fx=💦 loop
  speed_1004 | at=16.1,1,-5.4 fx=⚡ loop effect=1004
  fx_unlock1 | at=16.1,1,-5.4 fx=🔒 loop
  speed_1006 | at=16.1,1,-15 fx=⚡ loop effect=1006
  fx_sauna | at=16.1,1,-15 fx=♨ loop
  fx_unlock2 | at=16.1,1,-15 fx=🔒 loop
  speed_1007 | at=16.3,1,-29.9 fx=⚡ loop effect=1007
  fx_unlock3 | at=16.3,1,-29.9 fx=🔒 loop
  speed_1008 | at=26.9,1,-13.6 fx=⚡ loop effect=1008
  pink_0 | at=29.77,1,-17.8 fx=💗 loop
  pink_1 | at=29.77,1,-15.5 fx=💗 loop
  pink_2 | at=29.77,1,-13.2 fx=💗 loop
  pink_3 | at=29.77,1,-10.9 fx=💗 loop
  pink_4 | at=29.77,1,-8.6 fx=💗 loop
  fx_unlock4 | at=26.9,1,-13.6 fx=🔒 loop
  speed_1009 | at=27.1,1,-30.9 fx=⚡ loop effect=1009
  fx_unlock5 | at=27.1,1,-30.9 fx=🔒 loop
  speed_1010 | at=-19.3,1,-33.7 fx=⚡ loop effect=1010
  fx_unlock6 | at=-19.3,1,-33.7 fx=🔒 loop
  speed_1011 | at=17.5,1,-43.9 fx=⚡ loop effect=1011
  fx_unlock7 | at=17.5,1,-43.9 fx=🔒 loop

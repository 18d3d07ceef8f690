# Written by tools/layout.py.
Camera
garden
  - | at=9.3,-0.04,-27 floor=140.2,156.8,#b9e193,#b0db88
  - | at=0,-0.02,22 floor=140,6.8,#efe2c0,#e6d6ae
  - | at=-6.4,-0.02,12.5 floor=4.4,12.2,#efe2c0,#e6d6ae
  - | at=-0.4,0,12.4 pic=⛲ scale=4
  - | at=-12.4,0,12.4 pic=⛲ scale=4
  - | at=-16.4,0,25.08 pic=🚌 scale=2.4
  - | at=-18.6,0,25.18 pic=🚏 scale=1.8
  - | at=13.8,0,21.5 pic=🚌 scale=2.4
  - | at=11.6,0,21.6 pic=🚏 scale=1.8
  - | at=-14.51,0,-68.35 pic=🌳 scale=2.67
  - | at=-34.01,0,-16.23 pic=🌷 scale=0.6
  - | at=-20.23,0,-68 pic=🌷 scale=0.6
  - | at=38.97,0,13.82 pic=🌳 scale=2.73
  - | at=40.74,0,-36.9 pic=🌲 scale=3.14
  - | at=-27.74,0,28.76 pic=🌴 scale=3.27
  - | at=-35.15,0,-46.3 pic=🌲 scale=3.28
  - | at=37.5,0,-75.35 pic=🌻 scale=0.6
  - | at=-22.72,0,-1.7 pic=🌼 scale=0.6
  - | at=-17.88,0,-42.61 pic=🌳 scale=2.82
  - | at=48.5,0,-46.42 pic=🌻 scale=0.6
  - | at=30.49,0,31.71 pic=🌻 scale=0.6
  - | at=-6.78,0,-62.54 pic=🌴 scale=3.14
  - | at=-28.79,0,-8.25 pic=🌲 scale=2.71
  - | at=-1.38,0,31.94 pic=🌳 scale=2.89
  - | at=54.15,0,-13.65 pic=🌳 scale=2.94
  - | at=-17.05,0,-73.47 pic=🌼 scale=0.6
  - | at=17.92,0,32.97 pic=🌴 scale=2.99
  - | at=-13.33,0,36.12 pic=🌻 scale=0.6
  - | at=-32.47,0,-31.2 pic=🌺 scale=0.6
  - | at=39.16,0,-22.17 pic=🌻 scale=0.6
  - | at=44.57,0,-43.66 pic=🌺 scale=0.6
  - | at=51.04,0,-4.13 pic=🌳 scale=3
  - | at=-27.42,0,-55.76 pic=🌳 scale=2.87
  - | at=23.45,0,12.98 pic=🌲 scale=3.02
  - | at=23.26,0,-0.28 pic=🌺 scale=0.6
  - | at=50.46,0,-71.71 pic=🌳 scale=2.64
  - | at=45.29,0,-65.49 pic=🌳 scale=3.3
  - | at=-16.75,0,-62.09 pic=🌲 scale=2.69
  - | at=37.25,0,11.05 pic=🌴 scale=2.64
  - | at=49.98,0,-61.49 pic=🌴 scale=3.22
  - | at=-32.72,0,-10.96 pic=🌲 scale=3.09
  - | at=-23.28,0,-38.05 pic=🌴 scale=3.32
  - | at=-9.02,0,-39.88 pic=🌺 scale=0.6
  - | at=-27.22,0,-67.03 pic=🌲 scale=3.01
  - | at=36.21,0,-60.85 pic=🌳 scale=3.17
  - | at=52.03,0,-79.83 pic=🌻 scale=0.6
  - | at=1.29,0,-46.12 pic=🌼 scale=0.6
  - | at=53.12,0,-7.2 pic=🌴 scale=3.33
  - | at=15.46,0,29.01 pic=🌲 scale=3.09
  - | at=4.07,0,-63.97 pic=🌲 scale=3.39
  - | at=25.12,0,-7.74 pic=🌻 scale=0.6
  - | at=-17.99,0,12.33 pic=🌳 scale=2.66
  - | at=-2.26,0,-60 pic=🌴 scale=2.62
  - | at=49.84,0,16.52 pic=🌳 scale=2.73
  - | at=48.8,0,8.4 pic=🌳 scale=2.74
  - | at=35.16,0,-3.28 pic=🌲 scale=3.3
  - | at=9.87,0,32.84 pic=🌲 scale=2.93
  - | at=-34.61,0,-58.92 pic=🌴 scale=3.09
  - | at=-21.72,0,-72.49 pic=🌲 scale=3.08
  - | at=-7.64,0,-69.73 pic=🌼 scale=0.6
  - | at=-23.84,0,-74.92 pic=🌴 scale=3.14
  - | at=13.55,0,31.65 pic=🌼 scale=0.6
  - | at=-7.25,0,-66.18 pic=🌻 scale=0.6
  - | at=-22.34,0,-31.93 pic=🌷 scale=0.6
  - | at=-19.1,0,16.02 pic=🌲 scale=2.87
  - | at=-20.23,0,-18.46 pic=🌺 scale=0.6
  - | at=-32.44,0,-6.59 pic=🌻 scale=0.6
  - | at=37.02,0,-70.67 pic=🌻 scale=0.6
  - | at=43.87,0,-3.51 pic=🌴 scale=2.86
  - | at=7.15,0,31.17 pic=🌳 scale=3.17
  - | at=-13.26,0,-56.94 pic=🌼 scale=0.6
  - | at=27.04,0,-66.76 pic=🌴 scale=3.27
  - | at=-34.85,0,1.09 pic=🌼 scale=0.6
  - | at=44.49,0,7.01 pic=🌲 scale=3.29
  - | at=8.73,0,-72.93 pic=🌴 scale=2.84
  - | at=26.5,0,11.74 pic=🌲 scale=2.86
  - | at=51.85,0,-41.7 pic=🌲 scale=2.86
  - | at=-33.09,0,-49.61 pic=🌼 scale=0.6
  - | at=48.48,0,-50.78 pic=🌺 scale=0.6
  - | at=11.02,0,-69.27 pic=🌲 scale=2.84
  - | at=28.99,0,-77.22 pic=🌳 scale=3.14
  - | at=30.58,0,9.54 pic=🌳 scale=2.74
  - | at=-16.41,0,31.27 pic=🌳 scale=3.14
  - | at=-12.18,0,27.19 pic=🌲 scale=2.68
  - | at=31.28,0,17.53 pic=🌳 scale=2.74
  - | at=-3.49,0,-45.75 pic=🌳 scale=3.35
  - | at=-25.18,0,-45.73 pic=🌲 scale=3.35
  - | at=34.89,0,5.13 pic=🌳 scale=2.86
  - | at=18.1,0,-74.05 pic=🌼 scale=0.6
  - | at=52.03,0,-18.85 pic=🌼 scale=0.6
  - | at=42.01,0,-57.4 pic=🌳 scale=2.66
  - | at=13.91,0,-64.06 pic=🌴 scale=3.26
  - | at=43.05,0,-70.99 pic=🌴 scale=2.72
  - | at=-19.92,0,-7.41 pic=🌻 scale=0.6
  - | at=-16.94,0,-25.21 pic=🌷 scale=0.6
  - | at=44.3,0,-46.78 pic=🌳 scale=2.88
  - | at=18.63,0,26.74 pic=🌳 scale=2.95
  - | at=-28.58,0,-30.82 pic=🌲 scale=2.76
  - | at=25.32,0,-57.51 pic=🌷 scale=0.6
  - | at=26.42,0,-72.87 pic=🌳 scale=3.31
  - | at=24.18,0,-64.87 pic=🌴 scale=3.11
  - | at=25.88,0,4.35 pic=🌲 scale=3.35
  - | at=-21.19,0,-61.65 pic=🌲 scale=3.16
  - | at=41.81,0,-61.03 pic=🌼 scale=0.6
  - | at=36.13,0,-42.03 pic=🌳 scale=2.95
  - | at=-31.61,0,29.74 pic=🌴 scale=2.74
  - | at=46.95,0,-36.85 pic=🌲 scale=2.79
  - | at=-27.77,0,11.96 pic=🌷 scale=0.6
  - | at=-1.66,0,-55.35 pic=🌴 scale=2.95
  - | at=39.14,0,2.62 pic=🌲 scale=3.3
  - | at=43.38,0,-6.88 pic=🌳 scale=3.09
  - | at=34.14,0,-53.37 pic=🌲 scale=2.95
  - | at=52.14,0,-23.85 pic=🌳 scale=3.38
  - | at=10.05,0,7.86 pic=🌳 scale=3.19
  - | at=-8.3,0,-75.15 pic=🌲 scale=2.72
  - | at=37.9,0,17.53 pic=🌲 scale=3.24
  - | at=24.46,0,-76.23 pic=🌼 scale=0.6
  - | at=-34.53,0,-24.03 pic=🌴 scale=2.92
  - | at=-23.92,0,7.67 pic=🌳 scale=3.09
  - | at=-11.99,0,-73.68 pic=🌳 scale=3.3
  - | at=-20.48,0,-27.17 pic=🌴 scale=2.98
  - | at=4,0,30.13 pic=🌲 scale=2.82
  - | at=-35.13,0,-33.88 pic=🌲 scale=3.23
  - | at=-18.84,0,28.49 pic=🌺 scale=0.6
  - | at=37,0,-14.73 pic=🌷 scale=0.6
  - | at=-25.28,0,-50.56 pic=🌴 scale=3.33
  - | at=-21.13,0,-23 pic=🌲 scale=3.36
  - | at=30.29,0,28.5 pic=🌺 scale=0.6
  - | at=53.35,0,8.36 pic=🌺 scale=0.6
  - | at=23.5,0,7.03 pic=🌴 scale=3
  - | at=19.32,0,-61.9 pic=🌳 scale=3.14
  - | at=7.67,0,-76.55 pic=🌼 scale=0.6
  - | at=33.75,0,-65.6 pic=🌺 scale=0.6
  - | at=-24.18,0,-25.33 pic=🌳 scale=3.17
  - | at=47.87,0,-28.47 pic=🌴 scale=2.68
  - | at=24.77,0,16.2 pic=🌻 scale=0.6
  - | at=3.09,0,-48.84 pic=🌷 scale=0.6
  - | at=38.96,0,-48.44 pic=🌳 scale=3.11
  - | at=-5.03,0,-50.52 pic=🌳 scale=3.06
  - | at=51.92,0,-29.31 pic=🌲 scale=3.06
  - | at=49.02,0,-1.74 pic=🌳 scale=2.83
  - | at=-5.62,0,-42.3 pic=🌲 scale=3.04
  - | at=40.55,0,-63.85 pic=🌻 scale=0.6
  - | at=49.15,0,-56.83 pic=🌺 scale=0.6
  - | at=-34.26,0,-43.24 pic=🌳 scale=2.66
  - | at=45.39,0,0.53 pic=🌳 scale=2.63
  - | at=29.91,0,4.99 pic=🌼 scale=0.6
  - | at=-7.37,0,-46.48 pic=🌻 scale=0.6
  - | at=-30.6,0,-79.86 pic=🌲 scale=3.23
  - | at=22.59,0,-73.37 pic=🌴 scale=2.95
  - | at=-32.95,0,-63.11 pic=🌴 scale=2.94
  - | at=-12.13,0,-51.95 pic=🌲 scale=2.69
  - | at=44.18,0,-33.24 pic=🌼 scale=0.6
  - | at=15.2,0,35.29 pic=🌳 scale=2.73
  - | at=-11.74,0,7.79 pic=🌻 scale=0.6
  - | at=2.52,0,34.62 pic=🌴 scale=3.29
  - | at=-0.24,0,27.96 pic=🌺 scale=0.6
  - | at=27.55,0,-48.28 pic=🌳 scale=2.82
  - | at=38,0,-54.54 pic=🌲 scale=2.86
  - | at=-12.33,0,30.88 pic=🌴 scale=2.72
  - | at=53.39,0,-73.1 pic=🌳 scale=3.34
  - | at=42.79,0,-20.84 pic=🌴 scale=2.91
  - | at=42.32,0,-67.8 pic=🌺 scale=0.6
  - | at=31.53,0,-5.77 pic=🌳 scale=3.26
  - | at=52.55,0,-46.42 pic=🌲 scale=2.87
  - | at=-28.93,0,-39.68 pic=🌳 scale=3.18
  - | at=7.33,0,-68.52 pic=🌳 scale=2.69
  - | at=30.12,0,-56 pic=🌷 scale=0.6
  - | at=-21.69,0,2.68 pic=🌳 scale=3.05
  - | at=-19.7,0,36.22 pic=🌲 scale=3.02
  - | at=-23.8,0,-58.95 pic=🌼 scale=0.6
  - | at=-10.99,0,-68.78 pic=🌳 scale=2.65
  - | at=52.85,0,-0.55 pic=🌴 scale=3
  - | at=-10.74,0,-46.47 pic=🌴 scale=3.14
  - | at=24.34,0,-68.64 pic=🌲 scale=3.07
  - | at=24.87,0,27.76 pic=🌺 scale=0.6
  - | at=-17.84,0,-1.47 pic=🌲 scale=3.02
  - | at=19.58,0,35.69 pic=🌲 scale=3.02
  - | at=-23.86,0,16.2 pic=🌻 scale=0.6
  - | at=-6.97,0,34.7 pic=🌷 scale=0.6
  - | at=26.87,0,-51.92 pic=🌷 scale=0.6
  - | at=-33.79,0,15.25 pic=🌲 scale=2.66
  - | at=19.82,0,15.18 pic=🌷 scale=0.6
  - | at=49.18,0,28.9 pic=🌲 scale=2.8
  - | at=-28.7,0,-1.48 pic=🌳 scale=3.22
  - | at=42.67,0,31.27 pic=🌳 scale=3.13
  - | at=2.13,0,-72.77 pic=🌼 scale=0.6
  - | at=40.96,0,28.73 pic=🌳 scale=3.15
  - | at=-1.21,0,-66.65 pic=🌺 scale=0.6
  - | at=-29.01,0,-64.38 pic=🌴 scale=3.18
  - | at=-19.16,0,-55.37 pic=🌳 scale=3.35
  - | at=50.47,0,-65.28 pic=🌴 scale=2.79
  - | at=48.13,0,-15.78 pic=🌳 scale=3.2
  - | at=-3.72,0,-63.71 pic=🌺 scale=0.6
  - | at=33.12,0,-9.56 pic=🌷 scale=0.6
  - | at=-11.46,0,-59.93 pic=🌲 scale=2.64
  - | at=-5.34,0,-55.6 pic=🌲 scale=3.15
  - | at=12.99,0,-75.2 pic=🌲 scale=3.25
  - | at=-30.18,0,9.22 pic=🌲 scale=2.87
  - | at=-34.15,0,-71.77 pic=🌺 scale=0.6
  - | at=-35.55,0,-40.22 pic=🌳 scale=2.82
  - | at=33.95,0,-58.12 pic=🌳 scale=2.75
  - | at=51.51,0,-37.11 pic=🌲 scale=3.1
  - | at=45.48,0,-53.61 pic=🌴 scale=2.82
  - | at=-24.1,0,-20.85 pic=🌴 scale=2.91
  - | at=37.44,0,-29 pic=🌻 scale=0.6
  - | at=-23.33,0,-10.78 pic=🌲 scale=3.06
  - | at=23.73,0,31.01 pic=🌳 scale=3.33
  - | at=-30.5,0,-74.6 pic=🌴 scale=3.12
  - | at=-29.69,0,-22.71 pic=🌳 scale=2.62
  - | at=50.84,0,11.85 pic=🌳 scale=2.65
  - | at=-6.39,0,27.73 pic=🌼 scale=0.6
  - | at=-15.77,0,15.05 pic=🌴 scale=2.82
  - | at=-32.46,0,-77.26 pic=🌷 scale=0.6
  - | at=9.79,0,27.64 pic=🌲 scale=2.71
  - | at=32.22,0,-2.07 pic=🌲 scale=3.08
  - | at=-22.51,0,-47.53 pic=🌳 scale=3.11
  - | at=20.84,0,11.34 pic=🌲 scale=3.12
  - | at=-28.84,0,16.14 pic=🌲 scale=3.16
  - | at=-23.3,0,-55.65 pic=🌷 scale=0.6
  - | at=-2.87,0,10 pic=🌻 scale=0.6
  - | at=-1.37,0,-48.67 pic=🌳 scale=2.65
  - | at=29.43,0,1 pic=🌳 scale=2.62
  - | at=47.86,0,-11.41 pic=🌲 scale=3.34
  - | at=39.78,0,-18.93 pic=🌷 scale=0.6
  - | at=28.7,0,-4.6 pic=🌳 scale=3.12
  - | at=-22.54,0,-16.29 pic=🌺 scale=0.6
  - | at=47.37,0,13.98 pic=🌺 scale=0.6
  - | at=14.57,0,4.91 pic=🌲 scale=2.62
  - | at=-21.02,0,-50.34 pic=🌴 scale=2.91
  - | at=-21.62,0,-41.41 pic=🌷 scale=0.6
  - | at=-23.2,0,-80.36 pic=🌲 scale=3.33
  - | at=-22.8,0,12.69 pic=🌲 scale=3.15
  - | at=32.94,0,34.7 pic=🌲 scale=3.34
  - | at=-15.62,0,-6.7 pic=🌷 scale=0.6
  - | at=-26.83,0,5.03 pic=🌳 scale=3.03
  - | at=41.01,0,-24.54 pic=🌺 scale=0.6
  - | at=3.68,0,-80.11 pic=🌳 scale=3.23
  - | at=-32.54,0,35.41 pic=🌲 scale=2.71
  - | at=-15.04,0,-29.55 pic=🌴 scale=2.8
  - | at=17.85,0,-66.82 pic=🌷 scale=0.6
  - | at=-27.82,0,-25.34 pic=🌲 scale=3.17
  - | at=49.06,0,-25.3 pic=🌳 scale=2.61
  - | at=-23.66,0,28.95 pic=🌻 scale=0.6
  - | at=29.59,0,-40.89 pic=🌴 scale=2.96
  - | at=1.45,0,-62.14 pic=🌲 scale=3.2
  - | at=39.81,0,-72.6 pic=🌲 scale=2.85
  - | at=44.55,0,15.39 pic=🌲 scale=3.13
  - | at=30.96,0,-69.76 pic=🌴 scale=2.76
  - | at=-33.57,0,32.44 pic=🌳 scale=3.2
  - | at=37.06,0,-24.82 pic=🌴 scale=3.16
  - | at=30.28,0,-74.3 pic=🌺 scale=0.6
  - | at=-32.11,0,3.96 pic=🌲 scale=2.81
  - | at=-18.22,0,-38.83 pic=🌲 scale=2.91
  - | at=-16.68,0,-47.64 pic=🌳 scale=3.15
  - | at=2.97,0,-69.68 pic=🌺 scale=0.6
  - | at=-11.52,0,-35.7 pic=🌻 scale=0.6
  - | at=14.86,0,-68.91 pic=🌲 scale=3.04
  - | at=9.19,0,12.37 pic=🌲 scale=2.87
  - | at=36.07,0,0.28 pic=🌴 scale=3.02
  - | at=34.7,0,-49.03 pic=🌴 scale=3.27
  - | at=35.65,0,-78.87 pic=🌳 scale=2.63
  - | at=-10.17,0,34.95 pic=🌳 scale=2.63
  - | at=1.32,0,-77.91 pic=🌲 scale=3
  - | at=53.62,0,-50.46 pic=🌴 scale=3.08
  - | at=-10.57,0,-43.41 pic=🌼 scale=0.6
  - | at=-1.83,0,-72.99 pic=🌴 scale=3.32
  - | at=-35.32,0,29.81 pic=🌼 scale=0.6
  - | at=-3.69,0,-69.6 pic=🌲 scale=3.02
  - | at=39.72,0,-33.77 pic=🌴 scale=3.22
  - | at=46.88,0,-20.66 pic=🌴 scale=3.23
  - | at=46.88,0,32.12 pic=🌳 scale=2.7
  - | at=17.98,0,3.47 pic=🌳 scale=3.33
  - | at=42.93,0,-75.45 pic=🌲 scale=3.01
  - | at=30.12,0,-59.69 pic=🌼 scale=0.6
  - | at=-30.75,0,-36.43 pic=🌺 scale=0.6
  - | at=-23.91,0,-69.24 pic=🌷 scale=0.6
  - | at=51.29,0,32.49 pic=🌳 scale=2.86
  - | at=15.12,0,10.03 pic=🌲 scale=3.28
  - | at=36.05,0,-33.24 pic=🌷 scale=0.6
  - | at=9.48,0,-1.66 pic=🌻 scale=0.6
  - | at=-23.68,0,36.16 pic=🌳 scale=3.09
  - | at=37.24,0,-37.46 pic=🌳 scale=3.38
  - | at=14.15,0,15.41 pic=🌳 scale=3.39
  - | at=-25.33,0,-14.99 pic=🌺 scale=0.6
  - | at=36.09,0,-6.16 pic=🌳 scale=3.29
  - | at=38.74,0,-2.48 pic=🌴 scale=2.85
  - | at=12.24,0,11.81 pic=🌳 scale=3.23
  - | at=53.47,0,-63.86 pic=🌲 scale=3.19
  - | at=40.75,0,-41.59 pic=🌻 scale=0.6
  - | at=30.96,0,-47.16 pic=🌺 scale=0.6
  - | at=-24.79,0,31.98 pic=🌲 scale=2.98
  - | at=-35.63,0,-36.92 pic=🌼 scale=0.6
  - | at=5.5,0,16.35 pic=🌻 scale=0.6
  - | at=-6.48,0,-78.18 pic=🌳 scale=2.83
  - | at=19.89,0,-77.88 pic=🌳 scale=2.7
  - | at=-26.36,0,-41.34 pic=🌳 scale=3.02
  - | at=28.19,0,15.96 pic=🌴 scale=3.17
  - | at=49.26,0,-68.25 pic=🌼 scale=0.6
  - | at=39.1,0,-45.35 pic=🌳 scale=3.03
  - | at=52.86,0,35.94 pic=🌲 scale=3.3
  - | at=-15.03,0,28.19 pic=🌴 scale=2.9
  - | at=36.98,0,28.34 pic=🌴 scale=3.16
  - | at=-32.65,0,26.83 pic=🌲 scale=3.3
  - | at=-14.51,0,-42.62 pic=🌺 scale=0.6
  - | at=-14.77,0,-76.9 pic=🌳 scale=2.84
  - | at=33.37,0,-71.66 pic=🌴 scale=3.15
  - | at=38.27,0,35.55 pic=🌳 scale=3.11
  - | at=30.44,0,-44.02 pic=🌺 scale=0.6
  - | at=-26.99,0,-19.6 pic=🌻 scale=0.6
  - | at=26.99,0,33.23 pic=🌲 scale=2.67
  - | at=-18.82,0,-31.83 pic=🌲 scale=3.31
  - | at=-14.42,0,-38.1 pic=🌺 scale=0.6
  - | at=41.1,0,-0.06 pic=🌲 scale=3.03
  - | at=36.98,0,7.69 pic=🌼 scale=0.6
  - | at=11.67,0,3.32 pic=🌴 scale=2.91
  - | at=47.25,0,35.37 pic=🌻 scale=0.6
  - | at=-27.01,0,8.67 pic=🌴 scale=3.09
  - | at=48.31,0,-40.26 pic=🌲 scale=2.98
  - | at=53.24,0,-34.28 pic=🌷 scale=0.6
  - | at=34.14,0,29.82 pic=🌴 scale=2.82
  - | at=-26.95,0,1.79 pic=🌳 scale=3.06
  - | at=44.12,0,36.06 pic=🌳 scale=2.85
  - | at=-31.76,0,-67.48 pic=🌷 scale=0.6
  - | at=6.68,0,-61.98 pic=🌲 scale=3.11
  - | at=41.34,0,-13.81 pic=🌼 scale=0.6
  - | at=26.25,0,-80.09 pic=🌲 scale=3.12
  - | at=45.1,0,29.27 pic=🌲 scale=2.73
  - | at=54.16,0,-68.78 pic=🌳 scale=3.07
  - | at=-26.47,0,-71.01 pic=🌻 scale=0.6
  - | at=47.07,0,4.36 pic=🌳 scale=3.39
  - | at=40.17,0,-10.1 pic=🌻 scale=0.6
  - | at=6.61,0,27.78 pic=🌲 scale=2.9
  - | at=44.61,0,-26.78 pic=🌳 scale=3.05
  - | at=46.49,0,-5.28 pic=🌴 scale=3.26
  - | at=3.21,0,12.96 pic=🌳 scale=2.82
  - | at=-12.52,0,-66 pic=🌻 scale=0.6
  - | at=53.25,0,-60.7 pic=🌴 scale=2.79
  - | at=-19.16,0,-4.39 pic=🌺 scale=0.6
  - | at=-21.33,0,9.32 pic=🌼 scale=0.6
  - | at=-17.54,0,-58.98 pic=🌷 scale=0.6
  - | at=-33.91,0,-27.01 pic=🌴 scale=2.91
  - | at=42.28,0,-79.44 pic=🌲 scale=2.97
  - | at=-27.9,0,-35.21 pic=🌳 scale=3.1
  - | at=-29.39,0,-52.23 pic=🌲 scale=3.32
  - | at=46.98,0,-72.57 pic=🌷 scale=0.6
  - | at=45.57,0,-68.55 pic=🌳 scale=2.85
  - | at=41.45,0,10.19 pic=🌲 scale=3.05
  - | at=-24.2,0,-29.43 pic=🌼 scale=0.6
  - | at=52.58,0,-10.92 pic=🌲 scale=2.94
  - | at=11.12,0,16.68 pic=🌺 scale=0.6
  - | at=-31.93,0,-55.26 pic=🌴 scale=3.3
  - | at=-9.23,0,31.19 pic=🌲 scale=2.71
  - | at=43.09,0,3.64 pic=🌷 scale=0.6
  - | at=-17.64,0,-35.47 pic=🌲 scale=3.22
  - | at=16.98,0,6.99 pic=🌳 scale=3.33
  - | at=-2.26,0,34.89 pic=🌴 scale=3.03
  - | at=25.43,0,-3.36 pic=🌺 scale=0.6
  - | at=-26.21,0,-78.83 pic=🌳 scale=2.74
  - | at=37.64,0,-51.28 pic=🌳 scale=2.87
  - | at=-31.03,0,-25.96 pic=🌷 scale=0.6
  - | at=-25.73,0,-63.95 pic=🌳 scale=2.75
  - | at=54.13,0,14.69 pic=🌷 scale=0.6
  - | at=20.82,0,1.94 pic=🌲 scale=2.82
  - | at=-18.69,0,1.67 pic=🌳 scale=3.22
  - | at=-29.28,0,-48 pic=🌲 scale=2.67
  - | at=49.54,0,-33.6 pic=🌷 scale=0.6
  - | at=7.77,0,2.44 pic=🌳 scale=3.08
  - | at=-33.47,0,-1.85 pic=🌳 scale=3.09
  - | at=-11.56,0,16.79 pic=🌺 scale=0.6
  - | at=50.17,0,-76.89 pic=🌲 scale=2.8
  - | at=-25.9,0,-4.28 pic=🌲 scale=2.9
  - | at=-22.81,0,-5.45 pic=🌻 scale=0.6
  - | at=-4.74,0,32.17 pic=🌴 scale=3.1
  - | at=45.53,0,-77.12 pic=🌼 scale=0.6
  - | at=45.11,0,-17.52 pic=🌳 scale=3.11
  - | at=-2.42,0,14.91 pic=🌲 scale=2.84
  - | at=30.36,0,-66.66 pic=🌻 scale=0.6
  - | at=53.61,0,29.54 pic=🌺 scale=0.6
  - | at=25.62,0,-42.22 pic=🌳 scale=3.05
  - | at=-33.4,0,-19.98 pic=🌳 scale=2.93
  - | at=-35.65,0,7.18 pic=🌳 scale=3.31
  - | at=6.47,0,7.77 pic=🌼 scale=0.6
  - | at=-20.33,0,6.47 pic=🌳 scale=3.11
  - | at=45.49,0,-59.22 pic=🌼 scale=0.6
  - | at=-10.96,0,-76.56 pic=🌳 scale=2.86
  - | at=8.66,0,-80.38 pic=🌳 scale=3.28
  - | at=-35.51,0,-65.78 pic=🌲 scale=2.74
  - | at=44.68,0,-13.55 pic=🌴 scale=3.3
  - | at=-35.53,0,-9.07 pic=🌳 scale=2.7
  - | at=-18.02,0,-15.62 pic=🌻 scale=0.6
  - | at=2.01,0,8.33 pic=🌺 scale=0.6
  - | at=31.23,0,13.01 pic=🌲 scale=2.94
  - | at=1.08,0,-42.25 pic=🌲 scale=2.99
  - | at=-15.3,0,2.86 pic=🌻 scale=0.6
  - | at=-15.27,0,7.48 pic=🌺 scale=0.6
  - | at=34.03,0,-44.33 pic=🌷 scale=0.6
  - | at=-18.04,0,-78.4 pic=🌼 scale=0.6
  - | at=52.33,0,-57.15 pic=🌲 scale=2.67
  - | at=-5.17,0,-73.85 pic=🌳 scale=2.74
  - | at=-29.05,0,-60.64 pic=🌳 scale=3.23
  - | at=20.16,0,-70.11 pic=🌼 scale=0.6
  - | at=-8.34,0,-55.12 pic=🌻 scale=0.6
  - | at=42.29,0,-51.26 pic=🌳 scale=3.06
  - | at=30.68,0,-51.11 pic=🌴 scale=2.74
  - | at=-22.45,0,-64.7 pic=🌴 scale=3.1
  - | at=28.21,0,-63.31 pic=🌻 scale=0.6
  - | at=1.12,0,-57.78 pic=🌻 scale=0.6
  - | at=-28.11,0,-12.84 pic=🌴 scale=2.78
  - | at=-3.23,0,-76.56 pic=🌳 scale=3.25
  - | at=-27.2,0,-74.02 pic=🌴 scale=3.34
  - | at=31.97,0,-79.25 pic=🌴 scale=3.03
  - | at=-19.13,0,-45.44 pic=🌲 scale=2.96
  - | at=-34.68,0,-54.03 pic=🌳 scale=3.15
  - | at=5.71,0,-73.58 pic=🌳 scale=2.66
  - | at=27.12,0,-60.34 pic=🌷 scale=0.6
  - | at=20.04,0,6.59 pic=🌴 scale=3.31
  - | at=33.81,0,2.28 pic=🌼 scale=0.6
  - | at=-28.7,0,-44.74 pic=🌴 scale=3.35
  - | at=-1.86,0,-41.42 pic=🌷 scale=0.6
  - | at=12.2,0,-79.25 pic=🌴 scale=3.02
  - | at=0.8,0,-53.33 pic=🌲 scale=3.38
  - | at=21.02,0,32.84 pic=🌳 scale=2.69
  - | at=51.13,0,4.05 pic=🌴 scale=3.12
  - | at=42.11,0,17.21 pic=🌳 scale=2.87
  - | at=28.95,0,-10.59 pic=🌺 scale=0.6
  - | at=39.44,0,-66.78 pic=🌲 scale=3.4
  - | at=-16.59,0,-52.59 pic=🌳 scale=3.25
  - | at=-35.12,0,12.03 pic=🌻 scale=0.6
  - | at=-17.32,0,-66.81 pic=🌲 scale=3.08
  - | at=-30.86,0,-18.26 pic=🌲 scale=3.33
  - | at=36.33,0,-19.33 pic=🌻 scale=0.6
  - | at=-32.56,0,-39.07 pic=🌴 scale=2.62
  - | at=8.13,0,36.07 pic=🌲 scale=2.79
  - | at=41.33,0,-29.52 pic=🌷 scale=0.6
  - | at=2.24,0,-66.71 pic=🌳 scale=3.38
  - | at=27.46,0,29.73 pic=🌳 scale=2.72
  - | at=-11.91,0,-32.64 pic=🌳 scale=3.09
  - | at=17.73,0,0.2 pic=🌺 scale=0.6
  - | at=41.21,0,33.95 pic=🌲 scale=3.27
  - | at=34.59,0,17.14 pic=🌳 scale=2.78
  - | at=-11.35,0,-80.38 pic=🌼 scale=0.6
  - | at=-0.8,0,-80.33 pic=🌻 scale=0.6
  - | at=-8.33,0,-58.69 pic=🌳 scale=2.81
  - | at=12.44,0,-71.99 pic=🌲 scale=2.91
  - | at=-9.69,0,-63.47 pic=🌲 scale=2.93
  - | at=-24.87,0,-33.68 pic=🌻 scale=0.6
  - | at=-31.23,0,0.47 pic=🌳 scale=3.21
  - | at=-28.68,0,-77 pic=🌷 scale=0.6
  - | at=-29.47,0,33.7 pic=🌲 scale=2.66
  - | at=-35.05,0,-74.74 pic=🌲 scale=3.26
  - | at=26.35,0,8.43 pic=🌳 scale=2.76
  - | at=35.12,0,13.46 pic=🌳 scale=2.8
  - | at=32.58,0,-61.49 pic=🌻 scale=0.6
  - | at=38.37,0,-80.17 pic=🌴 scale=2.93
  - | at=1.91,0,16.16 pic=🌺 scale=0.6
  - | at=33.55,0,26.62 pic=🌺 scale=0.6
  - | at=-12.03,0,-40.66 pic=🌻 scale=0.6
  - | at=15.87,0,-76.13 pic=🌳 scale=3.25
  - | at=4.5,0,-56.42 pic=🌷 scale=0.6
  - | at=-8.54,0,-50.7 pic=🌳 scale=3.07
  - | at=54.19,0,-53.63 pic=🌴 scale=2.99
  - | at=-17.44,0,-69.92 pic=🌷 scale=0.6
  - | at=-20.61,0,31.01 pic=🌼 scale=0.6
  - | at=-31.01,0,-42.68 pic=🌲 scale=2.99
  - | at=-29.57,0,-71.21 pic=🌴 scale=3.29
  - | at=-31.05,0,-13.51 pic=🌲 scale=3.24
  - | at=38.42,0,32.42 pic=🌳 scale=2.68
  - | at=-26.61,0,35.35 pic=🌼 scale=0.6
  - | at=-31.37,0,-58.36 pic=🌼 scale=0.6
  - | at=-14.5,0,-1.34 pic=🌺 scale=0.6
  - | at=49.49,0,-7.2 pic=🌴 scale=2.87
  - | at=-20.51,0,-12.94 pic=🌴 scale=2.91
  - | at=4.08,0,-76.42 pic=🌼 scale=0.6
  - | at=-25.7,0,-7.46 pic=🌲 scale=3.26
  - | at=-16.32,0,35.46 pic=🌼 scale=0.6
  - | at=43.83,0,-36.72 pic=🌷 scale=0.6
  - | at=-20.59,0,-34.37 pic=🌲 scale=2.65
  - | at=54.35,0,-26.11 pic=🌻 scale=0.6
  - | at=32.59,0,-41.45 pic=🌷 scale=0.6
  - | at=15.5,0,-79.91 pic=🌻 scale=0.6
  - | at=-35.48,0,-78.4 pic=🌴 scale=2.66
  - | at=38.62,0,-58.88 pic=🌲 scale=3.31
  - | at=33.47,0,-75.9 pic=🌳 scale=2.78
  - | at=24.3,0,35.35 pic=🌼 scale=0.6
  - | at=-30.82,0,12.75 pic=🌲 scale=2.71
  - | at=39.92,0,5.59 pic=🌺 scale=0.6
  - | at=-35.01,0,-4.55 pic=🌴 scale=2.79
  - | at=21.74,0,26.84 pic=🌲 scale=2.73
  - | at=50.93,0,-54.05 pic=🌲 scale=3.05
  - | at=52.06,0,26.83 pic=🌳 scale=3.32
  - | at=-30.5,0,-4.22 pic=🌲 scale=2.99
  - | at=9.97,0,-63.35 pic=🌲 scale=3.26
  - | at=43.8,0,-40.5 pic=🌳 scale=3.38
  - | at=16.99,0,12.4 pic=🌳 scale=3.32
  - | at=36.99,0,-10.91 pic=🌲 scale=2.76
  - | at=-35.77,0,-12.1 pic=🌼 scale=0.6
  - | at=43.15,0,-10.62 pic=🌻 scale=0.6
  - | at=40.09,0,-76.87 pic=🌻 scale=0.6
  - | at=-28.33,0,-16.59 pic=🌲 scale=3.17
  - | at=48.6,0,1.25 pic=🌳 scale=2.8
  - | at=33.97,0,9.13 pic=🌴 scale=3.14
  - | at=14.38,0,1.86 pic=🌴 scale=2.92
  - | at=11.97,0,35.83 pic=🌼 scale=0.6
  - | at=48.15,0,-43.29 pic=🌲 scale=3.24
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
  - | at=-5.72,3.3,-10.36 sign
    - | text says=locker_title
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
  - | at=0.16,3.3,-2 sign
    - | text says=casher_title
  - | at=2.95,0,-23.47 wall=0.8,1.5,#d8544c
  - | at=2.95,0.7,-23.37 pic=🥤 scale=0.6
  s01_qian | at=2.95,1.7,-23.47 pic=🪙 scale=0.7
  click_1079 | at=2.95,0,-23.47 box=1.2,0.4,1.2 click=1079
    centerPoint | at=0,0.5,0
  - | at=-8.6,0,6.8 pic=🏮 scale=1.2
  - | at=-4.2,0,6.8 pic=🏮 scale=1.2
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
  - | at=-5.72,3.3,-25.96 sign
    - | text says=Build_1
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
  linyuzs_1 | at=-14.8,0,-23.6
  linyuzs_2 | at=-2.4,0,-26.4
  linyuzs_3 | at=-2.4,0,-23.6
s05_fj02
  - | at=17,0,-8 floor=12,8.4,#e4dcf5,#d8cdef
  - | at=17,0,-3.8 wall=12,0.5,#f3e2c7
  - | at=17,0,-12.2 wall=12,0.5,#f3e2c7
  - | at=23,0,-8 turn=90 wall=8.4,1.4,#fbf0dc
  click_1004 | at=17,0,-8 box=12,0.4,8.4 click=1004
    centerPoint | at=0,0.5,0
  - | at=19.4,3.3,-9.68 sign
    - | text says=Build_2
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
  tuibeizs_1 | at=12,0,-4.8
  tuibeizs_2 | at=22,0,-11.2
  tuibeizs_3 | at=22,0,-4.8
s05_fj03
  - | at=16.8,0,-17.8 floor=11.6,11.2,#f6d2ac,#efc396
  - | at=22.6,0,-17.8 turn=90 wall=11.2,0.5,#f3e2c7
  click_1006 | at=16.8,0,-17.8 box=11.6,0.4,11.2 click=1006
    centerPoint | at=0,0.5,0
  - | at=19.12,3.3,-20.04 sign
    - | text says=Build_3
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
  sangnazs_1 | at=12,0,-13.2
  sangnazs_2 | at=21.6,0,-22.4
  sangnazs_3 | at=21.6,0,-13.2
s05_fj04
  - | at=-0.7,0,-33.2 floor=12.6,11.6,#dcedc4,#cfe5b1
  - | at=-0.7,0,-39 wall=12.6,1.4,#fbf0dc
  - | at=-7,0,-33.2 turn=90 wall=11.6,0.5,#f3e2c7
  click_1007 | at=-0.7,0,-33.2 box=12.6,0.4,11.6 click=1007
    centerPoint | at=0,0.5,0
  - | at=1.82,3.3,-35.52 sign
    - | text says=Build_4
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
  cantingzs_1 | at=-6,0,-28.4
  cantingzs_2 | at=4.6,0,-38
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
  - | at=19.75,3.3,-46.35 sign
    - | text says=Build_5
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
  - | at=30.86,3.3,-20.04 sign
    - | text says=Build_6
  wall01
    - | at=23.8,0,-23.4 wall=1.8,0.9,#e0a060
    - | at=23.8,0,-23.4 pic=🚧 scale=0.9
  s02_jieji_0 | at=24.4,0,-14.8
    - | at=0,0,0.91 pic=🎰 scale=1.4
  s02_jieji_1 | at=27.4,0,-14.8
    - | at=0,0,0.91 pic=🎰 scale=1.4
  s02_jieji_2 | at=30.4,0,-14.8
    - | at=0,0,0.91 pic=🎰 scale=1.4
  s02_jieji_3 | at=28.2,0,-21.2
    - | at=0,0,-0.91 pic=🎰 scale=1.4
  s02_jieji_4 | at=31.2,0,-21.2
    - | at=0,0,-0.91 pic=🎰 scale=1.4
  jiejizs_0 | at=23.6,0,-22.4
  jiejizs_1 | at=23.6,0,-13.2
  jiejizs_2 | at=33.4,0,-22.4
  jiejizs_3 | at=33.4,0,-13.2
s05_fj07
  - | at=17.25,0,-54.95 floor=12.5,10.9,#f5dcc0,#eccdaa
  - | at=17.25,0,-60.4 wall=12.5,1.4,#fbf0dc
  - | at=23.5,0,-54.95 turn=90 wall=10.9,1.4,#fbf0dc
  click_1010 | at=17.25,0,-54.95 box=12.5,0.4,10.9 click=1010
    centerPoint | at=0,0.5,0
  - | at=19.75,3.3,-57.13 sign
    - | text says=Build_7
  wall01
    - | at=11,0,-54.6 turn=90 wall=1.8,0.9,#e0a060
    - | at=11,0,-54.6 pic=🚧 scale=0.9
  - | at=17.52,0.01,-55.37 floor=4.4,2.4,#c9524e
  npc_dance_01 | at=16.32,0,-55.37 pic=💃 scale=1.5
  npc_dance_02 | at=17.52,0,-55.37 pic=🕺 scale=1.5
  npc_dance_03 | at=18.72,0,-55.37 pic=💃 scale=1.5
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
  wutaizs_1 | at=12,0,-50.5
  wutaizs_2 | at=22.5,0,-59.4
  wutaizs_3 | at=22.5,0,-50.5
s05_fj08
  - | at=19,0,-33.2 floor=16,11.6,#e9d3bd,#dfc4a8
  - | at=25.25,0,-39 wall=3.5,1.4,#fbf0dc
  - | at=27,0,-33.2 turn=90 wall=11.6,0.5,#f3e2c7
  click_1011 | at=19,0,-33.2 box=16,0.4,11.6 click=1011
    centerPoint | at=0,0.5,0
  - | at=22.2,3.3,-35.52 sign
    - | text says=Build_8
  wall01
    - | at=19.3,0,-27.4 wall=1.8,0.9,#e0a060
    - | at=19.3,0,-27.4 pic=🚧 scale=0.9
  npc_bartender_0 | at=13.2,0,-35.6
    - | at=0,0.5,-0.72 pic=🍸 scale=0.5
    - | at=0,0,-1.3 pic=scene/barkeeper scale=1
  npc_bartender_1 | at=16.1,0,-35.6
    - | at=0,0.5,-0.72 pic=🍸 scale=0.5
    - | at=0,0,-1.3 pic=scene/barkeeper scale=1
  npc_bartender_2 | at=19,0,-35.6
    - | at=0,0.5,-0.72 pic=🍸 scale=0.5
    - | at=0,0,-1.3 pic=scene/barkeeper scale=1
  npc_bartender_3 | at=21.9,0,-35.6
    - | at=0,0.5,-0.72 pic=🍸 scale=0.5
    - | at=0,0,-1.3 pic=scene/barkeeper scale=1
  npc_bartender_4 | at=24.8,0,-35.6
    - | at=0,0.5,-0.72 pic=🍸 scale=0.5
    - | at=0,0,-1.3 pic=scene/barkeeper scale=1
  jiubazs_0 | at=12,0,-38
  jiubazs_1 | at=12,0,-28.4
  jiubazs_2 | at=26,0,-38
  jiubazs_3 | at=26,0,-28.4
s05_fj09
  - | at=30.7,0,-33.2 floor=7.4,11.6,#c9cfe0,#bac2d6
  - | at=30.7,0,-39 wall=7.4,1.4,#fbf0dc
  - | at=34.4,0,-33.2 turn=90 wall=11.6,1.4,#fbf0dc
  - | at=31.17,0,-30.27 wall=2.4,0.5,#f3e2c7
  - | at=31.17,0,-32.42 wall=2.4,0.5,#f3e2c7
  - | at=31.17,0,-34.58 wall=2.4,0.5,#f3e2c7
  - | at=31.17,0,-36.73 wall=2.4,0.5,#f3e2c7
  click_1012 | at=30.7,0,-33.2 box=7.4,0.4,11.6 click=1012
    centerPoint | at=0,0.5,0
  - | at=32.18,3.3,-35.52 sign
    - | text says=Build_9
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
  bit_0 | at=-7.1,2.2,6.4
    {0..9} | pic=scene/digit_{} scale=0.7
  bit_1 | at=-6.4,2.2,6.4
    {0..9} | pic=scene/digit_{} scale=0.7
  bit_2 | at=-5.7,2.2,6.4
    {0..9} | pic=scene/digit_{} scale=0.7
effect
  speed_1001 | at=-5.94,1,-11.02 fx=⚡ loop effect=1001
  speed_1002 | at=-6,1,-17.35 fx=⚡ loop effect=1002
  speed_1080 | at=3.2,1,-1.98 fx=⚡ loop effect=1080
  speed_1003 | at=-8.6,1,-25 fx=⚡ loop effect=1003
  water_0 | at=-5.47,1,-25.57 fx=💦 loop
  water_1 | at=-7.68,1,-25.57 fx=💦 loop
  water_2 | at=-9.89,1,-25.58 fx=💦 loop
  water_3 | at=-12.1,1,-25.58 fx=💦 loop
  water_4 | at=-14.31,1,-25.58 fx=💦 loop
  speed_1004 | at=17,1,-8 fx=⚡ loop effect=1004
  fx_unlock1 | at=17,1,-8 fx=🔒 loop
  speed_1006 | at=16.8,1,-17.8 fx=⚡ loop effect=1006
  fx_sauna | at=16.8,1,-17.8 fx=♨ loop
  fx_unlock2 | at=16.8,1,-17.8 fx=🔒 loop
  speed_1007 | at=-0.7,1,-33.2 fx=⚡ loop effect=1007
  fx_unlock3 | at=-0.7,1,-33.2 fx=🔒 loop
  speed_1008 | at=17.25,1,-44.25 fx=⚡ loop effect=1008
  pink_0 | at=14,1,-47 fx=💗 loop
  pink_1 | at=17.5,1,-47 fx=💗 loop
  pink_2 | at=21,1,-47 fx=💗 loop
  pink_3 | at=15.8,1,-41.2 fx=💗 loop
  pink_4 | at=19.3,1,-41.2 fx=💗 loop
  fx_unlock4 | at=17.25,1,-44.25 fx=🔒 loop
  speed_1009 | at=28.5,1,-17.8 fx=⚡ loop effect=1009
  fx_unlock5 | at=28.5,1,-17.8 fx=🔒 loop
  speed_1010 | at=17.25,1,-54.95 fx=⚡ loop effect=1010
  fx_unlock6 | at=17.25,1,-54.95 fx=🔒 loop
  speed_1011 | at=19,1,-33.2 fx=⚡ loop effect=1011
  fx_unlock7 | at=19,1,-33.2 fx=🔒 loop
  speed_1012 | at=30.7,1,-33.2 fx=⚡ loop effect=1012
  kandianying_0 | at=31.82,1,-29.2 fx=🍿 loop
  kandianying_1 | at=31.82,1,-31.35 fx=🍿 loop
  kandianying_2 | at=31.82,1,-33.5 fx=🍿 loop
  kandianying_3 | at=31.82,1,-35.65 fx=🍿 loop
  kandianying_4 | at=31.82,1,-37.8 fx=🍿 loop
  fx_unlock8 | at=30.7,1,-33.2 fx=🔒 loop

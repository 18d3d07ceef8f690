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
  - | at=20.39,0,6.24 pic=🌴 scale=2.62
  - | at=6.2,0,29.78 pic=🌳 scale=2.69
  - | at=15.97,0,-78.87 pic=🌻 scale=0.6
  - | at=32.93,0,-72 pic=🌲 scale=2.7
  - | at=-16.36,0,34.35 pic=🌲 scale=2.85
  - | at=-19.41,0,32.73 pic=🌺 scale=0.6
  - | at=-8.85,0,-38.21 pic=🌼 scale=0.6
  - | at=-12,0,-41.64 pic=🌴 scale=2.6
  - | at=25.35,0,-40.93 pic=🌲 scale=2.98
  - | at=-30.66,0,33.49 pic=🌻 scale=0.6
  - | at=40.41,0,-78.29 pic=🌲 scale=2.9
  - | at=40.08,0,-27.51 pic=🌴 scale=3.36
  - | at=-18.07,0,7.87 pic=🌲 scale=2.88
  - | at=-26.05,0,7.01 pic=🌲 scale=2.63
  - | at=49.51,0,-69.75 pic=🌴 scale=2.89
  - | at=-22.43,0,-48.2 pic=🌳 scale=2.85
  - | at=-22.37,0,0.1 pic=🌳 scale=3.18
  - | at=-28.5,0,-10.24 pic=🌳 scale=2.79
  - | at=17.78,0,16.11 pic=🌲 scale=2.72
  - | at=52.51,0,-5.84 pic=🌲 scale=3.27
  - | at=21.06,0,11.64 pic=🌺 scale=0.6
  - | at=-2.16,0,-73.54 pic=🌳 scale=2.96
  - | at=-22.59,0,-36.37 pic=🌳 scale=3.1
  - | at=26.85,0,-2.84 pic=🌲 scale=3.05
  - | at=24.48,0,17.16 pic=🌻 scale=0.6
  - | at=50.51,0,-40.68 pic=🌷 scale=0.6
  - | at=-4.63,0,29.1 pic=🌳 scale=3.3
  - | at=26.29,0,33.61 pic=🌴 scale=2.71
  - | at=52.61,0,-57.2 pic=🌲 scale=2.83
  - | at=-28.69,0,-2.04 pic=🌴 scale=3.22
  - | at=29.18,0,-77.17 pic=🌺 scale=0.6
  - | at=-19.52,0,3.52 pic=🌳 scale=2.73
  - | at=44.64,0,-67.46 pic=🌲 scale=2.75
  - | at=-32.58,0,-26.05 pic=🌴 scale=2.66
  - | at=42.35,0,0.06 pic=🌳 scale=3.04
  - | at=-8.62,0,-45.91 pic=🌴 scale=2.83
  - | at=-4.08,0,-65.31 pic=🌴 scale=3.11
  - | at=15.06,0,31.4 pic=🌴 scale=2.67
  - | at=38.28,0,-3.12 pic=🌲 scale=3.05
  - | at=19.69,0,-63.97 pic=🌴 scale=2.9
  - | at=51.92,0,-36.04 pic=🌳 scale=3.08
  - | at=-12.36,0,34.18 pic=🌲 scale=2.62
  - | at=49.45,0,-44.49 pic=🌳 scale=2.98
  - | at=-24.81,0,-7.79 pic=🌲 scale=2.63
  - | at=29.28,0,-47.03 pic=🌲 scale=3.01
  - | at=-34.34,0,-65.68 pic=🌻 scale=0.6
  - | at=-23.85,0,-80.07 pic=🌳 scale=3.31
  - | at=-18.08,0,-45.77 pic=🌳 scale=2.84
  - | at=-35.51,0,10.59 pic=🌲 scale=3.33
  - | at=-22.93,0,-24.52 pic=🌲 scale=3.38
  - | at=-31.42,0,5.17 pic=🌷 scale=0.6
  - | at=29.38,0,33.91 pic=🌲 scale=2.64
  - | at=40.15,0,-54.79 pic=🌳 scale=3.17
  - | at=-21.26,0,-7.7 pic=🌷 scale=0.6
  - | at=23.75,0,6.68 pic=🌷 scale=0.6
  - | at=-30.77,0,1.04 pic=🌻 scale=0.6
  - | at=46.32,0,-15.59 pic=🌲 scale=2.65
  - | at=-14.55,0,16.85 pic=🌼 scale=0.6
  - | at=-0.72,0,-65.08 pic=🌻 scale=0.6
  - | at=-24.54,0,-11.02 pic=🌺 scale=0.6
  - | at=-22.2,0,30.8 pic=🌳 scale=3.2
  - | at=39.59,0,-46.55 pic=🌲 scale=3.24
  - | at=-16.42,0,-59.31 pic=🌷 scale=0.6
  - | at=-32.81,0,-56.76 pic=🌺 scale=0.6
  - | at=-8.69,0,28.76 pic=🌲 scale=2.97
  - | at=-26.8,0,-62.33 pic=🌻 scale=0.6
  - | at=14,0,-67.52 pic=🌲 scale=3.14
  - | at=32.03,0,-43.48 pic=🌷 scale=0.6
  - | at=-25.16,0,-2.31 pic=🌼 scale=0.6
  - | at=29.98,0,-61.33 pic=🌷 scale=0.6
  - | at=46.43,0,2.14 pic=🌳 scale=2.97
  - | at=-21.07,0,-52.31 pic=🌳 scale=3.12
  - | at=3.04,0,33.53 pic=🌷 scale=0.6
  - | at=-32.8,0,17.19 pic=🌴 scale=2.88
  - | at=-27.34,0,-72.08 pic=🌲 scale=2.67
  - | at=9.07,0,10.88 pic=🌺 scale=0.6
  - | at=47.81,0,11.97 pic=🌼 scale=0.6
  - | at=-34.23,0,-17.37 pic=🌴 scale=3.21
  - | at=11.31,0,-64.9 pic=🌻 scale=0.6
  - | at=34.55,0,-49.63 pic=🌳 scale=2.7
  - | at=-28.4,0,-51.8 pic=🌺 scale=0.6
  - | at=51.49,0,-2.58 pic=🌺 scale=0.6
  - | at=29.87,0,1.5 pic=🌺 scale=0.6
  - | at=50.02,0,-78.46 pic=🌳 scale=2.89
  - | at=-6,0,-78.95 pic=🌳 scale=3.18
  - | at=-27.2,0,-18.46 pic=🌼 scale=0.6
  - | at=-25.14,0,-43.37 pic=🌲 scale=3.08
  - | at=-20.33,0,-74.74 pic=🌳 scale=3.03
  - | at=51.66,0,-10.79 pic=🌺 scale=0.6
  - | at=26.03,0,-56.16 pic=🌼 scale=0.6
  - | at=-14.01,0,-39.31 pic=🌷 scale=0.6
  - | at=39.22,0,-23.15 pic=🌼 scale=0.6
  - | at=0.01,0,7.62 pic=🌼 scale=0.6
  - | at=36.04,0,7.79 pic=🌲 scale=3.29
  - | at=-34.89,0,-20.63 pic=🌳 scale=3.25
  - | at=-33.8,0,-1.22 pic=🌴 scale=2.91
  - | at=52.81,0,14.85 pic=🌴 scale=3.14
  - | at=12.61,0,12.89 pic=🌴 scale=2.62
  - | at=33.65,0,-56.25 pic=🌷 scale=0.6
  - | at=-27.93,0,-38.83 pic=🌲 scale=2.85
  - | at=48.01,0,-48.33 pic=🌳 scale=2.63
  - | at=-27.83,0,31.94 pic=🌲 scale=3.15
  - | at=39.81,0,5.87 pic=🌳 scale=2.99
  - | at=-27.51,0,-66.26 pic=🌴 scale=2.94
  - | at=52.94,0,-51.32 pic=🌻 scale=0.6
  - | at=45.13,0,-60.85 pic=🌳 scale=2.78
  - | at=-30.15,0,-14.3 pic=🌴 scale=3.18
  - | at=45.81,0,-45.09 pic=🌻 scale=0.6
  - | at=26.46,0,4.74 pic=🌺 scale=0.6
  - | at=-23.38,0,-19.74 pic=🌼 scale=0.6
  - | at=40.9,0,-5.04 pic=🌳 scale=3.31
  - | at=42.71,0,-37.73 pic=🌳 scale=2.77
  - | at=8.9,0,32.04 pic=🌳 scale=2.99
  - | at=37.22,0,36.29 pic=🌳 scale=3.33
  - | at=27.06,0,11.76 pic=🌲 scale=2.93
  - | at=49.27,0,-73.01 pic=🌳 scale=2.94
  - | at=-14.35,0,-2.59 pic=🌻 scale=0.6
  - | at=51.47,0,-15.77 pic=🌳 scale=3.03
  - | at=-0.96,0,28.68 pic=🌻 scale=0.6
  - | at=-24.16,0,-70.63 pic=🌳 scale=2.89
  - | at=-34.32,0,-51.1 pic=🌲 scale=3.29
  - | at=36.67,0,-78.98 pic=🌲 scale=3.08
  - | at=-21.37,0,9.64 pic=🌴 scale=3.35
  - | at=-16.35,0,-31.15 pic=🌲 scale=3.33
  - | at=-1.66,0,36.29 pic=🌲 scale=2.72
  - | at=24.32,0,-65.99 pic=🌺 scale=0.6
  - | at=37.48,0,-70.4 pic=🌻 scale=0.6
  - | at=-10.22,0,-68.04 pic=🌲 scale=2.89
  - | at=13.39,0,5.03 pic=🌺 scale=0.6
  - | at=24.19,0,-73.87 pic=🌼 scale=0.6
  - | at=35.72,0,-73.85 pic=🌳 scale=3.15
  - | at=43.95,0,10.3 pic=🌲 scale=2.96
  - | at=23.27,0,27.62 pic=🌴 scale=2.82
  - | at=-16.67,0,-8.07 pic=🌻 scale=0.6
  - | at=37.93,0,-36.82 pic=🌲 scale=2.88
  - | at=5.15,0,-73.41 pic=🌻 scale=0.6
  - | at=-24.58,0,-51.04 pic=🌻 scale=0.6
  - | at=-34.93,0,-75.34 pic=🌲 scale=3.14
  - | at=22.79,0,-77.36 pic=🌲 scale=3.18
  - | at=25.9,0,-69.56 pic=🌺 scale=0.6
  - | at=39.89,0,31.31 pic=🌲 scale=2.7
  - | at=45.56,0,-26.03 pic=🌼 scale=0.6
  - | at=5.48,0,-62.86 pic=🌲 scale=2.95
  - | at=49.97,0,-55.09 pic=🌼 scale=0.6
  - | at=16.74,0,-74.58 pic=🌲 scale=2.74
  - | at=1.05,0,-72.67 pic=🌷 scale=0.6
  - | at=9.88,0,-68.23 pic=🌳 scale=2.94
  - | at=-28.96,0,-35.98 pic=🌼 scale=0.6
  - | at=47.02,0,-35.81 pic=🌳 scale=2.86
  - | at=37.34,0,-18.61 pic=🌷 scale=0.6
  - | at=-12.73,0,-61.01 pic=🌲 scale=2.98
  - | at=32.62,0,-9.75 pic=🌼 scale=0.6
  - | at=22.16,0,3.62 pic=🌺 scale=0.6
  - | at=41.53,0,-61.34 pic=🌳 scale=2.84
  - | at=44.03,0,-7.08 pic=🌴 scale=3.18
  - | at=43.01,0,26.99 pic=🌻 scale=0.6
  - | at=-30.58,0,-46.69 pic=🌲 scale=2.93
  - | at=52.27,0,-65.42 pic=🌳 scale=2.6
  - | at=9.76,0,2.71 pic=🌳 scale=2.73
  - | at=8.81,0,-80.26 pic=🌲 scale=3.27
  - | at=-25.02,0,-56.74 pic=🌴 scale=2.79
  - | at=39.5,0,-8.68 pic=🌴 scale=2.76
  - | at=51.54,0,0.94 pic=🌻 scale=0.6
  - | at=42.81,0,-34.68 pic=🌳 scale=3.32
  - | at=-18.59,0,-42.15 pic=🌷 scale=0.6
  - | at=-2.82,0,-69.34 pic=🌲 scale=3.25
  - | at=27.83,0,30.34 pic=🌴 scale=2.97
  - | at=53.34,0,4.04 pic=🌲 scale=2.81
  - | at=51.63,0,-32.23 pic=🌴 scale=2.95
  - | at=5.84,0,-68.92 pic=🌲 scale=2.63
  - | at=-30.09,0,-42.7 pic=🌻 scale=0.6
  - | at=2.18,0,29.36 pic=🌷 scale=0.6
  - | at=20.57,0,-67.4 pic=🌲 scale=3.34
  - | at=-22.76,0,13.08 pic=🌲 scale=2.82
  - | at=-20.16,0,-32.32 pic=🌲 scale=2.85
  - | at=-18.23,0,-62.23 pic=🌴 scale=2.96
  - | at=-9.97,0,-76.25 pic=🌲 scale=2.79
  - | at=-25.89,0,35.86 pic=🌲 scale=3.23
  - | at=-29.9,0,-59.91 pic=🌲 scale=3.27
  - | at=-27.05,0,-23.82 pic=🌳 scale=2.97
  - | at=-2.59,0,31.39 pic=🌳 scale=3.07
  - | at=-9.17,0,-62.93 pic=🌼 scale=0.6
  - | at=-15.23,0,-79.75 pic=🌳 scale=2.79
  - | at=40.11,0,-64.21 pic=🌳 scale=2.7
  - | at=17.6,0,1.93 pic=🌲 scale=2.78
  - | at=3.81,0,-44.66 pic=🌼 scale=0.6
  - | at=17.4,0,13.11 pic=🌲 scale=3.05
  - | at=49.43,0,35.42 pic=🌷 scale=0.6
  - | at=-26.58,0,28.1 pic=🌺 scale=0.6
  - | at=-19.5,0,-16.6 pic=🌼 scale=0.6
  - | at=-10.8,0,16.17 pic=🌻 scale=0.6
  - | at=18.65,0,29.79 pic=🌲 scale=2.95
  - | at=-28.18,0,10.38 pic=🌴 scale=3.12
  - | at=-25.71,0,-74.93 pic=🌲 scale=2.95
  - | at=-19.23,0,-66.45 pic=🌺 scale=0.6
  - | at=-2.98,0,-80.39 pic=🌼 scale=0.6
  - | at=-14.39,0,-46.89 pic=🌻 scale=0.6
  - | at=33.21,0,35.59 pic=🌺 scale=0.6
  - | at=-23.29,0,3.68 pic=🌲 scale=3.39
  - | at=2.33,0,-68.24 pic=🌺 scale=0.6
  - | at=-14.73,0,-43.77 pic=🌳 scale=2.78
  - | at=-22.24,0,-39.36 pic=🌴 scale=2.94
  - | at=-15.69,0,30.01 pic=🌲 scale=3.06
  - | at=-29.31,0,-26.44 pic=🌲 scale=3.27
  - | at=48.49,0,4.51 pic=🌻 scale=0.6
  - | at=28.49,0,26.72 pic=🌳 scale=2.68
  - | at=49.61,0,-29.17 pic=🌴 scale=3.32
  - | at=-33.45,0,12.97 pic=🌳 scale=2.93
  - | at=-21.65,0,-77.94 pic=🌲 scale=3.16
  - | at=52.87,0,-43.18 pic=🌳 scale=3.09
  - | at=28.24,0,-64.22 pic=🌲 scale=3.4
  - | at=35.29,0,-6.89 pic=🌷 scale=0.6
  - | at=-14.67,0,-74.38 pic=🌺 scale=0.6
  - | at=46.24,0,-9.86 pic=🌳 scale=3.1
  - | at=8.42,0,14.95 pic=🌲 scale=2.98
  - | at=48.88,0,32.05 pic=🌷 scale=0.6
  - | at=45.06,0,-32.33 pic=🌻 scale=0.6
  - | at=-35.68,0,-36.71 pic=🌺 scale=0.6
  - | at=-33.84,0,-42.31 pic=🌳 scale=2.98
  - | at=48.45,0,-62.16 pic=🌲 scale=2.74
  - | at=12.62,0,0.26 pic=🌼 scale=0.6
  - | at=-3.14,0,17.24 pic=🌲 scale=2.75
  - | at=-22.97,0,-67.04 pic=🌳 scale=2.7
  - | at=-30.76,0,-29.07 pic=🌳 scale=3.13
  - | at=35.05,0,2.07 pic=🌴 scale=2.66
  - | at=29.24,0,16.79 pic=🌳 scale=3.4
  - | at=54.05,0,30.65 pic=🌷 scale=0.6
  - | at=-24.17,0,33.27 pic=🌳 scale=3
  - | at=27.54,0,-59.57 pic=🌲 scale=3.17
  - | at=20.46,0,33.86 pic=🌳 scale=2.71
  - | at=53.39,0,10.99 pic=🌲 scale=2.75
  - | at=-11.16,0,27.02 pic=🌴 scale=2.66
  - | at=44.33,0,-51.34 pic=🌲 scale=2.77
  - | at=-4.15,0,-42.76 pic=🌳 scale=2.99
  - | at=40.98,0,-51.87 pic=🌲 scale=3.39
  - | at=-27.7,0,15.41 pic=🌳 scale=3.3
  - | at=-26.4,0,-78.33 pic=🌲 scale=2.96
  - | at=30.28,0,-69.01 pic=🌻 scale=0.6
  - | at=31.74,0,7.4 pic=🌷 scale=0.6
  - | at=44.23,0,36.02 pic=🌼 scale=0.6
  - | at=40.2,0,15.51 pic=🌴 scale=2.78
  - | at=-32.9,0,-5.47 pic=🌲 scale=2.99
  - | at=-17.99,0,-23.1 pic=🌼 scale=0.6
  - | at=33.02,0,-63.77 pic=🌴 scale=2.77
  - | at=27.51,0,-44.48 pic=🌳 scale=2.65
  - | at=45.67,0,31.26 pic=🌲 scale=2.86
  - | at=52.6,0,27.28 pic=🌷 scale=0.6
  - | at=9.95,0,-73.9 pic=🌳 scale=2.62
  - | at=47.39,0,-39.02 pic=🌲 scale=2.69
  - | at=7.93,0,-76.63 pic=🌴 scale=3.01
  - | at=33.22,0,14.38 pic=🌴 scale=3.37
  - | at=47.34,0,-57.69 pic=🌴 scale=3.04
  - | at=28.95,0,-72.48 pic=🌴 scale=3.09
  - | at=15.27,0,35.43 pic=🌲 scale=3.18
  - | at=-15.34,0,-68.72 pic=🌲 scale=2.74
  - | at=33.88,0,29.99 pic=🌻 scale=0.6
  - | at=-17,0,-76.76 pic=🌳 scale=3.18
  - | at=43.16,0,-56.2 pic=🌳 scale=2.99
  - | at=-9.55,0,-72.24 pic=🌼 scale=0.6
  - | at=43.22,0,-72.06 pic=🌲 scale=3.04
  - | at=-31.07,0,-19.01 pic=🌳 scale=3.14
  - | at=36.77,0,-66.83 pic=🌷 scale=0.6
  - | at=8.67,0,-63.06 pic=🌳 scale=3.3
  - | at=-32,0,27.37 pic=🌴 scale=2.74
  - | at=14.52,0,10.54 pic=🌲 scale=3.18
  - | at=52.56,0,35.62 pic=🌴 scale=2.67
  - | at=48.42,0,-12.82 pic=🌲 scale=3.2
  - | at=52.22,0,-21.17 pic=🌲 scale=2.85
  - | at=54.09,0,-71.18 pic=🌷 scale=0.6
  - | at=31.53,0,-2.36 pic=🌳 scale=3.04
  - | at=39.36,0,-12.78 pic=🌷 scale=0.6
  - | at=40.97,0,-68.82 pic=🌼 scale=0.6
  - | at=-8.1,0,34.74 pic=🌳 scale=3.32
  - | at=43.4,0,13.27 pic=🌳 scale=3.09
  - | at=-18.12,0,0.05 pic=🌲 scale=2.96
  - | at=35.24,0,-1.88 pic=🌳 scale=2.81
  - | at=-11.56,0,-30.12 pic=🌺 scale=0.6
  - | at=25.92,0,-7.69 pic=🌷 scale=0.6
  - | at=51.19,0,-47.68 pic=🌲 scale=3.22
  - | at=-17.6,0,-50.47 pic=🌲 scale=2.62
  - | at=-27,0,-28.5 pic=🌴 scale=3.39
  - | at=12.9,0,-72.22 pic=🌳 scale=2.81
  - | at=0.25,0,-76.83 pic=🌲 scale=2.76
  - | at=25.39,0,-50.05 pic=🌼 scale=0.6
  - | at=22.15,0,-62.04 pic=🌲 scale=3.19
  - | at=3.26,0,11.57 pic=🌻 scale=0.6
  - | at=-2.37,0,-45.67 pic=🌳 scale=3.2
  - | at=-14.95,0,-64.03 pic=🌷 scale=0.6
  - | at=-20.15,0,-56.22 pic=🌴 scale=3.29
  - | at=43.87,0,5.33 pic=🌳 scale=2.67
  - | at=27.32,0,8.76 pic=🌲 scale=3.29
  - | at=15.98,0,-2.49 pic=🌻 scale=0.6
  - | at=49,0,-65.89 pic=🌲 scale=2.73
  - | at=31.44,0,-51.24 pic=🌳 scale=2.86
  - | at=42.77,0,-43.36 pic=🌴 scale=3.07
  - | at=42.5,0,-17.05 pic=🌴 scale=3.36
  - | at=52.6,0,-80.3 pic=🌲 scale=3.11
  - | at=54.11,0,-0.87 pic=🌴 scale=3.11
  - | at=53.27,0,-27.25 pic=🌴 scale=2.89
  - | at=-8.06,0,-32.24 pic=🌻 scale=0.6
  - | at=-11.25,0,9.1 pic=🌺 scale=0.6
  - | at=35.02,0,-42.48 pic=🌳 scale=2.84
  - | at=-22.74,0,27.34 pic=🌴 scale=2.81
  - | at=44.62,0,-76.97 pic=🌲 scale=2.93
  - | at=39.53,0,26.71 pic=🌳 scale=2.96
  - | at=46.33,0,-70.06 pic=🌲 scale=2.71
  - | at=-33.39,0,-71.61 pic=🌲 scale=3.2
  - | at=30.32,0,12.62 pic=🌲 scale=2.61
  - | at=36.33,0,-61.12 pic=🌳 scale=3.35
  - | at=-15.12,0,-52.2 pic=🌼 scale=0.6
  - | at=-35.61,0,15.53 pic=🌷 scale=0.6
  - | at=37.18,0,-26.67 pic=🌳 scale=2.79
  - | at=30.05,0,-55.16 pic=🌳 scale=3.21
  - | at=15.29,0,27.77 pic=🌴 scale=2.76
  - | at=35.44,0,26.69 pic=🌳 scale=3.35
  - | at=17.55,0,-69.76 pic=🌲 scale=3.05
  - | at=-17.55,0,-3.87 pic=🌻 scale=0.6
  - | at=51.98,0,-75.85 pic=🌲 scale=2.62
  - | at=-16.56,0,-35.34 pic=🌲 scale=3.4
  - | at=19.26,0,-76.31 pic=🌲 scale=2.63
  - | at=-9.94,0,-52.43 pic=🌼 scale=0.6
  - | at=-23.45,0,-15.12 pic=🌲 scale=3.14
  - | at=40.94,0,8.99 pic=🌲 scale=2.78
  - | at=-29.48,0,-78.14 pic=🌴 scale=3.17
  - | at=36.92,0,-57.73 pic=🌳 scale=2.7
  - | at=11.63,0,34.84 pic=🌺 scale=0.6
  - | at=-34.94,0,-13.82 pic=🌲 scale=2.8
  - | at=-6.46,0,-49.44 pic=🌻 scale=0.6
  - | at=-30.13,0,-74.58 pic=🌺 scale=0.6
  - | at=48.57,0,8.76 pic=🌲 scale=3.3
  - | at=-12.06,0,-36.84 pic=🌳 scale=3.09
  - | at=-25.3,0,-46.56 pic=🌳 scale=3.18
  - | at=37.05,0,-54.12 pic=🌴 scale=2.7
  - | at=-35.26,0,-10.65 pic=🌲 scale=3.38
  - | at=7.52,0,6.86 pic=🌲 scale=2.91
  - | at=-35.4,0,-32.57 pic=🌲 scale=3.1
  - | at=25.06,0,1.74 pic=🌻 scale=0.6
  - | at=36.71,0,15.86 pic=🌻 scale=0.6
  - | at=-0.84,0,-49.4 pic=🌺 scale=0.6
  - | at=49.56,0,-25.48 pic=🌳 scale=3
  - | at=-19.8,0,14.78 pic=🌴 scale=2.89
  - | at=47.46,0,-51.97 pic=🌺 scale=0.6
  - | at=36.6,0,-45.86 pic=🌺 scale=0.6
  - | at=-34.53,0,2.46 pic=🌲 scale=2.79
  - | at=-0.52,0,-61.91 pic=🌻 scale=0.6
  - | at=47.68,0,-1.61 pic=🌷 scale=0.6
  - | at=-6.57,0,-67.88 pic=🌳 scale=3.08
  - | at=45.97,0,28.15 pic=🌲 scale=3.03
  - | at=39.62,0,-39.66 pic=🌳 scale=2.84
  - | at=3.38,0,17.41 pic=🌷 scale=0.6
  - | at=-20.43,0,-26.77 pic=🌳 scale=3.37
  - | at=32.06,0,-5.49 pic=🌲 scale=3.28
  - | at=23.74,0,-1.92 pic=🌷 scale=0.6
  - | at=45.75,0,-29.17 pic=🌴 scale=2.75
  - | at=-10.89,0,-57.49 pic=🌷 scale=0.6
  - | at=38.22,0,1.88 pic=🌷 scale=0.6
  - | at=4.97,0,-77.4 pic=🌲 scale=3.1
  - | at=-14.84,0,7.38 pic=🌺 scale=0.6
  - | at=46.22,0,-18.73 pic=🌴 scale=2.74
  - | at=46.58,0,16.13 pic=🌳 scale=2.8
  - | at=-31.76,0,-63.65 pic=🌺 scale=0.6
  - | at=49.17,0,-21.83 pic=🌳 scale=3.06
  - | at=-3.45,0,-77.2 pic=🌲 scale=2.94
  - | at=-23.57,0,-29.65 pic=🌳 scale=2.65
  - | at=54.2,0,-33.99 pic=🌳 scale=2.73
  - | at=-16.28,0,-56.08 pic=🌴 scale=2.75
  - | at=-34.73,0,-79.75 pic=🌴 scale=2.67
  - | at=-35.05,0,5.74 pic=🌼 scale=0.6
  - | at=39.48,0,-73.85 pic=🌳 scale=2.69
  - | at=-6.46,0,-75.47 pic=🌲 scale=3.03
  - | at=38.41,0,-49.79 pic=🌼 scale=0.6
  - | at=49.98,0,15.91 pic=🌼 scale=0.6
  - | at=-33.28,0,-38.71 pic=🌺 scale=0.6
  - | at=27.02,0,-75 pic=🌼 scale=0.6
  - | at=-33.47,0,-45.43 pic=🌷 scale=0.6
  - | at=-35.66,0,-47.74 pic=🌻 scale=0.6
  - | at=10.25,0,27.14 pic=🌳 scale=3.4
  - | at=-28.66,0,-21.15 pic=🌷 scale=0.6
  - | at=45.18,0,-22.82 pic=🌴 scale=2.85
  - | at=42.65,0,-10.89 pic=🌲 scale=3.27
  - | at=37.29,0,-31.73 pic=🌻 scale=0.6
  - | at=-23.37,0,-61.25 pic=🌴 scale=3.06
  - | at=42,0,-31.13 pic=🌲 scale=3.26
  - | at=45.98,0,-64.06 pic=🌳 scale=2.83
  - | at=54.21,0,-40.27 pic=🌳 scale=3.32
  - | at=-20.68,0,-11.16 pic=🌷 scale=0.6
  - | at=-31.34,0,-68.56 pic=🌳 scale=3.1
  - | at=16.55,0,-63.39 pic=🌳 scale=3.27
  - | at=21.3,0,-72.74 pic=🌺 scale=0.6
  - | at=24.39,0,30.61 pic=🌲 scale=3.07
  - | at=-26.73,0,-31.6 pic=🌳 scale=2.63
  - | at=33.42,0,-46.64 pic=🌺 scale=0.6
  - | at=-13.09,0,-54.89 pic=🌻 scale=0.6
  - | at=6.17,0,34.92 pic=🌲 scale=2.79
  - | at=41.96,0,-48.59 pic=🌲 scale=3.06
  - | at=33.29,0,-68.12 pic=🌺 scale=0.6
  - | at=53.56,0,-61.39 pic=🌲 scale=2.76
  - | at=36.27,0,33.07 pic=🌼 scale=0.6
  - | at=47.64,0,-6.63 pic=🌲 scale=3.21
  - | at=12.51,0,-76.5 pic=🌼 scale=0.6
  - | at=44.02,0,-13.65 pic=🌴 scale=2.68
  - | at=21.33,0,-80.4 pic=🌲 scale=2.64
  - | at=10.81,0,8.4 pic=🌺 scale=0.6
  - | at=-33.85,0,-60.81 pic=🌼 scale=0.6
  - | at=2.31,0,-63.24 pic=🌲 scale=3.03
  - | at=-25.34,0,1.39 pic=🌲 scale=2.86
  - | at=-27.18,0,-4.77 pic=🌻 scale=0.6
  - | at=-28.36,0,3.66 pic=🌴 scale=2.84
  - | at=45.4,0,-3.84 pic=🌳 scale=3.35
  - | at=40.25,0,35.59 pic=🌳 scale=3.28
  - | at=-25.65,0,-34.53 pic=🌳 scale=2.95
  - | at=-23.45,0,17.58 pic=🌴 scale=2.79
  - | at=-34.53,0,32.66 pic=🌴 scale=3.12
  - | at=-14.19,0,27.29 pic=🌼 scale=0.6
  - | at=-18.75,0,-37.43 pic=🌴 scale=3.26
  - | at=36.8,0,-15.21 pic=🌴 scale=3.07
  - | at=-31.54,0,-52.86 pic=🌻 scale=0.6
  - | at=17.17,0,6.57 pic=🌲 scale=2.97
  - | at=-31.56,0,-33.21 pic=🌳 scale=2.99
  - | at=8.22,0,-71.05 pic=🌳 scale=3.03
  - | at=-23.19,0,-5.12 pic=🌳 scale=2.71
  - | at=23.32,0,35.93 pic=🌺 scale=0.6
  - | at=42.2,0,-24.78 pic=🌳 scale=3.07
  - | at=-5.47,0,32.4 pic=🌳 scale=3.16
  - | at=-31.74,0,36.38 pic=🌻 scale=0.6
  - | at=-26.5,0,-13.46 pic=🌲 scale=2.98
  - | at=-20.93,0,36.38 pic=🌳 scale=3.37
  - | at=28.23,0,-10.45 pic=🌷 scale=0.6
  - | at=-29.76,0,-55.57 pic=🌻 scale=0.6
  - | at=49.15,0,26.6 pic=🌲 scale=2.93
  - | at=-10.76,0,-48.56 pic=🌺 scale=0.6
  - | at=-16.21,0,10.99 pic=🌻 scale=0.6
  - | at=0.61,0,-44.67 pic=🌷 scale=0.6
  - | at=41.54,0,-20.79 pic=🌷 scale=0.6
  - | at=31.59,0,-74.91 pic=🌲 scale=3.08
  - | at=33.07,0,-60.1 pic=🌷 scale=0.6
  - | at=24.1,0,12.52 pic=🌺 scale=0.6
  - | at=47.06,0,-42.27 pic=🌳 scale=3.29
  - | at=13.24,0,16.11 pic=🌳 scale=2.95
  - | at=-4.57,0,35.31 pic=🌼 scale=0.6
  - | at=-19.55,0,-59.33 pic=🌷 scale=0.6
  - | at=-5.72,0,-71.32 pic=🌲 scale=3.21
  - | at=54.17,0,-17.45 pic=🌴 scale=2.66
  - | at=46.5,0,-79.5 pic=🌳 scale=3.12
  - | at=37.36,0,10.93 pic=🌴 scale=3.25
  - | at=25.27,0,-80.16 pic=🌻 scale=0.6
  - | at=-18.15,0,17.52 pic=🌲 scale=2.61
  - | at=-34.48,0,29.29 pic=🌴 scale=3.38
  - | at=-13.73,0,-34.33 pic=🌲 scale=3.21
  - | at=-19.47,0,-80.36 pic=🌳 scale=2.74
  - | at=-11.96,0,30.73 pic=🌻 scale=0.6
  - | at=27.31,0,-53.01 pic=🌳 scale=2.95
  - | at=20.64,0,17.48 pic=🌷 scale=0.6
  - | at=-13.15,0,-77.11 pic=🌳 scale=2.69
  - | at=-24.62,0,10.3 pic=🌳 scale=3.12
  - | at=-35.79,0,-23.76 pic=🌴 scale=2.69
  - | at=-17.58,0,-11.56 pic=🌷 scale=0.6
  - | at=33.36,0,17.38 pic=🌺 scale=0.6
  - | at=2.94,0,-47.8 pic=🌺 scale=0.6
  - | at=-17.96,0,-71.55 pic=🌴 scale=2.84
  - | at=5.02,0,14.8 pic=🌼 scale=0.6
  - | at=-21.17,0,-70.08 pic=🌳 scale=3.35
  - | at=54.31,0,-47.74 pic=🌳 scale=2.63
  - | at=40.21,0,-58.23 pic=🌲 scale=2.76
  - | at=-15.56,0,13.95 pic=🌲 scale=2.84
  - | at=-7.45,0,-43.02 pic=🌼 scale=0.6
  - | at=4.99,0,26.94 pic=🌲 scale=2.73
  - | at=30.79,0,28.82 pic=🌳 scale=2.73
  - | at=32.42,0,-80.09 pic=🌳 scale=3.27
  - | at=-31.45,0,8.44 pic=🌳 scale=3.15
  - | at=33.79,0,11.11 pic=🌳 scale=3.33
  - | at=-31.74,0,-9.66 pic=🌲 scale=3.03
  - | at=-31.28,0,-23.02 pic=🌺 scale=0.6
  - | at=20.48,0,-2.74 pic=🌼 scale=0.6
  - | at=28.41,0,-41.11 pic=🌺 scale=0.6
  - | at=43.57,0,16.67 pic=🌳 scale=3.39
  - | at=36.92,0,29.64 pic=🌻 scale=0.6
  - | at=54.27,0,-23.71 pic=🌺 scale=0.6
  - | at=47.89,0,-75.93 pic=🌲 scale=3.02
  - | at=-19.78,0,28.52 pic=🌴 scale=2.61
  - | at=-0.24,0,15.77 pic=🌳 scale=2.64
  - | at=-12.34,0,-71.08 pic=🌲 scale=3.07
  - | at=0.29,0,-41.01 pic=🌲 scale=2.79
  - | at=-26.75,0,-59.23 pic=🌲 scale=3.18
  - | at=19.98,0,26.99 pic=🌳 scale=3.11
  - | at=-20.64,0,-2.36 pic=🌴 scale=2.82
  - | at=6.4,0,17.49 pic=🌲 scale=2.86
  - | at=-35.78,0,-54.67 pic=🌲 scale=3.23
  - | at=-4.28,0,-62.22 pic=🌳 scale=3.27
  - | at=54,0,-13.46 pic=🌴 scale=3.4
  - | at=17.51,0,9.95 pic=🌲 scale=2.67
  - | at=-15.46,0,4.17 pic=🌻 scale=0.6
  - | at=46.25,0,-73.07 pic=🌴 scale=3.15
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
s06_fj02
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
s06_fj03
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
s06_fj04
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
s06_fj06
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
s06_fj07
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
s06_fj08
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
s06_fj09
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
s06_fj10
  - | at=-1.2,0,-55.45 floor=13.6,9.9,#d6cbef,#c8bae8
  - | at=-1.2,0,-50.5 wall=13.6,0.5,#f3e2c7
  - | at=-1.2,0,-60.4 wall=13.6,1.4,#fbf0dc
  - | at=-8,0,-55.45 turn=90 wall=9.9,0.5,#f3e2c7
  click_1013 | at=-1.2,0,-55.45 box=13.6,0.4,9.9 click=1013
    centerPoint | at=0,0.5,0
  - | at=1.52,3.3,-57.43 sign
    - | text says=Build_10
  wall01
    - | at=5.6,0,-57.44 turn=90 wall=1.8,0.9,#e0a060
    - | at=5.6,0,-57.44 pic=🚧 scale=0.9
  - | at=-1.2,2.2,-55.45 pic=🪩 scale=1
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
  yedianzs_1 | at=-7,0,-51.5
  yedianzs_2 | at=4.6,0,-59.4
  yedianzs_3 | at=4.6,0,-51.5
jishupai_01
  bit_0 | at=-7.1,2.2,6.4
    {0..9} | pic=scene/digit_{} scale=0.7
  bit_1 | at=-6.4,2.2,6.4
    {0..9} | pic=scene/digit_{} scale=0.7
  bit_2 | at=-5.7,2.2,6.4
    {0..9} | pic=scene/digit_{} scale=0.7
effect
  speed_1001 | at=-5.94,1,-11.02 fx=⚡ loop effect=1001
  speed_1002 | at=-6.4,1,-17.35 fx=⚡ loop effect=1002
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
  speed_1013 | at=-1.2,1,-55.45 fx=⚡ loop effect=1013
  fx_dance_0 | at=1.85,1,-54.09 fx=🎶 loop
  fx_dance_1 | at=-1.3,1,-54.4 fx=🎶 loop
  fx_dance_2 | at=-4.6,1,-55.9 fx=🎶 loop
  fx_dance_3 | at=0.3,1,-51.9 fx=🎶 loop
  fx_dance_4 | at=-3,1,-51.9 fx=🎶 loop
  fx_unlock9 | at=-1.2,1,-55.45 fx=🔒 loop

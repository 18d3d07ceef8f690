# Written by tools/layout.py.
Camera
garden
  - | at=3.5,-0.04,-27 floor=151.8,156.8,#b9e193,#b0db88
  - | at=0,-0.02,22 floor=140,6.8,#efe2c0,#e6d6ae
  - | at=-6.4,-0.02,12.5 floor=4.4,12.2,#efe2c0,#e6d6ae
  - | at=-0.4,0,12.4 pic=⛲ scale=4
  - | at=-12.4,0,12.4 pic=⛲ scale=4
  - | at=-16.4,0,25.08 pic=🚌 scale=2.4
  - | at=-18.6,0,25.18 pic=🚏 scale=1.8
  - | at=13.8,0,21.5 pic=🚌 scale=2.4
  - | at=11.6,0,21.6 pic=🚏 scale=1.8
  - | at=33.36,0,15.6 pic=🌲 scale=2.63
  - | at=-32.58,0,-11.9 pic=🌲 scale=2.86
  - | at=-45.17,0,-23.3 pic=🌺 scale=0.6
  - | at=45.3,0,-17.42 pic=🌻 scale=0.6
  - | at=-4.17,0,35.26 pic=🌲 scale=3.24
  - | at=-2.08,0,-69.45 pic=🌻 scale=0.6
  - | at=-37.47,0,-75.06 pic=🌲 scale=2.99
  - | at=37.37,0,-57.77 pic=🌴 scale=3.38
  - | at=-44.51,0,-38.19 pic=🌲 scale=2.89
  - | at=-35.23,0,-21.98 pic=🌳 scale=2.69
  - | at=1.85,0,-64.27 pic=🌷 scale=0.6
  - | at=-28.19,0,-60.64 pic=🌴 scale=3.32
  - | at=-7.78,0,-65.59 pic=🌳 scale=2.75
  - | at=13.06,0,36.2 pic=🌺 scale=0.6
  - | at=-22.43,0,33.98 pic=🌲 scale=2.96
  - | at=37.22,0,12.58 pic=🌲 scale=2.84
  - | at=35.72,0,29.48 pic=🌻 scale=0.6
  - | at=-45.51,0,-17.57 pic=🌻 scale=0.6
  - | at=-28.31,0,-21.68 pic=🌴 scale=2.8
  - | at=-32.93,0,-36.31 pic=🌲 scale=2.86
  - | at=19.71,0,32.99 pic=🌲 scale=3.16
  - | at=-20.34,0,-4.94 pic=🌳 scale=3.35
  - | at=-17.8,0,-79.68 pic=🌳 scale=2.75
  - | at=-9.64,0,34.37 pic=🌴 scale=2.65
  - | at=-27.79,0,30.26 pic=🌲 scale=3.24
  - | at=-23.78,0,-37.08 pic=🌳 scale=3.09
  - | at=-32.71,0,-7.05 pic=🌷 scale=0.6
  - | at=-40.38,0,-76.8 pic=🌴 scale=3.27
  - | at=-38.9,0,-8.2 pic=🌲 scale=3
  - | at=-45.34,0,-5.95 pic=🌳 scale=3.33
  - | at=-19.26,0,2.82 pic=🌻 scale=0.6
  - | at=52.17,0,-46.99 pic=🌳 scale=3
  - | at=-21.99,0,-9.77 pic=🌷 scale=0.6
  - | at=27.83,0,-41.11 pic=🌼 scale=0.6
  - | at=27.07,0,-67.08 pic=🌲 scale=3.19
  - | at=17.69,0,-65.44 pic=🌳 scale=2.75
  - | at=48.81,0,0.84 pic=🌳 scale=2.94
  - | at=-30.79,0,-43.43 pic=🌷 scale=0.6
  - | at=-14.29,0,-35.89 pic=🌲 scale=3.28
  - | at=-23.61,0,-16.87 pic=🌲 scale=3.13
  - | at=51.61,0,-61.23 pic=🌲 scale=2.66
  - | at=13.23,0,-73.41 pic=🌺 scale=0.6
  - | at=40.58,0,-60.71 pic=🌳 scale=3.37
  - | at=-23.79,0,14.89 pic=🌴 scale=3.23
  - | at=-25.62,0,-11.23 pic=🌻 scale=0.6
  - | at=31.7,0,-69.46 pic=🌳 scale=2.89
  - | at=52.57,0,-30.28 pic=🌲 scale=3.34
  - | at=-36.36,0,28.04 pic=🌼 scale=0.6
  - | at=40.33,0,-18.4 pic=🌲 scale=2.77
  - | at=-4.89,0,-43.1 pic=🌻 scale=0.6
  - | at=-24.67,0,10.71 pic=🌺 scale=0.6
  - | at=15.97,0,9.33 pic=🌳 scale=2.76
  - | at=-32.38,0,28.08 pic=🌺 scale=0.6
  - | at=-43.2,0,-11.61 pic=🌳 scale=3.26
  - | at=4.16,0,10.97 pic=🌳 scale=2.67
  - | at=37.38,0,7.78 pic=🌻 scale=0.6
  - | at=-31.29,0,4.63 pic=🌳 scale=3.37
  - | at=-24.44,0,-65.74 pic=🌲 scale=3.1
  - | at=-27.42,0,-37.06 pic=🌻 scale=0.6
  - | at=53.75,0,-27.17 pic=🌻 scale=0.6
  - | at=43.45,0,-68.56 pic=🌲 scale=2.68
  - | at=37.67,0,-36.82 pic=🌳 scale=2.9
  - | at=30.16,0,6.49 pic=🌴 scale=3.31
  - | at=-32.04,0,34.74 pic=🌳 scale=3.14
  - | at=1.48,0,-72.18 pic=🌼 scale=0.6
  - | at=33.48,0,35.12 pic=🌲 scale=2.86
  - | at=34.2,0,10.16 pic=🌻 scale=0.6
  - | at=-1.29,0,34.21 pic=🌳 scale=3
  - | at=6.24,0,15.08 pic=🌲 scale=2.74
  - | at=-43.79,0,-78.77 pic=🌻 scale=0.6
  - | at=-16.6,0,34.35 pic=🌳 scale=3.08
  - | at=51.57,0,-24.05 pic=🌴 scale=2.8
  - | at=-36.02,0,-29.17 pic=🌳 scale=3.15
  - | at=-11.6,0,-73.01 pic=🌲 scale=2.91
  - | at=28.01,0,-47.35 pic=🌲 scale=3.32
  - | at=-22.92,0,-78.64 pic=🌺 scale=0.6
  - | at=-31.79,0,11.15 pic=🌳 scale=2.69
  - | at=33.4,0,-64.6 pic=🌺 scale=0.6
  - | at=-19.44,0,17.49 pic=🌴 scale=3.33
  - | at=11.34,0,-66.44 pic=🌲 scale=2.89
  - | at=54.35,0,-79.01 pic=🌴 scale=2.65
  - | at=-3.22,0,-73.53 pic=🌻 scale=0.6
  - | at=-44.37,0,14.96 pic=🌻 scale=0.6
  - | at=37.05,0,-9.34 pic=🌲 scale=3.27
  - | at=32.53,0,-75.99 pic=🌳 scale=2.61
  - | at=-26.96,0,33.66 pic=🌳 scale=3.14
  - | at=17.63,0,-77.55 pic=🌳 scale=3.19
  - | at=-35.3,0,-9.52 pic=🌴 scale=3.39
  - | at=-37.34,0,-13.95 pic=🌲 scale=3.31
  - | at=51.16,0,-54.66 pic=🌻 scale=0.6
  - | at=-32.11,0,-79.57 pic=🌺 scale=0.6
  - | at=-6.61,0,-76.58 pic=🌳 scale=2.84
  - | at=45.99,0,-38.05 pic=🌲 scale=2.89
  - | at=51.15,0,-10.79 pic=🌴 scale=2.97
  - | at=-29.75,0,-15.88 pic=🌼 scale=0.6
  - | at=37.77,0,-75.73 pic=🌲 scale=2.86
  - | at=11.91,0,12.38 pic=🌲 scale=3.11
  - | at=53.78,0,-12.84 pic=🌳 scale=2.85
  - | at=44.15,0,-8.56 pic=🌳 scale=3.34
  - | at=28.39,0,-74.05 pic=🌼 scale=0.6
  - | at=31.98,0,-61.7 pic=🌺 scale=0.6
  - | at=-41.81,0,-71.02 pic=🌲 scale=2.9
  - | at=46.99,0,-12.55 pic=🌲 scale=2.9
  - | at=22.47,0,-68.66 pic=🌼 scale=0.6
  - | at=-26.49,0,-1.21 pic=🌴 scale=2.6
  - | at=24.48,0,9.39 pic=🌳 scale=2.98
  - | at=50.96,0,-39.24 pic=🌲 scale=2.9
  - | at=48.37,0,-52.73 pic=🌳 scale=3.21
  - | at=-35.65,0,13.56 pic=🌳 scale=2.77
  - | at=40.2,0,-48.33 pic=🌲 scale=2.96
  - | at=-11.94,0,-66.72 pic=🌲 scale=2.67
  - | at=-11.82,0,16.53 pic=🌳 scale=2.66
  - | at=46.2,0,-62.04 pic=🌻 scale=0.6
  - | at=-45.61,0,-75.33 pic=🌷 scale=0.6
  - | at=10.52,0,26.57 pic=🌲 scale=3.11
  - | at=51.66,0,-6.1 pic=🌼 scale=0.6
  - | at=-47.27,0,-45.67 pic=🌷 scale=0.6
  - | at=10.45,0,6.02 pic=🌴 scale=2.76
  - | at=-12.13,0,-32.86 pic=🌳 scale=2.75
  - | at=-13.78,0,26.85 pic=🌺 scale=0.6
  - | at=41.68,0,1.73 pic=🌷 scale=0.6
  - | at=21.95,0,14.65 pic=🌲 scale=3.36
  - | at=11.16,0,31.68 pic=🌳 scale=2.79
  - | at=47.87,0,-35.55 pic=🌷 scale=0.6
  - | at=-32.33,0,-51.84 pic=🌻 scale=0.6
  - | at=-15.32,0,5.38 pic=🌼 scale=0.6
  - | at=-27.82,0,-70.66 pic=🌴 scale=2.8
  - | at=28.5,0,-2.5 pic=🌳 scale=3.28
  - | at=-32.71,0,-26.05 pic=🌷 scale=0.6
  - | at=-40.26,0,33.47 pic=🌼 scale=0.6
  - | at=-45.2,0,-41.59 pic=🌳 scale=3.16
  - | at=35.15,0,-53.65 pic=🌲 scale=3.28
  - | at=-25.63,0,-75.61 pic=🌳 scale=3.29
  - | at=-35.01,0,-39.37 pic=🌺 scale=0.6
  - | at=43.72,0,-77.37 pic=🌷 scale=0.6
  - | at=-33.3,0,16.62 pic=🌴 scale=3.04
  - | at=53.85,0,-70.59 pic=🌳 scale=2.82
  - | at=-22.88,0,-30.7 pic=🌴 scale=3.15
  - | at=44.37,0,34.9 pic=🌳 scale=3.25
  - | at=51.13,0,-78.82 pic=🌳 scale=3.13
  - | at=54.19,0,17.09 pic=🌲 scale=2.79
  - | at=-15.65,0,29.69 pic=🌻 scale=0.6
  - | at=37.43,0,-69.15 pic=🌲 scale=3.37
  - | at=44.69,0,9.24 pic=🌺 scale=0.6
  - | at=26.57,0,-56.33 pic=🌲 scale=2.79
  - | at=5,0,34.47 pic=🌺 scale=0.6
  - | at=-21.61,0,-74.98 pic=🌲 scale=3.34
  - | at=38.91,0,-66.48 pic=🌳 scale=3.38
  - | at=-41.94,0,-14.35 pic=🌲 scale=2.83
  - | at=34.37,0,-58.66 pic=🌴 scale=2.65
  - | at=52.03,0,-17.46 pic=🌳 scale=2.84
  - | at=45.18,0,2.8 pic=🌳 scale=2.92
  - | at=-28.8,0,-30.11 pic=🌷 scale=0.6
  - | at=-0.76,0,-42 pic=🌺 scale=0.6
  - | at=40.38,0,-14.31 pic=🌲 scale=2.75
  - | at=-21.64,0,29.68 pic=🌲 scale=3.16
  - | at=-41.23,0,-64.79 pic=🌳 scale=2.9
  - | at=43.66,0,-41.83 pic=🌴 scale=2.72
  - | at=-11.77,0,-39.51 pic=🌴 scale=2.84
  - | at=47.52,0,34.29 pic=🌼 scale=0.6
  - | at=49.12,0,14.97 pic=🌳 scale=3.14
  - | at=21.2,0,-77.52 pic=🌴 scale=2.75
  - | at=-0.09,0,-79.96 pic=🌳 scale=2.65
  - | at=21.18,0,-0.99 pic=🌼 scale=0.6
  - | at=-40.06,0,-26.05 pic=🌲 scale=3.1
  - | at=13.84,0,-69.15 pic=🌲 scale=3.1
  - | at=53.84,0,-75.97 pic=🌺 scale=0.6
  - | at=12.93,0,-80 pic=🌳 scale=3
  - | at=25.86,0,35.69 pic=🌻 scale=0.6
  - | at=-12.1,0,-77.05 pic=🌳 scale=2.82
  - | at=-28.5,0,17.56 pic=🌼 scale=0.6
  - | at=6.47,0,-67.06 pic=🌲 scale=3
  - | at=27.58,0,10.3 pic=🌲 scale=3.26
  - | at=53.72,0,1.1 pic=🌴 scale=2.62
  - | at=37.41,0,-20.6 pic=🌲 scale=3.15
  - | at=26.87,0,31.76 pic=🌲 scale=2.79
  - | at=48.84,0,-21.3 pic=🌲 scale=3.24
  - | at=-11.62,0,-42.71 pic=🌷 scale=0.6
  - | at=-42.58,0,4.78 pic=🌲 scale=2.9
  - | at=-33.54,0,-56.09 pic=🌳 scale=3.32
  - | at=-24.27,0,-69.38 pic=🌴 scale=3.35
  - | at=32.18,0,-56.34 pic=🌲 scale=3.36
  - | at=-13.35,0,32.81 pic=🌲 scale=3.26
  - | at=32.34,0,-46.8 pic=🌳 scale=2.95
  - | at=34.4,0,2.22 pic=🌳 scale=3.36
  - | at=37.54,0,-45.13 pic=🌲 scale=2.6
  - | at=40.78,0,32.72 pic=🌲 scale=2.64
  - | at=-36.71,0,-67.69 pic=🌴 scale=2.79
  - | at=-38.1,0,-1.81 pic=🌳 scale=2.9
  - | at=-28.13,0,-3.76 pic=🌻 scale=0.6
  - | at=-31.93,0,-73.82 pic=🌲 scale=3.29
  - | at=43.05,0,-28.72 pic=🌲 scale=3.27
  - | at=-24.02,0,-72.41 pic=🌻 scale=0.6
  - | at=-28.78,0,-75.81 pic=🌲 scale=3.32
  - | at=27.08,0,-10.64 pic=🌷 scale=0.6
  - | at=-37.01,0,4.83 pic=🌼 scale=0.6
  - | at=-45.56,0,33.48 pic=🌼 scale=0.6
  - | at=31.98,0,29.57 pic=🌳 scale=3.37
  - | at=-37.76,0,8.85 pic=🌳 scale=2.73
  - | at=-35.85,0,-54.05 pic=🌳 scale=3.13
  - | at=-27.86,0,-8.93 pic=🌳 scale=3.08
  - | at=-44.45,0,-32.09 pic=🌳 scale=3.18
  - | at=-16.57,0,-66.7 pic=🌲 scale=2.8
  - | at=37.86,0,-31.05 pic=🌲 scale=2.67
  - | at=53.8,0,9.46 pic=🌻 scale=0.6
  - | at=36.67,0,-16.63 pic=🌻 scale=0.6
  - | at=-21.84,0,5.24 pic=🌲 scale=2.68
  - | at=39.96,0,-55.77 pic=🌳 scale=3.35
  - | at=-22.59,0,-26.1 pic=🌲 scale=3.37
  - | at=29.67,0,26.43 pic=🌴 scale=3.33
  - | at=34.98,0,-78.45 pic=🌺 scale=0.6
  - | at=41.49,0,-10.34 pic=🌳 scale=2.69
  - | at=5.31,0,-73.49 pic=🌳 scale=3.31
  - | at=-20.09,0,-68.1 pic=🌴 scale=3
  - | at=-46.1,0,-57.36 pic=🌳 scale=3.35
  - | at=45.52,0,12.81 pic=🌲 scale=3.01
  - | at=44.08,0,-44.85 pic=🌼 scale=0.6
  - | at=-34.64,0,-4.51 pic=🌷 scale=0.6
  - | at=-14.24,0,-53.1 pic=🌷 scale=0.6
  - | at=-33.97,0,-46.34 pic=🌲 scale=2.91
  - | at=43.93,0,-33.74 pic=🌳 scale=2.97
  - | at=-27.75,0,12.96 pic=🌴 scale=2.76
  - | at=21.68,0,10.51 pic=🌲 scale=2.97
  - | at=-2.74,0,28.15 pic=🌲 scale=3.38
  - | at=-38.12,0,-47.51 pic=🌳 scale=3.18
  - | at=30.8,0,-4.51 pic=🌳 scale=3.17
  - | at=47.57,0,6.57 pic=🌴 scale=2.97
  - | at=39.07,0,-34.15 pic=🌻 scale=0.6
  - | at=-35.34,0,-17.01 pic=🌺 scale=0.6
  - | at=16.44,0,2.5 pic=🌲 scale=3.09
  - | at=-27.54,0,2.73 pic=🌴 scale=2.66
  - | at=23.45,0,-72.21 pic=🌳 scale=3.23
  - | at=22.89,0,-64.57 pic=🌼 scale=0.6
  - | at=37.03,0,-1.04 pic=🌳 scale=2.63
  - | at=-34.26,0,7.66 pic=🌳 scale=3.04
  - | at=32.57,0,-42.46 pic=🌳 scale=2.69
  - | at=21.05,0,27.35 pic=🌳 scale=2.71
  - | at=-32.73,0,-1.33 pic=🌻 scale=0.6
  - | at=-37.46,0,-71.96 pic=🌼 scale=0.6
  - | at=-17.31,0,-11.97 pic=🌷 scale=0.6
  - | at=31.75,0,-8.36 pic=🌷 scale=0.6
  - | at=-41.64,0,-52.7 pic=🌲 scale=2.8
  - | at=-5.51,0,-71.37 pic=🌺 scale=0.6
  - | at=2.83,0,-69.31 pic=🌺 scale=0.6
  - | at=38.43,0,-24.11 pic=🌻 scale=0.6
  - | at=7.33,0,-70.51 pic=🌼 scale=0.6
  - | at=39.74,0,-78.24 pic=🌲 scale=2.92
  - | at=-39.18,0,-16.53 pic=🌲 scale=3.21
  - | at=53.54,0,29.11 pic=🌲 scale=3.25
  - | at=45.06,0,-22.25 pic=🌻 scale=0.6
  - | at=7.65,0,32.47 pic=🌳 scale=2.64
  - | at=47.04,0,-28.92 pic=🌳 scale=2.64
  - | at=-22.92,0,-12.64 pic=🌳 scale=3.06
  - | at=-15.57,0,-5.95 pic=🌼 scale=0.6
  - | at=53.98,0,-2.59 pic=🌲 scale=2.85
  - | at=42.19,0,-65.17 pic=🌴 scale=3.39
  - | at=45.98,0,27.04 pic=🌲 scale=3.31
  - | at=45.7,0,-1.38 pic=🌻 scale=0.6
  - | at=-17.26,0,-72.63 pic=🌺 scale=0.6
  - | at=24.72,0,-0.51 pic=🌳 scale=3.29
  - | at=48.17,0,-66.91 pic=🌻 scale=0.6
  - | at=37.31,0,-62.86 pic=🌲 scale=3.14
  - | at=-12.26,0,-80.39 pic=🌺 scale=0.6
  - | at=-34.7,0,-32.18 pic=🌲 scale=2.79
  - | at=-45.06,0,26.51 pic=🌳 scale=3.16
  - | at=40.79,0,13.16 pic=🌳 scale=2.66
  - | at=38.62,0,-27.71 pic=🌼 scale=0.6
  - | at=-46.58,0,-27.88 pic=🌳 scale=3.16
  - | at=-7.72,0,-68.8 pic=🌲 scale=2.64
  - | at=26.86,0,-51.98 pic=🌳 scale=3.31
  - | at=45.67,0,-48.69 pic=🌲 scale=3.15
  - | at=-27.44,0,-18.74 pic=🌻 scale=0.6
  - | at=30.84,0,-78.92 pic=🌻 scale=0.6
  - | at=-46.38,0,-14.24 pic=🌴 scale=3.04
  - | at=-45.34,0,-54.07 pic=🌷 scale=0.6
  - | at=-1.97,0,-64.98 pic=🌷 scale=0.6
  - | at=-32.23,0,31.36 pic=🌷 scale=0.6
  - | at=30.07,0,35.82 pic=🌴 scale=2.84
  - | at=-39.54,0,-38.31 pic=🌴 scale=3.25
  - | at=-44.53,0,-1.31 pic=🌷 scale=0.6
  - | at=45.13,0,-71.46 pic=🌻 scale=0.6
  - | at=-41.21,0,-23.03 pic=🌲 scale=3.19
  - | at=39.14,0,28.2 pic=🌻 scale=0.6
  - | at=5.1,0,-64.09 pic=🌼 scale=0.6
  - | at=10.43,0,-76.81 pic=🌳 scale=2.96
  - | at=-17.95,0,-59.98 pic=🌴 scale=2.61
  - | at=49.29,0,-2.91 pic=🌺 scale=0.6
  - | at=-41.07,0,10.32 pic=🌺 scale=0.6
  - | at=-46.72,0,-66.5 pic=🌲 scale=3.18
  - | at=-38.41,0,-61.75 pic=🌲 scale=3.21
  - | at=40.29,0,-39.5 pic=🌳 scale=3.19
  - | at=-24.02,0,-20.34 pic=🌲 scale=2.98
  - | at=39.07,0,3.3 pic=🌺 scale=0.6
  - | at=-18.26,0,-7.7 pic=🌺 scale=0.6
  - | at=17.69,0,-72.71 pic=🌻 scale=0.6
  - | at=36.38,0,33.28 pic=🌲 scale=3.15
  - | at=27.24,0,-62.77 pic=🌲 scale=2.94
  - | at=7.42,0,26.6 pic=🌳 scale=3.09
  - | at=-0.07,0,16.87 pic=🌳 scale=3.36
  - | at=-19,0,8.04 pic=🌲 scale=3.21
  - | at=4.51,0,-43.29 pic=🌼 scale=0.6
  - | at=-18.94,0,-14.56 pic=🌼 scale=0.6
  - | at=54.18,0,-54.56 pic=🌲 scale=3.21
  - | at=7.76,0,8.61 pic=🌳 scale=3.05
  - | at=-20.75,0,-33.48 pic=🌳 scale=3.21
  - | at=38.24,0,-5.39 pic=🌳 scale=3.35
  - | at=-23.46,0,-61.21 pic=🌻 scale=0.6
  - | at=18.26,0,36.08 pic=🌳 scale=2.66
  - | at=-44.54,0,-46.98 pic=🌻 scale=0.6
  - | at=45.92,0,-58.78 pic=🌳 scale=3.35
  - | at=-46.56,0,8.78 pic=🌷 scale=0.6
  - | at=5.19,0,29.77 pic=🌺 scale=0.6
  - | at=-39.96,0,-32.04 pic=🌲 scale=3.2
  - | at=-16.26,0,13.41 pic=🌼 scale=0.6
  - | at=-38.4,0,-57.26 pic=🌳 scale=3.04
  - | at=11.94,0,-62.17 pic=🌲 scale=2.85
  - | at=53.9,0,-50.89 pic=🌳 scale=2.92
  - | at=17.33,0,26.73 pic=🌻 scale=0.6
  - | at=28.1,0,-70.06 pic=🌳 scale=3.07
  - | at=49.14,0,29.1 pic=🌳 scale=3
  - | at=-45.06,0,-71.84 pic=🌺 scale=0.6
  - | at=-36.85,0,33.89 pic=🌳 scale=3.24
  - | at=-16.23,0,-57.21 pic=🌳 scale=3.01
  - | at=24.91,0,4.35 pic=🌲 scale=2.65
  - | at=40.96,0,-72.67 pic=🌳 scale=2.82
  - | at=-44.86,0,-63.36 pic=🌼 scale=0.6
  - | at=-26.91,0,-26.91 pic=🌷 scale=0.6
  - | at=-9.5,0,26.76 pic=🌳 scale=2.85
  - | at=23.97,0,28.17 pic=🌼 scale=0.6
  - | at=29.4,0,1.26 pic=🌲 scale=2.76
  - | at=-17.35,0,-33.53 pic=🌴 scale=2.79
  - | at=47.25,0,-41.09 pic=🌷 scale=0.6
  - | at=0.27,0,-75 pic=🌳 scale=3.05
  - | at=-11.42,0,-59.44 pic=🌺 scale=0.6
  - | at=-46.02,0,1.81 pic=🌲 scale=3.12
  - | at=13.95,0,-1.7 pic=🌼 scale=0.6
  - | at=-28.62,0,-66.54 pic=🌼 scale=0.6
  - | at=-12.63,0,35.79 pic=🌲 scale=2.86
  - | at=-33.1,0,-65.65 pic=🌲 scale=2.72
  - | at=37.52,0,-41.08 pic=🌲 scale=3.38
  - | at=53.81,0,-20.32 pic=🌳 scale=2.71
  - | at=31.06,0,-53.12 pic=🌺 scale=0.6
  - | at=53.65,0,-33.53 pic=🌳 scale=3.21
  - | at=-20.86,0,-19.36 pic=🌴 scale=2.8
  - | at=-31.31,0,-32.48 pic=🌳 scale=2.71
  - | at=-14.66,0,-1.14 pic=🌷 scale=0.6
  - | at=-4.85,0,-79.49 pic=🌲 scale=2.83
  - | at=33.23,0,5.11 pic=🌺 scale=0.6
  - | at=8.53,0,-73.7 pic=🌺 scale=0.6
  - | at=-15.78,0,-30.17 pic=🌷 scale=0.6
  - | at=33.57,0,26.5 pic=🌷 scale=0.6
  - | at=46.79,0,31.36 pic=🌷 scale=0.6
  - | at=2.1,0,-77.9 pic=🌳 scale=2.97
  - | at=-39.95,0,13.24 pic=🌴 scale=2.68
  - | at=-41.25,0,28.04 pic=🌴 scale=3.04
  - | at=-37.75,0,-51.09 pic=🌴 scale=3.29
  - | at=-42.71,0,-59.48 pic=🌻 scale=0.6
  - | at=42.67,0,-3.2 pic=🌲 scale=3.38
  - | at=-18.82,0,-76.67 pic=🌷 scale=0.6
  - | at=-15.12,0,16.21 pic=🌳 scale=2.78
  - | at=46.94,0,-6.12 pic=🌲 scale=2.97
  - | at=51.93,0,-65.24 pic=🌲 scale=2.74
  - | at=-28.15,0,8.07 pic=🌻 scale=0.6
  - | at=43.32,0,-19.71 pic=🌲 scale=2.77
  - | at=18.26,0,4.95 pic=🌺 scale=0.6
  - | at=-47.06,0,13.53 pic=🌴 scale=2.89
  - | at=25.04,0,-77.5 pic=🌳 scale=3.21
  - | at=43.39,0,-14.72 pic=🌴 scale=2.82
  - | at=-16.81,0,-24.26 pic=🌻 scale=0.6
  - | at=-26.78,0,26.72 pic=🌲 scale=3.27
  - | at=17.18,0,14.09 pic=🌲 scale=2.64
  - | at=9.25,0,35.2 pic=🌲 scale=3.07
  - | at=8.67,0,12.66 pic=🌼 scale=0.6
  - | at=-31.23,0,-62.01 pic=🌷 scale=0.6
  - | at=4.74,0,-79.4 pic=🌲 scale=3.01
  - | at=27.46,0,15.19 pic=🌻 scale=0.6
  - | at=-34.4,0,-62.33 pic=🌳 scale=3.32
  - | at=-34.94,0,0.95 pic=🌼 scale=0.6
  - | at=43.21,0,-56.38 pic=🌲 scale=3.2
  - | at=-42.87,0,31.93 pic=🌲 scale=3.24
  - | at=-41.02,0,-48.62 pic=🌲 scale=3.34
  - | at=27.54,0,-44.33 pic=🌴 scale=2.63
  - | at=-40.6,0,0.4 pic=🌲 scale=2.6
  - | at=-14.87,0,-69.24 pic=🌺 scale=0.6
  - | at=14.19,0,-76.41 pic=🌺 scale=0.6
  - | at=-25.52,0,-5.75 pic=🌲 scale=3.04
  - | at=-43.03,0,-25.48 pic=🌲 scale=2.88
  - | at=-24.14,0,2.58 pic=🌴 scale=3
  - | at=8.4,0,1.54 pic=🌴 scale=3.07
  - | at=50.93,0,10.68 pic=🌼 scale=0.6
  - | at=48.46,0,-25.19 pic=🌲 scale=2.83
  - | at=-21.25,0,-23.27 pic=🌳 scale=2.85
  - | at=21.81,0,5.82 pic=🌳 scale=2.89
  - | at=-34.62,0,-70.3 pic=🌳 scale=3.2
  - | at=-12.2,0,-29.44 pic=🌷 scale=0.6
  - | at=34.03,0,-3.14 pic=🌲 scale=3.07
  - | at=-10.7,0,-54.51 pic=🌼 scale=0.6
  - | at=54.09,0,-39.52 pic=🌳 scale=2.98
  - | at=48.58,0,-44.79 pic=🌲 scale=3.08
  - | at=52.52,0,34.2 pic=🌲 scale=3.07
  - | at=-33.02,0,-19.45 pic=🌳 scale=2.65
  - | at=-42.14,0,-56.07 pic=🌼 scale=0.6
  - | at=25.02,0,13.43 pic=🌲 scale=2.96
  - | at=-29.81,0,-56.3 pic=🌺 scale=0.6
  - | at=-40.41,0,-41.69 pic=🌳 scale=3.38
  - | at=52.52,0,4.61 pic=🌺 scale=0.6
  - | at=-22.71,0,26.74 pic=🌲 scale=2.79
  - | at=34.6,0,-67.56 pic=🌻 scale=0.6
  - | at=41.87,0,-25.64 pic=🌼 scale=0.6
  - | at=-36.37,0,-36.63 pic=🌲 scale=3.19
  - | at=37.77,0,36.38 pic=🌲 scale=3.08
  - | at=-4.77,0,30.77 pic=🌳 scale=3.17
  - | at=50.57,0,-50.69 pic=🌴 scale=2.66
  - | at=41.44,0,16.76 pic=🌳 scale=2.94
  - | at=-19.14,0,-1.33 pic=🌲 scale=3.35
  - | at=-10.23,0,-63.51 pic=🌺 scale=0.6
  - | at=53.6,0,-58.49 pic=🌴 scale=2.73
  - | at=19.87,0,-62.57 pic=🌷 scale=0.6
  - | at=40.32,0,6.63 pic=🌳 scale=2.84
  - | at=8.12,0,-61.93 pic=🌷 scale=0.6
  - | at=53.51,0,-44.05 pic=🌻 scale=0.6
  - | at=-41.68,0,-67.88 pic=🌲 scale=2.81
  - | at=-36.41,0,-79.35 pic=🌲 scale=2.91
  - | at=16.76,0,30.21 pic=🌴 scale=2.78
  - | at=-37.39,0,16.19 pic=🌼 scale=0.6
  - | at=11.63,0,3.24 pic=🌼 scale=0.6
  - | at=38.9,0,-51.72 pic=🌲 scale=3.15
  - | at=-39.19,0,-20.12 pic=🌲 scale=3.1
  - | at=-20.87,0,-65.19 pic=🌲 scale=2.66
  - | at=-29.46,0,-48.99 pic=🌷 scale=0.6
  - | at=51.38,0,-35.55 pic=🌲 scale=3.21
  - | at=3.84,0,26.87 pic=🌷 scale=0.6
  - | at=-2.38,0,-61.94 pic=🌳 scale=3.16
  - | at=-34.84,0,-42.49 pic=🌴 scale=3.17
  - | at=-26.99,0,-80.12 pic=🌲 scale=3.25
  - | at=-15.27,0,-77.26 pic=🌳 scale=3.15
  - | at=0.77,0,-44.87 pic=🌺 scale=0.6
  - | at=-10.81,0,30.67 pic=🌺 scale=0.6
  - | at=-0.24,0,9.14 pic=🌷 scale=0.6
  - | at=-39.15,0,-11.27 pic=🌳 scale=3.12
  - | at=-6.47,0,27.85 pic=🌲 scale=3.35
  - | at=50.67,0,-72.33 pic=🌼 scale=0.6
  - | at=-20.55,0,14.57 pic=🌼 scale=0.6
  - | at=25.37,0,-4.22 pic=🌲 scale=3.21
  - | at=48.47,0,-76.93 pic=🌳 scale=3.16
  - | at=-14.6,0,9.32 pic=🌷 scale=0.6
  - | at=-39.42,0,-29.07 pic=🌷 scale=0.6
  - | at=38.31,0,17.5 pic=🌳 scale=2.84
  - | at=-42.09,0,-35.35 pic=🌳 scale=3.02
  - | at=-9.68,0,-45.48 pic=🌺 scale=0.6
  - | at=-16.65,0,-41.44 pic=🌳 scale=3.38
  - | at=2.88,0,15.01 pic=🌼 scale=0.6
  - | at=-13.59,0,-63.21 pic=🌳 scale=3.29
  - | at=29.48,0,-58.42 pic=🌳 scale=2.96
  - | at=22.74,0,-80.18 pic=🌳 scale=3.04
  - | at=25.19,0,-7.4 pic=🌲 scale=3.3
  - | at=8.17,0,-79.7 pic=🌲 scale=3.2
  - | at=41.06,0,-36.51 pic=🌳 scale=3.01
  - | at=11.53,0,0.14 pic=🌼 scale=0.6
  - | at=-35.6,0,-59.54 pic=🌼 scale=0.6
  - | at=-39.94,0,-4.85 pic=🌷 scale=0.6
  - | at=34.98,0,-71.54 pic=🌴 scale=3.24
  - | at=-19.13,0,-36.53 pic=🌲 scale=2.84
  - | at=26.47,0,-59.86 pic=🌴 scale=2.77
  - | at=11.26,0,-71.11 pic=🌳 scale=3.39
  - | at=18.05,0,-69.48 pic=🌲 scale=2.91
  - | at=17.31,0,-2.77 pic=🌻 scale=0.6
  - | at=40.55,0,9.69 pic=🌲 scale=3.04
  - | at=14.86,0,33.31 pic=🌴 scale=2.89
  - | at=44.78,0,16.28 pic=🌳 scale=2.92
  - | at=48.9,0,-15.16 pic=🌲 scale=3.37
  - | at=-34.19,0,-76.35 pic=🌻 scale=0.6
  - | at=14.17,0,28.14 pic=🌴 scale=3.04
  - | at=48.71,0,-8.55 pic=🌲 scale=3.14
  - | at=-46.56,0,-11.06 pic=🌳 scale=2.88
  - | at=13.89,0,16.09 pic=🌺 scale=0.6
  - | at=14.97,0,-63.48 pic=🌳 scale=3.03
  - | at=-7.95,0,-40.51 pic=🌴 scale=2.72
  - | at=-43.47,0,-28.9 pic=🌴 scale=2.93
  - | at=18.53,0,17.28 pic=🌳 scale=2.98
  - | at=13.24,0,7.13 pic=🌲 scale=3.1
  - | at=-25.41,0,-33.54 pic=🌴 scale=2.7
  - | at=50.38,0,7.65 pic=🌴 scale=2.91
  - | at=-2.28,0,-77.24 pic=🌳 scale=3.26
  - | at=48.07,0,-80.35 pic=🌴 scale=2.6
  - | at=-28.96,0,-12.95 pic=🌳 scale=2.83
  - | at=-41.25,0,-45.21 pic=🌼 scale=0.6
  - | at=29.76,0,17.4 pic=🌳 scale=3.19
  - | at=44.16,0,-52.37 pic=🌲 scale=3.08
  - | at=-28.61,0,-52.65 pic=🌻 scale=0.6
  - | at=-38.18,0,30.8 pic=🌺 scale=0.6
  - | at=23.22,0,33.15 pic=🌳 scale=2.84
  - | at=-8.56,0,-34.71 pic=🌷 scale=0.6
  - | at=30.03,0,32.36 pic=🌳 scale=3.02
  - | at=37.75,0,-72.7 pic=🌴 scale=3.38
  - | at=-45.83,0,29.81 pic=🌳 scale=3.01
  - | at=0.75,0,29.91 pic=🌼 scale=0.6
  - | at=9.84,0,16.91 pic=🌺 scale=0.6
  - | at=19.3,0,7.85 pic=🌴 scale=2.97
  - | at=34.45,0,-6.96 pic=🌲 scale=3.07
  - | at=7.78,0,4.59 pic=🌴 scale=3.25
  - | at=25.11,0,-49.43 pic=🌳 scale=3.17
  - | at=-38.16,0,-23.19 pic=🌻 scale=0.6
  - | at=-20.55,0,-62.18 pic=🌲 scale=3.23
  - | at=20.57,0,2.34 pic=🌲 scale=2.78
  - | at=-46.03,0,-50.32 pic=🌲 scale=3.09
  - | at=54.32,0,-8.96 pic=🌴 scale=3.05
  - | at=-31.28,0,-69.42 pic=🌳 scale=3.36
  - | at=51.21,0,-68.55 pic=🌼 scale=0.6
  - | at=-42.29,0,-19.93 pic=🌳 scale=2.85
  - | at=30.12,0,-65.13 pic=🌼 scale=0.6
  - | at=-42.57,0,-8.11 pic=🌳 scale=3.34
  - | at=-43.68,0,36.23 pic=🌴 scale=3.3
  - | at=-8.86,0,-79.05 pic=🌳 scale=2.71
  - | at=47.2,0,-32.58 pic=🌺 scale=0.6
  - | at=-45.99,0,5.53 pic=🌳 scale=2.83
  - | at=-8.22,0,-74.03 pic=🌴 scale=2.9
  - | at=-25.73,0,-14.42 pic=🌺 scale=0.6
  - | at=1.93,0,35.05 pic=🌴 scale=2.94
  - | at=21.53,0,36.35 pic=🌺 scale=0.6
  - | at=-17.61,0,-63.73 pic=🌳 scale=2.87
  - | at=-6.54,0,33.33 pic=🌴 scale=3.03
  - | at=-32.77,0,-29.68 pic=🌳 scale=3.2
  - | at=-20.05,0,36.36 pic=🌲 scale=2.8
  - | at=53.93,0,12.94 pic=🌺 scale=0.6
  - | at=42.98,0,29.34 pic=🌻 scale=0.6
  - | at=-31.5,0,-22.62 pic=🌷 scale=0.6
  - | at=-26.6,0,-41.07 pic=🌷 scale=0.6
  - | at=-19.32,0,31.81 pic=🌲 scale=3.14
  - | at=30.75,0,-50.09 pic=🌷 scale=0.6
  - | at=37.18,0,-48.9 pic=🌲 scale=2.95
  - | at=-46.9,0,-36.18 pic=🌳 scale=2.77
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
  - | at=-6.4,0,-48.55 floor=24,3.9,#f3ead8,#eadfc8
  - | at=-6.4,0,-46.6 wall=24,0.5,#f3e2c7
  - | at=-6.4,0,-50.5 wall=24,0.5,#f3e2c7
  - | at=-18.4,0,-49.95 turn=90 wall=1.1,0.5,#f3e2c7
  - | at=-18.4,0,-47.1 turn=90 wall=1,0.5,#f3e2c7
s07_fj01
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
s07_fj02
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
s07_fj03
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
s07_fj04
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
s07_fj06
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
s07_fj07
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
s07_fj08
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
s07_fj09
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
s07_fj10
  - | at=-1.2,0,-55.45 floor=13.6,9.9,#d6cbef,#c8bae8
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
s07_fj11
  - | at=-22.9,0,-50.25 floor=9,14.5,#f0cfe8,#e6bfdd
  - | at=-22.9,0,-43 wall=9,0.5,#f3e2c7
  - | at=-22.9,0,-57.5 wall=9,1.4,#fbf0dc
  - | at=-18.4,0,-54 turn=90 wall=7,1.4,#fbf0dc
  - | at=-18.4,0,-44.8 turn=90 wall=3.6,1.4,#fbf0dc
  - | at=-27.4,0,-50.25 turn=90 wall=14.5,0.5,#f3e2c7
  - | at=-25.84,0,-46.16 wall=2.4,0.5,#f3e2c7
  - | at=-25.84,0,-48.89 wall=2.4,0.5,#f3e2c7
  - | at=-25.84,0,-51.61 wall=2.4,0.5,#f3e2c7
  - | at=-25.84,0,-54.34 wall=2.4,0.5,#f3e2c7
  click_1014 | at=-22.9,0,-50.25 box=9,0.4,14.5 click=1014
    centerPoint | at=0,0.5,0
  - | at=-21.1,3.3,-53.15 sign
    - | text says=Build_11
  wall01
    - | at=-18.4,0,-48.5 turn=90 wall=1.8,0.9,#e0a060
    - | at=-18.4,0,-48.5 pic=🚧 scale=0.9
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
  speed_1014 | at=-22.9,1,-50.25 fx=⚡ loop effect=1014
  fx_ktv_0 | at=-25.25,1,-44.8 fx=🎵 loop
  fx_ktv_1 | at=-25.25,1,-47.52 fx=🎵 loop
  fx_ktv_2 | at=-25.25,1,-50.25 fx=🎵 loop
  fx_ktv_3 | at=-25.25,1,-52.98 fx=🎵 loop
  fx_ktv_4 | at=-25.25,1,-55.7 fx=🎵 loop
  fx_unlock10 | at=-22.9,1,-50.25 fx=🔒 loop

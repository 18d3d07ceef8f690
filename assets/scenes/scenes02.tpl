# Written by tools/layout.py.
Camera
garden
  - | at=-30.2,-0.09,18.3 water=252.4,270.2,#5cc3ee,#7fd3f4
  - | at=-29.4,-0.08,17.5 floor=114,131.8,#c9eefb
  - | at=-29.95,-0.07,18.05 floor=112.9,130.7,#ffffff
  - | at=-30.2,-0.07,18.3 floor=112.4,130.2,#f8e4b6,#f3dba6
  - | at=-32.95,-0.06,21.05 floor=106.9,124.7,#b9e193,#b0db88
  - | at=-32.95,-0.05,20.7 floor=107.6,5.3,#f6ecd4
  - | at=-23.3,-0.05,20.85 floor=5.3,125,#f6ecd4
  - | at=-32.95,-0.04,20.7 floor=106.9,4.6,#8b90a6
  - | at=-23.3,-0.04,20.85 floor=4.6,124.3,#8b90a6
  - | at=-18.8,-0.03,20.7 floor=1.4,0.16,#ffffff
  - | at=-23.3,-0.03,16.2 floor=0.16,1.4,#ffffff
  - | at=-15.8,-0.03,20.7 floor=1.4,0.16,#ffffff
  - | at=-23.3,-0.03,13.2 floor=0.16,1.4,#ffffff
  - | at=-12.8,-0.03,20.7 floor=1.4,0.16,#ffffff
  - | at=-23.3,-0.03,10.2 floor=0.16,1.4,#ffffff
  - | at=-9.8,-0.03,20.7 floor=1.4,0.16,#ffffff
  - | at=-23.3,-0.03,7.2 floor=0.16,1.4,#ffffff
  - | at=-6.8,-0.03,20.7 floor=1.4,0.16,#ffffff
  - | at=-23.3,-0.03,4.2 floor=0.16,1.4,#ffffff
  - | at=-3.8,-0.03,20.7 floor=1.4,0.16,#ffffff
  - | at=-23.3,-0.03,1.2 floor=0.16,1.4,#ffffff
  - | at=-0.8,-0.03,20.7 floor=1.4,0.16,#ffffff
  - | at=-23.3,-0.03,-1.8 floor=0.16,1.4,#ffffff
  - | at=2.2,-0.03,20.7 floor=1.4,0.16,#ffffff
  - | at=-23.3,-0.03,-4.8 floor=0.16,1.4,#ffffff
  - | at=5.2,-0.03,20.7 floor=1.4,0.16,#ffffff
  - | at=-23.3,-0.03,-7.8 floor=0.16,1.4,#ffffff
  - | at=8.2,-0.03,20.7 floor=1.4,0.16,#ffffff
  - | at=-23.3,-0.03,-10.8 floor=0.16,1.4,#ffffff
  - | at=11.2,-0.03,20.7 floor=1.4,0.16,#ffffff
  - | at=-23.3,-0.03,-13.8 floor=0.16,1.4,#ffffff
  - | at=14.2,-0.03,20.7 floor=1.4,0.16,#ffffff
  - | at=-23.3,-0.03,-16.8 floor=0.16,1.4,#ffffff
  - | at=17.2,-0.03,20.7 floor=1.4,0.16,#ffffff
  - | at=-23.3,-0.03,-19.8 floor=0.16,1.4,#ffffff
  - | at=-23.3,-0.03,-22.8 floor=0.16,1.4,#ffffff
  - | at=-23.3,-0.03,-25.8 floor=0.16,1.4,#ffffff
  - | at=-23.3,-0.03,-28.8 floor=0.16,1.4,#ffffff
  - | at=-23.3,-0.03,-31.8 floor=0.16,1.4,#ffffff
  - | at=-23.3,-0.03,-34.8 floor=0.16,1.4,#ffffff
  - | at=-23.3,-0.03,-37.8 floor=0.16,1.4,#ffffff
  - | at=-0.1,-0.03,16.55 floor=41.2,3.1,#efe2c0,#e6d6ae
  - | at=-24.4,0,9.4 pic=🚕 scale=1.5
  - | at=-22.2,0,-1.6 pic=🚌 scale=2.6
  - | at=-24.3,0,-9.6 pic=🛵 scale=1.4
  - | at=-22.2,0,-17.6 pic=🚙 scale=1.5
  - | at=-24.4,0,-25.6 pic=🚐 scale=1.9
  - | at=-22.3,0,-36.6 pic=🚕 scale=1.5
  - | at=-16.1,0,20 pic=🚌 scale=2.6
  - | at=-14.72,0,18.1 pic=🚏 scale=1.7
  - | at=13.18,0,20 pic=🚌 scale=2.6
  - | at=15.18,0,18.1 pic=🚏 scale=1.7
  - | at=-6.3,-0.03,14.4 floor=4.8,1.8,#efe2c0,#e6d6ae
  - | at=-6.3,-0.02,14.95 floor=3.4,2.9,#e9b65c
  - | at=-6.3,-0.01,14.88 floor=3.1,2.75,#cf5148
  - | at=-8.45,0,13.9 pic=🏮 scale=1.4
  - | at=-4.15,0,13.9 pic=🏮 scale=1.4
  - | at=-16.2,0,7.82 pic=🌿 scale=0.95
  - | at=-16.2,0,9.06 pic=🌷 scale=0.85
  - | at=-16.2,0,10.3 pic=🌿 scale=0.95
  - | at=-16.2,0,11.54 pic=🌻 scale=0.85
  - | at=-16.2,0,12.78 pic=🌿 scale=0.95
  - | at=-14.87,0,14.2 pic=🌿 scale=0.95
  - | at=-13.81,0,14.2 pic=🌷 scale=0.85
  - | at=-12.75,0,14.2 pic=🌿 scale=0.95
  - | at=-11.69,0,14.2 pic=🌻 scale=0.85
  - | at=-10.64,0,14.2 pic=🌿 scale=0.95
  - | at=-9.58,0,14.2 pic=🌺 scale=0.85
  - | at=-3.22,0,14.2 pic=🌻 scale=0.85
  - | at=-2.16,0,14.2 pic=🌿 scale=0.95
  - | at=-1.11,0,14.2 pic=🌺 scale=0.85
  - | at=-0.05,0,14.2 pic=🌿 scale=0.95
  - | at=1.01,0,14.2 pic=🌼 scale=0.85
  - | at=2.07,0,14.2 pic=🌿 scale=0.95
  - | at=-16.2,0,2.16 pic=🌿 scale=0.95
  - | at=-16.2,0,3.28 pic=🌷 scale=0.85
  - | at=-16.2,0,4.4 pic=🌿 scale=0.95
  - | at=-16.2,0,5.52 pic=🌻 scale=0.85
  - | at=-16.2,0,6.64 pic=🌿 scale=0.95
  - | at=-17.2,0,-11.86 pic=🌿 scale=0.95
  - | at=-17.2,0,-10.78 pic=🌷 scale=0.85
  - | at=-17.2,0,-9.71 pic=🌿 scale=0.95
  - | at=-17.2,0,-8.63 pic=🌻 scale=0.85
  - | at=-17.2,0,-7.55 pic=🌿 scale=0.95
  - | at=-17.2,0,-6.48 pic=🌺 scale=0.85
  - | at=-17.2,0,-5.4 pic=🌿 scale=0.95
  - | at=-17.2,0,-4.32 pic=🌼 scale=0.85
  - | at=-17.2,0,-3.25 pic=🌿 scale=0.95
  - | at=-17.2,0,-2.17 pic=🌷 scale=0.85
  - | at=-17.2,0,-1.09 pic=🌿 scale=0.95
  - | at=-17.2,0,-0.02 pic=🌻 scale=0.85
  - | at=-17.2,0,1.06 pic=🌿 scale=0.95
  - | at=3.13,0,2.4 pic=🌿 scale=0.95
  - | at=4.2,0,2.4 pic=🌷 scale=0.85
  - | at=5.27,0,2.4 pic=🌿 scale=0.95
  - | at=6.36,0,2.4 pic=🌿 scale=0.95
  - | at=7.49,0,2.4 pic=🌷 scale=0.85
  - | at=8.61,0,2.4 pic=🌿 scale=0.95
  - | at=9.74,0,2.4 pic=🌻 scale=0.85
  - | at=10.86,0,2.4 pic=🌿 scale=0.95
  - | at=11.99,0,2.4 pic=🌺 scale=0.85
  - | at=13.11,0,2.4 pic=🌿 scale=0.95
  - | at=14.24,0,2.4 pic=🌼 scale=0.85
  - | at=-11.2,0,-23.04 pic=🌿 scale=0.95
  - | at=-11.2,0,-21.92 pic=🌷 scale=0.85
  - | at=-11.2,0,-20.8 pic=🌿 scale=0.95
  - | at=-11.2,0,-19.68 pic=🌻 scale=0.85
  - | at=-11.2,0,-18.56 pic=🌿 scale=0.95
  - | at=-11.2,0,-17.44 pic=🌺 scale=0.85
  - | at=-11.2,0,-16.32 pic=🌿 scale=0.95
  - | at=-11.2,0,-15.2 pic=🌼 scale=0.85
  - | at=-11.2,0,-14.08 pic=🌿 scale=0.95
  - | at=-11.2,0,-12.96 pic=🌷 scale=0.85
  - | at=-11.2,0,-35.25 pic=🌿 scale=0.95
  - | at=-11.2,0,-34.14 pic=🌷 scale=0.85
  - | at=-11.2,0,-33.03 pic=🌿 scale=0.95
  - | at=-11.2,0,-31.92 pic=🌻 scale=0.85
  - | at=-11.2,0,-30.81 pic=🌿 scale=0.95
  - | at=-11.2,0,-29.7 pic=🌺 scale=0.85
  - | at=-11.2,0,-28.59 pic=🌿 scale=0.95
  - | at=-11.2,0,-27.48 pic=🌼 scale=0.85
  - | at=-11.2,0,-26.37 pic=🌿 scale=0.95
  - | at=-11.2,0,-25.26 pic=🌷 scale=0.85
  - | at=-11.2,0,-24.15 pic=🌿 scale=0.95
  - | at=24,0,-43.6 pic=🌴 scale=4
  - | at=19.8,0,-44.8 pic=🏖 scale=2.6
  - | at=24,0,-40.6 pic=🏖 scale=2.6
  - | at=15.6,0,-43.6 pic=🌴 scale=3.6
  - | at=22.8,0,-36.4 pic=🌴 scale=3.6
  - | at=11.4,0,-44.8 pic=⛱ scale=1.9
  - | at=24,0,-32.2 pic=⛱ scale=1.9
  - | at=7.2,0,-43.6 pic=🌴 scale=4
  - | at=22.8,0,-28 pic=🌴 scale=4
  - | at=3,0,-44.8 pic=🏖 scale=2.6
  - | at=24,0,-23.8 pic=🏖 scale=2.6
  - | at=-1.2,0,-43.6 pic=🌴 scale=3.6
  - | at=22.8,0,-19.6 pic=🌴 scale=3.6
  - | at=-5.4,0,-44.8 pic=⛱ scale=1.9
  - | at=24,0,-15.4 pic=⛱ scale=1.9
  - | at=-9.6,0,-43.6 pic=🌴 scale=4
  - | at=22.8,0,-11.2 pic=🌴 scale=4
  - | at=-13.8,0,-44.8 pic=🏖 scale=2.6
  - | at=24,0,-7 pic=🏖 scale=2.6
  - | at=-18,0,-43.6 pic=🌴 scale=3.6
  - | at=22.8,0,-2.8 pic=🌴 scale=3.6
  - | at=-22.2,0,-44.8 pic=⛱ scale=1.9
  - | at=24,0,1.4 pic=⛱ scale=1.9
  - | at=-26.4,0,-43.6 pic=🌴 scale=4
  - | at=22.8,0,5.6 pic=🌴 scale=4
  - | at=-30.6,0,-44.8 pic=🏖 scale=2.6
  - | at=24,0,9.8 pic=🏖 scale=2.6
  - | at=-34.8,0,-43.6 pic=🌴 scale=3.6
  - | at=22.8,0,14 pic=🌴 scale=3.6
  - | at=-39,0,-44.8 pic=⛱ scale=1.9
  - | at=-43.2,0,-43.6 pic=🌴 scale=4
  - | at=22.8,0,22.4 pic=🌴 scale=4
  - | at=-47.4,0,-44.8 pic=🏖 scale=2.6
  - | at=24,0,26.6 pic=🏖 scale=2.6
  - | at=-51.6,0,-43.6 pic=🌴 scale=3.6
  - | at=22.8,0,30.8 pic=🌴 scale=3.6
  - | at=-55.8,0,-44.8 pic=⛱ scale=1.9
  - | at=24,0,35 pic=⛱ scale=1.9
  - | at=-60,0,-43.6 pic=🌴 scale=4
  - | at=22.8,0,39.2 pic=🌴 scale=4
  - | at=-64.2,0,-44.8 pic=🏖 scale=2.6
  - | at=24,0,43.4 pic=🏖 scale=2.6
  - | at=-68.4,0,-43.6 pic=🌴 scale=3.6
  - | at=22.8,0,47.6 pic=🌴 scale=3.6
  - | at=-72.6,0,-44.8 pic=⛱ scale=1.9
  - | at=24,0,51.8 pic=⛱ scale=1.9
  - | at=-76.8,0,-43.6 pic=🌴 scale=4
  - | at=22.8,0,56 pic=🌴 scale=4
  - | at=-81,0,-44.8 pic=🏖 scale=2.6
  - | at=24,0,60.2 pic=🏖 scale=2.6
  - | at=-85.2,0,-43.6 pic=🌴 scale=3.6
  - | at=22.8,0,64.4 pic=🌴 scale=3.6
  - | at=24,0,68.6 pic=⛱ scale=1.9
  - | at=22.8,0,72.8 pic=🌴 scale=4
  - | at=24,0,77 pic=🏖 scale=2.6
  - | at=22.8,0,81.2 pic=🌴 scale=3.6
  - | at=12,-0.09,-52.8 pic=⛵ scale=3.6
  - | at=31,-0.09,-29.8 pic=⛵ scale=3
  - | at=-8,-0.09,-54.8 pic=🚤 scale=2
  - | at=33,-0.09,-6.8 pic=🛥 scale=3
  - | at=-26,-0.09,-55.8 pic=⛵ scale=3.4
  - | at=-19.16,0,1.17 pic=🌺 scale=0.82
  - | at=8.53,0,-32.44 pic=🌳 scale=3.88
  - | at=16.34,0,-8.39 pic=🌳 scale=3.5
  - | at=5.27,0,3.86 pic=🌺 scale=0.81
  - | at=-6.05,0,35.88 pic=🌳 scale=3.07
  - | at=-1.9,0,33.56 pic=🌴 scale=3.66
  - | at=-30.61,0,-19.98 pic=🌴 scale=3.54
  - | at=8,0,3.3 pic=🌻 scale=0.8
  - | at=-30.87,0,-36.66 pic=🌴 scale=3.71
  - | at=8.27,0,28.37 pic=🌳 scale=3.21
  - | at=12.75,0,7.41 pic=🌳 scale=3.48
  - | at=-10.94,0,27.78 pic=🌴 scale=3.49
  - | at=-1.27,0,27.04 pic=🌳 scale=3.23
  - | at=-30.72,0,38.68 pic=🌳 scale=3.3
  - | at=-14.52,0,-34.48 pic=🌳 scale=3.04
  - | at=-31.17,0,-7.95 pic=🌴 scale=3.81
  - | at=-18.99,0,-19.09 pic=🌳 scale=3.5
  - | at=-10,0,41.35 pic=🌳 scale=2.89
  - | at=10.79,0,41.47 pic=🌴 scale=3.4
  - | at=17.83,0,32.98 pic=🌲 scale=3.11
  - | at=-31.96,0,33.25 pic=🌳 scale=3.67
  - | at=-6.24,0,-38.86 pic=🌴 scale=3.89
  - | at=-14.8,0,-22.47 pic=🌺 scale=0.87
  - | at=-14.55,0,33.56 pic=🌴 scale=3.79
  - | at=-18.49,0,-12.49 pic=🌻 scale=0.77
  - | at=-13.46,0,-15.56 pic=🌺 scale=0.86
  - | at=1.44,0,-36.98 pic=🌻 scale=0.84
  - | at=-29.07,0,-13.74 pic=🌴 scale=3.32
  - | at=17.77,0,-36.86 pic=🌳 scale=3.08
  - | at=11.57,0,34.49 pic=🌲 scale=3.23
  - | at=-28.5,0,12.88 pic=🌲 scale=3.57
  - | at=-6.38,0,26.24 pic=🌳 scale=3.61
  - | at=-19.29,0,-34.91 pic=🌴 scale=3.82
  - | at=18.63,0,-17.12 pic=🌴 scale=3.36
  - | at=-27.77,0,0.38 pic=🌳 scale=3.22
  - | at=3.25,0,39.76 pic=🌴 scale=3.48
  - | at=18.07,0,-21.93 pic=🌳 scale=3.79
  - | at=-16.9,0,-15.23 pic=🌲 scale=3.17
  - | at=18.53,0,27.32 pic=🌳 scale=3.43
  - | at=14.98,0,40.01 pic=🌳 scale=3.5
  - | at=17.41,0,3.92 pic=🌳 scale=3.26
  - | at=-18.22,0,8.73 pic=🌿 scale=0.79
  - | at=-4.1,0,40.47 pic=🌳 scale=2.93
  - | at=18.83,0,-1.67 pic=🌴 scale=3.91
  - | at=-14.26,0,-18.15 pic=🌿 scale=0.81
  - | at=-31.38,0,2.15 pic=🌳 scale=3.32
  - | at=11.39,0,-37.74 pic=🌴 scale=3.47
  - | at=-12.79,0,-26.19 pic=🌼 scale=0.85
  - | at=-17.49,0,-23.9 pic=🌳 scale=3.44
  - | at=6.97,0,-27.55 pic=🌷 scale=0.78
  - | at=-19.34,0,41.42 pic=🌳 scale=2.92
  - | at=-29.66,0,-32.67 pic=🌴 scale=3.6
  - | at=7.22,0,34.93 pic=🌴 scale=3.26
  - | at=-27.52,0,30.12 pic=🌳 scale=3.09
  - | at=-14.82,0,25.29 pic=🌴 scale=3.32
  - | at=-13.63,0,38.57 pic=🌲 scale=3.33
  - | at=-11.26,0,-39.61 pic=🌴 scale=3.61
  - | at=-14.14,0,42.39 pic=🌳 scale=3.38
  - | at=0.64,0,42.94 pic=🌳 scale=3.51
  - | at=12.57,0,-29.94 pic=🌴 scale=3.45
  - | at=8.53,0,11.89 pic=🌴 scale=3.31
  - | at=16.06,0,13.13 pic=🌳 scale=2.94
  - | at=-15.33,0,-39.63 pic=🌲 scale=3.71
  - | at=-27.67,0,7.97 pic=🌴 scale=3.65
  - | at=-16.69,0,-29.16 pic=🌳 scale=3.37
  - | at=-30.82,0,-4.15 pic=🌴 scale=3.44
  - | at=-27.25,0,24.91 pic=🌳 scale=3.82
  - | at=18.2,0,-12.76 pic=🌳 scale=3.38
  - | at=-12.21,0,-23.5 pic=🌻 scale=0.87
  - | at=4.21,0,-38.47 pic=🌳 scale=3.68
  - | at=-28.51,0,-26.04 pic=🌲 scale=3.34
  - | at=-19.25,0,5.9 pic=🌼 scale=0.84
  - | at=17.19,0,8.35 pic=🌴 scale=3.5
  - | at=13.17,0,28.67 pic=🌳 scale=3.39
  - | at=5.58,0,31.06 pic=🌳 scale=3.28
  - | at=18.58,0,-27.74 pic=🌴 scale=3.94
  - | at=-9.47,0,32.66 pic=🌳 scale=2.98
  - | at=18.86,0,42.86 pic=🌳 scale=3.47
  - | at=-27.35,0,-7.86 pic=🌴 scale=3.53
  - | at=-27.43,0,-39.97 pic=🌲 scale=3.12
  - | at=-1.54,0,-38.56 pic=🌳 scale=3.02
  - | at=3.57,0,9.29 pic=🌿 scale=0.73
  - | at=3.37,0,26.42 pic=🌲 scale=3.09
  - | at=-31.51,0,42.83 pic=🌴 scale=3.94
  - | at=2.52,0,35.12 pic=🌳 scale=3.45
  - | at=10.71,0,-25.83 pic=🌳 scale=3.4
  - | at=15.02,0,-33.21 pic=🌲 scale=3.19
  - | at=-5.56,0,30.53 pic=🌳 scale=3.02
  - | at=-31.63,0,26.73 pic=🌳 scale=3.75
  - | at=-18.53,0,-5.73 pic=🌻 scale=0.87
  - | at=-18.66,0,31.03 pic=🌳 scale=3.43
  - | at=-12.25,0,-29.85 pic=🌷 scale=0.85
  - | at=-18.14,0,-9.06 pic=🌻 scale=0.87
  - | at=-32.15,0,-16.41 pic=🌳 scale=2.91
  - | at=7.35,0,-36.22 pic=🌲 scale=3.65
  - | at=-12.2,0,-20.42 pic=🌿 scale=0.82
  - | at=18.54,0,37.24 pic=🌴 scale=3.69
  - | at=-27.4,0,36.64 pic=🌳 scale=3.49
  - | at=-19.05,0,12.16 pic=🌷 scale=0.87
  - | at=14.32,0,-24.59 pic=🌷 scale=0.85
  - | at=11.95,0,3.51 pic=🌿 scale=0.77
  - | at=-18.46,0,-0.96 pic=🌺 scale=0.82
  - | at=3.79,0,13.71 pic=🌿 scale=0.76
  - | at=-18.76,0,35.8 pic=🌳 scale=2.92
  - | at=-32.1,0,-28.45 pic=🌳 scale=3.32
  - | at=-17.17,0,3.71 pic=🌻 scale=0.73
  - | at=19.13,0,-31.54 pic=🌳 scale=3.58
  - | at=10.28,0,24.75 pic=🌳 scale=3.4
  - | at=6.23,0,6.19 pic=🌿 scale=0.85
  - | at=-27.55,0,41.31 pic=🌴 scale=3.79
  - | at=-32.36,0,6.8 pic=🌴 scale=3.55
  - | at=-0.36,0,38 pic=🌲 scale=3.56
  - | at=10.24,0,4.91 pic=🌻 scale=0.77
  - | at=-19.62,0,3.41 pic=🌷 scale=0.79
  - | at=6.47,0,42.47 pic=🌴 scale=3.59
  - | at=-14.56,0,29.33 pic=🌲 scale=3.29
  - | at=-18.68,0,25.51 pic=🌳 scale=3.83
  - | at=12.54,0,11.55 pic=🌲 scale=3.48
  - | at=0.75,0,30.73 pic=🌴 scale=3.3
  - | at=6.88,0,-24.6 pic=🌺 scale=0.88
  - | at=19.42,0,-6.14 pic=🌴 scale=3.86
  - | at=8.23,0,-39.95 pic=🌴 scale=3.58
  - | at=9,0,8 pic=⛲ scale=3.4
  s02_fz01_wall01 | at=5.2,0,-3.4 pic=🪧 scale=1
plots
  - | at=4.2,-0.01,-5.4 floor=3.2,14,#e9edd2,#e2e8c9
  - | at=4.2,-0.01,-24.1 floor=3.2,23.4,#e9edd2,#e2e8c9
  plot_1003
    - | at=-9.8,-0.01,-10.3 floor=13.2,4.2,#d9f0fc,#cae8fa
    - | at=-9.8,-0.01,-12.29 floor=13.2,0.22,#ffffff
    - | at=-9.8,-0.01,-8.31 floor=13.2,0.22,#ffffff
    - | at=-16.29,-0.01,-10.3 floor=0.22,3.76,#ffffff
    - | at=-3.31,-0.01,-10.3 floor=0.22,3.76,#ffffff
    - | at=-6.2,0,-10.9
      - | at=0,0,-1.08 wall=1.2,1.7,#ffffff,0.1 box=1.3,1.7,0.1 boxat=0,0.85,0 click=1003
      - | at=0,1.05,-0.95 pic=🚿 scale=1.35 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1003
    - | at=-8.4,0,-10.9
      - | at=0,0,-1.08 wall=1.2,1.7,#ffffff,0.1 box=1.3,1.7,0.1 boxat=0,0.85,0 click=1003
      - | at=0,1.05,-0.95 pic=🚿 scale=1.35 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1003
    - | at=-10.6,0,-10.9
      - | at=0,0,-1.08 wall=1.2,1.7,#ffffff,0.1 box=1.3,1.7,0.1 boxat=0,0.85,0 click=1003
      - | at=0,1.05,-0.95 pic=🚿 scale=1.35 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1003
    - | at=-12.8,0,-10.9
      - | at=0,0,-1.08 wall=1.2,1.7,#ffffff,0.1 box=1.3,1.7,0.1 boxat=0,0.85,0 click=1003
      - | at=0,1.05,-0.95 pic=🚿 scale=1.35 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1003
    - | at=-15,0,-10.9
      - | at=0,0,-1.08 wall=1.2,1.7,#ffffff,0.1 box=1.3,1.7,0.1 boxat=0,0.85,0 click=1003
      - | at=0,1.05,-0.95 pic=🚿 scale=1.35 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1003
    - | at=-9.8,0,-10.3 pic=🚿 scale=3.2 paint=#ffffff50
    - | at=-9.8,0,-10.3 locked price=1003 click=1003
      - | img 20x20 = 🔒
      price | text
    - | at=-9.8,0,-10.3 box=13.2,0.4,4.2 boxat=0,0,0 click=1003
  plot_1004
    - | at=10.3,-0.01,-1.9 floor=9,7,#e8e0f9,#ded3f5
    - | at=10.3,-0.01,-5.29 floor=9,0.22,#ffffff
    - | at=10.3,-0.01,1.49 floor=9,0.22,#ffffff
    - | at=5.91,-0.01,-1.9 floor=0.22,6.56,#ffffff
    - | at=14.69,-0.01,-1.9 floor=0.22,6.56,#ffffff
    - | at=8,0,-3.9
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
    - | at=10.6,0,-3.9
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
    - | at=13.2,0,-3.9
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
    - | at=9.3,0,0
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
    - | at=11.9,0,0
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
    - | at=10.3,0,-1.9 pic=🧽 scale=3.2 paint=#ffffff50
    - | at=9.4,0,-2.6 locked price=1004 click=1004
      - | img 20x20 = 🔒
      price | text
    - | at=10.3,0,-1.9 box=9,0.4,7 boxat=0,0,0 click=1004
  plot_1006
    - | at=10.3,-0.01,-8.9 floor=9,7,#f7d9b8,#f3cea9
    - | at=10.3,-0.01,-12.29 floor=9,0.22,#ffffff
    - | at=10.3,-0.01,-5.51 floor=9,0.22,#ffffff
    - | at=5.91,-0.01,-8.9 floor=0.22,6.56,#ffffff
    - | at=14.69,-0.01,-8.9 floor=0.22,6.56,#ffffff
    - | at=8,0,-11
      - | at=0.15,0,-0.15 pic=🪵 scale=1.25 paint=#ffffffb4
      - | at=0.65,0,-0.5 pic=🪣 scale=0.6 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1006
    - | at=10.6,0,-11
      - | at=0.15,0,-0.15 pic=🪵 scale=1.25 paint=#ffffffb4
      - | at=0.65,0,-0.5 pic=🪣 scale=0.6 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1006
    - | at=13.2,0,-11
      - | at=0.15,0,-0.15 pic=🪵 scale=1.25 paint=#ffffffb4
      - | at=0.65,0,-0.5 pic=🪣 scale=0.6 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1006
    - | at=9.3,0,-6.8
      - | at=0.15,0,-0.15 pic=🪵 scale=1.25 paint=#ffffffb4
      - | at=-0.65,0,0.5 pic=🪣 scale=0.6 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1006
    - | at=11.9,0,-6.8
      - | at=0.15,0,-0.15 pic=🪵 scale=1.25 paint=#ffffffb4
      - | at=-0.65,0,0.5 pic=🪣 scale=0.6 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1006
    - | at=10.3,0,-8.9 pic=🔥 scale=3.2 paint=#ffffff50
    - | at=10.3,0,-8.9 locked price=1006 click=1006
      - | img 20x20 = 🔒
      price | text
    - | at=10.3,0,-8.9 box=9,0.4,7 boxat=0,0,0 click=1006
  plot_1007
    - | at=-3.9,-0.01,-18 floor=13,11.2,#eaf5d7,#deefc5
    - | at=-3.9,-0.01,-23.49 floor=13,0.22,#ffffff
    - | at=-3.9,-0.01,-12.51 floor=13,0.22,#ffffff
    - | at=-10.29,-0.01,-18 floor=0.22,10.76,#ffffff
    - | at=2.49,-0.01,-18 floor=0.22,10.76,#ffffff
    - | at=0.2,0,-21.4
      - | at=0.15,0,-0.15 pic=🪑 scale=1.3 paint=#ffffffb4
      - | at=0,0,-0.62 wall=1.03,0.7,#f1dbc6,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
      - | at=0,0.7,-0.62 pic=🍜 scale=0.85 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1007
    - | at=-3.6,0,-21.4
      - | at=0.15,0,-0.15 pic=🪑 scale=1.3 paint=#ffffffb4
      - | at=0,0,-0.62 wall=1.03,0.7,#f1dbc6,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
      - | at=0,0.7,-0.62 pic=🍣 scale=0.85 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1007
    - | at=-7.4,0,-21.4
      - | at=0.15,0,-0.15 pic=🪑 scale=1.3 paint=#ffffffb4
      - | at=0,0,-0.62 wall=1.03,0.7,#f1dbc6,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
      - | at=0,0.7,-0.62 pic=🍱 scale=0.85 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1007
    - | at=-1.7,0,-14.8
      - | at=0.15,0,-0.15 pic=🪑 scale=1.3 paint=#ffffffb4
      - | at=0,0,0.62 wall=1.03,0.7,#f1dbc6,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
      - | at=0,0.7,0.62 pic=🥟 scale=0.85 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1007
    - | at=-5.5,0,-14.8
      - | at=0.15,0,-0.15 pic=🪑 scale=1.3 paint=#ffffffb4
      - | at=0,0,0.62 wall=1.03,0.7,#f1dbc6,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
      - | at=0,0.7,0.62 pic=🍛 scale=0.85 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1007
    - | at=-3.9,0,-18 pic=🍜 scale=3.2 paint=#ffffff50
    - | at=0,0,-16.88 locked price=1007 click=1007
      - | img 20x20 = 🔒
      price | text
    - | at=-3.9,0,-18 box=13,0.4,11.2 boxat=0,0,0 click=1007
  plot_1008
    - | at=10.4,-0.01,-18 floor=9.2,11.2,#fce0eb,#f9d2e1
    - | at=10.4,-0.01,-23.49 floor=9.2,0.22,#ffffff
    - | at=10.4,-0.01,-12.51 floor=9.2,0.22,#ffffff
    - | at=5.91,-0.01,-18 floor=0.22,10.76,#ffffff
    - | at=14.89,-0.01,-18 floor=0.22,10.76,#ffffff
    - | at=8,0,-21.2
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
      - | at=0,0,-0.95 pic=💐 scale=1 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1008
    - | at=10.6,0,-21.2
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
      - | at=0,0,-0.95 pic=💐 scale=1 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1008
    - | at=13.1,0,-21.2
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
      - | at=0,0,-0.95 pic=💐 scale=1 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1008
    - | at=9.3,0,-14.8
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
      - | at=0,0,0.95 pic=💐 scale=1 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1008
    - | at=11.9,0,-14.8
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
      - | at=0,0,0.95 pic=💐 scale=1 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1008
    - | at=10.4,0,-18 pic=💆 scale=3.2 paint=#ffffff50
    - | at=10.4,0,-18 locked price=1008 click=1008
      - | img 20x20 = 🔒
      price | text
    - | at=10.4,0,-18 box=9.2,0.4,11.2 boxat=0,0,0 click=1008
  plot_1009
    - | at=-3.9,-0.01,-29.7 floor=13,12.2,#d3ddfa,#c5d1f7
    - | at=-3.9,-0.01,-35.69 floor=13,0.22,#ffffff
    - | at=-3.9,-0.01,-23.71 floor=13,0.22,#ffffff
    - | at=-10.29,-0.01,-29.7 floor=0.22,11.76,#ffffff
    - | at=2.49,-0.01,-29.7 floor=0.22,11.76,#ffffff
    - | at=0.2,0,-34.01
      - | at=0,0,-0.75 pic=🕹️ scale=1.7 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1009
    - | at=-2.2,0,-32
      - | at=0,0,-0.75 pic=🎰 scale=1.7 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1009
    - | at=-3.4,0,-29.6
      - | at=-0.75,0,0 pic=🕹️ scale=1.7 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1009
    - | at=0.2,0,-27.2
      - | at=0,0,0.75 pic=🎰 scale=1.7 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1009
    - | at=-2.2,0,-27.2
      - | at=0,0,0.75 pic=🕹️ scale=1.7 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1009
    - | at=-3.9,0,-29.7 pic=🕹️ scale=3.2 paint=#ffffff50
    - | at=0,0,-26.04 locked price=1009 click=1009
      - | img 20x20 = 🔒
      price | text
    - | at=-3.9,0,-29.7 box=13,0.4,12.2 boxat=0,0,0 click=1009
centre
  - | at=-6.4,0,10.3 floor=18,6.2,#fbe6bd,#f6dba8
  - | at=-10.4,0,4.4 floor=10,5.6,#fbd3de,#f7c2d1
  - | at=-1.4,0,4.4 floor=8,5.6,#fbd3de,#f7c2d1
  - | at=-6.9,0,-5.4 floor=19,14,#f6fafe,#e4eef8
  - | at=-12.9,0,13.4 wall=5,0.35,#f6e6cc,0.24
  - | at=-9.25,0,13.4 wall=2.3,0.35,#f6e6cc,0.24
  - | at=-3.85,0,13.4 wall=1.3,0.35,#f6e6cc,0.24
  - | at=-0.3,0,13.4 wall=5.8,0.35,#f6e6cc,0.24
  - | at=-13.54,0,7.2 wall=3.72,0.7,#e9b877,0.24
  - | at=-7.64,0,7.2 wall=4.48,0.7,#e9b877,0.24
  - | at=-4.3,0,7.2 wall=2.2,0.7,#e9b877,0.24
  - | at=-2.85,0,7.2 wall=0.7,0.7,#e9b877,0.24
  - | at=0.95,0,7.2 wall=3.3,0.7,#e9b877,0.24
  - | at=2.6,0,10.3 turn=90 wall=6.2,2.1,#e9b877,0.24
  - | at=-15.4,0,10.3 turn=90 wall=6.2,0.35,#f6e6cc,0.24
  - | at=-13.4,0,1.6 wall=4,0.7,#f29db8,0.24 box=4.24,0.7,0.24 boxat=0,0.35,0 click=1001
  - | at=-7.5,0,1.6 wall=4.2,0.7,#f29db8,0.24 box=4.44,0.7,0.24 boxat=0,0.35,0 click=1001
  - | at=-5.4,0,4.4 turn=90 wall=5.6,0.7,#f29db8,0.24 box=5.84,0.7,0.24 boxat=0,0.35,0 click=1001
  - | at=-15.4,0,4.4 turn=90 wall=5.6,0.35,#f6e6cc,0.24
  - | at=-4.3,0,1.6 wall=2.2,0.7,#f29db8,0.24 box=2.44,0.7,0.24 boxat=0,0.35,0 click=1001
  - | at=-1.65,0,1.6 wall=3.1,0.7,#f29db8,0.24 box=3.34,0.7,0.24 boxat=0,0.35,0 click=1001
  - | at=2.15,0,1.6 wall=0.9,0.7,#f29db8,0.24 box=1.14,0.7,0.24 boxat=0,0.35,0 click=1001
  - | at=2.6,0,4.4 turn=90 wall=5.6,2.1,#f29db8,0.24 box=5.84,2.1,0.24 boxat=0,1.05,0 click=1001
  - | at=-15.9,0,1.6 wall=1,0.35,#f6e6cc,0.24
  - | at=-15.9,0,-12.4 wall=1,2.1,#a9d3f2,0.24 box=1.24,2.1,0.24 boxat=0,1.05,0 click=1003
  - | at=-12.9,0,-12.4 wall=5,2.1,#a9d3f2,0.24 box=5.24,2.1,0.24 boxat=0,1.05,0 click=1003
  - | at=-7.9,0,-12.4 wall=5,0.7,#a9d3f2,0.24 box=5.24,0.7,0.24 boxat=0,0.35,0 click=1003
  - | at=-4.3,0,-12.4 wall=2.2,0.7,#a9d3f2,0.24 box=2.44,0.7,0.24 boxat=0,0.35,0 click=1003
  - | at=-0.3,0,-12.4 wall=5.8,0.7,#a9d3f2,0.24
  - | at=2.6,0,-10.3 turn=90 wall=4.2,0.7,#a9d3f2,0.24
  - | at=2.6,0,-7.85 turn=90 wall=0.7,0.7,#a9d3f2,0.24
  - | at=2.6,0,-2.05 turn=90 wall=7.3,0.7,#a9d3f2,0.24
  - | at=-16.4,0,-10.3 turn=90 wall=4.2,0.35,#f6e6cc,0.24
  - | at=-16.4,0,-6.8 turn=90 wall=2.8,0.35,#f6e6cc,0.24
  - | at=-16.4,0,-1.9 turn=90 wall=7,0.35,#f6e6cc,0.24
  - | at=-8.3,0,-2.9 floor=12.1,7.3,#9fd6f5
  - | at=-8.3,0.01,-2.9 floor=11.8,7,#d6f0fd,#bfe5fa
  - | at=-8.3,0.01,-2.9 water=10.2,5.4
  click_1002 | at=-8.3,0,-2.9 box=10.2,0.4,5.4 boxat=0,0,0 click=1002
    centerPoint | at=0,0.5,0
  - | at=-0.3,0,-2.9 floor=3.8,3.8,#8fcdf1
  - | at=-0.3,0.01,-2.9 floor=3,3,#ffffff
  - | at=-0.3,0.01,-2.9 floor=2.2,2.2,#f6c667
  - | at=-0.3,0.01,-2.9 floor=1.4,1.4,#8fcdf1
  - | at=-0.3,0.01,-2.9 floor=0.6,0.6,#ffffff
  - | at=-15.6,0,0.8 pic=🪴 scale=1.7
  - | at=1.8,0,-11.6 pic=🪴 scale=1.7
  - | at=1.8,0,0.8 pic=🪴 scale=1.7
  - | at=-14.9,0,-4.6 pic=🧺 scale=0.9
  - | at=-14.9,0,-3.3 pic=🧺 scale=0.9
  - | at=-14.9,0,-2 pic=🧺 scale=0.9
  - | at=-14.9,0,-0.7 pic=🧺 scale=0.9
  - | at=-14.66,0,1.99 wall=0.42,1.35,#3fbdb6,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-14.45,0.6,2.26 pic=🟡 scale=0.16
  - | at=-13.71,0,1.99 wall=0.42,1.35,#35aca8,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-13.5,0.6,2.26 pic=🟡 scale=0.16
  - | at=-12.76,0,1.99 wall=0.42,1.35,#3fbdb6,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-12.55,0.6,2.26 pic=🟡 scale=0.16
  - | at=-11.81,0,1.99 wall=0.42,1.35,#35aca8,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-11.6,0.6,2.26 pic=🟡 scale=0.16
  - | at=-9.91,0,1.99 wall=0.42,1.35,#35aca8,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-9.7,0.6,2.26 pic=🟡 scale=0.16
  - | at=-8.96,0,1.99 wall=0.42,1.35,#3fbdb6,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-8.75,0.6,2.26 pic=🟡 scale=0.16
  - | at=-8.01,0,1.99 wall=0.42,1.35,#35aca8,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-7.8,0.6,2.26 pic=🟡 scale=0.16
  - | at=-7.06,0,1.99 wall=0.42,1.35,#3fbdb6,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-6.85,0.6,2.26 pic=🟡 scale=0.16
  - | at=-6.11,0,1.99 wall=0.42,1.35,#35aca8,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-5.9,0.6,2.26 pic=🟡 scale=0.16
  - | at=-5.79,0,2.79 turn=90 wall=0.42,1.35,#35aca8,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-6.06,0.6,2.6 pic=🟡 scale=0.16
  - | at=-5.79,0,3.74 turn=90 wall=0.42,1.35,#3fbdb6,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-6.06,0.6,3.55 pic=🟡 scale=0.16
  - | at=-5.79,0,4.69 turn=90 wall=0.42,1.35,#35aca8,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-6.06,0.6,4.5 pic=🟡 scale=0.16
  - | at=-5.79,0,5.64 turn=90 wall=0.42,1.35,#3fbdb6,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-6.06,0.6,5.45 pic=🟡 scale=0.16
  - | at=-8.8,0,4.4 wall=1,0.4,#d8995c,0.4 box=1.4,0.4,0.4 boxat=0,0.2,0 click=1001
  - | at=-9.1,0.4,4.4 pic=🧺 scale=0.6
  - | at=-8.45,0.4,4.4 pic=👕 scale=0.5
  - | at=-4.66,0,1.99 wall=0.42,1.35,#3fbdb6,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-4.45,0.6,2.26 pic=🟡 scale=0.16
  - | at=-3.71,0,1.99 wall=0.42,1.35,#35aca8,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-3.5,0.6,2.26 pic=🟡 scale=0.16
  - | at=-2.76,0,1.99 wall=0.42,1.35,#3fbdb6,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-2.55,0.6,2.26 pic=🟡 scale=0.16
  - | at=-1.81,0,1.99 wall=0.42,1.35,#35aca8,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-1.6,0.6,2.26 pic=🟡 scale=0.16
  - | at=-0.86,0,1.99 wall=0.42,1.35,#3fbdb6,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-0.65,0.6,2.26 pic=🟡 scale=0.16
  - | at=1.99,0,1.99 wall=0.42,1.35,#35aca8,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=2.2,0.6,2.26 pic=🟡 scale=0.16
  - | at=2.21,0,2.79 turn=90 wall=0.42,1.35,#35aca8,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=1.94,0.6,2.6 pic=🟡 scale=0.16
  - | at=2.21,0,3.74 turn=90 wall=0.42,1.35,#3fbdb6,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=1.94,0.6,3.55 pic=🟡 scale=0.16
  - | at=2.21,0,4.69 turn=90 wall=0.42,1.35,#35aca8,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=1.94,0.6,4.5 pic=🟡 scale=0.16
  - | at=2.21,0,5.64 turn=90 wall=0.42,1.35,#3fbdb6,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=1.94,0.6,5.45 pic=🟡 scale=0.16
  - | at=0.2,0,4.4 wall=1,0.4,#d8995c,0.4 box=1.4,0.4,0.4 boxat=0,0.2,0 click=1001
  - | at=-0.1,0.4,4.4 pic=🧺 scale=0.6
  - | at=0.55,0.4,4.4 pic=👕 scale=0.5
  click_1001 | at=-10.4,0,4.4 box=10,0.4,5.6 boxat=0,0,0 click=1001
    centerPoint | at=0,0.5,0
  - | at=-1.4,0,4.4 box=8,0.4,5.6 boxat=0,0,0 click=1001
  - | at=-15.8,0,4.4 plate by=20,-46 click=1001
    - | img 20x20 = 🔑
    - | text says=locker_title
  - | at=0.55,0,11.9 turn=90 wall=0.32,0.75,#c88a50,0.4
  - | at=0.55,0.75,11.9 pic=🛎 scale=0.45
  casher_0 | at=1.2,0,11.9 pic=scene/cashier scale=1 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1080
  - | at=0.55,0,11.18 turn=90 wall=0.32,0.75,#c88a50,0.4
  - | at=0.55,0.75,11.18 pic=🛎 scale=0.45
  casher_1 | at=1.2,0,11.18 pic=scene/cashier scale=1 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1080
  - | at=0.55,0,10.46 turn=90 wall=0.32,0.75,#c88a50,0.4
  - | at=0.55,0.75,10.46 pic=🛎 scale=0.45
  casher_2 | at=1.2,0,10.46 pic=scene/cashier scale=1 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1080
  - | at=0.55,0,9.74 turn=90 wall=0.32,0.75,#c88a50,0.4
  - | at=0.55,0.75,9.74 pic=🛎 scale=0.45
  casher_3 | at=1.2,0,9.74 pic=scene/cashier scale=1 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1080
  - | at=0.55,0,9.02 turn=90 wall=0.32,0.75,#c88a50,0.4
  - | at=0.55,0.75,9.02 pic=🛎 scale=0.45
  casher_4 | at=1.2,0,9.02 pic=scene/cashier scale=1 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1080
  - | at=0.55,0,8.3 turn=90 wall=0.32,0.75,#c88a50,0.4
  - | at=0.55,0.75,8.3 pic=🛎 scale=0.45
  casher_5 | at=1.2,0,8.3 pic=scene/cashier scale=1 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1080
  click_1080 | at=-0.3,0,10.1 box=4.2,0.4,4.4 boxat=0,0,0 click=1080
    centerPoint | at=0,0.5,0
  - | at=2.6,2.1,9.37 plate by=0,60 click=1080
    - | img 20x20 = 🪙
    - | text says=casher_title
  - | at=-14.6,0,8 pic=🪴 scale=1.7
  - | at=-14.6,0,12.6 pic=🪴 scale=1.7
  - | at=1.8,0,8 pic=🪴 scale=1.7
  - | at=1.8,0,12.6 pic=🪴 scale=1.7
  - | at=1.6,0,-9.6 wall=0.5,1.7,#e0564d,0.4
  - | at=1.6,0.75,-9.35 pic=🥤 scale=0.75
  s01_qian | at=1.6,2.5,-9.6
    - | bubble click=1079
      - | img 44x44 = 🪙
  click_1079 | at=1.6,0,-9.6 box=1.2,1.9,1.2 boxat=0,0.75,0 click=1079
    centerPoint | at=0,0.5,0
  - | at=-10.6,0,-11.95 box=11,2.5,0.3 boxat=0,1.05,0 click=1003
  - | at=-16.1,0,-11.3 turn=90 wall=1.5,1.1,#e9f7ffc0,0.1 box=1.6,1.1,0.1 boxat=0,0.55,0 click=1003
  - | at=-13.9,0,-11.45 turn=90 wall=1.2,1.1,#e9f7ffc0,0.1 box=1.3,1.1,0.1 boxat=0,0.55,0 click=1003
  - | at=-11.7,0,-11.45 turn=90 wall=1.2,1.1,#e9f7ffc0,0.1 box=1.3,1.1,0.1 boxat=0,0.55,0 click=1003
  - | at=-9.5,0,-11.45 turn=90 wall=1.2,1.1,#e9f7ffc0,0.1 box=1.3,1.1,0.1 boxat=0,0.55,0 click=1003
  - | at=-7.3,0,-11.3 turn=90 wall=1.5,1.1,#e9f7ffc0,0.1 box=1.6,1.1,0.1 boxat=0,0.55,0 click=1003
  - | at=-5.1,0,-11.3 turn=90 wall=1.5,1.1,#e9f7ffc0,0.1 box=1.6,1.1,0.1 boxat=0,0.55,0 click=1003
s02_dt01
  - | at=4.2,0,-5.4 floor=3.2,14,#f7efdd,#efe3cb
  - | at=4.2,0,1.6 wall=3.2,0.35,#f6e6cc,0.24
  - | at=5.8,0,-11.1 turn=90 wall=2.6,0.7,#e6d3b0,0.24
  - | at=5.8,0,-6.7 turn=90 wall=2.6,0.7,#e6d3b0,0.24
  - | at=5.8,0,-4.1 turn=90 wall=2.6,0.7,#e6d3b0,0.24
  - | at=5.8,0,0.3 turn=90 wall=2.6,0.7,#e6d3b0,0.24
s02_dt02
  - | at=4.2,0,-24.1 floor=3.2,23.4,#f7efdd,#efe3cb
  - | at=4.2,0,-35.8 wall=3.2,2.1,#e6d3b0,0.24
  - | at=5.8,0,-29.7 turn=90 wall=12.2,2.1,#e6d3b0,0.24
  - | at=5.8,0,-21.25 turn=90 wall=4.7,0.7,#e6d3b0,0.24
  - | at=5.8,0,-14.75 turn=90 wall=4.7,0.7,#e6d3b0,0.24
  - | at=2.6,0,-33.15 turn=90 wall=5.3,0.7,#7f93e4,0.24 box=5.54,0.7,0.24 boxat=0,0.35,0 click=1009
  - | at=2.6,0,-26.15 turn=90 wall=5.1,0.7,#7f93e4,0.24 box=5.34,0.7,0.24 boxat=0,0.35,0 click=1009
  - | at=2.6,0,-21.25 turn=90 wall=4.7,0.7,#a4cf77,0.24 box=4.94,0.7,0.24 boxat=0,0.35,0 click=1007
  - | at=2.6,0,-14.75 turn=90 wall=4.7,0.7,#a4cf77,0.24 box=4.94,0.7,0.24 boxat=0,0.35,0 click=1007
s02_fj01 | replaces=plot_1003
  - | at=-9.8,0,-10.3 floor=13.2,4.2,#c4e8fb,#aedcf7
  click_1003 | at=-9.8,0,-10.3 box=13.2,0.4,4.2 boxat=0,0,0 click=1003
    centerPoint | at=0,0.5,0
  - | at=-3.2,1.1,-12.4 plate by=0,28 click=1003
    - | img 20x20 = 🚿
    - | text says=Build_1
  pale_linyu_0 | at=-6.2,0,-10.9
    - | at=0,0,-1.08 wall=1.2,1.7,#ffffff,0.1 box=1.3,1.7,0.1 boxat=0,0.85,0 click=1003
    - | at=0,1.05,-0.95 pic=🚿 scale=1.35 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1003
  linyu_0 | at=-6.2,0,-10.9 replaces=pale_linyu_0
    - | at=0,0,-1.08 wall=1.2,1.7,#ffffff,0.1 box=1.3,1.7,0.1 boxat=0,0.85,0 click=1003
    - | at=0,1.05,-0.95 pic=🚿 scale=1.35  box=0.6,1,0.6 boxat=0,0.5,0 click=1003
    - | at=0,1.5,0 scale=2.5 fx=🎉
  pale_linyu_1 | at=-8.4,0,-10.9
    - | at=0,0,-1.08 wall=1.2,1.7,#ffffff,0.1 box=1.3,1.7,0.1 boxat=0,0.85,0 click=1003
    - | at=0,1.05,-0.95 pic=🚿 scale=1.35 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1003
  linyu_1 | at=-8.4,0,-10.9 replaces=pale_linyu_1
    - | at=0,0,-1.08 wall=1.2,1.7,#ffffff,0.1 box=1.3,1.7,0.1 boxat=0,0.85,0 click=1003
    - | at=0,1.05,-0.95 pic=🚿 scale=1.35  box=0.6,1,0.6 boxat=0,0.5,0 click=1003
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_linyu_2 | at=-10.6,0,-10.9
    - | at=0,0,-1.08 wall=1.2,1.7,#ffffff,0.1 box=1.3,1.7,0.1 boxat=0,0.85,0 click=1003
    - | at=0,1.05,-0.95 pic=🚿 scale=1.35 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1003
  linyu_2 | at=-10.6,0,-10.9 replaces=pale_linyu_2
    - | at=0,0,-1.08 wall=1.2,1.7,#ffffff,0.1 box=1.3,1.7,0.1 boxat=0,0.85,0 click=1003
    - | at=0,1.05,-0.95 pic=🚿 scale=1.35  box=0.6,1,0.6 boxat=0,0.5,0 click=1003
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_linyu_3 | at=-12.8,0,-10.9
    - | at=0,0,-1.08 wall=1.2,1.7,#ffffff,0.1 box=1.3,1.7,0.1 boxat=0,0.85,0 click=1003
    - | at=0,1.05,-0.95 pic=🚿 scale=1.35 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1003
  linyu_3 | at=-12.8,0,-10.9 replaces=pale_linyu_3
    - | at=0,0,-1.08 wall=1.2,1.7,#ffffff,0.1 box=1.3,1.7,0.1 boxat=0,0.85,0 click=1003
    - | at=0,1.05,-0.95 pic=🚿 scale=1.35  box=0.6,1,0.6 boxat=0,0.5,0 click=1003
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_linyu_4 | at=-15,0,-10.9
    - | at=0,0,-1.08 wall=1.2,1.7,#ffffff,0.1 box=1.3,1.7,0.1 boxat=0,0.85,0 click=1003
    - | at=0,1.05,-0.95 pic=🚿 scale=1.35 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1003
  linyu_4 | at=-15,0,-10.9 replaces=pale_linyu_4
    - | at=0,0,-1.08 wall=1.2,1.7,#ffffff,0.1 box=1.3,1.7,0.1 boxat=0,0.85,0 click=1003
    - | at=0,1.05,-0.95 pic=🚿 scale=1.35  box=0.6,1,0.6 boxat=0,0.5,0 click=1003
    - | at=0,1.5,0 scale=1 fx=🎉
  linyuzs_0 | at=-15.4,0,-11.4
  linyuzs_1 | at=-15.4,0,-9.2
  linyuzs_2 | at=-4.2,0,-11.4
  linyuzs_3 | at=-4.2,0,-9.2
s02_fj02 | replaces=plot_1004
  - | at=10.3,0,-1.9 floor=9,7,#dccff6,#cdbcf0
  - | at=10.3,0,1.6 wall=9,0.35,#f6e6cc,0.24
  - | at=10.3,0,-5.4 wall=9,0.7,#a58ee0,0.24 box=9.24,0.7,0.24 boxat=0,0.35,0 click=1004
  - | at=14.8,0,-1.9 turn=90 wall=7,2.1,#a58ee0,0.24 box=7.24,2.1,0.24 boxat=0,1.05,0 click=1004
  click_1004 | at=10.3,0,-1.9 box=9,0.4,7 boxat=0,0,0 click=1004
    centerPoint | at=0,0.5,0
  - | at=14.8,2.1,-2.95 plate by=0,12 click=1004
    - | img 20x20 = 🧽
    - | text says=Build_2
  pale_massage_0 | at=8,0,-3.9
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
  massage_0 | at=8,0,-3.9 replaces=pale_massage_0
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7
    - | at=0,0,-0.95 pic=scene/masseur scale=1 clips=massage:2,idle:1 clip=idle box=0.5,2.4,0.5 boxat=0,1.2,0 click=1004
    - | at=0,1.5,0 scale=2.5 fx=🎉
  pale_massage_1 | at=10.6,0,-3.9
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
  massage_1 | at=10.6,0,-3.9 replaces=pale_massage_1
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7
    - | at=0,0,-0.95 pic=scene/masseur scale=1 clips=massage:2,idle:1 clip=idle box=0.5,2.4,0.5 boxat=0,1.2,0 click=1004
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_massage_2 | at=13.2,0,-3.9
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
  massage_2 | at=13.2,0,-3.9 replaces=pale_massage_2
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7
    - | at=0,0,-0.95 pic=scene/masseur scale=1 clips=massage:2,idle:1 clip=idle box=0.5,2.4,0.5 boxat=0,1.2,0 click=1004
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_massage_3 | at=9.3,0,0
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
  massage_3 | at=9.3,0,0 replaces=pale_massage_3
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7
    - | at=0,0,0.95 pic=scene/masseur scale=1 clips=massage:2,idle:1 clip=idle box=0.5,2.4,0.5 boxat=0,1.2,0 click=1004
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_massage_4 | at=11.9,0,0
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
  massage_4 | at=11.9,0,0 replaces=pale_massage_4
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7
    - | at=0,0,0.95 pic=scene/masseur scale=1 clips=massage:2,idle:1 clip=idle box=0.5,2.4,0.5 boxat=0,1.2,0 click=1004
    - | at=0,1.5,0 scale=1 fx=🎉
  tuibeizs_0 | at=6.8,0,-4.4
  tuibeizs_1 | at=6.8,0,0.6
  tuibeizs_2 | at=13.8,0,-4.4
  tuibeizs_3 | at=13.8,0,0.6
s02_fj03 | replaces=plot_1006
  - | at=10.3,0,-8.9 floor=9,7,#f3c492,#ecb37b
  - | at=10.3,0,-12.4 wall=9,0.7,#c27c48,0.24 box=9.24,0.7,0.24 boxat=0,0.35,0 click=1006
  - | at=14.8,0,-10.3 turn=90 wall=4.2,2.1,#c27c48,0.24 box=4.44,2.1,0.24 boxat=0,1.05,0 click=1006
  - | at=14.8,0,-6.8 turn=90 wall=2.8,2.1,#c27c48,0.24 box=3.04,2.1,0.24 boxat=0,1.05,0 click=1006
  click_1006 | at=10.3,0,-8.9 box=9,0.4,7 boxat=0,0,0 click=1006
    centerPoint | at=0,0.5,0
  - | at=14.8,2.1,-9.95 plate by=0,12 click=1006
    - | img 20x20 = 🔥
    - | text says=Build_3
  s01_sangna | at=10.3,0,-8.9 pic=🔥 scale=1.6
  - | at=9.6,0,-8.9 pic=🪨 scale=0.8
  - | at=11,0,-8.9 pic=🪨 scale=0.8
  pale_s01_table03_0 | at=8,0,-11
    - | at=0.15,0,-0.15 pic=🪵 scale=1.25 paint=#ffffffb4
    - | at=0.65,0,-0.5 pic=🪣 scale=0.6 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1006
  s01_table03_0 | at=8,0,-11 replaces=pale_s01_table03_0
    - | at=0.15,0,-0.15 pic=🪵 scale=1.25
    - | at=0.65,0,-0.5 pic=🪣 scale=0.6  box=0.6,1,0.6 boxat=0,0.5,0 click=1006
    - | at=0,1.5,0 scale=2.5 fx=🎉
  pale_s01_table03_1 | at=10.6,0,-11
    - | at=0.15,0,-0.15 pic=🪵 scale=1.25 paint=#ffffffb4
    - | at=0.65,0,-0.5 pic=🪣 scale=0.6 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1006
  s01_table03_1 | at=10.6,0,-11 replaces=pale_s01_table03_1
    - | at=0.15,0,-0.15 pic=🪵 scale=1.25
    - | at=0.65,0,-0.5 pic=🪣 scale=0.6  box=0.6,1,0.6 boxat=0,0.5,0 click=1006
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_s01_table03_2 | at=13.2,0,-11
    - | at=0.15,0,-0.15 pic=🪵 scale=1.25 paint=#ffffffb4
    - | at=0.65,0,-0.5 pic=🪣 scale=0.6 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1006
  s01_table03_2 | at=13.2,0,-11 replaces=pale_s01_table03_2
    - | at=0.15,0,-0.15 pic=🪵 scale=1.25
    - | at=0.65,0,-0.5 pic=🪣 scale=0.6  box=0.6,1,0.6 boxat=0,0.5,0 click=1006
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_s01_table03_3 | at=9.3,0,-6.8
    - | at=0.15,0,-0.15 pic=🪵 scale=1.25 paint=#ffffffb4
    - | at=-0.65,0,0.5 pic=🪣 scale=0.6 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1006
  s01_table03_3 | at=9.3,0,-6.8 replaces=pale_s01_table03_3
    - | at=0.15,0,-0.15 pic=🪵 scale=1.25
    - | at=-0.65,0,0.5 pic=🪣 scale=0.6  box=0.6,1,0.6 boxat=0,0.5,0 click=1006
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_s01_table03_4 | at=11.9,0,-6.8
    - | at=0.15,0,-0.15 pic=🪵 scale=1.25 paint=#ffffffb4
    - | at=-0.65,0,0.5 pic=🪣 scale=0.6 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1006
  s01_table03_4 | at=11.9,0,-6.8 replaces=pale_s01_table03_4
    - | at=0.15,0,-0.15 pic=🪵 scale=1.25
    - | at=-0.65,0,0.5 pic=🪣 scale=0.6  box=0.6,1,0.6 boxat=0,0.5,0 click=1006
    - | at=0,1.5,0 scale=1 fx=🎉
  sangnazs_0 | at=6.8,0,-11.4
  sangnazs_1 | at=6.8,0,-6.4
  sangnazs_2 | at=13.8,0,-11.4
  sangnazs_3 | at=13.8,0,-6.4
s02_fj04 | replaces=plot_1007
  - | at=-3.9,0,-18 floor=13,11.2,#dff0c2,#cce6a6
  - | at=-7.9,0,-23.6 wall=5,0.7,#a4cf77,0.24 box=5.24,0.7,0.24 boxat=0,0.35,0 click=1007
  - | at=-4.3,0,-23.6 wall=2.2,0.7,#a4cf77,0.24 box=2.44,0.7,0.24 boxat=0,0.35,0 click=1007
  - | at=-0.3,0,-23.6 wall=5.8,0.7,#a4cf77,0.24 box=6.04,0.7,0.24 boxat=0,0.35,0 click=1007
  - | at=-10.4,0,-18 turn=90 wall=11.2,0.35,#f6e6cc,0.24
  click_1007 | at=-3.9,0,-18 box=13,0.4,11.2 boxat=0,0,0 click=1007
    centerPoint | at=0,0.5,0
  - | at=2.6,1.1,-23.6 plate by=0,10 click=1007
    - | img 20x20 = 🍜
    - | text says=Build_4
  pale_cook_0 | at=0.2,0,-21.4
    - | at=0.15,0,-0.15 pic=🪑 scale=1.3 paint=#ffffffb4
    - | at=0,0,-0.62 wall=1.03,0.7,#f1dbc6,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
    - | at=0,0.7,-0.62 pic=🍜 scale=0.85 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1007
  cook_0 | at=0.2,0,-21.4 replaces=pale_cook_0
    - | at=0.15,0,-0.15 pic=🪑 scale=1.3
    - | at=0,0,-0.62 wall=1.03,0.7,#d8995c,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
    - | at=0,0.7,-0.62 pic=🍜 scale=0.85  box=0.6,1,0.6 boxat=0,0.5,0 click=1007
    - | at=0,0,-1.2 pic=scene/cook scale=1  box=0.5,2.4,0.5 boxat=0,1.2,0 click=1007
    - | at=0,1.5,0 scale=2.5 fx=🎉
  pale_cook_1 | at=-3.6,0,-21.4
    - | at=0.15,0,-0.15 pic=🪑 scale=1.3 paint=#ffffffb4
    - | at=0,0,-0.62 wall=1.03,0.7,#f1dbc6,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
    - | at=0,0.7,-0.62 pic=🍣 scale=0.85 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1007
  cook_1 | at=-3.6,0,-21.4 replaces=pale_cook_1
    - | at=0.15,0,-0.15 pic=🪑 scale=1.3
    - | at=0,0,-0.62 wall=1.03,0.7,#d8995c,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
    - | at=0,0.7,-0.62 pic=🍣 scale=0.85  box=0.6,1,0.6 boxat=0,0.5,0 click=1007
    - | at=0,0,-1.2 pic=scene/cook scale=1  box=0.5,2.4,0.5 boxat=0,1.2,0 click=1007
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_cook_2 | at=-7.4,0,-21.4
    - | at=0.15,0,-0.15 pic=🪑 scale=1.3 paint=#ffffffb4
    - | at=0,0,-0.62 wall=1.03,0.7,#f1dbc6,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
    - | at=0,0.7,-0.62 pic=🍱 scale=0.85 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1007
  cook_2 | at=-7.4,0,-21.4 replaces=pale_cook_2
    - | at=0.15,0,-0.15 pic=🪑 scale=1.3
    - | at=0,0,-0.62 wall=1.03,0.7,#d8995c,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
    - | at=0,0.7,-0.62 pic=🍱 scale=0.85  box=0.6,1,0.6 boxat=0,0.5,0 click=1007
    - | at=0,0,-1.2 pic=scene/cook scale=1  box=0.5,2.4,0.5 boxat=0,1.2,0 click=1007
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_cook_3 | at=-1.7,0,-14.8
    - | at=0.15,0,-0.15 pic=🪑 scale=1.3 paint=#ffffffb4
    - | at=0,0,0.62 wall=1.03,0.7,#f1dbc6,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
    - | at=0,0.7,0.62 pic=🥟 scale=0.85 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1007
  cook_3 | at=-1.7,0,-14.8 replaces=pale_cook_3
    - | at=0.15,0,-0.15 pic=🪑 scale=1.3
    - | at=0,0,0.62 wall=1.03,0.7,#d8995c,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
    - | at=0,0.7,0.62 pic=🥟 scale=0.85  box=0.6,1,0.6 boxat=0,0.5,0 click=1007
    - | at=0,0,1.2 pic=scene/cook scale=1  box=0.5,2.4,0.5 boxat=0,1.2,0 click=1007
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_cook_4 | at=-5.5,0,-14.8
    - | at=0.15,0,-0.15 pic=🪑 scale=1.3 paint=#ffffffb4
    - | at=0,0,0.62 wall=1.03,0.7,#f1dbc6,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
    - | at=0,0.7,0.62 pic=🍛 scale=0.85 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1007
  cook_4 | at=-5.5,0,-14.8 replaces=pale_cook_4
    - | at=0.15,0,-0.15 pic=🪑 scale=1.3
    - | at=0,0,0.62 wall=1.03,0.7,#d8995c,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
    - | at=0,0.7,0.62 pic=🍛 scale=0.85  box=0.6,1,0.6 boxat=0,0.5,0 click=1007
    - | at=0,0,1.2 pic=scene/cook scale=1  box=0.5,2.4,0.5 boxat=0,1.2,0 click=1007
    - | at=0,1.5,0 scale=1 fx=🎉
  cantingzs_0 | at=-9.4,0,-22.6
  cantingzs_1 | at=-9.4,0,-13.4
  cantingzs_2 | at=1.6,0,-22.6
  cantingzs_3 | at=1.6,0,-13.4
s02_fj05 | replaces=plot_1008
  - | at=10.4,0,-18 floor=9.2,11.2,#fbcfe0,#f6b9d1
  - | at=14.9,0,-12.4 wall=0.2,0.35,#f6e6cc,0.24
  - | at=10.4,0,-23.6 wall=9.2,2.1,#ec8db4,0.24 box=9.44,2.1,0.24 boxat=0,1.05,0 click=1008
  - | at=15,0,-18 turn=90 wall=11.2,2.1,#ec8db4,0.24 box=11.44,2.1,0.24 boxat=0,1.05,0 click=1008
  - | at=9.3,0,-21.85 turn=90 wall=2.4,0.7,#ec8db4,0.24 box=2.64,0.7,0.24 boxat=0,0.35,0 click=1008
  - | at=11.85,0,-21.85 turn=90 wall=2.4,0.7,#ec8db4,0.24 box=2.64,0.7,0.24 boxat=0,0.35,0 click=1008
  - | at=10.6,0,-14.15 turn=90 wall=2.4,0.7,#ec8db4,0.24 box=2.64,0.7,0.24 boxat=0,0.35,0 click=1008
  click_1008 | at=10.4,0,-18 box=9.2,0.4,11.2 boxat=0,0,0 click=1008
    centerPoint | at=0,0.5,0
  - | at=15,2.1,-19.68 plate by=0,12 click=1008
    - | img 20x20 = 💆
    - | text says=Build_5
  pale_fj05_bed_0 | at=8,0,-21.2
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
    - | at=0,0,-0.95 pic=💐 scale=1 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1008
  fj05_bed_0 | at=8,0,-21.2 replaces=pale_fj05_bed_0
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7
    - | at=0,0,-0.95 pic=💐 scale=1  box=0.6,1,0.6 boxat=0,0.5,0 click=1008
    - | at=0,1.5,0 scale=2.5 fx=🎉
  pale_fj05_bed_1 | at=10.6,0,-21.2
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
    - | at=0,0,-0.95 pic=💐 scale=1 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1008
  fj05_bed_1 | at=10.6,0,-21.2 replaces=pale_fj05_bed_1
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7
    - | at=0,0,-0.95 pic=💐 scale=1  box=0.6,1,0.6 boxat=0,0.5,0 click=1008
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_fj05_bed_2 | at=13.1,0,-21.2
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
    - | at=0,0,-0.95 pic=💐 scale=1 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1008
  fj05_bed_2 | at=13.1,0,-21.2 replaces=pale_fj05_bed_2
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7
    - | at=0,0,-0.95 pic=💐 scale=1  box=0.6,1,0.6 boxat=0,0.5,0 click=1008
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_fj05_bed_3 | at=9.3,0,-14.8
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
    - | at=0,0,0.95 pic=💐 scale=1 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1008
  fj05_bed_3 | at=9.3,0,-14.8 replaces=pale_fj05_bed_3
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7
    - | at=0,0,0.95 pic=💐 scale=1  box=0.6,1,0.6 boxat=0,0.5,0 click=1008
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_fj05_bed_4 | at=11.9,0,-14.8
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
    - | at=0,0,0.95 pic=💐 scale=1 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1008
  fj05_bed_4 | at=11.9,0,-14.8 replaces=pale_fj05_bed_4
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7
    - | at=0,0,0.95 pic=💐 scale=1  box=0.6,1,0.6 boxat=0,0.5,0 click=1008
    - | at=0,1.5,0 scale=1 fx=🎉
  anmozs_0
    0 | at=7.2,0,-20.6
    1 | at=9.8,0,-20.6
    2 | at=12.3,0,-20.6
    3 | at=8.5,0,-14.2
    4 | at=11.1,0,-14.2
  anmozs_1
    0 | at=8.8,0,-20.6
    1 | at=11.4,0,-20.6
    2 | at=13.9,0,-20.6
    3 | at=10.1,0,-14.2
    4 | at=12.7,0,-14.2
  anmozs_2
    0 | at=7.2,0,-21.8
    1 | at=9.8,0,-21.8
    2 | at=12.3,0,-21.8
    3 | at=8.5,0,-15.4
    4 | at=11.1,0,-15.4
  anmozs_3
    0 | at=8.8,0,-21.8
    1 | at=11.4,0,-21.8
    2 | at=13.9,0,-21.8
    3 | at=10.1,0,-15.4
    4 | at=12.7,0,-15.4
s02_fj06 | replaces=plot_1009
  - | at=-3.9,0,-29.7 floor=13,12.2,#bccbf8,#a6b8f2
  - | at=-7.9,0,-35.8 wall=5,2.1,#7f93e4,0.24 box=5.24,2.1,0.24 boxat=0,1.05,0 click=1009
  - | at=-4.3,0,-35.8 wall=2.2,2.1,#7f93e4,0.24 box=2.44,2.1,0.24 boxat=0,1.05,0 click=1009
  - | at=-0.3,0,-35.8 wall=5.8,2.1,#7f93e4,0.24 box=6.04,2.1,0.24 boxat=0,1.05,0 click=1009
  - | at=-10.4,0,-29.7 turn=90 wall=12.2,0.35,#f6e6cc,0.24
  click_1009 | at=-3.9,0,-29.7 box=13,0.4,12.2 boxat=0,0,0 click=1009
    centerPoint | at=0,0.5,0
  - | at=2.6,1.1,-35.8 plate by=0,10 click=1009
    - | img 20x20 = 🕹️
    - | text says=Build_6
  pale_s02_jieji_0 | at=0.2,0,-34.01
    - | at=0,0,-0.75 pic=🕹️ scale=1.7 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1009
  s02_jieji_0 | at=0.2,0,-34.01 replaces=pale_s02_jieji_0
    - | at=0,0,-0.75 pic=🕹️ scale=1.7  box=0.6,1,0.6 boxat=0,0.5,0 click=1009
    - | at=0,1.5,0 scale=2.5 fx=🎉
  pale_s02_jieji_1 | at=-2.2,0,-32
    - | at=0,0,-0.75 pic=🎰 scale=1.7 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1009
  s02_jieji_1 | at=-2.2,0,-32 replaces=pale_s02_jieji_1
    - | at=0,0,-0.75 pic=🎰 scale=1.7  box=0.6,1,0.6 boxat=0,0.5,0 click=1009
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_s02_jieji_2 | at=-3.4,0,-29.6
    - | at=-0.75,0,0 pic=🕹️ scale=1.7 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1009
  s02_jieji_2 | at=-3.4,0,-29.6 replaces=pale_s02_jieji_2
    - | at=-0.75,0,0 pic=🕹️ scale=1.7  box=0.6,1,0.6 boxat=0,0.5,0 click=1009
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_s02_jieji_3 | at=0.2,0,-27.2
    - | at=0,0,0.75 pic=🎰 scale=1.7 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1009
  s02_jieji_3 | at=0.2,0,-27.2 replaces=pale_s02_jieji_3
    - | at=0,0,0.75 pic=🎰 scale=1.7  box=0.6,1,0.6 boxat=0,0.5,0 click=1009
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_s02_jieji_4 | at=-2.2,0,-27.2
    - | at=0,0,0.75 pic=🕹️ scale=1.7 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1009
  s02_jieji_4 | at=-2.2,0,-27.2 replaces=pale_s02_jieji_4
    - | at=0,0,0.75 pic=🕹️ scale=1.7  box=0.6,1,0.6 boxat=0,0.5,0 click=1009
    - | at=0,1.5,0 scale=1 fx=🎉
  jiejizs_0 | at=-9.4,0,-34.8
  jiejizs_1 | at=-9.4,0,-24.6
  jiejizs_2 | at=1.6,0,-34.8
  jiejizs_3 | at=1.6,0,-24.6
jishupai_01
  bit_0 | at=-7,2.2,13.4
    {0..9} | pic=scene/digit_{} scale=0.7
  bit_1 | at=-6.3,2.2,13.4
    {0..9} | pic=scene/digit_{} scale=0.7
  bit_2 | at=-5.6,2.2,13.4
    {0..9} | pic=scene/digit_{} scale=0.7
effect
  speed_1001 | at=-10.78,1,3.9 fx=⚡ loop effect=1001
  speed_1002 | at=-8.3,1,-2.9 fx=⚡ loop effect=1002
  speed_1080 | at=-0.4,1,9.74 fx=⚡ loop effect=1080
  speed_1003 | at=-9.8,1,-10.3 fx=⚡ loop effect=1003
  water_0 | at=-6.2,1,-10.9 fx=💦 loop
  water_1 | at=-8.4,1,-10.9 fx=💦 loop
  water_2 | at=-10.6,1,-10.9 fx=💦 loop
  water_3 | at=-12.8,1,-10.9 fx=💦 loop
  water_4 | at=-15,1,-10.9 fx=💦 loop
  speed_1004 | at=10.3,1,-1.9 fx=⚡ loop effect=1004
  fx_unlock1
    - | at=10.3,0.01,-5.25 floor=9,0.3,#f4b942
    - | at=10.3,0.01,1.45 floor=9,0.3,#f4b942
    - | at=5.95,0.01,-1.9 floor=0.3,6.4,#f4b942
    - | at=14.65,0.01,-1.9 floor=0.3,6.4,#f4b942
    - | at=8,0,-3.9
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#4a3a66b8
      - | at=0,0,-0.95 pic=scene/masseur scale=1 paint=#4a3a66b8 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1004
    - | at=10.6,0,-3.9
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#4a3a66b8
      - | at=0,0,-0.95 pic=scene/masseur scale=1 paint=#4a3a66b8 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1004
    - | at=13.2,0,-3.9
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#4a3a66b8
      - | at=0,0,-0.95 pic=scene/masseur scale=1 paint=#4a3a66b8 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1004
    - | at=9.3,0,0
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#4a3a66b8
      - | at=0,0,0.95 pic=scene/masseur scale=1 paint=#4a3a66b8 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1004
    - | at=11.9,0,0
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#4a3a66b8
      - | at=0,0,0.95 pic=scene/masseur scale=1 paint=#4a3a66b8 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1004
    - | at=7.6,1.2,-4 inscene=steady tight price=1004 click=1004
      no | offer
        - | img 34x34 = 🪙
        price | text
      yes | offer green off
        - | img 34x34 = 🪙
        price | text
    - | at=10.3,1,-1.9 fx=✨ loop
  speed_1006 | at=10.3,1,-8.9 fx=⚡ loop effect=1006
  fx_sauna | at=10.3,1,-8.9 fx=♨ loop
  fx_unlock2
    - | at=10.3,0.01,-12.25 floor=9,0.3,#f4b942
    - | at=10.3,0.01,-5.55 floor=9,0.3,#f4b942
    - | at=5.95,0.01,-8.9 floor=0.3,6.4,#f4b942
    - | at=14.65,0.01,-8.9 floor=0.3,6.4,#f4b942
    - | at=8,0,-11
      - | at=0.15,0,-0.15 pic=🪵 scale=1.25 paint=#4a3a66b8
      - | at=0.65,0,-0.5 pic=🪣 scale=0.6 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1006
    - | at=10.6,0,-11
      - | at=0.15,0,-0.15 pic=🪵 scale=1.25 paint=#4a3a66b8
      - | at=0.65,0,-0.5 pic=🪣 scale=0.6 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1006
    - | at=13.2,0,-11
      - | at=0.15,0,-0.15 pic=🪵 scale=1.25 paint=#4a3a66b8
      - | at=0.65,0,-0.5 pic=🪣 scale=0.6 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1006
    - | at=9.3,0,-6.8
      - | at=0.15,0,-0.15 pic=🪵 scale=1.25 paint=#4a3a66b8
      - | at=-0.65,0,0.5 pic=🪣 scale=0.6 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1006
    - | at=11.9,0,-6.8
      - | at=0.15,0,-0.15 pic=🪵 scale=1.25 paint=#4a3a66b8
      - | at=-0.65,0,0.5 pic=🪣 scale=0.6 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1006
    - | at=9.4,1.2,-9.6 inscene=steady tight price=1006 click=1006
      no | offer
        - | img 34x34 = 🪙
        price | text
      yes | offer green off
        - | img 34x34 = 🪙
        price | text
    - | at=10.3,1,-8.9 fx=✨ loop
  speed_1007 | at=-3.9,1,-18 fx=⚡ loop effect=1007
  fx_unlock3
    - | at=-3.9,0.01,-23.45 floor=13,0.3,#f4b942
    - | at=-3.9,0.01,-12.55 floor=13,0.3,#f4b942
    - | at=-10.25,0.01,-18 floor=0.3,10.6,#f4b942
    - | at=2.45,0.01,-18 floor=0.3,10.6,#f4b942
    - | at=0.2,0,-21.4
      - | at=0.15,0,-0.15 pic=🪑 scale=1.3 paint=#4a3a66b8
      - | at=0,0,-0.62 wall=1.03,0.7,#4a3a66,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
      - | at=0,0.7,-0.62 pic=🍜 scale=0.85 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1007
      - | at=0,0,-1.2 pic=scene/cook scale=1 paint=#4a3a66b8 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1007
    - | at=-3.6,0,-21.4
      - | at=0.15,0,-0.15 pic=🪑 scale=1.3 paint=#4a3a66b8
      - | at=0,0,-0.62 wall=1.03,0.7,#4a3a66,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
      - | at=0,0.7,-0.62 pic=🍣 scale=0.85 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1007
      - | at=0,0,-1.2 pic=scene/cook scale=1 paint=#4a3a66b8 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1007
    - | at=-7.4,0,-21.4
      - | at=0.15,0,-0.15 pic=🪑 scale=1.3 paint=#4a3a66b8
      - | at=0,0,-0.62 wall=1.03,0.7,#4a3a66,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
      - | at=0,0.7,-0.62 pic=🍱 scale=0.85 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1007
      - | at=0,0,-1.2 pic=scene/cook scale=1 paint=#4a3a66b8 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1007
    - | at=-1.7,0,-14.8
      - | at=0.15,0,-0.15 pic=🪑 scale=1.3 paint=#4a3a66b8
      - | at=0,0,0.62 wall=1.03,0.7,#4a3a66,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
      - | at=0,0.7,0.62 pic=🥟 scale=0.85 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1007
      - | at=0,0,1.2 pic=scene/cook scale=1 paint=#4a3a66b8 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1007
    - | at=-5.5,0,-14.8
      - | at=0.15,0,-0.15 pic=🪑 scale=1.3 paint=#4a3a66b8
      - | at=0,0,0.62 wall=1.03,0.7,#4a3a66,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
      - | at=0,0.7,0.62 pic=🍛 scale=0.85 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1007
      - | at=0,0,1.2 pic=scene/cook scale=1 paint=#4a3a66b8 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1007
    - | at=0,1.2,-18 inscene=steady tight price=1007 click=1007
      no | offer
        - | img 34x34 = 🪙
        price | text
      yes | offer green off
        - | img 34x34 = 🪙
        price | text
    - | at=-3.9,1,-18 fx=✨ loop
  speed_1008 | at=10.4,1,-18 fx=⚡ loop effect=1008
  pink_0 | at=8,1,-21.2 fx=💗 loop
  pink_1 | at=10.6,1,-21.2 fx=💗 loop
  pink_2 | at=13.1,1,-21.2 fx=💗 loop
  pink_3 | at=9.3,1,-14.8 fx=💗 loop
  pink_4 | at=11.9,1,-14.8 fx=💗 loop
  fx_unlock4
    - | at=10.4,0.01,-23.45 floor=9.2,0.3,#f4b942
    - | at=10.4,0.01,-12.55 floor=9.2,0.3,#f4b942
    - | at=5.95,0.01,-18 floor=0.3,10.6,#f4b942
    - | at=14.85,0.01,-18 floor=0.3,10.6,#f4b942
    - | at=8,0,-21.2
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#4a3a66b8
      - | at=0,0,-0.95 pic=💐 scale=1 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1008
    - | at=10.6,0,-21.2
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#4a3a66b8
      - | at=0,0,-0.95 pic=💐 scale=1 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1008
    - | at=13.1,0,-21.2
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#4a3a66b8
      - | at=0,0,-0.95 pic=💐 scale=1 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1008
    - | at=9.3,0,-14.8
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#4a3a66b8
      - | at=0,0,0.95 pic=💐 scale=1 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1008
    - | at=11.9,0,-14.8
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#4a3a66b8
      - | at=0,0,0.95 pic=💐 scale=1 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1008
    - | at=10.4,1.2,-18 inscene=steady tight price=1008 click=1008
      no | offer
        - | img 34x34 = 🪙
        price | text
      yes | offer green off
        - | img 34x34 = 🪙
        price | text
    - | at=10.4,1,-18 fx=✨ loop
  speed_1009 | at=-3.9,1,-29.7 fx=⚡ loop effect=1009
  fx_unlock5
    - | at=-3.9,0.01,-35.65 floor=13,0.3,#f4b942
    - | at=-3.9,0.01,-23.75 floor=13,0.3,#f4b942
    - | at=-10.25,0.01,-29.7 floor=0.3,11.6,#f4b942
    - | at=2.45,0.01,-29.7 floor=0.3,11.6,#f4b942
    - | at=0.2,0,-34.01
      - | at=0,0,-0.75 pic=🕹️ scale=1.7 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1009
    - | at=-2.2,0,-32
      - | at=0,0,-0.75 pic=🎰 scale=1.7 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1009
    - | at=-3.4,0,-29.6
      - | at=-0.75,0,0 pic=🕹️ scale=1.7 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1009
    - | at=0.2,0,-27.2
      - | at=0,0,0.75 pic=🎰 scale=1.7 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1009
    - | at=-2.2,0,-27.2
      - | at=0,0,0.75 pic=🕹️ scale=1.7 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1009
    - | at=-3.9,1.2,-26.04 inscene=steady tight price=1009 click=1009
      no | offer
        - | img 34x34 = 🪙
        price | text
      yes | offer green off
        - | img 34x34 = 🪙
        price | text
    - | at=-3.9,1,-29.7 fx=✨ loop
invitation | invites
  - | upwards off click=1003
    - | text = ▲
s02_fz01_wall02
  - | at=5.8,0,-1.9 turn=90 wall=1.6,0.9,#e0a060,0.2
  - | at=5.8,0,-1.9 pic=🚧 scale=1.1
s02_fz02_wall01
  - | at=5.8,0,-8.9 turn=90 wall=1.6,0.9,#e0a060,0.2
  - | at=5.8,0,-8.9 pic=🚧 scale=1.1
s02_fz03_wall01
  - | at=2.6,0,-18 turn=90 wall=1.6,0.9,#e0a060,0.2
  - | at=2.6,0,-18 pic=🚧 scale=1.1
s02_fz04_wall01
  - | at=5.8,0,-18 turn=90 wall=1.6,0.9,#e0a060,0.2
  - | at=5.8,0,-18 pic=🚧 scale=1.1
s02_fj05_03
  - | at=2.6,0,-29.6 turn=90 wall=1.6,0.9,#e0a060,0.2
  - | at=2.6,0,-29.6 pic=🚧 scale=1.1

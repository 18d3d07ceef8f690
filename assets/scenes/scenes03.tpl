# Written by tools/layout.py.
Camera
garden
  - | at=-22.7,-0.09,10.1 water=274.2,285,#5cc3ee,#7fd3f4
  - | at=-21.9,-0.08,9.3 floor=135.8,146.6,#c9eefb
  - | at=-22.45,-0.07,9.85 floor=134.7,145.5,#ffffff
  - | at=-22.7,-0.07,10.1 floor=134.2,145,#f8e4b6,#f3dba6
  - | at=-25.45,-0.06,12.85 floor=128.7,139.5,#b9e193,#b0db88
  - | at=-25.45,-0.05,37.3 floor=129.4,5.3,#f6ecd4
  - | at=-26.7,-0.05,21.35 floor=5.3,157.2,#f6ecd4
  - | at=-25.45,-0.04,37.3 floor=128.7,4.6,#8b90a6
  - | at=-26.7,-0.04,21.35 floor=4.6,156.5,#8b90a6
  - | at=-22.2,-0.03,37.3 floor=1.4,0.16,#ffffff
  - | at=-26.7,-0.03,32.8 floor=0.16,1.4,#ffffff
  - | at=-19.2,-0.03,37.3 floor=1.4,0.16,#ffffff
  - | at=-26.7,-0.03,29.8 floor=0.16,1.4,#ffffff
  - | at=-16.2,-0.03,37.3 floor=1.4,0.16,#ffffff
  - | at=-26.7,-0.03,26.8 floor=0.16,1.4,#ffffff
  - | at=-13.2,-0.03,37.3 floor=1.4,0.16,#ffffff
  - | at=-26.7,-0.03,23.8 floor=0.16,1.4,#ffffff
  - | at=-10.2,-0.03,37.3 floor=1.4,0.16,#ffffff
  - | at=-26.7,-0.03,20.8 floor=0.16,1.4,#ffffff
  - | at=-7.2,-0.03,37.3 floor=1.4,0.16,#ffffff
  - | at=-26.7,-0.03,17.8 floor=0.16,1.4,#ffffff
  - | at=-4.2,-0.03,37.3 floor=1.4,0.16,#ffffff
  - | at=-26.7,-0.03,14.8 floor=0.16,1.4,#ffffff
  - | at=-1.2,-0.03,37.3 floor=1.4,0.16,#ffffff
  - | at=-26.7,-0.03,11.8 floor=0.16,1.4,#ffffff
  - | at=1.8,-0.03,37.3 floor=1.4,0.16,#ffffff
  - | at=-26.7,-0.03,8.8 floor=0.16,1.4,#ffffff
  - | at=4.8,-0.03,37.3 floor=1.4,0.16,#ffffff
  - | at=-26.7,-0.03,5.8 floor=0.16,1.4,#ffffff
  - | at=7.8,-0.03,37.3 floor=1.4,0.16,#ffffff
  - | at=-26.7,-0.03,2.8 floor=0.16,1.4,#ffffff
  - | at=10.8,-0.03,37.3 floor=1.4,0.16,#ffffff
  - | at=-26.7,-0.03,-0.2 floor=0.16,1.4,#ffffff
  - | at=13.8,-0.03,37.3 floor=1.4,0.16,#ffffff
  - | at=-26.7,-0.03,-3.2 floor=0.16,1.4,#ffffff
  - | at=16.8,-0.03,37.3 floor=1.4,0.16,#ffffff
  - | at=-26.7,-0.03,-6.2 floor=0.16,1.4,#ffffff
  - | at=19.8,-0.03,37.3 floor=1.4,0.16,#ffffff
  - | at=-26.7,-0.03,-9.2 floor=0.16,1.4,#ffffff
  - | at=22.8,-0.03,37.3 floor=1.4,0.16,#ffffff
  - | at=-26.7,-0.03,-12.2 floor=0.16,1.4,#ffffff
  - | at=25.8,-0.03,37.3 floor=1.4,0.16,#ffffff
  - | at=-26.7,-0.03,-15.2 floor=0.16,1.4,#ffffff
  - | at=28.8,-0.03,37.3 floor=1.4,0.16,#ffffff
  - | at=-26.7,-0.03,-18.2 floor=0.16,1.4,#ffffff
  - | at=31.8,-0.03,37.3 floor=1.4,0.16,#ffffff
  - | at=-26.7,-0.03,-21.2 floor=0.16,1.4,#ffffff
  - | at=34.8,-0.03,37.3 floor=1.4,0.16,#ffffff
  - | at=-26.7,-0.03,-24.2 floor=0.16,1.4,#ffffff
  - | at=37.8,-0.03,37.3 floor=1.4,0.16,#ffffff
  - | at=-26.7,-0.03,-27.2 floor=0.16,1.4,#ffffff
  - | at=-26.7,-0.03,-30.2 floor=0.16,1.4,#ffffff
  - | at=-26.7,-0.03,-33.2 floor=0.16,1.4,#ffffff
  - | at=-26.7,-0.03,-36.2 floor=0.16,1.4,#ffffff
  - | at=-26.7,-0.03,-39.2 floor=0.16,1.4,#ffffff
  - | at=-26.7,-0.03,-42.2 floor=0.16,1.4,#ffffff
  - | at=-26.7,-0.03,-45.2 floor=0.16,1.4,#ffffff
  - | at=-26.7,-0.03,-48.2 floor=0.16,1.4,#ffffff
  - | at=-26.7,-0.03,-51.2 floor=0.16,1.4,#ffffff
  - | at=-26.7,-0.03,-54.2 floor=0.16,1.4,#ffffff
  - | at=7.4,-0.03,32.15 floor=63,5.1,#efe2c0,#e6d6ae
  - | at=-27.8,0,26 pic=🚕 scale=1.5
  - | at=-25.6,0,15 pic=🚌 scale=2.6
  - | at=-27.7,0,7 pic=🛵 scale=1.4
  - | at=-25.6,0,-1 pic=🚙 scale=1.5
  - | at=-27.8,0,-9 pic=🚐 scale=1.9
  - | at=-25.7,0,-20 pic=🚕 scale=1.5
  - | at=-18.2,0,36.6 pic=🚌 scale=2.6
  - | at=-17,0,34.7 pic=🚏 scale=1.7
  - | at=7.6,0,36.6 pic=🚌 scale=2.6
  - | at=10.8,0,34.7 pic=🚏 scale=1.7
  - | at=-7.7,-0.03,21.3 floor=4.8,17.2,#efe2c0,#e6d6ae
  - | at=-7.7,-0.02,14.15 floor=3.4,2.9,#e9b65c
  - | at=-7.7,-0.01,14.07 floor=3.1,2.75,#cf5148
  - | at=-9.85,0,13.1 pic=🏮 scale=1.4
  - | at=-5.55,0,13.1 pic=🏮 scale=1.4
  - | at=-10.9,0,16.6 pic=🪴 scale=1.3
  - | at=-4.5,0,16.6 pic=🪴 scale=1.3
  - | at=-4.5,0,20.6 pic=🌳 scale=1.3
  - | at=-10.9,0,24.6 pic=🪴 scale=1.3
  - | at=-4.5,0,24.6 pic=🪴 scale=1.3
  - | at=-10.9,0,28.6 pic=🌳 scale=1.3
  - | at=-4.5,0,28.6 pic=🌳 scale=1.3
  - | at=-15.4,0,1.15 pic=🌿 scale=0.95
  - | at=-15.4,0,2.24 pic=🌷 scale=0.85
  - | at=-15.4,0,3.33 pic=🌿 scale=0.95
  - | at=-15.4,0,4.42 pic=🌻 scale=0.85
  - | at=-15.4,0,5.51 pic=🌿 scale=0.95
  - | at=-15.4,0,6.6 pic=🌺 scale=0.85
  - | at=-15.4,0,7.69 pic=🌿 scale=0.95
  - | at=-15.4,0,8.78 pic=🌼 scale=0.85
  - | at=-15.4,0,9.87 pic=🌿 scale=0.95
  - | at=-15.4,0,10.96 pic=🌷 scale=0.85
  - | at=-15.4,0,12.05 pic=🌿 scale=0.95
  - | at=-14.07,0,13.4 pic=🌿 scale=0.95
  - | at=-13.02,0,13.4 pic=🌷 scale=0.85
  - | at=-11.97,0,13.4 pic=🌿 scale=0.95
  - | at=-10.92,0,13.4 pic=🌻 scale=0.85
  - | at=-4.6,0,13.4 pic=🌷 scale=0.85
  - | at=-3.55,0,13.4 pic=🌿 scale=0.95
  - | at=-2.49,0,13.4 pic=🌻 scale=0.85
  - | at=-1.44,0,13.4 pic=🌿 scale=0.95
  - | at=-0.39,0,13.4 pic=🌺 scale=0.85
  - | at=0.66,0,13.4 pic=🌿 scale=0.95
  - | at=1.72,0,13.4 pic=🌼 scale=0.85
  - | at=2.77,0,13.4 pic=🌿 scale=0.95
  - | at=3.82,0,13.4 pic=🌷 scale=0.85
  - | at=4.87,0,13.4 pic=🌿 scale=0.95
  - | at=-15.4,0,-6.27 pic=🌿 scale=0.95
  - | at=-15.4,0,-5.21 pic=🌷 scale=0.85
  - | at=-15.4,0,-4.16 pic=🌿 scale=0.95
  - | at=-15.4,0,-3.1 pic=🌻 scale=0.85
  - | at=-15.4,0,-2.04 pic=🌿 scale=0.95
  - | at=-15.4,0,-0.99 pic=🌺 scale=0.85
  - | at=-15.4,0,0.07 pic=🌿 scale=0.95
  - | at=-20.6,0,-21.84 pic=🌿 scale=0.95
  - | at=-20.6,0,-20.73 pic=🌷 scale=0.85
  - | at=-20.6,0,-19.61 pic=🌿 scale=0.95
  - | at=-20.6,0,-18.5 pic=🌻 scale=0.85
  - | at=-20.6,0,-17.39 pic=🌿 scale=0.95
  - | at=-20.6,0,-16.27 pic=🌺 scale=0.85
  - | at=-20.6,0,-15.16 pic=🌿 scale=0.95
  - | at=-20.6,0,-14.04 pic=🌼 scale=0.85
  - | at=-20.6,0,-12.93 pic=🌿 scale=0.95
  - | at=-20.6,0,-11.81 pic=🌷 scale=0.85
  - | at=-20.6,0,-10.7 pic=🌿 scale=0.95
  - | at=-20.6,0,-9.59 pic=🌻 scale=0.85
  - | at=-20.6,0,-8.47 pic=🌿 scale=0.95
  - | at=-20.6,0,-7.36 pic=🌺 scale=0.85
  - | at=-19.28,0,-6 pic=🌿 scale=0.95
  - | at=-18.23,0,-6 pic=🌷 scale=0.85
  - | at=-17.18,0,-6 pic=🌿 scale=0.95
  - | at=-16.12,0,-6 pic=🌻 scale=0.85
  - | at=6,0,-1.4 pic=🌿 scale=0.95
  - | at=7.2,0,-1.4 pic=🌷 scale=0.85
  - | at=8.4,0,-1.4 pic=🌿 scale=0.95
  - | at=4.6,0,-50.47 pic=🌿 scale=0.95
  - | at=4.6,0,-49.41 pic=🌷 scale=0.85
  - | at=4.6,0,-48.35 pic=🌿 scale=0.95
  - | at=4.6,0,-47.29 pic=🌻 scale=0.85
  - | at=4.6,0,-46.23 pic=🌿 scale=0.95
  - | at=4.6,0,-45.17 pic=🌺 scale=0.85
  - | at=4.6,0,-44.11 pic=🌿 scale=0.95
  - | at=4.6,0,-43.06 pic=🌼 scale=0.85
  - | at=4.6,0,-42 pic=🌿 scale=0.95
  - | at=4.6,0,-40.94 pic=🌷 scale=0.85
  - | at=4.6,0,-39.88 pic=🌿 scale=0.95
  - | at=4.6,0,-38.82 pic=🌻 scale=0.85
  - | at=4.6,0,-37.76 pic=🌿 scale=0.95
  - | at=4.6,0,-23.99 pic=🌷 scale=0.85
  - | at=4.6,0,-22.93 pic=🌿 scale=0.95
  - | at=9.57,0,-1.4 pic=🌿 scale=0.95
  - | at=10.71,0,-1.4 pic=🌷 scale=0.85
  - | at=11.85,0,-1.4 pic=🌿 scale=0.95
  - | at=12.99,0,-1.4 pic=🌻 scale=0.85
  - | at=14.13,0,-1.4 pic=🌿 scale=0.95
  - | at=15.27,0,-1.4 pic=🌺 scale=0.85
  - | at=16.41,0,-1.4 pic=🌿 scale=0.95
  - | at=17.55,0,-1.4 pic=🌼 scale=0.85
  - | at=18.69,0,-1.4 pic=🌿 scale=0.95
  - | at=19.83,0,-1.4 pic=🌷 scale=0.85
  - | at=20.94,0,0.2 pic=🌿 scale=0.95
  - | at=22.02,0,0.2 pic=🌷 scale=0.85
  - | at=23.11,0,0.2 pic=🌿 scale=0.95
  - | at=24.19,0,0.2 pic=🌻 scale=0.85
  - | at=25.27,0,0.2 pic=🌿 scale=0.95
  - | at=26.36,0,0.2 pic=🌺 scale=0.85
  - | at=27.44,0,0.2 pic=🌿 scale=0.95
  - | at=28.52,0,0.2 pic=🌼 scale=0.85
  - | at=29.61,0,0.2 pic=🌿 scale=0.95
  - | at=30.69,0,0.2 pic=🌷 scale=0.85
  - | at=31.77,0,0.2 pic=🌿 scale=0.95
  - | at=32.86,0,0.2 pic=🌻 scale=0.85
  - | at=-10.2,0,-36.07 pic=🌿 scale=0.95
  - | at=-10.2,0,-35.02 pic=🌷 scale=0.85
  - | at=-10.2,0,-33.96 pic=🌿 scale=0.95
  - | at=-10.2,0,-32.91 pic=🌻 scale=0.85
  - | at=-10.2,0,-31.85 pic=🌿 scale=0.95
  - | at=-10.2,0,-30.8 pic=🌺 scale=0.85
  - | at=-10.2,0,-29.75 pic=🌿 scale=0.95
  - | at=-10.2,0,-28.69 pic=🌼 scale=0.85
  - | at=-10.2,0,-27.64 pic=🌿 scale=0.95
  - | at=-10.2,0,-26.58 pic=🌷 scale=0.85
  - | at=-10.2,0,-25.53 pic=🌿 scale=0.95
  - | at=-8.87,0,-24.2 pic=🌿 scale=0.95
  - | at=-7.81,0,-24.2 pic=🌷 scale=0.85
  - | at=-6.76,0,-24.2 pic=🌿 scale=0.95
  - | at=-5.7,0,-24.2 pic=🌻 scale=0.85
  - | at=-4.64,0,-24.2 pic=🌿 scale=0.95
  - | at=-3.59,0,-24.2 pic=🌺 scale=0.85
  - | at=-2.53,0,-24.2 pic=🌿 scale=0.95
  - | at=-1.47,0,-24.2 pic=🌼 scale=0.85
  - | at=-0.41,0,-24.2 pic=🌿 scale=0.95
  - | at=0.64,0,-24.2 pic=🌷 scale=0.85
  - | at=1.7,0,-24.2 pic=🌿 scale=0.95
  - | at=2.76,0,-24.2 pic=🌻 scale=0.85
  - | at=3.81,0,-24.2 pic=🌿 scale=0.95
  - | at=9.55,0,-37 pic=🌿 scale=0.95
  - | at=10.66,0,-37 pic=🌷 scale=0.85
  - | at=11.77,0,-37 pic=🌿 scale=0.95
  - | at=12.88,0,-37 pic=🌻 scale=0.85
  - | at=13.98,0,-37 pic=🌿 scale=0.95
  - | at=15.09,0,-37 pic=🌺 scale=0.85
  - | at=16.2,0,-37 pic=🌿 scale=0.95
  - | at=17.31,0,-37 pic=🌼 scale=0.85
  - | at=18.42,0,-37 pic=🌿 scale=0.95
  - | at=19.52,0,-37 pic=🌷 scale=0.85
  - | at=20.63,0,-37 pic=🌿 scale=0.95
  - | at=21.74,0,-37 pic=🌻 scale=0.85
  - | at=22.85,0,-37 pic=🌿 scale=0.95
  - | at=42.4,0,-59.2 pic=🌴 scale=4
  - | at=38.2,0,-60.4 pic=🏖 scale=2.6
  - | at=42.4,0,-56.2 pic=🏖 scale=2.6
  - | at=34,0,-59.2 pic=🌴 scale=3.6
  - | at=41.2,0,-52 pic=🌴 scale=3.6
  - | at=29.8,0,-60.4 pic=⛱ scale=1.9
  - | at=42.4,0,-47.8 pic=⛱ scale=1.9
  - | at=25.6,0,-59.2 pic=🌴 scale=4
  - | at=41.2,0,-43.6 pic=🌴 scale=4
  - | at=21.4,0,-60.4 pic=🏖 scale=2.6
  - | at=42.4,0,-39.4 pic=🏖 scale=2.6
  - | at=17.2,0,-59.2 pic=🌴 scale=3.6
  - | at=41.2,0,-35.2 pic=🌴 scale=3.6
  - | at=13,0,-60.4 pic=⛱ scale=1.9
  - | at=42.4,0,-31 pic=⛱ scale=1.9
  - | at=8.8,0,-59.2 pic=🌴 scale=4
  - | at=41.2,0,-26.8 pic=🌴 scale=4
  - | at=4.6,0,-60.4 pic=🏖 scale=2.6
  - | at=42.4,0,-22.6 pic=🏖 scale=2.6
  - | at=0.4,0,-59.2 pic=🌴 scale=3.6
  - | at=41.2,0,-18.4 pic=🌴 scale=3.6
  - | at=-3.8,0,-60.4 pic=⛱ scale=1.9
  - | at=42.4,0,-14.2 pic=⛱ scale=1.9
  - | at=-8,0,-59.2 pic=🌴 scale=4
  - | at=41.2,0,-10 pic=🌴 scale=4
  - | at=-12.2,0,-60.4 pic=🏖 scale=2.6
  - | at=42.4,0,-5.8 pic=🏖 scale=2.6
  - | at=-16.4,0,-59.2 pic=🌴 scale=3.6
  - | at=41.2,0,-1.6 pic=🌴 scale=3.6
  - | at=-20.6,0,-60.4 pic=⛱ scale=1.9
  - | at=42.4,0,2.6 pic=⛱ scale=1.9
  - | at=-24.8,0,-59.2 pic=🌴 scale=4
  - | at=41.2,0,6.8 pic=🌴 scale=4
  - | at=-29,0,-60.4 pic=🏖 scale=2.6
  - | at=42.4,0,11 pic=🏖 scale=2.6
  - | at=-33.2,0,-59.2 pic=🌴 scale=3.6
  - | at=41.2,0,15.2 pic=🌴 scale=3.6
  - | at=-37.4,0,-60.4 pic=⛱ scale=1.9
  - | at=42.4,0,19.4 pic=⛱ scale=1.9
  - | at=-41.6,0,-59.2 pic=🌴 scale=4
  - | at=41.2,0,23.6 pic=🌴 scale=4
  - | at=-45.8,0,-60.4 pic=🏖 scale=2.6
  - | at=42.4,0,27.8 pic=🏖 scale=2.6
  - | at=-50,0,-59.2 pic=🌴 scale=3.6
  - | at=-54.2,0,-60.4 pic=⛱ scale=1.9
  - | at=42.4,0,36.2 pic=⛱ scale=1.9
  - | at=-58.4,0,-59.2 pic=🌴 scale=4
  - | at=41.2,0,40.4 pic=🌴 scale=4
  - | at=-62.6,0,-60.4 pic=🏖 scale=2.6
  - | at=42.4,0,44.6 pic=🏖 scale=2.6
  - | at=-66.8,0,-59.2 pic=🌴 scale=3.6
  - | at=41.2,0,48.8 pic=🌴 scale=3.6
  - | at=-71,0,-60.4 pic=⛱ scale=1.9
  - | at=42.4,0,53 pic=⛱ scale=1.9
  - | at=-75.2,0,-59.2 pic=🌴 scale=4
  - | at=41.2,0,57.2 pic=🌴 scale=4
  - | at=-79.4,0,-60.4 pic=🏖 scale=2.6
  - | at=42.4,0,61.4 pic=🏖 scale=2.6
  - | at=-83.6,0,-59.2 pic=🌴 scale=3.6
  - | at=41.2,0,65.6 pic=🌴 scale=3.6
  - | at=-87.8,0,-60.4 pic=⛱ scale=1.9
  - | at=42.4,0,69.8 pic=⛱ scale=1.9
  - | at=41.2,0,74 pic=🌴 scale=4
  - | at=42.4,0,78.2 pic=🏖 scale=2.6
  - | at=41.2,0,82.4 pic=🌴 scale=3.6
  - | at=30.4,-0.09,-68.4 pic=⛵ scale=3.6
  - | at=49.4,-0.09,-45.4 pic=⛵ scale=3
  - | at=10.4,-0.09,-70.4 pic=🚤 scale=2
  - | at=51.4,-0.09,-22.4 pic=🛥 scale=3
  - | at=-7.6,-0.09,-71.4 pic=⛵ scale=3.4
  - | at=18.44,0,10.07 pic=🌲 scale=3.23
  - | at=-20.16,0,-52.38 pic=🌳 scale=3.52
  - | at=11.26,0,23.26 pic=🌲 scale=3.43
  - | at=-11.84,0,-42.44 pic=🌲 scale=3.74
  - | at=34.58,0,-16.51 pic=🌿 scale=0.8
  - | at=-35.18,0,24.38 pic=🌳 scale=3.28
  - | at=12.32,0,-29 pic=🌳 scale=3.32
  - | at=31.7,0,18.41 pic=🌳 scale=3.43
  - | at=-17.76,0,-35.17 pic=🌳 scale=3.54
  - | at=17.04,0,-52.76 pic=🌲 scale=3.3
  - | at=34.55,0,-53.4 pic=🌳 scale=3.51
  - | at=2.75,0,-55.71 pic=🌳 scale=3.81
  - | at=-10.95,0,-52.87 pic=🌴 scale=3.64
  - | at=27.76,0,13.58 pic=🌴 scale=3.93
  - | at=2.4,0,21.03 pic=🌴 scale=3.61
  - | at=-17.16,0,-42.93 pic=🌳 scale=2.94
  - | at=7.77,0,5.58 pic=🌲 scale=3.23
  - | at=-33.18,0,-15.64 pic=🌳 scale=3.61
  - | at=-22.4,0,-33.09 pic=🌳 scale=2.9
  - | at=14.66,0,19.01 pic=🌳 scale=3.35
  - | at=32.66,0,1.36 pic=🌿 scale=0.85
  - | at=-34.4,0,11.6 pic=🌳 scale=3.32
  - | at=-21.18,0,20.47 pic=🌳 scale=3.82
  - | at=-31.38,0,6.87 pic=🌴 scale=3.39
  - | at=-6.69,0,-43.91 pic=🌳 scale=3.33
  - | at=21.48,0,15.37 pic=🌴 scale=3.45
  - | at=34.92,0,-41.97 pic=🌲 scale=3.24
  - | at=31.37,0,11.21 pic=🌳 scale=3.33
  - | at=-13.96,0,-33.08 pic=🌺 scale=0.75
  - | at=-6.01,0,42.12 pic=🌳 scale=3.18
  - | at=17.18,0,23.86 pic=🌴 scale=3.87
  - | at=-22.5,0,-5.65 pic=🌻 scale=0.78
  - | at=-19.22,0,5.29 pic=🌿 scale=0.78
  - | at=-22.73,0,-46.6 pic=🌴 scale=3.92
  - | at=17.96,0,3.83 pic=🌷 scale=0.78
  - | at=19.05,0,1.84 pic=🌺 scale=0.85
  - | at=-31.81,0,-6.7 pic=🌴 scale=3.73
  - | at=35.46,0,-19.8 pic=🌴 scale=3.65
  - | at=-20.73,0,10.73 pic=🌴 scale=3.71
  - | at=-16.79,0,-25.06 pic=🌲 scale=3.5
  - | at=22.85,0,8.46 pic=🌴 scale=3.61
  - | at=8.14,0,27.64 pic=🌳 scale=3.39
  - | at=27.33,0,-34.85 pic=🌲 scale=3.11
  - | at=-2.09,0,-39.5 pic=🌴 scale=3.87
  - | at=37.22,0,-34.63 pic=🌲 scale=3.28
  - | at=19.65,0,27.45 pic=🌳 scale=3.11
  - | at=22.8,0,-32.93 pic=🌴 scale=3.53
  - | at=10.08,0,10.16 pic=🌲 scale=3.27
  - | at=35.74,0,21.31 pic=🌲 scale=3.23
  - | at=11.97,0,14.09 pic=🌴 scale=3.4
  - | at=-31.81,0,19.61 pic=🌴 scale=3.69
  - | at=-12.45,0,26.61 pic=🌳 scale=3.66
  - | at=2.88,0,-51.35 pic=🌳 scale=3.56
  - | at=-31.04,0,-42.16 pic=🌳 scale=3.34
  - | at=-8.42,0,-55.75 pic=🌳 scale=3.42
  - | at=1.86,0,26.18 pic=🌳 scale=3.28
  - | at=22.99,0,24.03 pic=🌳 scale=3.58
  - | at=8.56,0,18.15 pic=🌳 scale=3
  - | at=3.97,0,16.65 pic=🌳 scale=3.41
  - | at=-10.91,0,-48.93 pic=🌲 scale=3.47
  - | at=-21.21,0,-25.06 pic=🌲 scale=3.42
  - | at=7.78,0,13.27 pic=🌴 scale=3.41
  - | at=24.96,0,-44.14 pic=🌴 scale=3.52
  - | at=-19.29,0,-3.44 pic=🌿 scale=0.87
  - | at=-18.74,0,-29.03 pic=🌲 scale=3.41
  - | at=-15.19,0,-53.01 pic=🌳 scale=3.33
  - | at=-32.33,0,-1.1 pic=🌲 scale=3.53
  - | at=-33.91,0,-22.37 pic=🌳 scale=3.49
  - | at=36.06,0,-3.25 pic=🌳 scale=3.86
  - | at=9.43,0,-54.33 pic=🌲 scale=3.52
  - | at=-17.65,0,27.59 pic=🌳 scale=3.17
  - | at=-13.75,0,14.47 pic=🌿 scale=0.77
  - | at=-34.95,0,2.44 pic=🌳 scale=3.17
  - | at=-12.03,0,-24.69 pic=🌼 scale=0.84
  - | at=29.43,0,3.52 pic=🌷 scale=0.77
  - | at=11.29,0,0.75 pic=🌿 scale=0.82
  - | at=26.4,0,4.7 pic=🌳 scale=3.47
  - | at=31.29,0,7.21 pic=🌲 scale=3.16
  - | at=-0.15,0,-48.54 pic=🌲 scale=3.25
  - | at=36.65,0,28.17 pic=🌲 scale=3.49
  - | at=-11.98,0,-29.04 pic=🌷 scale=0.8
  - | at=27.66,0,18.29 pic=🌳 scale=3.5
  - | at=23.53,0,41.51 pic=🌳 scale=3.31
  - | at=14.16,0,10.41 pic=🌴 scale=3.32
  - | at=32.91,0,25.94 pic=🌳 scale=3.13
  - | at=37.39,0,7.62 pic=🌴 scale=3.57
  - | at=26.66,0,-38.72 pic=🌲 scale=3.61
  - | at=-3.67,0,-52.81 pic=🌴 scale=3.63
  - | at=-13.5,0,42.33 pic=🌴 scale=3.81
  - | at=26.1,0,-48.32 pic=🌳 scale=3.76
  - | at=30.45,0,-45.43 pic=🌳 scale=3.14
  - | at=-18.94,0,42.03 pic=🌲 scale=3.5
  - | at=36.1,0,42.16 pic=🌳 scale=3.27
  - | at=37.65,0,-13.98 pic=🌳 scale=3.93
  - | at=-22.05,0,3.65 pic=🌳 scale=2.92
  - | at=2.73,0,-42.58 pic=🌷 scale=0.77
  - | at=-17.94,0,-48.32 pic=🌳 scale=3.32
  - | at=30.03,0,-28.42 pic=🌳 scale=3.36
  - | at=37.38,0,-29 pic=🌳 scale=3.44
  - | at=-32.71,0,-10.68 pic=🌳 scale=3.4
  - | at=19.62,0,-28.67 pic=🌳 scale=3.13
  - | at=-31.53,0,-33.73 pic=🌳 scale=3.32
  - | at=17.88,0,-35.03 pic=🌿 scale=0.86
  - | at=28.04,0,-55.22 pic=🌳 scale=3.38
  - | at=-34.19,0,-45.82 pic=🌴 scale=3.71
  - | at=-17.31,0,9.31 pic=🌿 scale=0.85
  - | at=-22.06,0,-0.65 pic=🌳 scale=2.95
  - | at=34.27,0,-48.23 pic=🌴 scale=3.28
  - | at=-17.3,0,2.76 pic=🌿 scale=0.77
  - | at=-34.57,0,41.54 pic=🌳 scale=3.17
  - | at=15.4,0,2.72 pic=🌼 scale=0.83
  - | at=-5.79,0,-37.72 pic=🌿 scale=0.78
  - | at=-35.06,0,15.89 pic=🌳 scale=3.58
  - | at=28.33,0,22.87 pic=🌴 scale=3.54
  - | at=34.73,0,2.85 pic=🌲 scale=3.46
  - | at=33.24,0,-37.28 pic=🌴 scale=3.76
  - | at=-17.01,0,-3.53 pic=🌻 scale=0.72
  - | at=-20.99,0,16.21 pic=🌳 scale=3.89
  - | at=36.69,0,-7.77 pic=🌳 scale=2.97
  - | at=-22.95,0,-13.64 pic=🌷 scale=0.73
  - | at=36.53,0,14.46 pic=🌴 scale=3.82
  - | at=-11.71,0,-31.67 pic=🌿 scale=0.84
  - | at=31.66,0,-33.42 pic=🌳 scale=3.38
  - | at=25.43,0,27.56 pic=🌲 scale=3.28
  - | at=-34.7,0,-27.4 pic=🌳 scale=3.6
  - | at=-13.77,0,16.92 pic=🌿 scale=0.84
  - | at=-17.52,0,17.23 pic=🌻 scale=0.86
  - | at=-5.45,0,-49.08 pic=🌴 scale=3.44
  - | at=20.91,0,3.32 pic=🌿 scale=0.78
  - | at=35.27,0,-25.48 pic=🌳 scale=3.74
  - | at=-35,0,-37.4 pic=🌲 scale=3.33
  - | at=6.15,0,21.96 pic=🌴 scale=3.49
  - | at=27.62,0,42.16 pic=🌲 scale=3.35
  - | at=18.03,0,-32.83 pic=🌷 scale=0.79
  - | at=-31.33,0,24.46 pic=🌳 scale=3.67
  - | at=-1.59,0,42.25 pic=🌴 scale=3.5
  - | at=-11.55,0,-37.99 pic=🌳 scale=3.42
  - | at=-2.72,0,-45.06 pic=🌳 scale=3.75
  - | at=-22.84,0,-10.28 pic=🌷 scale=0.76
  - | at=11.4,0,42.15 pic=🌳 scale=3.95
  - | at=3.04,0,42.5 pic=🌳 scale=3.81
  - | at=-20.86,0,-41.91 pic=🌲 scale=3.57
  - | at=-14.18,0,-29.28 pic=🌷 scale=0.82
  - | at=30.77,0,-52.15 pic=🌴 scale=3.79
  - | at=-30.91,0,-19.91 pic=🌳 scale=3.91
  - | at=-21.53,0,28.37 pic=🌳 scale=3.2
  - | at=26.19,0,-26.9 pic=🌻 scale=0.73
  - | at=-32.14,0,-51.29 pic=🌳 scale=3.39
  - | at=-35.8,0,-41.37 pic=🌲 scale=3.39
  - | at=13.24,0,-52.58 pic=🌷 scale=0.86
  - | at=37.72,0,-46.22 pic=🌳 scale=3.66
  - | at=12.88,0,-33 pic=🌻 scale=0.72
  - | at=-35.47,0,-3.42 pic=🌳 scale=3.59
  - | at=19.7,0,5.93 pic=🌳 scale=3.15
  - | at=12.49,0,27.03 pic=🌴 scale=3.43
  - | at=-16.98,0,12.94 pic=🌷 scale=0.85
  - | at=13.94,0,-55.67 pic=🌳 scale=3.55
  - | at=-30.75,0,-55.73 pic=🌳 scale=3.11
  - | at=-17.13,0,21.19 pic=🌴 scale=3.44
  - | at=-14.58,0,-45.77 pic=🌴 scale=3.84
  - | at=-7.86,0,-39.96 pic=🌲 scale=3.57
  - | at=16.69,0,0.57 pic=🌿 scale=0.79
  - | at=14.21,0,-35.18 pic=🌺 scale=0.78
  - | at=-22.24,0,-18.79 pic=🌿 scale=0.84
  - | at=-35.5,0,-31.77 pic=🌲 scale=3.34
  - | at=23.92,0,12.42 pic=🌴 scale=3.62
  - | at=7.89,0,1.81 pic=🌻 scale=0.79
  - | at=14.93,0,5.81 pic=🌳 scale=3.53
  - | at=10.57,0,-35.88 pic=🌺 scale=0.86
  - | at=22.81,0,-52.73 pic=🌴 scale=3.26
  - | at=19.07,0,19.44 pic=🌳 scale=3.33
  - | at=26.83,0,9.32 pic=🌳 scale=3.75
  - | at=0.4,0,16.78 pic=🌼 scale=0.79
  - | at=16.69,0,14.23 pic=🌲 scale=3.28
  - | at=24.28,0,1.39 pic=🌻 scale=0.78
  - | at=-17.52,0,-0.09 pic=🌿 scale=0.8
  - | at=15.16,0,-31.55 pic=🌳 scale=3.65
  - | at=6.62,0,9.39 pic=🌷 scale=0.84
  - | at=23.69,0,-28.76 pic=🌳 scale=2.91
  - | at=-22.13,0,-21.39 pic=🌻 scale=0.82
  - | at=30.01,0,-41.39 pic=🌴 scale=3.94
  - | at=1.38,0,-44.45 pic=🌷 scale=0.84
  - | at=-35.5,0,-54.86 pic=🌴 scale=3.48
  - | at=-30.61,0,42.4 pic=🌲 scale=3.2
  - | at=-30.69,0,2.36 pic=🌲 scale=3.25
  - | at=10.71,0,2.99 pic=🌻 scale=0.79
  - | at=17.66,0,42.06 pic=🌲 scale=3.61
  - | at=-3.05,0,26.31 pic=🌲 scale=3.43
  - | at=20.77,0,-35.93 pic=🌿 scale=0.84
  - | at=-1.62,0,15.44 pic=🌼 scale=0.86
  - | at=-21.8,0,-38.15 pic=🌲 scale=3.21
  - | at=2.38,0,-38.11 pic=🌷 scale=0.88
  - | at=-35.62,0,7.45 pic=🌳 scale=3.51
  - | at=13.72,0,1.14 pic=🌼 scale=0.74
  - | at=23.15,0,19.37 pic=🌴 scale=3.87
  - | at=-15.76,0,-38.95 pic=🌲 scale=3.32
  - | at=29.54,0,1.29 pic=🌿 scale=0.83
  - | at=-1.6,0,21 pic=⛲ scale=3.6
  - | at=-13.4,0,21 pic=⛲ scale=3.6
plots
  - | at=7.2,-0.01,-12.3 floor=3.6,20.2,#e9edd2,#e2e8c9
  - | at=14.7,-0.01,-12.8 floor=11.4,3.6,#e9edd2,#e2e8c9
  - | at=26.9,-0.01,-12.8 floor=13,3.6,#e9edd2,#e2e8c9
  - | at=7.2,-0.01,-36.7 floor=3.6,28.6,#e9edd2,#e2e8c9
  plot_1003
    - | at=-10.6,-0.01,-20.1 floor=18.4,4.6,#d9f0fc,#cae8fa
    - | at=-10.6,-0.01,-22.29 floor=18.4,0.22,#ffffff
    - | at=-10.6,-0.01,-17.91 floor=18.4,0.22,#ffffff
    - | at=-19.69,-0.01,-20.1 floor=0.22,4.16,#ffffff
    - | at=-1.51,-0.01,-20.1 floor=0.22,4.16,#ffffff
    - | at=-6.2,0,-20.9
      - | at=0,0,-1.08 wall=1.2,1.7,#ffffff,0.1 box=1.3,1.7,0.1 boxat=0,0.85,0 click=1003
      - | at=0,1.05,-0.95 pic=🚿 scale=1.35 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1003
    - | at=-9.33,0,-20.9
      - | at=0,0,-1.08 wall=1.2,1.7,#ffffff,0.1 box=1.3,1.7,0.1 boxat=0,0.85,0 click=1003
      - | at=0,1.05,-0.95 pic=🚿 scale=1.35 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1003
    - | at=-12.45,0,-20.9
      - | at=0,0,-1.08 wall=1.2,1.7,#ffffff,0.1 box=1.3,1.7,0.1 boxat=0,0.85,0 click=1003
      - | at=0,1.05,-0.95 pic=🚿 scale=1.35 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1003
    - | at=-15.58,0,-20.9
      - | at=0,0,-1.08 wall=1.2,1.7,#ffffff,0.1 box=1.3,1.7,0.1 boxat=0,0.85,0 click=1003
      - | at=0,1.05,-0.95 pic=🚿 scale=1.35 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1003
    - | at=-18.71,0,-20.9
      - | at=0,0,-1.08 wall=1.2,1.7,#ffffff,0.1 box=1.3,1.7,0.1 boxat=0,0.85,0 click=1003
      - | at=0,1.05,-0.95 pic=🚿 scale=1.35 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1003
    - | at=-10.6,0,-20.1 pic=🚿 scale=3.2 paint=#ffffff50
    - | at=-10.6,0,-20.1 locked price=1003 click=1003
      - | img 20x20 = 🔒
      price | text
    - | at=-10.6,0,-20.1 box=18.4,0.4,4.6 boxat=0,0,0 click=1003
  plot_1004
    - | at=14.7,-0.01,-6.6 floor=11.4,8.8,#e8e0f9,#ded3f5
    - | at=14.7,-0.01,-10.89 floor=11.4,0.22,#ffffff
    - | at=14.7,-0.01,-2.31 floor=11.4,0.22,#ffffff
    - | at=9.11,-0.01,-6.6 floor=0.22,8.36,#ffffff
    - | at=20.29,-0.01,-6.6 floor=0.22,8.36,#ffffff
    - | at=11.6,0,-9.3
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
    - | at=14.8,0,-9.3
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
    - | at=18,0,-9.3
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
    - | at=13.2,0,-4
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
    - | at=16.4,0,-4
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
    - | at=14.7,0,-6.6 pic=🧽 scale=3.2 paint=#ffffff50
    - | at=13.56,0,-6.6 locked price=1004 click=1004
      - | img 20x20 = 🔒
      price | text
    - | at=14.7,0,-6.6 box=11.4,0.4,8.8 boxat=0,0,0 click=1004
  plot_1006
    - | at=14.7,-0.01,-20 floor=11.4,10.8,#f7d9b8,#f3cea9
    - | at=14.7,-0.01,-25.29 floor=11.4,0.22,#ffffff
    - | at=14.7,-0.01,-14.71 floor=11.4,0.22,#ffffff
    - | at=9.11,-0.01,-20 floor=0.22,10.36,#ffffff
    - | at=20.29,-0.01,-20 floor=0.22,10.36,#ffffff
    - | at=11.6,0,-23.4
      - | at=0.15,0,-0.15 pic=🪵 scale=1.25 paint=#ffffffb4
      - | at=0.65,0,-0.5 pic=🪣 scale=0.6 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1006
    - | at=14.8,0,-23.4
      - | at=0.15,0,-0.15 pic=🪵 scale=1.25 paint=#ffffffb4
      - | at=0.65,0,-0.5 pic=🪣 scale=0.6 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1006
    - | at=18,0,-23.4
      - | at=0.15,0,-0.15 pic=🪵 scale=1.25 paint=#ffffffb4
      - | at=0.65,0,-0.5 pic=🪣 scale=0.6 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1006
    - | at=13.2,0,-16.6
      - | at=0.15,0,-0.15 pic=🪵 scale=1.25 paint=#ffffffb4
      - | at=-0.65,0,0.5 pic=🪣 scale=0.6 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1006
    - | at=16.4,0,-16.6
      - | at=0.15,0,-0.15 pic=🪵 scale=1.25 paint=#ffffffb4
      - | at=-0.65,0,0.5 pic=🪣 scale=0.6 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1006
    - | at=14.7,0,-20 pic=🔥 scale=3.2 paint=#ffffff50
    - | at=14.7,0,-20 locked price=1006 click=1006
      - | img 20x20 = 🔒
      price | text
    - | at=14.7,0,-20 box=11.4,0.4,10.8 boxat=0,0,0 click=1006
  plot_1007
    - | at=26.9,-0.01,-5.8 floor=13,10.4,#eaf5d7,#deefc5
    - | at=26.9,-0.01,-10.89 floor=13,0.22,#ffffff
    - | at=26.9,-0.01,-0.71 floor=13,0.22,#ffffff
    - | at=20.51,-0.01,-5.8 floor=0.22,9.96,#ffffff
    - | at=33.29,-0.01,-5.8 floor=0.22,9.96,#ffffff
    - | at=22.6,0,-2.8
      - | at=0.15,0,-0.15 pic=🪑 scale=1.3 paint=#ffffffb4
      - | at=0,0,0.62 wall=1.03,0.7,#f1dbc6,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
      - | at=0,0.7,0.62 pic=🍜 scale=0.85 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1007
    - | at=24.75,0,-2.8
      - | at=0.15,0,-0.15 pic=🪑 scale=1.3 paint=#ffffffb4
      - | at=0,0,0.62 wall=1.03,0.7,#f1dbc6,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
      - | at=0,0.7,0.62 pic=🍣 scale=0.85 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1007
    - | at=26.9,0,-2.8
      - | at=0.15,0,-0.15 pic=🪑 scale=1.3 paint=#ffffffb4
      - | at=0,0,0.62 wall=1.03,0.7,#f1dbc6,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
      - | at=0,0.7,0.62 pic=🍱 scale=0.85 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1007
    - | at=29.05,0,-2.8
      - | at=0.15,0,-0.15 pic=🪑 scale=1.3 paint=#ffffffb4
      - | at=0,0,0.62 wall=1.03,0.7,#f1dbc6,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
      - | at=0,0.7,0.62 pic=🥟 scale=0.85 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1007
    - | at=31.2,0,-2.8
      - | at=0.15,0,-0.15 pic=🪑 scale=1.3 paint=#ffffffb4
      - | at=0,0,0.62 wall=1.03,0.7,#f1dbc6,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
      - | at=0,0.7,0.62 pic=🍛 scale=0.85 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1007
    - | at=26.9,0,-5.8 pic=🍜 scale=3.2 paint=#ffffff50
    - | at=23,0,-6.84 locked price=1007 click=1007
      - | img 20x20 = 🔒
      price | text
    - | at=26.9,0,-5.8 box=13,0.4,10.4 boxat=0,0,0 click=1007
  plot_1008
    - | at=26.9,-0.01,-20.3 floor=13,11.4,#fce0eb,#f9d2e1
    - | at=26.9,-0.01,-25.89 floor=13,0.22,#ffffff
    - | at=26.9,-0.01,-14.71 floor=13,0.22,#ffffff
    - | at=20.51,-0.01,-20.3 floor=0.22,10.96,#ffffff
    - | at=33.29,-0.01,-20.3 floor=0.22,10.96,#ffffff
    - | at=21.9,0,-23.2
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
      - | at=0,0,-0.95 pic=💐 scale=1 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1008
    - | at=24.33,0,-23.2
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
      - | at=0,0,-0.95 pic=💐 scale=1 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1008
    - | at=26.77,0,-23.2
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
      - | at=0,0,-0.95 pic=💐 scale=1 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1008
    - | at=29.2,0,-23.2
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
      - | at=0,0,-0.95 pic=💐 scale=1 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1008
    - | at=31.6,0,-23.2
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
      - | at=0,0,-0.95 pic=💐 scale=1 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1008
    - | at=26.9,0,-20.3 pic=💆 scale=3.2 paint=#ffffff50
    - | at=26.9,0,-23.72 locked price=1008 click=1008
      - | img 20x20 = 🔒
      price | text
    - | at=26.9,0,-20.3 box=13,0.4,11.4 boxat=0,0,0 click=1008
  plot_1009
    - | at=-2,-0.01,-30.8 floor=14.8,11.6,#d3ddfa,#c5d1f7
    - | at=-2,-0.01,-36.49 floor=14.8,0.22,#ffffff
    - | at=-2,-0.01,-25.11 floor=14.8,0.22,#ffffff
    - | at=-9.29,-0.01,-30.8 floor=0.22,11.16,#ffffff
    - | at=5.29,-0.01,-30.8 floor=0.22,11.16,#ffffff
    - | at=2.8,0,-34.6
      - | at=0,0,-0.75 pic=🕹️ scale=1.7 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1009
    - | at=-1.8,0,-34.6
      - | at=0,0,-0.75 pic=🎰 scale=1.7 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1009
    - | at=-6.4,0,-34.6
      - | at=0,0,-0.75 pic=🕹️ scale=1.7 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1009
    - | at=0.5,0,-27
      - | at=0,0,0.75 pic=🎰 scale=1.7 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1009
    - | at=-4.1,0,-27
      - | at=0,0,0.75 pic=🕹️ scale=1.7 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1009
    - | at=-2,0,-30.8 pic=🕹️ scale=3.2 paint=#ffffff50
    - | at=2.44,0,-27.32 locked price=1009 click=1009
      - | img 20x20 = 🔒
      price | text
    - | at=-2,0,-30.8 box=14.8,0.4,11.6 boxat=0,0,0 click=1009
  plot_1010
    - | at=16.2,-0.01,-44.6 floor=14.4,13.6,#fce8ce,#f8ddbc
    - | at=16.2,-0.01,-51.29 floor=14.4,0.22,#ffffff
    - | at=16.2,-0.01,-37.91 floor=14.4,0.22,#ffffff
    - | at=9.11,-0.01,-44.6 floor=0.22,13.16,#ffffff
    - | at=23.29,-0.01,-44.6 floor=0.22,13.16,#ffffff
    - | at=12.4,0,-49.1
      - | at=0,0,0.62 wall=0.4,0.6,#fffbf6,0.6 box=1,0.6,0.6 boxat=0,0.3,0 click=1010
      - | at=0,0.6,0.62 pic=🍰 scale=0.7 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1010
    - | at=16.2,0,-49.1
      - | at=0,0,0.62 wall=0.4,0.6,#fffbf6,0.6 box=1,0.6,0.6 boxat=0,0.3,0 click=1010
      - | at=0,0.6,0.62 pic=🍾 scale=0.7 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1010
    - | at=20,0,-49.1
      - | at=0,0,0.62 wall=0.4,0.6,#fffbf6,0.6 box=1,0.6,0.6 boxat=0,0.3,0 click=1010
      - | at=0,0.6,0.62 pic=🍰 scale=0.7 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1010
    - | at=14.3,0,-39.6
      - | at=0,0,-0.62 wall=0.4,0.6,#fffbf6,0.6 box=1,0.6,0.6 boxat=0,0.3,0 click=1010
      - | at=0,0.6,-0.62 pic=🍾 scale=0.7 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1010
    - | at=18.1,0,-39.6
      - | at=0,0,-0.62 wall=0.4,0.6,#fffbf6,0.6 box=1,0.6,0.6 boxat=0,0.3,0 click=1010
      - | at=0,0.6,-0.62 pic=🍰 scale=0.7 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1010
    - | at=16.2,0,-44.6 pic=🎭 scale=3.2 paint=#ffffff50
    - | at=20.52,0,-43.24 locked price=1010 click=1010
      - | img 20x20 = 🔒
      price | text
    - | at=16.2,0,-44.6 box=14.4,0.4,13.6 boxat=0,0,0 click=1010
centre
  - | at=-4.6,0,6.6 floor=20,12,#fbe6bd,#f6dba8
  - | at=-8.9,0,-3.1 floor=11.4,7.4,#fbd3de,#f7c2d1
  - | at=1.1,0,-3.1 floor=8.6,7.4,#fbd3de,#f7c2d1
  - | at=-7.2,0,-14.6 floor=25.2,15.6,#f6fafe,#e4eef8
  - | at=-12.05,0,12.6 wall=5.1,0.35,#f6e6cc,0.24
  - | at=-4.55,0,12.6 wall=2.7,0.35,#f6e6cc,0.24
  - | at=-2.3,0,12.6 wall=1.8,0.35,#f6e6cc,0.24
  - | at=2,0,12.6 wall=6.8,0.35,#f6e6cc,0.24
  - | at=-12.05,0,0.6 wall=5.1,0.7,#e9b877,0.24
  - | at=-5.45,0,0.6 wall=4.5,0.7,#e9b877,0.24
  - | at=-2.3,0,0.6 wall=1.8,0.7,#e9b877,0.24
  - | at=-0.35,0,0.6 wall=2.1,0.7,#e9b877,0.24
  - | at=3.95,0,0.6 wall=2.9,0.7,#e9b877,0.24
  - | at=5.4,0,6.6 turn=90 wall=12,2.1,#e9b877,0.24
  - | at=-14.6,0,6.6 turn=90 wall=12,0.35,#f6e6cc,0.24
  - | at=-12,0,-6.8 wall=5.2,0.7,#f29db8,0.24 box=5.44,0.7,0.24 boxat=0,0.35,0 click=1001
  - | at=-8.35,0,-6.8 wall=2.1,0.7,#f29db8,0.24 box=2.34,0.7,0.24 boxat=0,0.35,0 click=1001
  - | at=-4.35,0,-6.8 wall=2.3,0.7,#f29db8,0.24 box=2.54,0.7,0.24 boxat=0,0.35,0 click=1001
  - | at=-3.2,0,-4.5 turn=90 wall=4.6,0.7,#f29db8,0.24 box=4.84,0.7,0.24 boxat=0,0.35,0 click=1001
  - | at=-3.2,0,-1.4 turn=90 wall=1.6,0.7,#f29db8,0.24 box=1.84,0.7,0.24 boxat=0,0.35,0 click=1001
  - | at=-3.2,0,0 turn=90 wall=1.2,0.7,#f29db8,0.24 box=1.44,0.7,0.24 boxat=0,0.35,0 click=1001
  - | at=-14.6,0,-4.5 turn=90 wall=4.6,0.35,#f6e6cc,0.24
  - | at=-14.6,0,-1.4 turn=90 wall=1.6,0.35,#f6e6cc,0.24
  - | at=-14.6,0,0 turn=90 wall=1.2,0.35,#f6e6cc,0.24
  - | at=-2.3,0,-6.8 wall=1.8,0.7,#f29db8,0.24 box=2.04,0.7,0.24 boxat=0,0.35,0 click=1001
  - | at=0.05,0,-6.8 wall=2.9,0.7,#f29db8,0.24 box=3.14,0.7,0.24 boxat=0,0.35,0 click=1001
  - | at=4.35,0,-6.8 wall=2.1,0.7,#f29db8,0.24 box=2.34,0.7,0.24 boxat=0,0.35,0 click=1001
  - | at=5.4,0,-4.5 turn=90 wall=4.6,0.7,#f29db8,0.24 box=4.84,0.7,0.24 boxat=0,0.35,0 click=1001
  - | at=5.4,0,-1.4 turn=90 wall=1.6,2.1,#f29db8,0.24 box=1.84,2.1,0.24 boxat=0,1.05,0 click=1001
  - | at=5.4,0,0 turn=90 wall=1.2,2.1,#f29db8,0.24 box=1.44,2.1,0.24 boxat=0,1.05,0 click=1001
  - | at=-17.2,0,-6.8 wall=5.2,0.35,#f6e6cc,0.24
  - | at=-17.2,0,-22.4 wall=5.2,2.1,#a9d3f2,0.24 box=5.44,2.1,0.24 boxat=0,1.05,0 click=1003
  - | at=-12,0,-22.4 wall=5.2,2.1,#a9d3f2,0.24 box=5.44,2.1,0.24 boxat=0,1.05,0 click=1003
  - | at=-6.3,0,-22.4 wall=6.2,2.1,#a9d3f2,0.24 box=6.44,2.1,0.24 boxat=0,1.05,0 click=1003
  - | at=-2.3,0,-22.4 wall=1.8,2.1,#a9d3f2,0.24 box=2.04,2.1,0.24 boxat=0,1.05,0 click=1003
  - | at=2,0,-22.4 wall=6.8,2.1,#a9d3f2,0.24
  - | at=5.4,0,-20.1 turn=90 wall=4.6,0.7,#a9d3f2,0.24
  - | at=5.4,0,-17.05 turn=90 wall=1.5,0.7,#a9d3f2,0.24
  - | at=5.4,0,-12.75 turn=90 wall=3.5,0.7,#a9d3f2,0.24
  - | at=5.4,0,-8.9 turn=90 wall=4.2,0.7,#a9d3f2,0.24
  - | at=-19.8,0,-20.1 turn=90 wall=4.6,0.35,#f6e6cc,0.24
  - | at=-19.8,0,-16.2 turn=90 wall=3.2,0.35,#f6e6cc,0.24
  - | at=-19.8,0,-12.8 turn=90 wall=3.6,0.35,#f6e6cc,0.24
  - | at=-19.8,0,-8.9 turn=90 wall=4.2,0.35,#f6e6cc,0.24
  - | at=-7.9,0,-12.3 floor=14.9,8.5,#9fd6f5
  - | at=-7.9,0.01,-12.3 floor=14.6,8.2,#d6f0fd,#bfe5fa
  - | at=-7.9,0.01,-12.3 water=13,6.6
  click_1002 | at=-7.9,0,-12.3 box=13,0.4,6.6 boxat=0,0,0 click=1002
    centerPoint | at=0,0.5,0
  - | at=2,0,-12.3 floor=3.8,3.8,#8fcdf1
  - | at=2,0.01,-12.3 floor=3,3,#ffffff
  - | at=2,0.01,-12.3 floor=2.2,2.2,#f6c667
  - | at=2,0.01,-12.3 floor=1.4,1.4,#8fcdf1
  - | at=2,0.01,-12.3 floor=0.6,0.6,#ffffff
  - | at=-19,0,-7.6 pic=🪴 scale=1.7
  - | at=4.6,0,-21.6 pic=🪴 scale=1.7
  - | at=4.6,0,-7.6 pic=🪴 scale=1.7
  - | at=-15.9,0,-14.6 pic=🧺 scale=0.9
  - | at=-15.9,0,-13.3 pic=🧺 scale=0.9
  - | at=-15.9,0,-12 pic=🧺 scale=0.9
  - | at=-15.9,0,-10.7 pic=🧺 scale=0.9
  - | at=-13.86,0,-6.41 wall=0.42,1.35,#3fbdb6,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-13.65,0.6,-6.14 pic=🟡 scale=0.16
  - | at=-12.91,0,-6.41 wall=0.42,1.35,#35aca8,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-12.7,0.6,-6.14 pic=🟡 scale=0.16
  - | at=-11.96,0,-6.41 wall=0.42,1.35,#3fbdb6,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-11.75,0.6,-6.14 pic=🟡 scale=0.16
  - | at=-11.01,0,-6.41 wall=0.42,1.35,#35aca8,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-10.8,0.6,-6.14 pic=🟡 scale=0.16
  - | at=-10.06,0,-6.41 wall=0.42,1.35,#3fbdb6,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-9.85,0.6,-6.14 pic=🟡 scale=0.16
  - | at=-9.11,0,-6.41 wall=0.42,1.35,#35aca8,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-8.9,0.6,-6.14 pic=🟡 scale=0.16
  - | at=-8.16,0,-6.41 wall=0.42,1.35,#3fbdb6,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-7.95,0.6,-6.14 pic=🟡 scale=0.16
  - | at=-7.21,0,-6.41 wall=0.42,1.35,#35aca8,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-7,0.6,-6.14 pic=🟡 scale=0.16
  - | at=-5.31,0,-6.41 wall=0.42,1.35,#35aca8,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-5.1,0.6,-6.14 pic=🟡 scale=0.16
  - | at=-4.36,0,-6.41 wall=0.42,1.35,#3fbdb6,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-4.15,0.6,-6.14 pic=🟡 scale=0.16
  - | at=-3.59,0,-5.61 turn=90 wall=0.42,1.35,#35aca8,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-3.86,0.6,-5.8 pic=🟡 scale=0.16
  - | at=-3.59,0,-4.66 turn=90 wall=0.42,1.35,#3fbdb6,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-3.86,0.6,-4.85 pic=🟡 scale=0.16
  - | at=-3.59,0,-3.71 turn=90 wall=0.42,1.35,#35aca8,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-3.86,0.6,-3.9 pic=🟡 scale=0.16
  - | at=-3.59,0,-2.76 turn=90 wall=0.42,1.35,#3fbdb6,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-3.86,0.6,-2.95 pic=🟡 scale=0.16
  - | at=-3.59,0,-1.81 turn=90 wall=0.42,1.35,#35aca8,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-3.86,0.6,-2 pic=🟡 scale=0.16
  - | at=-3.59,0,-0.86 turn=90 wall=0.42,1.35,#3fbdb6,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-3.86,0.6,-1.05 pic=🟡 scale=0.16
  - | at=-10.5,0,-3.1 wall=1,0.4,#d8995c,0.4 box=1.4,0.4,0.4 boxat=0,0.2,0 click=1001
  - | at=-10.8,0.4,-3.1 pic=🧺 scale=0.6
  - | at=-10.15,0.4,-3.1 pic=👕 scale=0.5
  - | at=-2.46,0,-6.41 wall=0.42,1.35,#3fbdb6,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-2.25,0.6,-6.14 pic=🟡 scale=0.16
  - | at=-1.51,0,-6.41 wall=0.42,1.35,#35aca8,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-1.3,0.6,-6.14 pic=🟡 scale=0.16
  - | at=-0.56,0,-6.41 wall=0.42,1.35,#3fbdb6,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-0.35,0.6,-6.14 pic=🟡 scale=0.16
  - | at=0.39,0,-6.41 wall=0.42,1.35,#35aca8,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=0.6,0.6,-6.14 pic=🟡 scale=0.16
  - | at=1.34,0,-6.41 wall=0.42,1.35,#3fbdb6,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=1.55,0.6,-6.14 pic=🟡 scale=0.16
  - | at=3.24,0,-6.41 wall=0.42,1.35,#3fbdb6,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=3.45,0.6,-6.14 pic=🟡 scale=0.16
  - | at=4.19,0,-6.41 wall=0.42,1.35,#35aca8,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=4.4,0.6,-6.14 pic=🟡 scale=0.16
  - | at=5.01,0,-5.61 turn=90 wall=0.42,1.35,#35aca8,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=4.74,0.6,-5.8 pic=🟡 scale=0.16
  - | at=5.01,0,-4.66 turn=90 wall=0.42,1.35,#3fbdb6,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=4.74,0.6,-4.85 pic=🟡 scale=0.16
  - | at=5.01,0,-3.71 turn=90 wall=0.42,1.35,#35aca8,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=4.74,0.6,-3.9 pic=🟡 scale=0.16
  - | at=5.01,0,-2.76 turn=90 wall=0.42,1.35,#3fbdb6,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=4.74,0.6,-2.95 pic=🟡 scale=0.16
  - | at=5.01,0,-1.81 turn=90 wall=0.42,1.35,#35aca8,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=4.74,0.6,-2 pic=🟡 scale=0.16
  - | at=5.01,0,-0.86 turn=90 wall=0.42,1.35,#3fbdb6,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=4.74,0.6,-1.05 pic=🟡 scale=0.16
  - | at=2.7,0,-3.1 wall=1,0.4,#d8995c,0.4 box=1.4,0.4,0.4 boxat=0,0.2,0 click=1001
  - | at=2.4,0.4,-3.1 pic=🧺 scale=0.6
  - | at=3.05,0.4,-3.1 pic=👕 scale=0.5
  click_1001 | at=-8.9,0,-3.1 box=11.4,0.4,7.4 boxat=0,0,0 click=1001
    centerPoint | at=0,0.5,0
  - | at=1.1,0,-3.1 box=8.6,0.4,7.4 boxat=0,0,0 click=1001
  - | at=-15,0,-3.1 plate by=20,-46 click=1001
    - | img 20x20 = 🔑
    - | text says=locker_title
  - | at=3.55,0,11.2 turn=90 wall=0.32,0.75,#c88a50,0.4
  - | at=3.55,0.75,11.2 pic=🛎 scale=0.45
  casher_0 | at=4.2,0,11.2 pic=scene/cashier scale=1 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1080
  - | at=3.55,0,10.3 turn=90 wall=0.32,0.75,#c88a50,0.4
  - | at=3.55,0.75,10.3 pic=🛎 scale=0.45
  casher_1 | at=4.2,0,10.3 pic=scene/cashier scale=1 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1080
  - | at=3.55,0,9.4 turn=90 wall=0.32,0.75,#c88a50,0.4
  - | at=3.55,0.75,9.4 pic=🛎 scale=0.45
  casher_2 | at=4.2,0,9.4 pic=scene/cashier scale=1 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1080
  - | at=3.55,0,8.5 turn=90 wall=0.32,0.75,#c88a50,0.4
  - | at=3.55,0.75,8.5 pic=🛎 scale=0.45
  casher_3 | at=4.2,0,8.5 pic=scene/cashier scale=1 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1080
  - | at=3.55,0,7.6 turn=90 wall=0.32,0.75,#c88a50,0.4
  - | at=3.55,0.75,7.6 pic=🛎 scale=0.45
  casher_4 | at=4.2,0,7.6 pic=scene/cashier scale=1 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1080
  - | at=3.55,0,6.7 turn=90 wall=0.32,0.75,#c88a50,0.4
  - | at=3.55,0.75,6.7 pic=🛎 scale=0.45
  casher_5 | at=4.2,0,6.7 pic=scene/cashier scale=1 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1080
  - | at=3.55,0,5.8 turn=90 wall=0.32,0.75,#c88a50,0.4
  - | at=3.55,0.75,5.8 pic=🛎 scale=0.45
  casher_6 | at=4.2,0,5.8 pic=scene/cashier scale=1 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1080
  click_1080 | at=2.7,0,8.5 box=4.2,0.4,6.2 boxat=0,0,0 click=1080
    centerPoint | at=0,0.5,0
  - | at=5.4,2.1,4.8 plate by=0,60 click=1080
    - | img 20x20 = 🪙
    - | text says=casher_title
  - | at=-13.8,0,1.4 pic=🪴 scale=1.7
  - | at=-13.8,0,11.8 pic=🪴 scale=1.7
  - | at=4.6,0,1.4 pic=🪴 scale=1.7
  - | at=4.6,0,11.8 pic=🪴 scale=1.7
  - | at=4.4,0,-19.8 wall=0.5,1.7,#e0564d,0.4
  - | at=4.4,0.75,-19.55 pic=🥤 scale=0.75
  s01_qian | at=4.4,2.5,-19.8
    - | bubble click=1079
      - | img 44x44 = 🪙
  click_1079 | at=4.4,0,-19.8 box=1.2,1.9,1.2 boxat=0,0.75,0 click=1079
    centerPoint | at=0,0.5,0
  - | at=-12.45,0,-21.95 box=15.63,2.5,0.3 boxat=0,1.05,0 click=1003
  - | at=-20.27,0,-21.3 turn=90 wall=1.5,1.1,#e9f7ffc0,0.1
  - | at=-17.14,0,-21.45 turn=90 wall=1.2,1.1,#e9f7ffc0,0.1 box=1.3,1.1,0.1 boxat=0,0.55,0 click=1003
  - | at=-14.02,0,-21.45 turn=90 wall=1.2,1.1,#e9f7ffc0,0.1 box=1.3,1.1,0.1 boxat=0,0.55,0 click=1003
  - | at=-10.89,0,-21.45 turn=90 wall=1.2,1.1,#e9f7ffc0,0.1 box=1.3,1.1,0.1 boxat=0,0.55,0 click=1003
  - | at=-7.76,0,-21.3 turn=90 wall=1.5,1.1,#e9f7ffc0,0.1 box=1.6,1.1,0.1 boxat=0,0.55,0 click=1003
  - | at=-4.63,0,-21.3 turn=90 wall=1.5,1.1,#e9f7ffc0,0.1 box=1.6,1.1,0.1 boxat=0,0.55,0 click=1003
s03_dt01
  - | at=7.2,0,-12.3 floor=3.6,20.2,#f7efdd,#efe3cb
  - | at=7.2,0,-2.2 wall=3.6,0.35,#f6e6cc,0.24
  - | at=9,0,-21.55 turn=90 wall=1.7,0.7,#e6d3b0,0.24
  - | at=9,0,-18.35 turn=90 wall=1.1,0.7,#e6d3b0,0.24
  - | at=9,0,-16.2 turn=90 wall=3.2,0.7,#e6d3b0,0.24
  - | at=9,0,-14.15 turn=90 wall=0.9,0.7,#e6d3b0,0.24
  - | at=9,0,-11.45 turn=90 wall=0.9,0.7,#e6d3b0,0.24
  - | at=9,0,-9.25 turn=90 wall=3.5,0.7,#e6d3b0,0.24
  - | at=9,0,-3.95 turn=90 wall=3.5,0.7,#e6d3b0,0.24
s03_dt02
  - | at=14.7,0,-12.8 floor=11.4,3.6,#f7efdd,#efe3cb
  - | at=14.7,0,-11 wall=11.4,0.7,#a58ee0,0.24 box=11.64,0.7,0.24 boxat=0,0.35,0 click=1004
  - | at=14.7,0,-14.6 wall=11.4,0.7,#e6d3b0,0.24
s03_dt03
  - | at=26.9,0,-12.8 floor=13,3.6,#f7efdd,#efe3cb
  - | at=20.75,0,-11 wall=0.7,0.7,#a4cf77,0.24 box=0.94,0.7,0.24 boxat=0,0.35,0 click=1007
  - | at=23.15,0,-11 wall=0.5,0.7,#a4cf77,0.24 box=0.74,0.7,0.24 boxat=0,0.35,0 click=1007
  - | at=28.4,0,-11 wall=10,0.7,#a4cf77,0.24 box=10.24,0.7,0.24 boxat=0,0.35,0 click=1007
  - | at=20.75,0,-14.6 wall=0.7,0.7,#e6d3b0,0.24
  - | at=23.15,0,-14.6 wall=0.5,0.7,#e6d3b0,0.24
  - | at=28.4,0,-14.6 wall=10,0.7,#e6d3b0,0.24
  - | at=33.4,0,-12.8 turn=90 wall=3.6,2.1,#e6d3b0,0.24
s03_dt04
  - | at=7.2,0,-36.7 floor=3.6,28.6,#f7efdd,#efe3cb
  - | at=7.2,0,-51 wall=3.6,2.1,#e6d3b0,0.24
  - | at=9,0,-48.15 turn=90 wall=5.7,0.7,#e6d3b0,0.24
  - | at=9,0,-40.65 turn=90 wall=5.7,0.7,#e6d3b0,0.24
  - | at=9,0,-37.2 turn=90 wall=1.2,2.1,#e6d3b0,0.24
  - | at=9,0,-31.3 turn=90 wall=10.6,2.1,#e6d3b0,0.24
  - | at=9,0,-25.7 turn=90 wall=0.6,2.1,#e6d3b0,0.24
  - | at=9,0,-25.2 turn=90 wall=0.4,0.7,#e6d3b0,0.24
  - | at=9,0,-23.7 turn=90 wall=2.6,0.7,#e6d3b0,0.24
  - | at=5.4,0,-44.4 turn=90 wall=13.2,0.35,#f6e6cc,0.24
  - | at=5.4,0,-37.2 turn=90 wall=1.2,0.35,#f6e6cc,0.24
  - | at=5.4,0,-34.15 turn=90 wall=4.9,0.7,#7f93e4,0.24 box=5.14,0.7,0.24 boxat=0,0.35,0 click=1009
  - | at=5.4,0,-27.95 turn=90 wall=3.9,0.7,#7f93e4,0.24 box=4.14,0.7,0.24 boxat=0,0.35,0 click=1009
  - | at=5.4,0,-25.7 turn=90 wall=0.6,0.7,#7f93e4,0.24 box=0.84,0.7,0.24 boxat=0,0.35,0 click=1009
  - | at=5.4,0,-25.2 turn=90 wall=0.4,0.7,#7f93e4,0.24 box=0.64,0.7,0.24 boxat=0,0.35,0 click=1009
  - | at=5.4,0,-23.7 turn=90 wall=2.6,0.35,#f6e6cc,0.24
s03_fj01 | replaces=plot_1003
  - | at=-10.6,0,-20.1 floor=18.4,4.6,#c4e8fb,#aedcf7
  click_1003 | at=-10.6,0,-20.1 box=18.4,0.4,4.6 boxat=0,0,0 click=1003
    centerPoint | at=0,0.5,0
  - | at=-4.16,2.1,-22.4 plate by=0,16 click=1003
    - | img 20x20 = 🚿
    - | text says=Build_1
  pale_linyu_0 | at=-6.2,0,-20.9
    - | at=0,0,-1.08 wall=1.2,1.7,#ffffff,0.1 box=1.3,1.7,0.1 boxat=0,0.85,0 click=1003
    - | at=0,1.05,-0.95 pic=🚿 scale=1.35 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1003
  linyu_0 | at=-6.2,0,-20.9 replaces=pale_linyu_0
    - | at=0,0,-1.08 wall=1.2,1.7,#ffffff,0.1 box=1.3,1.7,0.1 boxat=0,0.85,0 click=1003
    - | at=0,1.05,-0.95 pic=🚿 scale=1.35  box=0.6,1,0.6 boxat=0,0.5,0 click=1003
    - | at=0,1.5,0 scale=2.5 fx=🎉
  pale_linyu_1 | at=-9.33,0,-20.9
    - | at=0,0,-1.08 wall=1.2,1.7,#ffffff,0.1 box=1.3,1.7,0.1 boxat=0,0.85,0 click=1003
    - | at=0,1.05,-0.95 pic=🚿 scale=1.35 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1003
  linyu_1 | at=-9.33,0,-20.9 replaces=pale_linyu_1
    - | at=0,0,-1.08 wall=1.2,1.7,#ffffff,0.1 box=1.3,1.7,0.1 boxat=0,0.85,0 click=1003
    - | at=0,1.05,-0.95 pic=🚿 scale=1.35  box=0.6,1,0.6 boxat=0,0.5,0 click=1003
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_linyu_2 | at=-12.45,0,-20.9
    - | at=0,0,-1.08 wall=1.2,1.7,#ffffff,0.1 box=1.3,1.7,0.1 boxat=0,0.85,0 click=1003
    - | at=0,1.05,-0.95 pic=🚿 scale=1.35 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1003
  linyu_2 | at=-12.45,0,-20.9 replaces=pale_linyu_2
    - | at=0,0,-1.08 wall=1.2,1.7,#ffffff,0.1 box=1.3,1.7,0.1 boxat=0,0.85,0 click=1003
    - | at=0,1.05,-0.95 pic=🚿 scale=1.35  box=0.6,1,0.6 boxat=0,0.5,0 click=1003
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_linyu_3 | at=-15.58,0,-20.9
    - | at=0,0,-1.08 wall=1.2,1.7,#ffffff,0.1 box=1.3,1.7,0.1 boxat=0,0.85,0 click=1003
    - | at=0,1.05,-0.95 pic=🚿 scale=1.35 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1003
  linyu_3 | at=-15.58,0,-20.9 replaces=pale_linyu_3
    - | at=0,0,-1.08 wall=1.2,1.7,#ffffff,0.1 box=1.3,1.7,0.1 boxat=0,0.85,0 click=1003
    - | at=0,1.05,-0.95 pic=🚿 scale=1.35  box=0.6,1,0.6 boxat=0,0.5,0 click=1003
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_linyu_4 | at=-18.71,0,-20.9
    - | at=0,0,-1.08 wall=1.2,1.7,#ffffff,0.1 box=1.3,1.7,0.1 boxat=0,0.85,0 click=1003
    - | at=0,1.05,-0.95 pic=🚿 scale=1.35 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1003
  linyu_4 | at=-18.71,0,-20.9 replaces=pale_linyu_4
    - | at=0,0,-1.08 wall=1.2,1.7,#ffffff,0.1 box=1.3,1.7,0.1 boxat=0,0.85,0 click=1003
    - | at=0,1.05,-0.95 pic=🚿 scale=1.35  box=0.6,1,0.6 boxat=0,0.5,0 click=1003
    - | at=0,1.5,0 scale=1 fx=🎉
  linyuzs_0 | at=-18.8,0,-21.4
  linyuzs_1 | at=-18.8,0,-18.8
  linyuzs_2 | at=-2.4,0,-21.4
  linyuzs_3 | at=-2.4,0,-18.8
s03_fj02 | replaces=plot_1004
  - | at=14.7,0,-6.6 floor=11.4,8.8,#dccff6,#cdbcf0
  - | at=14.7,0,-2.2 wall=11.4,0.35,#f6e6cc,0.24
  - | at=20.4,0,-8.9 turn=90 wall=4.2,0.7,#a58ee0,0.24 box=4.44,0.7,0.24 boxat=0,0.35,0 click=1004
  - | at=20.4,0,-4.5 turn=90 wall=4.6,0.7,#a58ee0,0.24 box=4.84,0.7,0.24 boxat=0,0.35,0 click=1004
  click_1004 | at=14.7,0,-6.6 box=11.4,0.4,8.8 boxat=0,0,0 click=1004
    centerPoint | at=0,0.5,0
  - | at=20.4,1.1,-11 plate by=0,10 click=1004
    - | img 20x20 = 🧽
    - | text says=Build_2
  wall01
    - | at=9,0,-6.6 turn=90 wall=1.6,0.9,#e0a060,0.2
    - | at=9,0,-6.6 pic=🚧 scale=1.1
  pale_massage_0 | at=11.6,0,-9.3
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
  massage_0 | at=11.6,0,-9.3 replaces=pale_massage_0
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7
    - | at=0,0,-0.95 pic=scene/masseur scale=1 clips=massage:2,idle:1 clip=idle box=0.5,2.4,0.5 boxat=0,1.2,0 click=1004
    - | at=0,1.5,0 scale=2.5 fx=🎉
  pale_massage_1 | at=14.8,0,-9.3
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
  massage_1 | at=14.8,0,-9.3 replaces=pale_massage_1
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7
    - | at=0,0,-0.95 pic=scene/masseur scale=1 clips=massage:2,idle:1 clip=idle box=0.5,2.4,0.5 boxat=0,1.2,0 click=1004
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_massage_2 | at=18,0,-9.3
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
  massage_2 | at=18,0,-9.3 replaces=pale_massage_2
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7
    - | at=0,0,-0.95 pic=scene/masseur scale=1 clips=massage:2,idle:1 clip=idle box=0.5,2.4,0.5 boxat=0,1.2,0 click=1004
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_massage_3 | at=13.2,0,-4
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
  massage_3 | at=13.2,0,-4 replaces=pale_massage_3
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7
    - | at=0,0,0.95 pic=scene/masseur scale=1 clips=massage:2,idle:1 clip=idle box=0.5,2.4,0.5 boxat=0,1.2,0 click=1004
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_massage_4 | at=16.4,0,-4
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
  massage_4 | at=16.4,0,-4 replaces=pale_massage_4
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7
    - | at=0,0,0.95 pic=scene/masseur scale=1 clips=massage:2,idle:1 clip=idle box=0.5,2.4,0.5 boxat=0,1.2,0 click=1004
    - | at=0,1.5,0 scale=1 fx=🎉
  tuibeizs_0 | at=10,0,-10
  tuibeizs_1 | at=10,0,-3.2
  tuibeizs_2 | at=19.4,0,-10
  tuibeizs_3 | at=19.4,0,-3.2
s03_fj03 | replaces=plot_1006
  - | at=14.7,0,-20 floor=11.4,10.8,#f3c492,#ecb37b
  - | at=14.7,0,-25.4 wall=11.4,2.1,#c27c48,0.24 box=11.64,2.1,0.24 boxat=0,1.05,0 click=1006
  - | at=20.4,0,-23.9 turn=90 wall=3,0.7,#c27c48,0.24 box=3.24,0.7,0.24 boxat=0,0.35,0 click=1006
  - | at=20.4,0,-20.1 turn=90 wall=4.6,0.7,#c27c48,0.24 box=4.84,0.7,0.24 boxat=0,0.35,0 click=1006
  - | at=20.4,0,-16.2 turn=90 wall=3.2,0.7,#c27c48,0.24 box=3.44,0.7,0.24 boxat=0,0.35,0 click=1006
  click_1006 | at=14.7,0,-20 box=11.4,0.4,10.8 boxat=0,0,0 click=1006
    centerPoint | at=0,0.5,0
  - | at=16.41,2.1,-25.4 plate by=0,16 click=1006
    - | img 20x20 = 🔥
    - | text says=Build_3
  wall01
    - | at=9,0,-19.8 turn=90 wall=1.6,0.9,#e0a060,0.2
    - | at=9,0,-19.8 pic=🚧 scale=1.1
  s01_sangna | at=14.7,0,-20 pic=🔥 scale=1.6
  - | at=14,0,-20 pic=🪨 scale=0.8
  - | at=15.4,0,-20 pic=🪨 scale=0.8
  pale_s01_table03_0 | at=11.6,0,-23.4
    - | at=0.15,0,-0.15 pic=🪵 scale=1.25 paint=#ffffffb4
    - | at=0.65,0,-0.5 pic=🪣 scale=0.6 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1006
  s01_table03_0 | at=11.6,0,-23.4 replaces=pale_s01_table03_0
    - | at=0.15,0,-0.15 pic=🪵 scale=1.25
    - | at=0.65,0,-0.5 pic=🪣 scale=0.6  box=0.6,1,0.6 boxat=0,0.5,0 click=1006
    - | at=0,1.5,0 scale=2.5 fx=🎉
  pale_s01_table03_1 | at=14.8,0,-23.4
    - | at=0.15,0,-0.15 pic=🪵 scale=1.25 paint=#ffffffb4
    - | at=0.65,0,-0.5 pic=🪣 scale=0.6 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1006
  s01_table03_1 | at=14.8,0,-23.4 replaces=pale_s01_table03_1
    - | at=0.15,0,-0.15 pic=🪵 scale=1.25
    - | at=0.65,0,-0.5 pic=🪣 scale=0.6  box=0.6,1,0.6 boxat=0,0.5,0 click=1006
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_s01_table03_2 | at=18,0,-23.4
    - | at=0.15,0,-0.15 pic=🪵 scale=1.25 paint=#ffffffb4
    - | at=0.65,0,-0.5 pic=🪣 scale=0.6 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1006
  s01_table03_2 | at=18,0,-23.4 replaces=pale_s01_table03_2
    - | at=0.15,0,-0.15 pic=🪵 scale=1.25
    - | at=0.65,0,-0.5 pic=🪣 scale=0.6  box=0.6,1,0.6 boxat=0,0.5,0 click=1006
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_s01_table03_3 | at=13.2,0,-16.6
    - | at=0.15,0,-0.15 pic=🪵 scale=1.25 paint=#ffffffb4
    - | at=-0.65,0,0.5 pic=🪣 scale=0.6 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1006
  s01_table03_3 | at=13.2,0,-16.6 replaces=pale_s01_table03_3
    - | at=0.15,0,-0.15 pic=🪵 scale=1.25
    - | at=-0.65,0,0.5 pic=🪣 scale=0.6  box=0.6,1,0.6 boxat=0,0.5,0 click=1006
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_s01_table03_4 | at=16.4,0,-16.6
    - | at=0.15,0,-0.15 pic=🪵 scale=1.25 paint=#ffffffb4
    - | at=-0.65,0,0.5 pic=🪣 scale=0.6 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1006
  s01_table03_4 | at=16.4,0,-16.6 replaces=pale_s01_table03_4
    - | at=0.15,0,-0.15 pic=🪵 scale=1.25
    - | at=-0.65,0,0.5 pic=🪣 scale=0.6  box=0.6,1,0.6 boxat=0,0.5,0 click=1006
    - | at=0,1.5,0 scale=1 fx=🎉
  sangnazs_0 | at=10,0,-24.4
  sangnazs_1 | at=10,0,-15.6
  sangnazs_2 | at=19.4,0,-24.4
  sangnazs_3 | at=19.4,0,-15.6
s03_fj04 | replaces=plot_1007
  - | at=26.9,0,-5.8 floor=13,10.4,#dff0c2,#cce6a6
  - | at=21.9,0,-0.6 wall=3,0.35,#f6e6cc,0.24
  - | at=28.4,0,-0.6 wall=10,0.35,#f6e6cc,0.24
  - | at=33.4,0,-8.9 turn=90 wall=4.2,2.1,#a4cf77,0.24 box=4.44,2.1,0.24 boxat=0,1.05,0 click=1007
  - | at=33.4,0,-4.5 turn=90 wall=4.6,2.1,#a4cf77,0.24 box=4.84,2.1,0.24 boxat=0,1.05,0 click=1007
  - | at=33.4,0,-1.4 turn=90 wall=1.6,2.1,#a4cf77,0.24 box=1.84,2.1,0.24 boxat=0,1.05,0 click=1007
  - | at=20.4,0,-1.4 turn=90 wall=1.6,0.35,#f6e6cc,0.24
  click_1007 | at=26.9,0,-5.8 box=13,0.4,10.4 boxat=0,0,0 click=1007
    centerPoint | at=0,0.5,0
  - | at=23.65,1.1,-11 plate by=0,28 click=1007
    - | img 20x20 = 🍜
    - | text says=Build_4
  wall01
    - | at=22,0,-11 wall=1.6,0.9,#e0a060,0.2
    - | at=22,0,-11 pic=🚧 scale=1.1
  pale_cook_0 | at=22.6,0,-2.8
    - | at=0.15,0,-0.15 pic=🪑 scale=1.3 paint=#ffffffb4
    - | at=0,0,0.62 wall=1.03,0.7,#f1dbc6,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
    - | at=0,0.7,0.62 pic=🍜 scale=0.85 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1007
  cook_0 | at=22.6,0,-2.8 replaces=pale_cook_0
    - | at=0.15,0,-0.15 pic=🪑 scale=1.3
    - | at=0,0,0.62 wall=1.03,0.7,#d8995c,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
    - | at=0,0.7,0.62 pic=🍜 scale=0.85  box=0.6,1,0.6 boxat=0,0.5,0 click=1007
    - | at=0,0,1.2 pic=scene/cook scale=1  box=0.5,2.4,0.5 boxat=0,1.2,0 click=1007
    - | at=0,1.5,0 scale=2.5 fx=🎉
  pale_cook_1 | at=24.75,0,-2.8
    - | at=0.15,0,-0.15 pic=🪑 scale=1.3 paint=#ffffffb4
    - | at=0,0,0.62 wall=1.03,0.7,#f1dbc6,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
    - | at=0,0.7,0.62 pic=🍣 scale=0.85 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1007
  cook_1 | at=24.75,0,-2.8 replaces=pale_cook_1
    - | at=0.15,0,-0.15 pic=🪑 scale=1.3
    - | at=0,0,0.62 wall=1.03,0.7,#d8995c,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
    - | at=0,0.7,0.62 pic=🍣 scale=0.85  box=0.6,1,0.6 boxat=0,0.5,0 click=1007
    - | at=0,0,1.2 pic=scene/cook scale=1  box=0.5,2.4,0.5 boxat=0,1.2,0 click=1007
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_cook_2 | at=26.9,0,-2.8
    - | at=0.15,0,-0.15 pic=🪑 scale=1.3 paint=#ffffffb4
    - | at=0,0,0.62 wall=1.03,0.7,#f1dbc6,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
    - | at=0,0.7,0.62 pic=🍱 scale=0.85 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1007
  cook_2 | at=26.9,0,-2.8 replaces=pale_cook_2
    - | at=0.15,0,-0.15 pic=🪑 scale=1.3
    - | at=0,0,0.62 wall=1.03,0.7,#d8995c,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
    - | at=0,0.7,0.62 pic=🍱 scale=0.85  box=0.6,1,0.6 boxat=0,0.5,0 click=1007
    - | at=0,0,1.2 pic=scene/cook scale=1  box=0.5,2.4,0.5 boxat=0,1.2,0 click=1007
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_cook_3 | at=29.05,0,-2.8
    - | at=0.15,0,-0.15 pic=🪑 scale=1.3 paint=#ffffffb4
    - | at=0,0,0.62 wall=1.03,0.7,#f1dbc6,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
    - | at=0,0.7,0.62 pic=🥟 scale=0.85 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1007
  cook_3 | at=29.05,0,-2.8 replaces=pale_cook_3
    - | at=0.15,0,-0.15 pic=🪑 scale=1.3
    - | at=0,0,0.62 wall=1.03,0.7,#d8995c,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
    - | at=0,0.7,0.62 pic=🥟 scale=0.85  box=0.6,1,0.6 boxat=0,0.5,0 click=1007
    - | at=0,0,1.2 pic=scene/cook scale=1  box=0.5,2.4,0.5 boxat=0,1.2,0 click=1007
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_cook_4 | at=31.2,0,-2.8
    - | at=0.15,0,-0.15 pic=🪑 scale=1.3 paint=#ffffffb4
    - | at=0,0,0.62 wall=1.03,0.7,#f1dbc6,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
    - | at=0,0.7,0.62 pic=🍛 scale=0.85 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1007
  cook_4 | at=31.2,0,-2.8 replaces=pale_cook_4
    - | at=0.15,0,-0.15 pic=🪑 scale=1.3
    - | at=0,0,0.62 wall=1.03,0.7,#d8995c,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
    - | at=0,0.7,0.62 pic=🍛 scale=0.85  box=0.6,1,0.6 boxat=0,0.5,0 click=1007
    - | at=0,0,1.2 pic=scene/cook scale=1  box=0.5,2.4,0.5 boxat=0,1.2,0 click=1007
    - | at=0,1.5,0 scale=1 fx=🎉
  cantingzs_0 | at=21.4,0,-10
  cantingzs_1 | at=21.4,0,-1.6
  cantingzs_2 | at=32.4,0,-10
  cantingzs_3 | at=32.4,0,-1.6
s03_fj05 | replaces=plot_1008
  - | at=26.9,0,-20.3 floor=13,11.4,#fbcfe0,#f6b9d1
  - | at=21.9,0,-26 wall=3,2.1,#ec8db4,0.24 box=3.24,2.1,0.24 boxat=0,1.05,0 click=1008
  - | at=28.4,0,-26 wall=10,2.1,#ec8db4,0.24 box=10.24,2.1,0.24 boxat=0,1.05,0 click=1008
  - | at=33.4,0,-25.7 turn=90 wall=0.6,2.1,#ec8db4,0.24 box=0.84,2.1,0.24 boxat=0,1.05,0 click=1008
  - | at=33.4,0,-25.2 turn=90 wall=0.4,2.1,#ec8db4,0.24 box=0.64,2.1,0.24 boxat=0,1.05,0 click=1008
  - | at=33.4,0,-23.7 turn=90 wall=2.6,2.1,#ec8db4,0.24 box=2.84,2.1,0.24 boxat=0,1.05,0 click=1008
  - | at=33.4,0,-20.1 turn=90 wall=4.6,2.1,#ec8db4,0.24 box=4.84,2.1,0.24 boxat=0,1.05,0 click=1008
  - | at=33.4,0,-16.2 turn=90 wall=3.2,2.1,#ec8db4,0.24 box=3.44,2.1,0.24 boxat=0,1.05,0 click=1008
  - | at=20.4,0,-25.7 turn=90 wall=0.6,0.35,#f6e6cc,0.24
  - | at=23.12,0,-23.85 turn=90 wall=2.4,0.7,#ec8db4,0.24 box=2.64,0.7,0.24 boxat=0,0.35,0 click=1008
  - | at=25.55,0,-23.85 turn=90 wall=2.4,0.7,#ec8db4,0.24 box=2.64,0.7,0.24 boxat=0,0.35,0 click=1008
  - | at=27.98,0,-23.85 turn=90 wall=2.4,0.7,#ec8db4,0.24 box=2.64,0.7,0.24 boxat=0,0.35,0 click=1008
  - | at=30.4,0,-23.85 turn=90 wall=2.4,0.7,#ec8db4,0.24 box=2.64,0.7,0.24 boxat=0,0.35,0 click=1008
  click_1008 | at=26.9,0,-20.3 box=13,0.4,11.4 boxat=0,0,0 click=1008
    centerPoint | at=0,0.5,0
  - | at=28.85,2.1,-26 plate by=0,16 click=1008
    - | img 20x20 = 💆
    - | text says=Build_5
  wall01
    - | at=22,0,-14.6 wall=1.6,0.9,#e0a060,0.2
    - | at=22,0,-14.6 pic=🚧 scale=1.1
  pale_fj05_bed_0 | at=21.9,0,-23.2
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
    - | at=0,0,-0.95 pic=💐 scale=1 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1008
  fj05_bed_0 | at=21.9,0,-23.2 replaces=pale_fj05_bed_0
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7
    - | at=0,0,-0.95 pic=💐 scale=1  box=0.6,1,0.6 boxat=0,0.5,0 click=1008
    - | at=0,1.5,0 scale=2.5 fx=🎉
  pale_fj05_bed_1 | at=24.33,0,-23.2
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
    - | at=0,0,-0.95 pic=💐 scale=1 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1008
  fj05_bed_1 | at=24.33,0,-23.2 replaces=pale_fj05_bed_1
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7
    - | at=0,0,-0.95 pic=💐 scale=1  box=0.6,1,0.6 boxat=0,0.5,0 click=1008
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_fj05_bed_2 | at=26.77,0,-23.2
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
    - | at=0,0,-0.95 pic=💐 scale=1 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1008
  fj05_bed_2 | at=26.77,0,-23.2 replaces=pale_fj05_bed_2
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7
    - | at=0,0,-0.95 pic=💐 scale=1  box=0.6,1,0.6 boxat=0,0.5,0 click=1008
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_fj05_bed_3 | at=29.2,0,-23.2
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
    - | at=0,0,-0.95 pic=💐 scale=1 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1008
  fj05_bed_3 | at=29.2,0,-23.2 replaces=pale_fj05_bed_3
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7
    - | at=0,0,-0.95 pic=💐 scale=1  box=0.6,1,0.6 boxat=0,0.5,0 click=1008
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_fj05_bed_4 | at=31.6,0,-23.2
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
    - | at=0,0,-0.95 pic=💐 scale=1 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1008
  fj05_bed_4 | at=31.6,0,-23.2 replaces=pale_fj05_bed_4
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7
    - | at=0,0,-0.95 pic=💐 scale=1  box=0.6,1,0.6 boxat=0,0.5,0 click=1008
    - | at=0,1.5,0 scale=1 fx=🎉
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
s03_fj06 | replaces=plot_1009
  - | at=-2,0,-30.8 floor=14.8,11.6,#bccbf8,#a6b8f2
  - | at=-6.3,0,-25 wall=6.2,0.35,#f6e6cc,0.24
  - | at=-2.3,0,-25 wall=1.8,0.35,#f6e6cc,0.24
  - | at=2,0,-25 wall=6.8,0.35,#f6e6cc,0.24
  - | at=-6.3,0,-36.6 wall=6.2,2.1,#7f93e4,0.24 box=6.44,2.1,0.24 boxat=0,1.05,0 click=1009
  - | at=-2.3,0,-36.6 wall=1.8,2.1,#7f93e4,0.24 box=2.04,2.1,0.24 boxat=0,1.05,0 click=1009
  - | at=2,0,-36.6 wall=6.8,2.1,#7f93e4,0.24 box=7.04,2.1,0.24 boxat=0,1.05,0 click=1009
  - | at=-9.4,0,-31.3 turn=90 wall=10.6,0.35,#f6e6cc,0.24
  - | at=-9.4,0,-25.5 turn=90 wall=1,0.35,#f6e6cc,0.24
  click_1009 | at=-2,0,-30.8 box=14.8,0.4,11.6 boxat=0,0,0 click=1009
    centerPoint | at=0,0.5,0
  - | at=5.4,1.1,-33.7 plate by=0,10 click=1009
    - | img 20x20 = 🕹️
    - | text says=Build_6
  wall01
    - | at=5.4,0,-30.8 turn=90 wall=1.6,0.9,#e0a060,0.2
    - | at=5.4,0,-30.8 pic=🚧 scale=1.1
  pale_s02_jieji_0 | at=2.8,0,-34.6
    - | at=0,0,-0.75 pic=🕹️ scale=1.7 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1009
  s02_jieji_0 | at=2.8,0,-34.6 replaces=pale_s02_jieji_0
    - | at=0,0,-0.75 pic=🕹️ scale=1.7  box=0.6,1,0.6 boxat=0,0.5,0 click=1009
    - | at=0,1.5,0 scale=2.5 fx=🎉
  pale_s02_jieji_1 | at=-1.8,0,-34.6
    - | at=0,0,-0.75 pic=🎰 scale=1.7 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1009
  s02_jieji_1 | at=-1.8,0,-34.6 replaces=pale_s02_jieji_1
    - | at=0,0,-0.75 pic=🎰 scale=1.7  box=0.6,1,0.6 boxat=0,0.5,0 click=1009
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_s02_jieji_2 | at=-6.4,0,-34.6
    - | at=0,0,-0.75 pic=🕹️ scale=1.7 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1009
  s02_jieji_2 | at=-6.4,0,-34.6 replaces=pale_s02_jieji_2
    - | at=0,0,-0.75 pic=🕹️ scale=1.7  box=0.6,1,0.6 boxat=0,0.5,0 click=1009
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_s02_jieji_3 | at=0.5,0,-27
    - | at=0,0,0.75 pic=🎰 scale=1.7 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1009
  s02_jieji_3 | at=0.5,0,-27 replaces=pale_s02_jieji_3
    - | at=0,0,0.75 pic=🎰 scale=1.7  box=0.6,1,0.6 boxat=0,0.5,0 click=1009
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_s02_jieji_4 | at=-4.1,0,-27
    - | at=0,0,0.75 pic=🕹️ scale=1.7 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1009
  s02_jieji_4 | at=-4.1,0,-27 replaces=pale_s02_jieji_4
    - | at=0,0,0.75 pic=🕹️ scale=1.7  box=0.6,1,0.6 boxat=0,0.5,0 click=1009
    - | at=0,1.5,0 scale=1 fx=🎉
  jiejizs_0 | at=-8.4,0,-35.6
  jiejizs_1 | at=-8.4,0,-26
  jiejizs_2 | at=4.4,0,-35.6
  jiejizs_3 | at=4.4,0,-26
s03_fj07 | replaces=plot_1010
  - | at=16.2,0,-44.6 floor=14.4,13.6,#fbdcb4,#f5cb98
  - | at=14.7,0,-37.8 wall=11.4,0.35,#f6e6cc,0.24
  - | at=21.9,0,-37.8 wall=3,0.35,#f6e6cc,0.24
  - | at=14.7,0,-51.4 wall=11.4,2.1,#d9614f,0.24 box=11.64,2.1,0.24 boxat=0,1.05,0 click=1010
  - | at=21.9,0,-51.4 wall=3,2.1,#d9614f,0.24 box=3.24,2.1,0.24 boxat=0,1.05,0 click=1010
  - | at=23.4,0,-44.6 turn=90 wall=13.6,2.1,#d9614f,0.24 box=13.84,2.1,0.24 boxat=0,1.05,0 click=1010
  - | at=9,0,-51.2 turn=90 wall=0.4,0.35,#f6e6cc,0.24
  click_1010 | at=16.2,0,-44.6 box=14.4,0.4,13.6 boxat=0,0,0 click=1010
    centerPoint | at=0,0.5,0
  - | at=23.4,2.1,-46.64 plate by=0,12 click=1010
    - | img 20x20 = 🎭
    - | text says=Build_7
  wall01
    - | at=9,0,-44.4 turn=90 wall=1.6,0.9,#e0a060,0.2
    - | at=9,0,-44.4 pic=🚧 scale=1.1
  - | at=16.2,0.01,-45.04 floor=5,3,#f4b942
  - | at=16.2,0.01,-45.04 floor=4.6,2.6,#c9524e
  npc_dance_01 | at=14.9,0,-45.04 pic=💃 scale=1.9
  npc_dance_02 | at=16.2,0,-45.04 pic=🕺 scale=1.9
  npc_dance_03 | at=17.5,0,-45.04 pic=💃 scale=1.9
  pale_s03_wutaitable_0 | at=12.4,0,-49.1
    - | at=0,0,0.62 wall=0.4,0.6,#fffbf6,0.6 box=1,0.6,0.6 boxat=0,0.3,0 click=1010
    - | at=0,0.6,0.62 pic=🍰 scale=0.7 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1010
  s03_wutaitable_0 | at=12.4,0,-49.1 replaces=pale_s03_wutaitable_0
    - | at=0,0,0.62 wall=0.4,0.6,#fff4e4,0.6 box=1,0.6,0.6 boxat=0,0.3,0 click=1010
    - | at=0,0.6,0.62 pic=🍰 scale=0.7  box=0.6,1,0.6 boxat=0,0.5,0 click=1010
    - | at=0,1.5,0 scale=2.5 fx=🎉
  pale_s03_wutaitable_1 | at=16.2,0,-49.1
    - | at=0,0,0.62 wall=0.4,0.6,#fffbf6,0.6 box=1,0.6,0.6 boxat=0,0.3,0 click=1010
    - | at=0,0.6,0.62 pic=🍾 scale=0.7 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1010
  s03_wutaitable_1 | at=16.2,0,-49.1 replaces=pale_s03_wutaitable_1
    - | at=0,0,0.62 wall=0.4,0.6,#fff4e4,0.6 box=1,0.6,0.6 boxat=0,0.3,0 click=1010
    - | at=0,0.6,0.62 pic=🍾 scale=0.7  box=0.6,1,0.6 boxat=0,0.5,0 click=1010
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_s03_wutaitable_2 | at=20,0,-49.1
    - | at=0,0,0.62 wall=0.4,0.6,#fffbf6,0.6 box=1,0.6,0.6 boxat=0,0.3,0 click=1010
    - | at=0,0.6,0.62 pic=🍰 scale=0.7 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1010
  s03_wutaitable_2 | at=20,0,-49.1 replaces=pale_s03_wutaitable_2
    - | at=0,0,0.62 wall=0.4,0.6,#fff4e4,0.6 box=1,0.6,0.6 boxat=0,0.3,0 click=1010
    - | at=0,0.6,0.62 pic=🍰 scale=0.7  box=0.6,1,0.6 boxat=0,0.5,0 click=1010
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_s03_wutaitable_3 | at=14.3,0,-39.6
    - | at=0,0,-0.62 wall=0.4,0.6,#fffbf6,0.6 box=1,0.6,0.6 boxat=0,0.3,0 click=1010
    - | at=0,0.6,-0.62 pic=🍾 scale=0.7 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1010
  s03_wutaitable_3 | at=14.3,0,-39.6 replaces=pale_s03_wutaitable_3
    - | at=0,0,-0.62 wall=0.4,0.6,#fff4e4,0.6 box=1,0.6,0.6 boxat=0,0.3,0 click=1010
    - | at=0,0.6,-0.62 pic=🍾 scale=0.7  box=0.6,1,0.6 boxat=0,0.5,0 click=1010
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_s03_wutaitable_4 | at=18.1,0,-39.6
    - | at=0,0,-0.62 wall=0.4,0.6,#fffbf6,0.6 box=1,0.6,0.6 boxat=0,0.3,0 click=1010
    - | at=0,0.6,-0.62 pic=🍰 scale=0.7 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1010
  s03_wutaitable_4 | at=18.1,0,-39.6 replaces=pale_s03_wutaitable_4
    - | at=0,0,-0.62 wall=0.4,0.6,#fff4e4,0.6 box=1,0.6,0.6 boxat=0,0.3,0 click=1010
    - | at=0,0.6,-0.62 pic=🍰 scale=0.7  box=0.6,1,0.6 boxat=0,0.5,0 click=1010
    - | at=0,1.5,0 scale=1 fx=🎉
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
  fx_unlock1
    - | at=14.7,0.01,-10.85 floor=11.4,0.3,#f4b942
    - | at=14.7,0.01,-2.35 floor=11.4,0.3,#f4b942
    - | at=9.15,0.01,-6.6 floor=0.3,8.2,#f4b942
    - | at=20.25,0.01,-6.6 floor=0.3,8.2,#f4b942
    - | at=11.6,0,-9.3
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#4a3a66b8
      - | at=0,0,-0.95 pic=scene/masseur scale=1 paint=#4a3a66b8 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1004
    - | at=14.8,0,-9.3
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#4a3a66b8
      - | at=0,0,-0.95 pic=scene/masseur scale=1 paint=#4a3a66b8 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1004
    - | at=18,0,-9.3
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#4a3a66b8
      - | at=0,0,-0.95 pic=scene/masseur scale=1 paint=#4a3a66b8 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1004
    - | at=13.2,0,-4
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#4a3a66b8
      - | at=0,0,0.95 pic=scene/masseur scale=1 paint=#4a3a66b8 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1004
    - | at=16.4,0,-4
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#4a3a66b8
      - | at=0,0,0.95 pic=scene/masseur scale=1 paint=#4a3a66b8 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1004
    - | at=11.28,1.2,-9.24 inscene=steady tight price=1004 click=1004
      no | offer
        - | img 34x34 = 🪙
        price | text
      yes | offer green off
        - | img 34x34 = 🪙
        price | text
    - | at=14.7,1,-6.6 fx=✨ loop
  speed_1006 | at=14.7,1,-20 fx=⚡ loop effect=1006
  fx_sauna | at=14.7,1,-20 fx=♨ loop
  fx_unlock2
    - | at=14.7,0.01,-25.25 floor=11.4,0.3,#f4b942
    - | at=14.7,0.01,-14.75 floor=11.4,0.3,#f4b942
    - | at=9.15,0.01,-20 floor=0.3,10.2,#f4b942
    - | at=20.25,0.01,-20 floor=0.3,10.2,#f4b942
    - | at=11.6,0,-23.4
      - | at=0.15,0,-0.15 pic=🪵 scale=1.25 paint=#4a3a66b8
      - | at=0.65,0,-0.5 pic=🪣 scale=0.6 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1006
    - | at=14.8,0,-23.4
      - | at=0.15,0,-0.15 pic=🪵 scale=1.25 paint=#4a3a66b8
      - | at=0.65,0,-0.5 pic=🪣 scale=0.6 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1006
    - | at=18,0,-23.4
      - | at=0.15,0,-0.15 pic=🪵 scale=1.25 paint=#4a3a66b8
      - | at=0.65,0,-0.5 pic=🪣 scale=0.6 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1006
    - | at=13.2,0,-16.6
      - | at=0.15,0,-0.15 pic=🪵 scale=1.25 paint=#4a3a66b8
      - | at=-0.65,0,0.5 pic=🪣 scale=0.6 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1006
    - | at=16.4,0,-16.6
      - | at=0.15,0,-0.15 pic=🪵 scale=1.25 paint=#4a3a66b8
      - | at=-0.65,0,0.5 pic=🪣 scale=0.6 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1006
    - | at=13.56,1.2,-20 inscene=steady tight price=1006 click=1006
      no | offer
        - | img 34x34 = 🪙
        price | text
      yes | offer green off
        - | img 34x34 = 🪙
        price | text
    - | at=14.7,1,-20 fx=✨ loop
  speed_1007 | at=26.9,1,-5.8 fx=⚡ loop effect=1007
  fx_unlock3
    - | at=26.9,0.01,-10.85 floor=13,0.3,#f4b942
    - | at=26.9,0.01,-0.75 floor=13,0.3,#f4b942
    - | at=20.55,0.01,-5.8 floor=0.3,9.8,#f4b942
    - | at=33.25,0.01,-5.8 floor=0.3,9.8,#f4b942
    - | at=22.6,0,-2.8
      - | at=0.15,0,-0.15 pic=🪑 scale=1.3 paint=#4a3a66b8
      - | at=0,0,0.62 wall=1.03,0.7,#4a3a66,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
      - | at=0,0.7,0.62 pic=🍜 scale=0.85 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1007
      - | at=0,0,1.2 pic=scene/cook scale=1 paint=#4a3a66b8 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1007
    - | at=24.75,0,-2.8
      - | at=0.15,0,-0.15 pic=🪑 scale=1.3 paint=#4a3a66b8
      - | at=0,0,0.62 wall=1.03,0.7,#4a3a66,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
      - | at=0,0.7,0.62 pic=🍣 scale=0.85 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1007
      - | at=0,0,1.2 pic=scene/cook scale=1 paint=#4a3a66b8 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1007
    - | at=26.9,0,-2.8
      - | at=0.15,0,-0.15 pic=🪑 scale=1.3 paint=#4a3a66b8
      - | at=0,0,0.62 wall=1.03,0.7,#4a3a66,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
      - | at=0,0.7,0.62 pic=🍱 scale=0.85 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1007
      - | at=0,0,1.2 pic=scene/cook scale=1 paint=#4a3a66b8 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1007
    - | at=29.05,0,-2.8
      - | at=0.15,0,-0.15 pic=🪑 scale=1.3 paint=#4a3a66b8
      - | at=0,0,0.62 wall=1.03,0.7,#4a3a66,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
      - | at=0,0.7,0.62 pic=🥟 scale=0.85 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1007
      - | at=0,0,1.2 pic=scene/cook scale=1 paint=#4a3a66b8 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1007
    - | at=31.2,0,-2.8
      - | at=0.15,0,-0.15 pic=🪑 scale=1.3 paint=#4a3a66b8
      - | at=0,0,0.62 wall=1.03,0.7,#4a3a66,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
      - | at=0,0.7,0.62 pic=🍛 scale=0.85 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1007
      - | at=0,0,1.2 pic=scene/cook scale=1 paint=#4a3a66b8 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1007
    - | at=23,1.2,-2.68 inscene=steady tight price=1007 click=1007
      no | offer
        - | img 34x34 = 🪙
        price | text
      yes | offer green off
        - | img 34x34 = 🪙
        price | text
    - | at=26.9,1,-5.8 fx=✨ loop
  speed_1008 | at=26.9,1,-20.3 fx=⚡ loop effect=1008
  pink_0 | at=21.9,1,-23.2 fx=💗 loop
  pink_1 | at=24.33,1,-23.2 fx=💗 loop
  pink_2 | at=26.77,1,-23.2 fx=💗 loop
  pink_3 | at=29.2,1,-23.2 fx=💗 loop
  pink_4 | at=31.6,1,-23.2 fx=💗 loop
  fx_unlock4
    - | at=26.9,0.01,-25.85 floor=13,0.3,#f4b942
    - | at=26.9,0.01,-14.75 floor=13,0.3,#f4b942
    - | at=20.55,0.01,-20.3 floor=0.3,10.8,#f4b942
    - | at=33.25,0.01,-20.3 floor=0.3,10.8,#f4b942
    - | at=21.9,0,-23.2
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#4a3a66b8
      - | at=0,0,-0.95 pic=💐 scale=1 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1008
    - | at=24.33,0,-23.2
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#4a3a66b8
      - | at=0,0,-0.95 pic=💐 scale=1 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1008
    - | at=26.77,0,-23.2
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#4a3a66b8
      - | at=0,0,-0.95 pic=💐 scale=1 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1008
    - | at=29.2,0,-23.2
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#4a3a66b8
      - | at=0,0,-0.95 pic=💐 scale=1 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1008
    - | at=31.6,0,-23.2
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#4a3a66b8
      - | at=0,0,-0.95 pic=💐 scale=1 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1008
    - | at=25.6,1.2,-23.72 inscene=steady tight price=1008 click=1008
      no | offer
        - | img 34x34 = 🪙
        price | text
      yes | offer green off
        - | img 34x34 = 🪙
        price | text
    - | at=26.9,1,-20.3 fx=✨ loop
  speed_1009 | at=-2,1,-30.8 fx=⚡ loop effect=1009
  fx_unlock5
    - | at=-2,0.01,-36.45 floor=14.8,0.3,#f4b942
    - | at=-2,0.01,-25.15 floor=14.8,0.3,#f4b942
    - | at=-9.25,0.01,-30.8 floor=0.3,11,#f4b942
    - | at=5.25,0.01,-30.8 floor=0.3,11,#f4b942
    - | at=2.8,0,-34.6
      - | at=0,0,-0.75 pic=🕹️ scale=1.7 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1009
    - | at=-1.8,0,-34.6
      - | at=0,0,-0.75 pic=🎰 scale=1.7 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1009
    - | at=-6.4,0,-34.6
      - | at=0,0,-0.75 pic=🕹️ scale=1.7 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1009
    - | at=0.5,0,-27
      - | at=0,0,0.75 pic=🎰 scale=1.7 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1009
    - | at=-4.1,0,-27
      - | at=0,0,0.75 pic=🕹️ scale=1.7 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1009
    - | at=2.44,1.2,-27.32 inscene=steady tight price=1009 click=1009
      no | offer
        - | img 34x34 = 🪙
        price | text
      yes | offer green off
        - | img 34x34 = 🪙
        price | text
    - | at=-2,1,-30.8 fx=✨ loop
  speed_1010 | at=16.2,1,-44.6 fx=⚡ loop effect=1010
  fx_unlock6
    - | at=16.2,0.01,-51.25 floor=14.4,0.3,#f4b942
    - | at=16.2,0.01,-37.95 floor=14.4,0.3,#f4b942
    - | at=9.15,0.01,-44.6 floor=0.3,13,#f4b942
    - | at=23.25,0.01,-44.6 floor=0.3,13,#f4b942
    - | at=12.4,0,-49.1
      - | at=0,0,0.62 wall=0.4,0.6,#4a3a66,0.6 box=1,0.6,0.6 boxat=0,0.3,0 click=1010
      - | at=0,0.6,0.62 pic=🍰 scale=0.7 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1010
    - | at=16.2,0,-49.1
      - | at=0,0,0.62 wall=0.4,0.6,#4a3a66,0.6 box=1,0.6,0.6 boxat=0,0.3,0 click=1010
      - | at=0,0.6,0.62 pic=🍾 scale=0.7 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1010
    - | at=20,0,-49.1
      - | at=0,0,0.62 wall=0.4,0.6,#4a3a66,0.6 box=1,0.6,0.6 boxat=0,0.3,0 click=1010
      - | at=0,0.6,0.62 pic=🍰 scale=0.7 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1010
    - | at=14.3,0,-39.6
      - | at=0,0,-0.62 wall=0.4,0.6,#4a3a66,0.6 box=1,0.6,0.6 boxat=0,0.3,0 click=1010
      - | at=0,0.6,-0.62 pic=🍾 scale=0.7 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1010
    - | at=18.1,0,-39.6
      - | at=0,0,-0.62 wall=0.4,0.6,#4a3a66,0.6 box=1,0.6,0.6 boxat=0,0.3,0 click=1010
      - | at=0,0.6,-0.62 pic=🍰 scale=0.7 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1010
    - | at=20.52,1.2,-44.6 inscene=steady tight price=1010 click=1010
      no | offer
        - | img 34x34 = 🪙
        price | text
      yes | offer green off
        - | img 34x34 = 🪙
        price | text
    - | at=16.2,1,-44.6 fx=✨ loop
invitation | invites
  - | upwards off click=1003
    - | text = ▲

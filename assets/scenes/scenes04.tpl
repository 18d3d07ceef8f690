# Written by tools/layout.py.
Camera
garden
  - | at=-25.9,-0.09,11 water=278.2,283.6,#5cc3ee,#7fd3f4
  - | at=-25.1,-0.08,10.2 floor=139.8,145.2,#c9eefb
  - | at=-25.65,-0.07,10.75 floor=138.7,144.1,#ffffff
  - | at=-25.9,-0.07,11 floor=138.2,143.6,#f8e4b6,#f3dba6
  - | at=-28.65,-0.06,13.75 floor=132.7,138.1,#b9e193,#b0db88
  - | at=-28.65,-0.05,37.3 floor=133.4,5.3,#f6ecd4
  - | at=-31.9,-0.05,22.15 floor=5.3,155.6,#f6ecd4
  - | at=-28.65,-0.04,37.3 floor=132.7,4.6,#8b90a6
  - | at=-31.9,-0.04,22.15 floor=4.6,154.9,#8b90a6
  - | at=-27.4,-0.03,37.3 floor=1.4,0.16,#ffffff
  - | at=-31.9,-0.03,32.8 floor=0.16,1.4,#ffffff
  - | at=-24.4,-0.03,37.3 floor=1.4,0.16,#ffffff
  - | at=-31.9,-0.03,29.8 floor=0.16,1.4,#ffffff
  - | at=-21.4,-0.03,37.3 floor=1.4,0.16,#ffffff
  - | at=-31.9,-0.03,26.8 floor=0.16,1.4,#ffffff
  - | at=-18.4,-0.03,37.3 floor=1.4,0.16,#ffffff
  - | at=-31.9,-0.03,23.8 floor=0.16,1.4,#ffffff
  - | at=-15.4,-0.03,37.3 floor=1.4,0.16,#ffffff
  - | at=-31.9,-0.03,20.8 floor=0.16,1.4,#ffffff
  - | at=-12.4,-0.03,37.3 floor=1.4,0.16,#ffffff
  - | at=-31.9,-0.03,17.8 floor=0.16,1.4,#ffffff
  - | at=-9.4,-0.03,37.3 floor=1.4,0.16,#ffffff
  - | at=-31.9,-0.03,14.8 floor=0.16,1.4,#ffffff
  - | at=-6.4,-0.03,37.3 floor=1.4,0.16,#ffffff
  - | at=-31.9,-0.03,11.8 floor=0.16,1.4,#ffffff
  - | at=-3.4,-0.03,37.3 floor=1.4,0.16,#ffffff
  - | at=-31.9,-0.03,8.8 floor=0.16,1.4,#ffffff
  - | at=-0.4,-0.03,37.3 floor=1.4,0.16,#ffffff
  - | at=-31.9,-0.03,5.8 floor=0.16,1.4,#ffffff
  - | at=2.6,-0.03,37.3 floor=1.4,0.16,#ffffff
  - | at=-31.9,-0.03,2.8 floor=0.16,1.4,#ffffff
  - | at=5.6,-0.03,37.3 floor=1.4,0.16,#ffffff
  - | at=-31.9,-0.03,-0.2 floor=0.16,1.4,#ffffff
  - | at=8.6,-0.03,37.3 floor=1.4,0.16,#ffffff
  - | at=-31.9,-0.03,-3.2 floor=0.16,1.4,#ffffff
  - | at=11.6,-0.03,37.3 floor=1.4,0.16,#ffffff
  - | at=-31.9,-0.03,-6.2 floor=0.16,1.4,#ffffff
  - | at=14.6,-0.03,37.3 floor=1.4,0.16,#ffffff
  - | at=-31.9,-0.03,-9.2 floor=0.16,1.4,#ffffff
  - | at=17.6,-0.03,37.3 floor=1.4,0.16,#ffffff
  - | at=-31.9,-0.03,-12.2 floor=0.16,1.4,#ffffff
  - | at=20.6,-0.03,37.3 floor=1.4,0.16,#ffffff
  - | at=-31.9,-0.03,-15.2 floor=0.16,1.4,#ffffff
  - | at=23.6,-0.03,37.3 floor=1.4,0.16,#ffffff
  - | at=-31.9,-0.03,-18.2 floor=0.16,1.4,#ffffff
  - | at=26.6,-0.03,37.3 floor=1.4,0.16,#ffffff
  - | at=-31.9,-0.03,-21.2 floor=0.16,1.4,#ffffff
  - | at=29.6,-0.03,37.3 floor=1.4,0.16,#ffffff
  - | at=-31.9,-0.03,-24.2 floor=0.16,1.4,#ffffff
  - | at=32.6,-0.03,37.3 floor=1.4,0.16,#ffffff
  - | at=-31.9,-0.03,-27.2 floor=0.16,1.4,#ffffff
  - | at=35.6,-0.03,37.3 floor=1.4,0.16,#ffffff
  - | at=-31.9,-0.03,-30.2 floor=0.16,1.4,#ffffff
  - | at=-31.9,-0.03,-33.2 floor=0.16,1.4,#ffffff
  - | at=-31.9,-0.03,-36.2 floor=0.16,1.4,#ffffff
  - | at=-31.9,-0.03,-39.2 floor=0.16,1.4,#ffffff
  - | at=-31.9,-0.03,-42.2 floor=0.16,1.4,#ffffff
  - | at=-31.9,-0.03,-45.2 floor=0.16,1.4,#ffffff
  - | at=-31.9,-0.03,-48.2 floor=0.16,1.4,#ffffff
  - | at=-31.9,-0.03,-51.2 floor=0.16,1.4,#ffffff
  - | at=-31.9,-0.03,-54.2 floor=0.16,1.4,#ffffff
  - | at=4.2,-0.03,31.95 floor=67,5.5,#efe2c0,#e6d6ae
  - | at=-33,0,26 pic=🚕 scale=1.5
  - | at=-30.8,0,15 pic=🚌 scale=2.6
  - | at=-32.9,0,7 pic=🛵 scale=1.4
  - | at=-30.8,0,-1 pic=🚙 scale=1.5
  - | at=-33,0,-9 pic=🚐 scale=1.9
  - | at=-30.9,0,-20 pic=🚕 scale=1.5
  - | at=-17,0,36.6 pic=🚌 scale=2.6
  - | at=-15.8,0,34.7 pic=🚏 scale=1.7
  - | at=10,0,36.6 pic=🚌 scale=2.6
  - | at=13.4,0,34.7 pic=🚏 scale=1.7
  - | at=-6.7,-0.03,21.2 floor=4.8,16.6,#efe2c0,#e6d6ae
  - | at=-6.7,-0.02,14.35 floor=3.4,2.9,#e9b65c
  - | at=-6.7,-0.01,14.28 floor=3.1,2.75,#cf5148
  - | at=-8.85,0,13.3 pic=🏮 scale=1.4
  - | at=-4.55,0,13.3 pic=🏮 scale=1.4
  - | at=-9.9,0,16.8 pic=🪴 scale=1.3
  - | at=-3.5,0,16.8 pic=🪴 scale=1.3
  - | at=-9.9,0,24.8 pic=🪴 scale=1.3
  - | at=-3.5,0,24.8 pic=🪴 scale=1.3
  - | at=-14.4,0,1.97 pic=🌿 scale=0.95
  - | at=-14.4,0,3.11 pic=🌷 scale=0.85
  - | at=-14.4,0,4.25 pic=🌿 scale=0.95
  - | at=-14.4,0,5.39 pic=🌻 scale=0.85
  - | at=-14.4,0,6.53 pic=🌿 scale=0.95
  - | at=-14.4,0,7.67 pic=🌺 scale=0.85
  - | at=-14.4,0,8.81 pic=🌿 scale=0.95
  - | at=-14.4,0,9.95 pic=🌼 scale=0.85
  - | at=-14.4,0,11.09 pic=🌿 scale=0.95
  - | at=-14.4,0,12.23 pic=🌷 scale=0.85
  - | at=-13.06,0,13.6 pic=🌿 scale=0.95
  - | at=-11.97,0,13.6 pic=🌷 scale=0.85
  - | at=-10.89,0,13.6 pic=🌿 scale=0.95
  - | at=-9.81,0,13.6 pic=🌻 scale=0.85
  - | at=-3.3,0,13.6 pic=🌷 scale=0.85
  - | at=-2.22,0,13.6 pic=🌿 scale=0.95
  - | at=-1.13,0,13.6 pic=🌻 scale=0.85
  - | at=-0.05,0,13.6 pic=🌿 scale=0.95
  - | at=1.04,0,13.6 pic=🌺 scale=0.85
  - | at=2.12,0,13.6 pic=🌿 scale=0.95
  - | at=3.21,0,13.6 pic=🌼 scale=0.85
  - | at=4.29,0,13.6 pic=🌿 scale=0.95
  - | at=5.37,0,13.6 pic=🌷 scale=0.85
  - | at=6.46,0,13.6 pic=🌿 scale=0.95
  - | at=-14.4,0,-5.66 pic=🌿 scale=0.95
  - | at=-14.4,0,-4.57 pic=🌷 scale=0.85
  - | at=-14.4,0,-3.49 pic=🌿 scale=0.95
  - | at=-14.4,0,-2.4 pic=🌻 scale=0.85
  - | at=-14.4,0,-1.31 pic=🌿 scale=0.95
  - | at=-14.4,0,-0.23 pic=🌺 scale=0.85
  - | at=-14.4,0,0.86 pic=🌿 scale=0.95
  - | at=-18.4,0,-23.25 pic=🌿 scale=0.95
  - | at=-18.4,0,-22.15 pic=🌷 scale=0.85
  - | at=-18.4,0,-21.05 pic=🌿 scale=0.95
  - | at=-18.4,0,-19.95 pic=🌻 scale=0.85
  - | at=-18.4,0,-18.85 pic=🌿 scale=0.95
  - | at=-18.4,0,-17.75 pic=🌺 scale=0.85
  - | at=-18.4,0,-16.65 pic=🌿 scale=0.95
  - | at=-18.4,0,-15.55 pic=🌼 scale=0.85
  - | at=-18.4,0,-14.45 pic=🌿 scale=0.95
  - | at=-18.4,0,-13.35 pic=🌷 scale=0.85
  - | at=-18.4,0,-12.25 pic=🌿 scale=0.95
  - | at=-18.4,0,-11.15 pic=🌻 scale=0.85
  - | at=-18.4,0,-10.05 pic=🌿 scale=0.95
  - | at=-18.4,0,-8.95 pic=🌺 scale=0.85
  - | at=-18.4,0,-7.85 pic=🌿 scale=0.95
  - | at=-18.4,0,-6.75 pic=🌼 scale=0.85
  - | at=-17.07,0,-5.4 pic=🌿 scale=0.95
  - | at=-16,0,-5.4 pic=🌷 scale=0.85
  - | at=-14.93,0,-5.4 pic=🌿 scale=0.95
  - | at=7.6,0,-0.2 pic=🌿 scale=0.95
  - | at=8.8,0,-0.2 pic=🌷 scale=0.85
  - | at=10,0,-0.2 pic=🌿 scale=0.95
  - | at=6.2,0,-36.45 pic=🌿 scale=0.95
  - | at=6.2,0,-35.35 pic=🌷 scale=0.85
  - | at=6.2,0,-34.25 pic=🌿 scale=0.95
  - | at=6.2,0,-33.15 pic=🌻 scale=0.85
  - | at=6.2,0,-32.05 pic=🌿 scale=0.95
  - | at=6.2,0,-30.95 pic=🌺 scale=0.85
  - | at=6.2,0,-29.85 pic=🌿 scale=0.95
  - | at=6.2,0,-28.75 pic=🌼 scale=0.85
  - | at=6.2,0,-49.27 pic=🌿 scale=0.95
  - | at=6.2,0,-48.2 pic=🌷 scale=0.85
  - | at=6.2,0,-47.13 pic=🌿 scale=0.95
  - | at=6.2,0,-46.07 pic=🌻 scale=0.85
  - | at=6.2,0,-45 pic=🌿 scale=0.95
  - | at=6.2,0,-43.93 pic=🌺 scale=0.85
  - | at=6.2,0,-42.87 pic=🌿 scale=0.95
  - | at=6.2,0,-41.8 pic=🌼 scale=0.85
  - | at=6.2,0,-40.73 pic=🌿 scale=0.95
  - | at=6.2,0,-39.67 pic=🌷 scale=0.85
  - | at=6.2,0,-38.6 pic=🌿 scale=0.95
  - | at=6.2,0,-37.53 pic=🌻 scale=0.85
  - | at=-25.8,0,-26.8 pic=🌿 scale=0.95
  - | at=-25.8,0,-25.6 pic=🌷 scale=0.85
  - | at=-25.8,0,-24.4 pic=🌿 scale=0.95
  - | at=-24.47,0,-23 pic=🌿 scale=0.95
  - | at=-23.4,0,-23 pic=🌷 scale=0.85
  - | at=-22.33,0,-23 pic=🌿 scale=0.95
  - | at=-21.27,0,-23 pic=🌻 scale=0.85
  - | at=-20.2,0,-23 pic=🌿 scale=0.95
  - | at=-19.13,0,-23 pic=🌺 scale=0.85
  - | at=11.15,0,-0.2 pic=🌿 scale=0.95
  - | at=12.25,0,-0.2 pic=🌷 scale=0.85
  - | at=13.35,0,-0.2 pic=🌿 scale=0.95
  - | at=14.45,0,-0.2 pic=🌻 scale=0.85
  - | at=15.55,0,-0.2 pic=🌿 scale=0.95
  - | at=16.65,0,-0.2 pic=🌺 scale=0.85
  - | at=17.75,0,-0.2 pic=🌿 scale=0.95
  - | at=18.85,0,-0.2 pic=🌼 scale=0.85
  - | at=19.95,0,-0.2 pic=🌿 scale=0.95
  - | at=21.05,0,-0.2 pic=🌷 scale=0.85
  - | at=22.13,0,-6.2 pic=🌿 scale=0.95
  - | at=23.19,0,-6.2 pic=🌷 scale=0.85
  - | at=24.25,0,-6.2 pic=🌿 scale=0.95
  - | at=25.31,0,-6.2 pic=🌻 scale=0.85
  - | at=26.37,0,-6.2 pic=🌿 scale=0.95
  - | at=27.43,0,-6.2 pic=🌺 scale=0.85
  - | at=28.49,0,-6.2 pic=🌿 scale=0.95
  - | at=29.55,0,-6.2 pic=🌼 scale=0.85
  - | at=30.61,0,-6.2 pic=🌿 scale=0.95
  - | at=31.67,0,-6.2 pic=🌷 scale=0.85
  - | at=21.2,0,-37.45 pic=🌿 scale=0.95
  - | at=21.2,0,-36.36 pic=🌷 scale=0.85
  - | at=-25.8,0,-39.48 pic=🌿 scale=0.95
  - | at=-25.8,0,-38.42 pic=🌷 scale=0.85
  - | at=-25.8,0,-37.38 pic=🌿 scale=0.95
  - | at=-25.8,0,-36.33 pic=🌻 scale=0.85
  - | at=-25.8,0,-35.27 pic=🌿 scale=0.95
  - | at=-25.8,0,-34.23 pic=🌺 scale=0.85
  - | at=-25.8,0,-33.17 pic=🌿 scale=0.95
  - | at=-25.8,0,-32.12 pic=🌼 scale=0.85
  - | at=-25.8,0,-31.07 pic=🌿 scale=0.95
  - | at=-25.8,0,-30.02 pic=🌷 scale=0.85
  - | at=-25.8,0,-28.98 pic=🌿 scale=0.95
  - | at=-25.8,0,-27.92 pic=🌻 scale=0.85
  - | at=11.13,0,-37.2 pic=🌿 scale=0.95
  - | at=12.19,0,-37.2 pic=🌷 scale=0.85
  - | at=13.25,0,-37.2 pic=🌿 scale=0.95
  - | at=14.32,0,-37.2 pic=🌻 scale=0.85
  - | at=15.38,0,-37.2 pic=🌿 scale=0.95
  - | at=16.44,0,-37.2 pic=🌺 scale=0.85
  - | at=17.5,0,-37.2 pic=🌿 scale=0.95
  - | at=18.56,0,-37.2 pic=🌼 scale=0.85
  - | at=19.62,0,-37.2 pic=🌿 scale=0.95
  - | at=20.68,0,-37.2 pic=🌷 scale=0.85
  - | at=41.2,0,-57.6 pic=🌴 scale=4
  - | at=37,0,-58.8 pic=🏖 scale=2.6
  - | at=41.2,0,-54.6 pic=🏖 scale=2.6
  - | at=32.8,0,-57.6 pic=🌴 scale=3.6
  - | at=40,0,-50.4 pic=🌴 scale=3.6
  - | at=28.6,0,-58.8 pic=⛱ scale=1.9
  - | at=41.2,0,-46.2 pic=⛱ scale=1.9
  - | at=24.4,0,-57.6 pic=🌴 scale=4
  - | at=40,0,-42 pic=🌴 scale=4
  - | at=20.2,0,-58.8 pic=🏖 scale=2.6
  - | at=41.2,0,-37.8 pic=🏖 scale=2.6
  - | at=16,0,-57.6 pic=🌴 scale=3.6
  - | at=40,0,-33.6 pic=🌴 scale=3.6
  - | at=11.8,0,-58.8 pic=⛱ scale=1.9
  - | at=41.2,0,-29.4 pic=⛱ scale=1.9
  - | at=7.6,0,-57.6 pic=🌴 scale=4
  - | at=40,0,-25.2 pic=🌴 scale=4
  - | at=3.4,0,-58.8 pic=🏖 scale=2.6
  - | at=41.2,0,-21 pic=🏖 scale=2.6
  - | at=-0.8,0,-57.6 pic=🌴 scale=3.6
  - | at=40,0,-16.8 pic=🌴 scale=3.6
  - | at=-5,0,-58.8 pic=⛱ scale=1.9
  - | at=41.2,0,-12.6 pic=⛱ scale=1.9
  - | at=-9.2,0,-57.6 pic=🌴 scale=4
  - | at=40,0,-8.4 pic=🌴 scale=4
  - | at=-13.4,0,-58.8 pic=🏖 scale=2.6
  - | at=41.2,0,-4.2 pic=🏖 scale=2.6
  - | at=-17.6,0,-57.6 pic=🌴 scale=3.6
  - | at=40,0,0 pic=🌴 scale=3.6
  - | at=-21.8,0,-58.8 pic=⛱ scale=1.9
  - | at=41.2,0,4.2 pic=⛱ scale=1.9
  - | at=-26,0,-57.6 pic=🌴 scale=4
  - | at=40,0,8.4 pic=🌴 scale=4
  - | at=-30.2,0,-58.8 pic=🏖 scale=2.6
  - | at=41.2,0,12.6 pic=🏖 scale=2.6
  - | at=-34.4,0,-57.6 pic=🌴 scale=3.6
  - | at=40,0,16.8 pic=🌴 scale=3.6
  - | at=-38.6,0,-58.8 pic=⛱ scale=1.9
  - | at=41.2,0,21 pic=⛱ scale=1.9
  - | at=-42.8,0,-57.6 pic=🌴 scale=4
  - | at=40,0,25.2 pic=🌴 scale=4
  - | at=-47,0,-58.8 pic=🏖 scale=2.6
  - | at=-51.2,0,-57.6 pic=🌴 scale=3.6
  - | at=-55.4,0,-58.8 pic=⛱ scale=1.9
  - | at=41.2,0,37.8 pic=⛱ scale=1.9
  - | at=-59.6,0,-57.6 pic=🌴 scale=4
  - | at=40,0,42 pic=🌴 scale=4
  - | at=-63.8,0,-58.8 pic=🏖 scale=2.6
  - | at=41.2,0,46.2 pic=🏖 scale=2.6
  - | at=-68,0,-57.6 pic=🌴 scale=3.6
  - | at=40,0,50.4 pic=🌴 scale=3.6
  - | at=-72.2,0,-58.8 pic=⛱ scale=1.9
  - | at=41.2,0,54.6 pic=⛱ scale=1.9
  - | at=-76.4,0,-57.6 pic=🌴 scale=4
  - | at=40,0,58.8 pic=🌴 scale=4
  - | at=-80.6,0,-58.8 pic=🏖 scale=2.6
  - | at=41.2,0,63 pic=🏖 scale=2.6
  - | at=-84.8,0,-57.6 pic=🌴 scale=3.6
  - | at=40,0,67.2 pic=🌴 scale=3.6
  - | at=-89,0,-58.8 pic=⛱ scale=1.9
  - | at=41.2,0,71.4 pic=⛱ scale=1.9
  - | at=-93.2,0,-57.6 pic=🌴 scale=4
  - | at=40,0,75.6 pic=🌴 scale=4
  - | at=41.2,0,79.8 pic=🏖 scale=2.6
  - | at=29.2,-0.09,-66.8 pic=⛵ scale=3.6
  - | at=48.2,-0.09,-43.8 pic=⛵ scale=3
  - | at=9.2,-0.09,-68.8 pic=🚤 scale=2
  - | at=50.2,-0.09,-20.8 pic=🛥 scale=3
  - | at=-8.8,-0.09,-69.8 pic=⛵ scale=3.4
  - | at=-22.51,0,-1.46 pic=🌲 scale=3.68
  - | at=16.6,0,10.89 pic=🌳 scale=3.35
  - | at=33.4,0,-50.15 pic=🌳 scale=3.83
  - | at=-20.07,0,3.45 pic=🌴 scale=3.75
  - | at=27.29,0,-44.84 pic=🌳 scale=3.2
  - | at=-20.95,0,10.96 pic=🌲 scale=3.35
  - | at=23.76,0,1.44 pic=🌴 scale=3.66
  - | at=29.26,0,11.92 pic=🌳 scale=3.86
  - | at=36,0,10.88 pic=🌳 scale=3.33
  - | at=-15.64,0,-1.69 pic=🌿 scale=0.82
  - | at=8.18,0,41.64 pic=🌲 scale=3.25
  - | at=28.7,0,-52.35 pic=🌴 scale=3.79
  - | at=-22.67,0,-50.8 pic=🌳 scale=3.3
  - | at=5.6,0,-51.25 pic=🌳 scale=3.5
  - | at=9.03,0,3.54 pic=🌿 scale=0.88
  - | at=-7.01,0,-29.23 pic=🌲 scale=3.43
  - | at=-40.11,0,-13.98 pic=🌲 scale=3.07
  - | at=13.93,0,17.36 pic=🌳 scale=3.66
  - | at=-21.49,0,-9.99 pic=🌼 scale=0.78
  - | at=-23.52,0,-42.56 pic=🌳 scale=3.08
  - | at=-14.57,0,26.09 pic=🌳 scale=3.82
  - | at=-14.17,0,-41.71 pic=🌲 scale=3.41
  - | at=-25.49,0,-7.95 pic=🌴 scale=3.64
  - | at=35.59,0,15.35 pic=🌳 scale=3.78
  - | at=24.01,0,10.08 pic=🌲 scale=3.43
  - | at=-39.98,0,18.07 pic=🌳 scale=3.2
  - | at=25.59,0,20.98 pic=🌳 scale=3.33
  - | at=-7.69,0,-41.91 pic=🌳 scale=3.76
  - | at=-11.46,0,-46.54 pic=🌳 scale=2.91
  - | at=21.25,0,6.19 pic=🌴 scale=3.28
  - | at=7.75,0,19.5 pic=🌲 scale=3.35
  - | at=22.06,0,15.28 pic=🌴 scale=3.34
  - | at=3.99,0,23.26 pic=🌳 scale=3.96
  - | at=2.08,0,-44.6 pic=🌿 scale=0.77
  - | at=30.22,0,-4.07 pic=🌿 scale=0.84
  - | at=-27.62,0,-19.3 pic=🌺 scale=0.84
  - | at=36.14,0,-47.27 pic=🌴 scale=3.8
  - | at=-26.46,0,14.13 pic=🌳 scale=3.89
  - | at=-26.76,0,-45.47 pic=🌳 scale=3.32
  - | at=-38.72,0,-22.11 pic=🌴 scale=3.59
  - | at=-24.68,0,2.51 pic=🌴 scale=3.52
  - | at=-18.12,0,16.38 pic=🌳 scale=3.29
  - | at=30.55,0,8.33 pic=🌴 scale=3.64
  - | at=-20.34,0,-17.07 pic=🌷 scale=0.8
  - | at=-2.3,0,42.38 pic=🌳 scale=3.05
  - | at=16.76,0,24.91 pic=🌳 scale=3.26
  - | at=1.32,0,-37.76 pic=🌳 scale=3.01
  - | at=-21.56,0,21.6 pic=🌳 scale=3.85
  - | at=5.73,0,16.28 pic=🌷 scale=0.84
  - | at=-39.02,0,5.74 pic=🌳 scale=3.6
  - | at=36.53,0,-34.39 pic=🌳 scale=3.86
  - | at=-16.46,0,22.11 pic=🌴 scale=3.3
  - | at=-9.63,0,-37.96 pic=🌳 scale=3.34
  - | at=36.14,0,-23.51 pic=🌳 scale=3.73
  - | at=34.31,0,3.21 pic=🌳 scale=3.32
  - | at=11.9,0,-52.45 pic=🌳 scale=3.59
  - | at=-16.13,0,4.03 pic=🌿 scale=0.86
  - | at=36.46,0,-54.14 pic=🌳 scale=3.14
  - | at=33.26,0,-44.1 pic=🌲 scale=3.13
  - | at=-17.75,0,8.1 pic=🌻 scale=0.75
  - | at=-13.76,0,42.39 pic=🌲 scale=3.22
  - | at=26.97,0,41.5 pic=🌴 scale=3.91
  - | at=-38.8,0,-39.67 pic=🌳 scale=3.7
  - | at=-2.79,0,-50.65 pic=🌴 scale=3.77
  - | at=-40.85,0,41.21 pic=🌴 scale=3.5
  - | at=34.03,0,-19.07 pic=🌳 scale=3.59
  - | at=29.91,0,24.21 pic=🌳 scale=3.49
  - | at=-1.46,0,26.39 pic=🌳 scale=3.06
  - | at=-27.89,0,-52.64 pic=🌳 scale=3.89
  - | at=25.13,0,26.06 pic=🌲 scale=3.08
  - | at=-38.39,0,-7.01 pic=🌴 scale=3.38
  - | at=-20.21,0,-7.42 pic=🌻 scale=0.81
  - | at=-37.34,0,-31.39 pic=🌳 scale=2.97
  - | at=-10.11,0,-53.47 pic=🌴 scale=3.28
  - | at=-36,0,-1.28 pic=🌴 scale=3.31
  - | at=33.86,0,27.27 pic=🌳 scale=3.08
  - | at=4.88,0,-33.08 pic=🌿 scale=0.81
  - | at=35.65,0,-2.98 pic=🌴 scale=3.96
  - | at=-40.08,0,-18.17 pic=🌲 scale=3.33
  - | at=-36,0,-54.28 pic=🌳 scale=3.39
  - | at=-40.42,0,26.53 pic=🌳 scale=3.18
  - | at=-27.56,0,-37.96 pic=🌿 scale=0.75
  - | at=-27.23,0,-24.99 pic=🌷 scale=0.73
  - | at=-27.29,0,-3.84 pic=🌴 scale=3.73
  - | at=-23.76,0,25.08 pic=🌴 scale=3.49
  - | at=36.35,0,-7.39 pic=🌳 scale=2.95
  - | at=4.33,0,-43.85 pic=🌻 scale=0.8
  - | at=-25.75,0,-14.66 pic=🌲 scale=3.13
  - | at=26.49,0,-4.24 pic=🌻 scale=0.73
  - | at=-20.87,0,-45.87 pic=🌳 scale=3.88
  - | at=31.69,0,15.74 pic=🌳 scale=3.16
  - | at=-39.07,0,-51.73 pic=🌲 scale=3.21
  - | at=-17.04,0,-48.19 pic=🌴 scale=3.6
  - | at=-3.95,0,-34.61 pic=🌲 scale=3.47
  - | at=1.68,0,-41.81 pic=🌴 scale=3.55
  - | at=1.92,0,-33.5 pic=🌻 scale=0.75
  - | at=17.06,0,4.73 pic=🌳 scale=3.26
  - | at=-3.5,0,-42.62 pic=🌳 scale=3.12
  - | at=-40.16,0,-1.4 pic=🌴 scale=3.65
  - | at=0.6,0,-53.3 pic=🌳 scale=3.76
  - | at=35.43,0,-38.27 pic=🌴 scale=3.49
  - | at=-37.16,0,-11.55 pic=🌳 scale=3.61
  - | at=13.55,0,8.42 pic=🌳 scale=3.4
  - | at=-7.54,0,-33.27 pic=🌳 scale=3.69
  - | at=-26.09,0,21.97 pic=🌲 scale=3.12
  - | at=12.69,0,24.65 pic=🌴 scale=3.52
  - | at=-12.43,0,-35.66 pic=🌷 scale=0.77
  - | at=34.76,0,-28.38 pic=🌲 scale=3.31
  - | at=27.31,0,17.56 pic=🌳 scale=3.33
  - | at=35.99,0,19.46 pic=🌴 scale=3.31
  - | at=-37.19,0,-46.99 pic=🌳 scale=3.35
  - | at=-6.44,0,-45.83 pic=🌲 scale=3.11
  - | at=7.32,0,25.54 pic=🌲 scale=3.66
  - | at=20.77,0,24.57 pic=🌳 scale=2.98
  - | at=-22.26,0,-5.16 pic=🌻 scale=0.84
  - | at=33.64,0,-14.38 pic=🌳 scale=3.42
  - | at=18.83,0,-54.24 pic=🌳 scale=3.08
  - | at=9.7,0,13.71 pic=🌲 scale=3.22
  - | at=8.1,0,9.45 pic=🌻 scale=0.86
  - | at=-37.9,0,12.55 pic=🌳 scale=3.33
  - | at=26.29,0,-1.42 pic=🌳 scale=3.29
  - | at=-24.05,0,-18.18 pic=🌳 scale=2.93
  - | at=-27.99,0,-40.47 pic=🌲 scale=3.24
  - | at=-38.97,0,-35.07 pic=🌲 scale=3.41
  - | at=-11.67,0,15.42 pic=🌺 scale=0.81
  - | at=-3.01,0,-29.26 pic=🌳 scale=3.86
  - | at=-18.98,0,-5.38 pic=🌿 scale=0.81
  - | at=29.24,0,3.56 pic=🌳 scale=3.3
  - | at=31.85,0,20.87 pic=🌲 scale=3.36
  - | at=-20.27,0,-21.08 pic=🌼 scale=0.79
  - | at=-40.45,0,-28.01 pic=🌳 scale=3.14
  - | at=-26.88,0,8.38 pic=🌳 scale=2.9
  - | at=2.72,0,-29.86 pic=🌻 scale=0.79
  - | at=-16.34,0,-53.56 pic=🌳 scale=3.74
  - | at=3.24,0,27.47 pic=🌳 scale=3.43
  - | at=21.02,0,42.65 pic=🌳 scale=3.34
  - | at=3.2,0,-47.99 pic=🌼 scale=0.73
  - | at=-23.03,0,6.52 pic=🌲 scale=3.54
  - | at=25.16,0,5.77 pic=🌲 scale=3.59
  - | at=5.21,0,-29.04 pic=🌷 scale=0.84
  - | at=20.21,0,2.31 pic=🌺 scale=0.8
  - | at=18.88,0,19.35 pic=🌲 scale=3.48
  - | at=-14.46,0,16.08 pic=🌿 scale=0.77
  - | at=-16.44,0,0.54 pic=🌻 scale=0.81
  - | at=13.47,0,42.53 pic=🌲 scale=3.54
  - | at=-36.23,0,-17.22 pic=🌴 scale=3.85
  - | at=-1.76,0,-46.2 pic=🌴 scale=3.88
  - | at=-0.77,0,15.88 pic=🌿 scale=0.74
  - | at=32.41,0,41.7 pic=🌴 scale=3.62
  - | at=-3.18,0,-38.44 pic=🌳 scale=2.96
  - | at=-12.08,0,-28.81 pic=🌴 scale=3.95
  - | at=-16.21,0,11.86 pic=🌷 scale=0.79
  - | at=31.32,0,-1.27 pic=🌲 scale=3.51
  - | at=-25.86,0,-21.27 pic=🌺 scale=0.8
  - | at=-27.15,0,-27.5 pic=🌿 scale=0.78
  - | at=-22.07,0,42.6 pic=🌳 scale=3.71
  - | at=-8.29,0,-49.58 pic=🌴 scale=3.25
  - | at=-37.03,0,21.29 pic=🌳 scale=2.97
  - | at=-26.29,0,42.6 pic=🌳 scale=2.97
  - | at=-18.32,0,-1.62 pic=🌺 scale=0.87
  - | at=-17.45,0,-43.94 pic=🌲 scale=3.65
  - | at=3.21,0,41.75 pic=🌲 scale=3.74
  - | at=33.2,0,-9.35 pic=🌻 scale=0.8
  - | at=5.06,0,-37.38 pic=🌼 scale=0.78
  - | at=-35.98,0,-24.94 pic=🌳 scale=3.52
  - | at=25.61,0,-48.26 pic=🌷 scale=0.8
  - | at=-40.75,0,-45.4 pic=🌴 scale=3.45
  - | at=25.32,0,-41.49 pic=🌿 scale=0.86
  - | at=-28.21,0,-22.3 pic=🌺 scale=0.86
  - | at=1.67,0,16.22 pic=🌷 scale=0.87
  - | at=13.97,0,2.08 pic=🌿 scale=0.83
  - | at=-8.73,0,41.33 pic=🌴 scale=3.35
  - | at=12.88,0,4.53 pic=🌳 scale=3.27
  - | at=-20.62,0,-13.16 pic=🌻 scale=0.74
  - | at=21.25,0,-51.03 pic=🌺 scale=0.74
  - | at=-24.1,0,18.33 pic=🌴 scale=3.65
  - | at=-27.47,0,26.98 pic=🌴 scale=3.96
  - | at=9.74,0,7.4 pic=🌳 scale=3.41
  - | at=36.18,0,6.9 pic=🌲 scale=3.06
  - | at=8,0,1.53 pic=🌷 scale=0.78
  - | at=-27.36,0,-32.84 pic=🌿 scale=0.84
  - | at=31.82,0,-40.52 pic=🌲 scale=3.19
  - | at=23.18,0,-53.39 pic=🌳 scale=3.4
  - | at=5.22,0,-40.3 pic=🌿 scale=0.85
  - | at=3.03,0,19.52 pic=🌳 scale=3.93
  - | at=0.87,0,-49.38 pic=🌲 scale=3.39
  - | at=5.11,0,-45.92 pic=🌿 scale=0.78
  - | at=11.15,0,1.1 pic=🌼 scale=0.77
  - | at=-37.13,0,42.58 pic=🌲 scale=3.16
  - | at=-19.56,0,25.87 pic=🌲 scale=3.27
  - | at=-10.94,0,27.69 pic=🌲 scale=3.36
  - | at=17.45,0,-50.73 pic=🌻 scale=0.83
  - | at=27.83,0,-40.78 pic=🌴 scale=3.27
  - | at=-3.27,0,14.99 pic=🌻 scale=0.85
  - | at=33.25,0,-32.93 pic=🌼 scale=0.75
  - | at=-27.43,0,-35.47 pic=🌼 scale=0.77
  - | at=-27.53,0,-30.07 pic=🌼 scale=0.75
  - | at=-36.51,0,2.73 pic=🌳 scale=3.38
  - | at=-15.5,0,7.02 pic=🌿 scale=0.83
  - | at=-0.8,0,20 pic=⛲ scale=4
  - | at=-12.4,0,20 pic=⛲ scale=4
plots
  - | at=8.8,-0.01,-12.4 floor=3.6,22.8,#e9edd2,#e2e8c9
  - | at=8.8,-0.01,-30.4 floor=3.6,13.2,#e9edd2,#e2e8c9
  - | at=21.4,-0.01,-22 floor=21.6,3.6,#e9edd2,#e2e8c9
  - | at=8.8,-0.01,-43.4 floor=3.6,12.8,#e9edd2,#e2e8c9
  - | at=-9,-0.01,-25.6 floor=32,3.6,#e9edd2,#e2e8c9
  plot_1003
    - | at=-9,-0.01,-21.4 floor=17.2,4.8,#d9f0fc,#cae8fa
    - | at=-9,-0.01,-23.69 floor=17.2,0.22,#ffffff
    - | at=-9,-0.01,-19.11 floor=17.2,0.22,#ffffff
    - | at=-17.49,-0.01,-21.4 floor=0.22,4.36,#ffffff
    - | at=-0.51,-0.01,-21.4 floor=0.22,4.36,#ffffff
    - | at=-5.4,0,-22.2
      - | at=0,0,-1.08 wall=1.2,1.7,#ffffff,0.1 box=1.3,1.7,0.1 boxat=0,0.85,0 click=1003
      - | at=0,1.05,-0.95 pic=🚿 scale=1.35 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1003
    - | at=-8.15,0,-22.2
      - | at=0,0,-1.08 wall=1.2,1.7,#ffffff,0.1 box=1.3,1.7,0.1 boxat=0,0.85,0 click=1003
      - | at=0,1.05,-0.95 pic=🚿 scale=1.35 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1003
    - | at=-10.9,0,-22.2
      - | at=0,0,-1.08 wall=1.2,1.7,#ffffff,0.1 box=1.3,1.7,0.1 boxat=0,0.85,0 click=1003
      - | at=0,1.05,-0.95 pic=🚿 scale=1.35 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1003
    - | at=-13.65,0,-22.2
      - | at=0,0,-1.08 wall=1.2,1.7,#ffffff,0.1 box=1.3,1.7,0.1 boxat=0,0.85,0 click=1003
      - | at=0,1.05,-0.95 pic=🚿 scale=1.35 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1003
    - | at=-16.4,0,-22.2
      - | at=0,0,-1.08 wall=1.2,1.7,#ffffff,0.1 box=1.3,1.7,0.1 boxat=0,0.85,0 click=1003
      - | at=0,1.05,-0.95 pic=🚿 scale=1.35 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1003
    - | at=-9,0,-21.4 pic=🚿 scale=3.2 paint=#ffffff50
    - | at=-9,0,-21.4 locked price=1003 click=1003
      - | img 20x20 = 🔒
      price | text
    - | at=-9,0,-21.4 box=17.2,0.4,4.8 boxat=0,0,0 click=1003
  plot_1004
    - | at=16.1,-0.01,-5.4 floor=11,8.8,#e8e0f9,#ded3f5
    - | at=16.1,-0.01,-9.69 floor=11,0.22,#ffffff
    - | at=16.1,-0.01,-1.11 floor=11,0.22,#ffffff
    - | at=10.71,-0.01,-5.4 floor=0.22,8.36,#ffffff
    - | at=21.49,-0.01,-5.4 floor=0.22,8.36,#ffffff
    - | at=13,0,-8
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
    - | at=16.1,0,-8
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
    - | at=19.2,0,-8
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
    - | at=14.5,0,-2.8
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
    - | at=17.6,0,-2.8
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
    - | at=16.1,0,-5.4 pic=🧽 scale=3.2 paint=#ffffff50
    - | at=16.1,0,-5.4 locked price=1004 click=1004
      - | img 20x20 = 🔒
      price | text
    - | at=16.1,0,-5.4 box=11,0.4,8.8 boxat=0,0,0 click=1004
  plot_1006
    - | at=16.1,-0.01,-15 floor=11,10.4,#f7d9b8,#f3cea9
    - | at=16.1,-0.01,-20.09 floor=11,0.22,#ffffff
    - | at=16.1,-0.01,-9.91 floor=11,0.22,#ffffff
    - | at=10.71,-0.01,-15 floor=0.22,9.96,#ffffff
    - | at=21.49,-0.01,-15 floor=0.22,9.96,#ffffff
    - | at=13,0,-18.2
      - | at=0.15,0,-0.15 pic=🪵 scale=1.25 paint=#ffffffb4
      - | at=0.65,0,-0.5 pic=🪣 scale=0.6 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1006
    - | at=16.1,0,-18.2
      - | at=0.15,0,-0.15 pic=🪵 scale=1.25 paint=#ffffffb4
      - | at=0.65,0,-0.5 pic=🪣 scale=0.6 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1006
    - | at=19.2,0,-18.2
      - | at=0.15,0,-0.15 pic=🪵 scale=1.25 paint=#ffffffb4
      - | at=0.65,0,-0.5 pic=🪣 scale=0.6 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1006
    - | at=14.5,0,-11.8
      - | at=0.15,0,-0.15 pic=🪵 scale=1.25 paint=#ffffffb4
      - | at=-0.65,0,0.5 pic=🪣 scale=0.6 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1006
    - | at=17.6,0,-11.8
      - | at=0.15,0,-0.15 pic=🪵 scale=1.25 paint=#ffffffb4
      - | at=-0.65,0,0.5 pic=🪣 scale=0.6 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1006
    - | at=16.1,0,-15 pic=🔥 scale=3.2 paint=#ffffff50
    - | at=16.1,0,-15 locked price=1006 click=1006
      - | img 20x20 = 🔒
      price | text
    - | at=16.1,0,-15 box=11,0.4,10.4 boxat=0,0,0 click=1006
  plot_1007
    - | at=16.3,-0.01,-29.9 floor=11.4,12.2,#eaf5d7,#deefc5
    - | at=16.3,-0.01,-35.89 floor=11.4,0.22,#ffffff
    - | at=16.3,-0.01,-23.91 floor=11.4,0.22,#ffffff
    - | at=10.71,-0.01,-29.9 floor=0.22,11.76,#ffffff
    - | at=21.89,-0.01,-29.9 floor=0.22,11.76,#ffffff
    - | at=13.2,0,-33.8
      - | at=0.15,0,-0.15 pic=🪑 scale=1.3 paint=#ffffffb4
      - | at=0,0,-0.62 wall=1.03,0.7,#f1dbc6,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
      - | at=0,0.7,-0.62 pic=🍜 scale=0.85 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1007
    - | at=16.4,0,-33.8
      - | at=0.15,0,-0.15 pic=🪑 scale=1.3 paint=#ffffffb4
      - | at=0,0,-0.62 wall=1.03,0.7,#f1dbc6,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
      - | at=0,0.7,-0.62 pic=🍣 scale=0.85 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1007
    - | at=19.6,0,-33.8
      - | at=0.15,0,-0.15 pic=🪑 scale=1.3 paint=#ffffffb4
      - | at=0,0,-0.62 wall=1.03,0.7,#f1dbc6,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
      - | at=0,0.7,-0.62 pic=🍱 scale=0.85 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1007
    - | at=14.8,0,-26
      - | at=0.15,0,-0.15 pic=🪑 scale=1.3 paint=#ffffffb4
      - | at=0,0,0.62 wall=1.03,0.7,#f1dbc6,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
      - | at=0,0.7,0.62 pic=🥟 scale=0.85 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1007
    - | at=18,0,-26
      - | at=0.15,0,-0.15 pic=🪑 scale=1.3 paint=#ffffffb4
      - | at=0,0,0.62 wall=1.03,0.7,#f1dbc6,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
      - | at=0,0.7,0.62 pic=🍛 scale=0.85 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1007
    - | at=16.3,0,-29.9 pic=🍜 scale=3.2 paint=#ffffff50
    - | at=16.3,0,-29.9 locked price=1007 click=1007
      - | img 20x20 = 🔒
      price | text
    - | at=16.3,0,-29.9 box=11.4,0.4,12.2 boxat=0,0,0 click=1007
  plot_1008
    - | at=26.9,-0.01,-13.6 floor=10.6,13.2,#fce0eb,#f9d2e1
    - | at=26.9,-0.01,-20.09 floor=10.6,0.22,#ffffff
    - | at=26.9,-0.01,-7.11 floor=10.6,0.22,#ffffff
    - | at=21.71,-0.01,-13.6 floor=0.22,12.76,#ffffff
    - | at=32.09,-0.01,-13.6 floor=0.22,12.76,#ffffff
    - | at=29.77,0,-17.8
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
      - | at=0.95,0,0 pic=💐 scale=1 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1008
    - | at=29.77,0,-15.5
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
      - | at=0.95,0,0 pic=💐 scale=1 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1008
    - | at=29.77,0,-13.2
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
      - | at=0.95,0,0 pic=💐 scale=1 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1008
    - | at=29.77,0,-10.9
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
      - | at=0.95,0,0 pic=💐 scale=1 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1008
    - | at=29.77,0,-8.6
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
      - | at=0.95,0,0 pic=💐 scale=1 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1008
    - | at=26.9,0,-13.6 pic=💆 scale=3.2 paint=#ffffff50
    - | at=23.72,0,-16.24 locked price=1008 click=1008
      - | img 20x20 = 🔒
      price | text
    - | at=26.9,0,-13.6 box=10.6,0.4,13.2 boxat=0,0,0 click=1008
  plot_1009
    - | at=27.1,-0.01,-30.9 floor=10.2,14.2,#d3ddfa,#c5d1f7
    - | at=27.1,-0.01,-37.89 floor=10.2,0.22,#ffffff
    - | at=27.1,-0.01,-23.91 floor=10.2,0.22,#ffffff
    - | at=22.11,-0.01,-30.9 floor=0.22,13.76,#ffffff
    - | at=32.09,-0.01,-30.9 floor=0.22,13.76,#ffffff
    - | at=23.9,0,-35.8
      - | at=0,0,-0.75 pic=🕹️ scale=1.7 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1009
    - | at=26.7,0,-35.8
      - | at=0,0,-0.75 pic=🎰 scale=1.7 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1009
    - | at=29.5,0,-35.8
      - | at=0,0,-0.75 pic=🕹️ scale=1.7 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1009
    - | at=26.7,0,-26.1
      - | at=0,0,0.75 pic=🎰 scale=1.7 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1009
    - | at=29.5,0,-26.1
      - | at=0,0,0.75 pic=🕹️ scale=1.7 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1009
    - | at=27.1,0,-30.9 pic=🕹️ scale=3.2 paint=#ffffff50
    - | at=27.1,0,-30.9 locked price=1009 click=1009
      - | img 20x20 = 🔒
      price | text
    - | at=27.1,0,-30.9 box=10.2,0.4,14.2 boxat=0,0,0 click=1009
  plot_1010
    - | at=-19.3,-0.01,-33.7 floor=11.4,12.6,#fce8ce,#f8ddbc
    - | at=-19.3,-0.01,-39.89 floor=11.4,0.22,#ffffff
    - | at=-19.3,-0.01,-27.51 floor=11.4,0.22,#ffffff
    - | at=-24.89,-0.01,-33.7 floor=0.22,12.16,#ffffff
    - | at=-13.71,-0.01,-33.7 floor=0.22,12.16,#ffffff
    - | at=-23.8,0,-38.2
      - | at=0,0,0.62 wall=0.4,0.6,#fffbf6,0.6 box=1,0.6,0.6 boxat=0,0.3,0 click=1010
      - | at=0,0.6,0.62 pic=🍰 scale=0.7 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1010
    - | at=-19.7,0,-38.2
      - | at=0,0,0.62 wall=0.4,0.6,#fffbf6,0.6 box=1,0.6,0.6 boxat=0,0.3,0 click=1010
      - | at=0,0.6,0.62 pic=🍾 scale=0.7 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1010
    - | at=-15.6,0,-38.2
      - | at=0,0,0.62 wall=0.4,0.6,#fffbf6,0.6 box=1,0.6,0.6 boxat=0,0.3,0 click=1010
      - | at=0,0.6,0.62 pic=🍰 scale=0.7 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1010
    - | at=-15.2,0,-32.6
      - | at=0,0,-0.62 wall=0.4,0.6,#fffbf6,0.6 box=1,0.6,0.6 boxat=0,0.3,0 click=1010
      - | at=0,0.6,-0.62 pic=🍾 scale=0.7 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1010
    - | at=-18.51,0,-32.82
      - | at=0,0,-0.62 wall=0.4,0.6,#fffbf6,0.6 box=1,0.6,0.6 boxat=0,0.3,0 click=1010
      - | at=0,0.6,-0.62 pic=🍰 scale=0.7 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1010
    - | at=-19.3,0,-33.7 pic=🎭 scale=3.2 paint=#ffffff50
    - | at=-15.88,0,-29.92 locked price=1010 click=1010
      - | img 20x20 = 🔒
      price | text
    - | at=-19.3,0,-33.7 box=11.4,0.4,12.6 boxat=0,0,0 click=1010
  plot_1011
    - | at=17.5,-0.01,-43.9 floor=13.8,11.8,#efdbc5,#e7d0b6
    - | at=17.5,-0.01,-49.69 floor=13.8,0.22,#ffffff
    - | at=17.5,-0.01,-38.11 floor=13.8,0.22,#ffffff
    - | at=10.71,-0.01,-43.9 floor=0.22,11.36,#ffffff
    - | at=24.29,-0.01,-43.9 floor=0.22,11.36,#ffffff
    - | at=13,0,-47.31
      - | at=0,0,-0.62 wall=1.28,0.85,#dac8bb,0.42 box=1.7,0.85,0.42 boxat=0,0.42,0 click=1011
      - | at=0,0.85,-0.62 pic=🍸 scale=0.75 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1011
    - | at=15.25,0,-47.31
      - | at=0,0,-0.62 wall=1.28,0.85,#dac8bb,0.42 box=1.7,0.85,0.42 boxat=0,0.42,0 click=1011
      - | at=0,0.85,-0.62 pic=🍹 scale=0.75 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1011
    - | at=17.5,0,-47.31
      - | at=0,0,-0.62 wall=1.28,0.85,#dac8bb,0.42 box=1.7,0.85,0.42 boxat=0,0.42,0 click=1011
      - | at=0,0.85,-0.62 pic=🍷 scale=0.75 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1011
    - | at=19.75,0,-47.31
      - | at=0,0,-0.62 wall=1.28,0.85,#dac8bb,0.42 box=1.7,0.85,0.42 boxat=0,0.42,0 click=1011
      - | at=0,0.85,-0.62 pic=🍺 scale=0.75 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1011
    - | at=22,0,-47.31
      - | at=0,0,-0.62 wall=1.28,0.85,#dac8bb,0.42 box=1.7,0.85,0.42 boxat=0,0.42,0 click=1011
      - | at=0,0.85,-0.62 pic=🥂 scale=0.75 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1011
    - | at=17.5,0,-43.9 pic=🍸 scale=3.2 paint=#ffffff50
    - | at=20.26,0,-45.08 locked price=1011 click=1011
      - | img 20x20 = 🔒
      price | text
    - | at=17.5,0,-43.9 box=13.8,0.4,11.8 boxat=0,0,0 click=1011
centre
  - | at=-3.3,0,7.1 floor=20.6,11.4,#fbe6bd,#f6dba8
  - | at=-8,0,-2.4 floor=11.2,7.6,#fbd3de,#f7c2d1
  - | at=2.3,0,-2.4 floor=9.4,7.6,#fbd3de,#f7c2d1
  - | at=-5.3,0,-15 floor=24.6,17.6,#f6fafe,#e4eef8
  - | at=-11.05,0,12.8 wall=5.1,0.35,#f6e6cc,0.24
  - | at=-3.65,0,12.8 wall=2.5,0.35,#f6e6cc,0.24
  - | at=-1.4,0,12.8 wall=2,0.35,#f6e6cc,0.24
  - | at=3.3,0,12.8 wall=7.4,0.35,#f6e6cc,0.24
  - | at=-11.15,0,1.4 wall=4.9,0.7,#e9b877,0.24
  - | at=-4.65,0,1.4 wall=4.5,0.7,#e9b877,0.24
  - | at=-1.4,0,1.4 wall=2,0.7,#e9b877,0.24
  - | at=0.55,0,1.4 wall=1.9,0.7,#e9b877,0.24
  - | at=5.15,0,1.4 wall=3.7,0.7,#e9b877,0.24
  - | at=7,0,7.1 turn=90 wall=11.4,2.1,#e9b877,0.24
  - | at=-13.6,0,7.1 turn=90 wall=11.4,0.35,#f6e6cc,0.24
  - | at=-10.55,0,-6.2 wall=6.1,0.7,#f29db8,0.24 box=6.34,0.7,0.24 boxat=0,0.35,0 click=1001
  - | at=-4.05,0,-6.2 wall=3.3,0.7,#f29db8,0.24 box=3.54,0.7,0.24 boxat=0,0.35,0 click=1001
  - | at=-2.4,0,-3.6 turn=90 wall=5.2,0.7,#f29db8,0.24 box=5.44,0.7,0.24 boxat=0,0.35,0 click=1001
  - | at=-2.4,0,0.2 turn=90 wall=2.4,0.7,#f29db8,0.24 box=2.64,0.7,0.24 boxat=0,0.35,0 click=1001
  - | at=-13.6,0,-3.6 turn=90 wall=5.2,0.35,#f6e6cc,0.24
  - | at=-13.6,0,0.2 turn=90 wall=2.4,0.35,#f6e6cc,0.24
  - | at=-1.4,0,-6.2 wall=2,0.7,#f29db8,0.24 box=2.24,0.7,0.24 boxat=0,0.35,0 click=1001
  - | at=1.05,0,-6.2 wall=2.9,0.7,#f29db8,0.24 box=3.14,0.7,0.24 boxat=0,0.35,0 click=1001
  - | at=5.65,0,-6.2 wall=2.7,0.7,#f29db8,0.24 box=2.94,0.7,0.24 boxat=0,0.35,0 click=1001
  - | at=7,0,-3.6 turn=90 wall=5.2,0.7,#f29db8,0.24 box=5.44,0.7,0.24 boxat=0,0.35,0 click=1001
  - | at=7,0,0.2 turn=90 wall=2.4,2.1,#f29db8,0.24 box=2.64,2.1,0.24 boxat=0,1.05,0 click=1001
  - | at=-15.6,0,-6.2 wall=4,0.35,#f6e6cc,0.24
  - | at=-15.6,0,-23.8 wall=4,0.7,#a9d3f2,0.24 box=4.24,0.7,0.24 boxat=0,0.35,0 click=1003
  - | at=-8,0,-23.8 wall=11.2,0.7,#a9d3f2,0.24 box=11.44,0.7,0.24 boxat=0,0.35,0 click=1003
  - | at=-1.4,0,-23.8 wall=2,0.7,#a9d3f2,0.24 box=2.24,0.7,0.24 boxat=0,0.35,0 click=1003
  - | at=3.3,0,-23.8 wall=7.4,0.7,#a9d3f2,0.24
  - | at=7,0,-22 turn=90 wall=3.6,0.7,#a9d3f2,0.24
  - | at=7,0,-19.6 turn=90 wall=1.2,0.7,#a9d3f2,0.24
  - | at=7,0,-18.25 turn=90 wall=1.5,0.7,#a9d3f2,0.24
  - | at=7,0,-12.75 turn=90 wall=5.9,0.7,#a9d3f2,0.24
  - | at=7,0,-8.4 turn=90 wall=2.8,0.7,#a9d3f2,0.24
  - | at=7,0,-6.6 turn=90 wall=0.8,0.7,#a9d3f2,0.24
  - | at=-17.6,0,-22 turn=90 wall=3.6,0.35,#f6e6cc,0.24
  - | at=-17.6,0,-19.6 turn=90 wall=1.2,0.35,#f6e6cc,0.24
  - | at=-17.6,0,-14.4 turn=90 wall=9.2,0.35,#f6e6cc,0.24
  - | at=-17.6,0,-8.4 turn=90 wall=2.8,0.35,#f6e6cc,0.24
  - | at=-17.6,0,-6.6 turn=90 wall=0.8,0.35,#f6e6cc,0.24
  - | at=-7.2,0,-12.1 floor=15.9,9.3,#9fd6f5
  - | at=-7.2,0.01,-12.1 floor=15.6,9,#d6f0fd,#bfe5fa
  - | at=-7.2,0.01,-12.1 water=14,7.4
  click_1002 | at=-7.2,0,-12.1 box=14,0.4,7.4 boxat=0,0,0 click=1002
    centerPoint | at=0,0.5,0
  - | at=3.4,0,-12.1 floor=3.8,3.8,#8fcdf1
  - | at=3.4,0.01,-12.1 floor=3,3,#ffffff
  - | at=3.4,0.01,-12.1 floor=2.2,2.2,#f6c667
  - | at=3.4,0.01,-12.1 floor=1.4,1.4,#8fcdf1
  - | at=3.4,0.01,-12.1 floor=0.6,0.6,#ffffff
  - | at=-16.8,0,-7 pic=🪴 scale=1.7
  - | at=6.2,0,-23 pic=🪴 scale=1.7
  - | at=6.2,0,-7 pic=🪴 scale=1.7
  - | at=-15.7,0,-14.8 pic=🧺 scale=0.9
  - | at=-15.7,0,-13.5 pic=🧺 scale=0.9
  - | at=-15.7,0,-12.2 pic=🧺 scale=0.9
  - | at=-15.7,0,-10.9 pic=🧺 scale=0.9
  - | at=-12.86,0,-5.81 wall=0.42,1.35,#3fbdb6,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-12.65,0.6,-5.54 pic=🟡 scale=0.16
  - | at=-11.91,0,-5.81 wall=0.42,1.35,#35aca8,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-11.7,0.6,-5.54 pic=🟡 scale=0.16
  - | at=-10.96,0,-5.81 wall=0.42,1.35,#3fbdb6,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-10.75,0.6,-5.54 pic=🟡 scale=0.16
  - | at=-10.01,0,-5.81 wall=0.42,1.35,#35aca8,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-9.8,0.6,-5.54 pic=🟡 scale=0.16
  - | at=-9.06,0,-5.81 wall=0.42,1.35,#3fbdb6,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-8.85,0.6,-5.54 pic=🟡 scale=0.16
  - | at=-8.11,0,-5.81 wall=0.42,1.35,#35aca8,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-7.9,0.6,-5.54 pic=🟡 scale=0.16
  - | at=-7.16,0,-5.81 wall=0.42,1.35,#3fbdb6,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-6.95,0.6,-5.54 pic=🟡 scale=0.16
  - | at=-5.26,0,-5.81 wall=0.42,1.35,#3fbdb6,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-5.05,0.6,-5.54 pic=🟡 scale=0.16
  - | at=-4.31,0,-5.81 wall=0.42,1.35,#35aca8,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-4.1,0.6,-5.54 pic=🟡 scale=0.16
  - | at=-3.36,0,-5.81 wall=0.42,1.35,#3fbdb6,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-3.15,0.6,-5.54 pic=🟡 scale=0.16
  - | at=-2.79,0,-5.01 turn=90 wall=0.42,1.35,#35aca8,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-3.06,0.6,-5.2 pic=🟡 scale=0.16
  - | at=-2.79,0,-4.06 turn=90 wall=0.42,1.35,#3fbdb6,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-3.06,0.6,-4.25 pic=🟡 scale=0.16
  - | at=-2.79,0,-3.11 turn=90 wall=0.42,1.35,#35aca8,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-3.06,0.6,-3.3 pic=🟡 scale=0.16
  - | at=-2.79,0,-2.16 turn=90 wall=0.42,1.35,#3fbdb6,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-3.06,0.6,-2.35 pic=🟡 scale=0.16
  - | at=-2.79,0,-1.21 turn=90 wall=0.42,1.35,#35aca8,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-3.06,0.6,-1.4 pic=🟡 scale=0.16
  - | at=-2.79,0,-0.26 turn=90 wall=0.42,1.35,#3fbdb6,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-3.06,0.6,-0.45 pic=🟡 scale=0.16
  - | at=-9.6,0,-2.4 wall=1,0.4,#d8995c,0.4 box=1.4,0.4,0.4 boxat=0,0.2,0 click=1001
  - | at=-9.9,0.4,-2.4 pic=🧺 scale=0.6
  - | at=-9.25,0.4,-2.4 pic=👕 scale=0.5
  - | at=-1.66,0,-5.81 wall=0.42,1.35,#3fbdb6,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-1.45,0.6,-5.54 pic=🟡 scale=0.16
  - | at=-0.71,0,-5.81 wall=0.42,1.35,#35aca8,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-0.5,0.6,-5.54 pic=🟡 scale=0.16
  - | at=0.24,0,-5.81 wall=0.42,1.35,#3fbdb6,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=0.45,0.6,-5.54 pic=🟡 scale=0.16
  - | at=1.19,0,-5.81 wall=0.42,1.35,#35aca8,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=1.4,0.6,-5.54 pic=🟡 scale=0.16
  - | at=2.14,0,-5.81 wall=0.42,1.35,#3fbdb6,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=2.35,0.6,-5.54 pic=🟡 scale=0.16
  - | at=4.04,0,-5.81 wall=0.42,1.35,#3fbdb6,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=4.25,0.6,-5.54 pic=🟡 scale=0.16
  - | at=4.99,0,-5.81 wall=0.42,1.35,#35aca8,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=5.2,0.6,-5.54 pic=🟡 scale=0.16
  - | at=5.94,0,-5.81 wall=0.42,1.35,#3fbdb6,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=6.15,0.6,-5.54 pic=🟡 scale=0.16
  - | at=6.61,0,-5.01 turn=90 wall=0.42,1.35,#35aca8,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=6.34,0.6,-5.2 pic=🟡 scale=0.16
  - | at=6.61,0,-4.06 turn=90 wall=0.42,1.35,#3fbdb6,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=6.34,0.6,-4.25 pic=🟡 scale=0.16
  - | at=6.61,0,-3.11 turn=90 wall=0.42,1.35,#35aca8,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=6.34,0.6,-3.3 pic=🟡 scale=0.16
  - | at=6.61,0,-2.16 turn=90 wall=0.42,1.35,#3fbdb6,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=6.34,0.6,-2.35 pic=🟡 scale=0.16
  - | at=6.61,0,-1.21 turn=90 wall=0.42,1.35,#35aca8,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=6.34,0.6,-1.4 pic=🟡 scale=0.16
  - | at=6.61,0,-0.26 turn=90 wall=0.42,1.35,#3fbdb6,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=6.34,0.6,-0.45 pic=🟡 scale=0.16
  - | at=3.9,0,-2.4 wall=1,0.4,#d8995c,0.4 box=1.4,0.4,0.4 boxat=0,0.2,0 click=1001
  - | at=3.6,0.4,-2.4 pic=🧺 scale=0.6
  - | at=4.25,0.4,-2.4 pic=👕 scale=0.5
  click_1001 | at=-8,0,-2.4 box=11.2,0.4,7.6 boxat=0,0,0 click=1001
    centerPoint | at=0,0.5,0
  - | at=2.3,0,-2.4 box=9.4,0.4,7.6 boxat=0,0,0 click=1001
  - | at=-14,0,-2.4 plate by=20,-46 click=1001
    - | img 20x20 = 🔑
    - | text says=locker_title
  - | at=5.15,0,11.6 turn=90 wall=0.32,0.75,#c88a50,0.4
  - | at=5.15,0.75,11.6 pic=🛎 scale=0.45
  casher_0 | at=5.8,0,11.6 pic=scene/cashier scale=1 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1080
  - | at=5.15,0,10.8 turn=90 wall=0.32,0.75,#c88a50,0.4
  - | at=5.15,0.75,10.8 pic=🛎 scale=0.45
  casher_1 | at=5.8,0,10.8 pic=scene/cashier scale=1 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1080
  - | at=5.15,0,10 turn=90 wall=0.32,0.75,#c88a50,0.4
  - | at=5.15,0.75,10 pic=🛎 scale=0.45
  casher_2 | at=5.8,0,10 pic=scene/cashier scale=1 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1080
  - | at=5.15,0,9.2 turn=90 wall=0.32,0.75,#c88a50,0.4
  - | at=5.15,0.75,9.2 pic=🛎 scale=0.45
  casher_3 | at=5.8,0,9.2 pic=scene/cashier scale=1 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1080
  - | at=5.15,0,8.4 turn=90 wall=0.32,0.75,#c88a50,0.4
  - | at=5.15,0.75,8.4 pic=🛎 scale=0.45
  casher_4 | at=5.8,0,8.4 pic=scene/cashier scale=1 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1080
  - | at=5.15,0,7.6 turn=90 wall=0.32,0.75,#c88a50,0.4
  - | at=5.15,0.75,7.6 pic=🛎 scale=0.45
  casher_5 | at=5.8,0,7.6 pic=scene/cashier scale=1 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1080
  - | at=5.15,0,6.8 turn=90 wall=0.32,0.75,#c88a50,0.4
  - | at=5.15,0.75,6.8 pic=🛎 scale=0.45
  casher_6 | at=5.8,0,6.8 pic=scene/cashier scale=1 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1080
  - | at=5.15,0,6 turn=90 wall=0.32,0.75,#c88a50,0.4
  - | at=5.15,0.75,6 pic=🛎 scale=0.45
  casher_7 | at=5.8,0,6 pic=scene/cashier scale=1 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1080
  click_1080 | at=4.3,0,8.8 box=4.2,0.4,6.4 boxat=0,0,0 click=1080
    centerPoint | at=0,0.5,0
  - | at=7,2.1,5.39 plate by=0,60 click=1080
    - | img 20x20 = 🪙
    - | text says=casher_title
  - | at=-12.8,0,2.2 pic=🪴 scale=1.7
  - | at=-12.8,0,12 pic=🪴 scale=1.7
  - | at=6.2,0,2.2 pic=🪴 scale=1.7
  - | at=6.2,0,12 pic=🪴 scale=1.7
  - | at=5.9,0,-21.2 wall=0.5,1.7,#e0564d,0.4
  - | at=5.9,0.75,-20.95 pic=🥤 scale=0.75
  s01_qian | at=5.9,2.5,-21.2
    - | bubble click=1079
      - | img 44x44 = 🪙
  click_1079 | at=5.9,0,-21.2 box=1.2,1.9,1.2 boxat=0,0.75,0 click=1079
    centerPoint | at=0,0.5,0
  - | at=-10.9,0,-23.25 box=13.75,2.5,0.3 boxat=0,1.05,0 click=1003
  - | at=-17.77,0,-22.6 turn=90 wall=1.5,1.1,#e9f7ffc0,0.1
  - | at=-15.02,0,-22.75 turn=90 wall=1.2,1.1,#e9f7ffc0,0.1 box=1.3,1.1,0.1 boxat=0,0.55,0 click=1003
  - | at=-12.28,0,-22.75 turn=90 wall=1.2,1.1,#e9f7ffc0,0.1 box=1.3,1.1,0.1 boxat=0,0.55,0 click=1003
  - | at=-9.53,0,-22.75 turn=90 wall=1.2,1.1,#e9f7ffc0,0.1 box=1.3,1.1,0.1 boxat=0,0.55,0 click=1003
  - | at=-6.78,0,-22.75 turn=90 wall=1.2,1.1,#e9f7ffc0,0.1 box=1.3,1.1,0.1 boxat=0,0.55,0 click=1003
  - | at=-4.03,0,-22.6 turn=90 wall=1.5,1.1,#e9f7ffc0,0.1 box=1.6,1.1,0.1 boxat=0,0.55,0 click=1003
s04_dt01
  - | at=8.8,0,-12.4 floor=3.6,22.8,#f7efdd,#efe3cb
  - | at=8.8,0,-1 wall=3.6,0.35,#f6e6cc,0.24
  - | at=10.6,0,-23.35 turn=90 wall=0.9,0.7,#e6d3b0,0.24
  - | at=10.6,0,-20.65 turn=90 wall=0.9,0.7,#e6d3b0,0.24
  - | at=10.6,0,-19.6 turn=90 wall=1.2,0.7,#e6d3b0,0.24
  - | at=10.6,0,-17.45 turn=90 wall=3.1,0.7,#e6d3b0,0.24
  - | at=10.6,0,-11.95 turn=90 wall=4.3,0.7,#e6d3b0,0.24
  - | at=10.6,0,-8.4 turn=90 wall=2.8,0.7,#e6d3b0,0.24
  - | at=10.6,0,-6.65 turn=90 wall=0.7,0.7,#e6d3b0,0.24
  - | at=10.6,0,-2.75 turn=90 wall=3.5,0.7,#e6d3b0,0.24
s04_dt02
  - | at=8.8,0,-30.4 floor=3.6,13.2,#f7efdd,#efe3cb
  - | at=10.6,0,-36.5 turn=90 wall=1,2.1,#e6d3b0,0.24
  - | at=10.6,0,-33.45 turn=90 wall=5.1,0.7,#e6d3b0,0.24
  - | at=10.6,0,-28.25 turn=90 wall=1.7,0.7,#e6d3b0,0.24
  - | at=10.6,0,-25.6 turn=90 wall=3.6,0.7,#e6d3b0,0.24
  - | at=7,0,-36.5 turn=90 wall=1,0.35,#f6e6cc,0.24
  - | at=7,0,-31.7 turn=90 wall=8.6,0.35,#f6e6cc,0.24
  - | at=7,0,-26.95 turn=90 wall=0.9,0.7,#e6d3b0,0.24
  - | at=7,0,-24.25 turn=90 wall=0.9,0.7,#e6d3b0,0.24
s04_dt03
  - | at=21.4,0,-22 floor=21.6,3.6,#f7efdd,#efe3cb
  - | at=16.1,0,-20.2 wall=11,0.7,#c27c48,0.24 box=11.24,0.7,0.24 boxat=0,0.35,0 click=1006
  - | at=21.85,0,-20.2 wall=0.5,0.7,#ec8db4,0.24 box=0.74,0.7,0.24 boxat=0,0.35,0 click=1008
  - | at=24.15,0,-20.2 wall=0.5,0.7,#ec8db4,0.24 box=0.74,0.7,0.24 boxat=0,0.35,0 click=1008
  - | at=28.3,0,-20.2 wall=7.8,0.7,#ec8db4,0.24 box=8.04,0.7,0.24 boxat=0,0.35,0 click=1008
  - | at=16.1,0,-23.8 wall=11,0.7,#e6d3b0,0.24
  - | at=21.8,0,-23.8 wall=0.4,0.7,#e6d3b0,0.24
  - | at=22.25,0,-23.8 wall=0.5,0.7,#e6d3b0,0.24
  - | at=28.25,0,-23.8 wall=7.9,0.7,#e6d3b0,0.24
  - | at=32.2,0,-22 turn=90 wall=3.6,2.1,#e6d3b0,0.24
s04_dt04
  - | at=8.8,0,-43.4 floor=3.6,12.8,#f7efdd,#efe3cb
  - | at=-9,0,-25.6 floor=32,3.6,#f7efdd,#efe3cb
  - | at=8.8,0,-49.8 wall=3.6,2.1,#e6d3b0,0.24
  - | at=10.6,0,-46.65 turn=90 wall=6.3,0.7,#e6d3b0,0.24
  - | at=10.6,0,-40.85 turn=90 wall=1.7,0.7,#e6d3b0,0.24
  - | at=10.6,0,-39 turn=90 wall=2,0.7,#e6d3b0,0.24
  - | at=10.6,0,-37.5 turn=90 wall=1,2.1,#e6d3b0,0.24
  - | at=7,0,-44.9 turn=90 wall=9.8,0.35,#f6e6cc,0.24
  - | at=7,0,-39 turn=90 wall=2,0.35,#f6e6cc,0.24
  - | at=7,0,-37.5 turn=90 wall=1,0.35,#f6e6cc,0.24
  - | at=-21.3,0,-23.8 wall=7.4,0.35,#f6e6cc,0.24
  - | at=-24.35,0,-27.4 wall=1.3,0.7,#e6d3b0,0.24
  - | at=-19.75,0,-27.4 wall=4.3,0.7,#e6d3b0,0.24
  - | at=-15.6,0,-27.4 wall=4,0.7,#e6d3b0,0.24
  - | at=-8,0,-27.4 wall=11.2,2.1,#e6d3b0,0.24
  - | at=-1.4,0,-27.4 wall=2,2.1,#e6d3b0,0.24
  - | at=3.3,0,-27.4 wall=7.4,2.1,#e6d3b0,0.24
  - | at=-25,0,-25.6 turn=90 wall=3.6,0.35,#f6e6cc,0.24
s04_fj01 | replaces=plot_1003
  - | at=-9,0,-21.4 floor=17.2,4.8,#c4e8fb,#aedcf7
  click_1003 | at=-9,0,-21.4 box=17.2,0.4,4.8 boxat=0,0,0 click=1003
    centerPoint | at=0,0.5,0
  - | at=-0.4,1.1,-23.8 plate by=0,28 click=1003
    - | img 20x20 = 🚿
    - | text says=Build_1
  pale_linyu_0 | at=-5.4,0,-22.2
    - | at=0,0,-1.08 wall=1.2,1.7,#ffffff,0.1 box=1.3,1.7,0.1 boxat=0,0.85,0 click=1003
    - | at=0,1.05,-0.95 pic=🚿 scale=1.35 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1003
  linyu_0 | at=-5.4,0,-22.2 replaces=pale_linyu_0
    - | at=0,0,-1.08 wall=1.2,1.7,#ffffff,0.1 box=1.3,1.7,0.1 boxat=0,0.85,0 click=1003
    - | at=0,1.05,-0.95 pic=🚿 scale=1.35  box=0.6,1,0.6 boxat=0,0.5,0 click=1003
    - | at=0,1.5,0 scale=2.5 fx=🎉
  pale_linyu_1 | at=-8.15,0,-22.2
    - | at=0,0,-1.08 wall=1.2,1.7,#ffffff,0.1 box=1.3,1.7,0.1 boxat=0,0.85,0 click=1003
    - | at=0,1.05,-0.95 pic=🚿 scale=1.35 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1003
  linyu_1 | at=-8.15,0,-22.2 replaces=pale_linyu_1
    - | at=0,0,-1.08 wall=1.2,1.7,#ffffff,0.1 box=1.3,1.7,0.1 boxat=0,0.85,0 click=1003
    - | at=0,1.05,-0.95 pic=🚿 scale=1.35  box=0.6,1,0.6 boxat=0,0.5,0 click=1003
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_linyu_2 | at=-10.9,0,-22.2
    - | at=0,0,-1.08 wall=1.2,1.7,#ffffff,0.1 box=1.3,1.7,0.1 boxat=0,0.85,0 click=1003
    - | at=0,1.05,-0.95 pic=🚿 scale=1.35 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1003
  linyu_2 | at=-10.9,0,-22.2 replaces=pale_linyu_2
    - | at=0,0,-1.08 wall=1.2,1.7,#ffffff,0.1 box=1.3,1.7,0.1 boxat=0,0.85,0 click=1003
    - | at=0,1.05,-0.95 pic=🚿 scale=1.35  box=0.6,1,0.6 boxat=0,0.5,0 click=1003
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_linyu_3 | at=-13.65,0,-22.2
    - | at=0,0,-1.08 wall=1.2,1.7,#ffffff,0.1 box=1.3,1.7,0.1 boxat=0,0.85,0 click=1003
    - | at=0,1.05,-0.95 pic=🚿 scale=1.35 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1003
  linyu_3 | at=-13.65,0,-22.2 replaces=pale_linyu_3
    - | at=0,0,-1.08 wall=1.2,1.7,#ffffff,0.1 box=1.3,1.7,0.1 boxat=0,0.85,0 click=1003
    - | at=0,1.05,-0.95 pic=🚿 scale=1.35  box=0.6,1,0.6 boxat=0,0.5,0 click=1003
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_linyu_4 | at=-16.4,0,-22.2
    - | at=0,0,-1.08 wall=1.2,1.7,#ffffff,0.1 box=1.3,1.7,0.1 boxat=0,0.85,0 click=1003
    - | at=0,1.05,-0.95 pic=🚿 scale=1.35 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1003
  linyu_4 | at=-16.4,0,-22.2 replaces=pale_linyu_4
    - | at=0,0,-1.08 wall=1.2,1.7,#ffffff,0.1 box=1.3,1.7,0.1 boxat=0,0.85,0 click=1003
    - | at=0,1.05,-0.95 pic=🚿 scale=1.35  box=0.6,1,0.6 boxat=0,0.5,0 click=1003
    - | at=0,1.5,0 scale=1 fx=🎉
  linyuzs_0 | at=-16.6,0,-22.8
  linyuzs_1 | at=-16.6,0,-20
  linyuzs_2 | at=-1.4,0,-22.8
  linyuzs_3 | at=-1.4,0,-20
s04_fj02 | replaces=plot_1004
  - | at=16.1,0,-5.4 floor=11,8.8,#dccff6,#cdbcf0
  - | at=16.1,0,-1 wall=11,0.35,#f6e6cc,0.24
  - | at=16.1,0,-9.8 wall=11,0.7,#a58ee0,0.24 box=11.24,0.7,0.24 boxat=0,0.35,0 click=1004
  - | at=21.6,0,-8.4 turn=90 wall=2.8,0.7,#a58ee0,0.24 box=3.04,0.7,0.24 boxat=0,0.35,0 click=1004
  - | at=21.6,0,-6.6 turn=90 wall=0.8,2.1,#a58ee0,0.24 box=1.04,2.1,0.24 boxat=0,1.05,0 click=1004
  - | at=21.6,0,-3.6 turn=90 wall=5.2,2.1,#a58ee0,0.24 box=5.44,2.1,0.24 boxat=0,1.05,0 click=1004
  click_1004 | at=16.1,0,-5.4 box=11,0.4,8.8 boxat=0,0,0 click=1004
    centerPoint | at=0,0.5,0
  - | at=21.6,2.1,-6.72 plate by=0,12 click=1004
    - | img 20x20 = 🧽
    - | text says=Build_2
  wall01
    - | at=10.6,0,-5.4 turn=90 wall=1.6,0.9,#e0a060,0.2
    - | at=10.6,0,-5.4 pic=🚧 scale=1.1
  pale_massage_0 | at=13,0,-8
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
  massage_0 | at=13,0,-8 replaces=pale_massage_0
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7
    - | at=0,0,-0.95 pic=scene/masseur scale=1 clips=massage:2,idle:1 clip=idle box=0.5,2.4,0.5 boxat=0,1.2,0 click=1004
    - | at=0,1.5,0 scale=2.5 fx=🎉
  pale_massage_1 | at=16.1,0,-8
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
  massage_1 | at=16.1,0,-8 replaces=pale_massage_1
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7
    - | at=0,0,-0.95 pic=scene/masseur scale=1 clips=massage:2,idle:1 clip=idle box=0.5,2.4,0.5 boxat=0,1.2,0 click=1004
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_massage_2 | at=19.2,0,-8
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
  massage_2 | at=19.2,0,-8 replaces=pale_massage_2
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7
    - | at=0,0,-0.95 pic=scene/masseur scale=1 clips=massage:2,idle:1 clip=idle box=0.5,2.4,0.5 boxat=0,1.2,0 click=1004
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_massage_3 | at=14.5,0,-2.8
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
  massage_3 | at=14.5,0,-2.8 replaces=pale_massage_3
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7
    - | at=0,0,0.95 pic=scene/masseur scale=1 clips=massage:2,idle:1 clip=idle box=0.5,2.4,0.5 boxat=0,1.2,0 click=1004
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_massage_4 | at=17.6,0,-2.8
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
  massage_4 | at=17.6,0,-2.8 replaces=pale_massage_4
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7
    - | at=0,0,0.95 pic=scene/masseur scale=1 clips=massage:2,idle:1 clip=idle box=0.5,2.4,0.5 boxat=0,1.2,0 click=1004
    - | at=0,1.5,0 scale=1 fx=🎉
  tuibeizs_0 | at=11.6,0,-8.8
  tuibeizs_1 | at=11.6,0,-2
  tuibeizs_2 | at=20.6,0,-8.8
  tuibeizs_3 | at=20.6,0,-2
s04_fj03 | replaces=plot_1006
  - | at=16.1,0,-15 floor=11,10.4,#f3c492,#ecb37b
  - | at=21.6,0,-19.6 turn=90 wall=1.2,0.7,#c27c48,0.24 box=1.44,0.7,0.24 boxat=0,0.35,0 click=1006
  - | at=21.6,0,-14.4 turn=90 wall=9.2,0.7,#c27c48,0.24 box=9.44,0.7,0.24 boxat=0,0.35,0 click=1006
  click_1006 | at=16.1,0,-15 box=11,0.4,10.4 boxat=0,0,0 click=1006
    centerPoint | at=0,0.5,0
  - | at=21.6,1.1,-20.2 plate by=0,10 click=1006
    - | img 20x20 = 🔥
    - | text says=Build_3
  wall01
    - | at=10.6,0,-15 turn=90 wall=1.6,0.9,#e0a060,0.2
    - | at=10.6,0,-15 pic=🚧 scale=1.1
  s01_sangna | at=16.1,0,-15 pic=🔥 scale=1.6
  - | at=15.4,0,-15 pic=🪨 scale=0.8
  - | at=16.8,0,-15 pic=🪨 scale=0.8
  pale_s01_table03_0 | at=13,0,-18.2
    - | at=0.15,0,-0.15 pic=🪵 scale=1.25 paint=#ffffffb4
    - | at=0.65,0,-0.5 pic=🪣 scale=0.6 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1006
  s01_table03_0 | at=13,0,-18.2 replaces=pale_s01_table03_0
    - | at=0.15,0,-0.15 pic=🪵 scale=1.25
    - | at=0.65,0,-0.5 pic=🪣 scale=0.6  box=0.6,1,0.6 boxat=0,0.5,0 click=1006
    - | at=0,1.5,0 scale=2.5 fx=🎉
  pale_s01_table03_1 | at=16.1,0,-18.2
    - | at=0.15,0,-0.15 pic=🪵 scale=1.25 paint=#ffffffb4
    - | at=0.65,0,-0.5 pic=🪣 scale=0.6 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1006
  s01_table03_1 | at=16.1,0,-18.2 replaces=pale_s01_table03_1
    - | at=0.15,0,-0.15 pic=🪵 scale=1.25
    - | at=0.65,0,-0.5 pic=🪣 scale=0.6  box=0.6,1,0.6 boxat=0,0.5,0 click=1006
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_s01_table03_2 | at=19.2,0,-18.2
    - | at=0.15,0,-0.15 pic=🪵 scale=1.25 paint=#ffffffb4
    - | at=0.65,0,-0.5 pic=🪣 scale=0.6 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1006
  s01_table03_2 | at=19.2,0,-18.2 replaces=pale_s01_table03_2
    - | at=0.15,0,-0.15 pic=🪵 scale=1.25
    - | at=0.65,0,-0.5 pic=🪣 scale=0.6  box=0.6,1,0.6 boxat=0,0.5,0 click=1006
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_s01_table03_3 | at=14.5,0,-11.8
    - | at=0.15,0,-0.15 pic=🪵 scale=1.25 paint=#ffffffb4
    - | at=-0.65,0,0.5 pic=🪣 scale=0.6 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1006
  s01_table03_3 | at=14.5,0,-11.8 replaces=pale_s01_table03_3
    - | at=0.15,0,-0.15 pic=🪵 scale=1.25
    - | at=-0.65,0,0.5 pic=🪣 scale=0.6  box=0.6,1,0.6 boxat=0,0.5,0 click=1006
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_s01_table03_4 | at=17.6,0,-11.8
    - | at=0.15,0,-0.15 pic=🪵 scale=1.25 paint=#ffffffb4
    - | at=-0.65,0,0.5 pic=🪣 scale=0.6 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1006
  s01_table03_4 | at=17.6,0,-11.8 replaces=pale_s01_table03_4
    - | at=0.15,0,-0.15 pic=🪵 scale=1.25
    - | at=-0.65,0,0.5 pic=🪣 scale=0.6  box=0.6,1,0.6 boxat=0,0.5,0 click=1006
    - | at=0,1.5,0 scale=1 fx=🎉
  sangnazs_0 | at=11.6,0,-19.2
  sangnazs_1 | at=11.6,0,-10.8
  sangnazs_2 | at=20.6,0,-19.2
  sangnazs_3 | at=20.6,0,-10.8
s04_fj04 | replaces=plot_1007
  - | at=16.3,0,-29.9 floor=11.4,12.2,#dff0c2,#cce6a6
  - | at=16.3,0,-36 wall=11.4,2.1,#a4cf77,0.24 box=11.64,2.1,0.24 boxat=0,1.05,0 click=1007
  - | at=22,0,-31.7 turn=90 wall=8.6,0.7,#a4cf77,0.24 box=8.84,0.7,0.24 boxat=0,0.35,0 click=1007
  - | at=22,0,-25.6 turn=90 wall=3.6,0.7,#a4cf77,0.24 box=3.84,0.7,0.24 boxat=0,0.35,0 click=1007
  click_1007 | at=16.3,0,-29.9 box=11.4,0.4,12.2 boxat=0,0,0 click=1007
    centerPoint | at=0,0.5,0
  - | at=18.01,2.1,-36 plate by=0,16 click=1007
    - | img 20x20 = 🍜
    - | text says=Build_4
  wall01
    - | at=10.6,0,-30 turn=90 wall=1.6,0.9,#e0a060,0.2
    - | at=10.6,0,-30 pic=🚧 scale=1.1
  pale_cook_0 | at=13.2,0,-33.8
    - | at=0.15,0,-0.15 pic=🪑 scale=1.3 paint=#ffffffb4
    - | at=0,0,-0.62 wall=1.03,0.7,#f1dbc6,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
    - | at=0,0.7,-0.62 pic=🍜 scale=0.85 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1007
  cook_0 | at=13.2,0,-33.8 replaces=pale_cook_0
    - | at=0.15,0,-0.15 pic=🪑 scale=1.3
    - | at=0,0,-0.62 wall=1.03,0.7,#d8995c,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
    - | at=0,0.7,-0.62 pic=🍜 scale=0.85  box=0.6,1,0.6 boxat=0,0.5,0 click=1007
    - | at=0,0,-1.2 pic=scene/cook scale=1  box=0.5,2.4,0.5 boxat=0,1.2,0 click=1007
    - | at=0,1.5,0 scale=2.5 fx=🎉
  pale_cook_1 | at=16.4,0,-33.8
    - | at=0.15,0,-0.15 pic=🪑 scale=1.3 paint=#ffffffb4
    - | at=0,0,-0.62 wall=1.03,0.7,#f1dbc6,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
    - | at=0,0.7,-0.62 pic=🍣 scale=0.85 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1007
  cook_1 | at=16.4,0,-33.8 replaces=pale_cook_1
    - | at=0.15,0,-0.15 pic=🪑 scale=1.3
    - | at=0,0,-0.62 wall=1.03,0.7,#d8995c,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
    - | at=0,0.7,-0.62 pic=🍣 scale=0.85  box=0.6,1,0.6 boxat=0,0.5,0 click=1007
    - | at=0,0,-1.2 pic=scene/cook scale=1  box=0.5,2.4,0.5 boxat=0,1.2,0 click=1007
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_cook_2 | at=19.6,0,-33.8
    - | at=0.15,0,-0.15 pic=🪑 scale=1.3 paint=#ffffffb4
    - | at=0,0,-0.62 wall=1.03,0.7,#f1dbc6,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
    - | at=0,0.7,-0.62 pic=🍱 scale=0.85 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1007
  cook_2 | at=19.6,0,-33.8 replaces=pale_cook_2
    - | at=0.15,0,-0.15 pic=🪑 scale=1.3
    - | at=0,0,-0.62 wall=1.03,0.7,#d8995c,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
    - | at=0,0.7,-0.62 pic=🍱 scale=0.85  box=0.6,1,0.6 boxat=0,0.5,0 click=1007
    - | at=0,0,-1.2 pic=scene/cook scale=1  box=0.5,2.4,0.5 boxat=0,1.2,0 click=1007
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_cook_3 | at=14.8,0,-26
    - | at=0.15,0,-0.15 pic=🪑 scale=1.3 paint=#ffffffb4
    - | at=0,0,0.62 wall=1.03,0.7,#f1dbc6,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
    - | at=0,0.7,0.62 pic=🥟 scale=0.85 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1007
  cook_3 | at=14.8,0,-26 replaces=pale_cook_3
    - | at=0.15,0,-0.15 pic=🪑 scale=1.3
    - | at=0,0,0.62 wall=1.03,0.7,#d8995c,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
    - | at=0,0.7,0.62 pic=🥟 scale=0.85  box=0.6,1,0.6 boxat=0,0.5,0 click=1007
    - | at=0,0,1.2 pic=scene/cook scale=1  box=0.5,2.4,0.5 boxat=0,1.2,0 click=1007
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_cook_4 | at=18,0,-26
    - | at=0.15,0,-0.15 pic=🪑 scale=1.3 paint=#ffffffb4
    - | at=0,0,0.62 wall=1.03,0.7,#f1dbc6,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
    - | at=0,0.7,0.62 pic=🍛 scale=0.85 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1007
  cook_4 | at=18,0,-26 replaces=pale_cook_4
    - | at=0.15,0,-0.15 pic=🪑 scale=1.3
    - | at=0,0,0.62 wall=1.03,0.7,#d8995c,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
    - | at=0,0.7,0.62 pic=🍛 scale=0.85  box=0.6,1,0.6 boxat=0,0.5,0 click=1007
    - | at=0,0,1.2 pic=scene/cook scale=1  box=0.5,2.4,0.5 boxat=0,1.2,0 click=1007
    - | at=0,1.5,0 scale=1 fx=🎉
  cantingzs_0 | at=11.6,0,-35
  cantingzs_1 | at=11.6,0,-24.8
  cantingzs_2 | at=21,0,-35
  cantingzs_3 | at=21,0,-24.8
s04_fj05 | replaces=plot_1008
  - | at=26.9,0,-13.6 floor=10.6,13.2,#fbcfe0,#f6b9d1
  - | at=23,0,-7 wall=2.8,0.35,#f6e6cc,0.24
  - | at=28.3,0,-7 wall=7.8,0.35,#f6e6cc,0.24
  - | at=32.2,0,-19.6 turn=90 wall=1.2,2.1,#ec8db4,0.24 box=1.44,2.1,0.24 boxat=0,1.05,0 click=1008
  - | at=32.2,0,-14.4 turn=90 wall=9.2,2.1,#ec8db4,0.24 box=9.44,2.1,0.24 boxat=0,1.05,0 click=1008
  - | at=32.2,0,-8.4 turn=90 wall=2.8,2.1,#ec8db4,0.24 box=3.04,2.1,0.24 boxat=0,1.05,0 click=1008
  - | at=30.42,0,-16.65 wall=2.4,0.7,#ec8db4,0.24 box=2.64,0.7,0.24 boxat=0,0.35,0 click=1008
  - | at=30.42,0,-14.35 wall=2.4,0.7,#ec8db4,0.24 box=2.64,0.7,0.24 boxat=0,0.35,0 click=1008
  - | at=30.42,0,-12.05 wall=2.4,0.7,#ec8db4,0.24 box=2.64,0.7,0.24 boxat=0,0.35,0 click=1008
  - | at=30.42,0,-9.75 wall=2.4,0.7,#ec8db4,0.24 box=2.64,0.7,0.24 boxat=0,0.35,0 click=1008
  click_1008 | at=26.9,0,-13.6 box=10.6,0.4,13.2 boxat=0,0,0 click=1008
    centerPoint | at=0,0.5,0
  - | at=32.2,2.1,-15.58 plate by=0,12 click=1008
    - | img 20x20 = 💆
    - | text says=Build_5
  wall01
    - | at=23,0,-20.2 wall=1.6,0.9,#e0a060,0.2
    - | at=23,0,-20.2 pic=🚧 scale=1.1
  pale_fj05_bed_0 | at=29.77,0,-17.8
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
    - | at=0.95,0,0 pic=💐 scale=1 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1008
  fj05_bed_0 | at=29.77,0,-17.8 replaces=pale_fj05_bed_0
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7
    - | at=0.95,0,0 pic=💐 scale=1  box=0.6,1,0.6 boxat=0,0.5,0 click=1008
    - | at=0,1.5,0 scale=2.5 fx=🎉
  pale_fj05_bed_1 | at=29.77,0,-15.5
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
    - | at=0.95,0,0 pic=💐 scale=1 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1008
  fj05_bed_1 | at=29.77,0,-15.5 replaces=pale_fj05_bed_1
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7
    - | at=0.95,0,0 pic=💐 scale=1  box=0.6,1,0.6 boxat=0,0.5,0 click=1008
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_fj05_bed_2 | at=29.77,0,-13.2
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
    - | at=0.95,0,0 pic=💐 scale=1 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1008
  fj05_bed_2 | at=29.77,0,-13.2 replaces=pale_fj05_bed_2
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7
    - | at=0.95,0,0 pic=💐 scale=1  box=0.6,1,0.6 boxat=0,0.5,0 click=1008
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_fj05_bed_3 | at=29.77,0,-10.9
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
    - | at=0.95,0,0 pic=💐 scale=1 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1008
  fj05_bed_3 | at=29.77,0,-10.9 replaces=pale_fj05_bed_3
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7
    - | at=0.95,0,0 pic=💐 scale=1  box=0.6,1,0.6 boxat=0,0.5,0 click=1008
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_fj05_bed_4 | at=29.77,0,-8.6
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
    - | at=0.95,0,0 pic=💐 scale=1 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1008
  fj05_bed_4 | at=29.77,0,-8.6 replaces=pale_fj05_bed_4
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7
    - | at=0.95,0,0 pic=💐 scale=1  box=0.6,1,0.6 boxat=0,0.5,0 click=1008
    - | at=0,1.5,0 scale=1 fx=🎉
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
s04_fj06 | replaces=plot_1009
  - | at=27.1,0,-30.9 floor=10.2,14.2,#bccbf8,#a6b8f2
  - | at=23.2,0,-38 wall=2.4,0.7,#7f93e4,0.24 box=2.64,0.7,0.24 boxat=0,0.35,0 click=1009
  - | at=28.3,0,-38 wall=7.8,2.1,#7f93e4,0.24 box=8.04,2.1,0.24 boxat=0,1.05,0 click=1009
  - | at=32.2,0,-37.5 turn=90 wall=1,2.1,#7f93e4,0.24 box=1.24,2.1,0.24 boxat=0,1.05,0 click=1009
  - | at=32.2,0,-36.5 turn=90 wall=1,2.1,#7f93e4,0.24 box=1.24,2.1,0.24 boxat=0,1.05,0 click=1009
  - | at=32.2,0,-31.7 turn=90 wall=8.6,2.1,#7f93e4,0.24 box=8.84,2.1,0.24 boxat=0,1.05,0 click=1009
  - | at=32.2,0,-25.6 turn=90 wall=3.6,2.1,#7f93e4,0.24 box=3.84,2.1,0.24 boxat=0,1.05,0 click=1009
  - | at=22,0,-37.5 turn=90 wall=1,0.35,#f6e6cc,0.24
  - | at=22,0,-36.5 turn=90 wall=1,0.35,#f6e6cc,0.24
  click_1009 | at=27.1,0,-30.9 box=10.2,0.4,14.2 boxat=0,0,0 click=1009
    centerPoint | at=0,0.5,0
  - | at=32.2,2.1,-33.03 plate by=0,12 click=1009
    - | img 20x20 = 🕹️
    - | text says=Build_6
  wall01
    - | at=23.4,0,-23.8 wall=1.6,0.9,#e0a060,0.2
    - | at=23.4,0,-23.8 pic=🚧 scale=1.1
  pale_s02_jieji_0 | at=23.9,0,-35.8
    - | at=0,0,-0.75 pic=🕹️ scale=1.7 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1009
  s02_jieji_0 | at=23.9,0,-35.8 replaces=pale_s02_jieji_0
    - | at=0,0,-0.75 pic=🕹️ scale=1.7  box=0.6,1,0.6 boxat=0,0.5,0 click=1009
    - | at=0,1.5,0 scale=2.5 fx=🎉
  pale_s02_jieji_1 | at=26.7,0,-35.8
    - | at=0,0,-0.75 pic=🎰 scale=1.7 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1009
  s02_jieji_1 | at=26.7,0,-35.8 replaces=pale_s02_jieji_1
    - | at=0,0,-0.75 pic=🎰 scale=1.7  box=0.6,1,0.6 boxat=0,0.5,0 click=1009
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_s02_jieji_2 | at=29.5,0,-35.8
    - | at=0,0,-0.75 pic=🕹️ scale=1.7 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1009
  s02_jieji_2 | at=29.5,0,-35.8 replaces=pale_s02_jieji_2
    - | at=0,0,-0.75 pic=🕹️ scale=1.7  box=0.6,1,0.6 boxat=0,0.5,0 click=1009
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_s02_jieji_3 | at=26.7,0,-26.1
    - | at=0,0,0.75 pic=🎰 scale=1.7 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1009
  s02_jieji_3 | at=26.7,0,-26.1 replaces=pale_s02_jieji_3
    - | at=0,0,0.75 pic=🎰 scale=1.7  box=0.6,1,0.6 boxat=0,0.5,0 click=1009
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_s02_jieji_4 | at=29.5,0,-26.1
    - | at=0,0,0.75 pic=🕹️ scale=1.7 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1009
  s02_jieji_4 | at=29.5,0,-26.1 replaces=pale_s02_jieji_4
    - | at=0,0,0.75 pic=🕹️ scale=1.7  box=0.6,1,0.6 boxat=0,0.5,0 click=1009
    - | at=0,1.5,0 scale=1 fx=🎉
  jiejizs_0 | at=23,0,-37
  jiejizs_1 | at=23,0,-24.8
  jiejizs_2 | at=31.2,0,-37
  jiejizs_3 | at=31.2,0,-24.8
s04_fj07 | replaces=plot_1010
  - | at=-19.3,0,-33.7 floor=11.4,12.6,#fbdcb4,#f5cb98
  - | at=-21.3,0,-40 wall=7.4,2.1,#d9614f,0.24 box=7.64,2.1,0.24 boxat=0,1.05,0 click=1010
  - | at=-15.6,0,-40 wall=4,2.1,#d9614f,0.24 box=4.24,2.1,0.24 boxat=0,1.05,0 click=1010
  - | at=-13.6,0,-39 turn=90 wall=2,2.1,#d9614f,0.24 box=2.24,2.1,0.24 boxat=0,1.05,0 click=1010
  - | at=-13.6,0,-37.5 turn=90 wall=1,2.1,#d9614f,0.24 box=1.24,2.1,0.24 boxat=0,1.05,0 click=1010
  - | at=-13.6,0,-36.5 turn=90 wall=1,2.1,#d9614f,0.24 box=1.24,2.1,0.24 boxat=0,1.05,0 click=1010
  - | at=-13.6,0,-31.7 turn=90 wall=8.6,2.1,#d9614f,0.24 box=8.84,2.1,0.24 boxat=0,1.05,0 click=1010
  - | at=-25,0,-39 turn=90 wall=2,0.35,#f6e6cc,0.24
  - | at=-25,0,-37.5 turn=90 wall=1,0.35,#f6e6cc,0.24
  - | at=-25,0,-36.5 turn=90 wall=1,0.35,#f6e6cc,0.24
  - | at=-25,0,-31.7 turn=90 wall=8.6,0.35,#f6e6cc,0.24
  click_1010 | at=-19.3,0,-33.7 box=11.4,0.4,12.6 boxat=0,0,0 click=1010
    centerPoint | at=0,0.5,0
  - | at=-13.6,2.1,-28.03 plate by=0,12 click=1010
    - | img 20x20 = 🎭
    - | text says=Build_7
  wall01
    - | at=-22.8,0,-27.4 wall=1.6,0.9,#e0a060,0.2
    - | at=-22.8,0,-27.4 pic=🚧 scale=1.1
  - | at=-18.56,0.01,-35.74 floor=5,3,#f4b942
  - | at=-18.56,0.01,-35.74 floor=4.6,2.6,#c9524e
  npc_dance_01 | at=-19.86,0,-35.74 pic=💃 scale=1.9
  npc_dance_02 | at=-18.56,0,-35.74 pic=🕺 scale=1.9
  npc_dance_03 | at=-17.26,0,-35.74 pic=💃 scale=1.9
  pale_s03_wutaitable_0 | at=-23.8,0,-38.2
    - | at=0,0,0.62 wall=0.4,0.6,#fffbf6,0.6 box=1,0.6,0.6 boxat=0,0.3,0 click=1010
    - | at=0,0.6,0.62 pic=🍰 scale=0.7 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1010
  s03_wutaitable_0 | at=-23.8,0,-38.2 replaces=pale_s03_wutaitable_0
    - | at=0,0,0.62 wall=0.4,0.6,#fff4e4,0.6 box=1,0.6,0.6 boxat=0,0.3,0 click=1010
    - | at=0,0.6,0.62 pic=🍰 scale=0.7  box=0.6,1,0.6 boxat=0,0.5,0 click=1010
    - | at=0,1.5,0 scale=2.5 fx=🎉
  pale_s03_wutaitable_1 | at=-19.7,0,-38.2
    - | at=0,0,0.62 wall=0.4,0.6,#fffbf6,0.6 box=1,0.6,0.6 boxat=0,0.3,0 click=1010
    - | at=0,0.6,0.62 pic=🍾 scale=0.7 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1010
  s03_wutaitable_1 | at=-19.7,0,-38.2 replaces=pale_s03_wutaitable_1
    - | at=0,0,0.62 wall=0.4,0.6,#fff4e4,0.6 box=1,0.6,0.6 boxat=0,0.3,0 click=1010
    - | at=0,0.6,0.62 pic=🍾 scale=0.7  box=0.6,1,0.6 boxat=0,0.5,0 click=1010
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_s03_wutaitable_2 | at=-15.6,0,-38.2
    - | at=0,0,0.62 wall=0.4,0.6,#fffbf6,0.6 box=1,0.6,0.6 boxat=0,0.3,0 click=1010
    - | at=0,0.6,0.62 pic=🍰 scale=0.7 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1010
  s03_wutaitable_2 | at=-15.6,0,-38.2 replaces=pale_s03_wutaitable_2
    - | at=0,0,0.62 wall=0.4,0.6,#fff4e4,0.6 box=1,0.6,0.6 boxat=0,0.3,0 click=1010
    - | at=0,0.6,0.62 pic=🍰 scale=0.7  box=0.6,1,0.6 boxat=0,0.5,0 click=1010
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_s03_wutaitable_3 | at=-15.2,0,-32.6
    - | at=0,0,-0.62 wall=0.4,0.6,#fffbf6,0.6 box=1,0.6,0.6 boxat=0,0.3,0 click=1010
    - | at=0,0.6,-0.62 pic=🍾 scale=0.7 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1010
  s03_wutaitable_3 | at=-15.2,0,-32.6 replaces=pale_s03_wutaitable_3
    - | at=0,0,-0.62 wall=0.4,0.6,#fff4e4,0.6 box=1,0.6,0.6 boxat=0,0.3,0 click=1010
    - | at=0,0.6,-0.62 pic=🍾 scale=0.7  box=0.6,1,0.6 boxat=0,0.5,0 click=1010
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_s03_wutaitable_4 | at=-18.51,0,-32.82
    - | at=0,0,-0.62 wall=0.4,0.6,#fffbf6,0.6 box=1,0.6,0.6 boxat=0,0.3,0 click=1010
    - | at=0,0.6,-0.62 pic=🍰 scale=0.7 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1010
  s03_wutaitable_4 | at=-18.51,0,-32.82 replaces=pale_s03_wutaitable_4
    - | at=0,0,-0.62 wall=0.4,0.6,#fff4e4,0.6 box=1,0.6,0.6 boxat=0,0.3,0 click=1010
    - | at=0,0.6,-0.62 pic=🍰 scale=0.7  box=0.6,1,0.6 boxat=0,0.5,0 click=1010
    - | at=0,1.5,0 scale=1 fx=🎉
  wutaizs_0 | at=-24,0,-39
  wutaizs_1 | at=-24,0,-28.4
  wutaizs_2 | at=-14.6,0,-39
  wutaizs_3 | at=-14.6,0,-28.4
s04_fj08 | replaces=plot_1011
  - | at=17.5,0,-43.9 floor=13.8,11.8,#e6c7a6,#dab78f
  - | at=16.3,0,-38 wall=11.4,0.35,#f6e6cc,0.24
  - | at=16.1,0,-49.8 wall=11,2.1,#a5714b,0.24 box=11.24,2.1,0.24 boxat=0,1.05,0 click=1011
  - | at=21.8,0,-49.8 wall=0.4,2.1,#a5714b,0.24 box=0.64,2.1,0.24 boxat=0,1.05,0 click=1011
  - | at=23.2,0,-49.8 wall=2.4,2.1,#a5714b,0.24 box=2.64,2.1,0.24 boxat=0,1.05,0 click=1011
  - | at=24.4,0,-44.9 turn=90 wall=9.8,2.1,#a5714b,0.24 box=10.04,2.1,0.24 boxat=0,1.05,0 click=1011
  - | at=24.4,0,-39 turn=90 wall=2,2.1,#a5714b,0.24 box=2.24,2.1,0.24 boxat=0,1.05,0 click=1011
  click_1011 | at=17.5,0,-43.9 box=13.8,0.4,11.8 boxat=0,0,0 click=1011
    centerPoint | at=0,0.5,0
  - | at=24.4,2.1,-45.67 plate by=0,12 click=1011
    - | img 20x20 = 🍸
    - | text says=Build_8
  wall01
    - | at=10.6,0,-42.6 turn=90 wall=1.6,0.9,#e0a060,0.2
    - | at=10.6,0,-42.6 pic=🚧 scale=1.1
  pale_npc_bartender_0 | at=13,0,-47.31
    - | at=0,0,-0.62 wall=1.28,0.85,#dac8bb,0.42 box=1.7,0.85,0.42 boxat=0,0.42,0 click=1011
    - | at=0,0.85,-0.62 pic=🍸 scale=0.75 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1011
  npc_bartender_0 | at=13,0,-47.31 replaces=pale_npc_bartender_0
    - | at=0,0,-0.62 wall=1.28,0.85,#96623c,0.42 box=1.7,0.85,0.42 boxat=0,0.42,0 click=1011
    - | at=0,0.85,-0.62 pic=🍸 scale=0.75  box=0.6,1,0.6 boxat=0,0.5,0 click=1011
    - | at=0,0,-1.2 pic=scene/barkeeper scale=1  box=0.5,2.4,0.5 boxat=0,1.2,0 click=1011
    - | at=0,1.5,0 scale=2.5 fx=🎉
  pale_npc_bartender_1 | at=15.25,0,-47.31
    - | at=0,0,-0.62 wall=1.28,0.85,#dac8bb,0.42 box=1.7,0.85,0.42 boxat=0,0.42,0 click=1011
    - | at=0,0.85,-0.62 pic=🍹 scale=0.75 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1011
  npc_bartender_1 | at=15.25,0,-47.31 replaces=pale_npc_bartender_1
    - | at=0,0,-0.62 wall=1.28,0.85,#96623c,0.42 box=1.7,0.85,0.42 boxat=0,0.42,0 click=1011
    - | at=0,0.85,-0.62 pic=🍹 scale=0.75  box=0.6,1,0.6 boxat=0,0.5,0 click=1011
    - | at=0,0,-1.2 pic=scene/barkeeper scale=1  box=0.5,2.4,0.5 boxat=0,1.2,0 click=1011
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_npc_bartender_2 | at=17.5,0,-47.31
    - | at=0,0,-0.62 wall=1.28,0.85,#dac8bb,0.42 box=1.7,0.85,0.42 boxat=0,0.42,0 click=1011
    - | at=0,0.85,-0.62 pic=🍷 scale=0.75 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1011
  npc_bartender_2 | at=17.5,0,-47.31 replaces=pale_npc_bartender_2
    - | at=0,0,-0.62 wall=1.28,0.85,#96623c,0.42 box=1.7,0.85,0.42 boxat=0,0.42,0 click=1011
    - | at=0,0.85,-0.62 pic=🍷 scale=0.75  box=0.6,1,0.6 boxat=0,0.5,0 click=1011
    - | at=0,0,-1.2 pic=scene/barkeeper scale=1  box=0.5,2.4,0.5 boxat=0,1.2,0 click=1011
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_npc_bartender_3 | at=19.75,0,-47.31
    - | at=0,0,-0.62 wall=1.28,0.85,#dac8bb,0.42 box=1.7,0.85,0.42 boxat=0,0.42,0 click=1011
    - | at=0,0.85,-0.62 pic=🍺 scale=0.75 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1011
  npc_bartender_3 | at=19.75,0,-47.31 replaces=pale_npc_bartender_3
    - | at=0,0,-0.62 wall=1.28,0.85,#96623c,0.42 box=1.7,0.85,0.42 boxat=0,0.42,0 click=1011
    - | at=0,0.85,-0.62 pic=🍺 scale=0.75  box=0.6,1,0.6 boxat=0,0.5,0 click=1011
    - | at=0,0,-1.2 pic=scene/barkeeper scale=1  box=0.5,2.4,0.5 boxat=0,1.2,0 click=1011
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_npc_bartender_4 | at=22,0,-47.31
    - | at=0,0,-0.62 wall=1.28,0.85,#dac8bb,0.42 box=1.7,0.85,0.42 boxat=0,0.42,0 click=1011
    - | at=0,0.85,-0.62 pic=🥂 scale=0.75 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1011
  npc_bartender_4 | at=22,0,-47.31 replaces=pale_npc_bartender_4
    - | at=0,0,-0.62 wall=1.28,0.85,#96623c,0.42 box=1.7,0.85,0.42 boxat=0,0.42,0 click=1011
    - | at=0,0.85,-0.62 pic=🥂 scale=0.75  box=0.6,1,0.6 boxat=0,0.5,0 click=1011
    - | at=0,0,-1.2 pic=scene/barkeeper scale=1  box=0.5,2.4,0.5 boxat=0,1.2,0 click=1011
    - | at=0,1.5,0 scale=1 fx=🎉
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
  fx_unlock1
    - | at=16.1,0.01,-9.65 floor=11,0.3,#f4b942
    - | at=16.1,0.01,-1.15 floor=11,0.3,#f4b942
    - | at=10.75,0.01,-5.4 floor=0.3,8.2,#f4b942
    - | at=21.45,0.01,-5.4 floor=0.3,8.2,#f4b942
    - | at=13,0,-8
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#4a3a66b8
      - | at=0,0,-0.95 pic=scene/masseur scale=1 paint=#4a3a66b8 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1004
    - | at=16.1,0,-8
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#4a3a66b8
      - | at=0,0,-0.95 pic=scene/masseur scale=1 paint=#4a3a66b8 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1004
    - | at=19.2,0,-8
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#4a3a66b8
      - | at=0,0,-0.95 pic=scene/masseur scale=1 paint=#4a3a66b8 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1004
    - | at=14.5,0,-2.8
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#4a3a66b8
      - | at=0,0,0.95 pic=scene/masseur scale=1 paint=#4a3a66b8 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1004
    - | at=17.6,0,-2.8
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#4a3a66b8
      - | at=0,0,0.95 pic=scene/masseur scale=1 paint=#4a3a66b8 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1004
    - | at=16.1,1.2,-5.4 inscene=steady tight price=1004 click=1004
      no | offer
        - | img 34x34 = 🪙
        price | text
      yes | offer green off
        - | img 34x34 = 🪙
        price | text
    - | at=16.1,1,-5.4 fx=✨ loop
  speed_1006 | at=16.1,1,-15 fx=⚡ loop effect=1006
  fx_sauna | at=16.1,1,-15 fx=♨ loop
  fx_unlock2
    - | at=16.1,0.01,-20.05 floor=11,0.3,#f4b942
    - | at=16.1,0.01,-9.95 floor=11,0.3,#f4b942
    - | at=10.75,0.01,-15 floor=0.3,9.8,#f4b942
    - | at=21.45,0.01,-15 floor=0.3,9.8,#f4b942
    - | at=13,0,-18.2
      - | at=0.15,0,-0.15 pic=🪵 scale=1.25 paint=#4a3a66b8
      - | at=0.65,0,-0.5 pic=🪣 scale=0.6 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1006
    - | at=16.1,0,-18.2
      - | at=0.15,0,-0.15 pic=🪵 scale=1.25 paint=#4a3a66b8
      - | at=0.65,0,-0.5 pic=🪣 scale=0.6 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1006
    - | at=19.2,0,-18.2
      - | at=0.15,0,-0.15 pic=🪵 scale=1.25 paint=#4a3a66b8
      - | at=0.65,0,-0.5 pic=🪣 scale=0.6 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1006
    - | at=14.5,0,-11.8
      - | at=0.15,0,-0.15 pic=🪵 scale=1.25 paint=#4a3a66b8
      - | at=-0.65,0,0.5 pic=🪣 scale=0.6 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1006
    - | at=17.6,0,-11.8
      - | at=0.15,0,-0.15 pic=🪵 scale=1.25 paint=#4a3a66b8
      - | at=-0.65,0,0.5 pic=🪣 scale=0.6 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1006
    - | at=12.8,1.2,-16.04 inscene=steady tight price=1006 click=1006
      no | offer
        - | img 34x34 = 🪙
        price | text
      yes | offer green off
        - | img 34x34 = 🪙
        price | text
    - | at=16.1,1,-15 fx=✨ loop
  speed_1007 | at=16.3,1,-29.9 fx=⚡ loop effect=1007
  fx_unlock3
    - | at=16.3,0.01,-35.85 floor=11.4,0.3,#f4b942
    - | at=16.3,0.01,-23.95 floor=11.4,0.3,#f4b942
    - | at=10.75,0.01,-29.9 floor=0.3,11.6,#f4b942
    - | at=21.85,0.01,-29.9 floor=0.3,11.6,#f4b942
    - | at=13.2,0,-33.8
      - | at=0.15,0,-0.15 pic=🪑 scale=1.3 paint=#4a3a66b8
      - | at=0,0,-0.62 wall=1.03,0.7,#4a3a66,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
      - | at=0,0.7,-0.62 pic=🍜 scale=0.85 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1007
      - | at=0,0,-1.2 pic=scene/cook scale=1 paint=#4a3a66b8 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1007
    - | at=16.4,0,-33.8
      - | at=0.15,0,-0.15 pic=🪑 scale=1.3 paint=#4a3a66b8
      - | at=0,0,-0.62 wall=1.03,0.7,#4a3a66,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
      - | at=0,0.7,-0.62 pic=🍣 scale=0.85 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1007
      - | at=0,0,-1.2 pic=scene/cook scale=1 paint=#4a3a66b8 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1007
    - | at=19.6,0,-33.8
      - | at=0.15,0,-0.15 pic=🪑 scale=1.3 paint=#4a3a66b8
      - | at=0,0,-0.62 wall=1.03,0.7,#4a3a66,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
      - | at=0,0.7,-0.62 pic=🍱 scale=0.85 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1007
      - | at=0,0,-1.2 pic=scene/cook scale=1 paint=#4a3a66b8 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1007
    - | at=14.8,0,-26
      - | at=0.15,0,-0.15 pic=🪑 scale=1.3 paint=#4a3a66b8
      - | at=0,0,0.62 wall=1.03,0.7,#4a3a66,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
      - | at=0,0.7,0.62 pic=🥟 scale=0.85 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1007
      - | at=0,0,1.2 pic=scene/cook scale=1 paint=#4a3a66b8 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1007
    - | at=18,0,-26
      - | at=0.15,0,-0.15 pic=🪑 scale=1.3 paint=#4a3a66b8
      - | at=0,0,0.62 wall=1.03,0.7,#4a3a66,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
      - | at=0,0.7,0.62 pic=🍛 scale=0.85 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1007
      - | at=0,0,1.2 pic=scene/cook scale=1 paint=#4a3a66b8 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1007
    - | at=15.16,1.2,-29.9 inscene=steady tight price=1007 click=1007
      no | offer
        - | img 34x34 = 🪙
        price | text
      yes | offer green off
        - | img 34x34 = 🪙
        price | text
    - | at=16.3,1,-29.9 fx=✨ loop
  speed_1008 | at=26.9,1,-13.6 fx=⚡ loop effect=1008
  pink_0 | at=29.77,1,-17.8 fx=💗 loop
  pink_1 | at=29.77,1,-15.5 fx=💗 loop
  pink_2 | at=29.77,1,-13.2 fx=💗 loop
  pink_3 | at=29.77,1,-10.9 fx=💗 loop
  pink_4 | at=29.77,1,-8.6 fx=💗 loop
  fx_unlock4
    - | at=26.9,0.01,-20.05 floor=10.6,0.3,#f4b942
    - | at=26.9,0.01,-7.15 floor=10.6,0.3,#f4b942
    - | at=21.75,0.01,-13.6 floor=0.3,12.6,#f4b942
    - | at=32.05,0.01,-13.6 floor=0.3,12.6,#f4b942
    - | at=29.77,0,-17.8
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#4a3a66b8
      - | at=0.95,0,0 pic=💐 scale=1 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1008
    - | at=29.77,0,-15.5
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#4a3a66b8
      - | at=0.95,0,0 pic=💐 scale=1 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1008
    - | at=29.77,0,-13.2
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#4a3a66b8
      - | at=0.95,0,0 pic=💐 scale=1 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1008
    - | at=29.77,0,-10.9
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#4a3a66b8
      - | at=0.95,0,0 pic=💐 scale=1 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1008
    - | at=29.77,0,-8.6
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#4a3a66b8
      - | at=0.95,0,0 pic=💐 scale=1 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1008
    - | at=23.72,1.2,-17.56 inscene=steady tight price=1008 click=1008
      no | offer
        - | img 34x34 = 🪙
        price | text
      yes | offer green off
        - | img 34x34 = 🪙
        price | text
    - | at=26.9,1,-13.6 fx=✨ loop
  speed_1009 | at=27.1,1,-30.9 fx=⚡ loop effect=1009
  fx_unlock5
    - | at=27.1,0.01,-37.85 floor=10.2,0.3,#f4b942
    - | at=27.1,0.01,-23.95 floor=10.2,0.3,#f4b942
    - | at=22.15,0.01,-30.9 floor=0.3,13.6,#f4b942
    - | at=32.05,0.01,-30.9 floor=0.3,13.6,#f4b942
    - | at=23.9,0,-35.8
      - | at=0,0,-0.75 pic=🕹️ scale=1.7 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1009
    - | at=26.7,0,-35.8
      - | at=0,0,-0.75 pic=🎰 scale=1.7 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1009
    - | at=29.5,0,-35.8
      - | at=0,0,-0.75 pic=🕹️ scale=1.7 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1009
    - | at=26.7,0,-26.1
      - | at=0,0,0.75 pic=🎰 scale=1.7 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1009
    - | at=29.5,0,-26.1
      - | at=0,0,0.75 pic=🕹️ scale=1.7 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1009
    - | at=29.14,1.2,-29.48 inscene=steady tight price=1009 click=1009
      no | offer
        - | img 34x34 = 🪙
        price | text
      yes | offer green off
        - | img 34x34 = 🪙
        price | text
    - | at=27.1,1,-30.9 fx=✨ loop
  speed_1010 | at=-19.3,1,-33.7 fx=⚡ loop effect=1010
  fx_unlock6
    - | at=-19.3,0.01,-39.85 floor=11.4,0.3,#f4b942
    - | at=-19.3,0.01,-27.55 floor=11.4,0.3,#f4b942
    - | at=-24.85,0.01,-33.7 floor=0.3,12,#f4b942
    - | at=-13.75,0.01,-33.7 floor=0.3,12,#f4b942
    - | at=-23.8,0,-38.2
      - | at=0,0,0.62 wall=0.4,0.6,#4a3a66,0.6 box=1,0.6,0.6 boxat=0,0.3,0 click=1010
      - | at=0,0.6,0.62 pic=🍰 scale=0.7 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1010
    - | at=-19.7,0,-38.2
      - | at=0,0,0.62 wall=0.4,0.6,#4a3a66,0.6 box=1,0.6,0.6 boxat=0,0.3,0 click=1010
      - | at=0,0.6,0.62 pic=🍾 scale=0.7 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1010
    - | at=-15.6,0,-38.2
      - | at=0,0,0.62 wall=0.4,0.6,#4a3a66,0.6 box=1,0.6,0.6 boxat=0,0.3,0 click=1010
      - | at=0,0.6,0.62 pic=🍰 scale=0.7 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1010
    - | at=-15.2,0,-32.6
      - | at=0,0,-0.62 wall=0.4,0.6,#4a3a66,0.6 box=1,0.6,0.6 boxat=0,0.3,0 click=1010
      - | at=0,0.6,-0.62 pic=🍾 scale=0.7 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1010
    - | at=-18.51,0,-32.82
      - | at=0,0,-0.62 wall=0.4,0.6,#4a3a66,0.6 box=1,0.6,0.6 boxat=0,0.3,0 click=1010
      - | at=0,0.6,-0.62 pic=🍰 scale=0.7 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1010
    - | at=-19.3,1.2,-29.92 inscene=steady tight price=1010 click=1010
      no | offer
        - | img 34x34 = 🪙
        price | text
      yes | offer green off
        - | img 34x34 = 🪙
        price | text
    - | at=-19.3,1,-33.7 fx=✨ loop
  speed_1011 | at=17.5,1,-43.9 fx=⚡ loop effect=1011
  fx_unlock7
    - | at=17.5,0.01,-49.65 floor=13.8,0.3,#f4b942
    - | at=17.5,0.01,-38.15 floor=13.8,0.3,#f4b942
    - | at=10.75,0.01,-43.9 floor=0.3,11.2,#f4b942
    - | at=24.25,0.01,-43.9 floor=0.3,11.2,#f4b942
    - | at=13,0,-47.31
      - | at=0,0,-0.62 wall=1.28,0.85,#4a3a66,0.42 box=1.7,0.85,0.42 boxat=0,0.42,0 click=1011
      - | at=0,0.85,-0.62 pic=🍸 scale=0.75 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1011
      - | at=0,0,-1.2 pic=scene/barkeeper scale=1 paint=#4a3a66b8 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1011
    - | at=15.25,0,-47.31
      - | at=0,0,-0.62 wall=1.28,0.85,#4a3a66,0.42 box=1.7,0.85,0.42 boxat=0,0.42,0 click=1011
      - | at=0,0.85,-0.62 pic=🍹 scale=0.75 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1011
      - | at=0,0,-1.2 pic=scene/barkeeper scale=1 paint=#4a3a66b8 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1011
    - | at=17.5,0,-47.31
      - | at=0,0,-0.62 wall=1.28,0.85,#4a3a66,0.42 box=1.7,0.85,0.42 boxat=0,0.42,0 click=1011
      - | at=0,0.85,-0.62 pic=🍷 scale=0.75 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1011
      - | at=0,0,-1.2 pic=scene/barkeeper scale=1 paint=#4a3a66b8 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1011
    - | at=19.75,0,-47.31
      - | at=0,0,-0.62 wall=1.28,0.85,#4a3a66,0.42 box=1.7,0.85,0.42 boxat=0,0.42,0 click=1011
      - | at=0,0.85,-0.62 pic=🍺 scale=0.75 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1011
      - | at=0,0,-1.2 pic=scene/barkeeper scale=1 paint=#4a3a66b8 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1011
    - | at=22,0,-47.31
      - | at=0,0,-0.62 wall=1.28,0.85,#4a3a66,0.42 box=1.7,0.85,0.42 boxat=0,0.42,0 click=1011
      - | at=0,0.85,-0.62 pic=🥂 scale=0.75 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1011
      - | at=0,0,-1.2 pic=scene/barkeeper scale=1 paint=#4a3a66b8 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1011
    - | at=21.64,1.2,-42.72 inscene=steady tight price=1011 click=1011
      no | offer
        - | img 34x34 = 🪙
        price | text
      yes | offer green off
        - | img 34x34 = 🪙
        price | text
    - | at=17.5,1,-43.9 fx=✨ loop
invitation | invites
  - | upwards off click=1003
    - | text = ▲

# Written by tools/layout.py.
Camera
garden
  - | at=-20.2,-0.09,2.5 water=271.2,287.8,#5cc3ee,#7fd3f4
  - | at=-19.4,-0.08,1.7 floor=132.8,149.4,#c9eefb
  - | at=-19.95,-0.07,2.25 floor=131.7,148.3,#ffffff
  - | at=-20.2,-0.07,2.5 floor=131.2,147.8,#f8e4b6,#f3dba6
  - | at=-22.95,-0.06,5.25 floor=125.7,142.3,#b9e193,#b0db88
  - | at=-22.95,-0.05,27.7 floor=126.4,5.3,#f6ecd4
  - | at=-22.7,-0.05,12.05 floor=5.3,156.6,#f6ecd4
  - | at=-22.95,-0.04,27.7 floor=125.7,4.6,#8b90a6
  - | at=-22.7,-0.04,12.05 floor=4.6,155.9,#8b90a6
  - | at=-18.2,-0.03,27.7 floor=1.4,0.16,#ffffff
  - | at=-22.7,-0.03,23.2 floor=0.16,1.4,#ffffff
  - | at=-15.2,-0.03,27.7 floor=1.4,0.16,#ffffff
  - | at=-22.7,-0.03,20.2 floor=0.16,1.4,#ffffff
  - | at=-12.2,-0.03,27.7 floor=1.4,0.16,#ffffff
  - | at=-22.7,-0.03,17.2 floor=0.16,1.4,#ffffff
  - | at=-9.2,-0.03,27.7 floor=1.4,0.16,#ffffff
  - | at=-22.7,-0.03,14.2 floor=0.16,1.4,#ffffff
  - | at=-6.2,-0.03,27.7 floor=1.4,0.16,#ffffff
  - | at=-22.7,-0.03,11.2 floor=0.16,1.4,#ffffff
  - | at=-3.2,-0.03,27.7 floor=1.4,0.16,#ffffff
  - | at=-22.7,-0.03,8.2 floor=0.16,1.4,#ffffff
  - | at=-0.2,-0.03,27.7 floor=1.4,0.16,#ffffff
  - | at=-22.7,-0.03,5.2 floor=0.16,1.4,#ffffff
  - | at=2.8,-0.03,27.7 floor=1.4,0.16,#ffffff
  - | at=-22.7,-0.03,2.2 floor=0.16,1.4,#ffffff
  - | at=5.8,-0.03,27.7 floor=1.4,0.16,#ffffff
  - | at=-22.7,-0.03,-0.8 floor=0.16,1.4,#ffffff
  - | at=8.8,-0.03,27.7 floor=1.4,0.16,#ffffff
  - | at=-22.7,-0.03,-3.8 floor=0.16,1.4,#ffffff
  - | at=11.8,-0.03,27.7 floor=1.4,0.16,#ffffff
  - | at=-22.7,-0.03,-6.8 floor=0.16,1.4,#ffffff
  - | at=14.8,-0.03,27.7 floor=1.4,0.16,#ffffff
  - | at=-22.7,-0.03,-9.8 floor=0.16,1.4,#ffffff
  - | at=17.8,-0.03,27.7 floor=1.4,0.16,#ffffff
  - | at=-22.7,-0.03,-12.8 floor=0.16,1.4,#ffffff
  - | at=20.8,-0.03,27.7 floor=1.4,0.16,#ffffff
  - | at=-22.7,-0.03,-15.8 floor=0.16,1.4,#ffffff
  - | at=23.8,-0.03,27.7 floor=1.4,0.16,#ffffff
  - | at=-22.7,-0.03,-18.8 floor=0.16,1.4,#ffffff
  - | at=26.8,-0.03,27.7 floor=1.4,0.16,#ffffff
  - | at=-22.7,-0.03,-21.8 floor=0.16,1.4,#ffffff
  - | at=29.8,-0.03,27.7 floor=1.4,0.16,#ffffff
  - | at=-22.7,-0.03,-24.8 floor=0.16,1.4,#ffffff
  - | at=32.8,-0.03,27.7 floor=1.4,0.16,#ffffff
  - | at=-22.7,-0.03,-27.8 floor=0.16,1.4,#ffffff
  - | at=35.8,-0.03,27.7 floor=1.4,0.16,#ffffff
  - | at=-22.7,-0.03,-30.8 floor=0.16,1.4,#ffffff
  - | at=38.8,-0.03,27.7 floor=1.4,0.16,#ffffff
  - | at=-22.7,-0.03,-33.8 floor=0.16,1.4,#ffffff
  - | at=-22.7,-0.03,-36.8 floor=0.16,1.4,#ffffff
  - | at=-22.7,-0.03,-39.8 floor=0.16,1.4,#ffffff
  - | at=-22.7,-0.03,-42.8 floor=0.16,1.4,#ffffff
  - | at=-22.7,-0.03,-45.8 floor=0.16,1.4,#ffffff
  - | at=-22.7,-0.03,-48.8 floor=0.16,1.4,#ffffff
  - | at=-22.7,-0.03,-51.8 floor=0.16,1.4,#ffffff
  - | at=-22.7,-0.03,-54.8 floor=0.16,1.4,#ffffff
  - | at=-22.7,-0.03,-57.8 floor=0.16,1.4,#ffffff
  - | at=-22.7,-0.03,-60.8 floor=0.16,1.4,#ffffff
  - | at=-22.7,-0.03,-63.8 floor=0.16,1.4,#ffffff
  - | at=9.9,-0.03,21.85 floor=60,6.5,#efe2c0,#e6d6ae
  - | at=-23.8,0,16.4 pic=🚕 scale=1.5
  - | at=-21.6,0,5.4 pic=🚌 scale=2.6
  - | at=-23.7,0,-2.6 pic=🛵 scale=1.4
  - | at=-21.6,0,-10.6 pic=🚙 scale=1.5
  - | at=-23.8,0,-18.6 pic=🚐 scale=1.9
  - | at=-21.7,0,-29.6 pic=🚕 scale=1.5
  - | at=-16.22,0,27 pic=🚌 scale=2.6
  - | at=-15,0,25.1 pic=🚏 scale=1.7
  - | at=10.4,0,27 pic=🚌 scale=2.6
  - | at=15.2,0,25.1 pic=🚏 scale=1.7
  - | at=-6.4,-0.03,12.65 floor=4.6,12.5,#efe2c0,#e6d6ae
  - | at=-6.4,-0.02,7.95 floor=3.2,2.9,#e9b65c
  - | at=-6.4,-0.01,7.88 floor=2.9,2.75,#cf5148
  - | at=-8.45,0,6.9 pic=🏮 scale=1.4
  - | at=-4.35,0,6.9 pic=🏮 scale=1.4
  - | at=-9.5,0,10.4 pic=🪴 scale=1.3
  - | at=-3.3,0,10.4 pic=🪴 scale=1.3
  - | at=-9.5,0,14.4 pic=🌳 scale=1.3
  - | at=-3.3,0,14.4 pic=🌳 scale=1.3
  - | at=-13.8,0,-5.05 pic=🌿 scale=0.95
  - | at=-13.8,0,-3.96 pic=🌷 scale=0.85
  - | at=-13.8,0,-2.87 pic=🌿 scale=0.95
  - | at=-13.8,0,-1.78 pic=🌻 scale=0.85
  - | at=-13.8,0,-0.69 pic=🌿 scale=0.95
  - | at=-13.8,0,0.4 pic=🌺 scale=0.85
  - | at=-13.8,0,1.49 pic=🌿 scale=0.95
  - | at=-13.8,0,2.58 pic=🌼 scale=0.85
  - | at=-13.8,0,3.67 pic=🌿 scale=0.95
  - | at=-13.8,0,4.76 pic=🌷 scale=0.85
  - | at=-13.8,0,5.85 pic=🌿 scale=0.95
  - | at=-12.45,0,7.2 pic=🌿 scale=0.95
  - | at=-11.34,0,7.2 pic=🌷 scale=0.85
  - | at=-10.24,0,7.2 pic=🌿 scale=0.95
  - | at=-9.13,0,7.2 pic=🌻 scale=0.85
  - | at=-3.6,0,7.2 pic=🌿 scale=0.95
  - | at=-2.49,0,7.2 pic=🌷 scale=0.85
  - | at=-1.39,0,7.2 pic=🌿 scale=0.95
  - | at=-0.28,0,7.2 pic=🌻 scale=0.85
  - | at=0.82,0,7.2 pic=🌿 scale=0.95
  - | at=1.93,0,7.2 pic=🌺 scale=0.85
  - | at=3.04,0,7.2 pic=🌿 scale=0.95
  - | at=4.14,0,7.2 pic=🌼 scale=0.85
  - | at=5.25,0,7.2 pic=🌿 scale=0.95
  - | at=-13.8,0,-11.83 pic=🌿 scale=0.95
  - | at=-13.8,0,-10.7 pic=🌷 scale=0.85
  - | at=-13.8,0,-9.57 pic=🌿 scale=0.95
  - | at=-13.8,0,-8.43 pic=🌻 scale=0.85
  - | at=-13.8,0,-7.3 pic=🌿 scale=0.95
  - | at=-13.8,0,-6.17 pic=🌺 scale=0.85
  - | at=-16.6,0,-26.86 pic=🌿 scale=0.95
  - | at=-16.6,0,-25.79 pic=🌷 scale=0.85
  - | at=-16.6,0,-24.72 pic=🌿 scale=0.95
  - | at=-16.6,0,-23.65 pic=🌻 scale=0.85
  - | at=-16.6,0,-22.58 pic=🌿 scale=0.95
  - | at=-16.6,0,-21.51 pic=🌺 scale=0.85
  - | at=-16.6,0,-20.44 pic=🌿 scale=0.95
  - | at=-16.6,0,-19.36 pic=🌼 scale=0.85
  - | at=-16.6,0,-18.29 pic=🌿 scale=0.95
  - | at=-16.6,0,-17.22 pic=🌷 scale=0.85
  - | at=-16.6,0,-16.15 pic=🌿 scale=0.95
  - | at=-16.6,0,-15.08 pic=🌻 scale=0.85
  - | at=-16.6,0,-14.01 pic=🌿 scale=0.95
  - | at=-16.6,0,-12.94 pic=🌺 scale=0.85
  - | at=-15.27,0,-11.6 pic=🌿 scale=0.95
  - | at=-14.22,0,-11.6 pic=🌷 scale=0.85
  - | at=6.87,0,-11.6 pic=🌺 scale=0.85
  - | at=6.6,0,-10.77 pic=🌼 scale=0.85
  - | at=6.6,0,-9.7 pic=🌿 scale=0.95
  - | at=6.6,0,-8.63 pic=🌷 scale=0.85
  - | at=6.6,0,-7.55 pic=🌿 scale=0.95
  - | at=6.6,0,-6.48 pic=🌻 scale=0.85
  - | at=6.6,0,-5.41 pic=🌿 scale=0.95
  - | at=6.6,0,-4.34 pic=🌺 scale=0.85
  - | at=8,0,-3 pic=🌿 scale=0.95
  - | at=9.2,0,-3 pic=🌷 scale=0.85
  - | at=10.4,0,-3 pic=🌿 scale=0.95
  - | at=4.8,0,-48.98 pic=🌿 scale=0.95
  - | at=4.8,0,-47.92 pic=🌷 scale=0.85
  - | at=4.8,0,-46.88 pic=🌿 scale=0.95
  - | at=4.8,0,-45.83 pic=🌻 scale=0.85
  - | at=4.8,0,-44.77 pic=🌿 scale=0.95
  - | at=4.8,0,-43.73 pic=🌺 scale=0.85
  - | at=4.8,0,-42.67 pic=🌿 scale=0.95
  - | at=4.8,0,-41.62 pic=🌼 scale=0.85
  - | at=4.8,0,-40.58 pic=🌿 scale=0.95
  - | at=4.8,0,-39.52 pic=🌷 scale=0.85
  - | at=4.8,0,-50.05 pic=🌷 scale=0.85
  - | at=11.55,0,-3 pic=🌿 scale=0.95
  - | at=12.64,0,-3 pic=🌷 scale=0.85
  - | at=13.73,0,-3 pic=🌿 scale=0.95
  - | at=14.82,0,-3 pic=🌻 scale=0.85
  - | at=15.91,0,-3 pic=🌿 scale=0.95
  - | at=17,0,-3 pic=🌺 scale=0.85
  - | at=18.09,0,-3 pic=🌿 scale=0.95
  - | at=19.18,0,-3 pic=🌼 scale=0.85
  - | at=20.27,0,-3 pic=🌿 scale=0.95
  - | at=21.36,0,-3 pic=🌷 scale=0.85
  - | at=22.45,0,-3 pic=🌿 scale=0.95
  - | at=-7.8,0,-38.47 pic=🌿 scale=0.95
  - | at=-7.8,0,-37.42 pic=🌷 scale=0.85
  - | at=-7.8,0,-36.36 pic=🌿 scale=0.95
  - | at=-7.8,0,-35.31 pic=🌻 scale=0.85
  - | at=-7.8,0,-34.25 pic=🌿 scale=0.95
  - | at=-7.8,0,-33.2 pic=🌺 scale=0.85
  - | at=-7.8,0,-32.15 pic=🌿 scale=0.95
  - | at=-7.8,0,-31.09 pic=🌼 scale=0.85
  - | at=-7.8,0,-30.04 pic=🌿 scale=0.95
  - | at=-7.8,0,-28.98 pic=🌷 scale=0.85
  - | at=-7.8,0,-27.93 pic=🌿 scale=0.95
  - | at=24.21,0,-11.4 pic=🌷 scale=0.85
  - | at=25.28,0,-11.4 pic=🌿 scale=0.95
  - | at=26.35,0,-11.4 pic=🌻 scale=0.85
  - | at=27.43,0,-11.4 pic=🌿 scale=0.95
  - | at=28.5,0,-11.4 pic=🌺 scale=0.85
  - | at=29.57,0,-11.4 pic=🌿 scale=0.95
  - | at=30.65,0,-11.4 pic=🌼 scale=0.85
  - | at=31.72,0,-11.4 pic=🌿 scale=0.95
  - | at=32.79,0,-11.4 pic=🌷 scale=0.85
  - | at=33.86,0,-11.4 pic=🌿 scale=0.95
  - | at=-8.8,0,-59.85 pic=🌿 scale=0.95
  - | at=-8.8,0,-58.75 pic=🌷 scale=0.85
  - | at=-8.8,0,-57.65 pic=🌿 scale=0.95
  - | at=-8.8,0,-56.55 pic=🌻 scale=0.85
  - | at=-8.8,0,-55.45 pic=🌿 scale=0.95
  - | at=-8.8,0,-54.35 pic=🌺 scale=0.85
  - | at=-8.8,0,-53.25 pic=🌿 scale=0.95
  - | at=-8.8,0,-52.15 pic=🌼 scale=0.85
  - | at=-8.8,0,-51.05 pic=🌿 scale=0.95
  - | at=-7.43,0,-49.7 pic=🌿 scale=0.95
  - | at=-6.3,0,-49.7 pic=🌷 scale=0.85
  - | at=-5.17,0,-49.7 pic=🌿 scale=0.95
  - | at=-4.03,0,-49.7 pic=🌻 scale=0.85
  - | at=-2.9,0,-49.7 pic=🌿 scale=0.95
  - | at=-1.77,0,-49.7 pic=🌺 scale=0.85
  - | at=-0.63,0,-49.7 pic=🌿 scale=0.95
  - | at=0.5,0,-49.7 pic=🌼 scale=0.85
  - | at=1.63,0,-49.7 pic=🌿 scale=0.95
  - | at=2.77,0,-49.7 pic=🌷 scale=0.85
  - | at=3.9,0,-49.7 pic=🌿 scale=0.95
  - | at=43.4,0,-68.2 pic=🌴 scale=4
  - | at=39.2,0,-69.4 pic=🏖 scale=2.6
  - | at=43.4,0,-65.2 pic=🏖 scale=2.6
  - | at=35,0,-68.2 pic=🌴 scale=3.6
  - | at=42.2,0,-61 pic=🌴 scale=3.6
  - | at=30.8,0,-69.4 pic=⛱ scale=1.9
  - | at=43.4,0,-56.8 pic=⛱ scale=1.9
  - | at=26.6,0,-68.2 pic=🌴 scale=4
  - | at=42.2,0,-52.6 pic=🌴 scale=4
  - | at=22.4,0,-69.4 pic=🏖 scale=2.6
  - | at=43.4,0,-48.4 pic=🏖 scale=2.6
  - | at=18.2,0,-68.2 pic=🌴 scale=3.6
  - | at=42.2,0,-44.2 pic=🌴 scale=3.6
  - | at=14,0,-69.4 pic=⛱ scale=1.9
  - | at=43.4,0,-40 pic=⛱ scale=1.9
  - | at=9.8,0,-68.2 pic=🌴 scale=4
  - | at=42.2,0,-35.8 pic=🌴 scale=4
  - | at=5.6,0,-69.4 pic=🏖 scale=2.6
  - | at=43.4,0,-31.6 pic=🏖 scale=2.6
  - | at=1.4,0,-68.2 pic=🌴 scale=3.6
  - | at=42.2,0,-27.4 pic=🌴 scale=3.6
  - | at=-2.8,0,-69.4 pic=⛱ scale=1.9
  - | at=43.4,0,-23.2 pic=⛱ scale=1.9
  - | at=-7,0,-68.2 pic=🌴 scale=4
  - | at=42.2,0,-19 pic=🌴 scale=4
  - | at=-11.2,0,-69.4 pic=🏖 scale=2.6
  - | at=43.4,0,-14.8 pic=🏖 scale=2.6
  - | at=-15.4,0,-68.2 pic=🌴 scale=3.6
  - | at=42.2,0,-10.6 pic=🌴 scale=3.6
  - | at=-19.6,0,-69.4 pic=⛱ scale=1.9
  - | at=43.4,0,-6.4 pic=⛱ scale=1.9
  - | at=-23.8,0,-68.2 pic=🌴 scale=4
  - | at=42.2,0,-2.2 pic=🌴 scale=4
  - | at=-28,0,-69.4 pic=🏖 scale=2.6
  - | at=43.4,0,2 pic=🏖 scale=2.6
  - | at=-32.2,0,-68.2 pic=🌴 scale=3.6
  - | at=42.2,0,6.2 pic=🌴 scale=3.6
  - | at=-36.4,0,-69.4 pic=⛱ scale=1.9
  - | at=43.4,0,10.4 pic=⛱ scale=1.9
  - | at=-40.6,0,-68.2 pic=🌴 scale=4
  - | at=42.2,0,14.6 pic=🌴 scale=4
  - | at=-44.8,0,-69.4 pic=🏖 scale=2.6
  - | at=-49,0,-68.2 pic=🌴 scale=3.6
  - | at=-53.2,0,-69.4 pic=⛱ scale=1.9
  - | at=43.4,0,27.2 pic=⛱ scale=1.9
  - | at=-57.4,0,-68.2 pic=🌴 scale=4
  - | at=42.2,0,31.4 pic=🌴 scale=4
  - | at=-61.6,0,-69.4 pic=🏖 scale=2.6
  - | at=43.4,0,35.6 pic=🏖 scale=2.6
  - | at=-65.8,0,-68.2 pic=🌴 scale=3.6
  - | at=42.2,0,39.8 pic=🌴 scale=3.6
  - | at=-70,0,-69.4 pic=⛱ scale=1.9
  - | at=43.4,0,44 pic=⛱ scale=1.9
  - | at=-74.2,0,-68.2 pic=🌴 scale=4
  - | at=42.2,0,48.2 pic=🌴 scale=4
  - | at=-78.4,0,-69.4 pic=🏖 scale=2.6
  - | at=43.4,0,52.4 pic=🏖 scale=2.6
  - | at=-82.6,0,-68.2 pic=🌴 scale=3.6
  - | at=42.2,0,56.6 pic=🌴 scale=3.6
  - | at=43.4,0,60.8 pic=⛱ scale=1.9
  - | at=42.2,0,65 pic=🌴 scale=4
  - | at=43.4,0,69.2 pic=🏖 scale=2.6
  - | at=42.2,0,73.4 pic=🌴 scale=3.6
  - | at=31.4,-0.09,-77.4 pic=⛵ scale=3.6
  - | at=50.4,-0.09,-54.4 pic=⛵ scale=3
  - | at=11.4,-0.09,-79.4 pic=🚤 scale=2
  - | at=52.4,-0.09,-31.4 pic=🛥 scale=3
  - | at=-6.6,-0.09,-80.4 pic=⛵ scale=3.4
  - | at=12.24,0,10.24 pic=🌳 scale=3.85
  - | at=36.94,0,-64.36 pic=🌳 scale=3.49
  - | at=36.18,0,-10.28 pic=🌳 scale=3
  - | at=36.68,0,-44.96 pic=🌴 scale=3.46
  - | at=-6.26,0,-48.09 pic=🌻 scale=0.73
  - | at=27.93,0,-63.07 pic=🌴 scale=3.5
  - | at=9.1,0,-63.98 pic=🌳 scale=3.75
  - | at=-9.71,0,-32.81 pic=🌷 scale=0.82
  - | at=-15.02,0,-4.73 pic=🌺 scale=0.82
  - | at=12.77,0,14.93 pic=🌳 scale=3.36
  - | at=37.2,0,-18.96 pic=🌴 scale=3.74
  - | at=-9.34,0,-37.14 pic=🌺 scale=0.86
  - | at=-27.34,0,15.65 pic=🌲 scale=3.53
  - | at=7.74,0,2.8 pic=🌴 scale=3.43
  - | at=37.55,0,7.63 pic=🌲 scale=3.5
  - | at=-12.44,0,-29.89 pic=🌴 scale=3.49
  - | at=37.21,0,32 pic=🌳 scale=3.22
  - | at=-11.8,0,-56.91 pic=🌼 scale=0.82
  - | at=19.13,0,-62.1 pic=🌳 scale=3.26
  - | at=19,0,35.03 pic=🌳 scale=2.99
  - | at=31.25,0,-53.67 pic=🌳 scale=3.19
  - | at=-1.46,0,34.04 pic=🌴 scale=3.45
  - | at=36.95,0,-26.43 pic=🌳 scale=3.26
  - | at=-13.43,0,34.47 pic=🌴 scale=3.42
  - | at=-14.44,0,-60.85 pic=🌳 scale=3.41
  - | at=-30.87,0,-10.95 pic=🌲 scale=3.23
  - | at=27.86,0,8.18 pic=🌲 scale=3.26
  - | at=30.98,0,-9.63 pic=🌺 scale=0.84
  - | at=9.62,0,17.34 pic=🌳 scale=3.77
  - | at=33.1,0,-49.73 pic=🌳 scale=3.14
  - | at=-27.33,0,-41.03 pic=🌲 scale=3.41
  - | at=-30.48,0,-30.3 pic=🌳 scale=3.31
  - | at=-28.01,0,-49.62 pic=🌴 scale=3.73
  - | at=-16.03,0,-53.14 pic=🌴 scale=3.83
  - | at=-29.23,0,35.7 pic=🌳 scale=3.35
  - | at=-30.26,0,-18.64 pic=🌳 scale=2.96
  - | at=32.66,0,6.69 pic=🌲 scale=3.19
  - | at=16.47,0,0.36 pic=🌺 scale=0.85
  - | at=-10.17,0,-59.7 pic=🌼 scale=0.75
  - | at=33.73,0,15.21 pic=🌳 scale=3.63
  - | at=33.34,0,-4.29 pic=🌳 scale=3.28
  - | at=-30.93,0,11.7 pic=🌴 scale=3.88
  - | at=-9.76,0,-56.02 pic=🌺 scale=0.77
  - | at=17.49,0,16.02 pic=🌳 scale=3.06
  - | at=19.67,0,6.13 pic=🌲 scale=3.13
  - | at=25.13,0,-7.98 pic=🌷 scale=0.77
  - | at=37.69,0,-37.74 pic=🌳 scale=3.28
  - | at=5.85,0,33.33 pic=🌳 scale=3.31
  - | at=1.02,0,-44.51 pic=🌻 scale=0.81
  - | at=31.84,0,-44.71 pic=🌲 scale=3.38
  - | at=-5.19,0,-63.88 pic=🌳 scale=3.4
  - | at=-30.23,0,3.77 pic=🌲 scale=3.41
  - | at=33.89,0,-41.15 pic=🌳 scale=3.78
  - | at=15.56,0,32.04 pic=🌲 scale=3.53
  - | at=27.21,0,32.07 pic=🌲 scale=3.19
  - | at=38.04,0,12.63 pic=🌳 scale=3.14
  - | at=28.68,0,-40.08 pic=🌻 scale=0.74
  - | at=27.18,0,-57.13 pic=🌲 scale=3.21
  - | at=-8.18,0,-43.16 pic=🌲 scale=3.41
  - | at=-11.75,0,-54.18 pic=🌻 scale=0.77
  - | at=6.76,0,9.2 pic=🌳 scale=3.03
  - | at=-27.84,0,-14.19 pic=🌳 scale=3.74
  - | at=-10.46,0,-48.02 pic=🌿 scale=0.79
  - | at=-28.79,0,7.61 pic=🌲 scale=3.5
  - | at=35.82,0,3.96 pic=🌲 scale=3.14
  - | at=-2.38,0,-41.99 pic=🌳 scale=3.92
  - | at=14.49,0,2.34 pic=🌴 scale=3.55
  - | at=24.11,0,13.25 pic=🌲 scale=3.09
  - | at=-17.48,0,33.8 pic=🌳 scale=3.31
  - | at=29.24,0,0.5 pic=🌳 scale=3.39
  - | at=-18.4,0,-45.67 pic=🌳 scale=3.17
  - | at=-0.8,0,16.43 pic=🌴 scale=3.45
  - | at=25.85,0,-1.36 pic=🌳 scale=2.88
  - | at=-16.5,0,-34.12 pic=🌴 scale=3.44
  - | at=26.98,0,-5.13 pic=🌳 scale=3.91
  - | at=35.01,0,-55.99 pic=🌲 scale=3.65
  - | at=-27.03,0,-56.65 pic=🌲 scale=3.25
  - | at=14.62,0,-61.43 pic=🌻 scale=0.75
  - | at=-5.96,0,36.07 pic=🌳 scale=3.32
  - | at=1.42,0,-41.37 pic=🌿 scale=0.84
  - | at=6.95,0,-0.98 pic=🌿 scale=0.87
  - | at=3.76,0,-47.15 pic=🌿 scale=0.85
  - | at=6.36,0,15.08 pic=🌳 scale=2.89
  - | at=2.13,0,9.91 pic=🌷 scale=0.77
  - | at=-13.9,0,-37.93 pic=🌲 scale=3.73
  - | at=37.52,0,-32.19 pic=🌲 scale=3.63
  - | at=24.03,0,7.21 pic=🌳 scale=2.95
  - | at=37.34,0,-2 pic=🌲 scale=3.73
  - | at=-18.15,0,16.88 pic=🌴 scale=3.91
  - | at=-13.01,0,9.1 pic=🌼 scale=0.86
  - | at=-17.49,0,-1.06 pic=🌷 scale=0.83
  - | at=-18.77,0,-21.19 pic=🌺 scale=0.76
  - | at=36.69,0,-52.55 pic=🌳 scale=3.04
  - | at=35.02,0,-60.3 pic=🌲 scale=3.34
  - | at=26.53,0,-43.34 pic=🌴 scale=3.96
  - | at=23.09,0,34.53 pic=🌳 scale=3.42
  - | at=-18.19,0,4.29 pic=🌲 scale=3.4
  - | at=-14.21,0,15.83 pic=🌴 scale=3.39
  - | at=17.11,0,11.16 pic=🌴 scale=3.78
  - | at=-14.46,0,-44.82 pic=🌴 scale=3.75
  - | at=-17.84,0,-15.21 pic=🌼 scale=0.75
  - | at=2.48,0,-61.63 pic=🌿 scale=0.8
  - | at=27.86,0,16.76 pic=🌲 scale=3.19
  - | at=-16.99,0,-41.05 pic=🌳 scale=3.64
  - | at=-29.34,0,-61.55 pic=🌴 scale=3.79
  - | at=-28.48,0,0.09 pic=🌲 scale=3.48
  - | at=-16.39,0,10.04 pic=🌿 scale=0.8
  - | at=-30.25,0,-38.2 pic=🌳 scale=3
  - | at=19.96,0,-1.29 pic=🌼 scale=0.74
  - | at=-27.67,0,31.76 pic=🌳 scale=3.52
  - | at=-28.41,0,-33.83 pic=🌴 scale=3.41
  - | at=-27.9,0,-7.72 pic=🌲 scale=3.49
  - | at=-17.75,0,-56.82 pic=🌳 scale=3.45
  - | at=-0.71,0,-47.01 pic=🌼 scale=0.8
  - | at=22.17,0,16.93 pic=🌲 scale=3.65
  - | at=31.32,0,34.7 pic=🌲 scale=3.48
  - | at=35.59,0,-23.14 pic=🌻 scale=0.86
  - | at=27.17,0,-50.89 pic=🌲 scale=3.37
  - | at=-16.49,0,-30.1 pic=🌳 scale=3.28
  - | at=5.05,0,-63.39 pic=🌴 scale=3.46
  - | at=-12.64,0,-50.06 pic=🌷 scale=0.85
  - | at=-10.3,0,-62.28 pic=🌳 scale=3.14
  - | at=-3.67,0,-48.06 pic=🌼 scale=0.73
  - | at=-1.97,0,8.55 pic=🌻 scale=0.81
  - | at=-11.69,0,-33.81 pic=🌿 scale=0.77
  - | at=-30.48,0,-25.42 pic=🌲 scale=3.69
  - | at=-31.6,0,-42.49 pic=🌳 scale=3.15
  - | at=11.5,0,-0.06 pic=🌺 scale=0.84
  - | at=38.6,0,-5.88 pic=🌳 scale=3.38
  - | at=-28.76,0,-45.8 pic=🌲 scale=3.51
  - | at=-15.05,0,-9.66 pic=🌿 scale=0.84
  - | at=-28.06,0,-21.85 pic=🌳 scale=3.85
  - | at=38.04,0,-14.65 pic=🌳 scale=3.71
  - | at=-18.63,0,-8.22 pic=🌼 scale=0.81
  - | at=23.67,0,-63.16 pic=🌳 scale=3.1
  - | at=-17.76,0,-49.48 pic=🌳 scale=3.16
  - | at=-7.18,0,32.03 pic=🌴 scale=3.71
  - | at=33.07,0,-8.5 pic=🌺 scale=0.81
  - | at=-15.52,0,1.7 pic=🌺 scale=0.74
  - | at=37.78,0,-48.6 pic=🌴 scale=3.75
  - | at=9.24,0,-1.59 pic=🌷 scale=0.85
  - | at=28.52,0,-9.92 pic=🌼 scale=0.79
  - | at=-9.95,0,17.12 pic=🌳 scale=3.91
  - | at=-15.16,0,-1.16 pic=🌺 scale=0.87
  - | at=11.41,0,6.21 pic=🌴 scale=3.9
  - | at=25.54,0,-39.98 pic=🌿 scale=0.77
  - | at=-18.25,0,-4.34 pic=🌲 scale=3.24
  - | at=30.37,0,-60.13 pic=🌳 scale=3.37
  - | at=-5.53,0,-45.79 pic=🌿 scale=0.83
  - | at=-18.05,0,12.84 pic=🌲 scale=3.35
  - | at=-31.24,0,-57 pic=🌳 scale=3.9
  - | at=12.57,0,34.83 pic=🌳 scale=3.69
  - | at=28.41,0,12.73 pic=🌲 scale=3.5
  - | at=-31.8,0,-14.93 pic=🌲 scale=3.09
  - | at=-18.75,0,-61.22 pic=🌴 scale=3.88
  - | at=15.18,0,6.7 pic=🌲 scale=3.54
  - | at=-10.74,0,9.13 pic=🌷 scale=0.84
  - | at=3.7,0,-44.15 pic=🌿 scale=0.78
  - | at=24.51,0,3.39 pic=🌴 scale=3.74
  - | at=32.35,0,11.06 pic=🌳 scale=3.44
  - | at=24.7,0,-10.39 pic=🌿 scale=0.76
  - | at=19.13,0,1.33 pic=🌲 scale=3.59
  - | at=33.31,0,-0.41 pic=🌴 scale=3.92
  - | at=20.93,0,11.08 pic=🌳 scale=3.86
  - | at=0.1,0,-62.82 pic=🌲 scale=3.36
  - | at=30.57,0,-7.35 pic=🌿 scale=0.77
  - | at=16.07,0,-64.69 pic=🌳 scale=3.5
  - | at=-31.15,0,-51.89 pic=🌴 scale=3.82
  - | at=-18.24,0,-11.43 pic=🌼 scale=0.88
  - | at=16.42,0,-1.97 pic=🌷 scale=0.73
  - | at=13.73,0,-1.22 pic=🌷 scale=0.85
  - | at=38.61,0,-57.92 pic=🌲 scale=3.36
  - | at=1.49,0,-47.24 pic=🌺 scale=0.83
  - | at=-29.29,0,-4.12 pic=🌲 scale=3.12
  - | at=3.48,0,-40.17 pic=🌷 scale=0.72
  - | at=-10.25,0,-39.86 pic=🌲 scale=3.16
  - | at=-17.49,0,-26.37 pic=🌷 scale=0.82
  - | at=-14.8,0,-7.4 pic=🌿 scale=0.81
  - | at=-15.04,0,7.5 pic=🌿 scale=0.74
  - | at=-17.83,0,-23.42 pic=🌿 scale=0.79
  - | at=24.6,0,-48 pic=🌼 scale=0.74
  - | at=-9.15,0,-50.1 pic=🌺 scale=0.77
  - | at=-0.4,0,12.4 pic=⛲ scale=4
  - | at=-12.4,0,12.4 pic=⛲ scale=4
plots
  - | at=9.2,-0.01,-15.6 floor=3.6,23.6,#e9edd2,#e2e8c9
  - | at=8.3,-0.01,-33.2 floor=5.4,11.6,#e9edd2,#e2e8c9
  - | at=8.3,-0.01,-44.25 floor=5.4,10.5,#e9edd2,#e2e8c9
  - | at=17.8,-0.01,-25.4 floor=13.6,4,#e9edd2,#e2e8c9
  - | at=8.3,-0.01,-54.95 floor=5.4,10.9,#e9edd2,#e2e8c9
  - | at=29.5,-0.01,-25.4 floor=9.8,4,#e9edd2,#e2e8c9
  plot_1003
    - | at=-8.6,-0.01,-25 floor=14.4,4.8,#d9f0fc,#cae8fa
    - | at=-8.6,-0.01,-27.29 floor=14.4,0.22,#ffffff
    - | at=-8.6,-0.01,-22.71 floor=14.4,0.22,#ffffff
    - | at=-15.69,-0.01,-25 floor=0.22,4.36,#ffffff
    - | at=-1.51,-0.01,-25 floor=0.22,4.36,#ffffff
    - | at=-5.47,0,-25.57
      - | at=0,0,-1.08 wall=1.2,1.7,#ffffff,0.1 box=1.3,1.7,0.1 boxat=0,0.85,0 click=1003
      - | at=0,1.05,-0.95 pic=🚿 scale=1.35 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1003
    - | at=-7.68,0,-25.57
      - | at=0,0,-1.08 wall=1.2,1.7,#ffffff,0.1 box=1.3,1.7,0.1 boxat=0,0.85,0 click=1003
      - | at=0,1.05,-0.95 pic=🚿 scale=1.35 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1003
    - | at=-9.89,0,-25.58
      - | at=0,0,-1.08 wall=1.2,1.7,#ffffff,0.1 box=1.3,1.7,0.1 boxat=0,0.85,0 click=1003
      - | at=0,1.05,-0.95 pic=🚿 scale=1.35 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1003
    - | at=-12.1,0,-25.58
      - | at=0,0,-1.08 wall=1.2,1.7,#ffffff,0.1 box=1.3,1.7,0.1 boxat=0,0.85,0 click=1003
      - | at=0,1.05,-0.95 pic=🚿 scale=1.35 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1003
    - | at=-14.31,0,-25.58
      - | at=0,0,-1.08 wall=1.2,1.7,#ffffff,0.1 box=1.3,1.7,0.1 boxat=0,0.85,0 click=1003
      - | at=0,1.05,-0.95 pic=🚿 scale=1.35 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1003
    - | at=-8.6,0,-25 pic=🚿 scale=3.2 paint=#ffffff50
    - | at=-8.6,0,-25 locked price=1003 click=1003
      - | img 20x20 = 🔒
      price | text
    - | at=-8.6,0,-25 box=14.4,0.4,4.8 boxat=0,0,0 click=1003
  plot_1004
    - | at=17,-0.01,-8 floor=12,8.4,#e8e0f9,#ded3f5
    - | at=17,-0.01,-12.09 floor=12,0.22,#ffffff
    - | at=17,-0.01,-3.91 floor=12,0.22,#ffffff
    - | at=11.11,-0.01,-8 floor=0.22,7.96,#ffffff
    - | at=22.89,-0.01,-8 floor=0.22,7.96,#ffffff
    - | at=17.35,0,-9.47
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
    - | at=20.74,0,-9.53
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
    - | at=13.98,0,-5.84
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
    - | at=17.36,0,-5.91
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
    - | at=20.71,0,-5.88
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
    - | at=17,0,-8 pic=🧽 scale=3.2 paint=#ffffff50
    - | at=17,0,-8 locked price=1004 click=1004
      - | img 20x20 = 🔒
      price | text
    - | at=17,0,-8 box=12,0.4,8.4 boxat=0,0,0 click=1004
  plot_1006
    - | at=16.8,-0.01,-17.8 floor=11.6,11.2,#f7d9b8,#f3cea9
    - | at=16.8,-0.01,-23.29 floor=11.6,0.22,#ffffff
    - | at=16.8,-0.01,-12.31 floor=11.6,0.22,#ffffff
    - | at=11.11,-0.01,-17.8 floor=0.22,10.76,#ffffff
    - | at=22.49,-0.01,-17.8 floor=0.22,10.76,#ffffff
    - | at=14,0,-21
      - | at=0.15,0,-0.15 pic=🪵 scale=1.25 paint=#ffffffb4
      - | at=0.65,0,-0.5 pic=🪣 scale=0.6 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1006
    - | at=17,0,-21
      - | at=0.15,0,-0.15 pic=🪵 scale=1.25 paint=#ffffffb4
      - | at=0.65,0,-0.5 pic=🪣 scale=0.6 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1006
    - | at=20,0,-21
      - | at=0.15,0,-0.15 pic=🪵 scale=1.25 paint=#ffffffb4
      - | at=0.65,0,-0.5 pic=🪣 scale=0.6 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1006
    - | at=15.5,0,-14.4
      - | at=0.15,0,-0.15 pic=🪵 scale=1.25 paint=#ffffffb4
      - | at=-0.65,0,0.5 pic=🪣 scale=0.6 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1006
    - | at=18.5,0,-14.4
      - | at=0.15,0,-0.15 pic=🪵 scale=1.25 paint=#ffffffb4
      - | at=-0.65,0,0.5 pic=🪣 scale=0.6 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1006
    - | at=16.8,0,-17.8 pic=🔥 scale=3.2 paint=#ffffff50
    - | at=16.8,0,-17.8 locked price=1006 click=1006
      - | img 20x20 = 🔒
      price | text
    - | at=16.8,0,-17.8 box=11.6,0.4,11.2 boxat=0,0,0 click=1006
  plot_1007
    - | at=-0.7,-0.01,-33.2 floor=12.6,11.6,#eaf5d7,#deefc5
    - | at=-0.7,-0.01,-38.89 floor=12.6,0.22,#ffffff
    - | at=-0.7,-0.01,-27.51 floor=12.6,0.22,#ffffff
    - | at=-6.89,-0.01,-33.2 floor=0.22,11.16,#ffffff
    - | at=5.49,-0.01,-33.2 floor=0.22,11.16,#ffffff
    - | at=2.6,0,-36.4
      - | at=0.15,0,-0.15 pic=🪑 scale=1.3 paint=#ffffffb4
      - | at=0,0,-0.62 wall=1.03,0.7,#f1dbc6,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
      - | at=0,0.7,-0.62 pic=🍜 scale=0.85 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1007
    - | at=-0.8,0,-36.4
      - | at=0.15,0,-0.15 pic=🪑 scale=1.3 paint=#ffffffb4
      - | at=0,0,-0.62 wall=1.03,0.7,#f1dbc6,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
      - | at=0,0.7,-0.62 pic=🍣 scale=0.85 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1007
    - | at=-4.2,0,-36.4
      - | at=0.15,0,-0.15 pic=🪑 scale=1.3 paint=#ffffffb4
      - | at=0,0,-0.62 wall=1.03,0.7,#f1dbc6,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
      - | at=0,0.7,-0.62 pic=🍱 scale=0.85 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1007
    - | at=0.9,0,-30
      - | at=0.15,0,-0.15 pic=🪑 scale=1.3 paint=#ffffffb4
      - | at=0,0,0.62 wall=1.03,0.7,#f1dbc6,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
      - | at=0,0.7,0.62 pic=🥟 scale=0.85 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1007
    - | at=-2.5,0,-30
      - | at=0.15,0,-0.15 pic=🪑 scale=1.3 paint=#ffffffb4
      - | at=0,0,0.62 wall=1.03,0.7,#f1dbc6,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
      - | at=0,0.7,0.62 pic=🍛 scale=0.85 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1007
    - | at=-0.7,0,-33.2 pic=🍜 scale=3.2 paint=#ffffff50
    - | at=-4.48,0,-30.88 locked price=1007 click=1007
      - | img 20x20 = 🔒
      price | text
    - | at=-0.7,0,-33.2 box=12.6,0.4,11.6 boxat=0,0,0 click=1007
  plot_1008
    - | at=17.25,-0.01,-44.25 floor=12.5,10.5,#fce0eb,#f9d2e1
    - | at=17.25,-0.01,-49.39 floor=12.5,0.22,#ffffff
    - | at=17.25,-0.01,-39.11 floor=12.5,0.22,#ffffff
    - | at=11.11,-0.01,-44.25 floor=0.22,10.06,#ffffff
    - | at=23.39,-0.01,-44.25 floor=0.22,10.06,#ffffff
    - | at=14,0,-47
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
      - | at=0,0,-0.95 pic=💐 scale=1 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1008
    - | at=17.5,0,-47
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
      - | at=0,0,-0.95 pic=💐 scale=1 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1008
    - | at=21,0,-47
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
      - | at=0,0,-0.95 pic=💐 scale=1 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1008
    - | at=15.8,0,-41.2
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
      - | at=0,0,0.95 pic=💐 scale=1 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1008
    - | at=19.3,0,-41.2
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
      - | at=0,0,0.95 pic=💐 scale=1 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1008
    - | at=17.25,0,-44.25 pic=💆 scale=3.2 paint=#ffffff50
    - | at=17.25,0,-44.25 locked price=1008 click=1008
      - | img 20x20 = 🔒
      price | text
    - | at=17.25,0,-44.25 box=12.5,0.4,10.5 boxat=0,0,0 click=1008
  plot_1009
    - | at=28.5,-0.01,-17.8 floor=11.8,11.2,#d3ddfa,#c5d1f7
    - | at=28.5,-0.01,-23.29 floor=11.8,0.22,#ffffff
    - | at=28.5,-0.01,-12.31 floor=11.8,0.22,#ffffff
    - | at=22.71,-0.01,-17.8 floor=0.22,10.76,#ffffff
    - | at=34.29,-0.01,-17.8 floor=0.22,10.76,#ffffff
    - | at=24.4,0,-14.8
      - | at=0,0,0.75 pic=🕹️ scale=1.7 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1009
    - | at=27.4,0,-14.8
      - | at=0,0,0.75 pic=🎰 scale=1.7 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1009
    - | at=30.4,0,-14.8
      - | at=0,0,0.75 pic=🕹️ scale=1.7 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1009
    - | at=28.2,0,-21.2
      - | at=0,0,-0.75 pic=🎰 scale=1.7 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1009
    - | at=31.2,0,-21.2
      - | at=0,0,-0.75 pic=🕹️ scale=1.7 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1009
    - | at=28.5,0,-17.8 pic=🕹️ scale=3.2 paint=#ffffff50
    - | at=24.96,0,-20.04 locked price=1009 click=1009
      - | img 20x20 = 🔒
      price | text
    - | at=28.5,0,-17.8 box=11.8,0.4,11.2 boxat=0,0,0 click=1009
  plot_1010
    - | at=17.25,-0.01,-54.95 floor=12.5,10.9,#fce8ce,#f8ddbc
    - | at=17.25,-0.01,-60.29 floor=12.5,0.22,#ffffff
    - | at=17.25,-0.01,-49.61 floor=12.5,0.22,#ffffff
    - | at=11.11,-0.01,-54.95 floor=0.22,10.46,#ffffff
    - | at=23.39,-0.01,-54.95 floor=0.22,10.46,#ffffff
    - | at=14,0,-58.59
      - | at=0,0,0.62 wall=0.4,0.6,#fffbf6,0.6 box=1,0.6,0.6 boxat=0,0.3,0 click=1010
      - | at=0,0.6,0.62 pic=🍰 scale=0.7 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1010
    - | at=17.5,0,-58.59
      - | at=0,0,0.62 wall=0.4,0.6,#fffbf6,0.6 box=1,0.6,0.6 boxat=0,0.3,0 click=1010
      - | at=0,0.6,0.62 pic=🍾 scale=0.7 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1010
    - | at=21,0,-58.59
      - | at=0,0,0.62 wall=0.4,0.6,#fffbf6,0.6 box=1,0.6,0.6 boxat=0,0.3,0 click=1010
      - | at=0,0.6,0.62 pic=🍰 scale=0.7 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1010
    - | at=15.8,0,-51.2
      - | at=0,0,-0.62 wall=0.4,0.6,#fffbf6,0.6 box=1,0.6,0.6 boxat=0,0.3,0 click=1010
      - | at=0,0.6,-0.62 pic=🍾 scale=0.7 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1010
    - | at=19.3,0,-51.2
      - | at=0,0,-0.62 wall=0.4,0.6,#fffbf6,0.6 box=1,0.6,0.6 boxat=0,0.3,0 click=1010
      - | at=0,0.6,-0.62 pic=🍰 scale=0.7 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1010
    - | at=17.25,0,-54.95 pic=🎭 scale=3.2 paint=#ffffff50
    - | at=21,0,-51.68 locked price=1010 click=1010
      - | img 20x20 = 🔒
      price | text
    - | at=17.25,0,-54.95 box=12.5,0.4,10.9 boxat=0,0,0 click=1010
  plot_1011
    - | at=19,-0.01,-33.2 floor=16,11.6,#efdbc5,#e7d0b6
    - | at=19,-0.01,-38.89 floor=16,0.22,#ffffff
    - | at=19,-0.01,-27.51 floor=16,0.22,#ffffff
    - | at=11.11,-0.01,-33.2 floor=0.22,11.16,#ffffff
    - | at=26.89,-0.01,-33.2 floor=0.22,11.16,#ffffff
    - | at=13.2,0,-35.6
      - | at=0,0,-0.62 wall=1.28,0.85,#dac8bb,0.42 box=1.7,0.85,0.42 boxat=0,0.42,0 click=1011
      - | at=0,0.85,-0.62 pic=🍸 scale=0.75 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1011
    - | at=16.1,0,-35.6
      - | at=0,0,-0.62 wall=1.28,0.85,#dac8bb,0.42 box=1.7,0.85,0.42 boxat=0,0.42,0 click=1011
      - | at=0,0.85,-0.62 pic=🍹 scale=0.75 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1011
    - | at=19,0,-35.6
      - | at=0,0,-0.62 wall=1.28,0.85,#dac8bb,0.42 box=1.7,0.85,0.42 boxat=0,0.42,0 click=1011
      - | at=0,0.85,-0.62 pic=🍷 scale=0.75 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1011
    - | at=21.9,0,-35.6
      - | at=0,0,-0.62 wall=1.28,0.85,#dac8bb,0.42 box=1.7,0.85,0.42 boxat=0,0.42,0 click=1011
      - | at=0,0.85,-0.62 pic=🍺 scale=0.75 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1011
    - | at=24.8,0,-35.6
      - | at=0,0,-0.62 wall=1.28,0.85,#dac8bb,0.42 box=1.7,0.85,0.42 boxat=0,0.42,0 click=1011
      - | at=0,0.85,-0.62 pic=🥂 scale=0.75 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1011
    - | at=19,0,-33.2 pic=🍸 scale=3.2 paint=#ffffff50
    - | at=19,0,-33.2 locked price=1011 click=1011
      - | img 20x20 = 🔒
      price | text
    - | at=19,0,-33.2 box=16,0.4,11.6 boxat=0,0,0 click=1011
  plot_1012
    - | at=30.7,-0.01,-33.2 floor=7.4,11.6,#d3d7eb,#c8cce4
    - | at=30.7,-0.01,-38.89 floor=7.4,0.22,#ffffff
    - | at=30.7,-0.01,-27.51 floor=7.4,0.22,#ffffff
    - | at=27.11,-0.01,-33.2 floor=0.22,11.16,#ffffff
    - | at=34.29,-0.01,-33.2 floor=0.22,11.16,#ffffff
    - | at=31.82,0,-29.2
      - | at=0.15,0,-0.15 pic=🛋️ scale=1.8 paint=#ffffffb4
      - | at=-0.95,0.1,0 pic=📺 scale=1.5 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1012
    - | at=31.82,0,-31.35
      - | at=0.15,0,-0.15 pic=🛋️ scale=1.8 paint=#ffffffb4
      - | at=-0.95,0.1,0 pic=📺 scale=1.5 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1012
    - | at=31.82,0,-33.5
      - | at=0.15,0,-0.15 pic=🛋️ scale=1.8 paint=#ffffffb4
      - | at=-0.95,0.1,0 pic=📺 scale=1.5 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1012
    - | at=31.82,0,-35.65
      - | at=0.15,0,-0.15 pic=🛋️ scale=1.8 paint=#ffffffb4
      - | at=-0.95,0.1,0 pic=📺 scale=1.5 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1012
    - | at=31.82,0,-37.8
      - | at=0.15,0,-0.15 pic=🛋️ scale=1.8 paint=#ffffffb4
      - | at=-0.95,0.1,0 pic=📺 scale=1.5 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1012
    - | at=30.7,0,-33.2 pic=🎬 scale=3.2 paint=#ffffff50
    - | at=30.7,0,-33.2 locked price=1012 click=1012
      - | img 20x20 = 🔒
      price | text
    - | at=30.7,0,-33.2 box=7.4,0.4,11.6 boxat=0,0,0 click=1012
  plot_1013
    - | at=-1.2,-0.01,-55.45 floor=13.6,9.9,#ddd0fa,#d2c2f6
    - | at=-1.2,-0.01,-60.29 floor=13.6,0.22,#ffffff
    - | at=-1.2,-0.01,-50.61 floor=13.6,0.22,#ffffff
    - | at=-7.89,-0.01,-55.45 floor=0.22,9.46,#ffffff
    - | at=5.49,-0.01,-55.45 floor=0.22,9.46,#ffffff
    - | at=1.85,0,-54.09
      - | at=0,0,-0.8 pic=🔊 scale=1.1 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1013
    - | at=-1.3,0,-54.4
      - | at=0,0,-0.8 pic=🔊 scale=1.1 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1013
    - | at=-4.6,0,-55.9
      - | at=0,0,-0.8 pic=🔊 scale=1.1 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1013
    - | at=0.3,0,-51.9
      - | at=0,0,-0.8 pic=🔊 scale=1.1 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1013
    - | at=-3,0,-51.9
      - | at=0,0,-0.8 pic=🔊 scale=1.1 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1013
    - | at=-1.2,0,-55.45 pic=🪩 scale=3.2 paint=#ffffff50
    - | at=-1.2,0,-55.45 locked price=1013 click=1013
      - | img 20x20 = 🔒
      price | text
    - | at=-1.2,0,-55.45 box=13.6,0.4,9.9 boxat=0,0,0 click=1013
centre
  - | at=-3.6,0,0.4 floor=18.8,12,#fbe6bd,#f6dba8
  - | at=-7.8,0,-9 floor=10.4,6.8,#fbd3de,#f7c2d1
  - | at=1.6,0,-9 floor=8.4,6.8,#fbd3de,#f7c2d1
  - | at=-4.2,0,-19.9 floor=23.2,15,#f6fafe,#e4eef8
  - | at=-10.55,0,6.4 wall=4.9,0.35,#f6e6cc,0.24
  - | at=-3.65,0,6.4 wall=2.1,0.35,#f6e6cc,0.24
  - | at=-2,0,6.4 wall=1.2,0.35,#f6e6cc,0.24
  - | at=2.2,0,6.4 wall=7.2,0.35,#f6e6cc,0.24
  - | at=-10.5,0,-5.6 wall=5,0.7,#e9b877,0.24
  - | at=-7.75,0,-5.6 wall=0.5,0.7,#e9b877,0.24
  - | at=-4.15,0,-5.6 wall=3.1,0.7,#e9b877,0.24
  - | at=-2,0,-5.6 wall=1.2,0.7,#e9b877,0.24
  - | at=-1,0,-5.6 wall=0.8,0.7,#e9b877,0.24
  - | at=3.5,0,-5.6 wall=4.6,0.7,#e9b877,0.24
  - | at=5.8,0,-4.7 turn=90 wall=1.8,2.1,#e9b877,0.24
  - | at=5.8,0,1.3 turn=90 wall=10.2,2.1,#e9b877,0.24
  - | at=-13,0,-4.7 turn=90 wall=1.8,0.35,#f6e6cc,0.24
  - | at=-13,0,1.3 turn=90 wall=10.2,0.35,#f6e6cc,0.24
  - | at=-10.5,0,-12.4 wall=5,0.7,#f29db8,0.24 box=5.24,0.7,0.24 boxat=0,0.35,0 click=1001
  - | at=-7.4,0,-12.4 wall=1.2,0.7,#f29db8,0.24 box=1.44,0.7,0.24 boxat=0,0.35,0 click=1001
  - | at=-3.8,0,-12.4 wall=2.4,0.7,#f29db8,0.24 box=2.64,0.7,0.24 boxat=0,0.35,0 click=1001
  - | at=-2.6,0,-9 turn=90 wall=6.8,0.7,#f29db8,0.24 box=7.04,0.7,0.24 boxat=0,0.35,0 click=1001
  - | at=-13,0,-9 turn=90 wall=6.8,0.35,#f6e6cc,0.24
  - | at=-2,0,-12.4 wall=1.2,0.7,#f29db8,0.24 box=1.44,0.7,0.24 boxat=0,0.35,0 click=1001
  - | at=-0.35,0,-12.4 wall=2.1,0.7,#f29db8,0.24 box=2.34,0.7,0.24 boxat=0,0.35,0 click=1001
  - | at=4.15,0,-12.4 wall=3.3,0.7,#f29db8,0.24 box=3.54,0.7,0.24 boxat=0,0.35,0 click=1001
  - | at=5.8,0,-9 turn=90 wall=6.8,2.1,#f29db8,0.24 box=7.04,2.1,0.24 boxat=0,1.05,0 click=1001
  - | at=-14.4,0,-12.4 wall=2.8,0.35,#f6e6cc,0.24
  - | at=6.6,0,-12.4 wall=1.6,0.35,#f6e6cc,0.24
  - | at=-14.4,0,-27.4 wall=2.8,2.1,#a9d3f2,0.24 box=3.04,2.1,0.24 boxat=0,1.05,0 click=1003
  - | at=-10.5,0,-27.4 wall=5,2.1,#a9d3f2,0.24 box=5.24,2.1,0.24 boxat=0,1.05,0 click=1003
  - | at=-7.5,0,-27.4 wall=1,2.1,#a9d3f2,0.24 box=1.24,2.1,0.24 boxat=0,1.05,0 click=1003
  - | at=-4.8,0,-27.4 wall=4.4,0.7,#a9d3f2,0.24 box=4.64,0.7,0.24 boxat=0,0.35,0 click=1003
  - | at=-2,0,-27.4 wall=1.2,0.7,#a9d3f2,0.24 box=1.44,0.7,0.24 boxat=0,0.35,0 click=1003
  - | at=2.1,0,-27.4 wall=7,0.7,#a9d3f2,0.24
  - | at=5.7,0,-27.4 wall=0.2,0.7,#a9d3f2,0.24
  - | at=6.6,0,-27.4 wall=1.6,0.7,#a9d3f2,0.24
  - | at=7.4,0,-25.4 turn=90 wall=4,0.7,#a9d3f2,0.24
  - | at=7.4,0,-23 turn=90 wall=0.8,0.7,#a9d3f2,0.24
  - | at=7.4,0,-22.25 turn=90 wall=0.7,0.7,#a9d3f2,0.24
  - | at=7.4,0,-16.25 turn=90 wall=7.7,0.7,#a9d3f2,0.24
  - | at=-15.8,0,-25.4 turn=90 wall=4,0.35,#f6e6cc,0.24
  - | at=-15.8,0,-23 turn=90 wall=0.8,0.35,#f6e6cc,0.24
  - | at=-15.8,0,-17.5 turn=90 wall=10.2,0.35,#f6e6cc,0.24
  - | at=-6.4,0,-17.35 floor=13.9,7.8,#9fd6f5
  - | at=-6.4,0.01,-17.35 floor=13.6,7.5,#d6f0fd,#bfe5fa
  - | at=-6.4,0.01,-17.35 water=12,5.9
  click_1002 | at=-6.4,0,-17.35 box=12,0.4,5.9 boxat=0,0,0 click=1002
    centerPoint | at=0,0.5,0
  - | at=3.5,0,-17.35 floor=3.8,3.8,#8fcdf1
  - | at=3.5,0.01,-17.35 floor=3,3,#ffffff
  - | at=3.5,0.01,-17.35 floor=2.2,2.2,#f6c667
  - | at=3.5,0.01,-17.35 floor=1.4,1.4,#8fcdf1
  - | at=3.5,0.01,-17.35 floor=0.6,0.6,#ffffff
  - | at=-15,0,-13.2 pic=🪴 scale=1.7
  - | at=6.6,0,-26.6 pic=🪴 scale=1.7
  - | at=6.6,0,-13.2 pic=🪴 scale=1.7
  - | at=-13.9,0,-19.3 pic=🧺 scale=0.9
  - | at=-13.9,0,-18 pic=🧺 scale=0.9
  - | at=-13.9,0,-16.7 pic=🧺 scale=0.9
  - | at=-13.9,0,-15.4 pic=🧺 scale=0.9
  - | at=-12.26,0,-12.01 wall=0.42,1.35,#3fbdb6,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-12.05,0.6,-11.74 pic=🟡 scale=0.16
  - | at=-11.31,0,-12.01 wall=0.42,1.35,#35aca8,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-11.1,0.6,-11.74 pic=🟡 scale=0.16
  - | at=-10.36,0,-12.01 wall=0.42,1.35,#3fbdb6,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-10.15,0.6,-11.74 pic=🟡 scale=0.16
  - | at=-9.41,0,-12.01 wall=0.42,1.35,#35aca8,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-9.2,0.6,-11.74 pic=🟡 scale=0.16
  - | at=-8.46,0,-12.01 wall=0.42,1.35,#3fbdb6,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-8.25,0.6,-11.74 pic=🟡 scale=0.16
  - | at=-7.51,0,-12.01 wall=0.42,1.35,#35aca8,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-7.3,0.6,-11.74 pic=🟡 scale=0.16
  - | at=-6.56,0,-12.01 wall=0.42,1.35,#3fbdb6,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-6.35,0.6,-11.74 pic=🟡 scale=0.16
  - | at=-4.66,0,-12.01 wall=0.42,1.35,#3fbdb6,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-4.45,0.6,-11.74 pic=🟡 scale=0.16
  - | at=-3.71,0,-12.01 wall=0.42,1.35,#35aca8,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-3.5,0.6,-11.74 pic=🟡 scale=0.16
  - | at=-2.99,0,-11.21 turn=90 wall=0.42,1.35,#35aca8,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-3.26,0.6,-11.4 pic=🟡 scale=0.16
  - | at=-2.99,0,-10.26 turn=90 wall=0.42,1.35,#3fbdb6,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-3.26,0.6,-10.45 pic=🟡 scale=0.16
  - | at=-2.99,0,-9.31 turn=90 wall=0.42,1.35,#35aca8,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-3.26,0.6,-9.5 pic=🟡 scale=0.16
  - | at=-2.99,0,-8.36 turn=90 wall=0.42,1.35,#3fbdb6,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-3.26,0.6,-8.55 pic=🟡 scale=0.16
  - | at=-2.99,0,-7.41 turn=90 wall=0.42,1.35,#35aca8,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-3.26,0.6,-7.6 pic=🟡 scale=0.16
  - | at=-2.99,0,-6.46 turn=90 wall=0.42,1.35,#3fbdb6,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-3.26,0.6,-6.65 pic=🟡 scale=0.16
  - | at=-7.8,0,-9 wall=1,0.4,#d8995c,0.4 box=1.4,0.4,0.4 boxat=0,0.2,0 click=1001
  - | at=-8.1,0.4,-9 pic=🧺 scale=0.6
  - | at=-7.45,0.4,-9 pic=👕 scale=0.5
  - | at=-1.86,0,-12.01 wall=0.42,1.35,#3fbdb6,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-1.65,0.6,-11.74 pic=🟡 scale=0.16
  - | at=-0.91,0,-12.01 wall=0.42,1.35,#35aca8,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-0.7,0.6,-11.74 pic=🟡 scale=0.16
  - | at=0.04,0,-12.01 wall=0.42,1.35,#3fbdb6,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=0.25,0.6,-11.74 pic=🟡 scale=0.16
  - | at=2.89,0,-12.01 wall=0.42,1.35,#35aca8,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=3.1,0.6,-11.74 pic=🟡 scale=0.16
  - | at=3.84,0,-12.01 wall=0.42,1.35,#3fbdb6,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=4.05,0.6,-11.74 pic=🟡 scale=0.16
  - | at=4.79,0,-12.01 wall=0.42,1.35,#35aca8,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=5,0.6,-11.74 pic=🟡 scale=0.16
  - | at=5.41,0,-11.21 turn=90 wall=0.42,1.35,#35aca8,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=5.14,0.6,-11.4 pic=🟡 scale=0.16
  - | at=5.41,0,-10.26 turn=90 wall=0.42,1.35,#3fbdb6,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=5.14,0.6,-10.45 pic=🟡 scale=0.16
  - | at=5.41,0,-9.31 turn=90 wall=0.42,1.35,#35aca8,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=5.14,0.6,-9.5 pic=🟡 scale=0.16
  - | at=5.41,0,-8.36 turn=90 wall=0.42,1.35,#3fbdb6,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=5.14,0.6,-8.55 pic=🟡 scale=0.16
  - | at=5.41,0,-7.41 turn=90 wall=0.42,1.35,#35aca8,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=5.14,0.6,-7.6 pic=🟡 scale=0.16
  - | at=5.41,0,-6.46 turn=90 wall=0.42,1.35,#3fbdb6,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=5.14,0.6,-6.65 pic=🟡 scale=0.16
  - | at=1.6,0,-9 wall=1,0.4,#d8995c,0.4 box=1.4,0.4,0.4 boxat=0,0.2,0 click=1001
  - | at=1.3,0.4,-9 pic=🧺 scale=0.6
  - | at=1.95,0.4,-9 pic=👕 scale=0.5
  click_1001 | at=-7.8,0,-9 box=10.4,0.4,6.8 boxat=0,0,0 click=1001
    centerPoint | at=0,0.5,0
  - | at=1.6,0,-9 box=8.4,0.4,6.8 boxat=0,0,0 click=1001
  - | at=-13.4,0,-9 plate by=20,-46 click=1001
    - | img 20x20 = 🔑
    - | text says=locker_title
  - | at=4.19,0,0.94 turn=90 wall=0.32,0.75,#c88a50,0.4
  - | at=4.19,0.75,0.94 pic=🛎 scale=0.45
  casher_0 | at=4.9,0,0.91 pic=scene/cashier scale=1 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1080
  - | at=4.19,0,0.21 turn=90 wall=0.32,0.75,#c88a50,0.4
  - | at=4.19,0.75,0.21 pic=🛎 scale=0.45
  casher_1 | at=4.86,0,0.2 pic=scene/cashier scale=1 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1080
  - | at=4.18,0,-0.54 turn=90 wall=0.32,0.75,#c88a50,0.4
  - | at=4.18,0.75,-0.54 pic=🛎 scale=0.45
  casher_2 | at=4.88,0,-0.53 pic=scene/cashier scale=1 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1080
  - | at=4.18,0,-1.29 turn=90 wall=0.32,0.75,#c88a50,0.4
  - | at=4.18,0.75,-1.29 pic=🛎 scale=0.45
  casher_3 | at=4.87,0,-1.26 pic=scene/cashier scale=1 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1080
  - | at=4.15,0,-1.98 turn=90 wall=0.32,0.75,#c88a50,0.4
  - | at=4.15,0.75,-1.98 pic=🛎 scale=0.45
  casher_4 | at=4.84,0,-2.01 pic=scene/cashier scale=1 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1080
  - | at=4.13,0,-2.68 turn=90 wall=0.32,0.75,#c88a50,0.4
  - | at=4.13,0.75,-2.68 pic=🛎 scale=0.45
  casher_5 | at=4.85,0,-2.73 pic=scene/cashier scale=1 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1080
  - | at=4.13,0,-3.44 turn=90 wall=0.32,0.75,#c88a50,0.4
  - | at=4.13,0.75,-3.44 pic=🛎 scale=0.45
  casher_6 | at=4.88,0,-3.43 pic=scene/cashier scale=1 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1080
  - | at=4.13,0,-4.2 turn=90 wall=0.32,0.75,#c88a50,0.4
  - | at=4.13,0.75,-4.2 pic=🛎 scale=0.45
  casher_7 | at=4.88,0,-4.18 pic=scene/cashier scale=1 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1080
  click_1080 | at=3.34,0,-1.63 box=4.2,0.4,5.94 boxat=0,0,0 click=1080
    centerPoint | at=0,0.5,0
  - | at=5.8,2.1,5.8 plate by=0,12 click=1080
    - | img 20x20 = 🪙
    - | text says=casher_title
  - | at=-12.2,0,-4.8 pic=🪴 scale=1.7
  - | at=-12.2,0,5.6 pic=🪴 scale=1.7
  - | at=5,0,-4.8 pic=🪴 scale=1.7
  - | at=5,0,5.6 pic=🪴 scale=1.7
  - | at=2.95,0,-23.47 wall=0.5,1.7,#e0564d,0.4
  - | at=2.95,0.75,-23.22 pic=🥤 scale=0.75
  s01_qian | at=2.95,2.5,-23.47
    - | bubble click=1079
      - | img 44x44 = 🪙
  click_1079 | at=2.95,0,-23.47 box=1.2,1.9,1.2 boxat=0,0.75,0 click=1079
    centerPoint | at=0,0.5,0
  - | at=-9.89,0,-26.63 box=11.05,2.5,0.3 boxat=0,1.05,0 click=1003
  - | at=-15.42,0,-25.98 turn=90 wall=1.5,1.1,#e9f7ffc0,0.1 box=1.6,1.1,0.1 boxat=0,0.55,0 click=1003
  - | at=-13.21,0,-25.98 turn=90 wall=1.5,1.1,#e9f7ffc0,0.1 box=1.6,1.1,0.1 boxat=0,0.55,0 click=1003
  - | at=-10.99,0,-25.98 turn=90 wall=1.5,1.1,#e9f7ffc0,0.1 box=1.6,1.1,0.1 boxat=0,0.55,0 click=1003
  - | at=-8.78,0,-25.98 turn=90 wall=1.5,1.1,#e9f7ffc0,0.1 box=1.6,1.1,0.1 boxat=0,0.55,0 click=1003
  - | at=-6.57,0,-25.98 turn=90 wall=1.5,1.1,#e9f7ffc0,0.1 box=1.6,1.1,0.1 boxat=0,0.55,0 click=1003
  - | at=-4.36,0,-25.98 turn=90 wall=1.5,1.1,#e9f7ffc0,0.1 box=1.6,1.1,0.1 boxat=0,0.55,0 click=1003
s06_dt01
  - | at=9.2,0,-15.6 floor=3.6,23.6,#f7efdd,#efe3cb
  - | at=9.2,0,-3.8 wall=3.6,0.35,#f6e6cc,0.24
  - | at=11,0,-26.77 turn=90 wall=1.25,0.7,#e6d3b0,0.24
  - | at=11,0,-23.88 turn=90 wall=0.95,0.7,#e6d3b0,0.24
  - | at=11,0,-23 turn=90 wall=0.8,0.7,#e6d3b0,0.24
  - | at=11,0,-20.25 turn=90 wall=4.7,0.7,#e6d3b0,0.24
  - | at=11,0,-14.25 turn=90 wall=3.7,0.7,#e6d3b0,0.24
  - | at=11,0,-12.3 turn=90 wall=0.2,0.7,#e6d3b0,0.24
  - | at=11,0,-10.15 turn=90 wall=4.1,0.7,#e6d3b0,0.24
  - | at=11,0,-5.95 turn=90 wall=0.7,0.7,#e6d3b0,0.24
  - | at=11,0,-4.7 turn=90 wall=1.8,0.7,#e6d3b0,0.24
  - | at=7.4,0,-9 turn=90 wall=6.8,0.35,#f6e6cc,0.24
  - | at=7.4,0,-4.7 turn=90 wall=1.8,0.35,#f6e6cc,0.24
s06_dt02
  - | at=8.3,0,-33.2 floor=5.4,11.6,#f7efdd,#efe3cb
  - | at=11,0,-33.2 turn=90 wall=11.6,0.7,#e6d3b0,0.24
  - | at=5.6,0,-36.45 turn=90 wall=5.1,0.7,#a4cf77,0.24 box=5.34,0.7,0.24 boxat=0,0.35,0 click=1007
  - | at=5.6,0,-29.75 turn=90 wall=4.7,0.7,#a4cf77,0.24 box=4.94,0.7,0.24 boxat=0,0.35,0 click=1007
s06_dt03
  - | at=8.3,0,-44.25 floor=5.4,10.5,#f7efdd,#efe3cb
  - | at=17.8,0,-25.4 floor=13.6,4,#f7efdd,#efe3cb
  - | at=11,0,-47.2 turn=90 wall=4.6,0.7,#e6d3b0,0.24
  - | at=11,0,-41.05 turn=90 wall=4.1,0.7,#e6d3b0,0.24
  - | at=5.6,0,-44.25 turn=90 wall=10.5,0.35,#f6e6cc,0.24
  - | at=16.95,0,-23.4 wall=11.9,0.7,#c27c48,0.24 box=12.14,0.7,0.24 boxat=0,0.35,0 click=1006
  - | at=14.7,0,-27.4 wall=7.4,0.7,#e6d3b0,0.24
  - | at=21.4,0,-27.4 wall=2.4,0.7,#e6d3b0,0.24
  - | at=22.8,0,-27.4 wall=0.4,0.7,#e6d3b0,0.24
  - | at=23.25,0,-27.4 wall=0.5,0.7,#e6d3b0,0.24
  - | at=24.05,0,-27.4 wall=1.1,0.7,#e6d3b0,0.24
s06_dt04
  - | at=8.3,0,-54.95 floor=5.4,10.9,#f7efdd,#efe3cb
  - | at=6.5,0,-60.4 wall=1.8,2.1,#e6d3b0,0.24
  - | at=9.2,0,-60.4 wall=3.6,2.1,#e6d3b0,0.24
  - | at=11,0,-57.95 turn=90 wall=4.9,0.7,#e6d3b0,0.24
  - | at=11,0,-52.1 turn=90 wall=3.2,0.7,#e6d3b0,0.24
  - | at=11,0,-50 turn=90 wall=1,0.7,#e6d3b0,0.24
  - | at=5.6,0,-59.37 turn=90 wall=2.06,0.7,#8a6be0,0.24 box=2.3,0.7,0.24 boxat=0,0.35,0 click=1013
  - | at=5.6,0,-53.52 turn=90 wall=6.04,0.7,#8a6be0,0.24 box=6.28,0.7,0.24 boxat=0,0.35,0 click=1013
  - | at=5.6,0,-50 turn=90 wall=1,0.35,#f6e6cc,0.24
s06_dt05
  - | at=29.5,0,-25.4 floor=9.8,4,#f7efdd,#efe3cb
  - | at=25.85,0,-23.4 wall=2.3,0.7,#7f93e4,0.24 box=2.54,0.7,0.24 boxat=0,0.35,0 click=1009
  - | at=30.7,0,-23.4 wall=7.4,0.7,#7f93e4,0.24 box=7.64,0.7,0.24 boxat=0,0.35,0 click=1009
  - | at=25.8,0,-27.4 wall=2.4,0.7,#e6d3b0,0.24
  - | at=29.35,0,-27.4 wall=4.7,0.7,#e6d3b0,0.24
  - | at=33.95,0,-27.4 wall=0.9,0.7,#e6d3b0,0.24
  - | at=34.4,0,-25.4 turn=90 wall=4,2.1,#e6d3b0,0.24
s06_fj01 | replaces=plot_1003
  - | at=-8.6,0,-25 floor=14.4,4.8,#c4e8fb,#aedcf7
  click_1003 | at=-8.6,0,-25 box=14.4,0.4,4.8 boxat=0,0,0 click=1003
    centerPoint | at=0,0.5,0
  - | at=-1.4,1.1,-27.4 plate by=0,28 click=1003
    - | img 20x20 = 🚿
    - | text says=Build_1
  pale_linyu_0 | at=-5.47,0,-25.57
    - | at=0,0,-1.08 wall=1.2,1.7,#ffffff,0.1 box=1.3,1.7,0.1 boxat=0,0.85,0 click=1003
    - | at=0,1.05,-0.95 pic=🚿 scale=1.35 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1003
  linyu_0 | at=-5.47,0,-25.57 replaces=pale_linyu_0
    - | at=0,0,-1.08 wall=1.2,1.7,#ffffff,0.1 box=1.3,1.7,0.1 boxat=0,0.85,0 click=1003
    - | at=0,1.05,-0.95 pic=🚿 scale=1.35  box=0.6,1,0.6 boxat=0,0.5,0 click=1003
    - | at=0,1.5,0 scale=2.5 fx=🎉
  pale_linyu_1 | at=-7.68,0,-25.57
    - | at=0,0,-1.08 wall=1.2,1.7,#ffffff,0.1 box=1.3,1.7,0.1 boxat=0,0.85,0 click=1003
    - | at=0,1.05,-0.95 pic=🚿 scale=1.35 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1003
  linyu_1 | at=-7.68,0,-25.57 replaces=pale_linyu_1
    - | at=0,0,-1.08 wall=1.2,1.7,#ffffff,0.1 box=1.3,1.7,0.1 boxat=0,0.85,0 click=1003
    - | at=0,1.05,-0.95 pic=🚿 scale=1.35  box=0.6,1,0.6 boxat=0,0.5,0 click=1003
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_linyu_2 | at=-9.89,0,-25.58
    - | at=0,0,-1.08 wall=1.2,1.7,#ffffff,0.1 box=1.3,1.7,0.1 boxat=0,0.85,0 click=1003
    - | at=0,1.05,-0.95 pic=🚿 scale=1.35 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1003
  linyu_2 | at=-9.89,0,-25.58 replaces=pale_linyu_2
    - | at=0,0,-1.08 wall=1.2,1.7,#ffffff,0.1 box=1.3,1.7,0.1 boxat=0,0.85,0 click=1003
    - | at=0,1.05,-0.95 pic=🚿 scale=1.35  box=0.6,1,0.6 boxat=0,0.5,0 click=1003
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_linyu_3 | at=-12.1,0,-25.58
    - | at=0,0,-1.08 wall=1.2,1.7,#ffffff,0.1 box=1.3,1.7,0.1 boxat=0,0.85,0 click=1003
    - | at=0,1.05,-0.95 pic=🚿 scale=1.35 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1003
  linyu_3 | at=-12.1,0,-25.58 replaces=pale_linyu_3
    - | at=0,0,-1.08 wall=1.2,1.7,#ffffff,0.1 box=1.3,1.7,0.1 boxat=0,0.85,0 click=1003
    - | at=0,1.05,-0.95 pic=🚿 scale=1.35  box=0.6,1,0.6 boxat=0,0.5,0 click=1003
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_linyu_4 | at=-14.31,0,-25.58
    - | at=0,0,-1.08 wall=1.2,1.7,#ffffff,0.1 box=1.3,1.7,0.1 boxat=0,0.85,0 click=1003
    - | at=0,1.05,-0.95 pic=🚿 scale=1.35 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1003
  linyu_4 | at=-14.31,0,-25.58 replaces=pale_linyu_4
    - | at=0,0,-1.08 wall=1.2,1.7,#ffffff,0.1 box=1.3,1.7,0.1 boxat=0,0.85,0 click=1003
    - | at=0,1.05,-0.95 pic=🚿 scale=1.35  box=0.6,1,0.6 boxat=0,0.5,0 click=1003
    - | at=0,1.5,0 scale=1 fx=🎉
  linyuzs_0 | at=-14.8,0,-26.4
  linyuzs_1 | at=-14.8,0,-23.6
  linyuzs_2 | at=-2.4,0,-26.4
  linyuzs_3 | at=-2.4,0,-23.6
s06_fj02 | replaces=plot_1004
  - | at=17,0,-8 floor=12,8.4,#dccff6,#cdbcf0
  - | at=17,0,-3.8 wall=12,0.35,#f6e6cc,0.24
  - | at=17,0,-12.2 wall=12,0.7,#a58ee0,0.24 box=12.24,0.7,0.24 boxat=0,0.35,0 click=1004
  - | at=23,0,-8.9 turn=90 wall=6.6,2.1,#a58ee0,0.24 box=6.84,2.1,0.24 boxat=0,1.05,0 click=1004
  - | at=23,0,-4.7 turn=90 wall=1.8,2.1,#a58ee0,0.24 box=2.04,2.1,0.24 boxat=0,1.05,0 click=1004
  click_1004 | at=17,0,-8 box=12,0.4,8.4 boxat=0,0,0 click=1004
    centerPoint | at=0,0.5,0
  - | at=23,2.1,-9.26 plate by=0,12 click=1004
    - | img 20x20 = 🧽
    - | text says=Build_2
  wall01
    - | at=11,0,-7.2 turn=90 wall=1.6,0.9,#e0a060,0.2
    - | at=11,0,-7.2 pic=🚧 scale=1.1
  pale_massage_0 | at=17.35,0,-9.47
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
  massage_0 | at=17.35,0,-9.47 replaces=pale_massage_0
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7
    - | at=-0.95,0,-0.06 pic=scene/masseur scale=1 clips=massage:2,idle:1 clip=idle box=0.5,2.4,0.5 boxat=0,1.2,0 click=1004
    - | at=0,1.5,0 scale=2.5 fx=🎉
  pale_massage_1 | at=20.74,0,-9.53
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
  massage_1 | at=20.74,0,-9.53 replaces=pale_massage_1
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7
    - | at=-0.95,0,0 pic=scene/masseur scale=1 clips=massage:2,idle:1 clip=idle box=0.5,2.4,0.5 boxat=0,1.2,0 click=1004
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_massage_2 | at=13.98,0,-5.84
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
  massage_2 | at=13.98,0,-5.84 replaces=pale_massage_2
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7
    - | at=-0.95,0,-0.01 pic=scene/masseur scale=1 clips=massage:2,idle:1 clip=idle box=0.5,2.4,0.5 boxat=0,1.2,0 click=1004
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_massage_3 | at=17.36,0,-5.91
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
  massage_3 | at=17.36,0,-5.91 replaces=pale_massage_3
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7
    - | at=-0.95,0,-0.01 pic=scene/masseur scale=1 clips=massage:2,idle:1 clip=idle box=0.5,2.4,0.5 boxat=0,1.2,0 click=1004
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_massage_4 | at=20.71,0,-5.88
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
  massage_4 | at=20.71,0,-5.88 replaces=pale_massage_4
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7
    - | at=-0.95,0,-0.03 pic=scene/masseur scale=1 clips=massage:2,idle:1 clip=idle box=0.5,2.4,0.5 boxat=0,1.2,0 click=1004
    - | at=0,1.5,0 scale=1 fx=🎉
  tuibeizs_0 | at=12,0,-11.2
  tuibeizs_1 | at=12,0,-4.8
  tuibeizs_2 | at=22,0,-11.2
  tuibeizs_3 | at=22,0,-4.8
s06_fj03 | replaces=plot_1006
  - | at=16.8,0,-17.8 floor=11.6,11.2,#f3c492,#ecb37b
  - | at=22.6,0,-23 turn=90 wall=0.8,0.7,#c27c48,0.24 box=1.04,0.7,0.24 boxat=0,0.35,0 click=1006
  - | at=22.6,0,-17.4 turn=90 wall=10.4,0.7,#c27c48,0.24 box=10.64,0.7,0.24 boxat=0,0.35,0 click=1006
  click_1006 | at=16.8,0,-17.8 box=11.6,0.4,11.2 boxat=0,0,0 click=1006
    centerPoint | at=0,0.5,0
  - | at=22.6,1.1,-23.4 plate by=0,10 click=1006
    - | img 20x20 = 🔥
    - | text says=Build_3
  wall01
    - | at=11,0,-17 turn=90 wall=1.6,0.9,#e0a060,0.2
    - | at=11,0,-17 pic=🚧 scale=1.1
  s01_sangna | at=16.8,0,-17.8 pic=🔥 scale=1.6
  - | at=16.1,0,-17.8 pic=🪨 scale=0.8
  - | at=17.5,0,-17.8 pic=🪨 scale=0.8
  pale_s01_table03_0 | at=14,0,-21
    - | at=0.15,0,-0.15 pic=🪵 scale=1.25 paint=#ffffffb4
    - | at=0.65,0,-0.5 pic=🪣 scale=0.6 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1006
  s01_table03_0 | at=14,0,-21 replaces=pale_s01_table03_0
    - | at=0.15,0,-0.15 pic=🪵 scale=1.25
    - | at=0.65,0,-0.5 pic=🪣 scale=0.6  box=0.6,1,0.6 boxat=0,0.5,0 click=1006
    - | at=0,1.5,0 scale=2.5 fx=🎉
  pale_s01_table03_1 | at=17,0,-21
    - | at=0.15,0,-0.15 pic=🪵 scale=1.25 paint=#ffffffb4
    - | at=0.65,0,-0.5 pic=🪣 scale=0.6 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1006
  s01_table03_1 | at=17,0,-21 replaces=pale_s01_table03_1
    - | at=0.15,0,-0.15 pic=🪵 scale=1.25
    - | at=0.65,0,-0.5 pic=🪣 scale=0.6  box=0.6,1,0.6 boxat=0,0.5,0 click=1006
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_s01_table03_2 | at=20,0,-21
    - | at=0.15,0,-0.15 pic=🪵 scale=1.25 paint=#ffffffb4
    - | at=0.65,0,-0.5 pic=🪣 scale=0.6 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1006
  s01_table03_2 | at=20,0,-21 replaces=pale_s01_table03_2
    - | at=0.15,0,-0.15 pic=🪵 scale=1.25
    - | at=0.65,0,-0.5 pic=🪣 scale=0.6  box=0.6,1,0.6 boxat=0,0.5,0 click=1006
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_s01_table03_3 | at=15.5,0,-14.4
    - | at=0.15,0,-0.15 pic=🪵 scale=1.25 paint=#ffffffb4
    - | at=-0.65,0,0.5 pic=🪣 scale=0.6 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1006
  s01_table03_3 | at=15.5,0,-14.4 replaces=pale_s01_table03_3
    - | at=0.15,0,-0.15 pic=🪵 scale=1.25
    - | at=-0.65,0,0.5 pic=🪣 scale=0.6  box=0.6,1,0.6 boxat=0,0.5,0 click=1006
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_s01_table03_4 | at=18.5,0,-14.4
    - | at=0.15,0,-0.15 pic=🪵 scale=1.25 paint=#ffffffb4
    - | at=-0.65,0,0.5 pic=🪣 scale=0.6 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1006
  s01_table03_4 | at=18.5,0,-14.4 replaces=pale_s01_table03_4
    - | at=0.15,0,-0.15 pic=🪵 scale=1.25
    - | at=-0.65,0,0.5 pic=🪣 scale=0.6  box=0.6,1,0.6 boxat=0,0.5,0 click=1006
    - | at=0,1.5,0 scale=1 fx=🎉
  sangnazs_0 | at=12,0,-22.4
  sangnazs_1 | at=12,0,-13.2
  sangnazs_2 | at=21.6,0,-22.4
  sangnazs_3 | at=21.6,0,-13.2
s06_fj04 | replaces=plot_1007
  - | at=-0.7,0,-33.2 floor=12.6,11.6,#dff0c2,#cce6a6
  - | at=-4.8,0,-39 wall=4.4,2.1,#a4cf77,0.24 box=4.64,2.1,0.24 boxat=0,1.05,0 click=1007
  - | at=-2,0,-39 wall=1.2,2.1,#a4cf77,0.24 box=1.44,2.1,0.24 boxat=0,1.05,0 click=1007
  - | at=2.1,0,-39 wall=7,2.1,#a4cf77,0.24 box=7.24,2.1,0.24 boxat=0,1.05,0 click=1007
  - | at=-7,0,-33.2 turn=90 wall=11.6,0.35,#f6e6cc,0.24
  click_1007 | at=-0.7,0,-33.2 box=12.6,0.4,11.6 boxat=0,0,0 click=1007
    centerPoint | at=0,0.5,0
  - | at=5.6,1.1,-33.2 plate by=0,28 click=1007
    - | img 20x20 = 🍜
    - | text says=Build_4
  wall01
    - | at=5.6,0,-33 turn=90 wall=1.6,0.9,#e0a060,0.2
    - | at=5.6,0,-33 pic=🚧 scale=1.1
  pale_cook_0 | at=2.6,0,-36.4
    - | at=0.15,0,-0.15 pic=🪑 scale=1.3 paint=#ffffffb4
    - | at=0,0,-0.62 wall=1.03,0.7,#f1dbc6,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
    - | at=0,0.7,-0.62 pic=🍜 scale=0.85 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1007
  cook_0 | at=2.6,0,-36.4 replaces=pale_cook_0
    - | at=0.15,0,-0.15 pic=🪑 scale=1.3
    - | at=0,0,-0.62 wall=1.03,0.7,#d8995c,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
    - | at=0,0.7,-0.62 pic=🍜 scale=0.85  box=0.6,1,0.6 boxat=0,0.5,0 click=1007
    - | at=0,0,-1.2 pic=scene/cook scale=1  box=0.5,2.4,0.5 boxat=0,1.2,0 click=1007
    - | at=0,1.5,0 scale=2.5 fx=🎉
  pale_cook_1 | at=-0.8,0,-36.4
    - | at=0.15,0,-0.15 pic=🪑 scale=1.3 paint=#ffffffb4
    - | at=0,0,-0.62 wall=1.03,0.7,#f1dbc6,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
    - | at=0,0.7,-0.62 pic=🍣 scale=0.85 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1007
  cook_1 | at=-0.8,0,-36.4 replaces=pale_cook_1
    - | at=0.15,0,-0.15 pic=🪑 scale=1.3
    - | at=0,0,-0.62 wall=1.03,0.7,#d8995c,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
    - | at=0,0.7,-0.62 pic=🍣 scale=0.85  box=0.6,1,0.6 boxat=0,0.5,0 click=1007
    - | at=0,0,-1.2 pic=scene/cook scale=1  box=0.5,2.4,0.5 boxat=0,1.2,0 click=1007
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_cook_2 | at=-4.2,0,-36.4
    - | at=0.15,0,-0.15 pic=🪑 scale=1.3 paint=#ffffffb4
    - | at=0,0,-0.62 wall=1.03,0.7,#f1dbc6,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
    - | at=0,0.7,-0.62 pic=🍱 scale=0.85 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1007
  cook_2 | at=-4.2,0,-36.4 replaces=pale_cook_2
    - | at=0.15,0,-0.15 pic=🪑 scale=1.3
    - | at=0,0,-0.62 wall=1.03,0.7,#d8995c,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
    - | at=0,0.7,-0.62 pic=🍱 scale=0.85  box=0.6,1,0.6 boxat=0,0.5,0 click=1007
    - | at=0,0,-1.2 pic=scene/cook scale=1  box=0.5,2.4,0.5 boxat=0,1.2,0 click=1007
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_cook_3 | at=0.9,0,-30
    - | at=0.15,0,-0.15 pic=🪑 scale=1.3 paint=#ffffffb4
    - | at=0,0,0.62 wall=1.03,0.7,#f1dbc6,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
    - | at=0,0.7,0.62 pic=🥟 scale=0.85 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1007
  cook_3 | at=0.9,0,-30 replaces=pale_cook_3
    - | at=0.15,0,-0.15 pic=🪑 scale=1.3
    - | at=0,0,0.62 wall=1.03,0.7,#d8995c,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
    - | at=0,0.7,0.62 pic=🥟 scale=0.85  box=0.6,1,0.6 boxat=0,0.5,0 click=1007
    - | at=0,0,1.2 pic=scene/cook scale=1  box=0.5,2.4,0.5 boxat=0,1.2,0 click=1007
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_cook_4 | at=-2.5,0,-30
    - | at=0.15,0,-0.15 pic=🪑 scale=1.3 paint=#ffffffb4
    - | at=0,0,0.62 wall=1.03,0.7,#f1dbc6,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
    - | at=0,0.7,0.62 pic=🍛 scale=0.85 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1007
  cook_4 | at=-2.5,0,-30 replaces=pale_cook_4
    - | at=0.15,0,-0.15 pic=🪑 scale=1.3
    - | at=0,0,0.62 wall=1.03,0.7,#d8995c,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
    - | at=0,0.7,0.62 pic=🍛 scale=0.85  box=0.6,1,0.6 boxat=0,0.5,0 click=1007
    - | at=0,0,1.2 pic=scene/cook scale=1  box=0.5,2.4,0.5 boxat=0,1.2,0 click=1007
    - | at=0,1.5,0 scale=1 fx=🎉
  cantingzs_0 | at=-6,0,-38
  cantingzs_1 | at=-6,0,-28.4
  cantingzs_2 | at=4.6,0,-38
  cantingzs_3 | at=4.6,0,-28.4
s06_fj05 | replaces=plot_1008
  - | at=17.25,0,-44.25 floor=12.5,10.5,#fbcfe0,#f6b9d1
  - | at=16.8,0,-39 wall=11.6,0.7,#a5714b,0.24 box=11.84,0.7,0.24 boxat=0,0.35,0 click=1011
  - | at=22.8,0,-39 wall=0.4,0.7,#a5714b,0.24 box=0.64,0.7,0.24 boxat=0,0.35,0 click=1011
  - | at=23.25,0,-39 wall=0.5,0.7,#a5714b,0.24 box=0.74,0.7,0.24 boxat=0,0.35,0 click=1011
  - | at=16.8,0,-49.5 wall=11.6,0.7,#ec8db4,0.24 box=11.84,0.7,0.24 boxat=0,0.35,0 click=1008
  - | at=22.8,0,-49.5 wall=0.4,0.7,#ec8db4,0.24 box=0.64,0.7,0.24 boxat=0,0.35,0 click=1008
  - | at=23.25,0,-49.5 wall=0.5,0.7,#ec8db4,0.24 box=0.74,0.7,0.24 boxat=0,0.35,0 click=1008
  - | at=23.5,0,-44.25 turn=90 wall=10.5,2.1,#ec8db4,0.24 box=10.74,2.1,0.24 boxat=0,1.05,0 click=1008
  - | at=15.75,0,-47.65 turn=90 wall=2.4,0.7,#ec8db4,0.24 box=2.64,0.7,0.24 boxat=0,0.35,0 click=1008
  - | at=19.25,0,-47.65 turn=90 wall=2.4,0.7,#ec8db4,0.24 box=2.64,0.7,0.24 boxat=0,0.35,0 click=1008
  - | at=17.55,0,-40.55 turn=90 wall=2.4,0.7,#ec8db4,0.24 box=2.64,0.7,0.24 boxat=0,0.35,0 click=1008
  click_1008 | at=17.25,0,-44.25 box=12.5,0.4,10.5 boxat=0,0,0 click=1008
    centerPoint | at=0,0.5,0
  - | at=23.5,2.1,-45.83 plate by=0,12 click=1008
    - | img 20x20 = 💆
    - | text says=Build_5
  wall01
    - | at=11,0,-44 turn=90 wall=1.6,0.9,#e0a060,0.2
    - | at=11,0,-44 pic=🚧 scale=1.1
  pale_fj05_bed_0 | at=14,0,-47
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
    - | at=0,0,-0.95 pic=💐 scale=1 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1008
  fj05_bed_0 | at=14,0,-47 replaces=pale_fj05_bed_0
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7
    - | at=0,0,-0.95 pic=💐 scale=1  box=0.6,1,0.6 boxat=0,0.5,0 click=1008
    - | at=0,1.5,0 scale=2.5 fx=🎉
  pale_fj05_bed_1 | at=17.5,0,-47
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
    - | at=0,0,-0.95 pic=💐 scale=1 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1008
  fj05_bed_1 | at=17.5,0,-47 replaces=pale_fj05_bed_1
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7
    - | at=0,0,-0.95 pic=💐 scale=1  box=0.6,1,0.6 boxat=0,0.5,0 click=1008
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_fj05_bed_2 | at=21,0,-47
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
    - | at=0,0,-0.95 pic=💐 scale=1 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1008
  fj05_bed_2 | at=21,0,-47 replaces=pale_fj05_bed_2
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7
    - | at=0,0,-0.95 pic=💐 scale=1  box=0.6,1,0.6 boxat=0,0.5,0 click=1008
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_fj05_bed_3 | at=15.8,0,-41.2
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
    - | at=0,0,0.95 pic=💐 scale=1 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1008
  fj05_bed_3 | at=15.8,0,-41.2 replaces=pale_fj05_bed_3
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7
    - | at=0,0,0.95 pic=💐 scale=1  box=0.6,1,0.6 boxat=0,0.5,0 click=1008
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_fj05_bed_4 | at=19.3,0,-41.2
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
    - | at=0,0,0.95 pic=💐 scale=1 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1008
  fj05_bed_4 | at=19.3,0,-41.2 replaces=pale_fj05_bed_4
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7
    - | at=0,0,0.95 pic=💐 scale=1  box=0.6,1,0.6 boxat=0,0.5,0 click=1008
    - | at=0,1.5,0 scale=1 fx=🎉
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
s06_fj06 | replaces=plot_1009
  - | at=28.5,0,-17.8 floor=11.8,11.2,#bccbf8,#a6b8f2
  - | at=23.25,0,-12.2 wall=0.5,0.35,#f6e6cc,0.24
  - | at=24.05,0,-12.2 wall=1.1,0.35,#f6e6cc,0.24
  - | at=25.8,0,-12.2 wall=2.4,0.35,#f6e6cc,0.24
  - | at=30.7,0,-12.2 wall=7.4,0.35,#f6e6cc,0.24
  - | at=34.4,0,-23 turn=90 wall=0.8,2.1,#7f93e4,0.24 box=1.04,2.1,0.24 boxat=0,1.05,0 click=1009
  - | at=34.4,0,-17.4 turn=90 wall=10.4,2.1,#7f93e4,0.24 box=10.64,2.1,0.24 boxat=0,1.05,0 click=1009
  click_1009 | at=28.5,0,-17.8 box=11.8,0.4,11.2 boxat=0,0,0 click=1009
    centerPoint | at=0,0.5,0
  - | at=34.4,2.1,-19.48 plate by=0,12 click=1009
    - | img 20x20 = 🕹️
    - | text says=Build_6
  wall01
    - | at=23.8,0,-23.4 wall=1.6,0.9,#e0a060,0.2
    - | at=23.8,0,-23.4 pic=🚧 scale=1.1
  pale_s02_jieji_0 | at=24.4,0,-14.8
    - | at=0,0,0.75 pic=🕹️ scale=1.7 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1009
  s02_jieji_0 | at=24.4,0,-14.8 replaces=pale_s02_jieji_0
    - | at=0,0,0.75 pic=🕹️ scale=1.7  box=0.6,1,0.6 boxat=0,0.5,0 click=1009
    - | at=0,1.5,0 scale=2.5 fx=🎉
  pale_s02_jieji_1 | at=27.4,0,-14.8
    - | at=0,0,0.75 pic=🎰 scale=1.7 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1009
  s02_jieji_1 | at=27.4,0,-14.8 replaces=pale_s02_jieji_1
    - | at=0,0,0.75 pic=🎰 scale=1.7  box=0.6,1,0.6 boxat=0,0.5,0 click=1009
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_s02_jieji_2 | at=30.4,0,-14.8
    - | at=0,0,0.75 pic=🕹️ scale=1.7 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1009
  s02_jieji_2 | at=30.4,0,-14.8 replaces=pale_s02_jieji_2
    - | at=0,0,0.75 pic=🕹️ scale=1.7  box=0.6,1,0.6 boxat=0,0.5,0 click=1009
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_s02_jieji_3 | at=28.2,0,-21.2
    - | at=0,0,-0.75 pic=🎰 scale=1.7 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1009
  s02_jieji_3 | at=28.2,0,-21.2 replaces=pale_s02_jieji_3
    - | at=0,0,-0.75 pic=🎰 scale=1.7  box=0.6,1,0.6 boxat=0,0.5,0 click=1009
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_s02_jieji_4 | at=31.2,0,-21.2
    - | at=0,0,-0.75 pic=🕹️ scale=1.7 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1009
  s02_jieji_4 | at=31.2,0,-21.2 replaces=pale_s02_jieji_4
    - | at=0,0,-0.75 pic=🕹️ scale=1.7  box=0.6,1,0.6 boxat=0,0.5,0 click=1009
    - | at=0,1.5,0 scale=1 fx=🎉
  jiejizs_0 | at=23.6,0,-22.4
  jiejizs_1 | at=23.6,0,-13.2
  jiejizs_2 | at=33.4,0,-22.4
  jiejizs_3 | at=33.4,0,-13.2
s06_fj07 | replaces=plot_1010
  - | at=17.25,0,-54.95 floor=12.5,10.9,#fbdcb4,#f5cb98
  - | at=16.8,0,-60.4 wall=11.6,2.1,#d9614f,0.24 box=11.84,2.1,0.24 boxat=0,1.05,0 click=1010
  - | at=22.8,0,-60.4 wall=0.4,2.1,#d9614f,0.24 box=0.64,2.1,0.24 boxat=0,1.05,0 click=1010
  - | at=23.25,0,-60.4 wall=0.5,2.1,#d9614f,0.24 box=0.74,2.1,0.24 boxat=0,1.05,0 click=1010
  - | at=23.5,0,-55.45 turn=90 wall=9.9,2.1,#d9614f,0.24 box=10.14,2.1,0.24 boxat=0,1.05,0 click=1010
  - | at=23.5,0,-50 turn=90 wall=1,2.1,#d9614f,0.24 box=1.24,2.1,0.24 boxat=0,1.05,0 click=1010
  click_1010 | at=17.25,0,-54.95 box=12.5,0.4,10.9 boxat=0,0,0 click=1010
    centerPoint | at=0,0.5,0
  - | at=23.5,2.1,-54.41 plate by=0,12 click=1010
    - | img 20x20 = 🎭
    - | text says=Build_7
  wall01
    - | at=11,0,-54.6 turn=90 wall=1.6,0.9,#e0a060,0.2
    - | at=11,0,-54.6 pic=🚧 scale=1.1
  - | at=17.52,0.01,-55.37 floor=5,3,#f4b942
  - | at=17.52,0.01,-55.37 floor=4.6,2.6,#c9524e
  npc_dance_01 | at=16.22,0,-55.37 pic=💃 scale=1.9
  npc_dance_02 | at=17.52,0,-55.37 pic=🕺 scale=1.9
  npc_dance_03 | at=18.82,0,-55.37 pic=💃 scale=1.9
  pale_s03_wutaitable_0 | at=14,0,-58.59
    - | at=0,0,0.62 wall=0.4,0.6,#fffbf6,0.6 box=1,0.6,0.6 boxat=0,0.3,0 click=1010
    - | at=0,0.6,0.62 pic=🍰 scale=0.7 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1010
  s03_wutaitable_0 | at=14,0,-58.59 replaces=pale_s03_wutaitable_0
    - | at=0,0,0.62 wall=0.4,0.6,#fff4e4,0.6 box=1,0.6,0.6 boxat=0,0.3,0 click=1010
    - | at=0,0.6,0.62 pic=🍰 scale=0.7  box=0.6,1,0.6 boxat=0,0.5,0 click=1010
    - | at=0,1.5,0 scale=2.5 fx=🎉
  pale_s03_wutaitable_1 | at=17.5,0,-58.59
    - | at=0,0,0.62 wall=0.4,0.6,#fffbf6,0.6 box=1,0.6,0.6 boxat=0,0.3,0 click=1010
    - | at=0,0.6,0.62 pic=🍾 scale=0.7 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1010
  s03_wutaitable_1 | at=17.5,0,-58.59 replaces=pale_s03_wutaitable_1
    - | at=0,0,0.62 wall=0.4,0.6,#fff4e4,0.6 box=1,0.6,0.6 boxat=0,0.3,0 click=1010
    - | at=0,0.6,0.62 pic=🍾 scale=0.7  box=0.6,1,0.6 boxat=0,0.5,0 click=1010
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_s03_wutaitable_2 | at=21,0,-58.59
    - | at=0,0,0.62 wall=0.4,0.6,#fffbf6,0.6 box=1,0.6,0.6 boxat=0,0.3,0 click=1010
    - | at=0,0.6,0.62 pic=🍰 scale=0.7 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1010
  s03_wutaitable_2 | at=21,0,-58.59 replaces=pale_s03_wutaitable_2
    - | at=0,0,0.62 wall=0.4,0.6,#fff4e4,0.6 box=1,0.6,0.6 boxat=0,0.3,0 click=1010
    - | at=0,0.6,0.62 pic=🍰 scale=0.7  box=0.6,1,0.6 boxat=0,0.5,0 click=1010
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_s03_wutaitable_3 | at=15.8,0,-51.2
    - | at=0,0,-0.62 wall=0.4,0.6,#fffbf6,0.6 box=1,0.6,0.6 boxat=0,0.3,0 click=1010
    - | at=0,0.6,-0.62 pic=🍾 scale=0.7 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1010
  s03_wutaitable_3 | at=15.8,0,-51.2 replaces=pale_s03_wutaitable_3
    - | at=0,0,-0.62 wall=0.4,0.6,#fff4e4,0.6 box=1,0.6,0.6 boxat=0,0.3,0 click=1010
    - | at=0,0.6,-0.62 pic=🍾 scale=0.7  box=0.6,1,0.6 boxat=0,0.5,0 click=1010
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_s03_wutaitable_4 | at=19.3,0,-51.2
    - | at=0,0,-0.62 wall=0.4,0.6,#fffbf6,0.6 box=1,0.6,0.6 boxat=0,0.3,0 click=1010
    - | at=0,0.6,-0.62 pic=🍰 scale=0.7 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1010
  s03_wutaitable_4 | at=19.3,0,-51.2 replaces=pale_s03_wutaitable_4
    - | at=0,0,-0.62 wall=0.4,0.6,#fff4e4,0.6 box=1,0.6,0.6 boxat=0,0.3,0 click=1010
    - | at=0,0.6,-0.62 pic=🍰 scale=0.7  box=0.6,1,0.6 boxat=0,0.5,0 click=1010
    - | at=0,1.5,0 scale=1 fx=🎉
  wutaizs_0 | at=12,0,-59.4
  wutaizs_1 | at=12,0,-50.5
  wutaizs_2 | at=22.5,0,-59.4
  wutaizs_3 | at=22.5,0,-50.5
s06_fj08 | replaces=plot_1011
  - | at=19,0,-33.2 floor=16,11.6,#e6c7a6,#dab78f
  - | at=24.05,0,-39 wall=1.1,2.1,#a5714b,0.24 box=1.34,2.1,0.24 boxat=0,1.05,0 click=1011
  - | at=25.8,0,-39 wall=2.4,2.1,#a5714b,0.24 box=2.64,2.1,0.24 boxat=0,1.05,0 click=1011
  - | at=27,0,-33.2 turn=90 wall=11.6,0.7,#a5714b,0.24 box=11.84,0.7,0.24 boxat=0,0.35,0 click=1011
  click_1011 | at=19,0,-33.2 box=16,0.4,11.6 boxat=0,0,0 click=1011
    centerPoint | at=0,0.5,0
  - | at=24.6,2.1,-39 plate by=0,-12 click=1011
    - | img 20x20 = 🍸
    - | text says=Build_8
  wall01
    - | at=19.3,0,-27.4 wall=1.6,0.9,#e0a060,0.2
    - | at=19.3,0,-27.4 pic=🚧 scale=1.1
  pale_npc_bartender_0 | at=13.2,0,-35.6
    - | at=0,0,-0.62 wall=1.28,0.85,#dac8bb,0.42 box=1.7,0.85,0.42 boxat=0,0.42,0 click=1011
    - | at=0,0.85,-0.62 pic=🍸 scale=0.75 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1011
  npc_bartender_0 | at=13.2,0,-35.6 replaces=pale_npc_bartender_0
    - | at=0,0,-0.62 wall=1.28,0.85,#96623c,0.42 box=1.7,0.85,0.42 boxat=0,0.42,0 click=1011
    - | at=0,0.85,-0.62 pic=🍸 scale=0.75  box=0.6,1,0.6 boxat=0,0.5,0 click=1011
    - | at=0,0,-1.2 pic=scene/barkeeper scale=1  box=0.5,2.4,0.5 boxat=0,1.2,0 click=1011
    - | at=0,1.5,0 scale=2.5 fx=🎉
  pale_npc_bartender_1 | at=16.1,0,-35.6
    - | at=0,0,-0.62 wall=1.28,0.85,#dac8bb,0.42 box=1.7,0.85,0.42 boxat=0,0.42,0 click=1011
    - | at=0,0.85,-0.62 pic=🍹 scale=0.75 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1011
  npc_bartender_1 | at=16.1,0,-35.6 replaces=pale_npc_bartender_1
    - | at=0,0,-0.62 wall=1.28,0.85,#96623c,0.42 box=1.7,0.85,0.42 boxat=0,0.42,0 click=1011
    - | at=0,0.85,-0.62 pic=🍹 scale=0.75  box=0.6,1,0.6 boxat=0,0.5,0 click=1011
    - | at=0,0,-1.2 pic=scene/barkeeper scale=1  box=0.5,2.4,0.5 boxat=0,1.2,0 click=1011
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_npc_bartender_2 | at=19,0,-35.6
    - | at=0,0,-0.62 wall=1.28,0.85,#dac8bb,0.42 box=1.7,0.85,0.42 boxat=0,0.42,0 click=1011
    - | at=0,0.85,-0.62 pic=🍷 scale=0.75 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1011
  npc_bartender_2 | at=19,0,-35.6 replaces=pale_npc_bartender_2
    - | at=0,0,-0.62 wall=1.28,0.85,#96623c,0.42 box=1.7,0.85,0.42 boxat=0,0.42,0 click=1011
    - | at=0,0.85,-0.62 pic=🍷 scale=0.75  box=0.6,1,0.6 boxat=0,0.5,0 click=1011
    - | at=0,0,-1.2 pic=scene/barkeeper scale=1  box=0.5,2.4,0.5 boxat=0,1.2,0 click=1011
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_npc_bartender_3 | at=21.9,0,-35.6
    - | at=0,0,-0.62 wall=1.28,0.85,#dac8bb,0.42 box=1.7,0.85,0.42 boxat=0,0.42,0 click=1011
    - | at=0,0.85,-0.62 pic=🍺 scale=0.75 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1011
  npc_bartender_3 | at=21.9,0,-35.6 replaces=pale_npc_bartender_3
    - | at=0,0,-0.62 wall=1.28,0.85,#96623c,0.42 box=1.7,0.85,0.42 boxat=0,0.42,0 click=1011
    - | at=0,0.85,-0.62 pic=🍺 scale=0.75  box=0.6,1,0.6 boxat=0,0.5,0 click=1011
    - | at=0,0,-1.2 pic=scene/barkeeper scale=1  box=0.5,2.4,0.5 boxat=0,1.2,0 click=1011
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_npc_bartender_4 | at=24.8,0,-35.6
    - | at=0,0,-0.62 wall=1.28,0.85,#dac8bb,0.42 box=1.7,0.85,0.42 boxat=0,0.42,0 click=1011
    - | at=0,0.85,-0.62 pic=🥂 scale=0.75 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1011
  npc_bartender_4 | at=24.8,0,-35.6 replaces=pale_npc_bartender_4
    - | at=0,0,-0.62 wall=1.28,0.85,#96623c,0.42 box=1.7,0.85,0.42 boxat=0,0.42,0 click=1011
    - | at=0,0.85,-0.62 pic=🥂 scale=0.75  box=0.6,1,0.6 boxat=0,0.5,0 click=1011
    - | at=0,0,-1.2 pic=scene/barkeeper scale=1  box=0.5,2.4,0.5 boxat=0,1.2,0 click=1011
    - | at=0,1.5,0 scale=1 fx=🎉
  jiubazs_0 | at=12,0,-38
  jiubazs_1 | at=12,0,-28.4
  jiubazs_2 | at=26,0,-38
  jiubazs_3 | at=26,0,-28.4
s06_fj09 | replaces=plot_1012
  - | at=30.7,0,-33.2 floor=7.4,11.6,#bcc2e0,#aab1d6
  - | at=30.7,0,-39 wall=7.4,2.1,#6d74ad,0.24 box=7.64,2.1,0.24 boxat=0,1.05,0 click=1012
  - | at=34.4,0,-33.2 turn=90 wall=11.6,2.1,#6d74ad,0.24 box=11.84,2.1,0.24 boxat=0,1.05,0 click=1012
  - | at=31.17,0,-30.27 wall=2.4,0.7,#6d74ad,0.24 box=2.64,0.7,0.24 boxat=0,0.35,0 click=1012
  - | at=31.17,0,-32.42 wall=2.4,0.7,#6d74ad,0.24 box=2.64,0.7,0.24 boxat=0,0.35,0 click=1012
  - | at=31.17,0,-34.58 wall=2.4,0.7,#6d74ad,0.24 box=2.64,0.7,0.24 boxat=0,0.35,0 click=1012
  - | at=31.17,0,-36.73 wall=2.4,0.7,#6d74ad,0.24 box=2.64,0.7,0.24 boxat=0,0.35,0 click=1012
  click_1012 | at=30.7,0,-33.2 box=7.4,0.4,11.6 boxat=0,0,0 click=1012
    centerPoint | at=0,0.5,0
  - | at=34.4,2.1,-34.94 plate by=0,12 click=1012
    - | img 20x20 = 🎬
    - | text says=Build_9
  wall01
    - | at=32.6,0,-27.4 wall=1.6,0.9,#e0a060,0.2
    - | at=32.6,0,-27.4 pic=🚧 scale=1.1
  pale_film_0 | at=31.82,0,-29.2
    - | at=0.15,0,-0.15 pic=🛋️ scale=1.8 paint=#ffffffb4
    - | at=-0.95,0.1,0 pic=📺 scale=1.5 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1012
  film_0 | at=31.82,0,-29.2 replaces=pale_film_0
    - | at=0.15,0,-0.15 pic=🛋️ scale=1.8
    - | at=-0.95,0.1,0 pic=📺 scale=1.5  box=0.6,1,0.6 boxat=0,0.5,0 click=1012
    - | at=0,1.5,0 scale=2.5 fx=🎉
  pale_film_1 | at=31.82,0,-31.35
    - | at=0.15,0,-0.15 pic=🛋️ scale=1.8 paint=#ffffffb4
    - | at=-0.95,0.1,0 pic=📺 scale=1.5 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1012
  film_1 | at=31.82,0,-31.35 replaces=pale_film_1
    - | at=0.15,0,-0.15 pic=🛋️ scale=1.8
    - | at=-0.95,0.1,0 pic=📺 scale=1.5  box=0.6,1,0.6 boxat=0,0.5,0 click=1012
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_film_2 | at=31.82,0,-33.5
    - | at=0.15,0,-0.15 pic=🛋️ scale=1.8 paint=#ffffffb4
    - | at=-0.95,0.1,0 pic=📺 scale=1.5 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1012
  film_2 | at=31.82,0,-33.5 replaces=pale_film_2
    - | at=0.15,0,-0.15 pic=🛋️ scale=1.8
    - | at=-0.95,0.1,0 pic=📺 scale=1.5  box=0.6,1,0.6 boxat=0,0.5,0 click=1012
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_film_3 | at=31.82,0,-35.65
    - | at=0.15,0,-0.15 pic=🛋️ scale=1.8 paint=#ffffffb4
    - | at=-0.95,0.1,0 pic=📺 scale=1.5 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1012
  film_3 | at=31.82,0,-35.65 replaces=pale_film_3
    - | at=0.15,0,-0.15 pic=🛋️ scale=1.8
    - | at=-0.95,0.1,0 pic=📺 scale=1.5  box=0.6,1,0.6 boxat=0,0.5,0 click=1012
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_film_4 | at=31.82,0,-37.8
    - | at=0.15,0,-0.15 pic=🛋️ scale=1.8 paint=#ffffffb4
    - | at=-0.95,0.1,0 pic=📺 scale=1.5 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1012
  film_4 | at=31.82,0,-37.8 replaces=pale_film_4
    - | at=0.15,0,-0.15 pic=🛋️ scale=1.8
    - | at=-0.95,0.1,0 pic=📺 scale=1.5  box=0.6,1,0.6 boxat=0,0.5,0 click=1012
    - | at=0,1.5,0 scale=1 fx=🎉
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
s06_fj10 | replaces=plot_1013
  - | at=-1.2,0,-55.45 floor=13.6,9.9,#cbb7f7,#b9a1f1
  - | at=-7.5,0,-50.5 wall=1,0.35,#f6e6cc,0.24
  - | at=-4.8,0,-50.5 wall=4.4,0.35,#f6e6cc,0.24
  - | at=-2,0,-50.5 wall=1.2,0.35,#f6e6cc,0.24
  - | at=2.1,0,-50.5 wall=7,0.35,#f6e6cc,0.24
  - | at=-7.5,0,-60.4 wall=1,2.1,#8a6be0,0.24 box=1.24,2.1,0.24 boxat=0,1.05,0 click=1013
  - | at=-4.8,0,-60.4 wall=4.4,2.1,#8a6be0,0.24 box=4.64,2.1,0.24 boxat=0,1.05,0 click=1013
  - | at=-2,0,-60.4 wall=1.2,2.1,#8a6be0,0.24 box=1.44,2.1,0.24 boxat=0,1.05,0 click=1013
  - | at=2.1,0,-60.4 wall=7,2.1,#8a6be0,0.24 box=7.24,2.1,0.24 boxat=0,1.05,0 click=1013
  - | at=-8,0,-55.45 turn=90 wall=9.9,0.35,#f6e6cc,0.24
  click_1013 | at=-1.2,0,-55.45 box=13.6,0.4,9.9 boxat=0,0,0 click=1013
    centerPoint | at=0,0.5,0
  - | at=1.52,0,-50.1 plate by=-20,-46 click=1013
    - | img 20x20 = 🪩
    - | text says=Build_10
  wall01
    - | at=5.6,0,-57.44 turn=90 wall=1.6,0.9,#e0a060,0.2
    - | at=5.6,0,-57.44 pic=🚧 scale=1.1
  - | at=-3.18,0.01,-57.43 floor=1.24,1.24,#ffe07a
  - | at=-3.18,0.01,-56.13 floor=1.24,1.24,#ff8ac2
  - | at=-3.18,0.01,-54.83 floor=1.24,1.24,#ffe07a
  - | at=-3.18,0.01,-53.53 floor=1.24,1.24,#ff8ac2
  - | at=-1.88,0.01,-57.43 floor=1.24,1.24,#a58bff
  - | at=-1.88,0.01,-56.13 floor=1.24,1.24,#7ad7ff
  - | at=-1.88,0.01,-54.83 floor=1.24,1.24,#a58bff
  - | at=-1.88,0.01,-53.53 floor=1.24,1.24,#7ad7ff
  - | at=-0.58,0.01,-57.43 floor=1.24,1.24,#ff8ac2
  - | at=-0.58,0.01,-56.13 floor=1.24,1.24,#ffe07a
  - | at=-0.58,0.01,-54.83 floor=1.24,1.24,#ff8ac2
  - | at=-0.58,0.01,-53.53 floor=1.24,1.24,#ffe07a
  - | at=0.72,0.01,-57.43 floor=1.24,1.24,#7ad7ff
  - | at=0.72,0.01,-56.13 floor=1.24,1.24,#a58bff
  - | at=0.72,0.01,-54.83 floor=1.24,1.24,#7ad7ff
  - | at=0.72,0.01,-53.53 floor=1.24,1.24,#a58bff
  - | at=-1.2,2.4,-55.45 pic=🪩 scale=1.5
  pale_disco_0 | at=1.85,0,-54.09
    - | at=0,0,-0.8 pic=🔊 scale=1.1 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1013
  disco_0 | at=1.85,0,-54.09 replaces=pale_disco_0
    - | at=0,0,-0.8 pic=🔊 scale=1.1  box=0.6,1,0.6 boxat=0,0.5,0 click=1013
    - | at=0,1.5,0 scale=2.5 fx=🎉
  pale_disco_1 | at=-1.3,0,-54.4
    - | at=0,0,-0.8 pic=🔊 scale=1.1 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1013
  disco_1 | at=-1.3,0,-54.4 replaces=pale_disco_1
    - | at=0,0,-0.8 pic=🔊 scale=1.1  box=0.6,1,0.6 boxat=0,0.5,0 click=1013
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_disco_2 | at=-4.6,0,-55.9
    - | at=0,0,-0.8 pic=🔊 scale=1.1 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1013
  disco_2 | at=-4.6,0,-55.9 replaces=pale_disco_2
    - | at=0,0,-0.8 pic=🔊 scale=1.1  box=0.6,1,0.6 boxat=0,0.5,0 click=1013
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_disco_3 | at=0.3,0,-51.9
    - | at=0,0,-0.8 pic=🔊 scale=1.1 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1013
  disco_3 | at=0.3,0,-51.9 replaces=pale_disco_3
    - | at=0,0,-0.8 pic=🔊 scale=1.1  box=0.6,1,0.6 boxat=0,0.5,0 click=1013
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_disco_4 | at=-3,0,-51.9
    - | at=0,0,-0.8 pic=🔊 scale=1.1 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1013
  disco_4 | at=-3,0,-51.9 replaces=pale_disco_4
    - | at=0,0,-0.8 pic=🔊 scale=1.1  box=0.6,1,0.6 boxat=0,0.5,0 click=1013
    - | at=0,1.5,0 scale=1 fx=🎉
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
  fx_unlock1
    - | at=17,0.01,-12.05 floor=12,0.3,#f4b942
    - | at=17,0.01,-3.95 floor=12,0.3,#f4b942
    - | at=11.15,0.01,-8 floor=0.3,7.8,#f4b942
    - | at=22.85,0.01,-8 floor=0.3,7.8,#f4b942
    - | at=17.35,0,-9.47
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#4a3a66b8
      - | at=-0.95,0,-0.06 pic=scene/masseur scale=1 paint=#4a3a66b8 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1004
    - | at=20.74,0,-9.53
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#4a3a66b8
      - | at=-0.95,0,0 pic=scene/masseur scale=1 paint=#4a3a66b8 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1004
    - | at=13.98,0,-5.84
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#4a3a66b8
      - | at=-0.95,0,-0.01 pic=scene/masseur scale=1 paint=#4a3a66b8 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1004
    - | at=17.36,0,-5.91
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#4a3a66b8
      - | at=-0.95,0,-0.01 pic=scene/masseur scale=1 paint=#4a3a66b8 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1004
    - | at=20.71,0,-5.88
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#4a3a66b8
      - | at=-0.95,0,-0.03 pic=scene/masseur scale=1 paint=#4a3a66b8 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1004
    - | at=17,1.2,-8 inscene=steady tight price=1004 click=1004
      no | offer
        - | img 34x34 = 🪙
        price | text
      yes | offer green off
        - | img 34x34 = 🪙
        price | text
    - | at=17,1,-8 fx=✨ loop
  speed_1006 | at=16.8,1,-17.8 fx=⚡ loop effect=1006
  fx_sauna | at=16.8,1,-17.8 fx=♨ loop
  fx_unlock2
    - | at=16.8,0.01,-23.25 floor=11.6,0.3,#f4b942
    - | at=16.8,0.01,-12.35 floor=11.6,0.3,#f4b942
    - | at=11.15,0.01,-17.8 floor=0.3,10.6,#f4b942
    - | at=22.45,0.01,-17.8 floor=0.3,10.6,#f4b942
    - | at=14,0,-21
      - | at=0.15,0,-0.15 pic=🪵 scale=1.25 paint=#4a3a66b8
      - | at=0.65,0,-0.5 pic=🪣 scale=0.6 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1006
    - | at=17,0,-21
      - | at=0.15,0,-0.15 pic=🪵 scale=1.25 paint=#4a3a66b8
      - | at=0.65,0,-0.5 pic=🪣 scale=0.6 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1006
    - | at=20,0,-21
      - | at=0.15,0,-0.15 pic=🪵 scale=1.25 paint=#4a3a66b8
      - | at=0.65,0,-0.5 pic=🪣 scale=0.6 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1006
    - | at=15.5,0,-14.4
      - | at=0.15,0,-0.15 pic=🪵 scale=1.25 paint=#4a3a66b8
      - | at=-0.65,0,0.5 pic=🪣 scale=0.6 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1006
    - | at=18.5,0,-14.4
      - | at=0.15,0,-0.15 pic=🪵 scale=1.25 paint=#4a3a66b8
      - | at=-0.65,0,0.5 pic=🪣 scale=0.6 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1006
    - | at=13.32,1.2,-17.8 inscene=steady tight price=1006 click=1006
      no | offer
        - | img 34x34 = 🪙
        price | text
      yes | offer green off
        - | img 34x34 = 🪙
        price | text
    - | at=16.8,1,-17.8 fx=✨ loop
  speed_1007 | at=-0.7,1,-33.2 fx=⚡ loop effect=1007
  fx_unlock3
    - | at=-0.7,0.01,-38.85 floor=12.6,0.3,#f4b942
    - | at=-0.7,0.01,-27.55 floor=12.6,0.3,#f4b942
    - | at=-6.85,0.01,-33.2 floor=0.3,11,#f4b942
    - | at=5.45,0.01,-33.2 floor=0.3,11,#f4b942
    - | at=2.6,0,-36.4
      - | at=0.15,0,-0.15 pic=🪑 scale=1.3 paint=#4a3a66b8
      - | at=0,0,-0.62 wall=1.03,0.7,#4a3a66,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
      - | at=0,0.7,-0.62 pic=🍜 scale=0.85 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1007
      - | at=0,0,-1.2 pic=scene/cook scale=1 paint=#4a3a66b8 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1007
    - | at=-0.8,0,-36.4
      - | at=0.15,0,-0.15 pic=🪑 scale=1.3 paint=#4a3a66b8
      - | at=0,0,-0.62 wall=1.03,0.7,#4a3a66,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
      - | at=0,0.7,-0.62 pic=🍣 scale=0.85 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1007
      - | at=0,0,-1.2 pic=scene/cook scale=1 paint=#4a3a66b8 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1007
    - | at=-4.2,0,-36.4
      - | at=0.15,0,-0.15 pic=🪑 scale=1.3 paint=#4a3a66b8
      - | at=0,0,-0.62 wall=1.03,0.7,#4a3a66,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
      - | at=0,0.7,-0.62 pic=🍱 scale=0.85 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1007
      - | at=0,0,-1.2 pic=scene/cook scale=1 paint=#4a3a66b8 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1007
    - | at=0.9,0,-30
      - | at=0.15,0,-0.15 pic=🪑 scale=1.3 paint=#4a3a66b8
      - | at=0,0,0.62 wall=1.03,0.7,#4a3a66,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
      - | at=0,0.7,0.62 pic=🥟 scale=0.85 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1007
      - | at=0,0,1.2 pic=scene/cook scale=1 paint=#4a3a66b8 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1007
    - | at=-2.5,0,-30
      - | at=0.15,0,-0.15 pic=🪑 scale=1.3 paint=#4a3a66b8
      - | at=0,0,0.62 wall=1.03,0.7,#4a3a66,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
      - | at=0,0.7,0.62 pic=🍛 scale=0.85 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1007
      - | at=0,0,1.2 pic=scene/cook scale=1 paint=#4a3a66b8 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1007
    - | at=-4.48,1.2,-29.72 inscene=steady tight price=1007 click=1007
      no | offer
        - | img 34x34 = 🪙
        price | text
      yes | offer green off
        - | img 34x34 = 🪙
        price | text
    - | at=-0.7,1,-33.2 fx=✨ loop
  speed_1008 | at=17.25,1,-44.25 fx=⚡ loop effect=1008
  pink_0 | at=14,1,-47 fx=💗 loop
  pink_1 | at=17.5,1,-47 fx=💗 loop
  pink_2 | at=21,1,-47 fx=💗 loop
  pink_3 | at=15.8,1,-41.2 fx=💗 loop
  pink_4 | at=19.3,1,-41.2 fx=💗 loop
  fx_unlock4
    - | at=17.25,0.01,-49.35 floor=12.5,0.3,#f4b942
    - | at=17.25,0.01,-39.15 floor=12.5,0.3,#f4b942
    - | at=11.15,0.01,-44.25 floor=0.3,9.9,#f4b942
    - | at=23.35,0.01,-44.25 floor=0.3,9.9,#f4b942
    - | at=14,0,-47
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#4a3a66b8
      - | at=0,0,-0.95 pic=💐 scale=1 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1008
    - | at=17.5,0,-47
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#4a3a66b8
      - | at=0,0,-0.95 pic=💐 scale=1 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1008
    - | at=21,0,-47
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#4a3a66b8
      - | at=0,0,-0.95 pic=💐 scale=1 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1008
    - | at=15.8,0,-41.2
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#4a3a66b8
      - | at=0,0,0.95 pic=💐 scale=1 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1008
    - | at=19.3,0,-41.2
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#4a3a66b8
      - | at=0,0,0.95 pic=💐 scale=1 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1008
    - | at=18.5,1.2,-42.15 inscene=steady tight price=1008 click=1008
      no | offer
        - | img 34x34 = 🪙
        price | text
      yes | offer green off
        - | img 34x34 = 🪙
        price | text
    - | at=17.25,1,-44.25 fx=✨ loop
  speed_1009 | at=28.5,1,-17.8 fx=⚡ loop effect=1009
  fx_unlock5
    - | at=28.5,0.01,-23.25 floor=11.8,0.3,#f4b942
    - | at=28.5,0.01,-12.35 floor=11.8,0.3,#f4b942
    - | at=22.75,0.01,-17.8 floor=0.3,10.6,#f4b942
    - | at=34.25,0.01,-17.8 floor=0.3,10.6,#f4b942
    - | at=24.4,0,-14.8
      - | at=0,0,0.75 pic=🕹️ scale=1.7 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1009
    - | at=27.4,0,-14.8
      - | at=0,0,0.75 pic=🎰 scale=1.7 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1009
    - | at=30.4,0,-14.8
      - | at=0,0,0.75 pic=🕹️ scale=1.7 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1009
    - | at=28.2,0,-21.2
      - | at=0,0,-0.75 pic=🎰 scale=1.7 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1009
    - | at=31.2,0,-21.2
      - | at=0,0,-0.75 pic=🕹️ scale=1.7 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1009
    - | at=24.96,1.2,-21.16 inscene=steady tight price=1009 click=1009
      no | offer
        - | img 34x34 = 🪙
        price | text
      yes | offer green off
        - | img 34x34 = 🪙
        price | text
    - | at=28.5,1,-17.8 fx=✨ loop
  speed_1010 | at=17.25,1,-54.95 fx=⚡ loop effect=1010
  fx_unlock6
    - | at=17.25,0.01,-60.25 floor=12.5,0.3,#f4b942
    - | at=17.25,0.01,-49.65 floor=12.5,0.3,#f4b942
    - | at=11.15,0.01,-54.95 floor=0.3,10.3,#f4b942
    - | at=23.35,0.01,-54.95 floor=0.3,10.3,#f4b942
    - | at=14,0,-58.59
      - | at=0,0,0.62 wall=0.4,0.6,#4a3a66,0.6 box=1,0.6,0.6 boxat=0,0.3,0 click=1010
      - | at=0,0.6,0.62 pic=🍰 scale=0.7 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1010
    - | at=17.5,0,-58.59
      - | at=0,0,0.62 wall=0.4,0.6,#4a3a66,0.6 box=1,0.6,0.6 boxat=0,0.3,0 click=1010
      - | at=0,0.6,0.62 pic=🍾 scale=0.7 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1010
    - | at=21,0,-58.59
      - | at=0,0,0.62 wall=0.4,0.6,#4a3a66,0.6 box=1,0.6,0.6 boxat=0,0.3,0 click=1010
      - | at=0,0.6,0.62 pic=🍰 scale=0.7 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1010
    - | at=15.8,0,-51.2
      - | at=0,0,-0.62 wall=0.4,0.6,#4a3a66,0.6 box=1,0.6,0.6 boxat=0,0.3,0 click=1010
      - | at=0,0.6,-0.62 pic=🍾 scale=0.7 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1010
    - | at=19.3,0,-51.2
      - | at=0,0,-0.62 wall=0.4,0.6,#4a3a66,0.6 box=1,0.6,0.6 boxat=0,0.3,0 click=1010
      - | at=0,0.6,-0.62 pic=🍰 scale=0.7 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1010
    - | at=21,1.2,-51.68 inscene=steady tight price=1010 click=1010
      no | offer
        - | img 34x34 = 🪙
        price | text
      yes | offer green off
        - | img 34x34 = 🪙
        price | text
    - | at=17.25,1,-54.95 fx=✨ loop
  speed_1011 | at=19,1,-33.2 fx=⚡ loop effect=1011
  fx_unlock7
    - | at=19,0.01,-38.85 floor=16,0.3,#f4b942
    - | at=19,0.01,-27.55 floor=16,0.3,#f4b942
    - | at=11.15,0.01,-33.2 floor=0.3,11,#f4b942
    - | at=26.85,0.01,-33.2 floor=0.3,11,#f4b942
    - | at=13.2,0,-35.6
      - | at=0,0,-0.62 wall=1.28,0.85,#4a3a66,0.42 box=1.7,0.85,0.42 boxat=0,0.42,0 click=1011
      - | at=0,0.85,-0.62 pic=🍸 scale=0.75 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1011
      - | at=0,0,-1.2 pic=scene/barkeeper scale=1 paint=#4a3a66b8 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1011
    - | at=16.1,0,-35.6
      - | at=0,0,-0.62 wall=1.28,0.85,#4a3a66,0.42 box=1.7,0.85,0.42 boxat=0,0.42,0 click=1011
      - | at=0,0.85,-0.62 pic=🍹 scale=0.75 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1011
      - | at=0,0,-1.2 pic=scene/barkeeper scale=1 paint=#4a3a66b8 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1011
    - | at=19,0,-35.6
      - | at=0,0,-0.62 wall=1.28,0.85,#4a3a66,0.42 box=1.7,0.85,0.42 boxat=0,0.42,0 click=1011
      - | at=0,0.85,-0.62 pic=🍷 scale=0.75 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1011
      - | at=0,0,-1.2 pic=scene/barkeeper scale=1 paint=#4a3a66b8 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1011
    - | at=21.9,0,-35.6
      - | at=0,0,-0.62 wall=1.28,0.85,#4a3a66,0.42 box=1.7,0.85,0.42 boxat=0,0.42,0 click=1011
      - | at=0,0.85,-0.62 pic=🍺 scale=0.75 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1011
      - | at=0,0,-1.2 pic=scene/barkeeper scale=1 paint=#4a3a66b8 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1011
    - | at=24.8,0,-35.6
      - | at=0,0,-0.62 wall=1.28,0.85,#4a3a66,0.42 box=1.7,0.85,0.42 boxat=0,0.42,0 click=1011
      - | at=0,0.85,-0.62 pic=🥂 scale=0.75 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1011
      - | at=0,0,-1.2 pic=scene/barkeeper scale=1 paint=#4a3a66b8 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1011
    - | at=20.6,1.2,-33.2 inscene=steady tight price=1011 click=1011
      no | offer
        - | img 34x34 = 🪙
        price | text
      yes | offer green off
        - | img 34x34 = 🪙
        price | text
    - | at=19,1,-33.2 fx=✨ loop
  speed_1012 | at=30.7,1,-33.2 fx=⚡ loop effect=1012
  kandianying_0 | at=31.82,1,-29.2 fx=🍿 loop
  kandianying_1 | at=31.82,1,-31.35 fx=🍿 loop
  kandianying_2 | at=31.82,1,-33.5 fx=🍿 loop
  kandianying_3 | at=31.82,1,-35.65 fx=🍿 loop
  kandianying_4 | at=31.82,1,-37.8 fx=🍿 loop
  fx_unlock8
    - | at=30.7,0.01,-38.85 floor=7.4,0.3,#f4b942
    - | at=30.7,0.01,-27.55 floor=7.4,0.3,#f4b942
    - | at=27.15,0.01,-33.2 floor=0.3,11,#f4b942
    - | at=34.25,0.01,-33.2 floor=0.3,11,#f4b942
    - | at=31.82,0,-29.2
      - | at=0.15,0,-0.15 pic=🛋️ scale=1.8 paint=#4a3a66b8
      - | at=-0.95,0.1,0 pic=📺 scale=1.5 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1012
    - | at=31.82,0,-31.35
      - | at=0.15,0,-0.15 pic=🛋️ scale=1.8 paint=#4a3a66b8
      - | at=-0.95,0.1,0 pic=📺 scale=1.5 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1012
    - | at=31.82,0,-33.5
      - | at=0.15,0,-0.15 pic=🛋️ scale=1.8 paint=#4a3a66b8
      - | at=-0.95,0.1,0 pic=📺 scale=1.5 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1012
    - | at=31.82,0,-35.65
      - | at=0.15,0,-0.15 pic=🛋️ scale=1.8 paint=#4a3a66b8
      - | at=-0.95,0.1,0 pic=📺 scale=1.5 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1012
    - | at=31.82,0,-37.8
      - | at=0.15,0,-0.15 pic=🛋️ scale=1.8 paint=#4a3a66b8
      - | at=-0.95,0.1,0 pic=📺 scale=1.5 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1012
    - | at=32.18,1.2,-32.04 inscene=steady tight price=1012 click=1012
      no | offer
        - | img 34x34 = 🪙
        price | text
      yes | offer green off
        - | img 34x34 = 🪙
        price | text
    - | at=30.7,1,-33.2 fx=✨ loop
  speed_1013 | at=-1.2,1,-55.45 fx=⚡ loop effect=1013
  fx_dance_0 | at=1.85,1,-54.09 fx=🎶 loop
  fx_dance_1 | at=-1.3,1,-54.4 fx=🎶 loop
  fx_dance_2 | at=-4.6,1,-55.9 fx=🎶 loop
  fx_dance_3 | at=0.3,1,-51.9 fx=🎶 loop
  fx_dance_4 | at=-3,1,-51.9 fx=🎶 loop
  fx_unlock9
    - | at=-1.2,0.01,-60.25 floor=13.6,0.3,#f4b942
    - | at=-1.2,0.01,-50.65 floor=13.6,0.3,#f4b942
    - | at=-7.85,0.01,-55.45 floor=0.3,9.3,#f4b942
    - | at=5.45,0.01,-55.45 floor=0.3,9.3,#f4b942
    - | at=1.85,0,-54.09
      - | at=0,0,-0.8 pic=🔊 scale=1.1 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1013
    - | at=-1.3,0,-54.4
      - | at=0,0,-0.8 pic=🔊 scale=1.1 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1013
    - | at=-4.6,0,-55.9
      - | at=0,0,-0.8 pic=🔊 scale=1.1 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1013
    - | at=0.3,0,-51.9
      - | at=0,0,-0.8 pic=🔊 scale=1.1 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1013
    - | at=-3,0,-51.9
      - | at=0,0,-0.8 pic=🔊 scale=1.1 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1013
    - | at=2.88,1.2,-52.48 inscene=steady tight price=1013 click=1013
      no | offer
        - | img 34x34 = 🪙
        price | text
      yes | offer green off
        - | img 34x34 = 🪙
        price | text
    - | at=-1.2,1,-55.45 fx=✨ loop
invitation | invites
  - | upwards off click=1003
    - | text = ▲

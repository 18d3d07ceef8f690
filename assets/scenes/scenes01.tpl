# Written by tools/layout.py.
Camera
garden
  - | at=-31.9,-0.09,29.4 water=241.8,250.4,#5cc3ee,#7fd3f4
  - | at=-31.1,-0.08,28.6 floor=103.4,112,#c9eefb
  - | at=-31.65,-0.07,29.15 floor=102.3,110.9,#ffffff
  - | at=-31.9,-0.07,29.4 floor=101.8,110.4,#f8e4b6,#f3dba6
  - | at=-34.65,-0.06,32.15 floor=96.3,104.9,#b9e193,#b0db88
  - | at=-34.65,-0.05,23 floor=97,5.3,#f6ecd4
  - | at=-19.7,-0.05,32.5 floor=5.3,106.3,#f6ecd4
  - | at=-34.65,-0.04,23 floor=96.3,4.6,#8b90a6
  - | at=-19.7,-0.04,32.5 floor=4.6,105.6,#8b90a6
  - | at=-15.2,-0.03,23 floor=1.4,0.16,#ffffff
  - | at=-19.7,-0.03,18.5 floor=0.16,1.4,#ffffff
  - | at=-12.2,-0.03,23 floor=1.4,0.16,#ffffff
  - | at=-19.7,-0.03,15.5 floor=0.16,1.4,#ffffff
  - | at=-9.2,-0.03,23 floor=1.4,0.16,#ffffff
  - | at=-19.7,-0.03,12.5 floor=0.16,1.4,#ffffff
  - | at=-6.2,-0.03,23 floor=1.4,0.16,#ffffff
  - | at=-19.7,-0.03,9.5 floor=0.16,1.4,#ffffff
  - | at=-3.2,-0.03,23 floor=1.4,0.16,#ffffff
  - | at=-19.7,-0.03,6.5 floor=0.16,1.4,#ffffff
  - | at=-0.2,-0.03,23 floor=1.4,0.16,#ffffff
  - | at=-19.7,-0.03,3.5 floor=0.16,1.4,#ffffff
  - | at=2.8,-0.03,23 floor=1.4,0.16,#ffffff
  - | at=-19.7,-0.03,0.5 floor=0.16,1.4,#ffffff
  - | at=5.8,-0.03,23 floor=1.4,0.16,#ffffff
  - | at=-19.7,-0.03,-2.5 floor=0.16,1.4,#ffffff
  - | at=8.8,-0.03,23 floor=1.4,0.16,#ffffff
  - | at=-19.7,-0.03,-5.5 floor=0.16,1.4,#ffffff
  - | at=11.8,-0.03,23 floor=1.4,0.16,#ffffff
  - | at=-19.7,-0.03,-8.5 floor=0.16,1.4,#ffffff
  - | at=-19.7,-0.03,-11.5 floor=0.16,1.4,#ffffff
  - | at=-19.7,-0.03,-14.5 floor=0.16,1.4,#ffffff
  - | at=-19.7,-0.03,-17.5 floor=0.16,1.4,#ffffff
  - | at=-1.8,-0.03,18.65 floor=30.6,3.5,#efe2c0,#e6d6ae
  - | at=-20.8,0,11.7 pic=🚕 scale=1.5
  - | at=-18.6,0,0.7 pic=🚌 scale=2.6
  - | at=-20.7,0,-7.3 pic=🛵 scale=1.4
  - | at=-18.6,0,-15.3 pic=🚙 scale=1.5
  - | at=-8.36,0,22.3 pic=🚌 scale=2.6
  - | at=-7.08,0,20.4 pic=🚏 scale=1.7
  - | at=5.95,0,22.3 pic=🚌 scale=2.6
  - | at=8.43,0,20.4 pic=🚏 scale=1.7
  - | at=-7.9,-0.03,15.95 floor=3,2.5,#efe2c0,#e6d6ae
  - | at=-7.9,-0.02,16.15 floor=1.6,2.9,#e9b65c
  - | at=-7.9,-0.01,16.08 floor=1.3,2.75,#cf5148
  - | at=-9.15,0,15.1 pic=🏮 scale=1.4
  - | at=-6.65,0,15.1 pic=🏮 scale=1.4
  - | at=-13.6,0,8.73 pic=🌿 scale=0.95
  - | at=-13.6,0,9.8 pic=🌷 scale=0.85
  - | at=-13.6,0,10.87 pic=🌿 scale=0.95
  - | at=-13.6,0,11.93 pic=🌻 scale=0.85
  - | at=-13.6,0,13 pic=🌿 scale=0.95
  - | at=-13.6,0,14.07 pic=🌺 scale=0.85
  - | at=-12.24,0,15.4 pic=🌿 scale=0.95
  - | at=-11.12,0,15.4 pic=🌷 scale=0.85
  - | at=-10,0,15.4 pic=🌿 scale=0.95
  - | at=-5.52,0,15.4 pic=🌿 scale=0.95
  - | at=-4.4,0,15.4 pic=🌼 scale=0.85
  - | at=-3.28,0,15.4 pic=🌿 scale=0.95
  - | at=-2.16,0,15.4 pic=🌷 scale=0.85
  - | at=-13.6,0,4.87 pic=🌿 scale=0.95
  - | at=-13.6,0,6.2 pic=🌷 scale=0.85
  - | at=-13.6,0,7.53 pic=🌿 scale=0.95
  - | at=-13.6,0,-7.64 pic=🌿 scale=0.95
  - | at=-13.6,0,-6.51 pic=🌷 scale=0.85
  - | at=-13.6,0,-5.38 pic=🌿 scale=0.95
  - | at=-13.6,0,-4.25 pic=🌻 scale=0.85
  - | at=-13.6,0,-3.13 pic=🌿 scale=0.95
  - | at=-13.6,0,-2 pic=🌺 scale=0.85
  - | at=-13.6,0,-0.87 pic=🌿 scale=0.95
  - | at=-13.6,0,0.25 pic=🌼 scale=0.85
  - | at=-13.6,0,1.38 pic=🌿 scale=0.95
  - | at=-13.6,0,2.51 pic=🌷 scale=0.85
  - | at=-13.6,0,3.64 pic=🌿 scale=0.95
  - | at=-0.42,0,5 pic=🌻 scale=0.85
  - | at=0.66,0,5 pic=🌿 scale=0.95
  - | at=1.77,0,5 pic=🌿 scale=0.95
  - | at=2.9,0,5 pic=🌷 scale=0.85
  - | at=4.03,0,5 pic=🌿 scale=0.95
  - | at=5.17,0,5 pic=🌻 scale=0.85
  - | at=6.3,0,5 pic=🌿 scale=0.95
  - | at=7.43,0,5 pic=🌺 scale=0.85
  - | at=-7.3,0,-14.25 pic=🌿 scale=0.95
  - | at=-7.3,0,-13.15 pic=🌷 scale=0.85
  - | at=-7.3,0,-12.05 pic=🌿 scale=0.95
  - | at=-7.3,0,-10.95 pic=🌻 scale=0.85
  - | at=-7.3,0,-9.85 pic=🌿 scale=0.95
  - | at=-7.3,0,-8.75 pic=🌺 scale=0.85
  - | at=17,0,-22.6 pic=🌴 scale=4
  - | at=12.8,0,-23.8 pic=🏖 scale=2.6
  - | at=17,0,-19.6 pic=🏖 scale=2.6
  - | at=8.6,0,-22.6 pic=🌴 scale=3.6
  - | at=15.8,0,-15.4 pic=🌴 scale=3.6
  - | at=4.4,0,-23.8 pic=⛱ scale=1.9
  - | at=17,0,-11.2 pic=⛱ scale=1.9
  - | at=0.2,0,-22.6 pic=🌴 scale=4
  - | at=15.8,0,-7 pic=🌴 scale=4
  - | at=-4,0,-23.8 pic=🏖 scale=2.6
  - | at=17,0,-2.8 pic=🏖 scale=2.6
  - | at=-8.2,0,-22.6 pic=🌴 scale=3.6
  - | at=15.8,0,1.4 pic=🌴 scale=3.6
  - | at=-12.4,0,-23.8 pic=⛱ scale=1.9
  - | at=17,0,5.6 pic=⛱ scale=1.9
  - | at=-16.6,0,-22.6 pic=🌴 scale=4
  - | at=15.8,0,9.8 pic=🌴 scale=4
  - | at=-20.8,0,-23.8 pic=🏖 scale=2.6
  - | at=17,0,14 pic=🏖 scale=2.6
  - | at=-25,0,-22.6 pic=🌴 scale=3.6
  - | at=-29.2,0,-23.8 pic=⛱ scale=1.9
  - | at=17,0,22.4 pic=⛱ scale=1.9
  - | at=-33.4,0,-22.6 pic=🌴 scale=4
  - | at=15.8,0,26.6 pic=🌴 scale=4
  - | at=-37.6,0,-23.8 pic=🏖 scale=2.6
  - | at=17,0,30.8 pic=🏖 scale=2.6
  - | at=-41.8,0,-22.6 pic=🌴 scale=3.6
  - | at=15.8,0,35 pic=🌴 scale=3.6
  - | at=-46,0,-23.8 pic=⛱ scale=1.9
  - | at=17,0,39.2 pic=⛱ scale=1.9
  - | at=-50.2,0,-22.6 pic=🌴 scale=4
  - | at=15.8,0,43.4 pic=🌴 scale=4
  - | at=-54.4,0,-23.8 pic=🏖 scale=2.6
  - | at=17,0,47.6 pic=🏖 scale=2.6
  - | at=-58.6,0,-22.6 pic=🌴 scale=3.6
  - | at=15.8,0,51.8 pic=🌴 scale=3.6
  - | at=-62.8,0,-23.8 pic=⛱ scale=1.9
  - | at=17,0,56 pic=⛱ scale=1.9
  - | at=-67,0,-22.6 pic=🌴 scale=4
  - | at=15.8,0,60.2 pic=🌴 scale=4
  - | at=-71.2,0,-23.8 pic=🏖 scale=2.6
  - | at=17,0,64.4 pic=🏖 scale=2.6
  - | at=-75.4,0,-22.6 pic=🌴 scale=3.6
  - | at=15.8,0,68.6 pic=🌴 scale=3.6
  - | at=-79.6,0,-23.8 pic=⛱ scale=1.9
  - | at=17,0,72.8 pic=⛱ scale=1.9
  - | at=15.8,0,77 pic=🌴 scale=4
  - | at=17,0,81.2 pic=🏖 scale=2.6
  - | at=5,-0.09,-31.8 pic=⛵ scale=3.6
  - | at=24,-0.09,-8.8 pic=⛵ scale=3
  - | at=-15,-0.09,-33.8 pic=🚤 scale=2
  - | at=26,-0.09,14.2 pic=🛥 scale=3
  - | at=-33,-0.09,-34.8 pic=⛵ scale=3.4
  - | at=6.07,0,29.13 pic=🌴 scale=3.27
  - | at=11.07,0,11.75 pic=🌲 scale=3.72
  - | at=-14.01,0,37.68 pic=🌳 scale=3.2
  - | at=-9.3,0,-12.87 pic=🌻 scale=0.82
  - | at=8.91,0,42.47 pic=🌴 scale=3.56
  - | at=0.92,0,6.18 pic=🌿 scale=0.8
  - | at=-25.48,0,1.15 pic=🌴 scale=3.32
  - | at=4.84,0,15.22 pic=🌲 scale=3.36
  - | at=6.28,0,37.89 pic=🌴 scale=3.66
  - | at=-28.13,0,-1.98 pic=🌳 scale=3.12
  - | at=-24.64,0,-9.95 pic=🌳 scale=2.91
  - | at=-5.1,0,38.85 pic=🌳 scale=3.26
  - | at=-23.68,0,-5.84 pic=🌳 scale=3.91
  - | at=-27.86,0,7.9 pic=🌳 scale=3.84
  - | at=-25.91,0,-14.7 pic=🌲 scale=3.3
  - | at=-23.96,0,39.58 pic=🌳 scale=2.89
  - | at=-0.66,0,38.22 pic=🌲 scale=3.5
  - | at=-5.65,0,-18.51 pic=🌳 scale=3.48
  - | at=-27.5,0,36.4 pic=🌴 scale=3.8
  - | at=0.17,0,9.22 pic=🌿 scale=0.82
  - | at=-15.91,0,10.53 pic=🌼 scale=0.81
  - | at=11.96,0,6.38 pic=🌴 scale=3.47
  - | at=-9.16,0,39.66 pic=🌳 scale=3.26
  - | at=8.94,0,31.81 pic=🌳 scale=3.86
  - | at=-24.93,0,30.5 pic=🌳 scale=3.27
  - | at=-13.89,0,43.92 pic=🌳 scale=3.07
  - | at=-9.22,0,34.43 pic=🌲 scale=3.14
  - | at=-24.01,0,12.51 pic=🌳 scale=3.46
  - | at=-12.91,0,-13.03 pic=🌲 scale=3.37
  - | at=-23.89,0,6.13 pic=🌳 scale=3.29
  - | at=5.62,0,44.48 pic=🌳 scale=3.23
  - | at=9.66,0,-18.68 pic=🌲 scale=3.62
  - | at=-12.96,0,30.31 pic=🌴 scale=3.32
  - | at=-1.94,0,42.65 pic=🌲 scale=3.6
  - | at=-7.36,0,30.89 pic=🌳 scale=2.9
  - | at=1.53,0,-17.34 pic=🌴 scale=3.55
  - | at=-13.96,0,-17.42 pic=🌲 scale=3.18
  - | at=-1.58,0,27.48 pic=🌳 scale=3.78
  - | at=-27.65,0,-6 pic=🌲 scale=3.38
  - | at=-14.74,0,14.14 pic=🌺 scale=0.82
  - | at=12.49,0,36.49 pic=🌲 scale=3.55
  - | at=0.31,0,13.42 pic=🌲 scale=3.58
  - | at=7.67,0,6.99 pic=🌿 scale=0.83
  - | at=-28.42,0,12.35 pic=🌴 scale=3.27
  - | at=9.79,0,1.12 pic=🌴 scale=3.32
  - | at=12.14,0,-10.64 pic=🌳 scale=3.38
  - | at=10.18,0,-5.97 pic=🌲 scale=3.55
  - | at=-28.29,0,41.12 pic=🌲 scale=3.11
  - | at=1.88,0,34.27 pic=🌳 scale=3.34
  - | at=-6.07,0,43.15 pic=🌲 scale=3.7
  - | at=12.29,0,29.4 pic=🌲 scale=3.32
  - | at=-28.76,0,-10.31 pic=🌳 scale=3.56
  - | at=-2.51,0,31.72 pic=🌳 scale=3.46
  - | at=-28.01,0,27.68 pic=🌳 scale=3.06
  - | at=5.15,0,6.14 pic=🌷 scale=0.73
  - | at=-14.93,0,4.86 pic=🌿 scale=0.74
  - | at=6.99,0,11.35 pic=🌲 scale=3.14
  - | at=2.24,0,41.65 pic=🌴 scale=3.92
  - | at=-8.3,0,-9.64 pic=🌿 scale=0.82
  - | at=-27.11,0,-18.35 pic=🌳 scale=3.45
  - | at=-14.98,0,-9.09 pic=🌲 scale=3.48
  - | at=-15.64,0,-5.24 pic=🌺 scale=0.77
  - | at=-14.48,0,0.75 pic=🌿 scale=0.83
  - | at=-9.24,0,27.54 pic=🌲 scale=3.27
  - | at=10.79,0,-14.23 pic=🌲 scale=3.67
  - | at=-15.09,0,7.81 pic=🌺 scale=0.85
  - | at=12.44,0,44.08 pic=🌳 scale=3.21
  - | at=6.04,0,-15.82 pic=🌿 scale=0.84
  - | at=-15.22,0,-1.41 pic=🌷 scale=0.77
  - | at=-9.22,0,-16.29 pic=🌳 scale=3.42
  - | at=-15.02,0,33.74 pic=🌴 scale=3.26
  - | at=-25.4,0,43.6 pic=🌲 scale=3.64
  - | at=-28.41,0,3.82 pic=🌳 scale=3.92
  - | at=10.04,0,15.41 pic=🌳 scale=3.8
  - | at=-24.32,0,34.31 pic=🌲 scale=3.29
  - | at=5.2,0,-18.84 pic=🌳 scale=3.14
  - | at=-5.1,0,35.02 pic=🌲 scale=3.5
  - | at=-2.54,0,-16.2 pic=🌳 scale=2.95
  - | at=-15.62,0,27.58 pic=🌴 scale=3.7
  - | at=-28.55,0,32.14 pic=🌲 scale=3.34
  - | at=-16.07,0,2.87 pic=🌺 scale=0.76
  - | at=12.28,0,-2.61 pic=🌳 scale=2.99
  - | at=2.22,0,30.09 pic=🌲 scale=3.55
  - | at=-10.52,0,-9.8 pic=🌻 scale=0.77
  - | at=3.6,0,10.4 pic=⛲ scale=3
plots
  plot_1006
    - | at=4.6,-0.01,-5.1 floor=6.8,6.2,#f7d9b8,#f3cea9
    - | at=4.6,-0.01,-8.09 floor=6.8,0.22,#ffffff
    - | at=4.6,-0.01,-2.11 floor=6.8,0.22,#ffffff
    - | at=1.31,-0.01,-5.1 floor=0.22,5.76,#ffffff
    - | at=7.89,-0.01,-5.1 floor=0.22,5.76,#ffffff
    - | at=2.9,0,-6.8
      - | at=0.15,0,-0.15 pic=🪵 scale=1.25 paint=#ffffffb4
      - | at=0.65,0,-0.5 pic=🪣 scale=0.6 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1006
    - | at=4.7,0,-6.8
      - | at=0.15,0,-0.15 pic=🪵 scale=1.25 paint=#ffffffb4
      - | at=0.65,0,-0.5 pic=🪣 scale=0.6 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1006
    - | at=6.5,0,-6.8
      - | at=0.15,0,-0.15 pic=🪵 scale=1.25 paint=#ffffffb4
      - | at=0.65,0,-0.5 pic=🪣 scale=0.6 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1006
    - | at=4.2,0,-3.4
      - | at=0.15,0,-0.15 pic=🪵 scale=1.25 paint=#ffffffb4
      - | at=-0.65,0,0.5 pic=🪣 scale=0.6 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1006
    - | at=6.5,0,-3.4
      - | at=0.15,0,-0.15 pic=🪵 scale=1.25 paint=#ffffffb4
      - | at=-0.65,0,0.5 pic=🪣 scale=0.6 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1006
    - | at=4.6,0,-5.1 pic=🔥 scale=3.2 paint=#ffffff50
    - | at=4.6,0,-5.1 locked price=1006 click=1006
      - | img 20x20 = 🔒
      price | text
    - | at=4.6,0,-5.1 box=6.8,0.4,6.2 boxat=0,0,0 click=1006
  plot_1007
    - | at=0.75,-0.01,-11.5 floor=14.5,6.6,#eaf5d7,#deefc5
    - | at=0.75,-0.01,-14.69 floor=14.5,0.22,#ffffff
    - | at=0.75,-0.01,-8.31 floor=14.5,0.22,#ffffff
    - | at=-6.39,-0.01,-11.5 floor=0.22,6.16,#ffffff
    - | at=7.89,-0.01,-11.5 floor=0.22,6.16,#ffffff
    - | at=-4.6,0,-13.18
      - | at=0.15,0,-0.15 pic=🪑 scale=1.3 paint=#ffffffb4
      - | at=0,0,-0.62 wall=1.03,0.7,#f1dbc6,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
      - | at=0,0.7,-0.62 pic=🍜 scale=0.85 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1007
    - | at=-1.9,0,-13.18
      - | at=0.15,0,-0.15 pic=🪑 scale=1.3 paint=#ffffffb4
      - | at=0,0,-0.62 wall=1.03,0.7,#f1dbc6,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
      - | at=0,0.7,-0.62 pic=🍣 scale=0.85 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1007
    - | at=0.8,0,-13.18
      - | at=0.15,0,-0.15 pic=🪑 scale=1.3 paint=#ffffffb4
      - | at=0,0,-0.62 wall=1.03,0.7,#f1dbc6,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
      - | at=0,0.7,-0.62 pic=🍱 scale=0.85 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1007
    - | at=3.5,0,-13.18
      - | at=0.15,0,-0.15 pic=🪑 scale=1.3 paint=#ffffffb4
      - | at=0,0,-0.62 wall=1.03,0.7,#f1dbc6,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
      - | at=0,0.7,-0.62 pic=🥟 scale=0.85 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1007
    - | at=6.2,0,-13.18
      - | at=0.15,0,-0.15 pic=🪑 scale=1.3 paint=#ffffffb4
      - | at=0,0,-0.62 wall=1.03,0.7,#f1dbc6,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
      - | at=0,0.7,-0.62 pic=🍛 scale=0.85 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1007
    - | at=0.75,0,-11.5 pic=🍜 scale=3.2 paint=#ffffff50
    - | at=0.75,0,-12.16 locked price=1007 click=1007
      - | img 20x20 = 🔒
      price | text
    - | at=0.75,0,-11.5 box=14.5,0.4,6.6 boxat=0,0,0 click=1007
centre
  - | at=-7.2,0,11.4 floor=11.2,6.4,#fbe6bd,#f6dba8
  - | at=-9.9,0,6.2 floor=5.8,4,#fbd3de,#f7c2d1
  - | at=-4.3,0,6.2 floor=5.4,4,#fbd3de,#f7c2d1
  - | at=-5.8,0,-2 floor=14,12.4,#f6fafe,#e4eef8
  - | at=-7.2,0,-6.55 floor=11.2,3.3,#c4e8fb,#aedcf7
  - | at=4.6,0,1.1 floor=6.8,6.2,#dccff6,#cdbcf0
  - | at=-10.8,0,14.6 wall=4,0.35,#f6e6cc,0.24
  - | at=-6.75,0,14.6 wall=0.5,0.35,#f6e6cc,0.24
  - | at=-4.05,0,14.6 wall=4.9,0.35,#f6e6cc,0.24
  - | at=-12.5,0,8.2 wall=0.6,0.7,#e9b877,0.24
  - | at=-8.7,0,8.2 wall=3.4,0.7,#e9b877,0.24
  - | at=-6.75,0,8.2 wall=0.5,0.7,#e9b877,0.24
  - | at=-5.95,0,8.2 wall=1.1,0.7,#e9b877,0.24
  - | at=-2.6,0,8.2 wall=2,0.7,#e9b877,0.24
  - | at=-1.6,0,11.4 turn=90 wall=6.4,2.1,#e9b877,0.24
  - | at=-12.8,0,11.4 turn=90 wall=6.4,0.35,#f6e6cc,0.24
  - | at=-12.3,0,4.2 wall=1,0.7,#f29db8,0.24 box=1.24,0.7,0.24 boxat=0,0.35,0 click=1001
  - | at=-8.5,0,4.2 wall=3,0.7,#f29db8,0.24 box=3.24,0.7,0.24 boxat=0,0.35,0 click=1001
  - | at=-7,0,6.2 turn=90 wall=4,0.7,#f29db8,0.24 box=4.24,0.7,0.24 boxat=0,0.35,0 click=1001
  - | at=-12.8,0,6.2 turn=90 wall=4,0.35,#f6e6cc,0.24
  - | at=-6.75,0,4.2 wall=0.5,0.7,#f29db8,0.24 box=0.74,0.7,0.24 boxat=0,0.35,0 click=1001
  - | at=-5.3,0,4.2 wall=2.4,0.7,#f29db8,0.24 box=2.64,0.7,0.24 boxat=0,0.35,0 click=1001
  - | at=-1.95,0,4.2 wall=0.7,0.7,#f29db8,0.24 box=0.94,0.7,0.24 boxat=0,0.35,0 click=1001
  - | at=-1.6,0,6.2 turn=90 wall=4,2.1,#f29db8,0.24 box=4.24,2.1,0.24 boxat=0,1.05,0 click=1001
  - | at=-0.2,0,4.2 wall=2.8,0.35,#f6e6cc,0.24
  - | at=-9.9,0,-8.2 wall=5.8,2.1,#a9d3f2,0.24 box=6.04,2.1,0.24 boxat=0,1.05,0 click=1003
  - | at=-6.75,0,-8.2 wall=0.5,2.1,#a9d3f2,0.24 box=0.74,2.1,0.24 boxat=0,1.05,0 click=1003
  - | at=-4,0,-8.2 wall=5,0.7,#a9d3f2,0.24 box=5.24,0.7,0.24 boxat=0,0.35,0 click=1003
  - | at=0.75,0,-8.2 wall=0.9,0.7,#a9d3f2,0.24
  - | at=1.2,0,-7.15 turn=90 wall=2.1,0.7,#a9d3f2,0.24
  - | at=1.2,0,-3.15 turn=90 wall=2.3,0.7,#a9d3f2,0.24
  - | at=1.2,0,-0.9 turn=90 wall=2.2,0.7,#a9d3f2,0.24
  - | at=1.2,0,3.1 turn=90 wall=2.2,0.7,#a9d3f2,0.24
  - | at=-12.8,0,-6.55 turn=90 wall=3.3,0.35,#f6e6cc,0.24
  - | at=-12.8,0,-3.45 turn=90 wall=2.9,0.35,#f6e6cc,0.24
  - | at=-12.8,0,1.1 turn=90 wall=6.2,0.35,#f6e6cc,0.24
  - | at=4.6,0,4.2 wall=6.8,0.35,#f6e6cc,0.24
  - | at=4.6,0,-2 wall=6.8,0.7,#a58ee0,0.24 box=7.04,0.7,0.24 boxat=0,0.35,0 click=1004
  - | at=8,0,1.1 turn=90 wall=6.2,2.1,#a58ee0,0.24 box=6.44,2.1,0.24 boxat=0,1.05,0 click=1004
  - | at=-6.6,0,-0.9 floor=8.7,6.9,#9fd6f5
  - | at=-6.6,0.01,-0.9 floor=8.4,6.6,#d6f0fd,#bfe5fa
  - | at=-6.6,0.01,-0.9 water=6.8,5
  click_1002 | at=-6.6,0,-0.9 box=6.8,0.4,5 boxat=0,0,0 click=1002
    centerPoint | at=0,0.5,0
  - | at=-1,0,-0.9 floor=3.2,3.2,#8fcdf1
  - | at=-1,0.01,-0.9 floor=2.4,2.4,#ffffff
  - | at=-1,0.01,-0.9 floor=1.6,1.6,#f6c667
  - | at=-1,0.01,-0.9 floor=0.8,0.8,#8fcdf1
  - | at=-12,0,3.4 pic=🪴 scale=1.7
  - | at=0.4,0,3.4 pic=🪴 scale=1.7
  - | at=-11.5,0,-2.4 pic=🧺 scale=0.9
  - | at=-11.5,0,-1.1 pic=🧺 scale=0.9
  - | at=-11.5,0,0.2 pic=🧺 scale=0.9
  - | at=-11.5,0,1.5 pic=🧺 scale=0.9
  - | at=-12.06,0,4.59 wall=0.42,1.35,#3fbdb6,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-11.85,0.6,4.86 pic=🟡 scale=0.16
  - | at=-10.16,0,4.59 wall=0.42,1.35,#3fbdb6,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-9.95,0.6,4.86 pic=🟡 scale=0.16
  - | at=-9.21,0,4.59 wall=0.42,1.35,#35aca8,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-9,0.6,4.86 pic=🟡 scale=0.16
  - | at=-8.26,0,4.59 wall=0.42,1.35,#3fbdb6,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-8.05,0.6,4.86 pic=🟡 scale=0.16
  - | at=-7.39,0,5.39 turn=90 wall=0.42,1.35,#35aca8,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-7.66,0.6,5.2 pic=🟡 scale=0.16
  - | at=-7.39,0,6.34 turn=90 wall=0.42,1.35,#3fbdb6,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-7.66,0.6,6.15 pic=🟡 scale=0.16
  - | at=-7.39,0,7.29 turn=90 wall=0.42,1.35,#35aca8,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-7.66,0.6,7.1 pic=🟡 scale=0.16
  - | at=-9.9,0,6.2 wall=1,0.4,#d8995c,0.4 box=1.4,0.4,0.4 boxat=0,0.2,0 click=1001
  - | at=-10.2,0.4,6.2 pic=🧺 scale=0.6
  - | at=-9.55,0.4,6.2 pic=👕 scale=0.5
  - | at=-6.26,0,4.59 wall=0.42,1.35,#3fbdb6,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-6.05,0.6,4.86 pic=🟡 scale=0.16
  - | at=-5.31,0,4.59 wall=0.42,1.35,#35aca8,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-5.1,0.6,4.86 pic=🟡 scale=0.16
  - | at=-2.46,0,4.59 wall=0.42,1.35,#3fbdb6,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-2.25,0.6,4.86 pic=🟡 scale=0.16
  - | at=-1.99,0,5.39 turn=90 wall=0.42,1.35,#35aca8,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-2.26,0.6,5.2 pic=🟡 scale=0.16
  - | at=-1.99,0,6.34 turn=90 wall=0.42,1.35,#3fbdb6,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-2.26,0.6,6.15 pic=🟡 scale=0.16
  - | at=-1.99,0,7.29 turn=90 wall=0.42,1.35,#35aca8,0.46 box=0.88,1.35,0.46 boxat=0,0.68,0 click=1001
  - | at=-2.26,0.6,7.1 pic=🟡 scale=0.16
  - | at=-2.7,0,6.2 wall=1,0.4,#d8995c,0.4 box=1.4,0.4,0.4 boxat=0,0.2,0 click=1001
  - | at=-3,0.4,6.2 pic=🧺 scale=0.6
  - | at=-2.35,0.4,6.2 pic=👕 scale=0.5
  click_1001 | at=-9.9,0,6.2 box=5.8,0.4,4 boxat=0,0,0 click=1001
    centerPoint | at=0,0.5,0
  - | at=-4.3,0,6.2 box=5.4,0.4,4 boxat=0,0,0 click=1001
  - | at=-13.2,0,6.2 plate by=20,-46 click=1001
    - | img 20x20 = 🔑
    - | text says=locker_title
  - | at=-4.05,0,12.02 turn=90 wall=0.32,0.75,#c88a50,0.4
  - | at=-4.05,0.75,12.02 pic=🛎 scale=0.45
  casher_0 | at=-3.4,0,12 pic=scene/cashier scale=1 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1080
  - | at=-4.05,0,11.22 turn=90 wall=0.32,0.75,#c88a50,0.4
  - | at=-4.05,0.75,11.22 pic=🛎 scale=0.45
  casher_1 | at=-3.4,0,11.2 pic=scene/cashier scale=1 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1080
  - | at=-4.05,0,10.42 turn=90 wall=0.32,0.75,#c88a50,0.4
  - | at=-4.05,0.75,10.42 pic=🛎 scale=0.45
  casher_2 | at=-3.4,0,10.4 pic=scene/cashier scale=1 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1080
  - | at=-4.05,0,9.62 turn=90 wall=0.32,0.75,#c88a50,0.4
  - | at=-4.05,0.75,9.62 pic=🛎 scale=0.45
  casher_3 | at=-3.4,0,9.6 pic=scene/cashier scale=1 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1080
  click_1080 | at=-4.9,0,10.82 box=4.2,0.4,3.2 boxat=0,0,0 click=1080
    centerPoint | at=0,0.5,0
  - | at=-1.6,2.1,10.44 plate by=0,60 click=1080
    - | img 20x20 = 🪙
    - | text says=casher_title
  - | at=-12,0,13.8 pic=🪴 scale=1.7
  - | at=-2.4,0,9 pic=🪴 scale=1.7
  - | at=-2.4,0,13.8 pic=🪴 scale=1.7
  - | at=-0.4,0,3.5 wall=0.5,1.7,#e0564d,0.4
  - | at=-0.4,0.75,3.75 pic=🥤 scale=0.75
  s01_qian | at=-0.4,2.5,3.5
    - | bubble click=1079
      - | img 44x44 = 🪙
  click_1079 | at=-0.4,0,3.5 box=1.2,1.9,1.2 boxat=0,0.75,0 click=1079
    centerPoint | at=0,0.5,0
  click_1003 | at=-7.2,0,-6.55 box=11.2,0.4,3.3 boxat=0,0,0 click=1003
    centerPoint | at=0,0.5,0
  - | at=-1.6,1.1,-8.2 plate by=0,28 click=1003
    - | img 20x20 = 🚿
    - | text says=Build_1
  - | at=-7.49,0,-7.95 box=8.51,2.5,0.3 boxat=0,1.05,0 click=1003
  - | at=-11.75,0,-7.3 turn=90 wall=1.5,1.1,#e9f7ffc0,0.1 box=1.6,1.1,0.1 boxat=0,0.55,0 click=1003
  - | at=-10.05,0,-7.45 turn=90 wall=1.2,1.1,#e9f7ffc0,0.1 box=1.3,1.1,0.1 boxat=0,0.55,0 click=1003
  - | at=-8.35,0,-7.45 turn=90 wall=1.2,1.1,#e9f7ffc0,0.1 box=1.3,1.1,0.1 boxat=0,0.55,0 click=1003
  - | at=-6.64,0,-7.45 turn=90 wall=1.2,1.1,#e9f7ffc0,0.1 box=1.3,1.1,0.1 boxat=0,0.55,0 click=1003
  - | at=-4.94,0,-7.3 turn=90 wall=1.5,1.1,#e9f7ffc0,0.1 box=1.6,1.1,0.1 boxat=0,0.55,0 click=1003
  - | at=-3.24,0,-7.45 turn=90 wall=1.2,1.1,#e9f7ffc0,0.1 box=1.3,1.1,0.1 boxat=0,0.55,0 click=1003
  pale_linyu_0 | at=-4.09,0,-6.9
    - | at=0,0,-1.08 wall=1.2,1.7,#ffffff,0.1 box=1.3,1.7,0.1 boxat=0,0.85,0 click=1003
    - | at=0,1.05,-0.95 pic=🚿 scale=1.35 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1003
  linyu_0 | at=-4.09,0,-6.9 replaces=pale_linyu_0
    - | at=0,0,-1.08 wall=1.2,1.7,#ffffff,0.1 box=1.3,1.7,0.1 boxat=0,0.85,0 click=1003
    - | at=0,1.05,-0.95 pic=🚿 scale=1.35  box=0.6,1,0.6 boxat=0,0.5,0 click=1003
    - | at=0,1.5,0 scale=2.5 fx=🎉
  pale_linyu_1 | at=-5.79,0,-6.9
    - | at=0,0,-1.08 wall=1.2,1.7,#ffffff,0.1 box=1.3,1.7,0.1 boxat=0,0.85,0 click=1003
    - | at=0,1.05,-0.95 pic=🚿 scale=1.35 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1003
  linyu_1 | at=-5.79,0,-6.9 replaces=pale_linyu_1
    - | at=0,0,-1.08 wall=1.2,1.7,#ffffff,0.1 box=1.3,1.7,0.1 boxat=0,0.85,0 click=1003
    - | at=0,1.05,-0.95 pic=🚿 scale=1.35  box=0.6,1,0.6 boxat=0,0.5,0 click=1003
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_linyu_2 | at=-7.5,0,-6.9
    - | at=0,0,-1.08 wall=1.2,1.7,#ffffff,0.1 box=1.3,1.7,0.1 boxat=0,0.85,0 click=1003
    - | at=0,1.05,-0.95 pic=🚿 scale=1.35 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1003
  linyu_2 | at=-7.5,0,-6.9 replaces=pale_linyu_2
    - | at=0,0,-1.08 wall=1.2,1.7,#ffffff,0.1 box=1.3,1.7,0.1 boxat=0,0.85,0 click=1003
    - | at=0,1.05,-0.95 pic=🚿 scale=1.35  box=0.6,1,0.6 boxat=0,0.5,0 click=1003
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_linyu_3 | at=-9.2,0,-6.9
    - | at=0,0,-1.08 wall=1.2,1.7,#ffffff,0.1 box=1.3,1.7,0.1 boxat=0,0.85,0 click=1003
    - | at=0,1.05,-0.95 pic=🚿 scale=1.35 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1003
  linyu_3 | at=-9.2,0,-6.9 replaces=pale_linyu_3
    - | at=0,0,-1.08 wall=1.2,1.7,#ffffff,0.1 box=1.3,1.7,0.1 boxat=0,0.85,0 click=1003
    - | at=0,1.05,-0.95 pic=🚿 scale=1.35  box=0.6,1,0.6 boxat=0,0.5,0 click=1003
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_linyu_4 | at=-10.9,0,-6.9
    - | at=0,0,-1.08 wall=1.2,1.7,#ffffff,0.1 box=1.3,1.7,0.1 boxat=0,0.85,0 click=1003
    - | at=0,1.05,-0.95 pic=🚿 scale=1.35 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1003
  linyu_4 | at=-10.9,0,-6.9 replaces=pale_linyu_4
    - | at=0,0,-1.08 wall=1.2,1.7,#ffffff,0.1 box=1.3,1.7,0.1 boxat=0,0.85,0 click=1003
    - | at=0,1.05,-0.95 pic=🚿 scale=1.35  box=0.6,1,0.6 boxat=0,0.5,0 click=1003
    - | at=0,1.5,0 scale=1 fx=🎉
  click_1004 | at=4.6,0,1.1 box=6.8,0.4,6.2 boxat=0,0,0 click=1004
    centerPoint | at=0,0.5,0
  - | at=8,2.1,0.17 plate by=0,12 click=1004
    - | img 20x20 = 🧽
    - | text says=Build_2
  pale_massage_0 | at=2.9,0,-0.5
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
  massage_0 | at=2.9,0,-0.5 replaces=pale_massage_0
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7
    - | at=0,0,-0.95 pic=scene/masseur scale=1 clips=massage:2,idle:1 clip=idle box=0.5,2.4,0.5 boxat=0,1.2,0 click=1004
    - | at=0,1.5,0 scale=2.5 fx=🎉
  pale_massage_1 | at=4.7,0,-0.5
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
  massage_1 | at=4.7,0,-0.5 replaces=pale_massage_1
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7
    - | at=0,0,-0.95 pic=scene/masseur scale=1 clips=massage:2,idle:1 clip=idle box=0.5,2.4,0.5 boxat=0,1.2,0 click=1004
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_massage_2 | at=6.5,0,-0.5
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
  massage_2 | at=6.5,0,-0.5 replaces=pale_massage_2
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7
    - | at=0,0,-0.95 pic=scene/masseur scale=1 clips=massage:2,idle:1 clip=idle box=0.5,2.4,0.5 boxat=0,1.2,0 click=1004
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_massage_3 | at=4.2,0,2.7
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
  massage_3 | at=4.2,0,2.7 replaces=pale_massage_3
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7
    - | at=0,0,0.95 pic=scene/masseur scale=1 clips=massage:2,idle:1 clip=idle box=0.5,2.4,0.5 boxat=0,1.2,0 click=1004
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_massage_4 | at=6.5,0,2.7
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#ffffffb4
  massage_4 | at=6.5,0,2.7 replaces=pale_massage_4
    - | at=0.15,0,-0.15 pic=🛏 scale=1.7
    - | at=0,0,0.95 pic=scene/masseur scale=1 clips=massage:2,idle:1 clip=idle box=0.5,2.4,0.5 boxat=0,1.2,0 click=1004
    - | at=0,1.5,0 scale=1 fx=🎉
scenes01_fz03 | replaces=plot_1006
  - | at=4.6,0,-5.1 floor=6.8,6.2,#f3c492,#ecb37b
  - | at=4.6,0,-8.2 wall=6.8,0.7,#c27c48,0.24 box=7.04,0.7,0.24 boxat=0,0.35,0 click=1006
  - | at=8,0,-6.55 turn=90 wall=3.3,2.1,#c27c48,0.24 box=3.54,2.1,0.24 boxat=0,1.05,0 click=1006
  - | at=8,0,-3.45 turn=90 wall=2.9,2.1,#c27c48,0.24 box=3.14,2.1,0.24 boxat=0,1.05,0 click=1006
  click_1006 | at=4.6,0,-5.1 box=6.8,0.4,6.2 boxat=0,0,0 click=1006
    centerPoint | at=0,0.5,0
  - | at=8,2.1,-6.03 plate by=0,12 click=1006
    - | img 20x20 = 🔥
    - | text says=Build_3
  s01_sangna | at=4.6,0,-5.1 pic=🔥 scale=1.6
  - | at=3.9,0,-5.1 pic=🪨 scale=0.8
  - | at=5.3,0,-5.1 pic=🪨 scale=0.8
  pale_s01_table03_0 | at=2.9,0,-6.8
    - | at=0.15,0,-0.15 pic=🪵 scale=1.25 paint=#ffffffb4
    - | at=0.65,0,-0.5 pic=🪣 scale=0.6 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1006
  s01_table03_0 | at=2.9,0,-6.8 replaces=pale_s01_table03_0
    - | at=0.15,0,-0.15 pic=🪵 scale=1.25
    - | at=0.65,0,-0.5 pic=🪣 scale=0.6  box=0.6,1,0.6 boxat=0,0.5,0 click=1006
    - | at=0,1.5,0 scale=2.5 fx=🎉
  pale_s01_table03_1 | at=4.7,0,-6.8
    - | at=0.15,0,-0.15 pic=🪵 scale=1.25 paint=#ffffffb4
    - | at=0.65,0,-0.5 pic=🪣 scale=0.6 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1006
  s01_table03_1 | at=4.7,0,-6.8 replaces=pale_s01_table03_1
    - | at=0.15,0,-0.15 pic=🪵 scale=1.25
    - | at=0.65,0,-0.5 pic=🪣 scale=0.6  box=0.6,1,0.6 boxat=0,0.5,0 click=1006
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_s01_table03_2 | at=6.5,0,-6.8
    - | at=0.15,0,-0.15 pic=🪵 scale=1.25 paint=#ffffffb4
    - | at=0.65,0,-0.5 pic=🪣 scale=0.6 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1006
  s01_table03_2 | at=6.5,0,-6.8 replaces=pale_s01_table03_2
    - | at=0.15,0,-0.15 pic=🪵 scale=1.25
    - | at=0.65,0,-0.5 pic=🪣 scale=0.6  box=0.6,1,0.6 boxat=0,0.5,0 click=1006
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_s01_table03_3 | at=4.2,0,-3.4
    - | at=0.15,0,-0.15 pic=🪵 scale=1.25 paint=#ffffffb4
    - | at=-0.65,0,0.5 pic=🪣 scale=0.6 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1006
  s01_table03_3 | at=4.2,0,-3.4 replaces=pale_s01_table03_3
    - | at=0.15,0,-0.15 pic=🪵 scale=1.25
    - | at=-0.65,0,0.5 pic=🪣 scale=0.6  box=0.6,1,0.6 boxat=0,0.5,0 click=1006
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_s01_table03_4 | at=6.5,0,-3.4
    - | at=0.15,0,-0.15 pic=🪵 scale=1.25 paint=#ffffffb4
    - | at=-0.65,0,0.5 pic=🪣 scale=0.6 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1006
  s01_table03_4 | at=6.5,0,-3.4 replaces=pale_s01_table03_4
    - | at=0.15,0,-0.15 pic=🪵 scale=1.25
    - | at=-0.65,0,0.5 pic=🪣 scale=0.6  box=0.6,1,0.6 boxat=0,0.5,0 click=1006
    - | at=0,1.5,0 scale=1 fx=🎉
scenes01_fz04 | replaces=plot_1007
  - | at=0.75,0,-11.5 floor=14.5,6.6,#dff0c2,#cce6a6
  - | at=-4.05,0,-14.8 wall=4.9,2.1,#a4cf77,0.24 box=5.14,2.1,0.24 boxat=0,1.05,0 click=1007
  - | at=-0.2,0,-14.8 wall=2.8,2.1,#a4cf77,0.24 box=3.04,2.1,0.24 boxat=0,1.05,0 click=1007
  - | at=4.6,0,-14.8 wall=6.8,2.1,#a4cf77,0.24 box=7.04,2.1,0.24 boxat=0,1.05,0 click=1007
  - | at=8,0,-11.5 turn=90 wall=6.6,2.1,#a4cf77,0.24 box=6.84,2.1,0.24 boxat=0,1.05,0 click=1007
  - | at=-6.5,0,-11.5 turn=90 wall=6.6,0.35,#f6e6cc,0.24
  click_1007 | at=0.75,0,-11.5 box=14.5,0.4,6.6 boxat=0,0,0 click=1007
    centerPoint | at=0,0.5,0
  - | at=8,2.1,-12.49 plate by=0,12 click=1007
    - | img 20x20 = 🍜
    - | text says=Build_4
  pale_cook_0 | at=-4.6,0,-13.18
    - | at=0.15,0,-0.15 pic=🪑 scale=1.3 paint=#ffffffb4
    - | at=0,0,-0.62 wall=1.03,0.7,#f1dbc6,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
    - | at=0,0.7,-0.62 pic=🍜 scale=0.85 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1007
  cook_0 | at=-4.6,0,-13.18 replaces=pale_cook_0
    - | at=0.15,0,-0.15 pic=🪑 scale=1.3
    - | at=0,0,-0.62 wall=1.03,0.7,#d8995c,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
    - | at=0,0.7,-0.62 pic=🍜 scale=0.85  box=0.6,1,0.6 boxat=0,0.5,0 click=1007
    - | at=0,0,-1.2 pic=scene/cook scale=1  box=0.5,2.4,0.5 boxat=0,1.2,0 click=1007
    - | at=0,1.5,0 scale=2.5 fx=🎉
  pale_cook_1 | at=-1.9,0,-13.18
    - | at=0.15,0,-0.15 pic=🪑 scale=1.3 paint=#ffffffb4
    - | at=0,0,-0.62 wall=1.03,0.7,#f1dbc6,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
    - | at=0,0.7,-0.62 pic=🍣 scale=0.85 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1007
  cook_1 | at=-1.9,0,-13.18 replaces=pale_cook_1
    - | at=0.15,0,-0.15 pic=🪑 scale=1.3
    - | at=0,0,-0.62 wall=1.03,0.7,#d8995c,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
    - | at=0,0.7,-0.62 pic=🍣 scale=0.85  box=0.6,1,0.6 boxat=0,0.5,0 click=1007
    - | at=0,0,-1.2 pic=scene/cook scale=1  box=0.5,2.4,0.5 boxat=0,1.2,0 click=1007
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_cook_2 | at=0.8,0,-13.18
    - | at=0.15,0,-0.15 pic=🪑 scale=1.3 paint=#ffffffb4
    - | at=0,0,-0.62 wall=1.03,0.7,#f1dbc6,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
    - | at=0,0.7,-0.62 pic=🍱 scale=0.85 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1007
  cook_2 | at=0.8,0,-13.18 replaces=pale_cook_2
    - | at=0.15,0,-0.15 pic=🪑 scale=1.3
    - | at=0,0,-0.62 wall=1.03,0.7,#d8995c,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
    - | at=0,0.7,-0.62 pic=🍱 scale=0.85  box=0.6,1,0.6 boxat=0,0.5,0 click=1007
    - | at=0,0,-1.2 pic=scene/cook scale=1  box=0.5,2.4,0.5 boxat=0,1.2,0 click=1007
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_cook_3 | at=3.5,0,-13.18
    - | at=0.15,0,-0.15 pic=🪑 scale=1.3 paint=#ffffffb4
    - | at=0,0,-0.62 wall=1.03,0.7,#f1dbc6,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
    - | at=0,0.7,-0.62 pic=🥟 scale=0.85 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1007
  cook_3 | at=3.5,0,-13.18 replaces=pale_cook_3
    - | at=0.15,0,-0.15 pic=🪑 scale=1.3
    - | at=0,0,-0.62 wall=1.03,0.7,#d8995c,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
    - | at=0,0.7,-0.62 pic=🥟 scale=0.85  box=0.6,1,0.6 boxat=0,0.5,0 click=1007
    - | at=0,0,-1.2 pic=scene/cook scale=1  box=0.5,2.4,0.5 boxat=0,1.2,0 click=1007
    - | at=0,1.5,0 scale=1 fx=🎉
  pale_cook_4 | at=6.2,0,-13.18
    - | at=0.15,0,-0.15 pic=🪑 scale=1.3 paint=#ffffffb4
    - | at=0,0,-0.62 wall=1.03,0.7,#f1dbc6,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
    - | at=0,0.7,-0.62 pic=🍛 scale=0.85 paint=#ffffffb4 box=0.6,1,0.6 boxat=0,0.5,0 click=1007
  cook_4 | at=6.2,0,-13.18 replaces=pale_cook_4
    - | at=0.15,0,-0.15 pic=🪑 scale=1.3
    - | at=0,0,-0.62 wall=1.03,0.7,#d8995c,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
    - | at=0,0.7,-0.62 pic=🍛 scale=0.85  box=0.6,1,0.6 boxat=0,0.5,0 click=1007
    - | at=0,0,-1.2 pic=scene/cook scale=1  box=0.5,2.4,0.5 boxat=0,1.2,0 click=1007
    - | at=0,1.5,0 scale=1 fx=🎉
jishupai_01
  bit_0 | at=-8.6,2.2,14.6
    {0..9} | pic=scene/digit_{} scale=0.7
  bit_1 | at=-7.9,2.2,14.6
    {0..9} | pic=scene/digit_{} scale=0.7
  bit_2 | at=-7.2,2.2,14.6
    {0..9} | pic=scene/digit_{} scale=0.7
effect
  speed_1001 | at=-11,1,5.7 fx=⚡ loop effect=1001
  speed_1002 | at=-6.6,1,-0.9 fx=⚡ loop effect=1002
  speed_1080 | at=-5,1,10.42 fx=⚡ loop effect=1080
  speed_1003 | at=-7.2,1,-6.55 fx=⚡ loop effect=1003
  water_0 | at=-4.09,1,-6.9 fx=💦 loop
  water_1 | at=-5.79,1,-6.9 fx=💦 loop
  water_2 | at=-7.5,1,-6.9 fx=💦 loop
  water_3 | at=-9.2,1,-6.9 fx=💦 loop
  water_4 | at=-10.9,1,-6.9 fx=💦 loop
  speed_1004 | at=4.6,1,1.1 fx=⚡ loop effect=1004
  fx_unlock1
    - | at=4.6,0.01,-1.85 floor=6.8,0.3,#f4b942
    - | at=4.6,0.01,4.05 floor=6.8,0.3,#f4b942
    - | at=1.35,0.01,1.1 floor=0.3,5.6,#f4b942
    - | at=7.85,0.01,1.1 floor=0.3,5.6,#f4b942
    - | at=2.9,0,-0.5
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#4a3a66b8
      - | at=0,0,-0.95 pic=scene/masseur scale=1 paint=#4a3a66b8 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1004
    - | at=4.7,0,-0.5
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#4a3a66b8
      - | at=0,0,-0.95 pic=scene/masseur scale=1 paint=#4a3a66b8 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1004
    - | at=6.5,0,-0.5
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#4a3a66b8
      - | at=0,0,-0.95 pic=scene/masseur scale=1 paint=#4a3a66b8 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1004
    - | at=4.2,0,2.7
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#4a3a66b8
      - | at=0,0,0.95 pic=scene/masseur scale=1 paint=#4a3a66b8 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1004
    - | at=6.5,0,2.7
      - | at=0.15,0,-0.15 pic=🛏 scale=1.7 paint=#4a3a66b8
      - | at=0,0,0.95 pic=scene/masseur scale=1 paint=#4a3a66b8 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1004
    - | at=2.56,1.2,-0.76 inscene=steady tight price=1004 click=1004
      no | offer
        - | img 34x34 = 🪙
        price | text
      yes | offer green off
        - | img 34x34 = 🪙
        price | text
    - | at=4.6,1,1.1 fx=✨ loop
  speed_1006 | at=4.6,1,-5.1 fx=⚡ loop effect=1006
  fx_sauna | at=4.6,1,-5.1 fx=♨ loop
  fx_unlock2
    - | at=4.6,0.01,-8.05 floor=6.8,0.3,#f4b942
    - | at=4.6,0.01,-2.15 floor=6.8,0.3,#f4b942
    - | at=1.35,0.01,-5.1 floor=0.3,5.6,#f4b942
    - | at=7.85,0.01,-5.1 floor=0.3,5.6,#f4b942
    - | at=2.9,0,-6.8
      - | at=0.15,0,-0.15 pic=🪵 scale=1.25 paint=#4a3a66b8
      - | at=0.65,0,-0.5 pic=🪣 scale=0.6 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1006
    - | at=4.7,0,-6.8
      - | at=0.15,0,-0.15 pic=🪵 scale=1.25 paint=#4a3a66b8
      - | at=0.65,0,-0.5 pic=🪣 scale=0.6 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1006
    - | at=6.5,0,-6.8
      - | at=0.15,0,-0.15 pic=🪵 scale=1.25 paint=#4a3a66b8
      - | at=0.65,0,-0.5 pic=🪣 scale=0.6 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1006
    - | at=4.2,0,-3.4
      - | at=0.15,0,-0.15 pic=🪵 scale=1.25 paint=#4a3a66b8
      - | at=-0.65,0,0.5 pic=🪣 scale=0.6 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1006
    - | at=6.5,0,-3.4
      - | at=0.15,0,-0.15 pic=🪵 scale=1.25 paint=#4a3a66b8
      - | at=-0.65,0,0.5 pic=🪣 scale=0.6 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1006
    - | at=4.6,1.2,-5.1 inscene=steady tight price=1006 click=1006
      no | offer
        - | img 34x34 = 🪙
        price | text
      yes | offer green off
        - | img 34x34 = 🪙
        price | text
    - | at=4.6,1,-5.1 fx=✨ loop
  speed_1007 | at=0.75,1,-11.5 fx=⚡ loop effect=1007
  fx_unlock3
    - | at=0.75,0.01,-14.65 floor=14.5,0.3,#f4b942
    - | at=0.75,0.01,-8.35 floor=14.5,0.3,#f4b942
    - | at=-6.35,0.01,-11.5 floor=0.3,6,#f4b942
    - | at=7.85,0.01,-11.5 floor=0.3,6,#f4b942
    - | at=-4.6,0,-13.18
      - | at=0.15,0,-0.15 pic=🪑 scale=1.3 paint=#4a3a66b8
      - | at=0,0,-0.62 wall=1.03,0.7,#4a3a66,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
      - | at=0,0.7,-0.62 pic=🍜 scale=0.85 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1007
      - | at=0,0,-1.2 pic=scene/cook scale=1 paint=#4a3a66b8 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1007
    - | at=-1.9,0,-13.18
      - | at=0.15,0,-0.15 pic=🪑 scale=1.3 paint=#4a3a66b8
      - | at=0,0,-0.62 wall=1.03,0.7,#4a3a66,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
      - | at=0,0.7,-0.62 pic=🍣 scale=0.85 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1007
      - | at=0,0,-1.2 pic=scene/cook scale=1 paint=#4a3a66b8 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1007
    - | at=0.8,0,-13.18
      - | at=0.15,0,-0.15 pic=🪑 scale=1.3 paint=#4a3a66b8
      - | at=0,0,-0.62 wall=1.03,0.7,#4a3a66,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
      - | at=0,0.7,-0.62 pic=🍱 scale=0.85 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1007
      - | at=0,0,-1.2 pic=scene/cook scale=1 paint=#4a3a66b8 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1007
    - | at=3.5,0,-13.18
      - | at=0.15,0,-0.15 pic=🪑 scale=1.3 paint=#4a3a66b8
      - | at=0,0,-0.62 wall=1.03,0.7,#4a3a66,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
      - | at=0,0.7,-0.62 pic=🥟 scale=0.85 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1007
      - | at=0,0,-1.2 pic=scene/cook scale=1 paint=#4a3a66b8 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1007
    - | at=6.2,0,-13.18
      - | at=0.15,0,-0.15 pic=🪑 scale=1.3 paint=#4a3a66b8
      - | at=0,0,-0.62 wall=1.03,0.7,#4a3a66,0.42 box=1.45,0.7,0.42 boxat=0,0.35,0 click=1007
      - | at=0,0.7,-0.62 pic=🍛 scale=0.85 paint=#4a3a66b8 box=0.6,1,0.6 boxat=0,0.5,0 click=1007
      - | at=0,0,-1.2 pic=scene/cook scale=1 paint=#4a3a66b8 box=0.5,2.4,0.5 boxat=0,1.2,0 click=1007
    - | at=0.75,1.2,-10.84 inscene=steady tight price=1007 click=1007
      no | offer
        - | img 34x34 = 🪙
        price | text
      yes | offer green off
        - | img 34x34 = 🪙
        price | text
    - | at=0.75,1,-11.5 fx=✨ loop
invitation | invites
  - | upwards off click=1003
    - | text = ▲
scenes01_fz02_wall
  - | at=1.2,0,1.1 turn=90 wall=1.6,0.9,#e0a060,0.2
  - | at=1.2,0,1.1 pic=🚧 scale=1.1
scenes01_fz01_wall01
  - | at=1.2,0,-5.2 turn=90 wall=1.6,0.9,#e0a060,0.2
  - | at=1.2,0,-5.2 pic=🚧 scale=1.1
scenes01_fz01_wall02
  - | at=-0.6,0,-8.2 wall=1.6,0.9,#e0a060,0.2
  - | at=-0.6,0,-8.2 pic=🚧 scale=1.1
scenes01_fz03_wall01
  - | at=-0.6,0,-8.2 wall=1.6,0.9,#e0a060,0.2
  - | at=-0.6,0,-8.2 pic=🚧 scale=1.1

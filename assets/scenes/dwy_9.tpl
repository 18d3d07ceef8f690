# Written by tools/zoo_layout.py.
Camera
  main_camera | off at=364.63,269.97,-197.87 turn=40,-60,0 camera=78
  nearest | off camera=78
  widest | off camera=150
  RotationCamera | off at=364.63,269.97,-197.87 turn=40,-60,0 camera=58.5 circles
  AnimalShowCamera | off at=0,-5000,0 turnsanimal
    Plane | at=0,0,20
camer_range
  cross_point
  try_point
  moveto_point
  init_pos | at=364.63,269.97,-197.87
  editor_pos_range
    leftdown | at=428.63,269.97,-214.87
    leftup | at=268.63,269.97,-214.87
    rightup | at=268.63,269.97,-92.87
    rightdown | at=428.63,269.97,-92.87
  game_pos_range
    leftdown | at=428.63,269.97,-214.87
    leftup | at=268.63,269.97,-214.87
    rightup | at=268.63,269.97,-92.87
    rightdown | at=428.63,269.97,-92.87
sea | at=-100,-2,0 scale=8 water=260,200,#62c7ef,#5bc1eb
garden
  - | at=123.5,-0.1,7 scale=8 disc=11.38,#b9e193,#b0db88
  - | at=123.5,-0.2,7 scale=8 disc=12.75,#fbe9ba
  - | at=123.5,-0.3,7 scale=8 disc=13.12,#d2f3fb
  - | at=123.5,-0.4,7 scale=8 disc=14,#86d9f5
  - | at=101.5,-0.1,7 scale=8 floor=5.5,22.75,#b9e193,#b0db88
  - | at=101.5,-0.2,7 scale=8 floor=5.5,25.5,#fbe9ba
  - | at=101.5,-0.3,7 scale=8 floor=5.5,26.25,#d2f3fb
  - | at=101.5,-0.4,7 scale=8 floor=5.5,28,#86d9f5
  - | at=103.25,0,5 scale=8 floor=5.94,14.25,#f6e9cd,#efdcb6
  - | at=136.5,0.01,-5 scale=8 floor=2.35,13.97,#f3ead6
  - | at=184,0.01,-5 scale=8 floor=1.48,13.97,#f3ead6
  - | at=274.25,0.01,-51 scale=8 floor=36.79,2.47,#f3ead6
  - | at=165,0.01,-41 scale=8 floor=2.73,1.85,#f3ead6
  - | at=136.5,0.02,-5 scale=8 floor=2,13.62,#828ca0
  - | at=184,0.02,-5 scale=8 floor=1.12,13.62,#828ca0
  - | at=274.25,0.02,-51 scale=8 floor=36.44,2.12,#828ca0
  - | at=165,0.02,-41 scale=8 floor=2.38,1.5,#828ca0
  - | at=165,0.03,-38 scale=8 floor=2.38,0.75,#4a5162
  - | at=130,0.03,-24 scale=8 floor=0.15,0.6,#f4f4ee
  - | at=132.4,0.03,-24 scale=8 floor=0.15,0.6,#f4f4ee
  - | at=134.8,0.03,-24 scale=8 floor=0.15,0.6,#f4f4ee
  - | at=137.2,0.03,-24 scale=8 floor=0.15,0.6,#f4f4ee
  - | at=139.6,0.03,-24 scale=8 floor=0.15,0.6,#f4f4ee
  - | at=142,0.03,-24 scale=8 floor=0.15,0.6,#f4f4ee
  - | at=130,0.03,-1 scale=8 floor=0.15,0.6,#f4f4ee
  - | at=132.4,0.03,-1 scale=8 floor=0.15,0.6,#f4f4ee
  - | at=134.8,0.03,-1 scale=8 floor=0.15,0.6,#f4f4ee
  - | at=137.2,0.03,-1 scale=8 floor=0.15,0.6,#f4f4ee
  - | at=139.6,0.03,-1 scale=8 floor=0.15,0.6,#f4f4ee
  - | at=142,0.03,-1 scale=8 floor=0.15,0.6,#f4f4ee
  - | at=130,0.03,22 scale=8 floor=0.15,0.6,#f4f4ee
  - | at=132.4,0.03,22 scale=8 floor=0.15,0.6,#f4f4ee
  - | at=134.8,0.03,22 scale=8 floor=0.15,0.6,#f4f4ee
  - | at=137.2,0.03,22 scale=8 floor=0.15,0.6,#f4f4ee
  - | at=139.6,0.03,22 scale=8 floor=0.15,0.6,#f4f4ee
  - | at=142,0.03,22 scale=8 floor=0.15,0.6,#f4f4ee
  - | at=130,0.03,45 scale=8 floor=0.15,0.6,#f4f4ee
  - | at=132.4,0.03,45 scale=8 floor=0.15,0.6,#f4f4ee
  - | at=134.8,0.03,45 scale=8 floor=0.15,0.6,#f4f4ee
  - | at=137.2,0.03,45 scale=8 floor=0.15,0.6,#f4f4ee
  - | at=139.6,0.03,45 scale=8 floor=0.15,0.6,#f4f4ee
  - | at=142,0.03,45 scale=8 floor=0.15,0.6,#f4f4ee
  - | at=153.5,0.03,-51 scale=8 floor=0.88,0.1,#f4f4ee
  - | at=167.5,0.03,-51 scale=8 floor=0.88,0.1,#f4f4ee
  - | at=181.5,0.03,-51 scale=8 floor=0.88,0.1,#f4f4ee
  - | at=195.5,0.03,-51 scale=8 floor=0.88,0.1,#f4f4ee
  - | at=209.5,0.03,-51 scale=8 floor=0.88,0.1,#f4f4ee
  - | at=223.5,0.03,-51 scale=8 floor=0.88,0.1,#f4f4ee
  - | at=237.5,0.03,-51 scale=8 floor=0.88,0.1,#f4f4ee
  - | at=251.5,0.03,-51 scale=8 floor=0.88,0.1,#f4f4ee
  - | at=265.5,0.03,-51 scale=8 floor=0.88,0.1,#f4f4ee
  - | at=279.5,0.03,-51 scale=8 floor=0.88,0.1,#f4f4ee
  - | at=293.5,0.03,-51 scale=8 floor=0.88,0.1,#f4f4ee
  - | at=307.5,0.03,-51 scale=8 floor=0.88,0.1,#f4f4ee
  - | at=321.5,0.03,-51 scale=8 floor=0.88,0.1,#f4f4ee
  - | at=335.5,0.03,-51 scale=8 floor=0.88,0.1,#f4f4ee
  - | at=349.5,0.03,-51 scale=8 floor=0.88,0.1,#f4f4ee
  - | at=363.5,0.03,-51 scale=8 floor=0.88,0.1,#f4f4ee
  - | at=377.5,0.03,-51 scale=8 floor=0.88,0.1,#f4f4ee
  - | at=391.5,0.03,-51 scale=8 floor=0.88,0.1,#f4f4ee
  - | at=405.5,0.03,-51 scale=8 floor=0.88,0.1,#f4f4ee
  - | at=419.5,0.03,-51 scale=8 floor=0.88,0.1,#f4f4ee
  - | at=312.5,0,-60.9 scale=8 wall=26.88,0.3,#f3ead6,0.12
  - | at=312.5,0,-41.1 scale=8 wall=26.88,0.3,#f3ead6,0.12
  - | at=92,0,-36.5 turn=90 scale=8 wall=0.18,1.62,#b87a45,0.17
  - | at=92,0,24.5 turn=90 scale=8 wall=0.17,1.62,#b87a45,0.17
  - | at=92,10,-6 scale=8
    - | inscene notaps tight pad=14,4 back=#ffc45c,#ff9a2e edge=#ffffff,3 round=12 shadow=3 ink=#ffffff,#a4581a,24
      - | text = 🦁 ZOO
  - | at=92,0,57.25 turn=90 scale=8 wall=8.19,0.5,#7fbf62,0.38
  - | at=93.44,0,89.42 pic=🌳 scale=16.02
  - | at=129.54,0,77.48 pic=🌴 scale=18.15
  - | at=163.58,0,76.98 pic=🌳 scale=17.78
  - | at=106.63,0,88.05 pic=🌳 scale=18.61
  - | at=134.14,0,92.17 pic=🌴 scale=17.75
  - | at=156.09,0,92.57 pic=🌳 scale=16.66
  - | at=171.63,0,91.67 pic=🌳 scale=15.74
  - | at=92.09,0,73.98 pic=🌴 scale=17.03
  - | at=119.34,0,89.6 pic=🌴 scale=15.97
  - | at=84.35,0,85.1 pic=🌴 scale=17.59
  - | at=131.25,0,67.88 pic=🌲 scale=16.7
  - | at=141.25,0,77.74 pic=🌳 scale=18.22
  - | at=174.36,0,66.11 pic=🌳 scale=16.81
  - | at=155.41,0,72.44 pic=🌳 scale=15.44
  - | at=139.98,0,-71.59 pic=🌺 scale=4.08
  - | at=173.92,0,-71.15 pic=🌼 scale=3.32
  - | at=180.52,0,-64.9 pic=🌿 scale=3.28
  - | at=167.06,0,-79.29 pic=🌼 scale=3.2
  - | at=144.59,0,-73.42 pic=🌻 scale=3.72
  - | at=180.94,0,-70.22 pic=🌻 scale=3.14
  - | at=198.95,0,-77.29 pic=🌼 scale=3.41
  - | at=125.36,0,-63.73 pic=🌼 scale=3.68
  - | at=194.27,0,-70.32 pic=🌻 scale=3.68
  - | at=113.26,0,-56.82 pic=🌻 scale=3.01
  - | at=160.45,0,-79.07 pic=🌷 scale=3.99
  - | at=174.79,0,-75.99 pic=🌿 scale=3.51
  - | at=189.11,0,-72.59 pic=🌻 scale=3.85
  - | at=117.74,0,-75.36 pic=🌻 scale=3.05
  - | at=115.47,0,-62.91 pic=🌺 scale=3.47
  - | at=134.7,0,-74 pic=🌿 scale=3.93
  - | at=211.18,0,27.57 pic=🌴 scale=12.98
  - | at=203.38,0,37.64 pic=🌲 scale=13.92
  - | at=211.43,0,-18.87 pic=🌲 scale=14.37
  - | at=211.6,0,0.59 pic=🌳 scale=12.59
  - | at=207.25,0,-7.79 pic=🌳 scale=14
  - | at=201.99,0,13.39 pic=🌳 scale=12.24
  - | at=198.19,0,-6.29 pic=🌲 scale=14.04
damen
  damen_02
    1 | at=96,0,-29
      damen_shoufei
        - | at=0,0,0 turn=90 scale=8 wall=0.33,0.33,#d8544c,0.3
        - | at=0,1.4,0 pic=⛱️ scale=8
        - | at=2.5,1.6,0 scale=8
          - | inscene notaps tight pad=8,2 back=#5aa9f2,#3c86dc edge=#ffffff,2 round=9 ink=#ffffff,#255f9f,18
            gewei | pile
              {0..7} | off text font=11 = {}
              8 | text font=11 = 8
      jinzhitongxing | off
        - | at=0,3,0 pic=⛔ scale=5
    2 | at=96,0,-22
      damen_shoufei
        - | at=0,0,0 turn=90 scale=8 wall=0.33,0.33,#d8544c,0.3
        - | at=0,1.4,0 pic=⛱️ scale=8
        - | at=2.5,1.6,0 scale=8
          - | inscene notaps tight pad=8,2 back=#5aa9f2,#3c86dc edge=#ffffff,2 round=9 ink=#ffffff,#255f9f,18
            gewei | pile
              {0..7} | off text font=11 = {}
              8 | text font=11 = 8
      jinzhitongxing | off
        - | at=0,3,0 pic=⛔ scale=5
    3 | at=96,0,-15
      damen_shoufei
        - | at=0,0,0 turn=90 scale=8 wall=0.33,0.33,#d8544c,0.3
        - | at=0,1.4,0 pic=⛱️ scale=8
        - | at=2.5,1.6,0 scale=8
          - | inscene notaps tight pad=8,2 back=#5aa9f2,#3c86dc edge=#ffffff,2 round=9 ink=#ffffff,#255f9f,18
            gewei | pile
              {0..7} | off text font=11 = {}
              8 | text font=11 = 8
      jinzhitongxing | off
        - | at=0,3,0 pic=⛔ scale=5
    4 | at=96,0,-8
      damen_shoufei
        - | at=0,0,0 turn=90 scale=8 wall=0.33,0.33,#d8544c,0.3
        - | at=0,1.4,0 pic=⛱️ scale=8
        - | at=2.5,1.6,0 scale=8
          - | inscene notaps tight pad=8,2 back=#5aa9f2,#3c86dc edge=#ffffff,2 round=9 ink=#ffffff,#255f9f,18
            gewei | pile
              {0..7} | off text font=11 = {}
              8 | text font=11 = 8
      jinzhitongxing | off
        - | at=0,3,0 pic=⛔ scale=5
    5 | at=96,0,-1
      damen_shoufei
        - | at=0,0,0 turn=90 scale=8 wall=0.33,0.33,#d8544c,0.3
        - | at=0,1.4,0 pic=⛱️ scale=8
        - | at=2.5,1.6,0 scale=8
          - | inscene notaps tight pad=8,2 back=#5aa9f2,#3c86dc edge=#ffffff,2 round=9 ink=#ffffff,#255f9f,18
            gewei | pile
              {0..7} | off text font=11 = {}
              8 | text font=11 = 8
      jinzhitongxing | off
        - | at=0,3,0 pic=⛔ scale=5
    6 | at=96,0,6
      damen_shoufei
        - | at=0,0,0 turn=90 scale=8 wall=0.33,0.33,#d8544c,0.3
        - | at=0,1.4,0 pic=⛱️ scale=8
        - | at=2.5,1.6,0 scale=8
          - | inscene notaps tight pad=8,2 back=#5aa9f2,#3c86dc edge=#ffffff,2 round=9 ink=#ffffff,#255f9f,18
            gewei | pile
              {0..7} | off text font=11 = {}
              8 | text font=11 = 8
      jinzhitongxing | off
        - | at=0,3,0 pic=⛔ scale=5
    7 | at=96,0,13
      damen_shoufei
        - | at=0,0,0 turn=90 scale=8 wall=0.33,0.33,#d8544c,0.3
        - | at=0,1.4,0 pic=⛱️ scale=8
        - | at=2.5,1.6,0 scale=8
          - | inscene notaps tight pad=8,2 back=#5aa9f2,#3c86dc edge=#ffffff,2 round=9 ink=#ffffff,#255f9f,18
            gewei | pile
              {0..7} | off text font=11 = {}
              8 | text font=11 = 8
      jinzhitongxing | off
        - | at=0,3,0 pic=⛔ scale=5
    8 | at=96,0,20
      damen_shoufei
        - | at=0,0,0 turn=90 scale=8 wall=0.33,0.33,#d8544c,0.3
        - | at=0,1.4,0 pic=⛱️ scale=8
        - | at=2.5,1.6,0 scale=8
          - | inscene notaps tight pad=8,2 back=#5aa9f2,#3c86dc edge=#ffffff,2 round=9 ink=#ffffff,#255f9f,18
            gewei | pile
              {0..7} | off text font=11 = {}
              8 | text font=11 = 8
      jinzhitongxing | off
        - | at=0,3,0 pic=⛔ scale=5
    Center | at=96,0,-8
    effect_node | at=96,8,-8
  parking_01
    Center | at=162.75,0,10.5
    effect_node | at=162.75,8,10.5
    - | at=127,9,-38 scale=8
      - | inscene notaps tight hbox space=1 pad=8,2 back=#5aa9f2,#3c86dc edge=#ffffff,2 round=9 ink=#ffffff,#255f9f,18
        - | text font=18 = 🅿️
        shiwei | pile
          {0..9} | off text font=20 = {}
        gewei | pile
          {0..9} | off text font=20 = {}
    - | at=127,0,-38 turn=90 scale=8 wall=0.12,1,#9aa3b5,0.12
ParckingSencePos
  - | at=162.75,0.01,10.5 scale=8 floor=6.79,11.97,#f3ead6
  - | at=162.75,0.02,10.5 scale=8 floor=6.44,11.62,#828ca0
  - | at=144,0.03,-30.5 scale=8 floor=0.08,0.75,#f4f4ee
  - | at=150,0.03,-30.5 scale=8 floor=0.08,0.75,#f4f4ee
  - | at=156,0.03,-30.5 scale=8 floor=0.08,0.75,#f4f4ee
  - | at=162,0.03,-30.5 scale=8 floor=0.08,0.75,#f4f4ee
  - | at=168,0.03,-30.5 scale=8 floor=0.08,0.75,#f4f4ee
  - | at=174,0.03,-30.5 scale=8 floor=0.08,0.75,#f4f4ee
  - | at=180,0.03,-30.5 scale=8 floor=0.08,0.75,#f4f4ee
  - | at=144,0.03,-17.5 scale=8 floor=0.08,0.75,#f4f4ee
  - | at=150,0.03,-17.5 scale=8 floor=0.08,0.75,#f4f4ee
  - | at=156,0.03,-17.5 scale=8 floor=0.08,0.75,#f4f4ee
  - | at=162,0.03,-17.5 scale=8 floor=0.08,0.75,#f4f4ee
  - | at=168,0.03,-17.5 scale=8 floor=0.08,0.75,#f4f4ee
  - | at=174,0.03,-17.5 scale=8 floor=0.08,0.75,#f4f4ee
  - | at=180,0.03,-17.5 scale=8 floor=0.08,0.75,#f4f4ee
  - | at=144,0.03,-7.5 scale=8 floor=0.08,0.75,#f4f4ee
  - | at=150,0.03,-7.5 scale=8 floor=0.08,0.75,#f4f4ee
  - | at=156,0.03,-7.5 scale=8 floor=0.08,0.75,#f4f4ee
  - | at=162,0.03,-7.5 scale=8 floor=0.08,0.75,#f4f4ee
  - | at=168,0.03,-7.5 scale=8 floor=0.08,0.75,#f4f4ee
  - | at=174,0.03,-7.5 scale=8 floor=0.08,0.75,#f4f4ee
  - | at=180,0.03,-7.5 scale=8 floor=0.08,0.75,#f4f4ee
  - | at=144,0.03,5.5 scale=8 floor=0.08,0.75,#f4f4ee
  - | at=150,0.03,5.5 scale=8 floor=0.08,0.75,#f4f4ee
  - | at=156,0.03,5.5 scale=8 floor=0.08,0.75,#f4f4ee
  - | at=162,0.03,5.5 scale=8 floor=0.08,0.75,#f4f4ee
  - | at=168,0.03,5.5 scale=8 floor=0.08,0.75,#f4f4ee
  - | at=174,0.03,5.5 scale=8 floor=0.08,0.75,#f4f4ee
  - | at=180,0.03,5.5 scale=8 floor=0.08,0.75,#f4f4ee
  - | at=144,0.03,15.5 scale=8 floor=0.08,0.75,#f4f4ee
  - | at=150,0.03,15.5 scale=8 floor=0.08,0.75,#f4f4ee
  - | at=156,0.03,15.5 scale=8 floor=0.08,0.75,#f4f4ee
  - | at=162,0.03,15.5 scale=8 floor=0.08,0.75,#f4f4ee
  - | at=168,0.03,15.5 scale=8 floor=0.08,0.75,#f4f4ee
  - | at=174,0.03,15.5 scale=8 floor=0.08,0.75,#f4f4ee
  - | at=180,0.03,15.5 scale=8 floor=0.08,0.75,#f4f4ee
  - | at=144,0.03,28.5 scale=8 floor=0.08,0.75,#f4f4ee
  - | at=150,0.03,28.5 scale=8 floor=0.08,0.75,#f4f4ee
  - | at=156,0.03,28.5 scale=8 floor=0.08,0.75,#f4f4ee
  - | at=162,0.03,28.5 scale=8 floor=0.08,0.75,#f4f4ee
  - | at=168,0.03,28.5 scale=8 floor=0.08,0.75,#f4f4ee
  - | at=174,0.03,28.5 scale=8 floor=0.08,0.75,#f4f4ee
  - | at=180,0.03,28.5 scale=8 floor=0.08,0.75,#f4f4ee
  - | at=144,0.03,38.5 scale=8 floor=0.08,0.75,#f4f4ee
  - | at=150,0.03,38.5 scale=8 floor=0.08,0.75,#f4f4ee
  - | at=156,0.03,38.5 scale=8 floor=0.08,0.75,#f4f4ee
  - | at=162,0.03,38.5 scale=8 floor=0.08,0.75,#f4f4ee
  - | at=168,0.03,38.5 scale=8 floor=0.08,0.75,#f4f4ee
  - | at=174,0.03,38.5 scale=8 floor=0.08,0.75,#f4f4ee
  - | at=180,0.03,38.5 scale=8 floor=0.08,0.75,#f4f4ee
  - | at=144,0.03,51.5 scale=8 floor=0.08,0.75,#f4f4ee
  - | at=150,0.03,51.5 scale=8 floor=0.08,0.75,#f4f4ee
  - | at=156,0.03,51.5 scale=8 floor=0.08,0.75,#f4f4ee
  - | at=162,0.03,51.5 scale=8 floor=0.08,0.75,#f4f4ee
  - | at=168,0.03,51.5 scale=8 floor=0.08,0.75,#f4f4ee
  - | at=174,0.03,51.5 scale=8 floor=0.08,0.75,#f4f4ee
  - | at=180,0.03,51.5 scale=8 floor=0.08,0.75,#f4f4ee
LittleZoo
GiftBox | at=100,0,-60
SceneClick
SceneUIMountPoint/MountPointGameObject/LittleZooMountPoint
SceneUIMountPoint/MountPointGameObject/TicketMountPoint
start
  liwu01 | at=100,0,-60 pic=🎁 scale=8
  liwu02 | at=88,0,-78 pic=🎁 scale=8
  liwu03 | at=-8,0,1 pic=🏪 scale=14

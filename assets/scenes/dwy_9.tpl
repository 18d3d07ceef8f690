# Written by tools/zoo_layout.py.
Camera
  main_camera | at=297.2,269.97,-256.3 turn=40,-45,0 camera=80
  nearest | off camera=60
  widest | off camera=150
  RotationCamera | off at=297.2,269.97,-256.3 turn=40,-45,0 camera=60
camer_range
  cross_point
  try_point
  moveto_point
  init_pos | at=297.2,269.97,-256.3
  editor_pos_range
    leftdown | at=377.5,269.97,-297.5
    leftup | at=167.5,269.97,-297.5
    rightup | at=167.5,269.97,-147.5
    rightdown | at=377.5,269.97,-147.5
  game_pos_range
    leftdown | at=377.5,269.97,-297.5
    leftup | at=167.5,269.97,-297.5
    rightup | at=167.5,269.97,-147.5
    rightdown | at=377.5,269.97,-147.5
sea
  - | at=-100,-2,0 scale=8 floor=200,175,#62c7ef,#5bc1eb
garden
  - | at=147.25,-0.1,7 scale=8 floor=16.94,22.75,#b9e193,#b0db88
  - | at=147.25,-0.2,7 scale=8 floor=16.94,25.75,#fbe9ba
  - | at=147.25,-0.3,7 scale=8 floor=16.94,26.75,#d2f3fb
  - | at=147.25,-0.4,7 scale=8 floor=16.94,28.25,#86d9f5
  - | at=104.75,0,5 scale=8 floor=6.31,13.75,#f2e4c4,#ead9b2
  - | at=97,0,55.25 turn=90 scale=8 wall=8.69,0.5,#7fbf62
  - | at=136.5,0.01,-8.5 scale=8 floor=2.17,12.93,#f3ead6
  - | at=274.5,0.01,-51 scale=8 floor=36.67,2.3,#f3ead6
  - | at=195,0.01,-39 scale=8 floor=2.55,2.3,#f3ead6
  - | at=136.5,0.02,-8.5 scale=8 floor=1.88,12.62,#828ca0
  - | at=274.5,0.02,-51 scale=8 floor=36.38,2,#828ca0
  - | at=195,0.02,-39 scale=8 floor=2.25,2,#828ca0
damen
  damen_02
    1 | at=95,0,-32.5
      damen_shoufei
        - | at=0,0,0 pic=🎪 scale=7
        gewei | at=0,8,0
          {0..8} | off pic=scene/digit_{} scale=3
      jinzhitongxing | off
        - | at=0,0,0 pic=⛔ scale=5
    2 | at=95,0,-25.5
      damen_shoufei
        - | at=0,0,0 pic=🎪 scale=7
        gewei | at=0,8,0
          {0..8} | off pic=scene/digit_{} scale=3
      jinzhitongxing | off
        - | at=0,0,0 pic=⛔ scale=5
    3 | at=95,0,-18.5
      damen_shoufei
        - | at=0,0,0 pic=🎪 scale=7
        gewei | at=0,8,0
          {0..8} | off pic=scene/digit_{} scale=3
      jinzhitongxing | off
        - | at=0,0,0 pic=⛔ scale=5
    4 | at=95,0,-11.5
      damen_shoufei
        - | at=0,0,0 pic=🎪 scale=7
        gewei | at=0,8,0
          {0..8} | off pic=scene/digit_{} scale=3
      jinzhitongxing | off
        - | at=0,0,0 pic=⛔ scale=5
    5 | at=95,0,-4.5
      damen_shoufei
        - | at=0,0,0 pic=🎪 scale=7
        gewei | at=0,8,0
          {0..8} | off pic=scene/digit_{} scale=3
      jinzhitongxing | off
        - | at=0,0,0 pic=⛔ scale=5
    6 | at=95,0,2.5
      damen_shoufei
        - | at=0,0,0 pic=🎪 scale=7
        gewei | at=0,8,0
          {0..8} | off pic=scene/digit_{} scale=3
      jinzhitongxing | off
        - | at=0,0,0 pic=⛔ scale=5
    7 | at=95,0,9.5
      damen_shoufei
        - | at=0,0,0 pic=🎪 scale=7
        gewei | at=0,8,0
          {0..8} | off pic=scene/digit_{} scale=3
      jinzhitongxing | off
        - | at=0,0,0 pic=⛔ scale=5
    8 | at=95,0,16.5
      damen_shoufei
        - | at=0,0,0 pic=🎪 scale=7
        gewei | at=0,8,0
          {0..8} | off pic=scene/digit_{} scale=3
      jinzhitongxing | off
        - | at=0,0,0 pic=⛔ scale=5
    Center | at=95,0,-8
    effect_node | at=95,8,-8
  parking_01
    Center | at=161,0,8
    effect_node | at=161,8,8
    - | at=127,6,-36 pic=🅿️ scale=6
    shiwei | at=130,6,-33
      {0..9} | off pic=scene/digit_{} scale=5
    gewei | at=133,6,-30
      {0..9} | off pic=scene/digit_{} scale=5
ParckingSencePos
  - | at=161,0.02,8 scale=8 floor=6,10.5,#828ca0
  - | at=145.5,0.03,-28.5 scale=8 floor=0.05,0.75,#f4f4ee
  - | at=150.5,0.03,-28.5 scale=8 floor=0.05,0.75,#f4f4ee
  - | at=155.5,0.03,-28.5 scale=8 floor=0.05,0.75,#f4f4ee
  - | at=160.5,0.03,-28.5 scale=8 floor=0.05,0.75,#f4f4ee
  - | at=165.5,0.03,-28.5 scale=8 floor=0.05,0.75,#f4f4ee
  - | at=170.5,0.03,-28.5 scale=8 floor=0.05,0.75,#f4f4ee
  - | at=175.5,0.03,-28.5 scale=8 floor=0.05,0.75,#f4f4ee
  - | at=145.5,0.03,-15.5 scale=8 floor=0.05,0.75,#f4f4ee
  - | at=150.5,0.03,-15.5 scale=8 floor=0.05,0.75,#f4f4ee
  - | at=155.5,0.03,-15.5 scale=8 floor=0.05,0.75,#f4f4ee
  - | at=160.5,0.03,-15.5 scale=8 floor=0.05,0.75,#f4f4ee
  - | at=165.5,0.03,-15.5 scale=8 floor=0.05,0.75,#f4f4ee
  - | at=170.5,0.03,-15.5 scale=8 floor=0.05,0.75,#f4f4ee
  - | at=175.5,0.03,-15.5 scale=8 floor=0.05,0.75,#f4f4ee
  - | at=145.5,0.03,-8.5 scale=8 floor=0.05,0.75,#f4f4ee
  - | at=150.5,0.03,-8.5 scale=8 floor=0.05,0.75,#f4f4ee
  - | at=155.5,0.03,-8.5 scale=8 floor=0.05,0.75,#f4f4ee
  - | at=160.5,0.03,-8.5 scale=8 floor=0.05,0.75,#f4f4ee
  - | at=165.5,0.03,-8.5 scale=8 floor=0.05,0.75,#f4f4ee
  - | at=170.5,0.03,-8.5 scale=8 floor=0.05,0.75,#f4f4ee
  - | at=175.5,0.03,-8.5 scale=8 floor=0.05,0.75,#f4f4ee
  - | at=145.5,0.03,4.5 scale=8 floor=0.05,0.75,#f4f4ee
  - | at=150.5,0.03,4.5 scale=8 floor=0.05,0.75,#f4f4ee
  - | at=155.5,0.03,4.5 scale=8 floor=0.05,0.75,#f4f4ee
  - | at=160.5,0.03,4.5 scale=8 floor=0.05,0.75,#f4f4ee
  - | at=165.5,0.03,4.5 scale=8 floor=0.05,0.75,#f4f4ee
  - | at=170.5,0.03,4.5 scale=8 floor=0.05,0.75,#f4f4ee
  - | at=175.5,0.03,4.5 scale=8 floor=0.05,0.75,#f4f4ee
  - | at=145.5,0.03,11.5 scale=8 floor=0.05,0.75,#f4f4ee
  - | at=150.5,0.03,11.5 scale=8 floor=0.05,0.75,#f4f4ee
  - | at=155.5,0.03,11.5 scale=8 floor=0.05,0.75,#f4f4ee
  - | at=160.5,0.03,11.5 scale=8 floor=0.05,0.75,#f4f4ee
  - | at=165.5,0.03,11.5 scale=8 floor=0.05,0.75,#f4f4ee
  - | at=170.5,0.03,11.5 scale=8 floor=0.05,0.75,#f4f4ee
  - | at=175.5,0.03,11.5 scale=8 floor=0.05,0.75,#f4f4ee
  - | at=145.5,0.03,24.5 scale=8 floor=0.05,0.75,#f4f4ee
  - | at=150.5,0.03,24.5 scale=8 floor=0.05,0.75,#f4f4ee
  - | at=155.5,0.03,24.5 scale=8 floor=0.05,0.75,#f4f4ee
  - | at=160.5,0.03,24.5 scale=8 floor=0.05,0.75,#f4f4ee
  - | at=165.5,0.03,24.5 scale=8 floor=0.05,0.75,#f4f4ee
  - | at=170.5,0.03,24.5 scale=8 floor=0.05,0.75,#f4f4ee
  - | at=175.5,0.03,24.5 scale=8 floor=0.05,0.75,#f4f4ee
  - | at=145.5,0.03,31.5 scale=8 floor=0.05,0.75,#f4f4ee
  - | at=150.5,0.03,31.5 scale=8 floor=0.05,0.75,#f4f4ee
  - | at=155.5,0.03,31.5 scale=8 floor=0.05,0.75,#f4f4ee
  - | at=160.5,0.03,31.5 scale=8 floor=0.05,0.75,#f4f4ee
  - | at=165.5,0.03,31.5 scale=8 floor=0.05,0.75,#f4f4ee
  - | at=170.5,0.03,31.5 scale=8 floor=0.05,0.75,#f4f4ee
  - | at=175.5,0.03,31.5 scale=8 floor=0.05,0.75,#f4f4ee
  - | at=145.5,0.03,44.5 scale=8 floor=0.05,0.75,#f4f4ee
  - | at=150.5,0.03,44.5 scale=8 floor=0.05,0.75,#f4f4ee
  - | at=155.5,0.03,44.5 scale=8 floor=0.05,0.75,#f4f4ee
  - | at=160.5,0.03,44.5 scale=8 floor=0.05,0.75,#f4f4ee
  - | at=165.5,0.03,44.5 scale=8 floor=0.05,0.75,#f4f4ee
  - | at=170.5,0.03,44.5 scale=8 floor=0.05,0.75,#f4f4ee
  - | at=175.5,0.03,44.5 scale=8 floor=0.05,0.75,#f4f4ee
LittleZoo
GiftBox
SceneClick
SceneUIMountPoint/MountPointGameObject/LittleZooMountPoint
SceneUIMountPoint/MountPointGameObject/TicketMountPoint
start
  liwu01 | at=84,0,-66 pic=🎁 scale=8
  liwu02 | at=26,0,6 pic=🎁 scale=8
  liwu03 | at=24,0,30 pic=🏪 scale=14

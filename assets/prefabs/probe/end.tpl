# Written by tools/zoo_layout.py.
- | at=59.5,-0.1,7 scale=8 floor=5,22.75,#b9e193,#b0db88
- | at=59.5,-0.2,7 scale=8 floor=5,25.75,#fbe9ba
- | at=59.5,-0.3,7 scale=8 floor=5,26.75,#d2f3fb
- | at=59.5,-0.4,7 scale=8 floor=5,28.25,#86d9f5
ggchezhan
  effect_node | at=50,8,0
  ggchezhan_01 | at=48,0,-21
    - | at=0,0,0 pic=🚏 scale=6
    shiwei | at=0,6,0
      {0..9} | off pic=scene/digit_{} scale=3
    gewei | at=2,6,2
      {0..9} | off pic=scene/digit_{} scale=3
    ggchezhan_03
      - | at=0,0,0 pic=⛔ scale=4
  ggchezhan_01 (1) | at=48,0,-15
    - | at=0,0,0 pic=🚏 scale=6
    shiwei | at=0,6,0
      {0..9} | off pic=scene/digit_{} scale=3
    gewei | at=2,6,2
      {0..9} | off pic=scene/digit_{} scale=3
    ggchezhan_03
      - | at=0,0,0 pic=⛔ scale=4
  ggchezhan_01 (2) | at=48,0,-9
    - | at=0,0,0 pic=🚏 scale=6
    shiwei | at=0,6,0
      {0..9} | off pic=scene/digit_{} scale=3
    gewei | at=2,6,2
      {0..9} | off pic=scene/digit_{} scale=3
    ggchezhan_03
      - | at=0,0,0 pic=⛔ scale=4
  ggchezhan_01 (3) | at=48,0,-3
    - | at=0,0,0 pic=🚏 scale=6
    shiwei | at=0,6,0
      {0..9} | off pic=scene/digit_{} scale=3
    gewei | at=2,6,2
      {0..9} | off pic=scene/digit_{} scale=3
    ggchezhan_03
      - | at=0,0,0 pic=⛔ scale=4
  ggchezhan_01 (4) | at=48,0,3
    - | at=0,0,0 pic=🚏 scale=6
    shiwei | at=0,6,0
      {0..9} | off pic=scene/digit_{} scale=3
    gewei | at=2,6,2
      {0..9} | off pic=scene/digit_{} scale=3
    ggchezhan_03
      - | at=0,0,0 pic=⛔ scale=4
  ggchezhan_01 (5) | at=48,0,9
    - | at=0,0,0 pic=🚏 scale=6
    shiwei | at=0,6,0
      {0..9} | off pic=scene/digit_{} scale=3
    gewei | at=2,6,2
      {0..9} | off pic=scene/digit_{} scale=3
    ggchezhan_03
      - | at=0,0,0 pic=⛔ scale=4
  ggchezhan_01 (6) | at=48,0,15
    - | at=0,0,0 pic=🚏 scale=6
    shiwei | at=0,6,0
      {0..9} | off pic=scene/digit_{} scale=3
    gewei | at=2,6,2
      {0..9} | off pic=scene/digit_{} scale=3
    ggchezhan_03
      - | at=0,0,0 pic=⛔ scale=4
  ggchezhan_01 (7) | at=48,0,21
    - | at=0,0,0 pic=🚏 scale=6
    shiwei | at=0,6,0
      {0..9} | off pic=scene/digit_{} scale=3
    gewei | at=2,6,2
      {0..9} | off pic=scene/digit_{} scale=3
    ggchezhan_03
      - | at=0,0,0 pic=⛔ scale=4

# Written by tools/zoo_layout.py.
- | at=79.5,-0.1,7 scale=8 disc=11.38,#b9e193,#b0db88
- | at=79.5,-0.2,7 scale=8 disc=12.75,#fbe9ba
- | at=79.5,-0.3,7 scale=8 disc=13.12,#d2f3fb
- | at=79.5,-0.4,7 scale=8 disc=14,#86d9f5
- | at=58.92,0,-9.86 pic=🌳 scale=16.39
- | at=69.21,0,-11.61 pic=🌴 scale=18.59
- | at=30.53,0,55.56 pic=🌲 scale=16.6
- | at=14.16,0,-17.85 pic=🌳 scale=15.31
- | at=70.69,0,26.77 pic=🌲 scale=18
- | at=51.67,0,-21.49 pic=🌲 scale=14.43
- | at=18.88,0,24.12 pic=🌴 scale=15.24
- | at=49.47,0,-16.16 pic=🌴 scale=18.2
- | at=68.45,0,-30.07 pic=🌲 scale=18.24
- | at=33.02,0,8.01 pic=🌴 scale=15.44
- | at=44.85,0,2.6 pic=🌲 scale=18.06
- | at=70.91,0,-14.3 pic=🌲 scale=16.59
- | at=19.39,0,31.35 pic=🌲 scale=18.99
- | at=46.88,0,-26.02 pic=🌲 scale=17.18
- | at=48.11,0,2.16 pic=🌳 scale=17.73
- | at=29.7,0,-18.06 pic=🌲 scale=14.5
- | at=65.03,0,-24.48 pic=🌴 scale=17.08
- | at=47.54,0,-18.99 pic=🌲 scale=15.45
- | at=65.31,0,-33.44 pic=🌳 scale=18.48
- | at=54.11,0,69.04 pic=🌲 scale=14.09
- | at=9.68,0,-35.67 pic=🌳 scale=18.31
- | at=43.11,0,59.06 pic=🌳 scale=15.47
- | at=45.84,0,-27.82 pic=🌲 scale=15.25
- | at=50.32,0,14.67 pic=🌴 scale=14.05
- | at=67.85,0,-21.57 pic=🌲 scale=18.99
- | at=32.21,0,15.89 pic=🌲 scale=16.12
ggchezhan
  effect_node | at=50,8,0
  ggchezhan_01 | at=48,0,-21
    shiwei
      {0..9} | off
    gewei
      {0..9} | off
    ggchezhan_03
  ggchezhan_01 (1) | at=48,0,-15
    shiwei
      {0..9} | off
    gewei
      {0..9} | off
    ggchezhan_03
  ggchezhan_01 (2) | at=48,0,-9
    shiwei
      {0..9} | off
    gewei
      {0..9} | off
    ggchezhan_03
  ggchezhan_01 (3) | at=48,0,-3
    shiwei
      {0..9} | off
    gewei
      {0..9} | off
    ggchezhan_03
  ggchezhan_01 (4) | at=48,0,3
    shiwei
      {0..9} | off
    gewei
      {0..9} | off
    ggchezhan_03
  ggchezhan_01 (5) | at=48,0,9
    shiwei
      {0..9} | off
    gewei
      {0..9} | off
    ggchezhan_03
  ggchezhan_01 (6) | at=48,0,15
    shiwei
      {0..9} | off
    gewei
      {0..9} | off
    ggchezhan_03
  ggchezhan_01 (7) | at=48,0,21
    shiwei
      {0..9} | off
    gewei
      {0..9} | off
    ggchezhan_03

. | full
biaoti | row
  fanhui | arrow 72x66 = ‹
  - | big grow = #user_agreement
Scroll View | scroll grow
  Viewport/Content | vbox space=20 pad=0,0,32,0
    - | text wrap = #user_agreement_1
    - | text wrap = #user_agreement_2
    - | text wrap = #user_agreement_3
    - | text wrap = #user_agreement_4

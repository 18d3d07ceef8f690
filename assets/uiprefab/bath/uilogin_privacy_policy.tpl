. | full
biaoti | row
  fanhui | arrow 72x66 = ‹
  - | big grow = #privacy_policy
Scroll View | scroll grow
  Viewport/Content | vbox space=20 pad=0,0,32,0
    - | text wrap = #privacy_policy_1
    - | text wrap = #privacy_policy_2
    - | text wrap = #privacy_policy_3
    - | text wrap = #privacy_policy_4

. | full pad=24,34,24,24
title | row
  fanhui | arrow 72x66 = ‹
  - | vbox grow align=center
    - | huge font=40 = #friend_title
  tixianjilu | btn blue 66x66 = ?
mingrikeling | row space=14
  mingrikeling | card vbox grow=1 10x align=center space=4
    - | soft = #friend_tomorrow
    - | row space=6 align=center
      - | img 40x40 = 💎
      hongbaobi | big
    xianjin | soft
  leijilingqu | card vbox grow=1 10x align=center space=4
    - | soft = #friend_total
    - | row space=6 align=center
      - | img 40x40 = 💎
      hongbaobi | big
    xianjin | soft
ToggleGroup | vbox grow space=12
  - | row space=10
    Button_a | tab
      Text | text
    Button_b | tab
      Text | text
    Button_c | tab
      Text | text
  Panel_a | vbox grow space=12
    Image | card
      - | vbox grow
        - | soft = #friend_today
        Text | big
      Button | btn 180x70 = #task_get
    Scroll View | scroll grow
      Viewport/Content | grid=4 space=12
        touxiang | x190 button vbox align=center,middle space=4 pad=8 back=#ffffff,#fffaf1 edge=#f3e0c4,3 lip=#e9cfa5,4 round=22 ink=#6b4226,,22
          dianjiyaoqing | vbox align=center space=6
            - | img 80x80 = ➕
            - | small = #friend_invite
          touxiang | vbox align=center space=4
            - | img 84x84 raw = 🙂
            name | small
            - | row space=4 align=center
              - | img 26x26 = 💎
              hongbaobi | text
  Panel_b | vbox grow
    Scroll View | scroll grow
      Viewport/Content | grid=4 space=12
        touxiang | x190 button vbox align=center,middle space=4 pad=8 back=#ffffff,#fffaf1 edge=#f3e0c4,3 lip=#e9cfa5,4 round=22 ink=#6b4226,,22
          dianjiyaoqing | vbox align=center space=6
            - | img 80x80 = ➕
            - | small = #friend_invite
          touxiang | vbox align=center space=4
            - | img 84x84 raw = 🙂
            name | small
            hongbaobi | text off
  Panel_c | vbox grow space=16 align=center,middle
    - | img 200x200 = 🤝
    - | big wrap = #friend_help_1
    - | text wrap = #friend_help_2
tixian | align=center
  Button | btn orange 400x92 breathe
    - | text font=36 = #friend_invite
gonglue | dialog off
  close | close
  - | img 110x110 = 💡
  - | text wrap = #friend_help_1
  - | text wrap = #friend_help_2
  - | text wrap = #friend_help_3
mask | free veil=#2b1a1001 pile off
  - | img 110x110 blink=0,1,0.7 = ⏳

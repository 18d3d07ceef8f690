. | sheet
- | title = #kx_levelUp_title
info_group | free
  Button_close | close
- | soft = #kx_levelUp_info_4
Scroll View | scroll grow
  Viewport/Content | vbox space=12
    upgrade_group
      task | card
        icon | 84x84 pile
          - | img 84x84 = ⭐
          levelText | text font=20 color=#7a4a12
        - | vbox grow space=6
          infogroup/info1 | text
          jindutiaobg | pile
            bar | meter
            Text | text font=20
        reward | vbox 150x space=4 align=center
          bg | row space=4 align=center
            - | img 34x34 = 💎
            reward | text
          Button_on | soft = #kx_levelUp_on
          Button_off | soft color=#5cae3c = #kx_levelUp_off

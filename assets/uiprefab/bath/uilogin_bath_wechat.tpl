# What a new player sees first: one tap leads in.
. | full align=center,middle space=22 back=#c9efff,#fff7e4
- | img 200x200 = ♨️
- | huge font=80 outline=#ffffff = #game_name
- | 10x70
info_group | x130 align=center
  login_wechat | btn 460x120 vbox round=40 space=0 align=center,middle
    - | big font=44 = #login_play
    - | text font=22 = #login_wechat
- | 10x210
- | free=bottom x250 pile back=#ffffff
  - | free=bottom x244 back=#40c4ff,#1e9be8
  - | free=left by=60,56 img 120x120 = login/swimmer_1
  - | free=left by=220,-24 img 100x100 = 🛟
  - | free by=60,46 img 120x120 = login/swimmer_2
  - | free=right by=-30,-4 img 130x130 = login/swimmer_3

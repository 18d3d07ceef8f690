. | dialog
- | title = #set_title
Button_close | close
Switch_BGM | toggle hbox space=20 pad=24,18 back=#ffffff,#fffaf1 edge=#f3e0c4,3 round=22
  - | img 56x56 = 🎵
  - | text grow = #set_music
  on | 108x56 pile back=#97e06a,#5cbc4e round=28
    - | 46x46 free=right by=-5,0 back=#ffffff round=23 shadow=2
  off | 108x56 pile back=#d9cfc0,#c9bda9 round=28
    - | 46x46 free=left by=5,0 back=#ffffff round=23 shadow=2
Switch_SOUND | toggle hbox space=20 pad=24,18 back=#ffffff,#fffaf1 edge=#f3e0c4,3 round=22
  - | img 56x56 = 🔔
  - | text grow = #set_video
  on | 108x56 pile back=#97e06a,#5cbc4e round=28
    - | 46x46 free=right by=-5,0 back=#ffffff round=23 shadow=2
  off | 108x56 pile back=#d9cfc0,#c9bda9 round=28
    - | 46x46 free=left by=5,0 back=#ffffff round=23 shadow=2
version | soft

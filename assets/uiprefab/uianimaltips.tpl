UpButtonGroup | dialog
  - | title = #zoo_tip
  CloseButton | close by=14,28
  - | hbox space=16 align=center,middle
    - | img 110x110 = 🐼
    - | text wrap 380x = #zoo_tip_word
  GameObject | stat x84 pad=30,0 align=center,middle
    - | img 48x48 = 💎
    RewardText | text font=40
  AdvertPalyButton | btn 300x88
    - | text font=34 = #zoo_ok

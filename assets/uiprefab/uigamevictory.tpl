. | dialog
- | title = #crossroad_won
- | 150x150 pile
  - | img 150x150 = 🏆
  - | free by=-200,40 10x10 fx=effect/party
  - | free by=200,40 10x10 fx=effect/party
  - | free by=0,60 10x10 fx=effect/star
- | soft = #crossroad_won_tips
up | align=center row space=14
  coinBg | stat
    - | img 40x40 = 🪙
    Text | text
  diamondBg | stat
    - | img 40x40 = 💎
    Text | text
Reward/RewardGold | align=center,middle row
  - | huge = +
  Text | huge
  - | img 64x64 = 💎
ButtonGroup | align=center row space=24
  ReturnButton | btn blue 236x92
    - | img 46x46 = 🏞️
    - | text font=32 = #crossroad_return
    TipsHand | free=bottom by=60,-40 96x96
  ReceiveButton | button 236x92 pile
    ButtonBg_1 | free hbox space=8 align=center green
      - | text font=32 = #crossroad_next
    ButtonBg_2 | free hbox align=center back=#d3cdc4,#bbb4a9 lip=#9b948a,7 round=22 shadow=3 ink=#ffffff,#8a837a,28
      - | text font=32 = #crossroad_next

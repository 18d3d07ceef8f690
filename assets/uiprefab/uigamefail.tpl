. | dialog
- | title = #crossroad_failed
- | img 150x150 = 💫
- | soft = #crossroad_failed_tips
MoneyGroup | align=center row space=14
  Money_1 | stat
    - | img 40x40 = 🪙
    Text | text
  Money_2 | stat
    - | img 40x40 = 💎
    Text | text
Reward/RewardGold | off
  Text | text
ButtonGroup | align=center row space=24
  ReturnButton | pile
    Button | button 236x92 pile
      ButtonBg_1 | free hbox space=8 align=center blue
        - | img 46x46 = 🏞️
        - | text font=32 = #crossroad_return
      ButtonBg_2 | free hbox align=center back=#d3cdc4,#bbb4a9 lip=#9b948a,7 round=22 shadow=3 ink=#ffffff,#8a837a,28
        - | text font=32 = #crossroad_return
  AgainButton | pile
    Button | btn orange 236x92
      - | text font=32 = #crossroad_again
      TipsHand | free=bottom by=60,-40 96x96

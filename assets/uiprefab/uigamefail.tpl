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
    Button | btn blue 236x92
      - | img 46x46 = 🏞️
      - | text font=32 = #crossroad_return
  AgainButton | pile
    Button | btn orange 236x92
      - | text font=32 = #crossroad_again
      TipsHand | free=bottom by=60,-40 96x96

. | full
biaoti | row
  fanhui | arrow 72x66 = ‹
  - | big grow = 用户协议 User agreement
Scroll View | scroll grow
  Viewport/Content | vbox space=20
    - | text wrap = 这是一款免费的经营游戏，欢迎你来当老板。
    - | text wrap = 你的账号和进度保存在游戏服务器上。请妥善保管账号，不要借给他人使用。
    - | text wrap = 金币、钻石和奖励只在游戏里有效。请不要使用外挂，也不要利用漏洞获利；违规的账号可能无法登录。
    - | text wrap = 请合理安排时间，注意休息。
    - | line
    - | text wrap = This is a free management game, and you are the boss. Welcome!
    - | text wrap = Your account and your progress are kept on the game server. Keep the account to yourself.
    - | text wrap = Coins, diamonds and rewards count inside the game only. Accounts that cheat or make use of faults may be locked out.
    - | text wrap = Take a break now and then.

. | full
biaoti | row
  fanhui | arrow 72x66 = ‹
  - | big grow = 隐私政策 Privacy policy
Scroll View | scroll grow
  Viewport/Content | vbox space=20
    - | text wrap = 为了保存你的进度，游戏服务器会记录你的账号、设备标识和游戏数据。
    - | text wrap = 使用微信登录时，我们会得到你的昵称和头像，好友能在游戏里看到它们。
    - | text wrap = 观看视频领取奖励时，广告服务会得到你的账号，用来发放奖励。
    - | text wrap = 我们会统计大家怎样玩游戏，用来改进游戏。
    - | line
    - | text wrap = To keep your progress, the game server stores your account, an identifier of your device and what you do in the game.
    - | text wrap = If you log in with WeChat, we receive your nickname and picture. Friends see them in the game.
    - | text wrap = When you watch a video for a reward, the advertising service learns your account, so that the reward reaches you.
    - | text wrap = We count how the game is played, to make it better.

. | full align=center,middle space=26 back=#bfe9ff,#fff7e4
- | img 190x190 = ♨️
- | huge font=76 outline=#ffffff = 洗浴中心
- | big outline=#ffffff = Bath House
- | 10x40
info_group | vbox tight align=center space=24
  - | soft = 账号 Account
  InputField | input 460x84 pile back=#ffffff,#ffffff edge=#f3c98a,4 round=26 ink=#6b4226,,40
    Text | text
  login | btn 460x110 round=40 = 登录 Log in
else | hbox tight space=24
  yonghuxieyi | button pile = 用户协议 User agreement
  yinsixieyi | button pile = 隐私政策 Privacy policy

. | full align=center,middle space=26 back=#bfe9ff,#fff7e4
- | img 190x190 = ♨️
- | huge font=76 outline=#ffffff = #game_name
- | 10x40
info_group | vbox tight align=center space=24
  - | soft = #login_account
  InputField | input 460x84 pile back=#ffffff,#ffffff edge=#f3c98a,4 round=26 ink=#6b4226,,40
    Text | text
  login | btn 460x110 round=40 = #login_button
else | hbox tight space=24
  yonghuxieyi | button pile = #user_agreement
  yinsixieyi | button pile = #privacy_policy

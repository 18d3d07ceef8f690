# For developers.
. | full align=center,middle space=40 back=#bfe9ff,#fff7e4
- | img 190x190 = ♨️
Toggle | toggle tight hbox space=16 pad=20,12 back=#ffffff,#ffffff edge=#f3c98a,4 round=26 ink=#6b4226,,30
  on | img 44x44 = ✅
  off | img 44x44 = ⬜
  - | text = #login_public_server
Button_Account | btn blue 460x110 round=40 = #login_account
Button_Wechat | btn 460x110 round=40 = #login_wechat

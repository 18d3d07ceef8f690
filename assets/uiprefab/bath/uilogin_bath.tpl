# For developers: each way to log in, at the inner and the outer server.
. | full align=center,middle space=30 back=#bfe9ff,#fff7e4
- | img 190x190 = ♨️
info_group | vbox tight align=center space=24
  InputField | input 460x84 pile back=#ffffff,#ffffff edge=#f3c98a,4 round=26 ink=#6b4226,,40
    Text | text
  login_inner | btn blue 460x90 = #login_inner
  login_outer | btn blue 460x90 = #login_outer
  login_wechat_inner | btn 460x90 = #login_wechat_inner
  login_wechat_outer | btn 460x90 = #login_wechat_outer

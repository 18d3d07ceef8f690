. | dialog align=center,middle
- | free=top by=0,170 220x220 pile
  - | img 220x220 breathe = 🏆
  - | free fx=effect/party
  - | free by=-150,-60 fx=effect/party
  - | free by=150,-60 fx=effect/party
  - | free by=0,40 fx=effect/sparkle loop
Button_close | close
info_group | vbox space=22 pad=0,48,0,10 align=center
  infobg | align=center
    infotext | huge wrap font=40
  Button | btn orange 320x96 breathe
    - | text font=36 = #kx_upgrade_btn

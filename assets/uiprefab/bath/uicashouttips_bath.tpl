. | dialog
Button_close | close
info_group | vbox space=20 align=center
  - | img 150x150 breathe = 🧧
  group | row align=center
    - | img 60x60 = 💎
    cashtext | huge
  Button | btn orange 320x92
    - | text font=34 = #kx_cash_out_btn_info

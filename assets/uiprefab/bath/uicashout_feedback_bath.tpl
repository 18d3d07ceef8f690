. | dialog
info_group | vbox space=20 align=center
  suc | vbox space=16 align=center
    - | img 150x150 breathe = 🎉
    - | huge font=40 = #kx_cash_out_suc_info
    info/txt | text wrap
  fail | vbox space=16 align=center
    - | img 130x130 = 🙈
    info/txt | text wrap
  Button | btn 260x86
    - | text font=32 = #ok_button

. | full pad=24,34,24,24
biaoti | row
  fanhui | arrow 72x66 = ‹
  - | vbox grow align=center
    - | huge font=40 = #kx_cash_out_list
  - | 72x
cashoutlist | vbox grow
  none | card off = #cash_out_none
  Scroll View | scroll grow
    Viewport/Content | vbox space=12
      tixianlist
        bg | card
          - | img 50x50 = 💰
          timeText | text grow
          cashText | big

. | full align=center,middle back=#bfe9ff,#fff7e4
info_group | dialog align=center,middle
  - | img 120x120 = 🎁
  info | align=center
    info | align=center
      txt | text wrap = #update_info
  Button | btn 300x80 = #update_button

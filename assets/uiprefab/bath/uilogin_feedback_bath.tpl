. | full align=center,middle back=#bfe9ff,#fff7e4
info_group | dialog align=center,middle
  - | img 120x120 = 😟
  fail | align=center
    info | align=center
      txt | text wrap
  Button | btn red 260x80 = #ok_button

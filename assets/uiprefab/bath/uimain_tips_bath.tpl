info_group | dialog align=center,middle
  - | img 110x110 = 💡
  info/info | align=center
    txt | text wrap
  Button | btn 260x80 = #ok_button

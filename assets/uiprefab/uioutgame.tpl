UiBgMask
  TipsGroup | dialog
    - | img 110x110 = 👋
    - | big = #quit_title
    ButtonGroup | hbox space=24 align=center
      YesButton | btn red 230x76 = #quit_leave
      NoButton | btn 230x76 = #quit_stay
    AdvertTipsBg | free
      CloseButton | close

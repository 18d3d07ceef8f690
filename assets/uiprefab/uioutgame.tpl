UiBgMask
  TipsGroup | dialog
    - | img 110x110 = 👋
    - | big = 要离开洗浴中心吗？
    - | soft = Leave the bath centre?
    ButtonGroup | hbox space=24 align=center
      YesButton | btn red 230x76 = 离开 Leave
      NoButton | btn 230x76 = 继续 Stay
    AdvertTipsBg | free
      CloseButton | close

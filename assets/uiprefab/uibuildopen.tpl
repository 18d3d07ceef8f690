UpButtonGroup | sheet x430
  TitleText | title = #zoo_open_title
  CloseButton | close
  - | hbox grow space=26 align=center,middle
    - | 210x210 pile back=#fff3d2,#fbe5b4 edge=#f3d9a4,4 round=105
      TouristIcon | img 170x170
    - | vbox 380x space=14 align=left,middle
      WordText | text wrap = #zoo_open_word
      GameObject | stat tight
        RewardIcon | img 38x38
        RewardText | text font=30
  AdvertPalyButton | btn 360x96
    ButtonBg_{1..2} | free
    OpenButtonText | text font=32 = #zoo_open
    - | img 40x40 = 🪙
    NeedNumText | text font=34
    effectNode | free off
      - | hand by=140,-22 84x84

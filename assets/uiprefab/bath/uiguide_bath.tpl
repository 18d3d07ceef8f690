GameObject | free
  UiBg | free button veil=#00000002
    Spotlight | free
    MainMesh | free
      GuideGroup | free=bottom by=0,250 button 660x tight hbox space=16 pad=24,20,28,24 align=left,middle back=#fffaf0,#fdeccb edge=#ffffff,5 round=34 shadow=14 ink=#6b4226,,30
        - | img 110x110 = 👩‍💼
        GuideText | text wrap grow
        - | free=right,bottom by=-18,12 text tight font=22 color=#d0a878 pulse=1,1.3,0.5 = ▼
    ImageBlack | free veil=#1c120ce0
      GuideWaitText | free text font=40 color=#fff3dc
    FingerObj | free
      Finger | free img 100x100 pulse=1,1.15,0.5 = 👆

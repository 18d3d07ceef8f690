. | full pad=0 back=#d8f0a8,#8fcf6a
- | free by=0,70 900x900 image back=#ffffff40 round=450
- | free by=0,70 640x640 image back=#ffffff60 round=320
- | free=top by=0,-110 tight pile pad=56,14,56,18 back=#ffc45c,#ff9a2e edge=#ffffff,6 round=44 shadow=10 ink=#ffffff,#a4581a,46
  TitleText | text
RawImage | free by=0,90 500x500
CloseButton | close by=-24,-40
WordText | free
  WordBg | free=bottom by=0,100 640x184 pad=30,24 back=#ffffff,#fffaf1 edge=#f3e0c4,3 lip=#e9cfa5,4 round=26 shadow=6 ink=#6b4226,,32
    Scroll View | scroll grow
      Viewport/Content | text wrap
TurnGroup | free
  PreviousButton | free=left by=24,90 arrow 76x76 = ‹
  NextButton | free=right by=-24,90 arrow 76x76 = ›

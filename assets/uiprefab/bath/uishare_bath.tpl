. | free vbox align=center,middle space=22 pad=40 back=#ffd98a,#ff9a2e ink=#ffffff,#a4581a,30
- | img 150x150 = ♨️
- | huge font=56 = #share_title
- | row space=14 align=center
  touxiang | img 110x110 raw = 🧑‍💼
  - | vbox
    - | text = #share_from
- | 440x440 pile back=#ffffff round=32 shadow=8
  QRImg | 380x380 raw
  code | big free=bottom by=0,16
- | text = #share_scan
NoCap | free
  close | free=right,top by=-24,-24 68x68
    Button | close by=0,0
  btnShare | btn 340x96 free=bottom by=0,70
    - | text font=36 = #share_button

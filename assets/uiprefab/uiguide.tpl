GameObject | free
  UiBg | free button veil=#00000002
    MainMesh | free
      GuideGroup | free=bottom by=0,60 button 680x tight hbox space=18 pad=22,22,30,26 align=left,middle back=#fffaf0,#fdeccb edge=#ffffff,6 round=36 shadow=14 ink=#6b4226,,30
        - | 150x150 pile back=#bfe6ff,#8fd0fb edge=#ffffff,5 round=75
          - | img 118x118 = 🐼
        - | vbox grow space=8 align=left,middle
          NpcNameBg | badge
            NpcNameText | text
          GuideText | text wrap
        - | free=right,bottom by=-10,-26 80x80 image pulse=1,1.15,0.5 = 👆
Image | free off notaps back=#000000

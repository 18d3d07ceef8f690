. | sheet
- | title = #zoo_study
CloseButton | close
UIPage | vbox grow space=8
  NumberGroup | hbox x40 align=center
    Text_1 | text font=30
  Studygroup | grow
    Cell | x136 pad=0,0,0,12
      StudySkillGroup | card grow
        Parameter | hbox grow space=14
          Icon | img 78x78
          - | vbox grow space=4 align=left,middle
            - | hbox space=10
              Text_1 | text font=28
              - | badge x32 pad=10,0 ink=#ffffff,#a4581a,19
                - | hbox space=4
                  - | text = Lv
                  LvNumber | text
            Text_2 | soft
            Slider | slider meter x16
        StudyButton | btn 140x76
          ButtonBg_{1..2} | free
          - | img 34x34 = 💡
          Text | text font=32
      StudyStageGroup | grow align=center,middle
        Parameter | btn blue 540x104 space=16
          ButtonBg_{1..2} | free
          - | img 56x56 = 🎓
          - | vbox 270x space=6 align=left,middle
            Text_1 | text font=30
            - | hbox x22
              Slider | slider meter x22
          Study | hbox space=8
            - | img 36x36 = 💡
            StudyNumber | text font=34

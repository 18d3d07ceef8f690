. | sheet x372
- | title = #zoo_tasks
CloseButton | close
UIPage/TaskGroup | vbox grow space=18
  TaskInfoGroup | hbox grow space=14
    - | img 130x130 = 🐼
    - | card vbox grow space=10 align=left,middle
      Text_1 | text font=31 wrap
      - | hbox x30 space=12
        Slider | slider meter
        Text_2 | text font=25
  RewardGroup | hbox space=20 align=center
    - | stat x88 pad=22,0 align=center,middle
      RewardIcon | img 50x50
      Text_2 | text font=38
    ReceiveButton | btn 300x92
      ButtonBg_{1..2} | free
      - | text font=34 = #task_get
  # The last reward goes while they still rise.
  - | free=top by=-173,-169 50x50 fx=💡 waits

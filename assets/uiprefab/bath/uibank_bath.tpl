diamondreward | dialog
  close | close
  - | title = #bank_title
  - | img 150x150 = 🐷
  hongbaonum | vbox space=4 align=center
    icon | row align=center
      - | img 56x56 = 💎
      hongbaobi_num | huge
    bg | soft
      Text | soft
  - | soft wrap = #bank_tips
  m1xButton | btn 300x86
    - | text font=34 = #task_get
  nextday | stat align=center
    - | img 36x36 = ⏳
    - | text = #bank_nextday
    time | text

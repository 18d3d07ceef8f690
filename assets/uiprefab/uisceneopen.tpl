ReceiveBg/SortCanvas | dialog
  - | title
    TipsText | text = #zoo_new_scene
  GoldIcon | img 170x170
  NameText | huge
  - | stat x84 pad=30,0 align=center,middle
    - | img 48x48 = 🪙
    NumText | text font=40
  CloseButton | btn 300x92
    - | text font=36 = #zoo_ok

. | dialog
- | title = #zoo_away_title
- | 190x150 pile
  - | img 140x140 = 🐼
  - | img 60x60 free=right,top = 🌙
- | soft wrap = #zoo_away_word
UIAdvertUpper/UiBg/TextGroup | hbox space=14
  - | stat x84 grow align=center,middle
    - | img 48x48 = 🪙
    GoldNumber | text font=40
  - | stat x84 grow align=center,middle
    - | img 48x48 = ❤️
    LoveNumber | text font=40
UIAdvertLower/UiBg | vbox space=6
  Schedule/Slider | slider meter
  TextGroup | hbox
    TitleText | text font=23
    - | grow
    TimeText | soft
ButtonGroup | hbox space=16 align=center
  DrawButton | btn 250x88
    - | text font=32 = #task_get
  ADButton | btn orange 290x88
    - | img 42x42 = 🎬
    - | text font=32 = #task_get2x

- | at=14,6,-10 scale=8
  - | inscene notaps breathe 60x60 pile align=center,middle back=#ffe08a,#ffb02e edge=#ffffff,4 round=30 shadow=4
    - | img 38x38 = ❗
- | at=18,1,-18 scale=8
  - | inscene notaps tight hbox space=3 pad=8,2 align=center back=#97e06a,#5cbc4e edge=#ffffff,2 round=11 shadow=2 ink=#ffffff,#2f7a2c,16
    - | img 16x16 = 🪙
    price | text

# Currency that flies to its counter. The code gives the icons their picture.
. | notaps
UIHuoBi | animator free 10x10
  - | img 56x56 free by=0,78 = 🪙
  - | img 56x56 free by=74,40 = 🪙
  - | img 56x56 free by=-70,48 = 🪙
  - | img 56x56 free by=22,8 = 🪙
  - | img 56x56 free by=-34,-16 = 🪙
  - | img 56x56 free by=80,-38 = 🪙
  - | img 56x56 free by=-86,-34 = 🪙
  - | img 56x56 free by=10,-72 = 🪙

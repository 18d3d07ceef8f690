# Points at a button.
. | free notaps
- | img free by=26,-48 96x96 pulse=1,1.15,0.5 = 👆

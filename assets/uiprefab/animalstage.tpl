# An animal that a page shows in the round.
. | free
shadow | free by=0,-196 340x50
  - | free 340x340 image back=#5a3a1a1c round=170 scale=1,0.16,1
  - | free 280x280 image back=#5a3a1a22 round=140 scale=1,0.15,1
picture | free by=0,10 img 500x500

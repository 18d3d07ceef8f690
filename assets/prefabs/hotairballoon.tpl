. | box=14,26,14 boxat=0,13,0
body | animator
  - | at=0,8,0 pic=🎈 scale=18
  - | at=0,1,0 pic=🧺 scale=7

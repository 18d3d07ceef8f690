# Written by tools/crossroad_layout.py.
Camera | at=-11.08,45.96,-36.38 turn=50,17,0 camera=15.5
StartPos
StandardAnimalBox | box=2,2,2
- | at=0,-0.02,95.2 floor=90,351.6,#b9e193,#b0db88

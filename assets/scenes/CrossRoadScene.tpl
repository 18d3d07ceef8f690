# Written by tools/crossroad_layout.py.
Camera | at=-10.09,42.43,-47.28 turn=45,16,0 camera=16
StartPos
StandardAnimalBox | box=2,2,2
- | at=0,-0.02,95.2 floor=90,351.6,#b9e193,#b0db88

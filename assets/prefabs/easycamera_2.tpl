# Written by tools/layout.py.
camera | at=-34.5,38.57,26.55 turn=40,135,0 camera=16
transCameraMinXMinZ | at=-45.5,38.57,-1.5
transCameraMaxXMaxZ | at=-25.5,38.57,42.5
cameraFoucs | at=-2,0,-5.95

# Written by tools/layout.py.
camera | at=-33.4,38.57,26.6 turn=40,135,0 camera=16
transCameraMinXMinZ | at=-52.5,38.57,12.5
transCameraMaxXMaxZ | at=-34.5,38.57,42.5
cameraFoucs | at=-0.9,0,-5.9

# Written by tools/layout.py.
camera | at=-37,38.57,33.4 turn=40,135,0 camera=16
transCameraMinXMinZ | at=-45.5,38.57,3.5
transCameraMaxXMaxZ | at=-23.5,38.57,43.5
cameraFoucs | at=-4.5,0,0.9

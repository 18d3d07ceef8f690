# Written by tools/layout.py.
camera | at=-40.3,38.57,34.89 turn=40,135,0 camera=16
transCameraMinXMinZ | at=-43.5,38.57,31.5
transCameraMaxXMaxZ | at=-29.5,38.57,45.5
cameraFoucs | at=-7.79,0,2.39

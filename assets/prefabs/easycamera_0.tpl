# Written by tools/layout.py.
camera | at=-39.7,38.57,41.5 turn=40,135,0 camera=12
transCameraMinXMinZ | at=-43.5,38.57,31.5
transCameraMaxXMaxZ | at=-33.5,38.57,45.5
cameraFoucs | at=-7.2,0,9

# Written by tools/layout.py.
camera | at=-33.56,38.57,19.42 turn=40,135,0 camera=16
transCameraMinXMinZ | at=-54.5,38.57,-9.5
transCameraMaxXMaxZ | at=-34.5,38.57,36.5
cameraFoucs | at=-1.06,0,-13.08

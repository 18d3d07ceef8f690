# Written by tools/layout.py.
camera | at=-27.76,40.92,18.15 turn=43,135,0 camera=16
transCameraMinXMinZ | at=-44.03,40.92,-2.97
transCameraMaxXMaxZ | at=-15.01,40.92,41.03
cameraFoucs | at=3.27,0,-12.88
# What the camera opens on, by the number of services.
frame_1 | off at=3.27,0,-12.88 camera=41.83
frame_2 | off at=2.55,0,-14.55 camera=38.83
frame_3 | off at=15.02,0,-17.48 camera=50.83
frame_4 | off at=8.71,0,-20.51 camera=43.97
frame_5 | off at=8.71,0,-20.51 camera=43.97
frame_6 | off at=8.71,0,-20.51 camera=43.97
frame_7 | off at=8.71,0,-20.51 camera=43.97

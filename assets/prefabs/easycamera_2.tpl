# Written by tools/layout.py.
camera | at=-30.88,40.92,18.88 turn=43,135,0 camera=16
transCameraMinXMinZ | at=-44.03,40.92,-2.97
transCameraMaxXMaxZ | at=-24.03,40.92,41.03
cameraFoucs | at=0.15,0,-12.15
# What the camera opens on, by the number of services.
frame_1 | off at=0.15,0,-12.15 camera=38.83
frame_2 | off at=2.55,0,-14.55 camera=38.83
frame_3 | off at=2.55,0,-14.55 camera=38.83
frame_4 | off at=8.71,0,-20.51 camera=43.97
frame_5 | off at=8.71,0,-20.51 camera=43.97
frame_6 | off at=8.71,0,-20.51 camera=43.97
frame_7 | off at=8.71,0,-20.51 camera=43.97

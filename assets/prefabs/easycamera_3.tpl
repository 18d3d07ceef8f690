# Written by tools/layout.py.
camera | at=-20.68,40.92,11.88 turn=43,135,0 camera=16
transCameraMinXMinZ | at=-51.03,40.92,0.86
transCameraMaxXMaxZ | at=-17.09,40.92,41.03
cameraFoucs | at=10.34,0,-19.14
# What the camera opens on, by the number of services.
frame_1 | off at=10.34,0,-19.14 camera=43.71
frame_2 | off at=10.34,0,-19.14 camera=43.71
frame_3 | off at=10.34,0,-19.14 camera=43.71
frame_4 | off at=12.94,0,-19.75 camera=46.21
frame_5 | off at=10.34,0,-19.14 camera=43.71
frame_6 | off at=10.95,0,-29.17 camera=52
frame_7 | off at=10.34,0,-19.14 camera=43.71
frame_8 | off at=10.34,0,-19.14 camera=43.71

# Written by tools/layout.py.
camera | at=-20,40.92,8.1 turn=43,135,0 camera=16
transCameraMinXMinZ | at=-53.03,40.92,-11.28
transCameraMaxXMaxZ | at=-15.89,40.92,35.03
cameraFoucs | at=11.03,0,-22.93
# What the camera opens on, by the number of services.
frame_1 | off at=11.03,0,-22.93 camera=43.84
frame_2 | off at=11.03,0,-22.93 camera=43.84
frame_3 | off at=11.03,0,-22.93 camera=43.84
frame_4 | off at=11.03,0,-22.93 camera=43.84
frame_5 | off at=14.14,0,-23.66 camera=46.84
frame_6 | off at=12.49,0,-29.16 camera=49.84
frame_7 | off at=11.03,0,-22.93 camera=43.84
frame_8 | off at=11.03,0,-22.93 camera=43.84
frame_9 | off at=4.88,0,-39.54 camera=52
frame_10 | off at=3.12,0,-41.3 camera=52
frame_11 | off at=11.03,0,-22.93 camera=43.84

# Written by tools/layout.py.
camera | at=-31.2,40.92,26.2 turn=43,135,0 camera=16
transCameraMinXMinZ | at=-44.03,40.92,2.03
transCameraMaxXMaxZ | at=-22.03,40.92,42.03
cameraFoucs | at=-0.17,0,-4.83
# What the camera opens on, by the number of services.
frame_1 | off at=-0.17,0,-4.83 camera=30.56
frame_2 | off at=-0.57,0,-5.63 camera=29.06
frame_3 | off at=1.35,0,-10.15 camera=32.4
frame_4 | off at=1.35,0,-10.15 camera=32.4
frame_5 | off at=0.21,0,-15.11 camera=40.24
frame_6 | off at=0.21,0,-15.11 camera=40.24

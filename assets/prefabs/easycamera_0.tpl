# Written by tools/layout.py.
camera | at=-32.66,40.92,28.51 turn=43,135,0 camera=16
transCameraMinXMinZ | at=-42.03,40.92,27.51
transCameraMaxXMaxZ | at=-28.03,40.92,44.03
cameraFoucs | at=-1.63,0,-2.52
# What the camera opens on, by the number of services.
frame_1 | off at=-1.63,0,-2.52 camera=22.05
frame_2 | off at=-1.63,0,-2.52 camera=22.05
frame_3 | off at=-1.63,0,-2.52 camera=22.05
frame_4 | off at=-1.63,0,-2.52 camera=22.05

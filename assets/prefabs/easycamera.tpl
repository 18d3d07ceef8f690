# The camera rig of a scene: the view from the south-west corner, and what bounds it.
. | camera=9 at=-14,14,-14 turn=35,45,0
min_x_min_z | at=-20,0,-20
max_x_max_z | at=0,0,0
focus

. | clips=walk:1,idle:2,pose:2 clip=idle
Collider | box=8,12,8 boxat=0,6,0
Effect | scale=8
  MoveEffect | fx=💨 loop off
  ColliderEffect | fx=⭐ off

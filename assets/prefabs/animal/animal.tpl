. | clips=walk:1,idle:2,pose:2 clip=idle
Collider | box=1,1.5,1 boxat=0,0.75,0
Effect/MoveEffect | fx=💨 loop off
Effect/ColliderEffect | fx=💥 off

. | clip=walk clips=walk:1
Collider | box=6,5,13 boxat=0,2.5,0

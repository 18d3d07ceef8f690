Collider | box=1.8,1.5,4 boxat=0,0.75,0

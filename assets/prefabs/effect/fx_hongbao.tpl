. | box=1,1,1 boxat=0,0.5,0 pic=🧧

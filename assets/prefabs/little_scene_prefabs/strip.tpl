. | box=40,0.2,3 water=40,3

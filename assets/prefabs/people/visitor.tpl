. | clip=idle clips=walk:1,idle:2,pose01:2,pose02:2

. | clip=idle clips=walk:1,idle:2,bath_1:2,bath_2:2,bath_3:2,shower:1,massage:2,tang:3,pa:3,set_eat:1,set_sauna:3,bianshen:1.1,jieji:1,hejiu:2,kandianying:3,dance_02:1,dance_03:1,sing:2
Eff/fx_fog | off loop fx=💨
Eff/fx_shower | off loop fx=🚿

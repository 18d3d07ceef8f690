# Where progress rings and earnings show, by building.
1003
1004
{1006..1014}
1080

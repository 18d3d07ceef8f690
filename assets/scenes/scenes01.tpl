Camera
ground | floor=60,60,#b7e08a,#aedb80

# An animal that a page shows in the round.
. | free
shadow | free by=0,-196 330x50 back=#5a3a1a30 round=25
picture | free by=0,10 img 500x500

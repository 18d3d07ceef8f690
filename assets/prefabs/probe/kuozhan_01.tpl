# Written by tools/zoo_layout.py.
- | at=53,-0.1,7 scale=8 floor=6.62,22.75,#b9e193,#b0db88
- | at=53,-0.2,7 scale=8 floor=6.62,25.75,#fbe9ba
- | at=53,-0.3,7 scale=8 floor=6.62,26.75,#d2f3fb
- | at=53,-0.4,7 scale=8 floor=6.62,28.25,#86d9f5
- | at=53,0,2.5 scale=8 floor=6.62,18.43,#f2e4c4,#ead9b2

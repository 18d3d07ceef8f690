# Written by tools/zoo_layout.py.
- | at=26.5,-0.1,7 scale=8 floor=13.25,22.75,#b9e193,#b0db88
- | at=26.5,-0.2,7 scale=8 floor=13.25,25.75,#fbe9ba
- | at=26.5,-0.3,7 scale=8 floor=13.25,26.75,#d2f3fb
- | at=26.5,-0.4,7 scale=8 floor=13.25,28.25,#86d9f5
- | at=26.5,0,7.45 scale=8 floor=13.25,14.29,#f2e4c4,#ead9b2

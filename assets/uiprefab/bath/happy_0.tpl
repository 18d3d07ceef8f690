# Over the head: people are drawn upright, heights look shorter from above.
- | at=0,1.26,0 pic=UIPrefab/Bath/Happy_0

# Balloons and confetti over a little zoo that has just opened.
- | free by=-200,150 10x10 fx=effect/balloon loop
- | free by=210,110 10x10 fx=effect/balloon loop
- | free by=0,-40 10x10 fx=effect/sparkle loop

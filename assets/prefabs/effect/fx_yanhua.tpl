# Balloons and confetti over a little zoo that has just opened.
- | free by=-250,-20 10x10 fx=effect/blossom
- | free by=-130,60 10x10 fx=effect/star
- | free by=130,60 10x10 fx=effect/star
- | free by=250,-20 10x10 fx=effect/blossom
- | free by=-200,150 10x10 fx=effect/balloon loop
- | free by=210,110 10x10 fx=effect/balloon loop
- | free by=0,-40 10x10 fx=effect/sparkle loop

# Points at a building. All of the hand answers taps for it.
. | pic=scene/hand
  - | inscene notaps 100x100 by=0,50 click=1000

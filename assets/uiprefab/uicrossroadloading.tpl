# Animals wait at the kerb while a stage is built.
. | full align=center,middle space=26 back=#cdeeb0,#9fd27a
title | img = 🚸
Slider | 540x36 pile
  bar | meter x36
  FillArea | pile
    ValueText | text font=22 outline=#ffffff
AlertText | text = #newcity_loading
versions | small free=bottom by=0,-30

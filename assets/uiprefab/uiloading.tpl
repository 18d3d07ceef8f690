# The loading page: the sign of the bath over a bar that fills.
. | full align=center,middle space=26
title | img = loading/title
Slider | 540x36 pile
  bar | meter x36
  FillArea | pile
    ValueText | text font=22 outline=#ffffff
AlertText | text = #newcity_loading
versions | small free=bottom by=0,-30

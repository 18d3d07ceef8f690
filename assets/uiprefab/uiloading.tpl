title
Slider/bar
Slider/FillArea/ValueText
AlertText
versions

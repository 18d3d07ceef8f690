. | inscene
Text | text font=30 color=#ffe27a outline=#8a4b12 animator

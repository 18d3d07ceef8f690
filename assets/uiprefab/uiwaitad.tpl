. | free align=center,middle
bg | dialog 420x align=center,middle
  rotImg | img 110x110 = 🎬
  - | text = #ad_loading
titleText | text

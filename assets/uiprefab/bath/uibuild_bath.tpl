. | sheet
- | title = #Build_title
Button_close | close
- | soft = #Build_tips
Scroll View | scroll grow
  Viewport/Content | vbox space=12
    service_{1003..1014} | card off
      icon | img 72x72
      - | vbox grow
        name | text
        txt | soft wrap font=21
      lvmax | img off = ✅
      Button_{} | btn
        - | img 36x36 = 🪙
        content/Text | text

. | sheet
- | title = #newcity_title
Button_close | close
Scroll View | scroll grow
  Viewport/Content | vbox space=12
    city_{0..6} | card off
      - | img 72x72 = icon/centre_{}
      - | vbox grow
        name | text
        info | soft wrap
        moves | text font=22 color=#d9822b off = #newcity_moves
        jindutiaobg | row space=6
          - | text font=22 color=#5cae3c = #newcity_profit
          content/Text | text font=22 color=#5cae3c
      soldout | text color=#a98562 = #newcity_sold
      nowcity | text color=#5cae3c = #newcity_now
      Button_{} | btn
        - | img 36x36 = 🪙
        content/Text | text
bg | dialog by=0,320 off
  - | img 160x160 = 🏗️
  - | big = #newcity_loading

# The bar of currencies over pages that ask for it. None does so far.
. | row free=top by=0,-12 tight
- | pill
  - | img 38x38 = 🪙
  coins | text owned=coins
- | pill
  - | img 38x38 = 💎
  diamonds | text owned=diamonds

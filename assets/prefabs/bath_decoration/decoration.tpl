. | shader=FX/Fresnel scale=0.7
  - | fx=✨ waits

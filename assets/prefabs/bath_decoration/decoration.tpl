. | shader=FX/Fresnel

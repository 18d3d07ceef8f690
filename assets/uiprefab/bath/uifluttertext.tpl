Text | animator

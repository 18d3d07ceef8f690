. | free 660x pile alpha=0 notaps
- | tight pile pad=34,14 back=#4b382ee0,#3a2a22e0 round=30 ink=#ffffff,,28
  Text | text wrap

. | free x64 tight pile pad=34,0 back=#4b382ee0,#3a2a22e0 round=32 ink=#ffffff,,28 alpha=0 notaps
Text | text

. | full
- | title by=0,-20 = 📷
Editor | vbox space=14
  - | row
    - | text grow = drag sensitivity
    ipt_DragSensitivity | stat input 220x60
      - | text
  - | row
    - | text grow = speed along the edge
    ipt_CrossSensitivity | stat input 220x60
      - | text
  - | row
    - | text grow = glide, ms
    ipt_dragSmoothDurationMS | stat input 220x60
      - | text
  - | row
    - | text grow = closest view
    ipt_minPinch | stat input 220x60
      - | text
    btn_Min | btn blue = now
  - | row
    - | text grow = widest view
    ipt_maxPinch | stat input 220x60
      - | text
    btn_Max | btn blue = now
  - | row
    btn_OK | btn = OK
    btn_Clean | btn red = clear
  txt_Log | small wrap

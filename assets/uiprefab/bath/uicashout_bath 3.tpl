. | full pad=24,34,24,24
cashout | vbox grow space=16
  title | row
    fanhui | arrow 72x66 = ‹
    - | vbox grow align=center
      - | huge font=40 = #kx_cash_out_title
    tixianjilu | btn blue 150x66 = #kx_cash_out_list
  huadongquyu | vbox grow
    Scroll View | scroll grow
      Viewport/Content | vbox space=18
        header | card vbox align=center space=4
          - | soft = #kx_cash_out_info
          Text | huge
          group | row space=6 align=center
            - | img 34x34 = 💎
            Text | text
        Comp_Cell | vbox space=14
          - | big = #kx_cash_out_task_title
          Content_Cell | grid=3 space=12
            task
              bg | x136 button image vbox align=center,middle space=10 ink=#6b4226,,26
                tixiantext | text font=34
                infobg_ketixian | badge x38 green flat round=19
                  infotext | text font=20
                infobg_buketixian | badge x38 back=#ebdfcd,#e0d2bc round=19 ink=#7d6043,,20
                  infotext | text font=20
          - | big = #kx_cash_out_task_info
          taskinformation | card vbox space=10
            infoText | text wrap
            jindutiaobg | pile x34
              bar | meter x34
              jinduText | text font=22
        - | big = #kx_cash_out_vx_title
        vx | card
          touxiang | img 70x70 raw = 🧑‍💼
          nameText | text grow = WeChat
  tixian/bg | align=center
    Button | btn 440x96
      - | text font=38 = #kx_cash_out_btn_info
mask | free veil=#2b1a1001 pile off
  - | img 110x110 blink=0,1,0.7 = ⏳

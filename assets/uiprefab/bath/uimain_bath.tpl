# What the player owns stands at the top, what is on offer at the sides, and at the bottom the task
# in hand and the ways to build more. The scene shows between them. Balances have room to swell.
MoneyGroup | bar space=6 pad=8,10 align=center
  headzz | 56x56 pile back=#ffffff round=28 shadow=4
    Image | img raw = 🧑‍💼
  - | pill pad=8,0,10,0
    MoneyNumber | row space=0 align=center
      Icon | button 38x38
        - | img 38x38 = 🪙
      - | 144x tight align=center
        GoldText | text 94x font=26 align=center
      WaveText | free=bottom by=0,-46 text off animator color=#fff0b8 outline=#7a4a12
    MoneyST | row space=4
      Icon | button 26x38
        - | img 24x24 = 📈
      SText | small color=#ffe9b8
  DiamondNumber | pill space=0 pad=8,0,8,0
    Icon | img 38x38 = 💎
    - | 144x tight align=center
      GoldText | text 94x font=26 align=center
    TXButton | btn blue 84x42 pad=6,0,6,6 round=18 = #kx_bighongbao_tx
    ketixian | dot off = !
    WaveText | free=bottom by=0,-46 text off animator color=#d8f4ff outline=#1f5f8a
  taskwanc | free by=0,-300
    taskfinish | free tight card alpha=1 off
      - | img 70x70 = 🎉
      task | big = #task_title
      - | img = ✅

- | free=top by=0,-84 tight row
  speedbuff | pill off
    - | img 32x32 = ⚡
    speedBuffRTText | text
  passengersbuff | pill off
    - | img 32x32 = 📢
    passengersRTText | text

SetMainShow | free
  UpButtonGroup | free
    - | free=left,top by=12,-92 tight vbox space=12
      levelUp | tool
        - | 56x54 pile
          - | img 58x58 = ⭐
          levelBg | align=center,middle
            levelText | text font=24 color=#7a4a12
        completionBg | align=center
          completiontext | small
      bank | tool animator
        - | img 40x40 = 🐷
        - | small = #bank_name
        numbg | align=center
          levelText | small
        time | small
      diamondButton | tool off
        - | img 50x50 = 💎
        Text | small
      QuickMoney | off
        QuickmoneyBtn | animator
          Icon | tool orange
            - | img 50x50 = 👼
            - | small = #quickmoney_title
      speed | off
        speedBtn | animator
          Icon | tool orange pad=12,8,12,10
            - | img 50x50 = ⚡
            - | small = #speed_title
      keliuliang | off
        keliuliangBtn | animator
          Icon | tool orange pad=12,8,12,10
            - | img 50x50 = 📢
            - | small = #passengers_title
      redDiamondButton/qipao | tool
        - | img 60x60 = 🧧
    - | free=right,top by=-12,-92 tight vbox space=12
      SetButton | tool
        - | img 50x50 = ⚙️
        - | small = #set_title
      Profit*2Button | tool pad=8,8,8,10
        - | img 50x50 = 📣
        - | small = #2xbuff_title
        ButtonText | align=center
          time | text font=18 color=#d2690a off
      SpinButton | tool pad=8,8,8,10
        - | img 50x50 = 🎡
        - | small = #spin_title
        Text | text font=18 color=#d2690a off
        TipsRed | dot
          Text1 | text
      chestButton | tool off
        - | img 50x50 = 🎁
        - | small = #chest_name
        TipsRed | dot
          Text1 | text
      ShareButton | tool
        - | img 50x50 = 👥
        - | small = #friend_title
    - | 692x free=bottom by=0,14 tight vbox space=12
      - | row
        TaskButton | card button grow
          taskicon | img 60x60 animator = 🎯
          - | vbox grow space=6
            - | row
              tasktitle | text grow
              tasktarget | soft
            bar | meter
          fx_ui_TaskButton | 10x10 free=left by=45,0 off
            - | fx=✨ loop
          fx_ui_SaoGuang | free off
          fx_ui_Hand | img free=right,bottom by=-20,-20 off = 👆
          TipsRed | dot off = !
        NewcityBtn | tool 124x
          - | img 56x56 = 🏙️
          - | small = #newcity_title
          TipsRed | dot off = !
      - | row
        ZLButton | tool grow
          - | img 56x56 = 📊
          - | small = #overview_title
        SuperButton | tool grow
          - | img 56x56 = 💪
          - | small = #superupgrade_title
          TipsRed | dot off = !
        ZSButton | tool grow off
          - | img 56x56 = 🏺
          - | small = #decorate_title
          TipsRed | dot off = !
        BuildUpButton | tool grow green ink=#ffffff,#2f7a2c,24
          - | img 56x56 = 🏗️
          - | text = #Build_title
          TipsRed | dot off = !
  Debug | dialog off
    Btn_moneyx2 | btn = 🪙 ×2
    Btn_money0 | btn = 🪙 0
    Btn_diamondx2 | btn = 💎 ×2
    Btn_diamond0 | btn = 💎 0
    GM | row
      InputField | input grow x60 back=#ffffff round=12
        Text | text
      Button | btn = GM

redDiamondTips | row free tight off
  - | img 60x60 = 💎
  Text | huge color=#ffffff outline=#1f5f8a

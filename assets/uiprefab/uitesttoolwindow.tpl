. | sheet
- | title = 🔧
CloseButton | close
TestToolButtonPanel/Panel | hbox space=10
  TestAddCoin | btn grow = 🪙 ×2
  TestClearCoin | btn red grow = 🪙 0
  TestAddStar | btn grow = ⭐ +10
  TestClearBuffTime | btn blue grow = ⏩ 1 h
TestToolTablePanel/CellGroup | vbox grow space=12
  OfflineTime | card
    OfflineTimeText | stat input grow
      - | text
    TestOfflineTime | btn 220x = 🌙 s
  TestUpgrade | vbox space=10
    - | hbox space=10
      ParkingUpLv | btn grow = 🅿️ Lv +
      TicketUpLv | btn grow = 🎟️ Lv +
      TestAddDiamond | btn orange grow = 💎 +1000
    - | card
      LittleZooID | stat input grow
        - | text
      LittleZooUpLv | btn 220x = 🦁 Lv +
  CrossRoadTest | card
    CrossRoadStageID | stat input grow
      - | text
    CrossRoadStageSet | btn 220x = 🚸 №
  CrossRoadTest01 | hbox align=center
    CrossRoadStrengthSet | btn orange 320x = ⚡ max

/*
 * Damages a sound default save in one way per case and compares what FitToTables makes of it with
 * a line of text. Each row holds a function that does the damage and the text expected afterwards.
 * Levels out of range, surplus buildings and counters, lost decoration slots and broken scenes
 * that are not being played are expected to be mended. A save whose played scene lacks its
 * service, its counter, acceptable coins or its own data is expected to be refused.
 */
#include "game/core/fit_to_tables.h"

#include "game/core/bath_player_data.h"
#include "platform/text.h"

#include <functional>
#include <gtest/gtest.h>

using namespace Game::GlobalData;

// The first centre has one service, the shower, and four counters in all.
TEST(FitToTables, LeavesASaveThatCanBePlayed) {
    struct {
        const char* what;
        std::function<void(BathPlayerData& save, BathStageData& stage)> damage;
        const char* fitted;  // "": refused
    } cases[] = {
        {"sound", [](auto&, auto&) {}, "shower 1 1 1, 4 slots; 1 counters at 1; gate 1 1; task 1"},
        {"levels above their tables",
         [](auto& save, auto& stage) {
             *stage.serviceList[0] = {};
             // The record was just replaced by a new one, so the building number has to be set
             // again before the levels.
             stage.serviceList[0]->buildingID = 1003;
             stage.serviceList[0]->inComeLv = stage.serviceList[0]->cdLv = 2'000'000'000;
             stage.serviceList[0]->numServiceLv = 99;
             stage.checkOutList[0]->cdLv = 9999;
             stage.bathHouse->cdLv = stage.bathHouse->numServiceLv = 9999;
             save.taskData.taskId = 900;
         },
         "shower 5000 100 5, 4 slots; 1 counters at 50; gate 150 50; task 66"},
        {"levels below them",
         [](auto& save, auto& stage) {
             stage.serviceList[0]->inComeLv = stage.serviceList[0]->cdLv = -5;
             stage.bathHouse->cdLv = 0;
             save.taskData.taskId = 0;
         },
         "shower 1 1 1, 4 slots; 1 counters at 1; gate 1 1; task 1"},
        {"buildings of another centre, or twice",
         [](auto&, auto& stage) {
             // Only the shower that was there first may remain: 1003 repeats it, and the list is
             // expected to hold one service.
             for (int building : {1003, 1014, 7}) {
                 stage.serviceList.push_back(std::make_shared<BathServiceData>());
                 stage.serviceList.back()->buildingID = building;
             }
             // Nine more make ten counters, of which four are expected to be left.
             for (int counter = 0; counter < 9; ++counter) stage.AddCheckOut(7);
             stage.serviceList[0]->decorationList.clear();
         },
         "shower 1 1 1, 4 slots; 4 counters at 1; gate 1 1; task 1"},
        {"another scene that is broken",
         [](auto& save, auto&) {
             // Neither scene is the one played, so both are expected to be dropped while the save
             // is still accepted.
             save.AddBathStageData(3);
             save.AddBathStageData(70);
         },
         "shower 1 1 1, 4 slots; 1 counters at 1; gate 1 1; task 1"},
        {"no service", [](auto&, auto& stage) { stage.serviceList.clear(); }, ""},
        {"no counter", [](auto&, auto& stage) { stage.checkOutList.clear(); }, ""},
        {"no coins", [](auto&, auto& stage) { stage.coin.coinStr = "2E+4"; }, ""},
        {"no scene", [](auto& save, auto&) { save.sceneID = 2; }, ""},
    };
    for (const auto& c : cases) {
        BathPlayerData save;
        save.SetDefault();
        c.damage(save, save.GetBathStageData());
        std::string fitted;
        if (FitToTables(save)) {
            const BathStageData& stage = save.GetBathStageData();
            const BathServiceData& shower = *stage.serviceList.at(0);
            EXPECT_EQ(stage.serviceList.size(), 1u) << c.what;
            EXPECT_EQ(save.bathStageDataList.size(), 1u) << c.what;
            fitted =
                Format("shower {0} {1} {2}, {3} slots", shower.inComeLv, shower.cdLv,
                       shower.numServiceLv, int(shower.decorationList.size())) +
                Format("; {0} counters at {1}; gate {2} {3}; task {4}",
                       int(stage.checkOutList.size()), stage.checkOutList.at(0)->cdLv,
                       stage.bathHouse->cdLv, stage.bathHouse->numServiceLv, save.taskData.taskId);
        }
        // A refusal leaves the text empty, so this one comparison covers both the verdict and the
        // fitted levels.
        EXPECT_EQ(fitted, c.fitted) << c.what;
    }
}

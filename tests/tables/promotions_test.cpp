/*
 * Puts runs of promotions into a server account and checks that the game, given the same buffs,
 * reckons the same income for each service of the stage. The buffs go from the account through
 * JSON into the game's module and on to its logic, and after a moment of play the incomes are
 * compared as text.
 */
#include "game/bath/bath_buff_module_s.h"
#include "game/bath/full_stage.h"
#include "game/bath/model_service.h"
#include "game/core/global_data_manager.h"
#include "game/core/row_id.h"
#include "platform/json.h"
#include "tables/bath/bath_buff.h"
#include "tests/server/served_centre.h"

#include <gtest/gtest.h>

using Game::BathBuffModule_S;
using Game::GlobalData::BathBuffData_S;
using Game::GlobalData::BuffRatios;

// Guests pay what the game shows: it counts each promotion of the sheet as the server does, alone
// and together with those that follow it.
TEST(Promotions, BringWhatTheGameShows) {
    ServedCentre centre([](Server::Account& account) { BuildFullStage(*account.player); });
    Server::Account account;
    account.player = centre.ServerSave();
    account.Refresh();

    const auto& sheet = Config::bath_buffConfig::getInstace().AllData;
    for (auto from = sheet.begin(); from != sheet.end(); ++from) {
        // A new start begins without buffs, and the inner loop adds to them: rows 1, 2, 3 give the
        // runs 1, 1-2, 1-2-3, 2, 2-3 and 3.
        account.player->buffData_S = {};
        for (auto to = from; to != sheet.end(); ++to) {
            SCOPED_TRACE(Format("promotions {0} to {1}", from->first, to->first));
            account.AddBuff(Game::RowID(to->first));
            BathBuffData_S answer;
            FromJson(ToJson(account.player->buffData_S), answer);
            BathBuffModule_S::BathBuffData_S2C(answer);
            BathBuffModule_S::BathBuffDataToLogic();
            ServedCentre::Play(0.1f);

            // Without this, two sides that both ignore a promotion would agree and pass.
            EXPECT_FALSE(Hub().bathPlayerData->buffData == BuffRatios()) << "they have no effect";
            for (const auto& service : account.player->GetBathStageData().serviceList)
                EXPECT_EQ(Hub().modelServiceS->GetModel(service->buildingID)->inCome.GetStr(),
                          account.Income(*service).get_str())
                    << "in service " << service->buildingID;
        }
    }
}

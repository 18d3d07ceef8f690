/*
 * Raises a save to what the tables allow at most: services first, then counters, the bath house,
 * and at last those permanent upgrades that the save already lists.
 */
#include "game/bath/full_stage.h"

#include "game/core/bath_logic_tables.h"
#include "game/core/bath_player_data.h"
#include "game/core/row_id.h"
#include "tables/bath/bath_buildup.h"
#include "tables/bath/bath_casher.h"
#include "tables/bath/bath_house.h"
#include "tables/bath/bath_passengers.h"
#include "tables/bath/bath_superupgrade.h"

namespace Game::GlobalData {

void BuildFullStage(BathPlayerData& save) {
    BathStageData& stage = save.GetBathStageData();
    for (const auto& [key, cell] : Config::bath_buildupConfig::getInstace().AllData) {
        // Services of earlier scenes are built too: with sceneID 2, rows of scenes 1 and 2 pass
        // and a row of scene 3 does not.
        if (cell.scene > save.sceneID) continue;
        int building = RowID(key);
        stage.AddService(building);
        BathServiceData& service = *stage.GetService(building);
        service.inComeLv = cell.pricelvmax;
        service.cdLv = cell.efficiencylvmax;
        service.numServiceLv = cell.seatnumber;
    }
    int counters = LogicTableBathCasher().GetNumCheckOut(save.sceneID);
    for (int counter = 0; counter < counters; ++counter) {
        // A counter that the save already has is kept; it only gets the highest level.
        if (!stage.GetCheckOut(counter)) stage.AddCheckOut(counter);
        stage.GetCheckOut(counter)->cdLv =
            Config::bath_casherConfig::getInstace().Row(counter).lvmax;
    }
    stage.bathHouse->numServiceLv = Config::bath_houseConfig::getInstace().RowNum;
    stage.bathHouse->cdLv = Config::bath_passengersConfig::getInstace().Row(0).lvmax;
    for (PermanentBuffData& buff : save.permanentBuff.GetBuffList())
        buff.LV = Config::bath_superupgradeConfig::getInstace().Row(buff.ID).levelmax;
}

}

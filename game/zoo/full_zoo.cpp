/*
 * Replaces the zoo's list of little zoos with one entry per matching building row of the current
 * scene, each at the maximum levels and animal count of its row.
 */
#include "game/zoo/full_zoo.h"

#include "game/core/row_id.h"
#include "game/zoo/player_data.h"
#include "tables/zoo/buildup.h"

namespace Game::GlobalData {

void BuildFullZoo(PlayerZoo& zoo) {
    zoo.penguinLittleZooModuleDatas.clear();
    for (const auto& [key, row] : Config::buildupConfig::getInstace().AllData)
        if (row.buildtype == int(BuildingType::LittleZoo) && row.scene == zoo.currSceneID)
            zoo.penguinLittleZooModuleDatas.push_back(
                {row.scene, RowID(key), row.lvmax, row.stagelvmax, row.maxanimal});
}

}

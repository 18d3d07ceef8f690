#include "game/zoo/full_zoo.h"

#include "game/core/row_id.h"
#include "game/zoo/player_data.h"
#include "tables/zoo/buildup.h"

namespace Game::GlobalData {

void BuildFullZoo(PlayerZoo& zoo) {
    constexpr int littleZoo = 3;  // building type
    zoo.penguinLittleZooModuleDatas.clear();
    for (const auto& [key, row] : Config::buildupConfig::getInstace().AllData)
        if (row.buildtype == littleZoo && row.scene == zoo.currSceneID)
            zoo.penguinLittleZooModuleDatas.push_back(
                {row.scene, RowID(key), row.lvmax, row.stagelvmax, row.maxanimal});
}

}

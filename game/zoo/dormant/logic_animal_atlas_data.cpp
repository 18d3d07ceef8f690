/*
 * Marks which kinds of animals the save holds and counts them. GetAnimalAtlasData() walks the
 * scenes of the save and passes the kinds it finds to SetAnimalAtlasData; marks are never taken
 * back.
 */
#include "game/zoo/dormant/logic_animal_atlas_data.h"

#include "game/core/global_data_manager.h"
#include "game/zoo/player_data.h"
#include "tables/zoo/animalatlas.h"
#include "tables/zoo/animalup.h"
#include "tables/zoo/buildup.h"

namespace Game::GlobalData {

LogicAnimalAtlasData::LogicAnimalAtlasData() {
    const auto& littleZoo = Config::buildupConfig::getInstace().Row(GameConst::First_LittleZooID);
    // The first little zoo sets the number of columns for every row.
    animalAtlasData.assign(std::size_t(Config::animalatlasConfig::getInstace().RowNum),
                           std::vector<int>(littleZoo.animalid.size()));
}

void LogicAnimalAtlasData::GetAnimalAtlasData() {
    PlayerData& save = *Hub().playerData;
    for (const SceneStateMSS& state : save.playerZoo.scenePlayerDataMSS.sceneStates) {
        const PlayerAnimal_MSS* scene = save.GetPlayerAnimalData(state.sceneId);
        if (!scene) continue;
        for (std::size_t i = 0; i < scene->animalID.size(); ++i) {
            // An animal at level 0 is listed in the save but does not count as owned.
            if (scene->littleAnimalList.at(i).animalLevel <= 0) continue;
            if (const auto* row = Config::animalupConfig::getInstace().getCell(scene->animalID[i]))
                SetAnimalAtlasData(row->bigtype, row->smalltype);
        }
    }
}

void LogicAnimalAtlasData::SetAnimalAtlasData(int a, int b) {
    // Goes on only for a known kind not yet marked: 1 would count it twice, -1 would write outside
    // the table.
    if (GetAnimalAtlasData(a, b) != 0) return;
    animalAtlasData[std::size_t(a)][std::size_t(b)] = 1;
    ++animalAtlasNambe;
}

int LogicAnimalAtlasData::GetAnimalAtlasData(int a, int b) const {
    return IsInside(a, b) ? animalAtlasData[std::size_t(a)][std::size_t(b)] : -1;
}

bool LogicAnimalAtlasData::IsInside(int a, int b) const {
    // a is checked before it picks the row whose size limits b.
    return a >= 0 && a < int(animalAtlasData.size()) && b >= 0 &&
           b < int(animalAtlasData[std::size_t(a)].size());
}

}

#include "game/bath/model_red_package.h"

#include "framework/const.h"
#include "game/bath/positions/scene_buildin_pos_manager.h"
#include "game/core/game_types.h"
#include "platform/random.h"

namespace Game::GlobalData {

void ModelRedPackage::Init() {
    Release();
    const auto* counters =
        SceneBuildinPosManager::GetInstance()->GetLittleZooBuildinPos(CheckOutCounter);
    for (int idx = 1; idx < int(counters->waitPosList.size()); ++idx)
        posList.push_back({idx, true});
}

void ModelRedPackage::Release() {
    posList.clear();
    randomList.clear();
}

int ModelRedPackage::GetRandomFreePos() {
    randomList.clear();
    for (int i = 0; i < int(posList.size()); ++i)
        if (posList[std::size_t(i)].isFree) randomList.push_back(i);
    if (randomList.empty()) return Tessel::Const::Invalid_Int;
    Pos& drawn =
        posList[std::size_t(randomList[std::size_t(Random::Range(0, int(randomList.size())))])];
    drawn.isFree = false;
    return drawn.idx;
}

}

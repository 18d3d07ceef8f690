/*
 * Hands out the slots of the pool in two ways. AddService puts a bather into a random slot and
 * fills the pool at the start; AddHold reserves a slot for a newcomer and names the bather it
 * displaces, and HoldToService later writes the newcomer in. All of them work on serviceQueue, but
 * only AddService moves currServiceQueue.
 */
#include "game/bath/model_bath_pool.h"

#include "framework/const.h"
#include "game/bath/bather_helper.h"
#include "game/bath/bather_state.h"
#include "game/core/bath_player_data.h"
#include "game/core/game_const.h"
#include "game/core/global_data_manager.h"
#include "platform/random.h"
#include "tables/bath/bath_guide.h"
#include "tables/bath/changecloth.h"

#include <algorithm>

using Tessel::Const;

namespace Game::GlobalData {

void ModelBathPool::Init(int slots) {
    maxServiceQueue = slots;
    // Adds to the slots already there, so ModelBathPoolS::Init resets the model first; otherwise
    // opening twice with 10 slots would leave 20.
    serviceQueue.resize(serviceQueue.size() + std::size_t(slots), Const::Invalid_Int);
}

bool ModelBathPool::IsHaveFree() const {
    return std::count(serviceQueue.begin(), serviceQueue.end(), Const::Invalid_Int) > 0;
}

int ModelBathPool::AddService(int entityID) {
    int draw = Random::Range(0, 1000);
    if (IsServiceFull()) return Const::Invalid_Int;
    freeQueue.clear();
    for (std::size_t slot = 0; slot < serviceQueue.size(); ++slot)
        if (serviceQueue[slot] == Const::Invalid_Int) freeQueue.push_back(int(slot));
    // The draw picks among the free slots: with 1, 4 and 6 free, a draw of 7 gives 7 % 3 = 1 and
    // so slot 4.
    int slot = freeQueue.at(std::size_t(draw) % freeQueue.size());
    serviceQueue[std::size_t(slot)] = entityID;
    ++currServiceQueue;
    return slot;
}

int ModelBathPool::AddHold(int, int& outEntityID) {
    outEntityID = Const::Invalid_Int;
    freeHoldQueue.clear();
    // From {-2, 17, -1} slot 1 is reserved and outEntityID becomes 17; a free slot would report
    // -1.
    for (std::size_t slot = 0; slot < serviceQueue.size(); ++slot) {
        if (serviceQueue[slot] == GameConst::Place_Holder_ID) continue;
        freeHoldQueue.push_back({serviceQueue[slot], int(slot)});
        outEntityID = serviceQueue[slot];
        serviceQueue[slot] = GameConst::Place_Holder_ID;
        return int(slot);
    }
    return Const::Invalid_Int;
}

void ModelBathPoolS::Init() {
    model = {};
    maxServiceQueue = GameConst::maxBathPoolService;
    model.Init(maxServiceQueue);
    if (Hub().bathPlayerData->guideStage > Config::GuideStage_Enum::Stage_1) FullBatherInBathPool();
}

void ModelBathPoolS::FullBatherInBathPool() {
    int missing = maxServiceQueue - model.currServiceQueue - int(model.freeHoldQueue.size());
    // AddService needs a free slot, and reservations do not count in currServiceQueue, so
    // IsHaveFree is asked before each spawn.
    for (; missing > 0 && model.IsHaveFree(); --missing) {
        EntityBather& bather = BatherHelper::Spawn(ResType::Bather, EntityFuncType::Bather_Normal,
                                                   BatherState::InBathPool);
        bather.ChangeCloth(&Config::changeclothCell::swimsuit);
        bather.Bathe(model.AddService(bather.entityID));
    }
}

}

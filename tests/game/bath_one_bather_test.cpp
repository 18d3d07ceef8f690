#include "game/bath/bare_centre.h"
#include "game/bath/entity_bather.h"
#include "game/bath/fsm_bather.h"
#include "game/bath/model_check_out.h"
#include "game/bath/model_display.h"
#include "game/core/bath_player_data.h"
#include "game/core/entity_manager.h"
#include "game/core/global_data_manager.h"

#include <gtest/gtest.h>

using Game::BatherState;
using Game::EntityBather;

// The states of a bather until it has the last one, each once.
static std::vector<int> Follow(Game::BareCentre& centre, const EntityBather& bather,
                               int lastState) {
    std::vector<int> states;
    for (int frame = 0; frame < 10'000 && (states.empty() || states.back() != lastState); ++frame) {
        centre.Frame(16);
        int state = bather.fsmMachine->CurrentState()->stateName;
        if (states.empty() || states.back() != state) states.push_back(state);
    }
    return states;
}

// In the first stage of the tutorial the centre is empty: the first bather has it for itself, until
// the next one takes its place in the pool.
TEST(BathOneBather, WalksFromTheGateToTheTillAndPays) {
    Game::BareCentre centre(0, [](auto& save) { save.guideStage = 1; });
    centre.Frame(16);
    auto& bather = static_cast<EntityBather&>(*EntityManager::GetInstance()->GetEntityMovable(0));

    EXPECT_EQ(Follow(centre, bather, BatherState::LeaveBathCenter),
              (std::vector<int>{
                  BatherState::EnterBathCenter, BatherState::BathHouseHold,
                  BatherState::InBathHouse, BatherState::InBathPool, BatherState::ServiceHold,
                  BatherState::InService, BatherState::ServiceHold, BatherState::ChangeCloth,
                  BatherState::CheckOutHold, BatherState::CheckOut, BatherState::LeaveBathCenter}));

    auto& hub = *Game::GlobalData::GlobalDataManager::GetInstance();
    EXPECT_EQ(hub.modelDisplay->GetCoin().GetStr(), "200");  // one shower
    EXPECT_EQ(hub.modelCheckOutS->readySendCheckOutList, std::vector<int>{Game::ShowerRoom});
}

/*
 * Plays a full centre several times and compares the ends as text: a line with ID, state and place
 * for each movable entity, then the coins. The entities and the coins are reached through
 * singletons, so each run goes through InOwnProcess and does not meet what an earlier one left.
 * The seed is set before the centre is built, so that building draws from it too.
 */
#include "game/bath/bare_centre.h"
#include "game/bath/entity_bather.h"
#include "game/bath/fsm_bather.h"
#include "game/bath/full_stage.h"
#include "game/bath/model_display.h"
#include "game/core/entity_manager.h"
#include "game/core/global_data_manager.h"
#include "platform/random.h"
#include "tests/game/own_process.h"

#include <gtest/gtest.h>

// Plays two minutes of a full centre and tells where everybody is.
static std::string Play(std::uint64_t seed, bool letsRest) {
    Random::Seed(seed);
    Game::BareCentre centre(1, Game::GlobalData::BuildFullStage);
    auto& registry = *EntityManager::GetInstance();
    for (int ms = 0; ms < 120'000; ms += 16) {
        // Waking all before each of the 7500 frames (120,000 / 16) leaves nobody at rest when the
        // frame begins.
        if (!letsRest)
            for (const auto& [entityID, entity] : registry.GetEntityMovables())
                registry.Wake(entityID);
        centre.Frame(16);
    }
    std::string state;
    for (const auto& [entityID, entity] : registry.GetEntityMovables()) {
        // The cast is unchecked: it holds as long as all movable entities here are bathers.
        auto& bather = static_cast<Game::EntityBather&>(*entity);
        Vector3 place = bather.position();
        state += Format("{0}: state {1} at {2} {3}\n", entityID,
                        bather.fsmMachine->GetCurrentStateName(), place.x, place.z);
    }
    auto& hub = *Game::GlobalData::GlobalDataManager::GetInstance();
    return state + hub.modelDisplay->GetCoin().GetStr();
}

TEST(BathEndState, HangsOnTheSeedAlone) {
    std::string first = InOwnProcess([] { return Play(1, true); });
    // An empty report would make the comparison below pass for nothing.
    EXPECT_GT(first.size(), 1000u);
    EXPECT_EQ(InOwnProcess([] { return Play(1, true); }), first);
    EXPECT_NE(InOwnProcess([] { return Play(2, true); }), first);
}

// Bathers rest while nothing happens to them. To tick them all the same changes nothing.
TEST(BathEndState, DoesNotHangOnWhoRests) {
    EXPECT_EQ(InOwnProcess([] { return Play(1, true); }),
              InOwnProcess([] { return Play(1, false); }));
}

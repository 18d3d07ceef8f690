#include "game/bath/bare_centre.h"
#include "game/bath/full_stage.h"
#include "game/bath/invariants.h"
#include "game/core/bath_player_data.h"
#include "platform/random.h"

#include <gtest/gtest.h>

// Ten minutes of every scene with all invariants checked after every frame.
struct BathSoak : testing::TestWithParam<int> {
    void Play(const Game::BareCentre::Furnish& furnish, int shortestFrame, int longestFrame) {
        constexpr std::uint64_t seed = 1;
        Random::Seed(seed);
        Game::BareCentre centre(GetParam(), furnish);
        Game::Invariants invariants(seed, GetParam());
        for (int ms = 0; ms < 10 * 60 * 1000;) {
            int frameMS = Random::Range(shortestFrame, longestFrame + 1);
            centre.Frame(frameMS);
            invariants.Check(frameMS);
            ms += frameMS;
        }
    }
};

TEST_P(BathSoak, NewCentreKeepsItsOrder) { Play(nullptr, 16, 16); }

TEST_P(BathSoak, FullCentreKeepsItsOrder) { Play(Game::GlobalData::BuildFullStage, 16, 16); }

// Everybody comes, but there is one slow counter: its queue is full, and the others wait behind it.
TEST_P(BathSoak, JammedCentreKeepsItsOrderWhateverTheFrames) {
    auto furnish = [](Game::GlobalData::BathPlayerData& save) {
        BuildFullStage(save);
        auto& counters = save.GetBathStageData().checkOutList;
        counters.resize(1);
        counters[0]->cdLv = 1;
    };
    Play(furnish, 1, 200);
}

INSTANTIATE_TEST_SUITE_P(Scene, BathSoak, testing::Range(0, 7));

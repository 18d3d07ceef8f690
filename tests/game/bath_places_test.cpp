#include "game/bath/bare_centre.h"
#include "game/bath/bather_helper.h"
#include "game/bath/bather_state.h"
#include "game/bath/model_bath_house.h"
#include "game/bath/model_bath_pool.h"
#include "game/bath/model_check_out.h"
#include "game/bath/model_service.h"
#include "game/bath/zrt_helper_manager.h"
#include "game/core/bath_player_data.h"
#include "game/core/game_messages.h"
#include "game/core/global_data_manager.h"

#include <gtest/gtest.h>

using namespace Game;
using namespace Game::GlobalData;

// A newcomer gets the first slot that nobody has reserved, and whoever bathes there must go.
TEST(BathPlaces, ANewcomerPushesSomebodyOutOfThePool) {
    struct {
        std::vector<int> slots;
        int slot, out;
        const char* why;
    } cases[] = {{{-1, -1, -1}, 0, -1, "an empty pool"},
                 {{57, -1, -1}, 0, 57, "a free slot behind a taken one is not preferred"},
                 {{-2, 57, -1}, 1, 57, "a reserved slot is passed over"},
                 {{-2, -2, -2}, -1, -1, "all are reserved"}};
    for (const auto& c : cases) {
        ModelBathPool pool;
        pool.Init(3);
        pool.serviceQueue = c.slots;
        int out = 0;
        EXPECT_EQ(pool.AddHold(100, out), c.slot) << c.why;
        EXPECT_EQ(out, c.out) << c.why;
        if (c.slot >= 0) {
            EXPECT_EQ(pool.serviceQueue[std::size_t(c.slot)], -2) << c.why;
        }
    }
}

// The tutorial fills the pool while bathers are on their way: nobody is spawned without a slot.
TEST(BathPlaces, ThePoolIsFilledAsFarAsThereAreSlots) {
    BareCentre centre(0, [](BathPlayerData& save) { save.guideStage = 1; });
    ModelBathPool& pool = *Hub().modelBathPoolS->GetModel();
    for (int i = 0, out; i < 4; ++i) pool.AddHold(i, out);
    Hub().modelBathPoolS->FullBatherInBathPool();
    EXPECT_FALSE(pool.IsHaveFree());
    EXPECT_EQ(pool.currServiceQueue, 11);
}

TEST(BathPlaces, BathersGoWhereFewestAre) {
    BareCentre centre(0, [](BathPlayerData& save) {
        for (int building : {1006, 1004, 1007}) save.GetBathStageData().AddService(building);
    });
    auto& services = *Hub().modelServiceS;
    services.GetModel(1007)->hideQueue = 3;
    struct {
        std::vector<int> taken;
        int chosen;
    } cases[] = {{{}, 1003}, {{1003}, 1004}, {{1003, 1004}, 1006}, {{1003, 1004, 1006}, 1007}};
    for (const auto& c : cases)
        EXPECT_EQ(services.ChooseHoldModle(c.taken)->buildingID, c.chosen) << c.taken.size();
    EXPECT_EQ(services.ChooseHoldModle({1003, 1004, 1006, 1007}), nullptr);
}

TEST(BathPlaces, ACounterComesWithItsServiceAndItsPrice) {
    BareCentre centre(0);
    std::string info;
    auto& counters = *Hub().modelCheckOutS;
    ZRTHelperManager::SetLogicCoin("9999");
    EXPECT_EQ(counters.CouldCreate(0, "now", info), -4);
    ZRTHelperManager::SetLogicCoin("10000");
    EXPECT_EQ(counters.CouldCreate(0, "now", info), 0) << "the last coin will do";
    EXPECT_EQ(info, "now");
    counters.AddModel(1, 1, 6, 1, 0.3f);
    EXPECT_EQ(counters.CouldCreate(0, "now", info), -3) << "its service is missing";
    EXPECT_NE(info, "now");
}

// One that came to a full queue is shown again when there is a place. If that is the head's, it has
// to walk there by itself, or it would block the counter for good.
TEST(BathPlaces, AHiddenBatherPaysEvenWhenNobodyIsLeftBeforeIt) {
    BareCentre centre(0);
    ModelCheckOut& counter = *Hub().modelCheckOutS->GetModel(0);
    counter.serviceCD = 100;
    counter.maxWaitQueue = 1;  // so whoever is shown again is at the head
    auto arrive = [] {
        EntityBather& bather = BatherHelper::Spawn(ResType::Bather, EntityFuncType::Bather_Normal,
                                                   BatherState::CheckOutHold);
        bather.stayBuildingID = CheckOutCounter;
        bather.holdBuildingList = {ShowerRoom};
        bather.position(BatherHelper::PathBetween(ChangeClothLeft, CheckOutCounter)->back());
    };
    auto play = [&](int ms) {
        for (; ms > 0; ms -= 16) centre.Frame(16);
    };
    for (int i = 0; i < 3; ++i) arrive();  // one pays, one waits, one is hidden
    play(10'000);
    for (int i = 0; i < 2; ++i) arrive();  // whoever waits brings back one that is still hidden
    play(10'000);
    EXPECT_FALSE(counter.IsHaveArrivedHide());
    EXPECT_FALSE(counter.IsHaveWait());
    EXPECT_EQ(counter.hideQueue, 0);
}

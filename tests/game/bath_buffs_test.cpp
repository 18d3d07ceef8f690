/*
 * Checks how buffs become the ratios in the saved data, and when they end. Buffs come from a
 * server record, from messages or straight from the list in Hub; a module's tick then works out
 * the ratios, and the bath's module announces changes to income and passengers on the bus. Time
 * passes in 16 ms frames of a BareCentre or in direct ticks of a module, so a ratio is read after
 * at least one of them.
 */
#include "game/bath/bare_centre.h"
#include "game/bath/bath_buff_module.h"
#include "game/bath/bath_buff_module_s.h"
#include "game/bath/bath_de_buff_module.h"
#include "game/core/bath_player_data.h"
#include "game/core/game_messages.h"
#include "game/core/game_modules.h"
#include "game/core/global_data_manager.h"
#include "game/core/model_permanent_buff.h"
#include "game/zoo/buff_module.h"
#include "game/zoo/player_data.h"
#include "platform/clock.h"
#include "tests/game/listener.h"

#include <gtest/gtest.h>

using namespace Game;
using namespace Game::GlobalData;
using Game::MessageCenter::BroadcastNum;
using ID = Game::MessageCenter::GameMessageDefine;

namespace {

// The value is 2 for each kind, so an income factor of 3 can come from the server's record alone.
Buff_S Granted(BuffType type, double seconds) {
    return {int(type), {1000, seconds}, type, 2, true};
}

// The order is income factor, income plus, passenger factor and cooldown speed; without buffs this
// reads 1 0 1 1.
std::string Ratios() {
    const BathBuffData& saved = Hub().bathPlayerData->buffData;
    return Format("{0} {1} {2} {3}", saved.buffRatioCoinInComeMul, saved.buffRatioCoinInComeAdd,
                  saved.buffRatioPassengerMul, saved.buffRatioCDSpeedAdd);
}

std::shared_ptr<Buff> Made(int buffID) {
    auto buff = std::make_shared<Buff>();
    buff->Init(buffID);
    return buff;
}

// Whole frames are played, so the time is rounded up: 1500 ms become 94 frames or 1504 ms.
void Play(BareCentre& centre, int ms) {
    for (; ms > 0; ms -= 16) centre.Frame(16);
}

template <class Module>
std::shared_ptr<Module> Add() {
    auto module = std::make_shared<Module>(100);
    GameModuleManager::GetInstance()->AddMoudle(module);
    module->Run();
    return module;
}

}

// What a kind of buff is worth stands in the server's record, whatever the buffs themselves say.
TEST(BathBuffs, HoldWhileOneOfTheirKindIsLive) {
    Clock::Step(1);
    BareCentre centre(0);
    Hub().isLoginLoadScene = false;
    Add<BathBuffModule_S>();
    Listener listener({ID::DoubleInComeADReward, ID::RefreshPassengersBuff});
    const std::string income = "10225 Message\n", passengers = "10234 Message\n";

    Play(centre, 32);
    EXPECT_EQ(Ratios(), "1 0 1 1");
    EXPECT_EQ(listener.seen, "") << "nothing changed";

    BathBuffData_S server{{.buffRatioCoinInComeMul = 3,
                           .buffRatioCoinInComeAdd = 0.4f,
                           .buffRatioPassengerMul = 2,
                           .buffRatioCDSpeedAdd = 0.5f},
                          {}};
    // The record has 0.4 for the income plus, but no buff of that kind is granted, so the second
    // ratio stays 0.
    server.buffList = {
        Granted(BuffType::RatioCoinInComeMul, 1), Granted(BuffType::RatioCoinInComeMul, 3),
        Granted(BuffType::RatioFastTimeAdd, 1), Granted(BuffType::RatioPassengerMul, 2)};
    BathBuffModule_S::BathBuffData_S2C(server);
    BathBuffModule_S::BathBuffDataToLogic();
    Play(centre, 32);
    EXPECT_EQ(Ratios(), "3 0 2 0.5") << "two buffs of a kind count once; one is not live";
    EXPECT_EQ(listener.seen, income + passengers);

    listener.seen.clear();
    // About 1.54 s have passed by the end: the speed buff is over, and the income buff of 3 s
    // still holds the factor.
    Play(centre, 1500);
    EXPECT_EQ(Ratios(), "3 0 2 1");
    EXPECT_EQ(listener.seen, "") << "speed comes without a message";
    // At about 2.54 s the passenger buff of 2 s is over. The next second ends the last income
    // buff, which gives the order of the two messages.
    Play(centre, 1000);
    EXPECT_EQ(Ratios(), "3 0 1 1");
    Play(centre, 1000);
    EXPECT_EQ(Ratios(), "1 0 1 1");
    EXPECT_EQ(listener.seen, passengers + income);
    for (const auto& buff : Hub().currBuffs)
        EXPECT_EQ(buff->CD.cd, 0) << "a save with less counts as damaged";
}

// Without it the modules behind this one would stand still for good.
TEST(BathBuffs, OneOfUnknownKindRaisesItsErrorOnce) {
    BareCentre centre(0);
    Hub().isLoginLoadScene = false;
    auto module = Add<BathBuffModule_S>();
    BathBuffData_S server;
    server.buffList = {Granted(BuffType::SetVisitCDVal, 9),
                       Granted(BuffType::RatioPassengerMul, 9)};
    server.buffRatioPassengerMul = 2;
    BathBuffModule_S::BathBuffData_S2C(server);
    BathBuffModule_S::BathBuffDataToLogic();
    try {
        // The module is ticked directly so that its error can be caught here. The text ends in the
        // number of the kind.
        module->Tick(16);
        ADD_FAILURE() << "no error";
    } catch (const std::exception& error) {
        EXPECT_STREQ(error.what(), "没有这个buff类型5");
    }
    // The second tick gets past the unknown buff to the passenger buff behind it.
    module->Tick(16);
    EXPECT_EQ(Ratios(), "1 0 2 1");
}

TEST(BathBuffs, GrowWhenTheyAreGrantedAgain) {
    Hub().modelPermanentBuff->Init();
    struct Case {
        int buffID;
        int grants;
        double left;  // seconds
        float value;
    };
    // Buffs 1, 2 and 4 add up their time and keep their value: 9 grants of 1200 s would be 10800
    // but stop at 7200. Buff 3 keeps its 3600 s and gains 1 in value with each further grant, up
    // to 6.
    const Case cases[] = {{1, 1, 1200, 2}, {1, 3, 3600, 2}, {1, 9, 7200, 2}, {2, 2, 360, 0.001f},
                          {3, 1, 3600, 1}, {3, 3, 3600, 3}, {3, 8, 3600, 6}, {4, 3, 540, 2}};
    for (const Case& test : cases) {
        const auto buff = Made(test.buffID);
        for (int grant = 1; grant < test.grants; ++grant) buff->BuffCombine(*Made(test.buffID));
        EXPECT_EQ(buff->CD.cd, test.left) << test.buffID << " x " << test.grants;
        EXPECT_EQ(buff->buffVal, test.value) << test.buffID << " x " << test.grants;
    }
    const auto ended = Made(3);
    ended->buffVal = 4;
    ended->CD.cd = 0;
    ended->BuffCombine(*Made(3));
    EXPECT_EQ(Format("{0} {1}", ended->CD.cd, ended->buffVal), "3600 1") << "it begins anew";
}

TEST(BathBuffs, TheTimeAwayIsCountedFromTwoMinutesToFourHours) {
    Hub().modelPermanentBuff->Init();
    BathBuffData data;
    Hub().isTestOfflineRewardPage = true;
    // Two minutes or less count as nothing, but from 121 s on the whole time counts, up to 14400
    // s.
    const std::pair<int, int> cases[] = {{120, 0}, {121, 121}, {14400, 14400}, {20000, 14400}};
    for (auto [away, counted] : cases) {
        Hub().isTestOfflineRewardTime = away;
        EXPECT_EQ(data.GetOfflineSecond(), counted);
    }
    // The time away is still 20000 from the last case, counted as 14400, so the 1200 s of buff 1
    // are the smaller figure.
    Hub().currBuffs = {Made(1)};
    data.ComputerOfflineDoubleInComeTime();
    EXPECT_EQ(data.offlineDoubleInComeTime, 1200) << "no more than the buff had left";
}

TEST(BathBuffs, RunWithoutServerToo) {
    BareCentre centre(0);
    Clock::Step(Clock::UtcTicks());
    auto module = Add<BathBuffModule>();
    // Buff 3 comes twice and reaches value 2, which makes an income plus of 2 * 0.2 = 0.4.
    for (int buffID : {1, 3, 3, 4}) BroadcastNum::Send(ID::AddBuff, buffID, 0, 0);
    Play(centre, 32);
    EXPECT_EQ(Ratios(), "2 0.4 2 1") << "an income plus adds a fifth each time";

    Hub().isTestOfflineRewardPage = true;
    Hub().isTestOfflineRewardTime = 1000;
    Listener listener({ID::CalcOfflineReply, ID::UIMessage_OpenOfflinePage});
    Tessel::MessageManager::GetInstance()->Send(ID::CalcOffline);
    Play(centre, 32);
    EXPECT_EQ(listener.seen, "") << "it was worked out less than six seconds ago";
    // Seven seconds on, the request is accepted. The 1000 s away use up the 180 s of buff 4, while
    // buff 1 keeps about 200 of its 1200 s.
    Clock::Step(Clock::UtcTicks() + 7 * Clock::TicksPerSecond);
    Tessel::MessageManager::GetInstance()->Send(ID::CalcOffline);
    Play(centre, 32);
    EXPECT_EQ(listener.seen, "10095 Message\n10096 Message\n");
    EXPECT_EQ(Ratios(), "2 0.4 1 1") << "more passengers came for three minutes only";
    EXPECT_EQ(Hub().bathPlayerData->buffData.offlineBuffList.size(), 3u);
}

TEST(BathBuffs, DisadvantagesAddUpUntilTheyEnd) {
    BareCentre centre(0);
    Add<BathDeBuffModule>();
    using MessageCenter::BroadcastDeBuffMessage;
    struct Grant {
        float value;
        double seconds;
        const char* state;  // value and seconds left afterwards
    };
    // Two grants without time add up to 3. The first one with 2 s starts over at 5, and the next
    // adds its 1 but leaves the time at 2.
    const Grant grants[] = {{1, 0, "1 0"}, {2, 0, "3 0"}, {5, 2, "5 2"}, {1, 2, "6 2"}};
    for (const Grant& grant : grants) {
        BroadcastDeBuffMessage::Send(ID::AddDeBuff, 0, grant.value, grant.seconds);
        // The bus is ticked alone, without a frame, so the disadvantage loses no time before the
        // check.
        Tessel::MessageManager::GetInstance()->Tick();
        const auto deBuff = Hub().bathPlayerData->deBuffData.GetDeBuff(DeBuffType::DoubleADReward);
        EXPECT_EQ(Format("{0} {1}", deBuff->buffVal, deBuff->CD.cd), grant.state);
        EXPECT_EQ(Hub().bathPlayerData->deBuffData.GetDeBuffCD(DeBuffType::DoubleADReward),
                  deBuff->CD.cd);
    }
    // One second away and 1504 ms of play exceed the 2 s left; the play alone would not end it.
    Hub().realOfflineSeconds = 1;
    Tessel::MessageManager::GetInstance()->Send(ID::CalcOfflineReply);
    Play(centre, 1500);
    EXPECT_FALSE(Hub().bathPlayerData->deBuffData.GetDeBuff(DeBuffType::DoubleADReward)->IsVaild());
}

TEST(BathBuffs, OfTheZooGoByTheShortestTime) {
    PlayerZoo& zoo = Hub().playerData->playerZoo;
    Hub().isLoginLoadScene = false;
    BuffModule module(1);
    module.Init();
    auto add = [](BuffType type, float value) {
        auto buff = std::make_shared<Buff>();
        buff->Init(Buff_S{1, {9, 9}, type, value, true});
        Hub().currBuffs.push_back(buff);
    };
    auto state = [&] {
        module.Tick(16);
        return Format("{0} {1} {2} {3} {4}", zoo.buffRatioCoinInComeMul, zoo.buffRatioCoinInComeAdd,
                      zoo.buffVisitCDVal, zoo.buffExitEntryCDVal, zoo.buffEntryGateCDVal);
    };
    EXPECT_EQ(state(), "1 1 -1 -1 -1");
    // Factors multiply to 15, pluses add up to 8 and the shorter visit time of 3 wins. A time that
    // no buff sets stays at -1.
    for (float value : {3.0f, 5.0f})
        for (BuffType type :
             {BuffType::RatioCoinInComeMul, BuffType::RatioCoinInComeAdd, BuffType::SetVisitCDVal})
            add(type, value);
    EXPECT_EQ(state(), "15 8 3 -1 -1");
    add(BuffType::RatioFastTimeAdd, 2);
    EXPECT_THROW(module.Tick(16), std::exception) << "none of the zoo's";
    EXPECT_EQ(state(), "15 8 3 -1 -1") << "the others run on";
    module.Release();
}

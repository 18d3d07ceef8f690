/*
 * Checks the player's save: its stored text, what a damaged text leads to, the daily reset, and
 * the rules for stages, coins and diamonds. The save lives as JSON in Settings under
 * BathPlayerData, and the tests either compare that text or read it back with
 * LoadFromPlayerPrefs(). Changes to coins, diamonds and scenes can also queue messages, which
 * reach a Listener when the message manager ticks. Where a result depends on the time, the Clock
 * is stepped to a fixed tick count first.
 */
#include "game/core/bath_player_data.h"
#include "game/core/game_messages.h"
#include "game/core/global_data_manager.h"
#include "game/core/i18n.h"
#include "net/model_server.h"
#include "platform/clock.h"
#include "platform/http.h"
#include "platform/json.h"
#include "platform/log.h"
#include "platform/settings.h"
#include "tests/game/listener.h"

#include <gtest/gtest.h>

using namespace Game::GlobalData;

namespace {

constexpr std::int64_t Hour = 3600 * Clock::TicksPerSecond;
constexpr std::int64_t Day = Clock::TicksPerDay;
// Days count from 1 January of the year 1, which is day 0. Times 864,000,000,000 ticks a day this
// is 638201376000000000, the lastLogoutTime expected in the stored text below.
constexpr std::int64_t May20 = 738'659 * Day;  // 20 May 2023

TEST(CoreBathSave, AFreshSaveIsWrittenInItsStoredForm) {
    Clock::Step(May20);
    // The object in memory still says that this is the first run, while the text written by the
    // same call already says false, so the next start does not count as a first one.
    EXPECT_TRUE(BathPlayerData::Load()->firstRunGame);
    // Comparing the whole text pins the order of the fields, the spelling of the keys and the
    // number forms (1.0 against 1). A renamed field fails here before it makes existing saves
    // unreadable.
    EXPECT_EQ(
        Settings::Get("BathPlayerData"),
        R"({"guideStage":1,"firstRunGame":false,"bGM":true,"sound":true,"sceneID":0,)"
        R"("bathStageDataList":[{"sceneID":0,"serviceList":[{"buildingID":1003,"inComeLv":1,)"
        R"("numServiceLv":1,"cdLv":1,"decorationList":[{"lv":0,"fragment":0},)"
        R"({"lv":0,"fragment":0},{"lv":0,"fragment":0},{"lv":0,"fragment":0}]}],)"
        R"("checkOutList":[{"buildingID":0,"cdLv":1}],)"
        R"("bathHouse":{"buildingID":0,"numServiceLv":1,"cdLv":1},)"
        R"("coin":{"coinDisplay":"20.00K","coinStr":"20000"},)"
        R"("cameraData":{"minXminZ":{"x":0.0,"y":0.0,"z":0.0},)"
        R"("maxXmaxZ":{"x":0.0,"y":0.0,"z":0.0}}}],)"
        R"("buffData":{"lastLogoutTime":638201376000000000,"lastLogingDate_Day":20,)"
        R"("isLoadingShowOffline":false,"offlineTime":0,"offlineDoubleInComeTime":0,)"
        R"("buffRatioCoinInComeMul":1.0,"buffRatioCoinInComeAdd":0.0,"buffRatioPassengerMul":1.0,)"
        R"("buffRatioCDSpeedAdd":1.0,"buffList":[],"offlineBuffList":[]},)"
        R"("buffData_S":{"buffRatioCoinInComeMul":1.0,"buffRatioCoinInComeAdd":0.0,)"
        R"("buffRatioPassengerMul":1.0,"buffRatioCDSpeedAdd":1.0,"buffList":[]},)"
        R"("taskData":{"taskId":1,"currTaskFinishNum":0},"deBuffData":{"deBuffList":[]},)"
        R"("diamond":{"diamondDisplay":"0","diamondInt":0},)"
        R"("friendSplitDiamond":{"diamondTomorrow":0,"diamondToday":0,"transTodayDiamond":false,)"
        R"("diamondAccumulate":0},"adSplitDiamond":{"diamondTomorrow":0,"diamondToday":0,)"
        R"("transTodayDiamond":false,"diamondAccumulate":0},"permanentBuff":{"buffList":[]},)"
        R"("rankData":{"isRank":false,"isTrigger":false,"numTask":-1},)"
        R"("adData":{"LuckyWheelADRemainNum":6,"LuckyWheelRemainNum":0,"getList":[]},)"
        R"("lootData":{"LastLootRemainTime":0,"lootIndex":0},"chestNum":0,"lastRefreshTime":0,)"
        R"("redPackList":[],"bathLevel":{"lv":1,"accumulateCoin":"","triggerUpgrade":false,)"
        R"("rewardDiamond":0,"alreadyGot":[],"doing":[]},"numADQuickMoney":0,"numADTotal":0})");
}

TEST(CoreBathSave, ALoadedSaveIsTheSaveThatWasWritten) {
    auto save = BathPlayerData::Load();
    // Far beyond 64 bits, so a detour through a built-in integer would show. Added to the 20000 of
    // a fresh save it gives the number ending in 587890 below, and the display cuts 123.456 to
    // 123.45 instead of rounding it.
    save->WarpAddCoin(BigInt("123456789012345678901234567890"), false);
    save->adData.LuckyWheelADRemainNum = 9;
    save->permanentBuff.GetBuff(0, -1)->LV = 3;
    // This is 2^53 + 1, the first whole number that a double cannot hold. A reader that goes
    // through double would return ...992.
    save->redPackList.push_back({9007199254740993, true, 5});
    auto buff = std::make_shared<Game::Buff>();
    buff->buffID = 1;
    buff->CD.ResetOrg(7.5);
    save->buffData.buffList.push_back(buff);
    BathPlayerData::Save(*save);

    auto read = BathPlayerData::LoadFromPlayerPrefs();
    EXPECT_FALSE(read->firstRunGame);
    EXPECT_EQ(read->GetCoin().GetBigInt(), BigInt("123456789012345678901234587890"));
    EXPECT_EQ(read->GetCoin().GetDisPlay(), "123.45ae");
    EXPECT_EQ(read->adData.LuckyWheelADRemainNum, 6) << "capped";
    EXPECT_EQ(read->permanentBuff.GetBuff(0, -1)->LV, 3);
    EXPECT_EQ(read->permanentBuff.GetBuffList().size(), 30u) << "one entry an upgrade";
    // Reading changes two things: it caps the 9 to 6, and the stored firstRunGame is false. The
    // same is done to the object in memory, so that the rest can be compared as a whole.
    save->adData.LimitRemain();
    save->firstRunGame = false;
    EXPECT_EQ(ToJson(*read), ToJson(*save));

    // From here on Save() leaves the stored text alone, so the 7 never gets there and the read
    // below still finds 0.
    save->SetReadySave(false);
    save->chestNum = 7;
    BathPlayerData::Save(*save);
    EXPECT_EQ(BathPlayerData::LoadFromPlayerPrefs()->chestNum, 0) << "not ready to be saved";
}

TEST(CoreBathSave, ADamagedSaveIsKeptAsideForAFreshOne) {
    // The comma runs Load() first, which writes a fresh save, and then takes the text it wrote.
    const std::string good = (BathPlayerData::Load(), Settings::Get("BathPlayerData"));
    // Replaces the first match, and from has to occur: find() would otherwise return npos and
    // replace() throw. For sceneID the first match is the player's own field, since it stands
    // before the stage list.
    auto replaced = [&](const std::string& from, const std::string& to) {
        return std::string(good).replace(good.find(from), from.size(), to);
    };
    // A text cut in half, one that is no JSON, a wrong type at the top, a wrong type in a field,
    // an amount that is no number, a current scene without a stage, and brackets nested ten
    // million deep, which would exhaust the stack of a parser that recurses without a limit.
    const std::string damaged[] = {
        good.substr(0, good.size() / 2),
        "none",
        "[]",
        replaced("\"guideStage\":1", "\"guideStage\":\"1\""),
        replaced("\"coinStr\":\"20000\"", "\"coinStr\":\"20 coins\""),
        replaced("\"sceneID\":0", "\"sceneID\":4"),
        std::string(10'000'000, '['),
    };
    int errors = 0;
    Log::SetHook([&](auto&, auto&, Log::Kind kind) { errors += kind == Log::Kind::Error; });
    for (const std::string& text : damaged) {
        errors = 0;
        Settings::Set("BathPlayerData", text);
        auto fresh = BathPlayerData::LoadFromPlayerPrefs();
        EXPECT_EQ(fresh->GetCoin().GetBigInt(), 20000) << text.substr(0, 40);
        EXPECT_FALSE(fresh->firstRunGame);
        EXPECT_EQ(errors, 1);
        // Compared inside EXPECT_TRUE because EXPECT_EQ would print both texts on a failure, and
        // the last one has ten million characters.
        EXPECT_TRUE(Settings::Get("BathPlayerData") == text) << "the fresh one is not written yet";
        EXPECT_TRUE(Settings::Get("BathPlayerData_damaged") == text);
    }
}

TEST(CoreBathSave, ADayBeginsAtMidnight) {
    // The day of the month alone cannot decide: 31 May to 1 June goes from 31 down to 1 and is a
    // new day, while 20 May back to 18 May is none.
    struct {
        std::int64_t last, now;
        bool isNewDay;
        const char* why;
    } cases[] = {
        {0, May20, true, "never before"},
        {May20 - 1, May20 + Hour, true, "over midnight"},
        {May20 + 10 * Hour, May20 + 23 * Hour, false, "the same day"},
        {May20, May20 - 2 * Day, false, "the clock was set back within the month"},
        {May20 + 11 * Day, May20 + 12 * Day, true, "the first of the next month"},
        {May20, May20 + 365 * Day, true, "the same day of another year"},
    };
    for (const auto& c : cases) {
        Clock::Step(c.now);
        BathPlayerData save;
        save.lastRefreshTime = c.last;
        // The chests and the list of what was fetched show whether the reset ran. Without a new
        // day lastRefreshTime stays as it was too, so a clock set back to 18 May leaves 20 May in
        // the save.
        save.chestNum = 4;
        save.adData.getList = {1};
        save.RefreshEveryDay();
        EXPECT_EQ(save.chestNum, c.isNewDay ? 0 : 4) << c.why;
        EXPECT_EQ(save.adData.getList.empty(), c.isNewDay) << c.why;
        EXPECT_EQ(save.lastRefreshTime, c.isNewDay ? c.now : c.last) << c.why;
    }
}

TEST(CoreBathSave, StagesKeepWhatIsBuilt) {
    BathPlayerData save;
    save.SetDefault();
    BathStageData& stage = save.GetBathStageData();
    EXPECT_TRUE(stage.AddService(1003)) << "built already: nothing happens";
    EXPECT_TRUE(stage.AddService(1004));
    EXPECT_FALSE(stage.AddService(1005)) << "no service";
    EXPECT_EQ(stage.GetServiceList().size(), 2u);
    stage.UpgradeService_Income(1004);
    // 1006 was not built. The upgrade is ignored and does not create the service, as the null
    // below shows.
    stage.UpgradeService_Income(1006);
    EXPECT_EQ(stage.GetService(1004)->inComeLv, 2);
    EXPECT_EQ(stage.GetService(1006), nullptr);
    // Ten fragments at level 0: composing with a price of 4 leaves 6 and raises the level to 1.
    stage.AddDecoration(1004, 3, 10);
    EXPECT_EQ(stage.ComposeDecoration(1004, 3, 4).fragment, 6);
    EXPECT_EQ(stage.GetDecoration(1004, 3).lv, 1);
    // Unlike GetService(), which answers null, this throws for a service that is not built. It
    // also throws for index 4, as a service has four decorations, 0 to 3.
    EXPECT_THROW(stage.GetDecoration(1006, 0), std::exception);
    EXPECT_THROW(stage.GetDecoration(1004, 4), std::exception);

    save.AddBathStageData(3);
    // Forces a duplicate into the list. Adding scene 3 again brings the three entries back to two,
    // one for scene 0 and one for scene 3.
    save.bathStageDataList.push_back(save.bathStageDataList.back());
    save.AddBathStageData(3);
    ASSERT_EQ(save.bathStageDataList.size(), 2u) << "one stage a scene";
    // Copies the stage of scene 0 to scene 3, so this has to come before scene 0 is removed.
    // Removing it twice is allowed.
    save.SetStageFromSceneID(3, 0);
    EXPECT_EQ(save.GetBathStageData(3)->GetService(1004)->inComeLv, 2);
    save.RemoveBathStageData(0);
    save.RemoveBathStageData(0);
    EXPECT_EQ(save.GetBathStageData(0), nullptr);
    // Without an argument GetCoin() means the current scene, which is still 0 and has no stage any
    // more.
    EXPECT_THROW(save.GetCoin(), std::exception);
}

TEST(CoreBathSave, CoinsAndDiamondsTellWhenTheyChange) {
    Listener listener({10210, 10212, 10215});
    BathPlayerData& save = *Hub().bathPlayerData;

    save.WarpAddCoin(-500, true);
    save.WarpAddDiamond(30, true);
    // The price of scene 1, too large for 32 bits. The listener sees a single 10215 and a single
    // 10210, so neither the refused purchase nor SetCoin() tells anybody.
    const BigInt price("28000000000");
    save.SetCoin(price - 1);
    save.WarpAddScene(1);
    EXPECT_EQ(save.GetBathStageData(1), nullptr) << "one coin short";
    save.SetCoin(price);
    save.WarpAddScene(1);
    EXPECT_EQ(save.GetCoin(1).GetBigInt(), 0);
    // The price is a threshold and is not deducted. The new stage starts with no coins, and buying
    // it does not move the player there.
    EXPECT_EQ(save.GetCoin().GetBigInt(), price) << "the scene that runs keeps its coins";
    EXPECT_EQ(save.sceneID, 0);
    Tessel::MessageManager::GetInstance()->Tick();
    EXPECT_EQ(listener.seen,
              "10210 BroadcastValueOfPlayerData currVal=0 deltaVal=0 bigIntCurrVal=0 "
              "bigIntDeltaVal=-500\n"
              "10212 BroadcastValueOfPlayerData currVal=30 deltaVal=30 bigIntCurrVal=0 "
              "bigIntDeltaVal=0\n"
              "10215 MessageInt val=1\n");
}

TEST(CoreBathSave, ATutorialStageCountsAtOnceWhateverTheServerSays) {
    for (const char* answer : {R"({"result":{"stage":2}})", "no JSON"}) {
        std::string request;
        Http::Serve(Game::GameConst::gameServerURL, [&](const std::string&, const std::string& b) {
            request = b;
            return HttpAnswer{answer, ""};
        });
        Hub().bathPlayerData->guideStage = 1;
        int calls = 0;
        // The stage goes from 1 to 2 before the request has left. The answer can neither raise it
        // again nor take it back, and the callback runs once even when the answer cannot be read.
        Hub().bathPlayerData->WarpIncreaseGuide([&] { ++calls; });
        EXPECT_EQ(Hub().bathPlayerData->guideStage, 2);
        Hub().modelServer->Send();
        for (int frame = 0; frame < 5; ++frame) Scenes::Frame(0.016f);
        EXPECT_EQ(request, R"({"opType":"GuideCompletion","uid":"123456","stage":2})");
        EXPECT_EQ(Hub().bathPlayerData->guideStage, 2) << answer;
        EXPECT_EQ(calls, 1) << answer;
        EXPECT_TRUE(Hub().modelServer->isFree) << answer;
    }
}

TEST(CoreBathSave, DiamondsAreWorthMoney) {
    const std::string unit = " " + Hub().i18n->GetL10N("kx_bighongbao_company");
    // 10,000 diamonds are one unit of money, rounded to two places: 12345 gives 1.2345 and so
    // 1.23, 50 gives 0.005 and so 0.01, and 5 gives 0.0005 and so 0.00.
    const std::pair<int, const char*> cases[] = {
        {0, "0.00"}, {5, "0.00"}, {50, "0.01"}, {12345, "1.23"}, {1'000'000, "100.00"}};
    for (const auto& [diamonds, money] : cases)
        EXPECT_EQ(BathDiamond::IntToRMB(diamonds), money + unit);
}

}

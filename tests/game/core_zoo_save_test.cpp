/*
 * Follows a save from the first start through storing, loading and mending to the lookups made on
 * it. A text put into Settings under PlayerData becomes objects through LoadFromPlayerPrefs, which
 * also moves old fields into lists with one entry per scene, and ToJson turns the result back into
 * text for comparison. FitToTables then works on the objects, bringing values within the tables
 * and reporting what it changed. Tests share the GlobalDataManager and the clock, so both are set
 * up before a save is loaded or a time compared.
 */
#include "framework/messages.h"
#include "game/core/game_message_define.h"
#include "game/core/global_data_manager.h"
#include "game/zoo/dormant/logic_animal_atlas_data.h"
#include "game/zoo/fit_zoo_to_tables.h"
#include "game/zoo/player_data.h"
#include "platform/clock.h"
#include "platform/json.h"
#include "platform/log.h"
#include "platform/settings.h"
#include "platform/text.h"

#include <functional>
#include <gtest/gtest.h>

using namespace Game;
using namespace Game::GlobalData;

namespace {

// A day has 864,000,000,000 ticks, which makes this 638201376000000000, the lastLogoutTime in the
// fresh save below. Changing the day means changing that number and LastLogingDate_Day too.
constexpr std::int64_t Today = 738'659 * Clock::TicksPerDay;  // 20 May 2023

// Joins numbered pieces with commas, both ends included: 0 to 1 with "{" and "}" gives "{0},{1}".
// There is no comma at the end, so the result fits straight between the brackets of a JSON list.
// If from is above to, the text is empty.
std::string Repeated(int from, int to, const std::string& before, const std::string& after) {
    std::string text;
    for (int i = from; i <= to; ++i)
        text += (text.empty() ? "" : ",") + before + std::to_string(i) + after;
    return text;
}

// The study skills with their effects; only that of skill 5 is a big amount.
std::string Skills() {
    std::string text;
    for (int type = 1; type <= 9; ++type) {
        // The same number serves as the big amount and, with ".0" added, as the plain one. Skill 5
        // starts at 10, skill 7 at 0 and the others at 1.
        const std::string rate = type == 5 ? "10" : type == 7 ? "0" : "1";
        // The std::string is needed because two plain literals cannot be joined with +.
        text += std::string(text.empty() ? "" : ",") +
                "{\"playerGeniusType\":" + std::to_string(type) + ",\"level\":0," +
                "\"isRateBigData\":" + (type == 5 ? "true" : "false") +
                R"(,"rateBigData":{"coinType":0,"coinShow":")" + rate + R"(","coinStr":")" + rate +
                R"("},"rateNormalData":)" + rate + ".0}";
    }
    return text;
}

// Closes the list and also the object around it, so it has to follow an object that is already
// open with its coinType. Coins and hearts both end with it.
const std::string purse =
    R"("multiCoinList":[{"coinType":0,"coinShow":"1.20K","coinStr":"1200"}]})";
const std::string oldAnimals =
    R"({"sceneID":0,"animalID":[],"littleAnimalList":[],"playerAnimalsNumber":0,)"
    R"("playerAllAnimalsLevel":0})";
// Appears twice in the fresh save: as the old single record and as the first entry of the list by
// scene.
const std::string parking =
    R"({"sceneID":0,"parkingProfitLevel":1,"parkingSpaceLevel":1,"parkingEnterCarSpawnLevel":1})";
const std::string missions =
    R"({"isFirst":1,"selfGuideComplete":0,"missionProgress":[],"taskStates":[]})";

// The save that a first start writes at that time.
const std::string fresh =
    R"({"isFirst":false,"playerZoo":{"playerAnimal":)" + oldAnimals +
    R"(,"playerAnimalDatas":[],"playerAnimalDatasMSS":[],"littleZooModuleDatas":[],)"
    R"("littleZooModuleDatasMSS":[{"sceneID":0,"littleZooID":1001,"littleZooTicketsLevel":1,)"
    R"("littleZooVisitorSeatLevel":1,"littleZooEnterVisitorSpawnLevel":1},)" +
    Repeated(1002, 1005, R"({"sceneID":0,"littleZooID":)",
             R"(,"littleZooTicketsLevel":0,"littleZooVisitorSeatLevel":0,)"
             R"("littleZooEnterVisitorSpawnLevel":0})") +
    R"(],"entryTicketsLevel":1,"entryGateList":[],"entryGateList_MS":[{"sceneID":0,)"
    R"("entryTicketsLevel":1,"entryGateList":[)" +
    Repeated(0, 7, R"({"entryID":)", R"(,"level":1})") + R"(]}],"parkingCenterData":)" + parking +
    R"(,"parkingCenterDataList":[)" + parking + R"(],"guideMissionPlayerData":)" + missions +
    R"(,"guideMissionPlayerDataMSS":)" + missions +
    R"(,"scenePlayerData":{"isFirst":1,"sceneStates":[]},)"
    R"("scenePlayerDataMSS":{"isFirst":1,"sceneStates":[]},"coin":"0",)"
    R"("playerCoin":{"coinType":0,)" +
    purse +
    R"(,"diamond":0,"star":0,"itemList":[],"lastLogoutTime":638201376000000000,)"
    R"("exitGateLevel":1,"littleGameLevel":1,"allZooNumber":1,"isSound":true,"isGuide":false,)"
    R"("isNewGuide":false,"isGuide_CrossRoad":true,"buffExitEntryCDVal":-1.0,)"
    R"("buffVisitCDVal":-1.0,"buffEntryGateCDVal":-1.0,"buffRatioCoinInComeAdd":1.0,)"
    R"("buffRatioCoinInComeMul":1.0,"isShowAnimalCultivate":false,"buffList":[],)"
    R"("offlineBuffList":[],"numEntryGate":8,"playerNumberOfVideosWatched":{)"
    R"("playerLockOfflineAdsVideoCount":0,"playerLockGainDoubleAdsVideoCount":0,)"
    R"("playerLockVisitorNumberAdsVideoCount":0,"playerLockVisitorExpediteAdsVideoCount":0,)"
    R"("playerLockEntryExpediteAdsVideoCount":0,"playerLockFreeMoneyAdsVideoCount":0,)"
    R"("playerFreeItemAdsVideoCount":0,"playerHeartAdsVideoCount":0,"playerWatchAdsVideoCount":0},)"
    R"("LastLogingDate_Day":20,"isLoadingShowOffline":false,"currSceneID":0,)"
    R"("lastUnLockSceneID":0,"animalMSS15":{"animalIDs":[],"animalProps":[],"sumLv":0},)"
    R"("playerHeart":{"coinType":1,)" +
    purse + R"(,"playerGenius":{"geniusPoint":0,"geniusStage":1,"skills":[)" + Skills() +
    R"(]},"penguinLittleZooModuleDatas":[],"penguinTaskModuleData":{"currTaskID":1,"taskList":[)" +
    Repeated(3, 8, R"({"taskType":)", R"(,"taskParam1":-1,"taskProcess1":0,"taskProcess2":0})") +
    R"(],"isCompleteLastTask":false}},"playerLittleGame":{"isFirst":true,"stageID":0,)"
    R"("strength":5,"increaseStrengthTicks":0,"countDownTicks":0}})";

TEST(CoreZooSave, AFreshSaveIsWrittenOnceAndReadBack) {
    // The clock must stand at Today before the hub is first fetched, because creating it writes
    // the save together with the time.
    Clock::Step(Today);
    GlobalDataManager& hub = *GlobalDataManager::GetInstance();
    EXPECT_EQ(Settings::Get("PlayerData"), fresh);
    // In memory this is still the first start, but the stored text already says false, so the next
    // start is an ordinary one.
    EXPECT_TRUE(hub.playerData->isFirst);
    // A day passes before reading, so a load that replaced the stored times with the current ones
    // would no longer match the text.
    Clock::Step(Today + Clock::TicksPerDay);
    auto read = PlayerData::LoadFromPlayerPrefs();
    EXPECT_FALSE(read->isFirst);
    EXPECT_EQ(ToJson(*read), fresh);
    EXPECT_EQ(read->playerZoo.playerCoin.GetCoinByScene(0)->coinBigInt, 1200);
}

// What a stored text becomes. Its zoo is given; the rest is missing, as in an old save.
PlayerZoo Loaded(const std::string& zoo) {
    // Called for its effect: creating the hub writes a save of its own, which would replace the
    // text if it came after the next line.
    GlobalDataManager::GetInstance();
    Settings::Set("PlayerData", "{\"playerZoo\":" + zoo + "}");
    return PlayerData::LoadFromPlayerPrefs()->playerZoo;
}

// Wraps the list in a struct with one field, because FIELDS describes the members of a struct to
// ToJson. The expected texts therefore begin with {"l":.
template <class T>
std::string Json(const std::vector<T>& list) {
    struct List {
        std::vector<T> l;
        FIELDS(l)
    };
    return ToJson(List{list});
}

TEST(CoreZooSave, SavesOfOneSceneBecomeSavesOfMany) {
    PlayerZoo zoo =
        Loaded(R"({"parkingCenterData":{"parkingProfitLevel":3,"parkingSpaceLevel":1,)"
               R"("parkingEnterCarSpawnLevel":1},"entryTicketsLevel":4,)"
               R"("entryGateList":[{"entryID":0,"level":2},{"entryID":1,"level":1}],"coin":"5000",)"
               R"("playerCoin":{"multiCoinList":[{"coinType":7,"coinStr":"9"}]},)"
               R"("playerAnimal":{"animalID":["10101","10102","10201"],"littleAnimalList":[)"
               R"({"animalLevel":9},{"animalLevel":0},{"animalLevel":1}]},)"
               R"("scenePlayerDataMSS":{"sceneStates":[{"sceneId":3,"enterCount":1},)"
               R"({"sceneId":9,"enterCount":0}]}})");
    EXPECT_EQ(Json(zoo.parkingCenterDataList),
              R"({"l":[{"sceneID":0,"parkingProfitLevel":3,"parkingSpaceLevel":1,)"
              R"("parkingEnterCarSpawnLevel":1}]})");
    // A moved record is not left as it was: its level becomes -1 here, as does the old ticket
    // level below, and the old coin becomes "0".
    EXPECT_EQ(zoo.parkingCenterData.parkingProfitLevel, -1);
    EXPECT_EQ(Json(zoo.entryGateList_MS),
              R"({"l":[{"sceneID":0,"entryTicketsLevel":4,"entryGateList":[)"
              R"({"entryID":0,"level":2},{"entryID":1,"level":1}]}]})");
    EXPECT_EQ(zoo.entryTicketsLevel, -1);
    // The old coin amount replaces the purse that was stored beside it: the 9 of type 7 is gone,
    // and 5000 stands under type 0 with its short form worked out anew.
    EXPECT_EQ(ToJson(zoo.playerCoin),
              R"({"coinType":0,"multiCoinList":[{"coinType":0,"coinShow":"5.00K",)"
              R"("coinStr":"5000"}]})");
    EXPECT_EQ(zoo.coin, "0");
    // Level 0 means not owned, so 10102 is left out. The old level 9 is not carried over: two
    // animals at level 1 make a sum of 2.
    EXPECT_EQ(zoo.animalMSS15.animalIDs, (std::vector<int>{10101, 10201}));
    EXPECT_EQ(zoo.animalMSS15.sumLv, 2) << "each kind begins at level 1";
    EXPECT_TRUE(zoo.playerAnimalDatasMSS.empty());
    // Scene 3 has been entered once and scene 9 not at all, so a higher ID alone does not unlock a
    // scene.
    EXPECT_EQ(zoo.lastUnLockSceneID, 3);
}

TEST(CoreZooSave, WhatIsNotWorthMovingStays) {
    // A gate still at level 1 and a negative coin amount are not moved, so the new lists get their
    // defaults and the old fields keep what they held.
    PlayerZoo zoo =
        Loaded(R"({"entryGateList":[{"entryID":0,"level":1}],"coin":"-3",)"
               R"("littleZooModuleDatas":[{"littleZooID":1003,"littleZooTicketsLevel":50}]})");
    EXPECT_EQ(zoo.entryGateList_MS.size(), 1u) << "the first scene's defaults";
    EXPECT_EQ(zoo.entryGateList_MS[0].entryGateList.size(), 8u);
    EXPECT_EQ(zoo.entryGateList.size(), 1u);
    EXPECT_EQ(zoo.coin, "-3");
    EXPECT_EQ(zoo.littleZooModuleDatasMSS.size(), 5u) << "old levels are lost";
    // Index 2 is little zoo 1003, the one with the old level 50; it starts again at 0.
    EXPECT_EQ(zoo.littleZooModuleDatasMSS[2].littleZooTicketsLevel, 0);
    EXPECT_TRUE(zoo.littleZooModuleDatas.empty());
}

TEST(CoreZooSave, ADamagedSaveIsKeptUnderAnotherName) {
    GlobalDataManager::GetInstance();
    std::string log;
    Log::SetHook([&](const std::string& text, auto&, Log::Kind) { log += text + "\n"; });
    int number = 0;
    // Four ways to fail: a text cut off in the middle, a value of the wrong type, an animal that
    // is well written but has no row in the tables, and brackets nested nine million deep, which
    // would exhaust the stack of a reader that calls itself for each one.
    for (const std::string& text : {
             std::string("{\"playerZoo\":"),
             std::string(R"({"playerZoo":{"star":"many"}})"),
             std::string(R"({"playerZoo":{"playerAnimal":{"animalID":["1"],)"
                         R"("littleAnimalList":[{"animalLevel":1}]}}})"),
             std::string(9'000'000, '['),
         }) {
        log.clear();
        Settings::Set("PlayerData", text);
        auto save = PlayerData::LoadFromPlayerPrefs();
        // Each damaged text gets the next free number, so the earlier copies stay.
        const std::string copy = "PlayerData.damaged" + std::to_string(++number);
        EXPECT_EQ(save->playerZoo.allZooNumber, 1) << text.substr(0, 50);
        // The player gets a default save, but it does not count as a first start.
        EXPECT_FALSE(save->isFirst);
        EXPECT_TRUE(log.ends_with("kept as " + copy + "\n")) << log;
        // Compared inside EXPECT_TRUE so that a failure does not print the nine million characters
        // of the last case.
        EXPECT_TRUE(Settings::Get(copy) == text);
        // The replacement is already stored, so the next load does not meet the damaged text
        // again.
        EXPECT_EQ(Settings::Get("PlayerData"), ToJson(*save));
    }
}

// The first groups have five little zoos, of which the first is open; a group comes with the last
// little zoo of the one before.
TEST(CoreZooSave, WhatDoesNotFitTheTablesIsMended) {
    // Each case damages a sound save, then names the report it expects and the little zoos left
    // afterwards, written as ID:level.stage. Cases that leave out the last value expect the list
    // unchanged.
    struct {
        const char* what;
        std::function<void(PlayerZoo& zoo)> damage;
        const char* mended;  // "": nothing to mend
        const char* littleZoos = "1001:9.4 1002:0.0 1003:0.0 1004:0.0 1005:0.0 ";
    } cases[] = {
        {"sound", [](auto&) {}, ""},
        {"levels beyond their tables",
         [](auto& zoo) {
             // Values above the tables are lowered to the highest they have: level 5000 and stage
             // 30. The report names the values as they were before.
             zoo.penguinLittleZooModuleDatas[0] = {0, 1001, 2'147'483'647, 99, -1};
             zoo.entryGateList_MS[0].entryGateList[2].level = 0;
         },
         "gate's level 0, little zoo's level 2147483647, little zoo's stage 99, number of animals "
         "-1",
         "1001:5000.30 1002:0.0 1003:0.0 1004:0.0 1005:0.0 "},
        {"entries without a row",
         [](auto& zoo) {
             // One little zoo becomes unknown by its ID and the next by its scene. Both entries
             // are dropped, and 1002 and 1003 return closed in their usual places.
             zoo.penguinLittleZooModuleDatas[1].littleZooID = 77;
             zoo.penguinLittleZooModuleDatas[2].sceneID = 3;
             zoo.entryGateList_MS[0].entryGateList[0].entryID = 4000;
             zoo.buffList.push_back(std::make_shared<Buff>());
             zoo.animalMSS15.animalIDs = {7};
             zoo.currSceneID = 5;
         },
         "scene 5, 1 unknown gates, 2 unknown little zoos, 1 unknown animals, 1 unknown buffs"},
        {"amounts that are none",
         [](auto& zoo) {
             // The report mentions the text that is no number and the negative count, but not the
             // star count that is too high.
             zoo.playerCoin.multiCoinList[0].coinStr = "x";
             zoo.diamond = -1;
             zoo.star = 1'000'000'001;  // goes on from where it was limited to
         },
         "an amount that is none, count -1"},
        {"studies that take the income away",
         [](auto& zoo) {
             // Index 4 is skill 5, whose effect is a big amount, and index 5 is skill 6, whose
             // effect is a plain number, so both kinds are tried with zero.
             zoo.playerGenius.skills[4].rateBigData.coinStr = "0";
             zoo.playerGenius.skills[5].rateNormalData = 0;
         },
         "an amount that is none, effect of a study 0"},
        {"what the zoo cannot do without",
         [](auto& zoo) {
             // Missing parts are filled in without a report. The one little zoo left keeps its
             // level 9 and stage 4, and the other four of its group are added behind it.
             zoo.penguinLittleZooModuleDatas.resize(1);
             zoo.playerHeart = {};
             zoo.playerGenius = {};
             zoo.penguinTaskModuleData = {};
             zoo.entryGateList_MS.clear();
             zoo.parkingCenterDataList.clear();
         },
         ""},
        {"the next group", [](auto& zoo) { zoo.penguinLittleZooModuleDatas[4].level = 1; }, "",
         "1001:9.4 1002:0.0 1003:0.0 1004:0.0 1005:1.0 1011:0.0 1012:0.0 1013:0.0 "},
        {"nothing open", [](auto& zoo) { zoo.penguinLittleZooModuleDatas[0].level = 0; },
         "little zoo's level 0", "1001:1.4 1002:0.0 1003:0.0 1004:0.0 1005:0.0 "},
        {"a new player", [](auto& zoo) { zoo.penguinLittleZooModuleDatas.clear(); }, "", ""},
    };
    // The last three cases: opening 1005, the last of its group, brings in 1011 to 1013; a save
    // with nothing open gets 1001 back at level 1 with its stage kept; and an empty list stays
    // empty instead of being filled.
    for (const auto& c : cases) {
        SCOPED_TRACE(c.what);
        PlayerData save;
        PlayerZoo& zoo = save.playerZoo;
        zoo.SetDefault();
        // SetDefault leaves this list empty, as the fresh save shows, so it must be filled before
        // the next line writes to its first entry.
        zoo.SetDefaultPenguinLittleZooData(0);
        zoo.penguinLittleZooModuleDatas[0] = {0, 1001, 9, 4, 2};
        c.damage(zoo);
        EXPECT_EQ(FitToTables(save), c.mended);
        std::string littleZoos;
        for (const auto& data : zoo.penguinLittleZooModuleDatas)
            littleZoos += Format("{0}:{1}.{2} ", data.littleZooID, data.level, data.stage);
        EXPECT_EQ(littleZoos, c.littleZoos);
        // These hold after every case, whatever was damaged: both purses have an entry for scene
        // 0, and studies, tasks, gates and parking are complete.
        EXPECT_TRUE(zoo.playerCoin.GetCoinByScene(0) && zoo.playerHeart.GetCoinByScene(0));
        EXPECT_EQ(zoo.playerGenius.skills.size(), 9u);
        EXPECT_EQ(zoo.penguinTaskModuleData.taskList.size(), 6u);
        EXPECT_TRUE(zoo.IsExistEntryModuleDatas(0) && zoo.IsExistPackingModuleDatas(0));
        // A second run must find nothing, so a mended value has to be one that the check itself
        // accepts.
        EXPECT_EQ(FitToTables(save), "") << "once is enough";
    }
}

TEST(CoreZooSave, PursesHoldAnAmountForEachMoney) {
    PlayerData& save = *Hub().playerData;
    PlayerCoin purse;
    // The first call creates the entry for type 3, and the second adds to it: 100 + 11 = 111.
    purse.AddCoinByType(3, 100);
    purse.AddCoinByType(3, 11);
    EXPECT_EQ(purse.GetCoinByType(3)->coinStr, "111");
    // A negative factor changes nothing: 111 times 3 is the 333 expected below. Zero is accepted
    // and empties the entry.
    purse.Scale(-2);
    purse.Scale(3);
    EXPECT_EQ(purse.GetCoinByType(3)->coinStr, "333");
    purse.Scale(0);
    EXPECT_EQ(purse.GetCoinByType(3)->coinShow, "0");

    // The type decides which purse of the save is changed. It holds 1200 hearts, so taking 1201 is
    // refused and leaves them whole, and taking exactly 1200 brings them to 0. The coins stay at
    // 1200.
    purse.SetType(CoinType::Heart);
    EXPECT_FALSE(purse.WarpAddCoin(save, -1201, true));
    EXPECT_TRUE(purse.WarpAddCoin(save, -1200, true));
    EXPECT_EQ(save.playerZoo.playerHeart.GetCoinByScene(0)->coinStr, "0");
    EXPECT_EQ(save.playerZoo.playerCoin.GetCoinByScene(0)->coinStr, "1200");
    // A type without a purse in the save throws instead of returning false, which is kept for too
    // little money.
    purse.SetType(CoinType(5));
    EXPECT_THROW(purse.WarpAddCoin(save, 1, false), std::exception);
    EXPECT_THROW(purse.SetDefault(), std::exception);
}

TEST(CoreZooSave, AnimalsOfOneKindShareALevel) {
    PlayerAnimal_MSS_15 owned;
    owned.AddAnimal(10101, true);
    owned.AddAnimal(10102, true);
    EXPECT_EQ(owned.sumLv, 2) << "two variants are two kinds";
    // Adds 3 to the starting level 1, for this animal alone; the sum goes from 2 to 1 + 4 = 5.
    owned.AnimalLvUp(10102, 3);
    EXPECT_EQ(owned.GetAnimalProp(10102)->lv, 4);
    EXPECT_EQ(owned.GetAnimalProp(10101)->lv, 1);
    EXPECT_EQ(owned.sumLv, 5);
    // The type and detail type together lead back to the ID. Queries for unknown animals answer -1
    // or null, while the calls below that would change something throw.
    const AnimalProp kind = *owned.GetAnimalProp(10102);
    EXPECT_EQ(owned.GetAnimalID(kind.animalType, kind.animalDetailType), 10102);
    EXPECT_EQ(owned.GetAnimalID(99, 0), -1);
    EXPECT_EQ(owned.GetAnimalProp(10103), nullptr);
    EXPECT_THROW(owned.AddAnimal(10101, true), std::exception) << "owned already";
    EXPECT_THROW(owned.AddAnimal(7, true), std::exception) << "no such animal";
    EXPECT_THROW(owned.AnimalLvUp(10103, 1), std::exception) << "not owned";

    LogicAnimalAtlasData atlas;
    // The same cell is set twice but counted once, which with the cell at 18, 4 makes 2. Positions
    // outside the atlas are ignored when set and read as -1.
    for (const auto& [a, b, cell] : std::initializer_list<std::tuple<int, int, int>>{
             {0, 0, 1}, {0, 0, 1}, {18, 4, 1}, {0, 5, -1}, {-1, 0, -1}, {38, 0, -1}}) {
        atlas.SetAnimalAtlasData(a, b);
        EXPECT_EQ(atlas.GetAnimalAtlasData(a, b), cell) << a << " " << b;
    }
    EXPECT_EQ(atlas.animalAtlasNambe, 2);
}

TEST(CoreZooSave, LookUpsFindTheRecordOfTheScene) {
    PlayerData save;
    PlayerZoo& zoo = save.playerZoo;
    zoo.currSceneID = 2;
    zoo.playerAnimalDatasMSS.resize(2);
    // Two records share scene 2 so that the lookups can be told apart: without an argument the
    // later one is found, with -1 the first.
    zoo.playerAnimalDatasMSS[0].sceneID = zoo.playerAnimalDatasMSS[1].sceneID = 2;
    EXPECT_EQ(save.GetPlayerAnimalData(), &zoo.playerAnimalDatasMSS[1]) << "the later one";
    EXPECT_EQ(save.GetPlayerAnimalData(-1), &zoo.playerAnimalDatasMSS[0]) << "the first one";
    EXPECT_EQ(save.GetPlayerAnimalData(0), nullptr);

    // The third number is the level, and 0 means closed, so only the middle record is open. When a
    // search for an open one fails, idx becomes -1 and does not keep its old value.
    zoo.littleZooModuleDatasMSS = {{1, 1001, 0, 0, 0}, {1, 1001, 2, 1, 1}, {2, 1001, 0, 0, 0}};
    int idx = 0;
    EXPECT_EQ(save.GetLittleZooIDIndexOfDataIdx(1001), 2) << "the last one, whatever its scene";
    EXPECT_TRUE(save.GetOpenedLittleZooIDIndexOfData(1001, idx));
    EXPECT_EQ(idx, 1) << "the first open one";
    EXPECT_FALSE(save.GetOpenedLittleZooIDIndexOfData(1002, idx));
    EXPECT_EQ(idx, -1);
    EXPECT_EQ(save.GetFirstUnopenLittleZooID(), 1001);

    // Gives the text of the exception, or an empty string if nothing was thrown, so a call that
    // wrongly succeeds fails the comparison.
    auto message = [](const auto& call) -> std::string {
        try {
            call();
        } catch (const std::exception& error) {
            return error.what();
        }
        return "";
    };
    EXPECT_EQ(message([&] { save.GetEntryGateIDIndexOfDataIdx(1); }), "场景为2的售票口数据为空");
    // Now scene 2 has gates, but only number 16, so the complaint changes from the missing scene
    // to the missing gate ID.
    zoo.entryGateList_MS = {{2, 1, {{16, 1}}}};
    EXPECT_EQ(message([&] { save.GetEntryGateIDIndexOfDataIdx(1); }),
              "售票口ID在用户数据中没找到1id");
    EXPECT_EQ(message([&] { save.GetLittleZooModuleData(7); }), "动物栏ID在用户数据中没找到7");
    // Here -1 stands for the current scene, as the 2 in the message shows.
    EXPECT_EQ(message([&] { save.GetParkingCenterDataIDIndexOfDataIdx(-1); }),
              "场景为2的停车场数据为空");

    zoo.star = 102;
    EXPECT_EQ(save.GetcurrSceneIDByStar(), 2);
    zoo.star = 1'000'000;
    EXPECT_EQ(save.GetcurrSceneIDByStar(), zoo.currSceneID) << "every scene is open";
}

TEST(CoreZooSave, TheFirstTwoMinutesAwayEarnNothing) {
    GlobalDataManager& hub = *GlobalDataManager::GetInstance();
    PlayerData save;
    Clock::Step(Today);
    // Only the time beyond 120 seconds counts, so 121 seconds away earn 1. A logout that lies in
    // the future earns 0, not a negative time.
    for (const auto& [away, earns] :
         std::initializer_list<std::pair<int, int>>{{120, 0}, {121, 1}, {-50, 0}}) {
        save.playerZoo.lastLogoutTime = Today - away * Clock::TicksPerSecond;
        EXPECT_EQ(save.GetOfflineSecond(), earns) << away;
    }
    // The switch replaces the measured time with 500 seconds, and the two minutes still come off:
    // 500 - 120 = 380.
    hub.isTestOfflineRewardPage = true;
    hub.isTestOfflineRewardTime = 500;
    EXPECT_EQ(save.GetOfflineSecond(), 380);
}

}

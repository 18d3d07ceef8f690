/*
 * Follows purchases from the request to the result. A message asks for a level, stage, little zoo,
 * gate or skill; PlayerDataModule compares the price with the purse, takes it, changes the save
 * and broadcasts the change. A request gets no reply, so after draining the tests look at the
 * save, at what is left in the purse and at the listener's text. Where the purse is too small, the
 * save and the purse stay as they are and no broadcast follows.
 */
#include "game/core/game_messages.h"
#include "game/core/game_modules.h"
#include "game/core/global_data_manager.h"
#include "game/zoo/player_data.h"
#include "game/zoo/player_data_module.h"
#include "game/zoo/zoo_offers.h"
#include "tests/game/listener.h"

#include <gtest/gtest.h>

using namespace Game;
using namespace Game::GlobalData;
using namespace Game::MessageCenter;
using ID = GameMessageDefine;

namespace {

// The record in the save itself, not a copy, so tests can also set a level through it.
ParkingCenterData_MS& Parking() { return Zoo().parkingCenterDataList[0]; }

// The module with a zoo as it is at first, and a purse of any size.
class ZooPurchases : public testing::Test {
protected:
    // The zoo is filled before the module is added, so the module starts with its little zoos,
    // gates and car park in place.
    ZooPurchases() {
        Zoo().SetDefaultPenguinLittleZooData(0);
        modules.AddMoudle(std::make_shared<PlayerDataModule>(1));
    }
    // Sets the purses instead of adding to them: both lists are emptied first, so nothing is left
    // from an earlier case. The amounts are strings because some prices are far beyond the
    // built-in integers.
    static void Own(const std::string& coins, const std::string& hearts = "0") {
        Zoo().playerCoin.multiCoinList = Zoo().playerHeart.multiCoinList = {};
        Zoo().playerCoin.AddCoinByScene(0, BigInt(coins));
        Zoo().playerHeart.AddCoinByScene(0, BigInt(hearts));
    }
    static std::string Coins() { return Zoo().playerCoin.GetCoinByScene(0)->coinStr; }
    static std::string Hearts() { return Zoo().playerHeart.GetCoinByScene(0)->coinStr; }
    // One tick has to carry a request and the broadcasts that it causes, as the tests look at both
    // right afterwards.
    static void Drain() { Tessel::MessageManager::GetInstance()->Tick(); }

    GameModules modules;
};

}

TEST_F(ZooPurchases, TakeThePriceAndRaiseTheLevel) {
    // The rows share one zoo, so the second starts at the level that the first has bought. That
    // level costs 100 x 1.2 = 120, and 119 coins are one too few: level and purse stay. Most
    // requests name the thing in detailVal and the amount in deltaVal; the one for the parking
    // profit has its amount in detailVal and 0 in deltaVal.
    const struct {
        const char* why;
        int message, detailVal, deltaVal;
        const char *coins, *hearts;
        // A function and not a number, since the level has to be read after the request was
        // handled.
        std::function<int()> level;
        // The level expected afterwards, which for a refused request is the old one.
        int raised;
        const char *coinsLeft, *heartsLeft;
    } cases[] = {
        {"a level of a little zoo", ID::SetPenguinLittleZooLevel, 1001, 1, "100", "0",
         [] { return Zoo().penguinLittleZooModuleDatas[0].level; }, 2, "0", "0"},
        {"the next one costs more", ID::SetPenguinLittleZooLevel, 1001, 1, "119", "0",
         [] { return Zoo().penguinLittleZooModuleDatas[0].level; }, 2, "119", "0"},
        {"a stage costs hearts", ID::SetPenguinLittleZooStage, 1001, 1, "5000", "1001",
         [] { return Zoo().penguinLittleZooModuleDatas[0].stage; }, 1, "5000", "1"},
        {"a level of the car park's profit", ID::SetParkingProfitLevelOfPlayerData, 1, 0, "5", "0",
         [] { return Parking().parkingProfitLevel; }, 2, "2", "0"},
        {"speed of a gate", ID::SetEntryGatePureLevelOfPlayerData, 2, 1, "100", "0",
         [] { return Zoo().entryGateList_MS[0].entryGateList[2].level; }, 2, "97", "0"},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.why);
        Own(c.coins, c.hearts);
        SetDetailValueOfPlayerData::Send(c.message, c.detailVal, c.deltaVal, 0);
        Drain();
        EXPECT_EQ(c.level(), c.raised);
        EXPECT_EQ(Coins(), c.coinsLeft);
        EXPECT_EQ(Hearts(), c.heartsLeft);
    }
}

TEST_F(ZooPurchases, TellEverybody) {
    Own("1000000");
    Listener listener({ID::BroadcastParkingSpaceLevelOfPlayerData, ID::BuildingLevelup, ID::GetItem,
                       ID::BroadcastParkingProfitLevelOfPlayerData});
    // The 7 is not used for the level, which goes up by one, but it comes back unchanged as
    // deltaVal of the broadcast.
    SetValueOfPlayerData::Send(ID::SetParkingSpaceLevelOfPlayerData, 7, 0, 0);
    Drain();
    EXPECT_EQ(Parking().parkingSpaceLevel, 2) << "one level, whatever the request says";
    EXPECT_EQ(listener.seen,
              "10079 BroadcastValueOfPlayerData currVal=2 deltaVal=7 bigIntCurrVal=0 "
              "bigIntDeltaVal=0\n"
              "10102 BuildingLevelup buildingType=1 buildingId=999 buildingProperty=2 currLevel=2 "
              "others=none\n");

    listener.seen.clear();
    // One below a level with a reward, so that a single purchase reaches 25 and adds two GetItem
    // messages after the usual pair.
    Parking().parkingProfitLevel = 24;
    SetDetailValueOfPlayerData::Send(ID::SetParkingProfitLevelOfPlayerData, 1, 0, 0);
    Drain();
    EXPECT_EQ(listener.seen,
              "10029 BroadcastValueOfPlayerData currVal=25 deltaVal=1 bigIntCurrVal=0 "
              "bigIntDeltaVal=0\n"
              "10102 BuildingLevelup buildingType=1 buildingId=999 buildingProperty=1 "
              "currLevel=25 others=none\n"
              "10072 MessageInt val=3004\n"
              "10072 MessageInt val=4\n")
        << "a level with a reward brings a star, too";

    listener.seen.clear();
    // The profit stops at 350. The request is dropped without a broadcast or a BuildingLevelup.
    Parking().parkingProfitLevel = 350;
    SetDetailValueOfPlayerData::Send(ID::SetParkingProfitLevelOfPlayerData, 1, 0, 0);
    Drain();
    EXPECT_EQ(listener.seen, "") << "the last level";
}

TEST_F(ZooPurchases, OfTicketsBringAnimals) {
    Listener listener({ID::GetItem, ID::GetAnimalAtlasDataMessage, ID::AnimalBuffAlterSucceed});
    auto& tickets = Hub().playerData->GetLittleZooModuleData(1001);
    // Level 25 of the tickets brings animal 10102. The three messages come in a fixed order: the
    // animal, the changed buff or atlas, then the star.
    tickets.littleZooTicketsLevel = 24;
    Own("1000000");
    SetDetailValueOfPlayerData::Send(ID::SetLittleZooTicketsLevelPlayerData, 1001, 1, 0);
    Drain();
    EXPECT_TRUE(Zoo().animalMSS15.FindAnimalID(10102));
    EXPECT_EQ(listener.seen, "10107 MessageInt val=10102\n10109 Message\n10072 MessageInt val=4\n");

    listener.seen.clear();
    // Set back to buy the same level again, now with the animal in the save. It is not given
    // twice, but the star does not depend on it.
    tickets.littleZooTicketsLevel = 24;
    SetDetailValueOfPlayerData::Send(ID::SetLittleZooTicketsLevelPlayerData, 1001, 1, 0);
    Drain();
    EXPECT_EQ(listener.seen, "10072 MessageInt val=4\n") << "owned already";

    // This little zoo names animals that do not exist.
    listener.seen.clear();
    // The 24 is the level of the tickets, so this purchase reaches a reward as well. The missing
    // animal must neither throw nor hold back the level or the star.
    Zoo().littleZooModuleDatasMSS.push_back({0, 1015, 24, 1, 1});
    // A purse of 151 digits, so that the price cannot be what stops the purchase.
    Own("1" + std::string(150, '0'));
    SetDetailValueOfPlayerData::Send(ID::SetLittleZooTicketsLevelPlayerData, 1015, 1, 0);
    Drain();
    EXPECT_EQ(Zoo().littleZooModuleDatasMSS.back().littleZooTicketsLevel, 25);
    EXPECT_EQ(listener.seen, "10072 MessageInt val=4\n") << "the star all the same";
}

TEST_F(ZooPurchases, OpenALittleZooAndTheGroupBehindTheLast) {
    Listener listener({ID::BroadcastOpenNewLittleZoo});
    // Clears the record and sets the purse for each attempt, so the returned text belongs to this
    // opening alone.
    auto open = [&](int littleZooID, const char* coins) {
        listener.seen.clear();
        Own(coins);
        OpenNewLittleZoo::Send(littleZooID);
        Drain();
        return listener.seen;
    };
    EXPECT_EQ(open(1002, "999"), "") << "too dear";
    // Level 0 means not open. With 999 coins, one short of the price, it stays so.
    EXPECT_EQ(Zoo().GetPenguinLittleZooModuleData(1002).level, 0);
    EXPECT_EQ(open(1002, "1000"),
              "10033 BroadcastOpenNewLittleZoo littleZooID=1002 isTriggerExtend=False "
              "triggerLoadGroupID=-1 triggerLoadLittleZooIDs=0\n");
    EXPECT_EQ(Zoo().GetPenguinLittleZooModuleData(1002).level, 1);
    EXPECT_EQ(open(1003, "758300"),
              "10033 BroadcastOpenNewLittleZoo littleZooID=1003 isTriggerExtend=True "
              "triggerLoadGroupID=2 triggerLoadLittleZooIDs=2\n");
    // Opening 1003 announces a further group of two little zoos, but both already have their
    // records, and adding them again would make doubles.
    EXPECT_EQ(Zoo().penguinLittleZooModuleDatas.size(), 5u) << "the save knew them already";
    // Only the number of the message is compared, enough to know that 1004 has opened.
    EXPECT_EQ(open(1004, "6900000000").substr(0, 5), "10033");
    open(1005, "571560000000000000");
    // The group behind 1005 has no records yet, so three are added to the five. The IDs jump from
    // 1005 to 1011, so the next little zoo cannot be found by adding one.
    EXPECT_EQ(Zoo().penguinLittleZooModuleDatas.size(), 8u) << "1011 to 1013 are new";
    EXPECT_EQ(Zoo().GetFirstUnopenPenguinLittleZooID(), 1011);
}

TEST_F(ZooPurchases, OfGatesArePaidBeforeTheyStand) {
    auto& gates = Zoo().entryGateList_MS[0].entryGateList;
    // The list and the count are cut down together, since both describe the same gates and a
    // purchase raises both.
    gates.resize(1);
    Zoo().numEntryGate = 1;
    Listener listener({ID::BroadcastEntryGateNumOfPlayerData});
    Own("99");
    SetValueOfPlayerData::Send(ID::SetEntryGateNumOfPlayerData, 1, 0, 5);
    Drain();
    EXPECT_EQ(gates.size(), 1u);
    EXPECT_EQ(listener.seen, "");
    // Exactly the price: equality is enough, and the purse ends at 0.
    Own("100");
    SetValueOfPlayerData::Send(ID::SetEntryGateNumOfPlayerData, 1, 0, 5);
    Drain();
    EXPECT_EQ(Coins(), "0");
    // Gates are numbered from 0, so the second one gets ID 1.
    EXPECT_EQ(gates.back().entryID, 1);
    EXPECT_EQ(Zoo().numEntryGate, 2);
    // The channel of the request, 5, is passed on in the broadcast.
    EXPECT_EQ(listener.seen,
              "10077 SetValueOfPlayerData deltaVal=1 bigIntDeltaVal=0 channelID=5\n");
}

TEST_F(ZooPurchases, StudyTakesPointsAndStopsWhereThereIsNothingToLearn) {
    PlayerGenius& genius = Zoo().playerGenius;
    // The sign of delta chooses the action: above 0 it adds points, at 0 or below it studies a
    // level of the given type.
    auto set = [](int type, int delta) {
        SetDetailValueOfPlayerData::Send(ID::SetPlayerGenius, type, delta, 0);
        Drain();
    };
    // Records each change of points. The broadcast of a gain has type -1, that of a study has the
    // type and the points it took: 2, then 3. The refused study of type 4 leaves no line.
    Listener listener({ID::BroadcastSetPlayerGenius});
    set(2, 5);
    EXPECT_EQ(genius.geniusPoint, 5) << "a gain, whatever its type";
    set(2, 0);
    EXPECT_EQ(genius.geniusPoint, 3);
    // Compared in whole thousandths, as the rate is a fraction.
    EXPECT_EQ(int(genius.GetSkill(PlayerGeniusType(2)).rateNormalData * 1000), 800);
    set(5, -3);
    EXPECT_EQ(genius.geniusPoint, 0);
    EXPECT_EQ(genius.GetSkill(PlayerGeniusType(5)).rateBigData.coinStr, "15") << "in tenths";
    set(4, -2);
    EXPECT_EQ(genius.GetSkill(PlayerGeniusType(4)).level, 0) << "no points";
    EXPECT_EQ(listener.seen,
              "10136 SetDetailValueOfPlayerData detailVal=-1 deltaVal=5 channelID=0\n"
              "10136 SetDetailValueOfPlayerData detailVal=2 deltaVal=2 channelID=0\n"
              "10136 SetDetailValueOfPlayerData detailVal=5 deltaVal=3 channelID=0\n");

    // Enough points, so the exception below can only come from the stage.
    genius.geniusPoint = 30;
    EXPECT_THROW(set(2, -2), std::exception) << "the stage has one level of it";
    // The check comes before the payment, so a study that throws costs nothing.
    EXPECT_EQ(genius.geniusPoint, 30);
    // More requests than there are levels left. The points stop at 10 instead of running out, so
    // it is the end of the stages that halts the study.
    for (int i = 0; i < 25; ++i) set(0, -1);
    EXPECT_EQ(genius.geniusStage, 21) << "the last that has something to learn";
    EXPECT_EQ(genius.geniusPoint, 10);
}

TEST_F(ZooPurchases, AreOfferedFromTheCheapest) {
    // Puts the best offer into one line: kind, little zoo, price and whether the purse is enough.
    // An offer is also returned when the player cannot pay for it yet.
    auto offer = [](CoinType purse) -> std::string {
        const auto best = CheapestOffer(purse);
        return best ? Format("{0} {1} {2} {3}", int(best->kind), best->littleZooID,
                             best->price.get_str(), best->isEnough)
                    : "none";
    };
    Own("81", "999");
    EXPECT_EQ(offer(CoinType::Heart), "1 1001 1000 False");
    // The purse holds exactly the price of 81 and is still not enough, because a coin has to
    // remain after buying an animal.
    EXPECT_EQ(offer(CoinType::Cash), "3 1001 81 False") << "an animal leaves a coin";
    Own("100");
    // With two animals the next costs 3000, so the level for 100 becomes the cheapest.
    Zoo().penguinLittleZooModuleDatas[0].numNormalAnimal = 2;
    EXPECT_EQ(offer(CoinType::Cash), "0 1001 100 True");
    // The purchase takes effect when the queue is drained, so the level is read after that.
    CheapestOffer(CoinType::Cash)->Buy();
    Drain();
    EXPECT_EQ(Zoo().penguinLittleZooModuleDatas[0].level, 2);
    // At level 20 the next level costs about 3194 and an animal 3000, so opening 1002 for 1000
    // comes first.
    Zoo().penguinLittleZooModuleDatas[0].level = 20;
    EXPECT_EQ(offer(CoinType::Cash), "2 1002 1000 False");
}

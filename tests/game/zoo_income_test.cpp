/*
 * Checks how much the little zoos earn: per visit, per minute, and in the rewards that are
 * multiples of the income per minute. The tests write levels, animals and skill rates straight
 * into the player's data and compare the amounts, mostly as decimal strings because they can
 * outgrow built-in integers. The sums are kept until a dirty flag is set, so a change to the data
 * alone does not show.
 */
#include "game/zoo/zoo_income.h"

#include "game/core/global_data_manager.h"
#include "game/zoo/income_module.h"
#include "game/zoo/player_data.h"

#include <gtest/gtest.h>

using namespace Game;
using namespace Game::GlobalData;

namespace {

// Returns a reference into the player's data, so what a test assigns here takes part in the next
// calculation.
PlayerGeniusSkill& Skill(PlayerGeniusType type) { return Zoo().playerGenius.GetSkill(type); }

// The level adds a tenth each time: 100 * 1.1 * 1.1 = 121 at level 3, and an offset of -2 leads
// back to 100. Without an animal two thirds remain, cut to 66 and 6. At level 400 the result still
// fits into 64 bits, but the steps towards it do not, so they need big integers.
TEST(ZooIncome, GrowsWithLevelStageAnimalsAndStudy) {
    const struct {
        int level, stage, animals, offset;
        const char *coins, *hearts;
        const char* why;
    } cases[] = {
        {1, 0, 1, 0, "100", "10", "the amounts of the table"},
        {1, 0, 0, 0, "66", "6", "no animal yet"},
        {3, 0, 1, 0, "121", "10", "two levels more"},
        {3, 0, 1, -2, "100", "10", "seen two levels back"},
        {3, 5, 3, 0, "10880", "22", "each division cuts off"},
        {400, 0, 1, 0, "3278546729774948712", "10", "far beyond 64 bits on the way"},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.why);
        Zoo().penguinLittleZooModuleDatas = {{0, 1001, c.level, c.stage, c.animals}};
        // Taken only after the assignment, which replaces the elements of the vector.
        const auto& littleZoo = Zoo().penguinLittleZooModuleDatas[0];
        EXPECT_EQ(InComeModule::CalcPerTimeLittleZooIncomeCoin(littleZoo, c.offset).get_str(),
                  c.coins);
        EXPECT_EQ(InComeModule::CalcPerTimeLittleZooIncomeHeart(littleZoo).get_str(), c.hearts);
    }

    Zoo().penguinLittleZooModuleDatas = {{0, 1001, 1, 0, 1}};
    const auto& littleZoo = Zoo().penguinLittleZooModuleDatas[0];
    PlayerGeniusSkill& coins = Skill(PlayerGeniusType::GeniusSkillIncreaseAllLittleZooCoin);
    // 100 * 11 / 10 = 110. The plain rate of this skill counts in tenths too, 100 * 12.5 / 10 =
    // 125, while the one for hearts is a simple factor: 10 * 1.5 = 15.
    coins.rateBigData.coinBigInt = 11;
    EXPECT_EQ(InComeModule::CalcPerTimeLittleZooIncomeCoin(littleZoo, 0), 110)
        << "the rate counts in tenths";
    coins.isRateBigData = false;
    coins.rateNormalData = 12.5;
    EXPECT_EQ(InComeModule::CalcPerTimeLittleZooIncomeCoin(littleZoo, 0), 125);
    Skill(PlayerGeniusType::GeniusSkillIncreaseHeart).rateNormalData = 1.5;
    EXPECT_EQ(InComeModule::CalcPerTimeLittleZooIncomeHeart(littleZoo), 15);
}

TEST(ZooIncome, IsWorkedOutOnlyAfterAChange) {
    ZooIncomeData& data = *Hub().zooIncomeData;
    Zoo().penguinLittleZooModuleDatas = {{0, 1001, 1, 0, 1}, {0, 1002, 1, 0, 0}};
    data.perTimeLittleZooIncome.Add(1001, {});
    data.perTimeLittleZooIncome.Add(1002, {});
    EXPECT_THROW(data.perTimeLittleZooIncome.Add(1002, {}), std::exception);
    EXPECT_EQ(data.perTimeLittleZooIncome.GetIncome(1002)->coin.coinStr, "900");
    EXPECT_EQ(data.perTimeLittleZooIncome.GetIncome(1003), nullptr);
    // 100 coins in 3 seconds and 900 in 5; 10 hearts in 10 and in 15.
    EXPECT_EQ(data.perMinsLittleZooIncome.GetRefreshCoin().coinStr, "12780");
    // Income is cut to whole units per second before it is taken times 60: 100 / 3 gives 33 and so
    // 1980, 900 / 5 gives 180 and so 10800, together 12780 rather than 12800. Of the hearts, 10 /
    // 15 is cut to 0 and only 10 / 10 counts.
    EXPECT_EQ(data.perMinsLittleZooIncome.GetRefreshHeart().coinStr, "60");

    // All three rewards are multiples of the 12780 coins per minute: 45 times for the balloon, the
    // skill's 1.5 included, twice for the gift box and three times for the shop.
    Skill(PlayerGeniusType::GeniusSkillIncreaseBalloon).rateNormalData = 1.5;
    EXPECT_EQ(data.perMinsballoonReward.GetRefreshData().coinStr, "575100");
    EXPECT_EQ(data.perMinsGiftBoxReward.GetRefreshData().coinStr, "25560");
    EXPECT_EQ(data.perMinsClickShop.GetRefreshData().coinShow, "38.34K");

    Zoo().penguinLittleZooModuleDatas[1].level = 2;
    EXPECT_EQ(data.perMinsLittleZooIncome.GetRefreshCoin().coinStr, "12780") << "nobody said so";
    // The income per visit and the sum per minute each have a flag of their own, and both are set.
    // Level 2 lifts 900 to 990, so the sum becomes 1980 + 198 * 60 = 13860.
    data.perTimeLittleZooIncome.isDirty = data.perMinsLittleZooIncome.isDirty = true;
    EXPECT_EQ(data.perMinsLittleZooIncome.GetRefreshCoin().coinStr, "13860");

    // The player's data still lists both little zoos, but the sum is 0 because after the release
    // no income is registered any more.
    data.Release();
    data.perMinsLittleZooIncome.isDirty = true;
    EXPECT_EQ(data.perMinsLittleZooIncome.GetRefreshCoin().coinStr, "0");
}

TEST(ZooIncome, OfLeftScenesAddsUp) {
    LeaveSceneCoinData& data = *Hub().leaveSceneCoinData;
    // Coins of the same scene are added to what is there, 5 + 6 = 11, and no entry appears for a
    // scene that got none.
    data.AddCoin(3, 5);
    data.AddCoin(3, 6);
    EXPECT_EQ(data.LeaveSceneCoinDict.At(3), 11);
    EXPECT_FALSE(data.LeaveSceneCoinDict.Contains(0));
}

}

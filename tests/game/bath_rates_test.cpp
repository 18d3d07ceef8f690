/*
 * Checks fees, speeds and incomes against fixed numbers, first in the bare functions of
 * BigIntHelper and Rates, then through the models of a centre. The functions take rows of the
 * tables, so a change to the shower (row 1003) or to counter row 0 changes the results here.
 * Fractions are cut off, not rounded. The later tests set coins, levels or counters first and then
 * ask the model.
 */
#include "game/bath/bare_centre.h"
#include "game/bath/model_check_out.h"
#include "game/bath/model_commond.h"
#include "game/bath/model_service.h"
#include "game/bath/rates.h"
#include "game/bath/zrt_helper_manager.h"
#include "game/core/bath_player_data.h"
#include "game/core/global_data_manager.h"
#include "tables/bath/bath_buildinfo.h"
#include "tables/bath/bath_buildup.h"
#include "tables/bath/bath_casher.h"
#include "tables/bath/bath_scene.h"

#include <gtest/gtest.h>

using namespace Game;
using Game::GlobalData::BathCoin;

TEST(BathRates, PowersKeepFourDigitsAndNeverOverflow) {
    // Results are in thousandths, so 10^3 gives 1000 x 1000. Of 2^64 = 18446744073709551616 the
    // leading 1844 stays and the rest becomes zeros.
    struct {
        double f, p;
        const char* result;
    } cases[] = {{2, 0, "1000"},
                 {10, 3, "1000000"},
                 {1.8f, 1, "1799"},  // the float is a little below 1.8
                 {2, 64, "18440000000000000000000"}};
    for (const auto& c : cases)
        EXPECT_EQ(BigIntHelper::Pow1000(c.f, c.p), BigInt(c.result)) << c.f << "^" << c.p;
}

TEST(BathRates, TheGateCostsTwiceAsMuchEachLevel) {
    // The fee is 100 x 2^level. It is the power that has to fit, not the fee: 2^62 is kept
    // exactly, while of 2^63 = 9223372036854775808 just 9223 is left.
    struct {
        int lv;
        const char* fee;
    } cases[] = {{2, "400"},
                 {3, "800"},
                 {62, "461168601842738790400"},  // exact while it fits a 64-bit number
                 {63, "922300000000000000000"},
                 {64, "1844000000000000000000"}};
    for (const auto& c : cases) EXPECT_EQ(Rates::GateFee(c.lv), BigInt(c.fee)) << c.lv;
}

TEST(BathRates, LevelsMakeEverythingFaster) {
    const auto& shower = *Config::bath_buildupConfig::getInstace().getCell(1003);
    const auto& counter = *Config::bath_casherConfig::getInstace().getCell(0);
    // A rate per minute becomes the milliseconds for one bather: 60000 / 10 = 6000, and at level 2
    // 60000 / 10.8 = 5555.5, cut to 5555. The shower goes from 30 to 31.5 a minute, so 2000
    // becomes 1904.
    EXPECT_EQ(Rates::ServiceMS(Rates::Passengers(1, 1)), 6000);
    EXPECT_EQ(Rates::ServiceMS(Rates::Passengers(2, 1)), 5555);
    EXPECT_EQ(Rates::ServiceMS(Rates::Passengers(1, 2)), 3000) << "twice the passengers";
    EXPECT_EQ(Rates::ServiceMS(Rates::Services(shower, 1, 1)), 2000);
    EXPECT_EQ(Rates::ServiceMS(Rates::Services(shower, 2, 1)), 1904);
    EXPECT_EQ(Rates::ServiceMS(Rates::CheckOuts(counter, 1, 1)), 12000);
}

TEST(BathRates, PricesGrowByLevel) {
    const auto& shower = *Config::bath_buildupConfig::getInstace().getCell(1003);
    const auto& counter = *Config::bath_casherConfig::getInstace().getCell(0);
    EXPECT_EQ(Rates::IncomeFee(shower, 1, 1), 200);
    // As a float 1.06 is a little smaller, which leaves 1059 thousandths: 200 x 1.059 = 211.8, cut
    // to 211.
    EXPECT_EQ(Rates::IncomeFee(shower, 2, 1), 211);
    EXPECT_EQ(Rates::IncomeFee(shower, 1, 0.5f), 100);
    // Level 1 already pays one step, 10000 x 1.799, whereas the income fee of level 1 is the bare
    // base price.
    EXPECT_EQ(Rates::SpeedFee(shower, 1), 17990);
    EXPECT_EQ(Rates::CheckOutFee(counter, 1), 500);
    EXPECT_EQ(Rates::CheckOutFee(counter, 2), 800);
    EXPECT_EQ(Rates::LockerFee(50), 0) << "no level is left";
}

TEST(BathRates, AServicePaysByLevelBuffBandSceneAndDecorations) {
    const auto& shower = *Config::bath_buildupConfig::getInstace().getCell(1003);
    // All parts multiply. Level 25 gives 200 x (1 + 24 x 0.1) = 680, and band row 2 doubles it to
    // 1360. The last case takes the product of the decorations, 1.5 x 2, for 600.
    struct {
        int lv;
        float buffRatio;
        int band;  // row of the level band
        int scene;
        std::vector<float> decorations;
        int income;
    } cases[] = {{1, 1, 1, 0, {1, 1, 1, 1}, 200},     {2, 1, 1, 0, {1, 1, 1, 1}, 220},
                 {11, 1, 1, 0, {1, 1, 1, 1}, 400},    {25, 1, 2, 0, {1, 1, 1, 1}, 1360},
                 {1, 1.25f, 1, 0, {1, 1, 1, 1}, 250}, {1, 1, 1, 1, {1, 1, 1, 1}, 10000},
                 {1, 1, 1, 0, {1, 1.5f, 1, 2}, 600}};
    for (const auto& c : cases) {
        const auto& band = *Config::bath_buildinfoConfig::getInstace().getCell(c.band);
        const auto& scene = *Config::bath_sceneConfig::getInstace().getCell(c.scene);
        EXPECT_EQ(Rates::Income(shower, c.lv, c.buffRatio, band, scene, c.decorations), c.income)
            << "level " << c.lv << ", scene " << c.scene;
    }
}

// The slowest of gate, counters and seats decides.
TEST(BathRates, TheCentreEarnsWhatComesThrough) {
    // At level 1 counter 0 takes 12000 ms for a bather, five a minute, and alone it would hold
    // back the ten from the gate. With two more counters the gate is the slowest.
    BareCentre centre(0, [](GlobalData::BathPlayerData& save) {
        save.GetBathStageData().AddCheckOut(1);
        save.GetBathStageData().AddCheckOut(2);
    });
    auto& shower = *Hub().modelServiceS->GetModel(ShowerRoom);
    Hub().modelCommond->RefreshIncomes();
    EXPECT_EQ(shower.inComePerMin.GetBigInt(), 2000) << "10 bathers a minute pay 200 each";
    // This one is per second: 2000 / 60, cut to 33.
    EXPECT_EQ(Hub().modelCommond->inCome.GetBigInt(), 33);

    Hub().modelCheckOutS->GetModelDict().Clear();
    Hub().modelCommond->RefreshIncomes();
    EXPECT_EQ(Hub().modelCommond->inComePerMin.GetBigInt(), 0);
}

// A plan for several income levels ends at the beginning of the next band, and it never spends the
// last coin.
TEST(BathRates, IncomeLevelsArePlannedAsFarAsTheCoinsGo) {
    BareCentre centre(0);
    auto& shower = *Hub().modelServiceS->GetModel(ShowerRoom);
    // The cost is the sum up to outLv, and needed is the sum for one level more: 211 + 224 = 435.
    // At level 25, where the band ends, both are the same.
    struct {
        int coins, lv;
        int outLv, cost, needed;
    } cases[] = {{211, 1, 1, 0, 211},    // 200 x 1.06, but nothing would be left
                 {212, 1, 2, 211, 435},  // and 224 for the next one
                 {436, 1, 3, 435, 673},
                 {1'000'000'000, 24, 25, 809, 809}};
    for (const auto& c : cases) {
        ZRTHelperManager::SetLogicCoin(std::to_string(c.coins));
        shower.inComeLv = c.lv;
        int outLv, outMaxLv;
        BathCoin needed;
        BathCoin cost = shower.GetUpgradeIncomeFeeMax(outLv, outMaxLv, needed);
        EXPECT_EQ(outLv, c.outLv) << c.coins;
        EXPECT_EQ(outMaxLv, 25);
        EXPECT_EQ(cost.GetBigInt(), c.cost) << c.coins;
        EXPECT_EQ(needed.GetBigInt(), c.needed) << c.coins;
    }
}

TEST(BathRates, SeatsCostUntilAllAreThere) {
    BareCentre centre(0);
    auto& shower = *Hub().modelServiceS->GetModel(ShowerRoom);
    // One seat is there from the start. These are the prices of seats two to five, then zero
    // because none is left to buy.
    for (const char* fee : {"100000", "50000000", "25000000000", "12500000000000", "0"}) {
        EXPECT_EQ(shower.GetUpgradeMaxServiceFee().GetStr(), fee) << shower.maxServiceQueue;
        shower.UpgradeMaxServiceLv();
    }
}

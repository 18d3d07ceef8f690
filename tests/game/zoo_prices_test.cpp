/*
 * Holds the prices, rates and level ranges of the zoo to worked numbers. Most functions take their
 * level and rate as arguments and can be checked alone, and prices come out as big integers
 * compared by their digits. The last test goes through the save instead: levels, buffs, owned
 * animals and studied skills are written there and the price functions pick them up, so its steps
 * build on one another and their order matters.
 */
#include "game/core/global_data_manager.h"
#include "game/zoo/dormant/entry_gate_prices.h"
#include "game/zoo/little_zoo_prices.h"
#include "game/zoo/parking_prices.h"
#include "game/zoo/player_data.h"
#include "game/zoo/player_data_module.h"
#include "tables/zoo/buildup.h"
#include "tests/game/error_of.h"

#include <gtest/gtest.h>

using namespace Game;
using namespace Game::GlobalData;

namespace {

// An ordinary rate, a fraction that makes things cheaper. It counts as long as isRateBigData is
// not set.
PlayerGeniusSkill Rate(double rate) {
    PlayerGeniusSkill skill;
    skill.rateNormalData = rate;
    return skill;
}

// A whole rate of any size. The flag is needed, since it tells the price functions to read
// rateBigData instead of rateNormalData.
PlayerGeniusSkill BigRate(int rate) {
    PlayerGeniusSkill skill;
    skill.isRateBigData = true;
    skill.rateBigData.coinBigInt = rate;
    return skill;
}
}

// 1001 costs 100 coins, from level 1 to 2 too, and its first stage 10,000 hearts.
TEST(ZooPrices, OfWhatThePagesSellGrowAndAreCutOffOnce) {
    const Config::buildupCell& row = *Config::buildupConfig::getInstace().getCell(1001);
    // A level costs 100 x 1.2^(level - 1), and the rate is applied before the cut: level 4 is
    // 172.8, times 0.9 is 155.52, so 155. A stage costs 1000 x 10^stage. An animal costs 3000 x
    // 6^(n - 2), where a power below one is first cut to thousandths: for n = 0, 1/36 becomes
    // 0.027 and the price 81, not 83; for n = 1, 1/6 becomes 0.166 and the price 498.
    const struct {
        BigInt price;
        const char* expected;
        const char* why;
    } cases[] = {
        {ZooPrices::LittleZooLevel(row, 1, Rate(1)), "100", "the table's own"},
        {ZooPrices::LittleZooLevel(row, 3, Rate(1)), "144", "a fifth more a level"},
        {ZooPrices::LittleZooLevel(row, 4, Rate(0.9)), "155", "155.52, not 172 x 0.9"},
        {ZooPrices::LittleZooLevel(row, 0, Rate(1)), "83", "thousandths below the first level"},
        {ZooPrices::LittleZooLevel(row, 3, BigRate(2)), "288", "a big rate multiplies"},
        {ZooPrices::LittleZooLevel(row, 120, Rate(0.00000007)), "18521",
         "a rate of less than a thousandth is no gift"},
        {ZooPrices::LittleZooOpening(row, Rate(0.9)), "90", ""},
        {ZooPrices::LittleZooStage(row, 0), "1000", ""},
        {ZooPrices::LittleZooStage(row, 1), "10000", ""},
        {ZooPrices::LittleZooStage(row, 3), "1000000", ""},
        {ZooPrices::NormalAnimal(0, Rate(1)), "81", ""},
        {ZooPrices::NormalAnimal(1, Rate(1)), "498", ""},
        {ZooPrices::NormalAnimal(2, Rate(1)), "3000", ""},
        {ZooPrices::NormalAnimal(12, Rate(1)), "181398528000", ""},
        {ZooPrices::NormalAnimal(3, Rate(0.8)), "14400", ""},
        {ZooPrices::Ticket("100", 1, 1, 1, 1), "102", "100.999999 is 101 in single precision"},
        {ZooPrices::Ticket("100", 1, 1, 1, 1.234f), "125", ""},
        {ZooPrices::Ticket("10", 50, 4, 1, 0.16f), "321", "small numbers stay under the next"},
    };
    for (const auto& c : cases) EXPECT_EQ(c.price.get_str(), c.expected) << c.why;

    // The power comes as a fraction that is not reduced, with the base in thousandths: 1200^3 over
    // 1000^3. Callers can multiply a big price by the one and divide by the other without losing
    // digits.
    const auto power = PlayerDataModule::GetComputePowFloatToBigInteger(1.2f, 3);
    EXPECT_EQ(power.str_numerator, 1'728'000'000);
    EXPECT_EQ(power.str_denominator, 1'000'000'000);
    EXPECT_NE(ErrorOf([] { PlayerDataModule::GetComputePowFloatToBigInteger(1.2f, -1); }), "");
}

TEST(ZooPrices, OfTimeAwayCountEachBuffWhileItLasts) {
    BuffList buffs;
    // Two buffs on the income and one of another type, which must not change the sum.
    for (const auto& [type, value, seconds] :
         {std::tuple(BuffType::RatioCoinInComeMul, 3.0f, 100.0),
          {BuffType::RatioCoinInComeMul, 2.0f, 10.0},
          {BuffType::SetVisitCDVal, 5.0f, 40.0}}) {
        buffs.push_back(std::make_shared<Buff>());
        buffs.back()->Init(Buff_S{1, {seconds, seconds}, type, value, true});
        buffs.back()->CD.org = seconds;
    }
    // For the first 10 seconds both buffs hold and multiply to 6, for the other 90 only the 3 is
    // left: 60 + 270 = 330, times 7 coins. Time without an income buff adds nothing, as the empty
    // list shows.
    EXPECT_EQ(PlayerDataModule::OnCalculateCoin(7, buffs, 0), 7 * (10 * 6 + 90 * 3));
    EXPECT_EQ(PlayerDataModule::OnCalculateCoin(7, {}, 0), 0);
}

TEST(ZooPrices, RangesBeginOrEndAtTheirMarks) {
    const std::vector<int> marks{1, 10, 25};
    // Three ways to place a level among the marks. The first gives the last mark reached, the
    // second the next mark above, the third the first mark not below the level; the latter two
    // stop at the last index. Level 10 stands on a mark and gives 1, 2 and 1. Level 0 lies below
    // all marks and gives 1, 1 and 0.
    const struct {
        int level, begins, ends, endsWith;
    } cases[] = {{0, 1, 1, 0},  {1, 0, 1, 0},  {9, 0, 1, 1},  {10, 1, 2, 1},
                 {11, 1, 2, 2}, {24, 1, 2, 2}, {25, 2, 2, 2}, {30, 2, 2, 2}};
    for (const auto& c : cases) {
        SCOPED_TRACE(c.level);
        EXPECT_EQ(PlayerDataModule::FindLevelRangIndex01(marks, c.level), c.begins);
        EXPECT_EQ(PlayerDataModule::FindLevelRangIndex(marks, c.level), c.ends);
        EXPECT_EQ(LittleZooPrices::FindLevelRangIndex(marks, c.level), c.endsWith);
    }
    // The animal lookup refuses level 0, where the plain lookup above answers 0.
    EXPECT_EQ(ErrorOf([&] { LittleZooPrices::FindLevelRangAnimalIndex(marks, 0); }),
              "报错：获取动物ID的时候等级=0，不能为零");
    // The result is the place of the animal in the list of its little zoo, counted from 0. An
    // animal of another little zoo throws.
    EXPECT_EQ(LittleZooPrices::FindArrayRangIndex(1001, 10103), 2);
    EXPECT_EQ(ErrorOf([] { LittleZooPrices::FindArrayRangIndex(1001, 7); }),
              "动物ID7不属于动物栏1001");
}

TEST(ZooPrices, ExpectMoreOfThePlayerWithEveryLevel) {
    const struct {
        int level;
        float animals;
    } cases[] = {{0, 1}, {75, 2.5f}, {150, 8}, {350, 18}, {600, 30}, {5000, 97}};
    for (const auto& c : cases)
        EXPECT_EQ(PlayerDataModule::GetAdditionExpect_Animal(c.level), c.animals) << c.level;
    EXPECT_EQ(PlayerDataModule::GetAdditionExpect(0, 150), 20);

    // The steps are uneven: levels 9 to 13 add 244, 13 to 14 nothing, and 15 to 40 only 24.
    const struct {
        int level, expected;
    } spaces[] = {{1, 1}, {2, 45}, {8, 309}, {9, 373}, {13, 617}, {14, 617}, {15, 623}, {40, 647}};
    for (const auto& c : spaces)
        EXPECT_EQ(ParkingPrices::ParkingSpaceExpectLevel(c.level), c.expected) << c.level;
}

TEST(ZooPrices, OfTheModulesKnowTheSave) {
    Zoo().SetDefaultPenguinLittleZooData(0);
    // A reference into the save, so the profit level set further down is what the price functions
    // see.
    auto& parking = Hub().playerData->GetParkingCenterDataIDIndexOfDataIdx(0);
    EXPECT_FLOAT_EQ(PlayerDataModule::PlayerRatioCoinInComeAll(0, true), 1.01f);
    Zoo().buffRatioCoinInComeMul = 2;
    Zoo().animalMSS15.AddAnimal(10101, true);
    EXPECT_FLOAT_EQ(PlayerDataModule::PlayerRatioCoinInComeAll(0, true), 4.04f);
    // The flag is worth a factor of 2 here: 4.04 with it and 2.02 without.
    EXPECT_FLOAT_EQ(PlayerDataModule::PlayerRatioCoinInComeAll(0, false), 2.02f);
    EXPECT_FLOAT_EQ(PlayerDataModule::PlayerRatioCoinInComeAdd(0), 2.01f);
    EXPECT_EQ(LittleZooPrices::GetAnimalsBuff(10101), 100);
    Zoo().animalMSS15.AnimalLvUp(10101, 2);
    EXPECT_EQ(LittleZooPrices::GetAnimalsBuff(10101), 120);
    // An animal that is not owned also reads 100, so 100 does not tell whether the player has it.
    EXPECT_EQ(LittleZooPrices::GetAnimalsBuff(10102), 100);
    EXPECT_EQ(LittleZooPrices::AddNewPenguinLittleZooCoin(1001), 100);
    // Written straight into the save. The next price must already follow it: 100 x 0.8.
    Zoo().playerGenius.GetSkill(PlayerGeniusType::GeniusSkillReduceUpgradeLittileZoo) = Rate(0.8);
    EXPECT_EQ(LittleZooPrices::AddNewPenguinLittleZooCoin(1001), 80) << "it was studied";

    EXPECT_EQ(ParkingPrices::GetParkingEnterCarSpawn(1), 9) << "8.8";
    EXPECT_EQ(ParkingPrices::GetParkingSpace(-1), 12);
    EXPECT_EQ(ParkingPrices::GetGroundParkingNumber(30), 48);
    parking.parkingProfitLevel = 3;
    // With -1 the level is taken from the save, here the 3 set above.
    EXPECT_EQ(ParkingPrices::GetParkingProfit(-1), 3);
    EXPECT_EQ(ParkingPrices::GetUpGradeParkingProfitConsumption(1), 3) << "2 x 1.01 and the level";
    EXPECT_EQ(ParkingPrices::GetUpGradeParkingProfitConsumption(1, 0), 0);
    // Several levels at once cost the sum of the single prices, each made whole by itself. Summing
    // first and rounding later could differ by a coin.
    EXPECT_EQ(ParkingPrices::GetUpGradeParkingProfitConsumption(5, 3),
              ParkingPrices::GetUpGradeParkingProfitConsumption(5) +
                  ParkingPrices::GetUpGradeParkingProfitConsumption(6) +
                  ParkingPrices::GetUpGradeParkingProfitConsumption(7));
    EXPECT_EQ(EntryGatePrices::GetUpGradeConsumption(5, 0), 0);
    EXPECT_EQ(
        EntryGatePrices::GetUpGradeConsumption(5, 2),
        EntryGatePrices::GetUpGradeConsumption(5) + EntryGatePrices::GetUpGradeConsumption(6));
    EXPECT_EQ(EntryGatePrices::GetEntryPrice_Add(3, 0, -1), 0);
    EXPECT_GT(EntryGatePrices::GetEntryPrice_Add(3, 1, 0), 0);

    EXPECT_EQ(PenguinParkingCenter::GetParkingSpace(0), 48);
    EXPECT_EQ(PenguinParkingCenter::GetEnterCarSpawnInterval(0), 2400);
    // Level 1 means open. With all of them open the spaces go from 48 to 60 and the interval from
    // 2400 to 7200.
    for (auto& littleZoo : Zoo().penguinLittleZooModuleDatas) littleZoo.level = 1;
    EXPECT_EQ(PenguinParkingCenter::GetParkingSpace(0), 60);
    EXPECT_EQ(PenguinParkingCenter::GetEnterCarSpawnInterval(0), 7200);
}

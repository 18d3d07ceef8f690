/*
 * Works out ticket prices, opening and upgrade costs, visit times and seat counts of little zoos.
 * Methods here pick the columns and levels from the table rows and the player's data, and
 * ZooPrices does the shared arithmetic. Upgrade costs first turn a level into an expected one, for
 * which PlayerDataModule gives the addition. Overloads that take a change of level answer the
 * difference between two levels, not a new total.
 */
#include "game/zoo/little_zoo_prices.h"

#include "game/core/global_data_manager.h"
#include "game/zoo/player_data.h"
#include "game/zoo/player_data_module.h"
#include "tables/zoo/animalup.h"
#include "tables/zoo/buildup.h"
#include "tables/zoo/global.h"
#include "tables/zoo/scene.h"

#include <algorithm>

namespace Game {

// The level counts twice, in the addition and in the ticket formula itself. The flag only affects
// the player's income ratio.
BigInt LittleZooPrices::GetLittleZooPrice(int littleZooID, int level, bool isNeedMulBuff) {
    const Config::buildupCell& row = LittleZooRow(littleZooID);
    return ZooPrices::Ticket(row.pricebase,
                             Config::sceneConfig::getInstace().Row(row.scene).doublenum,
                             GetLevelAddition(row, level), level,
                             PlayerDataModule::PlayerRatioCoinInComeAll(row.scene, isNeedMulBuff));
}

BigInt LittleZooPrices::GetLevelAddition(const Config::buildupCell& row, int level) {
    return ZooPrices::LevelAddition(row.lvshage, row.lvshagecoefficient, level);
}

BigInt LittleZooPrices::AddNewPenguinLittleZooCoin(int littleZooID) {
    const Config::buildupCell* row = Config::buildupConfig::getInstace().getCell(littleZooID);
    // getCell may answer none, so an unknown ID is caught here before the row is used.
    if (!row) Fail("动物栏id 异常{0}", littleZooID);
    return ZooPrices::LittleZooOpening(*row,
                                       Hub().playerData->playerZoo.playerGenius.GetSkill(
                                           PlayerGeniusType::GeniusSkillReduceUpgradeLittileZoo));
}

float LittleZooPrices::GetAllAnimalsBuff() {
    const PlayerAnimal_MSS_15& owned = Hub().playerData->playerZoo.animalMSS15;
    // 3 entries with a sumLv of 12 give 2.7 + 1.2 = 3.9.
    return float(owned.animalProps.size()) * 0.9f + float(owned.sumLv) * 0.1f;
}

int LittleZooPrices::FindLevelRangIndex(const std::vector<int>& levels, int level) {
    // Finds the first mark that the level doesn't exceed; a level above them all gets the last.
    // With {10, 25, 50}, level 10 gives 0, 11 gives 1 and 60 gives 2. The marks must ascend, and
    // there must be at least one.
    const auto place =
        std::find_if(levels.begin(), levels.end(), [&](int mark) { return level <= mark; });
    return int((place == levels.end() ? place - 1 : place) - levels.begin());
}

// Dormant: not used by the zoo as it is.

BigInt LittleZooPrices::GetLittleZooPrice(int littleZooID, int level, int changeNumber) {
    // The type of the third argument picks the overload: a bool asks for a price, an int for a
    // difference. Passing 0 instead of false here would call this method again without end.
    return GetLittleZooPrice(littleZooID, level + changeNumber, false) -
           GetLittleZooPrice(littleZooID, level, false);
}

float LittleZooPrices::GetLittleZooBaseTollPrice(int, int level) {
    // Level 1 gives 1 and level 11 gives 2.
    return float(level) * 0.1f + 0.9f;
}

BigInt LittleZooPrices::GetlittleZooShowExpenditure(int littleZooID, int level) {
    // The factor 100 keeps two decimals of the duration through the rounding, and the division
    // takes it out again: base 10 and duration 1.5 give 10 * 150 / 100 = 15.
    return BigInt(LittleZooRow(littleZooID).pricebase) *
           GetInteger(GetVisitDurationMS(littleZooID, level) * 100) / 100;
}

BigInt LittleZooPrices::GetUpGradeConsumption(int littleZooID, int level) {
    const Config::buildupCell& row = LittleZooRow(littleZooID);
    const float expected = PlayerDataModule::GetAdditionExpect(
        row.scene, GetUpLittleZooPriceExpectLevel(littleZooID, level));
    // The level itself drives the growth, and the expected level only the addition, of which 0.7
    // counts.
    return ZooPrices::Upgrade(row.castbase, row.basenumber, level - 1, expected * 0.7f) + level;
}

BigInt LittleZooPrices::GetUpGradeVisitorLocationLevelConsumption(int littleZooID, int level) {
    const Config::buildupCell& row = LittleZooRow(littleZooID);
    const int expectLevel = GetUpGradeVisitorLocationExpectLevel(littleZooID, level);
    // Here the expected level stands in both places, for the growth and for the addition.
    return ZooPrices::Upgrade(row.watchupbase, row.basenumber, expectLevel - 1,
                              PlayerDataModule::GetAdditionExpect(row.scene, expectLevel));
}

BigInt LittleZooPrices::GetUpGradeEnterVisitorSpawnLevelConsumption(int littleZooID, int level) {
    const Config::buildupCell& row = LittleZooRow(littleZooID);
    const int expectLevel = GetUpVisitDurationExpectLevel(littleZooID, level);
    // Growth goes by the level itself again, but with basenumber1, and the addition counts in
    // full.
    return ZooPrices::Upgrade(row.timeupbase, row.basenumber1, level - 1,
                              PlayerDataModule::GetAdditionExpect(row.scene, expectLevel));
}

int LittleZooPrices::GetUpLittleZooPriceExpectLevel(int littleZooID, int level) {
    const Config::buildupCell& row = LittleZooRow(littleZooID);
    // The cast drops the fraction: 1.5 * 5 + 2 = 9.5 gives 9.
    return int(row.lvcoefficient1 * float(level) + float(row.lvcoefficient));
}

int LittleZooPrices::GetUpGradeVisitorLocationExpectLevel(int littleZooID, int level) {
    // Level 1 gives the base itself; base 10 and coefficient 5 give 20 at level 3.
    return LittleZooRow(littleZooID).watchlvbase +
           LittleZooRow(littleZooID).watchlvcoefficient * (level - 1);
}

int LittleZooPrices::GetUpVisitDurationExpectLevel(int littleZooID, int level) {
    return LittleZooRow(littleZooID).timelvbase +
           LittleZooRow(littleZooID).timelvcoefficient * (level - 1);
}

int LittleZooPrices::AddNewlittleZooCoin(int littleZooID) {
    return LittleZooRow(littleZooID).needstar;
}

float LittleZooPrices::GetVisitDurationMS(int littleZooID, int level) {
    const float base = LittleZooRow(littleZooID).timebase;
    // Each level above the first adds a twentieth of the base: 1000 becomes 1200 at level 5 and
    // doubles at level 21.
    return base + base * float(level - 1) / 20;
}

float LittleZooPrices::GetVisitDurationMS(int littleZooID, int level, int getUpLeve) {
    // The growth is linear, so apart from float rounding the result doesn't depend on the level: 2
    // levels on a base of 1000 add 100.
    return GetVisitDurationMS(littleZooID, level + getUpLeve) -
           GetVisitDurationMS(littleZooID, level);
}

int LittleZooPrices::OpenVisitPosNumber(int littleZooID, int littleZooLevel) {
    // Level 1 opens watchbase seats, and each further level one more: watchbase 3 gives 6 at level
    // 4.
    return littleZooLevel + LittleZooRow(littleZooID).watchbase - 1;
}

int LittleZooPrices::OpenVisitPosNumber(int littleZooID, int littleZooLevel, int getUpLevel) {
    return OpenVisitPosNumber(littleZooID, littleZooLevel + getUpLevel) -
           OpenVisitPosNumber(littleZooID, littleZooLevel);
}

float LittleZooPrices::GetComeVisitorSpeedCD(int littleZooID, int level) {
    // The cast cuts to a whole number before it becomes a float again: a duration of 7000 gives 8,
    // not 8.57.
    return float(int(60 / GetVisitDurationMS(littleZooID, level) * 1000));
}

float LittleZooPrices::GetLittleZooVisitorNumberMS(int littleZooID,
                                                   const LittleZooModuleDataMSS& data) {
    // Two separate levels meet here: the spawn level sets the duration, the seat level the number
    // of seats.
    return GetVisitDurationMS(littleZooID, data.littleZooEnterVisitorSpawnLevel) *
           float(OpenVisitPosNumber(littleZooID, data.littleZooVisitorSeatLevel));
}

int LittleZooPrices::GetAnimalsBuff(int animalID) {
    const AnimalProp* prop = Hub().playerData->playerZoo.animalMSS15.GetAnimalProp(animalID);
    // In percent: level 1 gives 100 and level 3 gives 120. An animal without a prop counts like
    // one at level 1.
    return prop ? prop->lv * 10 + 90 : 100;
}

int LittleZooPrices::GetAnimalExpectLevel(int animalID) {
    const Config::animalupCell& row = Config::animalupConfig::getInstace().Row(animalID);
    return int(row.Dvalue * 9 + float(row.animallvbase));
}

int LittleZooPrices::GetAnimalUpLevelPriceFormula(int) {
    // The same base price for every animal; the ID isn't used.
    return Config::globalConfig::getInstace().AnimalPriceBase;
}

int LittleZooPrices::FindArrayRangIndex(int littleZooID, int val) {
    const std::vector<int>& animals = LittleZooRow(littleZooID).animalid;
    const auto place = std::find(animals.begin(), animals.end(), val);
    // There is no fallback index, so callers can use the result as a valid position in the
    // animalid list.
    if (place == animals.end()) Fail("动物ID{0}不属于动物栏{1}", val, littleZooID);
    return int(place - animals.begin());
}

int LittleZooPrices::FindLevelRangAnimalIndex(const std::vector<int>& levels, int level) {
    // Levels start at 1 here, so 0 is refused before the range is looked up.
    if (level == 0) Fail("报错：获取动物ID的时候等级={0}，不能为零", level);
    return ZooPrices::FindRange(levels, level);
}

int LittleZooPrices::GetInteger(float number) { return ZooPrices::RoundUp(number); }

int LittleZooPrices::GetInteger_RoundingOff(float number) { return int(number + 0.5f); }

}

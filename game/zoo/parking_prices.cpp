/*
 * Works out the car park's spaces, profit, arriving cars and upgrade costs from a level, the
 * parking table and the global table. The table row is that of the current scene, and a level of
 * -1 is replaced by the one stored for that scene. The penguin variant takes no level: its numbers
 * follow from how many little zoos are open in a scene. All of it only reads the hub's save and
 * tables, so both must be there before the first call.
 */
#include "game/zoo/parking_prices.h"

#include "game/core/global_data_manager.h"
#include "game/zoo/player_data.h"
#include "game/zoo/player_data_module.h"
#include "game/zoo/zoo_logic_tables.h"
#include "platform/text.h"
#include "tables/zoo/global.h"
#include "tables/zoo/parking.h"

#include <algorithm>

namespace Game {

namespace {

const Config::parkingCell& ParkingRow() {
    return Hub().logicTableParkingData->Row(Hub().playerData->playerZoo.currSceneID);
}

// The member pointer picks which of the record's levels stands in for -1. The inner -1 asks for
// the current scene's record, and that lookup fails when the scene has none.
int Level(int level, int ParkingCenterData_MS::*stored) {
    return level == -1 ? Hub().playerData->GetParkingCenterDataIDIndexOfDataIdx(-1).*stored : level;
}

}

int ParkingPrices::GetParkingSpace(int level) {
    // Every level adds 6 spaces: with a spacebase of 10, level 3 gives 28.
    return ParkingRow().spacebase + 6 * Level(level, &ParkingCenterData_MS::parkingSpaceLevel);
}

int ParkingPrices::GetGroundParkingNumber(int level) {
    const auto& constants = Config::globalConfig::getInstace();
    // Spaces beyond what the ground groups can hold are cut off here; GetParkingSpace still counts
    // them.
    return std::min(GetParkingSpace(level),
                    constants.NumGroundParkingGroupSpace * constants.MaxNumGroundParkingGroup);
}

int ParkingPrices::GetParkingProfit(int level) {
    return Level(level, &ParkingCenterData_MS::parkingProfitLevel);
}

int PenguinParkingCenter::GetNumOpenLittleZoo(int sceneID) {
    const auto& littleZoos = Hub().playerData->playerZoo.penguinLittleZooModuleDatas;
    return int(std::count_if(littleZoos.begin(), littleZoos.end(), [&](const auto& littleZoo) {
        return littleZoo.sceneID == sceneID && littleZoo.level != 0;
    }));
}

int PenguinParkingCenter::GetParkingSpace(int sceneID) {
    const auto& constants = Config::globalConfig::getInstace();
    // The ground spaces are the lower bound. With maxvisitor1 = 6 and maxvisitor2 = 2, 5 open zoos
    // give 42 and so 48, while 7 give 54.
    return std::max(GetGroundParkingNumber(),
                    constants.maxvisitor1 * (GetNumOpenLittleZoo(sceneID) + constants.maxvisitor2));
}

int PenguinParkingCenter::GetEnterCarSpawnInterval(int sceneID) {
    const auto& constants = Config::globalConfig::getInstace();
    // The division is done first and in whole numbers, so its remainder is lost before the
    // multiplication: 6000 / 7 counts as 857. visitorcreate1 must not be 0.
    return (GetNumOpenLittleZoo(sceneID) + constants.visitorcreate2) *
           (6000 / constants.visitorcreate1);
}

// Dormant: not used by the zoo as it is.

static BigInt Upgrade(const std::string& base, int expectLevel) {
    // expectLevel is a place on the price curve, not the level of the car park; the ExpectLevel
    // functions turn one into the other. Place 1 is handed on as 0 steps.
    return ZooPrices::Upgrade(base, ParkingRow().basenumber, expectLevel - 1,
                              PlayerDataModule::GetAdditionExpect(ParkingRow().scene, expectLevel));
}

float ParkingPrices::GetParkingEnterCarSpawn_UI(int level) {
    level = Level(level, &ParkingCenterData_MS::parkingEnterCarSpawnLevel);
    return float(level) * 0.8f + float(ParkingRow().touristbase);
}

int ParkingPrices::GetParkingEnterCarSpawn(int level) {
    return GetInteger(GetParkingEnterCarSpawn_UI(level));
}

float ParkingPrices::GetParkingEnterCarSpawn(int level, int getUpLevel) {
    // The touristbase cancels out, which leaves about 0.8 for each level gained: 5 levels bring
    // about 4 more.
    return GetParkingEnterCarSpawn_UI(level + getUpLevel) - GetParkingEnterCarSpawn_UI(level);
}

int ParkingPrices::GetOtherSceneParkingEnterCarSpawn(int sceneID) {
    return Hub().logicTableParkingData->Row(sceneID).touristbase +
           Hub()
               .playerData->GetParkingCenterDataIDIndexOfDataIdx(sceneID)
               .parkingEnterCarSpawnLevel;
}

BigInt ParkingPrices::GetUpGradeEnterCarSpawnConsumption(int level) {
    // The place on the price curve is worked out from the number itself, so a -1 has to be
    // replaced first. Level 3 then becomes 12 * 3 - 11 = 25.
    level = Level(level, &ParkingCenterData_MS::parkingEnterCarSpawnLevel);
    return Upgrade(ParkingRow().touristcastbase, ParkingEnterCarSpawnExpectLevel(level));
}

int ParkingPrices::GetParkingSpace(int level, int getUpLevel) {
    return GetParkingSpace(level + getUpLevel) - GetParkingSpace(level);
}

int ParkingPrices::ParkingSpaceExpectLevel(int level) {
    // Three ramps that follow one another: 44 per level up to level 8, then 64 per level until 308
    // is reached at level 13, then 6 per level from 15 to 19. Level 10 gives 308 + 128 + 0 + 1 =
    // 437, and from level 19 on it stays at 647.
    return std::min(44 * level - 44, 308) + std::min(std::max(64 * level - 512, 0), 308) +
           std::min(std::max(6 * level - 84, 0), 30) + 1;
}

BigInt ParkingPrices::GetUpGradeNumberConsumption(int level) {
    level = Level(level, &ParkingCenterData_MS::parkingSpaceLevel);
    return Upgrade(ParkingRow().spaceupcastbase, ParkingSpaceExpectLevel(level));
}

int ParkingPrices::GetParkingProfit(int level, int getUpLevel) {
    return GetParkingProfit(level + getUpLevel) - GetParkingProfit(level);
}

BigInt ParkingPrices::GetUpGradeParkingProfitConsumption(int level) {
    level = Level(level, &ParkingCenterData_MS::parkingProfitLevel);
    return Upgrade(ParkingRow().depletebase, ParkingProfitExpectLevel(level)) + level;
}

BigInt ParkingPrices::GetUpGradeParkingProfitConsumption(int level, int changeNumber) {
    BigInt sum;
    // Adds up the single steps, each at the price of the level it starts from: 3 steps from level
    // 4 cost those of 4, 5 and 6.
    for (int i = 0; i < changeNumber; ++i) sum += GetUpGradeParkingProfitConsumption(level + i);
    return sum;
}

int ParkingPrices::GetInteger(float number) { return ZooPrices::RoundUp(number); }

}

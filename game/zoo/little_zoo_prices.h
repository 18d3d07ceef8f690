#pragma once

#include "platform/big_int.h"

#include <vector>

namespace Config {
struct buildupCell;
}

namespace Game {

struct LittleZooModuleDataMSS;

// Prices and levels of the little zoos, as LittleZooModule offers them.
class LittleZooPrices {
public:
    // What a visit costs at a ticket level.
    static BigInt GetLittleZooPrice(int littleZooID, int level, bool isNeedMulBuff);
    static BigInt GetLevelAddition(const Config::buildupCell& row, int level);

    static BigInt AddNewPenguinLittleZooCoin(int littleZooID);  // to open it

    static float GetAllAnimalsBuff();  // owned kinds and their levels raise all incomes

    // The range of a level, where each mark ends one.
    static int FindLevelRangIndex(const std::vector<int>& levels, int level);

    // Dormant: not used by the zoo as it is.

    // How much more a visit costs some levels later.
    static BigInt GetLittleZooPrice(int littleZooID, int level, int changeNumber);
    static float GetLittleZooBaseTollPrice(int littleZooID, int level);
    static BigInt GetlittleZooShowExpenditure(int littleZooID, int level);

    // What it costs to reach a level of the tickets, of the seats and of the visits' length.
    static BigInt GetUpGradeConsumption(int littleZooID, int level);
    static BigInt GetUpGradeVisitorLocationLevelConsumption(int littleZooID, int level);
    static BigInt GetUpGradeEnterVisitorSpawnLevelConsumption(int littleZooID, int level);
    // The player's levels that these costs expect.
    static int GetUpLittleZooPriceExpectLevel(int littleZooID, int level);
    static int GetUpGradeVisitorLocationExpectLevel(int littleZooID, int level);
    static int GetUpVisitDurationExpectLevel(int littleZooID, int level);

    static int AddNewlittleZooCoin(int littleZooID);  // the stars to open it

    // Seats and visits. With a further number: how much more there is that many levels later.
    static float GetVisitDurationMS(int littleZooID, int level);
    static float GetVisitDurationMS(int littleZooID, int level, int getUpLeve);
    static int OpenVisitPosNumber(int littleZooID, int littleZooLevel);
    static int OpenVisitPosNumber(int littleZooID, int littleZooLevel, int getUpLevel);
    static float GetComeVisitorSpeedCD(int littleZooID, int level);
    static float GetLittleZooVisitorNumberMS(int littleZooID, const LittleZooModuleDataMSS& data);

    // Animals
    static int GetAnimalsBuff(int animalID);  // in hundredths
    static int GetAnimalExpectLevel(int animalID);
    static int GetAnimalUpLevelPriceFormula(int animalID);

    static int FindArrayRangIndex(int littleZooID, int val);  // of an animal in its little zoo
    // The range of a level above 0, where each mark begins one.
    static int FindLevelRangAnimalIndex(const std::vector<int>& levels, int level);

    static int GetInteger(float number);  // rounded up
    static int GetInteger_RoundingOff(float number);
};

}

#pragma once

#include "platform/big_int.h"

namespace Game {

// Levels and prices of the car park, as ParkingCenter offers them. A level of -1 is the one that
// the current scene has.
class ParkingPrices {
public:
    static int GetParkingSpace(int level);
    static int GetGroundParkingNumber(int level);  // spaces on the ground
    static int GetParkingProfit(int level);        // in percent of all coins

    // Dormant: not used by the zoo as it is.

    // Cars that arrive. With a further number, here and below: how much more there is that many
    // levels later.
    static float GetParkingEnterCarSpawn_UI(int level);
    static int GetParkingEnterCarSpawn(int level);  // rounded up
    static float GetParkingEnterCarSpawn(int level, int getUpLevel);
    static int GetOtherSceneParkingEnterCarSpawn(int sceneID);
    static int ParkingEnterCarSpawnExpectLevel(int level) { return 12 * level - 11; }
    static BigInt GetUpGradeEnterCarSpawnConsumption(int level);

    // Spaces
    static int GetParkingSpace(int level, int getUpLevel);
    static int ParkingSpaceExpectLevel(int level);
    static BigInt GetUpGradeNumberConsumption(int level);

    // Profit
    static int GetParkingProfit(int level, int getUpLevel);
    static int ParkingProfitExpectLevel(int level) { return level; }
    static BigInt GetUpGradeParkingProfitConsumption(int level);
    static BigInt GetUpGradeParkingProfitConsumption(int level, int changeNumber);

    static int GetInteger(float number);  // rounded up
};

// The car park grows with the little zoos that are open.
class PenguinParkingCenter {
public:
    static int GetNumOpenLittleZoo(int sceneID);
    static int GetParkingSpace(int sceneID);
    static int GetEnterCarSpawnInterval(int sceneID);  // in ms
    static int GetGroundParkingNumber() { return 48; }
};

}

#pragma once

#include "platform/big_int.h"

namespace Config {
struct ticketCell;
}

namespace Game {

// Not in use: visitors pay nothing at the gates.
//
// Prices of the entry gates, as EntryGateModule offers them. A scene of -1 is the current one.
class EntryGatePrices {
public:
    // What a visitor pays at a ticket level, and how much more it is some levels later. In spite of
    // its name, noBuffAffect lets the buffs of income count.
    static BigInt GetEntryPrice(int level, int sceneID, bool noBuffAffect);
    static BigInt GetEntryPrice_Add(int level, int changeNumber, int sceneID);
    static BigInt GetLevelAddition(const Config::ticketCell& row, int level);

    // What the next ticket level costs, and so many of them.
    static BigInt GetUpGradeConsumption(int level);
    static BigInt GetUpGradeConsumption(int level, int changeNumber);
    static int GetUpTicketExpectLevel(int level) { return level + 1; }

    // What the next speed level of a gate costs.
    static BigInt GetUpGradeCheckinSpeedConsumption(int entryID, int level);
    static int GetUpVisitorSpeedExpectLevel(int entryID, int level);

    static int GetInteger(float number);  // rounded up
};

}

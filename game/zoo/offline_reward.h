#pragma once

#include "platform/big_int.h"

namespace Game {

// What the little zoos earned while the player was away: the income of whole minutes, up to a
// limit.
struct OfflineReward {
    int minutes = 0;  // 0: too short to earn anything
    int limit = 0;    // minutes
    BigInt coins;
    BigInt hearts;

    // For the time away that the player has not been paid for yet. New players get nothing.
    static OfflineReward Unpaid();
};

// Writes the zoo's save. The player counts as gone from now on. What he could still be paid for an
// earlier absence is his, however the program ends.
void SaveZoo();

}

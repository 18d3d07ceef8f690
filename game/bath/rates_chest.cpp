/*
 * Works out a chest's coins by a power and its diamonds linearly; with none opened, these are cmn
 * and cdn.
 */
#include "game/bath/rates.h"
#include "tables/bath/bath_chest.h"

#include <cmath>

namespace Game::Rates {

BigInt ChestCoins(const Config::bath_chestCell& chest, int opened) {
    return BigInt(chest.cmn) * BigInt(std::pow(double(opened + 1), double(chest.ccmb)));
}

int ChestDiamonds(const Config::bath_chestCell& chest, int opened) {
    return chest.cdn + int(chest.ccdb * float(opened));
}

}

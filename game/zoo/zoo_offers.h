#pragma once

#include "game/zoo/zoo_money.h"

#include <optional>

namespace Game {

// Something that the zoo's pages sell.
struct ZooOffer {
    enum class Kind { Level, Stage, LittleZoo, Animal };

    Kind kind;
    int littleZooID;
    BigInt price;
    bool isEnough;  // the page would sell it now

    void Buy() const;  // asks for it, as the page does
};

// The cheapest of a purse. Coins buy levels, the next little zoo and animals, which go where there
// are fewest; hearts buy stages. There is none once everything is bought.
std::optional<ZooOffer> CheapestOffer(CoinType purse);

}

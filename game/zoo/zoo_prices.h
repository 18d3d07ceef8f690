#pragma once

#include "platform/big_int.h"

#include <string>
#include <vector>

namespace Config {
struct buildupCell;
}

namespace Game {

struct PlayerGeniusSkill;

// A power of a decimal number as an exact fraction: (base x 1000, rounded up) ^ exponent over
// 1000 ^ exponent.
struct ComputePowFloatToBigInteger {
    BigInt str_numerator;
    BigInt str_denominator;
};

// Prices and incomes of the zoo: pure functions of table rows, levels and study skills. The modules
// offer them by the names that their pages know, for the zoo as it stands.
//
// Money is whole. A price is cut off once, at its end; an income after every factor.
namespace ZooPrices {

// An amount times base ^ exponent. From the first power down it counts in thousandths.
BigInt Grow(const BigInt& amount, float base, int exponent);
// An amount with the effect of a study skill, which counts in parts.
BigInt Study(const BigInt& amount, const PlayerGeniusSkill& skill, int parts = 1);

// What the zoo's pages sell.
BigInt LittleZooLevel(const Config::buildupCell& littleZoo, int level,
                      const PlayerGeniusSkill& skill);
BigInt LittleZooStage(const Config::buildupCell& littleZoo, int stage);
BigInt LittleZooOpening(const Config::buildupCell& littleZoo, const PlayerGeniusSkill& skill);
BigInt NormalAnimal(int animals, const PlayerGeniusSkill& skill);

// What a little zoo earns in one period. More animals attract more visitors to all little zoos.
BigInt IncomeCoin(const Config::buildupCell& littleZoo, int level, int stage, int animals,
                  const PlayerGeniusSkill& skill);
BigInt IncomeHeart(const Config::buildupCell& littleZoo, int animals,
                   const PlayerGeniusSkill& skill);

// What one visitor pays at a gate or at a little zoo. The price rises at some levels by a factor of
// its own.
BigInt Ticket(const std::string& base, int doublenum, const BigInt& levelAddition, int level,
              float ratio);
BigInt LevelAddition(const std::vector<int>& marks, const std::vector<int>& factors, int level);
int FindRange(const std::vector<int>& marks, int level);  // where each mark begins one

int RoundUp(float number);  // a small rest is left out

// Dormant: not used by the zoo as it is.

ComputePowFloatToBigInteger Power(float base, int exponent);  // of an exponent from 0 on

// The bonus that prices expect a player of some level to have.
float Expected(int expefficient, int level);
float ExpectedAnimals(int expefficient, int level);  // its part for animals
// An upgrade whose cost grows by a factor with every level, and with that bonus.
BigInt Upgrade(const std::string& base, float growth, int exponent, float expected);

}

}

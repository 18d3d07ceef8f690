/*
 * Computes prices and incomes in whole big numbers. Powers and skill rates become fractions of
 * integers, so that amounts are multiplied first and divided last, and large values keep all their
 * digits. Grow applies a power and Study a skill; most prices and incomes are chains of these two.
 * Each of them cuts off its result, so the order and number of calls in a chain affect the
 * outcome.
 */
#include "game/zoo/zoo_prices.h"

#include "framework/math_f.h"
#include "game/zoo/player_genius.h"
#include "platform/text.h"
#include "tables/zoo/buildup.h"
#include "tables/zoo/stagecoefficient.h"

#include <algorithm>
#include <cmath>
#include <numeric>

using Tessel::Math_F;

namespace Game::ZooPrices {

namespace {

struct Fraction {
    BigInt numerator;
    BigInt denominator;
};

BigInt Pow(unsigned long base, int exponent) {
    // A negative exponent would turn into a huge one in the unsigned cast below.
    if (exponent < 0)
        Fail("no whole number is {0} to the power of {1}", std::int64_t(base), exponent);
    BigInt power;
    mpz_ui_pow_ui(power.get_mpz_t(), base, static_cast<unsigned long>(exponent));
    return power;
}

unsigned long Thousandths(float base) { return static_cast<unsigned long>(std::ceil(base * 1000)); }

// The exact power in lowest terms. It gives the same quotients, and prices of high levels have
// thousands of digits.
Fraction Growth(float base, int exponent) {
    // For 1.5f this is 1500 with the common divisor 500, so exponent 2 gives 9 / 4 instead of
    // 2250000 / 1000000.
    const unsigned long up = Thousandths(base), common = std::gcd(up, 1000ul);
    return {Pow(up / common, exponent), Pow(1000 / common, exponent)};
}

// The rate of a study skill times a factor. Once a rate has become small it counts in billionths:
// in thousandths everything would be free.
Fraction Rate(const PlayerGeniusSkill& skill, float factor = 1) {
    if (skill.isRateBigData)
        return {skill.rateBigData.coinBigInt * Math_F::FloatToInt1000(factor), 1000};
    const double rate = skill.rateNormalData * factor;
    // The skill's own rate picks the scale, before the factor. A rate of 0.0005 becomes about
    // 500000 billionths, where thousandths would cut it to 0.
    const int parts = skill.rateNormalData < 0.001 ? 1'000'000'000 : 1000;
    return {BigInt(rate * parts), parts};
}

// More animals attract more visitors to all little zoos.
BigInt GrowWithAnimals(const BigInt& amount, int animals) {
    return Grow(amount, 1.5f, animals - 1);
}

}

BigInt Grow(const BigInt& amount, float base, int exponent) {
    // Pow takes no negative exponents, so these go through floating point, as does exponent 0.
    if (exponent < 1)
        return amount * Math_F::FloatToInt1000(std::pow(base, float(exponent))) / 1000;
    const Fraction growth = Growth(base, exponent);
    // The order matters: 5 x 3 / 2 gives 7, while dividing first would give 6.
    return amount * growth.numerator / growth.denominator;
}

BigInt Study(const BigInt& amount, const PlayerGeniusSkill& skill, int parts) {
    const Fraction rate = Rate(skill);
    return amount * rate.numerator / (rate.denominator * parts);
}

// Does not chain Grow and Study, as that would cut off twice. With base 3, level 2 and a rate of
// 1.5 the result is 3 x 1.2 x 1.5 = 5.4, so 5; a cut after the growth would leave 4. Below level 2
// the power goes into the rate as its factor, which also keeps it to one division.
BigInt LittleZooLevel(const Config::buildupCell& littleZoo, int level,
                      const PlayerGeniusSkill& skill) {
    const int exponent = level - 1;
    const BigInt base(littleZoo.castbase);
    if (exponent < 1) {
        const Fraction rate = Rate(skill, std::pow(1.2f, float(exponent)));
        return base * rate.numerator / rate.denominator;
    }
    const Fraction growth = Growth(1.2f, exponent), rate = Rate(skill);
    return base * growth.numerator * rate.numerator / (growth.denominator * rate.denominator);
}

BigInt LittleZooStage(const Config::buildupCell& littleZoo, int stage) {
    return Grow(BigInt(littleZoo.stagecastbase), 10, stage - 1);
}

BigInt LittleZooOpening(const Config::buildupCell& littleZoo, const PlayerGeniusSkill& skill) {
    return Study(BigInt(littleZoo.number), skill);
}

BigInt NormalAnimal(int animals, const PlayerGeniusSkill& skill) {
    // The power starts at the third animal: for animals = 4 it is 6 ^ 2, so 108000 before the
    // skill.
    return Study(Grow(3000, 6, animals - 2), skill);
}

BigInt IncomeCoin(const Config::buildupCell& littleZoo, int level, int stage, int animals,
                  const PlayerGeniusSkill& skill) {
    const auto& stages = Config::stagecoefficientConfig::getInstace();
    const BigInt coins = Grow(BigInt(littleZoo.pricebase), 1.1f, level - 1);
    // The 10 makes the stage coefficient count in tenths: 15 stands for one and a half times.
    return Study(GrowWithAnimals(coins, animals) * BigInt(stages.Row(stage).coefficientproduct),
                 skill, 10);
}

BigInt IncomeHeart(const Config::buildupCell& littleZoo, int animals,
                   const PlayerGeniusSkill& skill) {
    return Study(GrowWithAnimals(BigInt(littleZoo.lovebase), animals), skill);
}

BigInt Ticket(const std::string& base, int doublenum, const BigInt& levelAddition, int level,
              float ratio) {
    const int hundredths = RoundUp((float(level) * 0.1f + 0.9f) * ratio * 100);
    // The level itself is added after the division, so no factor multiplies it.
    return BigInt(base) * doublenum * levelAddition * hundredths / 100 + level;
}

// Multiplies the factors of all marks reached so far. With marks 1, 10, 25 and factors 1, 2, 3,
// level 12 gives 2 and level 25 gives 6. The factors need an entry for each mark reached, or at()
// throws.
BigInt LevelAddition(const std::vector<int>& marks, const std::vector<int>& factors, int level) {
    BigInt product = 1;
    for (int i = 0, last = FindRange(marks, level); i <= last; ++i)
        product *= factors.at(std::size_t(i));
    return product;
}

int FindRange(const std::vector<int>& marks, int level) {
    if (level == 0) return marks.at(0);
    // Finds the last mark not above the level, so marks have to ascend. A level under the second
    // mark gives 0.
    std::size_t i = 0;
    while (i + 1 < marks.size() && level >= marks[i + 1]) ++i;
    return int(i);
}

int RoundUp(float number) { return int(number + 0.999999f); }

// Dormant: not used by the zoo as it is.

ComputePowFloatToBigInteger Power(float base, int exponent) {
    // Not reduced, unlike Growth: 1.5f to the power of 1 is 1500 / 1000.
    return {Pow(Thousandths(base), exponent), Pow(1000, exponent)};
}

float Expected(int expefficient, int level) {
    return (float(level) * 0.01f + 1) * ExpectedAnimals(expefficient, level);
}

// Adds up steps that begin at different levels. At level 600 with expefficient 2, early is capped
// at 25, late is 250 / 100 = 2 and last is 100 / 50 = 2, which makes 25 + 4 + 2 = 31. Below level
// 150 the early part is also scaled down.
float ExpectedAnimals(int expefficient, int level) {
    const int late = std::max((level - 350) / 100, 0);
    const int early = std::min(level / 20, 25);
    const int last = std::min(std::max(level - 500, 0) / 50, 25);
    return std::min(float(level) / 150, 1.0f) * float(early) + float(expefficient + late) +
           float(last);
}

BigInt Upgrade(const std::string& base, float growth, int exponent, float expected) {
    const Fraction power = Growth(growth, exponent);
    return BigInt(base) * power.numerator * int(expected * 100) / (100 * power.denominator);
}

}

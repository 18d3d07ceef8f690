/*
 * Computes rates as floats and money as BigInt, from table rows, levels and factors passed in.
 * Rates grow in a straight line with the level, while most prices grow as a power of it through
 * Pow1000, whose thousandfold result the callers divide down again. Income chains several factors
 * through Scale and Multiply, and as Scale cuts off a fraction at each step, the order of the
 * factors can change the last coins.
 */
#include "game/bath/rates.h"

#include "framework/math_f.h"
#include "tables/bath/bath_buildinfo.h"
#include "tables/bath/bath_buildup.h"
#include "tables/bath/bath_casher.h"
#include "tables/bath/bath_chest.h"
#include "tables/bath/bath_decorate.h"
#include "tables/bath/bath_house.h"
#include "tables/bath/bath_passengers.h"
#include "tables/bath/bath_scene.h"

#include <algorithm>
#include <cmath>

using Tessel::Math_F;

namespace Game {

// Splits log10(f^p) into whole zeros and a fraction that gives the leading digits. For f = 2 and p
// = 20 the logarithm is about 6.02, so 10^6 is multiplied by 1048, which stands for 1,048,576
// times 1000. The logarithm must not fall to -1 or below, because zeros becomes an unsigned
// exponent.
BigInt BigIntHelper::Pow1000(double f, double p) {
    double digits = std::log10(f) * p;
    int zeros = int(digits);
    BigInt power;
    mpz_ui_pow_ui(power.get_mpz_t(), 10, unsigned(zeros));
    return power * long(std::pow(10.0, digits - zeros) * 1000.0);
}

namespace Rates {

// Multiplies by a table's text, which reads "1" for none.
static void Multiply(BigInt& amount, const std::string& profit) {
    if (profit != "1") amount *= BigInt(profit);
}

// The rate must be above 0. At 12 a minute one bather takes 5 seconds, thus 5000.
int ServiceMS(float perMinute) { return Math_F::FloatToInt1000(60.0f / perMinute); }

BigInt Scale(const BigInt& amount, float factor) {
    if (factor == 1.0f) return amount;
    // Multiplying before dividing keeps the thousandths: 7 at a factor of 1.5 is 7 * 1500 / 1000 =
    // 10.
    return amount * Math_F::FloatToInt1000(factor) / 1000;
}

static const Config::bath_passengersCell& Gate() {
    static const auto& gate = Config::bath_passengersConfig::getInstace().Row(0);
    return gate;
}

float Passengers(int cdLv, float buffRatio) {
    // At level 1 the growth term is 0 and the base rate pnb is left, times the buff.
    return buffRatio * (Gate().pn * float(cdLv - 1) + float(Gate().pnb));
}

BigInt GateFee(int lv) {
    double power = std::pow(double(Gate().costn), double(lv));
    // Below 2^63 the power still fits a long and is used directly. Beyond that Pow1000 takes over,
    // and its thousandfold value divided by 10 gives the same factor of 100.
    if (power < 0x1p63) return BigInt(long(power)) * 100;
    return BigIntHelper::Pow1000(Gate().costn, lv) / 10;
}

int Lockers(int numServiceLv, float extraLockers) {
    return Config::bath_houseConfig::getInstace().Row(numServiceLv).number + int(extraLockers);
}

BigInt LockerFee(int numServiceLv) {
    const auto* next = Config::bath_houseConfig::getInstace().getCell(numServiceLv + 1);
    return next ? BigInt(next->cost) : BigInt(0);
}

float CheckOuts(const Config::bath_casherCell& counter, int cdLv, float permanentBuff) {
    float rate = counter.casherefficiencyn * float(cdLv - 1) + float(counter.casherefficiencybase);
    return permanentBuff * rate;
}

BigInt CheckOutFee(const Config::bath_casherCell& counter, int cdLv) {
    // At level 1 the exponent is 0 and Pow1000 gives exactly 1000, so the first raise costs the
    // base price.
    return counter.cashercostbase * BigIntHelper::Pow1000(counter.cashercostn, cdLv - 1) / 1000;
}

float Services(const Config::bath_buildupCell& service, int cdLv, float permanentBuff) {
    float rate = service.efficiencybase * (service.efficiencyn * float(cdLv - 1) + 1.0f);
    return permanentBuff * rate;
}

BigInt Income(const Config::bath_buildupCell& service, int inComeLv, float buffRatio,
              const Config::bath_buildinfoCell& levelBand, const Config::bath_sceneCell& scene,
              const std::vector<float>& decorations) {
    float growth = service.pricen * float(inComeLv - 1) + 1.0f;
    // Growth is 1 at level 1, which leaves the base price unchanged before the other factors.
    BigInt income = BigInt(service.pricebase) * Math_F::FloatToInt1000(growth) / 1000;
    income = Scale(income, buffRatio);
    Multiply(income, levelBand.profit);
    Multiply(income, scene.profit);
    for (float factor : decorations) income = Scale(income, factor);
    return income;
}

float Decoration(const Config::bath_decorateCell& decoration, int lv) {
    // An item not yet bought, at level 0, gives the neutral 1, which Scale skips.
    return lv > 0 ? decoration.dpb * float(lv) + float(decoration.dpn) : 1;
}

BigInt IncomePerMinute(const BigInt& income, float passengers, float checkOuts, float seats) {
    // The smallest rate is the bottleneck. With 40 coins and rates of 12.5, 10 and 8.25 this is 40
    // * 8250 / 1000 = 330.
    return income * long(std::min({passengers, checkOuts, seats}) * 1000.0f) / 1000;
}

BigInt IncomeFee(const Config::bath_buildupCell& service, int inComeLv, float permanentBuff) {
    BigInt fee =
        BigInt(service.costbase) * BigIntHelper::Pow1000(service.costn, inComeLv - 1) / 1000;
    return Scale(fee, permanentBuff);
}

BigInt SpeedFee(const Config::bath_buildupCell& service, int cdLv) {
    // The exponent is the level itself, not one less as in IncomeFee, so the price at level 1
    // already contains one growth step.
    return BigInt(service.efficiencycostbase) *
           BigIntHelper::Pow1000(service.efficiencycostn, cdLv) / 1000;
}

const std::string* SeatFee(const Config::bath_buildupCell& service, int seats) {
    // Seats are those already owned: with 1 the price of the second is returned. Other counts, 0
    // included, give null.
    switch (seats) {
        case 1: return &service.seat2;
        case 2: return &service.seat3;
        case 3: return &service.seat4;
        case 4: return &service.seat5;
    }
    return nullptr;
}

// Coins count the chest itself, diamonds those opened before.
BigInt ChestCoins(const Config::bath_chestCell& chest, int opened) {
    return BigInt(chest.cmn) * BigInt(std::pow(double(opened + 1), double(chest.ccmb)));
}

int ChestDiamonds(const Config::bath_chestCell& chest, int opened) {
    return chest.cdn + int(chest.ccdb * float(opened));
}

}
}

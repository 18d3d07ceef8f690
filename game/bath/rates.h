#pragma once

#include "platform/big_int.h"

#include <string>
#include <vector>

namespace Config {
struct bath_buildinfoCell;
struct bath_buildupCell;
struct bath_casherCell;
struct bath_chestCell;
struct bath_decorateCell;
struct bath_sceneCell;
}

namespace Game {

struct BigIntHelper {
    // About f^p x 1000: its first four digits, and nothing overflows however large p is.
    static BigInt Pow1000(double f, double p);
};

// Rates, incomes and prices of the bath centre: pure functions of table rows, levels and factors.
// The models, the pages and the local game server all ask here.
//
// Rates are in bathers a minute. They and factors meet money as whole thousandths, and every
// division of money cuts off; a factor of exactly 1 is left out, so that it costs no rounding.
namespace Rates {

// Milliseconds that one bather takes at a rate.
int ServiceMS(float perMinute);
BigInt Scale(const BigInt& amount, float factor);

// The gate lets bathers in, and a price is for reaching a level.
float Passengers(int cdLv, float buffRatio);
BigInt GateFee(int lv);

// Lockers limit how many bathers are inside. At the last level the fee for the next one is 0.
int Lockers(int numServiceLv, float extraLockers);
BigInt LockerFee(int numServiceLv);

float CheckOuts(const Config::bath_casherCell& counter, int cdLv, float permanentBuff);
BigInt CheckOutFee(const Config::bath_casherCell& counter, int cdLv);  // for the next level

// A service: bathers a minute on one seat, and coins from one bather.
float Services(const Config::bath_buildupCell& service, int cdLv, float permanentBuff);
BigInt Income(const Config::bath_buildupCell& service, int inComeLv, float buffRatio,
              const Config::bath_buildinfoCell& levelBand, const Config::bath_sceneCell& scene,
              const std::vector<float>& decorations);
float Decoration(const Config::bath_decorateCell& decoration, int lv);  // its income factor
// Coins of a service in a minute: bathers come no faster than the gate and the counters let them
// through, nor than its seats are free.
BigInt IncomePerMinute(const BigInt& income, float passengers, float checkOuts, float seats);

// Prices for the next level or seat.
BigInt IncomeFee(const Config::bath_buildupCell& service, int inComeLv, float permanentBuff);
BigInt SpeedFee(const Config::bath_buildupCell& service, int cdLv);
const std::string* SeatFee(const Config::bath_buildupCell& service, int seats);  // none: no price

// A treasure chest after so many that were opened today.
BigInt ChestCoins(const Config::bath_chestCell& chest, int opened);
int ChestDiamonds(const Config::bath_chestCell& chest, int opened);

}
}

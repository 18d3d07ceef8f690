#pragma once

#include "platform/big_int.h"
#include "platform/fields.h"

#include <string>

namespace Game::GlobalData {

// An amount of coins. The stored one is the decimal text; the number is made from it after a load.
struct BathCoin {
    std::string coinDisplay = "0";
    std::string coinStr = "0";
    BigInt coinBigInt;
    FIELDS(coinDisplay, coinStr)

    void StrToBigint();
    void BigIntToStr();
    void SetCoin(const BigInt& coin);
    const BigInt& GetBigInt() const { return coinBigInt; }
    const std::string& GetStr() const { return coinStr; }
    const std::string& GetDisPlay() const { return coinDisplay; }
};

struct BathDiamond {
    std::string diamondDisplay = "0";
    int diamondInt = 0;
    FIELDS(diamondDisplay, diamondInt)

    void SetDiamond(int diamond);
    void IntToStr();
    int GetInt() const { return diamondInt; }
    const std::string& GetDisPlay() const { return diamondDisplay; }
    // What diamonds are worth in money, with its unit.
    std::string IntToRMB() const { return IntToRMB(diamondInt); }
    static std::string IntToRMB(int diamondInt);
};

// A share of diamonds that is paid out the day after it was earned.
struct SplitDiamond {
    int diamondTomorrow = 0;
    int diamondToday = 0;
    bool transTodayDiamond = false;  // today's are paid out
    int diamondAccumulate = 0;
    FIELDS(diamondTomorrow, diamondToday, transTodayDiamond, diamondAccumulate)

    bool IsShowToday() const { return !transTodayDiamond && diamondToday > 0; }
    int GetDiamond() const { return IsShowToday() ? diamondToday : diamondTomorrow; }
};

}

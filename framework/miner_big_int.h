#pragma once

#include "platform/big_int.h"

#include <string>
#include <string_view>

namespace Tessel {

// Shows amounts in short: up to three digits, a point, the next two digits, cut and never rounded,
// and a suffix for the size: K, M, B, T, then aa, ab, ... zz, aaa, ...
class MinerBigInt {
public:
    static std::string ToDisplay(std::string_view strBigInt);  // digits without a sign
    static std::string ToDisplay(const BigInt& bigInteger);
};

using BathBigInt = MinerBigInt;

}

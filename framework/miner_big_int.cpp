/*
 * Shortens a string of digits to its leading group and two more digits, and derives the suffix
 * from the number of groups.
 */
#include "framework/miner_big_int.h"

namespace Tessel {

// The suffix of an amount with so many groups of three digits, from 2 on.
static std::string Suffix(std::size_t groups) {
    constexpr std::string_view bigSuffix = " KMBT";
    if (groups <= bigSuffix.size()) return std::string(1, bigSuffix[groups - 1]);
    std::size_t place = groups - bigSuffix.size() - 1;
    std::size_t length = 2, count = 26 * 26;
    // Six groups give place 0, so aa; 32 give place 26, so ba. Place 676 is past the last pair, so
    // 682 groups give aaa.
    for (; place >= count; count *= 26, ++length) place -= count;
    std::string letters(length, 'a');
    for (; place > 0; place /= 26) letters[--length] = char('a' + place % 26);
    return letters;
}

std::string MinerBigInt::ToDisplay(std::string_view strBigInt) {
    std::size_t length = strBigInt.size();
    if (length == 0) return "0";
    if (length <= 3) return std::string(strBigInt);
    // One to three leading digits: 1234 has head 1 and becomes 1.23K, 123456 has head 3 and
    // becomes 123.45K.
    std::size_t head = (length - 1) % 3 + 1;
    std::string text(strBigInt.substr(0, head));
    text += '.';
    text += strBigInt.substr(head, 2);
    return text += Suffix((length + 2) / 3);
}

std::string MinerBigInt::ToDisplay(const BigInt& bigInteger) {
    if (bigInteger < 0) return "-" + ToDisplay(BigInt(-bigInteger));
    return ToDisplay(bigInteger.get_str());
}

}

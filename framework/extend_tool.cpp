/*
 * Turns amounts of money into short text and back, and converts between angles and directions.
 * Money stays in exact fractions throughout, so even the largest units lose nothing until
 * Rounded() cuts the decimals. Both ways walk the same table of units and take the first that
 * fits.
 */
#include "framework/extend_tool.h"

#include "framework/math_f.h"
#include "platform/text.h"

namespace {

struct Unit {
    std::string_view suffix;
    unsigned zeros;
};
// The order matters twice: amounts take the first threshold they reach, so the greatest comes
// first, and "ab" has to be tried before "b", with which it also ends.
constexpr Unit Units[] = {{"ae", 26}, {"ad", 24}, {"ac", 21}, {"ab", 18}, {"aa", 15},
                          {"t", 12},  {"b", 9},   {"m", 6},   {"k", 3}};

BigInt PowerOfTen(unsigned zeros) {
    BigInt power;
    mpz_ui_pow_ui(power.get_mpz_t(), 10, zeros);
    return power;
}

// With so many decimals, halves rounded away from zero.
std::string Rounded(const Decimal& number, unsigned decimals) {
    // Adding a half and cutting off the rest rounds: 1.25 with one decimal becomes 12.5 + 0.5 =
    // 13, then "1.3".
    Decimal shifted = abs(number) * PowerOfTen(decimals) + Decimal(1, 2);
    std::string digits = BigInt(shifted.get_num() / shifted.get_den()).get_str();
    // Pads with zeros until a digit stands before the point: 0.05 with two decimals gives "5",
    // then "005", then "0.05".
    if (digits.size() <= decimals) digits.insert(0, decimals + 1 - digits.size(), '0');
    if (decimals > 0) digits.insert(digits.size() - decimals, ".");
    return number < 0 ? "-" + digits : digits;
}

Decimal Parse(std::string_view text) {
    std::string digits(text);
    std::size_t point = digits.find('.');
    std::size_t decimals = 0;
    if (point != std::string::npos) {
        digits.erase(point, 1);
        // Counted after the point is gone: "1.25" becomes "125" with the point at 1, so 3 - 1 = 2
        // decimals.
        decimals = digits.size() - point;
    }
    BigInt number;
    if (number.set_str(digits, 10) != 0) Fail("\"{0}\" is no number", text);
    Decimal result(number, PowerOfTen(unsigned(decimals)));
    // GMP expects fractions in lowest terms in its arithmetic and comparisons; 125/100 becomes
    // 5/4.
    result.canonicalize();
    return result;
}

template <class Change>
Vector3 EachAxis(Vector3 v, Change change) {
    return {change(v.x), change(v.y), change(v.z)};
}

}

std::string ExtendTool::GetFormatCoin(const Decimal& coin, int fixNum) {
    // 1500 with fixNum 1 reaches "k" and gives "1.5k"; 999 reaches no unit and is written whole,
    // whatever fixNum says.
    for (const Unit& unit : Units)
        if (BigInt threshold = PowerOfTen(unit.zeros); coin >= threshold)
            return Rounded(coin / threshold, unsigned(std::max(fixNum, 0))) +
                   std::string(unit.suffix);
    return Rounded(coin, 0);
}

void ExtendTool::FormatCoin(std::string& text, const Decimal& coin, int fixNum,
                            std::string_view ConnectStr, int forward) {
    // Copied first, as the view may point into text, which the next line overwrites.
    std::string connect(ConnectStr);
    text = GetFormatCoin(coin, fixNum);
    text = forward != 0 ? text + connect : connect + text;
}

Decimal ExtendTool::FormatUnitToNumber(std::string_view value) {
    for (const Unit& unit : Units)
        if (value.ends_with(unit.suffix))
            return Parse(value.substr(0, value.size() - unit.suffix.size())) *
                   PowerOfTen(unit.zeros);
    return Parse(value);
}

void ExtendTool::FormatDistance(std::string& text, float distance, int) {
    text = std::to_string(Tessel::Math_F::FloatToInt(distance)) + "m";
}

Vector3 ExtendTool::AngleToForward(Vector3 Angle) {
    return (Quaternion::Euler(Angle) * Vector3{0, 0, 1}).Normalized();
}

Vector3 ExtendTool::ForwardToAngle(Vector3 Forward) {
    // A zero vector has no direction to look in, so it gives zero angles.
    return Forward.SquaredLength() == 0 ? Vector3{} : Quaternion::Look(Forward).EulerAngles();
}

// Takes off one turn at most: 270 becomes -90, while 180 stays.
Vector3 ExtendTool::AngleBetween180(Vector3 vAngle) {
    return EachAxis(vAngle, [](float angle) { return angle > 180 ? angle - 360 : angle; });
}

// Adds one turn at most: -90 becomes 270.
Vector3 ExtendTool::AngleTo360(Vector3 vAngle) {
    return EachAxis(vAngle, [](float angle) { return angle < 0 ? angle + 360 : angle; });
}

Vector3 ExtendTool::ForwardRotateAngle(Vector3 vCurDir, float dgree, Vector3 Axis) {
    // Adds the degrees to the Euler angles along the axis, so only the direction of Axis counts,
    // not its length.
    return AngleToForward(ForwardToAngle(vCurDir) + Axis.Normalized() * dgree);
}

bool ExtendTool::CheckInFrontOfMe(Ref<Transform> Trans, Ref<Transform> Target) {
    Vector3 direction = Tessel::Math_F::TwoPositionDir(Trans->Position(), Target->Position());
    // Positive for less than 90 degrees between the two directions; exactly sideways does not
    // count as in front.
    return Dot(Trans->Forward(), direction) > 0;
}

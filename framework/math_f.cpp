/*
 * Converts and rounds numbers, formats times, makes weighted random picks and answers small
 * questions of geometry. The functions keep nothing between calls; time and chance come from Clock
 * and Random. Conversions to whole numbers go through Truncate and weighted picks through Draw, so
 * the edge cases of both are settled in those two places. In space, y is the height.
 */
#include "framework/math_f.h"

#include "platform/clock.h"
#include "platform/random.h"
#include "platform/text.h"

#include <algorithm>
#include <cfloat>
#include <limits>
#include <numeric>

namespace Tessel {

namespace {

// Cuts a fraction off; what does not fit gives the nearest number that does.
template <class Int>
Int Truncate(double val) {
    using Limits = std::numeric_limits<Int>;
    // A cast of NaN or of a number out of range is undefined, so these cases are handled before
    // it. For 64 bits, double(max) rounds up to 2^63, which is itself out of range; hence >= and
    // not >.
    if (std::isnan(val)) return 0;
    if (val >= double(Limits::max())) return Limits::max();
    if (val <= double(Limits::min())) return Limits::min();
    return Int(val);
}

// The place of the weight drawn, or -1.
template <class Weight>
int Draw(const std::vector<Weight>& weights) {
    // Each weight takes its share of the range from 0 to 1. Weights 1 and 3 give 0 to 0.25 and
    // 0.25 to 1, so r = 0.5 picks place 1. A weight of 0 has an empty share and is not picked.
    float total = 0;
    for (Weight weight : weights) total += float(weight);
    float r = Random::Value();
    float acc = 0;
    for (std::size_t i = 0; i < weights.size(); ++i) {
        float previous = acc;
        acc += float(weights[i]) / total;
        if (previous <= r && r < acc) return int(i);
    }
    // Reached for an empty list, for weights that are all 0 (their shares are NaN, and comparisons
    // with it fail), or when r is not below the final sum.
    return -1;
}

template <class Weight>
Weight DrawSorted(std::vector<Weight>& weights) {
    // This reorders the caller's own list. The result is the weight drawn, not its place.
    std::sort(weights.begin(), weights.end());
    int index = Draw(weights);
    return index < 0 ? Weight(-1) : weights[std::size_t(index)];
}

float ParseDigits(std::string_view digits) {
    if (digits.empty() || digits.find_first_not_of("0123456789") != std::string_view::npos)
        Fail("\"{0}\" is no whole number", digits);
    // The callers pass six digits at most, which an int holds without overflow.
    int number = 0;
    for (char digit : digits) number = number * 10 + (digit - '0');
    return float(number);
}

std::string TwoDigits(int number) { return Format("{0:00}", number); }

}

int Math_F::FloatToInt1000(float val) { return Truncate<int>(double(val) * 1000.0); }

int Math_F::FloatToInt(float val) { return Truncate<int>(double(val)); }

// Shifts the wanted digits before the point, adds a half and cuts: 2.346 with bit 2 becomes 235.1,
// then 235, then 2.35. This rounds to the nearest for values from 0 up.
double Math_F::RoundChina45(double val, int bit) {
    double p = std::pow(10.0, bit);
    return double(Truncate<std::int64_t>(val * p + 0.5)) / p;
}

double Math_F::IntRoundChina45ToDouble(int val, int scale, int bit) {
    return RoundChina45(double(val) / double(scale), bit);
}

std::int64_t Math_F::GetTimeStampL() {
    constexpr std::int64_t UntilUnix = 62'135'596'800;  // seconds from year 1 to 1970
    std::int64_t ticks = Clock::UtcTicks();
    std::int64_t seconds = ticks / Clock::TicksPerSecond - UntilUnix;
    std::int64_t rest = ticks % Clock::TicksPerSecond;
    std::int64_t half = Clock::TicksPerSecond / 2;
    // Half past second 11 gives 12, and half past second 10 stays 10.
    bool up = rest > half || (rest == half && seconds % 2 != 0);  // halves to the even second
    return seconds + up;
}

std::string Math_F::GetTimeStampS() { return std::to_string(GetTimeStampL()); }

std::int64_t Math_F::GetRemainTime_ToRefreshTime() {
    // The ticks since local midnight, divided by 10,000, are ms. The result runs from 1 to a full
    // day, which it gives at midnight itself.
    return 86'400'000 - Clock::LocalTicks() % Clock::TicksPerDay / 10'000;
}

std::string Math_F::OnDounbleToFormatTime_Minute(int isDouble) {
    // Whole hours drop out: 3725 seconds give "02:05".
    return TwoDigits(isDouble / 60 % 60) + ":" + TwoDigits(isDouble % 60);
}

std::string Math_F::OnDounbleToFormatTime_Anhour(int isDouble) {
    // Whole days drop out: 3725 gives "01:02:05", and 90000, which is 25 hours, gives "01:00:00".
    // A full day left therefore reads "00:00:00".
    return TwoDigits(isDouble / 3600 % 24) + ":" + OnDounbleToFormatTime_Minute(isDouble);
}

std::string Math_F::OnDounbleToFormatTime_ToRefreshTime() {
    return OnDounbleToFormatTime_Anhour(int(GetRemainTime_ToRefreshTime() / 1000));
}

std::string Math_F::GetRandomStr(bool b, int n) {
    std::string alphabet = "0123456789abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ";
    if (b) alphabet += "!\"#$%&'()*+,-./:;<=>?@[\\]^_`{|}~";
    std::string text;
    // A length of 0 or less gives an empty text.
    for (int i = 0; i < n; ++i) text += alphabet[Random::Secret() % alphabet.size()];
    return text;
}

std::string Math_F::GetRandomStr(bool b, int min, int max) {
    return GetRandomStr(b, Random::Range(min, max));
}

int Math_F::TableProbability(const std::vector<float>& weights) { return Draw(weights); }

int Math_F::TableProbability(const std::vector<int>& weights, int& index) {
    int drawn = Draw(weights);
    // When nothing is drawn, index keeps the value that the caller gave it.
    if (drawn < 0) return -1;
    index = drawn;
    return weights[std::size_t(drawn)];
}

float Math_F::TableProbability(std::vector<float>* weights) { return DrawSorted(*weights); }

int Math_F::TableProbability(std::vector<int>* weights) { return DrawSorted(*weights); }

// Gives up / down for whole numbers written as digits, which may be too long for a number type. Up
// to six digits the division is direct, and its result may exceed 1. Longer texts are compared by
// length, so they must have no leading zeros.
double Math_F::BigPercent(std::string_view up, std::string_view down) {
    std::size_t lu = up.size(), ld = down.size();
    if (std::max(lu, ld) <= 6) return double(ParseDigits(up) / ParseDigits(down));
    if (ld < lu) return 1;
    if (ld == lu && up >= down) return 1;  // of the same length: digits compare as numbers do
    std::size_t more = ld - lu;
    // With three digits more, down is over 100 times as large, so the share is below the lower
    // limit anyway.
    if (more > 2) return 0.01;
    // Cuts the same number of digits off both ends, which keeps the ratio: "1234567" of "12345678"
    // becomes 123 / 1234, about 0.1.
    float share = ParseDigits(up.substr(0, 3)) / ParseDigits(down.substr(0, 3 + more));
    return std::clamp(double(share), 0.01, 0.99);
}

// Both vectors must have length 1. The angle has no sign and lies between 0 and pi.
float Math_F::TwoDirYRadian(Vector3 sour, Vector3 dest) { return std::acos(Dot(sour, dest)); }

float Math_F::TwoDirYAngle(Vector3 sour, Vector3 dest) {
    return RadianToAngle(TwoDirYRadian(sour, dest));
}

Vector3 Math_F::RandomInsideCircle(Vector3 orgPos, float radius) {
    Vector2 c = Random::InsideUnitCircle() * radius;
    return {orgPos.x + c.x, orgPos.y, orgPos.z + c.y};
}

// From (0, 10, 0) along (0, -2, 0) to the plane y = 0, d is (0, -1, 0) and the way is -10 / -1 =
// 10, which ends at the origin. The normal may have another length than 1, as it cancels out. The
// way may be negative, so a plane behind the point is found too. The line must not be parallel to
// the plane, or the divisor is 0.
Vector3 Math_F::GetIntersectWithLineAndPlane(Vector3 point, Vector3 direct, Vector3 planeNormal,
                                             Vector3 planePoint) {
    Vector3 d = direct.Normalized();
    return point + d * (Dot(planePoint - point, planeNormal) / Dot(d, planeNormal));
}

Vector3 Math_F::GetIntersectWithLineAndGround(Vector3 point, Vector3 direct) {
    return GetIntersectWithLineAndPlane(point, direct, {0, 1, 0}, {1, 0, 0});
}

Vector3 Math_F::WorldPosToUIPos(Vector3 worldPos, Ref<Camera> worldCamera, Ref<Camera> uiCamera,
                                Ref<Transform> uiRect) {
    Vector3 screen = worldCamera->WorldToScreen(worldPos);
    Ray ray = uiCamera->ScreenRay({screen.x, screen.y});
    Vector3 normal = uiRect->Forward();
    // A ray almost parallel to the plane has no usable hit; the caller then gets the screen
    // position instead.
    if (std::fabs(Dot(ray.direction, normal)) < 1e-5f) return screen;
    return GetIntersectWithLineAndPlane(ray.origin, ray.direction, normal, uiRect->Position());
}

// Counts the edges that a level line from p towards +x crosses; an odd count means inside. In the
// square from (0, 0) to (4, 4), the point (1, 2) crosses only the right edge, at x = 4.
bool Math_F::IsPointInPolygon(Vector2 p, const std::vector<Vector2>& vertexs) {
    bool inside = false;
    for (std::size_t i = 0; i < vertexs.size(); ++i) {
        Vector2 a = vertexs[i], b = vertexs[(i + 1) % vertexs.size()];
        // Only edges with one end above p and one below go on, so b.y - a.y cannot be 0 in the
        // division.
        if (!((a.y < p.y && b.y > p.y) || (a.y > p.y && b.y < p.y))) continue;
        float x = a.x + (b.x - a.x) * (p.y - a.y) / (b.y - a.y);
        if (p.x < x) inside = !inside;
    }
    return inside;
}

Vector2 Math_F::GetClosestCrossPoint(Vector2 p, const std::vector<Vector2>& vertexs) {
    Vector2 lineStart, lineEnd;
    int idxStart, idxEnd;
    return GetClosestCrossPoint(p, vertexs, lineStart, idxStart, lineEnd, idxEnd);
}

Vector2 Math_F::GetClosestCrossPoint(Vector2 p, const std::vector<Vector2>& vertexs,
                                     Vector2& lineStart, int& idxStart, Vector2& lineEnd,
                                     int& idxEnd) {
    float best = FLT_MAX;
    Vector2 result;
    lineStart = lineEnd = {};
    // An empty list leaves both indices at 0.
    idxStart = idxEnd = 0;
    for (std::size_t i = 0; i < vertexs.size(); ++i) {
        std::size_t next = (i + 1) % vertexs.size();
        Vector2 cross;
        float distance = PointToLineDistanceSqr2D(p, vertexs[i], vertexs[next], cross);
        // Of edges equally near, the first one stays. Squared distances compare like plain ones
        // and need no root.
        if (distance >= best) continue;
        best = distance;
        result = cross;
        lineStart = vertexs[i];
        idxStart = int(i);
        lineEnd = vertexs[next];
        idxEnd = int(next);
    }
    return result;
}

// Measures to the endless line through both points, not just to the stretch between them. For (6,
// 3) and the line from (0, 0) to (4, 0), t is 6, cross is (6, 0), beyond the second point, and the
// result is 45 - 36 = 9.
float Math_F::PointToLineDistanceSqr2D(Vector2 point, Vector2 linePoint1, Vector2 linePoint2,
                                       Vector2& cross) {
    Vector2 u = (linePoint2 - linePoint1).Normalized();
    Vector2 offset = point - linePoint1;
    float t = Dot(offset, u);
    cross = linePoint1 + u * t;
    return Dot(offset, offset) - t * t;
}

float Math_F::PointToLineDistance2D(Vector2 point, Vector2 linePoint1, Vector2 linePoint2) {
    return PointToLineDistance3D({point.x, point.y, 0}, {linePoint1.x, linePoint1.y, 0},
                                 {linePoint2.x, linePoint2.y, 0});
}

float Math_F::PointToLineDistance3D(Vector3 point, Vector3 linePoint1, Vector3 linePoint2) {
    Vector3 offset = point - linePoint1;
    // The direction may point either way, since t is only used squared.
    float t = Dot(offset, (linePoint1 - linePoint2).Normalized());
    return std::sqrt(offset.SquaredLength() - t * t);
}

}

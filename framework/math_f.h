#pragma once

#include "platform/camera.h"

#include <cstdint>
#include <string>
#include <string_view>
#include <vector>

namespace Tessel {

// Small functions that the whole game shares. Positions on the ground leave out the height: x and z
// of the world are x and y there.
class Math_F {
public:
    static constexpr float PI = 3.1415927f;

    // Seconds to whole milliseconds, cut; values beyond an int give the nearest int.
    static int FloatToInt1000(float val);
    static int FloatToInt(float val);  // cut
    static float IntToFloat_SToHr(int val) { return float(val) / 3600; }
    // Rounds half up to so many decimals.
    static double RoundChina45(double val, int bit);
    static double IntRoundChina45ToDouble(int val, int scale, int bit);

    static std::int64_t GetTimeStampL();  // seconds since 1970, UTC, rounded
    static std::string GetTimeStampS();
    static std::int64_t GetRemainTime_ToRefreshTime();  // ms to the next local midnight
    // Seconds as mm:ss, without the hours, and as hh:mm:ss, without the days.
    static std::string OnDounbleToFormatTime_Minute(int isDouble);
    static std::string OnDounbleToFormatTime_Anhour(int isDouble);
    static std::string OnDounbleToFormatTime_ToRefreshTime();  // hh:mm:ss to midnight

    // Letters and digits, with b punctuation too, that nobody can foresee: they sign requests.
    static std::string GetRandomStr(bool b, int n);
    static std::string GetRandomStr(bool b, int min, int max);  // min to max - 1 characters

    // Draws by weight: the index drawn, or -1, which a caller must expect.
    static int TableProbability(const std::vector<float>& weights);
    // The same, answering the weight drawn; nothing drawn leaves the index as it is.
    static int TableProbability(const std::vector<int>& weights, int& index);
    // These sort the list first.
    static float TableProbability(std::vector<float>* weights);
    static int TableProbability(std::vector<int>* weights);

    // up / down of two amounts in decimal digits, for progress bars. Of long amounts only the first
    // digits count: it stays below 1 until up has reached down.
    static double BigPercent(std::string_view up, std::string_view down);

    // These compare each axis on its own.
    static bool ApproximateNumber(float a, float b, float approximateValue) {
        return std::fabs(a - b) <= approximateValue;
    }
    static bool Approximate2D(Vector2 a, Vector2 b, float approximateValue) {
        return ApproximateNumber(a.x, b.x, approximateValue) &&
               ApproximateNumber(a.y, b.y, approximateValue);
    }
    static bool Approximate3D(Vector3 a, Vector3 b, float approximateValue) {
        return ApproximateNumber(a.x, b.x, approximateValue) &&
               ApproximateNumber(a.y, b.y, approximateValue) &&
               ApproximateNumber(a.z, b.z, approximateValue);
    }

    static Vector3 TwoPositionDir(Vector3 sour, Vector3 dest) { return (dest - sour).Normalized(); }
    static float TwoDirYRadian(Vector3 sour, Vector3 dest);
    static float TwoDirYAngle(Vector3 sour, Vector3 dest);
    static float RadianToAngle(float radian) { return radian * 180 / PI; }
    static float AngleToRadian(float angle) { return PI * angle / 180; }
    static Vector2 Vector3_2D(Vector3 v) { return {v.x, v.z}; }
    static Vector3 RandomInsideCircle(Vector3 orgPos, float radius);  // at the height of orgPos

    static Vector3 GetIntersectWithLineAndPlane(Vector3 point, Vector3 direct, Vector3 planeNormal,
                                                Vector3 planePoint);
    static Vector3 GetIntersectWithLineAndGround(Vector3 point, Vector3 direct);

    // The point on the plane of a UI rectangle that shows where the world's point does; when the
    // plane does not show, the point on the screen.
    static Vector3 WorldPosToUIPos(Vector3 worldPos, Ref<Camera> worldCamera, Ref<Camera> uiCamera,
                                   Ref<Transform> uiRect);

    // A polygon goes on from its last corner to its first.
    static bool IsPointInPolygon(Vector2 p, const std::vector<Vector2>& vertexs);
    // The foot of a point on the line of the nearest edge, and that edge.
    static Vector2 GetClosestCrossPoint(Vector2 p, const std::vector<Vector2>& vertexs);
    static Vector2 GetClosestCrossPoint(Vector2 p, const std::vector<Vector2>& vertexs,
                                        Vector2& lineStart, int& idxStart, Vector2& lineEnd,
                                        int& idxEnd);

    // Distances to the endless line through two points.
    static float PointToLineDistanceSqr2D(Vector2 point, Vector2 linePoint1, Vector2 linePoint2,
                                          Vector2& cross);
    static float PointToLineDistance2D(Vector2 point, Vector2 linePoint1, Vector2 linePoint2);
    static float PointToLineDistance3D(Vector3 point, Vector3 linePoint1, Vector3 linePoint2);
};

}

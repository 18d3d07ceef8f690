#pragma once

#include "platform/big_int.h"
#include "platform/routine.h"
#include "platform/scene.h"

#include <string>
#include <string_view>

// An exact number with a fraction.
using Decimal = mpq_class;

// A second form of amounts, rounded, with the suffixes k, m, b, t, aa to ae; and helpers for angles
// and scene objects.
class ExtendTool {
public:
    static std::string GetFormatCoin(const Decimal& coin, int fixNum);
    // Sets a widget's text, with another text before the amount or, when forward is not 0, behind
    // it.
    static void FormatCoin(std::string& text, const Decimal& coin, int fixNum,
                           std::string_view ConnectStr, int forward);
    static Decimal FormatUnitToNumber(std::string_view value);  // back from "1.5k"
    static void FormatDistance(std::string& text, float distance, int fixNum);

    // Degrees about each axis, and directions.
    static Vector3 AngleToForward(Vector3 Angle);
    static Vector3 ForwardToAngle(Vector3 Forward);
    static Vector3 AngleBetween180(Vector3 vAngle);
    static Vector3 AngleTo360(Vector3 vAngle);
    static Vector3 ForwardRotateAngle(Vector3 vCurDir, float dgree, Vector3 Axis);

    static void ChangeLayer(Ref<SceneObject> obj, int Layer) { obj->SetLayer(Layer, true); }
    static bool CheckInFrontOfMe(Ref<Transform> Trans, Ref<Transform> Target);
    template <class T>
    static Ref<T> AddMissingComponent(Ref<SceneObject> obj) {
        Ref<T> component = obj->GetComponent<T>();
        return component ? component : obj->AddComponent<T>();
    }

    // Nothing shakes, and the screen keeps its size.
    static void DoShake(Ref<SceneObject>, long, long, bool) {}
    static Routine DelayDoShake(long, long, bool) { co_await NextFrame(); }
    static void CancelShake(Ref<SceneObject>) {}
    static void CheckToResetScreenSolution(Ref<Component>) {}
};

/*
 * Runs tweens that move a value of their object along a factor from 0 to 1. Step adds the real
 * time since the last step to the factor, Shape bends it by the curve or the method, and the Apply
 * of each kind blends its two ends. The sign of mAmountPerDelta is the direction. Begin of each
 * kind reuses the object's tween and takes the present state as the start, except that
 * TweenTransform is given both ends.
 */
#include "ui/framework/ui_tweener.h"

#include "platform/clock.h"
#include "platform/effects.h"
#include "platform/ui/graphics.h"

#include <algorithm>
#include <cmath>
#include <numbers>
#include <utility>

namespace {

constexpr float Pi = std::numbers::pi_v<float>;

template <class T>
T Between(T from, T to, float factor) {
    return from * (1 - factor) + to * factor;
}

Color Between(Color a, Color b, float t) {
    return {Between(a.r, b.r, t), Between(a.g, b.g, t), Between(a.b, b.b, t), Between(a.a, b.a, t)};
}

// Turns at an even speed, the shorter way round.
Quaternion Between(Quaternion a, Quaternion b, float t) {
    float dot = a.x * b.x + a.y * b.y + a.z * b.z + a.w * b.w;
    // q and -q are the same turn; a negative dot means the long way, so b is taken with the other
    // sign.
    const float sign = dot < 0 ? -1.0f : 1.0f;
    // Without min, rounding could push the dot above 1, and acos would give NaN.
    const float angle = std::acos(std::min(dot * sign, 1.0f));
    float first = 1 - t;
    float second = t * sign;
    // Close to 0 the sines would divide by about 0, so the plain weights stay.
    if (angle > 1e-4f) {
        first = std::sin(first * angle) / std::sin(angle);
        second = std::sin(t * angle) / std::sin(angle) * sign;
    }
    return {a.x * first + b.x * second, a.y * first + b.y * second, a.z * first + b.z * second,
            a.w * first + b.w * second};
}

// The colour of a widget or, without one, of a picture; none for anything else.
Color* ColorIn(const SceneObject& object) {
    if (Ref<Graphic> graphic = object.GetComponent<Graphic>()) return &graphic->color;
    if (Ref<Renderer> renderer = object.GetComponent<Renderer>()) return &renderer->color;
    return nullptr;
}

}

// Time spent disabled must not count as way in the first step.
void UITweener::OnEnable() { mTime = Clock::RealSeconds(); }

float UITweener::amountPerDelta() {
    if (mDuration != duration) {
        mDuration = duration;
        // Without a duration, 1 ms covers the whole way.
        mAmountPerDelta = duration > 0 ? 1 / duration : 1000;
    }
    return mAmountPerDelta;
}

void UITweener::Play(bool forward) {
    // amountPerDelta() first takes in a changed duration, which makes the way positive; the sign
    // set after it then lasts.
    mAmountPerDelta = std::fabs(amountPerDelta()) * (forward ? 1.0f : -1.0f);
    SetEnabled(true);
}

void UITweener::Toggle() { Play(mFactor <= 0 || amountPerDelta() < 0); }

void UITweener::Reset() { mFactor = direction() == AnimationOrTween::Reverse ? 1 : 0; }

void UITweener::Step() {
    const double now = Clock::RealSeconds();
    mFactor += amountPerDelta() * float(now - std::exchange(mTime, now));
    const bool isBeyond = mFactor > 1 || mFactor < 0;
    if (style == Loop && mFactor > 1) mFactor -= std::floor(mFactor);
    if (style == PingPong && isBeyond) {
        // 1.2 turns back to 0.8 and -0.2 to 0.2, with the direction reversed.
        const float rest = std::fabs(mFactor) - std::floor(std::fabs(mFactor));
        mFactor = mFactor > 1 ? 1 - rest : rest;
        mAmountPerDelta = -mAmountPerDelta;
    }
    Apply(Shape());
    if (style != Once || !isBeyond) return;
    mFactor = std::clamp(mFactor, 0.0f, 1.0f);
    SetEnabled(false);
}

float UITweener::Shape() const {
    if (animationCurveCurve) return animationCurveCurve->Evaluate(mFactor);
    const float t = std::clamp(mFactor, 0.0f, 1.0f);
    auto steeper = [this](float v) { return steeperCurves ? v * v : v; };
    switch (method) {
        case Linear: return t;
        // At t = 0.5 this is 0.29, and 0.09 when steeper; EaseOut gives 0.71 and 0.91.
        case EaseIn: return steeper(1 - std::sin(Pi / 2 * (1 - t)));
        case EaseOut: return 1 - steeper(1 - std::sin(Pi / 2 * t));
        case EaseInOut: break;
    }
    // t = 0.25 gives v = 0.091 and way = -0.82. Each half is squared from its own end, so steeper
    // makes 0.017 of it, and the middle stays at 0.5.
    const float v = t - std::sin(2 * Pi * t) / (2 * Pi);
    const float way = 2 * v - 1;  // from the middle
    return std::copysign(1 - steeper(1 - std::fabs(way)), way) / 2 + 0.5f;
}

Ref<TweenAlpha> TweenAlpha::Begin(Ref<SceneObject> go, float duration, float alpha) {
    Ref<TweenAlpha> tween = UITweener::Begin<TweenAlpha>(go, duration);
    const Color* color = ColorIn(*go);
    tween->from = color ? color->a : 1;
    tween->to = alpha;
    if (duration <= 0) tween->SetEnabled(false);
    return tween;
}

void TweenAlpha::Apply(float factor) {
    // Clamped, unlike the other kinds: a curve that overshoots cannot push the alpha past its
    // ends.
    if (Color* color = ColorIn(Owner()))
        color->a = Between(from, to, std::clamp(factor, 0.0f, 1.0f));
}

Ref<TweenColor> TweenColor::Begin(Ref<SceneObject> go, float duration, Color color) {
    Ref<TweenColor> tween = UITweener::Begin<TweenColor>(go, duration);
    const Color* now = ColorIn(*go);
    tween->from = now ? *now : Color{0, 0, 0, 1};
    tween->to = color;
    return tween;
}

void TweenColor::Apply(float factor) {
    if (Color* color = ColorIn(Owner())) *color = Between(from, to, factor);
}

Ref<TweenPosition> TweenPosition::Begin(Ref<SceneObject> go, float duration, Vector3 pos) {
    Ref<TweenPosition> tween = UITweener::Begin<TweenPosition>(go, duration);
    tween->from = go->LocalPosition();
    tween->to = pos;
    return tween;
}

void TweenPosition::Apply(float factor) { Owner().SetLocalPosition(Between(from, to, factor)); }

Ref<TweenRotation> TweenRotation::Begin(Ref<SceneObject> go, float duration, Quaternion rot) {
    Ref<TweenRotation> tween = UITweener::Begin<TweenRotation>(go, duration);
    tween->from = go->LocalRotation().EulerAngles();
    tween->to = rot.EulerAngles();
    return tween;
}

void TweenRotation::Apply(float factor) {
    // The angles are blended as quaternions: 350 to 10 degrees goes on by 20, not back by 340.
    Owner().SetLocalRotation(Between(Quaternion::Euler(from), Quaternion::Euler(to), factor));
}

Ref<TweenScale> TweenScale::Begin(Ref<SceneObject> go, float duration, Vector3 scale) {
    Ref<TweenScale> tween = UITweener::Begin<TweenScale>(go, duration);
    tween->from = go->LocalScale();
    tween->to = scale;
    return tween;
}

void TweenScale::Apply(float factor) { Owner().SetLocalScale(Between(from, to, factor)); }

Ref<TweenTransform> TweenTransform::Begin(Ref<SceneObject> go, float duration,
                                          Ref<SceneObject> from, Ref<SceneObject> to) {
    Ref<TweenTransform> tween = UITweener::Begin<TweenTransform>(go, duration);
    tween->from = from;
    tween->to = to;
    return tween;
}

void TweenTransform::Apply(float factor) {
    // Both ends are read in every step, so ends that move are followed. Place and turn are in the
    // world, the scale is local.
    if (!from || !to) return;
    Owner().SetPosition(Between(from->Position(), to->Position(), factor));
    Owner().SetLocalScale(Between(from->LocalScale(), to->LocalScale(), factor));
    Owner().SetRotation(Between(from->Rotation(), to->Rotation(), factor));
}

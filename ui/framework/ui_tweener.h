#pragma once

#include "platform/scene.h"
#include "ui/framework/animation_curve.h"

#include <optional>

namespace AnimationOrTween {
enum Direction : int { Reverse = -1, Toggle = 0, Forward = 1 };
}

// Moves something of its object between two ends, by itself. It goes on real time: a pause of the
// game does not hold it. It runs while it is enabled.
class UITweener : public Component {
public:
    enum Method : int { Linear = 0, EaseIn = 1, EaseOut = 2, EaseInOut = 3 };
    enum Style : int { Once = 0, Loop = 1, PingPong = 2 };

    Method method = Linear;
    Style style = Once;
    float duration = 1;                                 // seconds from one end to the other
    bool steeperCurves = false;                         // of the method
    std::optional<AnimationCurve> animationCurveCurve;  // instead of the method

    void Play(bool forward);
    void Toggle();  // the other way
    void Reset();   // to the end where it begins
    AnimationOrTween::Direction direction() const {
        return mAmountPerDelta < 0 ? AnimationOrTween::Reverse : AnimationOrTween::Forward;
    }

    // The tween of a kind on an object, from its beginning.
    template <class T>
    static Ref<T> Begin(Ref<SceneObject> go, float duration) {
        Ref<T> tween = go->GetComponent<T>();
        if (!tween) tween = go->AddComponent<T>();
        tween->duration = duration;
        tween->mFactor = 0;
        tween->style = Once;
        tween->SetEnabled(true);
        return tween;
    }

    void OnEnable() override;
    void OnStart() override { Step(); }
    void OnUpdate(float) override { Step(); }

protected:
    virtual void Apply(float factor) = 0;  // 0: one end, 1: the other

private:
    float amountPerDelta();
    void Step();
    float Shape() const;

    float mFactor = 0;
    float mDuration = 0;        // that the next one was made for
    float mAmountPerDelta = 1;  // way a second, less than 0: backwards
    double mTime = 0;           // of the last step
};

// How visible a widget is.
class TweenAlpha : public UITweener {
public:
    float from = 1;
    float to = 1;
    static Ref<TweenAlpha> Begin(Ref<SceneObject> go, float duration, float alpha);

protected:
    void Apply(float factor) override;
};

// The colour of a widget, or of a picture in the scene.
class TweenColor : public UITweener {
public:
    Color from;
    Color to;
    static Ref<TweenColor> Begin(Ref<SceneObject> go, float duration, Color color);

protected:
    void Apply(float factor) override;
};

// Place relative to the parent.
class TweenPosition : public UITweener {
public:
    Vector3 from;
    Vector3 to;
    static Ref<TweenPosition> Begin(Ref<SceneObject> go, float duration, Vector3 pos);

protected:
    void Apply(float factor) override;
};

// Turn relative to the parent, in degrees.
class TweenRotation : public UITweener {
public:
    Vector3 from;
    Vector3 to;
    static Ref<TweenRotation> Begin(Ref<SceneObject> go, float duration, Quaternion rot);

protected:
    void Apply(float factor) override;
};

class TweenScale : public UITweener {
public:
    Vector3 from{1, 1, 1};
    Vector3 to{1, 1, 1};
    static Ref<TweenScale> Begin(Ref<SceneObject> go, float duration, Vector3 scale);

protected:
    void Apply(float factor) override;
};

// Place, turn and scale between those of two objects.
class TweenTransform : public UITweener {
public:
    Ref<SceneObject> from;
    Ref<SceneObject> to;
    static Ref<TweenTransform> Begin(Ref<SceneObject> go, float duration, Ref<SceneObject> from,
                                     Ref<SceneObject> to);

protected:
    void Apply(float factor) override;
};

#include "platform/tween.h"

#include "platform/log.h"

#include <algorithm>
#include <cmath>
#include <memory>
#include <numbers>
#include <vector>

namespace {

struct RunningTween {
    TweenID id;
    Tween plan;
    float elapsed;
};

auto& tweens = *new std::vector<std::unique_ptr<RunningTween>>;  // lives to the end of the process
TweenID lastTween = 0;

// Moves one tween on; true when it is over.
bool Step(RunningTween& tween, float seconds) {
    const Tween& plan = tween.plan;
    tween.elapsed += seconds;
    if (tween.elapsed < 0) return false;
    // One without end begins anew after there and back: a float has no fine steps for days.
    if (plan.passes < 0 && plan.seconds > 0)
        tween.elapsed = std::fmod(tween.elapsed, 2 * plan.seconds);
    float passed = plan.seconds > 0 ? tween.elapsed / plan.seconds : float(plan.passes);
    bool over = plan.passes >= 0 && passed >= float(plan.passes);
    if (over) passed = float(plan.passes);
    float pass = std::floor(passed);
    float t = passed - pass;
    if (over) {
        t = 1;
        pass -= 1;
    }
    bool back = plan.backAndForth && std::int64_t(pass) % 2 == 1;
    float bent = ApplyEase(plan.ease, back ? 1 - t : t);
    if (plan.onUpdate) plan.onUpdate(bent);
    return over;
}

}

TweenID Tween::Start() && {
    float elapsed = -delay;
    tweens.push_back(
        std::make_unique<RunningTween>(RunningTween{++lastTween, std::move(*this), elapsed}));
    return lastTween;
}

void Tween::Stop(TweenID id) {
    for (auto& tween : tweens)
        if (tween->id == id) tween->id = 0;
}

void Tween::StopAll(Ref<Object> owner) {
    for (auto& tween : tweens)
        if (tween->plan.owner == owner) tween->id = 0;
}

void Tween::StepAll(float seconds) {
    // Callbacks may start and stop tweens: a stopped one loses its ID and goes after the walk.
    for (std::size_t i = 0, count = tweens.size(); i < count; ++i) {
        RunningTween& tween = *tweens[i];
        if (!tween.plan.owner) tween.id = 0;
        if (!tween.id) continue;
        Guarded("tween", [&] {
            if (!Step(tween, seconds) || !tween.id) return;
            tween.id = 0;
            if (tween.plan.onComplete) tween.plan.onComplete();
        });
    }
    std::erase_if(tweens, [](const auto& tween) { return !tween->id; });
}

float ApplyEase(Ease ease, float t) {
    constexpr float pi = std::numbers::pi_v<float>;
    constexpr float back = 1.70158f;  // swings past the end by a tenth
    float rest = 1 - t;
    switch (ease) {
        case Ease::Linear: return t;
        case Ease::InSine: return 1 - std::cos(t * pi / 2);
        case Ease::OutSine: return std::sin(t * pi / 2);
        case Ease::InOutSine: return (1 - std::cos(t * pi)) / 2;
        case Ease::InQuad: return t * t;
        case Ease::Default:
        case Ease::OutQuad: return 1 - rest * rest;
        case Ease::InBack: return t * t * ((back + 1) * t - back);
        case Ease::OutBack: return 1 - rest * rest * ((back + 1) * rest - back);
        case Ease::InExpo: return t <= 0 ? 0 : std::pow(2.0f, 10 * (t - 1));
        case Ease::OutExpo: return t >= 1 ? 1 : 1 - std::pow(2.0f, -10 * t);
    }
    return t;
}

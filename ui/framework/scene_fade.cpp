/*
 * Tints a set of renderers in an endless round of three colours from a table. OnCreate collects
 * the renderers once and starts Cycle, which waits and hands each change to a tween in Fade.
 */
#include "ui/framework/scene_fade.h"

#include "platform/color.h"
#include "platform/tween.h"
#include "tables/bath/bath_global.h"

namespace Game {

static constexpr float fadeTime = 5;  // seconds

void SceneFade::OnCreate() {
    SingletonMono::OnCreate();
    materials = Owner().GetComponentsInChildren<Renderer>();
    StartRoutine(this, [this] { return Cycle(); });
}

Routine SceneFade::Cycle() {
    const auto& table = Config::bath_globalConfig::getInstace();
    const Color tints[] = {ColorOf(table.color_day), ColorOf(table.color_evening),
                           ColorOf(table.color_night)};
    for (Ref<Renderer> material : materials) material->color = tints[0];
    for (int index = 0;; ++index) {
        // Fade returns at once, so this wait includes the change begun before it: 30 means 5
        // seconds of fading and 25 of rest.
        co_await Seconds(float(table.color_time));
        // At index 2 the target is tints[0], so night leads back to day.
        Fade(tints[index % 3], tints[(index + 1) % 3]);
    }
}

void SceneFade::Fade(Color from, Color to) {
    auto blend = [=, this](float t) {
        const Color now{from.r + (to.r - from.r) * t, from.g + (to.g - from.g) * t,
                        from.b + (to.b - from.b) * t, 1};
        for (Ref<Renderer> material : materials)
            if (material) material->color = now;
    };
    Tween{.owner = this, .seconds = fadeTime, .ease = Ease::Linear, .onUpdate = blend}.Start();
}

}

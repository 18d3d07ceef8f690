#pragma once

#include "framework/singleton.h"
#include "platform/effects.h"
#include "platform/routine.h"

namespace Game {

// Lets day, evening and night pass over the pictures of its object and all below it.
class SceneFade : public Tessel::Common::SingletonMono<SceneFade> {
public:
    void OnCreate() override;

private:
    Routine Cycle();
    void Fade(Color from, Color to);

    std::vector<Ref<Renderer>> materials;
};

}

#pragma once

#include "platform/scene.h"

// Writes into the text of its object how many frames a second there are: green from 50 on, yellow
// from 30.
class FPS : public Component {
public:
    void OnStart() override;
    void OnUpdate(float) override;

private:
    double f_LastInterval = 0;
    int i_Frames = 0;  // since then
};

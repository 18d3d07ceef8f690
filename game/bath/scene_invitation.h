#pragma once

#include "platform/scene.h"

namespace Game {

// Shows the sign below it over the one thing that the player would buy next: a seat, or else a
// better price. While the next room itself can be paid for, its own sign is enough.
class SceneInvitation : public Component {
public:
    void OnStart() override;
    void OnUpdate(float seconds) override;

private:
    void Refresh();

    float rest = 0;  // seconds until it looks again
};

}

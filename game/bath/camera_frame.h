#pragma once

#include "game/core/game_messages.h"
#include "platform/camera.h"

namespace Game {

// Opens a bath centre on what stands there and the next room. The template of the camera has a
// frame for each number of services; every new one widens the view.
class CameraFrame : public Component, public Tessel::MessageReceiver {
public:
    void OnCreate() override;
    void OnUpdate(float seconds) override;
    void OnDestroy() override;

private:
    void OnCreateServiceReply(MessageCenter::SetDetailValueOfPlayerData&);
    void Widen();
    Ref<Camera> Frame() const;  // a switched-off camera that sees it; none: the view stays

    float shape = 0;  // of the screen: its width as a share of its height
};

}

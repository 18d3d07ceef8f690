#pragma once

#include "framework/message_receiver.h"
#include "framework/singleton.h"
#include "platform/camera.h"

#include <array>

namespace Tessel::MessageCenter {
class Message;
}

// What of the ground the scene's camera shows. Nothing is in view until the camera has its place.
class CamerViewZone : public Tessel::Common::SingletonMono<CamerViewZone>,
                      public Tessel::MessageReceiver {
public:
    void OnCreate() override;
    void OnDestroy() override;

    bool IsPointInView(Vector3 pos) const;
    // The corners of the view on the ground: upper right, upper left, lower left, lower right.
    std::array<Vector3, 4> viewPointList() const;

private:
    void OnFinishedInitCamera(Tessel::MessageCenter::Message& message);

    Ref<Camera> cam;
};

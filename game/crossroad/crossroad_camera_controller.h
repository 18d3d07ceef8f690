#pragma once

#include "framework/message_receiver.h"
#include "framework/singleton.h"

#include <functional>

namespace Tessel::MessageCenter {
class Message;
}

namespace CrossRoadGame {

// Glides from road to road. It keeps the distance to the head of the line that the scene gives it.
class CrossRoadCameraController : public Tessel::Common::SingletonMono<CrossRoadCameraController>,
                                  public Tessel::MessageReceiver {
public:
    float moveDuration = 1;  // seconds
    Vector3 offset;          // from the point that it looks at

    void OnCreate() override;
    void MoveCamera(Vector3 lookAt);
    Vector3 CalcCameraMoveTo(Vector3 lookAtPos) const { return lookAtPos + offset; }
    void Shake(std::function<void()> then);  // somebody was hit

private:
    using Message = Tessel::MessageCenter::Message;
    void OnLoadCrossRoadLevelFinished(Message&);
    void TweenMoveCamera(Vector3 target);
};

}

#pragma once

#include "framework/const.h"
#include "framework/singleton.h"
#include "platform/scene.h"

namespace Game {
class EntityBather;
}

// Lets the scene's camera follow a bather through the tutorial. Fingers do not pan it meanwhile.
class EasyCameraTrace : public Tessel::Common::SingletonMono<EasyCameraTrace> {
public:
    void OnLateUpdate() override;

    void SetTraceEntity(Game::EntityBather& entity);  // whom BeginTrace will follow
    // Goes to the bather within some seconds, and then with it.
    void BeginTrace(float dur);
    void FinishTrace();

private:
    void OnArrived();
    Ref<Transform> Traced() const;  // none: the bather has left

    int traceEntityID = Tessel::Const::Invalid_Int;
    bool isTrace = false;
    Vector3 beginTraceOffset;  // from the camera to the bather
    bool wasCameraMovementEnabled = false;
};

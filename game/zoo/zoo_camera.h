#pragma once

#include "framework/orthographic_camera.h"
#include "game/zoo/zoo_messages.h"

#include <optional>
#include <vector>

namespace Game {

// The camera of the zoo. It stays over an area that grows with the scene; a drag that would leave
// the area slides along its border.
class ZooCamera : public Tessel::OrthographicCamera::FingerCamera, public Tessel::MessageReceiver {
public:
    void Init() override;
    void OnDestroy() override;
    void OnPinch(const Pinch& gesture) override;
    void OnUpdate_NormalPlus() override;
    bool CouldMoveTo(Vector2 moveTo) override;
    void WhenCannotMoveTo(Vector2 moveTo) override;
    void SetRange() override;
    bool IsPointOnUI() override { return false; }
    Vector3 DragOf(Vector2 deltaMove) const override;  // exactly as far as the finger

    void WhenExtendScene(int groupID);

    struct View {
        Vector3 place;
        float size = 0;
    };
    View CurrentView() const { return {cacheTrans->Position(), cacheCam->orthographicSize}; }
    std::optional<View> firstView;  // otherwise that of the scene

    // The upper corners of the area; the lower ones are those of the scene's editor.
    Vector3 gameCamLeftUpPos;
    Vector3 gameCamRightUpPos;
    std::vector<Vector2> cameraArea;  // x and z of its corners
    float offset = 0;
    float orgWidth = 20;
    float orgHeight = 30;

private:
    using Message = Tessel::MessageCenter::Message;
    void OnLoadZooSceneFinished(Message& message);
    void OnBroadcastOpenNewLittleZoo(MessageCenter::BroadcastOpenNewLittleZoo& message);
    void RebuildArea();

    bool isAtBorder = false;  // a drag would have left the area

    // Dormant: not used by the zoo as it is.

public:
    int GetLoadGroup() const;
    Vector3 GetCameraPos() const { return cacheTrans->Position(); }
    Ref<Camera> GetCamera() const { return cacheCam; }
    // Guide lines of the scene's editor.
    Vector3 hStart, hEnd, vStart, vEnd;
};

}

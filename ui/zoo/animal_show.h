#pragma once

#include "platform/scene.h"

// An animal in the round, on a widget of a page. Its model stands before the scene's show camera,
// which turns it; the widget shows it as large as itself, and how it turns and hops.
class AnimalShow : public Component {
public:
    void Begin(int resourceID);
    void End();

    void OnUpdate(float seconds) override;

private:
    static Ref<SceneObject> ShowCamera();
    Ref<SceneObject> PutOnPlane(int resourceID);

    Ref<SceneObject> model;
    Ref<SceneObject> picture;
    Ref<SceneObject> shadow;
    float time = 0;  // seconds into the hop
};

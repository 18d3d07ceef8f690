#pragma once

#include "platform/ui/canvas.h"
#include "platform/ui/graphics.h"

// Lets taps through to what its target covers. Without a target it takes all of them.
class EventPenetrate : public TapFilter {
public:
    void SetTargetImage(Ref<SceneObject> newTarget) { target = newTarget; }
    bool IsRaycastLocationValid(Vector2 screenPoint) const override;

private:
    Ref<SceneObject> target;
};

// Darkens its rectangle but for a hole where its target is, and lets taps through there. Without a
// target it takes all of them.
class GuideHighlightMask : public FilledGraphic {
public:
    Ref<SceneObject> arrow;  // the target; none: the hole stays
    Vector2 center;          // of the hole, from the centre of the mask
    Vector2 size{100, 100};

    void OnCreate() override;
    void OnUpdate(float) override;
    void OnFillVBO(std::vector<Vertex>& vertices) const override;
    bool IsRaycastLocationValid(Vector2 screenPoint) const;

protected:
    Ref<EventPenetrate> filter;

    void AddBand(std::vector<Vertex>& vertices, Vector2 low, Vector2 high) const;
    // Where a widget lies in the mask.
    Ui::Area AreaInMask(const SceneObject& widget) const;
};

// A spotlight: its round hole is as large as the screen at first and shrinks to the target.
class CircleShaderController : public GuideHighlightMask {
public:
    void ChangeTarget(Ref<SceneObject> target);
    void OnUpdate(float seconds) override;
    void OnFillVBO(std::vector<Vertex>& vertices) const override;

    float radius = 0;          // that the hole will have
    float currentRadius = 0;   // that it has
    float _shrinkTime = 0.5f;  // seconds until it is nearly there

private:
    float shrinkVelocity = 0;
};

#pragma once

#include "platform/scene.h"

struct Ray {
    Vector3 origin;
    Vector3 direction;
};

// The size of the picture in pixels; the window or a test sets it.
class Screen {
public:
    static int Width();
    static int Height();
    static void SetSize(int width, int height);
};

// An orthographic camera. Screen points are pixels from the lower left corner.
class Camera : public Component {
public:
    float orthographicSize = 5;  // half the height of the view, in world units
    float nearPlane = 0.3f;
    float farPlane = 1000;
    unsigned cullingMask = ~0u;  // one bit a layer

    Ray ScreenRay(Vector2 screenPoint) const;
    Vector3 WorldToScreen(Vector3 point) const;    // z: depth before the camera
    Vector3 WorldToViewport(Vector3 point) const;  // 0 to 1 across the view
    Ray ViewportRay(Vector2 viewportPoint) const;

    // The camera that shows the world: of those that see layer 0, the one switched on last.
    static Ref<Camera> Main();

    void OnEnable() override;
    void OnDisable() override;
};

// A box around an object's place that rays can hit.
class BoxCollider : public Component {
public:
    Vector3 center;
    Vector3 size{1, 1, 1};

    void OnEnable() override;
    void OnDisable() override;
};

struct RayHit {
    Ref<SceneObject> object;
    Vector3 point;
    float distance = 0;
};

// The nearest collider of the given layers that a ray hits; no object when there is none. The ray's
// direction has length 1.
RayHit CastRay(const Ray& ray, unsigned layers = ~0u, float reach = 1e9f);
// All of them, the nearest first.
std::vector<RayHit> CastRayThrough(const Ray& ray, unsigned layers = ~0u, float reach = 1e9f);

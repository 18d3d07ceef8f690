/*
 * Turns screen points into rays and world points into screen points, and finds the boxes that a
 * ray meets. Cameras and colliders stand in lists while they are enabled, in the order of
 * switching on, which decides between equals. The size given to SetSize shapes the view, so
 * results hold for the size at the time of the call.
 */
#include "platform/camera.h"

#include <algorithm>
#include <cmath>

namespace {

int screenWidth = 720;
int screenHeight = 1280;

// Those that take part. They live to the end of the process.
std::vector<Camera*>& cameras = *new std::vector<Camera*>;
std::vector<BoxCollider*>& colliders = *new std::vector<BoxCollider*>;

// Where a ray enters the slab between -half and half along one axis, and where it leaves it.
bool NarrowToSlab(float origin, float direction, float half, float& enter, float& leave) {
    // A ray along the slab never crosses its sides: it is inside all the way or misses. Otherwise,
    // with half 1, origin -3 and direction 1, it enters at 2 and leaves at 4.
    if (direction == 0) return std::fabs(origin) <= half;
    float first = (-half - origin) / direction;
    float second = (half - origin) / direction;
    enter = std::max(enter, std::min(first, second));
    leave = std::min(leave, std::max(first, second));
    return enter <= leave;
}

// How far along the ray it enters the box, or -1. A ray that starts inside does not hit.
float Distance(const Ray& ray, const BoxCollider& box) {
    const SceneObject& object = box.Owner();
    Vector3 start = object.InverseTransformPoint(ray.origin);
    // As the difference of two points, the direction takes in the scale of the object, so
    // distances along it are still those along the world ray.
    Vector3 direction = object.InverseTransformPoint(ray.origin + ray.direction) - start;
    start = start - box.center;
    // Below 0, so that a ray starting inside, with its entries all behind it, ends with a negative
    // value and is told from a hit at 0.
    float enter = -1;
    float leave = 1e30f;
    bool hits = direction.SquaredLength() > 0 &&  // nothing of an object shrunk to a point is hit
                NarrowToSlab(start.x, direction.x, box.size.x / 2, enter, leave) &&
                NarrowToSlab(start.y, direction.y, box.size.y / 2, enter, leave) &&
                NarrowToSlab(start.z, direction.z, box.size.z / 2, enter, leave);
    return hits && enter >= 0 ? enter : -1;
}

}

int Screen::Width() { return screenWidth; }

int Screen::Height() { return screenHeight; }

void Screen::SetSize(int width, int height) {
    screenWidth = width;
    screenHeight = height;
}

void Camera::OnEnable() { cameras.push_back(this); }

void Camera::OnDisable() { std::erase(cameras, this); }

Ref<Camera> Camera::Main() {
    for (auto camera = cameras.rbegin(); camera != cameras.rend(); ++camera)
        if ((*camera)->cullingMask & 1) return *camera;
    return nullptr;
}

Ray Camera::ScreenRay(Vector2 screenPoint) const {
    return ViewportRay({screenPoint.x / float(screenWidth), screenPoint.y / float(screenHeight)});
}

Ray Camera::ViewportRay(Vector2 viewportPoint) const {
    float height = 2 * orthographicSize;
    // At 720 by 1280 pixels and an orthographicSize of 5, the view is 10 high and 5.625 wide.
    float width = height * float(screenWidth) / float(screenHeight);
    Quaternion turn = Owner().Rotation();
    Vector3 inView{(viewportPoint.x - 0.5f) * width, (viewportPoint.y - 0.5f) * height, nearPlane};
    return {Owner().Position() + turn * inView, turn * Vector3{0, 0, 1}};
}

Vector3 Camera::WorldToViewport(Vector3 point) const {
    float height = 2 * orthographicSize;
    float width = height * float(screenWidth) / float(screenHeight);
    Vector3 inView = Owner().Rotation().Inverse() * (point - Owner().Position());
    return {inView.x / width + 0.5f, inView.y / height + 0.5f, inView.z};
}

Vector3 Camera::WorldToScreen(Vector3 point) const {
    Vector3 inView = WorldToViewport(point);
    return {inView.x * float(screenWidth), inView.y * float(screenHeight), inView.z};
}

void BoxCollider::OnEnable() { colliders.push_back(this); }

void BoxCollider::OnDisable() { std::erase(colliders, this); }

std::vector<RayHit> CastRayThrough(const Ray& ray, unsigned layers, float reach) {
    std::vector<RayHit> hits;
    // Goes from the back, so that at equal distances, which the stable sort leaves in their order,
    // the collider switched on last comes first.
    for (auto place = colliders.rbegin(); place != colliders.rend(); ++place) {
        const BoxCollider* box = *place;
        if (!(layers >> box->Owner().Layer() & 1)) continue;
        const float distance = Distance(ray, *box);
        if (distance >= 0 && distance <= reach)
            hits.push_back({&box->Owner(), ray.origin + ray.direction * distance, distance});
    }
    std::ranges::stable_sort(hits, {}, &RayHit::distance);
    return hits;
}

RayHit CastRay(const Ray& ray, unsigned layers, float reach) {
    const std::vector<RayHit> hits = CastRayThrough(ray, layers, reach);
    // A miss has distance 0 as well, so callers have to look at the object.
    return hits.empty() ? RayHit{} : hits.front();
}

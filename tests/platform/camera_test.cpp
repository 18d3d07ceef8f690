/*
 * Checks the geometry between screen and world: turning points into pixels and back, choosing the
 * camera that shows the world, and finding what a ray hits. The scenes are a few bare objects,
 * placed so that the expected numbers can be worked out by hand.
 */
#include "platform/camera.h"

#include <gtest/gtest.h>

namespace {

TEST(Camera, ConvertsBetweenScreenAndWorld) {
    Screen::SetSize(720, 1280);
    Ref<SceneObject> object = SceneObject::Create("Camera");
    Ref<Camera> camera = object->AddComponent<Camera>();
    // Half the height of the view in units. On a screen of 720 by 1280 half the width is then 8 *
    // 720 / 1280 = 4.5, which puts the point 4.5 to the right exactly on the edge.
    camera->orthographicSize = 8;
    object->SetPosition({10, 20, -10});
    object->SetRotation(Quaternion::Euler({45, 0, 0}));
    Vector3 ahead = object->Position() + object->Forward() * 5;
    EXPECT_EQ(camera->WorldToScreen(ahead), (Vector3{360, 640, 5}));
    EXPECT_EQ(camera->WorldToViewport(ahead + object->Right() * 4.5f), (Vector3{1, 0.5f, 5}));
    EXPECT_EQ(camera->WorldToViewport(ahead - object->Up() * 8), (Vector3{0.5f, 0, 5}));
    // A negative depth is how a point behind the camera can be told from one before it.
    EXPECT_LT(camera->WorldToViewport(object->Position() - object->Forward()).z, 0);
    for (Vector2 point : {Vector2{0, 0}, {720, 1280}, {100, 900}}) {
        Ray ray = camera->ScreenRay(point);
        EXPECT_EQ(ray.direction, object->Forward());
        // All rays run parallel, so any distance along one, here 3, leads back to the same pixel.
        Vector3 seen = camera->WorldToScreen(ray.origin + ray.direction * 3);
        EXPECT_NEAR(seen.x, point.x, 0.01f);
        EXPECT_NEAR(seen.y, point.y, 0.01f);
    }
}

TEST(Camera, TheOneSwitchedOnLastShowsTheWorld) {
    EXPECT_FALSE(Camera::Main());
    Ref<Camera> first = SceneObject::Create("first")->AddComponent<Camera>();
    Ref<Camera> second = SceneObject::Create("second")->AddComponent<Camera>();
    Ref<Camera> interface = SceneObject::Create("interface")->AddComponent<Camera>();
    // A camera that sees nothing but layer 5 is passed over, although it was switched on last.
    interface->cullingMask = 1u << 5;
    EXPECT_EQ(Camera::Main(), second);
    second->Owner().SetActive(false);
    EXPECT_EQ(Camera::Main(), first);
}

TEST(Rays, HitTheNearestColliderOfTheirLayers) {
    auto box = [](const char* name, Vector3 place, Vector3 size) {
        Ref<SceneObject> object = SceneObject::Create(name);
        object->SetPosition(place);
        object->AddComponent<BoxCollider>()->size = size;
        return object;
    };
    // Its top is at height 3, so a ray from 10 meets it after 7 units and a reach of 6 is too
    // short. The far box lies below it and is hit whenever this one is not.
    Ref<SceneObject> near = box("near", {0, 2, 0}, {2, 2, 2});
    Ref<SceneObject> far = box("far", {0, -5, 0}, {20, 1, 20});
    Ray down{{0.5f, 10, 0.5f}, {0, -1, 0}};
    RayHit hit = CastRay(down);
    EXPECT_EQ(hit.object, near);
    EXPECT_FLOAT_EQ(hit.distance, 7);
    EXPECT_EQ(hit.point, (Vector3{0.5f, 3, 0.5f}));
    EXPECT_FALSE(CastRay(down, ~0u, 6).object) << "out of reach";
    EXPECT_FALSE(CastRay({{0, 10, 0}, {0, 1, 0}}).object) << "behind the ray";
    EXPECT_EQ(CastRay({{0, 2, 0}, {0, -1, 0}}).object, far) << "a ray that starts inside";

    near->SetRotation(Quaternion::Euler({0, 45, 0}));
    // A box 2 wide reaches 1 from its middle, but turned by 45 degrees its corner reaches 1.41,
    // beyond the 1.3 of this ray.
    EXPECT_EQ(CastRay({{1.3f, 10, 0}, {0, -1, 0}}).object, near) << "the corner of a turned box";
    near->SetLayer(3, false);
    EXPECT_EQ(CastRay(down, ~(1u << 3)).object, far);
    near->GetComponent<BoxCollider>()->SetEnabled(false);
    EXPECT_EQ(CastRay(down).object, far);
    SceneObject::Destroy(far);
    EXPECT_FALSE(CastRay(down).object);
}

}

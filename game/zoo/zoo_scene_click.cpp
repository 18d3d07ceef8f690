#include "game/zoo/zoo_scene_click.h"

#include "framework/orthographic_camera.h"
#include "game/zoo/zoo_messages.h"
#include "platform/input.h"
#include "ui/framework/ui_root.h"

using Tessel::OrthographicCamera::FingerCamera;

namespace Game {

namespace {

constexpr float farthest = 10;  // square pixels that a finger may slide in a tap

bool IsTap(Vector2 slid) { return Dot(slid, slid) <= farthest; }

// A tap goes through an animal to its little zoo, and through everything else that does not answer.
Ref<SceneObject> HitAt(Vector2 place) {
    const auto* camera = FingerCamera::GetInstance();
    if (!camera || !camera->cacheCam) return nullptr;
    Ray ray = camera->cacheCam->ScreenRay(place);
    while (true) {
        const RayHit hit = CastRay(ray);
        if (!hit.object || hit.object->GetComponent<ZooSceneClickTag>()) return hit.object;
        ray.origin = hit.point + ray.direction * 0.01f;
    }
}

void Report(Ref<SceneObject> hit) {
    if (!hit) return;
    if (const Ref<ZooSceneClickTag> tag = hit->GetComponent<ZooSceneClickTag>())
        ZooSceneClick::OnCliked(*tag);
}

}

void ZooSceneClick::Tick_Editor() {
    const bool isUp = Input::PointerWentUp(), isDown = Input::PointerWentDown();
    if (!isUp && !isDown) return;
    // While the pages get no fingers, neither does the scene.
    if (!UIRoot::Instance().m_Sys->Active()) return;
    const Vector2 place = Input::PointerPosition();
    if (Ui::Raycast(place)) return;
    if (isDown) lastFingerDownPos3D = {place.x, place.y, 0};
    if (isUp && IsTap(place - Vector2{lastFingerDownPos3D.x, lastFingerDownPos3D.y}))
        Report(HitAt(place));
}

void ZooSceneClick::OnCliked(const ZooSceneClickTag& tag) {
    MessageCenter::PenguinSceneClicked::Send(tag.clickedType, tag.littleZooID);
}

// Dormant: not used by the zoo as it is.

void ZooSceneClick::Tick_Mobile() {
    if (!UIRoot::Instance().m_Sys->Active()) return;
    Ref<SceneObject> hit;
    for (const Touch& touch : Input::Touches()) {
        if (touch.finger < 0 || Ui::Raycast(touch.position)) continue;
        const Touch& first = Input::Touches().front();
        if (first.phase == Touch::Phase::Began) {
            lastFingerDownPos2D = first.position;
            return;
        }
        if (first.phase != Touch::Phase::Ended) continue;
        if (!IsTap(first.position - lastFingerDownPos2D)) return;
        pos = {first.position.x, first.position.y, 0};
        hit = HitAt(first.position);
        if (hit) break;
    }
    Report(hit);
}

}

#include "game/zoo/zoo_scene_click.h"

#include "framework/orthographic_camera.h"
#include "game/zoo/zoo_messages.h"
#include "platform/gesture.h"
#include "ui/framework/ui_root.h"

#include <algorithm>
#include <limits>

using Tessel::OrthographicCamera::FingerCamera;

namespace Game {

namespace {

// How far a place is from the middle of a bubble's picture, in pixels.
float DistanceTo(const SceneObject& bubble, Vector2 place) {
    const Ui::Area area = Ui::AreaOf(bubble.GetComponentInChildren<Canvas>()->Owner());
    return (place - (area.low + area.high) * 0.5f).Length();
}

// A tap goes through an animal to its little zoo, and through everything else that does not answer.
// Bubbles crowd before each other: of those under the finger the one whose picture is nearest is
// meant.
Ref<ZooSceneClickTag> HitAt(Vector2 place) {
    const auto* camera = FingerCamera::GetInstance();
    if (!camera || !camera->cacheCam) return nullptr;
    Ref<ZooSceneClickTag> meant;
    float nearest = std::numeric_limits<float>::max();
    for (const RayHit& hit : CastRayThrough(camera->cacheCam->ScreenRay(place))) {
        const Ref<ZooSceneClickTag> tag = hit.object->GetComponent<ZooSceneClickTag>();
        if (!tag) continue;
        if (tag->clickedType >= ClickedType::LittleZoo) return meant ? meant : tag;
        const float distance = DistanceTo(*hit.object, place);
        if (distance < nearest) meant = tag;
        nearest = std::min(distance, nearest);
    }
    return meant;
}

}

void ZooSceneClick::Tick_Editor() {
    // While the pages get no fingers, neither does the scene.
    if (!UIRoot::Instance().m_Sys->Active()) return;
    for (const Vector2 place : Gestures::Taps())
        if (const Ref<ZooSceneClickTag> tag = HitAt(place)) OnCliked(*tag);
}

void ZooSceneClick::OnCliked(const ZooSceneClickTag& tag) {
    MessageCenter::PenguinSceneClicked::Send(tag.clickedType, tag.littleZooID);
}

}

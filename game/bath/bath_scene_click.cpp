/*
 * Turns finger taps into messages. A sign under the finger wins; otherwise a ray from the main
 * camera finds the scene object, whose tags tell a building from a red packet. During the forced
 * tutorial a building that the current step does not name stays silent, and a tap on the right one
 * also sends the message that leads to the next step.
 */
#include "game/bath/bath_scene_click.h"

#include "game/bath/bath_scene_tags.h"
#include "game/bath/model_red_package.h"
#include "game/core/game_messages.h"
#include "game/core/guide_driver.h"
#include "game/core/loading_mgr.h"
#include "platform/camera.h"
#include "platform/gesture.h"
#include "tables/bath/bath_guide.h"
#include "ui/framework/ui_root.h"

namespace Game {

using namespace MessageCenter;

void BathSceneClick::Tick(int) {
    // While the pages get no fingers, neither does the scene.
    if (!UIRoot::Instance().m_Sys->Active()) return;
    for (const Vector2 place : Gestures::Taps()) OnTap(place);
}

void BathSceneClick::OnTap(Vector2 place) {
    if (const auto sign = BathSceneClickTagManager::GetInstance()->SignAt(place))
        return OnCliked(*sign);
    const Ref<Camera> camera = Camera::Main();
    const Ref<SceneObject> hit = camera ? CastRay(camera->ScreenRay(place)).object : nullptr;
    if (!hit) return;
    if (const Ref<BathSceneClickTag> building = hit->GetComponent<BathSceneClickTag>())
        OnCliked(*building);
    if (const Ref<BathRedPackageClickTag> package = hit->GetComponent<BathRedPackageClickTag>())
        BathRedPackageClicked::Send(package->id);
}

void BathSceneClick::OnCliked(const BathSceneClickTag& tag) {
    const GuideDriver& guide = GuideDriver::Get();
    const Config::bath_guideCell* step = nullptr;
    if (!GuideDriver::ForceGuideFinished() && LoadingMgr::Inst()->isExcuteGuide) {
        if (!guide.IsCanClickSceneArea()) return;
        step = guide.guideCell();
        // targetName holds the number as text, so a step for building 1003 must say "1003".
        // Without a current step any building passes.
        if (step && step->targetName != std::to_string(tag.building)) return;
    }
    BathSceneClicked::Send(tag.clickedType, tag.building);
    if (step)
        Tessel::MessageInt::Send(GameMessageDefine::EnterNextGuideByClickSceneArea, tag.building);
}

}

#include "game/bath/bath_scene_click.h"

#include "game/bath/bath_scene_tags.h"
#include "game/bath/model_red_package.h"
#include "game/core/game_messages.h"
#include "game/core/guide_driver.h"
#include "game/core/loading_mgr.h"
#include "platform/camera.h"
#include "platform/input.h"
#include "tables/bath/bath_guide.h"
#include "ui/framework/ui_root.h"

namespace Game {

using namespace MessageCenter;

void BathSceneClick::Tick(int) {
    const bool isUp = Input::PointerWentUp();
    if (!isUp && !Input::PointerWentDown()) return;
    const Vector2 place = Input::PointerPosition();
    // While the pages get no fingers, neither does the scene.
    if (!UIRoot::Instance().m_Sys->Active() || Ui::Raycast(place)) return;
    if (!isUp) {
        lastFingerDownPos = place;
        return;
    }
    const Ref<Camera> camera = Camera::Main();
    if (!camera) return;
    constexpr float farthest = 10;  // square pixels that a finger may slide in a tap
    const Vector2 slid = place - lastFingerDownPos;
    const bool isTap = Dot(slid, slid) <= farthest;
    if (const auto sign = BathSceneClickTagManager::GetInstance()->SignAt(place); sign && isTap)
        return OnCliked(*sign);
    const Ref<SceneObject> hit = CastRay(camera->ScreenRay(place)).object;
    if (!hit) return;

    const Ref<BathSceneClickTag> building = hit->GetComponent<BathSceneClickTag>();
    if (building && isTap) OnCliked(*building);
    if (const Ref<BathRedPackageClickTag> package = hit->GetComponent<BathRedPackageClickTag>())
        BathRedPackageClicked::Send(package->id);
}

void BathSceneClick::OnCliked(const BathSceneClickTag& tag) {
    const GuideDriver& guide = GuideDriver::Get();
    const Config::bath_guideCell* step = nullptr;
    if (!GuideDriver::ForceGuideFinished() && LoadingMgr::Inst()->isExcuteGuide) {
        if (!guide.IsCanClickSceneArea()) return;
        step = guide.guideCell();
        if (step && step->targetName != std::to_string(tag.building)) return;
    }
    BathSceneClicked::Send(tag.clickedType, tag.building);
    if (step)
        Tessel::MessageInt::Send(GameMessageDefine::EnterNextGuideByClickSceneArea, tag.building);
}

}

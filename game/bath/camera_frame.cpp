/*
 * Sizes the scene camera after one of several frame cameras, picked by the number of services in
 * the current stage. OnCreate sets the size at once, and a CreateServiceReply later goes through
 * Widen, which leaves the change to EasyCameraZoom. Both work out the size with SizeOf, so they
 * agree for the same frame and screen.
 */
#include "game/bath/camera_frame.h"

#include "framework/message_manager.h"
#include "game/core/bath_player_data.h"
#include "game/core/global_data_manager.h"
#include "platform/text.h"
#include "ui/framework/easy_camera_zoom.h"

#include <algorithm>
#include <utility>

namespace Game {

using MessageCenter::GameMessageDefine;
using Tessel::MessageManager;

static float ShapeOfScreen() { return float(Screen::Width()) / float(Screen::Height()); }

// A frame is as wide as a screen of 9 to 16. Longer ones see more above and below instead of less
// at the sides.
static float SizeOf(const Camera& frame) {
    // A screen of 1080 to 2400 has the shape 0.45, and 0.5625 / 0.45 = 1.25 turns a size of 10
    // into 12.5. On a wider screen the quotient falls below 1 and the frame's size is kept.
    constexpr float usual = 9.0f / 16;
    return frame.orthographicSize * std::max(usual / ShapeOfScreen(), 1.0f);
}

void CameraFrame::OnCreate() {
    MessageManager::GetInstance()->Regist<&CameraFrame::OnCreateServiceReply>(
        GameMessageDefine::CreateServiceReply, this);
    const Ref<Camera> frame = Frame();
    if (!frame) return;
    Owner().GetComponent<Camera>()->orthographicSize = SizeOf(*frame);
    shape = ShapeOfScreen();
    Owner().Parent()->Child("cameraFoucs")->SetPosition(frame->Owner().Position());
}

void CameraFrame::OnDestroy() {
    MessageManager::GetInstance()->UnRegist<&CameraFrame::OnCreateServiceReply>(
        GameMessageDefine::CreateServiceReply, this);
}

void CameraFrame::OnUpdate(float) {
    if (std::exchange(shape, ShapeOfScreen()) != shape) Widen();
}

void CameraFrame::OnCreateServiceReply(MessageCenter::SetDetailValueOfPlayerData&) { Widen(); }

void CameraFrame::Widen() {
    if (const Ref<Camera> frame = Frame())
        Owner().GetComponent<EasyCameraZoom>()->WidenTo(SizeOf(*frame));
}

Ref<Camera> CameraFrame::Frame() const {
    const auto& save = Hub().bathPlayerData;
    const auto stage = save ? save->GetBathStageData(save->sceneID) : nullptr;
    // Without a save, a stage or a service the count is 0, which is raised to 1 so that frame_1 is
    // used. Three services ask for frame_3.
    const std::size_t services = stage ? stage->GetServiceList().size() : 0;
    const Ref<SceneObject> frame =
        Owner().Parent()->Child(Format("frame_{0}", int(std::max<std::size_t>(services, 1))));
    return frame ? frame->GetComponent<Camera>() : nullptr;
}

}

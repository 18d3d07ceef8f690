/*
 * Tells whether a world point is on screen and which ground the view covers. The camera is fetched
 * only when FinishedInitCamera arrives, because EasyCameraMove has none to give before it is
 * initialized.
 */
#include "ui/framework/camer_view_zone.h"

#include "framework/message_manager.h"
#include "game/core/game_message_define.h"
#include "ui/framework/camera_math_util.h"
#include "ui/framework/easy_camera_move.h"

using Tessel::MessageManager;
using ID = Game::MessageCenter::GameMessageDefine;

void CamerViewZone::OnCreate() {
    SingletonMono::OnCreate();
    MessageManager::GetInstance()->Regist<&CamerViewZone::OnFinishedInitCamera>(
        ID::FinishedInitCamera, this);
}

void CamerViewZone::OnDestroy() {
    SingletonMono::OnDestroy();
    MessageManager::GetInstance()->UnRegist<&CamerViewZone::OnFinishedInitCamera>(
        ID::FinishedInitCamera, this);
}

void CamerViewZone::OnFinishedInitCamera(Tessel::MessageCenter::Message&) {
    cam = EasyCameraMove::GetInstance()->CurrentCamera();
}

bool CamerViewZone::IsPointInView(Vector3 pos) const {
    if (!cam) return false;
    const Vector3 v = cam->WorldToViewport(pos);
    // Viewport x and y run from 0 to 1 across the screen; z is the depth, so points behind the
    // camera or past its far plane fail.
    return v.x >= 0 && v.x <= 1 && v.y >= 0 && v.y <= 1 && v.z >= 0 && v.z <= cam->farPlane;
}

std::array<Vector3, 4> CamerViewZone::viewPointList() const {
    auto corner = [this](float x, float y) {
        // Without a camera all four corners are zero.
        return cam ? CameraMathUtil::GetPointInPlane(cam->ViewportRay({x, y})) : Vector3{};
    };
    return {corner(1, 1), corner(0, 1), corner(0, 0), corner(1, 0)};
}

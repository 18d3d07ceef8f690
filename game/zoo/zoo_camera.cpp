/*
 * Keeps the zoo camera inside a four-cornered area on the ground. Loading a scene places the
 * camera and resets the area, and opening a little zoo may push its upper side outwards. A drag is
 * tested by CouldMoveTo; WhenCannotMoveTo turns a refused one into a move along the border and,
 * for NormalPlus, leaves a flag that OnUpdate_NormalPlus picks up. In the editor the corners come
 * from markers and the camera is not held in.
 */
#include "game/zoo/zoo_camera.h"

#include "framework/math_f.h"
#include "game/core/global_data_manager.h"
#include "game/core/loading_mgr.h"
#include "game/zoo/zoo_game_scene_data.h"
#include "tables/zoo/global.h"
#include "tables/zoo/group.h"

using Game::MessageCenter::GameMessageDefine;
using Tessel::Math_F;
using Tessel::OrthographicCamera::DragType;
using Tessel::OrthographicCamera::TraceCamera;

namespace Game {

static bool IsEditor() {
    // Without a loading manager it counts as the running game.
    const LoadingMgr* loading = LoadingMgr::Inst();
    return loading && loading->runTimeLoaderType == RunTimeLoaderType::Editor;
}

void ZooCamera::Init() {
    BuildingViewRatioY = [] { return Constants().BuildingViewRatioY; };
    if (IsEditor()) SetRange();
    // OnDestroy must undo each registration made here, or the bus would keep a receiver that is
    // gone.
    auto* bus = Tessel::MessageManager::GetInstance();
    bus->Regist<&ZooCamera::OnLoadZooSceneFinished>(GameMessageDefine::LoadZooSceneFinished, this);
    bus->Regist<&ZooCamera::OnBroadcastOpenNewLittleZoo>(
        GameMessageDefine::BroadcastOpenNewLittleZoo, this);
}

void ZooCamera::OnDestroy() {
    auto* bus = Tessel::MessageManager::GetInstance();
    bus->UnRegist<&ZooCamera::OnLoadZooSceneFinished>(GameMessageDefine::LoadZooSceneFinished,
                                                      this);
    bus->UnRegist<&ZooCamera::OnBroadcastOpenNewLittleZoo>(
        GameMessageDefine::BroadcastOpenNewLittleZoo, this);
    FingerCamera::OnDestroy();
}

// A camera that was led to a building stays there until a finger drags it away.
void ZooCamera::OnUpdate_NormalPlus() {
    if (!Gestures::Swipes().empty())
        if (auto* trace = TraceCamera::GetInstance()) trace->FinishTrace();
    // Reads and clears the flag in one step, so each stop at the border restarts the smoothing
    // countdown once, before the base class updates.
    if (std::exchange(isAtBorder, false)) {
        DragSmoothCD.ResetOrg(dragSmoothDurationMS);
        DragSmoothCD.Run();
    }
    FingerCamera::OnUpdate_NormalPlus();
}

void ZooCamera::OnLoadZooSceneFinished(Message&) {
    const View view = firstView.value_or(View{editorInitPos, minOrthographicSize});
    cacheTrans->SetPosition(view.place);
    cacheCam->orthographicSize = view.size;
    // The drag target moves along with the camera, so no target from before the load remains.
    dragMoveTo = view.place;
    if (!IsEditor()) {
        // Drops the growth of an earlier scene. RebuildArea has to follow, as cameraArea is only a
        // copy of the corners.
        gameCamLeftUpPos = editorCamLeftUpPos;
        gameCamRightUpPos = editorCamRightUpPos;
        offset = 0;
    }
    RebuildArea();
    if (Ref<SceneObject> markers = SceneObject::Find("camer_range")) markers->SetActive(false);
}

void ZooCamera::OnBroadcastOpenNewLittleZoo(MessageCenter::BroadcastOpenNewLittleZoo& message) {
    if (message.isTriggerExtend) WhenExtendScene(message.triggerLoadGroupID);
}

// Moves the two upper corners towards smaller x: from -20, a groundsize of 10 gives -30. The shift
// adds up, so a group should be passed once per loaded scene.
void ZooCamera::WhenExtendScene(int groupID) {
    if (!IsEditor()) {
        const float length = Config::groupConfig::getInstace().Row(groupID).groundsize;
        gameCamLeftUpPos.x -= length;
        gameCamRightUpPos.x -= length;
    }
    RebuildArea();
}

void ZooCamera::RebuildArea() {
    cameraArea.clear();
    // The corners go round the outline, so neighbours in the list form an edge. WhenCannotMoveTo
    // relies on this order too.
    for (Vector3 corner :
         {editorCamLeftDownPos, gameCamLeftUpPos, gameCamRightUpPos, editorCamRightDownPos})
        cameraArea.push_back(Math_F::Vector3_2D(corner));
}

Vector3 ZooCamera::DragOf(Vector2 deltaMove) const {
    auto ground = [this](Vector2 pixel) {
        const Ray ray = cacheCam->ScreenRay(pixel);
        return Math_F::GetIntersectWithLineAndGround(ray.origin, ray.direction);
    };
    // The rays of an orthographic camera are parallel, so the ground distance between two pixels
    // is the same wherever the finger is. Measuring from pixel zero is therefore enough.
    return ground(deltaMove) - ground({});
}

bool ZooCamera::CouldMoveTo(Vector2 moveTo) {
    return IsEditor() || Math_F::IsPointInPolygon(moveTo, cameraArea);
}

// It glides along the border: at a corner along the edge that leaves it, else in the direction of
// the drag.
void ZooCamera::WhenCannotMoveTo(Vector2 moveTo) {
    constexpr float near = 0.5f;
    const Vector3 place = cacheTrans->Position();
    const Vector2 from = Math_F::Vector3_2D(place);
    const Vector2 direction = (moveTo - from).Normalized();
    Vector2 start, end;
    int idxStart = 0, idxEnd = 0;
    // Looks half a unit ahead in the direction of the drag and takes the nearest border point,
    // with the ends of its edge.
    const Vector2 foot = Math_F::GetClosestCrossPoint(from + direction * near, cameraArea, start,
                                                      idxStart, end, idxEnd);
    if (dragType == DragType::Normal) {
        // The flat y of foot is the world's z; the camera keeps its height.
        cacheTrans->SetPosition({foot.x, place.y, foot.y});
        return;
    }
    if (dragType != DragType::NormalPlus) Fail("不支持滑动类型{0}", int(dragType));
    Vector2 along = (end - start).Normalized();
    // Turns the edge to the side the drag leans to: for an edge (1, 0) and a direction (-0.6, 0.8)
    // the product is -0.6, so it glides along (-1, 0).
    if (Dot(direction, along) < 0) along = along * -1;
    for (std::size_t i = 0; i < cameraArea.size(); ++i) {
        if (!Math_F::Approximate2D(cameraArea[i], foot, near)) continue;
        // Near a corner this replaces the direction chosen above. The remainder closes the
        // outline: after corner 3 comes corner 0.
        along = (cameraArea[(i + 1) % cameraArea.size()] - cameraArea[i]).Normalized();
        break;
    }
    dragSmoothDir = along * crossSensitivity;
    isAtBorder = true;
}

void ZooCamera::OnPinch(const Pinch& gesture) {
    if (!IsEditor() && !(LoadingMgr::Inst() && LoadingMgr::Inst()->debugCamera)) {
        FingerCamera::OnPinch(gesture);
        return;
    }
    if (gesture.phase == Pinch::Phase::Started) pinching = true;
    if (gesture.phase == Pinch::Phase::Ended) pinching = false;
    // Dividing by PixelsPerCm makes the zoom depend on how far the fingers move, not on the
    // screen's resolution. Spreading them shrinks the size, which zooms in.
    if (gesture.phase == Pinch::Phase::Changed && pinching)
        cacheCam->orthographicSize -= gesture.change / PixelsPerCm * pinchSensitivity;
}

void ZooCamera::SetRange() {
    FingerCamera::SetRange();
    // The order of the arguments decides which marker fills which corner.
    SetRangPos(SceneObject::Find("camer_range/game_pos_range"), editorCamLeftDownPos,
               gameCamLeftUpPos, gameCamRightUpPos, editorCamRightDownPos);
}

// Dormant: not used by the zoo as it is.

int ZooCamera::GetLoadGroup() const { return int(Hub().zooGameSceneData->loadGroup.size()); }

}

/*
 * Carries the scene's camera over the ground by drags, glides, locks and timed flights. Swipes
 * only shift targetPosition; OnUpdate then lets Pan bring the camera towards it and clamp it to
 * the bounds. Flights run as tweens, and the counter they share, flight, tells an older tween that
 * it may no longer move the camera. OnStart has to come first: it fetches the camera, measures its
 * distance to the ground and announces FinishedInitCamera.
 */
#include "ui/framework/easy_camera_move.h"

#include "game/core/bath_player_data.h"
#include "game/core/game_messages.h"
#include "game/core/global_data_manager.h"
#include "game/core/loading_mgr.h"
#include "platform/gesture.h"
#include "platform/tween.h"
#include "tables/bath/bath_scenebuild.h"
#include "ui/framework/camera_math_util.h"
#include "ui/framework/easy_camera_zoom.h"

#include <algorithm>
#include <cmath>

using Game::GlobalData::EasyCameraData;
using Tessel::MessageManager;
using ID = Game::MessageCenter::GameMessageDefine;

static constexpr float FollowRate = 15;   // share of the way to the finger's place, a second
static constexpr float GlideRate = 5;     // share of the speed that a glide loses, a second
static constexpr float GlideEnd = 0.05f;  // units a frame
static constexpr float FocusSpeed = 15;   // units a second

// Gives a reference into the stage data, so what OnCreateServiceReply adds to it stays there.
static EasyCameraData& SavedBounds() {
    return Hub().bathPlayerData->GetBathStageData().GetCameraData();
}

static bool IsEditor() {
    const LoadingMgr* loading = LoadingMgr::Inst();
    // Without a LoadingMgr this is false, and the saved bounds apply instead of the markers.
    return loading && loading->runTimeLoaderType == Game::RunTimeLoaderType::Editor;
}

void EasyCameraMove::OnCreate() {
    SingletonMono::OnCreate();
    // The markers are children of the camera's parent, not of the camera itself.
    const SceneObject* template_ = Owner().Parent();
    transCameraMinXMinZ = template_->Child("transCameraMinXMinZ");
    transCameraMaxXMaxZ = template_->Child("transCameraMaxXMaxZ");
    cameraFoucs = template_->Child("cameraFoucs");
    MessageManager::GetInstance()->Regist<&EasyCameraMove::OnCreateServiceReply>(
        ID::CreateServiceReply, this);
}

void EasyCameraMove::OnDestroy() {
    SingletonMono::OnDestroy();
    MessageManager::GetInstance()->UnRegist<&EasyCameraMove::OnCreateServiceReply>(
        ID::CreateServiceReply, this);
}

void EasyCameraMove::OnStart() {
    if (IsInitialized) return;
    Initialize();
    // The rest waits for the end of this flight of zero seconds, so whoever hears
    // FinishedInitCamera finds the camera in place and inside the markers.
    FocusOnWorldPointAnimated(cameraFoucs->Position(), 0, [this] {
        RepositionCamera_Editor();
        for (Ref<Transform> marker : {transCameraMinXMinZ, transCameraMaxXMaxZ, cameraFoucs})
            marker->SetActive(false);
        MessageManager::GetInstance()->Send(ID::FinishedInitCamera);
    });
}

void EasyCameraMove::Initialize() {
    IsInitialized = true;
    currentCamera = Owner().GetComponent<Camera>();
    // Measured along the line of sight through the middle of the screen. SetCameraPosition
    // restores this length after each move.
    DistanceToGround = (Owner().Position() - GroundAtScreenCenter()).Length();
    targetPosition = Owner().Position();
}

void EasyCameraMove::OnUpdate(float seconds) {
    if (ListeningEvents)
        for (const Swipe& swipe : Gestures::Swipes()) HandleOn_Swipe(swipe);
    // Following an object goes before everything else. FocusOnWorldPoint ends the swipe each
    // frame, so a drag gathers no way meanwhile.
    if (ElementLockedOn)
        FocusOnWorldPoint(ElementLockedOn->Position());
    else if (!IsLocked && status != NONE)
        Pan(seconds);
}

void EasyCameraMove::DisablePanning() {
    ListeningEvents = false;
    EndSwipe();
}

// Whoever stops listening never hears the finger lift.
void EasyCameraMove::EndSwipe() {
    status = NONE;
    lastMove = {};
    // The rest of a drag under way is ignored until a new one starts.
    lastSwipeStartOk = false;
}

void EasyCameraMove::Pan(float seconds) {
    const Vector3 place = Owner().Position();
    if (status == SWIPE) {
        // At 60 frames a second this goes 15 / 60, a quarter of the remaining way, each frame. The
        // clamp keeps a frame longer than 1/15 second from overshooting the target.
        lastMove = (targetPosition - place) * std::clamp(seconds * FollowRate, 0.0f, 1.0f);
        SetCameraPosition(place + lastMove);
    } else {
        // lastMove is a way per frame, so the glide sets out as fast as the drag last moved. At 60
        // frames a second it then loses about 8 percent each frame until it falls below GlideEnd.
        SetCameraPosition(place + lastMove);
        lastMove = lastMove * (1 - std::clamp(seconds * GlideRate, 0.0f, 1.0f));
        if (lastMove.Length() < GlideEnd) status = NONE;
    }
    // Clamped after each move, as neither a drag nor a glide looks at the bounds itself.
    if (IsEditor())
        RepositionCamera_Editor();
    else
        RepositionCamera(0, 0);
}

// The ground under the finger stays under it.
void EasyCameraMove::HandleOn_Swipe(const Swipe& swipe) {
    if (swipe.phase == Swipe::Phase::Ended) {
        status = INTERTIA;
        return;
    }
    if (swipe.phase == Swipe::Phase::Started) {
        // Where the drag begins decides for all of it: one that starts on the UI stays without
        // effect even when the finger leaves the UI.
        lastSwipeStartOk = !CheckUI(swipe.position);
        if (!lastSwipeStartOk) return;
        // Starts from where the camera is, or it would run to the target of an earlier drag.
        targetPosition = Owner().Position();
        status = SWIPE;
        // Takes the camera away from a flight under way, whose tween compares this number.
        ++flight;
    }
    // With a second finger down the movement belongs to a pinch.
    if (!lastSwipeStartOk || swipe.touches > 1) return;
    // Both places are projected with the camera as it stands now, which gives the way on the
    // ground that the finger went. The camera goes the opposite way: if the ground point goes from
    // x 2 to x 5, the target's x falls by 3.
    const Vector3 from =
        CameraMathUtil::GetPointInPlane(*currentCamera, swipe.position - swipe.movement);
    const Vector3 to = CameraMathUtil::GetPointInPlane(*currentCamera, swipe.position);
    Vector3 way = to - from;
    if (Axis == VERTICAL) way.x = 0;
    targetPosition = targetPosition - way;
}

bool EasyCameraMove::CheckUI(Vector2 screenPosition) const {
    // Without a UI camera no drag is held back.
    if (!UICamera) return false;
    const RayHit hit = CastRay(UICamera->ScreenRay(screenPosition), UICamera->cullingMask);
    return hit.object &&
           std::find(NonGUIObjects.begin(), NonGUIObjects.end(), hit.object) == NonGUIObjects.end();
}

Vector3 EasyCameraMove::GroundAtScreenCenter() const {
    return CameraMathUtil::GetPointInPlane(
        *currentCamera, {float(Screen::Width() / 2), float(Screen::Height() / 2)});
}

// Moves first and measures afterwards, since the ground point in the middle of the screen depends
// on where the camera stands. Then it slides along the line of sight: looking straight down from
// 12 with a DistanceToGround of 10, it ends at height 10.
Vector3 EasyCameraMove::SetCameraPosition(Vector3 pos) {
    Owner().SetPosition(pos);
    const Vector3 ground = GroundAtScreenCenter();
    const Vector3 place = ground + (pos - ground).Normalized() * DistanceToGround;
    Owner().SetPosition(place);
    return place;
}

Vector3 EasyCameraMove::GetCorrectedCameraPosition(Vector3 posCamera) {
    // The answer takes a real move, which is undone at once.
    const Vector3 before = Owner().Position();
    const Vector3 corrected = SetCameraPosition(posCamera);
    Owner().SetPosition(before);
    return corrected;
}

EasyCameraMove::Bounds EasyCameraMove::MarkerBounds() const {
    return {transCameraMinXMinZ->Position(), transCameraMaxXMaxZ->Position()};
}

void EasyCameraMove::RepositionCamera(float offsetX, float offsetZ) {
    Clamp(SavedBounds(), offsetX, offsetZ);
}

void EasyCameraMove::RepositionCamera_Editor() { Clamp(MarkerBounds(), 0, 0); }

// Where the bounds cross, the upper one counts.
void EasyCameraMove::Clamp(const Bounds& bounds, float offsetX, float offsetZ) {
    const Vector3 place = Owner().Position();
    Vector3 inside = place;
    // The offset counts only for a camera that is outside. With a lower bound of 5 and an offset
    // of 2, x 3 becomes 7, while x 6 stays 6.
    if (place.x < bounds.minXminZ.x) inside.x = bounds.minXminZ.x + offsetX;
    if (place.x > bounds.maxXmaxZ.x) inside.x = bounds.maxXmaxZ.x - offsetX;
    if (place.z < bounds.minXminZ.z) inside.z = bounds.minXminZ.z + offsetZ;
    if (place.z > bounds.maxXmaxZ.z) inside.z = bounds.maxXmaxZ.z - offsetZ;
    Owner().SetPosition(inside);
}

bool EasyCameraMove::HasMarkers() const { return transCameraMinXMinZ && transCameraMaxXMaxZ; }

void EasyCameraMove::RefreshBounds(Vector3& lowerBound, Vector3& upperBound) const {
    Sort(HasMarkers() ? SavedBounds() : Bounds(), lowerBound, upperBound);
}

void EasyCameraMove::RefreshBounds_Editor(Vector3& lowerBound, Vector3& upperBound) const {
    Sort(HasMarkers() ? MarkerBounds() : Bounds(), lowerBound, upperBound);
}

// Orders each axis by itself: (5, 0, -2) and (1, 0, 4) give (1, 0, -2) and (5, 0, 4).
void EasyCameraMove::Sort(const Bounds& bounds, Vector3& lower, Vector3& upper) {
    const Vector3 &a = bounds.minXminZ, &b = bounds.maxXmaxZ;
    lower = {std::min(a.x, b.x), std::min(a.y, b.y), std::min(a.z, b.z)};
    upper = {std::max(a.x, b.x), std::max(a.y, b.y), std::max(a.z, b.z)};
}

// testY checks the world's z. An axis that is not tested passes.
bool EasyCameraMove::IsValidPosition(bool testX, bool testY) const {
    Vector3 lower, upper;
    IsEditor() ? RefreshBounds_Editor(lower, upper) : RefreshBounds(lower, upper);
    const Vector3 place = Owner().Position();
    // Both ends are excluded, so a camera that Clamp has put exactly on a bound is not valid here.
    auto isInside = [](float low, float value, float high) { return low < value && value < high; };
    return (!testX || isInside(lower.x, place.x, upper.x)) &&
           (!testY || isInside(lower.z, place.z, upper.z));
}

// Walks in coarse steps to the first valid place, then halves the gap between it and the wanted
// place to get closer to the edge of the bounds.
void EasyCameraMove::IteratePosition(Vector3 optimum, Vector3 direction, bool testX, bool testY) {
    constexpr int Steps = 150;
    constexpr int Halvings = 20;
    constexpr float StepLength = 5;
    Vector3 result = Owner().Position();
    // Each test really moves the camera, so the place has to be set once more at the end.
    auto isValid = [&](Vector3 place) {
        SetCameraPosition(place);
        return IsValidPosition(testX, testY);
    };
    // Step 0 tests the optimum itself; the last one tests 745 times the direction away from it.
    int step = 0;
    while (step < Steps && !isValid(optimum + direction * (StepLength * float(step)))) ++step;
    // After a failed search the halving is skipped, and the camera goes back to where it began.
    if (step == Steps) Log::Error("IteratePosition(): Valid position not found!");
    Vector3 valid = Owner().Position();
    // Twenty halvings shrink the gap to about a millionth. A valid middle becomes the new near
    // place, an invalid one the new far end.
    for (int i = 0; i < Halvings && step < Steps; ++i) {
        const Vector3 middle = (optimum + valid) * 0.5f;
        if (isValid(middle))
            result = valid = middle;
        else
            optimum = middle;
    }
    SetCameraPosition(result);
}

void EasyCameraMove::Unlock() {
    IsLocked = false;
    ElementLockedOn = nullptr;
}

void EasyCameraMove::LockOnElement(Ref<SceneObject> element) {
    IsLocked = true;
    ElementLockedOn = element;
}

Vector3 EasyCameraMove::CalculateCameraPositionToFocusOnPoint(Vector3 worldPoint, float x,
                                                              float y) const {
    const Ray ray = currentCamera->ViewportRay({x, y});
    // The ray reaches height 0 only if it starts above and points down, or the other way round.
    // Otherwise the origin stands in for the ground point.
    const bool meetsGround = ray.origin.y * ray.direction.y < 0;
    const Vector3 focused = meetsGround ? CameraMathUtil::GetPointInPlane(ray) : Vector3{};
    // Shifts the camera by what is missing: if the screen place shows x 4 and the point is at x
    // 10, the camera goes 6 along x. The bounds are not applied here.
    return Owner().Position() + worldPoint - focused;
}

void EasyCameraMove::FocusOnWorldPoint(Vector3 worldPoint, float x, float y) {
    EndSwipe();
    // Stops a running flight from pulling the camera back on its next step.
    ++flight;
    Owner().SetPosition(CalculateCameraPositionToFocusOnPoint(worldPoint, x, y));
}

void EasyCameraMove::FocusOnWorldPointAnimated(Vector3 worldPoint, float duration,
                                               Finished onFinished) {
    FocusOnWorldPointAnimatedFree(worldPoint, 0.5f, 0.5f, duration, std::move(onFinished));
}

void EasyCameraMove::FocusOnWorldPointAnimatedFree(Vector3 worldPoint, float x, float y,
                                                   float duration, Finished onFinished) {
    MoveTo(CalculateCameraPositionToFocusOnPoint(worldPoint, x, y), duration,
           std::move(onFinished));
}

void EasyCameraMove::FocusOnWorldPointAnimatedFreeUpdate(Vector3 worldPoint, float x, float y,
                                                         float duration, Finished onStep) {
    MoveTo(CalculateCameraPositionToFocusOnPoint(worldPoint, x, y), duration, nullptr,
           std::move(onStep));
}

void EasyCameraMove::FocusOnWorldPointAnimated_Speed(Vector3 worldPoint, Finished onFinished) {
    const Vector3 target = CalculateCameraPositionToFocusOnPoint(worldPoint, 0.5f, 0.5f);
    // The time follows from the way: 30 units take 2 seconds.
    MoveTo(target, (target - Owner().Position()).Length() / FocusSpeed, std::move(onFinished));
}

// All flights go through here. The start is fixed at the call, and the camera goes from it to the
// target in a straight line.
void EasyCameraMove::MoveTo(Vector3 target, float duration, Finished onFinished, Finished onStep) {
    EndSwipe();
    const Vector3 from = Owner().Position();
    Tween{.owner = this,
          .seconds = duration,
          .onUpdate =
              [=, this, number = ++flight](float t) {
                  // A flight that was replaced no longer moves the camera, but its tween runs on,
                  // so that onStep and onFinished still reach those who wait.
                  if (number == flight) Owner().SetPosition(from + (target - from) * t);
                  if (onStep) onStep();
              },
          .onComplete = std::move(onFinished)}
        .Start();
}

EasyCameraMove::View EasyCameraMove::CurrentView() const {
    return {Owner().Position(), currentCamera->orthographicSize};
}

// Works out where the camera must stand for a point to appear at x, y once the size has changed.
// Place and size belong together; one without the other shows the point elsewhere.
EasyCameraMove::View EasyCameraMove::ViewOn(Vector3 worldPoint, float x, float y,
                                            float size) const {
    auto ground = [&](Vector2 place) {
        return CameraMathUtil::GetPointInPlane(currentCamera->ViewportRay(place));
    };
    const Vector3 middle = ground({0.5f, 0.5f});
    // An orthographic view scales around its middle. A place 4 units from the middle at size 10 is
    // only 2 units from it at size 5.
    const Vector3 shown =
        middle + (ground({x, y}) - middle) * (size / currentCamera->orthographicSize);
    return {Owner().Position() + worldPoint - shown, size};
}

void EasyCameraMove::FlyTo(const View& view, Finished onFinished) {
    const float way = (view.place - Owner().Position()).Length();
    const float growth = std::fabs(view.size - currentCamera->orthographicSize);
    // One duration for both, taken from the longer of the two: a way of 30 with a growth of 6
    // takes 2 seconds.
    const float seconds = std::max(way, growth) / FocusSpeed;
    // Needs an EasyCameraZoom on the same object.
    Owner().GetComponent<EasyCameraZoom>()->SetZoomAnimated(view.size, seconds);
    MoveTo(view.place, seconds, std::move(onFinished));
}

// Shifts the saved bounds by the values of the table row for this scene and building. Only the
// first matching row counts.
void EasyCameraMove::OnCreateServiceReply(
    Game::MessageCenter::SetDetailValueOfPlayerData& message) {
    const int building = message.detailVal;
    const int sceneID = Hub().bathPlayerData->sceneID;
    for (const auto& [key, row] : Config::bath_scenebuildConfig::getInstace().AllData) {
        if (row.scene != sceneID || row.build != building) continue;
        // Added to the lower bound, so a negative camExZ is what widens the stage here, while
        // camExX widens it when positive.
        SavedBounds().minXminZ.z += row.camExZ;
        SavedBounds().maxXmaxZ.x += row.camExX;
        return;
    }
}

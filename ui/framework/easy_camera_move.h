#pragma once

#include "framework/message_receiver.h"
#include "framework/singleton.h"
#include "game/core/game_messages.h"
#include "platform/camera.h"

#include <functional>

struct Swipe;

namespace Game::GlobalData {
struct EasyCameraData;
}

// The camera that looks down on the bath centre. A finger drags the ground along, and the camera
// glides on when it lifts; pages and the tutorial lead it to places. Fingers keep it inside the
// bounds of the stage, which grow with new services.
//
// It only ever moves along the ground: how it is turned, and how far it is from the ground, stays
// as its template has it.
class EasyCameraMove : public Tessel::Common::SingletonMono<EasyCameraMove>,
                       public Tessel::MessageReceiver {
public:
    enum enumStatus : int { NONE = 0, SWIPE = 1, INTERTIA = 2, AUTOMOVE = 3 };
    enum enumAxis : int { BOTH = 0, HORIZONTAL = 1, VERTICAL = 2 };
    using Finished = std::function<void()>;

    void OnCreate() override;
    void OnStart() override;
    void OnUpdate(float seconds) override;
    void OnEnable() override { EnablePanning(); }
    void OnDisable() override { DisablePanning(); }
    void OnDestroy() override;

    void EnablePanning() { ListeningEvents = true; }
    void DisablePanning();

    Ref<Camera> CurrentCamera() const { return currentCamera; }

    // Place the camera so that it has its distance from the ground. The second one only tells where
    // that would be.
    Vector3 SetCameraPosition(Vector3 pos);
    Vector3 GetCorrectedCameraPosition(Vector3 posCamera);

    // Bring the camera back into the bounds of the stage, or those that the template's markers
    // give. Offsets: how far inside it then is.
    void RepositionCamera(float offsetX, float offsetZ);
    void RepositionCamera_Editor();
    // The lower and the upper corner of the two, each axis in order; zero without the markers.
    void RefreshBounds(Vector3& lowerBound, Vector3& upperBound) const;
    void RefreshBounds_Editor(Vector3& lowerBound, Vector3& upperBound) const;
    bool IsValidPosition(bool testX, bool testY) const;
    // Looks from a place along a direction for the first one inside the bounds, and goes there.
    void IteratePosition(Vector3 optimum, Vector3 direction, bool testX, bool testY);

    // Held still, or on an object.
    void Lock() { IsLocked = true; }
    void Unlock();
    void LockOnElement(Ref<SceneObject> element);

    // Show a point of the world in the middle of the screen, or at a place from 0, 0 to 1, 1. A new
    // flight ends the way of the one before, and so does a finger; who waits for that one hears of
    // its end in time all the same.
    void FocusOnWorldPoint(Vector3 worldPoint, float x = 0.5f, float y = 0.5f);
    void FocusOnWorldPointAnimated(Vector3 worldPoint, float duration, Finished onFinished);
    void FocusOnWorldPointAnimatedFree(Vector3 worldPoint, float x, float y, float duration,
                                       Finished onFinished);
    void FocusOnWorldPointAnimatedFreeUpdate(Vector3 worldPoint, float x, float y, float duration,
                                             Finished onStep);
    void FocusOnWorldPointAnimated_Speed(Vector3 worldPoint, Finished onFinished);

    // Where the camera stands, and half the height of what it sees.
    struct View {
        Vector3 place;
        float size = 0;
    };
    View CurrentView() const;
    View ViewOn(Vector3 worldPoint, float x, float y, float size) const;
    void FlyTo(const View& view, Finished onFinished);  // moves and zooms together

    bool ListeningEvents = false;  // fingers move it
    bool IsInitialized = false;
    bool IsLocked = false;
    Ref<SceneObject> ElementLockedOn;
    enumStatus status = NONE;
    enumAxis Axis = BOTH;  // VERTICAL: fingers do not move it along x

    // Of the template. The markers lie beside the camera.
    float DistanceToGround = 10;
    Ref<Transform> transCameraMinXMinZ;
    Ref<Transform> transCameraMaxXMaxZ;
    Ref<Transform> cameraFoucs;                   // where it looks at first
    Ref<Camera> UICamera;                         // drags that begin on its colliders do not count
    std::vector<Ref<SceneObject>> NonGUIObjects;  // except on these

private:
    using Bounds = Game::GlobalData::EasyCameraData;

    void Initialize();
    void HandleOn_Swipe(const Swipe& swipe);
    bool CheckUI(Vector2 screenPosition) const;
    void Pan(float seconds);
    void Clamp(const Bounds& bounds, float offsetX, float offsetZ);
    Bounds MarkerBounds() const;
    static void Sort(const Bounds& bounds, Vector3& lower, Vector3& upper);
    bool HasMarkers() const;

    Vector3 GroundAtScreenCenter() const;
    Vector3 CalculateCameraPositionToFocusOnPoint(Vector3 worldPoint, float x, float y) const;
    void MoveTo(Vector3 target, float duration, Finished onFinished, Finished onStep = nullptr);
    void EndSwipe();
    void OnCreateServiceReply(Game::MessageCenter::SetDetailValueOfPlayerData& message);

    Ref<Camera> currentCamera;
    Vector3 targetPosition;  // where the drag wants the camera
    Vector3 lastMove;        // of the last frame of the drag
    bool lastSwipeStartOk = false;
    int flight = 0;  // number of the last one
};

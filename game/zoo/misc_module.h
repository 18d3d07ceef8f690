#pragma once

#include "framework/singleton.h"
#include "game/core/game_module.h"
#include "game/zoo/zoo_messages.h"
#include "platform/effects.h"
#include "platform/routine.h"
#include "ui/framework/animation_curve.h"

#include <memory>

namespace Tessel::MessageCenter {
class Message;
}

namespace Game {

namespace GlobalData {
struct PlayerData;
}

enum class FreeItemAdState : int {
    Unstart = 0,
    CoolDown = 1,
    Opening = 2,
    Opened = 3,
    Closing = 4,
    ViewOpened = 5,
};

// How far the hot-air balloon is. It outlives the scene, but not the program.
class MiscModel : public Tessel::Common::Singleton<MiscModel> {
public:
    void Init() override;  // once in a run

    std::shared_ptr<GlobalData::PlayerData> playerData() const;
    float freeItemAdCD() const;         // seconds until the next balloon
    float freeItemAdBeginTime() const;  // seconds until the first one
    bool IsTutorialComplete() const;

    bool inited = false;
    FreeItemAdState freeItemAdState = FreeItemAdState::Unstart;
    float elapseTime = 0;  // seconds on the way to the next balloon
};

// What the balloon looks like and where it shows.
struct FreeItemAdConfig {
    Ref<SceneObject> balloonTmpl;
    Vector3 balloonViewportPos{0.5f, 0.5f, 1};
    float balloonShowDuration = 1.2f;
    AnimationCurve balloonShowAnimCurve;
    float balloonLeaveDuration = 0.6f;
};

// The hot-air balloon that comes every few minutes with an offer. A tap on it opens the offer; when
// the player takes it, the balloon flies away.
class MiscModule : public GameModule {
public:
    explicit MiscModule(int orderID) : GameModule(orderID, ModuleType::Scene) {}
    void Init() override;
    void Release() override;
    void Tick(int deltaTimeMS) override;

    static Vector3 GetBalloonEndPos();  // where it hovers

private:
    using Message = Tessel::MessageCenter::Message;
    void OnPlayBalloonAD(Message& message);
    void OnPenguinSceneClicked(MessageCenter::PenguinSceneClicked& message);
    void OnAdvertTouristPageClose();
    void ShowFreeItemAdButton(bool immediate);
    Routine FinishBalloonCome(bool immediate);
    Routine FinishBalloonLeave();
    void SetTappable(bool on);

    bool clocking = false;         // counts the time until it comes
    bool positionBalloon = false;  // it hovers
    FreeItemAdConfig freeItemAdConfig;
    Ref<Transform> balloonTrans;
    Ref<Animator> balloonAnimator;
    RoutineID comeCoroutine = 0;
    RoutineID leaveCoroutine = 0;

    // Dormant: not used by the zoo as it is.

public:
    void PositionBalloonToView();  // a step towards the middle of the view
    static bool IsPointerOverUI();
};

}

/*
 * Brings a balloon with an offer into the scene from time to time. MiscModel holds the state and
 * the elapsed time beyond the end of a scene, while MiscModule has the balloon, the clock switch
 * and the coroutines of one scene. Tick waits out the time, the balloon flies in (Opening,
 * Opened), a tap opens the page (ViewOpened), and PlayBalloonAD sends the balloon off (Closing),
 * after which the wait begins again (CoolDown).
 */
#include "game/zoo/misc_module.h"

#include "framework/orthographic_camera.h"
#include "framework/run_coroutine.h"
#include "game/core/game_message_define.h"
#include "game/core/global_data_manager.h"
#include "game/zoo/player_data.h"
#include "game/zoo/zoo_scene_click.h"
#include "platform/clock.h"
#include "platform/input.h"
#include "platform/tween.h"
#include "tables/zoo/global.h"
#include "ui/framework/page_mgr.h"
#include "ui/framework/ui_root.h"

#include <array>
#include <charconv>

using Game::MessageCenter::GameMessageDefine;
using Tessel::Common::RunCoroutine;
using Tessel::OrthographicCamera::FingerCamera;

namespace Game {

namespace {

constexpr char animStateIdle[] = "HotAirBalloon_Idle";
constexpr char animStateCome[] = "HotAirBalloon_Come";
constexpr char animStateLeave[] = "HotAirBalloon_Leave";

constexpr float flightSeconds = 2.5f;  // from the sky, and back there
constexpr float skyHeight = 280;       // above any view of the place where it hovers

// Whether a state has all but ended. Each takes a second at the animator's usual speed.
bool IsPlayed(const Animator& animator) { return animator.StateSeconds() >= 0.98f; }

// The nearer to where it hovers, the slower it flies.
void PlaceOnFlight(const Animator& balloon, float left) {
    // left is the share of the way still to go, and its square makes the slowing: 1 gives a height
    // of 280, 0.5 gives 70, 0 the hovering place. Only the animated child moves, not the balloon's
    // root.
    balloon.Owner().SetLocalPosition({0, skyHeight * left * left, 0});
}

float NumberIn(std::string_view text) {
    float number = 0;
    // Text that doesn't begin with a number leaves 0. Leading blanks aren't skipped, so " 3" gives
    // 0 too.
    std::from_chars(text.data(), text.data() + text.size(), number);
    return number;
}

}

void MiscModel::Init() {
    // Takes effect once, so a later scene goes on with the state and time of the one before.
    if (std::exchange(inited, true)) return;
    freeItemAdState = FreeItemAdState::Unstart;
    elapseTime = 0;
}

std::shared_ptr<GlobalData::PlayerData> MiscModel::playerData() const { return Hub().playerData; }
float MiscModel::freeItemAdCD() const { return float(Constants().AdvertFreeItemCD); }
float MiscModel::freeItemAdBeginTime() const { return float(Constants().AdvertFreeItemTime); }
bool MiscModel::IsTutorialComplete() const { return !playerData()->playerZoo.isGuide; }

void MiscModule::Init() {
    // Must come before ShowFreeItemAdButton, which makes the balloon from this template.
    freeItemAdConfig.balloonTmpl = Assets::LoadTemplate("prefabs/HotAirBalloon");
    // The last scene may have ended while the offer was looked at, or while the balloon flew away.
    FreeItemAdState& state = MiscModel::GetInstance()->freeItemAdState;
    if (state == FreeItemAdState::ViewOpened) state = FreeItemAdState::Opened;
    if (state == FreeItemAdState::Closing) state = FreeItemAdState::CoolDown;
    if (state == FreeItemAdState::Opened || state == FreeItemAdState::Opening)
        ShowFreeItemAdButton(true);
    else
        clocking = true;
    auto* bus = Tessel::MessageManager::GetInstance();
    bus->Regist<&MiscModule::OnPlayBalloonAD>(GameMessageDefine::PlayBalloonAD, this);
    bus->Regist<&MiscModule::OnPenguinSceneClicked>(GameMessageDefine::PenguinSceneClicked, this);
}

void MiscModule::Release() {
    clocking = positionBalloon = false;
    // Both coroutines move the balloon through this module, so they are stopped before the rest is
    // taken down.
    RunCoroutine::Stop(std::exchange(comeCoroutine, 0));
    RunCoroutine::Stop(std::exchange(leaveCoroutine, 0));
    if (balloonTrans) {
        Tween::StopAll(balloonTrans);
        SetTappable(false);
    }
    Stop();
}

void MiscModule::Tick(int) {
    MiscModel& model = *MiscModel::GetInstance();
    if (!CouldRun() || !model.IsTutorialComplete()) return;
    if (clocking) {
        model.elapseTime += Clock::FrameSeconds();
        const bool isFirst = model.freeItemAdState == FreeItemAdState::Unstart;
        const bool isCounted = isFirst || model.freeItemAdState == FreeItemAdState::CoolDown;
        // The first balloon has a wait of its own. With AdvertFreeItemTime 60 and AdvertFreeItemCD
        // 180, it comes after 60 seconds, and later ones 180 seconds after the last has left.
        const float limit = isFirst ? model.freeItemAdBeginTime() : model.freeItemAdCD();
        if (isCounted && model.elapseTime >= limit) {
            model.elapseTime = 0;
            // Stopped before the balloon is made, so that no later tick sends a second one.
            clocking = false;
            ShowFreeItemAdButton(false);
        }
    }
}

void MiscModule::SetTappable(bool on) { balloonTrans->GetComponent<BoxCollider>()->SetEnabled(on); }

void MiscModule::ShowFreeItemAdButton(bool immediate) {
    balloonTrans = SceneObject::Instantiate(freeItemAdConfig.balloonTmpl);
    balloonTrans->AddComponent<ZooSceneClickTag>()->clickedType = ClickedType::Balloon;
    balloonTrans->SetPosition(GetBalloonEndPos());
    balloonAnimator = balloonTrans->Child(0)->GetComponent<Animator>();
    // 1 / 2.5 = 0.4 of the usual speed, so a state of one second lasts 2.5. StateSeconds still
    // runs from 0 to 1 and serves as the share flown.
    balloonAnimator->speed = 1 / flightSeconds;
    PlaceOnFlight(*balloonAnimator, immediate ? 0 : 1);
    // keep holds the module while the coroutine exists. This requires that a shared pointer
    // already owns the module.
    comeCoroutine = RunCoroutine::Run(
        [this, keep = shared_from_this(), immediate] { return FinishBalloonCome(immediate); });
}

Routine MiscModule::FinishBalloonCome(bool immediate) {
    MiscModel& model = *MiscModel::GetInstance();
    // If the scene ends during the flight, this state remains, and the next Init shows the balloon
    // hovering at once.
    model.freeItemAdState = FreeItemAdState::Opening;
    co_await NextFrame();
    if (!immediate) {
        // The collider is on the root, which is at the hovering place from the start, so taps must
        // wait until the balloon has arrived there.
        SetTappable(false);
        balloonAnimator->Play(animStateCome);
        while (!IsPlayed(*balloonAnimator)) {
            PlaceOnFlight(*balloonAnimator, 1 - balloonAnimator->StateSeconds());
            co_await NextFrame();
        }
        // The loop ends before the last stretch is placed: last seen at 0.97, the balloon is still
        // 280 * 0.03 * 0.03 = 0.252 too high.
        PlaceOnFlight(*balloonAnimator, 0);
        SetTappable(true);
    }
    balloonAnimator->Play(animStateIdle, 0, immediate ? 1 : 0);
    positionBalloon = true;
    model.freeItemAdState = FreeItemAdState::Opened;
}

Vector3 MiscModule::GetBalloonEndPos() {
    std::string_view text = Constants().AdvertFreeItemPos;
    std::array<float, 3> place{};
    for (std::size_t i = 0; i < place.size(); ++i) {
        const auto end = text.find(',');
        // The first two numbers must be followed by a comma, or the result is the origin.
        // "1.5,0,-20" gives all three, and whatever follows a third comma is ignored.
        if (end == std::string_view::npos && i + 1 < place.size()) return {};
        place[i] = NumberIn(text.substr(0, end));
        if (end != std::string_view::npos) text.remove_prefix(end + 1);
    }
    return {place[0], place[1], place[2]};
}

void MiscModule::OnPenguinSceneClicked(MessageCenter::PenguinSceneClicked& message) {
    MiscModel& model = *MiscModel::GetInstance();
    if (message.clickedType != ClickedType::Balloon || model.playerData()->playerZoo.isNewGuide)
        return;
    model.freeItemAdState = FreeItemAdState::ViewOpened;
    PageMgr::ShowPage("UINewIdleAdvertPage", AdTagFM::Add_Viptiming_Advert);
}

void MiscModule::OnPlayBalloonAD(Message&) {
    const bool isLeaving = MiscModel::GetInstance()->freeItemAdState == FreeItemAdState::Closing;
    // A balloon already on its way out is left alone, since a second coroutine would destroy it
    // again.
    if (balloonTrans && !isLeaving) OnAdvertTouristPageClose();
}

void MiscModule::OnAdvertTouristPageClose() {
    positionBalloon = false;
    SetTappable(false);
    MiscModel::GetInstance()->freeItemAdState = FreeItemAdState::Closing;
    leaveCoroutine =
        RunCoroutine::Run([this, keep = shared_from_this()] { return FinishBalloonLeave(); });
}

Routine MiscModule::FinishBalloonLeave() {
    balloonAnimator->Play(animStateLeave);
    while (!IsPlayed(*balloonAnimator)) {
        // The share flown is passed as the share left, which runs the arrival backwards: slow at
        // first, 70 up at half time, then faster.
        PlaceOnFlight(*balloonAnimator, balloonAnimator->StateSeconds());
        co_await NextFrame();
    }
    SceneObject::Destroy(balloonTrans);
    // Cleared because Release and OnPlayBalloonAD take a set pointer for a balloon that still
    // exists.
    balloonTrans = nullptr;
    balloonAnimator = nullptr;
    MiscModel::GetInstance()->freeItemAdState = FreeItemAdState::CoolDown;
    clocking = true;
}

// Dormant: not used by the zoo as it is.

void MiscModule::PositionBalloonToView() {
    if (!balloonTrans) return;
    const Vector3 point = freeItemAdConfig.balloonViewportPos;
    const Ray ray = FingerCamera::GetInstance()->cacheCam->ViewportRay({point.x, point.y});
    const Vector3 place = balloonTrans->Position();
    // Covers 15 hundredths of the remaining distance at each call: 100 away becomes 85, then
    // 72.25.
    balloonTrans->SetPosition(place + (ray.origin + ray.direction * point.z - place) * 0.15f);
}

bool MiscModule::IsPointerOverUI() {
    // The test for touches must precede front(), which needs at least one. Only the first touch
    // counts.
    return UIRoot::Instance().m_Sys->Active() && !Input::Touches().empty() &&
           Ui::Raycast(Input::Touches().front().position);
}

}

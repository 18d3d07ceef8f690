#include "ui/bath/guide_manager.h"

#include "framework/message_manager.h"
#include "framework/run_coroutine.h"
#include "game/bath/bath_scene_tags.h"
#include "game/bath/easy_camera_trace.h"
#include "game/bath/model_check_out.h"
#include "game/bath/model_commond.h"
#include "game/bath/model_service.h"
#include "game/bath/scene_static_data.h"
#include "game/bath/zrt_helper_manager.h"
#include "game/core/bath_player_data.h"
#include "game/core/game_manager.h"
#include "game/core/game_message_define.h"
#include "game/core/global_data_manager.h"
#include "net/ta_manager.h"
#include "platform/clock.h"
#include "platform/log.h"
#include "platform/ui/canvas.h"
#include "platform/ui/controls.h"
#include "tables/bath/bath_guide.h"
#include "ui/framework/easy_camera_move.h"
#include "ui/framework/page_mgr.h"

using Game::GlobalData::BathPlayerData;
using Tessel::MessageManager;
using Tessel::Common::RunCoroutine;
using ID = Game::MessageCenter::GameMessageDefine;

namespace Game {

using Event = Config::GuideEvent_Enum;
using Stage = Config::GuideStage_Enum;
using Trigger = Config::GuideTriggerEvent_Enum;
using Type = Config::GuideType_Enum;

namespace {

const std::string guidePage = "UIGuide_Bath";
const std::string mainPage = "UIMain_Bath";
const std::string offlinePage = "UIoffline_Bath";

const Config::bath_guideCell* GetGuideConfig(int stage, int step) {
    for (const auto& [key, row] : Config::bath_guideConfig::getInstace().AllData)
        if (row.stage == stage && row.step == step) return &row;
    return nullptr;
}

bool IsOpen(const std::string& pageName) {
    const UIPage* page = PageMgr::GetPage(pageName);
    return page && page->isActive();
}

// Something that the step lets the player build stands already.
bool IsBuilt(const Config::bath_guideCell& step) {
    constexpr int counters = 5, services = 8;
    if (step.createValue < 0) return false;
    if (step.stage == services) return Hub().modelServiceS->GetModel(step.createValue);
    const Ref<SceneObject> cashier = Hub().modelCheckOutS->GetServiceNPC(step.createValue);
    return step.stage == counters && cashier && cashier->Active();
}

// Above the guide page, which takes the taps on everything else.
void Lift(SceneObject& button, bool isLifted) {
    constexpr int above = 100;
    Ref<Canvas> canvas = button.GetComponent<Canvas>();
    if (!canvas) {
        canvas = button.AddComponent<Canvas>();
        button.AddComponent<Raycaster>();
    }
    canvas->overrideSorting = true;
    canvas->sortingOrder = above;
    canvas->SetEnabled(isLifted);
}

}

GuideManager& GuideManager::Instance() {
    static auto& instance = *new GuideManager;
    return instance;
}

bool GuideManager::CanStartTaskGuide() { return Hub().bathPlayerData->guideStage > Stage::Stage_6; }

bool GuideManager::CanStartCameraFocus() {
    return Hub().bathPlayerData->guideStage > Stage::Stage_8;
}

bool GuideManager::IsCanClickSceneArea() const {
    return !cell || cell->guideType == Type::sceneEvent || ForceGuideFinished();
}

// Steps

void GuideManager::ShowGuide(int stage, int step) {
    const Config::bath_guideCell* next = GetGuideConfig(stage, step);
    if (!next) return Log::Error("未找到引导配置数据");
    StopRoutine(waiting);
    isStepRunning = true;
    cell = next;
    TAManager::TADot("Guide", {{"Stage", stage}, {"Step", step}});
    ExecuteGuideEvent();
    EnterGuideState();
}

void GuideManager::ExecuteGuideEvent() {
    if (cell->eventType == Event::gameStop) GameManager::GetInstance()->Pause(true);
    if (cell->eventType == Event::gameRun) GameManager::GetInstance()->Pause(false);
    if (cell->eventType == Event::CameraFocus) FocusOnBuilding();
}

void GuideManager::FocusOnBuilding() {
    const int building = std::stoi(cell->targetName);
    const Vector3 place = BathSceneClickTagManager::GetInstance()->GetTagCenter(building);
    if (cell->guideType != Type::jumpToNextGuide) {
        Hub().sceneStaticData->RefreshArrowObj(true, place, BathBuilding(building));
        BathSceneSign::ShowAll(false);  // the page of the building brings them back
    }
    EasyCameraMove* camera = EasyCameraMove::GetInstance();
    camera->DisablePanning();
    // Should somebody have led it away meanwhile, the player would look in vain for the building.
    camera->FocusOnWorldPointAnimated(place, 1, [=, this] {
        camera->FocusOnWorldPoint(place);
        EnterNextStep();
    });
}

void GuideManager::EnterGuideState() {
    if (cell->eventType == Event::CreateNewScene) {
        // While the new centre is on its way, the page that sold it says so, and then closes by
        // itself. Who could not pay it any more is led there again later.
        isStepRunning = !Hub().bathPlayerData->GetReadySave();
        return;
    }
    switch (cell->guideType) {
        case Type::immediate:
        case Type::delay:
        case Type::wait:
        case Type::waitEvent: return ShowText();
        case Type::click:
        case Type::clickDelay: return IsBuilt(*cell) ? ExitCurrGuide() : PointAtButton();
        default: PageMgr::ClosePage(guidePage);
    }
    const bool isFirst = cell->step == 1 && cell->triggerEventType == Trigger::CameraFollow;
    if (cell->guideType == Type::arriveEvent && isFirst)
        EasyCameraTrace::GetInstance()->BeginTrace(0);
}

// Who comes back first takes the income of the time away, or doubles it with a video.
void GuideManager::ShowText() {
    if (!IsOpen(offlinePage)) PageMgr::ShowPage(guidePage, cell);
    waiting = RunCoroutine::Run([this]() -> Routine {
        double end = Clock::GameSeconds() + cell->time;
        while (Clock::GameSeconds() < end) {
            co_await EndOfFrame();
            if (!IsOpen(offlinePage)) continue;
            PageMgr::ClosePage(guidePage);
            while (IsOpen(offlinePage)) co_await EndOfFrame();
            PageMgr::ShowPage(guidePage, cell);
            end = Clock::GameSeconds() + cell->time;
        }
        ExitCurrGuide();
    });
}

// A page that the player asked for will open, or another one lies over the main screen.
static bool IsPageAhead() {
    return ZRTHelperManager::GetInstance()->IsPageWanted() ||
           !PageMgr::OnlyHaveOneActivePage(mainPage);
}

// Of the steps before one on a page, the last that is not on it: its button opens the page.
static int StepToPage(const Config::bath_guideCell& step) {
    int before = step.step;
    const Config::bath_guideCell* row = &step;
    while (row && row->uiName == step.uiName) row = GetGuideConfig(step.stage, --before);
    return before;
}

// Pages open late when the server is asked first. If its answer gets lost none opens, and the
// player asks for it again.
void GuideManager::PointAtButton() {
    if (IsOpen(cell->uiName)) return LiftButton();
    waiting = RunCoroutine::Run([this]() -> Routine {
        do {
            co_await EndOfFrame();
        } while (!IsOpen(cell->uiName) && IsPageAhead());
        if (IsOpen(cell->uiName))
            LiftButton();
        else
            ShowGuide(cell->stage, StepToPage(*cell));
    });
}

// Pages of buildings may have opened over the main screen since the stage began.
static void ClearMainScreen() {
    const std::vector<UIPage*> pages = PageMgr::GetActivePages();
    for (UIPage* page : pages)
        if (page->type == UIType::Fixed && page->name != mainPage) PageMgr::ClosePage(page);
}

void GuideManager::LiftButton() {
    if (cell->uiName == mainPage) ClearMainScreen();
    const Ref<SceneObject> target =
        PageMgr::GetPage(cell->uiName)->gameObject->Child(cell->targetName);
    if (!target) return;
    guideButton = target->GetComponent<Button>();
    if (!guideButton->interactable) return ExitCurrGuide();
    currUpgradeNum = 0;
    clickListener = guideButton->onClick.AddListener([this] { OnClickGuideUIBtn(); });
    Lift(*target, true);
    PageMgr::ShowPage(guidePage, cell);
}

void GuideManager::ReleaseButton() {
    if (!guideButton) return;
    guideButton->onClick.RemoveListener(clickListener);
    Lift(guideButton->Owner(), false);
    guideButton = nullptr;
    PageMgr::ClosePage(guidePage);
}

void GuideManager::OnClickGuideUIBtn() {
    const bool isMore = cell->eventType == Event::ClickMore, isBuilding = cell->createValue >= 0;
    const bool isEnough =
        isMore ? ++currUpgradeNum == cell->clickNum : cell->guideType == Type::click && !isBuilding;
    if (isEnough)
        ExitCurrGuide();
    else if (isMore || isBuilding)
        WaitForAnswer();
}

// Who has no coins for the next press goes on without it: nothing else can be tapped meanwhile.
// What the server did not build is ordered again.
void GuideManager::WaitForAnswer() {
    constexpr int redrawn = 3;  // frames until the button shows what the answer brought
    StopRoutine(waiting);
    waiting = RunCoroutine::Run([this]() -> Routine {
        for (int frames = 0; frames < redrawn; ++frames) {
            co_await NextFrame();
            if (Hub().modelCommond->orders.Any()) frames = 0;
        }
        if (!guideButton->interactable || IsBuilt(*cell)) ExitCurrGuide();
    });
}

void GuideManager::ShowNextGuide() {
    if (cell->guideType <= Type::waitEvent) ExitCurrGuide();
}

void GuideManager::RepeatPurchase() {
    if (!isStepRunning || cell->eventType != Event::CreateNewScene) return;
    ShowGuide(cell->stage, cell->step - 1);
}

void GuideManager::GoOnToNewCentre() {
    while (isStepRunning && cell->stage == Stage::Stage_9 &&
           cell->eventType != Event::CreateNewScene)
        ExitCurrGuide();
}

void GuideManager::ExitCurrGuide() {
    if (!std::exchange(isStepRunning, false)) return;
    StopRoutine(waiting);
    ExecuteTriggerEvent();
    ReleaseButton();
    const bool isLastStep =
        cell->eventType == Event::guideStageEnd || cell->eventType == Event::NewStageGuide;
    const bool isEventNext = cell->guideType == Type::delay || cell->guideType == Type::waitEvent;
    if (isLastStep || isEventNext) PageMgr::ClosePage(guidePage);
    if (isLastStep)
        FinishStage();
    else if (!isEventNext)
        EnterNextStep();
}

void GuideManager::ExecuteTriggerEvent() {
    auto* bus = MessageManager::GetInstance();
    switch (cell->triggerEventType) {
        case Trigger::CameraFollow:
        case Trigger::CameraFocusFollow:
            GameManager::GetInstance()->Pause(false);
            EasyCameraTrace::GetInstance()->BeginTrace(0);
            break;
        case Trigger::SpawnBather: bus->Send(ID::BeginSpawanBather); break;
        case Trigger::GameRun: GameManager::GetInstance()->Pause(false); break;
        case Trigger::swimmingPool: bus->Send(ID::BatherApplyFullBathPool); break;
        case Trigger::CameraEnable: EasyCameraMove::GetInstance()->EnablePanning(); break;
        default: break;
    }
}

// The player has been led to the last room and shall choose among all of them.
static void ShowCentre() {
    EasyCameraMove& camera = *EasyCameraMove::GetInstance();
    camera.FocusOnWorldPointAnimated_Speed(camera.cameraFoucs->Position(), nullptr);
}

void GuideManager::FinishStage() {
    Hub().bathPlayerData->WarpIncreaseGuide([this] {
        if (cell->stage == Stage::Stage_6 || cell->stage == Stage::Stage_8) ShowCentre();
        if (cell->eventType == Event::NewStageGuide) return ShowGuide(cell->stage + 1, 1);
        if (ForceGuideFinished()) MessageManager::GetInstance()->Send(ID::OpenMainUIBtn);
    });
}

void GuideManager::EnterNextStep() { ShowGuide(cell->stage, cell->step + 1); }

// Events

void GuideManager::EnterNextGuideFromScene(int val) {
    constexpr int whatever = 1;
    if (!cell) return;
    const bool isAwaited =
        cell->guideType == Type::arriveEvent || cell->eventType == Event::CheckOutFinish;
    if (val == whatever || (isAwaited && cell->targetName == std::to_string(val))) EnterNextStep();
}

void GuideManager::EnterNextGuideFromSceneClick(int val) {
    if (!cell || cell->guideType != Type::sceneEvent || cell->targetName != std::to_string(val))
        return;
    Hub().sceneStaticData->RefreshArrowObj(false, {});
    EnterNextStep();
}

void GuideManager::BeginNewStageGuideFromScene(int stage) {
    BathPlayerData& save = *Hub().bathPlayerData;
    if (isStepRunning || stage != save.guideStage) return;
    if (stage == Stage::Stage_9 && save.GetNumScene() > 1)
        save.WarpIncreaseGuide(nullptr);
    else
        ShowGuide(stage, 1);
}

}

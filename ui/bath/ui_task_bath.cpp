/*
 * Shows the current task, pays its reward once or through a video, and leads the player to where
 * the task goes on. Row and IsDone read the task from the save each time, so Refresh follows
 * whatever the claims have stored there. Both claims go the same way: report the finished task,
 * store the next one, book the reward, close the page. The way to a task is chosen by
 * DestinationOf and taken by OnClickBtnGo.
 */
#include "ui/bath/ui_task_bath.h"

#include "framework/math_f.h"
#include "framework/miner_big_int.h"
#include "game/bath/bath_scene_tags.h"
#include "game/bath/model_service.h"
#include "game/bath/zrt_helper_manager.h"
#include "game/core/bath_player_data.h"
#include "game/core/game_message_define.h"
#include "game/core/global_data_manager.h"
#include "net/client_messages.h"
#include "net/game_server.h"
#include "net/server_messages.h"
#include "net/ta_manager.h"
#include "platform/log.h"
#include "tables/bath/bath_task.h"
#include "tables/common/TAEvent.h"
#include "ui/bath/room_view.h"
#include "ui/framework/easy_camera_move.h"
#include "ui/framework/page_mgr.h"

using namespace Game;
using namespace Game::ServerMessage;
using ID = MessageCenter::GameMessageDefine;

static GlobalData::BathTaskData& Task() { return Hub().bathPlayerData->taskData; }

// None once all tasks are done.
static const Config::bath_taskCell* Row() {
    return Config::bath_taskConfig::getInstace().getCell(Task().taskId);
}

// Also false when no task is left, so callers need not test the row first.
static bool IsDone() { return Row() && Task().currTaskFinishNum >= Row()->need; }

// Where a kind of task goes on.
struct Destination {
    // These share one field with real building numbers, so no building may be numbered -1 or 0.
    enum Kind : int { OfTask = -1, Nowhere = 0 };
    const char* page = nullptr;
    int building = Nowhere;
    bool isOfService = false;  // the page opens with the service, which must stand
};

static Destination DestinationOf(int tasktype) {
    using Type = Config::BathTaskType;
    // A task ServiceSpeed with parameter 7 opens the upgrade page with 7 and needs service 7 to
    // stand. NewService uses the parameter as well, but without that condition, since its service
    // is still to be built. Kinds with neither a building nor OfTask open their page without
    // moving the view.
    switch (tasktype) {
        case Type::ServiceIncome:
        case Type::ServiceSeats:
        case Type::ServiceSpeed: return {"UIServiceUpgrade_Bath", Destination::OfTask, true};
        case Type::NewService: return {"UICreateService_Bath", Destination::OfTask};
        case Type::Lockers: return {"UIBathHouseUpgrade_Bath", ChangeClothRight};
        case Type::GateSpeed: return {"UIBathGateUpgrade_Bath", BathPool};
        case Type::CheckOuts: return {"UICheckOut_Bath", CheckOutCounter};
        case Type::NewScene: return {"UICreateScene_Bath"};
        case Type::VisitOverview: return {"UIOverview_Bath"};
        default: return {};
    }
}

static bool CanGo(const Config::bath_taskCell& row) {
    return !DestinationOf(row.tasktype).isOfService ||
           Hub().bathPlayerData->GetBathStageData().GetService(row.taskparam1);
}

UItask_Bath::UItask_Bath() : VideoPage("UIPrefab/Bath/UItask_Bath") {
    isSavePlayerData = true;
    HandleWhileShown<&UItask_Bath::OnRefreshTaskBack>(ID::RefreshTask);
}

void UItask_Bath::Awake(Ref<SceneObject> view) {
    VideoPage::Awake(view);
    btn1X = RegistBtnAndClick("info_group/Button_get", [this] { OnClickReceiveRewardBtn(); });
    btn2X = RegistBtnAndClick("info_group/2xButton", [this] { OnClickADReceiveRewardBtn(); });
    BtnGo = RegistBtnAndClick("info_group/Button_go", [this] { OnClickBtnGo(); });
}

void UItask_Bath::Active() {
    VideoPage::Active();
    // A claim may still have been without an answer when the page was last closed, so both buttons
    // start enabled.
    btn1X->interactable = btn2X->interactable = true;
}

void UItask_Bath::Refresh() {
    const Config::bath_taskCell* row = Row();
    // The buttons are set before the test for a row, so that all three disappear once no task is
    // left.
    btn1X->Owner().SetActive(IsDone());
    btn2X->Owner().SetActive(IsDone());
    BtnGo->Owner().SetActive(row && !IsDone());
    if (!row) return;
    BtnGo->interactable = CanGo(*row);
    Write("info_group/tasktitle", GetL10NString(row->title));
    Write("info_group/tasktips", GetL10NString(row->tips));
    const bool isCoins = row->rewardtype == 0;
    Write("info_group/content_reward/Text",
          isCoins ? Tessel::MinerBigInt::ToDisplay(BigInt(row->reward))
                  : std::to_string(row->reward));
    RegistObject("info_group/content_reward/money")->SetActive(isCoins);
    RegistObject("info_group/content_reward/diamond")->SetActive(!isCoins);
    // Progress can go past the goal, and both the text and the bar stop there: 12 of 10 reads
    // 10/10.
    Write("info_group/jindutiaobg/profitnumber",
          Format("{0}/{1}", std::min(Task().currTaskFinishNum, row->need), row->need));
    RegistCompent<Image>("info_group/jindutiaobg/bar")->fillAmount =
        std::min(float(Task().currTaskFinishNum) / float(row->need), 1.0f);
}

// Claims

void UItask_Bath::OnClickReceiveRewardBtn() {
    if (!IsDone()) return;
    // Off until the answer comes, so that a second tap cannot queue a second claim. Success and
    // failure both turn it on again.
    btn1X->interactable = false;
    QueueForScene<S2C_TaskReward>(
        C2S_TaskReward(), [this](int, const Reply& reply) { OnTaskReward(reply); },
        [this](int, const auto&) {
            btn1X->interactable = true;
            ZRTHelperManager::RefreshSave();
        });
}

// Must run before the save gets the next task, because the event carries the id still stored
// there. With task 7 claimed and 8 to follow, it has to report 7.
void UItask_Bath::TellFinished() {
    TAManager::TADot(EventName(Config::Bath_TaEventNameEnumConfig::TaskEvent),
                     {{"taskId", Task().taskId}});
    auto* bus = Tessel::MessageManager::GetInstance();
    bus->Send(ID::RefreshRedDotTips);
    bus->Send(ID::RefreshTask);
}

void UItask_Bath::OnTaskReward(const Reply& reply) {
    btn1X->interactable = true;
    // The lines below use two entries, so a list that is not empty must have both. An empty one
    // leaves the task and the page as they are.
    const std::vector<BigInt> reward = Amounts(reply.reward, 2);
    if (reward.empty()) return;
    const BigInt &kind = reward[0], &amount = reward[1];
    TellFinished();
    Task() = reply.taskData;
    // Kind 0 is coins and kind 1 is diamonds. With another kind the next task is still stored, but
    // no money is booked here.
    if (kind == 0) {
        ZRTHelperManager::SetLogicCoinAddDisplayCoin(reply.leftCoin, amount.get_str());
        ZRTHelperManager::OnlyMoneyEff(amount);
    } else if (kind == 1) {
        ZRTHelperManager::SetLogicDimondAddDisplayDiamond(reply.leftDiamond, int(amount.get_si()),
                                                          true, -1);
    }
    ZRTHelperManager::TriggerBathLevelUpgrade(reply.bathLevel);
    PageMgr::ClosePage(this);
}

void UItask_Bath::OnClickADReceiveRewardBtn() {
    btn2X->interactable = false;
    OnWatchAD();
}

RewardVideo UItask_Bath::Video() {
    // The type picks the reward on the server's side of the video, and onAnswered undoes the
    // disabling done by the tap.
    return {.type = ADType_Enum::DoubleTaskReward,
            .onAnswered = [this] { btn2X->interactable = true; },
            .onReward = [this](const S2C_ADRewardFinish& reply) { TakeVideoReward(reply); }};
}

void UItask_Bath::TakeVideoReward(const S2C_ADRewardFinish& reply) {
    // The five entries are the kind, the amount, the two values of the next task, and the coins
    // left after the reward.
    const std::vector<BigInt> reward = Amounts(reply.strVal, 5);
    if (reward.empty()) return;
    const BigInt &kind = reward[0], &amount = reward[1], &leftCoins = reward[4];
    TellFinished();
    Task() = {int(reward[2].get_si()), int(reward[3].get_si())};
    if (kind == 0) RewardVideo::TakeCoins(ADType_Enum::DoubleTaskReward, leftCoins, amount);
    // Coins can come with diamonds, so the diamonds of the answer are taken for both kinds.
    if (kind == 0 || kind == 1) RewardVideo::TakeDiamonds(reply);
    ZRTHelperManager::TriggerBathLevelUpgrade(reply.bathLevel);
    PageMgr::ClosePage(this);
}

// The way to where the task goes on

static Vector3 SeenPlace() {
    // The point on the ground under the middle of the screen: at 1080 by 1920 the ray goes through
    // 540, 960.
    const Vector2 middle{float(Screen::Width()) / 2, float(Screen::Height()) / 2};
    const Ray ray = Camera::Main()->ScreenRay(middle);
    return Tessel::Math_F::GetIntersectWithLineAndGround(ray.origin, ray.direction);
}

void UItask_Bath::OnClickBtnGo() {
    const Config::bath_taskCell* row = Row();
    const Destination destination = DestinationOf(row ? row->tasktype : 0);
    // Kinds without a page end here, and so do tasks of a service that does not stand yet.
    if (!destination.page || !CanGo(*row)) return;
    std::any data;
    if (destination.building == Destination::OfTask) data = row->taskparam1;
    // Prices there are those of the server's save.
    auto* server = ZRTHelperManager::GetInstance();
    // Everything is captured by value, because this can run long after the tap, when the local
    // variables are gone.
    auto open = [=] { PageMgr::ShowPage(destination.page, data); };
    const int building =
        destination.building == Destination::OfTask ? row->taskparam1 : destination.building;
    // With no building to look at, the view stays where it is, and the page opens once the save
    // has been fetched.
    if (building == Destination::Nowhere) return server->C2S_GetPlayerData(open);
    // Only a service that is still to be built takes its number from the task without needing to
    // stand. It goes by its place in the scene instead of through RoomView.
    const bool isNew = !destination.isOfService && destination.building == Destination::OfTask;
    if (!isNew) {
        // The page closes only if the view could go there; otherwise the player keeps the task in
        // sight.
        if (RoomView::GoTo(building, open)) PageMgr::ClosePage(this);
        return;
    }
    // Afterwards the view comes back, unless there is a new room to see.
    const Vector3 before = SeenPlace();
    // The page has to be opened first, since its onClose is used right after. If the service has a
    // model when that page closes, it was built, and the view stays on it; otherwise it returns to
    // the place noted before the move.
    auto openHere = [=] {
        open();
        PageMgr::GetPage(destination.page)->onClose.AddListener([=](int) {
            if (Hub().modelServiceS->GetModel(building)) return;
            EasyCameraMove::GetInstance()->FocusOnWorldPointAnimated_Speed(before, nullptr);
        });
    };
    // The order is: move the view, fetch the save, open the page, and return the view when that
    // page closes.
    OnMoveToTargetBuilding(building, PageMgr::Late([=] { server->C2S_GetPlayerData(openHere); }));
}

void UItask_Bath::OnMoveToTargetBuilding(int building, std::function<void()> action) {
    const Vector3 place = BathSceneEffectTagManager::GetInstance()->GetEffectTagPos(building);
    // A zero position stands for a building without a place to show. The action then runs at once,
    // with no move, and this page stays open.
    if (place == Vector3{}) return action();
    EasyCameraMove::GetInstance()->FocusOnWorldPointAnimated_Speed(place, std::move(action));
    PageMgr::ClosePage(this);
}

/*
 * Fills the parts of the main screen that follow the save and the server: the task, the chest, the
 * wheel and the red points. The Refresh methods read the present state and set what is shown from
 * it, so they can be called repeatedly, and they switch the red points through ShowRedPoint.
 * RefreshTask also starts the badge of a finished task, with celebratedTask as the memory of the
 * last one. The wheel's number arrives later, when the server's reply reaches SetWheelTurns.
 */
#include "framework/messages.h"
#include "game/bath/model_display.h"
#include "game/bath/model_service.h"
#include "game/core/bath_player_data.h"
#include "game/core/game_message_define.h"
#include "game/core/global_data_manager.h"
#include "game/core/model_permanent_buff.h"
#include "net/client_messages.h"
#include "net/game_server.h"
#include "net/model_server.h"
#include "net/server_messages.h"
#include "tables/bath/bath_chest.h"
#include "tables/bath/bath_guide.h"
#include "tables/bath/bath_scene.h"
#include "tables/bath/bath_task.h"
#include "ui/bath/ui_main_bath.h"

#include <algorithm>

using namespace Game::ServerMessage;
using Game::GlobalData::ModelServer;
using ID = Game::MessageCenter::GameMessageDefine;

void UIMain_Bath::BindTask() {
    // A tap alone puts the red point out. RefreshRedPoint_PermanentBuff can light it again.
    RegistCompent<Button>(buttons + "SuperButton")->onClick.AddListener([this] {
        ShowRedPoint("SuperButton", false);
    });
}

// The task in hand. After the last one there is nothing to show.
void UIMain_Bath::RefreshTask() {
    const auto& task = BathSave().taskData;
    const auto* row = Config::bath_taskConfig::getInstace().getCell(task.taskId);
    const Ref<SceneObject> button = RegistObject(buttons + "TaskButton");
    button->SetActive(row);
    if (!row) return;
    const bool isDone = task.currTaskFinishNum >= row->need;
    Write(*button, "tasktitle", GetL10NString(row->title));
    // The count may pass the need: 12 of 10 reads 10/10, and the bar below stops at full.
    Write(*button, "tasktarget",
          Format("{0}/{1}", std::min(task.currTaskFinishNum, row->need), row->need));
    PartOf<Image>(*button, "bar")->fillAmount =
        std::min(float(task.currTaskFinishNum) / float(row->need), 1.0f);
    // The hand points to unfinished tasks up to number 6; from task 7 on the player goes without
    // it.
    constexpr int lastWithHand = 6;
    ShowRedPoint("TaskButton", isDone);
    PartOf<Animator>(*button, "taskicon")->SetEnabled(isDone);
    button->Child("fx_ui_TaskButton")->SetActive(isDone);
    button->Child("fx_ui_SaoGuang")->SetActive(!isDone);
    button->Child("fx_ui_Hand")->SetActive(!isDone && task.taskId <= lastWithHand);
    if (isDone) PlayTaskFinishAni();
}

// A badge tells once of each finished task: it pops up, stays a moment and floats away.
void UIMain_Bath::PlayTaskFinishAni() {
    const int task = BathSave().taskData.taskId;
    // RefreshTask comes here at each refresh while the task is done. The exchange stores the task
    // and returns the one before: for task 3 the first call finds another number and goes on, the
    // next finds 3 and leaves.
    if (std::exchange(celebratedTask, task) == task) return;
    Ref<CanvasGroup> look = RegistCompent<CanvasGroup>("MoneyGroup/taskwanc/taskfinish");
    Ref<SceneObject> badge = &look->Owner();
    // An older rise would otherwise move or hide the badge while the new one plays.
    Tween::StopAll(badge);
    badge->SetActive(true);
    // Two passes: the first grows the badge to 1.2 times its size, the second brings it back to 1.
    Tween{.owner = badge,
          .seconds = 0.1f,
          .passes = 2,
          .backAndForth = true,
          .onUpdate =
              [=](float t) {
                  badge->SetLocalScale(Vector3{1, 1, 1} * (1 + 0.2f * t));
              }}
        .Start();
    // The handles are copied, because the tween calls this after the function has returned.
    auto rise = [=](float t) {
        badge->SetLocalPosition({0, 100 * t, 0});
        look->alpha = 1 - t;
    };
    // The last badge ended 100 higher and fully transparent. The tween waits 1.2 seconds before it
    // starts, so the start position has to be set by hand.
    rise(0);
    Tween{.owner = badge,
          .seconds = 1,
          .delay = 1.2f,
          .onUpdate = rise,
          .onComplete = [=] { badge->SetActive(false); }}
        .Start();
}

// What the second bath centre brings: chests, and the decorations in them.
void UIMain_Bath::RefreshChest() {
    // Scenes without a row in the chest table have neither button.
    const auto* row = Config::bath_chestConfig::getInstace().getCell(BathSave().sceneID);
    RegistObject(buttons + "chestButton")->SetActive(row);
    RegistObject(buttons + "ZSButton")->SetActive(row);
    if (!row) return;
    // With pricelvmax 10 and 4 chests counted, 6 are left; at 0 the red point goes out.
    const int left = row->pricelvmax - BathSave().chestNum;
    Write(buttons + "chestButton/TipsRed/Text1", std::to_string(left));
    ShowRedPoint("chestButton", left > 0);
}

void UIMain_Bath::OnRefreshChestRemainNum(Message&) {
    RefreshChest();
    RefreshRedPoint();
}

// The question about the wheel is asked from within the callback of PushSend, so the number on the
// button changes only after both steps.
void UIMain_Bath::SetWheelRemianNumFromServer() {
    Hub().modelServer->PushSend<ModelServer::ParamInt>(
        [this](const auto&) {
            AskGameServer<S2C_LuckWheelShow>(
                C2S_LuckWheelShow(), [this](int, const S2C_LuckWheelShow& reply) {
                    constexpr int turnsOfADay = 6;
                    // The reply lists what was already won today: two entries leave 6 - 2 = 4
                    // turns.
                    SetWheelTurns(turnsOfADay - int(reply.alreadyGot.size()));
                });
        },
        {});
}

void UIMain_Bath::SetWheelTurns(int turns) {
    wheelTurns = turns;
    Write(buttons + "SpinButton/TipsRed/Text1", std::to_string(turns));
    ShowRedPoint("SpinButton", turns > 0);
}

// Scenes grow dearer from one to the next.
static bool CouldCreateScene() {
    // The number of scenes serves as the id of the next one. After the last scene there is no row,
    // so the pointer is tested before the price is read.
    const auto* next = Config::bath_sceneConfig::getInstace().getCell(BathSave().GetNumScene());
    return next && Hub().modelDisplay->CanPay(BigInt(next->openprice));
}

void UIMain_Bath::ShowRedPoint(const std::string& button, bool isShown) {
    RegistObject(buttons + button + "/TipsRed")->SetActive(isShown);
}

// Red points tell what the player can afford. Two stages of the tutorial wait for that.
void UIMain_Bath::RefreshRedPoint() {
    using Stage = Config::GuideStage_Enum;
    if (!IsForcedGuideOver()) return;
    const bool canBuild = Hub().modelServiceS->CanBuildNext(), canMove = CouldCreateScene();
    ShowRedPoint("ZSButton", Hub().modelServiceS->CouldShowDecorationRedPoint());
    ShowRedPoint("BuildUpButton", canBuild);
    ShowRedPoint("NewcityBtn", canMove);
    const int stage = BathSave().guideStage;
    // Stage_8 waits until something can be built, Stage_9 until the next scene can be paid. The
    // message goes out at each refresh while this holds, until the stage in the save moves on.
    if ((stage == Stage::Stage_8 && canBuild) || (stage == Stage::Stage_9 && canMove))
        Tessel::MessageInt::Send(ID::NewStageGuide, stage);
}

void UIMain_Bath::RefreshRedPoint_PermanentBuff() {
    if (IsForcedGuideOver())
        ShowRedPoint("SuperButton", Hub().modelPermanentBuff->CouldShowRedPoint());
}

/*
 * Shows the task in hand with its progress and lets the player claim the reward. Refresh reads the
 * saved module and the table row of the current task anew, so the page keeps no task data of its
 * own. A claim only sends messages; the page is drawn again when one of the two messages named in
 * the constructor arrives.
 */
#include "ui/zoo/ui_penguin_task.h"

#include "framework/messages.h"
#include "game/core/game_message_define.h"
#include "game/zoo/game_point_new.h"
#include "game/zoo/player_data.h"
#include "platform/log.h"
#include "tables/zoo/buildup.h"
#include "tables/zoo/item.h"
#include "tables/zoo/task.h"

#include <algorithm>

using ID = Game::MessageCenter::GameMessageDefine;

static const std::string info = "UIPage/TaskGroup/TaskInfoGroup/";
static const std::string reward = "UIPage/TaskGroup/RewardGroup/";

static const Config::taskCell& Row() {
    // Looked up by the current ID on each call, so the row changes as soon as the task does.
    return Config::taskConfig::getInstace().Row(Zoo().penguinTaskModuleData.currTaskID);
}

UIPenguinTask::UIPenguinTask() : ZooPage("uiprefab/NewIdleTask") {
    RefreshOn({ID::BroadcastCompletePenguinTask, ID::ShowPenguinTaskRedPoint});
}

void UIPenguinTask::Awake(Ref<SceneObject> view) {
    ZooPage::Awake(view);
    btn_Reward = RegistBtnAndClick(reward + "ReceiveButton", [this] { OnClickedReward(); });
    shower.Init(RegistObject("UIPage/TaskGroup"));
}

void UIPenguinTask::Refresh() {
    Game::PenguinTaskModuleData& tasks = Zoo().penguinTaskModuleData;
    const auto task = tasks.GetTaskByID(tasks.currTaskID);
    if (!task) Fail("没有找到任务数据{0}", tasks.currTaskID);
    // The last task stays. Its counter may have begun anew, but nobody is paid twice.
    const bool isOver = tasks.isCompleteLastTask;
    const int need = tasks.GetCurrTaskNeed();
    // Progress is capped at the need: 7 of 5 reads 5/5 and fills the slider. A finished last task
    // reads as full whatever its counter says.
    const int done = isOver ? need : std::min(task->taskProcess1, need);
    Write(info + "Text_1", GetTaskInfo());
    Write(info + "Text_2", Format("{0}/{1}", done, need));
    // Both are cast, as whole numbers would give 0 until the task is done. The need must not be
    // zero.
    RegistCompent<Slider>(info + "Slider")->SetValue(float(done) / float(need));
    Write(reward + "Text_2", Config::itemConfig::getInstace().Row(Row().reward).itemval);
    Draw(reward + "RewardIcon", SpriteOf(Row().icon));
    // Undoes the lock set by OnClickedReward once the next task is complete. After the last task
    // done equals need, and only hiding the reward group below keeps the button out of reach.
    SwitchButtonUnClickable(btn_Reward, done >= need);
    RegistObject("UIPage/TaskGroup/RewardGroup")->SetActive(!isOver);
}

// A description has room for the little zoo, for how much is needed, or for both.
std::string UIPenguinTask::GetTaskInfo() const {
    const std::string& text = GetL10NString(Row().description);
    // Each place opens with one brace, so counting them tells how many values the text takes.
    const auto places = std::ranges::count(text, '{');
    if (places > 2) Fail("任务表任务信息格式错误");
    const bool isOpening = Row().tasktype == int(Game::PenguinTaskType::OpenLittleZoo);
    if (places == 0) return text;
    const int need = Zoo().penguinTaskModuleData.GetCurrTaskNeed();
    // A single place takes the need, except in an opening task, where it takes the name of the
    // little zoo. With two places the name comes first and the need second.
    if (places == 1 && !isOpening) return Format(text, need);
    return Format(text, GetLittleZooName(Row().taskparam1), need);
}

const std::string& UIPenguinTask::GetLittleZooName(int littleZooID) {
    return GetL10NString(Config::buildupConfig::getInstace().Row(littleZooID).buildname);
}

void UIPenguinTask::OnClickedReward() {
    // Locked before anything is sent, so that a second click cannot claim again before the next
    // refresh.
    SwitchButtonUnClickable(btn_Reward, false);
    shower.Play();
    // The reward belongs to the current task, so it is looked up before completion is announced.
    Tessel::MessageInt::Send(ID::GetItem, Row().reward);
    Log::Info("Send CompletePenguinTask");
    Tessel::MessageManager::GetInstance()->Send(ID::CompletePenguinTask);
    Game::GamePoint_New::GetInstance()->GamePoint_task_reward(
        Zoo().penguinTaskModuleData.currTaskID);
}

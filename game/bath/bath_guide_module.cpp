/*
 * Passes events of the scene on to GuideDriver, which holds the current step. Handlers that depend
 * on the step ask for it first and do nothing to the driver if there is none or it waits for
 * something else. The module has no state itself, so a message that comes at the wrong moment is
 * dropped and not caught up on.
 */
#include "game/bath/bath_guide_module.h"

#include "framework/messages.h"
#include "framework/run_coroutine.h"
#include "game/core/bath_player_data.h"
#include "game/core/game_message_define.h"
#include "game/core/global_data_manager.h"
#include "game/core/guide_driver.h"
#include "tables/bath/bath_guide.h"
#include "ui/framework/page_mgr.h"

using Tessel::MessageManager;

namespace Game {

using ID = MessageCenter::GameMessageDefine;

namespace {

constexpr int nextStep = 1;  // moves the tutorial on, whatever its step waits for

}

void BathGuideModule::Init() {
    auto* bus = MessageManager::GetInstance();
    bus->Regist<&BathGuideModule::EnterNextGuide>(ID::EnterNextGuide, this);
    bus->Regist<&BathGuideModule::EnterNextGuideByClickSceneArea>(
        ID::EnterNextGuideByClickSceneArea, this);
    bus->Regist<&BathGuideModule::EnterNewStageGuide>(ID::NewStageGuide, this);
    bus->Regist<&BathGuideModule::OnFullBathPoolReplay>(ID::BatherApplyFullBathPoolReply, this);
    bus->Regist<&BathGuideModule::OnLoadMoudleFinish>(ID::LoadMoudleFinish, this);
}

// Takes the number by value: a coroutine keeps its own copy of that across the wait, whereas a
// reference could be dangling after the second has passed.
static Routine DelayShowNextGuide(int val) {
    co_await Seconds(1.0f);
    GuideDriver::Get().EnterNextGuideFromScene(val);
}

void BathGuideModule::EnterNextGuide(Tessel::MessageInt& message) {
    // Copied out of the message, because the delayed call happens long after this handler has
    // returned.
    const int val = message.val;
    const Config::bath_guideCell* step = GuideDriver::Get().guideCell();
    if (!step) return;
    // Only this kind of step waits a second. The step is not looked at again afterwards, so the
    // number goes to whichever one the driver then has.
    if (step->eventType == Config::GuideEvent_Enum::LaterEnterNextGuide)
        Tessel::Common::RunCoroutine::Run([val] { return DelayShowNextGuide(val); });
    else
        GuideDriver::Get().EnterNextGuideFromScene(val);
}

void BathGuideModule::EnterNextGuideByClickSceneArea(Tessel::MessageInt& message) {
    GuideDriver::Get().EnterNextGuideFromSceneClick(message.val);
}

void BathGuideModule::EnterNewStageGuide(Tessel::MessageInt& message) {
    // A new stage begins only when no other page lies over the main one. Otherwise the message is
    // lost, and the stage needs another one to begin.
    if (PageMgr::OnlyHaveOneActivePage("UIMain_Bath"))
        GuideDriver::Get().BeginNewStageGuideFromScene(message.val);
}

void BathGuideModule::OnFullBathPoolReplay(Message&) {
    const Config::bath_guideCell* step = GuideDriver::Get().guideCell();
    // The pool can fill up at any time. Only a step that waits for exactly this may move on, or
    // the event would skip an unrelated one.
    if (step && step->triggerEventType == Config::GuideTriggerEvent_Enum::swimmingPool)
        GuideDriver::Get().EnterNextGuideFromScene(nextStep);
}

// The last stage leads into the second centre. Who is there without it needs no tutorial any more.
void BathGuideModule::OnLoadMoudleFinish(Message&) {
    using Stage = Config::GuideStage_Enum;
    GlobalData::BathPlayerData& save = *Hub().bathPlayerData;
    if (const Config::bath_guideCell* step = GuideDriver::Get().guideCell()) {
        // Both conditions are needed: other steps of the stage, and steps of this kind in other
        // stages, are left where they are when a scene has loaded.
        if (save.guideStage == Stage::Stage_9 &&
            step->eventType == Config::GuideEvent_Enum::CreateNewScene)
            GuideDriver::Get().EnterNextGuideFromScene(nextStep);
    } else if (save.GetNumScene() > 1) {
        // Reached only when no step is active. With two or more scenes in the save the stage is
        // set to its end; with one it stays unchanged, so that the tutorial can still go on.
        save.guideStage = Stage::Finish;
    }
}

}

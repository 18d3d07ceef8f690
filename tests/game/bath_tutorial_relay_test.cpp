/*
 * Sends messages to a BathGuideModule and checks what it passes on to the running tutorial. The
 * driver records its calls as text; Take() first lets the message manager deliver what was sent,
 * then hands out the record and empties it, so an expectation covers just the messages since the
 * one before. The current step and the save are changed between messages, so the parts of the test
 * build on each other and have to stay in order.
 */
#include "framework/messages.h"
#include "game/bath/bath_guide_module.h"
#include "game/core/bath_player_data.h"
#include "game/core/game_message_define.h"
#include "game/core/global_data_manager.h"
#include "game/core/guide_driver.h"
#include "tables/bath/bath_guide.h"
#include "tests/game/empty_page.h"
#include "ui/framework/page_mgr.h"

#include <gtest/gtest.h>

using namespace Game;
using ID = Game::MessageCenter::GameMessageDefine;

namespace {

// Writes down what the tutorial is told.
struct Driver : GuideDriver {
    // Null tells the module that no step runs. Otherwise it sees the test's own step, so an edit
    // to step counts from the next message on.
    const Config::bath_guideCell* guideCell() const override { return isRunning ? &step : nullptr; }
    void EnterNextGuideFromScene(int val) override { Hear("scene", val); }
    void EnterNextGuideFromSceneClick(int val) override { Hear("click", val); }
    void BeginNewStageGuideFromScene(int stage) override { Hear("stage", stage); }
    void Hear(const char* what, int val) { heard += Format("{0} {1} ", what, val); }

    std::string Take() {
        Tessel::MessageManager::GetInstance()->Tick();
        return std::exchange(heard, "");
    }

    bool isRunning = true;
    Config::bath_guideCell step{};
    std::string heard;
};
}

TEST(BathTutorialRelay, TellsTheTutorialWhatHappensInTheCentre) {
    Driver driver;
    GuideDriver::Set(driver);
    for (const char* name : {"UIMain_Bath", "UIMoneyEffect", "UItask_Bath"})
        PageMgr::Register<EmptyPage>(name);
    PageMgr::ShowPage("UIMain_Bath");
    BathGuideModule module(1);
    module.Init();
    auto* bus = Tessel::MessageManager::GetInstance();
    auto& save = *Hub().bathPlayerData;

    Tessel::MessageInt::Send(ID::EnterNextGuide, 1001);
    EXPECT_EQ(driver.Take(), "scene 1001 ");
    Tessel::MessageInt::Send(ID::EnterNextGuideByClickSceneArea, 1003);
    EXPECT_EQ(driver.Take(), "click 1003 ");

    driver.step.eventType = Config::GuideEvent_Enum::LaterEnterNextGuide;
    Tessel::MessageInt::Send(ID::EnterNextGuide, 1002);
    EXPECT_EQ(driver.Take(), "");
    // Nine frames make 0.9 s, short of the second, and the two below make 1.1 s. Going past the
    // mark keeps the test from resting on ten float tenths adding up to exactly one.
    for (int i = 0; i < 9; ++i) Scenes::Frame(0.1f);
    EXPECT_EQ(driver.Take(), "") << "that step waits a second";
    for (int i = 0; i < 2; ++i) Scenes::Frame(0.1f);
    EXPECT_EQ(driver.Take(), "scene 1002 ");

    bus->Send(ID::BatherApplyFullBathPoolReply);
    EXPECT_EQ(driver.Take(), "") << "the step waits for something else";
    // The same message now matches what the step waits for. It carries no number, and the tutorial
    // is told 1.
    driver.step.triggerEventType = Config::GuideTriggerEvent_Enum::swimmingPool;
    bus->Send(ID::BatherApplyFullBathPoolReply);
    EXPECT_EQ(driver.Take(), "scene 1 ");

    // UIMoneyEffect over the main page does not hold the message back, whereas UItask_Bath further
    // down does.
    PageMgr::ShowPage("UIMoneyEffect");
    Tessel::MessageInt::Send(ID::NewStageGuide, 2);
    EXPECT_EQ(driver.Take(), "stage 2 ");
    PageMgr::ShowPage("UItask_Bath");
    Tessel::MessageInt::Send(ID::NewStageGuide, 2);
    EXPECT_EQ(driver.Take(), "") << "another page is open";

    driver.step.eventType = Config::GuideEvent_Enum::CreateNewScene;
    save.guideStage = 9;
    bus->Send(ID::LoadMoudleFinish);
    EXPECT_EQ(driver.Take(), "scene 1 ");

    driver.isRunning = false;
    Tessel::MessageInt::Send(ID::EnterNextGuide, 1001);
    EXPECT_EQ(driver.Take(), "");
    // Scene 0 has to come first: it leaves guideStage at the 9 set above, and scene 1 then raises
    // it to 10. The other way round, scene 0 would start from 10.
    for (int sceneID : {0, 1}) {
        save.sceneID = sceneID;
        bus->Send(ID::LoadMoudleFinish);
        EXPECT_EQ(driver.Take(), "");
        EXPECT_EQ(save.guideStage, 9 + sceneID) << "in the second centre the tutorial is over";
    }
    module.Release();
}

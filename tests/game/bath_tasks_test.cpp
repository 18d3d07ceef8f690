/*
 * Checks how the current task of the player follows the centre. InitTaskData reads the progress
 * from the state of the centre; after Init the module also reacts to messages, and a Listener
 * records the RefreshTask and RefreshRedDotTips that come of it. All cases share the one
 * BathSave(), so each writes its own taskData first. The bus has to tick between sending and
 * comparing, which heard does.
 */
#include "framework/messages.h"
#include "game/bath/bare_centre.h"
#include "game/bath/bath_task_module.h"
#include "game/bath/model_check_out.h"
#include "game/core/bath_player_data.h"
#include "game/core/game_messages.h"
#include "game/core/game_modules.h"
#include "game/core/global_data_manager.h"
#include "tests/game/listener.h"

#include <gtest/gtest.h>

using namespace Game;
using namespace Game::GlobalData;
using Game::MessageCenter::SetDetailValueOfPlayerData;
using ID = Game::MessageCenter::GameMessageDefine;

namespace {

// The second centre with some levels.
void Furnish(BathPlayerData& save) {
    // The levels 4, 3, 2, 5 and 6 differ, so a task that reads the wrong one of them shows a wrong
    // number. Counter 1 joins one that is there already, hence the progress of 2 for task 11.
    BathStageData& stage = save.GetBathStageData();
    stage.GetService(ShowerRoom)->inComeLv = 4;
    stage.GetService(ShowerRoom)->numServiceLv = 3;
    stage.AddService(SaunaRoom);
    stage.GetService(SaunaRoom)->cdLv = 2;
    stage.AddCheckOut(1);
    stage.bathHouse->cdLv = 5;
    stage.bathHouse->numServiceLv = 6;
}

}

TEST(BathTasks, TheirProgressIsTheStateOfTheCentre) {
    struct Case {
        int taskID;
        int progress;
        const char* why;
    };
    const Case cases[] = {
        {1, 4, "income level of the shower"},
        {7, 3, "its seats"},
        {22, 2, "speed level of the sauna"},
        {12, 0, "income level of a service not built"},
        {21, 1, "the sauna is built"},
        {10, 0, "the massage room is not"},
        {6, 6, "lockers"},
        {2, 5, "gate"},
        {11, 2, "counters"},
        {40, 1, "the second centre is open"},
        {45, 0, "the third is not"},
        {42, 0, "the overview must be visited again"},
    };
    BareCentre centre(1, Furnish);
    BathTaskModule module(1);
    for (const Case& test : cases) {
        // No case expects 99, so a progress that InitTaskData leaves alone fails.
        BathSave().taskData = {test.taskID, 99};
        module.InitTaskData();
        EXPECT_EQ(BathSave().taskData.currTaskFinishNum, test.progress) << test.why;
    }
}

TEST(BathTasks, MoveOnWithWhatTheyAskFor) {
    const std::string refresh = "10232 ", redDot = "10227 ";
    struct Case {
        const char* why;
        BathTaskData task;
        int messageID, about;
        int progress;
        std::string heard;
    };
    // Progress is set to the state, not counted up: {1, 1} becomes 4, the income level of the
    // shower. When the task is fulfilled, the red dot is heard as well, and before the refresh.
    const Case cases[] = {
        {"its level", {1, 1}, ID::UpgradeServiceIncomeFeeLvReply, ShowerRoom, 4, refresh},
        {"another service", {1, 1}, ID::UpgradeServiceIncomeFeeLvReply, SaunaRoom, 1, ""},
        {"another kind", {1, 1}, ID::UpgradeServiceCDLvReply, ShowerRoom, 1, refresh},
        {"done before", {1, 15}, ID::UpgradeServiceCDLvReply, ShowerRoom, 15, redDot + refresh},
        {"seats", {7, 1}, ID::UpgradeServiceMaxServiceLvReply, ShowerRoom, 3, redDot + refresh},
        {"a new service", {21, 0}, ID::CreateServiceReply, SaunaRoom, 1, redDot + refresh},
        {"another new one", {10, 0}, ID::CreateServiceReply, SaunaRoom, 0, refresh},
        {"lockers", {6, 0}, ID::UpgradeBathHouseMaxServiceLvReply, 0, 6, redDot + refresh},
        {"gate", {2, 0}, ID::UpgradeBathHouseCDLvReply, 0, 5, redDot + refresh},
        {"counters", {11, 0}, ID::CreateCheckOutReply, 1, 2, refresh},
    };
    BareCentre centre(1, Furnish);
    BathTaskModule module(1);
    module.Init();
    auto* bus = Tessel::MessageManager::GetInstance();
    // Gets rid of what is still waiting from the setup, before there is a listener to record it.
    bus->Tick();
    auto heard = [&](Listener& listener) {
        bus->Tick();
        std::string ids;
        // Takes the five digits and the space at the start of each line. Every line has to end in
        // a newline: without one find gives npos, npos + 1 is 0, and the loop would start over.
        for (std::size_t i = 0; i < listener.seen.size(); i = listener.seen.find('\n', i) + 1)
            ids += listener.seen.substr(i, 6);
        listener.seen.clear();
        return ids;
    };
    Listener listener({ID::RefreshRedDotTips, ID::RefreshTask});
    for (const Case& test : cases) {
        BathSave().taskData = test.task;
        SetDetailValueOfPlayerData::Send(test.messageID, test.about, 0, 0);
        EXPECT_EQ(heard(listener), test.heard) << test.why;
        EXPECT_EQ(BathSave().taskData.currTaskFinishNum, test.progress) << test.why;
    }

    BathSave().taskData = {42, 0};
    Tessel::MessageInt::Send(ID::FinishTask, 9);
    EXPECT_EQ(heard(listener), refresh) << "no visit to the overview";
    Tessel::MessageInt::Send(ID::FinishTask, 10);
    EXPECT_EQ(heard(listener), redDot + refresh);

    // Task 7 comes after 6, and it does not start at 0 but with the 3 seats that the shower has.
    BathSave().taskData = {6, 6};
    bus->Send(ID::ReceiveTask);
    EXPECT_EQ(heard(listener), refresh);
    EXPECT_EQ(Format("{0} {1}", BathSave().taskData.taskId, BathSave().taskData.currTaskFinishNum),
              "7 3");
    BathSave().taskData = {65, 0};
    bus->Send(ID::ReceiveTask);
    EXPECT_EQ(heard(listener), "") << "the last task";
    // One past the last task: neither InitTaskData nor a message that fits other tasks may send
    // anything.
    BathSave().taskData = {66, 0};
    module.InitTaskData();
    SetDetailValueOfPlayerData::Send(ID::UpgradeServiceIncomeFeeLvReply, 1003, 0, 0);
    EXPECT_EQ(heard(listener), "") << "all tasks are done";
    module.Release();
}

/*
 * Orders upgrades, rooms and decorations by the game's messages and checks that levels, save and
 * coins change together, and by the price alone. An order goes from centre.Ask through
 * Hub().modelServer to the server, and the answer changes the game's models. Tests let the server
 * of ServedCentre answer, lose a request or its answer, or put one fixed reply in its place with
 * AnswerWith, which then holds for all later requests until another way to answer is set. The
 * later ones change the scene while a request is under way, since an answer meant for the old
 * scene must not alter the levels or coins of the new one.
 */
#include "game/bath/bath_command_center_module.h"
#include "game/bath/model_bath_house.h"
#include "game/bath/model_check_out.h"
#include "game/bath/model_service.h"
#include "game/bath/zrt_helper_manager.h"
#include "game/core/game_manager.h"
#include "game/core/game_messages.h"
#include "game/core/global_data_manager.h"
#include "game/start/zoo_game_loader.h"
#include "net/client_messages.h"
#include "net/model_server.h"
#include "net/server_messages.h"
#include "net/service_request.h"
#include "platform/http.h"
#include "platform/json.h"
#include "tests/game/listener.h"
#include "tests/server/served_centre.h"
#include "ui/framework/page_mgr.h"

#include <gtest/gtest.h>

using namespace Game;
using namespace Game::GlobalData;
using namespace Game::ServerMessage;
using ID = Game::MessageCenter::GameMessageDefine;

namespace {

// Looks the stage up at each call. A refresh from the server puts another save in place of
// bathPlayerData, and a reference kept from before would belong to the old one.
BathStageData& Stage() { return Hub().bathPlayerData->GetBathStageData(); }

// The second centre, where decorations begin, and coins for everything.
void MakeRich(Server::Account& account) {
    // The order counts: the stage has to exist and be the current one before GetBathStageData,
    // which is not told a stage, can give its decorations.
    account.player->AddBathStageData(1);
    account.player->sceneID = 1;
    account.player->SetDefaultStage();
    account.player->SetCoin(1'000'000'000);
    account.player->GetBathStageData().GetDecoration(ShowerRoom, 2).fragment = 100;
}

// Writes the move straight into the game's save and then changes the scene. A test that needs the
// server to know of it as well has to send C2S_CreateScene itself.
void EnterNextCentre() {
    Hub().bathPlayerData->AddBathStageData(2);
    Hub().bathPlayerData->SetStageFromSceneID(2, 1);
    ZooGameLoader::GetInstance()->ChangeScene(2, true);
}

// Answers all requests to come, after some seconds, instead of the server. Counts them.
template <class Reply>
std::shared_ptr<int> AnswerWith(const Reply& reply, float delay = 0) {
    // Shared, because the handler lives on after this function has returned, while the caller
    // reads the same number and may set it back to zero.
    auto requests = std::make_shared<int>();
    // Made into text once: whatever a request asks for, it gets this same reply.
    const std::string text = ToJson(Skelmir::Common::Service::Response<Reply>{reply, "", ""});
    Http::Serve(
        ServedCentre::address,
        [=](const std::string&, const std::string&) {
            ++*requests;
            return HttpAnswer{text, ""};
        },
        delay);
    return requests;
}

}

// Also when the first answer gets lost: the game then learns it from the save.
class BathPurchase : public testing::TestWithParam<const char*> {};

// The purchases are made one after another in one centre, and each row expects the levels of the
// rows before it too. So a row proves both that its own figure rose and that the others stayed,
// and rows cannot be moved or left out without changing those below.
TEST_P(BathPurchase, ChangesWhatWasPaidForAndNothingElse) {
    struct Purchase {
        const char* opType;
        // detailVal is -1 for the bath house, otherwise the number of a counter or a service.
        // deltaVal matters for a decoration, where it is the decoration's number.
        int messageID, detailVal, deltaVal;
        int price;
        // First the speed and the lockers of the bath house, then the speed of each counter, then
        // income, speed and seats of each service. "2 1, counter 0: 1, 1003: 1 1 1" is a new
        // centre after one upgrade of the bath house's speed.
        const char* levels;
        int told;  // what the reply is about
    };
    // An order for the bath house is sent with -1, but its reply speaks of 0, which is why `told`
    // is kept apart from detailVal.
    const Purchase purchases[] = {
        {"UpgradeBathHouseCDLv", ID::UpgradeBathHouseCDLv, -1, 0, 400,
         "2 1, counter 0: 1, 1003: 1 1 1", 0},
        {"UpgradeBathHouseMaxServiceLv", ID::UpgradeBathHouseMaxServiceLv, -1, 0, 5000,
         "2 2, counter 0: 1, 1003: 1 1 1", 0},
        {"UpgradeCheckOutCDLv", ID::UpgradeCheckOutCDLv, 0, 0, 500,
         "2 2, counter 0: 2, 1003: 1 1 1", 0},
        {"CreateCheckOut", ID::CreateCheckOut, 1, 0, 10'000,
         "2 2, counter 0: 2, counter 1: 1, 1003: 1 1 1", 1},
        {"UpgradeServiceIncomeFeeLv", ID::UpgradeServiceIncomeFeeLv, ShowerRoom, 0, 200,
         "2 2, counter 0: 2, counter 1: 1, 1003: 2 1 1", ShowerRoom},
        {"UpgradeServiceCDLv", ID::UpgradeServiceCDLv, ShowerRoom, 0, 17'990,
         "2 2, counter 0: 2, counter 1: 1, 1003: 2 2 1", ShowerRoom},
        {"UpgradeServiceMaxServiceLv", ID::UpgradeServiceMaxServiceLv, ShowerRoom, 0, 100'000,
         "2 2, counter 0: 2, counter 1: 1, 1003: 2 2 2", ShowerRoom},
        {"CreateService", ID::CreateService, MassageRoom, 0, 3'000'000,
         "2 2, counter 0: 2, counter 1: 1, 1003: 2 2 2, 1004: 1 1 1", MassageRoom},
        {"ComposeServiceDecoration", ID::ComposeServiceDecoration, ShowerRoom, 2, 0,
         "2 2, counter 0: 2, counter 1: 1, 1003: 2 2 2, 1004: 1 1 1", ShowerRoom},
    };
    ServedCentre centre(MakeRich);
    for (const Purchase& purchase : purchases) {
        SCOPED_TRACE(purchase.messageID);
        // The message of a reply has the number after that of its order. The listener is made anew
        // for each purchase, so `seen` holds the replies to this one alone.
        Listener listener({purchase.messageID + 1});
        // The two balances may differ by income that is not reported yet, so each is compared with
        // its own former value.
        const BigInt coins(centre.ServerCoins()), shown(centre.ShownCoins());
        // The parameter is a pointer to characters. Making a string of one side compares the text
        // and not the addresses.
        if (GetParam() == std::string("lost")) centre.LoseAnswer(purchase.opType);
        centre.Ask(purchase.messageID, purchase.detailVal, purchase.deltaVal);
        // Time to fetch the save if the answer was lost. The server has taken the price in either
        // case, and the game must take it exactly once, whether it hears of it from the answer or
        // from the save.
        centre.Play(0.3f);
        EXPECT_EQ(centre.Levels(), purchase.levels);
        EXPECT_EQ(centre.SavedLevels(), purchase.levels);
        EXPECT_EQ(BigInt(centre.Coins()), coins - purchase.price);
        EXPECT_EQ(BigInt(centre.ShownCoins()), shown - purchase.price);
        EXPECT_EQ(listener.seen,
                  Format("{0} SetDetailValueOfPlayerData detailVal={1} deltaVal={2} channelID=0\n",
                         purchase.messageID + 1, purchase.told, purchase.deltaVal));
    }
    // Fetched after the loop, as purchases may have replaced the save. MakeRich gave 100 fragments
    // and composing used one, which leaves level 1 and 99 fragments.
    const BathServiceDecoration& decoration = Stage().GetDecoration(ShowerRoom, 2);
    EXPECT_EQ(Format("{0} {1}", decoration.lv, decoration.fragment), "1 99");
    EXPECT_TRUE(Hub().modelServiceS->GetCreateNPC(MassageRoom, 0)->Active()) << "the first bench";
    EXPECT_FALSE(Hub().modelServiceS->GetCreateNPC(MassageRoom, 1)->Active());
}

TEST_P(BathPurchase, OfAServiceWidensTheViewOnce) {
    ServedCentre centre([](Server::Account& account) {
        account.player->AddBathStageData(3);
        account.player->sceneID = 3;
        account.player->SetDefaultStage();
        account.player->SetCoin(BigInt("1000000000000000"));
    });
    if (GetParam() == std::string("lost")) centre.LoseAnswer("CreateService");
    centre.Ask(ID::CreateService, MassageRoom);
    centre.Play(0.3f);
    ASSERT_TRUE(Hub().modelServiceS->GetModel(MassageRoom));
    // A copy of the corner as the purchase left it. InitCameraData then works the view out anew.
    // Had the purchase widened it twice, once for the answer and once for the save, the two would
    // differ.
    const Vector3 upper = Stage().cameraData.maxXmaxZ;
    GameManager::GetInstance()->InitCameraData();
    EXPECT_EQ(upper, Stage().cameraData.maxXmaxZ) << "as after the next start";
}

// Runs each test of BathPurchase twice. The tests look for "lost"; the other word just stands for
// an answer that arrives.
INSTANTIATE_TEST_SUITE_P(WhoseAnswerIs, BathPurchase, testing::Values("there", "lost"));

// The server is replaced by one that refuses everything, so what counts is whether the game asks
// at all: limits that it knows itself must stop an order before it is sent.
TEST(BathPurchases, AreNotAskedForWhenTheyCannotBeHad) {
    ServedCentre centre(MakeRich);
    auto requests = AnswerWith(Skelmir::Common::Service::ErrorResult{"FAIL", "1", ""});
    auto coins = [](int count) { ZRTHelperManager::SetLogicCoin(std::to_string(count)); };
    struct Case {
        const char* why;
        std::function<void()> prepare;
        int messageID, detailVal, deltaVal;
        int requests;
    };
    // The cases reach a limit by writing it into the game's models, not by buying thousands of
    // levels.
    ModelService& shower = *Hub().modelServiceS->GetModel(ShowerRoom);
    const Case cases[] = {
        // The second request is for the save, after the refusal.
        {"exactly enough", [&] { coins(200); }, ID::UpgradeServiceIncomeFeeLv, ShowerRoom, 0, 2},
        {"a coin short", [&] { coins(199); }, ID::UpgradeServiceIncomeFeeLv, ShowerRoom, 0, 0},
        {"last income level",
         [&] {
             // No later case sets the coins again, so that from here on it is the limit, and not a
             // lack of money, that stops an order.
             coins(2'000'000'000);
             shower.inComeLv = 5000;
         },
         ID::UpgradeServiceIncomeFeeLv, ShowerRoom, 0, 0},
        {"last speed level", [&] { shower.cdLv = 100; }, ID::UpgradeServiceCDLv, ShowerRoom, 0, 0},
        {"last seat", [&] { shower.maxServiceQueue = 5; }, ID::UpgradeServiceMaxServiceLv,
         ShowerRoom, 0, 0},
        {"last gate level", [&] { Hub().modelBathHouseS->GetModel()->cdLv = 150; },
         ID::UpgradeBathHouseCDLv, -1, 0, 0},
        {"last locker", [&] { Hub().modelBathHouseS->GetModel()->numServiceLv = 50; },
         ID::UpgradeBathHouseMaxServiceLv, -1, 0, 0},
        {"last counter level", [&] { Hub().modelCheckOutS->GetModel(0)->cdLv = 50; },
         ID::UpgradeCheckOutCDLv, 0, 0, 0},
        {"no fragments", [] {}, ID::ComposeServiceDecoration, ShowerRoom, 1, 0},
        {"last decoration",
         [] {
             // Plenty of fragments at the last level, so that the want of fragments, which the
             // case above tests, cannot be the reason here.
             Stage().GetDecoration(ShowerRoom, 2) = {99, 5000};
         },
         ID::ComposeServiceDecoration, ShowerRoom, 2, 0},
    };
    for (const Case& test : cases) {
        *requests = 0;
        test.prepare();
        centre.Ask(test.messageID, test.detailVal, test.deltaVal);
        EXPECT_EQ(*requests, test.requests) << test.why;
    }
}

TEST(BathPurchases, RaiseSeveralLevelsAtOnceButNeverBeyondTheLast) {
    ServedCentre centre(MakeRich);
    Listener listener({ID::UpgradeServiceIncomeFeeLvReply});
    const std::string told =
        "10191 SetDetailValueOfPlayerData detailVal=1003 deltaVal=3 channelID=0\n";
    centre.Ask(ID::UpgradeServiceIncomeFeeLvMax, ShowerRoom, 3);
    // Level 1 and three more make 4, all from a single order.
    EXPECT_EQ(centre.Levels(), "1 1, counter 0: 1, 1003: 4 1 1");
    // An order of three levels is announced three times, and each message carries the whole 3 as
    // its deltaVal.
    EXPECT_EQ(listener.seen, told + told + told);

    // Put into the queue of requests directly, without a message of the game before it: the
    // service, then the number of levels. Speed goes from 1 to 5.
    Hub().modelServer->PushSend<ModelServer::ParamInt2>(
        BathCommandCenterModule::C2S_UpgradeServiceCDLvLongPress, {ShowerRoom, 4});
    centre.Play(0.2f);
    EXPECT_EQ(centre.Levels(), "1 1, counter 0: 1, 1003: 4 5 1");
    EXPECT_EQ(centre.SavedLevels(), centre.Levels());

    S2C_UpgradeServiceIncomeFeeLvMax reply;
    reply.serviceID = ShowerRoom;
    // An absurd reply: it must end at 5000, the last income level, however much the server claims.
    // Added to level 4 the number still fits an int of 32 bits.
    reply.lv = reply.diffLv = 2'000'000'000;
    reply.consumeCoin = reply.leftCoin = "7";
    // From here on no request reaches the real server.
    AnswerWith(reply);
    centre.Ask(ID::UpgradeServiceIncomeFeeLvMax, ShowerRoom, 3);
    EXPECT_EQ(centre.Levels(), "1 1, counter 0: 1, 1003: 5000 5 1");
}

// Its coins and levels are those of the old scene.
TEST(BathPurchases, AnAnswerThatComesInTheNextSceneOnlyConfirmsItsCheckOuts) {
    ServedCentre centre(MakeRich);
    S2C_UpgradeServiceIncomeFeeLv reply;
    reply.serviceID = ShowerRoom;
    reply.consumeCoin = reply.leftCoin = "7";
    // The batch of check-outs that this answer confirms. It is entered by hand below under the
    // same number, as if it had been reported.
    reply.batchID = 4;
    AnswerWith(reply, 10);
    centre.Ask(ID::UpgradeServiceIncomeFeeLv, ShowerRoom);
    Hub().modelCheckOutS->sendCheckOutDict.Add(4, {ShowerRoom});
    EXPECT_FALSE(Hub().modelServer->isFree);

    // A guest who pays just before the change. The new centre must still begin with 0 coins.
    Hub().modelCheckOutS->AddCheckOutServiceToReadySend(ShowerRoom);
    EnterNextCentre();
    // These 2 seconds end before the answer comes, which takes 10; the next 10 go past it. So the
    // new centre is looked at both before and after the answer.
    centre.Play(2);
    EXPECT_EQ(centre.ShownCoins(), "0");
    centre.Play(10);
    EXPECT_FALSE(Hub().modelServer->isFree) << "the save of this scene is asked for";
    EXPECT_FALSE(Hub().modelCheckOutS->sendCheckOutDict.Contains(4));
    // An answer that was applied would have left its 7 coins here.
    EXPECT_EQ(centre.Coins(), "0");
    EXPECT_EQ(centre.Levels(), "1 1, counter 0: 1, 1003: 1 1 1");
}

TEST(BathPurchases, ARefreshThatComesInTheNextSceneIsOutOfDate) {
    ServedCentre centre(MakeRich);
    S2C_GetPlayerData reply;
    // A copy of the save as it is before the change, so it still names the old scene.
    reply.playerData = std::make_shared<BathPlayerData>(*Hub().bathPlayerData);
    AnswerWith(reply, 10);
    ZRTHelperManager::GetInstance()->C2S_GetPlayerData([] { ADD_FAILURE(); });
    // Lets the request set out before the scene changes; the answer is still almost ten seconds
    // away.
    centre.Play(0.2f);
    EnterNextCentre();
    centre.Play(12);
    EXPECT_FALSE(Hub().modelServer->isFree) << "a new one is asked for";
    // The late save would have set this back to 1.
    EXPECT_EQ(Hub().bathPlayerData->sceneID, 2);
}

// A report that failed is repeated first, and its answer may come while the next scene loads.
TEST(BathPurchases, ARequestWhoseSceneHasEndedIsDropped) {
    ServedCentre centre([](Server::Account& account) {
        MakeRich(account);
        // Replaces the billion of MakeRich with far more, so that the move to the next centre,
        // which the server is asked for below, does not fail for want of coins.
        account.player->SetCoin(BigInt(1) << 60);
    });
    Hub().modelCheckOutS->sendCheckOutDict.Add(4, {ShowerRoom});
    centre.Lose("", 0.2f);
    ZRTHelperManager::GetInstance()->C2S_GetPlayerData([] { ADD_FAILURE(); });
    // Half of the line's 0.2 seconds, so that the answer is still on its way when the scene
    // changes.
    centre.Play(0.1f);
    C2S_CreateScene move;
    move.uid = Hub().UID();
    // Tells the server of the move directly, past the game's own queue, which is busy with the
    // request above.
    centre.server->Answer("/Tallowmere/option.do", ToJson(move));
    EnterNextCentre();
    centre.Lose("");
    centre.Play(12);
    // The old batch is settled and the queue is free again, while the callback of the dropped
    // request must not have run.
    EXPECT_FALSE(Hub().modelCheckOutS->sendCheckOutDict.Contains(4));
    EXPECT_TRUE(Hub().modelServer->isFree);
    EXPECT_EQ(Hub().bathPlayerData->sceneID, 2);
}

TEST(BathPurchases, AFailureDrawsThePageAnew) {
    // Counts how often it is drawn. The test keeps a reference to the open page and reads the
    // count when all is over.
    struct Page : UIPage {
        Page() : UIPage(UIType::Normal, UIMode::DoNothing, UICollider::None, UITickedMode::None) {}
        void Refresh() override { ++drawn; }
        int drawn = 0;
    };
    ServedCentre centre(MakeRich);
    PageMgr::Register<Page>("UICheckOut_Bath");
    PageMgr::ShowPage("UICheckOut_Bath");
    const Page& page = static_cast<Page&>(*PageMgr::GetPage("UICheckOut_Bath"));
    // Here the request itself gets lost and not just its answer, so the server takes nothing and
    // the billion stays whole.
    centre.Lose("CreateCheckOut");
    centre.Ask(ID::CreateCheckOut, 1);
    EXPECT_EQ(page.drawn, 3) << "opened, ordered, failed";
    EXPECT_TRUE(Hub().modelServer->isFree);
    EXPECT_EQ(centre.Coins(), "1000000000");
}

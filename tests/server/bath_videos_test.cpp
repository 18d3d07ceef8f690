/*
 * Plays a passenger video against a served centre twice, once without having announced it and once
 * after its start was reported, and checks that only the second grants the buff. The finish reply
 * carries the buff data, which goes through the buff module into the game's logic, so that the
 * multiplier can then be read from the player's save.
 */
#include "game/bath/bath_buff_module_s.h"
#include "game/core/global_data_manager.h"
#include "net/advert_type.h"
#include "tests/game/empty_page.h"
#include "tests/server/served_centre.h"
#include "ui/framework/page_mgr.h"

#include <gtest/gtest.h>

using namespace Game;
using namespace Game::GlobalData;

namespace {

// Tells the server that a video was watched, and takes over what it grants, as the pages do.
bool Finish(ADType_Enum video) {
    bool isGranted = false;
    // The callback writes to a local by reference, so the reply has to arrive within the 0.3
    // seconds played below.
    Hub().modelServer->PushSend<ModelServer::ParamADFinish>(
        BathBuffModule_S::C2S_ADRewardFinish,
        {int(video),
         [&](int, const ServerMessage::S2C_ADRewardFinish& reply) {
             isGranted = true;
             BathBuffModule_S::BathBuffData_S2C(reply.buffData_S);
             BathBuffModule_S::BathBuffDataToLogic();
         },
         ""});
    ServedCentre::Play(0.3f);
    return isGranted;
}

}

TEST(BathVideos, GrantTheirBuffOnceTheyWereAnnounced) {
    ServedCentre centre;
    PageMgr::Register<EmptyPage>("UIWaitAd_Bath");
    PageMgr::ShowPage("UIWaitAd_Bath");
    EXPECT_FALSE(Finish(ADType_Enum::PassengersAD));
    EXPECT_FALSE(PageMgr::GetPage("UIWaitAd_Bath")->isActive()) << "a failure ends the wait";

    int buffID = 0;
    Hub().modelServer->PushSend<ModelServer::ParamADStart>(
        BathBuffModule_S::C2S_ADRewardStart,
        {int(ADType_Enum::PassengersAD),
         [&](int, const ServerMessage::S2C_ADRewardStart& reply) { buffID = reply.buffID; }});
    centre.Play(0.3f);
    EXPECT_EQ(buffID, 4);
    EXPECT_TRUE(Finish(ADType_Enum::PassengersAD));
    EXPECT_EQ(Hub().bathPlayerData->buffData.buffRatioPassengerMul, 2);
    // One second more than the 180 for which the passengers stay doubled.
    centre.Play(181);
    EXPECT_EQ(Hub().bathPlayerData->buffData.buffRatioPassengerMul, 1) << "for three minutes";
}

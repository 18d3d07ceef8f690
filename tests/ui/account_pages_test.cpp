/*
 * Drives the settings page and the reward video against a served centre. One test taps switches
 * and follows the change from the page to the speaker and, after a refresh, to the save. The other
 * takes a video through the ways it can go and checks which callback runs, whether the waiting
 * page goes away and whether buffs arrive.
 */
#include "framework/sound_manager.h"
#include "game/core/game_message_define.h"
#include "game/core/global_data_manager.h"
#include "net/server_messages.h"
#include "platform/advert_sdk.h"
#include "tests/game/listener.h"
#include "tests/server/served_centre.h"
#include "tests/ui/finger.h"
#include "ui/bath/pages.h"
#include "ui/bath/reward_video.h"
#include "ui/framework/page_mgr.h"

#include <gtest/gtest.h>

using namespace Game;
using ID = MessageCenter::GameMessageDefine;

namespace {

TEST(SettingsPage, SwitchesMusicAndSounds) {
    // Sound starts off while music is on, so a page that mixed up its two switches would be
    // noticed.
    ServedCentre centre([](Server::Account& account) { account.player->sound = false; });
    RegisterPages();
    const char* page = "UISeting_Bath";
    PageMgr::ShowPage(page);
    auto* speaker = Tessel::MiniGame::SoundManager::GetInstance();
    auto isOn = [&](const std::string& path) { return Finger::Find(page, path + "/on")->Active(); };
    EXPECT_TRUE(isOn("Switch_BGM") && speaker->isBGM) << "to open it switches nothing";
    EXPECT_FALSE(isOn("Switch_SOUND") || speaker->isSound);
    EXPECT_EQ(Finger::Read(page, "version"), "Version:V1.0.0");

    Finger::Tap(page, "Switch_BGM");
    EXPECT_FALSE(isOn("Switch_BGM") || speaker->isBGM);
    Finger::Tap(page, "Switch_SOUND");
    EXPECT_TRUE(isOn("Switch_SOUND") && speaker->isSound);
    ServedCentre::Play(1);
    // The save is read only after a refresh, so the taps must have reached more than the page and
    // the speaker.
    ServedCentre::Refresh();
    EXPECT_FALSE(BathSave().bGM) << "the server knows";
    EXPECT_TRUE(BathSave().sound);
}

TEST(RewardVideo, AlwaysGivesTheScreenBack) {
    using Course = AdvertSdk::Course;
    struct Case {
        Course course;
        bool isAllowed;  // until the video has played
        const char* outcome;
    };
    ServedCentre centre;
    RegisterPages();
    auto isWaiting = [] {
        UIPage* page = PageMgr::GetPage("UIWaitAd_Bath");
        return page && page->isActive();
    };
    for (const Case& test : {Case{Course::Rewards, true, "reward"},
                             {Course::Rewards, false, ""},
                             {Course::ClosesEarly, true, "closed"},
                             {Course::FailsToLoad, true, ""},
                             {Course::FailsToPlay, true, ""}}) {
        AdvertSdk::course = test.course;
        std::string outcome;
        // Where the case's isAllowed is false, the first question is answered yes and later ones
        // no: the video may start, but the reward is refused afterwards and neither callback runs.
        int asked = 0;
        Listener buffs({ID::AddBuff});
        RewardVideo{.type = ADType_Enum::CDSpeedAdd,
                    .isAllowed = [&] { return test.isAllowed || ++asked == 1; },
                    .onClosedEarly = [&] { outcome += "closed"; },
                    .onReward =
                        [&](const ServerMessage::S2C_ADRewardFinish& reply) {
                            RewardVideo::TakeBuffs(reply);
                            outcome += "reward";
                        }}
            .Play();
        ServedCentre::Play(0.5f);
        // After half a second the waiting page is up only if the video plays; a failure has closed
        // it by then.
        EXPECT_EQ(isWaiting(),
                  test.course == Course::Rewards || test.course == Course::ClosesEarly);
        ServedCentre::Play(5);
        EXPECT_FALSE(isWaiting());
        EXPECT_EQ(outcome, test.outcome);
        EXPECT_EQ(!buffs.seen.empty(), outcome == "reward");
    }
    // A ratio of 1 changes nothing, so it would mean that the rewarded video left no trace in the
    // save.
    EXPECT_NE(BathSave().buffData.buffRatioCDSpeedAdd, 1) << "everything is faster now";
}

}

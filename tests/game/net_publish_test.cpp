/*
 * Checks which settings and advert accounts the one shared PublishManager gives out, first for
 * settings read from text and then for channels set by hand.
 */
#include "net/publish_manager.h"
#include "platform/app.h"

#include <gtest/gtest.h>

using Game::PublishManager;

TEST(PublishManager, TakesTheSettingsOfTheBuild) {
    PublishManager& manager = *PublishManager::GetInstance();
    EXPECT_EQ(manager.ChannelName(), "ZRT_Android");
    EXPECT_EQ(manager.version, "1.0.0");

    // Channel 12 has no name of its own, so its number stands in.
    manager.Take(R"({"TestModel":true,"PublishChannel":12,"versionCode":7,"version":"2.0.1"})");
    EXPECT_TRUE(manager.isTestModel);
    EXPECT_EQ(manager.ChannelName(), "12");
    EXPECT_EQ(manager.versionCode, 7);

    // Nothing of the Take before may linger: versionCode falls from 7 to 0, and the version
    // becomes the app's own.
    manager.Take("");
    EXPECT_EQ(manager.ChannelName(), "TD_IOS");
    EXPECT_FALSE(manager.isTestModel);
    EXPECT_EQ(manager.versionCode, 0);
    EXPECT_EQ(manager.version, App::version);
}

TEST(PublishManager, ChoosesTheAccountsOfTheChannel) {
    PublishManager& manager = *PublishManager::GetInstance();
    const std::tuple<PublishManager::EPublishChannel, const char*, const char*> cases[] = {
        {PublishManager::TD_ANDROID, "6093528405", "1000000000000006"},
        {PublishManager::TAPTAP_ANDROID, "7305629184", "1000000000000007"},
        {PublishManager::CLOUDTEST_ANDROID, "4938260719", "107"},
        {PublishManager::TD_IOS, "4938260719", "107"},
    };
    for (const auto& [channel, key, splash] : cases) {
        // Set directly, without Take; the getters go by this field at each call. The last two
        // channels share their accounts.
        manager.publishChannel = channel;
        EXPECT_EQ(manager.Get_TD_UNION_APP_KEY(), key) << manager.ChannelName();
        EXPECT_EQ(manager.Get_TD_UNION_Splash(), splash) << manager.ChannelName();
    }
}

/*
 * Reads how the build is published from an embedded JSON file and answers questions about it. Init
 * hands the file to Take once, and Take copies the values into the public members. ChannelName and
 * the Get_TD_UNION methods then choose by publishChannel, so before Init they answer for TD_IOS.
 */
#include "net/publish_manager.h"

#include "game/core/game_const.h"
#include "platform/app.h"
#include "platform/embedded.h"
#include "platform/json.h"
#include "platform/log.h"
#include "platform/text.h"

namespace Game {

void PublishManager::Init() {
    if (isInit) return;
    // Set before Take, so that settings which cannot be read are not tried again by a later Init.
    isInit = true;
    Take(EmbeddedFile("assets/publishtable.json"));
}

void PublishManager::Take(std::string_view settings) {
    PublishTable table;
    // Filled in before parsing, so that the program's version remains when FromJson fails before
    // it reaches that field.
    table.version = App::version;
    try {
        FromJson(settings, table);
    } catch (const std::exception& error) {
        Log::Error(Format("PublishManager has no settings: {0}", error.what()));
    }
    // The cast accepts numbers that have no enumerator: 12 stays 12, and ChannelName returns "12".
    publishChannel = EPublishChannel(table.PublishChannel);
    isTestModel = table.TestModel;
    versionCode = table.versionCode;
    version = table.version;
    Log::Info(Format("PublishManager publishChannel = {0}", ChannelName()));
}

std::string PublishManager::ChannelName() const {
    switch (publishChannel) {
        case TD_IOS: return "TD_IOS";
        case TD_ANDROID: return "TD_ANDROID";
        case TAPTAP_ANDROID: return "TAPTAP_ANDROID";
        case CLOUDTEST_ANDROID: return "CLOUDTEST_ANDROID";
        case i18n_IOS: return "i18n_IOS";
        case i18n_Android: return "i18n_Android";
        case DY_IOS: return "DY_IOS";
        case DY_Android: return "DY_Android";
        case ZRT_Android: return "ZRT_Android";
        case ZRT_IOS: return "ZRT_IOS";
    }
    return std::to_string(publishChannel);
}

std::string PublishManager::Get_TD_UNION_APP_KEY() const {
    switch (publishChannel) {
        case TD_ANDROID: return GameConst::TD_UNION_Android_Noraml_APP_KEY;
        case TAPTAP_ANDROID: return GameConst::TD_UNION_Android_TT_APP_KEY;
        // Takes in the channels without a case of their own, such as ZRT_Android, and unknown
        // numbers.
        default: return GameConst::TD_UNION_Android_CloudTest_APP_KEY;
    }
}

std::string PublishManager::Get_TD_UNION_REWARD() const {
    // The three Get_TD_UNION methods split the channels alike. A channel that gets its own case in
    // one needs it in the others too, so that key and placements come from the same set.
    switch (publishChannel) {
        case TD_ANDROID: return GameConst::TD_UNION_Android_Noraml_REWARD;
        case TAPTAP_ANDROID: return GameConst::TD_UNION_Android_TT_REWARD;
        default: return GameConst::TD_UNION_Android_CloudTest_REWARD;
    }
}

std::string PublishManager::Get_TD_UNION_Splash() const {
    switch (publishChannel) {
        case TD_ANDROID: return GameConst::TD_UNION_Android_Noraml_Splash;
        case TAPTAP_ANDROID: return GameConst::TD_UNION_Android_TT_Splash;
        default: return GameConst::TD_UNION_Android_CloudTest_Splash;
    }
}

}

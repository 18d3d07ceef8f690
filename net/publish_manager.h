#pragma once

#include "framework/singleton.h"
#include "platform/fields.h"

#include <string>

namespace Game {

// How this build is published: the settings that stand in assets/publishtable.json.
struct PublishTable {
    bool TestModel = false;
    int PublishChannel = 0;
    int versionCode = 0;
    std::string version;
    FIELDS(TestModel, PublishChannel, versionCode, version)
};

// Knows for which store or distributor the game was built, and in which version.
class PublishManager : public Tessel::Common::Singleton<PublishManager> {
public:
    enum EPublishChannel : int {
        TD_IOS = 0,
        TD_ANDROID = 1,
        TAPTAP_ANDROID = 2,
        CLOUDTEST_ANDROID = 3,
        i18n_IOS = 4,
        i18n_Android = 5,
        DY_IOS = 6,
        DY_Android = 7,
        ZRT_Android = 8,
        ZRT_IOS = 9,
    };

    EPublishChannel publishChannel = TD_IOS;
    bool isTestModel = false;
    int versionCode = 0;
    std::string version;  // major.minor.patch
    bool isInit = false;

    void Init() override;  // takes the settings of this build, once
    // Without settings, or with unreadable ones, it is a build of the program's version for channel
    // 0.
    void Take(std::string_view settings);

    // The channel as it is sent; a number without a name stands for itself.
    std::string ChannelName() const;

    // The build's accounts at the advertising union.
    std::string Get_TD_UNION_APP_KEY() const;
    std::string Get_TD_UNION_REWARD() const;
    std::string Get_TD_UNION_Splash() const;
};

}

#pragma once

#include "platform/analytics.h"

// Reports what players do to the analytics service: events with their properties, and what is
// known of the player.
//
//     TAManager::TADot(EventName(Config::Bath_TaEventNameEnumConfig::newcity), {{"sceneId", id}});
class TAManager {
public:
    using Properties = Analytics::Properties;

    static void Init();

    // After a login with WeChat: the player's first, or any other.
    static void TARegist();
    static void TALogin();
    static void TAGameTime();

    // Tells the levels of all services of the scene and the publish channel.
    static void TAUserSet();
    static void TAUserSet(const Properties& dic) { Analytics::UserSet(dic); }

    static void TADot(const std::string& eventName, const Properties& dic = {}) {
        Analytics::Track(eventName, dic);
    }
};

// What goes with every event once the provider is registered.
struct DynamicProp {
    static TAManager::Properties GetDynamicSuperProperties();
};

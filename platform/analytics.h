#pragma once

#include "platform/text.h"

#include <functional>
#include <string>
#include <utility>
#include <vector>

// The analytics service. It writes what it is told into "analytics.log" in the folder of the
// settings store, a line of JSON each, and begins the file anew above a megabyte; without a folder
// it keeps nothing.
class Analytics {
public:
    using Properties = std::vector<std::pair<std::string, FormatValue>>;

    // Whom the reports are about: a device, and the account on it.
    static void Identify(const std::string& distinctID);
    static void Login(const std::string& accountID);

    static void StartTrack();       // until then reports only queue up
    static void TrackAppInstall();  // reports the first start by itself
    static void Track(const std::string& event, const Properties& properties = {});
    static void TimeEvent(const std::string& event);  // its next report tells the seconds since now
    static void UserSet(const Properties& properties);

    // Properties that go with every event; the provider is asked at each one.
    static void SetSuperProperties(const Properties& properties);
    static void ClearSuperProperties();
    static void SetDynamicSuperProperties(std::function<Properties()> provider);
};

/*
 * Builds each report as one line of JSON and either queues it in memory or appends it to the log
 * file. Track gathers the standing properties, those of the provider and the event's own, while
 * UserSet sends just what it is given; both end in Report. Until StartTrack is called nothing
 * reaches the file. All calls share one State and take no lock.
 */
#include "platform/analytics.h"

#include "platform/clock.h"
#include "platform/json.h"
#include "platform/log.h"
#include "platform/settings.h"

#include <fstream>
#include <map>

namespace {

// All of it lives to the end of the process.
struct State {
    std::string distinctID;
    std::string accountID;
    bool isStarted = false;
    bool isInstallTracked = false;
    std::string queued;  // reports from before the start
    Analytics::Properties super;
    std::function<Analytics::Properties()> provider;
    std::map<std::string, double> timers;  // game seconds by event
};
// Never deleted, so a report made while other static objects are being destroyed still finds it.
State& state = *new State;

std::string Quoted(const std::string& text) { return ToJson(text); }

void Write(const std::string& lines) {
    if (Settings::Folder().empty()) return;
    constexpr std::streamoff longest = 1 << 20;
    const std::string path = Settings::Folder() + "/analytics.log";
    // Opening at the end makes tellp return the present size. The size is checked before writing,
    // so a file of exactly 1048576 bytes still grows once more, and only the next write starts it
    // anew.
    std::ofstream file(path, std::ios::app | std::ios::ate);
    if (file.tellp() > longest) file = std::ofstream(path);
    if (!(file << lines)) Log::Error("analytics.log cannot be written");
}

void Report(const std::string& kind, const std::string& event,
            const Analytics::Properties& properties) {
    std::string line = "{" + Format(
                                 "\"time\":\"{0}\",\"kind\":{1},\"event\":{2},"
                                 "\"device\":{3},\"account\":{4}",
                                 Clock::Text(Clock::LocalTicks()), Quoted(kind), Quoted(event),
                                 Quoted(state.distinctID), Quoted(state.accountID));
    // Numbers are written bare and everything else as a quoted, escaped JSON string.
    for (const auto& [name, value] : properties)
        line += "," + Quoted(name) + ":" + (value.isNumber ? value.text : Quoted(value.text));
    line += "}\n";
    // The line is already complete when it queues, so it keeps the time, device and account of the
    // call, even if Login follows before StartTrack.
    state.isStarted ? Write(line) : void(state.queued += line);
}

}

void Analytics::Identify(const std::string& distinctID) { state.distinctID = distinctID; }

void Analytics::Login(const std::string& accountID) { state.accountID = accountID; }

void Analytics::StartTrack() {
    // Taking the queue out while emptying it keeps a second StartTrack from writing the same
    // reports again.
    state.isStarted = true;
    Write(std::exchange(state.queued, ""));
}

void Analytics::TrackAppInstall() {
    // Two guards: the flag spares later calls in this process the lookup, and the stored setting
    // keeps later runs from reporting the install again.
    if (std::exchange(state.isInstallTracked, true)) return;
    constexpr const char* key = "AnalyticsInstalled";
    if (!Settings::Get(key).empty()) return;
    Settings::Set(key, "1");
    Track("app_install");
}

void Analytics::Track(const std::string& event, const Properties& properties) {
    Properties all = state.super;
    if (state.provider)
        for (auto& property : state.provider()) all.push_back(std::move(property));
    all.insert(all.end(), properties.begin(), properties.end());
    // A timer serves one event only. Started at 12 game seconds and tracked at 15.5, it adds a
    // duration of 3.5 and is gone.
    if (auto timer = state.timers.find(event); timer != state.timers.end()) {
        all.emplace_back("duration", Clock::GameSeconds() - timer->second);
        state.timers.erase(timer);
    }
    Report("track", event, all);
}

void Analytics::TimeEvent(const std::string& event) { state.timers[event] = Clock::GameSeconds(); }

void Analytics::UserSet(const Properties& properties) { Report("user_set", "", properties); }

void Analytics::SetSuperProperties(const Properties& properties) {
    // Adds to what is there and replaces nothing, so call ClearSuperProperties first when setting
    // the same names again.
    state.super.insert(state.super.end(), properties.begin(), properties.end());
}

void Analytics::ClearSuperProperties() { state.super.clear(); }

void Analytics::SetDynamicSuperProperties(std::function<Properties()> provider) {
    state.provider = std::move(provider);
}

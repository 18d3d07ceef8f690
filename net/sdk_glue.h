/*
 * Gives the game something to call in place of the real services, without sending anything itself.
 * A call still builds its arguments, which are then dropped, so a caller needs no check of its own
 * before it. Since the empty methods keep nothing, they can be called in whatever order. Values
 * are held by the public fields of NotificationIOSManager, the isInit mark of AppsFlyerEvent and
 * the scene count behind Max_Play_ID. The event names stand beside the classes as constants.
 */
#pragma once

#include "framework/const.h"
#include "framework/singleton.h"
#include "platform/analytics.h"

#include <cstdint>
#include <map>
#include <string>
#include <vector>

// Services that this edition of the game goes without: notifications, attribution, a second
// analytics service and a fraud detector. The game still tells them everything, and they do
// nothing.
namespace Game {

// Its object never makes itself known, so nobody finds it.
class NotificationIOSManager : public Tessel::Common::SingletonMono<NotificationIOSManager> {
public:
    // Static, so the value belongs to the program and outlives the object, unlike pushIndex and
    // pushText.
    static inline std::int64_t lastTime = 0;
    static inline const std::string pushPrefsName = "BathPush";
    int pushIndex = 0;
    std::string pushText;

    // Takes the place of the inherited OnCreate without calling it, so nothing the base would do
    // at that moment happens for this object.
    void OnCreate() override {}
    void NotificationMessage(const std::string&, int /*hour*/, bool /*isRepeatDay*/) {}
    // The type of the second argument picks the overload: an int means an hour, a std::int64_t a
    // date. An unsigned value converts to both equally well and does not compile, so cast it
    // first.
    void NotificationMessage(const std::string&, std::int64_t /*newDate*/, bool /*isRepeatDay*/) {}
    void CleanNotification() {}
    void WaitOneFrameClear() {}
};

// Leaves OnCreate as it is inherited, unlike NotificationIOSManager, so whatever the base does on
// creation stays in force here.
class ReyunProxyManager : public Tessel::Common::SingletonMono<ReyunProxyManager> {
public:
    void Init() {}
    void Register() {}
    void Login() {}
    void SetTrackAdClick(const std::string& /*adPlatform*/, const std::string& /*adId*/) {}
    void SetTrackAdShow(const std::string& /*adPlatform*/, const std::string& /*adId*/,
                        bool /*playSuccess*/) {}
    // The text is the same at each call, so it tells no two devices apart.
    std::string GetDeviceId() { return ""; }
};

namespace Event_SDK {

// What a receiver of events has to offer. An event goes out alone, with one pair of texts, with a
// map of texts or with Properties. All of it is pure, so a class that leaves out even one overload
// of SendEvent stays abstract and cannot be created.
class IZooThirdPartEventBase {
public:
    // Virtual, so that deleting through a pointer to this interface also runs the destructor of
    // the class behind it.
    virtual ~IZooThirdPartEventBase() = default;
    virtual bool isInit() const = 0;
    // Shares its name with the reader above; the argument alone makes it the setter.
    virtual void isInit(bool value) = 0;
    virtual void SendEvent(const std::string& strEvent) = 0;
    virtual void SendEvent(const std::string& strEvent, const std::string& paramKey,
                           const std::string& paramVal) = 0;
    virtual void SendEvent(const std::string& strEvent,
                           const std::map<std::string, std::string>& paramDict) = 0;
    virtual void SendEvent(const std::string& strEvent, const Analytics::Properties& paramDict) = 0;
    virtual void Release() = 0;
};

// Can be reached as a singleton or through the interface, and both ways lead to the same
// isInitialised.
class AppsFlyerEvent : public Tessel::Common::Singleton<AppsFlyerEvent>,
                       public IZooThirdPartEventBase {
public:
    // Overrides a method of Singleton, as the interface has no Init. It leaves isInitialised
    // alone, so isInit() answers false until somebody calls isInit(true).
    void Init() override {}
    bool isInit() const override { return isInitialised; }
    void isInit(bool value) override { isInitialised = value; }
    void SendEvent(const std::string&) override {}
    void SendEvent(const std::string&, const std::string&, const std::string&) override {}
    void SendEvent(const std::string&, const std::map<std::string, std::string>&) override {}
    void SendEvent(const std::string&, const Analytics::Properties&) override {}
    void Release() override {}

private:
    bool isInitialised = false;
};

}

// Names and name formats of the attribution events.
struct AppsFlyerEnum {
    static constexpr const char* start_loading = "start_loading";
    static constexpr const char* first_start_loading = "first_start_loading";
    static constexpr const char* enter_game = "enter_game";
    static constexpr const char* first_enter_game = "first_enter_game";
    static constexpr const char* video_start_offline = "video_start_offline";
    static constexpr const char* video_finish_offline = "video_finish_offline";
    static constexpr const char* video_start_love = "video_start_love";
    static constexpr const char* video_finish_love = "video_finish_love";
    static constexpr const char* video_start_viptiming = "video_start_viptiming";
    static constexpr const char* video_finish_viptiming = "video_finish_viptiming";
    // The step takes the place of {0}: step 3 gives newguide_end_3.
    static constexpr const char* newguide_end_step = "newguide_end_{0}";
    // By the constant's name, the id fills {0} and the number {1}: id 5 and number 2 give
    // newanimal_buy_5_2.
    static constexpr const char* newanimal_buy_id_number = "newanimal_buy_{0}_{1}";
    // The arguments go in the order of the constant's name, id, type, lv: 4, 1 and 10 give
    // newbuild_levelup_4_1_10. Swapped ones still make a well-formed name, so nothing would show
    // the mistake.
    static constexpr const char* newbuild_levelup_id_type_lv = "newbuild_levelup_{0}_{1}_{2}";
    static constexpr const char* gold_draw_id_number = "gold_draw_{0}_{1}";
    static constexpr const char* study_levelup_lv = "study_levelup_{0}";
    static constexpr const char* skill_levelup_id_lv = "skill_levelup_{0}_{1}";
    static constexpr const char* task_reward_id = "task_reward_{0}";
};

}

// Complete names with no placeholder to fill, unlike some in AppsFlyerEnum. The struct stands
// outside namespace Game, as do the two classes after it, so callers write them without Game::.
struct UnionSDKSTDetectorEventName {
    static constexpr const char* gt_log_in = "gt_log_in";
    static constexpr const char* gt_init_info = "gt_init_info";
    static constexpr const char* gt_ad_request = "gt_ad_request";
    static constexpr const char* gt_ad_send = "gt_ad_send";
    static constexpr const char* gt_ad_button_show = "gt_ad_button_show";
    static constexpr const char* gt_ad_button_click = "gt_ad_button_click";
    static constexpr const char* gt_ad_show = "gt_ad_show";
    static constexpr const char* gt_ad_show_end = "gt_ad_show_end";
    static constexpr const char* gt_guide = "gt_guide";
};

class UnionSDKSTDetectorProxy {
public:
    static void DetectorReport(const std::string& /*evtName*/, const Analytics::Properties&) {}
    static void DetectorNormalReport(const std::string& /*evtName*/) {}
    // The first result is kept for the run, so a call before the scene table is filled would fix
    // too low a number.
    static int Max_Play_ID();  // scenes that can be opened

private:
    // Invalid_Int means not counted yet. It has to differ from every possible count, or a count
    // equal to it would be taken anew at each call.
    static inline int max_play_id = Tessel::Const::Invalid_Int;  // counted on first use
};

// Keeps no state: a uid, a player id or a super property given here is forgotten at once, so the
// methods that unset or clear have nothing to undo. Where a method takes an appId, it comes last.
class ThirdPartTA {
public:
    using Properties = Analytics::Properties;

    static void Identify() {}
    static void Identify(const std::string& /*uid*/, const std::string& /*appId*/) {}
    static void StartTrack() {}
    static void TrackAppInstall() {}
    static void SetPlayerID(const std::string& /*playerid*/, const std::string& /*appId*/) {}
    static void SetClearPlayerID(const std::string& /*appId*/) {}
    static void Track(const std::string& /*key*/, const Properties&, const std::string& /*appId*/) {
    }
    // Without Properties the second text is the appId, not a value that goes with the key.
    static void Track(const std::string& /*key*/, const std::string& /*appId*/) {}
    static void TimeEvent(const std::string& /*eventName*/, const std::string& /*appId*/) {}
    static void SetSuperProperties(const Properties&, const std::string& /*appId*/) {}
    static void UnsetSuperProperty(const std::string& /*property*/, const std::string& /*appId*/) {}
    static void ClearSuperProperties(const std::string& /*appId*/) {}
    static void UserSet(const Properties&, const std::string& /*appId*/) {}
    static void UserAdd(const Properties&, const std::string& /*appId*/) {}
    static void UserSetOnce(const Properties&, const std::string& /*appId*/) {}
    static void UserDelete(const std::string& /*appId*/) {}
    static void UserUnset(const std::string& /*property*/, const std::string& /*appId*/) {}
    static void UserUnset(const std::vector<std::string>&, const std::string& /*appId*/) {}
};

/*
 * Takes one rewarded video from the request of a page to its outcome. PlayAD stores the callback
 * and the type and starts loading; from there the listener drives the rest, as a loaded video is
 * shown at once, a reward sets couldReward, and the close turns that flag into an outcome. The
 * outcome and the report of the earnings wait for the end of the frame. A failure to load or play
 * ends in OnFailed instead, which drops the callback. One callback, one flag and one type serve
 * all videos, so the code handles a single request at a time.
 */
#include "net/topon_manager.h"

#include "framework/run_coroutine.h"
#include "game/core/global_data_manager.h"
#include "net/pallwick_manager.h"
#include "net/service_accounts.h"
#include "platform/log.h"
#include "ui/framework/page_mgr.h"

#include <utility>

using Game::GlobalData::GlobalDataManager;
using Pallwick::PallwickManager;
using Tessel::Common::RunCoroutine;

// The account has to be read before Init, which hands appID and appKey to the service as they are
// at that moment.
void ToponManager::OnCreate() {
    SingletonMono::OnCreate();
    const ServiceAccounts accounts = ServiceAccounts::Load();
    appID = accounts.toponAppID;
    appKey = accounts.toponAppKey;
    mPlacementId_rewardvideo_all = accounts.toponPlacementID;
    Init();
}

void ToponManager::Init() { AdvertSdk::Init(appID, appKey, this, callbackListener); }

// All state of the request is set before LoadVideo, because everything after it arrives through
// the listener. Clearing couldReward keeps a reward left from an earlier video from counting for
// this one.
void ToponManager::PlayAD(GameCallback callback, int adType) {
    PageMgr::ShowPage("UIWaitAd_Bath");
    couldReward = false;
    gameCb = std::move(callback);
    this->adType = adType;
    LoadVideo();
}

void ToponManager::LoadVideo() {
    const std::string& uid = Hub().UID();
    Log::Info("KDV LoadVideo");
    const AdvertSdk::Extra player{{"user_id", uid}, {"userid", uid}, {"userId", uid}};
    AdvertSdk::SetCustomData(mPlacementId_rewardvideo_all, player);
    AdvertSdk::LoadVideo(mPlacementId_rewardvideo_all, player);
}

// Letting go of the callback also frees what it captured, and a later TellPage then finds nothing
// to call.
void ToponManager::OnFailed() {
    PageMgr::ClosePage("UIWaitAd_Bath");
    couldReward = false;
    gameCb = nullptr;
}

// The state of the game changes at the end of the frame: the page first, then the report.
void ToponManager::OnClose(const AdImpression& impression) {
    // The flag is read now and not at the end of the frame, since a new PlayAD or TellPage may
    // have cleared it by then.
    const int outcome = couldReward ? Rewarded : ClosedEarly;
    // The impression is captured by value: the reference belongs to the caller and need not last
    // until the end of the frame.
    RunCoroutine::Run([self = Ref<ToponManager>(this), outcome, impression]() -> Routine {
        co_await EndOfFrame();
        self->TellPage(outcome, impression);
    });
    // The type is copied before the page hears of the outcome, because a page that starts its next
    // video from the callback overwrites adType.
    RunCoroutine::Run([type = adType, impression]() -> Routine {
        co_await EndOfFrame();
        PallwickManager::Get().PW_ADWorth(impression.networkPlacementID,
                                          NetWorkName(impression.networkFirmID), type,
                                          impression.revenue, "");
    });
}

// The hub gets the revenue and the placement first, so that the callback can already read them
// there. The callback is moved out of gameCb before it runs: if the page calls PlayAD from inside
// it, the new callback is kept, whereas clearing gameCb afterwards would wipe it.
void ToponManager::TellPage(int outcome, const AdImpression& impression) {
    GlobalDataManager* hub = GlobalDataManager::GetInstance();
    hub->ecpm = impression.revenue;
    hub->network_placement_id = impression.networkPlacementID;
    couldReward = false;
    if (GameCallback page = std::exchange(gameCb, nullptr)) page(outcome);
}

void ToponManager::ATCallbackListener::OnLoaded(const std::string& placementID) {
    AdvertSdk::ShowVideo(placementID);
}

void ToponManager::ATCallbackListener::OnLoadFailed(const std::string&, const std::string& code,
                                                    const std::string& message) {
    Log::Error(Format("KDV no video was loaded: {0} {1}", code, message));
    owner.OnFailed();
}

void ToponManager::ATCallbackListener::OnPlayStarted(const std::string& placementID,
                                                     const AdImpression&) {
    Log::Info(Format("KDV video {0} starts", placementID));
}

void ToponManager::ATCallbackListener::OnPlayEnded(const std::string& placementID,
                                                   const AdImpression&) {
    Log::Info(Format("KDV video {0} ends", placementID));
}

void ToponManager::ATCallbackListener::OnPlayFailed(const std::string&, const std::string& code,
                                                    const std::string& message) {
    Log::Error(Format("KDV the video does not play: {0} {1}", code, message));
    owner.OnFailed();
}

// Whether there is a reward was told before; what this event says of it does not count.
void ToponManager::ATCallbackListener::OnClosed(const std::string& placementID, bool,
                                                const AdImpression& impression) {
    Log::Info(Format("KDV video {0} is closed, reward {1}", placementID, owner.couldReward));
    owner.OnClose(impression);
}

void ToponManager::ATCallbackListener::OnClicked(const std::string&,
                                                 const AdImpression& impression) {
    // Type and impression are copied for the same reason as in OnClose: the report is made later,
    // when both may have changed or gone.
    RunCoroutine::Run([type = owner.adType, impression]() -> Routine {
        co_await EndOfFrame();
        PallwickManager::Get().PW_ADClick(impression.networkPlacementID,
                                          NetWorkName(impression.networkFirmID), type,
                                          impression.revenue);
    });
}

// Nothing is paid out here. The flag waits for OnClosed, so this event has to come before the
// close; without it the page is told ClosedEarly.
void ToponManager::ATCallbackListener::OnReward(const std::string&, const AdImpression&) {
    owner.couldReward = true;
}

// Numbers without a case, such as 18 or 20, fall out of the switch to the empty string. The names
// go into the reports of clicks and earnings as they are spelled here, so a changed spelling
// changes the reported network.
std::string ToponManager::NetWorkName(int networkFirmID) {
    switch (networkFirmID) {
        case 1: return "Facebook";
        case 2: return "Admob";
        case 3: return "Inmobi";
        case 4: return "Flurry";
        case 5: return "Applovin";
        case 6: return "Mintegral";
        case 7: return "Mopub";
        case 8: return "gdt";
        case 9: return "Chartboost";
        case 10: return "Tapjoy";
        case 11: return "Ironsource";
        case 12: return "EngineAds";
        case 13: return "Vungle";
        case 14: return "Adcolony";
        case 15: return "pangle";
        case 16: return "jlcm";
        case 17: return "Oneway";
        case 19: return "jsy";
        case 21: return "Appnext";
        case 22: return "Baidu";
        case 23: return "Nend";
        case 24: return "Maio";
        case 25: return "StartApp";
        case 26: return "SuperAwesome";
        case 28: return "kuaishou";
        case 29: return "Sigmob";
        case 32: return "myTarget";
        case 35: return "MyOffer";
        case 36: return "Ogury";
        case 37: return "Fyber";
        case 39: return "Huawei";
        case 45: return "Kidoz";
        case 66: return "AdExchange";
    }
    return "";
}

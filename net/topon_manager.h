#pragma once

#include "framework/singleton.h"
#include "platform/advert_sdk.h"

#include <functional>
#include <string>

// Shows rewarded videos: loads one, covers the screen while it waits, tells the page how it went
// and reports to the publisher what it earned.
class ToponManager : public Tessel::Common::SingletonMono<ToponManager> {
public:
    // How a video went, for the page that asked for it.
    static constexpr int Rewarded = 1;
    static constexpr int ClosedEarly = 2;
    using GameCallback = std::function<void(int outcome)>;

    // The account at the advertising service.
    std::string appID;
    std::string appKey;
    std::string mPlacementId_rewardvideo_all;

    void OnCreate() override;
    void Init();

    // A second video replaces the page and the type of the first. Nobody hears of one that fails.
    void PlayAD(GameCallback callback, int adType);

    // The advertising network of a video by its number; "" when it is unknown.
    static std::string NetWorkName(int networkFirmID);

private:
    // Passes on what the service tells.
    class ATCallbackListener : public AdvertListener {
    public:
        explicit ATCallbackListener(ToponManager& owner) : owner(owner) {}
        void OnLoaded(const std::string& placementID) override;
        void OnLoadFailed(const std::string& placementID, const std::string& code,
                          const std::string& message) override;
        void OnPlayStarted(const std::string& placementID, const AdImpression&) override;
        void OnPlayEnded(const std::string& placementID, const AdImpression&) override;
        void OnPlayFailed(const std::string& placementID, const std::string& code,
                          const std::string& message) override;
        void OnClosed(const std::string& placementID, bool isReward,
                      const AdImpression& impression) override;
        void OnClicked(const std::string& placementID, const AdImpression& impression) override;
        void OnReward(const std::string& placementID, const AdImpression&) override;

    private:
        ToponManager& owner;
    };

    void LoadVideo();
    void OnFailed();
    void OnClose(const AdImpression& impression);
    void TellPage(int outcome, const AdImpression& impression);

    ATCallbackListener callbackListener{*this};
    GameCallback gameCb;
    bool couldReward = false;
    int adType = 0;
};

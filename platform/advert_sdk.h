#pragma once

#include "platform/object.h"

#include <map>
#include <string>

// What a shown video was worth.
struct AdImpression {
    int networkFirmID = 0;
    double revenue = 0;
    std::string precision;
    std::string networkPlacementID;
};

// Hears what becomes of a rewarded video.
class AdvertListener {
public:
    virtual ~AdvertListener() = default;
    virtual void OnLoaded(const std::string& placementID) = 0;
    virtual void OnLoadFailed(const std::string& placementID, const std::string& code,
                              const std::string& message) = 0;
    virtual void OnPlayStarted(const std::string& placementID, const AdImpression& impression) = 0;
    virtual void OnPlayEnded(const std::string& placementID, const AdImpression& impression) = 0;
    virtual void OnPlayFailed(const std::string& placementID, const std::string& code,
                              const std::string& message) = 0;
    virtual void OnClosed(const std::string& placementID, bool isReward,
                          const AdImpression& impression) = 0;
    virtual void OnClicked(const std::string& placementID, const AdImpression& impression) = 0;
    virtual void OnReward(const std::string& placementID, const AdImpression& impression) = 0;
};

// The service for rewarded videos. There are no adverts: a video "plays" for a moment of game time,
// rewards and closes. Tests choose another course.
class AdvertSdk {
public:
    enum class Course { Rewards, ClosesEarly, FailsToLoad, FailsToPlay };
    static inline Course course = Course::Rewards;
    static inline float playSeconds = 2;
    static inline bool isClicked = false;  // the player taps on the video

    using Extra = std::map<std::string, std::string>;

    // The host is the scene object or component that hears the events; they end with it.
    static void Init(const std::string& appID, const std::string& appKey, Ref<Object> host,
                     AdvertListener& listener);
    static void SetCustomData(const std::string& placementID, const Extra& data);
    static void LoadVideo(const std::string& placementID, const Extra& extra);
    static void ShowVideo(const std::string& placementID);
};

/*
 * Plays the part of an advertising service by running routines on the host and telling the
 * listener each step. LoadVideo answers a frame later, and ShowVideo then runs the chosen course
 * through to a close or a failure.
 */
#include "platform/advert_sdk.h"

#include "platform/routine.h"

namespace {

Ref<Object> videoHost;
AdvertListener* listener = nullptr;

}

void AdvertSdk::Init(const std::string&, const std::string&, Ref<Object> newHost,
                     AdvertListener& newListener) {
    // The listener is kept as a bare pointer, so it has to outlive the videos and Init has to come
    // before the first one.
    videoHost = newHost;
    listener = &newListener;
}

void AdvertSdk::SetCustomData(const std::string&, const Extra&) {}

void AdvertSdk::LoadVideo(const std::string& placementID, const Extra&) {
    StartRoutine(videoHost, [placementID]() -> Routine {
        co_await NextFrame();
        if (course == Course::FailsToLoad)
            listener->OnLoadFailed(placementID, "4001", "no video to show");
        else
            listener->OnLoaded(placementID);
    });
}

void AdvertSdk::ShowVideo(const std::string& placementID) {
    StartRoutine(videoHost, [placementID]() -> Routine {
        const AdImpression impression{15, 0.082, "estimated", "900000001"};
        if (course == Course::FailsToPlay) {
            listener->OnPlayFailed(placementID, "4002", "the video cannot be played");
            co_return;
        }
        listener->OnPlayStarted(placementID, impression);
        co_await Seconds(playSeconds);
        if (isClicked) listener->OnClicked(placementID, impression);
        if (course == Course::Rewards) {
            // The reward is told before the close, because ToponManager settles the outcome in
            // OnClosed.
            listener->OnReward(placementID, impression);
            listener->OnPlayEnded(placementID, impression);
        }
        listener->OnClosed(placementID, course == Course::Rewards, impression);
    });
}

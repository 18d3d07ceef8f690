#pragma once

#include "net/advert_type.h"

#include <functional>
#include <string>

namespace Game::ServerMessage {
struct S2C_ADRewardFinish;
}

namespace Game {

// What a video paid, for the analytics.
enum class ADRewardType : int { Coin = 1, Diamond = 2, None = 3 };

// A rewarded video, from the button of a page to the reward: the game server hears that it begins,
// it plays, and the server says what it was worth. Whatever goes wrong on the way, the player gets
// the screen back.
//
//     RewardVideo{.type = ADType_Enum::DoubleInCome,
//                 .onReward = [](const S2C_ADRewardFinish& reply) { RewardVideo::TakeBuffs(reply);
//                 }}
//         .Play();
struct RewardVideo {
    ADType_Enum type;
    std::string extra = "";                     // what the server has to know besides
    std::function<bool()> isAllowed = nullptr;  // a switch that is looked at before each request
    std::function<void()> onClosedEarly = nullptr;  // without a reward
    std::function<void(const ServerMessage::S2C_ADRewardFinish& reply)> onReward;

    void Play() const;

    // For pages that begin without the server: plays a video and tells whether it was watched. The
    // page that waits for it stays until the caller closes it.
    static void PlayDirectly(ADType_Enum type, std::function<void(bool isWatched)> then);

    // Parts of rewards.
    static void TakeBuffs(const ServerMessage::S2C_ADRewardFinish& reply);
    static void TakeDiamonds(const ServerMessage::S2C_ADRewardFinish& reply);  // if there are some
    static void TellReward(ADType_Enum type, ADRewardType kind, const std::string& amount);

private:
    void OnWatched() const;
    void OnSendServer_ADFinish_Success(const ServerMessage::S2C_ADRewardFinish& reply) const;
};

}

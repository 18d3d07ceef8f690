#pragma once

#include "net/advert_type.h"
#include "platform/big_int.h"
#include "ui/framework/ordinary_page.h"

#include <functional>
#include <string>

namespace Game::ServerMessage {
struct S2C_ADRewardFinish;
struct S2C_ADRewardStart;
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
    std::string extra = "";                      // what the server has to know besides
    std::function<bool()> isAllowed = nullptr;   // a switch that is looked at before each request
    std::function<void()> onAnswered = nullptr;  // the start was answered, or a request failed
    std::function<void()> onClosedEarly = nullptr;  // without a reward
    std::function<void(const ServerMessage::S2C_ADRewardFinish& reply)> onReward;

    void Play() const;

    // The steps after it. outcome: 1 for a video that earned its reward.
    void OnStarted() const;
    void OnClosed(int outcome) const;
    void OnFinished(const ServerMessage::S2C_ADRewardFinish& reply) const;

    // For pages that begin without the server: plays a video and tells whether it was watched. The
    // page that waits for it stays until the caller closes it.
    static void PlayDirectly(ADType_Enum type, std::function<void(bool isWatched)> then);

    // Parts of rewards.
    static void TakeBuffs(const ServerMessage::S2C_ADRewardFinish& reply);
    static void TakeCoins(ADType_Enum type, const BigInt& left, const BigInt& amount);
    static void TakeDiamonds(const ServerMessage::S2C_ADRewardFinish& reply);  // if there are some
    static void TellReward(ADType_Enum type, ADRewardType kind, const std::string& amount);
};

}

// A page that pays for a video. Each step of the way has its name here, too.
class VideoPage : public OrdinaryPage {
public:
    void OnWatchAD() { Video().Play(); }
    void OnSendServer_ADStart_Success(int, const Game::ServerMessage::S2C_ADRewardStart&) {
        Video().OnStarted();
    }
    void ADReward(int type) { Video().OnClosed(type); }
    void OnSendServer_ADFinish_Success(int, const Game::ServerMessage::S2C_ADRewardFinish& reply) {
        Video().OnFinished(reply);
    }

protected:
    using OrdinaryPage::OrdinaryPage;
    virtual Game::RewardVideo Video() = 0;
};

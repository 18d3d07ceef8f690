#pragma once

#include "ui/bath/reward_video.h"

// Offers of the main screen that are taken with a video. When such a page closes, the main screen
// may make the offer again.
class OfferPage : public VideoPage {
public:
    void Awake(Ref<SceneObject> view) override;
    void Hide() override;
    void OnClosePage() { OnClickClose(); }

protected:
    OfferPage(const std::string& path, Game::ADType_Enum type)
        : VideoPage(path, UIType::Fixed, UITickedMode::Update), type(type) {}

    Game::RewardVideo Video() override;
    // What it brings, once the page has closed.
    virtual void TakeReward(const Game::ServerMessage::S2C_ADRewardFinish& reply) = 0;

    const Game::ADType_Enum type;
    Ref<Button> BtnAD;

private:
    void TellMainScreen() const;
};

// All services and cashiers are quick for a while.
class UIspeed_Bath : public OfferPage {
public:
    UIspeed_Bath() : OfferPage("UIPrefab/Bath/UIspeed_Bath", Game::ADType_Enum::CDSpeedAdd) {}
    void Awake(Ref<SceneObject> view) override;

private:
    void TakeReward(const Game::ServerMessage::S2C_ADRewardFinish& reply) override;
};

// More guests come for a while.
class UIpassengers_Bath : public OfferPage {
public:
    UIpassengers_Bath()
        : OfferPage("UIPrefab/Bath/UIpassengers_Bath", Game::ADType_Enum::PassengersAD) {}
    void Awake(Ref<SceneObject> view) override;

private:
    void TakeReward(const Game::ServerMessage::S2C_ADRewardFinish& reply) override;
};

// Money at once: as much as the game server offers.
class UIquickmoney_Bath : public OfferPage {
public:
    UIquickmoney_Bath()
        : OfferPage("UIPrefab/Bath/UIquickmoney_Bath", Game::ADType_Enum::QuickMoney) {}
    void Refresh() override;

private:
    Game::RewardVideo Video() override;
    void TakeReward(const Game::ServerMessage::S2C_ADRewardFinish& reply) override;
    void ShowOffer(const std::string& reward);
};

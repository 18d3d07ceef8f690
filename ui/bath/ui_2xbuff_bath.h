#pragma once

#include "ui/bath/reward_video.h"

// Promotions: each video raises the income of the whole centre, and six of them bring a present of
// diamonds.
class UI2xbuff_Bath : public VideoPage {
public:
    UI2xbuff_Bath()
        : VideoPage("UIPrefab/Bath/UI2xbuff_Bath", UIType::Fixed, UITickedMode::Update) {}

    void Awake(Ref<SceneObject> view) override;
    void Active() override;
    void Refresh() override;
    void Tick(int deltaTimeMS) override;

    void OnClosePage() { OnClickClose(); }
    void OnReceiveReward();

private:
    Game::RewardVideo Video() override;
    void RefreshBuff();
    void RefreshReward();

    int count2x = 0;                  // videos towards the present
    float diamondRewardLeftTime = 0;  // seconds until the next one

    Ref<Image> ImgBar;
    Ref<Text> TxtTime;
    Ref<Image> ImgRewardBar;
    Ref<Text> TxtRewardCDTime;
    Ref<Button> BtnReceiveReward;
    Ref<Button> btnAD;
};

#pragma once

#include "ui/bath/reward_video.h"

class WheelRotate;

// The lucky wheel: six prizes a day, each for a video. The server draws; the wheel slows down and
// stops at what it drew.
class UILuckyWheelPanel_Bath : public VideoPage {
public:
    UILuckyWheelPanel_Bath()
        : VideoPage("UIPrefab/Bath/UILuckyWheelPanel_Bath", UIType::Fixed, UITickedMode::Update) {
        redraw = UIRedraw::NewSave;
    }

    void Awake(Ref<SceneObject> view) override;
    void Active() override;
    void Refresh() override;
    void Tick(int deltaTimeMS) override;
    void Hide() override;

    void OnClosePage() { OnClickClose(); }
    void OnClickStart();
    void OnClickAD() { OnWatchAD(); }
    void ADRewardBack(int type) { ADReward(type); }

private:
    // What the wheel stops at, and how the player gets to see it.
    struct Spin {
        int slot = 0;  // 0: the wheel stands
        std::function<void()> show;
    };

    Game::RewardVideo Video() override;
    void OnVideoTurn(const Game::ServerMessage::S2C_ADRewardFinish& reply);
    static void Book(const BigInt& leftCoins, const BigInt& coins, int leftDiamonds, int diamonds);
    static void Show(const BigInt& coins, int diamonds, int diamondsTomorrow);
    void SpinTo(int slot, std::function<void()> show);
    void Arrive();
    void Stop();
    void ShowTablePrizes();
    void ShowPrizes();
    void RefreshData();
    void RefreshCDTime();
    Ref<SceneObject> Marker(int slot);
    void WritePrize(int slot, const BigInt& prize);
    BigInt Prize(int slot) const;  // as the server showed it; 0 when it has not yet
    int TurnsLeft() const;

    Spin spin;
    std::vector<int> alreadyGot;          // slots won today
    std::vector<std::string> rewardShow;  // prizes of the slots
    int currOpenUsed = 0;                 // turns since the server told them
    int remainCDTime = 0;                 // ms until the next video

    Ref<Button> BtnStart;
    Ref<Button> BtnAD;
    Ref<Text> TxtCDTime;
    Ref<SceneObject> TransRotateImg;
    Ref<WheelRotate> WheelRotateRotateImg;
};

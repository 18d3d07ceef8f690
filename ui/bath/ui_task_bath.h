#pragma once

#include "ui/bath/reward_video.h"

namespace Game::ServerMessage {
struct S2C_TaskReward;
}

// The task in hand: what to do, how far it is and what it brings. A finished one is claimed here,
// for double with a video; for another the page leads to where it goes on.
class UItask_Bath : public VideoPage {
public:
    UItask_Bath();

    void Awake(Ref<SceneObject> view) override;
    void Active() override;
    void Refresh() override;

    void OnRefreshTaskBack(Tessel::MessageCenter::Message&) { Refresh(); }
    void OnClosePage() { OnClickClose(); }
    void OnClickReceiveRewardBtn();
    void OnClickADReceiveRewardBtn();
    void ADRewardBack(int type) { ADReward(type); }
    void OnClickBtnGo();

private:
    using Reply = Game::ServerMessage::S2C_TaskReward;

    Game::RewardVideo Video() override;
    void OnTaskReward(const Reply& reply);
    void TellFinished();
    void TakeVideoReward(const Game::ServerMessage::S2C_ADRewardFinish& reply);
    void OnMoveToTargetBuilding(int building, std::function<void()> action);

    Ref<Button> btn1X;
    Ref<Button> btn2X;
    Ref<Button> BtnGo;
};

#pragma once

#include "ui/bath/reward_video.h"

// A big red packet that the player tapped: a video opens it, or the player lets it go. It is shown
// with the packet's ID.
class UIBigRedPackage_Bath : public VideoPage {
public:
    UIBigRedPackage_Bath() : VideoPage("UIPrefab/Bath/UIbighongbao_Bath") {
        redraw = UIRedraw::NewSave;
    }

    void Awake(Ref<SceneObject> view) override;
    void Refresh() override;
    void OnCancel();

private:
    Game::RewardVideo Video() override;
    void TakeReward(const Game::ServerMessage::S2C_ADRewardFinish& reply);

    std::int64_t redpackageID = 0;
};

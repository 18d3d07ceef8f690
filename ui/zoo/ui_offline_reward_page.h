#pragma once

#include "game/zoo/offline_reward.h"
#include "ui/zoo/zoo_page.h"

// Pays what the zoo earned while the player was away; a video multiplies it.
class UIOfflineRewardPage : public ZooPage {
public:
    UIOfflineRewardPage();

    void Awake(Ref<SceneObject> view) override;
    void Refresh() override;
    void Hide() override;
    void OnClickClose() override { OnClickDrawButton(); }

    void OnClickDrawButton() { ActualEarnings(1); }
    void OnClickADButton();
    void OnGetIsLockAdsSucceedBool(bool);

private:
    void ActualEarnings(int times);

    Game::OfflineReward reward;
};

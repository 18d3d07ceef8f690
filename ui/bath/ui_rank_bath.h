#pragma once

#include "ui/framework/ordinary_page.h"

// Asks the player, after some tasks, to rate the game, and gives thanks with diamonds. It is shown
// with the task after which it came up.
class UIRank_Bath : public OrdinaryPage {
public:
    UIRank_Bath() : OrdinaryPage("UIPrefab/Bath/UIcomment_Bath") { caller = UICaller::Game; }
    void Awake(Ref<SceneObject> view) override;
    void Refresh() override;
    void Hide() override;

private:
    void ShowPanel(bool isReward);
    void OnClickClose() override;
    void OnClickOK();

    int rewardDiamond = 0;
};

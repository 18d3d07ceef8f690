#pragma once

#include "game/zoo/zoo_records.h"
#include "platform/big_int.h"
#include "ui/zoo/zoo_page.h"

// Offers hearts or coins for a video, and shows the way to the bonus for a number of videos. It is
// shown with the offer; without one the last offer stands there, and its button does nothing.
class UINewIdleAdvertPage : public ZooPage {
public:
    UINewIdleAdvertPage() : ZooPage("UIPrefab/NewIdleAdvert") {}

    void Awake(Ref<SceneObject> view) override;
    void Refresh() override;
    void Hide() override;
    void OnClickClose() override;

    void OnClickAdvertGroup_ReceiveButton();
    void OnGetIsLockAdsSucceedBool(bool);

private:
    void InitCompentToAdTagFM();
    void CalcOfflineRewardCoin();
    void LockAdsSucceed(Game::AdTagFM offer);

    Game::AdTagFM adTagFM{};
    BigInt coin;  // or hearts
};

#pragma once

#include "platform/big_int.h"
#include "ui/framework/ordinary_page.h"

namespace Game::ServerMessage {
struct S2C_OfflineReward;
}

// What the centre earned while the player was away; a video pays it once more. It is shown with the
// server's answer.
class UIoffline_Bath : public OrdinaryPage {
public:
    UIoffline_Bath()
        : OrdinaryPage("UIPrefab/Bath/UIoffline_Bath", UIType::Fixed, UITickedMode::Update) {
        caller = UICaller::News;
    }

    void Awake(Ref<SceneObject> view) override;
    void Refresh() override;
    void Hide() override;

    void OnReceiveSingOfflineInCome() { OnClickClose(); }
    void OnReceiveDbOfflineInCome();

private:
    using Reply = Game::ServerMessage::S2C_OfflineReward;

    void HoldBack(const BigInt& coins);
    void C2S_OfflineReward(int adID);
    void OnPaid(const Reply& reply);

    BigInt bigReward;  // not shown yet by the coins of the main screen
};

#pragma once

#include "framework/messages.h"
#include "ui/bath/reward_video.h"

namespace Game::ServerMessage {
struct S2C_Decorate;
}

// Gift boxes with pieces of decorations. The player opens one or ten, sees the cards turn over and
// takes them; a video draws anew.
class UIChest_Bath : public VideoPage {
public:
    UIChest_Bath();

    void Awake(Ref<SceneObject> view) override;
    void Active() override;
    void Refresh() override;
    void Tick(int deltaTimeMS) override;
    void Hide() override;

    void OnClosePage() { OnClickClose(); }
    void OnClickOneCoinBtn() { Buy(1, false); }
    void OnClickTenCoinBtn() { Buy(10, false); }
    void OnClickOneDiamondBtn() { Buy(1, true); }
    void OnClickTenDiamondBtn() { Buy(10, true); }
    void OnClickAD() { OnWatchAD(); }
    void OnColseChest_Open();
    void OnReceiveDecorates();

private:
    enum class Panel { Prices, Opening, Result };

    static void Fill(SceneObject& card, int key);  // with a drawn decoration
    Game::RewardVideo Video() override;
    void Buy(int count, bool isDiamonds);
    void OnOpenChest(Tessel::MessageInt& message);
    void ShowNextCard();
    void PlayChestAni();
    Routine DelayPlayAniEnd();
    void CloseChest_Open();
    void TakeUnseen();
    void ShowChestDecorates();
    void Show(Panel panel);
    void OnDecorate(const Game::ServerMessage::S2C_Decorate& reply);

    // The opening
    Ref<Button> btnChestopenButton;
    Ref<Button> btnAD;
    int chestSumNum = 0;   // cards
    int playNum_Open = 0;  // shown so far
    int currTime = 0;      // ms until the next one
    bool isActive_Open = false;
    bool isDrawn = false;  // and not taken yet
    RoutineID aniEndCorotine = 0;

    std::vector<Ref<SceneObject>> cells;  // of the result
};

#pragma once

#include "ui/crossroad/stage_page.h"

// Somebody was hit: again, or back to the zoo. A player who has never won is shown how to play
// again.
class UIGameFailPage : public StagePage {
public:
    UIGameFailPage() : StagePage("UIPrefab/UIGameFail") {}

    void Awake(Ref<SceneObject> view) override;
    void Active() override;

private:
    using Message = Tessel::MessageCenter::Message;
    void OnClickReturnButton();
    void OnClickAgainButton();
    void OnGetBroadcastCoinOfPlayerDataMSSC(Message&);
    void OnBackKey() override { OnClickReturnButton(); }

    Ref<SceneObject> tipsHand;
    Ref<Button> returnButton;
    Ref<Button> againButton;
    Ref<Text> money_1_Text;
    Ref<Text> money_2_Text;
    Ref<Text> rewardGold_text;
};

// All are over: diamonds, and the next stage or back to the zoo. The first time it is the zoo.
class UIGameVictoryPage : public StagePage {
public:
    UIGameVictoryPage() : StagePage("UIPrefab/UIGameVictory") {}

    void Awake(Ref<SceneObject> view) override;
    void Active() override;

private:
    void IninCompentData();
    void SendCrossRoadAward();
    void OnClickReturnButton();
    void OnClickReceiveButton();
    void OnGetBroadcastDiamondOfPlayerData(Tessel::MessageCenter::Message&);
    void OnBackKey() override { OnClickReturnButton(); }

    Ref<SceneObject> tipsHand;
    Ref<Button> returnButton;
    Ref<Button> receiveButton;  // the next stage
    Ref<Text> money_1_Text;
    Ref<Text> money_2_Text;
    Ref<Text> rewardGold_text;
    int coin = 0;  // diamonds that were won
};

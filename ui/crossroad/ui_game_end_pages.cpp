/*
 * Ends a crossroad stage, lost or won. Both pages write their texts in Active, follow one balance
 * by message while shown, and lead to another stage or out through LeaveCrossRoad. The victory
 * page sends the award as it opens and then clears isFirst, which both pages read to decide on the
 * hand.
 */
#include "ui/crossroad/ui_game_end_pages.h"

#include "game/core/game_const.h"
#include "game/core/game_message_define.h"
#include "game/core/game_messages.h"
#include "game/core/global_data_manager.h"
#include "game/crossroad/crossroad_model_manager.h"
#include "game/crossroad/crossroad_stage_manager.h"
#include "game/crossroad/crossroad_strength.h"
#include "game/start/crossroad_start.h"
#include "game/zoo/player_data.h"
#include "ui/framework/page_mgr.h"

using CrossRoadGame::CrossRoadModelManager;
using CrossRoadGame::CrossRoadStageManager;
using CrossRoadGame::HasStrengthOrPrompt;
using ID = Game::MessageCenter::GameMessageDefine;

static Game::GlobalData::PlayerLittleGame& Save() { return Hub().playerData->playerLittleGame; }

static void PlayStage(int stageID) {
    CrossRoadStageManager& manager = *CrossRoadStageManager::GetInstance();
    // The old stage is taken down first, even when the same one is played again.
    manager.UnLoad();
    manager.Load(stageID);
}

void UIGameFailPage::Awake(Ref<SceneObject> view) {
    StagePage::Awake(view);
    tipsHand = RegistObject("ButtonGroup/AgainButton/Button/TipsHand");
    returnButton =
        RegistBtnAndClick("ButtonGroup/ReturnButton/Button", [this] { OnClickReturnButton(); });
    againButton =
        RegistBtnAndClick("ButtonGroup/AgainButton/Button", [this] { OnClickAgainButton(); });
    money_1_Text = RegistCompent<Text>("MoneyGroup/Money_1/Text");
    money_2_Text = RegistCompent<Text>("MoneyGroup/Money_2/Text");
    rewardGold_text = RegistCompent<Text>("Reward/RewardGold/Text");
    HandleWhileShown<&UIGameFailPage::OnGetBroadcastCoinOfPlayerDataMSSC>(
        ID::BroadcastCoinOfPlayerDataMSSC);
}

void UIGameFailPage::Active() {
    StagePage::Active();
    PageMgr::ClosePage("UIGameVictoryPage");
    ShowCoin(*money_1_Text);
    ShowDiamond(*money_2_Text);
    rewardGold_text->SetContent("0");
    const int stageID = CrossRoadModelManager::GetInstance()->stageID;
    // The hand points at the button only if pressing it would start a stage. HasStrengthFor is
    // asked here, since merely opening the page should not prompt.
    ShowHand(tipsHand, Save().isFirst && CrossRoadGame::HasStrengthFor(stageID));
}

void UIGameFailPage::OnClickReturnButton() { LeaveCrossRoad(); }

void UIGameFailPage::OnClickAgainButton() {
    const int stageID = CrossRoadModelManager::GetInstance()->stageID;
    // Without enough strength nothing is unloaded and the page stays as it is.
    if (HasStrengthOrPrompt(stageID)) PlayStage(stageID);
}

void UIGameFailPage::OnGetBroadcastCoinOfPlayerDataMSSC(Message&) { ShowCoin(*money_1_Text); }

void UIGameVictoryPage::Awake(Ref<SceneObject> view) {
    StagePage::Awake(view);
    tipsHand = RegistObject("ButtonGroup/ReturnButton/TipsHand");
    returnButton = RegistBtnAndClick("ButtonGroup/ReturnButton", [this] { OnClickReturnButton(); });
    receiveButton =
        RegistBtnAndClick("ButtonGroup/ReceiveButton", [this] { OnClickReceiveButton(); });
    money_1_Text = RegistCompent<Text>("up/coinBg/Text");
    money_2_Text = RegistCompent<Text>("up/diamondBg/Text");
    rewardGold_text = RegistCompent<Text>("Reward/RewardGold/Text");
    HandleWhileShown<&UIGameVictoryPage::OnGetBroadcastDiamondOfPlayerData>(
        ID::BroadcastDiamondOfPlayerData);
}

void UIGameVictoryPage::Active() {
    StagePage::Active();
    // Set before the two calls below that read it, one to show the sum and one to send it.
    coin = 10;
    IninCompentData();
    // isFirst must be read here and for the hand before SendCrossRoadAward clears it; otherwise a
    // first win would look like a later one.
    SwitchButtonUnClickable(receiveButton, !Save().isFirst);
    ShowHand(tipsHand, Save().isFirst);
    SendCrossRoadAward();
}

void UIGameVictoryPage::IninCompentData() {
    // The coins are those of the first scene, whereas the fail page shows the current one.
    ShowCoin(*money_1_Text, Game::GameConst::First_SceneID);
    ShowDiamond(*money_2_Text);
    rewardGold_text->SetContent(std::to_string(coin));
}

// What was won is the player's as soon as he reads of it, however he leaves the page.
void UIGameVictoryPage::SendCrossRoadAward() {
    Tessel::MessageManager::GetInstance()->Send(ID::IncreaseCrossRoadStageID);
    Game::MessageCenter::SetValueOfPlayerData::Send(ID::SetDiamondOfPlayerData, coin, 0, 0);
    Save().isFirst = false;
}

void UIGameVictoryPage::OnClickReturnButton() { LeaveCrossRoad(); }

void UIGameVictoryPage::OnGetBroadcastDiamondOfPlayerData(Tessel::MessageCenter::Message&) {
    // Active wrote the balance before it sent the award, so the new sum gets on the page through
    // this broadcast.
    ShowDiamond(*money_2_Text);
}

void UIGameVictoryPage::OnClickReceiveButton() {
    // Strength is asked for the stage to come, not the one just won: after stage 4 it is checked
    // for 5, and 5 is loaded.
    const int next = CrossRoadModelManager::GetInstance()->stageID + 1;
    if (HasStrengthOrPrompt(next)) PlayStage(next);
}

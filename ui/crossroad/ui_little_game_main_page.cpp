/*
 * Accompanies a stage from the start button to the win. Active puts the page back to its state
 * before the start; the button checks strength, uncovers the stage and sends CrossRoadStartGame.
 * From then on messages drive it: a camera stop counts a road and moves the bar, the first step
 * removes the hint, and the team's arrival leads to the victory page after a delay.
 */
#include "ui/crossroad/ui_little_game_main_page.h"

#include "framework/messages.h"
#include "game/core/game_message_define.h"
#include "game/core/global_data_manager.h"
#include "game/crossroad/crossroad_model_manager.h"
#include "game/crossroad/crossroad_stage_manager.h"
#include "game/crossroad/crossroad_strength.h"
#include "game/start/crossroad_start.h"
#include "game/zoo/player_data.h"
#include "platform/camera.h"
#include "platform/clock.h"
#include "platform/ui/canvas.h"
#include "tables/crossroad/crossroadstage.h"
#include "tables/zoo/global.h"
#include "ui/framework/page_mgr.h"

using CrossRoadGame::CrossRoadModelManager;
using CrossRoadGame::HasStrengthOrPrompt;
using ID = Game::MessageCenter::GameMessageDefine;

void UILittleGameMainPage::Awake(Ref<SceneObject> view) {
    StagePage::Awake(view);
    uIBackgroundImage = RegistObject("UIBackgroundImage");
    reviveButton = RegistBtnAndClick("ReviveButton", [this] { OnClickReceiveButton(); });
    scheduleSlider = RegistCompent<Slider>("UP/ScheduleSlider");
    scheduleSlider_text = RegistCompent<Text>("UP/ScheduleSlider/FillArea/ValueText");
    marker = RegistCompent<Rect>("UP/ScheduleSlider/marker");
    numberText = RegistCompent<Text>("UP/MoneyGroup/NumberText");
    coinText = RegistCompent<Text>("coin/Text");
    tipsGroup = RegistObject("TipsGroup");
    holdTips = RegistObject("HoldTips");
    HandleWhileShown<&UILittleGameMainPage::OnGetCrossRoadCameraStopMove>(
        ID::CrossRoadCameraStopMove);
    HandleWhileShown<&UILittleGameMainPage::OnGetCrossRoadAnimalTeamArrived>(
        ID::CrossRoadAnimalTeamArrived);
    HandleWhileShown<&UILittleGameMainPage::OnStrength>(ID::BroadcastChangedStrength);
    HandleWhileShown<&UILittleGameMainPage::OnCoin>(ID::BroadcastCoinOfPlayerDataMSSC);
    HandleWhileShown<&UILittleGameMainPage::OnFirstStep>(ID::CrossRoadAnimalTeamMove);
}

void UILittleGameMainPage::Active() {
    StagePage::Active();
    // Left over from an earlier win, this flag would keep the back key dead in the new stage.
    hasWon = false;
    uIBackgroundImage->SetActive(true);
    reviveButton->Owner().SetActive(true);
    holdTips->SetActive(false);
    tipsGroup->SetActive(true);
    IninCompentData();
    ShowStrength();
    ShowCoin(*coinText);
    ShowHand(tipsGroup->Child("TipsHand"), !Hub().playerData->playerLittleGame.isFirst);
}

void UILittleGameMainPage::Hide() {
    StagePage::Hide();
    IninCompentData();
}

void UILittleGameMainPage::IninCompentData() {
    singleRoadSucceed = 0;
    ShowProgress(0);
}

void UILittleGameMainPage::ShowProgress(float share) {
    scheduleSlider->SetValue(share);
    // Maps the share from 0..1 to -1..1, the range of the anchor across the bar: 0.25 gives -0.5
    // and 0.5 gives the middle, 0.
    marker->anchor.x = 2 * share - 1;
    Ui::Touch();
    scheduleSlider_text->SetContent(Format("{0}%", share * 100));
    numberText->SetContent(
        GetL10NString("Ui_Text_123", CrossRoadModelManager::GetInstance()->stageID));
}

void UILittleGameMainPage::ShowStrength() {
    // Strength is worked out for the present moment from the save and the clock, so the hearts are
    // right only as of this call.
    const auto grown =
        CrossRoadGame::GrownStrength::At(Hub().playerData->playerLittleGame, Clock::LocalTicks());
    Ref<SceneObject> hearts = RegistObject("strength");
    // The view sets how many hearts there can be. With 8 children, a MaxStrength of 5 and a
    // strength of 3, five are visible and three of them full; a MaxStrength above 8 would still
    // show 8.
    for (int i = 0; i < int(hearts->ChildCount()); ++i) {
        hearts->Child(i)->SetActive(i < Config::globalConfig::getInstace().MaxStrength);
        hearts->Child(i)->Child("full")->SetActive(i < grown.strength);
    }
}

void UILittleGameMainPage::OnClickReceiveButton() {
    const int stageID = CrossRoadModelManager::GetInstance()->stageID;
    // Checked before anything changes, so that after a refusal the button is still there to press.
    if (!HasStrengthOrPrompt(stageID)) return;
    uIBackgroundImage->SetActive(false);
    reviveButton->Owner().SetActive(false);
    Tessel::MessageManager::GetInstance()->Send(ID::CrossRoadStartGame);
    // Stage 1 is free, any other costs one strength. The hearts are not redrawn here but in
    // OnStrength, when the change is broadcast.
    if (stageID != 1) Tessel::MessageInt::Send(ID::AddStrength, -1);
    tipsGroup->SetActive(false);
    holdTips->SetActive(true);
}

void UILittleGameMainPage::OnGetCrossRoadCameraStopMove(Message&) {
    uIBackgroundImage->SetActive(false);
    // Counted before the bar is drawn, so the first stop of a stage with 4 roads passes 1 and 4.
    ++singleRoadSucceed;
    ShowProgress(AddPercentage(singleRoadSucceed,
                               CrossRoadModelManager::GetInstance()->cellStage().roadnum));
}

// After a moment to look at those who made it.
void UILittleGameMainPage::OnGetCrossRoadAnimalTeamArrived(Message&) {
    // Set at once rather than when the tween is done, since the back key could otherwise leave the
    // stage during the wait.
    hasWon = true;
    // With no onUpdate the tween moves nothing and serves as a timer of 1.2 seconds.
    Tween{.owner = Camera::Main(),
          .seconds = 1.2f,
          .onComplete = [] { PageMgr::ShowPage("UIGameVictoryPage"); }}
        .Start();
}

void UILittleGameMainPage::OnCoin(Message&) { ShowCoin(*coinText); }

// Not while the stage is being built, nor when the page that tells of its end is about to come.
void UILittleGameMainPage::OnBackKey() {
    if (!hasWon && CrossRoadGame::CrossRoadStageManager::GetInstance()->isRunning())
        LeaveCrossRoad();
}

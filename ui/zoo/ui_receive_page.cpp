/*
 * Puts an animal's model on a stage, with its name and the player's balances. Active starts the
 * show and Hide ends it, while Refresh follows the coin, diamond and star broadcasts in between.
 * During the guide, opening and closing also pass on the next step, and closing leads to the
 * guide's page instead of the main buttons.
 */
#include "ui/zoo/ui_receive_page.h"

#include "framework/miner_big_int.h"
#include "framework/simple_animation.h"
#include "game/core/game_message_define.h"
#include "game/core/global_data_manager.h"
#include "game/zoo/player_data.h"
#include "game/zoo/player_data_module.h"
#include "tables/zoo/animalup.h"
#include "ui/framework/page_mgr.h"
#include "ui/zoo/ui_new_idie_guide_page.h"

using Game::NewBieGuide;
using Game::PlayerDataModule;
using ID = Game::MessageCenter::GameMessageDefine;

static const std::string purse = "ReceiveBg/MoneyGroup/Money_";

UIReceivePage::UIReceivePage() : ZooPage("uiprefab/UIReceive") {
    RefreshOn({ID::BroadcastCoinOfPlayerDataMSSC, ID::BroadcastDiamondOfPlayerData,
               ID::BroadcastStarOfPlayerData});
}

void UIReceivePage::Awake(Ref<SceneObject> view) {
    ZooPage::Awake(view);
    BindClose("ReceiveBg/CloseButton");
    stage = AddCompentInChildren<AnimalShow>("RawImage");
}

void UIReceivePage::Active() {
    ZooPage::Active();
    // The page must be shown with exactly an int; any other type makes the cast throw.
    const int model = std::any_cast<int>(m_data);
    stage->Begin(model);
    // The table is keyed by animal and not by model, so the rows are searched. If several share
    // the model, the last one gives the title; if none does, the old title stays.
    for (const auto& [key, animal] : Config::animalupConfig::getInstace().AllData)
        if (animal.resourceload == model)
            Write("ReceiveBg/TitleText", GetL10NString(animal.nametranslate));
    Tessel::SimpleParticle glow;
    glow.Init(RegistObject("ReceiveBg/Fx_Glow"));
    glow.Play();
    RegistObject("ReceiveBg/CloseButton/effectNode")->SetActive(IsGuiding());
    // Opening at Step_8 passes on Step_9, and closing at Step_9 passes on Step_10. Steps 17 to 19
    // run the same way.
    if (IsGuidingAt(NewBieGuide::Step_8))
        UINewIdieGuidePage::GamePoint_GuidaStep(NewBieGuide::Step_9);
    if (IsGuidingAt(NewBieGuide::Step_17))
        UINewIdieGuidePage::GamePoint_GuidaStep(NewBieGuide::Step_18);
}

// Scenes that earn nothing by themselves say nothing about it, nor players without stars.
void UIReceivePage::Refresh() {
    // Drawn on each refresh, because the icon depends on the current scene.
    Draw(purse + "1/GoldIcon", CoinIcon());
    Write(purse + "1/Text", Tessel::MinerBigInt::ToDisplay(Coins()));
    const BigInt perMinute = PlayerDataModule::CurrScenePerMinCoin(true);
    gameObject->Child(purse + "1/MText")->SetActive(perMinute > 0);
    Write(purse + "1/MText",
          Tessel::MinerBigInt::ToDisplay(perMinute) + GetL10NString("Ui_Text_67"));
    gameObject->Child(purse + "2")->SetActive(Zoo().star > 0);
    Write(purse + "2/Text", std::to_string(Zoo().star));
    Write(purse + "3/Text", std::to_string(Zoo().diamond));
}

void UIReceivePage::Hide() {
    ZooPage::Hide();
    stage->End();
}

// Unlike the base method, this one closes during the guide too, since the guide goes on from here.
void UIReceivePage::OnClickClose() {
    PageMgr::ClosePage(this);
    Tessel::MessageManager::GetInstance()->Send(ID::RotateCameraState_No);
    if (!IsGuiding()) return ShowMainButtons(true);
    if (IsGuidingAt(NewBieGuide::Step_18))
        UINewIdieGuidePage::GamePoint_GuidaStep(NewBieGuide::Step_19);
    if (IsGuidingAt(NewBieGuide::Step_9))
        UINewIdieGuidePage::GamePoint_GuidaStep(NewBieGuide::Step_10);
    // The guide's page comes last, after the step has been passed on. The main buttons stay
    // hidden.
    PageMgr::ShowPage("UINewIdieGuidePage");
}

/*
 * Asks for a rating on one panel and gives thanks on another. The diamonds go into the save as
 * soon as the player agrees, but the main screen is told of them only in Hide. Which panel is
 * active is the page's only record of that, so Refresh goes back to the question each time.
 */
#include "ui/bath/ui_rank_bath.h"

#include "game/core/bath_player_data.h"
#include "game/core/game_messages.h"
#include "game/core/global_data_manager.h"
#include "game/core/main_screen.h"
#include "tables/bath/bath_global.h"
#include "ui/framework/page_mgr.h"

using Game::MessageCenter::BroadcastValueOfPlayerData;
using ID = Game::MessageCenter::GameMessageDefine;

void UIRank_Bath::Awake(Ref<SceneObject> view) {
    OrdinaryPage::Awake(view);
    BindClose("info_group/close");
    BindClose("info_group/Button");
    RegistBtnAndClick("info_group/2xButton", [this] { OnClickOK(); });
    // These close the page directly instead of through OnClickClose, since OnClickOK has settled
    // the question by then.
    for (const char* button : {"diamondreward/close", "diamondreward/2xButton"})
        RegistBtnAndClick(button, [this] { PageMgr::ClosePage(this); });
    rewardDiamond = Config::bath_globalConfig::getInstace().comment_reward;
    Write("diamondreward/diamond/number", "+" + std::to_string(rewardDiamond));
}

void UIRank_Bath::Refresh() { ShowPanel(false); }

void UIRank_Bath::ShowPanel(bool isReward) {
    RegistObject("info_group")->SetActive(!isReward);
    RegistObject("diamondreward")->SetActive(isReward);
}

// The question comes back after the next of its tasks, until the last one.
void UIRank_Bath::OnClickClose() {
    const std::vector<int>& tasks = Config::bath_globalConfig::getInstace().TaskTrigerRank;
    // With fewer than two tasks there is no later one to wait for, and the size is tested first
    // because back() needs an element. For tasks 5 and 12, closing after 5 keeps the question open
    // and closing after 12 ends it.
    if (tasks.size() < 2 || std::any_cast<int>(m_data) == tasks.back())
        BathSave().rankData.isRank = true;
    PageMgr::ClosePage(this);
}

void UIRank_Bath::OnClickOK() {
    BathSave().rankData.isRank = true;
    BathSave().WarpAddDiamond(rewardDiamond, false);
    ShowPanel(true);
}

// The main screen counts the diamonds once the player sees it.
void UIRank_Bath::Hide() {
    const bool isRewarded = RegistObject("diamondreward")->Active();
    UIPage::Hide();
    if (!isRewarded) return;
    BroadcastValueOfPlayerData::Send(ID::BroadcastFinishModifyDiamond,
                                     BathSave().GetDiamond().GetInt(), rewardDiamond, 0, 0);
    MainScreen::Shown().OnMoneyEffect(rewardDiamond, MoneyType::Diamond, false);
}

/*
 * Lists the levels of the bath centre with their progress, and congratulates on a new one. The
 * list is built from a server reply on each Refresh: FullGrid gives every level a row and FullCell
 * fills it from the level table. The congratulation takes its level from m_data and passes it on
 * to the page for cashing out.
 */
#include "ui/bath/ui_level_bath.h"

#include "framework/math_f.h"
#include "framework/miner_big_int.h"
#include "framework/sound_manager.h"
#include "game/core/bath_player_data.h"
#include "game/core/global_data_manager.h"
#include "game/core/guide_driver.h"
#include "game/core/main_screen.h"
#include "net/client_messages.h"
#include "net/game_server.h"
#include "net/server_messages.h"
#include "platform/ui/scroll_view.h"
#include "tables/bath/bath_level.h"
#include "ui/framework/page_mgr.h"

using namespace Game::ServerMessage;
using Game::GlobalData::BathDiamond;
using Game::GlobalData::BathLevel;
using Tessel::MinerBigInt;

void UILevelProcess_Bath::Awake(Ref<SceneObject> view) {
    OrdinaryPage::Awake(view);
    BindClose("info_group/Button_close");
    cells = {RegistObject("Scroll View/Viewport/Content/upgrade_group")};
}

void UILevelProcess_Bath::Active() {
    OrdinaryPage::Active();
    // During the tutorial the list goes back to its start; at other times its position is left
    // alone here.
    if (GuideDriver::Get().isGuiding()) RegistCompent<ScrollView>("Scroll View")->SetOffset({});
}

void UILevelProcess_Bath::Refresh() {
    // Hides the rows of the last reply until the new one is there.
    ShowCells(cells, 0);
    QueueForScene<S2C_BathLevelProcessShow>(C2S_BathLevelProcessShow(),
                                            [this](int, const S2C_BathLevelProcessShow& reply) {
                                                FullGrid(reply.bathLevel);
                                                // The main screen gets the same reply, so its
                                                // progress agrees with the list.
                                                MainScreen::Shown().BathLvProcess(reply.bathLevel);
                                            });
}

void UILevelProcess_Bath::FullGrid(const BathLevel& level) {
    // One cell for each id of both lists, so the iterator below can't run past the end. Levels
    // under way come first, paid ones after them.
    ShowCells(cells, level.doing.size() + level.alreadyGot.size());
    auto cell = cells.begin();
    for (int id : level.doing) FullCell(false, id, level.accumulateCoin, **cell++);
    for (int id : level.alreadyGot) FullCell(true, id, level.accumulateCoin, **cell++);
}

// The level of a row is the one that its coins complete. What the tables do not know stays away.
void UILevelProcess_Bath::FullCell(bool isAlready, int id, const std::string& accumulateCoin,
                                   SceneObject& cell) {
    const auto* row = Config::bath_levelConfig::getInstace().getCell(id);
    // Rows are used again, so this also brings back one that was hidden for an unknown id.
    cell.SetActive(row);
    if (!row) return;
    // What was earned beyond a level counts for the next one.
    const BigInt needed(row->accumulateCoin);
    // Text that is no amount counts as 0, and the sum is cut at what the level needs. With 500
    // needed, 800 gives 500 earned and 0 left; 200 gives 200 earned and 300 left.
    const BigInt earned = std::min(BigInt(IsAmount(accumulateCoin) ? accumulateCoin : "0"), needed);
    const BigInt left = needed - earned;
    Write(cell, "task/reward/bg/reward", BathDiamond::IntToRMB(row->reward));
    cell.Child("task/reward/Button_on")->SetActive(!isAlready);
    cell.Child("task/reward/Button_off")->SetActive(isAlready);
    // Row 1 is the way to level 2, hence the one added.
    Write(cell, "task/icon/levelText", GetL10NString("kx_levelUp_info_1", id + 1));
    Write(cell, "task/jindutiaobg/Text",
          Format("{0}/{1}", MinerBigInt::ToDisplay(earned), MinerBigInt::ToDisplay(needed)));
    cell.Child("task/infogroup")->SetActive(!isAlready);
    Write(cell, "task/infogroup/info1",
          GetL10NString("kx_levelUp_info_2", MinerBigInt::ToDisplay(left)));
    // With nothing left the bar is simply full, so a level that needs 0 coins does not go through
    // the percentage.
    PartOf<Image>(cell, "task/jindutiaobg/bar")->fillAmount =
        left > 0 ? float(Tessel::Math_F::BigPercent(earned.get_str(), row->accumulateCoin)) : 1;
}

void UILevelUpTips_Bath::Awake(Ref<SceneObject> view) {
    OrdinaryPage::Awake(view);
    RegistBtnAndClick("info_group/Button", [this] { OnGoto(); });
}

void UILevelUpTips_Bath::Active() {
    OrdinaryPage::Active();
    // The page must be shown with a plain int. The level is kept for OnGoto, which needs it after
    // the page was closed.
    lv = std::any_cast<int>(m_data);
    Write("info_group/infobg/infotext", GetL10NString("kx_levelUp_info_3", lv));
    Tessel::MiniGame::SoundManager::Play("music/BuildOpenMusic");
}

void UILevelUpTips_Bath::OnGoto() {
    PageMgr::ClosePage(this);
    PageMgr::ShowPage("UICashOutTips_Bath", lv);
}

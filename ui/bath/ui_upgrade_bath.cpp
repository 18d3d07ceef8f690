/*
 * Shows one service of the bath and sells its upgrades. Refresh fetches the model and the table
 * row of the current building and then redraws the page from them; the other methods read these
 * two pointers, so a Refresh has to come before them. GetProgress turns the income level into a
 * place within its band, which feeds the level bar, the jump of the icon and the list of bands.
 * Clicks send orders, and the replies and the coin broadcast bring the page back to a redraw.
 */
#include "ui/bath/ui_upgrade_bath.h"

#include "framework/miner_big_int.h"
#include "game/bath/model_service.h"
#include "game/core/bath_logic_tables.h"
#include "game/core/bath_player_data.h"
#include "game/core/game_message_define.h"
#include "game/core/global_data_manager.h"
#include "net/ta_manager.h"
#include "platform/ui/rect.h"
#include "platform/ui/scroll_view.h"
#include "tables/bath/bath_buildinfo.h"
#include "tables/bath/bath_buildup.h"
#include "ui/bath/room_view.h"
#include "ui/framework/page_mgr.h"

using Game::GameConst;
using Game::GlobalData::BathCoin;
using Tessel::MinerBigInt;
using ID = Game::MessageCenter::GameMessageDefine;

UIServiceUpgrade_Bath::UIServiceUpgrade_Bath() : BuildingPage("UIPrefab/Bath/UIUpgrade_Bath") {
    isSavePlayerData = true;
    // A change of coins refreshes too, as it moves what the player can pay and so the count behind
    // the max button. The income reply goes to the inherited OnLevelRaised instead.
    RefreshOn({ID::UpgradeServiceCDLvReply, ID::UpgradeServiceMaxServiceLvReply,
               ID::BroadcastFinishModifyCoin});
    HandleWhileShown<&UIServiceUpgrade_Bath::OnLevelRaised>(ID::UpgradeServiceIncomeFeeLvReply);
}

void UIServiceUpgrade_Bath::Awake(Ref<SceneObject> view) {
    BuildingPage::Awake(view);
    incomeLv = BindUpgrade("price_up", ID::UpgradeServiceIncomeFeeLv);
    numService = BindUpgrade("seat_up", ID::UpgradeServiceMaxServiceLv);
    cdLv = BindUpgrade("efficiency_up", ID::UpgradeServiceCDLv);
    // The click reads inComeFeeLvTry when it happens, so it orders the count that the last refresh
    // worked out.
    btnUpgradeIncomeLvMax = RegistBtnAndClick("upgrade_group/price_up/Buttonmax", [this] {
        Order(btnUpgradeIncomeLvMax, ID::UpgradeServiceIncomeFeeLvMax, inComeFeeLvTry);
    });
    BindServices();
    BindPagePoints();
    levelList = RegistObject("level_list");
    goInfoList = {RegistObject("level_list/bg/Scroll View/Viewport/Content/iconbg1")};
    // The open list is a button itself: OnClickInfo toggles, so a press on the list closes it
    // again.
    for (const char* button : {"info_group/Button_info", "level_list"})
        RegistBtnAndClick(
            button, [this] { OnClickInfo(); }, false);
}

void UIServiceUpgrade_Bath::Active() {
    BuildingPage::Active();
    levelList->SetActive(false);
}

void UIServiceUpgrade_Bath::Refresh() {
    // Both pointers are set before the calls below, which read them without a test.
    modleService = Hub().modelServiceS->GetModel(Building());
    row = &Config::bath_buildupConfig::getInstace().Row(Building());
    RoomView::Show(*this, Building());
    ShowServices();
    RefreshInfo();
    RefreshUpgrades();
    RefreshUpgradeIncomeFeeMax();
}

// Suppose bands end at 10, 25 and 50 and pricelvmax is 50. Level 12 lies in the second band: begin
// is 10, end is 26 and share is 2/16. Level 25 gives 15/16, since the bar fills only with the
// first level of the next band. In the last band end stays 50, so level 50 gives 25/25.
UIServiceUpgrade_Bath::Progress UIServiceUpgrade_Bath::GetProgress() const {
    int band;
    Progress progress;
    const int lv = modleService->inComeLv;
    auto& table = *Hub().logicTableBathBuildUpInfo;
    const Config::bath_buildinfoCell& current = table.GetBand(Building(), lv, band);
    progress.bands = &table.GetLevelInfoList(Building());
    progress.band = std::size_t(band);
    progress.begin = band ? (*progress.bands)[progress.band - 1]->lvmax : 0;
    progress.end = current.lvmax + (!band || current.lvmax < row->pricelvmax ? 1 : 0);
    progress.share = float(lv - progress.begin) / float(progress.end - progress.begin);
    return progress;
}

// The last band has none after it and stands in for its own successor: of three bands, index 2
// gives index 2 again. The list must not be empty, or size() - 1 wraps around.
static const Config::bath_buildinfoCell& BandAfter(
    const std::vector<const Config::bath_buildinfoCell*>& bands, std::size_t band) {
    return *bands[std::min(band + 1, bands.size() - 1)];
}

static std::string Times(const std::string& factor) { return "x" + MinerBigInt::ToDisplay(factor); }

void UIServiceUpgrade_Bath::RefreshInfo() {
    Write("title", modleService->name);
    Write("info_group/name", modleService->zoneName);
    Write("info_group/txt", modleService->zoneDesc);
    Write("info_group/price/number", modleService->inCome.GetDisPlay());
    Write("info_group/seat/number",
          Format("{0}/{1}", modleService->maxServiceQueue, row->seatnumber));
    Write("info_group/queue/number", std::to_string(modleService->currWaitQueue()));

    const Progress progress = GetProgress();
    // A speed ratio other than 1 means that a buff is on; then the fixed showMaxPerMinuCD is shown
    // in place of the service's own rate.
    const bool isSpedUp = Hub().bathPlayerData->buffData.buffRatioCDSpeedAdd != 1;
    ShowLevel(modleService->inComeLv, progress.end, progress.share,
              isSpedUp ? GameConst::showMaxPerMinuCD : modleService->serviceCDPerMinu);
    Write("info_group/jindutiaobg/profitnumber",
          Times(BandAfter(*progress.bands, progress.band).profitnext));
    Draw("info_group/icon", SpriteOf((*progress.bands)[progress.band]->icon));
}

void UIServiceUpgrade_Bath::RefreshUpgrades() {
    auto& service = *modleService;
    ShowUpgrade(incomeLv, service.inComeLv >= row->pricelvmax, service.GetUpgradeIncomeFee());
    ShowUpgrade(numService, service.maxServiceQueue >= row->seatnumber,
                service.GetUpgradeMaxServiceFee());
    ShowUpgrade(cdLv, service.cdLv >= row->efficiencylvmax, service.GetUpgradeCDLvFee());
    Write("upgrade_group/price_up/name", GetL10NString("upgrade_title", service.name));
    Write("upgrade_group/price_up/txt", GetL10NString("upgrade_tips", service.name));
}

// At level 12 with 15 in reach the button orders 3 levels and shows their fee. With only 12 in
// reach the count is 0, and it shows the coins needed and names level 13 instead.
void UIServiceUpgrade_Bath::RefreshUpgradeIncomeFeeMax() {
    const bool isMaxLv = modleService->inComeLv >= row->pricelvmax;
    btnUpgradeIncomeLvMax->Owner().SetActive(!isMaxLv);
    // The count keeps its old value here, which does no harm: only the button just hidden sends
    // it.
    if (isMaxLv) return;
    int reachableLv, bandTop;
    BathCoin needed;
    const BathCoin fee = modleService->GetUpgradeIncomeFeeMax(reachableLv, bandTop, needed);
    inComeFeeLvTry = reachableLv - modleService->inComeLv;
    OfferOrder(*btnUpgradeIncomeLvMax, {ID::UpgradeServiceIncomeFeeLv, Building()},
               inComeFeeLvTry > 0);
    Write("upgrade_group/price_up/Buttonmax/content/Text",
          (inComeFeeLvTry > 0 ? fee : needed).GetDisPlay());
    const int offeredLv = std::max(reachableLv, modleService->inComeLv + 1);
    Write("upgrade_group/price_up/Buttonmax/Text/Text",
          GetL10NString("upgrade_max", offeredLv, bandTop));
}

// The icon of a new band jumps.
void UIServiceUpgrade_Bath::CelebrateLevel() {
    BuildingPage::CelebrateLevel();
    const Progress progress = GetProgress();
    // Only the first level of a later band counts. With a first band that ends at 10, level 11
    // passes as 10 + 1; level 1 does not, because its band begins at 0.
    if (progress.begin == 0 || modleService->inComeLv != progress.begin + 1) return;
    Ref<SceneObject> icon = RegistObject("info_group/icon");
    // An earlier jump still running would write the same scale.
    Tween::StopAll(icon);
    Tween{.owner = icon,
          .seconds = 0.1f,
          .passes = 2,
          .backAndForth = true,
          .onUpdate =
              [icon](float t) {
                  // The scale falls from 1 to 0.1, and the pass back brings it to full size again.
                  icon->SetLocalScale(Vector3{1, 1, 1} * (1 - 0.9f * t));
              }}
        .Start();
}

void UIServiceUpgrade_Bath::OnClickClose() {
    TAManager::TAUserSet();
    BuildingPage::OnClickClose();
}

void UIServiceUpgrade_Bath::OnClickInfo() {
    levelList->SetActive(!levelList->Active());
    if (!levelList->Active()) return;
    const Progress progress = GetProgress();
    Write("level_list/bg/title", GetL10NString("upgrade_next", progress.end));
    // The cells show the icon of the band after their own, so the icon of the first band has its
    // place outside them.
    Draw("level_list/bg/Scroll View/Viewport/Content/iconbg/Icon",
         SpriteOf(progress.bands->front()->icon));
    // The list starts with a single cell; the loop needs one for every band.
    ShowCells(goInfoList, progress.bands->size());
    for (std::size_t band = 0; band < progress.bands->size(); ++band)
        ShowBand(*goInfoList[band], band, progress);

    // The offset is the room taken by the cells before the current band: with a width of 100, a
    // space of 20 and band index 2 it is 240.
    const float width = goInfoList[0]->GetComponent<Rect>()->Size().x;
    const float space = goInfoList[0]->Parent()->GetComponent<Rect>()->space;
    RegistCompent<ScrollView>("level_list/bg/Scroll View")
        ->SetOffset({(width + space) * float(progress.band), 0});
}

// The end of a band, with what the player gets there.
void UIServiceUpgrade_Bath::ShowBand(SceneObject& cell, std::size_t band,
                                     const Progress& progress) {
    const Bands& bands = *progress.bands;
    const auto& next = BandAfter(bands, band);
    const bool isLast = band + 1 == bands.size();
    const int lvmax = bands[band]->lvmax;
    // Bands behind the player are full, those ahead empty, and only the current one is filled in
    // part.
    float share = band < progress.band ? 1.0f : 0.0f;
    if (band == progress.band) share = progress.share;
    const bool isAhead = band == 0 ? progress.band == 0 : modleService->inComeLv < lvmax;
    cell.Child("getbg")->SetActive(isAhead);
    // With bands that end at 10, 25 and 50 the cells read 11, 26 and 50: the level that opens the
    // next band, or the top level in the last.
    Write(cell, "lv", std::to_string(lvmax + (isLast ? 0 : 1)));
    Draw(cell, "Icon", SpriteOf(next.icon));
    Write(cell, "profitnumber", Times(next.profitnext));
    PartOf<Image>(cell, "jindutiaobg/bar")->fillAmount = share;
}

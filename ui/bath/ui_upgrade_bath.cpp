#include "ui/bath/ui_upgrade_bath.h"

#include "framework/miner_big_int.h"
#include "framework/resource_manager.h"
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
using Tessel::MiniGame::ResourceManager;
using ID = Game::MessageCenter::GameMessageDefine;

UIServiceUpgrade_Bath::UIServiceUpgrade_Bath() : BuildingPage("UIPrefab/Bath/UIUpgrade_Bath") {
    isSavePlayerData = true;
    RefreshOn({ID::UpgradeServiceCDLvReply, ID::UpgradeServiceMaxServiceLvReply,
               ID::BroadcastFinishModifyCoin});
    HandleWhileShown<&UIServiceUpgrade_Bath::OnLevelRaised>(ID::UpgradeServiceIncomeFeeLvReply);
}

void UIServiceUpgrade_Bath::Awake(Ref<SceneObject> view) {
    BuildingPage::Awake(view);
    txtTitle = RegistCompent<Text>("title");
    txtName = RegistCompent<Text>("info_group/name");
    txtDesc = RegistCompent<Text>("info_group/txt");
    imgIcon = RegistCompent<Image>("info_group/icon");
    txtPrice = RegistCompent<Text>("info_group/price/number");
    txtSeat = RegistCompent<Text>("info_group/seat/number");
    txtQueue = RegistCompent<Text>("info_group/queue/number");
    txtProfit = RegistCompent<Text>("info_group/jindutiaobg/profitnumber");
    BindLevel();
    BindUpgrades();
    BindServices();
    BindPagePoints();
    BindLevelList();
}

void UIServiceUpgrade_Bath::BindUpgrades() {
    incomeLv = BindUpgrade("price_up", ID::UpgradeServiceIncomeFeeLv);
    numService = BindUpgrade("seat_up", ID::UpgradeServiceMaxServiceLv);
    cdLv = BindUpgrade("efficiency_up", ID::UpgradeServiceCDLv);

    const std::string price = "upgrade_group/price_up/";
    btnUpgradeIncomeLvMax = RegistBtnAndClick(price + "Buttonmax", [this] {
        Order(btnUpgradeIncomeLvMax, ID::UpgradeServiceIncomeFeeLvMax, inComeFeeLvTry);
    });
    txtUpgradeIncomeFeeMax = RegistCompent<Text>(price + "Buttonmax/content/Text");
    txtUpgradeIncomeMaxLv = RegistCompent<Text>(price + "Buttonmax/Text/Text");
    fmtUpgradeIncomeFeeMaxLv = txtUpgradeIncomeMaxLv->Content();
    txtUpgradeName = RegistCompent<Text>(price + "name");
    transUpgradeInComeName = txtUpgradeName->Content();
    txtUpgradeTips = RegistCompent<Text>(price + "txt");
    transUpgradeInComeTips = txtUpgradeTips->Content();
}

void UIServiceUpgrade_Bath::BindLevelList() {
    levelList = RegistObject("level_list");
    txtNextRank = RegistCompent<Text>("level_list/bg/title");
    transNextRank = txtNextRank->Content();
    goInfoList = {RegistObject("level_list/bg/Scroll View/Viewport/Content/iconbg1")};
    for (const char* button : {"info_group/Button_info", "level_list"})
        RegistBtnAndClick(
            button, [this] { OnClickInfo(); }, false);
}

void UIServiceUpgrade_Bath::Active() {
    BuildingPage::Active();
    levelList->SetActive(false);
}

void UIServiceUpgrade_Bath::Refresh() {
    modleService = Hub().modelServiceS->GetModel(Building());
    row = &Config::bath_buildupConfig::getInstace().Row(Building());
    RoomView::Show(*this, Building());
    ShowServices();
    RefreshInfo();
    RefreshUpgrades();
    RefreshUpgradeIncomeFeeMax();
}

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

static const Config::bath_buildinfoCell& BandAfter(
    const std::vector<const Config::bath_buildinfoCell*>& bands, std::size_t band) {
    return *bands[std::min(band + 1, bands.size() - 1)];
}

static std::string Times(const std::string& factor) { return "x" + MinerBigInt::ToDisplay(factor); }

void UIServiceUpgrade_Bath::RefreshInfo() {
    txtTitle->SetContent(modleService->name);
    txtName->SetContent(modleService->zoneName);
    txtDesc->SetContent(modleService->zoneDesc);
    txtPrice->SetContent(modleService->inCome.GetDisPlay());
    txtSeat->SetContent(Format("{0}/{1}", modleService->maxServiceQueue, row->seatnumber));
    txtQueue->SetContent(std::to_string(modleService->currWaitQueue()));

    const Progress progress = GetProgress();
    const bool isSpedUp = Hub().bathPlayerData->buffData.buffRatioCDSpeedAdd != 1;
    ShowLevel(modleService->inComeLv, progress.end, progress.share,
              isSpedUp ? GameConst::showMaxPerMinuCD : modleService->serviceCDPerMinu);
    txtProfit->SetContent(Times(BandAfter(*progress.bands, progress.band).profitnext));
    imgIcon->sprite = ResourceManager::LoadSpriteFromPrefab((*progress.bands)[progress.band]->icon);
}

void UIServiceUpgrade_Bath::RefreshUpgrades() {
    auto& service = *modleService;
    ShowUpgrade(incomeLv, service.inComeLv >= row->pricelvmax, service.GetUpgradeIncomeFee());
    ShowUpgrade(numService, service.maxServiceQueue >= row->seatnumber,
                service.GetUpgradeMaxServiceFee());
    ShowUpgrade(cdLv, service.cdLv >= row->efficiencylvmax, service.GetUpgradeCDLvFee());
    txtUpgradeName->SetContent(Format(transUpgradeInComeName, service.name));
    txtUpgradeTips->SetContent(Format(transUpgradeInComeTips, service.name));
}

void UIServiceUpgrade_Bath::RefreshUpgradeIncomeFeeMax() {
    const bool isMaxLv = modleService->inComeLv >= row->pricelvmax;
    btnUpgradeIncomeLvMax->Owner().SetActive(!isMaxLv);
    if (isMaxLv) return;
    int reachableLv, bandTop;
    BathCoin needed;
    const BathCoin fee = modleService->GetUpgradeIncomeFeeMax(reachableLv, bandTop, needed);
    inComeFeeLvTry = reachableLv - modleService->inComeLv;
    btnUpgradeIncomeLvMax->interactable =
        inComeFeeLvTry > 0 && !IsOrdered(ID::UpgradeServiceIncomeFeeLvMax);
    txtUpgradeIncomeFeeMax->SetContent((inComeFeeLvTry > 0 ? fee : needed).GetDisPlay());
    const int offeredLv = std::max(reachableLv, modleService->inComeLv + 1);
    txtUpgradeIncomeMaxLv->SetContent(Format(fmtUpgradeIncomeFeeMaxLv, offeredLv, bandTop));
}

// The icon of a new band jumps.
void UIServiceUpgrade_Bath::CelebrateLevel() {
    BuildingPage::CelebrateLevel();
    const Progress progress = GetProgress();
    if (progress.begin == 0 || modleService->inComeLv != progress.begin + 1) return;
    Tween::StopAll(imgIcon);
    Ref<SceneObject> icon = &imgIcon->Owner();
    Tween{.owner = imgIcon,
          .seconds = 0.1f,
          .passes = 2,
          .backAndForth = true,
          .onUpdate =
              [icon](float t) {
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
    txtNextRank->SetContent(Format(transNextRank, progress.end));
    const std::string content = "level_list/bg/Scroll View/Viewport/Content/";
    RegistCompent<Image>(content + "iconbg/Icon")->sprite =
        ResourceManager::LoadSpriteFromPrefab(progress.bands->front()->icon);
    ShowCells(goInfoList, progress.bands->size());
    for (std::size_t band = 0; band < progress.bands->size(); ++band)
        ShowBand(goInfoList[band], band, progress);

    const float width = goInfoList[0]->GetComponent<Rect>()->Size().x;
    const float space = goInfoList[0]->Parent()->GetComponent<Rect>()->space;
    RegistCompent<ScrollView>("level_list/bg/Scroll View")
        ->SetOffset({(width + space) * float(progress.band), 0});
}

// The end of a band, with what the player gets there.
void UIServiceUpgrade_Bath::ShowBand(Ref<SceneObject> cell, std::size_t band,
                                     const Progress& progress) {
    const Bands& bands = *progress.bands;
    const auto& next = BandAfter(bands, band);
    const bool isLast = band + 1 == bands.size();
    const int lvmax = bands[band]->lvmax;
    float share = band < progress.band ? 1.0f : 0.0f;
    if (band == progress.band) share = progress.share;
    const bool isAhead = band == 0 ? progress.band == 0 : modleService->inComeLv < lvmax;
    cell->Child("getbg")->SetActive(isAhead);
    cell->Child("lv")->GetComponent<Text>()->SetContent(std::to_string(lvmax + (isLast ? 0 : 1)));
    cell->Child("Icon")->GetComponent<Image>()->sprite =
        ResourceManager::LoadSpriteFromPrefab(next.icon);
    cell->Child("profitnumber")->GetComponent<Text>()->SetContent(Times(next.profitnext));
    cell->Child("jindutiaobg/bar")->GetComponent<Image>()->fillAmount = share;
}

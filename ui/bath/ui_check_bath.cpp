#include "ui/bath/ui_check_bath.h"

#include "game/bath/model_check_out.h"
#include "game/bath/model_commond.h"
#include "game/bath/model_display.h"
#include "game/core/bath_logic_tables.h"
#include "game/core/bath_player_data.h"
#include "game/core/game_messages.h"
#include "game/core/global_data_manager.h"
#include "net/ta_manager.h"
#include "tables/bath/bath_casher.h"
#include "ui/bath/room_view.h"
#include "ui/framework/page_mgr.h"

using Game::GameConst;
using Game::GlobalData::ModelCheckOut;
using Game::MessageCenter::SetDetailValueOfPlayerData;
using ID = Game::MessageCenter::GameMessageDefine;

UICheckOut_Bath::UICheckOut_Bath() : OrdinaryPage("UIPrefab/Bath/UICheck_Bath") {
    RefreshOn(
        {ID::UpgradeCheckOutCDLvReply, ID::CreateCheckOutReply, ID::BroadcastFinishModifyCoin});
    HandleWhileShown<&UICheckOut_Bath::OnCreateCheckOutReply>(ID::CreateCheckOutReply);
}

void UICheckOut_Bath::Awake(Ref<SceneObject> view) {
    OrdinaryPage::Awake(view);
    txtNumCheckOut = RegistCompent<Text>("info_group/casher/number");
    txtCheckOutCD = RegistCompent<Text>("info_group/jindutiaobg/content/Text");
    transCheckOutCD = txtCheckOutCD->Content();

    const std::string create = "Scroll View/Viewport/Content/casheradd/";
    btnCreate = RegistBtnAndClick(create + "Button", [this] { CreateCheckOut(); });
    txtCreateCheckOutFee = RegistCompent<Text>(create + "Button/content/Text");
    txtCreateInfo = RegistCompent<Text>(create + "txt");
    orgCreateInfo = txtCreateInfo->Content();
    imgCreateMax = RegistObject(create + "lvmax");

    const int counters = int(Config::bath_casherConfig::getInstace().AllData.size());
    for (int idx = 0; idx < counters; ++idx) checkOutUIDataList.push_back(BindRow(idx));
}

UICheckOut_Bath::CheckOutUIData UICheckOut_Bath::BindRow(int idx) {
    const std::string cell = Format("Scroll View/Viewport/Content/casher_{0}", idx);
    const std::string button = Format("{0}/Button_{1}", cell, idx);
    CheckOutUIData row;
    row.goCell = RegistObject(cell);
    row.txtbuilding = RegistCompent<Text>(cell + "/numberbg/number");
    row.txtLv = RegistCompent<Text>(cell + "/lvbg/lv");
    row.txtCD = RegistCompent<Text>(cell + "/nowefficiency/number");
    row.transCD = row.txtCD->Content();
    row.txtwait = RegistCompent<Text>(cell + "/jindutiaobg/content/Text");
    row.btnCreate = RegistBtnAndClick(button, [=, this] { UpgradeCheckOut(idx); });
    row.txtUpgradeFee = RegistCompent<Text>(button + "/content/Text");
    row.imgMaxLv = RegistObject(cell + "/lvmax");
    return row;
}

void UICheckOut_Bath::Hide() {
    OrdinaryPage::Hide();
    RoomView::Leave(*this);
}

void UICheckOut_Bath::Refresh() {
    RoomView::Show(*this, Game::CheckOutCounter);
    RefreshCreate();
    const bool isSpedUp = Hub().bathPlayerData->buffData.buffRatioCDSpeedAdd != 1;
    float total = 0;
    for (int idx = 0; idx < int(checkOutUIDataList.size()); ++idx) {
        const CheckOutUIData& row = checkOutUIDataList[std::size_t(idx)];
        ModelCheckOut* counter = Hub().modelCheckOutS->GetModel(idx);
        row.goCell->SetActive(counter);
        if (!counter) continue;
        RefreshRow(row, *counter);
        total += isSpedUp ? GameConst::showMaxPerMinuCD : counter->serviceCDPerMinu;
    }
    txtCheckOutCD->SetContent(Format(transCheckOutCD, total));
}

static bool IsOrdered(int messageID, int counter) {
    return Hub().modelCommond->orders.Has({messageID, counter});
}

void UICheckOut_Bath::RefreshCreate() {
    const int sceneID = Hub().bathPlayerData->sceneID;
    const int built = int(Hub().modelCheckOutS->GetModelDict().size());
    std::string info;
    const int couldCreate = Hub().modelCheckOutS->CouldCreate(sceneID, orgCreateInfo, info);
    btnCreate->interactable = couldCreate == 0 && !IsOrdered(ID::CreateCheckOut, built);
    btnCreate->Owner().SetActive(couldCreate != -1);
    imgCreateMax->SetActive(couldCreate == -1);
    txtCreateInfo->SetContent(info);
    if (built < int(checkOutUIDataList.size()))
        txtCreateCheckOutFee->SetContent(
            Hub().modelCheckOutS->GetCreateCheckOutFee(built).GetDisPlay());
    txtNumCheckOut->SetContent(
        Format("{0}/{1}", built, Hub().logicTableBathCasher->GetNumCheckOut(sceneID)));
}

void UICheckOut_Bath::RefreshRow(const CheckOutUIData& row, ModelCheckOut& counter) {
    const auto& save = *Hub().bathPlayerData;
    const float speedRatio = save.buffData.buffRatioCDSpeedAdd;
    const int lvmax = Config::bath_casherConfig::getInstace().Row(counter.idxQueue).lvmax;
    const bool isMaxLv = counter.cdLv + 1 > lvmax;
    row.txtbuilding->SetContent(std::to_string(counter.idxQueue + 1));
    row.txtLv->SetContent(std::to_string(counter.cdLv));
    row.txtwait->SetContent(std::to_string(counter.currWaitQueue()));
    row.imgMaxLv->SetActive(isMaxLv);
    row.btnCreate->Owner().SetActive(!isMaxLv);
    float speed = counter.serviceCDPerMinu;
    if (isMaxLv)
        speed *= speedRatio;
    else if (speedRatio != 1)
        speed = GameConst::showMaxPerMinuCD;
    row.txtCD->SetContent(Format(row.transCD, speed));
    if (isMaxLv) return;
    const auto& fee = counter.GetUpgradeCDLvFee();
    row.btnCreate->interactable = !IsOrdered(ID::UpgradeCheckOutCDLv, counter.idxQueue) &&
                                  Hub().modelDisplay->CanPay(fee.GetBigInt());
    row.txtUpgradeFee->SetContent(fee.GetDisPlay());
}

// Buttons stay grey until the answer is there.
void UICheckOut_Bath::CreateCheckOut() {
    btnCreate->interactable = false;
    const int built = int(Hub().modelCheckOutS->GetModelDict().size());
    SetDetailValueOfPlayerData::Send(ID::CreateCheckOut, built, 0, 0);
}

void UICheckOut_Bath::UpgradeCheckOut(int idx) {
    checkOutUIDataList[std::size_t(idx)].btnCreate->interactable = false;
    SetDetailValueOfPlayerData::Send(ID::UpgradeCheckOutCDLv, idx, 0, 0);
}

void UICheckOut_Bath::OnCreateCheckOutReply(SetDetailValueOfPlayerData& message) {
    const int idx = message.detailVal;
    TAManager::TADot("create_casher", {{"upgradeType", 1}, {"upgradeId", idx}});
}

/*
 * Lists the check-out counters with their level, queue and speed, and lets the player add a
 * counter or upgrade one. Refresh draws everything from the models, and also moves the camera to
 * the counters until Hide releases it. Taps send messages and change nothing here themselves; the
 * replies and changes of the coins lead back to Refresh. A counter's index is at once its place in
 * rows, its key in the model and the number in the prefab's names.
 */
#include "ui/bath/ui_check_bath.h"

#include "game/bath/model_check_out.h"
#include "game/bath/model_display.h"
#include "game/core/bath_logic_tables.h"
#include "game/core/bath_player_data.h"
#include "game/core/game_messages.h"
#include "game/core/global_data_manager.h"
#include "net/ta_manager.h"
#include "tables/bath/bath_casher.h"
#include "ui/bath/building_page.h"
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

// The row of the next counter.
static const std::string create = "Scroll View/Viewport/Content/casheradd/";

void UICheckOut_Bath::Awake(Ref<SceneObject> view) {
    OrdinaryPage::Awake(view);
    btnCreate = RegistBtnAndClick(create + "Button", [this] { CreateCheckOut(); });
    // The rows follow the table and not what is built, so the prefab needs casher_0, casher_1 and
    // so on for each entry. Refresh hides those without a counter.
    const int counters = int(Config::bath_casherConfig::getInstace().AllData.size());
    for (int idx = 0; idx < counters; ++idx) {
        const std::string row = Format("Scroll View/Viewport/Content/casher_{0}", idx);
        RegistBtnAndClick(Format("{0}/Button_{1}", row, idx), [=, this] { UpgradeCheckOut(idx); });
        rows.push_back(RegistObject(row));
    }
}

void UICheckOut_Bath::Hide() {
    OrdinaryPage::Hide();
    // Pairs with the Show in Refresh; without it the camera would not go back when the page
    // closes.
    RoomView::Leave(*this);
}

void UICheckOut_Bath::Refresh() {
    RoomView::Show(*this, Game::CheckOutCounter);
    RefreshCreate();
    const bool isSpedUp = Hub().bathPlayerData->buffData.buffRatioCDSpeedAdd != 1;
    float total = 0;
    for (int idx = 0; idx < int(rows.size()); ++idx) {
        ModelCheckOut* counter = Hub().modelCheckOutS->GetModel(idx);
        rows[std::size_t(idx)]->SetActive(counter);
        if (!counter) continue;
        RefreshRow(*counter);
        // With a changed speed ratio each counter adds the fixed display maximum instead of its
        // own speed, so three counters show three times that number.
        total += isSpedUp ? GameConst::showMaxPerMinuCD : counter->serviceCDPerMinu;
    }
    Write("info_group/jindutiaobg/content/Text", GetL10NString("efficiency_casher_total", total));
}

void UICheckOut_Bath::RefreshCreate() {
    const int sceneID = Hub().bathPlayerData->sceneID;
    // The number built is also the index of the next counter: with 0 and 1 there, the next is 2.
    // This holds as long as counters are added in order without gaps.
    const int built = int(Hub().modelCheckOutS->GetModelDict().size());
    std::string info;
    // 0 means that a counter can be ordered now. -1 puts the mark for the maximum in place of the
    // button. Other values keep the button visible without an order to give, and info tells more.
    const int couldCreate =
        Hub().modelCheckOutS->CouldCreate(sceneID, GetL10NString("casher_addtips"), info);
    OfferOrder(*btnCreate, {ID::CreateCheckOut, built}, couldCreate == 0);
    btnCreate->Owner().SetActive(couldCreate != -1);
    RegistObject(create + "lvmax")->SetActive(couldCreate == -1);
    Write(create + "txt", info);
    // With each row built there is no next counter, so no fee is asked for an index past the
    // table.
    if (built < int(rows.size()))
        Write(create + "Button/content/Text",
              Hub().modelCheckOutS->GetCreateCheckOutFee(built).GetDisPlay());
    Write("info_group/casher/number",
          Format("{0}/{1}", built, Hub().logicTableBathCasher->GetNumCheckOut(sceneID)));
}

Ref<Button> UICheckOut_Bath::ButtonOf(int idx) const {
    return PartOf<Button>(*rows[std::size_t(idx)], Format("Button_{0}", idx));
}

void UICheckOut_Bath::RefreshRow(ModelCheckOut& counter) {
    const SceneObject& row = *rows[std::size_t(counter.idxQueue)];
    const Ref<Button> button = ButtonOf(counter.idxQueue);
    const auto& save = *Hub().bathPlayerData;
    const float speedRatio = save.buffData.buffRatioCDSpeedAdd;
    const int lvmax = Config::bath_casherConfig::getInstace().Row(counter.idxQueue).lvmax;
    // With an lvmax of 10, level 9 can still be upgraded and level 10 cannot.
    const bool isMaxLv = counter.cdLv + 1 > lvmax;
    Write(row, "numberbg/number", std::to_string(counter.idxQueue + 1));
    Write(row, "lvbg/lv", std::to_string(counter.cdLv));
    Write(row, "jindutiaobg/content/Text", std::to_string(counter.currWaitQueue()));
    row.Child("lvmax")->SetActive(isMaxLv);
    button->Owner().SetActive(!isMaxLv);
    // At the top level the real speed is shown, so 12 with a ratio of 2 gives 24. Below it, a
    // ratio other than 1 shows the fixed display maximum, and a ratio of 1 the plain 12.
    float speed = counter.serviceCDPerMinu;
    if (isMaxLv)
        speed *= speedRatio;
    else if (speedRatio != 1)
        speed = GameConst::showMaxPerMinuCD;
    Write(row, "nowefficiency/number", GetL10NString("efficiencynum", speed));
    // A counter at its top level has no button to fill and no further upgrade to price.
    if (isMaxLv) return;
    const auto& fee = counter.GetUpgradeCDLvFee();
    OfferOrder(*button, {ID::UpgradeCheckOutCDLv, counter.idxQueue},
               Hub().modelDisplay->CanPay(fee.GetBigInt()));
    Write(row, Format("Button_{0}/content/Text", counter.idxQueue), fee.GetDisPlay());
}

// Buttons wait until the answer is there.
void UICheckOut_Bath::CreateCheckOut() {
    btnCreate->Wait();
    // Counted again at the tap, so the message names the same next index that RefreshCreate
    // offers.
    const int built = int(Hub().modelCheckOutS->GetModelDict().size());
    SetDetailValueOfPlayerData::Send(ID::CreateCheckOut, built, 0, 0);
}

void UICheckOut_Bath::UpgradeCheckOut(int idx) {
    ButtonOf(idx)->Wait();
    SetDetailValueOfPlayerData::Send(ID::UpgradeCheckOutCDLv, idx, 0, 0);
}

void UICheckOut_Bath::OnCreateCheckOutReply(SetDetailValueOfPlayerData& message) {
    // Just reports the new counter. The same message is in the RefreshOn list, which takes care of
    // the drawing.
    const int idx = message.detailVal;
    TAManager::TADot("create_casher", {{"upgradeType", 1}, {"upgradeId", idx}});
}

/*
 * Two pages on the same bath house model, each raising one of its levels. The constructors name
 * the messages that redraw a page and the reply that OnLevelRaised handles while it is shown;
 * Awake ties the upgrade button to its request. Refresh then reads everything anew from the model,
 * so the pages keep no figures of their own.
 */
#include "ui/bath/ui_gate_bath.h"

#include "game/bath/model_bath_house.h"
#include "game/core/game_message_define.h"
#include "game/core/global_data_manager.h"
#include "tables/bath/bath_house.h"
#include "tables/bath/bath_passengers.h"
#include "ui/bath/room_view.h"
#include "ui/framework/page_mgr.h"

using Game::GlobalData::ModelBathHouse;
using ID = Game::MessageCenter::GameMessageDefine;

static ModelBathHouse& House() { return *Hub().modelBathHouseS->GetModel(); }

UIBathGateUpgrade_Bath::UIBathGateUpgrade_Bath() : BuildingPage("UIPrefab/Bath/UIGate_Bath") {
    RefreshOn({ID::BroadcastFinishModifyCoin});
    HandleWhileShown<&UIBathGateUpgrade_Bath::OnLevelRaised>(ID::UpgradeBathHouseCDLvReply);
}

void UIBathGateUpgrade_Bath::Awake(Ref<SceneObject> view) {
    BuildingPage::Awake(view);
    cdLv = BindUpgrade("efficiency_up", ID::UpgradeBathHouseCDLv);
}

void UIBathGateUpgrade_Bath::Refresh() {
    RoomView::Show(*this, Game::BathPool);
    ModelBathHouse& house = House();
    // The highest level is a column of the first row here, while the changing room takes the
    // number of rows in its table.
    const int lvmax = Config::bath_passengersConfig::getInstace().Row(0).lvmax;
    ShowUpgrade(cdLv, house.cdLv >= lvmax, house.GetUpgradeCDLvFee());
    // The casts keep the fraction: level 3 of 12 fills a quarter, where whole numbers would give
    // 0.
    ShowLevel(house.cdLv, lvmax, float(house.cdLv) / float(lvmax), house.serviceCDPerMinu);
}

UIBathHouseUpgrade_Bath::UIBathHouseUpgrade_Bath() : BuildingPage("UIPrefab/Bath/UILocker_Bath") {
    // The three messages about bathers are needed for the number of seats taken, which changes
    // without any upgrade.
    RefreshOn({ID::BroadcastFinishModifyCoin, ID::BatherApplyBathHouseReply,
               ID::BatherApplyFinishBathHouseReply, ID::BatherWaitOnTopApplyBathHouseReply});
    HandleWhileShown<&UIBathHouseUpgrade_Bath::OnLevelRaised>(
        ID::UpgradeBathHouseMaxServiceLvReply);
}

void UIBathHouseUpgrade_Bath::Awake(Ref<SceneObject> view) {
    BuildingPage::Awake(view);
    numServiceLv = BindUpgrade("seat_up", ID::UpgradeBathHouseMaxServiceLv);
}

void UIBathHouseUpgrade_Bath::Refresh() {
    RoomView::Show(*this, Game::ChangeClothRight);
    ModelBathHouse& house = House();
    const int lvmax = Config::bath_houseConfig::getInstace().RowNum;
    ShowUpgrade(numServiceLv, house.numServiceLv >= lvmax, house.GetUpgradeNumServiceLvFee());
    ShowLevel(house.numServiceLv, lvmax, float(house.numServiceLv) / float(lvmax),
              house.serviceCDPerMinu);
    // The first number is the limit of the queue, the second how much of it is in use now.
    Write("info_group/seattotal/number", std::to_string(house.maxServiceQueue));
    Write("info_group/seated/number", std::to_string(house.currServiceQueue));
}

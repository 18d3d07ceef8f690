/*
 * Shows the saved share of diamonds as a number and as money, with either the button that collects
 * it or the time until the next refresh. IsShowToday decides between the two, and collecting leads
 * back to Refresh.
 */
#include "ui/bath/ui_bank_bath.h"

#include "framework/math_f.h"
#include "game/core/bath_player_data.h"
#include "game/core/global_data_manager.h"
#include "ui/bath/diamond_share.h"

using Game::GlobalData::BathDiamond;

void UIBank_Bath::Awake(Ref<SceneObject> view) {
    OrdinaryPage::Awake(view);
    BindClose("diamondreward/close");
    RegistBtnAndClick("diamondreward/m1xButton", [this] { OnGoto(); });
    txtTime = RegistCompent<Text>("diamondreward/nextday/time");
}

void UIBank_Bath::Refresh() {
    const auto& share = Hub().bathPlayerData->adSplitDiamond;
    Write("diamondreward/hongbaonum/icon/hongbaobi_num", std::to_string(share.GetDiamond()));
    Write("diamondreward/hongbaonum/bg/Text", BathDiamond::IntToRMB(share.GetDiamond()));
    RegistObject("diamondreward/m1xButton")->SetActive(share.IsShowToday());
    RegistObject("diamondreward/nextday")->SetActive(!share.IsShowToday());
    txtTime->SetContent(Tessel::Math_F::OnDounbleToFormatTime_ToRefreshTime());
}

void UIBank_Bath::Tick(int) {
    // Refresh runs on occasion, but the time left changes by itself, so a shown page writes it at
    // each tick.
    if (isActive()) txtTime->SetContent(Tessel::Math_F::OnDounbleToFormatTime_ToRefreshTime());
}

void UIBank_Bath::OnGoto() {
    // Refresh is handed over as a callback, so the amount and the button are drawn again after the
    // collecting.
    CollectShare(DiamondShare::Videos, [this] { Refresh(); });
}

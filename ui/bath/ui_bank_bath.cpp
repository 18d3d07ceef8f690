#include "ui/bath/ui_bank_bath.h"

#include "framework/math_f.h"
#include "game/bath/zrt_helper_manager.h"
#include "game/core/bath_player_data.h"
#include "game/core/global_data_manager.h"
#include "game/core/main_screen.h"
#include "net/model_server.h"
#include "net/server_messages.h"

using Game::ZRTHelperManager;
using Game::GlobalData::BathDiamond;
using Game::GlobalData::ModelServer;

void UIBank_Bath::Awake(Ref<SceneObject> view) {
    OrdinaryPage::Awake(view);
    BindClose("diamondreward/close");
    RegistBtnAndClick("diamondreward/m1xButton", [this] { OnGoto(); });
    txtRMB = RegistCompent<Text>("diamondreward/hongbaonum/bg/Text");
    txtDiamond = RegistCompent<Text>("diamondreward/hongbaonum/icon/hongbaobi_num");
    txtTime = RegistCompent<Text>("diamondreward/nextday/time");
}

void UIBank_Bath::Refresh() {
    const auto& share = Hub().bathPlayerData->adSplitDiamond;
    txtDiamond->SetContent(std::to_string(share.GetDiamond()));
    txtRMB->SetContent(BathDiamond::IntToRMB(share.GetDiamond()));
    RegistObject("diamondreward/m1xButton")->SetActive(share.IsShowToday());
    RegistObject("diamondreward/nextday")->SetActive(!share.IsShowToday());
    txtTime->SetContent(Tessel::Math_F::OnDounbleToFormatTime_ToRefreshTime());
}

void UIBank_Bath::Tick(int) {
    if (isActive()) txtTime->SetContent(Tessel::Math_F::OnDounbleToFormatTime_ToRefreshTime());
}

void UIBank_Bath::OnGoto() {
    constexpr int fromVideos = 2;
    ModelServer::ParamTransTodayDiamond param;
    param.transType = fromVideos;
    param.cbSuccess = [this](int, const Game::ServerMessage::S2C_TransTodayDiamond& reply) {
        auto& save = *Hub().bathPlayerData;
        save.SetDiamond(reply.diamond.GetInt());
        save.adSplitDiamond = reply.adSplitDiamond;
        save.friendSplitDiamond = reply.friendSplitDiamond;
        Refresh();
        ZRTHelperManager::OnlyModifyMainCoinDiamondByLogic();
        MainScreen::Shown().OnDiamondEffect(0, MoneyType::Diamond, false, false);
    };
    Hub().modelServer->PushSend<ModelServer::ParamTransTodayDiamond>(
        &ZRTHelperManager::C2S_TransTodayDiamond, param);
}

/*
 * Asks the server for one share of diamonds and, once it succeeds, takes the new state into the
 * save and redraws the main screen.
 */
#include "ui/bath/diamond_share.h"

#include "game/bath/zrt_helper_manager.h"
#include "game/core/bath_player_data.h"
#include "game/core/global_data_manager.h"
#include "game/core/main_screen.h"
#include "net/model_server.h"
#include "net/server_messages.h"

using Game::ZRTHelperManager;
using Game::GlobalData::ModelServer;

void CollectShare(DiamondShare share, std::function<void()> then) {
    ModelServer::ParamTransTodayDiamond param;
    param.transType = int(share);
    param.cbSuccess = [then](int, const Game::ServerMessage::S2C_TransTodayDiamond& reply) {
        auto& save = *Hub().bathPlayerData;
        // The reply carries the new total, which replaces the old one instead of being added.
        save.SetDiamond(reply.diamond.GetInt());
        save.adSplitDiamond = reply.adSplitDiamond;
        save.friendSplitDiamond = reply.friendSplitDiamond;
        // Runs after the save is updated, so the caller can already draw from it.
        then();
        ZRTHelperManager::OnlyModifyMainCoinDiamondByLogic();
        MainScreen::Shown().OnDiamondEffect(0, MoneyType::Diamond, false, false);
    };
    Hub().modelServer->PushSend<ModelServer::ParamTransTodayDiamond>(
        &ZRTHelperManager::C2S_TransTodayDiamond, param);
}

/*
 * Carries out what taps on the scene ask for. Buildings get a page, while the vending machine and
 * small red packets lead to requests in the ModelServer queue, whose answers change balances and
 * scene objects. A countdown shows the vending machine's coin object; a successful collection
 * hides it and starts the countdown again.
 */
#include "game/bath/bath_scene_click_module.h"

#include "framework/miner_big_int.h"
#include "game/bath/bath_scene_tags.h"
#include "game/bath/model_red_package.h"
#include "game/bath/model_service.h"
#include "game/bath/scene_static_data.h"
#include "game/bath/zrt_helper_manager.h"
#include "game/core/bath_player_data.h"
#include "game/core/game_messages.h"
#include "game/core/global_data_manager.h"
#include "game/core/guide_driver.h"
#include "net/client_messages.h"
#include "net/game_server.h"
#include "net/server_messages.h"
#include "tables/bath/bath_global.h"
#include "ui/framework/page_mgr.h"

#include <any>

using Tessel::MessageManager;

namespace Game {

using namespace MessageCenter;
using namespace ServerMessage;
using GlobalData::ModelServer;

void BathSceneClickModule::Init() {
    auto* bus = MessageManager::GetInstance();
    bus->Regist<&BathSceneClickModule::OnBathSceneClicked>(GameMessageDefine::BathSceneClicked,
                                                           this);
    bus->Regist<&BathSceneClickModule::OnBathRedPackageClicked>(
        GameMessageDefine::BathRedPackageClicked, this);

    // The very first wait of a new game has its own length. The table counts in seconds and the
    // countdown in milliseconds, so 30 becomes 30000.
    const int seconds = Hub().bathPlayerData->firstRunGame
                            ? BathConstants().Vendingmachine_fristmoney
                            : BathConstants().Vendingmachine_cd;
    // The callback looks at vendingGo when the countdown ends, not now, so the object may be found
    // further down.
    vendingCD = vendingCDs.AddCD(
        seconds * 1000, nullptr,
        [this](Tessel::IntCD&, Tessel::IVoidParam*) { vendingGo->SetActive(true); });
    vendingCDs.Run();
    vendingGo = SceneObject::Find(BathConstants().Vendingmachine_money);
    vendingGo->SetActive(false);
    // Only the children join the signs that BathSceneSign::ShowAll switches. The coin object
    // itself stays out, because its own state follows the countdown.
    for (SceneObject* bubble : vendingGo->Children()) BathSceneSign::Add(bubble);
}

void BathSceneClickModule::Release() { vendingCDs.Release(); }

// The page of a building, with its data.
static std::pair<const char*, std::any> PageOf(BathClickedType clickedType, int building) {
    switch (clickedType) {
        case BathClickedType::CheckOut: return {"UICheckOut_Bath", {}};
        case BathClickedType::BathHouse: return {"UIBathHouseUpgrade_Bath", {}};
        case BathClickedType::BathPool: return {"UIBathGateUpgrade_Bath", {}};
        // Any other type counts as a service: without a model it gets the page to build it,
        // otherwise the one to upgrade it. Only these two pages need the building as data.
        default:
            if (!Hub().modelServiceS->GetModel(building)) return {"UICreateService_Bath", building};
            return {"UIServiceUpgrade_Bath", building};
    }
}

void BathSceneClickModule::OnBathSceneClicked(BathSceneClicked& clicked) {
    if (clicked.clickedType == BathClickedType::CleckReward) {
        // The queued function may run later, so it holds a shared pointer that keeps the module
        // alive until then.
        auto self = std::static_pointer_cast<BathSceneClickModule>(shared_from_this());
        Hub().modelServer->PushSend<ModelServer::ParamInt>(
            [self](const ModelServer::ParamInt&) { self->C2S_VendingReward(); }, {});
        return;
    }
    // The page is chosen at the tap, before fresh data arrive. The lambda keeps its own copy,
    // since clicked is only a reference to the message.
    auto open = [page = PageOf(clicked.clickedType, clicked.building)] {
        PageMgr::ShowPage(page.first, page.second);
    };
    if (GuideDriver::ForceGuideFinished())
        ZRTHelperManager::GetInstance()->C2S_GetPlayerData(open);
    else
        open();
}

void BathSceneClickModule::C2S_VendingReward() {
    const auto* link = ZRTHelperManager::GetInstance();
    // Nothing is sent while the link has vending switched off, so the turn in the queue is given
    // back by hand.
    if (link && !link->isVending) return FreeQueue();
    auto self = std::static_pointer_cast<BathSceneClickModule>(shared_from_this());
    // The qualified name means the message; the plain one would be this method.
    AskForScene<S2C_VendingReward>(
        ServerMessage::C2S_VendingReward(),
        [self](int, const S2C_VendingReward& result) { self->OnSendVending_Success(result); },
        ZRTHelperManager::CatchUp);
}

// Who taps before the machine has coins again, or twice, gets none and waits no longer for that.
void BathSceneClickModule::OnSendVending_Success(const S2C_VendingReward& result) {
    // The reward is compared as text. On "0" the coin object and the countdown stay as they are,
    // but the bath level is still passed on.
    if (result.rewardCoin == "0")
        return ZRTHelperManager::TriggerBathLevelUpgrade(result.bathLevel);
    // BathTaskModule adds one to a vending task for this message, so it must not go out for an
    // empty reward.
    MessageManager::GetInstance()->Send(GameMessageDefine::CollectVendingMachineReward);
    ZRTHelperManager::SetLogicCoinAddDisplayCoin(result.leftCoin, result.rewardCoin);
    ZRTHelperManager::TriggerBathLevelUpgrade(result.bathLevel);
    Hub().sceneStaticData->ShowFloatText(Vending, 0,
                                         Tessel::MinerBigInt::ToDisplay(result.rewardCoin));
    Hub().sceneStaticData->ShowEffCoin(Vending, 0);
    vendingGo->SetActive(false);
    // Init may have started the countdown with the first wait of a new game, so the regular length
    // is set here before it runs again.
    vendingCD->ResetOrg(BathConstants().Vendingmachine_cd * 1000);
    vendingCD->Run();
}

void BathSceneClickModule::OnBathRedPackageClicked(BathRedPackageClicked& message) {
    const std::int64_t id = message.id;
    const Ref<BathRedPackageClickTag> package = Hub().modelRedPackage->GetPackage(id);
    if (!package) return;
    if (package->isBig) return PageMgr::ShowPage("UIBigRedPackage_Bath", id);
    // The queue gets the builder together with its parameter: the ID, pick as true, and the
    // callback for the answer. That callback is static and needs no module to stay alive.
    Hub().modelServer->PushSend<ModelServer::ParamPickRedPackage>(
        C2S_PickRedPackage, {id, true, [](int, const S2C_PickRedPackage& result) {
                                 OnSendPickRedPackage_Success(result);
                             }});
}

void BathSceneClickModule::C2S_PickRedPackage(const ModelServer::ParamPickRedPackage& param) {
    ServerMessage::C2S_PickRedPackage request;
    request.pick = param.pick;
    request.id = param.id;
    AskForScene<S2C_PickRedPackage>(request, param.cb, ZRTHelperManager::CatchUp);
}

// The diamonds fly from where the packet lies.
void BathSceneClickModule::OnSendPickRedPackage_Success(const S2C_PickRedPackage& result) {
    GlobalData::ModelRedPackage& packages = *Hub().modelRedPackage;
    // Looked up before FreePackage, while its place can still be read. If the packet is already
    // gone, the diamonds start at the origin and the balance is set all the same.
    const Ref<BathRedPackageClickTag> package = packages.GetPackage(result.id);
    if (result.pick)
        ZRTHelperManager::SetLogicDimondAddDisplayDiamondEx(
            result.leftDiamond, result.addDiamond,
            package ? package->Owner().Position() : Vector3(), true);
    // A packet that was left is freed just like one that was picked.
    packages.FreePackage(result.id);
}

}

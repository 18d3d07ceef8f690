#include "game/bath/bath_server_module.h"

#include "framework/const.h"
#include "game/bath/model_check_out.h"
#include "game/bath/model_red_package.h"
#include "game/bath/zrt_helper_manager.h"
#include "game/core/bath_player_data.h"
#include "game/core/global_data_manager.h"
#include "game/core/guide_driver.h"
#include "game/core/main_screen.h"
#include "net/client_messages.h"
#include "net/game_server.h"
#include "net/model_server.h"
#include "net/server_messages.h"
#include "platform/camera.h"
#include "ui/framework/page_mgr.h"

namespace Game {

using namespace ServerMessage;
using GlobalData::ModelServer;

bool BathServerModule::IsCheckOut() {
    const auto* link = ZRTHelperManager::GetInstance();
    return !link || link->isCheckOut;
}

void BathServerModule::Init() {
    constexpr int reportMS = 60'000;
    sendCheckOutCDs.AddCD(reportMS, nullptr, [this](Tessel::IntCD& cd, Tessel::IVoidParam*) {
        CB_FinishSendCheckOut(cd);
    });
    sendCheckOutCDs.Run();
    constexpr int viewCheckMS = 3'000;
    checkRedPackageInViewCDs.AddCD(viewCheckMS, nullptr,
                                   [](Tessel::IntCD& cd, Tessel::IVoidParam*) {
                                       CheckRedPackageInView();
                                       cd.Reset();
                                       cd.Run();
                                   });
    checkRedPackageInViewCDs.Run();
    Hub().modelRedPackage->Init();
}

void BathServerModule::Tick(int deltaTimeMS) {
    sendCheckOutCDs.Tick(deltaTimeMS);
    checkRedPackageInViewCDs.Tick(deltaTimeMS);
    Hub().modelServer->Send();
}

void BathServerModule::CB_FinishSendCheckOut(Tessel::IntCD& cd) {
    cd.Reset();
    cd.Run();
    if (Hub().modelCheckOutS->readySendCheckOutList.empty()) return;
    Hub().modelServer->PushSend([](const ModelServer::ParamInt&) { C2S_CheckOut(); },
                                ModelServer::ParamInt());
}

void BathServerModule::BuildSendCheckOut(int& batchID, std::vector<int>& buildList) {
    GlobalData::ModelCheckOutS& counters = *Hub().modelCheckOutS;
    ++sendServerbatchID;
    batchID = Tessel::Const::Invalid_Int;
    buildList.clear();
    if (!IsCheckOut() || counters.readySendCheckOutList.empty()) return;
    batchID = sendServerbatchID;
    buildList.swap(counters.readySendCheckOutList);
    counters.sendCheckOutDict.Add(batchID, buildList);
}

void BathServerModule::ClearSendCheckOut(int batchID) {
    Hub().modelCheckOutS->sendCheckOutDict.Remove(batchID);
}

void BathServerModule::C2S_CheckOut() {
    if (!IsCheckOut()) {
        Hub().modelServer->isFree = true;
        return;
    }
    ServerMessage::C2S_CheckOut request;
    request.gsSession = Hub().gsSession;
    AskForScene<S2C_CheckOut>(
        request, [](int, const S2C_CheckOut& result) { OnSendCheckOutSuccess(result); });
}

void BathServerModule::OnSendCheckOutSuccess(const S2C_CheckOut& result) {
    if (result.retCode == RetCodeOtherDevice) {
        PageMgr::ShowPage("UILogin_feedback_Bath", std::string("kx_login_err_vx_repeat_info"));
        return;
    }
    ZRTHelperManager::SetLogicCoin(result.coin.coinStr);
    ZRTHelperManager::OnlyModifyMainCoinDiamondByLogic();
    ZRTHelperManager::TriggerBathLevelUpgrade(result.bathLevel);
    if (GuideDriver::Get().isGuiding() || !GuideDriver::ForceGuideFinished()) return;
    for (const RedPackage& package : result.redPackages)
        Hub().modelRedPackage->SpawnPackage(package.id, package.big, package.diamond);
}

static bool IsInView(Vector3 place) {
    const Ref<Camera> camera = Camera::Main();
    if (!camera) return false;
    const Vector3 point = camera->WorldToViewport(place);
    return point.x >= 0 && point.x <= 1 && point.y >= 0 && point.y <= 1 && point.z >= 0 &&
           point.z <= camera->farPlane;
}

void BathServerModule::CheckRedPackageInView() {
    int lying = 0, away = 0;
    for (const auto& [id, package] : Hub().modelRedPackage->packageDict) {
        if (package->isFree) continue;
        ++lying;
        if (!IsInView(package->Owner().Position())) ++away;
    }
    MainScreen& screen = MainScreen::Shown();
    if (lying == 0 || screen.isMovingRedPackage()) return;
    if (away == lying)
        screen.ShowPickRedPackage();
    else
        screen.HidePickRedPackage();
}

}

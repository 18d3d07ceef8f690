/*
 * Reports paid services to the server and takes over its answers. Payments gather in
 * ModelCheckOutS until a report is due; as a request leaves, BuildSendCheckOut moves them under a
 * batch ID into sendCheckOutDict, where they stay until ClearSendCheckOut confirms them.
 * ReportAgain sends what is still there once more. Each Tick also looks for incomes about to fall
 * and for a new day, and serves the request queue at its end.
 */
#include "game/bath/bath_server_module.h"

#include "framework/const.h"
#include "game/bath/model_check_out.h"
#include "game/bath/model_display.h"
#include "game/bath/model_red_package.h"
#include "game/bath/zrt_helper_manager.h"
#include "game/core/bath_player_data.h"
#include "game/core/game_modules.h"
#include "game/core/global_data_manager.h"
#include "game/core/guide_driver.h"
#include "game/core/main_screen.h"
#include "net/client_messages.h"
#include "net/game_server.h"
#include "net/model_server.h"
#include "net/server_messages.h"
#include "platform/clock.h"
#include "platform/http.h"
#include "ui/framework/camer_view_zone.h"
#include "ui/framework/page_mgr.h"
#include "ui/framework/prompt_text.h"

#include <algorithm>
#include <chrono>
#include <utility>

namespace Game {

using namespace ServerMessage;
using GlobalData::ModelServer;

bool BathServerModule::IsCheckOut() {
    const auto* link = ZRTHelperManager::GetInstance();
    // Without a link object the switch counts as on.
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
    // The day comes from the save and not from the clock, so a save from yesterday makes the first
    // Tick refresh.
    day = Hub().bathPlayerData->lastRefreshTime / Clock::TicksPerDay;
}

void BathServerModule::Tick(int deltaTimeMS) {
    ReportFallOfIncomes();
    RefreshOnNewDay();
    Hub().modelDisplay->TellCoins();
    sendCheckOutCDs.Tick(deltaTimeMS);
    checkRedPackageInViewCDs.Tick(deltaTimeMS);
    // Served last, so that a report queued further up can leave in the same frame.
    Hub().modelServer->Send();
}

void BathServerModule::CB_FinishSendCheckOut(Tessel::IntCD& cd) {
    // The countdown is set back and started by hand, since this callback marks its end.
    cd.Reset();
    cd.Run();
    Report();
}

void BathServerModule::Report() {
    const GlobalData::ModelCheckOutS& counters = *Hub().modelCheckOutS;
    // Batches that wait for a confirmation call for a report too, even if nobody has paid since.
    if (!counters.readySendCheckOutList.empty() || !counters.sendCheckOutDict.empty())
        QueueReport();
}

void BathServerModule::QueueReport() {
    Hub().modelServer->PushSend([](const ModelServer::ParamInt&) { C2S_CheckOut(); },
                                ModelServer::ParamInt());
}

// The server pays the incomes that held at the last request. So it hears of most guests before a
// buff ends, and of the last ones, and of the end, right after it.
void BathServerModule::ReportFallOfIncomes() {
    constexpr double ahead = 1;  // seconds
    const bool isSoon = std::ranges::any_of(Hub().currBuffs, [](const auto& buff) {
        return (buff->buffType == BuffType::RatioCoinInComeMul ||
                buff->buffType == BuffType::RatioCoinInComeAdd) &&
               buff->IsVaild() && buff->CD.cd <= ahead;
    });
    // isFalling holds the state of the last frame, so only the step into the final second reports.
    // With 1.02 seconds left nothing happens, at 0.99 the report is queued, and at 0.96 it is not
    // repeated.
    if (isSoon && !isFalling) Report();
    isFalling = isSoon;
    const float ratio = Hub().bathPlayerData->buffData.BuffRatioInComeMul();
    // The exchange stores the new ratio and returns the old one. A fall from 2 to 1 queues a
    // report even with nothing paid, while a rise does not. The first frame compares with 0 and so
    // sees no fall.
    if (ratio < std::exchange(incomeRatio, ratio)) QueueReport();
}

// The server counts chests, turns of the wheel and shares of diamonds by the day.
void BathServerModule::RefreshOnNewDay() {
    const std::int64_t today = Clock::LocalTicks() / Clock::TicksPerDay;
    // Any other day counts, also an earlier one after the clock was set back.
    if (std::exchange(day, today) != today) ZRTHelperManager::RefreshSave();
}

void BathServerModule::ReportBeforeLeaving(double seconds) {
    if (GameModuleManager::GetInstance()->gameModules.empty()) return;
    Report();
    using Clock = std::chrono::steady_clock;
    using Skelmir::Common::ServiceRequest;
    // The limit runs from the last request that left: a changed sendId starts it anew. With 2
    // seconds each step gets 0.1, and two requests in turn may take nearly 4 in all.
    auto begin = Clock::now();
    int sent = ServiceRequest::sendId;
    ModelServer& queue = *Hub().modelServer;
    // The body runs before the first check, so the queue gets its chance to send even with a limit
    // of 0.
    do {
        queue.Send();
        Http::StepWithoutFrame(seconds / 20);
        if (sent != ServiceRequest::sendId) begin = Clock::now();
        sent = ServiceRequest::sendId;
    } while (!queue.IsDone() && Clock::now() - begin < std::chrono::duration<double>(seconds));
}

void BathServerModule::ReportAgain(std::function<void()> then) {
    const auto& unconfirmed = Hub().modelCheckOutS->sendCheckOutDict;
    if (unconfirmed.empty()) return then();
    // IDs only count up, so the last entry has the highest one. It is fixed here as the end of the
    // round.
    ReportUpTo(unconfirmed.Entry(unconfirmed.size() - 1).first, std::move(then));
}

// Batches that leave meanwhile are on their way: nobody waits for them.
void BathServerModule::ReportUpTo(int last, std::function<void()> then) {
    const auto& unconfirmed = Hub().modelCheckOutS->sendCheckOutDict;
    // Confirmed batches leave the dictionary, so its first entry is the next to send. With batches
    // 3 and 5 and last at 5, 3 goes first, then 5, and then the dictionary is empty or begins with
    // a higher ID.
    if (unconfirmed.empty() || unconfirmed.Entry(0).first > last) return then();
    const auto& [batchID, services] = unconfirmed.Entry(0);
    ServerMessage::C2S_CheckOut request;
    request.gsSession = Hub().gsSession;
    request.batchID = batchID;
    request.serviceBuilding = services;
    // The ID is copied from the request, because the names bound above refer to the dictionary
    // entry, which a confirmation removes.
    auto goOn = [then = std::move(then), last, batchID = request.batchID] {
        Hub().modelServer->Hold();
        // A batch that is still here was not confirmed, whichever callback ran. The round ends
        // then, so no later batch overtakes it and the same one is not sent in an endless loop.
        if (Hub().modelCheckOutS->sendCheckOutDict.Contains(batchID))
            then();
        else
            ReportUpTo(last, then);
    };
    PostForScene<S2C_CheckOut>(
        request,
        [goOn](int, const S2C_CheckOut& result) {
            OnSendCheckOutSuccess(result);
            goOn();
        },
        [goOn](int, const auto&) { goOn(); });
}

void BathServerModule::BuildSendCheckOut(int& batchID, std::vector<int>& buildList) {
    constexpr std::size_t most = 50'000;  // the server reads no request of a megabyte
    GlobalData::ModelCheckOutS& counters = *Hub().modelCheckOutS;
    // Counts up even when nothing is reported, so IDs may have gaps but do not repeat within a
    // run.
    ++sendServerbatchID;
    batchID = Tessel::Const::Invalid_Int;
    buildList.clear();
    // While a batch is unconfirmed, 49,999 services still wait and 50,000 leave. On this return
    // the request keeps the invalid ID and an empty list.
    if (!IsCheckOut() || counters.readySendCheckOutList.empty() ||
        (!counters.sendCheckOutDict.empty() && counters.readySendCheckOutList.size() < most))
        return;
    batchID = sendServerbatchID;
    // The swap hands over the whole list and leaves the one emptied above for new payments.
    buildList.swap(counters.readySendCheckOutList);
    // A copy stays here under the same ID, so that ReportUpTo can send exactly the same batch
    // again.
    counters.sendCheckOutDict.Add(batchID, buildList);
    counters.sendCoinDict.Add(batchID, std::exchange(counters.readySendCoin, 0));
}

void BathServerModule::ClearSendCheckOut(int batchID) {
    // Both dictionaries share the batch IDs, so services and coins must go together.
    Hub().modelCheckOutS->sendCheckOutDict.Remove(batchID);
    Hub().modelCheckOutS->sendCoinDict.Remove(batchID);
}

void BathServerModule::C2S_CheckOut() {
    if (!IsCheckOut()) return FreeQueue();
    // Only the session is set here. The batch is filled in as the request leaves, so payments made
    // while it waits in the queue still get in.
    ServerMessage::C2S_CheckOut request;
    request.gsSession = Hub().gsSession;
    AskForScene<S2C_CheckOut>(
        request, [](int, const S2C_CheckOut& result) { OnSendCheckOutSuccess(result); },
        [](int, const auto&) { PromptText::TellNotSaved("not_saved_server"); });
}

void BathServerModule::OnSendCheckOutSuccess(const S2C_CheckOut& result) {
    // Nothing else in this answer is used, neither balance nor level nor packets.
    if (result.retCode == RetCodeOtherDevice) {
        PageMgr::ShowPage("UILogin_feedback_Bath", std::string("kx_login_err_vx_repeat_info"));
        return;
    }
    ZRTHelperManager::SetLogicCoin(result.coin.coinStr);
    // Comes after SetLogicCoin, since it brings the shown amounts in line with the balance just
    // set.
    ZRTHelperManager::OnlyModifyMainCoinDiamondByLogic();
    ZRTHelperManager::TriggerBathLevelUpgrade(result.bathLevel);
    // Balance and level count during the tutorial too, but no red packets appear then.
    if (GuideDriver::Get().isGuiding() || !GuideDriver::ForceGuideFinished()) return;
    for (const RedPackage& package : result.redPackages)
        Hub().modelRedPackage->SpawnPackage(package.id, package.big, package.diamond);
}

void BathServerModule::CheckRedPackageInView() {
    const CamerViewZone* view = CamerViewZone::GetInstance();
    int lying = 0, away = 0;
    for (const auto& [id, package] : Hub().modelRedPackage->packageDict) {
        if (package->isFree) continue;
        ++lying;
        // Without a view zone every packet counts as out of view.
        if (!view || !view->IsPointInView(package->Owner().Position())) ++away;
    }
    MainScreen& screen = MainScreen::Shown();
    if (lying == 0 || screen.isMovingRedPackage()) return;
    // One packet in view is enough to hide the offer: with 3 lying, 2 away hide it and 3 away show
    // it.
    if (away == lying)
        screen.ShowPickRedPackage();
    else
        screen.HidePickRedPackage();
}

}

namespace Game::ServerMessage {

void TakeCheckOuts(int& batchID, std::vector<int>& serviceBuilding) {
    BathServerModule::BuildSendCheckOut(batchID, serviceBuilding);
}

void ConfirmCheckOuts(int batchID) { BathServerModule::ClearSendCheckOut(batchID); }

void ReportAgain(std::function<void()> then) { BathServerModule::ReportAgain(std::move(then)); }

}

/*
 * Starts the game against a server in the same process and lets a test drive it and read its
 * state. The constructor logs in, Play runs the scenes frame by frame, and Ask and Refresh send
 * something and then play on so that the answer can come in. State is read from the running
 * models, from the client's save or from the server's. Lose and LoseAnswer put another handler at
 * the address, which fails chosen requests; ServerSave asks the server object itself and so gets
 * past them.
 */
#include "tests/server/served_centre.h"

#include "game/bath/model_bath_house.h"
#include "game/bath/model_check_out.h"
#include "game/bath/model_display.h"
#include "game/bath/model_service.h"
#include "game/bath/zrt_helper_manager.h"
#include "game/core/game_manager.h"
#include "game/core/game_messages.h"
#include "game/core/global_data_manager.h"
#include "game/start/first_scene.h"
#include "net/client_messages.h"
#include "net/model_server.h"
#include "net/server_messages.h"
#include "net/service_accounts.h"
#include "net/service_request.h"
#include "platform/clock.h"
#include "platform/http.h"
#include "platform/json.h"
#include "server/front.h"
#include "ui/framework/page_mgr.h"

#include <algorithm>
#include <gtest/gtest.h>

using namespace Game;
using namespace Game::GlobalData;

static constexpr int user = 100000;

struct BareMainScreen : UIPage {
    BareMainScreen()
        : UIPage(UIType::Fixed, UIMode::DoNothing, UICollider::None, UITickedMode::Update) {}
};

ServedCentre::ServedCentre(const std::function<void(Server::Account&)>& furnish,
                           const std::string& file) {
    Clock::Step(start);
    server = std::make_shared<Server::LocalServer>(file, 10, furnish);
    Server::ServeInside(server, address);
    ServiceAccounts::ConnectTo(address);
    // Looks first, so that a real main page, or the bare one from an earlier centre, is not
    // registered over.
    if (!std::ranges::count(PageMgr::RegisteredPages(), "UIMain_Bath"))
        PageMgr::Register<BareMainScreen>("UIMain_Bath");
    CreateFirstScene({});
    Play(0.2f);
    MessageCenter::SetDetailValueOfPlayerData::Send(MessageCenter::GameMessageDefine::Login_Test,
                                                    user, 0, 0);
    while (!PageMgr::GetPage("UIMain_Bath")) Play(0.05f);
}

void ServedCentre::Play(float seconds, float frame) {
    // Rounds to the nearest whole frame, since a quotient such as 0.2 / 0.05 may fall just below 4
    // and would be cut to 3. Less than half a frame plays nothing.
    for (int frames = int(seconds / frame + 0.5f); frames > 0; --frames) Scenes::Frame(frame);
}

void ServedCentre::Refresh() {
    bool isDone = false;
    ZRTHelperManager::GetInstance()->C2S_GetPlayerData([&] { isDone = true; });
    while (!Hub().modelServer->isFree) Play(0.05f);
    // The game runs on while the model server is busy; the pause covers only the sending and the
    // two frames in which the answer has to come.
    GameManager::GetInstance()->Pause(true);
    Hub().modelServer->Send();
    Play(0.1f);
    GameManager::GetInstance()->Pause(false);
    EXPECT_TRUE(isDone) << "the server does not answer";
}

void ServedCentre::Ask(int messageID, int detailVal, int deltaVal) {
    MessageCenter::SetDetailValueOfPlayerData::Send(messageID, detailVal, deltaVal, 0);
    Play(0.2f);
}

std::string ServedCentre::Levels() {
    const ModelBathHouse& house = *Hub().modelBathHouseS->GetModel();
    std::string text = Format("{0} {1}", house.cdLv, house.numServiceLv);
    for (const auto& [number, counter] : Hub().modelCheckOutS->GetModelDict())
        text += Format(", counter {0}: {1}", number, counter->cdLv);
    for (const auto& [building, service] : Hub().modelServiceS->GetAllModel())
        text += Format(", {0}: {1} {2} {3}", building, service->inComeLv, service->cdLv,
                       service->maxServiceQueue);
    return text;
}

// Has the layout of Levels, so that both compare as text; a service ends with numServiceLv here
// and with maxServiceQueue there.
std::string ServedCentre::SavedLevels() {
    const BathStageData& stage = Hub().bathPlayerData->GetBathStageData();
    std::string text = Format("{0} {1}", stage.bathHouse->cdLv, stage.bathHouse->numServiceLv);
    for (const auto& counter : stage.checkOutList)
        text += Format(", counter {0}: {1}", counter->buildingID, counter->cdLv);
    for (const auto& service : stage.serviceList)
        text += Format(", {0}: {1} {2} {3}", service->buildingID, service->inComeLv, service->cdLv,
                       service->numServiceLv);
    return text;
}

std::string ServedCentre::Coins() { return Hub().bathPlayerData->GetCoin().GetStr(); }

std::string ServedCentre::ShownCoins() { return Hub().modelDisplay->GetCoin().GetStr(); }

// Needs a login, whose user and session it sends. The reply is parsed afresh, so changing the
// result leaves the server's account as it was.
std::shared_ptr<BathPlayerData> ServedCentre::ServerSave() const {
    ServerMessage::C2S_GetPlayerData request;
    request.uid = Hub().UID();
    request.gsSession = Hub().gsSession;
    request.batchID = -1;
    Skelmir::Common::Service::Response<ServerMessage::S2C_GetPlayerData> reply;
    FromJson(server->Answer("/Tallowmere/option.do", ToJson(request)), reply);
    return reply.result.playerData;
}

std::string ServedCentre::ServerCoins() const { return ServerSave()->GetCoin().GetStr(); }

int ServedCentre::ServerDiamonds() const { return ServerSave()->GetDiamond().GetInt(); }

// How a request names its operation.
static std::string NameOf(const std::string& opType) {
    return Format("\"opType\":\"{0}\"", opType);
}

void ServedCentre::Lose(const std::string& opType, float delay) {
    const std::string lost = NameOf(opType);
    // Holds the server itself, not this centre. A lost request never reaches the server, so
    // nothing changes there.
    auto answer = [=, server = server](const std::string& path, const std::string& body) {
        if (body.find(lost) != body.npos) return HttpAnswer{"", "the request got lost"};
        return HttpAnswer{server->Answer(path, body), ""};
    };
    Http::Serve(address, answer, delay);
}

void ServedCentre::LoseAnswer(const std::string& opType, float delay) {
    // Shared, so that clearing the name holds for every copy of the handler, whose own captures
    // are const.
    auto lost = std::make_shared<std::string>(NameOf(opType));
    auto answer = [=, server = server](const std::string& path, const std::string& body) {
        // The server works first, so the operation has taken effect although the client sees an
        // error; a second try finds the name cleared and gets its reply.
        const std::string reply = server->Answer(path, body);
        if (lost->empty() || body.find(*lost) == body.npos) return HttpAnswer{reply, ""};
        lost->clear();
        return HttpAnswer{"", "the answer got lost"};
    };
    Http::Serve(address, answer, delay);
}

#include "game/bath/bath_command_center_module.h"
#include "game/bath/model_bath_house.h"
#include "game/bath/model_check_out.h"
#include "game/bath/model_commond.h"
#include "game/bath/model_display.h"
#include "game/bath/model_service.h"
#include "game/bath/scene_objects.h"
#include "game/bath/zrt_helper_manager.h"
#include "game/core/bath_player_data.h"
#include "game/core/game_messages.h"
#include "game/core/global_data_manager.h"
#include "net/client_messages.h"
#include "net/game_server.h"
#include "net/model_server.h"
#include "net/server_messages.h"
#include "net/ta_manager.h"
#include "platform/log.h"
#include "tables/bath/bath_buildup.h"
#include "tables/bath/bath_casher.h"
#include "tables/bath/bath_decorate.h"
#include "tables/bath/bath_house.h"
#include "tables/bath/bath_passengers.h"
#include "tables/common/TAEvent.h"
#include "ui/framework/page_mgr.h"
#include "ui/framework/prompt_text.h"

#include <algorithm>

// The part of the command centre that carries out what the player buys. A purchase that can be paid
// for is queued for the game server; nothing changes before its answer, which has the price and the
// balance that count. Then the model and the save get the new level, and everybody hears of it.
namespace Game {

using namespace GlobalData;
using namespace MessageCenter;
using namespace ServerMessage;
using ID = GameMessageDefine;

namespace {

BathStageData& Stage() { return Hub().bathPlayerData->GetBathStageData(); }

ModelBathHouse& House() { return *Hub().modelBathHouseS->GetModel(); }

// A service or counter that must be built.
ModelService& Service(int building) {
    if (ModelService* service = Hub().modelServiceS->GetModel(building)) return *service;
    Fail("service {0} is not built", building);
}

ModelCheckOut& Counter(int number) {
    if (ModelCheckOut* counter = Hub().modelCheckOutS->GetModel(number)) return *counter;
    Fail("counter {0} is not built", number);
}

const Config::bath_buildupCell& Row(int building) {
    return Config::bath_buildupConfig::getInstace().Row(building);
}

void Tell(int messageID, int detailVal, int deltaVal = 0) {
    SetDetailValueOfPlayerData::Send(messageID, detailVal, deltaVal, 0);
}

bool CanPay(const BathCoin& fee) { return Hub().modelDisplay->CanPay(fee.GetBigInt()); }

void Spend(const Purchase& reply) {
    ZRTHelperManager::SetLogicCoinAddDisplayCoin(reply.leftCoin, "-" + reply.consumeCoin);
}

// A wish of a page, and the page: its button is grey since the press. One that is hidden is drawn
// anew when it shows.
struct Wish {
    Orders::Order order;
    const char* pageName;

    Wish(const SetDetailValueOfPlayerData& message, const char* pageName)
        : order(message.messageID, message.detailVal), pageName(pageName) {}

    void Redraw() const {
        UIPage* page = PageMgr::GetPage(pageName);
        if (page && page->isActive()) page->Refresh();
    }
    void Begin() const {
        Hub().modelCommond->orders.Add(order);
        Redraw();
    }
    void End() const { Hub().modelCommond->orders.Remove(order); }
};

// Posts a purchase whose turn has come. The answer redraws the page by the message it sends.
template <class Reply, class Request>
void Post(const Request& request, void (*onSuccess)(const Reply&), const Wish& wish) {
    AskForScene<Reply>(
        request,
        [=](int, const Reply& reply) {
            wish.End();
            if constexpr (std::is_base_of_v<Purchase, Reply>) Spend(reply);
            onSuccess(reply);
        },
        [=](int, const auto&) {
            wish.End();
            wish.Redraw();
            PromptText::CreatePromptText("server_failed");
        });
}

// Buys what the player can have; otherwise the button comes back at once.
template <class Reply, class Request>
void Buy(bool canHave, const Wish& wish, const Request& request, void (*onSuccess)(const Reply&)) {
    if (!canHave) return wish.Redraw();
    wish.Begin();
    Hub().modelServer->PushSend<Request>(
        [=](const Request& queued) { Post(queued, onSuccess, wish); }, request);
}

// A request about a service.
template <class Request>
Request For(int building) {
    Request request;
    request.serviceID = building;
    return request;
}

constexpr char gatePage[] = "UIBathGateUpgrade_Bath";
constexpr char lockerPage[] = "UIBathHouseUpgrade_Bath";
constexpr char counterPage[] = "UICheckOut_Bath";
constexpr char servicePage[] = "UIServiceUpgrade_Bath";
constexpr char newServicePage[] = "UICreateService_Bath";

// What the server's answers change.

void OnBathHouse_CDLv_Success(const S2C_UpgradeBathHouseCDLv&) {
    House().UpgradeCDLv();
    House().RefreshCD();
    Stage().UpgradeBathHouse_CD();
    Tell(ID::UpgradeBathHouseCDLvReply, 0);
}

void OnBathHouse_MaxServiceLv_Success(const S2C_UpgradeBathHouseMaxServiceLv&) {
    House().UpgradeNumServiceLv();
    House().RefreshMaxService();
    House().GetUpgradeNumServiceLvFee();
    Hub().modelBathHouseS->DigitalScreenDisplay();
    Stage().UpgradeBathHouse_NumService();
    Tell(ID::UpgradeBathHouseMaxServiceLvReply, 0);
}

void OnCheckOut_CDLv_Success(const S2C_UpgradeCheckOutCDLv& reply) {
    ModelCheckOut& counter = Counter(reply.buildID);
    counter.UpgradeCDLv();
    counter.RefreshCD();
    Stage().UpgradeCheckOut_CD(reply.buildID);
    Tell(ID::UpgradeCheckOutCDLvReply, reply.buildID);
}

void OnCheckOut_CreateCheckOut_Success(const S2C_CreateCheckOut& reply) {
    const int counter = reply.num - 1;
    Stage().AddCheckOut(counter);
    if (!Hub().modelCheckOutS->AddModel(counter)) return;
    SwitchObject(Hub().modelCheckOutS->GetServiceNPC(counter), true);
    Tell(ID::CreateCheckOutReply, counter);
}

// Each level is announced on its own, with the number of those that came together; one that was
// bought alone says 0.
void RaiseIncome(int building, int levels, int together) {
    ModelService& service = Service(building);
    levels = std::min(levels, Row(building).pricelvmax - service.inComeLv);
    for (int i = 0; i < levels; ++i) {
        service.UpgradeIncomeFeeLv();
        Stage().UpgradeService_Income(building);
        Tell(ID::UpgradeServiceIncomeFeeLvReply, building, together);
    }
    service.RefreshIncome();
    service.RefreshZoneInfo();
}

void OnService_IncomeFeeLv_Success(const S2C_UpgradeServiceIncomeFeeLv& reply) {
    RaiseIncome(reply.serviceID, 1, 0);
}

void OnService_IncomeFeeLvMax_Success(const S2C_UpgradeServiceIncomeFeeLvMax& reply) {
    RaiseIncome(reply.serviceID, reply.diffLv, reply.diffLv);
}

void RaiseSpeed(int building, int levels, int together) {
    ModelService& service = Service(building);
    levels = std::min(levels, Row(building).efficiencylvmax - service.cdLv);
    for (int i = 0; i < levels; ++i) {
        service.UpgradeCDLv();
        Stage().UpgradeService_CD(building);
        Tell(ID::UpgradeServiceCDLvReply, building, together);
    }
    service.RefreshCD();
}

void OnService_CDLv_Success(const S2C_UpgradeServiceCDLv& reply) {
    RaiseSpeed(reply.serviceID, 1, 0);
}

void OnService_CDLv_LongPress_Success(const S2C_UpgradeServiceCDLvMax& reply) {
    RaiseSpeed(reply.serviceID, reply.diffLv, reply.diffLv);
}

void OnService_MaxServiceLv_Success(const S2C_UpgradeServiceMaxServiceLv& reply) {
    const int building = reply.serviceID;
    ModelService& service = Service(building);
    service.UpgradeMaxServiceLv();
    service.GetUpgradeMaxServiceFee();
    Stage().UpgradeService_NumService(building);
    ModelServiceS& services = *Hub().modelServiceS;
    SwitchObject(services.GetCreateNPC(building, service.maxServiceQueue - 1), true);
    services.DisplayDecorationWhenAddMaxServiceQueue(*Stage().GetService(building));
    Tell(ID::UpgradeServiceMaxServiceLvReply, building);
}

void OnService_CreateService_Success(const S2C_CreateService& reply) {
    const int building = reply.serviceID;
    ModelServiceS& services = *Hub().modelServiceS;
    if (!Stage().AddService(building) || !services.AddModel(building)) return;
    SwitchObject(services.GetCreateNPC(building, 0), true);
    services.DisplayServiceBuilding(building);
    if (Stage().sceneID >= GameConst::firstDecorationSceneID)
        services.DisplayDecoration(*Stage().GetService(building));
    Tell(ID::CreateServiceReply, building);
}

void OnSendComposeServiceDecoration_Success(const S2C_ComposeServiceDecoration& reply) {
    ModelService& service = Service(reply.serviceID);
    Stage().GetDecoration(reply.serviceID, reply.decoration) = {reply.lv, reply.fragment};
    service.RefreshDecorate(false);
    service.RefreshIncome();
    Hub().modelServiceS->ChangeDecoration(reply.serviceID, reply.decoration);
    Tell(ID::ComposeServiceDecorationReply, reply.serviceID, reply.decoration);
}

}

void BathCommandCenterModule::ListenToPurchases(bool on) {
    using Self = BathCommandCenterModule;
    Listen<&Self::OnUpgradeBathHouseCDLv>(ID::UpgradeBathHouseCDLv, on);
    Listen<&Self::OnUpgradeBathHouseMaxServiceLv>(ID::UpgradeBathHouseMaxServiceLv, on);
    Listen<&Self::OnUpgradeCheckOutCDLv>(ID::UpgradeCheckOutCDLv, on);
    Listen<&Self::OnCreateCheckOut>(ID::CreateCheckOut, on);
    Listen<&Self::OnUpgradeServiceIncomeFeeLv>(ID::UpgradeServiceIncomeFeeLv, on);
    Listen<&Self::OnUpgradeServiceIncomeFeeLvMax>(ID::UpgradeServiceIncomeFeeLvMax, on);
    Listen<&Self::OnUpgradeServiceCDLv>(ID::UpgradeServiceCDLv, on);
    Listen<&Self::OnUpgradeServiceMaxServiceLv>(ID::UpgradeServiceMaxServiceLv, on);
    Listen<&Self::OnCreateService>(ID::CreateService, on);
    Listen<&Self::OnComposeServiceDecoration>(ID::ComposeServiceDecoration, on);

    Listen<&Self::OnUpgradePermanentBuffReply>(ID::UpgradePermanentBuffReply, on);
    Listen<&Self::OnPermanentBuff>(ID::ModifyBathHouseByPermanentBuff, on);
    Listen<&Self::OnRefreshBathHouseServiceCDPerMin>(ID::RefreshPassengersBuff, on);
    Listen<&Self::OnDoubleInComeADReward>(ID::DoubleInComeADReward, on);
    Listen<&Self::OnComposeServiceDecorationReply>(ID::ComposeServiceDecorationReply, on);
    Listen<&Self::OnCreateScene>(ID::CreateScene, on);
}

void BathCommandCenterModule::OnUpgradeBathHouseCDLv(SetDetailValueOfPlayerData& message) {
    const int most = Config::bath_passengersConfig::getInstace().Row(0).lvmax;
    Buy(House().cdLv < most && CanPay(House().GetUpgradeCDLvFee()), {message, gatePage},
        C2S_UpgradeBathHouseCDLv(), OnBathHouse_CDLv_Success);
}

void BathCommandCenterModule::OnUpgradeBathHouseMaxServiceLv(SetDetailValueOfPlayerData& message) {
    const int most = Config::bath_houseConfig::getInstace().RowNum;
    Buy(House().numServiceLv < most && CanPay(House().GetUpgradeNumServiceLvFee()),
        {message, lockerPage}, C2S_UpgradeBathHouseMaxServiceLv(),
        OnBathHouse_MaxServiceLv_Success);
}

void BathCommandCenterModule::OnUpgradeCheckOutCDLv(SetDetailValueOfPlayerData& message) {
    ModelCheckOut& counter = Counter(message.detailVal);
    const int most = Config::bath_casherConfig::getInstace().Row(message.detailVal).lvmax;
    C2S_UpgradeCheckOutCDLv request;
    request.buildID = message.detailVal;
    Buy(counter.cdLv < most && CanPay(counter.GetUpgradeCDLvFee()), {message, counterPage}, request,
        OnCheckOut_CDLv_Success);
}

// The page offers a counter or a service only where there is one more.
void BathCommandCenterModule::OnCreateCheckOut(SetDetailValueOfPlayerData& message) {
    Buy(CanPay(Hub().modelCheckOutS->GetCreateCheckOutFee(message.detailVal)),
        {message, counterPage}, C2S_CreateCheckOut(), OnCheckOut_CreateCheckOut_Success);
}

void BathCommandCenterModule::OnUpgradeServiceIncomeFeeLv(SetDetailValueOfPlayerData& message) {
    const int building = message.detailVal;
    ModelService& service = Service(building);
    Buy(service.inComeLv < Row(building).pricelvmax && CanPay(service.GetUpgradeIncomeFee()),
        {message, servicePage}, For<C2S_UpgradeServiceIncomeFeeLv>(building),
        OnService_IncomeFeeLv_Success);
}

// The page has worked out how many levels the player can pay for.
void BathCommandCenterModule::OnUpgradeServiceIncomeFeeLvMax(SetDetailValueOfPlayerData& message) {
    auto request = For<C2S_UpgradeServiceIncomeFeeLvMax>(message.detailVal);
    request.tryLv = message.deltaVal;
    Buy(true, {message, servicePage}, request, OnService_IncomeFeeLvMax_Success);
}

void BathCommandCenterModule::OnUpgradeServiceCDLv(SetDetailValueOfPlayerData& message) {
    const int building = message.detailVal;
    Log::Error(Format("OnUpgradeServiceCDLv tryTime = {0}", message.deltaVal));
    ModelService& service = Service(building);
    Buy(service.cdLv < Row(building).efficiencylvmax && CanPay(service.GetUpgradeCDLvFee()),
        {message, servicePage}, For<C2S_UpgradeServiceCDLv>(building), OnService_CDLv_Success);
}

void BathCommandCenterModule::C2S_UpgradeServiceCDLvLongPress(const ModelServer::ParamInt2& param) {
    auto request = For<C2S_UpgradeServiceCDLvMax>(param.val1);
    request.tryLv = param.val2;
    SetDetailValueOfPlayerData wish;
    wish.Init(ID::UpgradeServiceCDLv, param.val1, 0, 0);
    Post(request, OnService_CDLv_LongPress_Success, {wish, servicePage});
}

void BathCommandCenterModule::OnUpgradeServiceMaxServiceLv(SetDetailValueOfPlayerData& message) {
    const int building = message.detailVal;
    ModelService& service = Service(building);
    Buy(service.maxServiceQueue < Row(building).seatnumber &&
            CanPay(service.GetUpgradeMaxServiceFee()),
        {message, servicePage}, For<C2S_UpgradeServiceMaxServiceLv>(building),
        OnService_MaxServiceLv_Success);
}

void BathCommandCenterModule::OnCreateService(SetDetailValueOfPlayerData& message) {
    const int building = message.detailVal;
    Buy(CanPay(Hub().modelServiceS->GetCreateServiceFee(building)), {message, newServicePage},
        For<C2S_CreateService>(building), OnService_CreateService_Success);
}

void BathCommandCenterModule::OnComposeServiceDecoration(SetDetailValueOfPlayerData& message) {
    const int building = message.detailVal, slot = message.deltaVal;
    if (Stage().sceneID < GameConst::firstDecorationSceneID) return;
    const ModelService& service = Service(building);
    const BathServiceDecoration& decoration = Stage().GetDecoration(building, slot);
    const auto& row = Config::bath_decorateConfig::getInstace().Row(
        ModelService::GetDecorationPK(building, slot));
    auto request = For<C2S_ComposeServiceDecoration>(building);
    request.decoration = slot;
    Buy(decoration.lv < row.pricelvmax &&
            decoration.fragment >= service.GetComposeDecorationConsume(slot),
        {message, ""}, request, OnSendComposeServiceDecoration_Success);
}

void BathCommandCenterModule::OnUpgradePermanentBuffReply(BroadcastValueOfPlayerData& bought) {
    const auto type = TypePermanentBuff(bought.currVal);
    ModelService* service = Hub().modelServiceS->GetModel(bought.deltaVal);
    if (type == TypePermanentBuff::CheckOutCD)
        for (auto& [number, counter] : Hub().modelCheckOutS->GetModelDict()) counter->RefreshCD();
    if (service && type == TypePermanentBuff::SerivceCD) service->RefreshCD();
    if (service && type == TypePermanentBuff::ServiceUpgradeInComeFee)
        service->GetUpgradeIncomeFee();
    Hub().modelCommond->RefreshIncomes();
}

void BathCommandCenterModule::OnPermanentBuff(Message&) {
    House().RefreshMaxService();
    Hub().modelBathHouseS->DigitalScreenDisplay();
}

void BathCommandCenterModule::OnRefreshBathHouseServiceCDPerMin(Message&) {
    House().RefreshCD();
    Hub().modelCommond->RefreshIncomes();
}

void BathCommandCenterModule::OnDoubleInComeADReward(Message&) {
    for (auto& [building, service] : Hub().modelServiceS->GetAllModel()) service->RefreshIncome();
}

void BathCommandCenterModule::OnComposeServiceDecorationReply(Message&) {
    Hub().modelCommond->RefreshIncomes();
}

void BathCommandCenterModule::OnCreateScene(Tessel::MessageInt& message) {
    TAManager::TAUserSet();
    TAManager::TADot(EventName(Config::Bath_TaEventNameEnumConfig::newcity),
                     {{"sceneId", message.val}});
}

}

/*
 * Turns the messages of the upgrade pages into requests to the server and brings the answers back
 * into the running centre. A handler checks limit and price where it has to, and Buy marks the
 * wish as pending and queues the request. When its turn comes, Post sends it; the answer goes
 * through Spend, a small function that writes the save, FitToTables and FollowSave, in that order.
 * The purchase handlers leave the running models alone: FollowSave finds out what differs between
 * them and the save, adjusts them and sends the reply messages. The handlers further down react to
 * buffs, rewards and new scenes by recomputing derived values.
 */
#include "game/bath/bath_command_center_module.h"
#include "game/bath/model_bath_chest.h"
#include "game/bath/model_bath_house.h"
#include "game/bath/model_check_out.h"
#include "game/bath/model_commond.h"
#include "game/bath/model_display.h"
#include "game/bath/model_service.h"
#include "game/bath/scene_objects.h"
#include "game/bath/zrt_helper_manager.h"
#include "game/core/bath_player_data.h"
#include "game/core/fit_to_tables.h"
#include "game/core/game_messages.h"
#include "game/core/game_modules.h"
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

#include <algorithm>

// The part of the command centre that carries out what the player buys. A purchase that can be paid
// for is queued for the game server; nothing changes before its answer, which has the price and the
// balance that count. It goes into the save, the running centre follows the save, and everybody
// hears of it.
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
    // Fail must not return, as no value follows it. Callers therefore use the reference without a
    // check, and a building that may be missing has to be asked for through GetModel instead.
    if (ModelService* service = Hub().modelServiceS->GetModel(building)) return *service;
    Fail("service {0} is not built", building);
}

ModelCheckOut& Counter(int number) {
    if (ModelCheckOut* counter = Hub().modelCheckOutS->GetModel(number)) return *counter;
    Fail("counter {0} is not built", number);
}

// The functions that write an answer into the save use this, so an answer about a service that the
// save lacks ends in Fail and not in a silent loss.
BathServiceData& SavedService(int building) {
    if (const auto service = Stage().GetService(building)) return *service;
    Fail("the save has no service {0}", building);
}

const Config::bath_buildupCell& Row(int building) {
    return Config::bath_buildupConfig::getInstace().Row(building);
}

void Tell(int messageID, int detailVal, int deltaVal = 0) {
    SetDetailValueOfPlayerData::Send(messageID, detailVal, deltaVal, 0);
}

// Judges by the balance of the display model, and only at the moment of the press. It decides
// whether a request is worth sending, while the server decides whether the purchase happens.
bool CanPay(const BathCoin& fee) { return Hub().modelDisplay->CanPay(fee.GetBigInt()); }

void Spend(const Purchase& reply) {
    // The balance is taken over from the answer and not worked out here. The amount spent is only
    // text with a sign in front: a consumeCoin of 250 is passed on as "-250".
    ZRTHelperManager::SetLogicCoinAddDisplayCoin(reply.leftCoin, "-" + reply.consumeCoin);
}

// A wish of a page, and the page: its button waits since the press. One that is hidden is drawn
// anew when it shows.
struct Wish {
    // Message ID and detail value together tell orders apart. The deltaVal of a message is not
    // part of it, so two wishes for the same building that differ only there count as the same
    // order.
    Orders::Order order;
    const char* pageName;

    Wish(Orders::Order order, const char* pageName) : order(order), pageName(pageName) {}
    Wish(const SetDetailValueOfPlayerData& message, const char* pageName)
        : Wish({message.messageID, message.detailVal}, pageName) {}

    void Redraw() const {
        // The page is looked up anew at each redraw, because it may have been closed while the
        // request was under way.
        UIPage* page = PageMgr::GetPage(pageName);
        if (page && page->isActive()) page->Refresh();
    }
    void Begin() const {
        // The order has to be in the list before the page is drawn, or the page would be drawn as
        // if nothing were pending.
        Hub().modelCommond->orders.Add(order);
        Redraw();
    }
    // Does not redraw, since after a successful answer the save and the models must be brought up
    // to date first. Whoever calls this has to call Redraw later.
    void End() const { Hub().modelCommond->orders.Remove(order); }
};

// Writes into the save what was bought.
template <class Reply>
using Book = std::type_identity_t<void (*)(const Reply&)>;

// When the answer fails the server may have sold all the same: its save tells, and what the next
// one costs. Before that is there the button would sell at a price that the player does not see.
void EndWithSave(const Wish& wish) {
    // The wish is captured by value because the callback can run after the caller's copy is gone.
    // Its page name is a bare pointer, which is why names must be literals or constants that live
    // as long as the program.
    ZRTHelperManager::RefreshSave([=] {
        wish.End();
        wish.Redraw();
    });
}

// Posts a purchase whose turn has come.
template <class Reply, class Request>
void Post(const Request& request, const Wish& wish, Book<Reply> book) {
    // Callers name Reply explicitly. Book keeps the last parameter out of template deduction, so
    // that a generic lambda can turn into a plain function pointer; for that it must not capture
    // anything, and all it needs has to come from the reply.
    AskForScene<Reply>(
        request,
        [=](int, const Reply& reply) {
            wish.End();
            // Only replies derived from Purchase have a balance to take over. For others the call
            // is not even compiled, so they need neither leftCoin nor consumeCoin.
            if constexpr (std::is_base_of_v<Purchase, Reply>) Spend(reply);
            book(reply);
            // Stands between writing and following, so that the models take over the save as it is
            // after this step and not the raw values of the answer.
            FitToTables(*Hub().bathPlayerData);
            // Compares the whole stage and not just the thing bought. A new kind of purchase thus
            // needs no code here as long as FollowSave covers the field that its function writes.
            BathCommandCenterModule::FollowSave();
            wish.Redraw();  // nothing else does when a save had told already
        },
        [=](int, const auto& error) {
            // The wish stays pending here and ends only in the callback of the refreshed save,
            // whereas the failure is reported at once.
            EndWithSave(wish);
            TellFailure(error.IsRefusal());
        });
}

// Buys what the player can have; otherwise the button comes back at once.
template <class Reply, class Request>
void Buy(bool canHave, const Wish& wish, const Request& request, Book<Reply> book) {
    if (!canHave) return wish.Redraw();
    // The order counts from the press on, not from the sending, so it also covers the time that
    // the request spends in the queue.
    wish.Begin();
    // Whether the player can have it is not checked again when the turn comes. An earlier purchase
    // in the queue may have used up the coins by then, and the server's answer settles that.
    Hub().modelServer->PushSend<Request>(
        [=](const Request& queued) { Post<Reply>(queued, wish, book); }, request);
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

// How the running centre follows the save.

// Raises a level to the save's. Each step is announced on its own, with the number of those that
// came together; one that came alone says 0.
void Follow(int& level, int saved, int replyID, int detailVal) {
    // With level 3 and a saved 5 there are two steps, and two messages go out, each with deltaVal
    // 2. From 3 to 4 a single message goes out with 0. If the save is equal or lower, the level is
    // still taken over but the loop does not run, so following the same save twice announces no
    // level twice.
    const int steps = saved - level;
    // Set before the messages, so that a listener that reads the level finds the final one, even
    // at the first of several steps.
    level = saved;
    for (int i = 0; i < steps; ++i) Tell(replyID, detailVal, steps > 1 ? steps : 0);
}

void FollowBathHouse(const BathHouseData& saved) {
    ModelBathHouse& house = House();
    Follow(house.cdLv, saved.cdLv, ID::UpgradeBathHouseCDLvReply, 0);
    Follow(house.numServiceLv, saved.numServiceLv, ID::UpgradeBathHouseMaxServiceLvReply, 0);
    // The derived values are computed from the levels and so come after both Follow calls. They
    // are refreshed even when no level has changed. The screen comes last, when the new values are
    // there.
    house.RefreshCD();
    house.RefreshMaxService();
    Hub().modelBathHouseS->DigitalScreenDisplay();
}

void FollowCheckOut(const BathCheckOutData& saved) {
    const int number = saved.buildingID;
    // AddModel tells whether the counter is new to the running centre. Only then does its
    // attendant appear and the creation get announced; on later runs just the level is compared.
    if (Hub().modelCheckOutS->AddModel(number)) {
        SwitchObject(Hub().modelCheckOutS->GetServiceNPC(number), true);
        Tell(ID::CreateCheckOutReply, number);
    }
    // Has to come after AddModel, because Counter fails for a number without a model.
    ModelCheckOut& counter = Counter(number);
    Follow(counter.cdLv, saved.cdLv, ID::UpgradeCheckOutCDLvReply, number);
    counter.RefreshCD();
}

void OpenService(const BathServiceData& saved) {
    ModelServiceS& services = *Hub().modelServiceS;
    // Shows one attendant for each saved seat: a numServiceLv of 3 switches on seats 0, 1 and 2.
    // Seats added later are shown by AddSeat.
    for (int seat = 0; seat < saved.numServiceLv; ++seat)
        SwitchObject(services.GetCreateNPC(saved.buildingID, seat), true);
    services.DisplayServiceBuilding(saved.buildingID);
    if (Stage().sceneID >= GameConst::firstDecorationSceneID) services.DisplayDecoration(saved);
    // Sent last, when attendants, building and decorations are in place for whoever listens.
    Tell(ID::CreateServiceReply, saved.buildingID);
}

void AddSeat(ModelService& service, const BathServiceData& saved) {
    ModelServiceS& services = *Hub().modelServiceS;
    // Must raise maxServiceQueue, for two reasons: the loop in FollowService ends only when that
    // reaches the saved number, and the index of the new seat is taken from it. Going from 2 seats
    // to 3 switches on seat 2.
    service.UpgradeMaxServiceLv();
    SwitchObject(services.GetCreateNPC(saved.buildingID, service.maxServiceQueue - 1), true);
    services.DisplayDecorationWhenAddMaxServiceQueue(saved);
    Tell(ID::UpgradeServiceMaxServiceLvReply, saved.buildingID);
}

void FollowDecorations(ModelService& service) {
    // A copy, not a reference, because RefreshDecorate works on the service itself and the old
    // profits are needed for the comparison.
    const std::vector<float> before = service.decorationProfitList;
    service.RefreshDecorate(false);
    for (int slot = 0; slot < int(before.size()); ++slot) {
        // The exact comparison of floats is meant: a slot counts as changed as soon as its profit
        // differs at all, and only such slots are redrawn and announced.
        if (service.GetDecorationProfit(slot) == before[std::size_t(slot)]) continue;
        Hub().modelServiceS->ChangeDecoration(service.buildingID, slot);
        // Here deltaVal carries the slot, not a number of steps as in the messages sent by Follow.
        Tell(ID::ComposeServiceDecorationReply, service.buildingID, slot);
    }
}

void FollowService(const BathServiceData& saved) {
    const int building = saved.buildingID;
    // A service new to the centre is opened first, since Service fails without a model. It then
    // runs through the same steps as an old one, so saved levels above those of the fresh model
    // are followed too.
    if (Hub().modelServiceS->AddModel(building)) OpenService(saved);
    ModelService& service = Service(building);
    Follow(service.inComeLv, saved.inComeLv, ID::UpgradeServiceIncomeFeeLvReply, building);
    Follow(service.cdLv, saved.cdLv, ID::UpgradeServiceCDLvReply, building);
    while (service.maxServiceQueue < saved.numServiceLv) AddSeat(service, saved);
    FollowDecorations(service);
    // Income and interval are refreshed after levels, seats and decorations have been followed, so
    // that they rest on the new state of all of them.
    service.RefreshIncome();
    service.RefreshCD();
    service.RefreshZoneInfo();
}

}

void BathCommandCenterModule::FollowSave() {
    // Answers and refreshed saves can arrive while no modules are loaded. The save has been
    // written by then, and the models are left alone.
    if (GameModuleManager::GetInstance()->gameModules.empty()) return;  // no centre runs
    const BathStageData& stage = Stage();
    FollowBathHouse(*stage.bathHouse);
    for (const auto& counter : stage.checkOutList) FollowCheckOut(*counter);
    for (const auto& service : stage.serviceList) FollowService(*service);
    // Chest cost and total incomes come after both loops, so that they are worked out from
    // counters and services that have already been followed.
    Hub().modelBathChest->SetChestCost();
    Hub().modelCommond->RefreshIncomes();
}

// The flag goes to each line, so a handler added here is switched on and off together with the
// others. The first block receives wishes of the pages, the second one things that have already
// happened.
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
    // This message is also sent from here, by FollowDecorations, once for each slot whose profit
    // has changed.
    Listen<&Self::OnComposeServiceDecorationReply>(ID::ComposeServiceDecorationReply, on);
    Listen<&Self::OnCreateScene>(ID::CreateScene, on);
}

void BathCommandCenterModule::OnUpgradeBathHouseCDLv(SetDetailValueOfPlayerData& message) {
    const int most = Config::bath_passengersConfig::getInstace().Row(0).lvmax;
    // The level must be below the limit: with an lvmax of 50, a level of 49 can still be raised
    // and 50 cannot. The price is asked for only if the limit allows another level, because &&
    // stops at the first false.
    Buy<S2C_UpgradeBathHouseCDLv>(House().cdLv < most && CanPay(House().GetUpgradeCDLvFee()),
                                  {message, gatePage}, C2S_UpgradeBathHouseCDLv(),
                                  [](const auto& reply) { Stage().bathHouse->cdLv = reply.lv; });
}

void BathCommandCenterModule::OnUpgradeBathHouseMaxServiceLv(SetDetailValueOfPlayerData& message) {
    // The number of table rows is the highest level. With 10 rows, level 9 can be raised to 10,
    // and then it ends.
    const int most = Config::bath_houseConfig::getInstace().RowNum;
    Buy<S2C_UpgradeBathHouseMaxServiceLv>(
        House().numServiceLv < most && CanPay(House().GetUpgradeNumServiceLvFee()),
        {message, lockerPage}, C2S_UpgradeBathHouseMaxServiceLv(),
        [](const auto& reply) { Stage().bathHouse->numServiceLv = reply.lv; });
}

void BathCommandCenterModule::OnUpgradeCheckOutCDLv(SetDetailValueOfPlayerData& message) {
    ModelCheckOut& counter = Counter(message.detailVal);
    const int most = Config::bath_casherConfig::getInstace().Row(message.detailVal).lvmax;
    C2S_UpgradeCheckOutCDLv request;
    request.buildID = message.detailVal;
    Buy<S2C_UpgradeCheckOutCDLv>(counter.cdLv < most && CanPay(counter.GetUpgradeCDLvFee()),
                                 {message, counterPage}, request, [](const auto& reply) {
                                     // A counter that the save does not have is passed over
                                     // without an error, unlike services, where SavedService
                                     // fails.
                                     if (const auto saved = Stage().GetCheckOut(reply.buildID))
                                         saved->cdLv = reply.lv;
                                 });
}

// The page offers a counter or a service only where there is one more.
void BathCommandCenterModule::OnCreateCheckOut(SetDetailValueOfPlayerData& message) {
    Buy<S2C_CreateCheckOut>(CanPay(Hub().modelCheckOutS->GetCreateCheckOutFee(message.detailVal)),
                            {message, counterPage}, C2S_CreateCheckOut(), [](const auto& reply) {
                                // The answer gives the number of counters, while they are numbered
                                // from 0: a num of 3 means that counter 2 is the new one.
                                const int counter = reply.num - 1;
                                // A save loaded in the meantime may already contain the counter,
                                // and it must not be entered twice.
                                if (!Stage().GetCheckOut(counter)) Stage().AddCheckOut(counter);
                            });
}

void BathCommandCenterModule::OnUpgradeServiceIncomeFeeLv(SetDetailValueOfPlayerData& message) {
    const int building = message.detailVal;
    ModelService& service = Service(building);
    // The fee belongs to the current level of the model, so it is right only as long as the model
    // has followed the save.
    Buy<S2C_UpgradeServiceIncomeFeeLv>(
        service.inComeLv < Row(building).pricelvmax && CanPay(service.GetUpgradeIncomeFee()),
        {message, servicePage}, For<C2S_UpgradeServiceIncomeFeeLv>(building),
        [](const auto& reply) { SavedService(reply.serviceID).inComeLv = reply.lv; });
}

// The page has worked out how many levels the player can pay for. They change the price of a single
// one, and it theirs: both are one order.
void BathCommandCenterModule::OnUpgradeServiceIncomeFeeLvMax(SetDetailValueOfPlayerData& message) {
    auto request = For<C2S_UpgradeServiceIncomeFeeLvMax>(message.detailVal);
    // The number of levels is only a request; the answer holds the level reached, which is stored
    // as it is. From level 10 with a tryLv of 5, an answer of 13 puts 13 into the save, and Follow
    // then announces three steps.
    request.tryLv = message.deltaVal;
    Buy<S2C_UpgradeServiceIncomeFeeLvMax>(
        true, {{ID::UpgradeServiceIncomeFeeLv, message.detailVal}, servicePage}, request,
        [](const auto& reply) { SavedService(reply.serviceID).inComeLv = reply.lv; });
}

void BathCommandCenterModule::OnUpgradeServiceCDLv(SetDetailValueOfPlayerData& message) {
    const int building = message.detailVal;
    Log::Info(Format("OnUpgradeServiceCDLv tryTime = {0}", message.deltaVal));
    ModelService& service = Service(building);
    Buy<S2C_UpgradeServiceCDLv>(
        service.cdLv < Row(building).efficiencylvmax && CanPay(service.GetUpgradeCDLvFee()),
        {message, servicePage}, For<C2S_UpgradeServiceCDLv>(building),
        [](const auto& reply) { SavedService(reply.serviceID).cdLv = reply.lv; });
}

// Takes the building in val1 and the number of levels in val2. It does not go through Buy: no
// limit or price is checked, and the request is posted directly instead of being put into the
// queue.
void BathCommandCenterModule::C2S_UpgradeServiceCDLvLongPress(const ModelServer::ParamInt2& param) {
    auto request = For<C2S_UpgradeServiceCDLvMax>(param.val1);
    request.tryLv = param.val2;
    // Uses the message ID of the single upgrade, so that a long press and a single press for the
    // same building are one order.
    const Wish wish({ID::UpgradeServiceCDLv, param.val1}, servicePage);
    wish.Begin();
    Post<S2C_UpgradeServiceCDLvMax>(
        request, wish, [](const auto& reply) { SavedService(reply.serviceID).cdLv = reply.lv; });
}

void BathCommandCenterModule::OnUpgradeServiceMaxServiceLv(SetDetailValueOfPlayerData& message) {
    const int building = message.detailVal;
    ModelService& service = Service(building);
    // The running number of seats is compared with the table, but the answer goes into
    // numServiceLv of the save. AddSeat closes the gap between the two afterwards.
    Buy<S2C_UpgradeServiceMaxServiceLv>(
        service.maxServiceQueue < Row(building).seatnumber &&
            CanPay(service.GetUpgradeMaxServiceFee()),
        {message, servicePage}, For<C2S_UpgradeServiceMaxServiceLv>(building),
        [](const auto& reply) { SavedService(reply.serviceID).numServiceLv = reply.lv; });
}

void BathCommandCenterModule::OnCreateService(SetDetailValueOfPlayerData& message) {
    const int building = message.detailVal;
    // Only the entry in the save is made here. FollowService notices that the model is missing and
    // opens the service.
    Buy<S2C_CreateService>(CanPay(Hub().modelServiceS->GetCreateServiceFee(building)),
                           {message, newServicePage}, For<C2S_CreateService>(building),
                           [](const auto& reply) { Stage().AddService(reply.serviceID); });
}

void BathCommandCenterModule::OnComposeServiceDecoration(SetDetailValueOfPlayerData& message) {
    const int building = message.detailVal, slot = message.deltaVal;
    // Leaves before any decoration is looked up in the save or the table, as scenes below this ID
    // have none.
    if (Stage().sceneID < GameConst::firstDecorationSceneID) return;
    const ModelService& service = Service(building);
    const BathServiceDecoration& decoration = Stage().GetDecoration(building, slot);
    const auto& row = Config::bath_decorateConfig::getInstace().Row(
        ModelService::GetDecorationPK(building, slot));
    auto request = For<C2S_ComposeServiceDecoration>(building);
    request.decoration = slot;
    // Paid for with fragments, so CanPay is not asked. The order holds the building but not the
    // slot, which makes two slots of one service share one order.
    Buy<S2C_ComposeServiceDecoration>(
        decoration.lv < row.pricelvmax &&
            decoration.fragment >= service.GetComposeDecorationConsume(slot),
        {message, ""}, request, [](const auto& reply) {
            // Level and remaining fragments are replaced together by those of the answer; nothing
            // is subtracted here.
            Stage().GetDecoration(reply.serviceID, reply.decoration) = {reply.lv, reply.fragment};
        });
}

void BathCommandCenterModule::OnUpgradePermanentBuffReply(BroadcastValueOfPlayerData& bought) {
    // In this message currVal is the kind of buff and deltaVal the building. The building may have
    // no model, so the service can be null and is checked before each use.
    const auto type = TypePermanentBuff(bought.currVal);
    ModelService* service = Hub().modelServiceS->GetModel(bought.deltaVal);
    if (type == TypePermanentBuff::CheckOutCD)
        for (auto& [number, counter] : Hub().modelCheckOutS->GetModelDict()) counter->RefreshCD();
    if (service && type == TypePermanentBuff::SerivceCD) service->RefreshCD();
    if (service && type == TypePermanentBuff::ServiceUpgradeInComeFee)
        service->GetUpgradeIncomeFee();
    // Done for every kind of buff, after the intervals above have been refreshed.
    Hub().modelCommond->RefreshIncomes();
}

void BathCommandCenterModule::OnPermanentBuff(Message&) {
    // The screen is drawn from the refreshed house, so this order must stay.
    House().RefreshMaxService();
    Hub().modelBathHouseS->DigitalScreenDisplay();
}

void BathCommandCenterModule::OnRefreshBathHouseServiceCDPerMin(Message&) {
    // The interval of the house is renewed before the incomes are added up again.
    House().RefreshCD();
    Hub().modelCommond->RefreshIncomes();
}

void BathCommandCenterModule::OnDoubleInComeADReward(Message&) {
    // Goes through all services, because the reward is not tied to a single building.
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

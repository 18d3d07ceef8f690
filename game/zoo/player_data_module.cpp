/*
 * Carries out the requests that change purses, levels, animals and entry gates. Init ties each
 * message to a handler; the handler finds the saved value, checks its limit, charges the purse,
 * changes the save and broadcasts the result, in that order, so that a refused payment leaves the
 * level alone and listeners read the new state. Most level handlers share Raise for the check, the
 * payment and the change. The dormant handlers also need the gate IDs and the parking row that
 * Init looks up, and the income of left scenes runs on a countdown that Init starts.
 */
#include "game/zoo/player_data_module.h"

#include "game/core/global_data_manager.h"
#include "game/zoo/dormant/entry_gate_prices.h"
#include "game/zoo/entity_animal_wander.h"
#include "game/zoo/game_point_new.h"
#include "game/zoo/little_zoo_module.h"
#include "game/zoo/parking_prices.h"
#include "game/zoo/player_data.h"
#include "game/zoo/zoo_game_scene_data.h"
#include "game/zoo/zoo_income.h"
#include "game/zoo/zoo_logic_tables.h"
#include "game/zoo/zoo_pages.h"
#include "tables/zoo/animalup.h"
#include "tables/zoo/buildup.h"
#include "tables/zoo/global.h"
#include "tables/zoo/group.h"
#include "tables/zoo/item.h"
#include "tables/zoo/parking.h"
#include "tables/zoo/ticket.h"
#include "ui/framework/page_mgr.h"

#include <algorithm>

using Tessel::MessageInt;
using Tessel::MessageManager;
using Tessel::MessageString;

namespace Game {

using namespace MessageCenter;
using ID = GameMessageDefine;

namespace {

constexpr int maxDiamond = 100'000'000;

// Pays for a level and raises it. Nothing changes at its limit, or when the purse lacks the coins.
template <class Price>
bool Raise(int& level, int levels, bool isBelowLimit, PlayerCoin& purse, const Price& price) {
    // The price is a callable so that it is worked out after the limit check has passed and while
    // level still holds its old value; the callers' lambdas read level by reference. Payment comes
    // before the raise, so a refusal leaves purse and level as they were.
    if (!isBelowLimit || !purse.WarpAddCoin(*Hub().playerData, -price(), true)) return false;
    level += levels;
    return true;
}

// Pays from the coin purse. The stages of little zoos are paid in hearts and use the overload
// above.
template <class Price>
bool Raise(int& level, int levels, bool isBelowLimit, const Price& price) {
    return Raise(level, levels, isBelowLimit, Zoo().playerCoin, price);
}

}

void PlayerDataModule::Init() {
    using Module = PlayerDataModule;
    auto* bus = MessageManager::GetInstance();
    bus->Regist<&Module::OnSetCoinOfPlayerDataMSSC>(ID::AddCoinOfPlayerDataMSSC, this);
    bus->Regist<&Module::OnAddHeartOfPlayerData>(ID::AddHeartOfPlayerData, this);
    bus->Regist<&Module::OnSetDiamondOfPlayerData>(ID::SetDiamondOfPlayerData, this);
    bus->Regist<&Module::OnSetStarOfPlayerData>(ID::SetStarOfPlayerData, this);
    bus->Regist<&Module::OnSetPenguinLittleZooLevel>(ID::SetPenguinLittleZooLevel, this);
    bus->Regist<&Module::OnSetPenguinLittleZooStage>(ID::SetPenguinLittleZooStage, this);
    bus->Regist<&Module::OnOpenNewLittleZoo>(ID::OpenNewLittleZoo, this);
    bus->Regist<&Module::OnIncreaseCrossRoadStageID>(ID::IncreaseCrossRoadStageID, this);
    bus->Regist<&Module::OnBuyPenguinNormalAnimal>(ID::BuyPenguinNormalAnimal, this);
    bus->Regist<&Module::OnSetPlayerGenius>(ID::SetPlayerGenius, this);

    // Dormant: not used by the zoo as it is.
    currSceneID = Zoo().currSceneID;
    // Looked up once, for the scene that is current when Init runs. The gate handlers search this
    // copy of the IDs, and the parking handlers dereference parkingCell without a check, so both
    // must be set before such a message arrives.
    sortGateIDs = *Hub().logicTableEntryGate->GetSortGateIDs(currSceneID);
    parkingCell = Hub().logicTableParkingData->GetParkingCell(currSceneID);
    InitLeaveSceneCD();
    bus->Regist<&Module::OnSetParkingProfitLevelOfPlayerData>(ID::SetParkingProfitLevelOfPlayerData,
                                                              this);
    bus->Regist<&Module::OnSetParkingSpaceLevelOfPlayerData>(ID::SetParkingSpaceLevelOfPlayerData,
                                                             this);
    bus->Regist<&Module::OnSetParkingEnterCarSpawnLevelOfPlayerData>(
        ID::SetParkingEnterCarSpawnLevelOfPlayerData, this);
    bus->Regist<&Module::OnSetEntryGateLevelOfPlayerData>(ID::SetEntryGateLevelOfPlayerData, this);
    bus->Regist<&Module::OnSetEntryGatePureLevelOfPlayerData>(ID::SetEntryGatePureLevelOfPlayerData,
                                                              this);
    bus->Regist<&Module::OnSetEntryGateNumOfPlayerData>(ID::SetEntryGateNumOfPlayerData, this);
    bus->Regist<&Module::OnSetLittleZooTicketsLevelPlayerData>(
        ID::SetLittleZooTicketsLevelPlayerData, this);
    bus->Regist<&Module::OnSetLittleZooVisitorLocationLevelOfPlayerData>(
        ID::SetLittleZooVisitorLocationLevelOfPlayerData, this);
    bus->Regist<&Module::OnSetLittleZooEnterVisitorSpawnLevelOfPlayerData>(
        ID::SetLittleZooEnterVisitorSpawnLevelOfPlayerData, this);
}

// The little zoos

void PlayerDataModule::OnSetPenguinLittleZooLevel(SetDetailValueOfPlayerData& message) {
    // detailVal carries the ID of the little zoo and deltaVal the number of levels. The reference
    // leads into the save, so Raise changes the saved level itself and the broadcast below reads
    // the new one.
    PenguinLittleZooModuleData& littleZoo = Zoo().GetPenguinLittleZooModuleData(message.detailVal);
    const auto& row = Config::buildupConfig::getInstace().Row(message.detailVal);
    if (!Raise(littleZoo.level, message.deltaVal, littleZoo.level < row.lvmax,
               [&] { return GetUpgradeLittleZooLevelCoin(littleZoo); }))
        return;
    BroadcastDetailValueOfPlayerData::Send(ID::BroadcastPenguinLittleZooLevel, message.detailVal,
                                           littleZoo.level, message.deltaVal);
    IsUpdataJudge_Coin();
}

void PlayerDataModule::OnSetPenguinLittleZooStage(SetDetailValueOfPlayerData& message) {
    PenguinLittleZooModuleData& littleZoo = Zoo().GetPenguinLittleZooModuleData(message.detailVal);
    const auto& row = Config::buildupConfig::getInstace().Row(message.detailVal);
    // Works like the level, with its own limit, stagelvmax, and with hearts as the purse.
    if (!Raise(littleZoo.stage, message.deltaVal, littleZoo.stage < row.stagelvmax,
               Zoo().playerHeart, [&] { return GetUpgradeLittleZooStageCoin(littleZoo); }))
        return;
    BroadcastDetailValueOfPlayerData::Send(ID::BroadcastPenguinLittleZooStage, message.detailVal,
                                           littleZoo.stage, message.deltaVal);
    IsUpdataJudge_Coin();
}

void PlayerDataModule::OnOpenNewLittleZoo(OpenNewLittleZoo& message) {
    GlobalData::PlayerZoo& zoo = Zoo();
    const int littleZooID = message.littleZooID;
    PenguinLittleZooModuleData& littleZoo = zoo.GetPenguinLittleZooModuleData(littleZooID);
    // Level 0 marks a little zoo that the save knows but that is still closed. A request for an
    // open one is reported before anything is paid; going on would put it back to level 1 and
    // stage 0 with its default animals.
    if (littleZoo.level != 0) Fail("开启的动物栏 {0} 在用户数据中等级!=0", littleZooID);
    if (!zoo.playerCoin.WarpAddCoin(
            *Hub().playerData, -LittleZooPrices::AddNewPenguinLittleZooCoin(littleZooID), true))
        return;
    const int animals = Config::buildupConfig::getInstace().Row(littleZooID).defaultnum;
    littleZoo = {zoo.currSceneID, littleZooID, 1, 0, animals};

    // Two cases end with a broadcast of false and an empty list: this little zoo triggers no
    // further group, or that group is shown already. IsExtendGroupContains is asked only once
    // IsTrigerLoadNextGroupID has answered true, because it needs the ID found there.
    int nextGroupID = -1;
    if (!Hub().logicTableGroup->IsTrigerLoadNextGroupID(zoo.currSceneID, littleZooID,
                                                        nextGroupID) ||
        Hub().zooGameSceneData->IsExtendGroupContains(nextGroupID)) {
        BroadcastOpenNewLittleZoo::Send(littleZooID, false, nextGroupID, std::vector<int>());
        return;
    }
    // The save may know the little zoos of the next group already, as it does at the start.
    const std::vector<int>& next = Config::groupConfig::getInstace().Row(nextGroupID).startid;
    // New entries start at level 0, which is what a later request to open them expects. IDs with
    // an index already are passed over, so none is entered twice and no progress is lost. As
    // push_back may move the elements of the vector, littleZoo is written in full above and not
    // used from here on.
    for (int id : next)
        if (zoo.GetPenguinLittleZooIDIndexOfDataIdx(id) < 0)
            zoo.penguinLittleZooModuleDatas.push_back({zoo.currSceneID, id, 0, 0, 0});
    BroadcastOpenNewLittleZoo::Send(littleZooID, true, nextGroupID, next);
}

// The crossroad game has no little zoos to show animals in.
static bool IsSceneShown() { return bool(Hub().zooGameSceneData->littleZooParentNode); }

void PlayerDataModule::OnBuyPenguinNormalAnimal(MessageInt& message) {
    GlobalData::PlayerZoo& zoo = Zoo();
    const int littleZooID = message.val;
    PenguinLittleZooModuleData& littleZoo = zoo.GetPenguinLittleZooModuleData(littleZooID);
    const auto& row = Config::buildupConfig::getInstace().Row(littleZooID);
    if (littleZoo.numNormalAnimal >= row.maxanimal)
        Fail("购买普通动物异常:动物栏{0}普通动物数量已经达到上限{1}", littleZooID, row.maxanimal);
    // The price takes no little zoo ID, so it does not depend on where the animal will live. It is
    // worked out before the count rises; the count and what follows wait for the payment.
    if (!zoo.playerCoin.WarpAddCoin(*Hub().playerData, -GetBuyNormalAnimalCoin(), true)) return;
    ++littleZoo.numNormalAnimal;
    // The save already counts the animal, so skipping the model where no scene is shown loses
    // nothing.
    if (IsSceneShown())
        LittleZooModule::LoadPenguinAnimal(AnimalType::Normal, littleZooID, row.NormalAnimal, 0,
                                           row.animalwanderoffset, zoo.currSceneID);
    MessageInt::Send(ID::BroadcastBuyPenguinNormalAnimal, littleZooID);
    IsUpdataJudge_Coin();
    GetShowUIReceivePage(row.NormalAnimal);
    GamePoint_New::GetInstance()->GamePoint_newanimal_buy(row.NormalAnimal, OnGetAllNormalAnimal());
}

// Serves bought and given animals alike. The row is read without a check, so the ID must exist in
// the animal table; GiveAnimal makes sure of that before it calls.
void PlayerDataModule::GetShowUIReceivePage(int animalID) {
    PageMgr::ShowPage("UIReceivePage",
                      Config::animalupConfig::getInstace().Row(animalID).resourceload);
    MessageString::Send(ID::UIMessage_ActiveButHidePart, "UINewIdleUIMainPage");
    MessageManager::GetInstance()->Send(ID::RotateCameraState_Yes);
}

// Currencies

void PlayerDataModule::OnSetCoinOfPlayerDataMSSC(SetValueOfPlayerData& message) {
    // The answer of WarpAddCoin is dropped: a negative delta that the purse cannot cover changes
    // nothing, and the sender is not told here.
    Zoo().playerCoin.WarpAddCoin(*Hub().playerData, message.bigIntDeltaVal, true);
    IsUpdataJudge_Coin();
}

void PlayerDataModule::OnAddHeartOfPlayerData(SetValueOfPlayerData& message) {
    Zoo().playerHeart.WarpAddCoin(*Hub().playerData, message.bigIntDeltaVal, true);
}

void PlayerDataModule::OnSetDiamondOfPlayerData(SetValueOfPlayerData& message) {
    int& diamond = Zoo().diamond;
    if (diamond < maxDiamond) diamond += message.deltaVal;
    BroadcastValueOfPlayerData::Send(ID::BroadcastDiamondOfPlayerData, diamond, message.deltaVal, 0,
                                     0);
}

void PlayerDataModule::OnSetStarOfPlayerData(SetValueOfPlayerData& message) {
    Zoo().star += message.deltaVal;
    BroadcastValueOfPlayerData::Send(ID::BroadcastStarOfPlayerData, Zoo().star, message.deltaVal, 0,
                                     0);
}

void PlayerDataModule::OnIncreaseCrossRoadStageID(Tessel::MessageCenter::Message&) {
    ++Hub().playerData->playerLittleGame.stageID;
}

// Dormant: not used by the zoo as it is.

static void SendLevelup(BuildingType type, int buildingID, int property, int level) {
    // The property number tells listeners which level of the building rose. For the car park 1 is
    // profit, 2 space and 3 car spawn; for the entry gates 1 is tickets and 2 the level of a
    // single gate; for a little zoo 1 is tickets, 2 seats and 3 visitor spawn.
    BuildingLevelup::Send(int(type), buildingID, property, level, nullptr);
}

// The car park

static constexpr int parkingID = 999;

void PlayerDataModule::OnSetParkingProfitLevelOfPlayerData(SetDetailValueOfPlayerData& message) {
    // The number of levels comes in detailVal here, while the little zoo handlers take it from
    // deltaVal.
    const int levels = message.detailVal;
    int& level =
        Hub().playerData->GetParkingCenterDataIDIndexOfDataIdx(currSceneID).parkingProfitLevel;
    // The whole step has to fit under the limit: at level 8 with an lvmax of 10, two levels pass
    // and three are refused outright, not cut to two. The price function gets the old level and
    // the count.
    if (!Raise(level, levels, level + levels <= parkingCell->lvmax,
               [&] { return ParkingPrices::GetUpGradeParkingProfitConsumption(level, levels); }))
        return;
    BroadcastValueOfPlayerData::Send(ID::BroadcastParkingProfitLevelOfPlayerData, level, levels, 0,
                                     0);
    SendLevelup(BuildingType::Parking, parkingID, 1, level);
    GiveLevelReward(parkingCell->lvshage, parkingCell->lvrewardtype, parkingCell->lvreward, level);
}

void PlayerDataModule::OnSetParkingSpaceLevelOfPlayerData(SetValueOfPlayerData& message) {
    int& level = Hub().playerData->GetParkingCenterDataIDIndexOfDataIdx(-1).parkingSpaceLevel;
    // Rises by one level per message. deltaVal is passed on to the listeners and does not set the
    // step.
    if (!Raise(level, 1, level < parkingCell->touristmaxlv,
               [&] { return ParkingPrices::GetUpGradeNumberConsumption(level); }))
        return;
    BroadcastValueOfPlayerData::Send(ID::BroadcastParkingSpaceLevelOfPlayerData, level,
                                     message.deltaVal, 0, 0);
    SendLevelup(BuildingType::Parking, parkingID, 2, level);
}

void PlayerDataModule::OnSetParkingEnterCarSpawnLevelOfPlayerData(SetValueOfPlayerData& message) {
    int& level =
        Hub().playerData->GetParkingCenterDataIDIndexOfDataIdx(-1).parkingEnterCarSpawnLevel;
    // Shares touristmaxlv with the parking space level, so a change to that column moves both
    // limits.
    if (!Raise(level, 1, level < parkingCell->touristmaxlv,
               [&] { return ParkingPrices::GetUpGradeEnterCarSpawnConsumption(level); }))
        return;
    BroadcastValueOfPlayerData::Send(ID::BroadcastParkingEnterCarSpawnLevelOfPlayerData, level,
                                     message.deltaVal, 0, 0);
    SendLevelup(BuildingType::Parking, parkingID, 3, level);
}

// The entry gates

void PlayerDataModule::OnSetEntryGateLevelOfPlayerData(SetDetailValueOfPlayerData& message) {
    const Config::ticketCell& ticket = GetTicketCell();
    const int levels = message.detailVal;
    // One ticket level serves the entry as a whole, not a single gate, which is why the level-up
    // below goes out with -1 as its building ID.
    int& level = Hub().playerData->GetEntryDateDataIDIndexOfDataIdx(-1).entryTicketsLevel;
    if (!Raise(level, levels, level + levels <= ticket.lvmax,
               [&] { return EntryGatePrices::GetUpGradeConsumption(level, levels); }))
        return;
    BroadcastValueOfPlayerData::Send(ID::BroadcastEntryGateLevelOfPlayerData, level,
                                     message.deltaVal, 0, 0);
    SendLevelup(BuildingType::EntryGate, -1, 1, level);
    GiveLevelReward(ticket.lvshage, ticket.lvrewardtype, ticket.lvreward, level);
}

void PlayerDataModule::OnSetEntryGatePureLevelOfPlayerData(SetDetailValueOfPlayerData& message) {
    // detailVal is a position in sortGateIDs, not an ID: with IDs 11, 12 and 15, position 2 means
    // gate 15. A position outside the list makes at() throw before anything is paid. The broadcast
    // carries the ID.
    const int gateID = sortGateIDs.at(std::size_t(message.detailVal));
    int& level = Hub().playerData->GetEntryGateIDIndexOfDataIdx(gateID).level;
    if (!Raise(level, message.deltaVal, level < GetTicketCell().speedmaxlv,
               [&] { return EntryGatePrices::GetUpGradeCheckinSpeedConsumption(gateID, level); }))
        return;
    SetDetailValueOfPlayerData::Send(ID::BroadcastEntryGatePureLevelOfPlayerData, gateID,
                                     message.deltaVal, 0);
    SendLevelup(BuildingType::EntryGate, gateID, 2, level);
}

void PlayerDataModule::OnSetEntryGateNumOfPlayerData(SetValueOfPlayerData& message) {
    std::vector<GateData>& gates =
        Hub().playerData->GetEntryDateDataIDIndexOfDataIdx(-1).entryGateList;
    // Gates open in the order of their IDs, so the next one is the first ID above that of the last
    // open gate. The binary search needs sortGateIDs in ascending order, and gates.back() must
    // hold the highest open ID.
    auto next = sortGateIDs.begin();
    if (!gates.empty())
        next = std::upper_bound(sortGateIDs.begin(), sortGateIDs.end(), gates.back().entryID);
    // Cuts the request to the gates that are left and turns a negative one into none. With IDs 11
    // to 14, gate 12 open last and 5 asked for, it opens 13 and 14.
    const auto end = next + std::clamp(message.deltaVal, 0, int(sortGateIDs.end() - next));
    if (next == end) return;
    BigInt price;
    // Adds up the prices first, so that one payment covers the whole batch: the player gets all of
    // these gates or none.
    for (auto gateID = next; gateID != end; ++gateID)
        price += BigInt(Config::ticketConfig::getInstace().Row(*gateID).number);
    if (!Zoo().playerCoin.WarpAddCoin(*Hub().playerData, -price, true)) return;
    // Must come before the loop below, which moves next up to end and would leave a difference of
    // 0.
    Zoo().numEntryGate += int(end - next);
    for (; next != end; ++next) gates.push_back({*next, 1});
    SetValueOfPlayerData::Send(ID::BroadcastEntryGateNumOfPlayerData, gates.back().entryID, 0,
                               message.channelID);
}

// Tickets, seats and visits of the little zoos

void PlayerDataModule::OnSetLittleZooTicketsLevelPlayerData(SetDetailValueOfPlayerData& message) {
    const int littleZooID = message.detailVal, levels = message.deltaVal;
    const Config::buildupCell& row = GetBuildupCell(littleZooID);
    int& level = Hub().playerData->GetLittleZooModuleData(littleZooID).littleZooTicketsLevel;
    // The price function gets the level to be reached, not the old one and a count as for the car
    // park. Raise calls the lambda before it changes level, so the sum is right; afterwards it
    // would count the step twice.
    if (!Raise(level, levels, level + levels <= row.lvmax,
               [&] { return LittleZooPrices::GetUpGradeConsumption(littleZooID, level + levels); }))
        return;
    BroadcastDetailValueOfPlayerData::Send(ID::BroadcastLittleZooTicketsLevelPlayerData,
                                           littleZooID, level, levels);
    SendLevelup(BuildingType::LittleZoo, littleZooID, 1, level);
    GiveLevelReward(row.lvshage, row.lvrewardtype, row.lvreward, level, littleZooID);
}

void PlayerDataModule::OnSetLittleZooVisitorLocationLevelOfPlayerData(
    SetDetailValueOfPlayerData& message) {
    const int littleZooID = message.detailVal, levels = message.deltaVal;
    int& level = Hub().playerData->GetLittleZooModuleData(littleZooID).littleZooVisitorSeatLevel;
    // The limit is tested against the present level, while the price is asked for the level after
    // the step.
    if (!Raise(level, levels, level < GetBuildupCell(littleZooID).watchmaxlv, [&] {
            return LittleZooPrices::GetUpGradeVisitorLocationLevelConsumption(littleZooID,
                                                                              level + levels);
        }))
        return;
    BroadcastDetailValueOfPlayerData::Send(ID::BroadcastLittleZooVisitorLocationLevelOfPlayerData,
                                           littleZooID, level, levels);
    SendLevelup(BuildingType::LittleZoo, littleZooID, 2, level);
}

void PlayerDataModule::OnSetLittleZooEnterVisitorSpawnLevelOfPlayerData(
    SetDetailValueOfPlayerData& message) {
    const int littleZooID = message.detailVal, levels = message.deltaVal;
    int& level =
        Hub().playerData->GetLittleZooModuleData(littleZooID).littleZooEnterVisitorSpawnLevel;
    // Has a limit of its own, itemmaxlv, apart from those of tickets and seats.
    if (!Raise(level, levels, level < GetBuildupCell(littleZooID).itemmaxlv, [&] {
            return LittleZooPrices::GetUpGradeEnterVisitorSpawnLevelConsumption(littleZooID,
                                                                                level + levels);
        }))
        return;
    BroadcastDetailValueOfPlayerData::Send(ID::BroadcastLittleZooEnterVisitorSpawnLevelOfPlayerData,
                                           littleZooID, level, levels);
    SendLevelup(BuildingType::LittleZoo, littleZooID, 3, level);
}

// Rewards of some levels

static constexpr int starItem = 4;  // one star, at once

void PlayerDataModule::GiveLevelReward(const std::vector<int>& marks, const std::vector<int>& types,
                                       const std::vector<int>& rewards, int level,
                                       int littleZooID) {
    // marks, types and rewards are parallel lists, read at one index. With marks 1, 10 and 25,
    // levels 10 and 12 both fall into the range that begins at 10, but only level 10 equals its
    // mark and brings a reward.
    const auto range = std::size_t(FindLevelRangIndex01(marks, level));
    if (marks.at(range) != level) return;
    const int reward = rewards.at(range);
    // Type 1 is an item, and other types are animals. An animal needs a little zoo to live in, so
    // for the car park and the entry gates, which leave littleZooID at -1, that branch does
    // nothing. The star below is sent in each of these cases.
    if (types.at(range) == 1) {
        MessageInt::Send(ID::GetItem, reward);
        const Config::itemCell* item = Config::itemConfig::getInstace().getCell(reward);
        // The money effect is mere show: it is left out when the main page is not there, but the
        // item has been sent already.
        if (item && item->itemtype == int(ItemType::Coin))
            if (auto* page = PageMgr::GetPage<ZooMainPage>()) page->OnMoneyEffect();
    } else if (littleZooID != -1) {
        GiveAnimal(littleZooID, reward);
    }
    MessageInt::Send(ID::GetItem, starItem);
}

// Some little zoos name animals that do not exist.
void PlayerDataModule::GiveAnimal(int littleZooID, int animalID) {
    PlayerAnimal_MSS_15& owned = Zoo().animalMSS15;
    const Config::animalupCell* animal = Config::animalupConfig::getInstace().getCell(animalID);
    // An unknown animal, or one the player owns already, ends here without a page or a message;
    // the caller still sends the star.
    if (!animal || owned.FindAnimalID(animalID)) return;
    owned.AddAnimal(animalID, true);
    if (IsSceneShown())
        LittleZooModule::LoadAnimal(
            littleZooID, animalID, animal->moveradius,
            Config::buildupConfig::getInstace().Row(littleZooID).animalwanderoffset, -1);
    GetShowUIReceivePage(animalID);
    MessageInt::Send(ID::GetAnimalAtlasDataMessage, animalID);
    MessageManager::GetInstance()->Send(ID::AnimalBuffAlterSucceed);
}

bool PlayerDataModule::WarpAddCoin(int expendDelta) {
    // Spending down to exactly zero is allowed: with 30 diamonds, -30 passes and -31 answers
    // false, without a change or a broadcast.
    if (Zoo().diamond + expendDelta < 0) return false;
    Zoo().diamond += expendDelta;
    BroadcastValueOfPlayerData::Send(ID::BroadcastDiamondOfPlayerData, Zoo().diamond, expendDelta,
                                     0, 0);
    return true;
}

// Scenes that the player left

void PlayerDataModule::InitLeaveSceneCD() {
    // The table holds seconds and the countdown runs in milliseconds, so 5 becomes 5000.
    leaveSceneCD = Tessel::IntCD(Config::globalConfig::getInstace().LeaveSceneCoinCD * 1000);
    leaveSceneCD.Run();
}

void PlayerDataModule::Tick_LeaveSceneCD(int deltaTimeMs) {
    leaveSceneCD.Tick(deltaTimeMs);
    if (!leaveSceneCD.IsRunning() || !leaveSceneCD.IsFinish()) return;
    // Taken before Reset starts the countdown over. If cd has run below zero, say to -40 of 5000,
    // the full 5040 ms are paid, so long frames cost no income.
    const int elapsed = leaveSceneCD.org - leaveSceneCD.cd;
    leaveSceneCD.Reset();
    Tick_LeaveSceneCoin(elapsed);
}

void PlayerDataModule::Tick_LeaveSceneCoin(int deltaTimeMs) {
    // PreSend hands out the message that Send, called without arguments, delivers later. It is
    // filled scene by scene, and goes out only if some scene earned coins.
    auto& message = BroadcastLeaveSceneCoin::PreSend();
    for (const SceneStateMSS& scene : Zoo().scenePlayerDataMSS.sceneStates) {
        const int sceneID = scene.sceneId;
        // The first scene counts as entered even with an enterCount of 0.
        const bool wasEntered = scene.enterCount > 0 || sceneID == GameConst::First_SceneID;
        if (!wasEntered || sceneID == Zoo().currSceneID) continue;
        // Multiplies before it divides, since big integers drop fractions: 90 coins a minute over
        // 5000 ms give 450'000 / 60'000 = 7. LeaveScenePerMinCoin answers 0 for each scene, so as
        // things stand the check below skips them all.
        const BigInt coins = LeaveScenePerMinCoin(sceneID, true) * deltaTimeMs / 60'000;
        if (coins <= 0) continue;
        // The same amount goes to three places that must agree: the purse, the message to the
        // listeners and the record of what each left scene brought.
        Zoo().playerCoin.AddCoinByScene(sceneID, coins);
        message.AddSceneCoin(sceneID, coins);
        Hub().leaveSceneCoinData->AddCoin(sceneID, coins);
    }
    if (message.sceneCoinDict.empty()) return;
    BroadcastLeaveSceneCoin::Send();
    // Sent once after the loop, so listeners refresh a single time however many scenes paid.
    MessageManager::GetInstance()->Send(ID::BroadcastCoinOfPlayerDataMSSC);
    IsUpdataJudge_Coin();
}

}

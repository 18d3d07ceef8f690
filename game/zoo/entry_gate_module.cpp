/*
 * Runs the ticket gates by answering messages. A visitor applies for a place and hears which gate
 * and path to take, applies again on arrival and hears how many are ahead, and reports when its
 * check-in is over; then its place is freed and the others are told to move up. Init loads the
 * gates of the save and registers the handlers, which find gates in entryGates by ID. Signs are
 * found by the place of that ID in sortEntryGateIDs, so this list and the scene's signs must stand
 * in the same order.
 */
#include "game/zoo/entry_gate_module.h"

#include "framework/const.h"
#include "framework/math_f.h"
#include "game/core/global_data_manager.h"
#include "game/zoo/dormant/entry_gate_prices.h"
#include "game/zoo/player_data.h"
#include "game/zoo/zoo_game_scene_data.h"
#include "game/zoo/zoo_logic_tables.h"
#include "platform/random.h"
#include "tables/zoo/global.h"
#include "tables/zoo/ticket.h"

#include <algorithm>

namespace Game {

using namespace MessageCenter;

static GlobalData::PlayerData& Save() { return *Hub().playerData; }

static const Config::ticketCell& Ticket(int entryID) {
    return Config::ticketConfig::getInstace().Row(entryID);
}

void EntryGateModule::Init() {
    const std::vector<int>* gates =
        Hub().logicTableEntryGate->GetSortGateIDs(Save().playerZoo.currSceneID);
    sortEntryGateIDs = gates ? *gates : std::vector<int>();
    InitEntryData();

    auto* bus = Tessel::MessageManager::GetInstance();
    bus->Regist<&EntryGateModule::OnAddVisitorToEntryQueuePlaceHolderApply>(
        GameMessageDefine::AddVisitorToEntryQueuePlaceHolderApply, this);
    bus->Regist<&EntryGateModule::OnAddVisitorToEntryQueueApply>(
        GameMessageDefine::AddVisitorToEntryQueueApply, this);
    bus->Regist<&EntryGateModule::OnGetEntryGateDataApply>(GameMessageDefine::GetEntryGateDataApply,
                                                           this);
    bus->Regist<&EntryGateModule::OnEntryGateCheckInCDFinshedApply>(
        GameMessageDefine::EntryGateCheckInCDFinshedApply, this);

    // Dormant: not used by the zoo as it is.
    bus->Regist<&EntryGateModule::OnBroadcastEntryGatePureLevelOfPlayerData>(
        GameMessageDefine::BroadcastEntryGatePureLevelOfPlayerData, this);
    bus->Regist<&EntryGateModule::OnBroadcastEntryGateNumOfPlayerData>(
        GameMessageDefine::BroadcastEntryGateNumOfPlayerData, this);
}

void EntryGateModule::Release() {
    isRandomEntry = true;
    isOnlyOneEntry = false;
    entryGates.Clear();
    // These are bare pointers into entryGates, so they go along with the gates.
    idleGates.clear();
    Stop();
}

void EntryGateModule::AddGate(const GateData& data, int checkInCDVal) {
    const Config::ticketCell& row = Ticket(data.entryID);
    entryGates.Add(data.entryID, std::make_shared<EntryGate>(
                                     data.entryID, data.level, checkInCDVal, row.touristwalkinto,
                                     row.maxnumofperqueue, Save().playerZoo.currSceneID));
}

// However fast a gate is, it lets visitors in at once until it gets its next level.
void EntryGateModule::InitEntryData() {
    const auto& gates = Save().GetEntryDateDataIDIndexOfDataIdx(-1).entryGateList;
    entryNum = int(gates.size());
    for (const GateData& gate : gates)
        AddGate(gate,
                Tessel::Math_F::FloatToInt1000(Config::globalConfig::getInstace().TouristSpeed));
}

void EntryGateModule::OnAddVisitorToEntryQueuePlaceHolderApply(
    AddVisitorToEntryQueuePlaceHolderApply& message) {
    // Collected afresh for each application; the pointers count only within this call.
    idleGates.clear();
    int entryID = Tessel::Const::Invalid_Int;
    for (const auto& [id, gate] : entryGates) {
        if (isOnlyOneEntry && id != 1) continue;
        if (!gate->IsQueueFull()) idleGates.push_back(gate.get());
        // If no gate has room, the refusal names the last gate looked at.
        entryID = id;
    }
    static const std::string noPath;
    if (idleGates.empty()) {
        AddVisitorToEntryQueuePlaceHolderReply::Send(false, message.entityID, noPath, entryID);
    } else {
        // Without the random choice it is the first gate with room in the map's order.
        const int idx = isRandomEntry ? Random::Range(0, int(idleGates.size())) : 0;
        EntryGate& gate = *idleGates[std::size_t(idx)];
        entryID = gate.entryID;
        gate.AddVisitorPlaceHolder(message.entityID);
        AddVisitorToEntryQueuePlaceHolderReply::Send(true, message.entityID, gate.pathName,
                                                     entryID);
    }
    AlterValue(entryID);
}

void EntryGateModule::OnAddVisitorToEntryQueueApply(AddVisitorToEntryQueueApply& message) {
    // The index is -1 when no reservation is left at this gate, and goes out as it is.
    const int index = entryGates.At(message.entryID)->AddVisitorToQueue(message.entityID);
    AddVisitorToEntryQueueReply::Send(message.entityID, index);
}

void EntryGateModule::OnGetEntryGateDataApply(GetEntryGateDataApply& message) {
    // The gate still belongs to entryGates: the bare pointer is good until Release.
    GetEntryGateDataReply::Send(message.entityID, entryGates.At(message.entryID).get());
}

void EntryGateModule::OnEntryGateCheckInCDFinshedApply(EntryGateCheckInCDFinshedApply& message) {
    // The place is freed before anyone is told, so that whoever reacts to these messages finds the
    // queue without this visitor.
    entryGates.At(message.entryID)->RemoveVisitorFromQueue(message.entityID);
    EntryGateCheckInCDFinshedReply::Send(message.entityID);
    BroadcastForwardOneStepInQueue::Send(GameMessageDefine::BroadcastForwardOneStepInEntryGateQueue,
                                         message.entityID, message.entryID);
    AlterValue(message.entryID);
}

// An unknown ID gives the size of the list, which callers must check before they use it as an
// index.
static std::size_t PlaceOf(int entryID) {
    const auto& gates = EntryGateModule::sortEntryGateIDs;
    auto found = std::find(gates.begin(), gates.end(), entryID);
    return std::size_t(found - gates.begin());
}

void EntryGateModule::AlterValue(int number) {
    std::size_t place = PlaceOf(number);
    // A gate that is not in the list is shown on the first sign.
    if (place == sortEntryGateIDs.size()) place = 0;
    const int entryID = sortEntryGateIDs.at(place);
    const int taken = entryGates.At(number)->numOfQueue;
    // With 3 visitors in a queue of 8 places this is 5. An empty queue shows 8 whatever its row
    // says, and reserved places do not count as taken.
    const int shown = taken < 1 ? 8 : Ticket(entryID).maxnumofperqueue - taken;

    Ref<SceneObject> sign = Hub().zooGameSceneData->entryGateSenceData.EntrySubscriptGB.at(place);
    Ref<SceneObject> digit = sign->Child("damen_shoufei/gewei");
    // The children stand for the numbers by their position; those other than the wanted one are
    // hidden.
    for (int i = 0; i < digit->ChildCount(); ++i) digit->Child(i)->SetActive(i == shown);
}

// Dormant: not used by the zoo as it is.

void EntryGateModule::OpenEntryGate(int number) {
    Ref<SceneObject> sign =
        Hub().zooGameSceneData->entryGateSenceData.EntrySubscriptGB.at(std::size_t(number));
    Ref<SceneObject> noEntry = sign->Child("jinzhitongxing");
    if (!noEntry) return;
    noEntry->SetActive(false);
    sign->Child("damen_shoufei")->SetActive(true);
}

void EntryGateModule::OnBroadcastEntryGatePureLevelOfPlayerData(
    SetDetailValueOfPlayerData& message) {
    // detailVal is the ID of the gate, deltaVal the levels it gains; the check-in time follows
    // from the new level.
    std::shared_ptr<EntryGate>* gate = entryGates.Find(message.detailVal);
    if (!gate) Fail("入口升级异常{0}", message.detailVal);
    (*gate)->level += message.deltaVal;
    (*gate)->checkInCDVal = GetCheckinCDValMs(message.detailVal, (*gate)->level);
}

void EntryGateModule::OnBroadcastEntryGateNumOfPlayerData(SetValueOfPlayerData& message) {
    entryNum = Save().playerZoo.numEntryGate;
    // Only gates not yet in the map are added, so those at work keep their queues.
    for (const GateData& gate : Save().GetEntryDateDataIDIndexOfDataIdx(-1).entryGateList)
        if (!entryGates.Contains(gate.entryID))
            AddGate({gate.entryID, 1}, GetCheckinCDValMs(gate.entryID, 1));
    // Here deltaVal is a gate's ID, turned into the place that OpenEntryGate wants.
    OpenEntryGate(GetPresentSceneTicketCell(message.deltaVal));
}

int EntryGateModule::GetPresentSceneTicketCell(int id) {
    const std::size_t place = PlaceOf(id);
    if (place == sortEntryGateIDs.size())
        Fail("场景为{0}的售票口数据没有ID为{1}的", Save().playerZoo.currSceneID, id);
    return int(place);
}

float EntryGateModule::GetCheckinSpeed(int entryID, int level) {
    const Config::ticketCell& row = Ticket(entryID);
    // With a base of 10 and a ratio of 2.5, level 3 gives 10 + 2.5 * 2 = 15 visitors a minute.
    return float(row.speedbase) + row.speedratio * float(level - 1);
}

float EntryGateModule::GetCheckinSpeed(int entryID, int level, int changeNumber) {
    return GetCheckinSpeed(entryID, level + changeNumber) - GetCheckinSpeed(entryID, level);
}

int EntryGateModule::GetCheckinCDValMs(int entryID, int level) {
    // 15 visitors a minute make 60000 / 15 = 4000 ms for each; fractions are cut off.
    return int(60000 / GetCheckinSpeed(entryID, level));
}

float EntryGateModule::GetAllEntryChargeValMs(int senceID) {
    float speed = 0;
    // Adds up the levels in the save, not those of entryGates.
    for (const GateData& gate : Save().GetEntryDateDataIDIndexOfDataIdx(senceID).entryGateList)
        speed += GetCheckinSpeed(gate.entryID, gate.level);
    return speed;
}

}

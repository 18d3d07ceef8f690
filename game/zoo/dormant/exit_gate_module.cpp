/*
 * Queues visitors at the open gates, checks them out and sends them off in shuttle loads. An
 * application gets a place in a queue or a refusal. When a check-out is over, the head leaves, the
 * others step forward, and the reply, which the module hears itself, puts the visitor in
 * shuttleVisitorQueue. Tick takes full loads from that queue. The player's exit gate level sets
 * how many gates are open and how long a check-out takes. Init opens the gates before it registers
 * the handlers that use them.
 */
#include "game/zoo/dormant/exit_gate_module.h"

#include "framework/math_f.h"
#include "game/core/entity_manager.h"
#include "game/core/global_data_manager.h"
#include "game/core/row_id.h"
#include "game/zoo/entity_visitor.h"
#include "game/zoo/player_data.h"
#include "platform/log.h"
#include "platform/random.h"
#include "tables/zoo/exitgate.h"
#include "tables/zoo/global.h"

#include <algorithm>

namespace Game {

using MessageCenter::GameMessageDefine;

static const Config::exitgateCell& GateRow(int entryID) {
    return Config::exitgateConfig::getInstace().Row(entryID);
}

// Price and speed are the same at all gates.
static const Config::exitgateCell& CommonRow() { return GateRow(1); }

static int GateLevel() { return Hub().playerData->playerZoo.exitGateLevel; }

void GlobalData::LogicTableExitGate::Init() {
    // The IDs are sorted as numbers, so 10 comes after 2, and OpenNextGate relies on this order.
    // Init appends, so it is meant for an empty list.
    for (const auto& [key, row] : Config::exitgateConfig::getInstace().AllData)
        sortExitGateIDs.push_back(RowID(key, "exitGate 表错误，exitGateID 不是数字型 {0}"));
    std::sort(sortExitGateIDs.begin(), sortExitGateIDs.end());
}

ExitGate::ExitGate(int entryID, int checkInCDVal, std::string leftEntryPathName,
                   std::string rightEntryPathName, int maxNumOfQueues)
    : entryID(entryID),
      checkInCDVal(checkInCDVal),
      leftEntryPathName(std::move(leftEntryPathName)),
      rightEntryPathName(std::move(rightEntryPathName)),
      maxNumOfQueues(maxNumOfQueues) {}

int ExitGate::RemoveVisitorFromQueue() {
    int entityID = visitorQueue.at(0);
    visitorQueue.pop_front();
    return entityID;
}

void ExitGateModule::Init() {
    InitExitGateData();
    auto* bus = Tessel::MessageManager::GetInstance();
    using ID = GameMessageDefine;
    bus->Regist<&ExitGateModule::OnAddVisitorToExitGateQueueApply>(
        ID::AddVisitorToExitGateQueueApply, this);
    bus->Regist<&ExitGateModule::OnBroadcastExitGateLevelOfPlayerData>(
        ID::BroadcastExitGateLevelOfPlayerData, this);
    bus->Regist<&ExitGateModule::OnSendExitGateCheckinCDFinish>(ID::SendExitGateCheckinCDFinish,
                                                                this);
    bus->Regist<&ExitGateModule::OnSendExitGateCheckinCDFinishReply>(
        ID::SendExitGateCheckinCDFinishReply, this);
}

void ExitGateModule::InitExitGateData() {
    while (int(exitGates.size()) < GetEntryNum()) OpenNextGate();
    shuttleVisitorQueue.clear();
    maxShuttleInterval =
        Tessel::Math_F::FloatToInt1000(Config::globalConfig::getInstace().MaxShuttleInterval);
    shuttleaccumulativeTime = 0;
}

const ExitGate& ExitGateModule::OpenNextGate() {
    // The count of open gates is the index of the next ID: with two open it takes the third. at()
    // throws if the table has no more.
    int entryID = Hub().logicTableExitGate->sortExitGateIDs.at(exitGates.size());
    const Config::exitgateCell& row = GateRow(entryID);
    return exitGates.Add(entryID, ExitGate(entryID, GetChinkinCDValMs(), row.positiveexitgate,
                                           row.positiveexitgate, row.maxnumofperqueue));
}

void ExitGateModule::Release() {
    shuttleVisitorQueue.clear();
    maxShuttleInterval = shuttleaccumulativeTime = 0;
    exitGates.Clear();
    Stop();
}

// Gates that open during play need their closed marker taken away, which Init does not do. From
// level 99 to 100 the count goes from 1 to 2, so one gate opens.
void ExitGateModule::OnBroadcastExitGateLevelOfPlayerData(Tessel::MessageCenter::Message&) {
    while (int(exitGates.size()) < GetEntryNum()) RemoveClosedMarker(OpenNextGate().entryID);
    for (auto& [entryID, gate] : exitGates) gate.checkInCDVal = GetChinkinCDValMs();
}

void ExitGateModule::RemoveClosedMarker(int number) {
    Ref<SceneObject> marker = SceneObject::Find(GateRow(number).gameobjectpath + "/ggchezhan_03");
    if (marker) marker->SetActive(false);
}

void ExitGateModule::OnAddVisitorToExitGateQueueApply(
    MessageCenter::AddVisitorToExitGateQueueApply& message) {
    std::vector<ExitGate*> idleExitGates;
    int entryID = Tessel::Const::Invalid_Int;
    for (auto& [gateID, gate] : exitGates) {
        if (isOnlyOneEntry && gateID != 1) continue;
        // A refusal names the last gate looked at, so that its sign is still refreshed below.
        // Without a fitting gate the ID stays invalid and no sign is touched.
        entryID = gateID;
        if (!gate.IsQueueFull()) idleExitGates.push_back(&gate);
    }
    if (idleExitGates.empty()) {
        MessageCenter::AddVisitorToExitGateQueueApplyReply::Send(false, message.entityID, "", -1,
                                                                 entryID);
    } else {
        int idx = isRandomEntry ? Random::Range(0, int(idleExitGates.size())) : 0;
        ExitGate& gate = *idleExitGates[std::size_t(idx)];
        entryID = gate.entryID;
        // Joins first, since the reply carries the last index: a visitor who finds three waiting
        // gets index 3.
        gate.AddVisitorToQueue(message.entityID);
        MessageCenter::AddVisitorToExitGateQueueApplyReply::Send(
            true, message.entityID, gate.leftEntryPathName, gate.GetLastIndexInQueue(), entryID);
    }
    if (entryID != Tessel::Const::Invalid_Int) AlterValue(entryID);
}

void ExitGateModule::OnSendExitGateCheckinCDFinish(
    MessageCenter::SendExitGateCheckinCDFinish& message) {
    ExitGate& gate = exitGates.At(message.entryID);
    // Relies on message.entityID being the head of the queue, as the head is removed without a
    // comparison. It goes before the broadcast, so that the list holds just those who step
    // forward.
    gate.RemoveVisitorFromQueue();
    MessageCenter::BroadcastForwardOneStepInExitGateQueue::Send(
        std::vector<int>(gate.visitorQueue.begin(), gate.visitorQueue.end()));
    MessageCenter::SendExitGateCheckinCDFinishReply::Send(message.entityID);
    AlterValue(message.entryID);
}

void ExitGateModule::OnSendExitGateCheckinCDFinishReply(
    MessageCenter::SendExitGateCheckinCDFinishReply& message) {
    auto* entity = EntityManager::GetInstance()->GetEntityMovable(message.entityID);
    // The cast gives null for a missing entity or one of another kind, and nothing is queued.
    if (auto* visitor = dynamic_cast<EntityVisitor*>(entity))
        shuttleVisitorQueue.push_back(visitor);
}

void ExitGateModule::TickShuttleVisistorNum(int deltaTimeMS) {
    shuttleaccumulativeTime += deltaTimeMS;
    const int load = GetMaxShuttleVisitor();
    // Time also builds up while the load is not full, and just one interval is taken off per
    // shuttle. With an interval of 10000 and 25000 gathered, 15000 stay, so the next full load can
    // go in the next tick.
    if (int(shuttleVisitorQueue.size()) < load || shuttleaccumulativeTime < maxShuttleInterval)
        return;
    std::vector<ShuttleVisitor> shuttleVisitorList;
    for (int i = 0; i < load; ++i) {
        EntityVisitor* visitor = shuttleVisitorQueue.front();
        shuttleVisitorQueue.pop_front();
        EntityManager::GetInstance()->RemoveFromEntityMovables(visitor);
        shuttleVisitorList.push_back({visitor->entityID, EntityFuncType(visitor->entityFuncType)});
    }
    MessageCenter::SpawnShuttle::Send(shuttleVisitorList);
    shuttleaccumulativeTime -= maxShuttleInterval;
}

int ExitGateModule::GetMaxShuttleVisitor() {
    // In the guide one visitor is a full load, so the shuttle need not wait for others.
    return Hub().playerData->playerZoo.isGuide
               ? 1
               : Config::globalConfig::getInstace().MaxShuttleVisitor;
}

static void ShowDigit(Ref<SceneObject> digits, int digit) {
    for (int i = 0; i < digits->ChildCount(); ++i) digits->Child(i)->SetActive(i == digit);
}

void ExitGateModule::AlterValue(int number) {
    constexpr int places = 10;
    const std::string& gate = GateRow(number).gameobjectpath;
    // Three in the queue leave 7, shown as 0 and 7; an empty queue shows 1 and 0. The two digits
    // fit queues of 0 to 10.
    int free = places - exitGates.At(number).GetQueueCount();
    if (free == places) Log::Error("//没有排队的");
    ShowDigit(SceneObject::Find(gate + "/shiwei"), free / 10);
    ShowDigit(SceneObject::Find(gate + "/gewei"), free % 10);
}

int ExitGateModule::GetEntryNum() { return GetEntryNum(GateLevel()); }

// One more gate for every hundred levels, up to 8: level 0 gives 1, level 250 gives 3, level 700
// and above give 8.
int ExitGateModule::GetEntryNum(int level) { return std::min(level / 100 + 1, 8); }

int ExitGateModule::GetEntryNum(int level, int getUpLevel) {
    return GetEntryNum(level + getUpLevel) - GetEntryNum(level);
}

int ExitGateModule::GetChinkinCDValMs() { return GetChinkinCDValMs(GateLevel()); }

int ExitGateModule::GetChinkinCDValMs(int level) {
    int speed = CommonRow().speed * 1000;
    // Levels above 50 shorten the time and lower ones lengthen it. With a table speed of 3 and
    // level 250, 3000 * 200 * 0.8 is 480000, which divided by 1900 gives 252, so 2748 ms stay.
    return speed - int(speed * (level - 50) * 0.8) / 1900;
}

int ExitGateModule::GetChinkinCDValMs(int level, int getUpLevel) {
    return GetChinkinCDValMs(level + getUpLevel) - GetChinkinCDValMs(level);
}

BigInt ExitGateModule::GetExitPrice() { return GetExitPrice(GateLevel()); }

// It rises by six percent with every step.
BigInt ExitGateModule::GetExitPrice(int level) {
    // Level 2 gives 3 and so exponent 2; level 0 would give -1 and is held at 0.
    unsigned exponent = unsigned(std::max(0, RoundToInt(float(level) * 1.5f) - 1));
    BigInt growth, parts;
    mpz_ui_pow_ui(growth.get_mpz_t(), 106, exponent);
    mpz_ui_pow_ui(parts.get_mpz_t(), 100, exponent);
    // Powers of 106 and 100 keep the growth exact, and the division comes last so that it rounds
    // down once. With exponent 2 and a baseprice of 100, 11236 * 100 / 10000 gives 112.
    return growth * CommonRow().baseprice / parts;
}

BigInt ExitGateModule::GetExitPrice(int level, int getUpLevel) {
    return GetExitPrice(level + getUpLevel) - GetExitPrice(level);
}

BigInt ExitGateModule::GetUpGradeConsumption() { return GetUpGradeConsumption(GateLevel()); }

BigInt ExitGateModule::GetUpGradeConsumption(int) { return 0; }

BigInt ExitGateModule::GetUpGradeConsumption(int, int getUpLevel) {
    return getUpLevel >= 101 ? getUpLevel * 100 : 0;
}

}

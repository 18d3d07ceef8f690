#pragma once

#include "framework/int_cd.h"
#include "game/core/game_module.h"
#include "game/zoo/zoo_messages.h"

#include <deque>

namespace Game {

namespace GlobalData {

// The exit gates, by ID.
class LogicTableExitGate {
public:
    LogicTableExitGate() { Init(); }
    void Init();

    std::vector<int> sortExitGateIDs;
};

}

class EntityVisitor;

// An exit gate with its queue. Who came first checks out first.
class ExitGate {
public:
    ExitGate(int entryID, int checkInCDVal, std::string leftEntryPathName,
             std::string rightEntryPathName, int maxNumOfQueues);

    void Realse() { visitorQueue.clear(); }
    bool IsQueueFull() const { return GetQueueCount() >= maxNumOfQueues; }
    int GetQueueCount() const { return int(visitorQueue.size()); }
    void AddVisitorToQueue(int entityID) { visitorQueue.push_back(entityID); }
    int RemoveVisitorFromQueue();
    int GetLastIndexInQueue() const { return GetQueueCount() - 1; }

    int entryID;
    std::deque<int> visitorQueue;  // entity IDs
    int checkInCDVal;              // ms that a check-out takes
    std::string leftEntryPathName;
    std::string rightEntryPathName;
    int maxNumOfQueues;
};

// Not in use: visitors leave the zoo by its entry.
//
// Lets visitors out at the far end of the zoo. They queue at one of the open gates, check out and
// wait for a shuttle, which takes a full load of them to the car park.
class ExitGateModule : public GameModule {
public:
    explicit ExitGateModule(int orderID) : GameModule(orderID, ModuleType::Scene) {}
    void Init() override;
    void Release() override;
    void Tick(int deltaTimeMS) override { TickShuttleVisistorNum(deltaTimeMS); }

    void AlterValue(int number);          // the sign of a gate: places left in its queue
    void RemoveClosedMarker(int number);  // of a gate that opens
    static int GetMaxShuttleVisitor();    // visitors a shuttle

    // By the level of the exit gates; with getUpLevel, the difference that so many levels make.
    static int GetEntryNum();
    static int GetEntryNum(int level);
    static int GetEntryNum(int level, int getUpLevel);
    static int GetChinkinCDValMs();  // a check-out
    static int GetChinkinCDValMs(int level);
    static int GetChinkinCDValMs(int level, int getUpLevel);
    static BigInt GetExitPrice();
    static BigInt GetExitPrice(int level);
    static BigInt GetExitPrice(int level, int getUpLevel);
    static BigInt GetUpGradeConsumption();
    static BigInt GetUpGradeConsumption(int level);
    static BigInt GetUpGradeConsumption(int level, int getUpLevel);
    static int RoundToInt(double number) { return int(number + 0.5); }

    OrderedMap<int, ExitGate> exitGates;  // open ones
    bool isRandomEntry = true;            // among the gates that are not full, else the first
    bool isOnlyOneEntry = false;          // only gate 1 takes visitors
    std::deque<EntityVisitor*> shuttleVisitorQueue;
    int maxShuttleInterval = 0;       // ms at least between two shuttles
    int shuttleaccumulativeTime = 0;  // ms towards the next one

private:
    void OnAddVisitorToExitGateQueueApply(MessageCenter::AddVisitorToExitGateQueueApply& message);
    void OnBroadcastExitGateLevelOfPlayerData(Tessel::MessageCenter::Message& message);
    void OnSendExitGateCheckinCDFinish(MessageCenter::SendExitGateCheckinCDFinish& message);
    void OnSendExitGateCheckinCDFinishReply(
        MessageCenter::SendExitGateCheckinCDFinishReply& message);

    void InitExitGateData();
    const ExitGate& OpenNextGate();
    void TickShuttleVisistorNum(int deltaTimeMS);
};

}

#pragma once

#include "framework/int_cd.h"

#include <deque>
#include <string>

namespace Game {

// Not in use: the zoo has EntryGate.
//
// An entry that lets visitors in one after the other.
class ZooEntry : public Tessel::TickBase {
public:
    ZooEntry(int entryID, int cd, std::string entryPathNameFromCar, int maxNumOfQueues);
    void Tick(int deltaTimeMS) override { entryCD.Tick(deltaTimeMS); }
    void Realse();

    bool IsQueueFull() const { return GetQueueCount() >= maxNumOfQueues; }
    int GetQueueCount() const { return int(visitorQueue.size()); }
    int GetIndexInQueue() const { return GetQueueCount(); }  // of the next one
    void AddVisitorToQueue(int entityID) { visitorQueue.push_back(entityID); }
    int RemoveVisitorFromQueue();  // the head

    int entryID;
    std::deque<int> visitorQueue;
    Tessel::IntCD entryCD;
    std::string entryPathNameFromCar;
    int maxNumOfQueues;
};

}

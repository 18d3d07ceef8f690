#pragma once

#include "framework/int_cd.h"

#include <deque>
#include <string>
#include <vector>

namespace Game {

// A ticket gate with its queue. The queue has a fixed number of places: a visitor on its way there
// has one reserved, and keeps it until it has checked in.
class EntryGate {
public:
    EntryGate(int entryID, int level, int checkInCDVal, std::string pathName, int maxNumOfQueues,
              int senceID);
    void Release() { visitorQueue.clear(); }

    bool IsQueueFull() const;  // reserved places count
    void AddVisitorPlaceHolder(int entityID);
    // Takes a reserved place and answers how many are ahead, or -1 when none was reserved.
    int AddVisitorToQueue(int entityID);
    bool RemoveVisitorFromQueue(int entityID);

    int senceID;
    int entryID;                    // its row of the ticket table
    std::vector<int> visitorQueue;  // -1: free, Place_Holder_ID: reserved
    int checkInCDVal;               // ms that a visitor takes at the head
    std::string pathName;           // from the entrance to the queue
    int maxNumOfQueue;
    int numOfQueue = 0;  // visitors in the queue, without those on their way
    int level;           // of its speed
};

// An entry that lets visitors in one after the other. The zoo uses EntryGate.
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

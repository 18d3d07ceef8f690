#pragma once

#include <string>
#include <vector>

namespace Game {

// A ticket gate with its queue. The queue has a fixed number of places: a visitor on its way there
// has one reserved, and keeps it until it has checked in.
class EntryGate {
public:
    EntryGate(int entryID, int level, int checkInCDVal, std::string pathName, int maxNumOfQueues,
              int senceID);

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

    // Dormant: not used by the zoo as it is.
    void Release() { visitorQueue.clear(); }
};

}

#pragma once

#include <vector>

namespace Game {

struct LittleZooBuildinPos;

// The visitors of an open little zoo. Whoever has a seat or a wait place keeps it until it leaves:
// the queues are places, not lines. Each holds an entity ID, or -1 while it is free.
class LittleZoo {
public:
    LittleZoo(int littleZooID, const LittleZooBuildinPos* buildinPos, int visitCDValue,
              int maxLenthOfVisitQueue, int maxLenthOfWaitQueue);

    bool IsFreeVisitQueue(int& idx) const;  // finds the first free seat
    bool IsAtFreeVisitQueue(int idx) const;
    int AddVisitorToVisitQueue(int entityID, int idx);
    int RemoveVisitorFromVisitQueue(int entityID);  // answers the seat that it had

    void Realse();

    int littleZooID;
    const LittleZooBuildinPos* buildinPos;  // or none
    int visitCDValue;                       // length of a visit in ms
    int maxLenthOfVisitQueue;
    std::vector<int> visitQueue;
    int maxLenthOfWaitQueue;
    std::vector<int> waitQueue;

    // Dormant: not used by the zoo as it is.
    bool IsFreeWaitQueue() const;
    bool AddVisitorToWaitQueue(int entityID, int& idx);  // gives it the first free place, if any
    int RemoveVisitorFromWaitQueue(int entityID);
};

}

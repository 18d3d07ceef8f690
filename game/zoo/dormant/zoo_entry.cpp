/*
 * Holds a queue of visitors and a countdown that starts with the entry and stops when the queue is
 * cleared.
 */
#include "game/zoo/dormant/zoo_entry.h"

namespace Game {

ZooEntry::ZooEntry(int entryID, int cd, std::string entryPathNameFromCar, int maxNumOfQueues)
    : entryID(entryID),
      entryCD(cd),
      entryPathNameFromCar(std::move(entryPathNameFromCar)),
      maxNumOfQueues(maxNumOfQueues) {
    entryCD.Run();
}

void ZooEntry::Realse() {
    visitorQueue.clear();
    entryCD.Stop();
}

int ZooEntry::RemoveVisitorFromQueue() {
    // The queue must not be empty here.
    const int head = visitorQueue.front();
    visitorQueue.pop_front();
    return head;
}

}

/*
 * Keeps the places of one gate's queue in a list of fixed length. A place goes from free to
 * reserved to taken and back to free, and Replace makes each of these steps on the first match.
 * numOfQueue follows only the taken places.
 */
#include "game/zoo/entry_gate.h"

#include "framework/const.h"
#include "game/core/game_const.h"

#include <algorithm>

namespace Game {

constexpr int freePlace = Tessel::Const::Invalid_Int;

EntryGate::EntryGate(int entryID, int level, int checkInCDVal, std::string pathName,
                     int maxNumOfQueues, int senceID)
    : senceID(senceID),
      entryID(entryID),
      visitorQueue(std::size_t(maxNumOfQueues), freePlace),
      checkInCDVal(checkInCDVal),
      pathName(std::move(pathName)),
      maxNumOfQueue(maxNumOfQueues),
      level(level) {}

// Puts a value into the first place that holds another.
static bool Replace(std::vector<int>& queue, int value, int with) {
    auto place = std::find(queue.begin(), queue.end(), value);
    if (place == queue.end()) return false;
    *place = with;
    return true;
}

bool EntryGate::IsQueueFull() const {
    return std::find(visitorQueue.begin(), visitorQueue.end(), freePlace) == visitorQueue.end();
}

void EntryGate::AddVisitorPlaceHolder(int) {
    // The reservation carries no ID, so whoever arrives first takes the first reserved place.
    Replace(visitorQueue, freePlace, GameConst::Place_Holder_ID);
}

int EntryGate::AddVisitorToQueue(int entityID) {
    // Answers the count before the increment: with two in the queue it is 2, and numOfQueue
    // becomes 3.
    return Replace(visitorQueue, GameConst::Place_Holder_ID, entityID) ? numOfQueue++ : -1;
}

bool EntryGate::RemoveVisitorFromQueue(int entityID) {
    if (!Replace(visitorQueue, entityID, freePlace)) return false;
    --numOfQueue;
    return true;
}

}

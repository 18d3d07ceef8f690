/*
 * Keeps visitors in two arrays of places, seats and wait places, where the index is the place and
 * noVisitor marks a free one. Adding writes an entity ID and removing puts the mark back; entries
 * don't shift, so an index stays right until its visitor leaves. For a seat the caller first finds
 * a free index and then adds with it, while a wait place is found and taken in one call.
 */
#include "game/zoo/little_zoo.h"

#include "framework/const.h"
#include "platform/text.h"

#include <algorithm>

namespace Game {

// No entity may have this value as its ID, or its place would count as free.
constexpr int noVisitor = Tessel::Const::Invalid_Int;

// The first place of an entity, or -1.
static int Find(const std::vector<int>& queue, int entityID) {
    auto found = std::find(queue.begin(), queue.end(), entityID);
    return found == queue.end() ? -1 : int(found - queue.begin());
}

static int Remove(std::vector<int>& queue, int entityID, const char* error) {
    // Without this check the search would match a free place and report it as one just left.
    if (entityID == noVisitor) Fail("entityID 异常");
    const int idx = Find(queue, entityID);
    if (idx < 0) Fail(error, entityID);
    // Removing 9 from {7, -1, 9} leaves {7, -1, -1} and answers 2.
    queue[std::size_t(idx)] = noVisitor;
    return idx;
}

// The checks below go by the sizes of the vectors, not by the maxLenth fields, so whoever adds
// places has to update both.
LittleZoo::LittleZoo(int littleZooID, const LittleZooBuildinPos* buildinPos, int visitCDValue,
                     int maxLenthOfVisitQueue, int maxLenthOfWaitQueue)
    : littleZooID(littleZooID),
      buildinPos(buildinPos),
      visitCDValue(visitCDValue),
      maxLenthOfVisitQueue(maxLenthOfVisitQueue),
      visitQueue(std::size_t(maxLenthOfVisitQueue), noVisitor),
      maxLenthOfWaitQueue(maxLenthOfWaitQueue),
      waitQueue(std::size_t(maxLenthOfWaitQueue), noVisitor) {}

bool LittleZoo::IsFreeVisitQueue(int& idx) const {
    const int first = Find(visitQueue, noVisitor);
    // When all seats are taken, idx keeps the value it came with.
    if (first < 0) return false;
    idx = first;
    return true;
}

bool LittleZoo::IsAtFreeVisitQueue(int idx) const {
    // The range is tested first, so a bad index is answered with false instead of being read.
    return idx >= 0 && idx < int(visitQueue.size()) && visitQueue[std::size_t(idx)] == noVisitor;
}

int LittleZoo::AddVisitorToVisitQueue(int entityID, int idx) {
    if (!IsAtFreeVisitQueue(idx)) Fail("观光位还有人");
    visitQueue[std::size_t(idx)] = entityID;
    return idx;
}

int LittleZoo::RemoveVisitorFromVisitQueue(int entityID) {
    return Remove(visitQueue, entityID, "观光位上没有这个游客 {0}");
}

void LittleZoo::Realse() {
    visitQueue.clear();
    waitQueue.clear();
    buildinPos = nullptr;
}

// Dormant: not used by the zoo as it is.

bool LittleZoo::IsFreeWaitQueue() const { return Find(waitQueue, noVisitor) >= 0; }

bool LittleZoo::AddVisitorToWaitQueue(int entityID, int& idx) {
    const int first = Find(waitQueue, noVisitor);
    if (first < 0) return false;
    waitQueue[std::size_t(first)] = entityID;
    idx = first;
    return true;
}

int LittleZoo::RemoveVisitorFromWaitQueue(int entityID) {
    return Remove(waitQueue, entityID, "等待位上没有这个游客 {0}");
}

}

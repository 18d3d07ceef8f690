/*
 * Does the shared bookkeeping of places where bathers are served: opening them empty, handing out
 * numbered seats and waking the head of the wait queue. WakeHead leaves the head in the queue;
 * taking it out is up to RemoveWait.
 */
#include "game/bath/model_queue.h"

#include "framework/const.h"
#include "game/core/entity_manager.h"
#include "platform/text.h"

#include <algorithm>

namespace Game::GlobalData {

void ModelQueue::Open(int serviceCount, int waitCount) {
    isActive = true;
    maxServiceQueue = serviceCount;
    currServiceQueue = 0;
    maxWaitQueue = waitCount;
    waitQueue.clear();
    hideQueue = 0;
}

void ModelQueue::WakeHead() const {
    if (IsHaveWait()) EntityManager::GetInstance()->Wake(waitQueue.front());
}

void ModelSeats::Open(int serviceCount, int waitCount) {
    ModelQueue::Open(serviceCount, waitCount);
    serviceQueue.assign(std::size_t(serviceCount), Tessel::Const::Invalid_Int);
}

// The seat that holds an entity, or a free one for -1.
static int FindSeat(const std::vector<int>& seats, int entityID) {
    auto seat = std::find(seats.begin(), seats.end(), entityID);
    // Reached when a free seat is wanted and there is none, or when the entity has no seat.
    if (seat == seats.end()) Fail("no seat holds {0}", entityID);
    return int(seat - seats.begin());
}

int ModelSeats::AddService(int entityID) {
    int seat = FindSeat(serviceQueue, Tessel::Const::Invalid_Int);
    serviceQueue[std::size_t(seat)] = entityID;
    ++currServiceQueue;
    return seat;
}

int ModelSeats::RemoveService(int entityID) {
    int seat = FindSeat(serviceQueue, entityID);
    serviceQueue[std::size_t(seat)] = Tessel::Const::Invalid_Int;
    --currServiceQueue;
    // Comes after the seat and the count are updated, so the woken head finds the place free.
    WakeHead();
    return seat;
}

}

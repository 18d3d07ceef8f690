#pragma once

#include <vector>

namespace Game::GlobalData {

// A place of the centre where bathers are served and queue: so many served at once, a first-in
// first-out wait queue, and reservations for bathers on their way. A reservation is made when a
// bather is promised a place and dropped when it arrives and takes a seat or a wait place.
class ModelQueue {
public:
    bool isActive = false;
    int maxServiceQueue = 0;
    int currServiceQueue = 0;  // served now
    int maxWaitQueue = 0;
    std::vector<int> waitQueue;  // entity IDs, the head first
    int hideQueue = 0;           // reservations

    int currWaitQueue() const { return int(waitQueue.size()); }

    bool IsServiceFull() const { return currServiceQueue >= maxServiceQueue; }
    bool IsWaitFull() const { return currWaitQueue() >= maxWaitQueue; }
    bool IsHaveWait() const { return currWaitQueue() > 0; }
    bool IsHideFull() const { return Load() >= maxWaitQueue; }
    int Load() const { return currWaitQueue() + hideQueue; }  // bathers waiting or coming

    // Queues a bather and answers its place, 0 for the head.
    int AddWait(int entityID) {
        waitQueue.push_back(entityID);
        return currWaitQueue() - 1;
    }
    // Takes the head out, whoever asks.
    void RemoveWait(int) { waitQueue.erase(waitQueue.begin()); }
    // A place has become free: the head may ask for it.
    void WakeHead() const;
    void AddHide(int) { ++hideQueue; }
    void RemoveHide(int) { --hideQueue; }

protected:
    // Opens the place with everything free.
    void Open(int serviceCount, int waitCount);
};

// A place whose seats are told apart.
class ModelSeats : public ModelQueue {
public:
    std::vector<int> serviceQueue;  // a seat each: the entity ID on it, -1 for none

    // Seats a bather on the first free seat and answers that seat. There must be one.
    int AddService(int entityID);
    // Frees a bather's seat and answers it.
    int RemoveService(int entityID);

protected:
    void Open(int serviceCount, int waitCount);
};

}

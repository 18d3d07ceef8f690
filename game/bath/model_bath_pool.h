#pragma once

#include <memory>
#include <vector>

namespace Game::GlobalData {

// The bathing pool. A slot is free, reserved for a bather on its way, or holds a bather, who stays
// until a newcomer's reservation pushes it out.
class ModelBathPool {
public:
    // What a reservation found: the slot, and whom it pushes out of it or -1.
    struct FreeHold {
        int outEntityID;
        int idx;
    };

    int maxServiceQueue = 0;
    std::vector<int> serviceQueue;  // a slot each: -1 free, -2 reserved, else the entity ID in it
    int currServiceQueue = 0;       // bathers that AddService placed
    std::vector<int> freeQueue;
    std::vector<FreeHold> freeHoldQueue;  // of the last AddHold, at most one

    void Init(int maxServiceQueue);
    bool IsServiceFull() const { return currServiceQueue >= maxServiceQueue; }
    bool IsHaveFree() const;

    // Puts a bather into a random free slot and answers it; -1 when the pool is full.
    int AddService(int entityID);
    // Reserves the first slot that nobody has reserved, free or not, and answers it; -1 when there
    // is none.
    int AddHold(int EntityID, int& outEntityID);
    // A bather takes the slot reserved for it.
    void HoldToService(int entityID, int holdIdx) {
        serviceQueue.at(std::size_t(holdIdx)) = entityID;
    }
};

class ModelBathPoolS {
public:
    ModelBathPool model;
    int maxServiceQueue = 0;

    // Opens the pool; after the first stage of the tutorial it starts full.
    void Init();
    ModelBathPool* GetModel() { return &model; }
    // Spawns a bathing bather for every free slot.
    void FullBatherInBathPool();
};

}

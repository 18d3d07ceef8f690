#pragma once

#include "game/core/leap_watch.h"

#include <cstdint>
#include <map>
#include <string>
#include <unordered_map>

namespace Game {

// What holds in a running bath centre after every frame, whatever happens: the models and the
// bathers agree on who has which place, and everybody gets on. Tests and long runs ask it.
class Invariants {
public:
    // The numbers name the run in the text of a failure.
    Invariants(std::uint64_t seed, int sceneID) : seed(seed), sceneID(sceneID) {}

    // Checks the centre after a frame of the given length. Throws with the first thing that is
    // wrong.
    void Check(int frameMS);

private:
    struct Stay {
        int state = 0;
        int ms = 0;               // in this state
        int before = 0;           // the state that it came from
        int frame = 0;            // it was there
        bool filledPool = false;  // it was put into the pool when the scene began
        LeapWatch steps;
    };

    // How long the head of a queue has not taken a free seat.
    struct Idle {
        int head = -1;
        int ms = 0;
    };

    void CheckQueues();
    void CheckServices();
    void CheckCounters();
    void CheckPool();
    void CheckLockers();
    void CheckProgress(int frameMS);
    void CheckHeads(int frameMS);
    void CheckWalks();
    template <class... Values>
    void Expect(bool holds, const char* invariant, const Values&... values) const;

    std::uint64_t seed;
    int sceneID;
    int frame = 0;
    std::unordered_map<int, Stay> stays;  // by entity ID
    std::map<const void*, Idle> idle;     // by model
    int poolFillers = 0;                  // so far
    int lockersLost = 0;                  // given back by those who had none
};

}

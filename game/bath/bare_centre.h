#pragma once

#include <functional>
#include <memory>

namespace Game {

namespace GlobalData {
struct BathPlayerData;
}

// A bath centre without login, server, window and pages: the modules of one scene over a save made
// by hand. Tests and benchmarks play in it; a process can open one.
class BareCentre {
public:
    using Furnish = std::function<void(GlobalData::BathPlayerData& save)>;

    // Opens a scene after the tutorial, with the first service, one counter and the lowest levels.
    // What else there shall be is up to the caller.
    explicit BareCentre(int sceneID, const Furnish& furnish = nullptr);
    ~BareCentre();

    void Frame(int ms);
};

}

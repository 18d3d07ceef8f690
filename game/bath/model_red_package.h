#pragma once

#include <vector>

namespace Game::GlobalData {

// The spots beside the check-out counters where red packets lie.
class ModelRedPackage {
public:
    struct Pos {
        int idx;  // wait place of the counters
        bool isFree;
    };

    std::vector<Pos> posList;
    std::vector<int> randomList;

    void Init();
    void Release();
    // Takes a random free spot; -1 when all are taken.
    int GetRandomFreePos();
};

}

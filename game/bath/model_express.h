#pragma once

#include "framework/ring.h"
#include "game/core/game_types.h"
#include "platform/ordered_map.h"
#include "platform/scene.h"

#include <memory>

namespace Game {

// A bubble with a face, glad or sad, that wants to be shown over a bather's head.
struct ExpressionRequest {
    int queueID = 0;  // the queue that the bather waits in
    ResType resType = {};
    Ref<Transform> followTrans;
    Vector3 place = {};  // where the bather was when it asked
};

// Bubbles that are shown one after the other.
struct ExpressionGroup {
    bool isPlaying = false;
    Tessel::Ring<ExpressionRequest> queue;
};

// The bubbles that wait for their turn, a group for each queue.
class ModelExpress {
public:
    using ExpRequestDict = OrderedMap<int, std::shared_ptr<ExpressionGroup>>;

    ExpRequestDict expRequestDict;

    void Init() {}
    void Release() { expRequestDict.Clear(); }
    ExpRequestDict& GetExpRequestDict() { return expRequestDict; }
    void AddRequest(ExpressionRequest quest);
};

}

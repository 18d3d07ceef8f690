#pragma once

#include "framework/object_pool.h"
#include "framework/ring.h"
#include "game/core/game_types.h"
#include "platform/ordered_map.h"
#include "platform/scene.h"

#include <functional>

namespace Game {

struct ExpressionGroup;

// A bubble with a face over a bather's head: it pulses for a while, following the bather.
struct ExpressionRequest : Tessel::IObjectPoolable {
    int queueID = 0;
    ResType resType = {};  // glad or sad
    Ref<Transform> followTrans;
    float orgScale = 0;
    float maxScale = 0;
    float animDuration = 0;  // seconds of half a pulse
    float expDuration = 0;   // seconds on show
    Vector3 offset;          // from the bather
    ExpressionGroup* group = nullptr;
    std::function<void(ExpressionGroup*)> startCB;
    std::function<void(ExpressionGroup*)> endCB;

    static ExpressionRequest* New() { return pool().New(); }
    void Release() { pool().Delete(this); }
    static Tessel::ObjectPool<ExpressionRequest>& pool();

    void OnDeathToPool() override;
    void OnRecovery() override { OnDeathToPool(); }
};

// Bubbles that are shown one after the other.
struct ExpressionGroup {
    int queueID = 0;
    bool isPlaying = false;
    Tessel::Ring<ExpressionRequest*> queue;
};

// The bubbles that wait for their turn, a group for each queue of bathers.
class ModelExpress {
public:
    OrderedMap<int, ExpressionGroup> expRequestDict;

    void Init() {}
    void Release();
    OrderedMap<int, ExpressionGroup>& GetExpRequestDict() { return expRequestDict; }
    void AddRequest(ExpressionRequest* quest);
};

}

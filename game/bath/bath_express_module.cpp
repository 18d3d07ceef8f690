/*
 * Plays the expression bubbles that bathers have asked for. Tick takes requests from each group's
 * queue, drops outdated ones and hands the first good one to PlayExpression, which animates a
 * pooled object above the bather. The group's isPlaying flag links the two: it is set before the
 * bubble starts and cleared by the callback at its end, and until then the group's other requests
 * wait.
 */
#include "game/bath/bath_express_module.h"

#include "game/bath/model_express.h"
#include "game/core/global_data_manager.h"
#include "game/core/logic_table_resource.h"
#include "game/core/pool_manager.h"
#include "platform/tween.h"
#include "tables/bath/bath_global.h"

namespace Game {

using MiniGame::PoolManager;

// Whether the bather is still in sight and where it asked, or one place further in its queue.
static bool IsStillThere(const ExpressionRequest& quest) {
    constexpr float place = 1.5f;
    const Ref<Transform>& bather = quest.followTrans;
    // Compares with the position stored at the time of the request. A bather that has moved by 1.4
    // still gets its bubble, at exactly 1.5 it no longer does. The reference is tested first,
    // since the bather may be gone.
    return bather && bather->Active() && (bather->Position() - quest.place).Length() < place;
}

// Bubbles whose turn comes too late are left out.
void BathExpressModule::Tick(int) {
    auto& groups = Hub().modelExpress->GetExpRequestDict();
    for (std::size_t i = 0; i < groups.size(); ++i) {
        // A shared pointer of its own, which the callback below captures too, so the group lives
        // until its bubble has ended.
        std::shared_ptr<ExpressionGroup> group = groups.Entry(i).second;
        // Outdated requests are thrown away within the same tick, until one is played or the queue
        // is empty.
        while (!group->isPlaying && !group->queue.Empty()) {
            const ExpressionRequest quest = group->queue.Pop();
            if (!IsStillThere(quest)) continue;
            // Set before the call, so that the callback always has the last word on the flag.
            group->isPlaying = true;
            PlayExpression(quest.resType, quest.followTrans, [group] { group->isPlaying = false; });
        }
    }
}

// Puts the bubble over its bather. Once that is gone, it stays where it was.
static void MoveOver(SceneObject& bubble, Ref<Transform> followTrans) {
    if (!followTrans) return;
    float height = Config::bath_globalConfig::getInstace().exp_offsetY;
    bubble.SetPosition(followTrans->Position() + Vector3{0, height, 0});
}

void BathExpressModule::PlayExpression(ResType resType, Ref<Transform> followTrans,
                                       std::function<void()> endCB) {
    // The key is kept for the end of the animation, because the bubble has to go back to the pool
    // it came from.
    int look = PoolManager::GetRandomResource(resType).key;
    Ref<SceneObject> bubble = PoolManager::GetInstance()->GetGameObjectPool(look).New();

    const auto& shape = Config::bath_globalConfig::getInstace();
    Vector3 small = Vector3{1, 1, 1} * shape.exp_orgScale;
    Vector3 large = Vector3{1, 1, 1} * shape.exp_maxScale;
    // A reused bubble still has its old place and the scale of 0 from its last use. Both are set
    // before the animation starts.
    MoveOver(*bubble, followTrans);
    bubble->SetLocalScale(small);
    // The number of passes is cut to a whole number: 2 seconds in passes of 0.5 make 4, and 1.9
    // seconds make only 3. An odd number ends at the large size, from which onComplete hides the
    // bubble at once.
    Tween{.owner = bubble,
          .seconds = shape.exp_animDuration,
          .ease = Ease::InSine,
          .passes = int(shape.exp_expDuration / shape.exp_animDuration),
          .backAndForth = true,
          .onUpdate =
              [=](float t) {
                  bubble->SetLocalScale(small + (large - small) * t);
                  MoveOver(*bubble, followTrans);
              },
          .onComplete =
              [=] {
                  bubble->SetLocalScale({0, 0, 0});
                  // The pool may no longer exist by now, in which case there is nowhere to return
                  // the bubble to.
                  if (auto* pool = PoolManager::GetInstance()->IsBelongGameObjectPool(look))
                      pool->Delete(bubble);
                  // Comes last, when the bubble is already back, so that the next one of the group
                  // can use it.
                  if (endCB) endCB();
              }}
        .Start();
}

}

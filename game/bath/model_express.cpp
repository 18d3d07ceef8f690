/*
 * Appends a bubble request to the group of its queue, making the group on first use.
 */
#include "game/bath/model_express.h"

namespace Game {

void ModelExpress::AddRequest(ExpressionRequest quest) {
    std::shared_ptr<ExpressionGroup>& group = expRequestDict[quest.queueID];
    if (!group) group = std::make_shared<ExpressionGroup>();
    // Must happen before quest is moved into the queue.
    quest.place = quest.followTrans->Position();
    group->queue.Push(std::move(quest));
}

}

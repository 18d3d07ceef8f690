#include "game/bath/model_express.h"

namespace Game {

void ModelExpress::AddRequest(const ExpressionRequest& quest) {
    std::shared_ptr<ExpressionGroup>& group = expRequestDict[quest.queueID];
    if (!group) group = std::make_shared<ExpressionGroup>();
    group->queue.Push(quest);
}

}

/*
 * Fills the framework's pooled messages with their ID and payload, and describes them as text.
 */
#include "framework/messages.h"

#include "framework/follow_path.h"
#include "platform/text.h"

namespace Tessel {

void MessageInt::Init(int messageID, int val) {
    this->messageID = messageID;
    this->val = val;
}

std::string MessageInt::ToString() const { return Format("MessageInt val={0}", val); }

void MessageString::Init(int messageID, const std::string& str) {
    this->messageID = messageID;
    this->str = str;
}

std::string MessageString::ToString() const { return Format("MessageString str={0}", str); }

// Sets no ID, as the constructor already did. The message shares ownership of the path until
// OnDeathToPool drops it, after the last handler.
void MessageArrived::Init(std::shared_ptr<BehaviourFloat::FollowPath> followPath) {
    this->followPath = std::move(followPath);
}

// Reads through followPath and its pathPosList, so the message must be filled and not yet back in
// its pool.
std::string MessageArrived::ToString() const {
    return Format("MessageArrived isArrivedEnd={0}, nextPosIdx={1}, pathLen={2}",
                  followPath->isArrivedEnd, followPath->nextPosIdx,
                  int(followPath->pathPosList->size()));
}

void MessageArrivedEx::Init(int messageID,
                            std::shared_ptr<BehaviourFloat::BehaviourBase> followPath) {
    this->messageID = messageID;
    this->followPath = std::move(followPath);
}

std::string WanderArrived::ToString() const {
    return Format("WanderArrived entityID={0}", entityID);
}

}

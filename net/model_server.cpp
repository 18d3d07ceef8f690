/*
 * Lets queued requests go one at a time, paced by isFree and the time of the last one.
 */
#include "net/model_server.h"

#include "platform/clock.h"

namespace Game::GlobalData {

bool ModelServer::isNeedWait() const {
    constexpr double maxWaitSec = 5;
    return Clock::RealSeconds() - lastSend < maxWaitSec;
}

void ModelServer::Send() {
    if (sendQueue.Empty() || (!isFree && isNeedWait())) return;
    // Comes before the step, because the step itself may set isFree again.
    Hold();
    sendQueue.Pop()();
}

void ModelServer::Hold() {
    isFree = false;
    lastSend = Clock::RealSeconds();
}

}

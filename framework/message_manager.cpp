/*
 * Delivers queued messages to the handlers registered under their ID. Regist and UnRegist edit the
 * record lists, Send fills the queue, and Tick empties it through Execute, which then returns the
 * message to its pool or frees it. Unregistering only marks a record, so a handler may do it in
 * the middle of a delivery without shifting the list.
 */
#include "framework/message_manager.h"

#include "framework/messages.h"

namespace Tessel {

void MessageReceiver::UnRegistAll() {
    MessageManager::GetInstance()->gameMessageCenter.UnRegistAll(*this);
}

namespace MessageCenter {

void ActionMessageCenter::Regist(int messageID, const Handler& executor) {
    std::vector<ActionMessage>& records = executorDic[messageID];
    for (ActionMessage& record : records) {
        if (record.executor != executor) continue;
        if (!record.isVaild) ++executor.owner->handlerCount;
        record.isVaild = true;
        // Matters when a handler is registered again during the delivery that met it invalid: the
        // cleanup in Execute would otherwise erase the revived record.
        record.isLeaving = false;
        return;
    }
    records.push_back({executor});
    ++executor.owner->handlerCount;
}

void ActionMessageCenter::UnRegist(int messageID, const Handler& executor) {
    auto found = executorDic.find(messageID);
    if (found == executorDic.end()) return;
    for (ActionMessage& record : found->second) {
        if (!record.isVaild || record.executor != executor) continue;
        record.isVaild = false;
        --executor.owner->handlerCount;
    }
}

void ActionMessageCenter::UnRegistAll(MessageReceiver& owner) {
    for (auto& [messageID, records] : executorDic)
        for (ActionMessage& record : records)
            if (record.executor.receiverID == owner.receiverID) record.isVaild = false;
    owner.handlerCount = 0;
}

void ActionMessageCenter::Send(int messageID) {
    OnlyMessageID* message = OnlyMessageID::pool().New();
    message->Init(messageID);
    Send(*message);
}

void ActionMessageCenter::Tick() {
    while (!messages.Empty()) Execute(*messages.Pop());
}

void ActionMessageCenter::Execute(Message& message) {
    auto found = executorDic.find(message.messageID);
    if (found == executorDic.end()) {
        if (callbackNotFoundMessage) callbackNotFoundMessage(message.messageID);
        message.Discard();
        return;
    }
    std::vector<ActionMessage>& records = found->second;
    bool someLeave = false;
    try {
        // Handlers may add records, which are then called for this message too.
        for (std::size_t i = 0; i < records.size(); ++i) {
            if (records[i].isVaild) {
                // Copied because a handler may register another one for this ID, and the list may
                // then move its records while the call still runs.
                Handler executor = records[i].executor;
                executor(message);
            } else {
                records[i].isLeaving = someLeave = true;
            }
        }
    } catch (...) {
        // A throwing handler ends the delivery for those after it, and marked records stay until
        // the next message of this ID.
        message.Discard();
        throw;
    }
    message.Release();
    if (someLeave)
        std::erase_if(records, [](const ActionMessage& record) { return record.isLeaving; });
}

}
}

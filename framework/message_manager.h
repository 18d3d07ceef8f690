#pragma once

#include "framework/message.h"
#include "framework/message_receiver.h"
#include "framework/singleton.h"

#include <cassert>
#include <functional>
#include <unordered_map>
#include <vector>

namespace Tessel {

namespace MessageCenter {

// An operation bound to its owner. The same operation of the same owner is the same handler. Its
// parameter names the class of the message.
class Handler {
public:
    // Its type stands beside the operation, or g++ 12 would merge those of classes that have the
    // same name in anonymous namespaces of different files.
    template <auto Operation, class = decltype(Operation)>
    static Handler Of(MessageReceiver* owner) {
        return Handler(owner, CallerOf<Operation>(Operation));
    }

    void operator()(Message& message) const { call(*owner, message); }
    friend bool operator==(const Handler& a, const Handler& b) {
        return a.receiverID == b.receiverID && a.call == b.call;
    }

private:
    friend class ActionMessageCenter;

    using Call = void (*)(MessageReceiver& owner, Message& message);

    Handler(MessageReceiver* owner, Call call)
        : call(call), owner(owner), receiverID(owner->receiverID) {}

    template <auto Operation, class Class, class Kind>
    static Call CallerOf(void (Class::*)(Kind&)) {
        return [](MessageReceiver& owner, Message& message) {
            assert(dynamic_cast<Kind*>(&message) && "a handler takes another class of message");
            (static_cast<Class&>(owner).*Operation)(static_cast<Kind&>(message));
        };
    }

    Call call;
    MessageReceiver* owner;
    std::uint64_t receiverID;
};

// A handler in the list of its message ID.
struct ActionMessage {
    Handler executor;
    bool isVaild = true;     // false: it is not called, and leaves at the next message of its ID
    bool isLeaving = false;  // was met invalid, and not registered again since
};

// The queue of messages and the handlers by message ID.
class ActionMessageCenter {
public:
    void Regist(int messageID, const Handler& executor);
    void UnRegist(int messageID, const Handler& executor);
    void UnRegistAll(MessageReceiver& owner);
    void Send(Message& message) { messages.Push(&message); }
    void Send(int messageID);
    void Tick();

    // Is told the ID of a message that never had a handler.
    std::function<void(int messageID)> callbackNotFoundMessage;

private:
    void Execute(Message& message);

    Ring<Message*> messages;
    std::unordered_map<int, std::vector<ActionMessage>> executorDic;
};

}

// The message bus. Each frame begins with its Tick, which hands every message to the handlers of
// its ID in the order in which they registered, also the messages that are sent meanwhile.
//
//     void OnReply(BathService& reply);
//     MessageManager::GetInstance()->Regist<&BathGateModule::OnReply>(messageID, this);
class MessageManager : public Common::Singleton<MessageManager> {
public:
    void Init() override {}

    // Registering a handler twice changes nothing.
    template <auto Operation, class = decltype(Operation)>
    void Regist(int messageID, MessageReceiver* owner) {
        gameMessageCenter.Regist(messageID, MessageCenter::Handler::Of<Operation>(owner));
    }
    template <auto Operation, class = decltype(Operation)>
    void UnRegist(int messageID, MessageReceiver* owner) {
        gameMessageCenter.UnRegist(messageID, MessageCenter::Handler::Of<Operation>(owner));
    }

    // Queues a message, or a bare one with only an ID. All of them wait for the next Tick.
    void Send(MessageCenter::Message& message, bool immediately = true) {
        (void)immediately;
        gameMessageCenter.Send(message);
    }
    void Send(int messageID, bool immediately = true) {
        (void)immediately;
        gameMessageCenter.Send(messageID);
    }

    void Tick() { gameMessageCenter.Tick(); }

    void SetCallbackNotFoundMessage(std::function<void(int messageID)> callback) {
        gameMessageCenter.callbackNotFoundMessage = std::move(callback);
    }

private:
    friend class MessageReceiver;

    MessageCenter::ActionMessageCenter gameMessageCenter;
};

}

#pragma once

#include <cstdint>

namespace Tessel {

namespace MessageCenter {
class Handler;
class ActionMessageCenter;
}

// An owner of message handlers. Its number is counted up and never given again, so that a handler
// record that outlives its owner is not taken for one of a newcomer at the same address.
class MessageReceiver {
public:
    MessageReceiver() : receiverID(++lastReceiverID) {}
    MessageReceiver(const MessageReceiver&) : MessageReceiver() {}
    MessageReceiver& operator=(const MessageReceiver&) { return *this; }

    void UnRegistAll();  // takes back all its handlers

protected:
    ~MessageReceiver() {
        if (handlerCount) UnRegistAll();
    }

private:
    friend class MessageCenter::Handler;
    friend class MessageCenter::ActionMessageCenter;

    static inline std::uint64_t lastReceiverID = 0;

    const std::uint64_t receiverID;
    int handlerCount = 0;  // handlers that are registered now
};

}

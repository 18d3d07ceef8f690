#pragma once

#include "framework/message_receiver.h"

namespace Tessel::MessageCenter {
class Message;
}

namespace Game {

class StateBather;

// Brings every message for a bather to the state it is in. If the states listened themselves, each
// of the hundreds of answers a second would go round to all bathers.
class BatherMail : public Tessel::MessageReceiver {
public:
    void Open();
    void Close();

private:
    using Message = Tessel::MessageCenter::Message;

    void OnArrived(Message& message);
    void OnBatherFinishInBathPool(Message& message);
    void OnReply(Message& message);
    // Somebody left the head of a queue: all who wait there hear of it.
    void OnAdmission(Message& message);
    void OnAddBuffSucceed(Message& message);
};

}

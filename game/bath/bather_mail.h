#pragma once

#include "framework/message_receiver.h"
#include "game/core/game_messages.h"

namespace Game {

// Brings every message for a bather to the state it is in. If the states listened themselves, each
// of the hundreds of answers a second would go round to all bathers.
class BatherMail : public Tessel::MessageReceiver {
public:
    void Open();
    void Close();

private:
    void OnArrived(Tessel::MessageArrived& message);
    void OnBatherFinishInBathPool(Tessel::MessageInt& message);
    void OnReply(MessageCenter::BathService& reply);
    // Somebody left the head of a queue: all who wait there hear of it.
    void OnAdmission(MessageCenter::BathService& admission);
};

}

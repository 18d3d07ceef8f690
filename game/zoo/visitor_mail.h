#pragma once

#include "framework/message_receiver.h"
#include "game/zoo/zoo_messages.h"

namespace Game {

// Brings every message for a visitor to the state it is in. If the states listened themselves, each
// of the many answers would go round to all visitors.
class VisitorMail : public Tessel::MessageReceiver {
public:
    void Open();
    void Close();
};

}

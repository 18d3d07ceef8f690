#pragma once

#include "framework/message_manager.h"

#include <string>

// Writes down the messages of some IDs, one a line.
struct Listener : Tessel::MessageReceiver {
    explicit Listener(std::initializer_list<int> messageIDs) {
        for (int id : messageIDs)
            Tessel::MessageManager::GetInstance()->Regist<&Listener::On>(id, this);
    }
    void On(Tessel::MessageCenter::Message& message) {
        seen += std::to_string(message.messageID) + " " + message.ToString() + "\n";
    }
    std::string seen;
};

// Delivers what waits on the bus.
inline void Drain() { Tessel::MessageManager::GetInstance()->Tick(); }

#pragma once

#include "framework/message_receiver.h"
#include "framework/tick_base.h"

#include <memory>

namespace Game {

enum class ModuleType : int { Scene = 1, Global = 2 };

// A piece of game logic that is ticked: the gate, the command centre, the tutorial relay. It
// registers its message handlers in Init; when its set is released they are taken back for it. Its
// Tick asks CouldRun first. Callbacks that may outlive the scene keep their module by
// shared_from_this.
class GameModule : public Tessel::TickBase,
                   public Tessel::MessageReceiver,
                   public std::enable_shared_from_this<GameModule> {
public:
    GameModule(int orderID, ModuleType moduleType) : orderID(orderID), moduleType(moduleType) {}

    virtual void Init() = 0;
    virtual void Release() {}

    int orderID;  // lower ones tick first
    ModuleType moduleType;
};

}

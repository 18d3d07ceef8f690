#pragma once

#include "game/core/game_module.h"

namespace Tessel::MessageCenter {
class Message;
}

namespace Game {

namespace MessageCenter {
struct AdWatchComplete;
}

enum class PenguinTaskType : int;

// Leads the player through the chain of penguin tasks: counts what they ask for, shows when one is
// done and goes on to the next when its reward was taken.
class PenguinTaskModule : public GameModule {
public:
    explicit PenguinTaskModule(int orderID) : GameModule(orderID, ModuleType::Scene) {}
    void Init() override;
    void Tick(int) override {}

private:
    void SendRedPoint();
    void Count(PenguinTaskType type);
    void OnProgress(Tessel::MessageCenter::Message& message);
    void OnCounted(Tessel::MessageCenter::Message& message);
    void OnAdWatchComplete(MessageCenter::AdWatchComplete& message);
    void OnCompletePenguinTask(Tessel::MessageCenter::Message& message);

    // Dormant: not used by the zoo as it is.

public:
    static int currTaskID();
    static void currTaskID(int taskID);
};

}

#pragma once

#include "framework/messages.h"
#include "game/core/game_module.h"
#include "game/zoo/zoo_messages.h"

namespace Game {

class StateVisitor;

// Ticks everybody who moves in the zoo; the last of its modules.
//
// It also brings every message for a visitor to the state it is in. If the states listened
// themselves, each of the many answers would go round to all visitors.
class MoveZooEntitiesModule : public GameModule {
public:
    explicit MoveZooEntitiesModule(int orderID) : GameModule(orderID, ModuleType::Scene) {}
    void Init() override;
    void Release() override { Stop(); }
    void Tick(int deltaTimeMS) override;

private:
    // An answer goes to the visitor that asked.
    template <auto Take>
    void Bring();
    template <auto Take, class Reply>
    void Deliver(Reply& reply);

    template <void (StateVisitor::*Take)()>
    void TellAll(Tessel::MessageCenter::Message& message);

    void OnArrived(Tessel::MessageArrived& message);
    void OnForwardOneStepInEntryGateQueue(MessageCenter::BroadcastForwardOneStepInQueue& broadcast);

    // Dormant: not used by the zoo as it is.
    void OnForwardOneStepInExitGateQueue(
        MessageCenter::BroadcastForwardOneStepInExitGateQueue& broadcast);
};

}

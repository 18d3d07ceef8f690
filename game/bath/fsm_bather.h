#pragma once

#include "framework/fsm_machine.h"
#include "game/bath/bather_state.h"
#include "game/bath/entity_bather.h"
#include "game/core/game_messages.h"

namespace Game {

class FSMBather : public Tessel::FSMMachine {
public:
    explicit FSMBather(EntityBather* ownerEntity) : ownerEntity(ownerEntity) {}
    void Release() override;

    EntityBather* ownerEntity;
};

// A phase of a visit. Each bather has one object of every state, which serves all its visits, so
// Enter starts afresh.
//
// What a bather is told reaches only the state it is in. These calls set flags, start walks and
// send messages; the change of state follows at the bather's next tick.
class StateBather : public Tessel::FSMState {
public:
    StateBather(int stateName, FSMBather* fsm) : FSMState(stateName, fsm), fsm(fsm) {}
    void Tick(int) override {}
    void AddAllConvertCond() override {}

    virtual void OnArrived() {}  // its walk is over
    // An answer of the command centre. In a queue it may be for somebody else: one that was
    // admitted.
    virtual void OnReply(const MessageCenter::BathService&) {}
    virtual void OnBatherFinishInBathPool() {}  // a newcomer has taken its pool slot
    virtual void OnAddSpeedBuff() {}

    FSMBather* fsm;

protected:
    EntityBather& bather() const { return *fsm->ownerEntity; }
    // Asks the command centre.
    void Send(int messageID, int buildingID, TypeQueue typeQueue, int idx) const;
};

}

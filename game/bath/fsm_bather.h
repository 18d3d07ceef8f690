#pragma once

#include "framework/fsm_machine.h"
#include "game/bath/bather_state.h"
#include "game/bath/entity_bather.h"
#include "game/core/alarm.h"
#include "game/core/game_messages.h"

namespace Game {

namespace GlobalData {
struct BathLogicToGuide;
}

class StateBather;

class FSMBather : public Tessel::FSMMachine {
public:
    explicit FSMBather(EntityBather* ownerEntity) : ownerEntity(ownerEntity) {}
    void Release() override;

    StateBather* CurrentState() const;  // or none

    EntityBather* ownerEntity;
};

// A phase of a visit. Each bather has one object of every state, which serves all its visits, so
// Enter starts afresh.
//
// What a bather is told reaches only the state it is in. These calls start walks, send messages and
// name the next state, which follows at the bather's next tick.
class StateBather : public Tessel::FSMState {
public:
    StateBather(int stateName, FSMBather* fsm) : FSMState(stateName, fsm), fsm(fsm) {}
    void Tick(int) override {}

    // How long the state has nothing to do by itself.
    virtual int RestMS() { return Forever; }

    virtual void OnArrived() {}  // its walk is over
    // An answer of the command centre. In a queue it may be for somebody else, who was admitted.
    virtual void OnReply(const MessageCenter::BathService&) {}
    virtual void OnBatherFinishInBathPool() {}  // a newcomer has taken its pool slot
    virtual void OnAddSpeedBuff() {}

    FSMBather* fsm;

protected:
    EntityBather& bather() const { return *fsm->ownerEntity; }
    // Asks the command centre for its bather.
    void Send(int messageID, int buildingID, TypeQueue typeQueue, int idx) const;

    // What only the first bather does, for the tutorial; the flags remember it.
    static GlobalData::BathLogicToGuide& Guide();
    static bool IsFirstStage();
    void Trace(bool& isDone, int number) const;           // lets the camera follow it
    static void TellGuide(bool& isDone, int buildingID);  // reached a building
};

}

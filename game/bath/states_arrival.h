#pragma once

#include "game/bath/state_bather_waiting.h"
#include "platform/scene.h"

// The states that bring a bather from the gate into the pool, and the one that takes it home.
namespace Game {

// Walks from the gate to the changing room.
class StateBatherEnterBathCenter : public StateBather {
public:
    static constexpr int ID = BatherState::EnterBathCenter;
    using StateBather::StateBather;
    void Enter(int preStateName) override;
    void OnArrived() override;
};

// Asks for a locker. Without one it goes home at once.
class StateBatherBathHouseHold : public StateBather {
public:
    static constexpr int ID = BatherState::BathHouseHold;
    using StateBather::StateBather;
    void Enter(int preStateName) override;
    void OnReply(const MessageCenter::BathService& reply) override;
};

// Queues before the changing room.
class StateBatherBathHouseWaitQueue : public StateBatherWaiting {
public:
    static constexpr int ID = BatherState::BathHouseWaitQueue;
    using StateBatherWaiting::StateBatherWaiting;
    void Enter(int preStateName) override;
    void OnReply(const MessageCenter::BathService& reply) override;

protected:
    const GlobalData::ModelQueue& Queue() const override;
    Vector3 QueuePlace(int place) const override;
    void OnReachedPlace(bool isFirstTime) override;
    void Ask() override;
};

// Reserves a pool slot, changes into its swimsuit and walks to the slot.
class StateBatherInBathHouse : public StateBather {
public:
    static constexpr int ID = BatherState::InBathHouse;
    using StateBather::StateBather;
    void Enter(int preStateName) override;
    void Leave() override;
    void Tick(int deltaTimeMS) override;
    int RestMS() override { return waitCD.LeftMS(); }
    void OnArrived() override;
    void OnReply(const MessageCenter::BathService& reply) override;
    void OnBatherFinishInBathPool() override;

    Alarm waitCD;                  // until it has changed
    bool isDoChangeCloth = false;  // it has, and is on its way to the pool
    Ref<SceneObject> eff;          // fog around it

private:
    void FinishChangeCloth();
};

// Walks out and is gone.
class StateBatherLeaveBathCenter : public StateBather {
public:
    static constexpr int ID = BatherState::LeaveBathCenter;
    using StateBather::StateBather;
    void Enter(int preStateName) override;
    void OnArrived() override;
};

}

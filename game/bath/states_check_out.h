#pragma once

#include "game/bath/service_countdown.h"
#include "game/bath/state_bather_waiting.h"

// The states that dress a bather and let it pay.
namespace Game {

// Changes back into street clothes and walks to the counters. Who took no service pays nothing and
// leaves from here.
class StateBatherChangeCloth : public StateBather {
public:
    static constexpr int ID = BatherState::ChangeCloth;
    using StateBather::StateBather;
    void Enter(int preStateName) override;
    void Leave() override;
    void Tick(int deltaTimeMS) override;
    int RestMS() override { return waitCD.LeftMS(); }
    void OnArrived() override;

    Ref<SceneObject> eff;  // fog around it
    Alarm waitCD;

private:
    void CDFinishCallback();
};

// Is told a counter and walks to it.
class StateBatherCheckOutHold : public StateBather {
public:
    static constexpr int ID = BatherState::CheckOutHold;
    using StateBather::StateBather;
    void Enter(int preStateName) override;
    void OnArrived() override;
    void OnReply(const MessageCenter::BathService& reply) override;
};

// Queues before a counter. Who finds the queue full waits out of sight at its end until there is a
// place.
class StateBatherCheckOutWaitQueue : public StateBatherWaiting {
public:
    static constexpr int ID = BatherState::CheckOutWaitQueue;
    using StateBatherWaiting::StateBatherWaiting;
    void Enter(int preStateName) override;
    void OnReply(const MessageCenter::BathService& reply) override;

    std::vector<int> intList;

protected:
    const GlobalData::ModelQueue& Queue() const override;
    Vector3 QueuePlace(int place) const override;
    void OnReachedPlace(bool isFirstTime) override;
    void Ask() override;

private:
    void HideBehindQueue();
    void ShowInQueue(int place);
    void PlayExp();
};

// Stands at the counter and pays for all it took.
class StateBatherCheckOut : public StateBather {
public:
    static constexpr int ID = BatherState::CheckOut;
    using StateBather::StateBather;
    void Enter(int preStateName) override;
    void Leave() override;
    void Tick(int deltaTimeMS) override;
    int RestMS() override { return waitCD.RestMS(); }
    void OnArrived() override;
    void OnReply(const MessageCenter::BathService& reply) override;
    void OnAddSpeedBuff() override { waitCD.isTriggerCDSpeedBuff = true; }

    ServiceCountdown waitCD;

private:
    void Pay();
};

}

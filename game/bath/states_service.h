#pragma once

#include "game/bath/service_countdown.h"
#include "game/bath/state_bather_waiting.h"

#include <algorithm>

class Animation;

// The states that lead a bather out of the pool and through the services.
namespace Game {

// Lies in the pool until a newcomer takes its slot, but two seconds at least: the newcomer has yet
// to change and to come.
class StateBatherInBathPool : public StateBather {
public:
    static constexpr int ID = BatherState::InBathPool;
    using StateBather::StateBather;
    static constexpr int ShortestMS = 2000;
    void Enter(int preStateName) override;
    void Tick(int deltaTimeMS) override;
    int RestMS() override { return leaveCD.LeftMS(); }
    void OnBatherFinishInBathPool() override;

    Alarm bathedCD;  // until it has bathed long enough
    Alarm leaveCD;   // until it makes way for the newcomer
};

// Asks for the least busy service that it has not taken and goes there. When there is none it goes
// to the changing room.
class StateBatherServiceHold : public StateBather {
public:
    static constexpr int ID = BatherState::ServiceHold;
    using StateBather::StateBather;
    void Enter(int preStateName) override;
    void OnArrived() override;
    void OnReply(const MessageCenter::BathService& reply) override;

    bool isGotoChangeClothLeft = false;
    int holdBuildingID = Tessel::Const::Invalid_Int;  // the service that expects it
};

// Queues before a service.
class StateBatherSerivceWaitQueue : public StateBatherWaiting {
public:
    static constexpr int ID = BatherState::ServiceWaitQueue;
    using StateBatherWaiting::StateBatherWaiting;
    void Enter(int preStateName) override;
    void OnReply(const MessageCenter::BathService& reply) override;

protected:
    const GlobalData::ModelQueue& Queue() const override;
    Vector3 QueuePlace(int place) const override;
    void OnReachedPlace(bool isFirstTime) override;
    void Ask() override;
};

// Takes its seat, is served and walks out. In the shower it undresses before and dries after.
class StateBatherInService : public StateBather {
public:
    static constexpr int ID = BatherState::InService;
    using StateBather::StateBather;
    void Enter(int preStateName) override;
    void Leave() override;
    void Tick(int deltaTimeMS) override;
    int RestMS() override {
        return std::min({serviceCD.RestMS(), nakedCD.LeftMS(), swimCD.LeftMS()});
    }
    void OnArrived() override;
    void OnReply(const MessageCenter::BathService& reply) override;
    void OnAddSpeedBuff() override { serviceCD.isTriggerCDSpeedBuff = true; }

    ServiceCountdown serviceCD;
    Alarm nakedCD;
    Alarm swimCD;
    bool isDoService = false;    // sits down, or has sat
    Ref<SceneObject> eff;        // fog or water on it
    Ref<Animation> anim;         // the masseur
    Ref<SceneObject> showerEff;  // what the seat shows while it is in use

private:
    void SitDown();
    void RunServiceCD();
    void ServiceCDFinishCB();
    void NakedCDFinishCB();
    void SwimCDFinishCB();
    void SendApplyFinishService();
};

}

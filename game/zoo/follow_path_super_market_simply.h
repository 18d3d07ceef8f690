#pragma once

#include "framework/fsm_machine.h"
#include "game/zoo/planned_drive.h"
#include "game/zoo/zoo_messages.h"

namespace Game {

namespace Path::StraightLine {
struct GroundParingSpacePathUnit;
}

class EntityGroundParkingCar;
class FollowPathSuperMarketSimply;
class StateFollowPathSuperMarketSimply;

struct FollowPathSuperMarketSimplyState {
    enum ID : int { InParkingSpace = 0, StayParking = 1, OutParkingSpace = 2 };
};

class FSMFollowPathSuperMarketSimply : public Tessel::FSMMachine {
public:
    explicit FSMFollowPathSuperMarketSimply(FollowPathSuperMarketSimply* owner) : owner(owner) {}
    void Release() override;
    StateFollowPathSuperMarketSimply* CurrentState() const;  // or none

    FollowPathSuperMarketSimply* owner;
};

// Drives a car into its parking space, lets it stand there until somebody has come back to it,
// backs it out and drives it home. At the end of each way its state says how it goes on.
class FollowPathSuperMarketSimply : public PlannedDrive, public Tessel::MessageReceiver {
public:
    using PlannedDrive::Init;
    void Init(Tessel::EntityFloat::EntityMovable* ownerEntity, int groupID, int idx,
              Tessel::BehaviourFloat::PathPosList pathPosList, Vector3 orgPos, int nextPosIdx,
              float speed) override;
    void Release() override;
    void Tick(int deltaTimeMS) override;
    void Run() override;
    void Stop() override;
    void WhenArrivedEndPos() override;  // also called while the car stands at the end

    int RestMS() override;  // a parked car waits until it is called

    std::unique_ptr<FSMFollowPathSuperMarketSimply> fsm;

private:
    void AddState();
    void OnBroadcastLetGroundParingCarLeave(MessageCenter::MessageGroundParkingSpace& space);
};

class StateFollowPathSuperMarketSimply : public Tessel::FSMState {
public:
    StateFollowPathSuperMarketSimply(int stateName, FSMFollowPathSuperMarketSimply* fsm)
        : FSMState(stateName, fsm), fsm(fsm) {}
    void Tick(int) override {}
    virtual void WhenArrivedEnd() {}

    FSMFollowPathSuperMarketSimply* fsm;

protected:
    FollowPathSuperMarketSimply& follower() const { return *fsm->owner; }
    EntityGroundParkingCar& car() const;
};

class StateFollowPathSuperMarketSimply_InParkingSpace : public StateFollowPathSuperMarketSimply {
public:
    static constexpr int ID = FollowPathSuperMarketSimplyState::InParkingSpace;
    using StateFollowPathSuperMarketSimply::StateFollowPathSuperMarketSimply;
    void Enter(int preStateName) override;
    void WhenArrivedEnd() override { GoOnTo(FollowPathSuperMarketSimplyState::StayParking); }
};

// The driver gets out.
class StateFollowPathSuperMarketSimply_StayParking : public StateFollowPathSuperMarketSimply {
public:
    static constexpr int ID = FollowPathSuperMarketSimplyState::StayParking;
    using StateFollowPathSuperMarketSimply::StateFollowPathSuperMarketSimply;
    void Enter(int preStateName) override;
};

// Backs out into the lane, which frees the space, and drives home.
class StateFollowPathSuperMarketSimply_OutParkingSpace : public StateFollowPathSuperMarketSimply {
public:
    static constexpr int ID = FollowPathSuperMarketSimplyState::OutParkingSpace;
    using StateFollowPathSuperMarketSimply::StateFollowPathSuperMarketSimply;
    void Enter(int preStateName) override;
    void WhenArrivedEnd() override;

    bool isFinishedBack = false;

private:
    Path::StraightLine::GroundParingSpacePathUnit& Ways() const;  // of its space
    void Drive(const Tessel::BehaviourFloat::PathPosList& path,
               const PlannedDrive::CtrList& corners, bool isForward);
};

}

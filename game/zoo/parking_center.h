#pragma once

#include "framework/messages.h"
#include "game/core/game_messages.h"
#include "game/core/game_module.h"
#include "game/zoo/parking_prices.h"
#include "game/zoo/zoo_cars.h"
#include "game/zoo/zoo_messages.h"

#include <vector>

namespace Game {

enum class ParkingSpaceState : int {
    Free = 0,
    BeLocked = 1,  // a car is on its way into it, or somebody is on the way to its car
    Parking = 2,   // a car stands there and waits for whoever comes back
};

// One space of the ground car park.
class ParkingSpace {
public:
    ParkingSpace(int groupID, int idx) : groupID(groupID), idx(idx) {}

    bool IsFree() const { return spaceState == ParkingSpaceState::Free; }
    bool IsParking() const { return spaceState == ParkingSpaceState::Parking; }
    void SetFree();
    void SetBeLocked() { spaceState = ParkingSpaceState::BeLocked; }
    void SetBeLocked(EntityGroundParkingCar* car);
    void SetParking() { spaceState = ParkingSpaceState::Parking; }

    int groupID;
    int idx;  // in its group
    EntityGroundParkingCar* parkingCar = nullptr;
    ParkingSpaceState spaceState = ParkingSpaceState::Free;
};

class GroupParkingSpace {
public:
    GroupParkingSpace(int groupID, int numParkingSpace);
    ParkingSpace* GetFreeParingSpace();  // the first one, or none
    ParkingSpace* GetParkingSpace();     // the first with a waiting car, or none
    ParkingSpace* GetSpace(int idx) { return &parkingspaces.at(std::size_t(idx)); }

    int groupID;
    std::vector<ParkingSpace> parkingspaces;

    // Dormant: not used by the zoo as it is.
    void Release() { parkingspaces.clear(); }
};

// All spaces on the ground. They fill up from the first one on.
class GroundParking {
public:
    void Init();
    void AddGroups(int count);  // up to so many
    ParkingSpace* GetFreeParkingSpace();
    ParkingSpace* GetParkingSpace();
    ParkingSpace* GetSpace(int groupID, int idx);  // none in an unknown group
    void Release() { groupParkingSpaceDic.clear(); }

    std::vector<GroupParkingSpace> groupParkingSpaceDic;  // by ID
};

// Brings visitors by car and takes them home. While there is room a car comes every interval: into
// a space on the ground, or, once those are full, out of sight below it. A visitor who leaves is
// told which of the two its car is in; any car will do.
class ParkingCenter : public GameModule, public ParkingPrices {
public:
    using ParkingPrices::GetParkingSpace;

    explicit ParkingCenter(int orderID) : GameModule(orderID, ModuleType::Scene) {}
    void Init() override;
    void Release() override;
    void Tick(int deltaTimeMS) override;

    void OnLoadZooSceneFinished();  // begins with the sign that the scene has

    GroundParking groundParking;
    int enterCarAccumulativeTime = 0;  // ms towards the next car; below 0 after the first one
    int enterCarSpawnInterval = 0;     // ms
    int numMaxParking = 0;
    // Cars that came, or are coming, and that nobody has left with yet.
    int numGroundParkingCar = 0;
    int numUnderParkingCar = 0;
    bool isSpawnEnterCar = false;  // the first car has come
    int numShowParking = 0;        // free places on the sign
    int sceneID = 0;

private:
    void OnLetGroundParingCarLeave(MessageCenter::MessageGroundParkingSpace& message);
    void OnVisitorWhereLeaveFromApply(MessageCenter::VisitorWhereLeaveFromApply& message);
    void OnParkingCarInGroundParking(MessageCenter::MessageGroundParkingSpace& message);
    void OnArrivedRightAngle(Tessel::MessageArrivedEx& message);
    void OnSpawnVisitorCarLeaveZoo(Tessel::MessageCenter::Message& message);
    void OnDirectMinusOneUnderParkingNum(Tessel::MessageCenter::Message& message);
    void OnBroadcastOpenNewLittleZoo(Tessel::MessageCenter::Message& message);

    ParkingSpace& SpaceOf(const MessageCenter::MessageGroundParkingSpace& message);
    void TickEnterCar(int deltaTimeMS);
    void SpawnVisitorCar(EntityFuncType funcType);
    void SpawnInGroundParkingCar(EntityFuncType funcType, ParkingSpace& space);

    void CalcEnterCarSpawnInterval();
    void CalcMaxParkingNum();
    void Grow();  // to the capacity that the zoo has now
    void InitParkingNumObject();
    void ShowLeftParkingNum(int num);

    Ref<SceneObject> parkingCarNum0;  // digits of the sign: ones
    Ref<SceneObject> parkingCarNum1;  // tens
    int lastParkingCarNum0 = 0;
    int lastParkingCarNum1 = 0;

    // Dormant: not used by the zoo as it is.

public:
    // The first range that holds a level; each ends with its mark.
    static int FindLevelRangIndex(const std::vector<int>& levels, int level);
    static void LoadParkingScene(int idx);  // the look of the car park

private:
    void OnBroadcastParkingSpaceLevelOfPlayerData(
        MessageCenter::BroadcastValueOfPlayerData& message);
    void OnBroadcastParkingCoolingLevelOfPlayerData(Tessel::MessageCenter::Message& message);
};

}

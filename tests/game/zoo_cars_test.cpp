/*
 * Runs the car park of the zoo over its loaded scene in steps of 20 ms. The fixture prepares save,
 * paths and scene before it adds the module. Play ticks messages, modules and entities in that
 * order and has WatchWheels check the cars after each step. The tests send the messages of
 * visitors and parking spaces, and read the outcome from the module's counters, from the digits on
 * the sign and from the text that a listener gathers.
 */
#include "game/core/entity_manager.h"
#include "game/core/game_modules.h"
#include "game/core/global_data_manager.h"
#include "game/zoo/follow_path_super_market_simply.h"
#include "game/zoo/parking_center.h"
#include "game/zoo/player_data.h"
#include "game/zoo/zoo_game_scene_data.h"
#include "game/zoo/zoo_paths.h"
#include "platform/assets.h"
#include "tables/zoo/global.h"
#include "tests/game/listener.h"

#include <gtest/gtest.h>

using namespace Game;
using Game::MessageCenter::GameMessageDefine;
using Game::MessageCenter::MessageGroundParkingSpace;

namespace {

// A car park whose drivers walk off and never come back by themselves.
struct ZooCars : testing::Test {
    ZooCars() {
        Hub().playerData->playerZoo.SetDefaultPenguinLittleZooData(0);
        AddZooPaths();
        // The sign and the other objects looked up by path belong to this scene, so it has to be
        // loaded before they are needed.
        auto load = SceneFiles::Load(Config::globalConfig::getInstace().ZooSceneName);
        while (!load->Done()) Scenes::Frame(0.016f);
        parking = std::make_shared<ParkingCenter>(0);
        modules.AddMoudle(parking);
        modules.Run();
    }

    void Play(int seconds) {
        // Fifty steps make a second. Neither the clock nor the scene is stepped here.
        for (int ms = 0; ms < seconds * 1000; ms += 20) {
            Tessel::MessageManager::GetInstance()->Tick();
            modules.Tick(20);
            EntityManager::GetInstance()->Tick(20);
            WatchWheels();
        }
    }
    void Drain() { Tessel::MessageManager::GetInstance()->Tick(); }
    // Puts the time gathered for the next car a billion milliseconds, over eleven days, below
    // zero, so no further car is due within a test.
    void NoMoreCars() { parking->enterCarAccumulativeTime = -1'000'000'000; }

    // Somebody leaves the zoo and asks for its car.
    void Leave(int entityID) {
        MessageCenter::VisitorWhereLeaveFromApply::Send(entityID);
        Drain();
    }
    int Sign() {
        auto digit = [](const std::string& path) {
            Ref<SceneObject> digits = SceneObject::Find(path);
            // The index of the active child is the digit. None leaves -1 and several give 100, so
            // a broken display cannot pass for a proper number: 4 and 8 read as 48, two active
            // tens as 1000 or more.
            int shown = -1;
            for (int i = 0; i < digits->ChildCount(); ++i)
                if (digits->Child(i)->Active()) shown = shown < 0 ? i : 100;
            return shown;
        };
        return digit("damen/parking_01/shiwei") * 10 + digit("damen/parking_01/gewei");
    }
    // Empties the text as it hands it over, so each call gives what came since the last one.
    std::string Heard() { return std::exchange(visitors.seen, ""); }
    static std::size_t Driving() {
        return EntityManager::GetInstance()->GetEntityMovables().size();
    }

    // Cars roll the way they stand, forwards or back, and none leaps.
    void WatchWheels() {
        std::map<int, std::pair<Vector3, Vector3>> now;
        for (const auto& [entityID, car] : EntityManager::GetInstance()->GetEntityMovables()) {
            const auto [place, ahead] = now[entityID] = {car->position(), car->forward()};
            const auto last = seen.find(entityID);
            // A car that was not there a step ago has nothing to be compared with.
            if (last == seen.end()) continue;
            const Vector3 way = place - last->second.first;
            // At 25 units a second a step of 20 ms covers 0.5, and the limit leaves a tenth more.
            EXPECT_LT(way.Length(), 0.55f) << "25 a second; at " << place.x << " " << place.z;
            // Compares the way with its part along the heading. The absolute value lets cars back
            // out, and the 0.01 keeps tiny steps from failing.
            EXPECT_LE(way.Length() * 0.95f, std::abs(Dot(way, ahead)) + 0.01f)
                << "slides aside at " << place.x << " " << place.z;
            // A product of 0.95 allows a turn of about 18 degrees in one step.
            EXPECT_GT(Dot(ahead, last->second.second), 0.95f)
                << "turns on the spot at " << place.x << " " << place.z;
        }
        // Cars that have gone are dropped here, so one that comes back later is not measured
        // against its old place.
        seen = std::move(now);
    }

    GameModules modules;
    std::map<int, std::pair<Vector3, Vector3>> seen;  // place and heading a frame ago
    std::shared_ptr<ParkingCenter> parking;
    Listener visitors{GameMessageDefine::SpawnVisitorFromCar,
                      GameMessageDefine::SpawnVisitorFromGroundParking,
                      GameMessageDefine::VisitorWhereLeaveFromReply};
};

TEST_F(ZooCars, ParkOnTheGroundUntilSomebodyComesBack) {
    modules.Tick(20);
    EXPECT_EQ(parking->numGroundParkingCar, 1) << "the first one comes at once";
    EXPECT_EQ(parking->enterCarSpawnInterval, 2400);
    // The first car is charged a whole interval although 20 ms have passed, which leaves -2380.
    EXPECT_EQ(parking->enterCarAccumulativeTime, 20 - 2400);
    NoMoreCars();
    ParkingSpace& space = *parking->groundParking.GetSpace(0, 0);
    EntityGroundParkingCar& car = *space.parkingCar;
    // The space is taken as soon as its car sets out, but the sign counts down when the car has
    // parked.
    EXPECT_EQ(space.spaceState, ParkingSpaceState::BeLocked);
    EXPECT_EQ(Sign(), 48);

    Play(30);
    EXPECT_TRUE(space.IsParking());
    EXPECT_EQ(Sign(), 47);
    EXPECT_EQ(Heard(),
              "10004 SpawnVisitorFromGroundParking stage=1 funcType=103 groupID=0 idx=0\n");
    const Vector3 place = car.position();
    EXPECT_LT((place - car.followPath->pathPosList->back()).Length(), 0.6f);
    Play(10);
    EXPECT_EQ(car.position(), place);

    Leave(7);
    EXPECT_EQ(Heard(),
              "10066 VisitorWhereLeaveFromReply entityID=7 isFromGround=True groupID=0 idx=0\n");
    // The count drops with the answer to the visitor, while the car still stands in its space
    // until it is told to leave.
    EXPECT_EQ(parking->numGroundParkingCar, 0);
    // Names the second space of the group, so the car in the first must not move.
    MessageGroundParkingSpace::Send(GameMessageDefine::BroadcastLetGroundParingCarLeave, 0, 1);
    Play(1);
    EXPECT_EQ(car.position(), place) << "another space";
    MessageGroundParkingSpace::Send(GameMessageDefine::BroadcastLetGroundParingCarLeave, 0, 0);
    Play(1);
    EXPECT_FALSE(car.position() == place);
    EXPECT_TRUE(space.IsFree()) << "as soon as it has backed out";
    EXPECT_EQ(Sign(), 48);
    Play(30);
    EXPECT_EQ(Driving(), 0u);
    EXPECT_EQ(car.position(), Tessel::Const::Invisible_Postion);

    // Keeps the pointer to the list and not its points, so the check at the end asks for the very
    // same list.
    const auto way = car.followPath->pathPosList;
    // A full interval is gathered, so a car is due at once.
    parking->enterCarAccumulativeTime = parking->enterCarSpawnInterval;
    Play(1);
    EXPECT_EQ(space.parkingCar, &car) << "recycled";
    NoMoreCars();
    Play(30);
    EXPECT_TRUE(space.IsParking());
    Leave(8);
    MessageGroundParkingSpace::Send(GameMessageDefine::BroadcastLetGroundParingCarLeave, 0, 0);
    Play(30);
    EXPECT_EQ(car.followPath->pathPosList, way) << "the ways of a space are built once";
    EXPECT_EQ(Driving(), 0u);
}

TEST_F(ZooCars, EverySpaceIsReachedAndLeft) {
    // Eight groups of six spaces make 48. One car each half second needs 24 seconds for them, and
    // the rest of the minute lets them park and would show a car too many.
    parking->numMaxParking = 48;
    parking->enterCarSpawnInterval = 500;
    Play(60);
    int parked = 0;
    for (GroupParkingSpace& group : parking->groundParking.groupParkingSpaceDic)
        for (ParkingSpace& space : group.parkingspaces) {
            parked += space.IsParking();
            EXPECT_LT(
                (space.parkingCar->position() - space.parkingCar->followPath->pathPosList->back())
                    .Length(),
                0.6f)
                << space.groupID << " " << space.idx;
        }
    EXPECT_EQ(parked, 48);
    EXPECT_EQ(Sign(), 0);
    EXPECT_EQ(parking->numGroundParkingCar, 48) << "and not one more";
    NoMoreCars();
    // All the messages go out before the next step, so the whole ground is told to leave at once.
    for (int group = 0; group < 8; ++group)
        for (int idx = 0; idx < 6; ++idx)
            MessageGroundParkingSpace::Send(GameMessageDefine::BroadcastLetGroundParingCarLeave,
                                            group, idx);
    Play(60);
    EXPECT_EQ(Driving(), 0u);
    EXPECT_EQ(Sign(), 48);
}

TEST_F(ZooCars, GoOutOfSightOnceTheGroundIsFull) {
    // Locking the spaces without cars makes the ground look full, and the next car has to go
    // underground.
    for (GroupParkingSpace& group : parking->groundParking.groupParkingSpaceDic)
        for (ParkingSpace& space : group.parkingspaces) space.SetBeLocked();
    modules.Tick(20);
    EXPECT_EQ(parking->numUnderParkingCar, 1);
    NoMoreCars();
    Play(30);
    EXPECT_EQ(Heard(), "10001 SpawnVisitorFromCar stage=0 funcType=101\n");
    // The sign counts underground cars too, and such a car is no longer among the moving ones once
    // it has gone in.
    EXPECT_EQ(Sign(), 47);
    EXPECT_EQ(Driving(), 0u);

    Leave(5);
    EXPECT_EQ(parking->numUnderParkingCar, 0);
    // A visitor is answered even when no car is left, and the count goes on below zero.
    Leave(6);
    EXPECT_EQ(parking->numUnderParkingCar, -1) << "no car anywhere";
    const char* under =
        "10066 VisitorWhereLeaveFromReply entityID={0} isFromGround=False groupID=0 idx=0\n";
    EXPECT_EQ(Heard(), Format(under, 5) + Format(under, 6));
    // Puts one car on its way out, and the sign gains a place straight away.
    Tessel::MessageManager::GetInstance()->Send(GameMessageDefine::SpawnVisitorCarLeaveZoo);
    Drain();
    EXPECT_EQ(Sign(), 48);
    Play(1);
    EXPECT_EQ(Driving(), 1u);
    Play(30);
    EXPECT_EQ(Driving(), 0u);
    EXPECT_EQ(Heard(), "");

    // With one car counted on the ground and one space marked by hand, the answer has to name that
    // space, group 3 and index 2.
    parking->numGroundParkingCar = 1;
    parking->groundParking.GetSpace(3, 2)->SetParking();
    Leave(9);
    EXPECT_EQ(Heard(),
              "10066 VisitorWhereLeaveFromReply entityID=9 isFromGround=True groupID=3 idx=2\n");
    Tessel::MessageInt::Send(GameMessageDefine::DirectMinusOneUnderParkingNum, 0);
    Drain();
    EXPECT_EQ(parking->numUnderParkingCar, -2);
}

TEST_F(ZooCars, VanishWithTheirScene) {
    Play(13);
    EXPECT_GT(Driving(), 3u) << "some drive, some are parked";
    // Two rounds, so that entities released with one scene have to serve in the next. The modules
    // go before the entities, and the new car park starts with its first space free.
    for (int visit = 0; visit < 2; ++visit) {
        modules.Release();
        EntityManager::GetInstance()->Release();
        EXPECT_EQ(Driving(), 0u);
        Scenes::Frame(0.016f);
        parking = std::make_shared<ParkingCenter>(0);
        modules.AddMoudle(parking);
        modules.Run();
        Play(1);
        NoMoreCars();
        Play(30);
        EXPECT_TRUE(parking->groundParking.GetSpace(0, 0)->IsParking());
    }
}

TEST_F(ZooCars, FindMoreRoomAsTheZooGrows) {
    auto& littleZoos = Hub().playerData->playerZoo.penguinLittleZooModuleDatas;
    ASSERT_GE(littleZoos.size(), 5u);
    for (auto& littleZoo : littleZoos) littleZoo.level = 1;
    const int open = int(littleZoos.size());
    MessageCenter::BroadcastOpenNewLittleZoo::Send(1005, false, 0, std::vector<int>());
    Drain();
    // The zoo being opened counts along with the open ones: five of them give 10 * 6 = 60 places
    // and an interval of 7200 ms. Below five in all, the 48 places on the ground are the minimum.
    EXPECT_EQ(parking->numMaxParking, std::max(48, 10 * (open + 1)));
    EXPECT_EQ(parking->enterCarSpawnInterval, (open + 1) * 1200);
    EXPECT_EQ(Sign(), parking->numMaxParking);

    // The shown number may leave the range of the sign. 150 is shown as 99, and a number below
    // zero as 0.
    parking->numShowParking = 150;
    MessageGroundParkingSpace::Send(GameMessageDefine::LetGroundParingCarLeave, 0, 0);
    Drain();
    EXPECT_EQ(Sign(), 99) << "it has two digits";
    parking->numShowParking = -3;
    MessageGroundParkingSpace::Send(GameMessageDefine::ParkingCarInGroundParking, 0, 0);
    Drain();
    EXPECT_EQ(Sign(), 0);

    Ref<SceneObject> mount = SceneObject::Find("ParckingSencePos");
    Hub().zooGameSceneData->ParckingSencePos = mount;
    // Reports a new level of the car park and gives the name of the scenery that then hangs on the
    // mount.
    auto grow = [&](int level) {
        MessageCenter::BroadcastValueOfPlayerData::Send(
            GameMessageDefine::BroadcastParkingSpaceLevelOfPlayerData, level, 1, BigInt(0),
            BigInt(0));
        Drain();
        return mount->ChildCount() ? mount->Child(0)->Name() : "";
    };
    const std::string second = grow(2);
    EXPECT_NE(second, "");
    EXPECT_NE(grow(3), second);
    // The scenery of the level before must be gone, or the children would add up.
    EXPECT_EQ(mount->ChildCount(), 2) << "the scenery and its sparkle";
    const std::string last = grow(9);
    // Past the last change the scenery stays the same.
    EXPECT_EQ(grow(10), last);

    // Each bound belongs to its own range: 5 is still in range 0, 6 begins range 1 and 10 ends it.
    // A level above the last bound, such as 25, stays in the last range.
    for (auto [level, range] : {std::pair(10, 1), {25, 2}, {0, 0}, {5, 0}, {6, 1}})
        EXPECT_EQ(ParkingCenter::FindLevelRangIndex({5, 10, 20}, level), range) << level;
}

}

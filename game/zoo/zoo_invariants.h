#pragma once

#include "game/core/game_messages.h"
#include "game/core/game_module.h"
#include "game/core/leap_watch.h"
#include "game/zoo/zoo_messages.h"

#include <map>
#include <set>
#include <string>

namespace Game {

// What holds in a running zoo whenever all messages have arrived: gates, little zoos and car park
// agree with the visitors on who has which place, everybody gets on, and no coin comes from
// nowhere. As the first of the modules it looks right after the bus. Tests and long runs ask it.
class ZooInvariants : public GameModule {
public:
    explicit ZooInvariants(int orderID) : GameModule(orderID, ModuleType::Scene) {}
    void Init() override;
    void Release() override { Stop(); }
    void Tick(int deltaTimeMS) override;

    std::string broken;  // the first thing that was wrong; "" while everything holds

private:
    using Message = Tessel::MessageCenter::Message;

    void OnSpawnVisitorFromCar(MessageCenter::SpawnVisitorFromCar& message);
    void OnSpawnVisitorFromGroundParking(Message&) { ++comeByCar; }
    void OnVisitorWhereLeaveFromReply(MessageCenter::VisitorWhereLeaveFromReply& message);
    void OnDirectMinusOneUnderParkingNum(Message&) { --comeByCar; }
    void OnSpawnVisitorCarLeaveZoo(Message&) { ++freeOnSign; }
    void OnParkingCarInGroundParking(Message&) { --freeOnSign; }
    void OnLetGroundParingCarLeave(MessageCenter::MessageGroundParkingSpace& message);
    void OnAddCoin(MessageCenter::SetValueOfPlayerData& message) {
        coinsGiven += message.bigIntDeltaVal;
    }
    void OnAddHeart(MessageCenter::SetValueOfPlayerData& message) {
        heartsGiven += message.bigIntDeltaVal;
    }
    void OnPurchase(Message&) { hasBought = true; }

    void CheckGates();
    void CheckSeats();
    void CheckParking();
    void CheckVisitors(int deltaTimeMS);
    void CheckCars();
    void CheckMoney();
    template <class... Values>
    void Expect(bool holds, const char* invariant, const Values&... values);

    struct Stay {
        int state = 0;
        int ms = 0;     // in this state
        int group = 0;  // of little zoos
        int frame = 0;  // it was there
        LeapWatch steps;
    };

    int frame = 0;
    std::map<int, Stay> stays;      // by entity ID
    int newest = -1;                // ID of the last visitor that came
    std::map<int, LeapWatch> cars;  // by entity ID

    int comeByCar = 0;   // visitors who came by car and have not claimed one for the way home
    int freeOnSign = 0;  // less those that the car park has
    std::set<std::pair<int, int>> claimed;  // spaces whose car waits for somebody on the way to it

    BigInt coins, hearts;  // when it looked last
    BigInt coinsGiven, heartsGiven;
    bool hasBought = false;
};

}

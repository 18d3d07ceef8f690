#pragma once

#include "framework/ring.h"
#include "game/bath/model_queue.h"
#include "game/core/bath_money.h"
#include "platform/ordered_map.h"
#include "platform/scene.h"

#include <memory>
#include <string>
#include <vector>

namespace Game::GlobalData {

// A bather that came to a full queue and waits out of sight for a place in it.
struct ArrivedHideData {
    int entityID = 0;
    std::vector<int> serviceList;  // the services it took
    int idxQueue = 0;              // its counter
};

// A check-out counter. It never refuses a bather: when its queue is full, the next ones wait out of
// sight behind it.
class ModelCheckOut : public ModelSeats {
public:
    int idxQueue = 0;   // the counter's number
    float space = 0;    // between two who wait
    int serviceCD = 0;  // ms that one payment takes
    BathCoin upgradeCDLvFee;
    float serviceCDPerMinu = 0;  // payments a minute
    int cdLv = 0;
    std::vector<Vector3> queuePos;  // wait places, the head's first
    Tessel::Ring<ArrivedHideData> arrivedHideQueue;

    void Init(int idxQueue, int maxServiceQueue, int maxWaitQueue, int cdLv, float space);

    bool IsHaveHide() const { return hideQueue > 0; }
    bool IsHideFull() const { return false; }

    void AddArrivedHide(ArrivedHideData data) { arrivedHideQueue.Push(std::move(data)); }
    ArrivedHideData RemoveArrivedHide() { return arrivedHideQueue.Pop(); }
    bool IsHaveArrivedHide() const { return !arrivedHideQueue.Empty(); }

    void RefreshCD();
    BathCoin& GetUpgradeCDLvFee();
    void UpgradeCDLv() { ++cdLv; }
};

// Holds the counters of the running scene, and the paid services on their way to the server.
class ModelCheckOutS {
public:
    using ModelDict = OrderedMap<int, std::unique_ptr<ModelCheckOut>>;

    ModelDict modelDict;                                 // by the counter's number
    std::vector<Ref<SceneObject>> serviceNPCList;        // the cashiers
    OrderedMap<int, std::vector<int>> sendCheckOutDict;  // sent and not confirmed, by batch ID
    std::vector<int> readySendCheckOutList;              // paid and not sent: building IDs
    OrderedMap<int, BigInt> sendCoinDict;                // what these brought, by batch ID
    BigInt readySendCoin;

    // Builds the counters of the save's current stage.
    void Init();
    void Release();  // what is on its way to the server stays

    bool AddModel(int idxQueue);  // false when the stage has no such counter
    void AddModel(int idxQueue, int maxServiceQueue, int maxWaitQueue, int cdLv, float space);
    ModelCheckOut* GetModel(int buildingID);  // or none
    ModelDict& GetModelDict() { return modelDict; }
    // The counter with the fewest bathers waiting and coming.
    ModelCheckOut* ChooseHoldModle();

    BathCoin GetCreateCheckOutFee(int buildingID) const;
    // Whether the next counter can be bought: 0 yes, -1 the scene has no more, -2 the table has no
    // more, -3 its service is missing, -4 too few coins. The info says what the page tells.
    int CouldCreate(int sceneID, const std::string& orgInfo, std::string& info);

    void AddCheckOutServiceToReadySend(int buildingID);
    // What was paid and the server has not confirmed.
    BigInt UnconfirmedCoins() const;

    // The cashiers, found by the beginning of their name; that of the first counter is always
    // there.
    void AddServiceNPC(const std::string& mark);
    Ref<SceneObject> GetServiceNPC(int idx);  // or none
};

}

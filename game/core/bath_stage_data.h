#pragma once

#include "game/core/bath_money.h"
#include "game/core/game_const.h"
#include "platform/fields.h"
#include "platform/vector.h"

#include <memory>
#include <string>
#include <vector>

// What the save of the bath centre keeps of each opened scene. Service, counter and bath-house
// records are shared with the model that the screen shows, hence the pointers.
namespace Game::GlobalData {

struct BathServiceDecoration {
    int lv = 0;        // 0: not bought
    int fragment = 0;  // fragments held for the next level
    FIELDS(lv, fragment)
};

struct BathServiceData {
    int buildingID = 0;
    int inComeLv = 1;
    int numServiceLv = 1;  // seats
    int cdLv = 1;
    std::vector<BathServiceDecoration> decorationList;  // one a slot
    FIELDS(buildingID, inComeLv, numServiceLv, cdLv, decorationList)

    BathServiceData() { InitDecoration(); }
    void InitDecoration() { decorationList.assign(GameConst::maxDecorationPerService, {}); }
};

struct BathCheckOutData {
    int buildingID = 0;  // the counter's number, from 0
    int cdLv = 1;
    FIELDS(buildingID, cdLv)
};

struct BathHouseData {
    int buildingID = 0;
    int numServiceLv = 1;  // lockers
    int cdLv = 1;          // how fast bathers arrive
    FIELDS(buildingID, numServiceLv, cdLv)
};

// How far the camera may go in a scene.
struct EasyCameraData {
    Vector3 minXminZ;
    Vector3 maxXmaxZ;
    FIELDS(minXminZ, maxXmaxZ)
};

struct BathStageData {
    int sceneID = 0;
    std::vector<std::shared_ptr<BathServiceData>> serviceList;    // in the order of construction
    std::vector<std::shared_ptr<BathCheckOutData>> checkOutList;  // counter 0 first
    std::shared_ptr<BathHouseData> bathHouse = std::make_shared<BathHouseData>();
    BathCoin coin;
    EasyCameraData cameraData;
    FIELDS(sceneID, serviceList, checkOutList, bathHouse, coin, cameraData)

    // Adds a new service, unless it is there; false when no such building exists.
    bool AddService(int building);
    void AddService(std::shared_ptr<BathServiceData> service);
    std::shared_ptr<BathServiceData> GetService(int buildingID) const;  // or none
    const std::vector<std::shared_ptr<BathServiceData>>& GetServiceList() const {
        return serviceList;
    }
    // Each raises one level; a building that is not built stays out of it.
    void UpgradeService_Income(int buildingID);
    void UpgradeService_NumService(int buildingID);
    void UpgradeService_CD(int buildingID);

    bool AddCheckOut(int building);
    void AddCheckOut(std::shared_ptr<BathCheckOutData> checkOut);
    std::shared_ptr<BathCheckOutData> GetCheckOut(int buildingID) const;  // or none
    const std::vector<std::shared_ptr<BathCheckOutData>>& GetCheckOutList() const {
        return checkOutList;
    }
    void UpgradeCheckOut_CD(int buildingID);

    bool InitBathHouse();
    const std::shared_ptr<BathHouseData>& GetBathHouse() const { return bathHouse; }
    void UpgradeBathHouse_CD() { ++bathHouse->cdLv; }
    void UpgradeBathHouse_NumService() { ++bathHouse->numServiceLv; }

    // The slot of a service that is built.
    BathServiceDecoration& GetDecoration(int building, int decoration);
    BathServiceDecoration& AddDecoration(int building, int decoration, int fragment);
    // Pays fragments for the next level of a decoration.
    BathServiceDecoration& ComposeDecoration(int building, int decoration, int consume);

    EasyCameraData& GetCameraData() { return cameraData; }
};

}

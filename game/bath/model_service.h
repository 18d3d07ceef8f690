#pragma once

#include "game/bath/model_queue.h"
#include "game/core/bath_money.h"
#include "platform/ordered_map.h"
#include "platform/scene.h"

#include <memory>
#include <string>
#include <vector>

namespace Config {
struct bath_buildinfoCell;
struct bath_buildupCell;
}

namespace Game::GlobalData {

struct BathServiceData;
struct BathServiceDecoration;

// A built service of the running scene: its seats, its queue, what a bather pays and what the next
// levels cost. Rates, incomes and fees are kept ready; they are worked out anew when a level, a
// buff or a decoration changes.
class ModelService : public ModelSeats {
public:
    int buildingID = 0;
    int serviceCD = 0;           // ms that one bather takes
    float serviceCDPerMinu = 0;  // bathers a minute on one seat
    BathCoin upgradeCDLvFee;
    int cdLv = 1;
    BathCoin inCome;        // of one bather
    BathCoin inComePerMin;  // of the service, as ModelCommond found it
    BathCoin upgradeInComeFee;
    int inComeLv = 1;
    BathCoin upgradeMaxServiceFee;
    std::string name;
    std::string zoneName;  // what the income level stands for
    std::string zoneDesc;
    std::vector<float> decorationProfitList;  // income factors of the decoration slots
    BathCoin cacheCoin;                       // coins and level of the speed plan
    int inComeLvUI = 1;
    int cdLvUI = 1;

    void Init(int buildingID, int incomeLv, int maxServiceQueue, int maxWaitQueue, int cdLv);

    void RefreshDecorate(bool isInit);
    void RefreshIncome();
    void RefreshCD();
    void RefreshZoneInfo();

    BathCoin& GetUpgradeIncomeFee();
    BathCoin& GetUpgradeCDLvFee() { return GetUpgradeCDLvFee(cdLv); }
    BathCoin& GetUpgradeCDLvFee(int lv);
    BathCoin& GetUpgradeMaxServiceFee();
    BathCoin GetUpgradeIncomeFeeTryMax(int lv) const;
    // Plans income levels up to the beginning of the next band: answers what the affordable ones
    // cost and where they end. needMax gets the coins that the first unaffordable one asks for.
    BathCoin GetUpgradeIncomeFeeMax(int& outLv, int& outMaxLv, BathCoin& needMax) const;

    // The speed plan buys level after level from a copy of the balance.
    bool TryUpgradeCDLv();
    void ResetCacheCoin();

    void UpgradeIncomeFeeLv() { ++inComeLv; }
    void UpgradeCDLv() { ++cdLv; }
    void UpgradeMaxServiceLv();

    // Decorations: the key of a slot's table row, and what a slot does and needs.
    static int GetDecorationPK(int building, int decoration) { return building * 100 + decoration; }
    float GetDecorationProfit(int decoration) const;
    int GetComposeDecorationConsume(int decoration) const;
    const std::string& GetDecorationIconPath(int decoration) const;
    const std::string& GetDecorationScenePath(int decoration) const;
    // The look to put in place after a level was added, "" when it stays.
    std::string GetChangeDecorationScene(int decoration) const;
    bool CouldShowDecorationRedPoint() const;

private:
    const Config::bath_buildinfoCell& LevelBand(int& idx) const;
    BathServiceDecoration& Decoration(int decoration) const;

    const Config::bath_buildupCell* cell = nullptr;
};

// Holds the services of the running scene and the scene objects that belong to them.
class ModelServiceS {
public:
    // What appears and vanishes in the scene when a service is built.
    struct ServiceDisplay {
        std::vector<Ref<SceneObject>> showObjList;
        std::vector<Ref<SceneObject>> hideObjList;
    };
    using ObjectLists = OrderedMap<int, std::vector<Ref<SceneObject>>>;
    using ModelDict = OrderedMap<int, std::unique_ptr<ModelService>>;

    ModelDict modelDict;             // by building ID
    ObjectLists serviceNPCDict;      // shown while a seat is in use
    ObjectLists createNPCDict;       // staff and furniture of the seats
    ObjectLists decorationRootDict;  // where the decorations of the slots stand
    int currLastBuilding = 0;        // the service built last
    OrderedMap<int, ServiceDisplay> serviceDisplayDict;

    // Builds the models of the save's current stage.
    void Init();
    void Release();

    bool AddModel(int buildingID);  // false when the stage has no such service
    void AddModel(int buildingID, int incomeLv, int maxServiceQueue, int maxWaitQueue, int cdLv);
    ModelService* GetModel(int buildingID);  // or none
    ModelDict& GetAllModel() { return modelDict; }
    // The service with the fewest bathers waiting and coming, of those not in the list; or none.
    ModelService* ChooseHoldModle(const std::vector<int>& holdBuildingList);
    BathCoin GetCreateServiceFee(int buildingID) const;
    bool CanBuildNext();  // there is one more service, and the player can pay for it

    // Scene objects are found by the beginning of their name, to which their number is added.
    void AddServiceNPC(int buildingID, const std::string& mark);
    void AddCreateNPC(int buildingID, const std::string& mark);
    void AddDecorationRoot(int buildingID, const std::string& mark);
    void AddServiceDisplay(int buildingID);
    ServiceDisplay& GetServiceDisplay(int buildingID) { return serviceDisplayDict.At(buildingID); }
    void DisplayServiceBuilding(int buildingID);
    void DisplayNPC(int building, int idx);  // the first so many seats

    // Or none.
    Ref<SceneObject> GetServiceNPC(int building, int idx) const;
    Ref<SceneObject> GetCreateNPC(int building, int idx) const;
    Ref<SceneObject> GetDecorationRoot(int building, int decoration) const;

    // Furnishes a service with its decorations, and a new room with those that are bought.
    void DisplayDecoration(const BathServiceData& serviceData);
    void DisplayDecorationWhenAddMaxServiceQueue(const BathServiceData& serviceData);
    // Puts the look of a decoration's new level in place, if it brings another one.
    void ChangeDecoration(int building, int decoration);
    bool CouldShowDecorationRedPoint() const;
};

}

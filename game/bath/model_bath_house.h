#pragma once

#include "game/bath/digital_screen.h"
#include "game/bath/model_queue.h"
#include "game/core/bath_money.h"

namespace Game::GlobalData {

// The bath house: its lockers limit how many bathers are inside. A bather takes a locker in the
// changing room and gives it back when it has paid, when the pool refuses it, or when it leaves
// without a service. The model also knows how fast bathers come through the gate.
class ModelBathHouse : public ModelQueue {
public:
    int serviceCD = 0;  // ms between two bathers at the gate
    BathCoin upgradeCDLvFee;
    float serviceCDPerMinu = 0;  // bathers a minute
    int cdLv = 0;
    int numServiceLv = 0;
    BathCoin upgradeNumServiceLvFee;

    void Init(int numServiceLv, int maxWaitQueue, int cdLv);

    // Gives out a locker and answers how many were taken before.
    int AddService(int) { return currServiceQueue++; }
    // The bathers that fill the pool at the start took no locker but give one back: never below 0.
    void RemoveService(int) {
        if (currServiceQueue > 0) --currServiceQueue;
        WakeHead();
    }

    void RefreshMaxService();
    void RefreshCD();
    BathCoin& GetUpgradeNumServiceLvFee();
    BathCoin& GetUpgradeCDLvFee();
    BathCoin GetUpgradeCDLvFee(int lv) const;
    void UpgradeCDLv() { ++cdLv; }
    void UpgradeNumServiceLv() { ++numServiceLv; }
};

// Holds the bath house of the running scene and the screen at the entrance that shows its free
// lockers.
class ModelBathHouseS {
public:
    ModelBathHouse model;
    DigitalScreen digitalScreen;

    void Init();
    void Release() {}
    ModelBathHouse* GetModel() { return &model; }
    bool CouldCreate(int) const { return true; }
    void DigitalScreenDisplay();
};

}

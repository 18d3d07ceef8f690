#pragma once

#include "game/core/bath_money.h"

namespace Game::GlobalData {

// What the treasure chests of the scene cost: more with every chest opened today.
class ModelBathChest {
public:
    BathCoin CostCoin;
    BathCoin CostTenCoin;
    BathDiamond CostDiamond;
    BathDiamond CostTenDiamond;

    void Init() { SetChestCost(); }
    void Release() {}
    void SetChestCost();
};

}

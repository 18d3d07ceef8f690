#include "game/bath/model_bath_chest.h"

#include "game/core/bath_player_data.h"
#include "game/core/global_data_manager.h"
#include "tables/bath/bath_chest.h"

#include <cmath>

namespace Game::GlobalData {

void ModelBathChest::SetChestCost() {
    const BathPlayerData& save = *GlobalDataManager::GetInstance()->bathPlayerData;
    if (save.sceneID < 1) return;
    const auto& chest = *Config::bath_chestConfig::getInstace().getCell(save.sceneID);
    // Coins count the chest itself, diamonds those opened before.
    auto coins = [&](int opened) -> BigInt {
        return BigInt(chest.cmn) * BigInt(std::pow(double(opened + 1), double(chest.ccmb)));
    };
    auto diamonds = [&](int opened) { return chest.cdn + int(chest.ccdb * float(opened)); };

    BigInt tenCoins;
    int tenDiamonds = 0;
    for (int i = 0; i < 10; ++i) {
        tenCoins += coins(save.chestNum + i);
        tenDiamonds += diamonds(save.chestNum + i);
    }
    CostCoin.SetCoin(coins(save.chestNum));
    CostTenCoin.SetCoin(tenCoins);
    CostDiamond.SetDiamond(diamonds(save.chestNum));
    CostTenDiamond.SetDiamond(tenDiamonds);
}

}

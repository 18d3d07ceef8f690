#include "game/bath/model_bath_chest.h"

#include "game/bath/rates.h"
#include "game/core/bath_player_data.h"
#include "game/core/global_data_manager.h"
#include "tables/bath/bath_chest.h"

namespace Game::GlobalData {

void ModelBathChest::SetChestCost() {
    const BathPlayerData& save = *GlobalDataManager::GetInstance()->bathPlayerData;
    if (save.sceneID < 1) return;
    const auto& chest = *Config::bath_chestConfig::getInstace().getCell(save.sceneID);
    BigInt tenCoins;
    int tenDiamonds = 0;
    for (int i = 0; i < 10; ++i) {
        tenCoins += Rates::ChestCoins(chest, save.chestNum + i);
        tenDiamonds += Rates::ChestDiamonds(chest, save.chestNum + i);
    }
    CostCoin.SetCoin(Rates::ChestCoins(chest, save.chestNum));
    CostTenCoin.SetCoin(tenCoins);
    CostDiamond.SetDiamond(Rates::ChestDiamonds(chest, save.chestNum));
    CostTenDiamond.SetDiamond(tenDiamonds);
}

}

/*
 * Finds the cheapest thing that a purse can buy in the current scene and asks for it by message.
 * CheapestOffer goes once through the little zoos, lets each candidate compete through one lambda,
 * and compares only the winner with the balance. The result is a snapshot: Buy reads just the kind
 * and the ID, neither price nor isEnough, so a caller who cares has to look at isEnough first.
 */
#include "game/zoo/zoo_offers.h"

#include "game/core/game_messages.h"
#include "game/core/global_data_manager.h"
#include "game/zoo/little_zoo_prices.h"
#include "game/zoo/player_data.h"
#include "game/zoo/player_data_module.h"
#include "tables/zoo/buildup.h"

namespace Game {

using namespace MessageCenter;
using ID = GameMessageDefine;
using Kind = ZooOffer::Kind;

void ZooOffer::Buy() const {
    switch (kind) {
        case Kind::Level:
            SetDetailValueOfPlayerData::Send(ID::SetPenguinLittleZooLevel, littleZooID, 1, 0);
            break;
        case Kind::Stage:
            SetDetailValueOfPlayerData::Send(ID::SetPenguinLittleZooStage, littleZooID, 1, 0);
            break;
        case Kind::LittleZoo: OpenNewLittleZoo::Send(littleZooID); break;
        case Kind::Animal: Tessel::MessageInt::Send(ID::BuyPenguinNormalAnimal, littleZooID); break;
    }
}

std::optional<ZooOffer> CheapestOffer(CoinType purse) {
    GlobalData::PlayerZoo& zoo = Hub().playerData->playerZoo;
    std::optional<ZooOffer> best;
    // Only a strictly lower price replaces the best, so on a tie the earlier candidate stays.
    // isEnough is a placeholder until the winner is known.
    auto offer = [&](Kind kind, int littleZooID, BigInt price) {
        if (!best || price < best->price) best = {kind, littleZooID, std::move(price), false};
    };

    // Points into the save's list, which must not grow before the pointer is used below. The
    // animal price takes no little zoo, so only one of them needs to be offered: the first with
    // the fewest animals among those with room.
    const PenguinLittleZooModuleData* fewestAnimals = nullptr;
    for (const PenguinLittleZooModuleData& littleZoo : zoo.penguinLittleZooModuleDatas) {
        // Level 0 means not open yet; such a little zoo is offered through
        // GetFirstUnopenPenguinLittleZooID instead.
        if (littleZoo.sceneID != zoo.currSceneID || littleZoo.level == 0) continue;
        const auto& row = Config::buildupConfig::getInstace().Row(littleZoo.littleZooID);
        if (purse == CoinType::Heart) {
            if (littleZoo.stage < row.stagelvmax)
                offer(Kind::Stage, littleZoo.littleZooID,
                      PlayerDataModule::GetUpgradeLittleZooStageCoin(littleZoo));
            continue;
        }
        if (littleZoo.level < row.lvmax)
            offer(Kind::Level, littleZoo.littleZooID,
                  PlayerDataModule::GetUpgradeLittleZooLevelCoin(littleZoo));
        if (littleZoo.numNormalAnimal < row.maxanimal &&
            (!fewestAnimals || littleZoo.numNormalAnimal < fewestAnimals->numNormalAnimal))
            fewestAnimals = &littleZoo;
    }
    if (purse == CoinType::Cash) {
        if (const int next = zoo.GetFirstUnopenPenguinLittleZooID(); next != -1)
            offer(Kind::LittleZoo, next, LittleZooPrices::AddNewPenguinLittleZooCoin(next));
        if (fewestAnimals)
            offer(Kind::Animal, fewestAnimals->littleZooID,
                  PlayerDataModule::GetBuyNormalAnimalCoin());
    }
    if (!best) return {};

    const bool isHeart = purse == CoinType::Heart;
    const BigInt left =
        (isHeart ? zoo.playerHeart : zoo.playerCoin).Balance().coinBigInt - best->price;
    // At a price of 3000 a balance of 3000 is enough for a level, but an animal needs 3001.
    best->isEnough = best->kind == Kind::Animal ? left > 0 : left >= 0;  // animals leave a coin
    return best;
}

}

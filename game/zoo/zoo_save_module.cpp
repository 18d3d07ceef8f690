/*
 * Decides in which frame the zoo is written. Messages registered in Init only raise flags, and
 * Tick turns these flags and the time since the last write into one call of SaveZoo, so many
 * purchases in a short time cost a single write.
 */
#include "game/zoo/zoo_save_module.h"

#include "framework/message_manager.h"
#include "game/core/game_message_define.h"
#include "game/zoo/offline_reward.h"

#include <utility>

using ID = Game::MessageCenter::GameMessageDefine;

namespace Game {

static constexpr int shortestPauseMS = 1000;
static constexpr int usualPauseMS = 9000;
static constexpr int longestPauseMS = 10'000;

void ZooSaveModule::Init() {
    for (int purchase :
         {ID::BroadcastOpenNewLittleZoo, ID::BroadcastPenguinLittleZooLevel,
          ID::BroadcastPenguinLittleZooStage, ID::BroadcastBuyPenguinNormalAnimal,
          ID::BroadcastSetPlayerGenius, ID::BroadcastCompletePenguinTask,
          ID::BroadcastDiamondOfPlayerData, ID::BroadcastParkingProfitLevelOfPlayerData,
          ID::BroadcastParkingSpaceLevelOfPlayerData,
          ID::BroadcastParkingEnterCarSpawnLevelOfPlayerData,
          ID::BroadcastEntryGateLevelOfPlayerData, ID::BroadcastEntryGatePureLevelOfPlayerData,
          ID::BroadcastEntryGateNumOfPlayerData, ID::BroadcastLittleZooTicketsLevelPlayerData,
          ID::BroadcastLittleZooVisitorLocationLevelOfPlayerData,
          ID::BroadcastLittleZooEnterVisitorSpawnLevelOfPlayerData})
        Tessel::MessageManager::GetInstance()->Regist<&ZooSaveModule::OnPurchase>(purchase, this);
    Tessel::MessageManager::GetInstance()->Regist<&ZooSaveModule::OnMoneyMoved>(
        ID::BroadcastCoinOfPlayerDataMSSC, this);
}

void ZooSaveModule::Tick(int deltaTimeMS) {
    // While the module could not run, no time is counted and the flags stay up for later.
    if (!CouldRun()) return;
    unsavedMS += deltaTimeMS;
    // Frames without any work stay so: it writes when there is something to do anyway.
    const bool isMoneyMoved = std::exchange(hasMoneyMoved, false);
    // A purchase 400 ms after a write waits until 1000 ms, one after 4000 ms is written in the
    // next tick. Moved money counts for its own tick only: at 9200 ms it triggers the write,
    // without it the wait goes on to 10000 ms.
    const int pauseMS = hasBought ? shortestPauseMS : isMoneyMoved ? usualPauseMS : longestPauseMS;
    if (unsavedMS < pauseMS) return;
    unsavedMS = 0;
    hasBought = false;
    SaveZoo();
}

}

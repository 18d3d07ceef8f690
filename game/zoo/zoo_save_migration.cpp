/*
 * Converts a save in place, one format step after another, from a single scene's fields to lists
 * by scene and finally to animals without a scene. No version number is read: each step judges by
 * the content whether old data is there. Parking, gates and animals empty their source after the
 * move, so a second run passes them by. Later steps work on what earlier ones wrote, so the order
 * of the calls matters.
 */
#include "game/zoo/zoo_save_migration.h"

#include "game/core/row_id.h"
#include "game/zoo/player_data.h"
#include "tables/zoo/animalup.h"

#include <algorithm>

// The formats, from the oldest on: one scene; several scenes ("multi scene"); several styles of
// scenes ("multi style"); a purse for each money ("multi coin"); animals that belong to no scene.
namespace Game::GlobalData {

namespace {

constexpr int first = GameConst::First_SceneID;

// A level above 1 shows that the old record was in use. With a profit level of 3 it moves to the
// list and ClearData leaves -1 everywhere, which the next run takes for unused.
void SingleSceneDataToMultiSceneData_Parking(PlayerZoo& zoo) {
    ParkingCenterData& old = zoo.parkingCenterData;
    if (old.parkingProfitLevel <= 1 && old.parkingSpaceLevel <= 1 &&
        old.parkingEnterCarSpawnLevel <= 1)
        return;
    old.sceneID = first;
    zoo.parkingCenterDataList = {old};
    old.ClearData();
}

void SingleSceneDataToMultiSceneData_EntryGate(PlayerZoo& zoo) {
    const bool isUsed = std::any_of(zoo.entryGateList.begin(), zoo.entryGateList.end(),
                                    [](const EntryGateData& gate) { return gate.level >= 2; });
    if (zoo.entryTicketsLevel <= 1 && !isUsed) return;
    zoo.entryGateList_MS = {{first, zoo.entryTicketsLevel, std::move(zoo.entryGateList)}};
    zoo.entryTicketsLevel = -1;
    // A moved-from vector has no specified content, so it is emptied explicitly; together with the
    // tickets level of -1 this keeps the step from running again.
    zoo.entryGateList.clear();
}

void SingleSceneDataToMultiSceneData_Animal(PlayerZoo& zoo) {
    PlayerAnimal& old = zoo.playerAnimal;
    if (std::none_of(old.littleAnimalList.begin(), old.littleAnimalList.end(),
                     [](const LittleAnimal& animal) { return animal.animalLevel > 0; }))
        return;
    zoo.playerAnimalDatasMSS = {old};
    zoo.playerAnimalDatasMSS[0].sceneID = first;
    old.littleAnimalList.clear();
}

// Levels of little zoos, animals and missions of that format are not worth anything any more.
void MultiSceneDataToMultiStyleSceneData(PlayerZoo& zoo) {
    if (!zoo.littleZooModuleDatas.empty()) {
        zoo.littleZooModuleDatasMSS.clear();
        zoo.SetDefaultlittleZooData(first);
        zoo.littleZooModuleDatas.clear();
    }
    // A filled old list wins: animals that the single-scene step has just put into
    // playerAnimalDatasMSS give way to the first scene's defaults.
    if (!zoo.playerAnimalDatas.empty()) {
        zoo.playerAnimalDatasMSS.clear();
        zoo.SetDefaultPlayerAnimalData(first);
        zoo.playerAnimalDatas.clear();
    }
    zoo.guideMissionPlayerData.taskStates.clear();
    zoo.guideMissionPlayerData.missionProgress.clear();
    zoo.scenePlayerData.sceneStates.clear();
}

void MultiStyleSceneDataToMultiCoinSceneData(PlayerData& playerData) {
    BigInt coin;
    // set_str answers 0 for a readable decimal number; unreadable text and an empty purse are
    // skipped.
    if (coin.set_str(playerData.playerZoo.coin, 10) == 0 && coin > 0)
        playerData.playerZoo.playerCoin.SingleCoinToMultiCoinData(playerData);
}

// Only ever raises the number: from 2, with scene 3 entered once and scene 4 never, it becomes 3.
void SetLastOpenScene(PlayerZoo& zoo) {
    for (const SceneStateMSS& scene : zoo.scenePlayerDataMSS.sceneStates)
        if (scene.enterCount > 0)
            zoo.lastUnLockSceneID = std::max(zoo.lastUnLockSceneID, scene.sceneId);
}

// Owned animals stay owned, their kinds begin at level 1 again.
void NewAnimalDataToPlayerAnimal_MSS_15(PlayerZoo& zoo) {
    for (const PlayerAnimal_MSS& scene : zoo.playerAnimalDatasMSS)
        for (std::size_t i = 0; i < scene.animalID.size(); ++i) {
            // Both lists run in parallel by index; at() throws if this one is shorter.
            if (scene.littleAnimalList.at(i).animalLevel <= 0) continue;
            const int id = RowID(scene.animalID[i]);
            if (!zoo.animalMSS15.FindAnimalID(id)) zoo.animalMSS15.AddAnimal(id, true);
        }
    zoo.playerAnimalDatasMSS.clear();
}

}

void MigrateZooSave(PlayerData& playerData) {
    PlayerZoo& zoo = playerData.playerZoo;
    SingleSceneDataToMultiSceneData_Parking(zoo);
    SingleSceneDataToMultiSceneData_EntryGate(zoo);
    SingleSceneDataToMultiSceneData_Animal(zoo);
    MultiSceneDataToMultiStyleSceneData(zoo);
    MultiStyleSceneDataToMultiCoinSceneData(playerData);
    SetLastOpenScene(zoo);
    NewAnimalDataToPlayerAnimal_MSS_15(zoo);
}

}

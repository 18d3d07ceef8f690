/*
 * Loads, mends and writes the save, and finds records in it by scene or id. Load fills the hub's
 * pointer once; a first start writes a fresh save and reads it back, so new and old saves take the
 * same way through ReadSave. The lookups give references, pointers or positions into the save's
 * own lists, which hold only as long as those lists don't change in size. Depending on the method,
 * a missing record is a failure, a null pointer or a number such as -1.
 */
#include "game/zoo/player_data.h"

#include "game/core/global_data_manager.h"
#include "game/zoo/fit_zoo_to_tables.h"
#include "game/zoo/zoo_logic_tables.h"
#include "game/zoo/zoo_save_migration.h"
#include "platform/clock.h"
#include "platform/json.h"
#include "platform/log.h"
#include "platform/settings.h"
#include "platform/text.h"
#include "tables/zoo/global.h"

namespace Game::GlobalData {

namespace {

std::shared_ptr<PlayerData> FreshSave() {
    auto save = std::make_shared<PlayerData>();
    save->playerZoo.SetDefault();
    return save;
}

// What the player had is not lost, whatever takes its place.
void Replace(const PlayerData& save, const std::string& why) {
    // The copy must be taken before Save, which writes to the same key.
    const std::string copy = Settings::KeepCopy(PlayerData::prefsName);
    Log::Error(Format("{0}; as it was it is kept as {1}", why, copy));
    PlayerData::Save(save);
}

std::shared_ptr<PlayerData> ReadSave(const std::string& text) {
    try {
        auto save = std::make_shared<PlayerData>();
        FromJson(text, *save);
        // Migration comes first because it moves the values of earlier formats into the fields
        // that the following steps work on.
        MigrateZooSave(*save);
        const std::string unfit = FitToTables(*save);
        save->playerZoo.playerCoin.StrToBigint();
        save->playerZoo.playerHeart.StrToBigint();
        save->playerZoo.playerGenius.StrToBigint();
        // The store is only rewritten here when something had to be mended; a save that was merely
        // migrated stays in the store as it was.
        if (!unfit.empty()) Replace(*save, Format("the zoo's save is mended: {0}", unfit));
        return save;
    } catch (const std::exception& error) {
        // An exception from any step above ends here, so the caller gets a usable save even when
        // the text can't be read.
        auto save = FreshSave();
        Replace(*save, Format("the zoo's save is damaged: {0}", error.what()));
        return save;
    }
}

}

std::shared_ptr<PlayerData> PlayerData::Load() {
    auto& live = Hub().playerData;
    // The hub's pointer is set only once loading is finished, so code that runs during the load
    // can't reach the save through the hub.
    if (!live) live = LoadFromPlayerPrefs();
    return live;
}

std::shared_ptr<PlayerData> PlayerData::LoadFromPlayerPrefs() {
    std::string text = Settings::Get(prefsName);
    const bool isCreated = text.empty();
    if (isCreated) {
        Save(*FreshSave());
        // Reading back shows whether the store kept the text; if not, the start fails here instead
        // of going on with a save that can't be stored.
        text = Settings::Get(prefsName);
        if (text.empty()) Fail("取本地数据PlayerData异常");
    }
    std::shared_ptr<PlayerData> save = ReadSave(text);
    // isFirst is itself a saved field, so the value from the text has to be overwritten after
    // reading.
    save->isFirst = isCreated;
    return save;
}

void PlayerData::Save(const PlayerData& playerData) {
    Settings::Set(prefsName, ToJson(playerData));
}

double PlayerData::GetOfflineSecond() const {
    const auto* hub = GlobalDataManager::GetInstance();
    const int free = Config::globalConfig::getInstace().MinOfflineSecond;
    const double seconds =
        hub->isTestOfflineRewardPage ? hub->isTestOfflineRewardTime : GetRealOfflineSecond();
    // The first MinOfflineSecond seconds earn nothing: with 60 of them, 100 seconds away count as
    // 40 and 60 count as 0. A negative span, as after the clock was set back, gives 0 too.
    return seconds > free ? seconds - free : 0;
}

double PlayerData::GetRealOfflineSecond() const {
    return double((Clock::LocalTicks() - playerZoo.lastLogoutTime) / Clock::TicksPerSecond);
}

void PlayerData::Logout() { playerZoo.lastLogoutTime = Clock::LocalTicks(); }

ParkingCenterData_MS& PlayerData::GetParkingCenterDataIDIndexOfDataIdx(int sceneID) {
    if (sceneID == -1) sceneID = playerZoo.currSceneID;
    for (auto& data : playerZoo.parkingCenterDataList)
        if (data.sceneID == sceneID) return data;
    // Reached only when no record has the scene. It doesn't return, so callers can use the
    // reference without a check.
    Fail("场景为{0}的停车场数据为空", sceneID);
}

EntryGateData_MS& PlayerData::GetEntryDateDataIDIndexOfDataIdx(int sceneID) {
    if (sceneID == -1) sceneID = playerZoo.currSceneID;
    for (auto& data : playerZoo.entryGateList_MS)
        if (data.sceneID == sceneID) return data;
    Fail("场景为{0}的售票口数据为空", sceneID);
}

bool PlayerData::GetOpenedLittleZooIDIndexOfData(int littleZooID, int& idx) const {
    // idx is both the loop counter and the result: the position when found, otherwise -1. A little
    // zoo whose record has ticket level 0 counts as not open.
    for (idx = 0; idx < int(playerZoo.littleZooModuleDatasMSS.size()); ++idx) {
        const auto& data = playerZoo.littleZooModuleDatasMSS[std::size_t(idx)];
        if (data.littleZooID == littleZooID && data.littleZooTicketsLevel > 0) return true;
    }
    idx = -1;
    return false;
}

PlayerAnimal_MSS* PlayerData::GetPlayerAnimalData(int sceneID) {
    if (sceneID == -1) sceneID = playerZoo.currSceneID;
    for (auto& data : playerZoo.playerAnimalDatasMSS)
        if (data.sceneID == sceneID) return &data;
    return nullptr;
}

int PlayerData::GetcurrSceneIDByStar() const {
    const auto& scenes = Hub().logicTableSceneData->sceneDataList;
    // Relies on the scenes being sorted by openStar. It starts at 1 because the answer is the
    // scene before the first one still out of reach: with thresholds 0, 50 and 120, 70 stars give
    // the second scene. When no threshold lies above the stars, the current scene is returned.
    for (std::size_t i = 1; i < scenes.size(); ++i)
        if (scenes[i].openStar > playerZoo.star) return scenes[i - 1].sceneID;
    return playerZoo.currSceneID;
}

// A new game starts with full strength; since strength is a saved field, a value in the text
// replaces it on loading.
PlayerLittleGame::PlayerLittleGame() : strength(Config::globalConfig::getInstace().MaxStrength) {}

// Dormant: not used by the zoo as it is.

int PlayerData::GetSceneIDGoToEntryDataListSubscript() const {
    const auto& list = playerZoo.entryGateList_MS;
    for (std::size_t i = 0; i < list.size(); ++i)
        if (list[i].sceneID == playerZoo.currSceneID) return int(i);
    // 0 is also the answer when the scene has no record, so it doesn't prove that there is one.
    return 0;
}

GateData& PlayerData::GetEntryGateIDIndexOfDataIdx(int entryID) {
    // Only the gates of the current scene are searched.
    for (GateData& gate : GetEntryDateDataIDIndexOfDataIdx(-1).entryGateList)
        if (gate.entryID == entryID) return gate;
    Fail("售票口ID在用户数据中没找到{0}id", entryID);
}

int PlayerData::GetLittleZooIDIndexOfDataIdx(int littleZooID) const {
    const auto& list = playerZoo.littleZooModuleDatasMSS;
    // Searches from the end, so the last of several records with the same id wins. The test comes
    // before the decrement, which takes the unsigned index from size - 1 down to 0 without
    // wrapping; an empty list skips the loop.
    for (std::size_t i = list.size(); i-- > 0;)
        if (list[i].littleZooID == littleZooID) return int(i);
    Fail("动物栏ID在用户数据中没找到{0}", littleZooID);
}

LittleZooModuleDataMSS& PlayerData::GetLittleZooModuleData(int littleZooID) {
    return playerZoo
        .littleZooModuleDatasMSS[std::size_t(GetLittleZooIDIndexOfDataIdx(littleZooID))];
}

int PlayerData::GetFirstUnopenLittleZooID() const {
    // The order of the list decides which one is first, not the size of the id.
    for (const auto& data : playerZoo.littleZooModuleDatasMSS)
        if (data.sceneID == playerZoo.currSceneID && data.littleZooTicketsLevel == 0)
            return data.littleZooID;
    return -1;
}

PlayerAnimal_MSS* PlayerData::GetPlayerAnimalData() {
    auto& list = playerZoo.playerAnimalDatasMSS;
    // Unlike the overload with a scene, this takes the last matching record instead of the first.
    for (std::size_t i = list.size(); i-- > 0;)
        if (list[i].sceneID == playerZoo.currSceneID) return &list[i];
    return nullptr;
}

}

// Needs a loaded save, as the hub's pointer is used without a check. Changes made through the
// reference go straight into the live save but reach the store only with PlayerData::Save.
Game::GlobalData::PlayerZoo& Zoo() { return Hub().playerData->playerZoo; }

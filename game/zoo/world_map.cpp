/*
 * Keeps track of which scenes on the world map are unlocked and browsed, and answers questions
 * about them. The fixed facts come from the scene table, the changing ones from sceneStates in the
 * player data, where a scene gets an entry when it is first unlocked or browsed.
 * WordlMapModule::Init prepares the model and then listens for changes in the star count, each of
 * which unlocks scenes and refreshes the map page if there is one. Nothing here locks a scene
 * again, so a lower star count takes none away.
 */
#include "game/zoo/world_map.h"

#include "framework/messages.h"
#include "framework/miner_big_int.h"
#include "game/core/game_message_define.h"
#include "game/core/global_data_manager.h"
#include "game/core/row_id.h"
#include "game/zoo/player_data.h"
#include "game/zoo/player_data_module.h"
#include "game/zoo/zoo_income.h"
#include "game/zoo/zoo_pages.h"
#include "tables/zoo/scene.h"
#include "ui/framework/page_mgr.h"

#include <algorithm>

namespace Game {

using ID = MessageCenter::GameMessageDefine;

void WorldMapModel::Init() {
    // Done once for a player's data, as the flag is stored there and cleared at once.
    if (scenePlayerData().isFirst > 0) {
        scenePlayerData().isFirst = 0;
        UnlockScene(GameConst::First_SceneID);
        BrowseScene(GameConst::First_SceneID);
    }
    // Also run at every start, so that a scene whose star count is already reached opens without
    // waiting for the next change.
    HandlePlayerStarCountChange();
}

void WorldMapModel::HandlePlayerStarCountChange() {
    // All rows are gone through each time; unlocking a scene again just sets the same value.
    // Reaching the number is enough: 50 stars open a scene with openstar 50.
    for (const auto& [key, row] : GetAllSceneCell())
        if (playerStarQuantity() >= row.openstar) UnlockScene(RowID(key));
}

// The state of a scene that takes part in the map, or none.
SceneStateMSS* WorldMapModel::StateToChange(int sceneId) {
    // Callers take the null as a sign to do nothing, so such a scene can be neither unlocked nor
    // browsed.
    if (configInst().Row(sceneId).israwopen <= 0) return nullptr;
    if (SceneStateMSS* state = GetSceneState(sceneId)) return state;
    SceneStateMSS& state = scenePlayerData().sceneStates.emplace_back();
    // Set at once, so that the next search finds this entry and no second one is added for the
    // scene.
    state.sceneId = sceneId;
    return &state;
}

void WorldMapModel::UnlockScene(int sceneId) {
    if (SceneStateMSS* state = StateToChange(sceneId)) state->unlocked = 1;
}

void WorldMapModel::BrowseScene(int sceneId) {
    if (SceneStateMSS* state = StateToChange(sceneId)) state->browsed = 1;
}

SceneStateMSS* WorldMapModel::GetSceneState(int sceneId) const {
    // The pointer leads into the player data, so a change made through it is a change to the
    // stored state.
    for (SceneStateMSS& state : scenePlayerData().sceneStates)
        if (state.sceneId == sceneId) return &state;
    // No entry means that the scene was neither unlocked nor browsed so far, and the callers here
    // treat it as locked.
    return nullptr;
}

const OrderedMap<std::string, Config::sceneCell>& WorldMapModel::GetAllSceneCell() const {
    return configInst().AllData;
}

void WorldMapModel::FilterSceneCell(int sceneType,
                                    OrderedMap<int, const Config::sceneCell*>& cells) const {
    // Adds to what the caller's map already holds. The values point into the scene table and are
    // not copies.
    for (const auto& [key, row] : GetAllSceneCell())
        if (row.scenetype == sceneType) cells.Add(RowID(key), &row);
}

bool WorldMapModel::HasUnlockedSceneByType(int sceneType) const {
    const auto& scenes = GetAllSceneCell();
    return std::any_of(scenes.begin(), scenes.end(), [&](const auto& scene) {
        const SceneStateMSS* state =
            scene.second.scenetype == sceneType ? GetSceneState(RowID(scene.first)) : nullptr;
        return state && state->unlocked > 0;
    });
}

bool WorldMapModel::HasNewScenes() const {
    return std::ranges::any_of(scenePlayerData().sceneStates, [](const SceneStateMSS& state) {
        // The first scene is left out because Init unlocks it for everyone. Whether a scene has
        // been browsed makes no difference here.
        return state.unlocked > 0 && state.sceneId != int(GameConst::First_SceneID);
    });
}

BigInt WorldMapModel::GetSceneEarningsPerMinute(int sceneId) const {
    // The current scene and those the player has left are worked out by different methods, so the
    // id decides which one is asked.
    return sceneId == currSceneId() ? PlayerDataModule::CurrScenePerMinCoin(true)
                                    : PlayerDataModule::LeaveScenePerMinCoin(sceneId, true);
}

int WorldMapModel::playerStarQuantity() const { return Zoo().star; }
int WorldMapModel::playerDiamondQuantity() const { return Zoo().diamond; }

std::string WorldMapModel::playerCoinQuantity() const {
    return Zoo().playerCoin.Balance().coinShow;
}

std::string WorldMapModel::playerEarningsQuantity() const {
    return Tessel::MinerBigInt::ToDisplay(PlayerDataModule::CurrScenePerMinCoin(true));
}

int WorldMapModel::currSceneId() const { return Zoo().currSceneID; }
const Config::sceneConfig& WorldMapModel::configInst() const {
    return Config::sceneConfig::getInstace();
}
ScenePlayerDataMSS& WorldMapModel::scenePlayerData() const { return Zoo().scenePlayerDataMSS; }

void WordlMapModule::Init() {
    WorldMapModel::GetInstance()->Init();
    // Registered after the model is set up, so that no star change is handled before the first
    // scene has its state.
    Tessel::MessageManager::GetInstance()->Regist<&WordlMapModule::OnPlayerStarCountChanged>(
        ID::BroadcastStarOfPlayerData, this);
}

void WordlMapModule::OnPlayerStarCountChanged(Tessel::MessageCenter::Message&) {
    // The states come first, because the page is to show the scenes that this change has just
    // unlocked.
    WorldMapModel::GetInstance()->HandlePlayerStarCountChange();
    if (auto* page = PageMgr::GetPage<ZooMapPage>()) page->UpdatePieceStatesDisplay();
}

// Dormant: not used by the zoo as it is.

const std::vector<int>& WorldMapModel::GetAllSceneType() {
    // Built at the first call and kept from then on, in the order of first appearance: types 1, 2,
    // 1, 3 give 1, 2, 3.
    if (allSceneType.empty())
        for (const auto& [key, row] : GetAllSceneCell())
            if (std::find(allSceneType.begin(), allSceneType.end(), row.scenetype) ==
                allSceneType.end())
                allSceneType.push_back(row.scenetype);
    return allSceneType;
}

int WorldMapModel::GetUnbrowsedSceneCount() const {
    const auto& states = scenePlayerData().sceneStates;
    const auto count = std::count_if(states.begin(), states.end(), [](const auto& state) {
        return state.unlocked > 0 && state.browsed < 1;
    });
    // Adds 1 if the scene that goes with the star count has no state yet. Two scenes unlocked but
    // not browsed then give 3.
    return int(count) + !GetSceneState(playerData().GetcurrSceneIDByStar());
}

BigInt WorldMapModel::GetLeaveSceneCoins(int sceneId) const {
    const BigInt* coins = Hub().leaveSceneCoinData->LeaveSceneCoinDict.Find(sceneId);
    // A scene without an entry has earned nothing to collect, which reads as 0.
    return coins ? *coins : 0;
}

GlobalData::PlayerData& WorldMapModel::playerData() const { return *Hub().playerData; }

}

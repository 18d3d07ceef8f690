/*
 * Lays red packets on the wait places of the counters and keeps them in step with the save.
 * FollowSave hides the packets that the save no longer lists and passes the listed ones to
 * SpawnPackage. posList tracks which spots are taken: GetRandomFreePos takes one and FreePackage
 * gives it back. A hidden packet stays in packageDict under its old ID until SpawnPackage reuses
 * its object for another.
 */
#include "game/bath/model_red_package.h"

#include "framework/const.h"
#include "framework/resource_manager.h"
#include "game/bath/positions/scene_buildin_pos_manager.h"
#include "game/core/bath_player_data.h"
#include "game/core/game_types.h"
#include "game/core/global_data_manager.h"
#include "platform/random.h"

#include <algorithm>

namespace Game::GlobalData {

static const std::vector<Vector3>& Spots() {
    return SceneBuildinPosManager::GetInstance()->Places(CheckOutCounter).waitPosList;
}

// The first wait place is where the camera looks for packets.
void ModelRedPackage::Init() {
    Release();
    for (int idx = 1; idx < int(Spots().size()); ++idx) posList.push_back({idx, true});
    FollowSave();
}

void ModelRedPackage::FollowSave() {
    const auto& saved = Hub().bathPlayerData->redPackList;
    // Hiding comes first, so that the spots it frees are there for new packets. FreePackage only
    // flags a packet and leaves packageDict as it is, which this loop over it relies on.
    for (const auto& [id, package] : packageDict)
        if (!std::ranges::count(saved, id, &ServerMessage::RedPackage::id)) FreePackage(id);
    for (const auto& lying : saved) SpawnPackage(lying.id, lying.big, lying.diamond);
}

void ModelRedPackage::Release() {
    packageDict.Clear();
    posList.clear();
    randomList.clear();
}

void ModelRedPackage::SpawnPackage(std::int64_t id, bool isBig, int intDiamond) {
    Ref<BathRedPackageClickTag> package = GetPackage(id);
    if (!package) {
        const int idx = GetRandomFreePos();
        // Nothing is recorded for the packet, so the next FollowSave tries again if the save still
        // lists it.
        if (idx == Tessel::Const::Invalid_Int) return;
        auto unused = std::find_if(packageDict.begin(), packageDict.end(),
                                   [](const auto& entry) { return entry.second->isFree; });
        if (unused != packageDict.end()) {
            package = unused->second;
            // The object is still keyed by its old ID, so this must come before PutDown overwrites
            // that.
            packageDict.Remove(package->id);
        } else {
            package = Tessel::MiniGame::ResourceManager::GetInstance()
                          ->LoadGameObject("prefabs/Effect/fx_hongbao")
                          ->AddComponent<BathRedPackageClickTag>();
        }
        PutDown(package, id, idx);
    }
    package->isBig = isBig;
    package->diamond.SetDiamond(intDiamond);
}

void ModelRedPackage::PutDown(Ref<BathRedPackageClickTag> package, std::int64_t id, int idx) {
    package->id = id;
    package->isFree = false;
    package->idxBuildIn = idx;
    package->Owner().SetPosition(Spots().at(std::size_t(idx)));
    package->Owner().SetActive(true);
    packageDict.Add(id, package);
}

void ModelRedPackage::FreePackage(std::int64_t id) {
    const Ref<BathRedPackageClickTag> package = GetPackage(id);
    if (!package || package->isFree) return;  // another may lie on its spot by now
    package->Owner().SetActive(false);
    package->isFree = true;
    // idxBuildIn is a wait place, not an index into posList: place 3 is the entry at index 2.
    for (Pos& pos : posList)
        if (pos.idx == package->idxBuildIn) pos.isFree = true;
}

Ref<BathRedPackageClickTag> ModelRedPackage::GetPackage(std::int64_t id) const {
    const auto* package = packageDict.Find(id);
    return package ? *package : nullptr;
}

int ModelRedPackage::GetRandomFreePos() {
    randomList.clear();
    for (int i = 0; i < int(posList.size()); ++i)
        if (posList[std::size_t(i)].isFree) randomList.push_back(i);
    if (randomList.empty()) return Tessel::Const::Invalid_Int;
    // randomList holds indexes into posList. With places 2 and 4 free out of 1 to 4 it is {1, 3};
    // a draw of 1 leads to posList[3], which is place 4.
    Pos& drawn =
        posList[std::size_t(randomList[std::size_t(Random::Range(0, int(randomList.size())))])];
    drawn.isFree = false;
    return drawn.idx;
}

}

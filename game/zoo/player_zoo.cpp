/*
 * Builds the zoo part of a new save and answers lookups in its records. SetDefault sets the plain
 * values and then adds the records of the first scene; those for penguin little zoos are added by
 * a call of their own, SetDefaultPenguinLittleZooData. The little zoos of a scene's first groups
 * get records, but just the first few of them start open. Lookups scan the records in order, and a
 * penguin little zoo counts as open once its level is above 0.
 */
#include "game/core/global_data_manager.h"
#include "game/zoo/player_data.h"
#include "game/zoo/zoo_logic_tables.h"
#include "platform/clock.h"
#include "platform/text.h"
#include "tables/zoo/buildup.h"
#include "tables/zoo/global.h"

#include <algorithm>

namespace Game::GlobalData {

namespace {

template <class Record>
bool HasScene(const std::vector<Record>& records, int sceneID) {
    return std::any_of(records.begin(), records.end(),
                       [&](const Record& record) { return record.sceneID == sceneID; });
}

// Calls back with the little zoos of a scene's first groups, and whether each is open at first.
template <class Call>
void ForFirstLittleZoos(int sceneID, const Call& call) {
    const auto& constants = Config::globalConfig::getInstace();
    const int groups = constants.DefaultOpenGroup + constants.ExtendLoadGroup;
    // The counter runs on across groups. With 3 to open and two little zoos in the first group,
    // both of them and the first of the next group start open.
    int toOpen = constants.DefaultOpenLittleZoo;
    const std::vector<int> groupIDs = Hub().logicTableGroup->GetSortedGroupIDs(sceneID);
    for (std::size_t i = 0; i < groupIDs.size() && int(i) < groups; ++i)
        for (int littleZooID : Hub().logicTableGroup->GetSortedLittleZooIDs(sceneID, groupIDs[i]))
            call(littleZooID, toOpen-- > 0);
}

}

void PlayerZoo::SetDefault() {
    constexpr int first = GameConst::First_SceneID;
    const auto& constants = Config::globalConfig::getInstace();
    // The SetDefault...Data methods append, so each list is cleared before its call; otherwise a
    // second reset would leave the first scene in it twice.
    parkingCenterDataList.clear();
    SetDefaultParkingCenterData(first);
    exitGateLevel = 1;
    entryTicketsLevel = 1;
    isSound = true;
    isGuide = false;
    isNewGuide = false;
    isGuide_CrossRoad = true;
    diamond = constants.InitialrmbNumber;
    lastLogoutTime = Clock::LocalTicks();
    // The day is taken from the time just stored and not from a new reading, so the two can't fall
    // on different sides of midnight.
    LastLogingDate_Day = Clock::Date(lastLogoutTime).day;
    allZooNumber = 1;
    star = constants.InitialStarNumber;
    isShowAnimalCultivate = false;
    entryGateList_MS.clear();
    SetDefaultEntryGateData(first);
    littleZooModuleDatasMSS.clear();
    SetDefaultlittleZooData(first);
    playerAnimalDatasMSS.clear();
    SetDefaultPlayerAnimalData(first);
    playerCoin.SetType(CoinType::Cash);
    playerCoin.SetDefault();
    playerHeart.SetType(CoinType::Heart);
    playerHeart.SetDefault();
    playerGenius.SetDefault();
    // The defaults set the amounts as numbers only, so their text form has to be brought into line
    // afterwards.
    playerGenius.BigIntToStr();
    penguinTaskModuleData.SetDefault();
}

void PlayerZoo::SetDefaultParkingCenterData(int sceneID) {
    parkingCenterDataList.emplace_back().sceneID = sceneID;
}

void PlayerZoo::SetDefaultEntryGateData(int sceneID) {
    // The scene has to be added before its gates are asked for, because the result is dereferenced
    // at once.
    Hub().logicTableEntryGate->AddScene(sceneID);
    const std::vector<int>& gates = *Hub().logicTableEntryGate->GetSortGateIDs(sceneID);
    numEntryGate = int(gates.size());
    EntryGateData_MS& entry = entryGateList_MS.emplace_back();
    entry.sceneID = sceneID;
    for (int gateID : gates) entry.entryGateList.push_back({gateID, 1});
}

void PlayerZoo::SetDefaultlittleZooData(int sceneID) {
    ForFirstLittleZoos(sceneID, [&](int littleZooID, bool isOpen) {
        littleZooModuleDatasMSS.push_back({sceneID, littleZooID, isOpen, isOpen, isOpen});
    });
}

// What the player owns counts in every scene.
void PlayerZoo::SetDefaultPlayerAnimalData(int) { animalMSS15 = {}; }

void PlayerZoo::SetDefaultPenguinLittleZooData(int sceneID) {
    ForFirstLittleZoos(sceneID, [&](int littleZooID, bool isOpen) {
        const auto& row = Config::buildupConfig::getInstace().Row(littleZooID);
        // An open little zoo starts with the table's defaultnum of animals, a closed one with
        // none.
        penguinLittleZooModuleDatas.push_back(
            {sceneID, littleZooID, isOpen, 0, isOpen ? row.defaultnum : 0});
    });
}

bool PlayerZoo::IsExistPenguinLittleZooModuleDatas(int sceneID) const {
    return HasScene(penguinLittleZooModuleDatas, sceneID);
}

int PlayerZoo::GetPenguinLittleZooIDIndexOfDataIdx(int littleZooID) const {
    for (std::size_t i = 0; i < penguinLittleZooModuleDatas.size(); ++i)
        if (penguinLittleZooModuleDatas[i].littleZooID == littleZooID) return int(i);
    return -1;
}

PenguinLittleZooModuleData& PlayerZoo::GetPenguinLittleZooModuleData(int littleZooID) {
    const int idx = GetPenguinLittleZooIDIndexOfDataIdx(littleZooID);
    // An unknown ID is a failure here, while the index lookup reports it as -1. The returned
    // reference points into the vector, so don't hold it while records are being added.
    if (idx < 0) Fail("动物栏ID在用户数据中没找到{0}", littleZooID);
    return penguinLittleZooModuleDatas[std::size_t(idx)];
}

// Treats a closed little zoo like a missing one. On success idx is its position, otherwise -1.
bool PlayerZoo::GetPenguinOpenedLittleZooIDIndexOfData(int littleZooID, int& idx) const {
    for (idx = 0; idx < int(penguinLittleZooModuleDatas.size()); ++idx) {
        const auto& data = penguinLittleZooModuleDatas[std::size_t(idx)];
        if (data.littleZooID == littleZooID && data.level > 0) return true;
    }
    idx = -1;
    return false;
}

// Goes by the order of the records, not by the size of the ID, and gives -1 when the current scene
// has nothing left to open.
int PlayerZoo::GetFirstUnopenPenguinLittleZooID() const {
    for (const auto& data : penguinLittleZooModuleDatas)
        if (data.sceneID == currSceneID && data.level == 0) return data.littleZooID;
    return -1;
}

// Also serves as the key of the cached animal price, so what is counted here decides what the next
// animal costs.
int PlayerZoo::GetTotalNormalAnimalNum() const {
    int total = 0;
    for (const auto& data : penguinLittleZooModuleDatas)
        if (data.sceneID == currSceneID && data.level > 0) total += data.numNormalAnimal;
    return total;
}

// Dormant: not used by the zoo as it is.

bool PlayerZoo::IsExistlittleZooModuleDatas(int sceneID) const {
    return HasScene(littleZooModuleDatasMSS, sceneID);
}
bool PlayerZoo::IsExistPackingModuleDatas(int sceneID) const {
    return HasScene(parkingCenterDataList, sceneID);
}
bool PlayerZoo::IsExistEntryModuleDatas(int sceneID) const {
    return HasScene(entryGateList_MS, sceneID);
}
bool PlayerZoo::IsExistPlayerAnimalModuleDatas(int sceneID) const {
    return HasScene(playerAnimalDatasMSS, sceneID);
}

}

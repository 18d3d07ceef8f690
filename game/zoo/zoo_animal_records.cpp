/*
 * Keeps two forms of the player's animal records. The newer one holds owned IDs apart from the
 * levels of kinds, and a row of animalup links an animal to its kind by bigtype and smalltype. The
 * older one holds two lists matched by position, which InitPlayerAnimalDic must fill before a cell
 * can be looked up. Both carry running totals that change together with the levels.
 */
#include "game/zoo/zoo_animal_records.h"

#include "framework/messages.h"
#include "game/core/game_message_define.h"
#include "game/core/row_id.h"
#include "tables/zoo/animalup.h"
#include "tables/zoo/buildup.h"
#include "tables/zoo/group.h"

#include <algorithm>

namespace Game {

// Both checks come before the first change, so a refused animal leaves the record as it was.
// Without isFindProp only the ID is stored.
void PlayerAnimal_MSS_15::AddAnimal(int animalID, bool isFindProp) {
    const Config::animalupCell* row = Config::animalupConfig::getInstace().getCell(animalID);
    if (!row) Fail("动物表animalup不存在 {0}", animalID);
    if (FindAnimalID(animalID)) Fail("动物id重复添加 {0}", animalID);
    animalIDs.push_back(animalID);
    AnimalProp* prop = nullptr;
    // A second animal of a known kind joins at the level the kind already has, and sumLv stays the
    // same.
    if (!isFindProp || FindAnimalProp(row->bigtype, row->smalltype, prop)) return;
    animalProps.push_back({row->bigtype, row->smalltype, 1});
    ++sumLv;
}

bool PlayerAnimal_MSS_15::FindAnimalID(int animalID) const {
    return std::find(animalIDs.begin(), animalIDs.end(), animalID) != animalIDs.end();
}

bool PlayerAnimal_MSS_15::FindAnimalProp(int animalType, int animalDetailType,
                                         AnimalProp*& animalProp) {
    // Cleared first because the result is the pointer itself: one left over from the caller would
    // count as found.
    animalProp = nullptr;
    for (AnimalProp& prop : animalProps)
        if (prop.animalType == animalType && prop.animalDetailType == animalDetailType) {
            // Points into animalProps, so it must not be kept across an AddAnimal, which may move
            // the elements.
            animalProp = &prop;
            break;
        }
    return animalProp;
}

// Dormant: not used by the zoo as it is.

void PlayerAnimal::InitPlayerAnimalDic(int sceneID) {
    for (const auto& [key, group] : Config::groupConfig::getInstace().AllData) {
        if (group.scene != sceneID) continue;
        for (int littleZooID : group.startid)
            for (int id : Config::buildupConfig::getInstace().Row(littleZooID).animalid) {
                // Both lists grow in the same step, since the position of an ID is the only link
                // to its cell.
                animalID.push_back(std::to_string(id));
                littleAnimalList.emplace_back();
            }
    }
}

LittleAnimal& PlayerAnimal::getPlayerAnimalCell(const std::string& key) {
    // An unknown key gives the position past the end: with 3 animals that is 3, and at() throws
    // instead of returning a wrong cell.
    auto place = std::find(animalID.begin(), animalID.end(), key) - animalID.begin();
    return littleAnimalList.at(std::size_t(place));
}

void PlayerAnimal::SetPlayerAnimalDataStayOpen(int id) {
    getPlayerAnimalCell(id).animalState = AnimalState::StayOpen;
}

void PlayerAnimal::SetPlayerAnimalDataAlreadyOpen(int id, int entityID) {
    LittleAnimal& animal = getPlayerAnimalCell(id);
    // An animal that has a level is left alone, so a repeated call neither counts it twice nor
    // sends the message again.
    if (animal.animalLevel > 0) return;
    animal = {AnimalState::AlreadyOpen, 1, entityID};
    ++playerAnimalsNumber;
    ++playerAllAnimalsLevel;
    Tessel::MessageInt::Send(MessageCenter::GameMessageDefine::SetAnimalAtlasDataMessage, id);
}

void PlayerAnimal::SetPlayerAnimalLevelData(int id) {
    ++getPlayerAnimalCell(id).animalLevel;
    ++playerAllAnimalsLevel;
}

void PlayerAnimal::ClearData() {
    *this = {};
    playerAnimalsNumber = playerAllAnimalsLevel = -1;
}

// Null means not owned. An owned animal whose kind has no level entry is an error instead, which
// can happen if it was added without isFindProp.
AnimalProp* PlayerAnimal_MSS_15::GetAnimalProp(int animalID) {
    if (!FindAnimalID(animalID)) return nullptr;
    const Config::animalupCell& row = Config::animalupConfig::getInstace().Row(animalID);
    AnimalProp* prop = nullptr;
    if (!FindAnimalProp(row.bigtype, row.smalltype, prop))
        Fail("动物类型属性在用户数据中不存在 动物id{0}, 大类型 {1} ，小类型{2}", animalID,
             row.bigtype, row.smalltype);
    return prop;
}

// Raises the whole kind, so other owned animals of that kind rise too. With the kind at 3 and
// sumLv at 7, an lv of 2 gives 5 and 9.
void PlayerAnimal_MSS_15::AnimalLvUp(int animalID, int lv) {
    AnimalProp* prop = GetAnimalProp(animalID);
    if (!prop) Fail("AnimalLvUp 没有获取到动物属性 animalid = {0}", animalID);
    prop->lv += lv;
    sumLv += lv;
}

// The kind must have a level entry, but the ID comes from the table and is not checked against
// animalIDs.
int PlayerAnimal_MSS_15::GetAnimalID(int animalType, int animalDetailType) {
    AnimalProp* prop = nullptr;
    if (!FindAnimalProp(animalType, animalDetailType, prop)) return -1;
    for (const auto& [key, row] : Config::animalupConfig::getInstace().AllData)
        if (row.bigtype == animalType && row.smalltype == animalDetailType) return RowID(key);
    return -1;
}

}

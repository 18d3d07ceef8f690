/*
 * Brings a loaded save within what the tables allow. FitToTables changes the save in place and
 * hands one Fitting through the steps, which gathers the notes that it returns. Lists mostly go
 * the same way: entries without a table row and duplicates are dropped, then numbers are limited
 * by the rows of what is left, and car parks, gates and little zoos get defaults if the current
 * scene has none. Hence rows are used without a null check after the dropping, and the scene has
 * to be settled before the rest.
 */
#include "game/zoo/fit_zoo_to_tables.h"

#include "game/core/fitting.h"
#include "game/core/global_data_manager.h"
#include "game/zoo/player_data.h"
#include "game/zoo/zoo_logic_tables.h"
#include "tables/zoo/animalup.h"
#include "tables/zoo/buff.h"
#include "tables/zoo/buildup.h"
#include "tables/zoo/global.h"
#include "tables/zoo/parking.h"
#include "tables/zoo/scene.h"
#include "tables/zoo/study.h"
#include "tables/zoo/task.h"
#include "tables/zoo/ticket.h"

#include <limits>
#include <set>
#include <utility>

namespace Game::GlobalData {

namespace {

// Half of the range, so that the sum of two such times still fits into 64 bits.
constexpr std::int64_t latest = std::numeric_limits<std::int64_t>::max() / 2;

void FitAmount(Fitting& fit, std::string& amount, const BigInt& least = 0,
               std::size_t digits = 1000) {
    // Every coin that comes in is added to a balance: with longer ones that would take a while.
    const bool isAmount =
        !amount.empty() && amount.find_first_not_of("0123456789") == std::string::npos;
    // The order matters: text that is no number, or too long, must never reach BigInt, which
    // rejects the one and takes long over the other.
    if (isAmount && amount.size() <= digits && BigInt(amount, 10) >= least) return;
    fit.Note("an amount that is none");
    // Too long a number becomes a 1 with zeros up to the full length, with digits = 30 a 1 and 29
    // zeros. An empty text, a sign, letters or too small a number become least.
    amount =
        isAmount && amount.size() > digits ? "1" + std::string(digits - 1, '0') : least.get_str();
}

void FitPurse(Fitting& fit, PlayerCoin& purse, CoinType type) {
    purse.SetType(type);
    for (MultiCoin& coin : purse.multiCoinList) FitAmount(fit, coin.coinStr);
    if (!purse.GetCoinByScene(GameConst::First_SceneID)) purse.SetDefault();
}

void FitParking(Fitting& fit, PlayerZoo& zoo) {
    std::set<int> known;
    // The row is looked up first, so only valid IDs get into known; insert then fails for the
    // second entry of a scene, and that one is dropped.
    fit.Keep(zoo.parkingCenterDataList, "car parks", [&](const ParkingCenterData_MS& parking) {
        return Hub().logicTableParkingData->GetParkingCell(parking.sceneID) &&
               known.insert(parking.sceneID).second;
    });
    for (ParkingCenterData_MS& parking : zoo.parkingCenterDataList) {
        const auto& row = Hub().logicTableParkingData->Row(parking.sceneID);
        fit.Limit(parking.parkingProfitLevel, 1, row.lvmax, "car park's level");
        for (int* level : {&parking.parkingSpaceLevel, &parking.parkingEnterCarSpawnLevel})
            fit.Limit(*level, 1, row.touristmaxlv, "car park's level");
    }
    if (!zoo.IsExistPackingModuleDatas(zoo.currSceneID))
        zoo.SetDefaultParkingCenterData(zoo.currSceneID);
}

void FitGates(Fitting& fit, PlayerZoo& zoo) {
    // known spans the entries, so a gate listed under two entries of its scene stays only with the
    // first.
    std::set<int> known, scenes;
    for (EntryGateData_MS& entry : zoo.entryGateList_MS) {
        fit.Keep(entry.entryGateList, "gates", [&](const GateData& gate) {
            const auto* row = Row<Config::ticketConfig>(gate.entryID);
            return row && row->scene == entry.sceneID && known.insert(gate.entryID).second;
        });
        for (GateData& gate : entry.entryGateList)
            fit.Limit(gate.level, 1, Row<Config::ticketConfig>(gate.entryID)->speedmaxlv,
                      "gate's level");
    }
    // Entries that have no gate left go here, which is what makes entryGateList[0] below valid.
    fit.Keep(zoo.entryGateList_MS, "entries", [&](const EntryGateData_MS& entry) {
        return !entry.entryGateList.empty() && scenes.insert(entry.sceneID).second;
    });
    for (EntryGateData_MS& entry : zoo.entryGateList_MS)
        fit.Limit(entry.entryTicketsLevel, 1,
                  Row<Config::ticketConfig>(entry.entryGateList[0].entryID)->lvmax, "ticket level");
    if (!zoo.IsExistEntryModuleDatas(zoo.currSceneID)) zoo.SetDefaultEntryGateData(zoo.currSceneID);
}

// Leaves out what is no little zoo of its scene, or stands twice.
template <class Data>
void KeepLittleZoos(Fitting& fit, std::vector<Data>& littleZoos) {
    std::set<int> known;
    fit.Keep(littleZoos, "little zoos", [&](const Data& data) {
        // Once this has run, each entry left has a row, and the callers dereference it without a
        // check.
        const auto* row = Row<Config::buildupConfig>(data.littleZooID);
        return row && row->buildtype == int(BuildingType::LittleZoo) &&
               row->scene == data.sceneID && known.insert(data.littleZooID).second;
    });
}

void FitOldLittleZoos(Fitting& fit, PlayerZoo& zoo) {
    KeepLittleZoos(fit, zoo.littleZooModuleDatasMSS);
    for (LittleZooModuleDataMSS& data : zoo.littleZooModuleDatasMSS) {
        const auto& row = *Row<Config::buildupConfig>(data.littleZooID);
        fit.Limit(data.littleZooTicketsLevel, 0, row.lvmax, "ticket level");
        fit.Limit(data.littleZooVisitorSeatLevel, 0, row.watchmaxlv, "seat level");
        fit.Limit(data.littleZooEnterVisitorSpawnLevel, 0, row.itemmaxlv, "visitor level");
    }
    if (!zoo.IsExistlittleZooModuleDatas(zoo.currSceneID))
        zoo.SetDefaultlittleZooData(zoo.currSceneID);
}

// The groups of little zoos that the player has reached, whole and in their order: without one of
// them the next group would never come. The last little zoo of a group brings the next one.
void CompleteGroups(PlayerZoo& zoo) {
    const auto& constants = Config::globalConfig::getInstace();
    auto& saved = zoo.penguinLittleZooModuleDatas;
    std::vector<PenguinLittleZooModuleData> whole;
    std::size_t found = 0;
    int groupsAtFirst = constants.DefaultOpenGroup + constants.ExtendLoadGroup;
    for (int groupID : Hub().logicTableGroup->GetSortedGroupIDs(zoo.currSceneID)) {
        // With 1 and 1 in the table the first two groups come in any case. Past those, a group is
        // added while saved little zoos are still to be placed, or when the last one of the group
        // before has a level other than 0. With 6 saved and 6 found, a last level of 0 ends the
        // list.
        if (groupsAtFirst-- <= 0 && found == saved.size() && whole.back().level == 0) break;
        for (int id : Hub().logicTableGroup->GetSortedLittleZooIDs(zoo.currSceneID, groupID)) {
            const int place = zoo.GetPenguinLittleZooIDIndexOfDataIdx(id);
            // Counts the saved entries that have been placed; duplicates are gone by now, so none
            // is counted for two.
            found += place >= 0;
            whole.push_back(place < 0 ? PenguinLittleZooModuleData{zoo.currSceneID, id, 0, 0, 0}
                                      : saved[std::size_t(place)]);
        }
    }
    // Only at the end, since place is an index into the old list.
    saved = std::move(whole);
}

// There are none before the player first enters the zoo.
void FitLittleZoos(Fitting& fit, PlayerZoo& zoo) {
    auto& littleZoos = zoo.penguinLittleZooModuleDatas;
    KeepLittleZoos(fit, littleZoos);
    if (littleZoos.empty()) return;
    CompleteGroups(zoo);
    // Counts down along the order that CompleteGroups made: with 2, the first two little zoos get
    // at least level 1 and the others may stay at 0.
    int toOpen = Config::globalConfig::getInstace().DefaultOpenLittleZoo;
    for (PenguinLittleZooModuleData& data : littleZoos) {
        const auto& row = *Row<Config::buildupConfig>(data.littleZooID);
        fit.Limit(data.level, toOpen-- > 0 ? 1 : 0, row.lvmax, "little zoo's level");
        fit.Limit(data.stage, 0, row.stagelvmax, "little zoo's stage");
        fit.Limit(data.numNormalAnimal, 0, row.maxanimal, "number of animals");
    }
}

// The final loop takes the list of animals out of the save before it refills it, so AddAnimal does
// not change the list being walked.
void FitAnimals(Fitting& fit, PlayerAnimal_MSS_15& owned) {
    std::set<int> known;
    fit.Keep(owned.animalIDs, "animals",
             [&](int id) { return Row<Config::animalupConfig>(id) && known.insert(id).second; });
    known.clear();
    fit.Keep(owned.animalProps, "kinds of animals", [&](const AnimalProp& kind) {
        const int id = owned.GetAnimalID(kind.animalType, kind.animalDetailType);
        return id != -1 && known.insert(id).second;
    });
    // Summed up anew from the limited levels, so the saved sum does not matter.
    owned.sumLv = 0;
    for (AnimalProp& kind : owned.animalProps) {
        const int id = owned.GetAnimalID(kind.animalType, kind.animalDetailType);
        fit.Limit(kind.lv, 1, Row<Config::animalupConfig>(id)->lvmax, "animal's level");
        owned.sumLv += kind.lv;
    }
    // Each animal brings its kind.
    for (int id : std::exchange(owned.animalIDs, {})) owned.AddAnimal(id, true);
}

// Skills by their type, for everybody looks them up so.
void FitGenius(Fitting& fit, PlayerGenius& genius) {
    // The highest stage in the table is the limit; with no rows it is 1.
    int stages = 1;
    for (const auto& [key, row] : Config::studyConfig::getInstace().AllData)
        stages = std::max(stages, row.studystage);
    fit.Limit(genius.geniusStage, 1, stages, "study stage");
    fit.LimitCount(genius.geniusPoint, "number of study points");

    // The default skills serve as a form into which saved values are copied, so skills it does not
    // have fall away and missing ones keep their default.
    PlayerGenius fitted;
    fitted.SetDefault();
    fitted.BigIntToStr();
    for (PlayerGeniusSkill& skill : fitted.skills) {
        const auto saved = std::ranges::find(genius.skills, skill.playerGeniusType,
                                             &PlayerGeniusSkill::playerGeniusType);
        if (saved == genius.skills.end()) continue;
        const auto* row = Hub().logicTablePlayerGenius->GetPlayerGeniusStageList(
            genius.geniusStage, int(skill.playerGeniusType));
        constexpr double strongest = 1e6;
        constexpr std::size_t digits = 30;
        fit.Limit(saved->level, 0, row ? row->upperlimit : Most, "study level");
        // At first most do nothing. Without any effect there would be no income.
        const bool isPriceCut =
            skill.playerGeniusType == PlayerGeniusType::GeniusSkillReduceUpgradeLittileZoo ||
            skill.playerGeniusType == PlayerGeniusType::GeniusSkillReduceBuyAnimal;
        // The default is the upper bound for a price cut and the lower bound for the others. With
        // a default of 1, a price cut stays within 0 to 1 and another effect within 1 to 1000000.
        fit.Limit(saved->rateNormalData, isPriceCut ? 0 : skill.rateNormalData,
                  isPriceCut ? skill.rateNormalData : strongest, "effect of a study");
        FitAmount(fit, saved->rateBigData.coinStr, skill.rateBigData.coinBigInt, digits);
        // Taken from the default, whatever the save says.
        saved->isRateBigData = skill.isRateBigData;
        skill = *saved;
    }
    genius.skills = std::move(fitted.skills);
}

void FitTasks(Fitting& fit, PenguinTaskModuleData& tasks) {
    // The number of rows serves as the highest ID, so the IDs of the task table must run up to it
    // without gaps.
    fit.Limit(tasks.currTaskID, GameConst::First_TaskID, Config::taskConfig::getInstace().RowNum,
              "task");
    PenguinTaskModuleData fitted;
    fitted.SetDefault();
    // As with the skills, the default list decides which counters there are; a saved one only
    // brings its values.
    for (PenguinTask& counter : fitted.taskList) {
        if (const auto* saved = tasks.GetTaskByType(PenguinTaskType(counter.taskType)))
            counter = *saved;
        for (int* count : {&counter.taskProcess1, &counter.taskProcess2})
            fit.LimitCount(*count, "task's progress");
    }
    tasks.taskList = std::move(fitted.taskList);
}

void FitBuffs(Fitting& fit, PlayerZoo& zoo) {
    constexpr float strongest = 1000;
    constexpr double longest = 1e7;  // seconds
    for (BuffList* buffs : {&zoo.buffList, &zoo.offlineBuffList}) {
        fit.Keep(*buffs, "buffs", [](const auto& buff) {
            // A buff needs both a table row and one of these types; a new type has to be added
            // here, or saved buffs of it are dropped.
            constexpr BuffType known[] = {BuffType::RatioCoinInComeMul,
                                          BuffType::RatioCoinInComeAdd, BuffType::SetVisitCDVal,
                                          BuffType::SetExitEntryCDVal, BuffType::SetEntryGateCDVal};
            return Row<Config::buffConfig>(buff->buffID) &&
                   std::ranges::count(known, buff->buffType);
        });
        for (const auto& buff : *buffs) {
            fit.Limit(buff->buffVal, 0.0f, strongest, "strength of a buff");
            fit.Limit(buff->CD.cd, 0.0, longest, "time of a buff");
            fit.Limit(buff->CD.org, 0.0, longest, "time of a buff");
        }
    }
    fit.Limit(zoo.buffRatioCoinInComeAdd, 0.0f, strongest, "income share");
}

void FitCounts(Fitting& fit, PlayerZoo& zoo) {
    PlayerNumberOfVideosWatched& videos = zoo.playerNumberOfVideosWatched;
    // Pointers to the fields let the counters share one limit; a new counter must be added to this
    // list to be limited.
    for (int* count :
         {&zoo.diamond, &zoo.star, &zoo.numEntryGate, &videos.playerLockVisitorNumberAdsVideoCount,
          &videos.playerLockEntryExpediteAdsVideoCount,
          &videos.playerLockVisitorExpediteAdsVideoCount, &videos.playerLockOfflineAdsVideoCount,
          &videos.playerFreeItemAdsVideoCount, &videos.playerHeartAdsVideoCount,
          &videos.playerWatchAdsVideoCount})
        fit.LimitCount(*count, "count");
    fit.Limit(zoo.lastLogoutTime, std::int64_t(0), latest, "time");
}

void FitLittleGame(Fitting& fit, PlayerLittleGame& game) {
    fit.LimitCount(game.stageID, "crossroad stage");
    fit.Limit(game.strength, 0, Config::globalConfig::getInstace().MaxStrength, "strength");
    fit.Limit(game.increaseStrengthTicks, std::int64_t(0), latest, "time");
}

}

std::string FitToTables(PlayerData& save) {
    Fitting fit;
    PlayerZoo& zoo = save.playerZoo;
    // Only the first scene has ground and buildings.
    constexpr int first = GameConst::First_SceneID;
    // Lower and upper bound are the same, so any other scene becomes the first one. This comes
    // first because the steps for car parks, gates and little zoos make defaults for currSceneID.
    fit.Limit(zoo.currSceneID, first, first, "scene");
    zoo.isGuide = false;  // the guide of earlier formats, which nobody would end
    fit.Keep(zoo.scenePlayerDataMSS.sceneStates, "scenes", [](const SceneStateMSS& scene) {
        return Row<Config::sceneConfig>(scene.sceneId) != nullptr;
    });
    FitPurse(fit, zoo.playerCoin, CoinType::Cash);
    FitPurse(fit, zoo.playerHeart, CoinType::Heart);
    FitParking(fit, zoo);
    FitGates(fit, zoo);
    FitOldLittleZoos(fit, zoo);
    FitLittleZoos(fit, zoo);
    FitAnimals(fit, zoo.animalMSS15);
    FitGenius(fit, zoo.playerGenius);
    FitTasks(fit, zoo.penguinTaskModuleData);
    FitBuffs(fit, zoo);
    FitCounts(fit, zoo);
    FitLittleGame(fit, save.playerLittleGame);
    return fit.notes;
}

}

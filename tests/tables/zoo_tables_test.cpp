/*
 * Checks the tables of the zoo and the crossroad for rules between rows and between tables. A rule
 * is a lambda over a key and its row; Broken runs it over a table and gives the keys that fail, so
 * an empty string means that the rule holds. Some rules compare a row with the one before it,
 * found by key or remembered from the last call, and the latter need the rows in the order of the
 * sheet.
 */
#include "platform/big_int.h"
#include "tables/common/resource.h"
#include "tables/common/translate.h"
#include "tables/crossroad/crossroadroad.h"
#include "tables/crossroad/crossroadstage.h"
#include "tables/zoo/animalatlas.h"
#include "tables/zoo/animalup.h"
#include "tables/zoo/buildup.h"
#include "tables/zoo/group.h"
#include "tables/zoo/guide.h"
#include "tables/zoo/item.h"
#include "tables/zoo/mission.h"
#include "tables/zoo/money.h"
#include "tables/zoo/parking.h"
#include "tables/zoo/scene.h"
#include "tables/zoo/sceneaddvisitor.h"
#include "tables/zoo/stagecoefficient.h"
#include "tables/zoo/study.h"
#include "tables/zoo/studyexplain.h"
#include "tables/zoo/task.h"
#include "tables/zoo/ticket.h"
#include "tests/tables/rows.h"

#include <algorithm>
#include <gtest/gtest.h>
#include <map>
#include <utility>

using namespace Config;

namespace {

template <class Table>
bool Has(int key) {
    return Table::getInstace().getCell(key);
}

bool Contains(const std::vector<int>& list, int value) {
    return std::find(list.begin(), list.end(), value) != list.end();
}

// "animal_003" of a path that ends with "animal_003b".
std::string Species(const std::string& path) {
    // In "zoo/animal_003b" the slash is at 3 and the size is 15, so 15 - 3 - 2 = 10 characters are
    // taken from 4 on. Without a slash, npos + 1 wraps to 0 and only the last letter goes.
    return path.substr(path.rfind('/') + 1, path.size() - path.rfind('/') - 2);
}

// The levels that bring a reward rise from 0, and each names its reward.
template <class Cell>
bool RewardsLevels(const Cell& row) {
    const std::size_t count = row.lvshage.size();
    if (row.lvrewardtype.size() != count || row.lvreward.size() != count) return false;
    for (std::size_t i = 0; i < count; ++i) {
        // Levels 0, 10, 25 pass; 5, 10 fail at the start, and 0, 10, 10 at the repeat.
        if (i == 0 ? row.lvshage[i] != 0 : row.lvshage[i] <= row.lvshage[i - 1]) return false;
        if (row.lvrewardtype[i] == 1 && !Has<itemConfig>(row.lvreward[i])) return false;
    }
    return true;
}

// The place in the list is the variant: animalid[2] must be an animal with smalltype 2 that walks
// path[2]. A list of fewer than five makes at() throw, which also fails the test.
bool KeepsOneSpecies(const buildupCell& zoo) {
    for (int variant = 0; variant < 5; ++variant) {
        const animalupCell* animal =
            animalupConfig::getInstace().getCell(zoo.animalid.at(std::size_t(variant)));
        if (!animal || animal->smalltype != variant ||
            animal->walkingpath != zoo.path.at(std::size_t(variant)))
            return false;
    }
    return Contains(zoo.animalid, zoo.ReserveAnimal) && Contains(zoo.animalid, zoo.NormalAnimal);
}

TEST(ZooTables, KeepTheRulesThatTheGameReliesOn) {
    // The rules run while cases is being filled, so what they remember between rows must be
    // declared before it.
    std::map<int, const studyCell*> lastOfSkill;
    std::map<int, int> lastNeed;
    struct {
        const char* rule;
        std::string broken;
    } cases[] = {
        {"scenes open with ever more stars", Broken<sceneConfig>([](int key, const auto& row) {
             // Key 7 must have type 7 / 5 + 1 = 2 and order 7 % 5 + 1 = 3. A scene with no row
             // before it is compared with -1, so it may open at 0 stars.
             const sceneCell* last = sceneConfig::getInstace().getCell(key - 1);
             return row.scenetype == key / 5 + 1 && row.sceneorder == key % 5 + 1 &&
                    row.openstar > (last ? last->openstar : -1);
         })},
        {"a scene has its currency, transport and first mission",
         Broken<sceneConfig>([](int, const auto& row) {
             return IsAmount(row.scenelnitialgoldnum) && IsAmount(row.scenelnitiallovenum) &&
                    Has<moneyConfig>(row.moneyid) && Has<sceneaddvisitorConfig>(row.visitorpath) &&
                    (row.missionstart == 0 || Has<missionConfig>(row.missionstart));
         })},
        {"a group has its ground, and a weight for each little zoo",
         Broken<groupConfig>([](int, const auto& row) {
             // A missing resource has type 0, so the comparison with 5 also proves that the row
             // exists.
             return ResourceType(row.zoopartresID) == 5 && row.groundsize > 0 &&
                    row.groupweight.size() == row.startid.size();
         })},
        {"a little zoo keeps five variants of a species, each with its path",
         Broken<buildupConfig>(
             [](int, const auto& row) { return row.buildtype != 3 || KeepsOneSpecies(row); })},
        {"a building has a model for each range of stages",
         Broken<buildupConfig>([](int, const auto& row) {
             return row.loadresource.size() == row.lvmodel.size() &&
                    std::all_of(row.loadresource.begin(), row.loadresource.end(), ResourceType);
         })},
        {"prices of buildings are amounts", Broken<buildupConfig>([](int, const auto& row) {
             return IsAmount(row.number) && IsAmount(row.pricebase) && IsAmount(row.lovebase) &&
                    IsAmount(row.castbase) && IsAmount(row.stagecastbase) &&
                    IsAmount(row.watchupbase) && IsAmount(row.timeupbase);
         })},
        {"levels of a little zoo bring rewards and a better price",
         Broken<buildupConfig>([](int, const auto& row) {
             return RewardsLevels(row) && row.lvshagecoefficient.size() == row.lvshage.size();
         })},
        {"stages multiply; from the 36th on 15 digits are kept",
         Broken<stagecoefficientConfig>([](int stage, const auto& row) {
             const auto* last = stagecoefficientConfig::getInstace().getCell(stage - 1);
             // Coefficients 2, 3, 2 need the products 2, 6, 12. The first row has none before it
             // and starts from 1.
             return stage > 35 || BigInt(row.coefficientproduct) ==
                                      BigInt(last ? std::string(last->coefficientproduct) : "1") *
                                          BigInt(std::to_string(row.coefficient));
         })},
        {"an animal's picture and model are of one species, which the collection has room for",
         Broken<animalupConfig>([](int, const auto& row) {
             const resourceCell* model = resourceConfig::getInstace().getCell(row.resourceload);
             return model && Species(row.icon) == Species(model->prefabpath) &&
                    Has<animalatlasConfig>(row.bigtype + 1);
         })},
        {"eight entry gates a scene, whose levels bring rewards",
         Broken<ticketConfig>([](int key, const auto& row) {
             // Keys 8 to 15 are the gates 1 to 8 of scene 1. The last reward must come exactly at
             // lvmax.
             return row.scene == key / 8 && row.space == key % 8 + 1 && RewardsLevels(row) &&
                    row.lvshagecoefficient.size() == row.lvshage.size() &&
                    row.lvshage.back() == row.lvmax && IsAmount(row.number) &&
                    IsAmount(row.pricebase) && IsAmount(row.depbase) && IsAmount(row.lvupcastbase);
         })},
        {"a parking has its layouts, and levels that bring rewards",
         Broken<parkingConfig>([](int key, const auto& row) {
             // Scenes count from 0 and parkings from 1. Only the last layout is looked up among
             // the resources.
             return row.scene == key - 1 && RewardsLevels(row) && row.lvshage.back() == row.lvmax &&
                    row.openggroup.size() == row.openlv.size() &&
                    ResourceType(std::stoi(row.openggroup.back())) == 9;
         })},
        {"a skill goes on where its last stage ended",
         Broken<studyConfig>([&](int key, const auto& row) {
             // The exchange stores this row and gives the last one of the same skill, or null at
             // its first. The pointers stay good because they point at the table's own rows.
             const studyCell* last = std::exchange(lastOfSkill[row.studytype], &row);
             // Keys 1 to 5 are stage 1, keys 6 to 10 stage 2. If a skill's first stage ends at 10,
             // its next must start at 10; when that one ends at 25, its upgradelevel is 15.
             return row.studystage == (key - 1) / 5 + 1 && Has<studyexplainConfig>(row.studytype) &&
                    row.lowerlimit == (last ? last->upperlimit : 0) &&
                    row.previousvalue == (last ? last->value : "0") &&
                    row.upgradelevel == row.upperlimit - row.lowerlimit;
         })},
        {"each packet of coins is ten times the one before",
         Broken<itemConfig>([](int key, const auto& row) {
             // Key 3001 holds "1" and key 3004 "1000"; keys up to 3000 need only be amounts.
             return key <= 3000 ? IsAmount(row.itemval)
                                : row.itemval == "1" + std::string(std::size_t(key - 3001), '0');
         })},
        {"tasks lead to the next, ask for ever more and name a little zoo where they need one",
         Broken<taskConfig>([&](int key, const auto& row) {
             const bool ofLittleZoo = row.tasktype == 1 || row.tasktype == 9 || row.tasktype == 10;
             // The last need starts at 0 for each type. An equal need passes; only a smaller one
             // breaks the rule.
             const int last = std::exchange(lastNeed[row.tasktype], row.need);
             // The chain follows the keys: nextid is key + 1, or -1 where that row does not exist.
             // Tasks that need no little zoo must have -1 as taskparam1.
             return row.nextid == (Has<taskConfig>(key + 1) ? key + 1 : -1) && row.need >= last &&
                    Has<itemConfig>(row.reward) &&
                    (ofLittleZoo ? Has<buildupConfig>(row.taskparam1) : row.taskparam1 == -1);
         })},
        {"a guide mission pays an item", Broken<missionConfig>([](int, const auto& row) {
             return Has<itemConfig>(std::stoi(row.reward));
         })},
        {"the guide's lines have texts", Broken<guideConfig>([](int, const auto& row) {
             return translateConfig::getInstace().getCell(row.guidetext);
         })},
        {"roads of a crossroad stage exist, and its cars come ever faster",
         Broken<crossroadstageConfig>([](int key, const auto& row) {
             const auto* last = crossroadstageConfig::getInstace().getCell(key - 1);
             // Within a stage the speeds may be equal, but the interval must be a real range.
             // Between stages only the lower ends are compared: the speed may stay, while the
             // interval must shrink.
             return row.level == key && Has<crossroadroadConfig>(row.roadweightmin) &&
                    Has<crossroadroadConfig>(row.roadweightmax) &&
                    row.roadweightmin <= row.roadweightmax && row.speedmin <= row.speedmax &&
                    row.Intervalmin < row.Intervalmax &&
                    (!last ||
                     (row.speedmin >= last->speedmin && row.Intervalmin < last->Intervalmin));
         })},
    };
    for (const auto& c : cases) EXPECT_EQ(c.broken, "") << c.rule;
}

// Pages list the little zoos as the buildings stand in their table; players open them group by
// group.
TEST(ZooTables, BuildingsStandInTheOrderInWhichTheyOpen) {
    // 999 and 1000 stand before the zoos of the groups and 1050 after them. A new building outside
    // the groups needs its place in this list.
    std::vector<std::string> opening = {"999", "1000"};
    for (const auto& [key, group] : groupConfig::getInstace().AllData)
        for (int zoo : group.startid) opening.push_back(std::to_string(zoo));
    opening.push_back("1050");

    std::vector<std::string> buildings;
    for (const auto& [key, building] : buildupConfig::getInstace().AllData)
        buildings.push_back(key);
    // Whole lists are compared, so a zoo that is missing or stands in two groups fails as well as
    // a wrong order.
    EXPECT_EQ(buildings, opening);
}

}

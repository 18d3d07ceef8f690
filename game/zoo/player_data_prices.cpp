/*
 * Works out what upgrades and animals cost, how far income is multiplied, and which red points
 * light up. The prices of a little zoo's next level and of the next normal animal go through one
 * cache, which works them out again when the level, the animal count or the effect of the study
 * skill differs. The price getters, the sorted upgrade list and the red point checks read that
 * same cache, so they agree on a price. Nothing here takes coins away.
 */
#include "game/core/global_data_manager.h"
#include "game/zoo/little_zoo_prices.h"
#include "game/zoo/parking_prices.h"
#include "game/zoo/player_data.h"
#include "game/zoo/player_data_module.h"
#include "game/zoo/zoo_income.h"
#include "platform/random.h"
#include "tables/zoo/buildup.h"
#include "tables/zoo/global.h"
#include "tables/zoo/scene.h"
#include "tables/zoo/ticket.h"

#include <algorithm>
#include <cmath>
#include <unordered_map>

// Prices and factors of the zoo as it stands.
namespace Game {

namespace {

// Prices as they were last worked out. Every coin that comes in is compared with all of them, and
// they change only with their level and their study skill.
template <class Price>
const BigInt& Remembered(int item, int level, PlayerGeniusType type, const Price& price) {
    // The level starts at -1, which no real level or animal count equals, so the first request for
    // an item fills its entry.
    struct Known {
        int level = -1;
        PlayerGeniusSkill skill;
        BigInt price;
    };
    // Each caller passes its own lambda type, so LevelCoin and NormalAnimalCoin get separate maps
    // and their item numbers can't collide. The map is never freed and its entries don't move, so
    // a returned reference stays valid, though its value changes when the price is worked out
    // again.
    static auto& all = *new std::unordered_map<int, Known>;
    Known& known = all[item];
    const PlayerGeniusSkill& skill = Zoo().playerGenius.GetSkill(type);
    // The skill is compared by its effect and not by its own level. A new field that a price
    // depends on has to join this test, or the old price would be kept.
    if (known.level != level || known.skill.rateNormalData != skill.rateNormalData ||
        known.skill.isRateBigData != skill.isRateBigData ||
        known.skill.rateBigData.coinBigInt != skill.rateBigData.coinBigInt)
        known = {level, skill, price(skill)};
    return known.price;
}

const BigInt& LevelCoin(const PenguinLittleZooModuleData& littleZoo) {
    return Remembered(littleZoo.littleZooID, littleZoo.level,
                      PlayerGeniusType::GeniusSkillReduceUpgradeLittileZoo,
                      [&](const PlayerGeniusSkill& skill) {
                          return ZooPrices::LittleZooLevel(LittleZooRow(littleZoo.littleZooID),
                                                           littleZoo.level, skill);
                      });
}

const BigInt& NormalAnimalCoin() {
    constexpr int animal = 0;  // no little zoo
    // The count of animals in the open little zoos of the current scene plays the part of the
    // level, so buying one animal changes the key and brings a new price.
    const int animals = Zoo().GetTotalNormalAnimalNum();
    return Remembered(
        animal, animals, PlayerGeniusType::GeniusSkillReduceBuyAnimal,
        [&](const PlayerGeniusSkill& skill) { return ZooPrices::NormalAnimal(animals, skill); });
}

}

BigInt PlayerDataModule::GetUpgradeLittleZooLevelCoin(const PenguinLittleZooModuleData& littleZoo) {
    return LevelCoin(littleZoo);
}

BigInt PlayerDataModule::GetUpgradeLittleZooStageCoin(const PenguinLittleZooModuleData& littleZoo) {
    return ZooPrices::LittleZooStage(LittleZooRow(littleZoo.littleZooID), littleZoo.stage);
}

BigInt PlayerDataModule::GetBuyNormalAnimalCoin() { return NormalAnimalCoin(); }

// Lists the open little zoos of the current scene with their prices and returns whether the first
// one after sorting can be paid. The order is that of UpgradeLittleZooCoin's own comparison, and
// equal entries keep the order of the save.
bool PlayerDataModule::GetUpgradeLittleZooLevelList(std::vector<UpgradeLittleZooCoin>& list) {
    const BigInt& coins = Zoo().playerCoin.Balance().coinBigInt;
    list.clear();
    for (const PenguinLittleZooModuleData& littleZoo : Zoo().penguinLittleZooModuleDatas) {
        if (littleZoo.sceneID != Zoo().currSceneID || littleZoo.level <= 0) continue;
        const BigInt& price = LevelCoin(littleZoo);
        list.push_back({littleZoo.littleZooID, price, coins >= price});
    }
    std::stable_sort(list.begin(), list.end());
    return !list.empty() && list.front().isEnough;
}

// The red points

bool PlayerDataModule::Judage_Animal(GlobalData::PlayerData& playerData) {
    GlobalData::PlayerZoo& zoo = playerData.playerZoo;
    // One comparison of coins comes first, so the little zoos are searched only when an animal can
    // be paid at all. It then takes a single open little zoo with room left.
    return zoo.playerCoin.Balance().coinBigInt >= NormalAnimalCoin() &&
           std::any_of(zoo.penguinLittleZooModuleDatas.begin(),
                       zoo.penguinLittleZooModuleDatas.end(), [](const auto& littleZoo) {
                           return littleZoo.level > 0 &&
                                  littleZoo.numNormalAnimal <
                                      LittleZooRow(littleZoo.littleZooID).maxanimal;
                       });
}

bool PlayerDataModule::Judage_Build(GlobalData::PlayerData& playerData) {
    GlobalData::PlayerZoo& zoo = playerData.playerZoo;
    const BigInt& coins = zoo.playerCoin.Balance().coinBigInt;
    return std::any_of(zoo.penguinLittleZooModuleDatas.begin(),
                       zoo.penguinLittleZooModuleDatas.end(), [&](const auto& littleZoo) {
                           // Coins alone don't light the point: a little zoo that has reached
                           // lvmax is passed over however much the player owns.
                           return littleZoo.level > 0 && coins >= LevelCoin(littleZoo) &&
                                  littleZoo.level < LittleZooRow(littleZoo.littleZooID).lvmax;
                       });
}

// Sends all three states each time, as the texts "True" and "False", so a point that no longer
// applies is switched off as well.
void PlayerDataModule::IsUpdataJudge_Coin() {
    auto send = [](int messageID, bool isShown) {
        Tessel::MessageString::Send(messageID, isShown ? "True" : "False");
    };
    using ID = MessageCenter::GameMessageDefine;
    GlobalData::PlayerData& save = *Hub().playerData;
    send(ID::ShowPenguinAnimalRedPoint, Judage_Animal(save));
    send(ID::ShowPenguinBuildRedPoint, Judage_Build(save));
    send(ID::ShowPenguinGeniusRedPoin, JUdage_Genius(save));
}

// Factors

static float ParkingProfit(int sceneID) {
    const auto& parking = Hub().playerData->GetParkingCenterDataIDIndexOfDataIdx(sceneID);
    // The table value is a percentage, so 25 gives 0.25. The cast comes before the division, which
    // would otherwise drop the fraction.
    return float(ParkingPrices::GetParkingProfit(parking.parkingProfitLevel)) / 100;
}

float PlayerDataModule::PlayerRatioCoinInComeAll(int sceneID, bool isNeedMulBuff) {
    // The parts multiply rather than add up. An animal buff of 0.5 and a parking profit of 0.2
    // give 1.5 * 1.2 = 1.8, and a running multiplier of 2 makes that 3.6.
    return (1 + LittleZooPrices::GetAllAnimalsBuff()) * (1 + ParkingProfit(sceneID)) *
           (isNeedMulBuff ? PlayerRatioCoinInComeMul() : 1);
}

float PlayerDataModule::PlayerRatioCoinInComeMul() { return Zoo().buffRatioCoinInComeMul; }

// Rewards

BigInt PlayerDataModule::OnGetAdvertGoldCoin() {
    return Hub().zooIncomeData->perMinsLittleZooIncome.GetRefreshCoin().coinBigInt *
           Config::globalConfig::getInstace().AdvertGoldReward;
}

bool PlayerDataModule::IsGetAnimalHeartDouble() {
    const float draw = Random::Value();
    // The skill's plain rate serves as a probability: at 0.25 a draw of 0.2 doubles the heart and
    // a draw of 0.3 doesn't.
    return Zoo()
               .playerGenius.GetSkill(PlayerGeniusType::GeniusSkillIncreaseDoubleHeartP)
               .rateNormalData >= draw;
}

// Counts every scene and closed little zoos too, unlike GetTotalNormalAnimalNum, which the animal
// price is based on.
int PlayerDataModule::OnGetAllNormalAnimal() const {
    int sum = 0;
    for (const PenguinLittleZooModuleData& littleZoo : Zoo().penguinLittleZooModuleDatas)
        sum += littleZoo.numNormalAnimal;
    return sum;
}

// Dormant: not used by the zoo as it is.

ComputePowFloatToBigInteger PlayerDataModule::GetComputePowFloatToBigInteger(float baseVar,
                                                                             int exponent) {
    return ZooPrices::Power(baseVar, exponent);
}

int PlayerDataModule::GetUpperInteger(float number) { return int(std::ceil(number)); }

int PlayerDataModule::FindLevelRangIndex(const std::vector<int>& levels, int level) {
    if (level == 0) return levels.at(0);
    // Finds the first entry from index 1 on that is above the level, and stops at the last index.
    // With {0, 10, 25}, level 9 gives 1, level 10 gives 2 and level 30 still gives 2. The list
    // must not be empty.
    std::size_t i = 1;
    while (i < levels.size() && levels[i] - 1 < level) ++i;
    return int(std::min(i, levels.size() - 1));
}

int PlayerDataModule::FindLevelRangIndex01(const std::vector<int>& levels, int level) {
    return ZooPrices::FindRange(levels, level);
}

static int Expefficient() {
    return Config::sceneConfig::getInstace().Row(Zoo().currSceneID).expefficient;
}

float PlayerDataModule::GetAdditionExpect(int, int level) {
    return ZooPrices::Expected(Expefficient(), level);
}

float PlayerDataModule::GetAdditionExpect_Animal(int level) {
    return ZooPrices::ExpectedAnimals(Expefficient(), level);
}

float PlayerDataModule::GetAdditionExpect_Parking(int level) { return float(level) * 0.01f + 1; }

float PlayerDataModule::PlayerRatioCoinInComeAdd(int sceneID) {
    return LittleZooPrices::GetAllAnimalsBuff() + ParkingProfit(sceneID) +
           Zoo().buffRatioCoinInComeAdd;
}

int PlayerDataModule::SteameVisitorNameber() {
    const auto& constants = Config::globalConfig::getInstace();
    const int ticketLevel =
        Hub().playerData->GetEntryDateDataIDIndexOfDataIdx(-1).entryTicketsLevel;
    // Whole steps of 20 ticket levels add one visitor each: level 59 adds 2, and the limit of 40
    // is reached at level 800.
    return Random::Range(constants.AdvertVisitorMin, constants.AdvertVisitorMax) +
           std::min(ticketLevel / 20, 40);
}

// Adds up income over the spans between the ends of buffs, each span at the product of the buffs
// still running. With a coin of 10, previous 0, a factor 2 ending at 30 and a factor 3 ending at
// 50, it is 10 * (30 * 6) + 10 * (20 * 3) = 2400. The list is a copy, so erasing from it leaves
// the caller's alone.
BigInt PlayerDataModule::OnCalculateCoin(const BigInt& coin, BuffList buffs, double previous) {
    // The walk needs the earliest end in front; otherwise a span could come out negative.
    OnGetBuffCoefficient(buffs);
    BigInt coins;
    for (; !buffs.empty(); buffs.erase(buffs.begin())) {
        const double end = buffs.front()->CD.org;
        coins += coin * int((end - previous) * PlayerRatioCoinInComeAll_Calculate(buffs));
        previous = end;
    }
    return coins;
}

void PlayerDataModule::OnGetBuffCoefficient(BuffList& buffs) {
    std::stable_sort(buffs.begin(), buffs.end(),
                     [](const auto& a, const auto& b) { return a->CD.org < b->CD.org; });
}

float PlayerDataModule::PlayerRatioCoinInComeAll_Calculate(const BuffList& buffs) {
    float ratio = 1;
    // Buffs of other types still divide the time in OnCalculateCoin but don't change the factor,
    // which is 1 when none multiplies.
    for (const auto& buff : buffs)
        if (buff->buffType == BuffType::RatioCoinInComeMul) ratio *= buff->buffVal;
    return ratio;
}

const Config::buildupCell& PlayerDataModule::GetBuildupCell(int littleZooID) {
    const Config::buildupCell* row = Config::buildupConfig::getInstace().getCell(littleZooID);
    if (!row || row->scene != Zoo().currSceneID)
        Fail("没有{0}对应的动物栏数据表", Zoo().currSceneID);
    // The row is remembered in buildupCell as well as returned, so each call replaces the one
    // found before.
    return *(buildupCell = row);
}

const Config::ticketCell& PlayerDataModule::GetTicketCell() const {
    return Config::ticketConfig::getInstace().Row(sortGateIDs.at(0));
}

}

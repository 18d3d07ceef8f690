/*
 * Works out what visitors pay at the gates and what the player pays for upgrades. Table rows
 * supply the factors and ZooPrices the formulas; nothing is stored here. Ticket prices and ticket
 * levels go by the first gate of a scene, speed levels by the row of the gate itself.
 */
#include "game/zoo/dormant/entry_gate_prices.h"

#include "game/core/global_data_manager.h"
#include "game/zoo/player_data.h"
#include "game/zoo/player_data_module.h"
#include "game/zoo/zoo_logic_tables.h"
#include "tables/zoo/scene.h"
#include "tables/zoo/ticket.h"

namespace Game {

// What the gates of a scene share stands in the row of the first.
static const Config::ticketCell& FirstGate(int sceneID) {
    const std::vector<int>* gates = Hub().logicTableEntryGate->GetSortGateIDs(sceneID);
    // Has to precede front(), which an empty list does not allow.
    if (!gates || gates->empty()) Fail("there are no entry gates in the zoo scene {0}", sceneID);
    return Config::ticketConfig::getInstace().Row(gates->front());
}

static int CurrSceneID() { return Hub().playerData->playerZoo.currSceneID; }

BigInt EntryGatePrices::GetEntryPrice(int level, int sceneID, bool noBuffAffect) {
    // The lookups below need a real scene, so -1 is replaced first.
    if (sceneID == -1) sceneID = CurrSceneID();
    const Config::ticketCell& row = FirstGate(sceneID);
    return ZooPrices::Ticket(row.pricebase,
                             Config::sceneConfig::getInstace().Row(sceneID).doublenum,
                             GetLevelAddition(row, level), level,
                             PlayerDataModule::PlayerRatioCoinInComeAll(sceneID, noBuffAffect));
}

BigInt EntryGatePrices::GetEntryPrice_Add(int level, int changeNumber, int sceneID) {
    // From level 10 with a changeNumber of 5 it is the price at 15 less that at 10.
    return GetEntryPrice(level + changeNumber, sceneID, true) - GetEntryPrice(level, sceneID, true);
}

BigInt EntryGatePrices::GetLevelAddition(const Config::ticketCell& row, int level) {
    return ZooPrices::LevelAddition(row.lvshage, row.lvshagecoefficient, level);
}

BigInt EntryGatePrices::GetUpGradeConsumption(int level) {
    const Config::ticketCell& row = FirstGate(CurrSceneID());
    const float expected =
        PlayerDataModule::GetAdditionExpect(row.scene, GetUpTicketExpectLevel(level));
    return ZooPrices::Upgrade(row.depbase, row.basenumber, level + 1, expected) + level;
}

BigInt EntryGatePrices::GetUpGradeConsumption(int level, int changeNumber) {
    BigInt sum;
    // The cost depends on the level, so levels are added one by one: two levels from 3 cost those
    // of 3 and 4. With a changeNumber of 0 the sum is 0.
    for (int i = 0; i < changeNumber; ++i) sum += GetUpGradeConsumption(level + i);
    return sum;
}

BigInt EntryGatePrices::GetUpGradeCheckinSpeedConsumption(int entryID, int level) {
    const Config::ticketCell& row = Config::ticketConfig::getInstace().Row(entryID);
    const float expected = PlayerDataModule::GetAdditionExpect(
        row.scene, GetUpVisitorSpeedExpectLevel(entryID, level));
    return ZooPrices::Upgrade(row.lvupcastbase, row.lvupcastratio, level - 1, expected) + level;
}

int EntryGatePrices::GetUpVisitorSpeedExpectLevel(int entryID, int level) {
    const Config::ticketCell& row = Config::ticketConfig::getInstace().Row(entryID);
    // With lvratio 1.5, lvratio1 2 and level 3 this is 6.5, rounded up to 7.
    return GetInteger(row.lvratio * float(level) + float(row.lvratio1));
}

int EntryGatePrices::GetInteger(float number) { return ZooPrices::RoundUp(number); }

}

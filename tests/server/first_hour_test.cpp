/*
 * Plays an hour with a greedy buyer and then compares what the game and the server believe. Before
 * each step of 15 seconds the cheapest offer is bought again and again until the coins no longer
 * suffice, with the price list rebuilt from the game's models after each purchase. The comparison
 * needs a refresh first, because the game counts payments that the server hears of only later.
 */
#include "game/bath/model_bath_house.h"
#include "game/bath/model_check_out.h"
#include "game/bath/model_service.h"
#include "game/core/bath_logic_tables.h"
#include "game/core/game_message_define.h"
#include "game/core/global_data_manager.h"
#include "tables/bath/bath_buildup.h"
#include "tables/bath/bath_casher.h"
#include "tables/bath/bath_house.h"
#include "tests/server/served_centre.h"

#include <gtest/gtest.h>

using namespace Game;
using namespace Game::GlobalData;
using ID = Game::MessageCenter::GameMessageDefine;

namespace {

// What a purchase costs and the message that asks for it. A detailVal of -1 goes with the messages
// about the house as a whole; otherwise it is the number of the counter or building.
struct Offer {
    BigInt price;
    int messageID = 0;
    int detailVal = -1;
};

// All that the pages offer.
std::vector<Offer> Offers() {
    std::vector<Offer> offers;
    auto add = [&](const BathCoin& price, int messageID, int detailVal) {
        offers.push_back({price.GetBigInt(), messageID, detailVal});
    };
    ModelBathHouse& house = *Hub().modelBathHouseS->GetModel();
    // This offer depends on no condition, so the list is never empty and Spend() may dereference
    // its minimum.
    add(house.GetUpgradeCDLvFee(), ID::UpgradeBathHouseCDLv, -1);
    if (house.numServiceLv < Config::bath_houseConfig::getInstace().RowNum)
        add(house.GetUpgradeNumServiceLvFee(), ID::UpgradeBathHouseMaxServiceLv, -1);

    ModelCheckOutS& counters = *Hub().modelCheckOutS;
    for (const auto& [number, counter] : counters.GetModelDict())
        if (counter->cdLv < Config::bath_casherConfig::getInstace().getCell(number)->lvmax)
            add(counter->GetUpgradeCDLvFee(), ID::UpgradeCheckOutCDLv, number);
    // The count doubles as the number of the next counter: with 0, 1 and 2 there, both the fee and
    // the message are for number 3.
    const int count = int(counters.GetModelDict().size());
    if (std::string info; counters.CouldCreate(0, "", info) == 0)
        add(counters.GetCreateCheckOutFee(count), ID::CreateCheckOut, count);

    for (int building : Hub().logicTableBathBuildUp->GetSortBuildIDList(0)) {
        ModelService* service = Hub().modelServiceS->GetModel(building);
        // Without a model the service is not built yet. Building it is then the only offer, and
        // the upgrades below would dereference null.
        if (!service) {
            add(Hub().modelServiceS->GetCreateServiceFee(building), ID::CreateService, building);
            continue;
        }
        const auto& row = *Config::bath_buildupConfig::getInstace().getCell(building);
        add(service->GetUpgradeIncomeFee(), ID::UpgradeServiceIncomeFeeLv, building);
        if (service->cdLv < row.efficiencylvmax)
            add(service->GetUpgradeCDLvFee(), ID::UpgradeServiceCDLv, building);
        if (service->maxServiceQueue < row.seatnumber)
            add(service->GetUpgradeMaxServiceFee(), ID::UpgradeServiceMaxServiceLv, building);
    }
    return offers;
}

// Buys the cheapest thing there is, as long as there are coins for it.
int Spend(ServedCentre& centre) {
    for (int bought = 0;; ++bought) {
        // Each purchase changes levels and fees, so the offers of the round before are out of
        // date.
        const std::vector<Offer> offers = Offers();
        const Offer& offer = *std::ranges::min_element(offers, {}, &Offer::price);
        if (offer.price > Hub().bathPlayerData->GetCoin().GetBigInt()) return bought;
        centre.Ask(offer.messageID, offer.detailVal);
    }
}

}

TEST(FirstHour, EarnsBuildsAndUpgradesAndBothSidesAgree) {
    ServedCentre centre;
    int bought = 0;
    // 240 steps of 15 seconds make 3,600 seconds.
    for (int quarter = 0; quarter < 4 * 60; ++quarter) {
        bought += Spend(centre);
        centre.Play(15);
    }
    EXPECT_GT(bought, 500);
    const BathStageData& stage = Hub().bathPlayerData->GetBathStageData();
    EXPECT_GE(stage.serviceList.size(), 2u);
    EXPECT_GE(stage.checkOutList.size(), 3u);

    centre.Refresh();
    EXPECT_EQ(centre.Coins(), centre.ServerCoins());
    EXPECT_EQ(centre.ShownCoins(), centre.ServerCoins());
    EXPECT_EQ(centre.Levels(), centre.SavedLevels());

    // Without purchases between a payment and its report even the shown coins are the server's.
    centre.Play(150);
    const std::string shown = centre.ShownCoins();
    // The payments since the last refresh are on the screen but not yet with the server; equal
    // numbers would mean that nobody paid in these 150 seconds and that the next check proves
    // nothing.
    EXPECT_NE(shown, centre.ServerCoins());
    centre.Refresh();
    EXPECT_EQ(centre.Coins(), shown);
    EXPECT_TRUE(Hub().modelCheckOutS->sendCheckOutDict.empty()) << "no report got lost";
}

/*
 * Sells levels, counters, services, scenes and decorations. Most answers follow one path: find the
 * thing, let NeedMore test the limit, let Buy take the coins and write them into the reply, and
 * raise the level last. That order matters, because a refusal is thrown out of the middle and the
 * account must not have gained anything by then. Limits and prices come from the configuration
 * tables and Rates, never from the request. Chests take two requests, one that draws and one that
 * claims, with drawnDecorations holding the result in between.
 */
#include "game/bath/model_service.h"
#include "game/bath/rates.h"
#include "game/core/bath_logic_tables.h"
#include "server/operations.h"
#include "server/rules.h"
#include "tables/bath/bath_buildup.h"
#include "tables/bath/bath_casher.h"
#include "tables/bath/bath_chest.h"
#include "tables/bath/bath_decorate.h"
#include "tables/bath/bath_house.h"
#include "tables/bath/bath_passengers.h"
#include "tables/bath/bath_scene.h"

// Upgrades and new buildings: each tests whether there is one more level or building, takes the
// price that the game shows, and changes exactly what was paid for.
namespace Server {

using namespace Game;
using namespace Game::GlobalData;

namespace {

void NeedMore(bool isThere) {
    if (!isThere) Refuse(Refused::AtLimit, "there is no more of it");
}

// Callers change levels only after this returns, so a price that Pay refuses leaves them
// untouched. The coins left are read after paying.
void Buy(Account& account, const BigInt& price, Purchase& reply) {
    account.Pay(price);
    reply.consumeCoin = price.get_str();
    reply.leftCoin = account.Coins().get_str();
}

const Config::bath_buildupCell& Row(int building) {
    return Config::bath_buildupConfig::getInstace().Row(building);
}

// Keys 3, 7 and 12 become "3|7|12"; an empty list gives an empty text.
std::string Join(const std::vector<int>& keys) {
    std::string text;
    for (int key : keys) text.append(text.empty() ? "" : "|").append(std::to_string(key));
    return text;
}

// Buys up to so many levels as long as coins are left over, like the plan that the page shows.
template <class Fee>
int BuyLevels(Account& account, int wanted, int most, const Fee& fee, Purchase& reply) {
    // A wanted number of zero or less is refused here like a reached limit.
    NeedMore(std::min(wanted, most) > 0);
    BigInt sum;
    int bought = 0;
    for (; bought < wanted && bought < most; ++bought) {
        const BigInt next = sum + fee(bought);
        // Something must be left over: with fees of 10 and 20 and exactly 30 coins only the first
        // level is bought, with 31 coins both are.
        if (account.Coins() <= next) break;
        sum = next;
    }
    if (bought == 0) Refuse(Refused::TooPoor, "not one level can be paid for");
    Buy(account, sum, reply);
    return bought;
}

}

S2C_UpgradeBathHouseCDLv Answer(Account& account, const C2S_UpgradeBathHouseCDLv&) {
    BathHouseData& house = *account.player->GetBathStageData().bathHouse;
    NeedMore(house.cdLv < Config::bath_passengersConfig::getInstace().Row(0).lvmax);
    S2C_UpgradeBathHouseCDLv reply;
    // The gate is priced by the level to be bought, the lockers below by the level already held: a
    // gate at level 3 asks for the fee of 4.
    Buy(account, Rates::GateFee(house.cdLv + 1), reply);
    reply.lv = ++house.cdLv;
    return reply;
}

S2C_UpgradeBathHouseMaxServiceLv Answer(Account& account, const C2S_UpgradeBathHouseMaxServiceLv&) {
    BathHouseData& house = *account.player->GetBathStageData().bathHouse;
    NeedMore(house.numServiceLv < Config::bath_houseConfig::getInstace().RowNum);
    S2C_UpgradeBathHouseMaxServiceLv reply;
    Buy(account, Rates::LockerFee(house.numServiceLv), reply);
    reply.lv = ++house.numServiceLv;
    return reply;
}

S2C_UpgradeCheckOutCDLv Answer(Account& account, const C2S_UpgradeCheckOutCDLv& request) {
    // Tested before the table is asked, so the buildID of the request is known to belong to a
    // built counter when Row gets it.
    const auto counter = account.player->GetBathStageData().GetCheckOut(request.buildID);
    if (!counter) Refuse(Refused::NotThere, "counter {0} is not built", request.buildID);
    const auto& row = Config::bath_casherConfig::getInstace().Row(request.buildID);
    NeedMore(counter->cdLv < row.lvmax);
    S2C_UpgradeCheckOutCDLv reply;
    Buy(account, Rates::CheckOutFee(row, counter->cdLv), reply);
    reply.buildID = request.buildID;
    reply.lv = ++counter->cdLv;
    return reply;
}

S2C_CreateCheckOut Answer(Account& account, const C2S_CreateCheckOut&) {
    BathStageData& stage = account.player->GetBathStageData();
    // Counters are numbered from 0, so the present count is the number of the next one: with two
    // built, number 2 is added and the reply says 3.
    const int number = int(stage.checkOutList.size());
    NeedMore(number < LogicTableBathCasher().GetNumCheckOut(stage.sceneID));
    const auto& row = Config::bath_casherConfig::getInstace().Row(number);
    // The result is dropped: the call is there to refuse when the service this counter depends on
    // is not built. Zero means no such condition.
    if (row.open) account.Service(row.open);
    S2C_CreateCheckOut reply;
    Buy(account, BigInt(row.opencost, 10), reply);
    stage.AddCheckOut(number);
    reply.num = number + 1;
    return reply;
}

S2C_UpgradeServiceIncomeFeeLv Answer(Account& account,
                                     const C2S_UpgradeServiceIncomeFeeLv& request) {
    BathServiceData& service = account.Service(request.serviceID);
    const auto& row = Row(request.serviceID);
    NeedMore(service.inComeLv < row.pricelvmax);
    S2C_UpgradeServiceIncomeFeeLv reply;
    // An upgrade of 0.2 gives a factor of 0.8 on the fee.
    Buy(account,
        Rates::IncomeFee(
            row, service.inComeLv,
            1 - account.Upgrade(TypePermanentBuff::ServiceUpgradeInComeFee, request.serviceID)),
        reply);
    reply.serviceID = request.serviceID;
    reply.lv = ++service.inComeLv;
    return reply;
}

S2C_UpgradeServiceIncomeFeeLvMax Answer(Account& account,
                                        const C2S_UpgradeServiceIncomeFeeLvMax& request) {
    BathServiceData& service = account.Service(request.serviceID);
    const auto& row = Row(request.serviceID);
    // The plan asks for each step what the step after it costs alone.
    auto fee = [&](int bought) {
        // At level 5 the first three steps ask for the fees of levels 6, 7 and 8.
        return Rates::IncomeFee(
            row, service.inComeLv + bought + 1,
            1 - account.Upgrade(TypePermanentBuff::ServiceUpgradeInComeFee, request.serviceID));
    };
    S2C_UpgradeServiceIncomeFeeLvMax reply;
    // At level 48 of 50, a request for 10 levels can get no more than 2.
    reply.diffLv = BuyLevels(account, request.tryLv, row.pricelvmax - service.inComeLv, fee, reply);
    reply.serviceID = request.serviceID;
    reply.lv = service.inComeLv += reply.diffLv;
    return reply;
}

S2C_UpgradeServiceCDLv Answer(Account& account, const C2S_UpgradeServiceCDLv& request) {
    BathServiceData& service = account.Service(request.serviceID);
    const auto& row = Row(request.serviceID);
    NeedMore(service.cdLv < row.efficiencylvmax);
    S2C_UpgradeServiceCDLv reply;
    Buy(account, Rates::SpeedFee(row, service.cdLv), reply);
    reply.serviceID = request.serviceID;
    reply.lv = ++service.cdLv;
    return reply;
}

S2C_UpgradeServiceCDLvMax Answer(Account& account, const C2S_UpgradeServiceCDLvMax& request) {
    BathServiceData& service = account.Service(request.serviceID);
    const auto& row = Row(request.serviceID);
    // Unlike the plan for incomes, this starts at the present level: at level 5 the steps ask for
    // 5, 6 and 7.
    auto fee = [&](int bought) { return Rates::SpeedFee(row, service.cdLv + bought); };
    S2C_UpgradeServiceCDLvMax reply;
    reply.diffLv =
        BuyLevels(account, request.tryLv, row.efficiencylvmax - service.cdLv, fee, reply);
    reply.serviceID = request.serviceID;
    reply.lv = service.cdLv += reply.diffLv;
    return reply;
}

S2C_UpgradeServiceMaxServiceLv Answer(Account& account,
                                      const C2S_UpgradeServiceMaxServiceLv& request) {
    BathServiceData& service = account.Service(request.serviceID);
    const auto& row = Row(request.serviceID);
    const std::string* fee = Rates::SeatFee(row, service.numServiceLv);
    // SeatFee may give null, so this test has to come before the fee is read below.
    NeedMore(fee && service.numServiceLv < row.seatnumber);
    S2C_UpgradeServiceMaxServiceLv reply;
    Buy(account, BigInt(*fee, 10), reply);
    reply.serviceID = request.serviceID;
    reply.lv = ++service.numServiceLv;
    return reply;
}

S2C_CreateService Answer(Account& account, const C2S_CreateService& request) {
    BathStageData& stage = account.player->GetBathStageData();
    const auto* row = Config::bath_buildupConfig::getInstace().getCell(request.serviceID);
    // Only services of later scenes are refused; one of an earlier scene can still be built.
    if (!row || row->scene > stage.sceneID)
        Refuse(Refused::NotThere, "scene {0} has no service {1}", stage.sceneID, request.serviceID);
    NeedMore(!stage.GetService(request.serviceID));
    S2C_CreateService reply;
    Buy(account, BigInt(row->opencost, 10), reply);
    stage.AddService(request.serviceID);
    reply.serviceID = request.serviceID;
    return reply;
}

// What stands in the old scene is built in the new one, and the coins move along.
S2C_CreateScene Answer(Account& account, const C2S_CreateScene&) {
    BathPlayerData& player = *account.player;
    const int next = player.sceneID + 1;
    const auto* row = Config::bath_sceneConfig::getInstace().getCell(next);
    NeedMore(row && row->active);
    account.Pay(BigInt(row->openprice, 10));
    // The balance is taken after the price is paid and before the scene changes, then set again
    // for the new scene. The old scene's number is still needed to copy what stands there, so
    // sceneID changes only after that.
    const BigInt left = account.Coins();
    player.AddBathStageData(next);
    player.SetStageFromSceneID(next, player.sceneID);
    player.sceneID = next;
    player.SetCoin(left);
    account.Refresh();

    S2C_CreateScene reply;
    // Shares the live player instead of copying it, as Run writes the reply straight away.
    reply.playerData = account.player;
    reply.consumeCoin = row->openprice;
    return reply;
}

// What was drawn before and not claimed is the player's, unless a video pays to draw anew.
S2C_DecorateShow Answer(Account& account, const C2S_DecorateShowEx& request) {
    BathPlayerData& player = *account.player;
    const auto* chest = Config::bath_chestConfig::getInstace().getCell(player.sceneID);
    if (!chest) Refuse(Refused::NotThere, "scene {0} sells no chests", player.sceneID);
    const int count = request.is10x ? 10 : 1;
    // Free chests count only for a draw of exactly that size: ten of them do not pay for a single
    // one. A free draw also passes over the limit.
    const bool isFree = account.freeChests == count;
    NeedMore(isFree || player.chestNum + count <= chest->pricelvmax);

    BigInt coins;
    int diamonds = 0;
    // Every chest has its own price by its number: with 3 opened, a draw of ten adds up chests 3
    // to 12.
    for (int opened = player.chestNum; opened < player.chestNum + count; ++opened) {
        coins += Rates::ChestCoins(*chest, opened);
        diamonds += Rates::ChestDiamonds(*chest, opened);
    }
    if (isFree) coins = diamonds = 0;
    // Only the chosen currency is tested, and having exactly the price is enough, unlike in
    // BuyLevels.
    if (request.payDiamond ? player.diamond.GetInt() < diamonds : account.Coins() < coins)
        Refuse(Refused::TooPoor, "that costs {0} coins or {1} diamonds", coins.get_str(), diamonds);

    S2C_DecorateShow reply;
    reply.consumeCoin = "0";
    reply.leftCoin = account.Coins().get_str();
    std::vector<int> drawn = Rules::DrawDecorations(account, count);
    // Nothing has been taken so far, so a draw without a result costs nothing and leaves earlier
    // decorations waiting.
    if (drawn.empty()) return reply;

    if (isFree) {
        account.freeChests = 0;
    } else {
        // The new draw replaces drawnDecorations below, so what is still waiting there is claimed
        // first. Only paid chests raise chestNum, and with it the price of the next.
        account.ClaimDecorations();
        player.chestNum += count;
    }
    if (request.payDiamond) {
        account.AddDiamonds(-diamonds);
    } else {
        account.Pay(coins);
        reply.consumeCoin = coins.get_str();
        reply.leftCoin = account.Coins().get_str();
    }
    // The text is made before the move, which may empty drawn.
    reply.decorate = Join(drawn);
    account.drawnDecorations = std::move(drawn);
    return reply;
}

S2C_Decorate Answer(Account& account, const C2S_Decorate&) {
    if (account.drawnDecorations.empty()) Refuse(Refused::NotThere, "no chest was opened");
    S2C_Decorate reply;
    // Joined before the claim, while the list is still there to be read.
    reply.decorate = Join(account.drawnDecorations);
    account.ClaimDecorations();
    return reply;
}

S2C_ComposeServiceDecoration Answer(Account& account, const C2S_ComposeServiceDecoration& request) {
    BathServiceData& service = account.Service(request.serviceID);
    // The key is worked out only for a slot within range; any other ends up without a row and is
    // refused below.
    const bool isSlot =
        request.decoration >= 0 && request.decoration < GameConst::maxDecorationPerService;
    const auto* row =
        isSlot ? Config::bath_decorateConfig::getInstace().getCell(
                     ModelService::GetDecorationPK(request.serviceID, request.decoration))
               : nullptr;
    if (!row || account.player->sceneID < GameConst::firstDecorationSceneID)
        Refuse(Refused::NotThere, "there is no decoration {0}", request.decoration);
    // If the list has no such entry, at throws an ordinary exception, and Play then drops the
    // account from memory instead of saving it.
    BathServiceDecoration& slot = service.decorationList.at(std::size_t(row->ID));
    NeedMore(slot.lv < row->pricelvmax);
    // Each level takes more: with a dn of 5, going from level 2 to 3 takes 15 fragments. Any
    // beyond that stay in the slot.
    const int consume = row->dn * (slot.lv + 1);
    if (slot.fragment < consume) Refuse(Refused::TooPoor, "that takes {0} fragments", consume);
    slot.fragment -= consume;
    ++slot.lv;

    S2C_ComposeServiceDecoration reply;
    reply.serviceID = request.serviceID;
    reply.decoration = request.decoration;
    reply.lv = slot.lv;
    reply.consume = consume;
    reply.fragment = slot.fragment;
    return reply;
}

}

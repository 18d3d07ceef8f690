/*
 * Holds purses as lists of big whole numbers, an entry per money ID, and changes the ones in the
 * zoo's save. Arithmetic works on coinBigInt, while coinStr is its saved decimal form and coinShow
 * the form for display. StrToBigint therefore has to run after a load and before any sum, and an
 * addition writes both strings again. Calls by scene first look up the scene's money ID and then
 * go on by type.
 */
#include "game/zoo/zoo_money.h"

#include "framework/messages.h"
#include "framework/miner_big_int.h"
#include "game/core/game_message_define.h"
#include "game/core/global_data_manager.h"
#include "game/zoo/player_data.h"
#include "platform/text.h"
#include "tables/zoo/scene.h"

#include <algorithm>

using Game::MessageCenter::GameMessageDefine;

namespace Game {

namespace {

const Config::sceneCell& SceneRow(int sceneID) {
    const Config::sceneCell* row = Config::sceneConfig::getInstace().getCell(sceneID);
    if (!row) Fail("there is no zoo scene {0}", sceneID);
    return *row;
}

[[noreturn]] void FailType(CoinType coinType) { Fail("coin类型错误{0}", int(coinType)); }

}

void MultiCoin::StrToBigint() {
    coinShow = Tessel::MinerBigInt::ToDisplay(coinStr);
    coinBigInt = BigInt(coinStr, 10);
}

void MultiCoin::BigIntToStr() {
    coinStr = coinBigInt.get_str();
    coinShow = Tessel::MinerBigInt::ToDisplay(coinStr);
}

// Starts the list over with one entry of the first coin type, then adds the first scene's amount
// by the usual way, which appends an entry if that scene has another money. A type that is neither
// Cash nor Heart falls out of the switch into FailType.
void PlayerCoin::SetDefault() {
    const Config::sceneCell& first = SceneRow(GameConst::First_SceneID);
    multiCoinList.assign(1, {});
    switch (coinType) {
        case CoinType::Cash:
            return AddCoinByScene(GameConst::First_SceneID, BigInt(first.scenelnitialgoldnum));
        case CoinType::Heart:
            return AddCoinByScene(GameConst::First_SceneID, BigInt(first.scenelnitiallovenum));
    }
    FailType(coinType);
}

const MultiCoin* PlayerCoin::GetCoinByType(int coinType) const {
    for (const MultiCoin& coin : multiCoinList)
        if (coin.coinType == coinType) return &coin;
    return nullptr;
}

const MultiCoin* PlayerCoin::GetCoinByScene(int sceneID) const {
    return GetCoinByType(SceneRow(sceneID).moneyid);
}

const MultiCoin& PlayerCoin::Balance() const {
    // Stands in for a money without an entry, so callers need no null check. A reference into the
    // list itself lasts only until an entry is added, as that may move the elements.
    static const MultiCoin none;
    const MultiCoin* coins = GetCoinByScene(Hub().playerData->playerZoo.currSceneID);
    return coins ? *coins : none;
}

void PlayerCoin::AddCoinByType(int coinType, const BigInt& coin) {
    auto amount = std::ranges::find(multiCoinList, coinType, &MultiCoin::coinType);
    if (amount == multiCoinList.end()) {
        // emplace may move the elements, so its result has to replace the old iterator.
        amount = multiCoinList.emplace(amount);
        amount->coinType = coinType;
    }
    amount->coinBigInt += coin;
    amount->BigIntToStr();
}

void PlayerCoin::AddCoinByScene(int sceneID, const BigInt& coin) {
    AddCoinByType(SceneRow(sceneID).moneyid, coin);
}

// A missing entry counts as 0. With 100 in the purse a change of -100 passes, and -101 does not.
bool PlayerCoin::CheckCoin(int sceneID, const BigInt& deltaCoin) const {
    const MultiCoin* coin = GetCoinByScene(sceneID);
    return (coin ? coin->coinBigInt + deltaCoin : deltaCoin) >= 0;
}

// This object only supplies the type; the purse that changes is the one in playerData. The message
// goes out after the change, so its receivers find the new balance, and a refusal sends nothing.
// Without the check a balance may fall below 0.
bool PlayerCoin::WarpAddCoin(GlobalData::PlayerData& playerData, const BigInt& bigDelta,
                             bool shouldCheck) {
    GlobalData::PlayerZoo& zoo = playerData.playerZoo;
    if (coinType != CoinType::Cash && coinType != CoinType::Heart) FailType(coinType);
    const bool isCash = coinType == CoinType::Cash;
    PlayerCoin& purse = isCash ? zoo.playerCoin : zoo.playerHeart;
    if (shouldCheck && !purse.CheckCoin(zoo.currSceneID, bigDelta)) return false;
    purse.AddCoinByScene(zoo.currSceneID, bigDelta);
    Tessel::MessageManager::GetInstance()->Send(
        isCash ? GameMessageDefine::BroadcastCoinOfPlayerDataMSSC
               : GameMessageDefine::BroadcastHeartOfPlayerData);
    return true;
}

void PlayerCoin::StrToBigint() {
    for (MultiCoin& coin : multiCoinList) coin.StrToBigint();
}

// Turns an amount kept as a single string into the list's one entry, replacing what the list held.
// The string then becomes "0", so a second call returns early and does not overwrite later
// earnings.
void PlayerCoin::SingleCoinToMultiCoinData(GlobalData::PlayerData& playerData) {
    std::string& coin = playerData.playerZoo.coin;
    if (coin.empty() || coin == "0") return;
    multiCoinList.assign(1, {});
    multiCoinList[0].coinStr = coin;
    multiCoinList[0].StrToBigint();
    coin = "0";
}

// Dormant: not used by the zoo as it is.

void PlayerCoin::AddCoinBySceneOnce(int sceneID, const BigInt& coin) {
    if (!GetCoinByScene(sceneID)) AddCoinByScene(sceneID, coin);
}

void PlayerCoin::BigIntToStr() {
    for (MultiCoin& coin : multiCoinList) coin.BigIntToStr();
}

// A factor of 0 is let through and empties the amounts.
void PlayerCoin::Scale(int n) {
    if (n < 0 || n == 1) return;
    for (MultiCoin& coin : multiCoinList) coin.coinBigInt *= n;
    BigIntToStr();
}

}

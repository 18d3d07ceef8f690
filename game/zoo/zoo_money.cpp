#include "game/zoo/zoo_money.h"

#include "framework/messages.h"
#include "framework/miner_big_int.h"
#include "game/core/game_message_define.h"
#include "game/zoo/player_data.h"
#include "platform/text.h"
#include "tables/zoo/scene.h"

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

MultiCoin* PlayerCoin::GetCoinByType(int coinType) {
    for (MultiCoin& coin : multiCoinList)
        if (coin.coinType == coinType) return &coin;
    return nullptr;
}

MultiCoin* PlayerCoin::GetCoinByScene(int sceneID) {
    return GetCoinByType(SceneRow(sceneID).moneyid);
}

void PlayerCoin::AddCoinByType(int coinType, const BigInt& coin) {
    MultiCoin* amount = GetCoinByType(coinType);
    if (!amount) {
        amount = &multiCoinList.emplace_back();
        amount->coinType = coinType;
    }
    amount->coinBigInt += coin;
    amount->BigIntToStr();
}

void PlayerCoin::AddCoinByScene(int sceneID, const BigInt& coin) {
    AddCoinByType(SceneRow(sceneID).moneyid, coin);
}

bool PlayerCoin::CheckCoin(int sceneID, const BigInt& deltaCoin) {
    const MultiCoin* coin = GetCoinByScene(sceneID);
    return (coin ? coin->coinBigInt + deltaCoin : deltaCoin) >= 0;
}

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

void PlayerCoin::Scale(int n) {
    if (n < 0 || n == 1) return;
    for (MultiCoin& coin : multiCoinList) coin.coinBigInt *= n;
    BigIntToStr();
}

}

#pragma once

#include "game/core/game_const.h"
#include "platform/big_int.h"
#include "platform/fields.h"

#include <string>
#include <vector>

namespace Game {

// An amount of one currency. Scenes with the same money share it.
struct MultiCoin {
    int coinType = GameConst::First_CoinTypeID;  // money ID of the scene table
    std::string coinShow = "0";
    std::string coinStr = "0";
    BigInt coinBigInt;  // made from coinStr after a load
    FIELDS(coinType, coinShow, coinStr)

    void StrToBigint();
    void BigIntToStr();
};

enum class CoinType : int { Cash = 0, Heart = 1 };

namespace GlobalData {
struct PlayerData;
}

// A purse: coins or hearts, an amount for each money.
struct PlayerCoin {
    CoinType coinType = CoinType::Cash;
    std::vector<MultiCoin> multiCoinList;
    FIELDS(coinType, multiCoinList)

    void SetType(CoinType type) { coinType = type; }
    void SetDefault();
    const MultiCoin* GetCoinByType(int coinType) const;  // or none
    const MultiCoin* GetCoinByScene(int sceneID) const;
    const MultiCoin& Balance() const;  // in the money of the running scene
    void AddCoinByType(int coinType, const BigInt& coin);
    void AddCoinByScene(int sceneID, const BigInt& coin);
    bool CheckCoin(int sceneID, const BigInt& deltaCoin) const;  // enough for the change
    // Changes the balance of the current scene in a save's purse of this type. With the check, one
    // that would fall below 0 stays, and the answer is false.
    bool WarpAddCoin(GlobalData::PlayerData& playerData, const BigInt& bigDelta, bool shouldCheck);
    void StrToBigint();
    void SingleCoinToMultiCoinData(GlobalData::PlayerData& playerData);

    // Dormant: not used by the zoo as it is.
    void AddCoinBySceneOnce(int sceneID, const BigInt& coin);  // only where there is none yet
    void BigIntToStr();
    void Scale(int n);
};

}

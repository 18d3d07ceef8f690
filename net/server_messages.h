#pragma once

#include "game/core/bath_player_data.h"
#include "game/core/fit_to_tables.h"

#include <cstdint>
#include <memory>
#include <string>
#include <vector>

// What the game server answers. Amounts of coins are decimal texts. "left" is the balance after the
// operation. A record with an IsComplete is refused as unreadable when that does not hold, so its
// handler can apply it in one go.
namespace Game::ServerMessage {

using GlobalData::IsAmount;

// The numbers in a text, parted by "|". Unless there are exactly so many it answers none of them
// and logs the text.
std::vector<BigInt> Amounts(const std::string& text, std::size_t count);
// A save that the game can go on with, once it has been fitted to the tables here.
bool IsUsable(const std::shared_ptr<GlobalData::BathPlayerData>& playerData);

// Says that the account has logged in on another device.
inline constexpr char RetCodeOtherDevice[] = "2";

// The player's level after the operation; lv 0 when the reply has none.
struct ReplyLevel : GlobalData::BathLevel {
    ReplyLevel() { lv = 0; }
    using BathLevel::operator=;
};

struct S2C_Login {
    std::string uid;
    std::shared_ptr<GlobalData::BathPlayerData> playerData;  // ask IsUsable before it is installed
    GlobalData::BathWechatInfo wc;
    GlobalData::PallwickInfo pw;
    std::string gsSession;
    std::string upgrateVersion;  // the newest version of the game, and where it is
    std::string upgrateUrl;
    std::string shareUrl;
    FIELDS(uid, playerData, wc, pw, gsSession, upgrateVersion, upgrateUrl, shareUrl)
};

struct S2C_CheckOut {
    int batchID = -1;
    GlobalData::BathCoin coin;
    int diamond = 0;
    std::vector<RedPackage> redPackages;
    ReplyLevel bathLevel;
    std::string retCode;
    FIELDS(batchID, coin, diamond, redPackages, bathLevel, retCode)

    S2C_CheckOut() { coin.coinStr.clear(); }
    bool IsComplete() const { return retCode == RetCodeOtherDevice || IsAmount(coin.coinStr); }
};

struct S2C_GetPlayerData {
    std::shared_ptr<GlobalData::BathPlayerData> playerData;
    int batchID = -1;
    std::string retCode;
    FIELDS(playerData, batchID, retCode)

    bool IsComplete() const { return retCode == RetCodeOtherDevice || IsUsable(playerData); }
};

// Upgrades and new buildings

struct Purchase {
    std::string consumeCoin;
    std::string leftCoin;
    int batchID = -1;  // the batch of check-outs that came with the request

    bool IsComplete() const { return IsAmount(consumeCoin) && IsAmount(leftCoin); }
};

struct S2C_UpgradeBathHouseCDLv : Purchase {
    int lv = 0;
    FIELDS(lv, consumeCoin, leftCoin, batchID)
};

struct S2C_UpgradeBathHouseMaxServiceLv : Purchase {
    int lv = 0;
    FIELDS(lv, consumeCoin, leftCoin, batchID)
};

struct S2C_UpgradeCheckOutCDLv : Purchase {
    int buildID = 0;
    int lv = 0;
    FIELDS(buildID, lv, consumeCoin, leftCoin, batchID)
};

struct S2C_CreateCheckOut : Purchase {
    int num = 0;  // counters now
    FIELDS(num, consumeCoin, leftCoin, batchID)
};

struct S2C_UpgradeServiceIncomeFeeLv : Purchase {
    int serviceID = 0;
    int lv = 0;
    FIELDS(serviceID, lv, consumeCoin, leftCoin, batchID)
};

struct S2C_UpgradeServiceCDLv : Purchase {
    int serviceID = 0;
    int lv = 0;
    FIELDS(serviceID, lv, consumeCoin, leftCoin, batchID)
};

struct S2C_UpgradeServiceMaxServiceLv : Purchase {
    int serviceID = 0;
    int lv = 0;
    FIELDS(serviceID, lv, consumeCoin, leftCoin, batchID)
};

struct S2C_UpgradeServiceIncomeFeeLvMax : Purchase {
    int serviceID = 0;
    int lv = 0;
    int diffLv = 0;  // levels gained
    FIELDS(serviceID, lv, diffLv, consumeCoin, leftCoin, batchID)
};

struct S2C_UpgradeServiceCDLvMax : Purchase {
    int serviceID = 0;
    int lv = 0;
    int diffLv = 0;
    FIELDS(serviceID, lv, diffLv, consumeCoin, leftCoin, batchID)
};

struct S2C_CreateService : Purchase {
    int serviceID = 0;
    FIELDS(serviceID, consumeCoin, leftCoin, batchID)
};

struct S2C_CreateScene {
    std::shared_ptr<GlobalData::BathPlayerData> playerData;  // already in the new scene
    std::string consumeCoin;
    int batchID = -1;
    FIELDS(playerData, consumeCoin, batchID)

    bool IsComplete() const { return IsAmount(consumeCoin) && IsUsable(playerData); }
};

struct S2C_ComposeServiceDecoration {
    int serviceID = 0;
    int decoration = 0;
    int lv = 0;
    int consume = 0;   // fragments used
    int fragment = 0;  // fragments left
    FIELDS(serviceID, decoration, lv, consume, fragment)
};

// Rewards

struct S2C_OfflineReward {
    int adID = 0;  // -1: without a video
    std::string rewardCoin;
    std::string leftCoin;        // after a video: without the reward
    int offlineSecond = 0;       // away
    int logicOfflineSecond = 0;  // of them, those that earned
    int maxOfflineSecond = 0;    // that can earn
    ReplyLevel bathLevel;
    int leftDiamond = 0;
    int rewardDiamond = 0;
    int leftDiamondTomorrow = 0;
    int rewardDiamondTomorrow = 0;
    int numADQuickMoney = 0;  // videos watched
    int numADTotal = 0;
    FIELDS(adID, rewardCoin, leftCoin, offlineSecond, logicOfflineSecond, maxOfflineSecond,
           bathLevel, leftDiamond, rewardDiamond, leftDiamondTomorrow, rewardDiamondTomorrow,
           numADQuickMoney, numADTotal)

    bool IsComplete() const { return IsAmount(rewardCoin) && IsAmount(leftCoin); }
};

struct S2C_VendingReward {
    std::string rewardCoin;
    std::string leftCoin;
    ReplyLevel bathLevel;
    FIELDS(rewardCoin, leftCoin, bathLevel)

    bool IsComplete() const { return IsAmount(rewardCoin) && IsAmount(leftCoin); }
};

struct S2C_ADRewardStart {
    int adID = 0;
    int buffID = 0;
    FIELDS(adID, buffID)
};

struct S2C_ADRewardFinish {
    int adID = 0;
    std::string strVal;  // what else the page needs, parted by "|"
    int buffID = 0;
    GlobalData::BathBuffData_S buffData_S;
    ReplyLevel bathLevel;
    int leftDiamond = 0;
    int rewardDiamond = 0;
    int leftDiamondTomorrow = 0;
    int rewardDiamondTomorrow = 0;
    int numADQuickMoney = 0;
    int numADTotal = 0;
    FIELDS(adID, strVal, buffID, buffData_S, bathLevel, leftDiamond, rewardDiamond,
           leftDiamondTomorrow, rewardDiamondTomorrow, numADQuickMoney, numADTotal)
};

struct S2C_CouldDoubleIncomeCoin {
    bool val = false;
    int leftSecond = 0;
    int count = 0;
    FIELDS(val, leftSecond, count)
};

struct S2C_DoubleIncomeCoin {
    int dimond = 0;
    int leftDimond = 0;
    FIELDS(dimond, leftDimond)
};

struct S2C_TaskReward {
    std::string opType;
    std::string uid;
    GlobalData::BathTaskData taskData;  // the next task
    std::string reward;                 // kind | amount; kind 0 coins, 1 diamonds
    std::string leftCoin;
    int leftDiamond = 0;
    ReplyLevel bathLevel;
    FIELDS(opType, uid, taskData, reward, leftCoin, leftDiamond, bathLevel)

    bool IsComplete() const { return IsAmount(leftCoin); }
};

struct S2C_LuckWheelShow {
    std::vector<int> alreadyGot;          // slots won today, 1 to 6
    std::vector<std::string> rewardShow;  // of the six slots
    FIELDS(alreadyGot, rewardShow)
};

struct S2C_LuckWheel {
    int rewardIdx = 0;  // the slot, a row of the wheel table
    std::string leftCoin;
    int leftDiamond = 0;
    ReplyLevel bathLevel;
    FIELDS(rewardIdx, leftCoin, leftDiamond, bathLevel)

    bool IsComplete() const { return IsAmount(leftCoin); }
};

struct S2C_QuickMoneyShow {
    std::string reward;  // kind | amount
    FIELDS(reward)
};

struct S2C_DecorateShow {
    std::string decorate;  // keys of the drawn decorations, parted by "|"; "": nothing to draw
    std::string consumeCoin;
    std::string leftCoin;
    FIELDS(decorate, consumeCoin, leftCoin)

    bool IsComplete() const {
        return decorate.empty() || (IsAmount(consumeCoin) && IsAmount(leftCoin));
    }
};

struct S2C_Decorate {
    std::string decorate;
    FIELDS(decorate)
};

struct S2C_PickRedPackage {
    std::int64_t id = 0;
    bool pick = false;
    int addDiamond = 0;
    int leftDiamond = 0;
    FIELDS(id, pick, addDiamond, leftDiamond)
};

// The player's state and account

struct S2C_GuideCompletion {
    int stage = 0;
    FIELDS(stage)
};

struct S2C_SwitchMusic {
    bool bGM = false;
    bool sound = false;
    FIELDS(bGM, sound)
};

struct S2C_SpcecialOper {
    int operID = 0;
    std::string extra;
    FIELDS(operID, extra)
};

struct S2C_BathLevelProcessShow {
    ReplyLevel bathLevel;
    FIELDS(bathLevel)
};

struct S2C_CashOutShow {
    std::vector<CashOutCell> cellList;
    FIELDS(cellList)
};

struct S2C_CashOut {
    int id = 0;
    bool success = false;
    std::string error;   // a text key
    std::string errVal;  // what fills its placeholders
    int consumeDiamond = 0;
    int leftDiamond = 0;
    std::vector<CashOutCell> cellList;
    FIELDS(id, success, error, errVal, consumeDiamond, leftDiamond, cellList)
};

struct CashOutRecord {
    std::string time;
    float rmb = 0;
    int state = 0;  // 1: paid out
    FIELDS(time, rmb, state)
};

struct S2C_CashOutRecord {
    std::vector<CashOutRecord> record;
    FIELDS(record)
};

struct S2C_SendAliyunSession {
    std::string requestId;
    std::string code;
    std::string deviceInfo;  // "no_tag": nothing against this device
    FIELDS(requestId, code, deviceInfo)
};

struct RMBFriendBase {
    std::string headUrl;
    std::string nickName;
    FIELDS(headUrl, nickName)
};

struct RMBFriendActive : RMBFriendBase {
    int diamondToday = 0;
    FIELDS_AFTER(RMBFriendBase, diamondToday)
};

struct RMBFriendInactive : RMBFriendBase {
    int reason = 0;
    FIELDS_AFTER(RMBFriendBase, reason)
};

struct S2C_RMBFriendShow {
    GlobalData::SplitDiamond friendSplitDiamond;
    std::vector<RMBFriendActive> friendActive;
    std::vector<RMBFriendInactive> friendInactive;
    FIELDS(friendSplitDiamond, friendActive, friendInactive)
};

struct S2C_TransTodayDiamond {
    int transType = 0;
    GlobalData::BathDiamond diamond;
    GlobalData::SplitDiamond friendSplitDiamond;
    GlobalData::SplitDiamond adSplitDiamond;
    FIELDS(transType, diamond, friendSplitDiamond, adSplitDiamond)
};

}

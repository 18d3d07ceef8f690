#pragma once

#include "game/core/bath_player_data.h"
#include "net/op_type.h"
#include "net/pw_base_msg.h"
#include "platform/fields.h"

#include <cstdint>
#include <string>
#include <vector>

namespace Game::GlobalData {

// The program that logs in.
struct BathAppInfo {
    std::string os;
    std::string channel;
    std::string version;
    int loginMode = 0;  // 0 test account, 1 WeChat, 2 WeChat with the remembered user ID
    FIELDS(os, channel, version, loginMode)
};

}

// What the game asks the game server. A record's fields stand in the order of the protocol.
namespace Game::ServerMessage {

// Every request names its operation and the player.
template <const char* Operation>
struct Request {
    std::string opType = Operation;
    std::string uid;
};

// Services that bathers have paid for since the last report; -1 when there are none.
// BathServerModule::BuildSendCheckOut fills it.
struct CheckOutBatch {
    int batchID = 0;
    std::vector<int> serviceBuilding;
};

struct C2S_Login : Request<OpType::Login> {
    GlobalData::BathAppInfo app;
    std::string friendRMBCode;  // of the friend who invited the player
    FIELDS(opType, uid, app, friendRMBCode)
};

// Permanent upgrades, which the game sells by itself, travel with the reports. AskGameServer fills
// them in.
using Upgrades = std::vector<GlobalData::PermanentBuffData>;

struct C2S_CheckOut : Request<OpType::CheckOut>, CheckOutBatch {
    std::string gsSession;
    Upgrades upgrades;
    FIELDS(opType, uid, batchID, serviceBuilding, gsSession, upgrades)
};

struct C2S_GetPlayerData : Request<OpType::GetPlayerData>, CheckOutBatch {
    std::string gsSession;
    Upgrades upgrades;
    FIELDS(opType, uid, batchID, serviceBuilding, gsSession, upgrades)
};

// Upgrades and new buildings

struct C2S_UpgradeBathHouseCDLv : Request<OpType::UpgradeBathHouseCDLv>, CheckOutBatch {
    FIELDS(opType, uid, batchID, serviceBuilding)
};

struct C2S_UpgradeBathHouseMaxServiceLv : Request<OpType::UpgradeBathHouseMaxServiceLv>,
                                          CheckOutBatch {
    FIELDS(opType, uid, batchID, serviceBuilding)
};

struct C2S_UpgradeCheckOutCDLv : Request<OpType::UpgradeCheckOutCDLv>, CheckOutBatch {
    int buildID = 0;  // the counter's number
    FIELDS(opType, uid, buildID, batchID, serviceBuilding)
};

struct C2S_CreateCheckOut : Request<OpType::CreateCheckOut>, CheckOutBatch {
    FIELDS(opType, uid, batchID, serviceBuilding)
};

struct C2S_UpgradeServiceIncomeFeeLv : Request<OpType::UpgradeServiceIncomeFeeLv>, CheckOutBatch {
    int serviceID = 0;
    FIELDS(opType, uid, serviceID, batchID, serviceBuilding)
};

struct C2S_UpgradeServiceIncomeFeeLvMax : Request<OpType::UpgradeServiceIncomeFeeLvMax>,
                                          CheckOutBatch {
    int serviceID = 0;
    int tryLv = 0;  // levels wanted at once
    FIELDS(opType, uid, serviceID, tryLv, batchID, serviceBuilding)
};

struct C2S_UpgradeServiceCDLv : Request<OpType::UpgradeServiceCDLv>, CheckOutBatch {
    int serviceID = 0;
    FIELDS(opType, uid, serviceID, batchID, serviceBuilding)
};

struct C2S_UpgradeServiceCDLvMax : Request<OpType::UpgradeServiceCDLvMax>, CheckOutBatch {
    int serviceID = 0;
    int tryLv = 0;
    FIELDS(opType, uid, serviceID, tryLv, batchID, serviceBuilding)
};

struct C2S_UpgradeServiceMaxServiceLv : Request<OpType::UpgradeServiceMaxServiceLv>, CheckOutBatch {
    int serviceID = 0;
    FIELDS(opType, uid, serviceID, batchID, serviceBuilding)
};

struct C2S_CreateService : Request<OpType::CreateService>, CheckOutBatch {
    int serviceID = 0;
    FIELDS(opType, uid, serviceID, batchID, serviceBuilding)
};

struct C2S_CreateScene : Request<OpType::CreateScene>, CheckOutBatch {
    FIELDS(opType, uid, batchID, serviceBuilding)
};

struct C2S_ComposeServiceDecoration : Request<OpType::ComposeServiceDecoration> {
    int serviceID = 0;
    int decoration = 0;  // its slot
    FIELDS(opType, uid, serviceID, decoration)
};

// Rewards. Those on the strength of a video, and the income of the time away, are signed: their
// values also go into the signature, see PW_BaseMsg.

struct C2S_OfflineReward : Request<OpType::OfflineReward> {
    int adID = 0;
    double ecpm = 0;
    FIELDS(opType, uid, adID, ecpm)
};

struct C2S_OfflineRewardEx : Pallwick::PW_BaseMsg, Request<OpType::OfflineRewardEx> {
    int adID = 0;  // -1: without a video
    int ecpm = 0;  // thousandths of what the video earned
    std::string network_placement_id;
    FIELDS_AFTER(PW_BaseMsg, opType, uid, adID, ecpm, network_placement_id)
};

struct C2S_ADRewardStart : Request<OpType::ADStart> {
    int adID = 0;
    FIELDS(opType, uid, adID)
};

struct C2S_ADRewardFinish : Request<OpType::ADFinish> {
    int adID = 0;
    std::string extra;
    double ecpm = 0;
    FIELDS(opType, uid, adID, extra, ecpm)
};

struct C2S_ADRewardFinishEx : Pallwick::PW_BaseMsg, Request<OpType::ADFinishEx> {
    int adID = 0;
    std::string extra;
    int ecpm = 0;  // thousandths of what the video earned
    std::string network_placement_id;
    FIELDS_AFTER(PW_BaseMsg, opType, uid, adID, extra, ecpm, network_placement_id)
};

struct C2S_VendingReward : Request<OpType::VendingReward> {
    FIELDS(opType, uid)
};

struct C2S_CouldDoubleIncomeCoin : Request<OpType::CouldDoubleIncomeCoin> {
    FIELDS(opType, uid)
};

struct C2S_DoubleIncomeCoin : Request<OpType::DoubleIncomeCoin> {
    FIELDS(opType, uid)
};

struct C2S_TaskReward : Request<OpType::TaskReward> {
    FIELDS(opType, uid)
};

struct C2S_LuckWheelShow : Request<OpType::LuckWheelShow> {
    FIELDS(opType, uid)
};

struct C2S_LuckWheel : Request<OpType::LuckWheel> {
    FIELDS(opType, uid)
};

struct C2S_QuickMoneyShow : Request<OpType::QuickMoneyShow> {
    FIELDS(opType, uid)
};

struct C2S_DecorateShow : Request<OpType::DecorateShow> {
    bool is10x = false;  // ten at once
    FIELDS(opType, uid, is10x)
};

// The same for a player who pays with diamonds.
struct C2S_DecorateShowEx : C2S_DecorateShow {
    bool payDiamond = false;
    FIELDS_AFTER(C2S_DecorateShow, payDiamond)
};

struct C2S_Decorate : Request<OpType::Decorate> {
    bool is10x = false;
    FIELDS(opType, uid, is10x)
};

struct C2S_PickRedPackage : Request<OpType::PickRedPackage> {
    bool pick = false;  // false: the player leaves it
    std::int64_t id = 0;
    FIELDS(opType, uid, pick, id)
};

// The player's state and account

struct C2S_GuideCompletion : Request<OpType::GuideCompletion> {
    int stage = 0;
    FIELDS(opType, uid, stage)
};

struct C2S_SwitchMusic : Request<OpType::SwitchMusic> {
    bool bGM = false;
    bool sound = false;
    FIELDS(opType, uid, bGM, sound)
};

struct C2S_SpcecialOper : Request<OpType::SpcecialOper> {
    int operID = 0;
    std::string extra;
    FIELDS(opType, uid, operID, extra)
};

struct C2S_BathLevelProcessShow : Request<OpType::BathLevelProcessShow> {
    FIELDS(opType, uid)
};

struct C2S_CashOutShow : Request<OpType::CashOutShow> {
    FIELDS(opType, uid)
};

struct C2S_CashOut : Request<OpType::CashOut> {
    int id = 0;
    FIELDS(opType, uid, id)
};

struct C2S_CashOutRecord : Request<OpType::CashOutRecord> {
    FIELDS(opType, uid)
};

struct C2S_SendAliyunSession : Request<OpType::SendAliyunSession> {
    std::string session;
    FIELDS(opType, uid, session)
};

struct C2S_RMBFriendShow : Request<OpType::RMBFriendShow> {
    FIELDS(opType, uid)
};

struct C2S_TransTodayDiamond : Request<OpType::TransTodayDiamond> {
    int transType = 0;  // 1 from friends, 2 from videos
    FIELDS(opType, uid, transType)
};

}

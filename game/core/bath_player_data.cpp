/*
 * Loads the player's save, changes it and writes it back. The hub's record is filled on first use
 * from the text in the settings store; a missing or unreadable text leads to a fresh save. Coins
 * belong to the stage of a scene, so the calls without a scene work on the stage of the current
 * sceneID, which must exist, while diamonds are shared by all scenes. Changing coins or diamonds
 * does not write to the store; that takes a call of Save.
 */
#include "game/core/bath_player_data.h"

#include "framework/math_f.h"
#include "game/core/fit_to_tables.h"
#include "game/core/game_messages.h"
#include "game/core/global_data_manager.h"
#include "game/core/main_screen.h"
#include "game/core/row_id.h"
#include "platform/clock.h"
#include "platform/json.h"
#include "platform/log.h"
#include "platform/settings.h"
#include "tables/bath/bath_global.h"
#include "tables/bath/bath_scene.h"
#include "tables/bath/bath_superupgrade.h"

#include <algorithm>

namespace Game::GlobalData {

using MessageCenter::BroadcastValueOfPlayerData;
using MessageCenter::GameMessageDefine;

// Resets only the record of the time away; the buff lists, the ratios and offlineTime keep their
// values. The constructor runs it, so a new record counts as left just now and not at tick 0.
void BathBuffData::SetDefault() {
    isLoadingShowOffline = false;
    lastLogoutTime = Clock::LocalTicks();
    lastLogingDate_Day = Clock::Date(lastLogoutTime).day;
    offlineDoubleInComeTime = 0;
}

void BathBuffData::Logout() { lastLogoutTime = Clock::LocalTicks(); }

std::shared_ptr<DeBuff> BathDeBuffData::GetDeBuff(DeBuffType type) const {
    for (const auto& deBuff : deBuffList)
        if (deBuff->buffType == type) return deBuff;
    return nullptr;
}

double BathDeBuffData::GetDeBuffCD(DeBuffType type) const {
    const auto deBuff = GetDeBuff(type);
    return deBuff ? deBuff->CD.cd : 0;
}

// Adds only the entries that are missing, so levels already bought survive and it can run after
// each load. An upgrade that joins the table later thus turns up in older saves at level 0.
void PermanentBuff::Init() {
    for (const auto& [key, row] : Config::bath_superupgradeConfig::getInstace().AllData) {
        const int id = RowID(key);
        if (row.active && std::none_of(buffList.begin(), buffList.end(),
                                       [&](const auto& buff) { return buff.ID == id; }))
            buffList.push_back({id, 0});
    }
}

int PermanentBuff::GetBuffID(int buffType, int buildID) const {
    for (const auto& [key, row] : Config::bath_superupgradeConfig::getInstace().AllData)
        if (row.buildtype == buffType && row.buildid == buildID && row.active == 1)
            return RowID(key);
    return -1;
}

// The pointer leads into buffList and holds only until that list grows or is replaced.
PermanentBuffData* PermanentBuff::GetBuff(int buffType, int buildID) {
    const int id = GetBuffID(buffType, buildID);
    auto found = std::find_if(buffList.begin(), buffList.end(),
                              [&](const auto& buff) { return buff.ID == id; });
    return found == buffList.end() ? nullptr : &*found;
}

// Takes null, so that the result of GetBuff can be passed on unchecked.
bool PermanentBuff::Upgrade(PermanentBuffData* buff) {
    if (buff) ++buff->LV;
    return buff;
}

ADData::ADData() : LuckyWheelADRemainNum(Config::bath_globalConfig::getInstace().spin_maxcount) {}

void ADData::SetDefault() { *this = ADData(); }

// A stored count may lie above what the table grants now. With a limit of 5, a stored 10 becomes 5
// and a stored 3 stays 3.
void ADData::LimitRemain() {
    LuckyWheelADRemainNum = std::min(LuckyWheelADRemainNum, ADData().LuckyWheelADRemainNum);
}

void LootData::ReceiveLootDiamond() {
    LastLootRemainTime = Tessel::Math_F::GetRemainTime_ToRefreshTime();
    lootIndex = 0;
}

void BathPlayerData::SetDefault() {
    guideStage = 1;
    sceneID = GameConst::firstSceneID;
    // The stage has to come first: the default coins and the default stage both look up the stage
    // of sceneID and fail without it.
    AddBathStageData(sceneID);
    SetDefaultCoin();
    SetDefaultStage();
    buffData = {};
    taskData = {};
}

std::shared_ptr<BathPlayerData> BathPlayerData::Load() {
    // A reference to the hub's own pointer, so the save loaded here is the one that later calls
    // share.
    auto& live = Hub().bathPlayerData;
    if (!live) live = LoadFromPlayerPrefs();
    return live;
}

namespace {

std::shared_ptr<BathPlayerData> FreshSave() {
    auto pd = std::make_shared<BathPlayerData>();
    pd->SetDefault();
    return pd;
}

// Reads a stored save with its coins. What cannot be read is kept under another key, for the next
// save would write over it, and a fresh save takes its place.
std::shared_ptr<BathPlayerData> ReadSave(const std::string& text) {
    try {
        // The record is local to the try, so one that was read only in part is dropped and not
        // returned.
        auto pd = std::make_shared<BathPlayerData>();
        FromJson(text, *pd);
        if (!FitToTables(*pd)) Fail("it has no bath centre that can be run");
        pd->AllCoinStrToBigint();
        return pd;
    } catch (const std::exception& error) {
        Log::Error(Format("{0} is damaged: {1}", BathPlayerData::prefsName, error.what()));
        // There is one such key, so a later damaged text replaces an earlier one.
        Settings::Set(std::string(BathPlayerData::prefsName) + "_damaged", text);
        return FreshSave();
    }
}

}

std::shared_ptr<BathPlayerData> BathPlayerData::LoadFromPlayerPrefs() {
    std::string text = Settings::Get(prefsName);
    const bool isCreated = text.empty();
    if (isCreated) {
        // The fresh save is written and read back, so a first start takes the same path as later
        // ones, and a store that keeps nothing is noticed at once.
        Save(*FreshSave());
        text = Settings::Get(prefsName);
        if (text.empty()) Fail("取本地数据{0}异常", prefsName);
    }
    std::shared_ptr<BathPlayerData> pd = ReadSave(text);
    // Set on each load because the flag is stored too: a save written during the first run would
    // otherwise claim to be new again. A fresh save in place of a damaged one does not count as a
    // first run.
    pd->firstRunGame = isCreated;
    pd->adData.LimitRemain();
    pd->permanentBuff.Init();
    return pd;
}

// Does nothing while isReadySave is false. That flag is not stored, so a loaded record starts out
// writable.
void BathPlayerData::Save(const BathPlayerData& pd) {
    if (pd.isReadySave) Settings::Set(prefsName, ToJson(pd));
}

// If the last refresh was on 15 May, 16 May begins a new day and 14 May does not, but 30 April
// does, since the month differs. A time of 0 means there was no refresh yet.
void BathPlayerData::RefreshEveryDay() {
    const DateTime now = Clock::Date(Clock::LocalTicks());
    const DateTime last = Clock::Date(lastRefreshTime);
    // A clock that was set back within the month begins no day.
    if (lastRefreshTime == 0 || now.year != last.year || now.month != last.month ||
        now.day > last.day)
        RefreshData();
}

void BathPlayerData::RefreshData() {
    lastRefreshTime = Clock::LocalTicks();
    // Makes the whole record anew, so unused turns in LuckyWheelRemainNum lapse along with the
    // list of rewards taken.
    adData.SetDefault();
    lootData = {};
    chestNum = 0;
}

BathStageData& BathPlayerData::GetBathStageData() const {
    // The list keeps the stage alive after this local pointer is gone, so the reference holds
    // until the stage is removed or replaced.
    if (auto stage = GetBathStageData(sceneID)) return *stage;
    Fail("the save has no stage of scene {0}", sceneID);
}

std::shared_ptr<BathStageData> BathPlayerData::GetBathStageData(int sceneID) const {
    for (const auto& stage : bathStageDataList)
        if (stage->sceneID == sceneID) return stage;
    return nullptr;
}

// Replaces a stage the scene already has, together with its coins and services, so there is at
// most one per scene.
void BathPlayerData::AddBathStageData(int sceneID) {
    std::erase_if(bathStageDataList, [&](const auto& stage) { return stage->sceneID == sceneID; });
    bathStageDataList.push_back(std::make_shared<BathStageData>());
    bathStageDataList.back()->sceneID = sceneID;
}

void BathPlayerData::RemoveBathStageData(int sceneID) {
    // For a scene without a stage this searches for null, finds nothing and leaves the list alone.
    auto stage =
        std::find(bathStageDataList.begin(), bathStageDataList.end(), GetBathStageData(sceneID));
    if (stage != bathStageDataList.end()) bathStageDataList.erase(stage);
}

// Both scenes must have a stage already. Services and counters are copied into new objects, so
// that the scenes do not share them afterwards; coins are not copied.
void BathPlayerData::SetStageFromSceneID(int sceneID, int srcSceneID) {
    auto stage = GetBathStageData(sceneID);
    auto source = GetBathStageData(srcSceneID);
    for (const auto& service : source->serviceList)
        stage->AddService(std::make_shared<BathServiceData>(*service));
    for (const auto& checkOut : source->checkOutList)
        stage->AddCheckOut(std::make_shared<BathCheckOutData>(*checkOut));
    stage->bathHouse->cdLv = source->bathHouse->cdLv;
    stage->bathHouse->numServiceLv = source->bathHouse->numServiceLv;
}

void BathPlayerData::WarpAddScene(int sceneID) {
    const Config::bath_sceneCell& scene = Config::bath_sceneConfig::getInstace().Row(sceneID);
    // What is left after the price becomes the new scene's balance: 500 coins and a price of 300
    // give it 200. With too few coins nothing changes.
    const BigInt left = GetCoin().GetBigInt() - BigInt(scene.openprice);
    if (left < 0) return;
    AddBathStageData(sceneID);
    SetStageFromSceneID(sceneID, this->sceneID);
    SetCoin(sceneID, left);
    // Sent last, when the new stage has its services, counters and coins.
    Tessel::MessageInt::Send(GameMessageDefine::CreateScene, sceneID);
}

void BathPlayerData::SetDefaultStage() {
    BathStageData& stage = GetBathStageData();
    stage.AddService(GameConst::firstServiceBuilding);
    stage.AddCheckOut(0);
    stage.InitBathHouse();
}

BathCoin& BathPlayerData::GetCoin(int sceneID) const {
    if (auto stage = GetBathStageData(sceneID)) return stage->coin;
    Fail("the save has no stage of scene {0}", sceneID);
}

void BathPlayerData::SetDefaultCoin() {
    SetCoin(Config::bath_sceneConfig::getInstace().Row(0).freecash);
}

void BathPlayerData::SetDefaultCoin(int sceneID) {
    SetCoin(sceneID, Config::bath_sceneConfig::getInstace().Row(sceneID).freecash);
}

void BathPlayerData::WarpAddCoin(const BigInt& coin, bool isSendMsg) {
    SetCoin(GetCoin().GetBigInt() + coin);
    // Listeners get the change, not the new balance, which is already set by then.
    if (isSendMsg)
        BroadcastValueOfPlayerData::Send(GameMessageDefine::BroadcastFinishModifyCoin, 0, 0, 0,
                                         coin);
}

void BathPlayerData::AllCoinStrToBigint() {
    for (const auto& stage : bathStageDataList) stage->coin.StrToBigint();
}

void BathPlayerData::WarpAddDiamond(int count, bool isSendMsg) {
    diamond.SetDiamond(diamond.GetInt() + count);
    MainScreen::Shown().FloatRedPackage(count);
    if (isSendMsg)
        BroadcastValueOfPlayerData::Send(GameMessageDefine::BroadcastFinishModifyDiamond,
                                         diamond.GetInt(), count, 0, 0);
}

}

// Loads nothing itself, so the hub must hold a save before the first call.
Game::GlobalData::BathPlayerData& BathSave() { return *Hub().bathPlayerData; }

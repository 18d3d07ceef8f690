#pragma once

#include "game/core/bath_money.h"
#include "game/core/bath_stage_data.h"
#include "game/core/buff.h"
#include "game/core/server_records.h"

#include <cstdint>
#include <functional>

namespace Game::GlobalData {

// What the live buffs come to. The game and the game server each keep count.
struct BuffRatios {
    float buffRatioCoinInComeMul = 1;
    float buffRatioCoinInComeAdd = 0;
    float buffRatioPassengerMul = 1;
    float buffRatioCDSpeedAdd = 1;

    // What both multiply incomes by.
    float BuffRatioInComeMul() const { return buffRatioCoinInComeMul + buffRatioCoinInComeAdd; }
    bool operator==(const BuffRatios&) const = default;
};

// Timed buffs and the time away. The live buffs are shared with the list that the buff module
// ticks.
struct BathBuffData : BuffRatios {
    std::int64_t lastLogoutTime = 0;  // local ticks
    int lastLogingDate_Day = 0;       // day of the month
    bool isLoadingShowOffline = false;
    int offlineTime = 0;              // seconds
    int offlineDoubleInComeTime = 0;  // seconds of them with double income
    std::vector<std::shared_ptr<Buff>> buffList;
    std::vector<std::shared_ptr<Buff>> offlineBuffList;
    FIELDS(lastLogoutTime, lastLogingDate_Day, isLoadingShowOffline, offlineTime,
           offlineDoubleInComeTime, buffRatioCoinInComeMul, buffRatioCoinInComeAdd,
           buffRatioPassengerMul, buffRatioCDSpeedAdd, buffList, offlineBuffList)

    BathBuffData() { SetDefault(); }
    void SetDefault();
    void Logout();  // the player goes away now

    std::shared_ptr<Buff> GetBuff(BuffType type) const;  // among the live ones, or none
    double GetBuffCD(float buffValue, BuffType type) const;
    float GetSpeedFastSingleTime() const;
    float GetDoubleBuffSingleTime() const;
    float GetDoubleBuffMaxTime() const;
    int GetOfflineSecond();
    void ComputerOfflineDoubleInComeTime();
};

// The buffs as the game server sent them last.
struct BathBuffData_S : BuffRatios {
    std::vector<Buff_S> buffList;
    FIELDS(buffRatioCoinInComeMul, buffRatioCoinInComeAdd, buffRatioPassengerMul,
           buffRatioCDSpeedAdd, buffList)

    // Seconds left of the buffs in a list that have this type and value.
    static double GetBuffCD(float buffValue, BuffType type,
                            const std::vector<std::shared_ptr<Buff>>& buffs);
};

struct BathTaskData {
    int taskId = 1;
    int currTaskFinishNum = 0;
    FIELDS(taskId, currTaskFinishNum)
};

struct BathDeBuffData {
    std::vector<std::shared_ptr<DeBuff>> deBuffList;
    FIELDS(deBuffList)

    void AddDeBuff(std::shared_ptr<DeBuff> deBuff) { deBuffList.push_back(std::move(deBuff)); }
    std::shared_ptr<DeBuff> GetDeBuff(DeBuffType type) const;  // or none
    double GetDeBuffCD(DeBuffType type) const;                 // seconds left; nobody asks yet
};

struct PermanentBuffData {
    int ID = 0;  // row of the table of permanent upgrades
    int LV = 0;  // 0: not bought
    FIELDS(ID, LV)
};

// Upgrades that last for good.
struct PermanentBuff {
    std::vector<PermanentBuffData> buffList;
    FIELDS(buffList)

    // Gives every upgrade on offer an entry.
    void Init();
    int GetBuffID(int buffType, int buildID) const;         // row of an upgrade on offer, or -1
    PermanentBuffData* GetBuff(int buffType, int buildID);  // or none
    bool Upgrade(PermanentBuffData* buff);                  // false: there is none
    std::vector<PermanentBuffData>& GetBuffList() { return buffList; }
};

// The question for a rating.
struct RankData {
    bool isRank = false;     // rated, or declined for good
    bool isTrigger = false;  // to be asked
    int numTask = -1;        // the task after which it came up
    FIELDS(isRank, isTrigger, numTask)
};

// Turns of the lucky wheel.
struct ADData {
    int LuckyWheelADRemainNum;  // by video, today
    int LuckyWheelRemainNum = 0;
    std::vector<int> getList;  // rewards taken today
    FIELDS(LuckyWheelADRemainNum, LuckyWheelRemainNum, getList)

    ADData();
    void SetDefault();
    void LimitRemain();
    void AddGetList(int idx) { getList.push_back(idx); }
    const std::vector<int>& GetGetList() const { return getList; }
};

// The daily loot of diamonds.
struct LootData {
    std::int64_t LastLootRemainTime = 0;  // milliseconds to the next one
    int lootIndex = 0;                    // draws of this one
    FIELDS(LastLootRemainTime, lootIndex)

    void ReceiveLootDiamond();
};

struct BathLevel {
    int lv = 1;
    std::string accumulateCoin;  // decimal text
    bool triggerUpgrade = false;
    int rewardDiamond = 0;
    std::vector<int> alreadyGot;
    std::vector<int> doing;
    FIELDS(lv, accumulateCoin, triggerUpgrade, rewardDiamond, alreadyGot, doing)
};

// The save of the bath centre. The hub holds the one that counts: ask it each time, for logins,
// refreshes and new scenes replace the whole record by the server's.
struct BathPlayerData {
    static constexpr const char* prefsName = "BathPlayerData";

    bool isReadySave = true;  // Save writes
    int guideStage = 1;
    bool firstRunGame = false;
    bool bGM = true;
    bool sound = true;
    int sceneID = GameConst::firstSceneID;
    std::vector<std::shared_ptr<BathStageData>> bathStageDataList;
    BathBuffData buffData;
    BathBuffData_S buffData_S;
    BathTaskData taskData;
    BathDeBuffData deBuffData;
    BathDiamond diamond;
    SplitDiamond friendSplitDiamond;
    SplitDiamond adSplitDiamond;
    PermanentBuff permanentBuff;
    RankData rankData;
    ADData adData;
    LootData lootData;
    int chestNum = 0;                  // opened today
    std::int64_t lastRefreshTime = 0;  // local ticks
    std::vector<ServerMessage::RedPackage> redPackList;
    BathLevel bathLevel;
    int numADQuickMoney = 0;
    int numADTotal = 0;
    FIELDS(guideStage, firstRunGame, bGM, sound, sceneID, bathStageDataList, buffData, buffData_S,
           taskData, deBuffData, diamond, friendSplitDiamond, adSplitDiamond, permanentBuff,
           rankData, adData, lootData, chestNum, lastRefreshTime, redPackList, bathLevel,
           numADQuickMoney, numADTotal)

    // Makes a fresh save of a new record.
    void SetDefault();
    // The hub's save, read from the settings store on first use.
    static std::shared_ptr<BathPlayerData> Load();
    static std::shared_ptr<BathPlayerData> LoadFromPlayerPrefs();
    static void Save(const BathPlayerData& pd);
    void SetReadySave(bool ready) { isReadySave = ready; }
    bool GetReadySave() const { return isReadySave; }

    // Begins a new day when local midnight has passed.
    void RefreshEveryDay();
    void RefreshData();

    // The scene the player is in; it must have a stage.
    BathStageData& GetBathStageData() const;
    std::shared_ptr<BathStageData> GetBathStageData(int sceneID) const;  // or none
    void AddBathStageData(int sceneID);
    void RemoveBathStageData(int sceneID);
    int GetNumScene() const { return sceneID + 1; }
    // Builds in one scene what stands in another.
    void SetStageFromSceneID(int sceneID, int srcSceneID);
    void WarpAddScene(int sceneID);  // pays for a scene and opens it
    void SetDefaultStage();

    BathCoin& GetCoin() const { return GetBathStageData().coin; }
    BathCoin& GetCoin(int sceneID) const;
    void SetCoin(const BigInt& coin) { GetCoin().SetCoin(coin); }
    void SetCoin(int sceneID, const BigInt& coin) { GetCoin(sceneID).SetCoin(coin); }
    void SetDefaultCoin();
    void SetDefaultCoin(int sceneID);
    void WarpAddCoin(const BigInt& coin, bool isSendMsg);  // less than 0: spends
    // Makes the numbers of all coins from their texts; after every load.
    void AllCoinStrToBigint();

    BathDiamond& GetDiamond() { return diamond; }
    void SetDiamond(int count) { diamond.SetDiamond(count); }
    void WarpAddDiamond(int count, bool isSendMsg);

    // The player finished a stage of the tutorial. The action runs once the server has heard of it.
    void WarpIncreaseGuide(std::function<void()> action);
    // The server may not have heard of that when it sends a save that takes the place of another
    // one. The player goes on, and the server hears of it again.
    void KeepGuide(const BathPlayerData& before);
};

}

// The save of the bath centre, for everybody.
Game::GlobalData::BathPlayerData& BathSave();

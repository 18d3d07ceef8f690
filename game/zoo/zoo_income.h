#pragma once

#include "game/zoo/player_genius.h"
#include "game/zoo/zoo_records.h"
#include "platform/ordered_map.h"

#include <utility>

namespace Game {

// Figures that are worked out when they are read, and then stay until something that changes them
// marks them.
class RefreshData {
public:
    virtual ~RefreshData() = default;
    void Refresh() {
        if (std::exchange(isDirty, false)) Calc();
    }

    bool isDirty = true;

protected:
    virtual void Calc() = 0;
};

struct PerTimeOneLittleZooIncome {
    MultiCoin coin;
    MultiCoin heart;
};

// What each open little zoo earns in its period.
class RefreshPerTimeLittleZooIncome : public RefreshData {
public:
    const OrderedMap<int, PerTimeOneLittleZooIncome>& GetIncome() {
        Refresh();
        return income;
    }
    const PerTimeOneLittleZooIncome* GetIncome(int littleZooID) {  // or none
        return GetIncome().Find(littleZooID);
    }
    void Add(int littleZooID, PerTimeOneLittleZooIncome entry) {
        income.Add(littleZooID, std::move(entry));
    }
    void Release() { income.Clear(); }

private:
    void Calc() override;

    OrderedMap<int, PerTimeOneLittleZooIncome> income;
};

// What all of them earn in a minute.
class RefreshPerMinsLittleZooIncome : public RefreshData {
public:
    explicit RefreshPerMinsLittleZooIncome(RefreshPerTimeLittleZooIncome& perTime)
        : perTime(perTime) {}
    const MultiCoin& GetRefreshCoin() {
        Refresh();
        return coin;
    }
    const MultiCoin& GetRefreshHeart() {
        Refresh();
        return heart;
    }

private:
    void Calc() override;

    RefreshPerTimeLittleZooIncome& perTime;
    MultiCoin coin;
    MultiCoin heart;
};

// A reward worth some minutes of income, and more with a study skill.
class RefreshPerMinsReward : public RefreshData {
public:
    RefreshPerMinsReward(RefreshPerMinsLittleZooIncome& perMins, int minutes,
                         PlayerGeniusType skill)
        : perMins(perMins), minutes(minutes), skill(skill) {}
    const MultiCoin& GetRefreshData() {
        Refresh();
        return coin;
    }

private:
    void Calc() override;

    RefreshPerMinsLittleZooIncome& perMins;
    const int minutes;
    const PlayerGeniusType skill;
    MultiCoin coin;
};

// The income of the zoo.
class ZooIncomeData {
public:
    ZooIncomeData();
    ZooIncomeData(const ZooIncomeData&) = delete;
    void Release() { perTimeLittleZooIncome.Release(); }

    RefreshPerTimeLittleZooIncome perTimeLittleZooIncome;
    RefreshPerMinsLittleZooIncome perMinsLittleZooIncome{perTimeLittleZooIncome};
    RefreshPerMinsReward perMinsballoonReward;
    RefreshPerMinsReward perMinsGiftBoxReward;
    RefreshPerMinsReward perMinsClickShop;
};

// Dormant: not used by the zoo as it is.

// What scenes earned while the player was elsewhere.
class LeaveSceneCoinData {
public:
    void AddCoin(int sceneID, const BigInt& coin) { LeaveSceneCoinDict[sceneID] += coin; }

    OrderedMap<int, BigInt> LeaveSceneCoinDict;  // by scene
};

}

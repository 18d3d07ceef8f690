#pragma once

#include "framework/int_cd.h"
#include "platform/fields.h"

#include <memory>
#include <vector>

namespace Game {

enum class BuffType : int {
    RatioCoinInComeMul = 1,  // income times
    RatioFastTimeAdd = 2,    // faster service
    RatioCoinInComeAdd = 3,  // income plus
    RatioPassengerMul = 4,   // passengers times
    SetVisitCDVal = 5,       // these three in the zoo only
    SetExitEntryCDVal = 6,
    SetEntryGateCDVal = 7,
};

// A buff as the game server sends it.
struct DoubleCD_S {
    double org = 0;  // seconds
    double cd = 0;
    FIELDS(org, cd)
};

struct Buff_S {
    int buffID = 0;
    DoubleCD_S cd;
    BuffType buffType = {};
    float buffVal = 0;
    bool couldCombine = false;
    FIELDS(buffID, cd, buffType, buffVal, couldCombine)
};

// A buff that runs for a time.
class Buff : public Tessel::TickBase {
public:
    int buffID = 0;  // row of the buff table
    Tessel::DoubleCD CD;
    BuffType buffType = {};
    float buffVal = 0;          // a factor, or how often an income plus was stacked
    bool couldCombine = false;  // a new buff of the same type lengthens it
    float maxTime = 0;          // seconds that double income can reach so
    FIELDS(buffID, CD, buffType, buffVal, couldCombine, maxTime)

    void Init(int buffID);
    void Init(int buffID, double leftTime);
    void Init(const Buff_S& server);
    void BuffCombine(const Buff& other);
    bool IsVaild() const { return CD.cd > 0; }
    void Tick(int deltaTimeMS) override;
};

using BuffList = std::vector<std::shared_ptr<Buff>>;

// Lets buffs run down over the seconds away and drops those that end. Answers a buff for each that
// held, with the seconds that it did.
BuffList SpendTimeAway(BuffList& buffs, double seconds);

enum class DeBuffType : int { DoubleADReward = 0 };

// A disadvantage that runs for a time.
class DeBuff : public Tessel::TickBase {
public:
    Tessel::DoubleCD CD;
    DeBuffType buffType = {};
    float buffVal = 0;
    float buffReward = 0;
    FIELDS(CD, buffType, buffVal, buffReward)

    void Init(int type, float val, double cdTime);
    bool IsVaild() const { return CD.cd > 0; }
    void Tick(int deltaTimeMS) override { CD.Tick(deltaTimeMS); }
};

}

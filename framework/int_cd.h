#pragma once

#include "framework/tick_base.h"

#include <functional>
#include <memory>

namespace Tessel {

// A countdown. One that has run out keeps by how much the last tick went past its end, and Reset
// takes that off the next period: a repeating countdown does not drift with the length of frames.
template <class Time>
class CountdownMS : public TickBase {
public:
    explicit CountdownMS(Time org) : org(org), cd(org) {}

    void Tick(int deltaTimeMS) final {
        if (CouldRun() && cd >= 1) cd -= deltaTimeMS;
    }
    bool IsFinish() const { return cd < 1; }
    Time GetLeft() const { return cd; }

    void Reset() { cd += org; }  // with time left, that is added to the new period
    void SafeReset() {           // only once it has run out
        if (cd <= 0) Reset();
    }
    void ResetOrg(Time org) { this->org = cd = org; }

    Time org;  // the period, ms
    Time cd;   // time left, ms
};

class IntCD final : public CountdownMS<int> {
public:
    using CountdownMS::CountdownMS;
    void ResetAll(int org, int cd) {
        this->org = org;
        this->cd = cd;
    }
};

class LongCD final : public CountdownMS<std::int64_t> {
public:
    using CountdownMS::CountdownMS;
};

// The same in seconds; saves keep it.
class DoubleCD final : public TickBase {
public:
    explicit DoubleCD(double org = 0) : org(org), cd(org) {}

    void Tick(int deltaTimeMS) override {
        if (CouldRun() && cd > 0) cd += deltaTimeMS / -1000.0;
    }
    bool IsFinish() const { return cd <= 0; }
    double GetLeft() const { return cd; }

    void Reset() { cd += org; }
    void SafeReset() {
        if (cd <= 0) Reset();
    }
    void ResetOrg(double org) { this->org = cd = org; }

    double org;
    double cd;
    FIELDS(org, cd)
};

// Countdowns with a callback each. One finished countdown is reported a tick, the one added first;
// those behind it lose that tick.
class MultiIntCD : public TickBase {
public:
    using Callback = std::function<void(int elapsedMS, IntCD& cd)>;

    // Adds a countdown and runs it.
    std::shared_ptr<IntCD> AddCD(int cdVal, Callback callback);
    void Tick(int deltaTimeMS) override;
    void Release();

private:
    struct Entry {
        std::shared_ptr<IntCD> cd;
        Callback callback;
    };
    std::vector<Entry> cdCallbackDict;
};

// What an owner wants to get back with a callback.
class IVoidParam {
public:
    virtual ~IVoidParam() = default;
};

struct VoidParamIntCD {
    using Callback = std::function<void(IntCD& cd, IVoidParam* voidParam)>;

    IntCD CD;
    std::shared_ptr<IVoidParam> cbParam;
    Callback cb;      // when it has run out
    Callback tickCB;  // in every tick that leaves time
};

// Countdowns with callbacks; each tick reports all that have run out, in the order in which they
// were added. They stay in the list: a callback that wants another period resets and runs its
// countdown again.
class VoidParamIntCDs : public TickBase {
public:
    // Adds a countdown and runs it. The set itself counts once it is run, too.
    std::shared_ptr<IntCD> AddCD(int cdVal, std::shared_ptr<IVoidParam> voidParam,
                                 VoidParamIntCD::Callback cdCallback,
                                 VoidParamIntCD::Callback tickCallback = nullptr);
    void Tick(int deltaTimeMS) override;
    void Release();

private:
    std::vector<std::shared_ptr<VoidParamIntCD>> CDs;
    std::vector<std::shared_ptr<VoidParamIntCD>> released;  // in this tick: one may be running
    bool isTicking = false;
};

}

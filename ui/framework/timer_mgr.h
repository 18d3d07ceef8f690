#pragma once

#include "framework/singleton.h"

#include <functional>
#include <memory>
#include <string>
#include <vector>

// Named timers on the game's time, for those who have no tick of their own. A timer begins to run
// in the frame after it was added; until then its key finds nothing.
class TimerMgr : public Tessel::Common::SingletonMonoSelfAdd<TimerMgr> {
public:
    using Handler = std::function<void()>;

    static TimerMgr& Instance() { return *GetInstance("TimerMgr"); }

    // False without a key, and for less than 0 seconds. A timer of 0 seconds fires at the end of a
    // frame. Adding one twice in a frame keeps the second.
    bool AddTimer(const std::string& key, float duration, Handler handler);
    // Each period begins when the last one fired; times: how often it fires, 0 for ever.
    bool AddTimerRepeat(const std::string& key, float duration, Handler handler, int times = 0);

    // These are about the oldest timer of the key, or all whose keys begin so.
    void setTimerDuration(const std::string& key, float duration);
    void BreakTimer(const std::string& key);
    void ResumeTimer(const std::string& key);
    void BreakTimerWithPrefix(const std::string& prefix);
    void ResumeTimerWithPrefix(const std::string& prefix);
    bool Destroy(const std::string& key);
    void ClearTimerWithPrefix(const std::string& prefix);
    bool IsRunning(const std::string& key) const { return Find(key); }
    // Seconds, 0 when there is none. They go on during a pause and come back when it ends.
    float GetTimerLeft(const std::string& key) const;
    float GetTimerLeftWithPrefix(const std::string& prefix) const;

    void OnUpdate(float) override;
    void OnLateUpdate() override;

private:
    struct Timer {
        std::string name;
        bool repeats;
        int times;
        float duration;
        Handler handler;
        double startTime;
        double breakStart = 0;
        bool isBroken = false;
        double breakDuration = 0;
        int currentTimes = 0;
        bool isDestroyed = false;

        float TimeLeft() const;
        void Break();
        void Resume();
        void Run();
    };
    using TimerList = std::vector<std::shared_ptr<Timer>>;

    bool Internal_AddTimer(Timer timer);
    Timer* Find(const std::string& key) const;
    template <class Call>
    void ForPrefix(const std::string& prefix, const Call& call) const;

    TimerList m_TimerList;
    TimerList m_AddTimerList;  // run from the next frame on
};

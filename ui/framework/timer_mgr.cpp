/*
 * Runs named timers from two ticks: OnUpdate takes those with a duration above 0, OnLateUpdate
 * those of 0 seconds. New timers wait in m_AddTimerList until the next OnUpdate, and destroyed
 * ones are only marked until then. So handlers can add and destroy timers while a loop walks
 * m_TimerList.
 */
#include "ui/framework/timer_mgr.h"

#include "platform/clock.h"

#include <algorithm>

float TimerMgr::Timer::TimeLeft() const {
    // A timer of 5 seconds that began at 100 and was paused from 102 to 105 has 3 + 5 - 6 = 2 left
    // at 106.
    const double left = breakDuration + double(duration) - (Clock::GameSeconds() - startTime);
    return std::max(float(left), 0.0f);
}

void TimerMgr::Timer::Break() {
    // A second Break keeps the first breakStart, so the whole pause is counted.
    if (std::exchange(isBroken, true)) return;
    breakStart = Clock::GameSeconds();
}

void TimerMgr::Timer::Resume() {
    if (std::exchange(isBroken, false)) breakDuration += Clock::GameSeconds() - breakStart;
}

void TimerMgr::Timer::Run() {
    if (isBroken || isDestroyed || TimeLeft() > 0) return;
    handler();
    // Counted from now and not from when it was due: after a long frame a timer fires once and
    // does not catch up.
    startTime = Clock::GameSeconds();
    breakDuration = 0;
    // With times 3 the third call ends it. The count is 1 after the first call and so does not
    // meet a times of 0, which lets the timer go on.
    if (!repeats || ++currentTimes == times) isDestroyed = true;
}

bool TimerMgr::AddTimer(const std::string& key, float duration, Handler handler) {
    return Internal_AddTimer({key, false, 0, duration, std::move(handler), Clock::GameSeconds()});
}

bool TimerMgr::AddTimerRepeat(const std::string& key, float duration, Handler handler, int times) {
    return Internal_AddTimer(
        {key, true, times, duration, std::move(handler), Clock::GameSeconds()});
}

bool TimerMgr::Internal_AddTimer(Timer timer) {
    if (timer.name.empty() || timer.duration < 0) return false;
    auto added = std::make_shared<Timer>(std::move(timer));
    // Only waiting timers are replaced. One with the same key that already runs stays, and Find
    // returns that older one.
    for (auto& waiting : m_AddTimerList)
        if (waiting->name == added->name) {
            waiting = added;
            return true;
        }
    m_AddTimerList.push_back(added);
    return true;
}

TimerMgr::Timer* TimerMgr::Find(const std::string& key) const {
    for (const auto& timer : m_TimerList)
        if (timer->name == key) return timer.get();
    return nullptr;
}

template <class Call>
void TimerMgr::ForPrefix(const std::string& prefix, const Call& call) const {
    for (const auto& timer : m_TimerList)
        if (timer->name.starts_with(prefix)) call(*timer);
}

void TimerMgr::setTimerDuration(const std::string& key, float duration) {
    // The start stays as it was: 5 seconds made 10 after 4 have passed leave 6.
    if (Timer* timer = Find(key)) timer->duration = duration;
}

void TimerMgr::BreakTimer(const std::string& key) {
    if (Timer* timer = Find(key)) timer->Break();
}

void TimerMgr::ResumeTimer(const std::string& key) {
    if (Timer* timer = Find(key)) timer->Resume();
}

void TimerMgr::BreakTimerWithPrefix(const std::string& prefix) {
    ForPrefix(prefix, [](Timer& timer) { timer.Break(); });
}

void TimerMgr::ResumeTimerWithPrefix(const std::string& prefix) {
    ForPrefix(prefix, [](Timer& timer) { timer.Resume(); });
}

bool TimerMgr::Destroy(const std::string& key) {
    Timer* timer = Find(key);
    if (timer) timer->isDestroyed = true;
    return timer;
}

void TimerMgr::ClearTimerWithPrefix(const std::string& prefix) {
    ForPrefix(prefix, [](Timer& timer) { timer.isDestroyed = true; });
}

float TimerMgr::GetTimerLeft(const std::string& key) const {
    const Timer* timer = Find(key);
    return timer ? timer->TimeLeft() : 0;
}

float TimerMgr::GetTimerLeftWithPrefix(const std::string& prefix) const {
    for (const auto& timer : m_TimerList)
        if (timer->name.starts_with(prefix)) return timer->TimeLeft();
    return 0;
}

void TimerMgr::OnUpdate(float) {
    // Dropped before the new ones come in, so that a key destroyed and added again in one frame
    // leads to the new timer.
    std::erase_if(m_TimerList, [](const auto& timer) { return timer->isDestroyed; });
    m_TimerList.insert(m_TimerList.end(), m_AddTimerList.begin(), m_AddTimerList.end());
    m_AddTimerList.clear();
    for (const auto& timer : m_TimerList)
        if (timer->duration > 0) timer->Run();
}

void TimerMgr::OnLateUpdate() {
    for (const auto& timer : m_TimerList)
        if (timer->duration == 0) timer->Run();
}

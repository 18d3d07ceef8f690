/*
 * Keeps the game's time, which BeginFrame moves on, and answers the time of day in ticks. Until
 * Step is called the time of day comes from the system clock; afterwards it follows the frames,
 * and so does RealSeconds, however fast the run really goes. Splitting ticks into a date applies
 * no time zone, so local ticks give a local date.
 */
#include "platform/clock.h"

#include "platform/text.h"

#include <chrono>
#include <ctime>

namespace {

constexpr std::int64_t UnixStart = 62'135'596'800 * Clock::TicksPerSecond;

float frameSeconds = 0;
std::uint64_t frameNumber = 0;
double gameSeconds = 0;

bool stepped = false;
std::int64_t steppedStart = 0;
std::int64_t steppedOffset = 0;  // local time ahead of UTC

std::int64_t SystemTicks() {
    using namespace std::chrono;
    auto now = system_clock::now().time_since_epoch();
    return duration_cast<duration<std::int64_t, std::ratio<1, Clock::TicksPerSecond>>>(now).count();
}

}

float Clock::FrameSeconds() { return frameSeconds; }

std::uint64_t Clock::FrameNumber() { return frameNumber; }

double Clock::GameSeconds() { return gameSeconds; }

double Clock::RealSeconds() {
    using namespace std::chrono;
    static const auto start = steady_clock::now();
    return stepped ? gameSeconds : duration<double>(steady_clock::now() - start).count();
}

std::int64_t Clock::UtcTicks() {
    if (!stepped) return UnixStart + SystemTicks();
    return steppedStart + std::int64_t(gameSeconds * double(TicksPerSecond));
}

std::int64_t Clock::LocalTicks() {
    if (stepped) return UtcTicks() + steppedOffset;
    // One reading serves both the offset and the result, so they belong to the same moment. Summer
    // time is part of tm_gmtoff.
    std::int64_t ticks = SystemTicks();
    std::time_t seconds = std::time_t(ticks / TicksPerSecond);
    std::tm local{};
    localtime_r(&seconds, &local);
    return UnixStart + ticks + local.tm_gmtoff * TicksPerSecond;
}

DateTime Clock::Date(std::int64_t ticks) {
    using namespace std::chrono;
    std::int64_t second = ticks / TicksPerSecond - UnixStart / TicksPerSecond;
    // Rounding down instead of towards 0 keeps times before 1970 right: second -1 falls on day -1
    // with a rest of 86399, which is 23:59:59.
    auto day = floor<days>(sys_seconds(seconds(second)));
    year_month_day date(day);
    int rest = int(second - duration_cast<seconds>(day.time_since_epoch()).count());
    return {int(date.year()),
            int(unsigned(date.month())),
            int(unsigned(date.day())),
            rest / 3600,
            rest / 60 % 60,
            rest % 60};
}

std::string Clock::Text(std::int64_t ticks) {
    const DateTime at = Date(ticks);
    return Format("{0:0000}-{1:00}-{2:00} {3:00}:{4:00}:{5:00}", at.year, at.month, at.day, at.hour,
                  at.minute, at.second);
}

void Clock::Step(std::int64_t utcTicks, int localMinutes) {
    stepped = true;
    // Takes off the game time so far, which UtcTicks adds again: 12 seconds into the game,
    // 120,000,000 ticks go here and come back there, so the time begins at utcTicks.
    steppedStart = utcTicks - std::int64_t(gameSeconds * double(TicksPerSecond));
    steppedOffset = localMinutes * 60 * TicksPerSecond;
}

void Clock::BeginFrame(float seconds) {
    frameSeconds = seconds;
    gameSeconds += double(seconds);
    ++frameNumber;
}

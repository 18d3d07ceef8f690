#pragma once

#include <cstdint>
#include <string>

// A local date and time of day.
struct DateTime {
    int year, month, day, hour, minute, second;
};

// All times of the game. The game's own time moves with the frames; the time of day is the
// system's, or, in a run that is stepped faster than life, a start time plus the game's time.
class Clock {
public:
    // Stored times are counted in ticks of 100 ns since 1 January of year 1; 0 means never.
    static constexpr std::int64_t TicksPerSecond = 10'000'000;
    static constexpr std::int64_t TicksPerDay = 86'400 * TicksPerSecond;

    static float FrameSeconds();  // length of this frame
    static std::uint64_t FrameNumber();
    static double GameSeconds();  // game time since the start
    static double RealSeconds();  // time since the start that no pause of the game stops

    static std::int64_t LocalTicks();  // local time
    static std::int64_t UtcTicks();
    static DateTime Date(std::int64_t ticks);
    static std::string Text(std::int64_t ticks);  // 2021-07-30 12:05:00

    // From now on the time of day goes with the frames and begins at the given UTC time. Local time
    // is ahead of it by so many minutes.
    static void Step(std::int64_t utcTicks, int localMinutes = 0);

    // Opens a frame of the given length.
    static void BeginFrame(float seconds);
};

/*
 * Counts frames until more than half a second of real time has passed, then shows their average
 * rate with the date and starts a new count.
 */
#include "ui/framework/fps.h"

#include "platform/clock.h"
#include "platform/text.h"
#include "platform/ui/graphics.h"

#include <algorithm>

static constexpr double f_UpdateInterval = 0.5;  // seconds

void FPS::OnStart() { f_LastInterval = Clock::RealSeconds(); }

void FPS::OnUpdate(float) {
    ++i_Frames;
    const double seconds = Clock::RealSeconds() - f_LastInterval;
    if (seconds <= f_UpdateInterval) return;
    // 31 frames in 0.52 seconds give about 59.6, shown in green.
    const double fps = i_Frames / seconds;
    const char* color = fps < 30 ? "#ff0000" : fps < 50 ? "#ffff00" : "#00ff00";
    const DateTime now = Clock::Date(Clock::LocalTicks());
    Owner().GetComponent<Text>()->SetContent(
        Format("<color={0}>{1}-{2:00}-{3:00} {4:00}:{5:00}:{6:00}\nFPS:{7:F2} \nM S:{8:F2}</color>",
               color, now.year, now.month, now.day, now.hour, now.minute, now.second, fps,
               1000 / std::max(fps, 0.00001)));
    // Count and start time are reset together, or the next rate would be wrong.
    i_Frames = 0;
    f_LastInterval = Clock::RealSeconds();
}

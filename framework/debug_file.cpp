/*
 * Appends analytics events to one text file per platform, a line for each event with its local
 * time. Both writers end in WriteAppsGetEventFile_TA(), which opens the file anew for each event
 * and closes it on return.
 */
#include "framework/debug_file.h"

#include "platform/clock.h"

#include <fstream>

namespace Tessel {

static std::string Now() {
    std::int64_t ticks = Clock::LocalTicks();
    DateTime now = Clock::Date(ticks);
    // The last field counts thousands of ticks within the current second.
    return Format("{0:0000}-{1:00}-{2:00} {3:00}:{4:00}:{5:00}:{6:0000}", now.year, now.month,
                  now.day, now.hour, now.minute, now.second, ticks % Clock::TicksPerSecond / 1000);
}

void DebugFile::WriteAppsGetEventFile_TA(const std::string& platformName,
                                         const std::string& eventName,
                                         const OrderedMap<std::string, FormatValue>& properties) {
    std::string text = "事件名= " + eventName;
    int i = 0;
    for (const auto& [key, value] : properties)
        text += Format("，事件属性{0}：key={1}，value={2}", ++i, key, value);
    std::ofstream file;
    // Set before opening, so that a file that cannot be opened or written throws instead of losing
    // the event silently.
    file.exceptions(std::ios::failbit | std::ios::badbit);
    // Binary keeps the written line end as it is on every platform.
    file.open(Format("{0}{1}.txt", debugFileDir, platformName), std::ios::binary | std::ios::app);
    file << Format("{0}|{1}\r\n", Now(), text);
}

void DebugFile::WriteAppsGetEventFile_APS(const std::string& platformName,
                                          const std::string& eventName) {
    WriteAppsGetEventFile_TA(platformName, eventName, {});
}

}

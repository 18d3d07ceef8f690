/*
 * Checks the debug output against a real folder and a hooked log: key events leave no file, while
 * an analytics event is written to the file named by its first argument. The clock is set by hand,
 * so the whole line, time included, can be compared.
 */
#include "framework/debug_file.h"

#include "framework/debug_logger.h"
#include "platform/clock.h"
#include "tests/test_folder.h"

#include <filesystem>
#include <fstream>
#include <gtest/gtest.h>

namespace {

TEST(DebugFile, MirrorsAnalyticsEventsOnly) {
    auto* file = Tessel::DebugFile::GetInstance();
    const TestFolder folder;
    // The empty last part gives the path a trailing separator, which the plain concatenation with
    // "ta.txt" below needs.
    file->debugFileDir = folder.path / "new" / "";
    EXPECT_ANY_THROW(file->WriteAppsGetEventFile_APS("ta", "login")) << "the folder is missing";
    std::filesystem::create_directory(file->debugFileDir);
    file->WriteKeyFile(7, "{0} {1}.Enter", 1, "state");
    EXPECT_TRUE(std::filesystem::is_empty(file->debugFileDir));

    // These ticks end 1.2345678 seconds after 08:00; the fraction is cut to four digits, 2345, not
    // rounded to 2346.
    Clock::Step(639'000'000'012'345'678, 0);
    OrderedMap<std::string, FormatValue> properties;
    properties.Add("lv", 3);
    properties.Add("name", "x");
    file->WriteAppsGetEventFile_TA("ta", "login", properties);
    std::ifstream stream(file->debugFileDir + "ta.txt", std::ios::binary);
    std::string text((std::istreambuf_iterator<char>(stream)), {});
    EXPECT_EQ(text,
              "2025-11-29 08:00:01:2345|事件名= login，事件属性1：key=lv，value=3"
              "，事件属性2：key=name，value=x\r\n");
}

TEST(DebugLogger, LogsWhileItIsOn) {
    int lines = 0;
    Log::SetHook([&](const std::string&, const std::string&, Log::Kind) { ++lines; });
    Utils::DebugLogger::GetInstance()->Log("unseen");
    Utils::DebugLogger::GetInstance()->isDebugMode = true;
    Utils::DebugLogger::GetInstance()->Log("seen");
    EXPECT_EQ(lines, 1);
}

}

#pragma once

#include "game/bath/layout_check.h"
#include "platform/embedded.h"
#include "platform/log.h"
#include "platform/text.h"
#include "tables/needed_rows.h"
#include "tables/sheet.h"
#include "tests/game/own_process.h"

#include <gtest/gtest.h>

// Plays without the last row of each sheet below a folder of tables/: either the start or the log
// tells in a line which sheet lacks something, or nobody misses it.
inline void PlayWithoutRows(const std::string& folder, const std::function<void()>& play) {
    for (std::string_view path : EmbeddedPaths("tables/" + folder)) {
        const std::string sheet(path.substr(0, path.size() - 4));  // without its ending
        const std::string name = sheet.substr(7);                  // below tables/
        auto run = [&]() -> std::string {
            std::string errors;
            auto note = [&](const std::string& text) {
                if (text.find(path) == text.npos) errors += text + "\n";
            };
            Log::SetHook([&](const std::string& text, const std::string&, Log::Kind kind) {
                if (kind == Log::Kind::Exception) note(text);
            });
            try {
                const int lastLine = Config::Sheet(name).RowCount() + 1;
                Config::LeaveOut(Format("{0}.csv:{1}", name, lastLine));
                Config::ReadAllSheets();
                Config::CheckNeededRows();
                Game::CheckLayout();
                play();
            } catch (const std::exception& error) {
                note(error.what());
            }
            return errors;
        };
        EXPECT_EQ(InOwnProcess(run), "") << name;
    }
}

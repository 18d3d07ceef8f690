/*
 * Reads the options, loads and checks the tables, then starts a server, a headless run or a
 * window. Errors that are thrown on the way end here as a line on std::cerr and exit code 1.
 */
#include "app/headless.h"
#include "app/options.h"
#include "app/play.h"
#include "game/bath/layout_check.h"
#include "platform/text_store.h"
#include "tables/needed_rows.h"
#include "tables/sheet.h"

#include <exception>
#include <iostream>

int main(int count, char** words) {
    try {
        Options options = Options::Read(count, words);
        if (options.help) {
            std::cout << Options::Help();
            return 0;
        }
        // Must come before the sheets are read, so that the checks below see them without that
        // row.
        Config::LeaveOut(options.without);
        Config::ReadAllSheets();
        Config::CheckNeededRows();
        Game::CheckLayout();
        if (options.servePort) return ServeAlone(options);
        return options.headless > 0 ? PlayHeadless(options) : PlayInWindow(options);
    } catch (const TextStore::NotOurs& error) {
        std::cerr << error.what() << "; name another folder with --data\n";
        return 1;
    } catch (const std::exception& error) {
        std::cerr << error.what() << "\n";
        return 1;
    }
}

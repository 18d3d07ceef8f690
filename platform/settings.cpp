#include "platform/settings.h"

#include "platform/log.h"

#include <filesystem>
#include <memory>
#include <sqlite3.h>
#include <stdexcept>

namespace {

struct CloseStore {
    void operator()(sqlite3* store) const { sqlite3_close(store); }
};
using Store = std::unique_ptr<sqlite3, CloseStore>;

Store store;
std::string openFolder;

std::string Run(sqlite3* in, const char* command, const std::string& key = "",
                const std::string& value = "") {
    sqlite3_stmt* statement = nullptr;
    if (sqlite3_prepare_v2(in, command, -1, &statement, nullptr) != SQLITE_OK)
        throw std::runtime_error(std::string("settings store: ") + sqlite3_errmsg(in));
    std::unique_ptr<sqlite3_stmt, int (*)(sqlite3_stmt*)> owned(statement, sqlite3_finalize);
    int parameters = sqlite3_bind_parameter_count(statement);
    if (parameters > 0) sqlite3_bind_text(statement, 1, key.data(), int(key.size()), nullptr);
    if (parameters > 1) sqlite3_bind_text(statement, 2, value.data(), int(value.size()), nullptr);
    int result = sqlite3_step(statement);
    if (result == SQLITE_DONE) return "";
    if (result != SQLITE_ROW)
        throw std::runtime_error(std::string("settings store: ") + sqlite3_errmsg(in));
    const void* text = sqlite3_column_text(statement, 0);
    return text ? std::string(static_cast<const char*>(text),
                              std::size_t(sqlite3_column_bytes(statement, 0)))
                : "";
}

Store OpenFile(const std::string& path) {
    sqlite3* opened = nullptr;
    int result = sqlite3_open(path.c_str(), &opened);
    Store made(opened);
    if (result != SQLITE_OK) throw std::runtime_error("cannot open " + path);
    sqlite3_busy_timeout(opened, 2000);
    if (Run(opened, "PRAGMA quick_check") != "ok") throw std::runtime_error(path + " is damaged");
    Run(opened, "CREATE TABLE IF NOT EXISTS settings (key TEXT PRIMARY KEY, value TEXT)");
    return made;
}

sqlite3* Opened() {
    if (!store) store = OpenFile(":memory:");
    return store.get();
}

}

void Settings::Open(const std::string& folder) {
    namespace fs = std::filesystem;
    openFolder = folder;
    store.reset();
    if (folder.empty()) return;
    fs::create_directories(folder);
    fs::path file = fs::path(folder) / "settings.db";
    try {
        store = OpenFile(file);
    } catch (const std::exception& error) {
        fs::path aside = file;
        for (int number = 1; fs::exists(aside); ++number)
            aside = file.string() + ".damaged" + std::to_string(number);
        if (aside == file) throw;
        Log::Error(std::string(error.what()) + "; it is kept as " + aside.string());
        fs::rename(file, aside);
        store = OpenFile(file);
    }
}

const std::string& Settings::Folder() { return openFolder; }

std::string Settings::Get(const std::string& key) {
    return Run(Opened(), "SELECT value FROM settings WHERE key = ?", key);
}

void Settings::Set(const std::string& key, const std::string& value) {
    Run(Opened(), "INSERT OR REPLACE INTO settings VALUES (?, ?)", key, value);
}

void Settings::Delete(const std::string& key) {
    Run(Opened(), "DELETE FROM settings WHERE key = ?", key);
}

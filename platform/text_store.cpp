#include "platform/text_store.h"

#include "platform/log.h"
#include "platform/text.h"

#include <filesystem>
#include <sqlite3.h>

namespace fs = std::filesystem;

void TextStore::Close::operator()(sqlite3* opened) const { sqlite3_close(opened); }

TextStore::TextStore(const std::string& file) {
    if (file.empty()) {
        Open(":memory:");
        return;
    }
    if (fs::path folder = fs::path(file).parent_path(); !folder.empty())
        fs::create_directories(folder);
    try {
        Open(file);
    } catch (const std::exception& error) {
        // One that another program holds, or that may not be read, is no damaged one.
        const int reason = sqlite3_errcode(opened.get());
        if (reason == SQLITE_BUSY || reason == SQLITE_CANTOPEN) throw;
        std::string aside = file;
        for (int number = 1; fs::exists(aside); ++number)
            aside = file + ".damaged" + std::to_string(number);
        if (aside == file) throw;
        Log::Error(Format("{0}; it is kept as {1}", error.what(), aside));
        fs::rename(file, aside);
        Open(file);
    }
}

void TextStore::Open(const std::string& file) {
    sqlite3* made = nullptr;
    int result = sqlite3_open(file.c_str(), &made);
    opened.reset(made);
    if (result != SQLITE_OK) Fail("cannot open {0}", file);
    sqlite3_busy_timeout(made, 2000);
    if (Run("PRAGMA quick_check") != "ok") Fail("{0} is damaged", file);
    Run("CREATE TABLE IF NOT EXISTS texts (key TEXT PRIMARY KEY, value TEXT)");
}

std::string TextStore::Run(const char* command, const std::string& key,
                           const std::string& value) const {
    sqlite3_stmt* statement = nullptr;
    if (sqlite3_prepare_v2(opened.get(), command, -1, &statement, nullptr) != SQLITE_OK)
        Fail("text store: {0}", sqlite3_errmsg(opened.get()));
    std::unique_ptr<sqlite3_stmt, int (*)(sqlite3_stmt*)> owned(statement, sqlite3_finalize);
    int parameters = sqlite3_bind_parameter_count(statement);
    if (parameters > 0) sqlite3_bind_text(statement, 1, key.data(), int(key.size()), nullptr);
    if (parameters > 1) sqlite3_bind_text(statement, 2, value.data(), int(value.size()), nullptr);
    int result = sqlite3_step(statement);
    if (result == SQLITE_DONE) return "";
    if (result != SQLITE_ROW) Fail("text store: {0}", sqlite3_errmsg(opened.get()));
    const void* text = sqlite3_column_text(statement, 0);
    return text ? std::string(static_cast<const char*>(text),
                              std::size_t(sqlite3_column_bytes(statement, 0)))
                : "";
}

std::string TextStore::Get(const std::string& key) const {
    return Run("SELECT value FROM texts WHERE key = ?", key);
}

void TextStore::Set(const std::string& key, const std::string& value) {
    Run("INSERT OR REPLACE INTO texts VALUES (?, ?)", key, value);
}

void TextStore::Delete(const std::string& key) { Run("DELETE FROM texts WHERE key = ?", key); }

#include "platform/text_store.h"

#include "platform/log.h"
#include "platform/text.h"

#include <filesystem>
#include <sqlite3.h>

namespace fs = std::filesystem;

namespace {

class Damaged : public std::runtime_error {
public:
    using std::runtime_error::runtime_error;
};

// Gives a file another name. What was written last may still stand in its journal.
void SetAside(const std::string& file, const std::string& why) {
    std::string aside;
    for (int number = 1; aside.empty() || fs::exists(aside); ++number)
        aside = file + ".damaged" + std::to_string(number);
    Log::Error(Format("{0}; it is kept as {1}", why, aside));
    for (const char* part : {"", "-journal", "-wal", "-shm"})
        if (fs::exists(file + part)) fs::rename(file + part, aside + part);
}

}

void TextStore::Close::operator()(sqlite3* opened) const { sqlite3_close(opened); }

TextStore::TextStore(const std::string& file) : file(file) {
    if (file.empty()) {
        Open(":memory:");
        return;
    }
    std::error_code ignored;  // without its folder the file cannot be opened
    fs::create_directories(fs::path(file).parent_path(), ignored);
    try {
        Open(file);
    } catch (const Damaged& error) {
        SetAside(file, error.what());  // first, for whoever closes a file removes its journal
        opened.reset();
        Open(file);
    }
}

void TextStore::Open(const std::string& file) {
    sqlite3* made = nullptr;
    int result = sqlite3_open(file.c_str(), &made);
    opened.reset(made);
    if (result != SQLITE_OK) Fail();
    if (sqlite3_db_readonly(made, "main") == 1)
        throw NotOurs(Format("{0} cannot be written", file));
    sqlite3_busy_timeout(made, 1000);
    // Only both together keep others out from the first moment.
    Run("PRAGMA locking_mode = EXCLUSIVE");
    Run("PRAGMA journal_mode = WAL");
    Run("PRAGMA synchronous = NORMAL");
    if (Run("PRAGMA quick_check") != "ok") throw Damaged(file + " is damaged");
    Run("CREATE TABLE IF NOT EXISTS texts (key TEXT PRIMARY KEY, value TEXT)");
}

// Most errors say nothing about the file: a full disk, rights that are missing, another program.
void TextStore::Fail() const {
    const std::string why = Format("{0}: {1}", file, sqlite3_errmsg(opened.get()));
    switch (sqlite3_errcode(opened.get())) {
        case SQLITE_CORRUPT:
        case SQLITE_NOTADB: throw Damaged(why);
        case SQLITE_BUSY: throw InUse(Format("another program uses {0}", file));
        case SQLITE_CANTOPEN:
        case SQLITE_READONLY: throw NotOurs(Format("{0} cannot be written", file));
        default: throw std::runtime_error(why);
    }
}

std::string TextStore::Run(const char* command, const std::string& key,
                           const std::string& value) const {
    sqlite3_stmt* statement = nullptr;
    if (sqlite3_prepare_v2(opened.get(), command, -1, &statement, nullptr) != SQLITE_OK) Fail();
    std::unique_ptr<sqlite3_stmt, int (*)(sqlite3_stmt*)> owned(statement, sqlite3_finalize);
    int parameters = sqlite3_bind_parameter_count(statement);
    if (parameters > 0) sqlite3_bind_text(statement, 1, key.data(), int(key.size()), nullptr);
    if (parameters > 1) sqlite3_bind_text(statement, 2, value.data(), int(value.size()), nullptr);
    int result = sqlite3_step(statement);
    if (result == SQLITE_DONE) return "";
    if (result != SQLITE_ROW) Fail();
    const void* text = sqlite3_column_text(statement, 0);
    return text ? std::string(static_cast<const char*>(text),
                              std::size_t(sqlite3_column_bytes(statement, 0)))
                : "";
}

std::string TextStore::Get(const std::string& key) const {
    return Run("SELECT value FROM texts WHERE key = ?", key);
}

void TextStore::Set(const std::string& key, const std::string& value) {
    try {
        Run("INSERT OR REPLACE INTO texts VALUES (?, ?)", key, value);
    } catch (...) {
        if (onNotWritten) onNotWritten();
        throw;
    }
}

void TextStore::Delete(const std::string& key) { Run("DELETE FROM texts WHERE key = ?", key); }

std::string TextStore::KeepCopy(const std::string& key) {
    std::string copy;
    for (int number = 1; copy.empty() || !Get(copy).empty(); ++number)
        copy = Format("{0}.damaged{1}", key, number);
    Set(copy, Get(key));
    return copy;
}

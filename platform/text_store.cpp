#include "platform/text_store.h"

#include "platform/log.h"
#include "platform/text.h"

#include <filesystem>
#include <sqlite3.h>
#include <utility>
#include <vector>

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
    Log::Error(Format("{0}; it is kept as {1}, and what can be read of it goes on in a new file",
                      why, aside));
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
    const fs::path folder = fs::path(file).parent_path();
    if (fs::create_directories(folder, ignored))
        fs::permissions(folder, fs::perms::owner_all, ignored);
    // Whoever is killed while they mend a file may have set it aside already, without its journal.
    if (!fs::exists(file, ignored) && fs::exists(file + ".new", ignored)) {
        fs::remove(file + "-wal", ignored);
        fs::rename(file + ".new", file, ignored);
    }
    try {
        Open(file);
    } catch (const Damaged& error) {
        Mend(error.what());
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
    // Damage in the journal takes with it what was written later. 50 pages are some ten saves, and
    // only one in ten waits for the disk.
    Run("PRAGMA wal_autocheckpoint = 50");
    // The quick check leaves out the index, without which no text is found. A damaged header may
    // forbid to write.
    if (Run("PRAGMA integrity_check") != "ok" || sqlite3_db_readonly(made, "main") == 1)
        throw Damaged(file + " is damaged");
    Run("CREATE TABLE IF NOT EXISTS texts (key TEXT PRIMARY KEY, value TEXT)");
}

// Until the new file is whole, which takes room on the disk, the old one stays where it is.
void TextStore::Mend(const std::string& why) {
    const std::string fresh = file + ".new";
    fs::remove(fresh);
    TextStore(fresh).TakeOver(*this);
    SetAside(file, why);
    fs::rename(fresh, file);
    opened.reset();  // not before, for whoever closes a file removes its journal
    Open(file);
}

// The index has the names once more: a text whose name is damaged stands under both. Of two texts
// with one name the later one stays.
void TextStore::TakeOver(const TextStore& damaged) {
    using Row = std::pair<std::string, std::string>;  // key, number
    std::vector<Row> rows;
    for (const char* command :
         {"SELECT key, rowid FROM texts INDEXED BY sqlite_autoindex_texts_1 ORDER BY key",
          "SELECT key, rowid FROM texts NOT INDEXED ORDER BY rowid"})
        sqlite3_exec(
            damaged.opened.get(), command,
            [](void* rows, int, char** row, char**) {
                if (row[0]) static_cast<std::vector<Row>*>(rows)->emplace_back(row[0], row[1]);
                return 0;
            },
            &rows, nullptr);
    // What stands in a journal would stay behind when the file gets its name.
    Run("PRAGMA journal_mode = DELETE");
    Run("BEGIN");
    for (const auto& [key, number] : rows) {
        std::string value;
        try {
            value = damaged.Run("SELECT value FROM texts WHERE rowid = ?", number);
        } catch (const std::exception&) {  // the others may be sound
        }
        if (!value.empty()) Set(key, value);
    }
    Run("COMMIT");
}

// Most errors say nothing about the file: a full disk, rights that are missing, another program.
void TextStore::Fail() const {
    const std::string why = Format("{0}: {1}", file, sqlite3_errmsg(opened.get()));
    switch (sqlite3_errcode(opened.get())) {
        case SQLITE_ERROR:  // the file says that it has no such texts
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

std::string TextStore::Ask(const char* command, const std::string& key, const std::string& value) {
    try {
        return Run(command, key, value);
    } catch (const Damaged& error) {
        Mend(error.what());
        return Run(command, key, value);
    }
}

std::string TextStore::Get(const std::string& key) {
    return Ask("SELECT value FROM texts WHERE key = ?", key);
}

void TextStore::Set(const std::string& key, const std::string& value) {
    try {
        Ask("INSERT OR REPLACE INTO texts VALUES (?, ?)", key, value);
    } catch (...) {
        if (onNotWritten) onNotWritten();
        throw;
    }
}

void TextStore::Delete(const std::string& key) { Ask("DELETE FROM texts WHERE key = ?", key); }

std::string TextStore::KeepCopy(const std::string& key) {
    std::string copy;
    for (int number = 1; copy.empty() || !Get(copy).empty(); ++number)
        copy = Format("{0}.damaged{1}", key, number);
    Set(copy, Get(key));
    return copy;
}

#pragma once

#include <memory>
#include <stdexcept>
#include <string>

struct sqlite3;

// Texts by key in a file. A write is there whole or not at all, also when the program is killed.
// One program at a time holds the file, for each goes by what it has read before.
class TextStore {
public:
    // Another program holds the file, or it may not be written.
    class NotOurs : public std::runtime_error {
    public:
        using std::runtime_error::runtime_error;
    };
    class InUse : public NotOurs {
    public:
        using NotOurs::NotOurs;
    };

    // Opens a file, whose folder is made for its owner alone if it is missing. One that only cannot
    // be opened now is an error. A damaged file is set aside under another name, now or when the
    // damage is met, and what can still be read of it goes on in a new one. With an empty name
    // nothing outlives the program.
    explicit TextStore(const std::string& file = "");

    std::string Get(const std::string& key);  // a missing key reads as ""
    void Set(const std::string& key, const std::string& value);
    void Delete(const std::string& key);
    // Keeps a text, which is damaged, under another name as well; answers that name.
    std::string KeepCopy(const std::string& key);

    // Hears of each text that could not be written, as on a full disk.
    static inline void (*onNotWritten)() = nullptr;

private:
    struct Close {
        void operator()(sqlite3* opened) const;
    };

    void Open(const std::string& file);
    void Mend(const std::string& why);
    void TakeOver(const TextStore& damaged);
    std::string Ask(const char* command, const std::string& key, const std::string& value = "");
    std::string Run(const char* command, const std::string& key = "",
                    const std::string& value = "") const;
    [[noreturn]] void Fail() const;

    std::string file;
    std::unique_ptr<sqlite3, Close> opened;
};

#pragma once

#include <memory>
#include <string>

struct sqlite3;

// Texts by key in a file. A write is there whole or not at all, also when the program is killed.
class TextStore {
public:
    // Opens a file, whose folder is made if it is missing. A damaged file is set aside under
    // another name. With an empty name nothing outlives the program.
    explicit TextStore(const std::string& file = "");

    std::string Get(const std::string& key) const;  // a missing key reads as ""
    void Set(const std::string& key, const std::string& value);
    void Delete(const std::string& key);

private:
    struct Close {
        void operator()(sqlite3* opened) const;
    };

    void Open(const std::string& file);
    std::string Run(const char* command, const std::string& key = "",
                    const std::string& value = "") const;

    std::unique_ptr<sqlite3, Close> opened;
};

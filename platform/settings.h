#pragma once

#include <string>

// The store of the player's settings and progress: texts by key, kept on disk. A write is there
// whole or not at all, also when the program is killed.
class Settings {
public:
    // Opens the store in a folder, which is made if it is missing. A damaged store is set aside
    // under another name. Until then, and with an empty folder name, nothing outlives the program.
    static void Open(const std::string& folder);
    static const std::string& Folder();

    static std::string Get(const std::string& key);  // a missing key reads as ""
    static void Set(const std::string& key, const std::string& value);
    static void Delete(const std::string& key);
    static std::string KeepCopy(const std::string& key);  // as TextStore does
};

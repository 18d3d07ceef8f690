/*
 * Passes each call on to one store that the whole program shares. Without an open folder, the
 * first use makes one that has no file.
 */
#include "platform/settings.h"

#include "platform/text_store.h"

namespace {

std::unique_ptr<TextStore> store;
std::string openFolder;

TextStore& Store() {
    if (!store) store = std::make_unique<TextStore>();
    return *store;
}

}

void Settings::Open(const std::string& folder) {
    openFolder = folder;
    // Lets go of the old store before another opens, perhaps on the same file.
    store.reset();
    if (!folder.empty()) store = std::make_unique<TextStore>(folder + "/settings.db");
}

const std::string& Settings::Folder() { return openFolder; }

std::string Settings::Get(const std::string& key) { return Store().Get(key); }

void Settings::Set(const std::string& key, const std::string& value) { Store().Set(key, value); }

void Settings::Delete(const std::string& key) { Store().Delete(key); }

std::string Settings::KeepCopy(const std::string& key) { return Store().KeepCopy(key); }

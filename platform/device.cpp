#include "platform/device.h"

#include "platform/random.h"
#include "platform/settings.h"

#include <fstream>

// The accounts of a player go by the name: a damaged store must not take it away. So a small file
// beside it has it, too.
static std::string CopyOfID() { return Settings::Folder() + "/device.txt"; }

static std::string ReadCopy() {
    std::string id;
    if (!Settings::Folder().empty()) std::ifstream(CopyOfID()) >> id;
    return id;
}

static std::string Draw() {
    std::string id;
    for (int i = 0; i < 32; ++i) id += "0123456789abcdef"[Random::Secret() % 16];
    return id;
}

std::string Device::UniqueID() {
    constexpr const char* key = "DeviceID";
    std::string id = Settings::Get(key);
    const std::string copy = ReadCopy();
    if (id.empty()) Settings::Set(key, id = copy.empty() ? Draw() : copy);
    if (copy != id && !Settings::Folder().empty()) std::ofstream(CopyOfID()) << id;
    return id;
}

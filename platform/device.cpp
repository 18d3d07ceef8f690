#include "platform/device.h"

#include "platform/random.h"
#include "platform/settings.h"

std::string Device::UniqueID() {
    constexpr const char* key = "DeviceID";
    std::string id = Settings::Get(key);
    if (id.empty()) {
        for (int i = 0; i < 32; ++i) id += "0123456789abcdef"[Random::Secret() % 16];
        Settings::Set(key, id);
    }
    return id;
}

#pragma once

#include <string>

// The device that the program runs on.
class Device {
public:
    // Names the device: 32 hexadecimal digits, drawn once and kept in the settings store
    // and beside it.
    static std::string UniqueID();

    static inline bool isReachable = true;  // has a network of whatever kind
};

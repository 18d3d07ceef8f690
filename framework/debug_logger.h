#pragma once

#include "platform/log.h"

#include <atomic>
#include <mutex>

namespace Utils {

// The one T of the program, whose first use may come from any thread.
template <class T>
class Singleton {
public:
    static T* Instance() {
        if (!s_instance) {
            std::lock_guard lock(s_synclock);
            if (!s_instance) s_instance = new T;
        }
        return s_instance;
    }
    static void Instance(T* instance) { s_instance = instance; }

private:
    Singleton() = default;

    static inline std::atomic<T*> s_instance;
    static inline std::mutex s_synclock;
};

// A log that can be switched on.
class DebugLogger {
public:
    static DebugLogger* GetInstance() { return Singleton<DebugLogger>::Instance(); }

    void Log(const std::string& logContent) const {
        if (isDebugMode) ::Log::Info(logContent);
    }

    bool isDebugMode = false;
};

}

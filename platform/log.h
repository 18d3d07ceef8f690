#pragma once

#include <functional>
#include <string>
#include <string_view>

// The program's log. Every line goes to the hook as well, which may show it or act on it.
class Log {
public:
    enum class Kind { Info, Error, Exception };
    using Hook = std::function<void(const std::string& text, const std::string& trace, Kind kind)>;

    static void Info(std::string_view text);
    // What went wrong. Who plays in the window reads nothing else on the terminal.
    static void Error(std::string_view text);
    // What is wrong in a text file that people write: runs without a window print it, too.
    static void Mistake(std::string_view text);
    // Logs the error that is being handled, with the place that caught it.
    static void CaughtError(std::string_view place);

    static void SetHook(Hook hook);
    // Lines below this kind are not printed; the hook still gets them.
    static void PrintFrom(Kind kind);
};

// Calls an engine callback: an error that leaves it is logged, and the caller goes on.
template <class Call>
void Guarded(std::string_view place, const Call& call) {
    try {
        call();
    } catch (...) {
        Log::CaughtError(place);
    }
}

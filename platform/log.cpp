/*
 * Prints lines on stderr from a chosen kind upward and passes every line to the hook if one is
 * set, printed or not.
 */
#include "platform/log.h"

#include <cstdio>
#include <exception>

namespace {

Log::Hook& hook = *new Log::Hook;  // lives to the end of the process
Log::Kind printFrom = Log::Kind::Info;

void Write(std::string_view text, std::string_view trace, Log::Kind kind, bool always = false) {
    if (always || kind >= printFrom) {
        // A string_view need not end in a zero, which %s relies on.
        std::string line(text);
        if (!trace.empty()) line.append(" (in ").append(trace).append(")");
        std::fprintf(stderr, "%s\n", line.c_str());
    }
    if (hook) hook(std::string(text), std::string(trace), kind);
}

}

void Log::Info(std::string_view text) { Write(text, "", Kind::Info); }

void Log::Error(std::string_view text) { Write(text, "", Kind::Error); }

void Log::Mistake(std::string_view text) { Write(text, "", Kind::Error, true); }

void Log::CaughtError(std::string_view place) {
    try {
        // Throws the current error again to learn its type, so this must run while an error is
        // being handled; elsewhere it would end the program.
        throw;
    } catch (const std::exception& error) {
        Write(error.what(), place, Kind::Exception);
    } catch (...) {
        Write("unknown error", place, Kind::Exception);
    }
}

void Log::SetHook(Hook newHook) { hook = std::move(newHook); }

void Log::PrintFrom(Kind kind) { printFrom = kind; }

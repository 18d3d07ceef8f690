#pragma once

#include <exception>
#include <string>

// What the exception says that a call throws.
template <class Call>
std::string ErrorOf(const Call& call) {
    try {
        call();
    } catch (const std::exception& error) {
        return error.what();
    }
    return "";
}

#pragma once

#include "platform/fields.h"

#include <stdexcept>
#include <string>

// Text that is no JSON, or JSON of another shape than the record's.
class JsonError : public std::runtime_error {
public:
    using std::runtime_error::runtime_error;
};

// Texts longer or nested deeper than this are refused before they are parsed.
constexpr std::size_t JsonMaxLength = 8 << 20;
constexpr int JsonMaxDepth = 64;

// Throws a JsonError when the text is too long or nested too deep to be parsed.
void CheckJsonSize(std::string_view text);

std::string WriteJson(void (*walkRecord)(FieldWalk&, void*), void* record);
void ReadJson(std::string_view text, void (*walkRecord)(FieldWalk&, void*), void* record);

// The record as JSON: fields in their order, floats as their shortest text, 64-bit integers exact.
template <class T>
std::string ToJson(const T& record) {
    return WriteJson([](FieldWalk& walk, void* r) { WalkValue(walk, *static_cast<T*>(r)); },
                     const_cast<T*>(&record));
}

// Reads a record. Missing and null members keep the values the record has, unknown ones are
// skipped, a number where a text belongs becomes its text; anything else that does not fit throws.
template <class T>
void FromJson(std::string_view text, T& record) {
    ReadJson(
        text, [](FieldWalk& walk, void* r) { WalkValue(walk, *static_cast<T*>(r)); }, &record);
}

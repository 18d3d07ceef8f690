/*
 * Turns a missing key into a std::out_of_range that names it.
 */
#include "platform/ordered_map.h"

void NoSuchKey(const std::string& key) {
    throw std::out_of_range("what should be there is missing: " + key);
}

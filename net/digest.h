#pragma once

#include <string>
#include <string_view>

// Digests as lower-case hexadecimal digits.
std::string Md5(std::string_view data);
std::string Sha1(std::string_view data);

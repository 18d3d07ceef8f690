#pragma once

#include <string_view>
#include <vector>

// Files that are part of the program: sheets, templates, scenes, sounds.

// The bytes of a file by its path in the source tree ("tables/bath/bath_house.csv"); letter case
// does not matter. A file that is not there has no data pointer.
std::string_view EmbeddedFile(std::string_view path);

// Paths of all embedded files that begin with the given text, in alphabetical order.
std::vector<std::string_view> EmbeddedPaths(std::string_view beginning);

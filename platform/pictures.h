#pragma once

#include "platform/assets.h"

#include <string>

// A line of assets/pictures.txt: what a path looks like, or with "*" at its end all paths that
// begin so. A template named by "like" gives everything else that an object of this path has.
//     path | size=1.5 like=template = glyph
// assets/README.md lists the words.
struct Picture {
    Sprite sprite;
    std::string base;
    std::string same;  // it looks like what begins so, with the rest of its own path behind it
};

// The line that fits a path best, or none.
const Picture* FindPicture(const std::string& path);

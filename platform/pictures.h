#pragma once

#include "platform/assets.h"

#include <string>

// A line of assets/pictures.txt: what a path looks like, or with "*" at its end all paths that
// begin so. Sizes are heights in the world's units; a template named by "like" gives everything
// else that an object of this path has.
//     path | size=1.5 tint=#rrggbb turn=90 clothes=shirt,trousers,shoes like=template = glyph
struct Picture {
    Sprite sprite;
    std::string base;
};

// The line that fits a path best, or none.
const Picture* FindPicture(const std::string& path);

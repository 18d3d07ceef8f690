#pragma once

#include "platform/draw/painter.h"

#include <cstdlib>

// Draws what the player sees into a file, for those who want to look: in the folder that the
// variable SHOTS names, if it is set.
inline void Shot(const std::string& name) {
    if (const char* folder = std::getenv("SHOTS"))
        Painter::SavePng(std::string(folder) + "/" + name + ".png");
}

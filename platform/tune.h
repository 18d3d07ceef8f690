#pragma once

#include "platform/assets.h"

#include <memory>
#include <string>

// The sound of a path from assets/sounds.txt, or none. A line names the path, the length of a beat
// in seconds and the notes; voices that sound together are parted by "/":
//     path | beat=0.25 = C5 E5+G5 -:2 C6:4 / C3:8
// "E5+G5" are two notes at once, "-" is a rest, and ":2" lasts two beats.
std::shared_ptr<const AudioClip> ReadTune(const std::string& path);

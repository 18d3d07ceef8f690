#pragma once

#include "platform/synthesizer.h"

#include <memory>
#include <string>

// The sound of a path from assets/sounds.txt, or none. A line names the path, the length of a beat
// in seconds and the notes; voices that sound together are parted by "/":
//     path | beat=0.25 = C5 E5+G5 -:2 C6:4 / C3:8
// "E5+G5" are two notes at once, "-" is a rest, and ":2" lasts two beats.
// A longer piece has a line for each instrument, and its notes below:
//     path | beat=0.25 room=0.2
//       harp | loud=0.5 side=-0.3
//         C3 G3 E4 G4 C3 G3 E4 G4
//         F3 C4 A4 C5 G3 D4 B4 D5
std::shared_ptr<const Tune> ReadTune(const std::string& path);

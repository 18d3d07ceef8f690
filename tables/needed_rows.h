#pragma once

#include <string_view>

namespace Config {

// Raises an error that names the first row which is missing although the game or another sheet
// counts on it, or which holds a value that the game cannot take. At the start that is a line for
// the designer; later it could be a lost save.
void CheckNeededRows();

// Goes on as if a row of a sheet were missing, to try what the game does without it. The row is
// named by its line: "bath/changecloth.csv:2". Before the sheets are read.
void LeaveOut(std::string_view row);

}

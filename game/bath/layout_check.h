#pragma once

namespace Game {

// Raises an error that names the first walking path or place that a bath centre lacks. Both sheets
// are written by tools/layout.py.
void CheckLayout();

}

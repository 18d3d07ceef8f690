#pragma once

// The button of the zoo's main page: leaves the zoo for the next stage of the crossroad game. A
// player without strength is only told so.
void PlayCrossRoad();

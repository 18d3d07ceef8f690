#pragma once

// Makes the pages of the crossroad game known, so that they can be shown by the names of their
// classes. Once, at the start.
void RegisterCrossRoadPages();

#pragma once

// Makes the pages of the zoo known, so that they can be shown by the names of their classes. Once,
// at the start.
void RegisterZooPages();

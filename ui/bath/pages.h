#pragma once

// Makes all pages known, so that they can be shown by the names of their classes. Once, at the
// start.
void RegisterPages();

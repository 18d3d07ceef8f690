#pragma once

// Makes all pages known, so that they can be shown by the names of their classes, with the words
// that their templates have. Once, at the start.
void RegisterPages();

#pragma once

struct Options;

// Plays without a window, as fast as it goes, and prints an account of it. The same options give
// the same run. Answers the exit code of the program.
int PlayHeadless(const Options& options);
int PlayZooHeadless(const Options& options);
int PlayCrossRoadHeadless(const Options& options);

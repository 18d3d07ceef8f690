#pragma once

struct Options;

// Plays in a window, with the progress in the player's folder. Answers the exit code of the
// program.
int PlayInWindow(const Options& options);

// Runs the game server alone, on a port of this machine, until the program is ended.
int ServeAlone(const Options& options);

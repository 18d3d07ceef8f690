#pragma once

#include <string>

// What the command line asks for.
struct Options {
    bool help = false;
    std::string data;        // folder of the progress; "": the user's own
    std::string server;      // address of a game server; "": the one inside the program
    std::string friendCode;  // the end of a friend's invitation
    int servePort = 0;       // run the game server alone, on this port

    bool zoo = false;        // instead of the bath centre
    bool crossroad = false;  // begin the zoo with a stage of the crossroad game
    int stage = 0;           // which one; 0: the next one

    double headless = 0;  // seconds to play without a window
    int seed = 1;
    int frame = 16;  // ms
    int scene = 0;
    bool builtAll = false;
    bool tutorial = false;  // also without a window
    bool check = false;     // stop when the centre breaks a rule
    bool rough = false;     // uneven frames, and a server with troubles
    std::string shot;       // picture of the last frame
    std::string without;    // row of a sheet that is left out
    int tapped = 0;         // building that is tapped before it; 0: none

    // Throws a std::runtime_error that says what is wrong.
    static Options Read(int count, char** words);
    static std::string Help();
};

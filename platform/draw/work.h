#pragma once

#include <chrono>

// How long pictures may be made at a time, some times a frame, so that none is late. What cannot
// wait is made at any time; everything else shows its old picture, stretched, until there is time.
class Work {
public:
    explicit Work(bool isPatient = false) : isPatient(isPatient) {}

    void Begin() {
        begun = Clock::now();
        hasTime = true;
    }
    bool HasTime() const { return hasTime; }
    // After each picture.
    void HasMadeOne() {
        ++made;
        if (isPatient) hasTime = Clock::now() - begun < std::chrono::milliseconds(1);
    }
    int Made() const { return made; }  // since the start
    // Whether frames may pass until everything is as it should be.
    bool IsPatient() const { return isPatient; }

private:
    using Clock = std::chrono::steady_clock;

    const bool isPatient;
    Clock::time_point begun;
    bool hasTime = true;
    int made = 0;
};

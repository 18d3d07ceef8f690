#pragma once

#include <algorithm>
#include <chrono>

// How long pictures may be made at a time, some times a frame, so that none is late. What cannot
// wait is made at any time; everything else shows its old picture, stretched, until there is time.
class Work {
public:
    using Time = std::chrono::duration<double, std::milli>;

    explicit Work(bool isPatient = false) : isPatient(isPatient) {}

    // The game has spent so much of the frame.
    void BeginFrame(Time spent) {
        frameEnd = Clock::now() + UsualFrame - spent;
        isOneMissing = false;
    }
    // What a frame has left for pictures, when drawing them on the screen takes its share.
    Time Left() const { return frameEnd - Clock::now() - Time(8); }

    void Begin(Time most = Time(0)) {
        const Point now = Clock::now();
        end = now + std::max(most, Time(1));
        firstEnd = now + Time(1);
        hasTime = isEarly = true;
    }
    bool HasTime() const { return hasTime; }
    bool IsEarly() const { return isEarly; }  // for what has a picture that will do
    // After each picture.
    void HasMadeOne() {
        ++made;
        if (!isPatient) return;
        const Point now = Clock::now();
        hasTime = now < end;
        isEarly = now < firstEnd;
    }
    int Made() const { return made; }  // since the start
    // Something new shows in a later frame, for there is no time for its picture.
    void PutOff() { isOneMissing = true; }
    bool IsOneMissing() const { return isOneMissing; }
    // Whether frames may pass until everything is as it should be.
    bool IsPatient() const { return isPatient; }

private:
    using Clock = std::chrono::steady_clock;
    using Point = std::chrono::time_point<Clock, Time>;
    // Points count from the computer's start, which may be months ago.
    static_assert(Point(std::chrono::years(1)) + Time(0.5) > Point(std::chrono::years(1)));
    static constexpr Time UsualFrame{16};

    const bool isPatient;
    Point frameEnd;
    Point firstEnd;
    Point end;
    bool hasTime = true;
    bool isEarly = true;
    bool isOneMissing = false;  // in this frame
    int made = 0;
};

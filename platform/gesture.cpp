/*
 * Turns the touches and wheel turns that Input holds for this frame into swipes, pinches and taps.
 * BeginFrame empties the three lists, so events last one frame, adds the fingers that came down
 * off the interface to a shared list, and then reads swipe, pinch and taps. That order matters:
 * ReadPinch hands a remaining finger back to the swipe and can take away the right to tap, and
 * ReadTaps drops lifted fingers from the list that the others search. Input::BeginFrame has to run
 * first, or the touches are those of the frame before.
 */
#include "platform/gesture.h"

#include "platform/clock.h"
#include "platform/input.h"
#include "platform/ui/canvas.h"

#include <algorithm>
#include <utility>

namespace {

constexpr float SwipeFrom = 12;      // units; no finger that taps is quite steady
constexpr float UnitsPerTurn = 100;  // what a turn of the wheel counts as a pinch

// A finger that came down on the scene. Others take no part.
struct Finger {
    int number;
    Vector2 start;
    bool isTap = true;  // until it swipes or pinches
};

std::vector<Swipe>& swipes = *new std::vector<Swipe>;
std::vector<Pinch>& pinches = *new std::vector<Pinch>;
auto& isOnInterface = *new std::function<bool(Vector2)>;
std::vector<Vector2>& taps = *new std::vector<Vector2>;
std::vector<Finger>& fingers = *new std::vector<Finger>;

// The finger that may swipe.
int swiper = -1;
Vector2 swipeStart;
bool isSwiping = false;   // it has moved far enough
bool isNewSwipe = false;  // the swipe is yet to be reported
double movedAt = 0;

bool isPinching = false;
std::pair<int, int> pinchers;
float pinchStart = 0;
float pinchDistance = 0;

// Null means that the finger came down on the interface. The pointer holds until the list of
// fingers changes.
Finger* Find(const Touch& touch) {
    auto finger = std::find_if(fingers.begin(), fingers.end(),
                               [&](const Finger& f) { return f.number == touch.finger; });
    return finger == fingers.end() ? nullptr : &*finger;
}

void Report(Swipe::Phase phase, const Touch& touch, Vector2 movement) {
    // A finger that last moved at 2.00 s and lifts at 2.10 s has rested, since 0.10 exceeds 0.08;
    // lifted at 2.05 s it has not.
    swipes.push_back({phase, swipeStart, touch.position, movement, int(Input::Touches().size()),
                      Clock::GameSeconds() - movedAt > Gestures::RestSeconds});
}

void BeginSwipe(const Touch& touch) {
    swiper = touch.finger;
    swipeStart = touch.position;
    isNewSwipe = true;
}

// Nothing is reported until the way reaches the threshold; then Started carries the whole of it,
// so no movement is lost. With a threshold of 24 pixels, steps of 10, 20 and 5 in one direction
// give nothing, Started with 30, and Moved with 5.
void FollowSwipe(const Touch& touch) {
    Vector2 way = touch.position - swipeStart;
    if (touch.movement.Length() > 0) movedAt = Clock::GameSeconds();
    if (isNewSwipe && Gestures::IsSwipe(way)) {
        isSwiping = true;
        isNewSwipe = false;
        Report(Swipe::Phase::Started, touch, way);
    } else if (!isNewSwipe && touch.movement.Length() > 0) {
        Report(Swipe::Phase::Moved, touch, touch.movement);
    }
    if (touch.phase != Touch::Phase::Ended) return;
    // The last stretch has gone out above as Started or Moved, so Ended carries no movement.
    if (isSwiping) Report(Swipe::Phase::Ended, touch, {});
    isSwiping = false;
    swiper = -1;
}

void ReadSwipe() {
    for (const Touch& touch : Input::Touches()) {
        if (!Find(touch)) continue;
        if (swiper < 0 && touch.phase != Touch::Phase::Ended) BeginSwipe(touch);
        if (touch.finger != swiper) continue;
        FollowSwipe(touch);
        return;
    }
}

void ReadPinch() {
    const Touch* pair[2] = {};
    for (const Touch& touch : Input::Touches())
        if (Find(touch) && touch.phase != Touch::Phase::Ended && !pair[1])
            pair[pair[0] ? 1 : 0] = &touch;
    if (!pair[1]) {
        if (!isPinching) return;
        isPinching = false;
        pinches.push_back({Pinch::Phase::Ended, 0});
        if (pair[0]) BeginSwipe(*pair[0]);  // the finger that stays begins afresh
        return;
    }
    const float distance = (pair[0]->position - pair[1]->position).Length();
    const std::pair both{pair[0]->finger, pair[1]->finger};
    if (!isPinching) pinches.push_back({Pinch::Phase::Started, 0});
    // When another finger joins the pair, the distance jumps. Measuring afresh keeps that jump
    // from being reported as a change.
    if (!isPinching || both != pinchers) pinchStart = pinchDistance = distance;
    // From 200 to 230 pixels at 2 pixels per unit is a change of 15; fingers that close in give a
    // negative one.
    if (distance != pinchDistance)
        pinches.push_back(
            {Pinch::Phase::Changed, (distance - pinchDistance) / Ui::PixelsPerUnit()});
    if (Gestures::IsSwipe({distance - pinchStart, 0}))
        for (const Touch* touch : pair) Find(*touch)->isTap = false;
    isPinching = true;
    pinchers = both;
    pinchDistance = distance;
}

// What was neither swipe nor pinch, unless a page has come up there meanwhile.
void ReadTaps() {
    for (const Touch& touch : Input::Touches()) {
        Finger* finger = Find(touch);
        if (!finger) continue;
        finger->isTap &= !touch.isLost && !Gestures::IsSwipe(touch.position - finger->start);
        if (touch.phase != Touch::Phase::Ended) continue;
        if (finger->isTap && !Gestures::IsOnInterface(finger->start)) taps.push_back(finger->start);
        // Comes last, because erasing makes the finger pointer invalid.
        std::erase_if(fingers, [&](const Finger& f) { return f.number == touch.finger; });
    }
}

void ReadWheel() {
    float turns = Input::WheelTurns();
    if (turns == 0 || isPinching || Gestures::IsOnInterface(Input::PointerPosition())) return;
    // A turn of the wheel is a whole pinch within one frame: half a turn gives a change of 50.
    pinches.push_back({Pinch::Phase::Started, 0});
    pinches.push_back({Pinch::Phase::Changed, turns * UnitsPerTurn});
    pinches.push_back({Pinch::Phase::Ended, 0});
}

}

const std::vector<Swipe>& Gestures::Swipes() { return swipes; }

const std::vector<Pinch>& Gestures::Pinches() { return pinches; }

const std::vector<Vector2>& Gestures::Taps() { return taps; }

bool Gestures::IsSwipe(Vector2 way) { return way.Length() >= SwipeFrom * Ui::PixelsPerUnit(); }

void Gestures::SetInterfaceTest(std::function<bool(Vector2 place)> test) {
    isOnInterface = std::move(test);
}

bool Gestures::IsOnInterface(Vector2 place) { return isOnInterface && isOnInterface(place); }

void Gestures::BeginFrame() {
    swipes.clear();
    pinches.clear();
    taps.clear();
    ReadWheel();
    if (Input::Touches().empty()) return;
    for (const Touch& touch : Input::Touches())
        if (touch.phase == Touch::Phase::Began && !IsOnInterface(touch.position))
            fingers.push_back({touch.finger, touch.position});
    ReadSwipe();
    ReadPinch();
    ReadTaps();
}

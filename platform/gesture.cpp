#include "platform/gesture.h"

#include "platform/input.h"

#include <algorithm>
#include <cmath>

namespace {

constexpr float SwipeFrom = 10;       // pixels; shorter movements are part of a tap
constexpr float PixelsPerTurn = 100;  // what a turn of the wheel counts as a pinch

std::vector<Swipe>& swipes = *new std::vector<Swipe>;
std::vector<Pinch>& pinches = *new std::vector<Pinch>;
auto& isOnInterface = *new std::function<bool(Vector2)>;
std::vector<int>& ignored = *new std::vector<int>;  // fingers that came down on the interface

// The finger that may swipe.
int swiper = -1;
Vector2 swipeStart;
bool isSwiping = false;   // it has moved far enough
bool isNewSwipe = false;  // the swipe is yet to be reported

bool isPinching = false;
float pinchDistance = 0;

bool IsOnInterface(Vector2 place) { return isOnInterface && isOnInterface(place); }

bool TakesPart(const Touch& touch) {
    return std::find(ignored.begin(), ignored.end(), touch.finger) == ignored.end();
}

void Report(Swipe::Phase phase, const Touch& touch, Vector2 movement) {
    swipes.push_back({phase, swipeStart, touch.position, movement, int(Input::Touches().size())});
}

void BeginSwipe(const Touch& touch) {
    swiper = touch.finger;
    swipeStart = touch.position;
    isNewSwipe = true;
}

void FollowSwipe(const Touch& touch) {
    Vector2 way = touch.position - swipeStart;
    if (isNewSwipe && way.Length() >= SwipeFrom) {
        isSwiping = true;
        isNewSwipe = false;
        Report(Swipe::Phase::Started, touch, way);
    } else if (!isNewSwipe && touch.movement.Length() > 0) {
        Report(Swipe::Phase::Moved, touch, touch.movement);
    }
    if (touch.phase != Touch::Phase::Ended) return;
    if (isSwiping) Report(Swipe::Phase::Ended, touch, {});
    isSwiping = false;
    swiper = -1;
}

void ReadSwipe() {
    for (const Touch& touch : Input::Touches()) {
        if (!TakesPart(touch)) continue;
        if (swiper < 0 && touch.phase != Touch::Phase::Ended) BeginSwipe(touch);
        if (touch.finger != swiper) continue;
        FollowSwipe(touch);
        return;
    }
}

void ReadPinch() {
    const Touch* fingers[2] = {};
    for (const Touch& touch : Input::Touches())
        if (TakesPart(touch) && touch.phase != Touch::Phase::Ended && !fingers[1])
            fingers[fingers[0] ? 1 : 0] = &touch;
    if (!fingers[1]) {
        if (!isPinching) return;
        isPinching = false;
        pinches.push_back({Pinch::Phase::Ended, 0});
        if (fingers[0]) BeginSwipe(*fingers[0]);  // the finger that stays begins afresh
        return;
    }
    float distance = (fingers[0]->position - fingers[1]->position).Length();
    if (!isPinching)
        pinches.push_back({Pinch::Phase::Started, 0});
    else if (distance != pinchDistance)
        pinches.push_back({Pinch::Phase::Changed, distance - pinchDistance});
    isPinching = true;
    pinchDistance = distance;
}

void ReadWheel() {
    float turns = Input::WheelTurns();
    if (turns == 0 || isPinching || IsOnInterface(Input::PointerPosition())) return;
    pinches.push_back({Pinch::Phase::Started, 0});
    pinches.push_back({Pinch::Phase::Changed, turns * PixelsPerTurn});
    pinches.push_back({Pinch::Phase::Ended, 0});
}

}

const std::vector<Swipe>& Gestures::Swipes() { return swipes; }

const std::vector<Pinch>& Gestures::Pinches() { return pinches; }

void Gestures::SetInterfaceTest(std::function<bool(Vector2 place)> test) {
    isOnInterface = std::move(test);
}

void Gestures::BeginFrame() {
    swipes.clear();
    pinches.clear();
    ReadWheel();
    if (Input::Touches().empty()) return;
    for (const Touch& touch : Input::Touches())
        if (touch.phase == Touch::Phase::Began && IsOnInterface(touch.position))
            ignored.push_back(touch.finger);
    ReadSwipe();
    ReadPinch();
    for (const Touch& touch : Input::Touches())
        if (touch.phase == Touch::Phase::Ended) std::erase(ignored, touch.finger);
}

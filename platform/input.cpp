/*
 * Collects what is reported from outside and turns it, once a frame, into touches with a phase and
 * a movement. BeginFrame drops the touches that ended last frame, sets the rest to Stationary and
 * hands the queued events to Take in order, until one is refused; that one and those behind it
 * wait for the next frame. Wheel turns are summed and the last key pressed is kept, both for one
 * frame.
 */
#include "platform/input.h"

#include <algorithm>
#include <optional>
#include <utility>

namespace {

struct Event {
    enum class Kind { Down, Move, Up, Lost } kind;
    int finger;
    Vector2 position;
};

std::vector<Event> reported;
std::vector<Touch> touches;
Vector2 pointer;
float wheelReported = 0;
float wheel = 0;
std::optional<Key> keyReported;
std::optional<Key> key;

const Touch* FirstFinger() { return touches.empty() ? nullptr : &touches.front(); }

// Takes in one event; false when the finger already began or ended in this frame, so that a quick
// tap is seen in two frames.
bool Take(const Event& event) {
    const bool isDown = event.kind == Event::Kind::Down;
    const bool isMove = event.kind == Event::Kind::Move;
    auto touch = std::find_if(touches.begin(), touches.end(),
                              [&](const Touch& t) { return t.finger == event.finger; });
    if (touch != touches.end()) {
        const bool isNew = touch->phase == Touch::Phase::Began;
        if (touch->phase == Touch::Phase::Ended || (isNew && !isMove)) return false;
        // A new finger that moves stays Began, so that its start is not missed; its position moves
        // on all the same.
        if (!isNew || !isMove) touch->phase = isMove ? Touch::Phase::Moved : Touch::Phase::Ended;
        // One that comes down twice went up unseen in between.
        touch->isLost = isDown || event.kind == Event::Kind::Lost;
        // Refused after the old touch was ended, so the Down stays queued and opens a fresh touch
        // next frame.
        if (isDown) return false;
        touch->movement = touch->movement + (event.position - touch->position);
        touch->position = event.position;
    } else if (isDown) {
        touches.push_back({event.finger, event.position, {}, Touch::Phase::Began});
    }
    // A mouse with no button down has no touch, yet its moves still set the pointer.
    if (event.finger == Input::Mouse || (FirstFinger() && FirstFinger()->finger == event.finger))
        pointer = event.position;
    return true;
}

}

const std::vector<Touch>& Input::Touches() { return touches; }

Vector2 Input::PointerPosition() { return FirstFinger() ? FirstFinger()->position : pointer; }

float Input::WheelTurns() { return wheel; }

bool Input::KeyWentDown(Key wanted) { return key == wanted; }

void Input::ReportDown(int finger, Vector2 position) {
    reported.push_back({Event::Kind::Down, finger, position});
}

void Input::ReportMove(int finger, Vector2 position) {
    reported.push_back({Event::Kind::Move, finger, position});
}

void Input::ReportUp(int finger, Vector2 position) {
    reported.push_back({Event::Kind::Up, finger, position});
}

void Input::LoseFingers() {
    // Queued events go first: a Down among them would open a touch that nobody ends.
    reported.clear();
    for (const Touch& touch : touches)
        reported.push_back({Event::Kind::Lost, touch.finger, touch.position});
}

void Input::ReportWheel(float turns) { wheelReported += turns; }

void Input::ReportKey(Key pressed) { keyReported = pressed; }

void Input::BeginFrame() {
    wheel = std::exchange(wheelReported, 0.0f);
    key = std::exchange(keyReported, std::nullopt);
    if (touches.empty() && reported.empty()) return;
    std::erase_if(touches, [](const Touch& t) { return t.phase == Touch::Phase::Ended; });
    for (Touch& touch : touches) {
        touch.movement = {};
        touch.phase = Touch::Phase::Stationary;
    }
    std::size_t taken = 0;
    while (taken < reported.size() && Take(reported[taken])) ++taken;
    reported.erase(reported.begin(), reported.begin() + std::ptrdiff_t(taken));
}

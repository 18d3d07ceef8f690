#include "platform/input.h"

#include <algorithm>
#include <optional>
#include <utility>

namespace {

struct Event {
    enum class Kind { Down, Move, Up } kind;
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

bool FirstFingerIs(Touch::Phase phase) { return FirstFinger() && FirstFinger()->phase == phase; }

// Takes in one event; false when the finger already began or ended in this frame, so that a quick
// tap is seen in two frames.
bool Take(const Event& event) {
    auto touch = std::find_if(touches.begin(), touches.end(),
                              [&](const Touch& t) { return t.finger == event.finger; });
    if (event.kind == Event::Kind::Down) {
        // One that is down already went up unseen.
        if (touch != touches.end()) {
            if (touch->phase != Touch::Phase::Began) touch->phase = Touch::Phase::Ended;
            return false;
        }
        touches.push_back({event.finger, event.position, {}, Touch::Phase::Began});
    } else if (touch != touches.end()) {
        if (touch->phase == Touch::Phase::Ended) return false;
        if (event.kind == Event::Kind::Up && touch->phase == Touch::Phase::Began) return false;
        touch->movement = touch->movement + (event.position - touch->position);
        touch->position = event.position;
        if (event.kind == Event::Kind::Up) touch->phase = Touch::Phase::Ended;
        if (event.kind == Event::Kind::Move && touch->phase != Touch::Phase::Began)
            touch->phase = Touch::Phase::Moved;
    }
    if (event.finger == Input::Mouse || (FirstFinger() && FirstFinger()->finger == event.finger))
        pointer = event.position;
    return true;
}

}

const std::vector<Touch>& Input::Touches() { return touches; }

Vector2 Input::PointerPosition() { return FirstFinger() ? FirstFinger()->position : pointer; }

bool Input::PointerWentDown() { return FirstFingerIs(Touch::Phase::Began); }

bool Input::PointerWentUp() { return FirstFingerIs(Touch::Phase::Ended); }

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

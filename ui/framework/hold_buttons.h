#pragma once

#include "platform/routine.h"
#include "platform/ui/controls.h"

#include <functional>
#include <string>

// Buttons that do something while they are held. They click as well, when the finger lifts.

// Goes on every 0.1 s once it was held for 0.2 s, each time with an effect if it has an
// AutoPoolEff.
class LongClickButton : public Button {
public:
    using LongButtonEvent = EventList<>;
    LongButtonEvent _onLongButtonClick;

    // From now on calls this with the button's name, and nobody else.
    void AddListener(std::function<void(const std::string& name)> onLongClick);

    void OnPointerDown(const PointerEvent& event) override;
    void OnPointerUp(const PointerEvent& event) override;
    void OnPointerExit(const PointerEvent& event) override;
    void OnDisable() override;

protected:
    virtual Routine Hold();
    void StopHold();

private:
    RoutineID holding = 0;
};

// Fires at once and then every 0.5 s, if it is told to.
class LongClickButtonEx : public LongClickButton {
public:
    bool isLongClick = false;

    void OnPointerDown(const PointerEvent& event) override;
    void UnClick() { interactable = false; }

protected:
    Routine Hold() override;
};

// Counts frames while it is held and reports once: when the finger lifts, or when it must not go
// on.
class LongClickButtonServer : public LongClickButton {
public:
    int time = 0;                   // frames, at least 1 once it has reported
    std::function<void()> onReset;  // at every press; may be none

    void AddListener(std::function<bool()> onCond) { this->onCond = std::move(onCond); }

    void OnPointerDown(const PointerEvent& event) override;
    void OnPointerUp(const PointerEvent& event) override;
    void OnPointerExit(const PointerEvent& event) override { Button::OnPointerExit(event); }

protected:
    Routine Hold() override;

private:
    void LongPress();

    std::function<bool()> onCond;  // none: it may go on
    bool isSend = false;
};

// When a held button buys the next time: every 0.2 s at first, and ever faster.
class HoldRhythm {
public:
    bool IsDue();  // and if so, it counts as done
    void Reset() { interval = Slowest; }
    // The click that ends a hold buys nothing more.
    bool EndsHold() const;

private:
    static constexpr float Slowest = 0.2f;  // seconds

    double last = -1;  // in game seconds
    float interval = Slowest;
};

// Fires in every frame once a widget was held for a while.
class RepeatButton : public PressTarget {
public:
    bool invokeOnce = false;  // a hold
    float interval = 0.5f;    // seconds
    EventList<> onPress;
    EventList<> onRelease;
    bool isPointerDown = false;  // a page may end the hold

    void OnPointerDown(const PointerEvent&) override;
    void OnPointerUp(const PointerEvent&) override { Release(); }
    void OnPointerExit(const PointerEvent&) override { Release(); }

private:
    Routine Hold();
    void Release();

    RoutineID holding = 0;
};

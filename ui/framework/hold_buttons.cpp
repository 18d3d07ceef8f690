/*
 * Buttons built on LongClickButton start a routine at a press and keep its id in one place, so
 * that lifting the finger or disabling the button can stop it. Each kind replaces Hold to set its
 * own rhythm, while pressing and stopping stay shared. RepeatButton works apart from them: its
 * routine watches a flag and ends by itself. HoldRhythm has no routine at all and has to be asked
 * again and again by whoever uses it.
 */
#include "ui/framework/hold_buttons.h"

#include "framework/simple_animation.h"
#include "platform/clock.h"
#include "platform/log.h"
#include "platform/text.h"
#include "ui/framework/auto_pool_eff.h"

void LongClickButton::AddListener(std::function<void(const std::string& name)> onLongClick) {
    _onLongButtonClick.RemoveAllListeners();
    _onLongButtonClick.AddListener([=, this] { onLongClick(Owner().Name()); });
}

void LongClickButton::OnPointerDown(const PointerEvent& event) {
    Button::OnPointerDown(event);
    // A second press without a lift in between would overwrite the id and leave the first routine
    // running with no way to stop it.
    StopHold();
    holding = StartRoutine(this, [this] { return Hold(); });
}

void LongClickButton::OnPointerUp(const PointerEvent& event) {
    Button::OnPointerUp(event);
    StopHold();
}

void LongClickButton::OnPointerExit(const PointerEvent& event) {
    Button::OnPointerExit(event);
    StopHold();
}

void LongClickButton::OnDisable() {
    Button::OnDisable();
    StopHold();
}

void LongClickButton::StopHold() { StopRoutine(std::exchange(holding, 0)); }

Routine LongClickButton::Hold() {
    co_await Seconds(0.2f);
    while (true) {
        // Looked at on every beat, not just at the press: a button that is blocked during a hold
        // pauses and goes on when it is freed.
        if (interactable) {
            _onLongButtonClick.Invoke();
            if (auto effect = Owner().GetComponent<Game::AutoPoolEff>()) effect->PlayEff(&Owner());
        }
        co_await Seconds(0.1f);
    }
}

void LongClickButtonEx::OnPointerDown(const PointerEvent& event) {
    if (isLongClick)
        LongClickButton::OnPointerDown(event);
    else
        Button::OnPointerDown(event);
}

// The effect is its child "fxGo".
Routine LongClickButtonEx::Hold() {
    Tessel::SimpleParticle effect;
    if (Ref<SceneObject> child = Owner().Child("fxGo")) effect.Init(child);
    while (true) {
        _onLongButtonClick.Invoke();
        // The wait comes before the effect, so the first firing has none and each later one
        // follows right after it.
        co_await Seconds(0.5f);
        effect.Play();
    }
}

void LongClickButtonServer::OnPointerDown(const PointerEvent& event) {
    // Has to be reset before the routine starts, because Hold counts in time and LongPress looks
    // at isSend.
    isSend = false;
    time = 0;
    if (onReset) onReset();
    LongClickButton::OnPointerDown(event);
}

void LongClickButtonServer::OnPointerUp(const PointerEvent& event) {
    LongClickButton::OnPointerUp(event);
    LongPress();
}

Routine LongClickButtonServer::Hold() {
    while (!onCond || onCond()) {
        ++time;
        co_await NextFrame();
    }
    LongPress();
}

void LongClickButtonServer::LongPress() {
    // Both the end of Hold and the lift come here. The flag lets the first one report and turns
    // the other away.
    if (std::exchange(isSend, true)) return;
    _onLongButtonClick.Invoke();
    time = std::max(time, 1);
    Log::Info(Format("LongPress time={0}", time));
}

bool HoldRhythm::IsDue() {
    const double now = Clock::GameSeconds();
    if (now - last <= interval) return false;
    last = now;
    // Each purchase takes 0.01 s off the wait: 0.2, 0.19, 0.18 and so on. Below 0.02 it shrinks no
    // further, so it stays above zero.
    if (interval >= 0.02f) interval -= 0.01f;
    return true;
}

bool HoldRhythm::EndsHold() const { return Clock::GameSeconds() - last <= Slowest; }

void RepeatButton::OnPointerDown(const PointerEvent&) {
    isPointerDown = true;
    // Release only clears the flag, and the old routine notices that a frame later. A quick new
    // press would set the flag again and have two of them firing.
    StopRoutine(holding);
    holding = StartRoutine(this, [this] { return Hold(); });
}

Routine RepeatButton::Hold() {
    const double start = Clock::GameSeconds();
    while (isPointerDown) {
        if (Clock::GameSeconds() - start > interval) {
            onPress.Invoke();
            if (invokeOnce) co_return;
        }
        co_await NextFrame();
    }
}

void RepeatButton::Release() {
    isPointerDown = false;
    onRelease.Invoke();
}

#pragma once

#include "platform/object.h"

#include <coroutine>
#include <exception>
#include <functional>

// Resumable routines: functions that wait for a later frame, run by the scene on the main thread.
//
//     StartRoutine(Owner(), [this, id]() -> Routine {
//         co_await Seconds(0.5f);
//         Show(id);
//     });
//
// Await only the three waits below, each as a statement of its own; for anything else loop:
// `while (!request->Done()) co_await NextFrame();`. Parameters and captures go by value.
class Routine {
public:
    struct promise_type;
    using Handle = std::coroutine_handle<promise_type>;
    Handle handle;
};

class NextFrame {
public:
    bool await_ready() const { return false; }
    void await_suspend(Routine::Handle routine) const;
    void await_resume() const {}
};

// Waits for so many seconds of game time; at least until the next frame.
class Seconds {
public:
    explicit Seconds(float seconds) : seconds(seconds) {}
    bool await_ready() const { return false; }
    void await_suspend(Routine::Handle routine) const;
    void await_resume() const {}

private:
    float seconds;
};

// Waits until everything of this frame has run.
class EndOfFrame {
public:
    bool await_ready() const { return false; }
    void await_suspend(Routine::Handle routine) const;
    void await_resume() const {}
};

struct Routine::promise_type {
    enum class Wait { NextFrame, Seconds, EndOfFrame };
    Wait wait = Wait::NextFrame;
    std::uint64_t frame = 0;  // the frame in which the wait began
    double until = 0;         // game time at which a wait for seconds ends
    std::exception_ptr error;

    Routine get_return_object() { return {Handle::from_promise(*this)}; }
    std::suspend_always initial_suspend() noexcept { return {}; }
    std::suspend_always final_suspend() noexcept { return {}; }
    void return_void() {}
    void unhandled_exception() { error = std::current_exception(); }
};

// Names a started routine; 0 names none.
using RoutineID = std::uint64_t;

// Starts a routine; its first step runs inside the call. It ends with its owner, a component or a
// scene object.
RoutineID StartRoutine(Ref<Object> owner, std::function<Routine()> function);

// Ends a routine, also from inside itself; none and finished ones are ignored.
void StopRoutine(RoutineID id);

// For the frame: lets the routines go on whose wait is over.
void StepRoutines();
void StepRoutinesAtEndOfFrame();

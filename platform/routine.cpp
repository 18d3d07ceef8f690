/*
 * Keeps the started coroutines in one list and resumes each when its wait is over. A co_await
 * reaches Begin, which notes the kind of wait and the current frame in the promise; Step later
 * asks IsDue about them. An ID of 0 marks an entry as ended, and Step takes such entries out after
 * its walk.
 */
#include "platform/routine.h"

#include "platform/clock.h"
#include "platform/log.h"

#include <memory>
#include <vector>

namespace {

using Promise = Routine::promise_type;

struct Running {
    RoutineID id;
    Ref<Object> owner;
    std::function<Routine()> function;  // kept: the routine reads its captures
    Routine::Handle handle;

    // Runs before the members go, so the coroutine is destroyed while the captures it reads still
    // exist.
    ~Running() {
        if (handle) handle.destroy();
    }
};

auto& running = *new std::vector<std::unique_ptr<Running>>;  // lives to the end of the process
RoutineID lastID = 0;

void Begin(Routine::Handle routine, Promise::Wait wait) {
    routine.promise().wait = wait;
    routine.promise().frame = Clock::FrameNumber();
}

bool IsDue(const Promise& promise, bool endOfFrame) {
    if (endOfFrame) return promise.wait == Promise::Wait::EndOfFrame;
    if (promise.wait == Promise::Wait::EndOfFrame) return false;
    // Even Seconds(0) does not go on in the frame in which it began.
    if (promise.frame == Clock::FrameNumber()) return false;
    return promise.wait == Promise::Wait::NextFrame || Clock::GameSeconds() >= promise.until;
}

// Runs a routine up to its next wait. One that is over or was stopped meanwhile loses its ID.
void Resume(Running& routine) {
    routine.handle.resume();
    if (!routine.handle.done()) return;
    routine.id = 0;
    if (std::exception_ptr error = routine.handle.promise().error) std::rethrow_exception(error);
}

void Step(bool endOfFrame) {
    // Routines started during the walk lie beyond count; they have had their first step already.
    for (std::size_t i = 0, count = running.size(); i < count; ++i) {
        Running& routine = *running[i];
        if (!routine.owner) routine.id = 0;
        if (routine.id && IsDue(routine.handle.promise(), endOfFrame))
            Guarded("routine", [&] { Resume(routine); });
    }
    std::erase_if(running, [](const auto& routine) { return !routine->id; });
}

}

void NextFrame::await_suspend(Routine::Handle routine) const {
    Begin(routine, Promise::Wait::NextFrame);
}

void Seconds::await_suspend(Routine::Handle routine) const {
    Begin(routine, Promise::Wait::Seconds);
    routine.promise().until = Clock::GameSeconds() + double(seconds);
}

void EndOfFrame::await_suspend(Routine::Handle routine) const {
    Begin(routine, Promise::Wait::EndOfFrame);
}

RoutineID StartRoutine(Ref<Object> owner, std::function<Routine()> function) {
    RoutineID id = ++lastID;
    running.push_back(std::make_unique<Running>(Running{id, owner, std::move(function), nullptr}));
    Running& routine = *running.back();
    Guarded("routine", [&] {
        // The call only creates the coroutine, which initial_suspend holds; the body begins in
        // Resume.
        routine.handle = routine.function().handle;
        Resume(routine);
    });
    // 0 if the routine ended within its first step.
    return routine.id;
}

// Only marks the entry, because a coroutine that stops itself must not be destroyed while it runs.
void StopRoutine(RoutineID id) {
    if (!id) return;
    for (auto& routine : running)
        if (routine->id == id) routine->id = 0;
}

void StepRoutines() { Step(false); }

void StepRoutinesAtEndOfFrame() { Step(true); }

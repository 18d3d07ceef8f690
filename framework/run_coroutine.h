#pragma once

#include "framework/singleton.h"
#include "platform/routine.h"

namespace Tessel::Common {

// Hosts the routines of objects that are no components. It outlives scene changes.
class RunCoroutine : public SingletonMonoSelfAdd<RunCoroutine> {
public:
    static RoutineID Run(std::function<Routine()> routine) {
        return StartRoutine(GetInstance("RunCoroutine"), std::move(routine));
    }
    static void Stop(RoutineID routine) { StopRoutine(routine); }

    // To be awaited by a statement of its own.
    static EndOfFrame WaitForEndOfFrame() { return {}; }
};

}

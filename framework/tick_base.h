#pragma once

#include "platform/scene.h"

namespace Tessel {

// What advances with the game's time: modules, pages, timers, movers, state machines. Its owner
// hands it each frame's whole milliseconds; it does nothing until it is run.
class TickBase {
public:
    virtual ~TickBase() = default;

    virtual void Tick(int deltaTimeMS) = 0;
    virtual void Run() { isRunning = true; }
    virtual void Stop() { isRunning = false; }
    virtual void Pause() { isPause = !isPause; }  // a second call resumes
    virtual bool CouldRun() { return isRunning && !isPause; }
    virtual bool IsRunning() { return isRunning && !isPause; }

    bool isPause = false;

private:
    bool isRunning = false;
};

// The same for a scene component, except that a pause is for good.
class MonoTickBase : public Component {
public:
    virtual void Tick(int deltaTimeMS) = 0;
    virtual void Run() { isRunning = true; }
    virtual void Stop() { isRunning = false; }
    virtual void Pause() { isPause = true; }
    virtual bool CouldRun() { return isRunning && !isPause; }

    bool isPause = false;

private:
    bool isRunning = false;
};

}

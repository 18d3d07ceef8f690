#include "platform/clock.h"
#include "platform/gesture.h"
#include "platform/http.h"
#include "platform/input.h"
#include "platform/routine.h"
#include "platform/scene.h"
#include "platform/tween.h"

// Stands above all that takes part in a frame, so that a scene knows nothing but its objects.
void Scenes::Frame(float seconds) {
    Clock::BeginFrame(seconds);
    Input::BeginFrame();
    Gestures::BeginFrame();
    StartNewComponents();
    Update(seconds);
    Http::Step();
    StepRoutines();
    Tween::StepAll(seconds);
    UpdateLate();
    StepRoutinesAtEndOfFrame();
    EndFrame();
}

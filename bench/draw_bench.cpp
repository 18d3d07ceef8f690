#include "game/bath/bare_centre.h"
#include "game/bath/full_stage.h"
#include "game/bath/positions/bath_editor_helper.h"
#include "platform/assets.h"
#include "platform/camera.h"
#include "platform/draw/painter.h"
#include "platform/random.h"
#include "platform/ui/canvas.h"
#include "platform/ui/rect.h"

#include <algorithm>
#include <benchmark/benchmark.h>

// What drawing costs, beside the time in counts that no other program shakes: the share of the
// screen that is drawn anew in a frame, and how many pictures are made in the worst one.

namespace {

// The first centre, fully built and busy, with the main screen over it, drawn by the processor
// alone as in the window.
class DrawnCentre {
public:
    static DrawnCentre& Get() {
        static DrawnCentre& centre = *new DrawnCentre;
        return centre;
    }

    void Open(const char* page) { SceneObject::Instantiate(Assets::LoadTemplate(page), canvas); }

    void Frame() {
        int before = painter.PicturesMade();
        for (const SDL_Rect& change : painter.Draw()) drawn += double(change.w) * change.h;
        mostMade = std::max(mostMade, painter.PicturesMade() - before);
    }

    // Draws a frame in each round of a benchmark, with something done before it.
    template <class Call>
    void Measure(benchmark::State& state, const Call& prepare) {
        for (int i = 0; i < 60; ++i) Frame();
        drawn = mostMade = 0;
        for (auto _ : state) {
            state.PauseTiming();
            centre.Frame(16);
            prepare();
            state.ResumeTiming();
            Frame();
        }
        double screen = double(Screen::Width()) * Screen::Height();
        state.counters["screen%"] = drawn * 100 / screen / double(state.iterations());
        state.counters["made_in_worst"] = mostMade;
        state.counters["kept_MB"] = double(painter.PixelsKept()) * 4 / 1e6;
    }

private:
    DrawnCentre() {
        Game::BathEditorHelper::LoadCamera(0);
        for (int ms = 0; ms < 30'000; ms += 16) centre.Frame(16);
        canvas = SceneObject::Create("canvas");
        canvas->AddComponent<Canvas>();
        canvas->AddComponent<Rect>()->flow = Flow::Pile;
        Open("UIPrefab/Bath/UIMain_Bath");
    }

    const bool isSeeded = (Random::Seed(1), true);
    Game::BareCentre centre{0, Game::GlobalData::BuildFullStage};
    Painter painter{true};
    Ref<SceneObject> canvas;
    double drawn = 0;  // pixels
    int mostMade = 0;  // pictures in a frame
};

}

static void DrawingTheCentre(benchmark::State& state) {
    DrawnCentre::Get().Measure(state, [] {});
}
BENCHMARK(DrawingTheCentre)->Unit(benchmark::kMillisecond);

// In and out again, as two fingers do it.
static void DrawingWhilePinching(benchmark::State& state) {
    DrawnCentre& centre = DrawnCentre::Get();
    float& size = Camera::Main()->orthographicSize;
    const float rest = size;
    int frames = 0;
    centre.Measure(state, [&] {
        int place = ++frames % 240;
        size = rest * (1 + 0.5f * float(std::min(place, 240 - place)) / 120);
    });
    size = rest;
}
BENCHMARK(DrawingWhilePinching)->Unit(benchmark::kMillisecond);

// The frames after a page opened for the first time.
static void DrawingANewPage(benchmark::State& state) {
    DrawnCentre& centre = DrawnCentre::Get();
    bool isOpen = false;
    centre.Measure(state, [&] {
        if (!std::exchange(isOpen, true)) centre.Open("UIPrefab/Bath/UIUpgrade_Bath");
    });
}
BENCHMARK(DrawingANewPage)->Unit(benchmark::kMillisecond)->Iterations(20);

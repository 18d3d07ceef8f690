#include "game/bath/bare_centre.h"
#include "game/bath/full_stage.h"
#include "game/bath/positions/bath_editor_helper.h"
#include "platform/assets.h"
#include "platform/draw/painter.h"
#include "platform/random.h"
#include "platform/ui/canvas.h"
#include "platform/ui/rect.h"

#include <benchmark/benchmark.h>

// A frame of the first centre, fully built and busy, with the main screen over it, drawn by the
// processor alone.
static void DrawingTheCentre(benchmark::State& state) {
    Random::Seed(1);
    static Game::BareCentre centre(0, Game::GlobalData::BuildFullStage);
    static SDL_Surface* surface = nullptr;
    static Painter* painter = nullptr;
    if (!painter) {
        Game::BathEditorHelper::LoadCamera(0);
        for (int ms = 0; ms < 30'000; ms += 16) centre.Frame(16);
        Ref<SceneObject> canvas = SceneObject::Create("canvas");
        canvas->AddComponent<Canvas>();
        canvas->AddComponent<Rect>()->flow = Flow::Pile;
        SceneObject::Instantiate(Assets::LoadTemplate("UIPrefab/Bath/UIMain_Bath"), canvas);
        surface = SDL_CreateRGBSurfaceWithFormat(0, Screen::Width(), Screen::Height(), 32,
                                                 SDL_PIXELFORMAT_RGB888);
        painter = new Painter(SDL_CreateSoftwareRenderer(surface));
    }
    for (auto _ : state) {
        state.PauseTiming();
        centre.Frame(16);
        state.ResumeTiming();
        painter->Draw();
        benchmark::DoNotOptimize(surface->pixels);
    }
}
BENCHMARK(DrawingTheCentre)->Unit(benchmark::kMillisecond);

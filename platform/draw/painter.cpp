#include "platform/draw/painter.h"

#include "platform/text.h"

#include <fstream>
#include <memory>

namespace {

bool IsSoftware(SDL_Renderer* renderer) {
    SDL_RendererInfo info;
    return SDL_GetRendererInfo(renderer, &info) == 0 && info.flags & SDL_RENDERER_SOFTWARE;
}

// A painter on a picture in memory. It is kept: it has all pictures ready the next time.
class Sheet {
public:
    Sheet(int width, int height)
        : surface(SDL_CreateRGBSurfaceWithFormat(0, width, height, 32, SDL_PIXELFORMAT_RGB888)),
          renderer(SDL_CreateSoftwareRenderer(surface)),
          painter(std::make_unique<Painter>(renderer)) {}
    Sheet(const Sheet&) = delete;
    Sheet& operator=(const Sheet&) = delete;
    ~Sheet() {
        painter.reset();
        SDL_DestroyRenderer(renderer);
        SDL_FreeSurface(surface);
    }

    SDL_Surface* const surface;
    SDL_Renderer* const renderer;
    std::unique_ptr<Painter> painter;
};

Sheet& SheetOfScreen() {
    static auto& sheet = *new std::unique_ptr<Sheet>;
    if (!sheet || sheet->surface->w != Screen::Width() || sheet->surface->h != Screen::Height())
        sheet = std::make_unique<Sheet>(Screen::Width(), Screen::Height());
    return *sheet;
}

}

Painter::Painter(SDL_Renderer* renderer, bool isPatient)
    : pictures(renderer, isPatient),
      brush(renderer, IsSoftware(renderer)),
      scenery(renderer, pictures, brush),
      widgets(pictures, brush) {}

const std::vector<SDL_Rect>& Painter::Draw() {
    brush.Unclip();
    widgets.Arrange();
    if (Ref<Camera> camera = Camera::Main()) {
        scenery.Draw(*camera);
        widgets.DrawInScene(scenery.Zoom(), scenery.CameraZoom());
        scenery.DrawAbove();
    } else {
        brush.Fill({0, 0, Screen::Width(), Screen::Height()}, {0.992f, 0.941f, 0.839f, 1});
    }
    widgets.Draw();
    const std::vector<SDL_Rect>& changes = brush.Finish();
    pictures.EndFrame();
    return changes;
}

std::shared_ptr<const Bitmap> Painter::Capture() {
    Sheet& sheet = SheetOfScreen();
    sheet.painter->Draw();
    auto bitmap = std::make_shared<Bitmap>();
    bitmap->width = Screen::Width();
    bitmap->height = Screen::Height();
    bitmap->pixels.resize(std::size_t(bitmap->width) * std::size_t(bitmap->height));
    SDL_RenderReadPixels(sheet.renderer, nullptr, SDL_PIXELFORMAT_ARGB8888, bitmap->pixels.data(),
                         bitmap->width * 4);
    return bitmap;
}

void Painter::SavePng(const std::string& file) {
    std::ofstream out(file, std::ios::binary);
    out << Capture()->ToPng();
    if (!out.flush()) Fail("{0} cannot be written", file);
}

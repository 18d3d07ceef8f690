/*
 * Draws a frame in a fixed order: widgets are arranged, then comes the scene of the main camera or
 * a plain fill, then the widgets on top. Those that belong to the scene go between its two layers.
 * At the end the brush finishes the picture or drops it, and the store ends its frame.
 */
#include "platform/draw/painter.h"

#include "platform/text.h"

#include <fstream>
#include <memory>

Painter::Painter(bool isPatient)
    : pictures(isPatient), scenery(pictures, brush), widgets(pictures, brush) {}

const std::vector<SDL_Rect>& Painter::Draw(float spent) {
    brush.Unclip();
    pictures.work.BeginFrame(Work::Time(spent * 1000));
    pictures.work.Begin();
    widgets.Arrange();
    Ref<Camera> camera = Camera::Main();
    if (camera) {
        scenery.Draw(*camera);
        widgets.DrawInScene(scenery.Zoom(), scenery.CameraZoom());
        scenery.DrawAbove();
    } else {
        brush.Fill({0, 0, Screen::Width(), Screen::Height()}, {0.992f, 0.941f, 0.839f, 1});
    }
    widgets.Draw();
    const bool isBlank = !camera && brush.IsPlain();
    isBehind = widgets.KeepsPicture(brush.HasPicture() && !showsBlank, isBlank);
    // A dropped picture leaves the last one standing, so what is shown stays as blank or as full
    // as it was.
    if (!isBehind) showsBlank = isBlank;
    const std::vector<SDL_Rect>& changes = isBehind ? brush.Drop() : brush.Finish();
    pictures.EndFrame();
    return changes;
}

std::shared_ptr<const Bitmap> Painter::Capture() {
    static Painter& painter = *new Painter;  // it has all pictures ready the next time
    painter.Draw();
    return std::make_shared<Bitmap>(painter.Picture());
}

void Painter::SavePng(const std::string& file) {
    std::ofstream out(file, std::ios::binary);
    out << Capture()->ToPng();
    if (!out.flush()) Fail("{0} cannot be written", file);
}

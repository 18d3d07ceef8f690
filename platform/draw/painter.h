#pragma once

#include "platform/bitmap.h"
#include "platform/draw/scenery.h"
#include "platform/draw/widget_painter.h"

#include <string>

// Draws the running scene and the user interface as they are, at the size of the screen. A patient
// painter lets some frames pass until everything is sharp, and none is late.
class Painter {
public:
    explicit Painter(bool isPatient = false);

    // Answers the parts of the picture that changed. The frame began so many seconds ago.
    const std::vector<SDL_Rect>& Draw(float spent = 0);
    const Bitmap& Picture() const { return brush.Picture(); }
    // It still shows what is gone, until there are pictures of what comes in its place.
    bool IsBehind() const { return isBehind; }
    // The next time everything is drawn, and nothing kept.
    void Forget() { brush.Forget(); }

    // What it cost until now, for benchmarks: pictures made, and pixels of those it keeps.
    int PicturesMade() const { return pictures.work.Made(); }
    std::size_t PixelsKept() const { return pictures.Pixels(); }

    // The same picture without a window.
    static std::shared_ptr<const Bitmap> Capture();
    static void SavePng(const std::string& file);

private:
    PictureStore pictures;
    Brush brush;
    Scenery scenery;
    WidgetPainter widgets;
    bool isBehind = false;
    bool showsBlank = false;  // there was no scene and no page
};

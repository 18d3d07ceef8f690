#pragma once

#include "platform/draw/picture_store.h"
#include "platform/ui/layout.h"

// Draws the canvases, the lower ones first: those in the scene, and those over it.
class WidgetPainter {
public:
    WidgetPainter(SDL_Renderer* renderer, PictureStore& pictures)
        : renderer(renderer), pictures(pictures) {}

    void Draw(bool areInScene);

private:
    void DrawWidget(const Widget& widget);
    void DrawImage(const Widget& widget, const Image& image);
    void DrawPanel(const Widget& widget, const Look& look, float alpha);
    void DrawSprite(const Widget& widget, const Image& image);
    void DrawFilled(const Widget& widget, const FilledGraphic& graphic);
    void DrawRawImage(const Widget& widget, const RawImage& image);
    void DrawText(const Widget& widget, const Text& text);
    // Shows a picture whose corner is so many pixels, at rest, from that of the widget.
    void Show(const Widget& widget, const ScreenPicture& picture, Vector2 from, float alpha);
    void ShowPart(const Widget& widget, const ScreenPicture& picture, const SDL_Rect& part,
                  Vector2 from, float alpha);
    void ClipTo(const Ui::Area& area);

    SDL_Renderer* renderer;
    PictureStore& pictures;
    Ui::Area clip;
};

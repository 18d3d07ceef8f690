#pragma once

#include "platform/draw/brush.h"
#include "platform/draw/picture_store.h"
#include "platform/ui/layout.h"

#include <unordered_map>

// Draws the canvases, the lower ones first: those in the scene, and those over it. What is new,
// such as a page that opens, shows as soon as all of it is there.
class WidgetPainter {
public:
    WidgetPainter(PictureStore& pictures, Brush& brush) : pictures(pictures), brush(brush) {}

    void Arrange() { widgets = &Layout::Widgets(); }  // before anything is drawn
    void Draw();
    // Once a frame, after Draw: whether the screen keeps its picture, if it has one. It does when
    // the new one is blank, and when what filled it is gone and pictures are missing of what comes
    // in its place.
    bool KeepsPicture(bool hasOne, bool isBlank);
    // Those in the scene. Their pictures are made for a zoom, and stretched to that of the camera.
    void DrawInScene(float zoom, float cameraZoom);

private:
    void DrawLayer(const std::vector<int>& layer);
    // Pixels of its pictures for a unit, and its size in them while it is at rest.
    float DetailOf(const Widget& widget) const;
    Vector2 RestSize(const Widget& widget) const;
    void DrawWidget(Widget& widget);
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

    PictureStore& pictures;
    Brush& brush;
    std::vector<Widget>* widgets = nullptr;
    std::vector<Widget*> newcomers;  // that this frame shows first
    bool isOneMissing = false;       // for which there was no time
    int waitedFrames = 0;            // by newcomers, for those that are missing
    bool mayWait = false;
    ObjectID fillsScreen = 0;   // the uppermost panel that does, and hides all below it
    ObjectID filledScreen = 0;  // the same in the frame that the screen shows
    int keptFrames = 0;
    float sharpness = 1;  // of the pictures being drawn: their pixels for one of the screen
    float sceneZoom = 0;
    std::unordered_map<ObjectID, float> lateCanvases;  // with the zoom that they still show
};

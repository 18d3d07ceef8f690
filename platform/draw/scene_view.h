#pragma once

#include "platform/bitmap.h"
#include "platform/camera.h"

#include <SDL_rect.h>
#include <cmath>

// How much larger than usual an object is, by its own scale and those of its parents.
inline Vector3 ScaleOf(const SceneObject& object) {
    Vector3 scale{1, 1, 1};
    for (const SceneObject* o = &object; o; o = o->Parent()) {
        Vector3 own = o->LocalScale();
        scale = {scale.x * own.x, scale.y * own.y, scale.z * own.z};
    }
    return scale;
}

// How the camera draws the scene: on an endless picture, of which the screen shows a part. Places
// on it are pixels to the right and down, and stay the same while the camera only moves. While it
// zooms, the picture is stretched.
struct SceneView {
    // What the picture hangs on.
    struct Angle {
        Vector3 right;
        Vector3 up;
        float zoom = 0;  // pixels of the picture for a unit
        friend bool operator==(const Angle&, const Angle&) = default;
    };

    Vector3 right;
    Vector3 up;
    Vector3 forward;
    float zoom;
    float stretch;   // pixels of the screen for one of the picture
    Vector2 corner;  // the upper left one of the screen, in its pixels

    static float ZoomOf(const Camera& camera) {
        return float(Screen::Height()) / (2 * camera.orthographicSize);
    }

    SceneView(const Camera& camera, float zoom)
        : right(camera.Owner().Right()),
          up(camera.Owner().Up()),
          forward(camera.Owner().Forward()),
          zoom(zoom),
          stretch(ZoomOf(camera) / zoom) {
        Vector2 middle = Place(camera.Owner().Position()) * stretch;
        corner = {std::round(middle.x - float(Screen::Width()) / 2),
                  std::round(middle.y - float(Screen::Height()) / 2)};
    }

    // The same for pictures that were drawn for another zoom.
    SceneView For(float otherZoom) const {
        SceneView view = *this;
        view.stretch *= zoom / otherZoom;
        view.zoom = otherZoom;
        return view;
    }

    friend bool operator==(const SceneView&, const SceneView&) = default;

    Angle GetAngle() const { return {right, up, zoom}; }

    Vector2 Place(Vector3 point) const {
        return {Dot(point, right) * zoom, -Dot(point, up) * zoom};
    }
    float Depth(Vector3 point) const { return Dot(point, forward); }

    // The point of the ground at a place.
    Vector3 Ground(Vector2 place) const {
        Vector3 ahead = Vector3{forward.x, 0, forward.z}.Normalized();
        return right * (place.x / zoom) + ahead * (-place.y / zoom / Dot(up, ahead));
    }

    // Where a part of the picture shows on the screen.
    SDL_Rect OnScreen(Vector2 place, int width, int height) const {
        auto along = [this](float from, int size, float start) {
            float first = std::floor(from * stretch - start);
            float last = std::floor((from + float(size)) * stretch - start);
            return std::pair(int(first), int(last - first));
        };
        auto [x, w] = along(std::floor(place.x), width, corner.x);
        auto [y, h] = along(std::floor(place.y), height, corner.y);
        return {x, y, w, h};
    }
    SDL_Rect OnScreen(Vector2 place, const Bitmap& bitmap) const {
        return OnScreen(place, bitmap.width, bitmap.height);
    }
};

// Whether a place shows at all.
inline bool IsOnScreen(const SDL_Rect& place) {
    return place.x < Screen::Width() && place.y < Screen::Height() && place.x + place.w > 0 &&
           place.y + place.h > 0;
}

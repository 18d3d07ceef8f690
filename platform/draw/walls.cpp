#include "platform/draw/walls.h"

#include "platform/draw/picture_store.h"
#include "platform/draw/raster.h"

#include <algorithm>
#include <array>
#include <utility>

namespace {

constexpr float Thickness = 0.24f;
constexpr float PieceLength = 0.5f;

// A side of the wall as it shows.
struct Face {
    std::vector<Vector2> corners;
    Color color;
};

// A rectangle in space, seen by the camera.
Face MakeFace(const SceneView& view, Vector3 center, Vector3 half, Vector3 otherHalf, Color color) {
    Face face{{view.Place(center - half - otherHalf), view.Place(center + half - otherHalf),
               view.Place(center + half + otherHalf), view.Place(center - half + otherHalf)},
              color};
    Vector2 a = face.corners[1] - face.corners[0];
    Vector2 b = face.corners[3] - face.corners[0];
    if (a.x * b.y < a.y * b.x) std::reverse(face.corners.begin(), face.corners.end());
    return face;
}

// Light comes from the left: what looks to the right is darker.
Color Lit(Color color, const SceneView& view, Vector3 normal) {
    float light = 0.9f - 0.12f * Dot(normal, view.right);
    return {color.r * light, color.g * light, color.b * light, color.a};
}

using Faces = std::array<Face, 3>;

// The part of a wall between two columns of pixels.
Walls::Piece DrawPiece(SDL_Renderer* renderer, const Wall& wall, const SceneView& view,
                       const Faces& faces, float from, float to) {
    const SceneObject& object = wall.Owner();
    Vector2 unit = view.Place(object.Right());  // on the picture
    float along = ((from + to) / 2 - view.Place(object.Position()).x) / unit.x;
    float half = wall.length / 2;
    Vector3 foot = object.Position() + object.Right() * std::clamp(along, -half, half);
    float spread = std::fabs((to - from) * unit.y / unit.x) / 2 + Thickness * view.zoom;
    float top = std::floor(view.Place(foot + Vector3{0, wall.height, 0}).y - spread);
    float bottom = std::ceil(view.Place(foot).y + spread);

    Bitmap bitmap = EmptyBitmap(int(to - from), int(bottom - top));
    for (int y = 0; y < bitmap.height; ++y)
        for (int x = 0; x < bitmap.width; ++x) {
            Vector2 pixel{from + float(x) + 0.5f, top + float(y) + 0.5f};
            for (const Face& face : faces)
                Cover(bitmap.pixels[std::size_t(y * bitmap.width + x)], face.color,
                      CoverOfPolygon(face.corners, pixel));
        }
    return {
        TextureOf(renderer, bitmap), {from, top}, bitmap.width, bitmap.height, view.Depth(foot)};
}

}

void Walls::Set(std::vector<Ref<Wall>> newWalls) {
    if (newWalls == walls) return;
    walls = std::move(newWalls);
    Forget();
}

void Walls::Forget() {
    for (const Piece& piece : pieces) SDL_DestroyTexture(piece.texture);
    pieces.clear();
}

const std::vector<Walls::Piece>& Walls::Pieces(const SceneView& view) {
    if (std::exchange(angle, view.GetAngle()) != view.GetAngle()) Forget();
    if (pieces.empty())
        for (Ref<Wall> wall : walls) Draw(*wall, view);
    return pieces;
}

void Walls::Draw(const Wall& wall, const SceneView& view) {
    const SceneObject& object = wall.Owner();
    Vector3 along = object.Right() * ((wall.length + Thickness) / 2);
    Vector3 out = object.Forward();
    if (Dot(out, view.forward) > 0) out = out * -1;
    Vector3 end = object.Right();
    if (Dot(end, view.forward) > 0) end = end * -1;
    Vector3 up{0, wall.height / 2, 0};
    Vector3 center = object.Position() + up;
    float halfEnd = (wall.length + Thickness) / 2;
    const Faces faces = {
        MakeFace(view, center + out * (Thickness / 2), along, up, Lit(wall.color, view, out)),
        MakeFace(view, center + end * halfEnd, out * (Thickness / 2), up,
                 Lit(wall.color, view, end)),
        MakeFace(view, center + up, along, out * (Thickness / 2),
                 Mix(wall.color, {1, 1, 1, 1}, 0.45f))};

    float left = 1e9f, right = -1e9f;
    for (const Face& face : faces)
        for (Vector2 corner : face.corners) {
            left = std::min(left, corner.x);
            right = std::max(right, corner.x);
        }
    left = std::floor(left);
    float width = std::ceil(right) - left;
    float count = std::max(std::floor(wall.length / PieceLength), 1.0f);
    for (float i = 0; i < count; ++i) {
        float from = left + std::floor(width * i / count);
        float to = left + std::floor(width * (i + 1) / count);
        if (from < to) pieces.push_back(DrawPiece(renderer, wall, view, faces, from, to));
    }
}

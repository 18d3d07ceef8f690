#include "platform/draw/walls.h"

#include "platform/draw/picture_store.h"
#include "platform/draw/raster.h"

#include <algorithm>
#include <array>
#include <utility>

namespace {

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
    auto part = [light](float value) { return std::min(value * light, 1.0f); };
    return {part(color.r), part(color.g), part(color.b), color.a};
}

// Draws a wall and cuts it across its length. Each pixel goes to the piece on which it lies.
class WallCutter {
public:
    WallCutter(const Wall& wall, const SceneView& view)
        : view(view),
          middle(wall.Owner().Position()),
          along(wall.Owner().Right()),
          out(wall.Owner().Forward()) {
        Vector3 scale = ScaleOf(wall.Owner());
        half = wall.length * scale.x / 2;
        pieces.resize(std::size_t(std::max(std::floor(wall.length / PieceLength), 1.0f)));
        if (Dot(out, view.forward) > 0) out = out * -1;
        isEndFirst = Dot(along, view.forward) > 0;
        unitAlong = view.Place(along);
        unitOut = view.Place(out);

        float thickness = wall.thickness * scale.z;
        Vector3 toEnd = along * (half + thickness / 2);
        Vector3 end = isEndFirst ? along * -1 : along;
        Vector3 toSide = out * (thickness / 2);
        Vector3 up{0, wall.height * scale.y / 2, 0};
        Vector3 center = middle + up;
        Vector3 nearEnd = isEndFirst ? center - toEnd : center + toEnd;
        faces = {MakeFace(view, center + toSide, toEnd, up, Lit(wall.color, view, out)),
                 MakeFace(view, nearEnd, toSide, up, Lit(wall.color, view, end)),
                 MakeFace(view, center + up, toEnd, toSide, Mix(wall.color, {1, 1, 1, 1}, 0.45f))};
        side = view.Place(middle + toSide);
        top = view.Place(center + up);
        Draw();
    }

    void AddPieces(SDL_Renderer* renderer, std::vector<Walls::Piece>& added) const {
        for (std::size_t i = 0; i < pieces.size(); ++i) {
            const Part& part = pieces[i];
            if (part.pixels.empty()) continue;
            Bitmap bitmap = EmptyBitmap(part.right - part.left + 1, part.bottom - part.top + 1);
            for (const auto& [x, y, color] : part.pixels)
                bitmap.pixels[std::size_t((y - part.top) * bitmap.width + x - part.left)] = color;
            float at = ((float(i) + 0.5f) / float(pieces.size()) * 2 - 1) * half;
            added.push_back({TextureOf(renderer, bitmap),
                             {float(part.left), float(part.top)},
                             bitmap.width,
                             bitmap.height,
                             view.Depth(middle + along * at)});
        }
    }

private:
    struct Pixel {
        int x;
        int y;
        std::uint32_t color;
    };
    struct Part {
        std::vector<Pixel> pixels;
        int left = 1 << 30, top = 1 << 30, right = -(1 << 30), bottom = -(1 << 30);
    };

    void Draw() {
        float left = 1e9f, right = -1e9f;
        for (const Face& face : faces)
            for (Vector2 corner : face.corners) {
                left = std::min(left, corner.x);
                right = std::max(right, corner.x);
            }
        for (int x = int(std::floor(left)); x < int(std::ceil(right)); ++x) DrawColumn(x);
    }

    void DrawColumn(int x) {
        float low = 1e9f, high = -1e9f;  // where the wall is in this column
        for (const Face& face : faces)
            for (std::size_t i = 0; i < face.corners.size(); ++i) {
                Vector2 from = face.corners[i], to = face.corners[(i + 1) % face.corners.size()];
                if (from.x > to.x) std::swap(from, to);
                if (to.x < float(x) || from.x > float(x + 1) || from.x == to.x) continue;
                float rise = (to.y - from.y) / (to.x - from.x);
                for (float edge : {std::max(from.x, float(x)), std::min(to.x, float(x + 1))}) {
                    low = std::min(low, from.y + rise * (edge - from.x));
                    high = std::max(high, from.y + rise * (edge - from.x));
                }
            }
        for (int y = int(std::floor(low)) - 1; y <= int(std::ceil(high)); ++y) DrawPixel(x, y);
    }

    void DrawPixel(int x, int y) {
        Vector2 place{float(x) + 0.5f, float(y) + 0.5f};
        std::uint32_t color = 0;
        std::size_t shown = 0;
        float most = 0;
        for (std::size_t i = 0; i < faces.size(); ++i) {
            float cover = CoverOfPolygon(faces[i].corners, place);
            Cover(color, faces[i].color, cover);
            if (cover < most || cover == 0) continue;
            most = cover;
            shown = i;
        }
        if (color >> 24 == 0) return;
        Part& part = pieces[PieceAt(shown, place)];
        part.pixels.push_back({x, y, color});
        part.left = std::min(part.left, x);
        part.right = std::max(part.right, x);
        part.top = std::min(part.top, y);
        part.bottom = std::max(part.bottom, y);
    }

    std::size_t PieceAt(std::size_t face, Vector2 place) const {
        float at = isEndFirst ? -half : half;
        if (face == 0 && unitAlong.x != 0) at = (place.x - side.x) / unitAlong.x;
        float area = unitAlong.x * unitOut.y - unitAlong.y * unitOut.x;
        Vector2 way = place - top;
        if (face == 2 && area != 0) at = (way.x * unitOut.y - way.y * unitOut.x) / area;
        float share = std::clamp((at / half + 1) / 2, 0.0f, 0.9999f);
        return std::size_t(share * float(pieces.size()));
    }

    const SceneView& view;
    Vector3 middle;
    Vector3 along;
    Vector3 out;  // towards the viewer
    float half;
    bool isEndFirst;  // the beginning of its length is nearer to the viewer
    Vector2 unitAlong, unitOut;
    std::array<Face, 3> faces;  // its side, its end and its top
    Vector2 side, top;          // their middles
    std::vector<Part> pieces;
};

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
        for (Ref<Wall> wall : walls) WallCutter(*wall, view).AddPieces(renderer, pieces);
    return pieces;
}

#include "platform/draw/walls.h"

#include "platform/draw/raster.h"

#include <algorithm>
#include <array>
#include <utility>

namespace {

constexpr float PieceLength = 0.5f;

// Pixels one below the other.
struct Span {
    float from = -1e6f;
    float to = 1e6f;
    bool Has(float y) const { return y >= from && y <= to; }
    void Narrow(Span other) {
        from = std::max(from, other.from);
        to = std::min(to, other.to);
    }
};

// A side of the wall as it shows: a rectangle in space, seen by the camera.
class Face {
public:
    Face() = default;
    Face(const SceneView& view, Vector3 center, Vector3 half, Vector3 otherHalf, Color color)
        : color(color) {
        Vector2 middle = view.Place(center);
        Vector2 a = view.Place(half), b = view.Place(otherHalf);
        edges = {EdgeOf(middle, a, b), EdgeOf(middle, b, a)};
        left = middle.x - std::fabs(a.x) - std::fabs(b.x);
        right = middle.x + std::fabs(a.x) + std::fabs(b.x);
        constexpr float Tip = 2;  // pixels; the rim of a thin face would end in long spikes
        const float reach = std::fabs(a.y) + std::fabs(b.y) + Tip;
        rows = {middle.y - reach, middle.y + reach};
        bool isEdgeOn = std::fabs(a.x * b.y - a.y * b.x) < 0.1f;
        if (isEdgeOn) edges[0].half = -1;  // nothing of it shows
    }

    void BeginColumn(float x) {
        column = x;
        touched = ReachWithin(0.5f);
        full = ReachWithin(-0.5f);
    }
    // How much of a pixel of the column it covers.
    float CoverAt(float y) const {
        float inside = 1e6f;
        for (const Edge& edge : edges)
            inside = std::min(inside, edge.half - std::fabs(DistanceTo(edge, y)));
        return std::clamp(inside + 0.5f, 0.0f, 1.0f);
    }

    Color color;
    float left = 0;
    float right = 0;
    // In the column, from the pixels that it meets to those that it fills.
    Span touched;
    Span full;

private:
    // Two parallel edges, each so far from the middle.
    struct Edge {
        Vector2 middle;
        Vector2 out;
        float half = 0;
    };

    static Edge EdgeOf(Vector2 middle, Vector2 along, Vector2 other) {
        Vector2 out = Vector2{-along.y, along.x}.Normalized();
        return {middle, out, std::fabs(Dot(other, out))};
    }
    float DistanceTo(const Edge& edge, float y) const {
        return Dot(Vector2{column, y} - edge.middle, edge.out);
    }
    // The pixels that are no farther than a rim outside of all edges.
    Span ReachWithin(float rim) const {
        Span span = rows;
        for (const Edge& edge : edges) {
            float half = edge.half + rim, start = DistanceTo(edge, 0);
            if (std::fabs(edge.out.y) < 1e-5f) {
                if (std::fabs(start) > half) return {1, -1};
                continue;
            }
            float first = (-half - start) / edge.out.y, second = (half - start) / edge.out.y;
            span.Narrow({std::min(first, second), std::max(first, second)});
        }
        return span;
    }

    std::array<Edge, 2> edges;
    Span rows;
    float column = 0;
};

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
        faces = {Face(view, center + toSide, toEnd, up, Lit(wall.color, view, out)),
                 Face(view, nearEnd, toSide, up, Lit(wall.color, view, end)),
                 Face(view, center + up, toEnd, toSide, Mix(wall.color, {1, 1, 1, 1}, 0.45f))};
        side = view.Place(middle + toSide);
        top = view.Place(center + up);
        Draw();
    }

    void AddPieces(std::vector<Walls::Piece>& added) const {
        for (std::size_t i = 0; i < pieces.size(); ++i) {
            const Part& part = pieces[i];
            if (part.pixels.empty()) continue;
            Bitmap bitmap = EmptyBitmap(part.right - part.left + 1, part.bottom - part.top + 1);
            for (const auto& [x, y, count, color] : part.pixels)
                for (int i = 0; i < count; ++i)
                    bitmap.pixels[std::size_t((y + i - part.top) * bitmap.width + x - part.left)] =
                        color;
            float at = ((float(i) + 0.5f) / float(pieces.size()) * 2 - 1) * half;
            added.push_back({Stamp(std::move(bitmap)),
                             {float(part.left), float(part.top)},
                             view.Depth(middle + along * at)});
        }
    }

private:
    // Pixels of one colour, one below the other.
    struct Run {
        int x;
        int y;
        int count;
        std::uint32_t color;
    };
    struct Part {
        std::vector<Run> pixels;
        int left = 1 << 30, top = 1 << 30, right = -(1 << 30), bottom = -(1 << 30);

        void Add(const Run& run) {
            pixels.push_back(run);
            left = std::min(left, run.x);
            right = std::max(right, run.x);
            top = std::min(top, run.y);
            bottom = std::max(bottom, run.y + run.count - 1);
        }
    };

    void Draw() {
        float left = 1e9f, right = -1e9f;
        for (const Face& face : faces) {
            left = std::min(left, face.left);
            right = std::max(right, face.right);
        }
        for (int x = int(std::floor(left)); x < int(std::ceil(right)); ++x) DrawColumn(x);
    }

    void DrawColumn(int x) {
        float low = 1e6f, high = -1e6f;
        for (Face& face : faces) {
            face.BeginColumn(float(x) + 0.5f);
            if (face.touched.from > face.touched.to) continue;
            low = std::min(low, face.touched.from);
            high = std::max(high, face.touched.to);
        }
        for (int y = int(std::floor(low - 0.5f)); float(y) + 0.5f <= high;)
            y += DrawRun(x, y, high);
    }

    // Draws a pixel with those below that look the same, and answers how many.
    int DrawRun(int x, int y, float high) {
        Vector2 place{float(x) + 0.5f, float(y) + 0.5f};
        std::uint32_t color = 0;
        std::size_t shown = 0;
        float most = 0;
        float same = high;  // the last place that looks so
        for (std::size_t i = 0; i < faces.size(); ++i) {
            const Face& face = faces[i];
            bool isTouched = face.touched.Has(place.y), isFull = face.full.Has(place.y);
            if (isFull) same = std::min(same, face.full.to);
            if (isTouched && !isFull) same = place.y;
            if (!isTouched && place.y < face.touched.from) same = std::min(same, face.touched.from);
            float cover = isFull ? 1 : isTouched ? face.CoverAt(place.y) : 0;
            Cover(color, face.color, cover);
            if (cover < most || cover == 0) continue;
            most = cover;
            shown = i;
        }
        if (shown == Top) same = place.y;  // its pixels belong to different pieces
        int count = std::max(int(same - place.y), 0) + 1;
        if (color >> 24 == 0) return count;
        std::size_t piece = PieceAt(shown, place);
        pieces[piece].Add({x, y, count, color});
        // The piece behind reaches a pixel under it: no line is left between them when stretched.
        for (float side : {-1.0f, 1.0f}) {
            std::size_t other = PieceAt(shown, place + Vector2{side, 0});
            bool isBehind = isEndFirst ? other > piece : other < piece;
            if (isBehind && color >> 24 == 255) pieces[other].Add({x, y, count, color});
        }
        return count;
    }

    std::size_t PieceAt(std::size_t face, Vector2 place) const {
        float at = isEndFirst ? -half : half;
        if (face == Side && unitAlong.x != 0) at = (place.x - side.x) / unitAlong.x;
        float area = unitAlong.x * unitOut.y - unitAlong.y * unitOut.x;
        Vector2 way = place - top;
        if (face == Top && area != 0) at = (way.x * unitOut.y - way.y * unitOut.x) / area;
        float share = std::clamp((at / half + 1) / 2, 0.0f, 0.9999f);
        return std::size_t(share * float(pieces.size()));
    }

    enum : std::size_t { Side, End, Top };

    const SceneView& view;
    Vector3 middle;
    Vector3 along;
    Vector3 out;  // towards the viewer
    float half;
    bool isEndFirst;  // the beginning of its length is nearer to the viewer
    Vector2 unitAlong, unitOut;
    std::array<Face, 3> faces;
    Vector2 side, top;  // their middles
    std::vector<Part> pieces;
};

// Whether a wall is near enough to the screen.
bool MayShow(const Wall& wall, const SceneView& view) {
    Vector3 scale = ScaleOf(wall.Owner());
    float reach = wall.length * scale.x / 2 + wall.height * scale.y + wall.thickness * scale.z;
    int pixels = int(std::ceil(reach * view.zoom));
    Vector2 corner = view.Place(wall.Owner().Position()) - Vector2{float(pixels), float(pixels)};
    return IsOnScreen(view.OnScreen(corner, pixels * 2, pixels * 2));
}

}

bool Walls::Prepare(const SceneView& view, Work& work) {
    auto shown = std::partition(missing.begin(), missing.end(), [&](const Ref<Wall>& wall) {
        return !wall || !MayShow(*wall, view);
    });
    const auto hidden = std::size_t(shown - missing.begin());
    while (!missing.empty()) {
        bool isOnScreen = missing.size() > hidden;
        if (!work.HasTime() || (!isOnScreen && !work.IsPatient())) return !isOnScreen;
        if (missing.back()) WallCutter(*missing.back(), view).AddPieces(pieces);
        missing.pop_back();
        work.HasMadeOne();
    }
    return true;
}

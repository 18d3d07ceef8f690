#include "platform/draw/brush.h"

#include "platform/camera.h"
#include "platform/draw/raster.h"

#include <algorithm>
#include <cmath>

namespace {

constexpr int Tile = 32;  // pixels

int TilesAcross() { return (Screen::Width() + Tile - 1) / Tile; }
int TilesDown() { return (Screen::Height() + Tile - 1) / Tile; }

SDL_Rect WholeScreen() { return {0, 0, Screen::Width(), Screen::Height()}; }

SDL_Rect Common(const SDL_Rect& a, const SDL_Rect& b) {
    SDL_Rect common;
    return SDL_IntersectRect(&a, &b, &common) ? common : SDL_Rect{0, 0, 0, 0};
}

bool Contains(const SDL_Rect& outer, const SDL_Rect& inner) {
    return inner.x >= outer.x && inner.y >= outer.y && inner.x + inner.w <= outer.x + outer.w &&
           inner.y + inner.h <= outer.y + outer.h;
}

bool Meet(const SDL_Rect& a, const SDL_Rect& b) {
    return a.x < b.x + b.w && b.x < a.x + a.w && a.y < b.y + b.h && b.y < a.y + a.h;
}

void Grow(SDL_Rect& rect, const SDL_Rect& other) { SDL_UnionRect(&rect, &other, &rect); }

std::uint64_t Mixed(std::uint64_t sum, std::uint64_t part) {
    sum = (sum ^ part) * 0x9e3779b97f4a7c15;
    return sum ^ sum >> 32;
}

std::uint64_t Mixed(std::uint64_t sum, const SDL_Rect& rect) {
    auto pair = [](int a, int b) {
        return std::uint64_t(std::uint32_t(a)) << 32 | std::uint32_t(b);
    };
    return Mixed(Mixed(sum, pair(rect.x, rect.y)), pair(rect.w, rect.h));
}

// Takes away what of a stretched picture lies beyond the screen: SDL would stretch it all the same.
void CutToScreen(int& from, int& length, int& to, int& stretched, int screen) {
    int first = std::max(-to, 0), last = std::min(stretched, screen - to);
    if (first >= last || (first == 0 && last == stretched)) return;
    int begin = first * length / stretched;
    length = std::max((last * length + stretched - 1) / stretched - begin, 1);
    from += begin;
    to += first;
    stretched = last - first;
}

}

void Brush::Unclip() { clip = WholeScreen(); }

void Brush::Copy(SDL_Texture* texture, const SDL_Rect& to) {
    SDL_Rect part{0, 0, 0, 0};
    SDL_QueryTexture(texture, nullptr, nullptr, &part.w, &part.h);
    SDL_Rect place = to;
    if (part.w != to.w || part.h != to.h) {
        CutToScreen(part.x, part.w, place.x, place.w, Screen::Width());
        CutToScreen(part.y, part.h, place.y, place.h, Screen::Height());
    }
    Add({Kind::Copy, texture, part, place, clip, place, 0, {}, false});
}

void Brush::Copy(SDL_Texture* texture, const SDL_Rect& part, const SDL_Rect& to, const Way& way) {
    SDL_Rect seen = to;
    bool isTurned = way.turn != 0 || way.isUpsideDown;
    if (way.turn != 0) {  // somewhere around its pivot
        int reach = std::abs(way.pivot.x) + std::abs(way.pivot.y) + to.w + to.h;
        seen = {to.x + way.pivot.x - reach, to.y + way.pivot.y - reach, 2 * reach, 2 * reach};
    }
    Add({Kind::Copy, texture, part, to, clip, seen, 0, way,
         isTurned || part.w != to.w || part.h != to.h});
}

void Brush::Fill(const SDL_Rect& to, Color color) {
    Add({Kind::Fill, nullptr, {}, to, clip, to, PixelOf(color), {}, false});
}

void Brush::Line(SDL_Point from, SDL_Point to, Color color) {
    SDL_Rect way{from.x, from.y, to.x - from.x, to.y - from.y};
    SDL_Rect seen{std::min(from.x, to.x), std::min(from.y, to.y), std::abs(way.w) + 1,
                  std::abs(way.h) + 1};
    Add({Kind::Line, nullptr, {}, way, clip, seen, PixelOf(color), {}, true});
}

void Brush::Add(Stroke stroke) {
    stroke.seen = Common(stroke.seen, Common(stroke.clip, WholeScreen()));
    if (!SDL_RectEmpty(&stroke.seen)) strokes.push_back(stroke);
}

const std::vector<SDL_Rect>& Brush::Finish() {
    SumUp();
    FindChanges();
    if (keepsPixels) MakeWhole();
    std::swap(sums, newSums);
    for (const SDL_Rect& change : changes)
        for (const Stroke& stroke : strokes) {
            if (!Meet(change, stroke.seen)) continue;
            SDL_Rect area = Common(change, stroke.clip);
            SDL_RenderSetClipRect(renderer, &area);
            Draw(stroke);
        }
    SDL_RenderSetClipRect(renderer, nullptr);
    strokes.clear();
    return changes;
}

void Brush::SumUp() {
    int across = TilesAcross();
    newSums.assign(std::size_t(across * TilesDown()), 1);
    for (const Stroke& stroke : strokes) {
        std::uint64_t sum = Mixed(std::uint64_t(stroke.kind), stroke.color);
        if (stroke.texture) {
            sum = Mixed(sum, std::uint64_t(SDL_GetTextureUserData(stroke.texture)));
            const Way& way = stroke.way;
            sum = Mixed(sum, std::uint64_t(way.alpha * 255) << 1 | std::uint64_t(way.isUpsideDown));
            if (way.turn != 0)
                sum = Mixed(Mixed(sum, std::uint64_t(std::int64_t(way.turn * 64))),
                            SDL_Rect{way.pivot.x, way.pivot.y, 0, 0});
        }
        sum = Mixed(Mixed(Mixed(sum, stroke.part), stroke.to), stroke.clip);
        const SDL_Rect& seen = stroke.seen;
        for (int y = seen.y / Tile; y * Tile < seen.y + seen.h; ++y)
            for (int x = seen.x / Tile; x * Tile < seen.x + seen.w; ++x) {
                std::uint64_t& tile = newSums[std::size_t(y * across + x)];
                tile = Mixed(tile, sum);
            }
    }
}

// The tiles that changed, put together to rectangles.
void Brush::FindChanges() {
    changes.clear();
    if (sums.size() != newSums.size()) {
        changes.push_back(WholeScreen());
        return;
    }
    int across = TilesAcross(), count = 0;
    for (int y = 0; y < TilesDown(); ++y) {
        for (int x = 0; x < across; ++x) {
            int first = x;
            while (x < across &&
                   sums[std::size_t(y * across + x)] != newSums[std::size_t(y * across + x)])
                ++x;
            if (x == first) continue;
            count += x - first;
            SDL_Rect run{first * Tile, y * Tile, (x - first) * Tile, Tile};
            auto same = std::find_if(changes.begin(), changes.end(), [&](const SDL_Rect& rect) {
                return rect.x == run.x && rect.w == run.w && rect.y + rect.h == run.y;
            });
            if (same == changes.end())
                changes.push_back(run);
            else
                same->h += Tile;
        }
    }
    if (count > 0 && (!keepsPixels || count * 2 > int(sums.size()))) changes = {WholeScreen()};
}

// Lets the changes grow until each picture that has to be drawn whole is inside one or outside all.
void Brush::MakeWhole() {
    for (bool hasGrown = true; hasGrown && changes.size() > 1;) {
        hasGrown = false;
        for (const Stroke& stroke : strokes) {
            if (!stroke.isWhole) continue;
            for (SDL_Rect& change : changes)
                if (Meet(change, stroke.seen) && !Contains(change, stroke.seen)) {
                    Grow(change, stroke.seen);
                    hasGrown = true;
                }
        }
        for (std::size_t i = 0; i < changes.size(); ++i)
            for (std::size_t other = changes.size(); --other > i;)
                if (Meet(changes[i], changes[other])) {
                    Grow(changes[i], changes[other]);
                    changes.erase(changes.begin() + std::ptrdiff_t(other));
                    hasGrown = true;
                }
    }
}

void Brush::Draw(const Stroke& stroke) const {
    if (stroke.kind == Kind::Copy) {
        const Way& way = stroke.way;
        SDL_SetTextureAlphaMod(stroke.texture, Uint8(way.alpha * 255));
        if (way.turn == 0 && !way.isUpsideDown)
            SDL_RenderCopy(renderer, stroke.texture, &stroke.part, &stroke.to);
        else
            SDL_RenderCopyEx(renderer, stroke.texture, &stroke.part, &stroke.to, -double(way.turn),
                             &way.pivot, way.isUpsideDown ? SDL_FLIP_VERTICAL : SDL_FLIP_NONE);
        return;
    }
    SDL_SetRenderDrawBlendMode(renderer, SDL_BLENDMODE_BLEND);
    SDL_SetRenderDrawColor(renderer, Uint8(stroke.color >> 16), Uint8(stroke.color >> 8),
                           Uint8(stroke.color), Uint8(stroke.color >> 24));
    const SDL_Rect& to = stroke.to;
    if (stroke.kind == Kind::Fill)
        SDL_RenderFillRect(renderer, &to);
    else
        SDL_RenderDrawLine(renderer, to.x, to.y, to.x + to.w, to.y + to.h);
}

#pragma once

#include "platform/vector.h"

#include <SDL.h>
#include <cstdint>
#include <vector>

// Notes down what the screen is to show, and then draws only what differs from the frame before.
// Places are pixels from the upper left corner.
class Brush {
public:
    // A surface keeps what was drawn on it. A graphics card does not: there everything is drawn
    // anew, unless nothing changed at all.
    Brush(SDL_Renderer* renderer, bool keepsPixels)
        : renderer(renderer), keepsPixels(keepsPixels) {}

    void ClipTo(const SDL_Rect& area) { clip = area; }
    void Unclip();

    // How a picture is shown, apart from where.
    struct Way {
        float alpha = 1;
        float turn = 0;  // degrees, against the clock
        SDL_Point pivot{0, 0};
        bool isUpsideDown = false;
    };
    // A picture of the scene, which is stretched only while it zooms: meanwhile it may be a pixel
    // off where a part of it is drawn anew.
    void Copy(SDL_Texture* texture, const SDL_Rect& to);
    void Copy(SDL_Texture* texture, const SDL_Rect& part, const SDL_Rect& to, const Way& way);
    void Fill(const SDL_Rect& to, Color color);
    void Line(SDL_Point from, SDL_Point to, Color color);

    // Draws, and answers the parts of the screen that are new.
    const std::vector<SDL_Rect>& Finish();
    // Somebody else drew on the screen: all of it is drawn again.
    void Forget() { sums.clear(); }

private:
    enum class Kind { Copy, Fill, Line };
    struct Stroke {
        Kind kind;
        SDL_Texture* texture;
        SDL_Rect part;
        SDL_Rect to;
        SDL_Rect clip;
        SDL_Rect seen;  // everything that it may change
        std::uint32_t color;
        Way way;
        bool isWhole;  // stretched or turned pictures look different when they are drawn in parts
    };

    void Add(Stroke stroke);
    void SumUp();
    void FindChanges();
    void MakeWhole();
    void Draw(const Stroke& stroke) const;

    SDL_Renderer* const renderer;
    const bool keepsPixels;
    SDL_Rect clip{};
    std::vector<Stroke> strokes;
    std::vector<std::uint64_t> sums;  // for each tile of the screen, over what was drawn there
    std::vector<std::uint64_t> newSums;
    std::vector<SDL_Rect> changes;
};

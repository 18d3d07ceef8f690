#pragma once

#include "platform/bitmap.h"
#include "platform/vector.h"

#include <SDL_rect.h>

// Adds a part to a number that stands for all that something is made of.
inline std::uint64_t HashWith(std::uint64_t sum, std::uint64_t part) {
    sum = (sum ^ part) * 0xff51afd7ed558ccd;
    return sum ^ sum >> 32;
}

// A picture made ready to be laid on the screen again and again.
struct Stamp : Bitmap {
    Stamp() = default;
    explicit Stamp(Bitmap bitmap);

    // Neighbours in a row that all cover what is under them, or do so only in part.
    struct Run {
        int begin;
        int end;
        bool isOpaque;
    };
    std::vector<Run> runs;
    std::vector<std::size_t> rows;  // where those of a row begin, and where the last one ends
    std::uint64_t number = 0;       // no other picture has it
    bool isOpaque = false;          // all of it hides what is below

    SDL_Rect Whole() const { return {0, 0, width, height}; }
};

// How a stamp is laid down, apart from where.
struct StampWay {
    float alpha = 1;
    float turn = 0;  // degrees, against the clock
    SDL_Point pivot{0, 0};
    bool isUpsideDown = false;
    bool isSmooth = false;  // when it is stretched
};

// What follows changes a screen only inside an area, which lies on it. A picture drawn in parts is
// the same as one drawn at once.

// Lays a part of a stamp over a place, stretched when that has another size.
void Lay(Bitmap& screen, const SDL_Rect& area, const Stamp& stamp, const SDL_Rect& part,
         const SDL_Rect& to, const StampWay& way);
void Fill(Bitmap& screen, const SDL_Rect& area, std::uint32_t color);
void DrawLine(Bitmap& screen, const SDL_Rect& area, SDL_Point from, SDL_Point to,
              std::uint32_t color);

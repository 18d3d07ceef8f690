#pragma once

#include "platform/draw/stamp.h"

#include <vector>

// Notes down what the screen is to show, and then draws only what differs from the frame before.
// Places are pixels from the upper left corner.
class Brush {
public:
    void ClipTo(const SDL_Rect& area) { clip = area; }
    void Unclip();

    // The stamp has to last until the frame is finished.
    void Lay(const Stamp& stamp, const SDL_Rect& to) { Lay(stamp, stamp.Whole(), to, {}); }
    void Lay(const Stamp& stamp, const SDL_Rect& part, const SDL_Rect& to, const StampWay& way);
    void Fill(const SDL_Rect& to, Color color);
    void Line(SDL_Point from, SDL_Point to, Color color);

    // From now on, what is laid down may be taken back.
    void BeginTrial() { isTrial = true; }
    void EndTrial() { isTrial = false; }
    void TakeBack() {
        std::erase_if(strokes, [](const Stroke& stroke) { return stroke.isTrial; });
    }

    // Whether at most a colour was laid down so far.
    bool IsPlain() const { return strokes.size() < 2; }

    // Draws, and answers the parts of the screen that are new.
    const std::vector<SDL_Rect>& Finish();
    // Leaves the screen as it is.
    const std::vector<SDL_Rect>& Drop();
    // The next time everything is drawn.
    void Forget() { picture = {}; }

    bool HasPicture() const;  // of a screen of this size
    // All that was drawn.
    const Bitmap& Picture() const { return picture; }

private:
    struct Stroke {
        const Stamp* stamp;  // none: a line or what is filled with a colour
        SDL_Rect part;
        SDL_Rect to;
        SDL_Rect seen;  // everything that it may change
        StampWay way;
        std::uint32_t color;
        bool isLine;
        bool isTrial = false;
    };

    void Add(Stroke stroke, const SDL_Rect& reach);
    void SumUp();
    void FindChanges();
    template <class Call>
    void ForNewRuns(const SDL_Rect& place, const Call& call) const;
    void Draw(const Stroke& stroke, const SDL_Rect& area);

    Bitmap picture;
    SDL_Rect clip{};
    bool isTrial = false;
    std::vector<Stroke> strokes;
    std::vector<std::uint64_t> sums;  // for each tile of the screen, over what was drawn there
    std::vector<std::uint64_t> newSums;
    std::vector<char> isNew;  // the tiles that changed
    std::vector<SDL_Rect> changes;
};

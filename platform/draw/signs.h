#pragma once

#include "platform/assets.h"
#include "platform/bitmap.h"
#include "platform/draw/shade.h"

// A picture that knows which of its points belongs to the place where it is shown.
struct Drawing {
    Bitmap bitmap;
    int left = 0;  // from its left edge to that point
    int top = 0;
    std::shared_ptr<const Bitmap> source{};  // which its name tells of, if it does
};

// The sign of a picture, so many pixels high with the empty margin that all signs have.
Bitmap DrawSign(const Sprite& sprite, int height);

// The same standing on the ground; its place is between its feet. Signs look to the left unless
// they are mirrored. A figure throws a shadow, unless it is off the ground or sunk into water.
Drawing DrawFigure(const Sprite& sprite, const Shade& shade, int height, bool isMirrored,
                   bool isOnGround);

#pragma once

#include "platform/bitmap.h"
#include "platform/vector.h"

#include <vector>

// Drawing into pixels, which are not multiplied by their cover.

std::uint32_t PixelOf(Color color);
Color Mix(Color a, Color b, float share);  // share of b

// Lays a colour over a pixel; cover goes with the colour's own.
void Cover(std::uint32_t& pixel, Color color, float cover);
// Lays a picture over another one.
void Cover(Bitmap& bitmap, const Bitmap& over, int left, int top);

Bitmap EmptyBitmap(int width, int height);
// The same picture in another size, averaged and not skipped.
Bitmap Resized(const Bitmap& bitmap, int width, int height);
Bitmap Turned(const Bitmap& bitmap, float degrees);  // against the clock
void Mirror(Bitmap& bitmap);
void Tint(Bitmap& bitmap, Color color);
void MakeGrey(Bitmap& bitmap);

// How far a point is outside a rounded rectangle; less than 0 inside.
float DistanceToBox(Vector2 fromCenter, Vector2 half, float round);

// A polygon with its corners in the order of the clock (y goes down): how much of a pixel it
// covers.
float CoverOfPolygon(const std::vector<Vector2>& corners, Vector2 pixel);

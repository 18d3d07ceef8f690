#pragma once

#include "platform/draw/signs.h"
#include "platform/ui/graphics.h"

// Pictures of widgets. Sizes are in pixels, and scale is pixels a unit of the look; the place is
// the upper left corner of the widget itself.
Drawing DrawPanel(const Look& look, Vector2 size, float scale);
// How far from its sides a panel still changes; between them all columns are alike.
int CornerOfPanel(const Look& look, float scale);

// The filled part of a bar, and a ring that is filled by the clock.
Drawing DrawBar(Color color, Vector2 size, float share);
Drawing DrawRing(Color color, float size, float share);
// A slice of a cake of that size, with its middle at the top; no wider than it has to be.
Drawing DrawSlice(Color color, float size, float share);

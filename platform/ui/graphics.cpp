/*
 * Measures texts and sizes pictures for the layout. A text keeps its last width and line count,
 * and forgets both when its content changes.
 */
#include "platform/ui/graphics.h"

#include "platform/draw/typeset.h"
#include "platform/ui/canvas.h"
#include "platform/ui/rect.h"

#include <algorithm>

void Text::SetContent(std::string newContent) {
    if (content == newContent) return;
    content = std::move(newContent);
    width = countedWidth = -1;
    Ui::Touch();
}

float Text::Width() const {
    // Measured for a font of height 1, so a new size needs no new measuring.
    if (width < 0) width = WidthOf(content);
    return width * size;
}

bool Text::Breaks(float room) const {
    constexpr float Smallest = 0.7f;
    // A text 300 wide shrinks to fit into 220 but breaks in 200, which is less than 0.7 * 300 =
    // 210.
    return wraps || room < Width() * Smallest;
}

std::size_t Text::CountLines(float room, float fontSize) const {
    float lineWidth = Breaks(room) ? room / fontSize : 0;
    if (countedWidth != lineWidth) lines = Typeset(content, lineWidth).size();
    countedWidth = lineWidth;
    return lines;
}

float Text::Height(float room) const { return float(CountLines(room, size)) * LineHeight * size; }

float Text::FittingSize(Vector2 box) const {
    if (!Breaks(box.x)) return std::min({size, size * box.x / std::max(Width(), 1.0f), box.y});
    float fitting = size;
    // A smaller font also fits more into a line, so the lines are counted anew at each step.
    while (fitting > 8 && float(CountLines(box.x, fitting)) * LineHeight * fitting > box.y + 1)
        fitting *= 0.94f;
    return fitting;
}

void Image::SetNativeSize() {
    constexpr float Usual = 64;
    if (sprite) Owner().GetComponent<Rect>()->SetSize(Vector2{Usual, Usual} * sprite->size);
}

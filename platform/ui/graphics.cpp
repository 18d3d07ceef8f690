#include "platform/ui/graphics.h"

#include "platform/draw/typeset.h"
#include "platform/ui/canvas.h"
#include "platform/ui/rect.h"

void Text::SetContent(std::string newContent) {
    if (content == newContent) return;
    content = std::move(newContent);
    width = -1;
    Ui::Touch();
}

float Text::Width() const {
    if (width < 0) width = WidthOf(content);
    return width * size;
}

bool Text::Breaks(float room) const {
    constexpr float Smallest = 0.7f;
    return wraps || room < Width() * Smallest;
}

float Text::Height(float room) const {
    std::size_t lines = Typeset(content, Breaks(room) ? room / size : 0).size();
    return float(lines) * LineHeight * size;
}

void Image::SetNativeSize() {
    constexpr float Usual = 64;
    if (sprite) Owner().GetComponent<Rect>()->SetSize(Vector2{Usual, Usual} * sprite->size);
}

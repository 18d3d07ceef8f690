#pragma once

#include "platform/assets.h"
#include "platform/bitmap.h"
#include "platform/scene.h"

#include <memory>
#include <string>

// What a widget shows.
class Graphic : public Component {
public:
    Color color;            // tints it
    bool takesTaps = true;  // is there for fingers
};

// The look of a panel: rounded, from light above to darker below, with an edge, a lip that makes a
// button stand out, and a soft shadow.
struct Look {
    Color top{1, 1, 1, 0};
    Color bottom{1, 1, 1, 0};
    Color edge{1, 1, 1, 0};
    Color lip{1, 1, 1, 0};
    Color veil{1, 1, 1, 0};  // over everything behind; takes the taps there
    float round = 0;         // radius of the corners
    float edgeWidth = 0;
    float lipHeight = 0;
    float shadow = 0;
    // Of texts on it.
    Color ink{0.42f, 0.26f, 0.14f, 1};
    Color inkEdge{1, 1, 1, 0};
    float inkSize = 26;

    bool IsPanel() const { return top.a > 0; }
    bool TakesAllTaps() const { return veil.a > 0; }
    bool IsVeilSeen() const { return veil.a > 0.01f; }
    friend bool operator==(const Look&, const Look&) = default;
};

// A text. It never leaves its rectangle: it wraps, or it is set smaller. Signs of the emoji font
// may stand in it, and "<color=#rrggbbaa>...</color>".
class Text : public Graphic {
public:
    float size = 26;  // height of the font
    Color outline{1, 1, 1, 0};
    bool wraps = false;  // it keeps its size and takes as many lines as it needs

    const std::string& Content() const { return content; }
    void SetContent(std::string newContent);

    // The room that it asks for: its width when nothing breaks a line, and its height in a box.
    float Width() const;
    float Height(float room) const;
    // Whether it has several lines in a box so wide: also when it would get too small otherwise.
    bool Breaks(float room) const;
    // The font with which it fits into a box.
    float FittingSize(Vector2 box) const;

private:
    std::size_t CountLines(float room, float fontSize) const;

    std::string content;
    // What was measured last; -1: nothing yet.
    mutable float width = -1;
    mutable float countedWidth = -1;  // in heights of the font
    mutable std::size_t lines = 0;
};

// A panel, a picture on it, or both.
class Image : public Graphic {
public:
    enum class Fill { None, Bar, Ring, Slice };

    std::shared_ptr<const Sprite> sprite;  // a glyph, or in its place a word of assets/style.txt
    Look look;
    Fill fill = Fill::None;
    float fillAmount = 1;  // 0 to 1

    // As large as the picture likes to be.
    void SetNativeSize();
};

// Pixels: a photo, a QR code.
class RawImage : public Graphic {
public:
    std::shared_ptr<const Bitmap> texture;
};

// A graphic that fills itself with rectangles.
class FilledGraphic : public Graphic {
public:
    struct Vertex {
        Vector2 place;  // from the centre of the widget
        Color color;
    };
    // Four vertices a rectangle.
    virtual void OnFillVBO(std::vector<Vertex>& vertices) const = 0;
};

/*
 * Turns laid-out widgets into pictures and puts them on the brush, layer by layer. Images, panels,
 * signs and texts build a key from what decides their look, ask the store for the picture of that
 * key, and hand it to ShowPart, which converts sizes at rest into pixels of the screen. Plain
 * rectangles go to the brush directly. A widget that was not shown before needs time left in the
 * shared work, while one that was shown is drawn regardless. Draw leaves behind which panel filled
 * the screen, and KeepsPicture compares that with the frame shown last.
 */
#include "platform/draw/widget_painter.h"

#include "platform/draw/panel.h"
#include "platform/draw/particles.h"
#include "platform/draw/raster.h"
#include "platform/draw/text_picture.h"
#include "platform/ui/words.h"

#include <algorithm>
#include <cmath>
#include <utility>

namespace {

// A share is rounded up to one of these steps, so a ring that fills slowly shares a few pictures
// instead of needing a new one each frame.
constexpr int RingSteps = 40;

// Whether a panel hides all that is below it.
bool FillsScreen(const Widget& widget, const Look& look) {
    constexpr float Edge = 1;  // pixels
    // Rounded corners or any transparency would let something through. Two opposite corners are
    // tested, one pixel inside the screen, so that a panel ending a fraction short of the border
    // still counts.
    return look.top.a == 1 && look.bottom.a == 1 && look.round == 0 && widget.alpha == 1 &&
           widget.Covers({Edge, Edge}) &&
           widget.Covers({float(Screen::Width()) - Edge, float(Screen::Height()) - Edge});
}

// The grey goes into the pixels themselves, so callers must have isGrey in the key, or grey and
// coloured widgets would share a picture.
Drawing Greyed(Drawing drawing, bool isGrey) {
    if (isGrey) MakeGrey(drawing.bitmap);
    return drawing;
}

}

// Newcomers are drawn on trial. If one of them is missing at the end, the trial is taken back and
// all are new again in the next frame. After three such frames in a row mayWait is false, and each
// newcomer shows as soon as there is time for it, until a frame misses none.
void WidgetPainter::Draw() {
    constexpr int LongestWait = 3;  // frames
    newcomers.clear();
    isOneMissing = false;
    fillsScreen = 0;
    mayWait = waitedFrames < LongestWait;
    const Work::Time left = pictures.work.Left();
    // Once waiting is over the work gets at least 6, even if less was left, so that the missing
    // pictures make progress.
    pictures.work.Begin(mayWait ? left : std::max(left, Work::Time(6)));
    for (const Layout::Layer& layer : Layout::Layers())
        if (!layer.canvas->isInScene) DrawLayer(layer.widgets);
    if (!isOneMissing) {
        waitedFrames = 0;
    } else if (mayWait) {
        ++waitedFrames;
        brush.TakeBack();
        for (Widget* widget : newcomers) widget->wasShown = false;
    }
    // DrawInScene uses DrawWidget too, and its widgets must not join a trial that is already
    // decided.
    mayWait = false;
}

bool WidgetPainter::KeepsPicture(bool hasOne, bool isBlank) {
    constexpr int Longest = 60;  // frames
    // While a picture is being kept, filledScreen stays as it was and keptFrames alone keeps this
    // true, even if the old panel comes back.
    const bool isGone = keptFrames > 0 || (filledScreen && fillsScreen != filledScreen);
    const bool isIncomplete = isBlank || (isGone && pictures.work.IsOneMissing());
    // After 60 kept frames in a row the new picture is accepted as it is, so the screen cannot
    // stay frozen on an old one.
    if (hasOne && isIncomplete && keptFrames < Longest) {
        ++keptFrames;
        return true;
    }
    filledScreen = fillsScreen;
    keptFrames = 0;
    return false;
}

void WidgetPainter::DrawInScene(float zoom, float cameraZoom) {
    float before = std::exchange(sceneZoom, zoom);
    for (const Layout::Layer& layer : Layout::Layers()) {
        if (!layer.canvas->isInScene) continue;
        ObjectID id = layer.canvas->ID();
        // An entry that is there already stays: its canvas still shows pictures of that older
        // zoom, not of the last one.
        if (before != zoom) lateCanvases.try_emplace(id, before);
        if (pictures.work.HasTime()) lateCanvases.erase(id);
        auto late = lateCanvases.find(id);
        float drawn = late == lateCanvases.end() ? zoom : late->second;
        // Pictures made for zoom 2 under a camera at 2.5 get sharpness 0.8: a widget of 100 pixels
        // uses a picture of 80, which ShowPart stretches by 1.25. Before the first zoom is known
        // drawn is 0, and sharpness stays 1.
        if (!layer.canvas->isSteady && drawn > 0) sharpness = drawn / cameraZoom;
        DrawLayer(layer.widgets);
        sharpness = 1;
    }
    // This also drops entries of canvases that are no longer among the layers, which the loop does
    // not reach.
    if (pictures.work.HasTime()) lateCanvases.clear();
}

void WidgetPainter::DrawLayer(const std::vector<int>& layer) {
    for (int i : layer) DrawWidget((*widgets)[std::size_t(i)]);
    brush.Unclip();
}

float WidgetPainter::DetailOf(const Widget& widget) const { return widget.detail * sharpness; }

Vector2 WidgetPainter::RestSize(const Widget& widget) const {
    return widget.rect->size * DetailOf(widget);
}

void WidgetPainter::DrawWidget(Widget& widget) {
    if (widget.alpha < 0.01f || widget.scale.x == 0) return;
    Vector2 reach = widget.Size() * 0.5f;
    if (widget.center.x + reach.x < widget.clip.low.x ||
        widget.center.x - reach.x > widget.clip.high.x ||
        widget.center.y + reach.y < widget.clip.low.y ||
        widget.center.y - reach.y > widget.clip.high.y)
        return;
    const bool isNew = !widget.wasShown;
    // This comes before wasShown is set, so the widget is still new in the next frame and is tried
    // again.
    if (isNew && !pictures.work.HasTime()) {
        isOneMissing = true;
        pictures.work.PutOff();
        return;
    }
    if (isNew && mayWait) {
        newcomers.push_back(&widget);
        brush.BeginTrial();
    }
    widget.wasShown = true;
    const auto& [low, high] = widget.clip;
    // Widgets count upwards from the bottom, the brush downwards from the top. On a screen 1280
    // high, a clip from 100 to 300 starts at 980 and is 200 high. A clip turned inside out becomes
    // empty rather than negative.
    brush.ClipTo({int(low.x), Screen::Height() - int(high.y), std::max(int(high.x - low.x), 0),
                  std::max(int(high.y - low.y), 0)});
    if (widget.image) DrawImage(widget, *widget.image);
    if (widget.rawImage) DrawRawImage(widget, *widget.rawImage);
    if (widget.filled) DrawFilled(widget, *widget.filled);
    if (widget.text) DrawText(widget, *widget.text);
    if (widget.particles)
        DrawParticles(brush, pictures, *widget.particles,
                      {widget.center.x, float(Screen::Height()) - widget.center.y}, widget.detail,
                      sharpness);
    brush.EndTrial();
}

void WidgetPainter::DrawImage(const Widget& widget, const Image& image) {
    const Look& look = image.look;
    Vector2 size = RestSize(widget);
    if (look.IsVeilSeen()) {
        Color veil = look.veil;
        veil.a *= widget.alpha;
        brush.Fill({0, 0, Screen::Width(), Screen::Height()}, veil);
    }
    // A look found for the glyph replaces the image's own panel, and the sprite is then not drawn
    // as a sign.
    const Look* worn = image.sprite ? LookOfWord(image.sprite->glyph) : nullptr;
    if (worn || look.IsPanel()) DrawPanel(widget, worn ? *worn : look, image.color.a);
    if (image.fill == Image::Fill::Bar && image.fillAmount > 0) {
        // Rounds the filled part to an even number of pixels: 0.333 of 200 becomes 66, a share of
        // 0.33. Small changes thus keep the same key.
        float share = std::round(image.fillAmount * size.x / 2) * 2 / size.x;
        Show(widget,
             pictures.Get(PictureKey().Add("bar").Add(image.color).Add(size).Add(share),
                          [&] { return DrawBar(image.color, size, share); }),
             {}, 1);
    }
    if (image.fill == Image::Fill::Ring && image.fillAmount > 0) {
        // Rounding up keeps the smallest amount visible: 0.01 shows as 1/40, and 0.51 as 21/40.
        float share = std::ceil(image.fillAmount * RingSteps) / RingSteps;
        Show(widget,
             pictures.Get(PictureKey().Add("ring").Add(image.color).Add(size.x).Add(share),
                          [&] { return DrawRing(image.color, size.x, share); }),
             {}, 1);
    }
    if (image.fill == Image::Fill::Slice && image.fillAmount > 0) {
        const ScreenPicture& slice = pictures.Get(
            PictureKey().Add("slice").Add(image.color).Add(size.x).Add(image.fillAmount),
            [&] { return DrawSlice(image.color, size.x, image.fillAmount); });
        Show(widget, slice, {(size.x - float(slice.width)) / 2, 0}, 1);
    }
    if (image.sprite && !worn) DrawSprite(widget, image);
}

// A wide panel is put together from its two ends and as much as it takes of what is between them,
// so that panels of all widths share a picture.
void WidgetPainter::DrawPanel(const Widget& widget, const Look& look, float alpha) {
    constexpr int Between = 64;
    // Lower widgets are drawn first, so the last panel to pass is the uppermost.
    if (FillsScreen(widget, look)) fillsScreen = widget.id;
    Vector2 size = RestSize(widget);
    float detail = DetailOf(widget);
    int corner = CornerOfPanel(look, detail);
    // Narrow panels have no middle to repeat, and turned or flipped ones are laid in one go, at
    // the price of a picture for each width.
    bool isWhole = size.x <= float(2 * corner + Between) || widget.turn != 0 || widget.scale.y < 0;
    Vector2 drawn{isWhole ? size.x : float(2 * corner + Between), size.y};
    PictureKey key = PictureKey().Add(look).Add(drawn).Add(detail).Add(widget.isGrey);
    const ScreenPicture& panel =
        pictures.Get(key, [&] { return Greyed(::DrawPanel(look, drawn, detail), widget.isGrey); });
    if (isWhole) {
        Show(widget, panel, {}, alpha);
        return;
    }
    // The picture may reach beyond the panel by its left margin, which belongs to the end piece.
    // With corners of 20 and a width of 300, the middle is 260: four pieces of 64 and one of 4.
    int end = panel.left + corner;
    int rest = int(size.x) - 2 * corner;
    ShowPart(widget, panel, {0, 0, end, panel.height}, {}, alpha);
    for (int x = 0; x < rest; x += Between)
        ShowPart(widget, panel, {end, 0, std::min(Between, rest - x), panel.height},
                 {float(end + x), 0}, alpha);
    ShowPart(widget, panel, {panel.width - end, 0, end, panel.height}, {float(end + rest), 0},
             alpha);
}

void WidgetPainter::DrawSprite(const Widget& widget, const Image& image) {
    const Sprite& sprite = *image.sprite;
    Vector2 size = RestSize(widget);
    // Signs are a little wider than high. On a panel they leave its edge free.
    float room = image.look.IsPanel() || image.fill == Image::Fill::Ring ? 0.62f : 1;
    // The division keeps the sign's width inside the box: 106 by 120 gives a height of 100, or 62
    // where the edge is left free.
    int height = int(std::min(size.y, size.x / 1.06f) * room);
    if (height < 2) return;
    PictureKey key = PictureKey().Add(sprite).Add(height).Add(image.color).Add(widget.isGrey);
    const ScreenPicture& picture = pictures.Get(key, [&] {
        Drawing drawing{DrawSign(sprite, height), 0, 0};
        // With a fill, the colour belongs to the bar, ring or slice, and the sign keeps its own.
        // Grey comes after the tint, which would otherwise colour it again.
        if (image.fill == Image::Fill::None) Tint(drawing.bitmap, image.color);
        return Greyed(std::move(drawing), widget.isGrey);
    });
    Show(widget, picture,
         {(size.x - float(picture.width)) / 2, (size.y - float(picture.height)) / 2}, 1);
}

void WidgetPainter::DrawFilled(const Widget& widget, const FilledGraphic& graphic) {
    std::vector<FilledGraphic::Vertex> vertices;
    graphic.OnFillVBO(vertices);
    // Four vertices make one rectangle, in the colour of the first; an incomplete group at the end
    // is ignored.
    for (std::size_t i = 0; i + 3 < vertices.size(); i += 4) {
        auto place = [&](std::size_t corner) {
            Vector2 from = vertices[i + corner].place;
            return SDL_Point{
                int(std::lround(widget.center.x + from.x * widget.scale.x)),
                Screen::Height() - int(std::lround(widget.center.y + from.y * widget.scale.y))};
        };
        const SDL_Point corners[] = {place(0), place(1), place(2), place(3)};
        SDL_Rect rect;
        SDL_EnclosePoints(corners, 4, nullptr, &rect);
        // The rectangle ends at its last corner. Nothing would be drawn as one pixel.
        rect.w -= 1;
        rect.h -= 1;
        Color color = vertices[i].color;
        color.a *= widget.alpha;
        if (!SDL_RectEmpty(&rect)) brush.Fill(rect, color);
    }
}

void WidgetPainter::DrawRawImage(const Widget& widget, const RawImage& image) {
    if (!image.texture) return;
    Vector2 size = RestSize(widget);
    // The picture holds what it was drawn from: nothing else can have its address meanwhile.
    const std::shared_ptr<const Bitmap>& bitmap = image.texture;
    const PictureKey key = PictureKey().Add("raw").Add(bitmap.get()).Add(size);
    const ScreenPicture& picture = pictures.Get(key, [&] {
        return Drawing{Resized(*bitmap, int(size.x), int(size.y)), 0, 0, bitmap};
    });
    Show(widget, picture, {}, image.color.a);
}

void WidgetPainter::DrawText(const Widget& widget, const Text& text) {
    if (text.Content().empty() || text.color.a < 0.01f) return;
    const Rect& rect = *widget.rect;
    float detail = DetailOf(widget);
    TextLook look;
    look.size = text.FittingSize(rect.size) * detail;
    // The picture is opaque and the text's alpha is applied when it is shown, so fading text needs
    // no new pictures.
    look.color = {text.color.r, text.color.g, text.color.b, 1};
    look.outline = text.outline;
    look.align = widget.lineAlign;
    float width = rect.size.x * detail;
    bool breaks = text.Breaks(rect.size.x);
    PictureKey key;
    key.Add(text.Content()).Add(look).Add(width).Add(breaks).Add(widget.isGrey);
    const ScreenPicture& picture = pictures.Get(
        key,
        [&] { return Greyed(::DrawText(text.Content(), look, breaks ? width : 0), widget.isGrey); },
        true);
    // Its lines are as wide as the text and stand in the middle of the box.
    float rest = breaks ? 0 : width - float(picture.width - 2 * picture.left);
    float height = float(picture.height - 2 * picture.top);
    // An alignment of -1, 0 or 1 puts none, half or all of the spare width on the left: with 80 to
    // spare, 0, 40 or 80. Text that breaks has its lines aligned within the picture already.
    Show(widget, picture, {rest * (widget.lineAlign + 1) / 2, (rect.size.y * detail - height) / 2},
         text.color.a);
}

void WidgetPainter::Show(const Widget& widget, const ScreenPicture& picture, Vector2 from,
                         float alpha) {
    ShowPart(widget, picture, picture.Whole(), from, alpha);
}

void WidgetPainter::ShowPart(const Widget& widget, const ScreenPicture& picture,
                             const SDL_Rect& part, Vector2 from, float alpha) {
    float detail = DetailOf(widget);
    // Detail is divided out again because the picture was made with it. Only the size of the scale
    // counts here; a negative height is passed on as a flip below.
    Vector2 stretch{std::fabs(widget.scale.x) / detail, std::fabs(widget.scale.y) / detail};
    Vector2 half = RestSize(widget) * 0.5f;
    // From the widget's centre to the part's corner, in pixels of the picture. The margins are
    // taken off here, so callers give places as if the picture had none, or count them in as
    // DrawPanel does.
    Vector2 corner{from.x - half.x - float(picture.left), from.y - half.y - float(picture.top)};
    Vector2 center{widget.center.x, float(Screen::Height()) - widget.center.y};
    // Edges are rounded, not widths, so that neighbouring parts meet without gaps. Three parts of
    // 64 stretched by 0.8 from 0 end at 51, 102 and 154, and are 51, 51 and 52 wide.
    int left = int(std::lround(center.x + corner.x * stretch.x));
    int top = int(std::lround(center.y + corner.y * stretch.y));
    int right = int(std::lround(center.x + (corner.x + float(part.w)) * stretch.x));
    int bottom = int(std::lround(center.y + (corner.y + float(part.h)) * stretch.y));
    SDL_Rect to{left, top, right - left, bottom - top};
    // The centre is that of the whole widget, measured from this part's corner, not the middle of
    // the part.
    StampWay way{std::clamp(widget.alpha * alpha, 0.0f, 1.0f),
                 widget.turn,
                 {int(center.x) - to.x, int(center.y) - to.y},
                 widget.scale.y < 0,
                 true};
    brush.Lay(picture, part, to, way);
}

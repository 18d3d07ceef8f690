/*
 * Turns the words of templates into widgets: a word runs a function that adds the components it
 * needs to a node and sets their fields from a value. WordsOfInterface holds the built-in words,
 * WordsOfStyle makes words from StyleFile that run others through Templates::Apply, and LookOfWord
 * tries a word on a new node to learn its look. Words work on what the node has at that moment, so
 * their order matters, above all for texts, which copy their ink from a panel.
 */
#include "platform/ui/words.h"

#include "platform/color.h"
#include "platform/effects.h"
#include "platform/embedded.h"
#include "platform/template_text.h"
#include "platform/text.h"
#include "platform/ui/canvas.h"
#include "platform/ui/controls.h"
#include "platform/ui/rect.h"
#include "platform/ui/scroll_view.h"

#include <algorithm>

namespace {

using Node = SceneObject;
using Value = const std::string;

const char* const StyleFile = "assets/style.txt";

// The component of a node, which is added when it is missing.
template <class T>
T& Have(Node& node) {
    if (Ref<T> component = node.GetComponent<T>()) return *component;
    return *node.AddComponent<T>();
}

Rect& RectOf(Node& node) { return Have<Rect>(node); }
// Asking for the look adds an Image where there is none, so a word that only sets a colour of the
// look gives the node an Image too.
Look& LookOf(Node& node) { return Have<Image>(node).look; }

void SetFlow(Node& node, Flow flow) { RectOf(node).flow = flow; }

void SetSize(Node& node, Value& value) {
    std::size_t x = value.find('x');
    Vector2& wish = RectOf(node).wish;
    // "200x80" sets both lengths, "200x" only the width and "x80" only the height; the other one
    // keeps its wish. Without an x, npos + 1 wraps to 0 and both lengths are read from the whole
    // value.
    if (x > 0) wish.x = ReadNumber(std::string_view(value).substr(0, x));
    if (x + 1 < value.size()) wish.y = ReadNumber(std::string_view(value).substr(x + 1));
}

// "left,top" and the like: -1, 0 or 1 for each direction.
Vector2 ReadSide(Value& value, Vector2 side) {
    // The directions not named keep what the caller passed in: "top" on -1, 0 gives -1, 1. Of two
    // words for the same direction the later one counts.
    for (std::string_view word : Split(value, ',')) {
        if (word == "left")
            side.x = -1;
        else if (word == "center")
            side.x = 0;
        else if (word == "right")
            side.x = 1;
        else if (word == "bottom")
            side.y = -1;
        else if (word == "middle")
            side.y = 0;
        else if (word == "top")
            side.y = 1;
        else
            Fail("\"{0}\" is no side", word);
    }
    return side;
}

// One number for all sides; two for left and right, top and bottom; or left, top, right, bottom.
void SetPadding(Node& node, Value& value) {
    std::vector<float> sides;
    for (std::string_view part : Split(value, ',')) sides.push_back(ReadNumber(part));
    // The steps build on each other: "8" becomes 8,8 and then 8,8,8,8, while "10,4" becomes
    // 10,4,10,4. Three numbers, or more than four, fail.
    if (sides.size() == 1) sides.push_back(sides[0]);
    if (sides.size() == 2) sides.insert(sides.end(), {sides[0], sides[1]});
    if (sides.size() != 4) Fail("\"{0}\" is no padding", value);
    RectOf(node).padding = {sides[0], sides[1], sides[2], sides[3]};
}

void Free(Node& node, Value& value) {
    RectOf(node).isFree = true;
    // An anchor that is given starts from the middle, so "top" means 0, 1. Without a value the
    // anchor stays as it was.
    if (!value.empty()) RectOf(node).anchor = ReadSide(value, {});
}

void Shift(Node& node, Value& value) {
    auto parts = Split(value, ',');
    if (parts.size() != 2) Fail("\"{0}\" is not two numbers", value);
    RectOf(node).shift = {ReadNumber(parts[0]), ReadNumber(parts[1])};
}

// "#color,width": the colour and the length that goes with it.
void ReadRim(Value& value, Color& color, float& width) {
    auto parts = Split(value, ',');
    color = ColorOf(parts[0]);
    // Without a second part the width keeps its value, so a style can change the colour alone.
    if (parts.size() > 1) width = ReadNumber(parts[1]);
}

void SetBack(Node& node, Value& value) {
    auto colors = Split(value, ',');
    // A single colour is both front and back of the list, which makes top and bottom equal.
    LookOf(node).top = ColorOf(colors.front());
    LookOf(node).bottom = ColorOf(colors.back());
}

// "#text,#outline,size" of the texts on a panel.
void SetInk(Node& node, Value& value) {
    auto parts = Split(value, ',');
    Look& look = LookOf(node);
    look.ink = ColorOf(parts[0]);
    // A missing or empty outline replaces the one before, whereas a missing size leaves inkSize as
    // it is.
    look.inkEdge = parts.size() > 1 && !parts[1].empty() ? ColorOf(parts[1]) : Color{1, 1, 1, 0};
    if (parts.size() > 2) look.inkSize = ReadNumber(parts[2]);
}

// A text looks as the nearest panel behind it wants.
void MakeText(Node& node, Value&) {
    // A text that is there keeps its looks. The words "wrap", "font", "color" and "outline" add a
    // bare Text themselves, so "text" must come before them if the ink of the panel is wanted.
    if (node.GetComponent<Text>()) return;
    Text& text = *node.AddComponent<Text>();
    // The search begins at the node itself and passes over images that are no panels. The ink is
    // copied once: a panel must have its ink before its texts are made, and without a panel the
    // text keeps its defaults.
    for (const Node* parent = &node; parent; parent = parent->Parent()) {
        Ref<Image> panel = parent->GetComponent<Image>();
        if (!panel || !panel->look.IsPanel()) continue;
        text.color = panel->look.ink;
        text.outline = panel->look.inkEdge;
        text.size = panel->look.inkSize;
        return;
    }
}

void MakeFill(Node& node, Value& value) {
    Image& image = Have<Image>(node);
    image.fill = Image::Fill::Bar;
    if (!value.empty()) image.color = ColorOf(value);
}

void MakeRing(Node& node, Value& value) {
    MakeFill(node, value);
    // This must follow MakeFill, which sets Bar; MakeFill is called for the Image and its colour.
    Have<Image>(node).fill = Image::Fill::Ring;
}

void MakeSlice(Node& node, Value& value) {
    MakeFill(node, value);
    Have<Image>(node).fill = Image::Fill::Slice;
}

void MakeScroll(Node& node, Value& value) {
    ScrollView& scroll = Have<ScrollView>(node);
    // Any value but "x", an empty one too, scrolls up and down.
    scroll.horizontal = value == "x";
    scroll.vertical = !scroll.horizontal;
    if (scroll.vertical) RectOf(node).align.y = 1;  // a short list begins at the top
    Have<Image>(node);                              // fingers find it between its rows too
}

void MakeCanvas(Node& node, Value& value) {
    Canvas& canvas = Have<Canvas>(node);
    canvas.overrideSorting = true;
    canvas.sortingOrder = int(ReadNumber(value));
    Have<Raycaster>(node);
}

void MakeSceneCanvas(Node& node, Value& value) {
    Canvas& canvas = Have<Canvas>(node);
    canvas.isInScene = true;
    canvas.isSteady = value == "steady";
}

// Tints what a node shows.
void SetTint(Node& node, Value& value) {
    // A Renderer goes first; without one the tint goes to the Image, which is added if it is
    // missing.
    if (Ref<Renderer> renderer = node.GetComponent<Renderer>())
        renderer->color = ColorOf(value);
    else
        Have<Image>(node).color = ColorOf(value);
}

// The text of a line: of a text, the picture of a picture, and on a panel a text of its own.
void Say(Node& node, Value& value) {
    Ref<Image> image = node.GetComponent<Image>();
    // The look and the Button decide what the value means, so the words that make a panel or a
    // button must have run before. Otherwise the value is taken for the name of a picture.
    bool isPicture = image && !image->look.IsPanel() && !node.GetComponent<Button>();
    if (isPicture) {
        image->sprite = Assets::LoadSprite(value);
        if (!image->sprite) Fail("there is no picture \"{0}\"", value);
        return;
    }
    // A panel or button gets a new child for each call, and MakeText then finds the ink by going
    // up from that child. A node without an Image carries the text itself.
    Node& text = image ? *SceneObject::Create("-", &node) : node;
    MakeText(text, "");
    text.GetComponent<Text>()->SetContent(value);
}

}

bool IsSize(const std::string& word) {
    // One x and at least one digit: "200x80", "200x" and "x80" are sizes, "x" and "80" are not.
    return word.find_first_not_of("0123456789x") == word.npos && word.size() > 1 &&
           std::count(word.begin(), word.end(), 'x') == 1;
}

std::unordered_map<std::string, Templates::Word> WordsOfInterface() {
    // The functions below capture this by copy, as the returned map outlives the call.
    auto number = [](Value& value) { return ReadNumber(value); };
    return {
        {"size", SetSize},
        {"vbox", [](Node& node, Value&) { SetFlow(node, Flow::Down); }},
        {"hbox", [](Node& node, Value&) { SetFlow(node, Flow::Across); }},
        {"pile", [](Node& node, Value&) { SetFlow(node, Flow::Pile); }},
        {"grid",
         [=](Node& node, Value& value) {
             SetFlow(node, Flow::Grid);
             RectOf(node).columns = int(number(value));
         }},
        {"space", [=](Node& node, Value& value) { RectOf(node).space = number(value); }},
        {"pad", SetPadding},
        {"align", [](Node& node,
                     Value& value) { RectOf(node).align = ReadSide(value, RectOf(node).align); }},
        {"grow",
         [=](Node& node, Value& value) { RectOf(node).grow = value.empty() ? 1 : number(value); }},
        {"tight", [](Node& node, Value&) { RectOf(node).isTight = true; }},
        {"free", Free},
        {"by", Shift},

        {"text", MakeText},
        {"wrap", [](Node& node, Value&) { Have<Text>(node).wraps = true; }},
        {"font", [=](Node& node, Value& value) { Have<Text>(node).size = number(value); }},
        {"color", [](Node& node, Value& value) { Have<Text>(node).color = ColorOf(value); }},
        {"outline", [](Node& node, Value& value) { Have<Text>(node).outline = ColorOf(value); }},

        {"image", [](Node& node, Value&) { Have<Image>(node); }},
        {"tint", SetTint},
        {"back", SetBack},
        {"round", [=](Node& node, Value& value) { LookOf(node).round = number(value); }},
        {"edge", [](Node& node,
                    Value& value) { ReadRim(value, LookOf(node).edge, LookOf(node).edgeWidth); }},
        {"lip", [](Node& node,
                   Value& value) { ReadRim(value, LookOf(node).lip, LookOf(node).lipHeight); }},
        {"shadow", [=](Node& node, Value& value) { LookOf(node).shadow = number(value); }},
        {"veil", [](Node& node, Value& value) { LookOf(node).veil = ColorOf(value); }},
        {"ink", SetInk},
        {"fill", MakeFill},
        {"ring", MakeRing},
        {"slice", MakeSlice},
        {"filled", [=](Node& node, Value& value) { Have<Image>(node).fillAmount = number(value); }},

        {"button",
         [](Node& node, Value&) {
             // With both an Image and a Button, a text given by "=" goes into a child instead of
             // being loaded as a picture.
             Have<Image>(node);
             Have<Button>(node);
         }},
        {"toggle",
         [](Node& node, Value&) {
             Have<Image>(node);
             Have<Toggle>(node);
         }},
        {"input",
         [](Node& node, Value&) {
             Have<Image>(node);
             Have<InputField>(node);
         }},
        {"slider",
         [](Node& node, Value& value) {
             Have<Slider>(node);
             MakeFill(node, value);
         }},
        {"raw", [](Node& node, Value&) { Have<RawImage>(node); }},
        {"scroll", MakeScroll},
        {"mask", [](Node& node, Value&) { Have<Mask>(node); }},
        {"order", MakeCanvas},
        {"inscene", MakeSceneCanvas},
        {"alpha", [=](Node& node, Value& value) { Have<CanvasGroup>(node).alpha = number(value); }},
        {"notaps", [](Node& node, Value&) { Have<CanvasGroup>(node).takesTaps = false; }},
        {"=", Say},
    };
}

std::unordered_map<std::string, Templates::Word> WordsOfStyle() {
    std::unordered_map<std::string, Templates::Word> words;
    for (const TemplateLine& line : ReadTemplateLines(StyleFile, EmbeddedFile(StyleFile)))
        words[line.names[0].text] = [line](Node& node, Value&) {
            for (const auto& [word, value] : line.words) Templates::Apply(node, word, value);
            // The text comes last, so that Say already sees the panel or button that the style has
            // made and the text takes its ink.
            if (!line.text.empty()) Templates::Apply(node, "=", line.text);
        };
    return words;
}

const Look* LookOfWord(const std::string& word) {
    if (word.empty() || word[0] < 'a' || word[0] > 'z') return nullptr;
    // Each word is tried once and its look kept. The map is never freed and an unordered_map does
    // not move its elements when it grows, so the returned pointers stay valid.
    static auto& looks = *new std::unordered_map<std::string, Look>;
    auto [known, isNew] = looks.try_emplace(word);
    if (isNew) {
        Ref<SceneObject> node = Scenes::CreateTemplate(word);
        Templates::Apply(*node, word, "");
        // A word that makes no Image leaves a default Look in the map, so it is not tried again
        // either.
        if (Ref<Image> image = node->GetComponent<Image>()) known->second = image->look;
    }
    return known->second.IsPanel() ? &known->second : nullptr;
}

/*
 * Holds the functions behind the words for position, looks, particles and ground. Each gets the
 * node and the value as text, splits it at commas where it has several parts, and writes the
 * result into the node or one of its components. Components are fetched through Have, so words
 * that share one can stand in any order. A value that cannot be read throws, and Templates::Apply
 * passes that on to its caller; what the word set before stays set.
 */
#include "platform/template_words.h"

#include "platform/camera.h"
#include "platform/color.h"
#include "platform/effects.h"
#include "platform/ground.h"
#include "platform/template_text.h"
#include "platform/text.h"

namespace {

Vector3 Vector(const std::string& text) {
    auto parts = Split(text, ',');
    // Two or four parts are refused, and so is an empty part, by ReadNumber.
    if (parts.size() != 3) Fail("\"{0}\" is not three numbers", text);
    return {ReadNumber(parts[0]), ReadNumber(parts[1]), ReadNumber(parts[2])};
}

// The component of a node, which is added when it is missing.
template <class T>
T& Have(SceneObject& node) {
    // Looks before it adds, so that "box" and "boxat" on one node set the size and center of the
    // same BoxCollider.
    if (Ref<T> component = node.GetComponent<T>()) return *component;
    return *node.AddComponent<T>();
}

void Turn(SceneObject& node, const std::string& value) {
    // One number turns about the y axis alone: "90" becomes 0, 90, 0. With a comma three angles
    // must be given.
    bool isYaw = value.find(',') == std::string::npos;
    Vector3 angles = isYaw ? Vector3{0, ReadNumber(value), 0} : Vector(value);
    node.SetLocalRotation(Quaternion::Euler(angles));
}

void Scale(SceneObject& node, const std::string& value) {
    // One number holds for the three axes: "2" is the same as "2,2,2".
    bool isOne = value.find(',') == std::string::npos;
    node.SetLocalScale(isOne ? Vector3{1, 1, 1} * ReadNumber(value) : Vector(value));
}

std::shared_ptr<const Sprite> SpriteNamed(const std::string& name) {
    // An empty pointer from the loader becomes an error here, so that the log tells the name and
    // no caller has to check for null.
    if (auto picture = Assets::LoadSprite(name)) return picture;
    Fail("there is no picture \"{0}\"", name);
}

void Emit(SceneObject& node, const std::string& value) {
    ParticleSystem& particles = Have<ParticleSystem>(node);
    // Without a value the node still gets its ParticleSystem, and the picture stays as it is.
    if (!value.empty()) particles.picture = SpriteNamed(value);
}

// "walk:1,idle:2": names with their seconds.
void Clips(SceneObject& node, const std::string& value) {
    Animation& animation = Have<Animation>(node);
    for (std::string_view clip : Split(value, ',')) {
        auto parts = Split(clip, ':');
        // A name without seconds lasts one: "walk,run:2" gives walk 1 and run 2.
        float seconds = parts.size() > 1 ? ReadNumber(parts[1]) : 1;
        animation.Clip(std::string(parts[0])).seconds = seconds;
    }
}

// One or two colours at the end of a list.
template <class Ground>
void ReadColors(Ground& ground, const std::vector<std::string_view>& parts, std::size_t first) {
    // "first" is the place of the first colour, so a floor with first = 2 may have 3 or 4 parts.
    // With 3, the last part is the first colour again and both colours become the same, which
    // makes the ground plain.
    if (parts.size() < first + 1 || parts.size() > first + 2)
        Fail("one or two colours are missing");
    ground.color = ColorOf(parts[first]);
    ground.secondColor = ColorOf(parts.back());
}

// "width,depth,#color", and for a chequered floor a second colour.
void MakeFloor(SceneObject& node, const std::string& value) {
    auto parts = Split(value, ',');
    // Must come before parts[0] and parts[1] are read. Too many parts are found by ReadColors.
    if (parts.size() < 3) Fail("a floor needs width, depth and a colour");
    Floor& floor = Have<Floor>(node);
    floor.width = ReadNumber(parts[0]);
    floor.depth = ReadNumber(parts[1]);
    ReadColors(floor, parts, 2);
}

// "radius,#color", and for a chequered disc a second colour.
void MakeDisc(SceneObject& node, const std::string& value) {
    auto parts = Split(value, ',');
    Floor& floor = Have<Floor>(node);
    floor.isRound = true;
    // Split gives at least one part, so parts[0] is there even for an empty value, which then
    // fails as a number. A radius of 3 becomes a width and depth of 6.
    floor.width = floor.depth = 2 * ReadNumber(parts[0]);
    ReadColors(floor, parts, 1);
}

// "length,height,#color", and for glass or boxes a thickness.
void MakeWall(SceneObject& node, const std::string& value) {
    auto parts = Split(value, ',');
    if (parts.size() < 3 || parts.size() > 4) Fail("a wall needs length, height and a colour");
    Wall& wall = Have<Wall>(node);
    wall.length = ReadNumber(parts[0]);
    wall.height = ReadNumber(parts[1]);
    wall.color = ColorOf(parts[2]);
    // Without a fourth part the thickness stays what the component has.
    if (parts.size() > 3) wall.thickness = ReadNumber(parts[3]);
}

// "width,depth" of a pool, or with one or two colours a sea.
void MakeWater(SceneObject& node, const std::string& value) {
    auto parts = Split(value, ',');
    if (parts.size() < 2) Fail("water needs width and depth");
    Water& water = Have<Water>(node);
    water.width = ReadNumber(parts[0]);
    water.depth = ReadNumber(parts[1]);
    // The count of parts decides: "20,10" is a pool and keeps the colours it has, while "20,10"
    // with a colour behind it is a sea.
    water.isSea = parts.size() > 2;
    if (water.isSea) ReadColors(water, parts, 2);
}

}

// Makes a new map at each call. "off", "animator", "loop" and "waits" pay no heed to their value,
// so writing one behind them changes nothing. A name added here takes precedence over a size that
// is written the same way, because Templates::Apply asks the table first.
std::unordered_map<std::string, Templates::Word> WordsInSpace() {
    using Node = SceneObject;
    using Text = const std::string;
    return {
        {"at", [](Node& node, Text& value) { node.SetLocalPosition(Vector(value)); }},
        {"turn", Turn},
        {"scale", Scale},
        {"off", [](Node& node, Text&) { node.SetActive(false); }},
        {"layer", [](Node& node, Text& value) { node.SetLayer(int(ReadNumber(value)), false); }},
        {"box", [](Node& node, Text& value) { Have<BoxCollider>(node).size = Vector(value); }},
        {"boxat", [](Node& node, Text& value) { Have<BoxCollider>(node).center = Vector(value); }},
        {"pic", [](Node& node, Text& value) { Have<Renderer>(node).picture = SpriteNamed(value); }},
        {"paint", [](Node& node, Text& value) { Have<Renderer>(node).paint = ColorOf(value); }},
        {"shader", [](Node& node, Text& value) { Have<Renderer>(node).shader = value; }},
        {"clips", Clips},
        {"clip", [](Node& node, Text& value) { Have<Animation>(node).defaultClip = value; }},
        {"animator", [](Node& node, Text&) { Have<Animator>(node); }},
        {"fx", Emit},
        {"loop", [](Node& node, Text&) { Have<ParticleSystem>(node).loops = true; }},
        {"waits", [](Node& node, Text&) { Have<ParticleSystem>(node).playAutomatically = false; }},
        {"camera",
         [](Node& node, Text& value) { Have<Camera>(node).orthographicSize = ReadNumber(value); }},
        {"floor", MakeFloor},
        {"disc", MakeDisc},
        {"wall", MakeWall},
        {"water", MakeWater},
    };
}

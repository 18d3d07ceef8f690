/*
 * Turns the lines of a template into a tree of scene objects. The constructor splits the text into
 * lines with levels; Build then walks from one outermost branch to the next, and each branch
 * places its objects, applies the words of its line to them and descends to the lines below. The
 * words come from one table that the builders share and that AddWord can extend. An error in a
 * word is logged with file and line, and building goes on.
 */
#include "platform/template_builder.h"

#include "platform/assets.h"
#include "platform/template_words.h"
#include "platform/text.h"
#include "platform/ui/words.h"

namespace {

using WordMap = std::unordered_map<std::string, Templates::Word>;

WordMap ReadWords() {
    // merge leaves out a key that is there already: of words with one name, that of space wins
    // over the interface, and that over the style.
    WordMap words = WordsInSpace();
    words.merge(WordsOfInterface());
    words.merge(WordsOfStyle());
    return words;
}

WordMap& Words() {
    // Made at the first call, so that AddWord also works while statics are still being set up, and
    // not deleted, so that it outlives them.
    static WordMap& words = *new WordMap(ReadWords());
    return words;
}

}

void Templates::AddWord(const std::string& word, Word apply) { Words()[word] = std::move(apply); }

void Templates::Apply(SceneObject& node, const std::string& word, const std::string& value) {
    auto found = Words().find(word);
    // The table goes first. Only a word that is not in it may be a size, and then the word itself
    // is the value handed to "size".
    if (found != Words().end())
        found->second(node, value);
    else if (IsSize(word))
        Words().at("size")(node, word);
    else
        Fail("there is no word \"{0}\"", word);
}

Ref<SceneObject> Templates::Read(const std::string& file, std::string_view text) {
    Ref<SceneObject> root = Scenes::CreateTemplate("");
    TemplateBuilder builder(file, text, root);
    while (builder.Build(1000)) {
    }
    return root;
}

TemplateBuilder::TemplateBuilder(std::string file, std::string_view text, Ref<SceneObject> root)
    : file(std::move(file)), lines(ReadTemplateLines(this->file, text)), root(root) {}

bool TemplateBuilder::Build(int objects) {
    // The count is looked at only between outermost branches: with branches of 8 objects,
    // Build(10) makes 16.
    for (built = 0; next < lines.size() && built < objects; next = NextBranch(next))
        BuildBranch(next, *root, "");
    return next < lines.size();
}

float TemplateBuilder::Progress() const {
    return lines.empty() ? 1 : float(next) / float(lines.size());
}

std::size_t TemplateBuilder::NextBranch(std::size_t place) const {
    // For levels 0, 1, 2, 1, 0 the branch at 0 ends at 4 and the one at 1 ends at 3. The place
    // must be that of a line.
    int level = lines[place].level;
    do {
        ++place;
    } while (place < lines.size() && lines[place].level > level);
    return place;
}

void TemplateBuilder::BuildBranch(std::size_t place, SceneObject& parent,
                                  const std::string& outerNumber) {
    std::size_t end = NextBranch(place);
    for (const auto& [name, ownNumber] : lines[place].names) {
        // A line without a range takes the number from above: below "Row{0..1}" a "Seat{}" becomes
        // "Seat0" in "Row0".
        const std::string& number = ownNumber.empty() ? outerNumber : ownNumber;
        SceneObject& node = Place(FillNumber(name, number), parent);
        ApplyWords(lines[place], node, number);
        for (std::size_t child = place + 1; child < end; child = NextBranch(child))
            BuildBranch(child, node, number);
    }
}

// Makes the object that a path names, with the parents that are missing. "." is the parent itself.
SceneObject& TemplateBuilder::Place(std::string_view path, SceneObject& parent) {
    if (path == ".") return parent;
    ++built;
    std::size_t slash = path.find('/');
    std::string name(path.substr(0, slash));
    // The last name makes a new object even if the parent has a child of that name; only those
    // before it are reused. "a/b" twice gives one "a" with two "b".
    if (slash == std::string_view::npos) return *SceneObject::Create(name, &parent);
    Ref<SceneObject> found = parent.Child(name);
    if (!found) found = SceneObject::Create(name, &parent);
    return Place(path.substr(slash + 1), *found);
}

void TemplateBuilder::ApplyWords(const TemplateLine& line, SceneObject& node,
                                 const std::string& number) {
    auto apply = [&](const std::string& word, const std::string& value) {
        // Caught for each word, so that one mistake does not cost the line its other words.
        try {
            Templates::Apply(node, word, FillNumber(value, number));
        } catch (const std::exception& error) {
            ReportTemplateError(file, line.number, error.what());
        }
    };
    for (const auto& [word, value] : line.words) apply(word, value);
    if (!line.text.empty()) apply("=", line.text);
}

#include "platform/template_builder.h"

#include "platform/assets.h"
#include "platform/template_words.h"
#include "platform/text.h"

#include <charconv>

namespace {

using WordMap = std::unordered_map<std::string, Templates::Word>;

WordMap& Words() {
    static WordMap& words = *new WordMap(WordsInSpace());
    return words;
}

std::string Fill(std::string text, const std::string& number) {
    if (number.empty()) return text;
    for (std::size_t at = 0; (at = text.find("{}", at)) != std::string::npos; at += number.size())
        text.replace(at, 2, number);
    return text;
}

// "{0..7}" in a name: the line is there once for each number.
struct Repeat {
    std::size_t start = 0;
    std::size_t length = 0;
    int first = 0;
    int last = 0;
};

bool FindRepeat(const std::string& name, Repeat& repeat) {
    std::size_t dots = name.find("..");
    std::size_t open = name.rfind('{', dots);
    std::size_t close = name.find('}', dots);
    if (dots == std::string::npos || open == std::string::npos || close == std::string::npos)
        return false;
    auto isNumber = [&name](std::size_t from, std::size_t to, int& number) {
        return std::from_chars(&name[from], &name[to], number).ptr == &name[to];
    };
    repeat.start = open;
    repeat.length = close + 1 - open;
    return isNumber(open + 1, dots, repeat.first) && isNumber(dots + 2, close, repeat.last);
}

}

void Templates::AddWord(const std::string& word, Word apply) { Words()[word] = std::move(apply); }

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
    for (built = 0; next < lines.size() && built < objects; next = NextBranch(next))
        BuildBranch(next, lines[next].name, *root, "");
    return next < lines.size();
}

float TemplateBuilder::Progress() const {
    return lines.empty() ? 1 : float(next) / float(lines.size());
}

std::size_t TemplateBuilder::NextBranch(std::size_t place) const {
    int level = lines[place].level;
    do {
        ++place;
    } while (place < lines.size() && lines[place].level > level);
    return place;
}

void TemplateBuilder::BuildBranch(std::size_t place, std::string name, SceneObject& parent,
                                  const std::string& number) {
    if (Repeat repeat; FindRepeat(name, repeat)) {
        for (int i = repeat.first; i <= repeat.last; ++i) {
            std::string one = std::to_string(i);
            std::string named = name;
            BuildBranch(place, named.replace(repeat.start, repeat.length, one), parent, one);
        }
        return;
    }
    SceneObject& node = Place(Fill(std::move(name), number), parent);
    ApplyWords(lines[place], node, number);
    std::size_t end = NextBranch(place);
    for (std::size_t child = place + 1; child < end; child = NextBranch(child))
        BuildBranch(child, lines[child].name, node, number);
}

// Makes the object that a path names, with the parents that are missing. "." is the parent itself.
SceneObject& TemplateBuilder::Place(std::string_view path, SceneObject& parent) {
    if (path == ".") return parent;
    ++built;
    std::size_t slash = path.find('/');
    std::string name(path.substr(0, slash));
    if (slash == std::string_view::npos) return *SceneObject::Create(name, &parent);
    Ref<SceneObject> found = parent.Child(name);
    if (!found) found = SceneObject::Create(name, &parent);
    return Place(path.substr(slash + 1), *found);
}

void TemplateBuilder::ApplyWords(const TemplateLine& line, SceneObject& node,
                                 const std::string& number) {
    auto apply = [&](const std::string& word, const std::string& value) {
        try {
            auto found = Words().find(word);
            if (found == Words().end()) Fail("there is no word \"{0}\"", word);
            found->second(node, Fill(value, number));
        } catch (const std::exception& error) {
            ReportTemplateError(file, line.number, error.what());
        }
    };
    for (const auto& [word, value] : line.words) apply(word, value);
    if (!line.text.empty()) apply("=", line.text);
}

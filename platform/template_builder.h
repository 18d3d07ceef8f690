#pragma once

#include "platform/scene.h"
#include "platform/template_text.h"

#include <string>
#include <string_view>
#include <vector>

// Builds the objects of a template or scene file, all at once or some at a time.
class TemplateBuilder {
public:
    // Everything goes below the root.
    TemplateBuilder(std::string file, std::string_view text, Ref<SceneObject> root);

    // Builds on until so many objects more are there; the last branch is always finished. False
    // when nothing is left.
    bool Build(int objects);
    float Progress() const;  // 0 to 1

private:
    // Builds a line, as often as it says, with all below it.
    void BuildBranch(std::size_t place, SceneObject& parent, const std::string& outerNumber);
    SceneObject& Place(std::string_view path, SceneObject& parent);
    void ApplyWords(const TemplateLine& line, SceneObject& node, const std::string& number);
    std::size_t NextBranch(std::size_t place) const;

    std::string file;
    std::vector<TemplateLine> lines;
    Ref<SceneObject> root;
    std::size_t next = 0;
    int built = 0;
};

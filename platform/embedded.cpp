/*
 * Finds files built into the program by path, through an index made on the first lookup; the views
 * point straight into the program's data, so no file is copied.
 */
#include "platform/embedded.h"

#include "platform/template_text.h"

#include <algorithm>
#include <string>
#include <unordered_map>

// Written by the build: one entry a file, closed by an entry without a path.
extern "C" {
struct EmbeddedEntry {
    const char* path;
    const char* begin;
    const char* end;
};
extern const EmbeddedEntry embeddedFiles[];
}

namespace {

const std::unordered_map<std::string, const EmbeddedEntry*>& Index() {
    static const auto index = [] {
        std::unordered_map<std::string, const EmbeddedEntry*> files;
        // Of two paths that differ only in letter case, emplace keeps the first.
        for (const EmbeddedEntry* file = embeddedFiles; file->path; ++file)
            files.emplace(LowerCase(file->path), file);
        return files;
    }();
    return index;
}

}

std::string_view EmbeddedFile(std::string_view path) {
    auto found = Index().find(LowerCase(std::string(path)));
    // The empty view has a null data pointer, which tells a missing file from an empty one.
    if (found == Index().end()) return {};
    return {found->second->begin, std::size_t(found->second->end - found->second->begin)};
}

std::vector<std::string_view> EmbeddedPaths(std::string_view beginning) {
    std::vector<std::string_view> paths;
    const std::string start = LowerCase(std::string(beginning));
    for (const EmbeddedEntry* file = embeddedFiles; file->path; ++file)
        if (LowerCase(file->path).starts_with(start)) paths.push_back(file->path);
    // Paths are compared as they are spelled, so capitals come before small letters.
    std::sort(paths.begin(), paths.end());
    return paths;
}

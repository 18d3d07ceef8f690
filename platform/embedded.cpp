#include "platform/embedded.h"

#include <algorithm>
#include <cctype>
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

std::string Lower(std::string_view text) {
    std::string lower(text);
    for (char& c : lower) c = char(std::tolower(static_cast<unsigned char>(c)));
    return lower;
}

const std::unordered_map<std::string, const EmbeddedEntry*>& Index() {
    static const auto index = [] {
        std::unordered_map<std::string, const EmbeddedEntry*> files;
        for (const EmbeddedEntry* file = embeddedFiles; file->path; ++file)
            files.emplace(Lower(file->path), file);
        return files;
    }();
    return index;
}

}

std::string_view EmbeddedFile(std::string_view path) {
    auto found = Index().find(Lower(path));
    if (found == Index().end()) return {};
    return {found->second->begin, std::size_t(found->second->end - found->second->begin)};
}

std::vector<std::string_view> EmbeddedPaths(std::string_view beginning) {
    std::vector<std::string_view> paths;
    std::string start = Lower(beginning);
    for (const EmbeddedEntry* file = embeddedFiles; file->path; ++file)
        if (Lower(std::string_view(file->path).substr(0, start.size())) == start)
            paths.push_back(file->path);
    std::sort(paths.begin(), paths.end());
    return paths;
}

#pragma once

#include <cstdlib>
#include <filesystem>
#include <string>

// An empty folder of a test's own, gone when the test is over.
class TestFolder {
public:
    TestFolder() {
        std::string name = (std::filesystem::temp_directory_path() / "test.XXXXXX").string();
        if (!mkdtemp(name.data())) std::abort();
        path = name;
    }
    TestFolder(const TestFolder&) = delete;
    TestFolder& operator=(const TestFolder&) = delete;
    ~TestFolder() { std::filesystem::remove_all(path); }

    std::filesystem::path path;
};

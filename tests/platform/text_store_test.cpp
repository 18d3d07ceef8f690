#include "platform/text_store.h"

#include <filesystem>
#include <fstream>
#include <gtest/gtest.h>

namespace fs = std::filesystem;

namespace {

fs::path EmptyFolder() {
    fs::path folder = fs::temp_directory_path() / "text_store_test";
    fs::remove_all(folder);
    return folder;
}

}

TEST(TextStore, KeepsTextsInAFile) {
    const fs::path file = EmptyFolder() / "new" / "texts.db";
    TextStore(file).Set("a'b", "浴\"; DROP TABLE texts");
    TextStore again(file);
    EXPECT_EQ(again.Get("a'b"), "浴\"; DROP TABLE texts");
    EXPECT_EQ(again.Get("missing"), "");
    again.Delete("a'b");
    EXPECT_EQ(TextStore(file).Get("a'b"), "");
}

TEST(TextStore, SetsADamagedFileAside) {
    const fs::path folder = EmptyFolder();
    fs::create_directories(folder);
    const fs::path file = folder / "texts.db";
    std::ofstream(file) << "no database at all, and long enough to be taken for one";
    TextStore store(file);
    EXPECT_EQ(store.Get("a"), "");
    store.Set("a", "1");
    EXPECT_EQ(TextStore(file).Get("a"), "1");
    EXPECT_TRUE(fs::exists(folder / "texts.db.damaged1"));
}

#include "platform/text_store.h"

#include "tests/test_folder.h"

#include <filesystem>
#include <fstream>
#include <gtest/gtest.h>

namespace fs = std::filesystem;

TEST(TextStore, KeepsTextsInAFile) {
    const TestFolder folder;
    const fs::path file = folder.path / "new" / "texts.db";
    TextStore(file).Set("a'b", "浴\"; DROP TABLE texts");
    TextStore again(file);
    EXPECT_EQ(again.Get("a'b"), "浴\"; DROP TABLE texts");
    EXPECT_EQ(again.Get("missing"), "");
    again.Delete("a'b");
    EXPECT_EQ(TextStore(file).Get("a'b"), "");
}

TEST(TextStore, SetsADamagedFileAside) {
    const TestFolder folder;
    const fs::path file = folder.path / "texts.db";
    std::ofstream(file) << "no database at all, and long enough to be taken for one";
    TextStore store(file);
    EXPECT_EQ(store.Get("a"), "");
    store.Set("a", "1");
    EXPECT_EQ(TextStore(file).Get("a"), "1");
    EXPECT_TRUE(fs::exists(folder.path / "texts.db.damaged1"));
}

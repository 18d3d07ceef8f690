/*
 * Checks that TextStore, which keeps texts by key in an SQLite file, gives them back after damage,
 * full disks, kills and rival programs. Most tests prepare a file in a folder of their own, harm
 * it or its "-wal" journal byte by byte, and then open it with a new store. A temporary TextStore
 * lives for one statement, so each such line opens and closes the file, and the next one reads
 * what was really stored. Where a test needs the journal on disk or the file held, it keeps a
 * named store alive instead.
 */
#include "platform/text_store.h"

#include "tests/test_folder.h"

#include <cerrno>
#include <filesystem>
#include <fstream>
#include <gtest/gtest.h>
#include <sqlite3.h>
#include <sys/resource.h>
#include <sys/stat.h>
#include <sys/wait.h>
#include <unistd.h>

namespace fs = std::filesystem;

TEST(TextStore, KeepsTextsInAFile) {
    const TestFolder folder;
    const fs::path file = folder.path / "new" / "texts.db";
    // The quotes in key and text would break a statement that was put together from strings.
    TextStore(file).Set("a'b", "浴\"; DROP TABLE texts");
    EXPECT_EQ(TextStore(file).Get("a'b"), "浴\"; DROP TABLE texts");
    EXPECT_EQ(TextStore(file).Get("missing"), "");
    EXPECT_EQ(fs::status(file.parent_path()).permissions(), fs::perms::owner_all);
    TextStore(file).Delete("a'b");
    EXPECT_EQ(TextStore(file).Get("a'b"), "");
}

TEST(TextStore, SetsADamagedFileAside) {
    const TestFolder folder;
    const fs::path file = folder.path / "texts.db";
    std::ofstream(file) << "no database at all, and long enough to be taken for one";
    std::ofstream(file.string() + "-wal") << "its journal";
    EXPECT_EQ(TextStore(file).Get("a"), "");
    TextStore(file).Set("a", "1");
    EXPECT_EQ(TextStore(file).Get("a"), "1");
    EXPECT_TRUE(fs::exists(folder.path / "texts.db.damaged1"));
    EXPECT_TRUE(fs::exists(folder.path / "texts.db.damaged1-wal"));
}

// A file that is missing or can't be opened reads as an empty string.
static std::string Read(const fs::path& file) {
    std::ifstream stream(file, std::ios::binary);
    return {std::istreambuf_iterator<char>(stream), {}};
}

// A damaged byte locks nobody out, and costs nothing while the texts can still be found.
TEST(TextStore, GoesOnWithWhatADamagedFileHolds) {
    const TestFolder folder;
    const fs::path sound = folder.path / "sound.db";
    const std::string save(10'000, 's');
    TextStore(sound).Set("name", "n");
    TextStore(sound).Set("save", save);
    const std::string bytes = Read(sound);
    constexpr std::size_t page = 4096;
    // Each case gives the byte to change and whether both texts must survive it. Searching from 2
    // * page skips the first two pages, so that the key is found in the index and not beside its
    // text; four bytes on, just after "save", comes the row.
    const std::tuple<const char*, std::size_t, bool> cases[] = {
        {"the text's own name", bytes.find("savesss"), true},
        {"its name in the index", bytes.find("save", 2 * page), true},
        {"the row that the index names", bytes.find("save", 2 * page) + 4, true},
        {"who may write", 18, true},
        {"the format", 47, false},
        {"the columns", bytes.find("value TEXT"), false},
    };
    for (const auto& [damage, place, isKept] : cases) {
        SCOPED_TRACE(damage);
        ASSERT_LT(place, bytes.size());
        std::string changed = bytes;
        // Flips a single bit: the 's' of "save" (0x73) becomes '{' (0x7b).
        changed[place] ^= 8;
        const fs::path file = folder.path / damage / "texts.db";
        fs::create_directory(file.parent_path());
        std::ofstream(file, std::ios::binary) << changed;
        EXPECT_EQ(TextStore(file).Get("save"), isKept ? save : "");
        EXPECT_EQ(TextStore(file).Get("name"), isKept ? "n" : "");
        // Even where the old texts are gone, the store must take new ones.
        TextStore(file).Set("save", "later");
        EXPECT_EQ(TextStore(file).Get("save"), "later");
        EXPECT_EQ(Read(file.string() + ".damaged1").size(), bytes.size());
        // Four stores have opened the file by now, but only the first may set it aside; a second
        // copy would mean that the mended file was again taken for damaged.
        EXPECT_FALSE(fs::exists(file.string() + ".damaged2"));
    }
    // As a program leaves it that is killed while it puts the new file in place.
    TextStore old(folder.path / "old.db");
    // This store stays open so that its journal still lies on the disk to be copied. The journal
    // of the old file then sits beside a finished new file that has not got its final name, and
    // the answer must come from the new file, not be "lost".
    old.Set("save", "lost");
    fs::copy(folder.path / "old.db-wal", folder.path / "texts.db-wal");
    fs::rename(sound, folder.path / "texts.db.new");
    EXPECT_TRUE(TextStore(folder.path / "texts.db").Get("save") == save);
}

// The damage comes while the store is open, in pages that it has to read again.
TEST(TextStore, LosesOneTextToDamageThatComesLater) {
    const TestFolder folder;
    const fs::path file = folder.path / "texts.db";
    auto text = [](char letter) { return std::string(200'000, letter); };
    for (char letter = 'a'; letter <= 'z'; ++letter)
        TextStore(file).Set(std::string(1, letter), text(letter));
    TextStore store(file);
    // A long text is spread over pages, so its 200,000 letters need not lie in one piece, while a
    // run of 4,000 fits into one page.
    const std::size_t place = Read(file).find(std::string(4000, 'm'));
    // Opened for reading as well, because opening for writing alone would empty the file. The
    // 10,000 bytes cover more than two pages, but far less than the text.
    std::fstream(file, std::ios::binary | std::ios::in | std::ios::out).seekp(std::streamoff(place))
        << std::string(10'000, '\xff');
    for (char letter = 'a'; letter <= 'z'; ++letter)
        EXPECT_TRUE(store.Get(std::string(1, letter)) == (letter == 'm' ? "" : text(letter)))
            << letter;
    EXPECT_TRUE(fs::exists(folder.path / "texts.db.damaged1"));
}

// What comes after a damaged place in the journal is lost.
TEST(TextStore, LosesFewTextsWithItsJournal) {
    const TestFolder folder;
    const fs::path file = folder.path / "texts.db", killed = folder.path / "killed.db";
    TextStore store(file);
    for (int i = 1; i <= 100; ++i) store.Set("save", std::to_string(i) + std::string(10'000, 's'));
    // Read while the store is open, as closing it could fold the journal into the file and remove
    // it.
    std::string journal = Read(file.string() + "-wal");
    journal.at(100) ^= 1;
    std::ofstream(killed, std::ios::binary) << Read(file);
    std::ofstream(killed.string() + "-wal", std::ios::binary) << journal;
    // atoi stops at the first 's', so "87sss" counts as 87 and a lost text as 0. With the journal
    // harmed near its start, the number shows how far the main file had followed.
    EXPECT_GT(std::atoi(TextStore(killed).Get("save").c_str()), 80);
}

// A disk without room says nothing about the file.
TEST(TextStore, LeavesNoCopiesOnAFullDisk) {
    const TestFolder folder;
    const fs::path file = folder.path / "texts.db";
    // The limit on file sizes can't be confined to one test within a process, so a child takes it
    // on.
    const pid_t child = fork();
    if (child == 0) {
        const rlimit none{0, 0};
        setrlimit(RLIMIT_FSIZE, &none);
        // Going over the limit raises this signal, which would end the child; ignored, it lets the
        // write fail with an error instead.
        signal(SIGXFSZ, SIG_IGN);
        try {
            TextStore store(file);
        } catch (const std::exception&) {
            // Exit code 0 means that the store threw and left no copy, 1 that it made one, and 2
            // below that it did not throw at all. _exit also keeps the child from running the
            // destructor of its own `folder`.
            _exit(fs::exists(folder.path / "texts.db.damaged1"));
        }
        _exit(2);
    }
    int status = 1;
    waitpid(child, &status, 0);
    EXPECT_EQ(status, 0);
    TextStore(file).Set("a", "1");
    EXPECT_EQ(TextStore(file).Get("a"), "1");
}

// Room on the disk, in bytes. What only overwrites takes none.
static std::int64_t room = 0;

static ssize_t WriteWhereRoomIs(int file, const void* data, std::size_t size, off_t place) {
    struct stat before;
    fstat(file, &before);
    // Only bytes past the present end count. In a file of 8192 bytes, 4096 written at 8192 need
    // 4096, and the same at 4096 need none. A write that doesn't fit is refused whole.
    const std::int64_t growth = place + std::int64_t(size) - before.st_size;
    if (growth > room) {
        errno = ENOSPC;
        return -1;
    }
    room -= std::max<std::int64_t>(growth, 0);
    return pwrite(file, data, size, place);
}

// However much of the new file finds room, the texts are there when the disk has room again.
TEST(TextStore, MendsAFileOnANearlyFullDisk) {
    const TestFolder folder;
    const fs::path sound = folder.path / "sound.db";
    const std::string save(100'000, 's');
    for (const char* key : {"a", "b", "c"}) TextStore(sound).Set(key, save);
    std::string bytes = Read(sound);
    bytes.at(18) ^= 8;  // who may write
    sqlite3_vfs* disk = sqlite3_vfs_find(nullptr);
    // The three texts take a little over 300,000 bytes, so 200 kB can't hold a full new file, and
    // at 400 kB opening has to succeed.
    for (std::int64_t kB = 200; kB <= 400; kB += 50) {
        SCOPED_TRACE(kB);
        const fs::path file = folder.path / std::to_string(kB) / "texts.db";
        fs::create_directory(file.parent_path());
        std::ofstream(file, std::ios::binary) << bytes;
        room = kB * 1000;
        // SQLite now writes through the function above, for the whole process, until nullptr
        // restores its own call. That must happen before the texts are checked, since the check
        // stands for a disk with room again.
        disk->xSetSystemCall(disk, "pwrite64", sqlite3_syscall_ptr(WriteWhereRoomIs));
        try {
            TextStore store(file);
        } catch (const std::exception&) {
            EXPECT_LT(kB, 400);
        }
        disk->xSetSystemCall(disk, "pwrite64", nullptr);
        for (const char* key : {"a", "b", "c"}) EXPECT_TRUE(TextStore(file).Get(key) == save);
    }
}

// Each holder would write over what the other one wrote.
TEST(TextStore, HasOneHolderAtATime) {
    const TestFolder folder;
    const fs::path file = folder.path / "texts.db";
    {
        TextStore first(file);
        EXPECT_THROW(TextStore second(file), TextStore::NotOurs);
        first.Set("a", "1");
    }
    EXPECT_EQ(TextStore(file).Get("a"), "1");
}

TEST(TextStore, SaysWhereNothingCanBeWritten) {
    const TestFolder folder;
    const fs::path file = folder.path / "texts.db";
    std::ofstream(file) << "";
    // A folder in place of the file, a file in place of its folder, and a file further up the
    // path.
    for (const fs::path& path : {folder.path, file / "texts.db", file / "folder" / "texts.db"})
        EXPECT_THROW(TextStore store(path), TextStore::NotOurs) << path;
}

// Another program writes to it just now: what it holds is sound.
TEST(TextStore, LeavesALockedFileWhereItIs) {
    const TestFolder folder;
    const fs::path file = folder.path / "texts.db";
    TextStore(file).Set("a", "1");
    sqlite3* other = nullptr;
    sqlite3_open(file.c_str(), &other);
    sqlite3_exec(other, "BEGIN EXCLUSIVE", nullptr, nullptr, nullptr);
    EXPECT_THROW(TextStore store(file), std::exception);
    // Closing rolls the open transaction back and frees the lock.
    sqlite3_close(other);
    EXPECT_EQ(TextStore(file).Get("a"), "1");
}

TEST(TextStore, HoldsAWholeTextWhenItsProgramIsKilled) {
    const TestFolder folder;
    const fs::path file = folder.path / "texts.db";
    auto text = [](char letter) { return std::string(300'000, letter); };
    // Each round waits 0.7 ms longer before the kill, from 0 to 7.7 ms, so that it strikes at
    // different moments of a write. A text is one letter repeated, so a mix of two writes can't
    // equal text(found[0]).
    for (int round = 0; round < 12; ++round) {
        int writes[2];
        ASSERT_EQ(pipe(writes), 0);
        const pid_t child = fork();
        if (child == 0) {
            TextStore store(file);
            for (int i = 0;; ++i) {
                store.Set("save", text(char('a' + i % 26)));
                // Tells the parent that one text is stored, so that even the earliest kill leaves
                // something to find.
                if (i == 0 && write(writes[1], "", 1) != 1) _exit(1);
            }
        }
        char isWriting;
        EXPECT_EQ(read(writes[0], &isWriting, 1), 1);
        usleep(useconds_t(round * 700));
        kill(child, SIGKILL);
        waitpid(child, nullptr, 0);
        close(writes[0]);
        close(writes[1]);
        const std::string found = TextStore(file).Get("save");
        EXPECT_TRUE(!found.empty() && found == text(found[0])) << "round " << round;
    }
    EXPECT_FALSE(fs::exists(folder.path / "texts.db.damaged1"));
}

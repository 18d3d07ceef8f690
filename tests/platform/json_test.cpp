/*
 * Writes structs as JSON and reads them back by the field lists that the structs declare with
 * FIELDS. The cases fix the order of the written members, what reading tolerates, and what it
 * answers with JsonError.
 */
#include "platform/json.h"

#include <ctime>
#include <gtest/gtest.h>

namespace {

struct Counter {
    int buildingID = 7;
    std::int64_t id = 0;
    FIELDS(buildingID, id)
};

struct Base {
    bool open = true;
    std::string name;
    FIELDS(open, name)
};

struct Save : Base {
    float rate = 0.402087f;
    double half = 0.5;
    std::vector<std::shared_ptr<Counter>> counters;
    Counter single;
    // The fields of Base come first, then these in the order listed.
    FIELDS_AFTER(Base, rate, half, counters, single)
};

TEST(Json, WritesFieldsInOrderAndReadsThemBack) {
    Save save;
    save.name = "浴 \"1\"\n";
    save.counters.push_back(std::make_shared<Counter>());
    save.counters[0]->id = 9007199254740993;  // no double holds it
    std::string text = ToJson(save);
    EXPECT_EQ(text,
              "{\"open\":true,\"name\":\"浴 \\\"1\\\"\\n\",\"rate\":0.402087,\"half\":0.5,"
              "\"counters\":[{\"buildingID\":7,\"id\":9007199254740993}],"
              "\"single\":{\"buildingID\":7,\"id\":0}}");
    Save read;
    FromJson(text, read);
    EXPECT_EQ(ToJson(read), text);
}

TEST(Json, MissingNullAndUnknownMembersAreHarmless) {
    Save save;
    save.name = "old";
    // Null leaves a plain member as it was, and an unknown one is skipped with all its contents.
    // In the list, null still becomes a Counter with its defaults, so the pointer can be followed.
    FromJson(R"({"single":null,"name":null,"later":[1],"rate":2,"counters":[null]})", save);
    EXPECT_EQ(save.name, "old");
    EXPECT_EQ(save.rate, 2.0f);
    EXPECT_EQ(save.counters.at(0)->buildingID, 7);
    // A number is taken as text for a string member; the reverse, text for a number, is refused.
    FromJson(R"({"name":12})", save);
    EXPECT_EQ(save.name, "12");
}

// A hostile request has any number of names that nobody knows. Others wait for the server
// meanwhile.
TEST(Json, ReadsManyNamesQuickly) {
    std::string text = "{\"rate\":2";
    for (int i = 0; i < 50'000; ++i) text += ",\"" + std::to_string(i) + "\":1";
    Save save;
    // std::clock counts processor time, so waiting for other programs hardly matters.
    const std::clock_t start = std::clock();
    FromJson(text + "}", save);
    EXPECT_LT(double(std::clock() - start) / CLOCKS_PER_SEC, 3);
    EXPECT_EQ(save.rate, 2.0f);
}

TEST(Json, RefusesWhatDoesNotFit) {
    Save save;
    // 3000000000 is past the largest 32-bit int, 2147483647, and must not wrap around. The 100000
    // open brackets must end in an error too, not in an overflowing stack.
    for (const std::string& text :
         {std::string("{\"open\":true"), std::string("{\"open\":1}"), std::string("[]"),
          std::string("{\"single\":{\"buildingID\":\"x\"}}"),
          std::string("{\"single\":{\"buildingID\":3000000000}}"),
          std::string("{\"single\":{\"buildingID\":18446744073709551615}}"),
          std::string("{\"counters\":{}}"), std::string(100000, '['), std::string()})
        EXPECT_THROW(FromJson(text, save), JsonError) << text.substr(0, 50);
}

}

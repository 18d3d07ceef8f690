/*
 * Checks the number, time, chance and geometry helpers, and the short texts for very big amounts.
 * Most cases sit on an edge: halves, cut digits, wrapped hours, zero weights, points on a border.
 * The clock and the seed are set by hand where a result depends on them. The last two tests use
 * scene cameras and amounts far beyond the built-in number types.
 */
#include "framework/math_f.h"

#include "framework/miner_big_int.h"
#include "platform/clock.h"
#include "platform/random.h"

#include <climits>
#include <gtest/gtest.h>
#include <set>

namespace {

using Tessel::Math_F;
using Tessel::MinerBigInt;

TEST(Math_F, CutsAndRoundsNumbers) {
    EXPECT_EQ(Math_F::FloatToInt1000(0.0166f), 16);
    EXPECT_EQ(Math_F::FloatToInt1000(0.02f), 19) << "0.02f lies below 0.02";
    // Cut towards zero, so -1.6 gives -1; values out of range stop at the ends of int.
    EXPECT_EQ(Math_F::FloatToInt1000(-0.0016f), -1);
    EXPECT_EQ(Math_F::FloatToInt1000(1e30f), INT_MAX);
    EXPECT_EQ(Math_F::FloatToInt1000(-INFINITY), INT_MIN);
    // 0.125 is exact in binary, so this shows that a half goes up; rounding to even would give
    // 0.12.
    EXPECT_EQ(Math_F::RoundChina45(0.125, 2), 0.13);
    EXPECT_EQ(Math_F::IntRoundChina45ToDouble(12345, 10000, 2), 1.23);
    EXPECT_EQ(Math_F::IntRoundChina45ToDouble(12350, 10000, 2), 1.24);
}

TEST(Math_F, WritesTimes) {
    EXPECT_EQ(Math_F::OnDounbleToFormatTime_Minute(59), "00:59");
    // 3725 seconds are 1:02:05, and the minute form drops the hour; the hour form below drops
    // whole days, so 25 hours show as 01.
    EXPECT_EQ(Math_F::OnDounbleToFormatTime_Minute(3725), "02:05");
    EXPECT_EQ(Math_F::OnDounbleToFormatTime_Anhour(86399), "23:59:59");
    EXPECT_EQ(Math_F::OnDounbleToFormatTime_Anhour(90061), "01:01:01");

    constexpr std::int64_t Day = Clock::TicksPerDay, Second = Clock::TicksPerSecond;
    // With the offset of 480 minutes this is local midnight, where a full day remains, not zero.
    Clock::Step(730'000 * Day - 8 * 3600 * Second, 480);
    EXPECT_EQ(Math_F::GetRemainTime_ToRefreshTime(), 86'400'000);
    Clock::Step(730'000 * Day + 3600 * Second, 0);
    EXPECT_EQ(Math_F::OnDounbleToFormatTime_ToRefreshTime(), "23:00:00");
    std::int64_t stamp = Math_F::GetTimeStampL();
    // Halves go to the even second: with an even stamp, 0.5 stays at 0 and 1.5 goes to 2.
    for (auto [half, up] : {std::pair{0, 0}, {1, 0}, {2, 1}, {3, 2}}) {
        Clock::Step(730'000 * Day + 3600 * Second + half * Second / 2, 0);
        EXPECT_EQ(Math_F::GetTimeStampL(), stamp + up) << half << " half seconds later";
    }
}

TEST(Math_F, DrawsByWeight) {
    int drawn[3] = {};
    // The remainder keeps the index inside drawn whatever comes back. Weight 1 of 4 gives 1000 of
    // 4000 draws, and 150 is more than five standard deviations.
    for (int i = 0; i < 4000; ++i) ++drawn[Math_F::TableProbability({1.0f, 0.0f, 3.0f}) % 3];
    EXPECT_NEAR(drawn[0], 1000, 150);
    EXPECT_EQ(drawn[1], 0);
    int index = 5;
    // This form returns the drawn weight and puts its place into index; when all weights are zero
    // it returns -1 and leaves index alone.
    EXPECT_EQ(Math_F::TableProbability(std::vector{0, 7}, index), 7);
    EXPECT_EQ(index, 1);
    index = 5;
    EXPECT_EQ(Math_F::TableProbability(std::vector{0, 0}, index), -1);
    EXPECT_EQ(index, 5);
    std::vector<int> weights{9, 0};
    EXPECT_EQ(Math_F::TableProbability(&weights), 9);
    // The form that takes a pointer changes the caller's list: the drawn weight ends up last.
    EXPECT_EQ(weights, (std::vector{0, 9}));
}

TEST(Math_F, RandomTextsAreNeverForeseen) {
    std::set<std::string> seen;
    for (int i = 0; i < 100; ++i) {
        // The same seed before each text: were the texts drawn from the seeded generator, all 100
        // would be equal.
        Random::Seed(1);
        std::string text = Math_F::GetRandomStr(false, 6, 16);
        EXPECT_EQ(text.find_first_of("!~ "), std::string::npos);
        EXPECT_EQ(text.size(), Math_F::GetRandomStr(true, int(text.size())).size());
        seen.insert(text);
    }
    EXPECT_EQ(seen.size(), 100u);
    EXPECT_EQ(Math_F::GetRandomStr(false, 0), "");
}

TEST(Math_F, TellsTheShareOfBigAmounts) {
    struct {
        const char *up, *down;
        double share;
    } cases[] = {
        {"5", "10", 0.5},
        {"20", "10", 2},
        {"1234567", "1234567", 1},
        {"1234566", "1234567", 0.99},
        {"12345678", "1234567", 1},
        {"999999", "1000000", 0.99},
        {"99999", "10000000", 0.01},
        {"250000", "10000000", double(250 / 10000.0f)},
        {"0", "1000000", 0.01},
        {"100000", "25000000", 0.01},
    };
    // Small numbers are divided as they are, so 20 of 10 is 2. Big ones stay between 0.01 and 1,
    // and an unfinished amount stays at 0.99 at most. 250000 of 10000000 loses three digits on
    // both sides and is divided as float, so the expected value is written as 250 / 10000.0f.
    for (const auto& [up, down, share] : cases)
        EXPECT_DOUBLE_EQ(Math_F::BigPercent(up, down), share) << up << " of " << down;
    EXPECT_ANY_THROW(Math_F::BigPercent("", "10"));
    EXPECT_ANY_THROW(Math_F::BigPercent("1e5", "10"));
}

TEST(Math_F, MeasuresThePlane) {
    std::vector<Vector2> square{{0, 0}, {0, 1}, {1, 1}, {1, 0}};
    EXPECT_TRUE(Math_F::IsPointInPolygon({0.5f, 0.5f}, square));
    // A point on this edge counts as outside.
    EXPECT_FALSE(Math_F::IsPointInPolygon({1, 0.5f}, square));
    EXPECT_FALSE(Math_F::IsPointInPolygon({0.5f, 0.5f}, {}));
    Vector2 start, end;
    int idxStart, idxEnd;
    EXPECT_EQ(Math_F::GetClosestCrossPoint({0.5f, -0.25f}, square, start, idxStart, end, idxEnd),
              (Vector2{0.5f, 0}));
    // The nearest edge is the closing one, from the last point back to the first, so the indices
    // wrap.
    EXPECT_EQ(idxStart, 3);
    EXPECT_EQ(idxEnd, 0);
    // The distance is to the endless line; to the piece between the two points it would be about
    // 4.47.
    EXPECT_FLOAT_EQ(Math_F::PointToLineDistance2D({3, 4}, {0, 0}, {1, 0}), 4);
    EXPECT_EQ(Math_F::GetIntersectWithLineAndGround({0, 10, 0}, {0, -1, 1}), (Vector3{0, 0, 10}));
    // The points are about 0.87 apart, but no axis differs by more than the limit, which itself
    // still counts.
    EXPECT_TRUE(Math_F::Approximate3D({0, 0, 0}, {0.5f, 0.5f, 0.5f}, 0.5f)) << "each axis alone";
    EXPECT_FLOAT_EQ(Math_F::TwoDirYAngle({0, 0, 1}, {1, 0, 0}), 90);
}

TEST(Math_F, FindsThePlaceOnTheInterfaceOfAPointInTheWorld) {
    Ref<Camera> world = SceneObject::Create("world")->AddComponent<Camera>();
    Ref<Camera> interface = SceneObject::Create("interface")->AddComponent<Camera>();
    interface->Owner().SetPosition({100, 0, 0});
    interface->orthographicSize = 10;
    Ref<SceneObject> rect = SceneObject::Create("rect");
    rect->SetPosition({100, 0, 50});
    // The offsets 1 and 2 double in the interface camera's view and start from its x of 100; z 50
    // is that of the rect's plane.
    EXPECT_EQ(Math_F::WorldPosToUIPos({1, 2, 9}, world, interface, rect), (Vector3{102, 4, 50}));
    // Turned edge-on, the plane is parallel to the line of sight and gives no crossing, so z stays
    // 9.
    rect->SetForward({1, 0, 0});
    EXPECT_FLOAT_EQ(Math_F::WorldPosToUIPos({1, 2, 9}, world, interface, rect).z, 9)
        << "the plane does not show";
}

TEST(MinerBigInt, ShowsAmountsInShort) {
    auto power = [](int zeros) { return "1" + std::string(std::size_t(zeros), '0'); };
    std::pair<std::string, const char*> cases[] = {
        {"", "0"},
        {"0", "0"},
        {"999", "999"},
        {"1000", "1.00K"},
        {"1999", "1.99K"},
        {"123456", "123.45K"},
        {"1234567", "1.23M"},
        {std::string(15, '9'), "999.99T"},
        {power(15), "1.00aa"},
        {power(18), "1.00ab"},
        {power(90), "1.00az"},
        {power(93), "1.00ba"},
        {power(2042), "100.00zz"},
        {power(2043), "1.00aaa"},
        {power(2046), "1.00aab"},
    };
    // Digits are cut, so 1999 shows 1.99K. From 15 zeros on, each three zeros move the letters on
    // by one: az is 15 + 25 * 3 = 90, zz is 15 + 675 * 3 = 2040, and 2043 needs a third letter.
    for (const auto& [amount, shown] : cases) EXPECT_EQ(MinerBigInt::ToDisplay(amount), shown);
    EXPECT_EQ(MinerBigInt::ToDisplay(BigInt(-1500)), "-1.50K");
    EXPECT_EQ(MinerBigInt::ToDisplay(BigInt(0)), "0");
}

}

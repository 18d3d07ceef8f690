/*
 * Checks the conversion of amounts to short texts and back, then the helpers that turn directions
 * and angles. Both work on values alone, except for the last check, which compares two scene
 * objects.
 */
#include "framework/extend_tool.h"

#include <gtest/gtest.h>

namespace {

TEST(ExtendTool, RoundsAmountsAndReadsThemBack) {
    struct {
        const char* coin;
        int fixNum;
        const char* shown;
    } cases[] = {
        {"1500", 2, "1.50k"},
        {"1999", 2, "2.00k"},
        {"999", 2, "999"},
        {"-1500", 2, "-1500"},
        {"5/2", 2, "3"},
        {"200000000000000000000000000", 1, "2.0ae"},
        {"50000000000000000000000000", 1, "50.0ad"},
        {"1000000", 0, "1m"},
    };
    // Amounts round half up, so 2.5 gives 3 and 1999 gives 2.00k; below a thousand fixNum adds no
    // decimals, and negative amounts stay unshortened.
    for (const auto& [coin, fixNum, shown] : cases)
        EXPECT_EQ(ExtendTool::GetFormatCoin(Decimal(coin), fixNum), shown) << coin;

    EXPECT_EQ(ExtendTool::FormatUnitToNumber("1.5k"), 1500);
    EXPECT_EQ(ExtendTool::FormatUnitToNumber("2ab"), Decimal("2000000000000000000"));
    EXPECT_EQ(ExtendTool::FormatUnitToNumber("42"), 42);
    EXPECT_EQ(ExtendTool::FormatUnitToNumber("0.25"), Decimal(1, 4));
    EXPECT_ANY_THROW(ExtendTool::FormatUnitToNumber("k"));
    EXPECT_ANY_THROW(ExtendTool::FormatUnitToNumber("ten"));

    std::string text;
    ExtendTool::FormatCoin(text, 1500, 1, "/s", 1);
    EXPECT_EQ(text, "1.5k/s");
    // A distance is cut, not rounded: 12.9 gives 12, and the 2 adds no decimals.
    ExtendTool::FormatDistance(text, 12.9f, 2);
    EXPECT_EQ(text, "12m");
}

TEST(ExtendTool, TurnsDirections) {
    EXPECT_EQ(ExtendTool::AngleToForward({0, 90, 0}), (Vector3{1, 0, 0}));
    EXPECT_EQ(ExtendTool::ForwardToAngle({}), (Vector3{}));
    EXPECT_EQ(ExtendTool::ForwardRotateAngle({0, 0, 2}, -90, {0, 1, 0}), (Vector3{-1, 0, 0}));
    // 180 itself stays, while 190 wraps to -170.
    EXPECT_EQ(ExtendTool::AngleBetween180({190, 180, -10}), (Vector3{-170, 180, -10}));
    EXPECT_EQ(ExtendTool::AngleTo360({190, 0, -10}), (Vector3{190, 0, 350}));
    Ref<SceneObject> me = SceneObject::Create("me"), other = SceneObject::Create("other");
    other->SetPosition({5, 0, 1});
    // Only the side counts, not a narrow view: the other is about 79 degrees off the forward axis.
    EXPECT_TRUE(ExtendTool::CheckInFrontOfMe(me, other));
    EXPECT_FALSE(ExtendTool::CheckInFrontOfMe(other, me));
}

}

/*
 * Checks the routes that visitors and cars follow. A shared manager keeps lists of points by name
 * and gives them out forwards or backwards, and the car park code joins such lists with computed
 * points into the routes of one space. Holders of a route share its points, so a shift reaches
 * them all. The car park tests call AddZooPaths first, because their routes are built from the
 * names it adds.
 */
#include "game/zoo/zoo_paths.h"

#include "game/zoo/ground_parking_paths.h"

#include <gtest/gtest.h>

using namespace Game::Path::StraightLine;
using Points = std::vector<Vector3>;
using Spaces = GroundParingSpacePathManager;

namespace {

// Space idx turns off at front + apart * idx along x and lies aside from there along z: space 5
// turns off at 8 + 5 * 5 = 33.
constexpr float front = 8, apart = 5, aside = 7;  // of the spaces of the car park

TEST(ZooPaths, AreSharedByAllWhoGoAlongThem) {
    PathManager& paths = *PathManager::GetInstance();
    const Points way{
        {-7.5f, 0, 17.6f}, {-8.2f, 0, 10.55f}, {-11.05f, 0, 10.55f}, {-11.11f, 0, 6.64f}};
    EXPECT_EQ(*paths.GetPath("1000_1001", false), way);
    EXPECT_EQ(*paths.GetPath("1000_1001", true), Points(way.rbegin(), way.rend()));
    // Asked again after the way back, to show that reversing leaves the stored points in their
    // order.
    EXPECT_EQ(*paths.GetPath("1000_1001", false), way);
    EXPECT_EQ(paths.GetPath("path_touristcar_into", false), nullptr) << "comes with the zoo";
    EXPECT_EQ(paths.GetPath("path_touristcar_into", true), nullptr);
    EXPECT_ANY_THROW(paths.AddPath("1000_1001", way));

    const PathPosList there = paths.GetPath("1005_1080", false);
    const PathPosList back = paths.GetPathBack("1005_1080");
    // Both lists were fetched before the shift, so the checks below show that it changes the
    // points in place, in both directions.
    EXPECT_TRUE(paths.ModifyPath("1005_1080", {1, 0, 0}));
    EXPECT_EQ(there->front(), (Vector3{-5.2f, 0, 6.04f}));
    EXPECT_EQ(back->back(), there->front());
    Vector3 pos;
    EXPECT_TRUE(paths.GetPathFirstPos("1005_1080", pos));
    EXPECT_EQ(pos, there->front());
    EXPECT_TRUE(paths.GetPathLastPos("1005_1080", pos));
    EXPECT_EQ(pos, there->back());

    // An empty path may be added, but it has no ends and is answered like an unknown name: false,
    // with the output left as it was.
    paths.AddPath("nowhere", {});
    for (const char* name : {"nowhere", "unknown"}) {
        EXPECT_FALSE(paths.GetPathFirstPos(name, pos)) << name;
        EXPECT_FALSE(paths.GetPathLastPos(name, pos)) << name;
        EXPECT_FALSE(paths.ModifyPath(name, {1, 0, 0})) << name;
    }
    EXPECT_EQ(pos, there->back()) << "untouched";
}

TEST(ZooPaths, LeadIntoEverySpaceAndOutAgain) {
    Game::AddZooPaths();
    // AddPath throws on a name that is taken, so a second call has to get by without adding the
    // names again.
    Game::AddZooPaths();
    auto named = [](const char* name) { return *PathManager::GetInstance()->GetPath(name, false); };
    // Index 2 is the same number that the generators get as their first argument below.
    const Vector3 lane = named("path_touristcar_intoupline").at(2);
    const Vector3 watch = named("path_tourist_intoupline").at(2);
    // Space 0 shows the bare front distance, space 5 the multiple of apart.
    for (int idx : {0, 5}) {
        const Vector3 turnOff = lane + Vector3{front + apart * float(idx), 0, 0};
        const Vector3 space = turnOff + Vector3{0, 0, -aside};
        const Vector3 turnPlace = turnOff - Vector3{4, 0, 0};

        Points in = named("path_touristcar_intoup1");
        in.insert(in.end(), {lane, turnOff, space});
        EXPECT_EQ(*Spaces::GenInPath(2, idx, front, apart, aside, -1), in);
        EXPECT_EQ(*CalcPathManager::GenInGroundParkingSpacePath(2, idx, front, apart, aside, -1),
                  in);
        // Only the last two points of the way in count. The car backs from the space to the
        // turn-off and 4 further towards the entrance.
        EXPECT_EQ(*Spaces::GenReversePath(in), (Points{space, turnOff, turnPlace}));

        // The way out begins where the reversing ends, so the car does not jump.
        Points out{turnPlace, named("path_touristcar_outupline").at(2)};
        for (Vector3 point : named("path_touristcar_outline")) out.push_back(point);
        EXPECT_EQ(*Spaces::GenOutPath(2, idx), out);

        EXPECT_EQ(*Spaces::GenObservePath(2, idx), (Points{turnOff, watch}));
        EXPECT_EQ(*Spaces::GenVisitorBackPath(2, idx),
                  (Points{named("path_touristwalk_ground").back(), watch, turnOff}));
    }
}

TEST(ZooPaths, CarsBackOutRoundTheCornerThatTheyCameBy) {
    // One corner, at x = 20, with radius 3: the arc runs from 17 on the first leg to z = 3 on the
    // second. Backing out swaps these ends and turns the other way about the same centre.
    const CtrList in = Spaces::GenRAC({{0, 0, 0}, {20, 0, 0}, {20, 0, 10}}, 3);
    ASSERT_EQ(in->size(), 1u);
    const CtrList back = Spaces::GenBackRac(in);
    ASSERT_EQ(back->size(), 1u);
    EXPECT_EQ(back->at(0).backPos, (Vector3{20, 0, 3}));
    EXPECT_EQ(back->at(0).forwardPos, (Vector3{17, 0, 0}));
    EXPECT_EQ(back->at(0).turnOrg, in->at(0).turnOrg);
    EXPECT_EQ(back->at(0).turnSign, -in->at(0).turnSign);
    EXPECT_TRUE(Spaces::GenRAC({{0, 0, 0}, {20, 0, 0}}, 3)->empty());
}

TEST(ZooPaths, OfASpaceAreKeptForItsNextCar) {
    Game::AddZooPaths();
    Spaces& spaces = *Spaces::GetInstance();
    GroundParingSpacePathUnit& unit = spaces.GetPathUnit(0, 3);
    EXPECT_FALSE(Spaces::IsExist(unit.inPath));
    EXPECT_FALSE(Spaces::IsExist(unit.inPathRac));
    EXPECT_EQ(&spaces.GetPathUnit(0, 3), &unit);
    // These compare the lists themselves, not their points: the second call must return the one
    // that was kept.
    EXPECT_EQ(spaces.EntryObservePath(0, 3), spaces.EntryObservePath(0, 3));
    EXPECT_EQ(spaces.VisitorBackPath(0, 3), unit.visitorBackPath);

    const PathPosList path = Spaces::GenObservePath(0, 0);
    const CtrList rac = Spaces::GenRAC(*path, 3);
    using Type = GroundParingSpacePathType;
    // Eight types for eight fields, five of points and three of arcs, so after the loop no field
    // is left unfilled. Type 8 is the first without a field.
    for (int type = 0; type < 8; ++type) Spaces::AddPath(Type(type), unit, path, rac);
    for (const PathPosList& kept : {unit.inPath, unit.entryObservePath, unit.inPathReverse,
                                    unit.outPath, unit.visitorBackPath})
        EXPECT_EQ(kept, path);
    for (const CtrList& kept : {unit.inPathRac, unit.inPathBackRac, unit.outPathRac})
        EXPECT_EQ(kept, rac);
    try {
        Spaces::AddPath(Type(8), unit, path, rac);
        ADD_FAILURE();
    } catch (const std::exception& error) {
        EXPECT_STREQ(error.what(), "地面停车场路径单元不支持这种路8");
    }
}

}

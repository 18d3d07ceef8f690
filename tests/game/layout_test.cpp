/*
 * Checks the paths and places of seven bath centres against fixed numbers, against each other and
 * against the scenes. A path is found by centre and name, such as 1003_in_0, and places by centre
 * and building number. The first tests compare these tables with expected counts and coordinates.
 * Later ones open each scene, switch it to its built state and look for objects, tap targets and
 * walls. The last ones set the played centre in the shared player data, query both managers, add
 * entries twice and load templates. The managers are shared by the tests, so centres 0 to 6 must
 * keep their entries.
 */
#include "game/bath/bath_scene_tags.h"
#include "game/bath/paths/scene_path_manager.h"
#include "game/bath/positions/bath_editor_helper.h"
#include "game/bath/positions/little_zoo_pos.h"
#include "game/bath/positions/scene_buildin_pos_manager.h"
#include "game/core/bath_player_data.h"
#include "game/core/global_data_manager.h"
#include "platform/assets.h"
#include "platform/camera.h"
#include "platform/effects.h"
#include "platform/ground.h"
#include "platform/log.h"
#include "platform/text.h"
#include "tables/bath/bath_buildup.h"
#include "tables/bath/bath_scene.h"
#include "tables/bath/bath_scenebuild.h"
#include "tests/game/crossing.h"

#include <algorithm>
#include <gtest/gtest.h>
#include <map>
#include <set>

// The rules that the layout of the bath centres keeps. Whoever changes a floor plan sees here what
// bathers, queues or tables would miss.
namespace {

using Game::SceneBuildinPosManager;
using Game::Path::StraightLine::ScenePathManager;
using Points = std::vector<Vector3>;

// Centres are numbered from 0 to 6; 7 serves below as a centre that does not exist.
constexpr int SceneCount = 7;
// Must match the 1080 paths, the casher objects and the visit places of building 1080. Centre 0
// has 4 counters, for instance, so its last way in is 1080_in_3.
constexpr int Counters[SceneCount] = {4, 6, 7, 8, 8, 8, 8};

const auto& Paths(int scene) { return ScenePathManager::GetInstance()->paths.At(scene); }
const Points& Path(int scene, const std::string& name) { return *Paths(scene).At(name).there; }

const auto& Places(int scene) {
    return SceneBuildinPosManager::GetInstance()->littleZooBuildinPosMap.At(scene);
}

// A centre offers its own services and those of the centres before it. Centre 0 gets four of them,
// centre 6 eleven.
std::vector<int> Services(int scene) {
    std::vector<int> services;
    for (const auto& [key, row] : Config::bath_buildupConfig::getInstace().AllData)
        if (row.scene <= scene) services.push_back(std::stoi(key));
    return services;
}

// Compares without tolerance, so a coordinate that moves by a thousandth counts as a change.
bool IsSame(Vector3 a, Vector3 b) { return a.x == b.x && a.y == b.y && a.z == b.z; }
// With both ends given, std::equal compares the lengths too: a list differs from a longer one that
// starts alike, and two empty lists are the same.
bool IsSame(const Points& a, const Points& b) {
    return std::equal(a.begin(), a.end(), b.begin(), b.end(),
                      [](Vector3 p, Vector3 q) { return IsSame(p, q); });
}

float Distance(Vector3 a, Vector3 b) { return (a - b).Length(); }

// Points on the ground, as x and z in turn.
Points Ground(const std::vector<float>& coordinates) {
    Points points;
    // The index stands on the z of a pair, so a last x without its z is left out: three numbers
    // give one point.
    for (std::size_t i = 1; i < coordinates.size(); i += 2)
        points.push_back({coordinates[i - 1], 0, coordinates[i]});
    return points;
}

// What points span: least and largest x, least and largest z.
struct Span {
    // The bounds start inside out, so the first point added sets all four.
    float west = 1e9f, east = -1e9f, south = 1e9f, north = -1e9f;

    void Add(const Points& points) {
        for (Vector3 point : points) {
            // The span has no height, so this is where each point is held to the ground.
            EXPECT_EQ(point.y, 0);
            west = std::min(west, point.x);
            east = std::max(east, point.x);
            south = std::min(south, point.z);
            north = std::max(north, point.z);
        }
    }
    // Exact comparison works here because the bounds are coordinates taken over unchanged, not
    // results of a calculation.
    friend bool operator==(const Span&, const Span&) = default;
};

// Lets GoogleTest print the four bounds when a comparison of spans fails.
std::ostream& operator<<(std::ostream& out, const Span& span) {
    return out << span.west << " " << span.east << " " << span.south << " " << span.north;
}

// Builds the set of names a centre must have and compares it with the names found, which shows
// missing as well as surplus paths. For centre 0 that makes 5 fixed names, 40 for the seats of
// four services, 8 for four counters and 15 links among six nodes: the 68 paths that the next test
// expects.
TEST(Layout, EveryWayHasAPath) {
    for (int scene = 0; scene < SceneCount; ++scene) {
        std::set<std::string> names = {"1000_1001", "1000_1001_sp", "1000_1005", "1001_1002",
                                       "1005_1080"};
        std::vector<int> nodes = Services(scene);
        for (int service : nodes)
            for (int seat = 0; seat < 5; ++seat) {
                names.insert(Format("{0}_in_{1}", service, seat));
                names.insert(Format("{0}_out_{1}", service, seat));
            }
        for (int counter = 0; counter < Counters[scene]; ++counter) {
            names.insert(Format("1080_in_{0}", counter));
            names.insert(Format("1080_out_{0}", counter));
        }
        // These two join only now, since they take part in the links but have no ways to seats.
        nodes.insert(nodes.end(), {1002, 1005});
        // Each pair gets one name with the smaller number first: 1003_1005 is asked for, 1005_1003
        // is not. The nodes need no order for this.
        for (int a : nodes)
            for (int b : nodes)
                if (a < b) names.insert(Format("{0}_{1}", a, b));

        std::set<std::string> found;
        for (const auto& [name, way] : Paths(scene)) found.insert(name);
        EXPECT_EQ(found, names) << "scene " << scene;
    }
}

TEST(Layout, PathsHaveTheirSizes) {
    struct {
        std::size_t paths, points, fewest, most;
        Span span;
    } scenes[SceneCount] = {
        {68, 236, 1, 8, {-11.11f, 7.03f, -13.18f, 19.43f}},
        {105, 340, 2, 7, {-16.12f, 13.78f, -34.01f, 17.02f}},
        {125, 475, 2, 10, {-18.706f, 31.981f, -49.75f, 33.8f}},
        {146, 575, 2, 9, {-23.8f, 29.772f, -47.312f, 33.8f}},
        {166, 710, 2, 10, {-16.4f, 32.79f, -59.24f, 24.18f}},
        {187, 789, 2, 10, {-16.4f, 32.79f, -59.24f, 24.18f}},
        {209, 892, 2, 10, {-25.25f, 32.79f, -59.24f, 24.18f}},
    };
    for (int scene = 0; scene < SceneCount; ++scene) {
        SCOPED_TRACE(scene);
        // The least count starts above that of the longest path, which has ten points, so the
        // first path lowers it. Centre 0 goes down to 1 because its 1002_1003 is a single point.
        std::size_t points = 0, fewest = 100, most = 0;
        Span span;
        for (const auto& [name, way] : Paths(scene)) {
            points += way.there->size();
            fewest = std::min(fewest, way.there->size());
            most = std::max(most, way.there->size());
            span.Add(*way.there);
        }
        EXPECT_EQ(Paths(scene).size(), scenes[scene].paths);
        EXPECT_EQ(points, scenes[scene].points);
        EXPECT_EQ(fewest, scenes[scene].fewest);
        EXPECT_EQ(most, scenes[scene].most);
        EXPECT_EQ(span, scenes[scene].span);
    }
}

// The three largest centres share their layout: what the smaller has, the larger has too.
TEST(Layout, LargestCentresShareTheirPaths) {
    // The counts of a row belong to the buildings that follow its number one by one. The seventh
    // count of 1004 is thus for 1011: i is 6, 1004 + 1 + 6 gives 1004_1011, and that path has five
    // points.
    const std::vector<std::pair<int, std::vector<std::size_t>>> links = {
        {1002, {2, 5, 6, 4, 6, 5, 7, 6, 8, 8, 6, 7}},  // to 1003, 1004 and so on
        {1003, {5, 6, 4, 6, 5, 7, 6, 8, 8, 6, 7}},
        {1004, {7, 2, 3, 2, 4, 3, 5, 6, 3, 4}},
        {1005, {6, 8, 7, 9, 8, 10, 10, 8, 9}},
        {1006, {3, 2, 4, 3, 5, 6, 3, 4}},
        {1007, {3, 5, 4, 6, 6, 3, 5}},
        {1008, {4, 2, 5, 5, 2, 3}},
        {1009, {5, 5, 5, 4, 6}},
        {1010, {6, 6, 3, 3}},
        {1011, {3, 4, 6}},
        {1012, {5, 7}},
        {1013, {4}},
    };
    for (const auto& [from, counts] : links)
        for (std::size_t i = 0; i < counts.size(); ++i) {
            std::string name = Format("{0}_{1}", from, from + 1 + int(i));
            EXPECT_EQ(Path(6, name).size(), counts[i]) << name;
        }
    // One count per seat, which holds for the way in and the way out alike.
    const std::vector<std::pair<int, std::vector<std::size_t>>> seats = {
        {1003, {2, 2, 2, 2, 2}}, {1004, {2, 2, 4, 4, 4}}, {1006, {3, 4, 3, 4, 4}},
        {1007, {4, 3, 5, 4, 3}}, {1008, {4, 4, 4, 4, 4}}, {1009, {2, 3, 3, 3, 3}},
        {1010, {4, 3, 4, 3, 4}}, {1011, {3, 4, 4, 4, 4}}, {1012, {7, 7, 7, 7, 7}},
        {1013, {3, 3, 3, 3, 4}}, {1014, {3, 4, 4, 4, 4}},
    };
    for (const auto& [service, counts] : seats)
        for (int seat = 0; seat < 5; ++seat) {
            std::size_t count = counts[std::size_t(seat)];
            EXPECT_EQ(Path(6, Format("{0}_in_{1}", service, seat)).size(), count) << service;
            EXPECT_EQ(Path(6, Format("{0}_out_{1}", service, seat)).size(), count) << service;
        }
    // Centre 4 is compared with 5 and 5 with 6, so the counts checked above for centre 6 hold for
    // the paths of centre 4, too. Paths that only the larger centre has are not compared.
    for (int scene : {4, 5})
        for (const auto& [name, way] : Paths(scene))
            EXPECT_TRUE(IsSame(*way.there, Path(scene + 1, name))) << scene << " " << name;
}

// Holds chosen paths to their exact coordinates, because counts and spans would not notice a point
// that moves inside them.
TEST(Layout, PathsKeepTheirPoints) {
    struct {
        int scene;
        const char* name;
        std::vector<float> points;
    } rows[] = {
        {0,
         "1000_1001",
         {-8.48f, 19.42f, -8.1f, 17.6f, -7.55f, 12.16f, -8.86f, 9.55f, -11.05f, 8.76f, -11.11f,
          6.63f}},
        {0, "1000_1001_sp", {-11.05f, 8.76f, -11.11f, 6.64f}},
        {0,
         "1080_out_0",
         {-5.6f, 11.926f, -7.95f, 13.02f, -7.95f, 17.57f, -7.34f, 19.43f, -2.44f, 18.22f, 7.03f,
          18.22f}},
        {0,
         "1000_1005",
         {7.03f, 18.22f, -2.44f, 18.22f, -7.34f, 19.43f, -7.95f, 17.57f, -7.95f, 13.02f, -6.486f,
          8.82f, -4.49f, 8.34f, -4.49f, 6.37f}},
        {0, "1002_1003", {-8.39f, -4.22f}},
        {0, "1003_in_0", {-5.08f, -5.57f, -4.09f, -6.53f}},
        {0, "1003_out_0", {-4.67f, -6.06f, -7.37f, -4.8f}},
        {2, "1000_1001_sp", {-8.61f, -0.72f, -8.61f, -4.05f, -6.54f, -4.39f}},
        {3,
         "1010_in_4",
         {-23.61f, -25.46f, -22.46f, -28.02f, -20.13f, -28.02f, -20.13f, -31.33f, -18.507f,
          -32.82f}},
        {5, "1013_in_0", {6.51f, -57.44f, 2.14f, -57.45f, 1.85f, -54.09f}},
        {6,
         "1000_1001",
         {-16.4f, 24.18f, -6.1f, 20.02f, -6.430001f, 4.03f, -8.8f, -1.3f, -5.8f, -7.1f, -5.85f,
          -10.909f}},
        {6, "1000_1001_sp", {-5.8f, -7.1f, -5.85f, -10.909f}},
        {6, "1002_1003", {-2.42f, -21.46f, -6.17f, -23.27f}},
        {6, "1003_in_0", {-6.22f, -23.28f, -5.41f, -24.9f}},
        {6, "1003_out_0", {-5.41f, -24.9f, -3.71f, -23.28f}},
        {6, "1080_out_0", {3.08f, 0.86f, -6.4f, 3.8f, -6.1f, 17.6f, 3.1f, 20.4f, 13.8f, 20.6f}},
        {6,
         "1004_1011",
         {9.679999f, -6.672f, 9.1f, -25.15f, 19.23f, -25.33f, 19.43f, -31.19f, 19.43f, -31.19f}},
    };
    for (const auto& row : rows)
        EXPECT_TRUE(IsSame(Path(row.scene, row.name), Ground(row.points)))
            << row.scene << " " << row.name;
    EXPECT_TRUE(IsSame(Path(6, "1000_1005").front(), {13.9f, 0, 20.8f}));

    // In centre 1 the short way starts beside the last but one point of the long way, not on it: z
    // is 8.23 against 8.49.
    const Points& wayIn = Path(1, "1000_1001");
    EXPECT_TRUE(IsSame(wayIn[wayIn.size() - 2], {-10.78f, 0, 8.49f}));
    EXPECT_TRUE(IsSame(Path(1, "1000_1001_sp").front(), {-10.78f, 0, 8.23f}));
    // From centre 3 on, the short way is exactly the last two points of the long one. Earlier
    // centres cannot be held to this: in centre 0 the two end at z 6.64 and 6.63, and in centre 2
    // the short way has three points.
    for (int scene : {3, 4, 5, 6}) {
        const Points& whole = Path(scene, "1000_1001");
        EXPECT_TRUE(IsSame(Path(scene, "1000_1001_sp"), {whole.end() - 2, whole.end()})) << scene;
    }
}

// Checks that whoever finishes one path stands where the next begins, within a distance allowed
// for each case. An allowance of 0 means the very same point.
TEST(Layout, PathsJoin) {
    for (int scene = 0; scene < SceneCount; ++scene) {
        SCOPED_TRACE(scene);
        std::vector<int> services = Services(scene);
        // The links from 1002 must share their first point, and that of 1002_1003 is the measure
        // for the rest.
        Vector3 byThePool = Path(scene, "1002_1003").front();
        EXPECT_TRUE(IsSame(Path(scene, "1002_1005").front(), byThePool));
        for (int service : services) {
            SCOPED_TRACE(service);
            // Seat 0 sets the entrance and the exit of the whole service; the other seats are
            // measured against it.
            Vector3 entrance = Path(scene, Format("{0}_in_0", service)).front();
            Vector3 exit = Path(scene, Format("{0}_out_0", service)).back();
            EXPECT_TRUE(IsSame(Path(scene, Format("1002_{0}", service)).front(), byThePool));
            for (int seat = 0; seat < 5; ++seat) {
                const Points& in = Path(scene, Format("{0}_in_{1}", service, seat));
                const Points& out = Path(scene, Format("{0}_out_{1}", service, seat));
                EXPECT_TRUE(IsSame(in.front(), entrance));
                EXPECT_LE(Distance(out.back(), exit), service == 1003 ? 0.08f : 0);
                // In centre 0 the first way into 1003 ends at -4.09, -6.53 and the way out starts
                // at -4.67, -6.06. That is 0.58 by 0.47, or about 0.747, just within the 0.75
                // allowed for this seat alone.
                bool isDrawnByHand = scene == 0 && service == 1003 && seat == 0;
                EXPECT_LE(Distance(in.back(), out.front()), isDrawnByHand ? 0.75f : 0);
                // From centre 3 on, a way out is the way in walked backwards, except at 1003.
                // Whoever changes one has to change the other.
                if (scene >= 3 && service != 1003) {
                    EXPECT_TRUE(IsSame({in.rbegin(), in.rend()}, out));
                }
            }
            for (int other : services) {
                // Links are named with the smaller number first, so the other half of the pairs
                // would ask for names that do not exist.
                if (other <= service) continue;
                const Points& link = Path(scene, Format("{0}_{1}", service, other));
                Vector3 next = Path(scene, Format("{0}_in_0", other)).front();
                // In the second centre, who comes from the restaurant starts further on.
                EXPECT_LE(Distance(link.front(), exit), scene == 1 ? 2.74f : 0.6f) << other;
                EXPECT_LE(Distance(link.back(), next), 0.3f) << other;
            }
        }
        // Only counter 1 is measured: the gap between the end of its way in and the start of its
        // way out.
        float tail = Distance(Path(scene, "1080_in_1").back(), Path(scene, "1080_out_1").front());
        EXPECT_NEAR(tail, scene == 1 ? 2.5f : 1.45f, 0.01f);
        // With a long way from the changing room the fifteen places in the pool run out.
        const Points& toPool = Path(scene, "1001_1002");
        // Measured straight between the ends, so bends in the path do not count towards the 4.
        EXPECT_LT(Distance(toPool.front(), toPool.back()), 4);
    }
    // People on their way out through the shower leave it at four places.
    std::set<std::pair<float, float>> ends;
    // The set merges equal ends, so five seats with four ends mean that two seats share one. By
    // the check above, no end lies further than 0.08 from that of seat 0.
    for (int seat = 0; seat < 5; ++seat) {
        Vector3 end = Path(6, Format("1003_out_{0}", seat)).back();
        ends.emplace(end.x, end.z);
    }
    EXPECT_EQ(ends.size(), 4u);
}

// Counts the points of each list by building, so a missing building, a surplus one and a list of
// the wrong length all fail the same comparison. Centre 0 adds up as 10 for 1001, 30 for 1002, 66
// for 1005, 1 for 1079, 14 for 1080, 19 for 1003 and 24 for each of three other services: 212.
TEST(Layout, EveryBuildingHasItsPlaces) {
    using Sizes = std::vector<std::size_t>;
    // The three sizes stand for visit, wait and animal places, in the order in which the loop
    // below pushes them.
    const Sizes counters[SceneCount] = {{4, 6, 4}, {6, 7, 6}, {7, 7, 7}, {8, 7, 8},
                                        {8, 7, 8}, {8, 7, 8}, {8, 7, 8}};
    const std::size_t points[SceneCount] = {212, 266, 292, 318, 342, 366, 390};
    // Building 1005 gets a span of its own, because its points reach north to 81.7 and would hide
    // the limit of 12.021 that holds for the others. Both spans gather points over all seven
    // centres.
    Span unread, span;
    for (int scene = 0; scene < SceneCount; ++scene) {
        SCOPED_TRACE(scene);
        std::map<int, Sizes> expected = {{1001, {1, 9, scene ? 1u : 0u}},
                                         {1002, {15, 0, 15}},
                                         {1005, {21, 20, 25}},
                                         {1079, {0, 0, 1}},
                                         {1080, counters[scene]}};
        for (int service : Services(scene)) expected[service] = {service == 1003 ? 5u : 10u, 9, 5};
        std::map<int, Sizes> found;
        std::size_t count = 0;
        for (const auto& [building, places] : Places(scene)) {
            // A record repeats the number under which it is filed, and the two must agree.
            EXPECT_EQ(places.LittleZooID, building);
            for (const Points* list :
                 {&places.visitPosList, &places.waitPosList, &places.animalPosList}) {
                found[building].push_back(list->size());
                count += list->size();
                (building == 1005 ? unread : span).Add(*list);
            }
        }
        EXPECT_EQ(found, expected);
        EXPECT_EQ(count, points[scene]);
    }
    EXPECT_EQ(unread.south, 14.12f);
    EXPECT_EQ(unread.north, 81.7f);
    EXPECT_EQ(span, (Span{-26.44f, 31.822f, -58.71f, 12.021f}));
}

TEST(Layout, PlacesKeepTheirPoints) {
    const auto& counters = Places(6).At(1080);
    EXPECT_TRUE(IsSame(counters.visitPosList, Ground({3.24f, 0.94f, 3.24f, 0.212f, 3.231f, -0.543f,
                                                      3.231f, -1.294f, 3.202f, -1.983f, 3.176f,
                                                      -2.679f, 3.176f, -3.439f, 3.176f, -4.199f})));
    // Visit and animal places of a counter belong together by index: the first pair lies at z 0.94
    // and 0.91, with the animal place about 1.66 further east.
    EXPECT_TRUE(
        IsSame(counters.animalPosList,
               Ground({4.896f, 0.91f, 4.863f, 0.201f, 4.879f, -0.525f, 4.865f, -1.262f, 4.844f,
                       -2.009f, 4.848f, -2.734f, 4.883f, -3.432f, 4.883f, -4.179f})));
    EXPECT_TRUE(IsSame(counters.waitPosList,
                       Ground({-6.51f, -1.76f, -2.39f, 0.68f, -10.29f, 0.08f, -6.46f, 2.83f, -2.09f,
                               -3.9f, -0.47f, -1.69f, -9.57f, -3.19f})));
    EXPECT_TRUE(IsSame(
        Places(6).At(1004).visitPosList,
        Ground({17.35f, -9.47f, 20.74f, -9.53f, 13.98f, -5.84f, 17.36f, -5.911f, 20.71f, -5.882f,
                16.07f, -9.55f, 19.46f, -9.53f, 12.69f, -5.86f, 15.95f, -5.92f,  19.37f, -5.92f})));
    const auto& showers = Places(6).At(1003);
    // At 1003 both lists agree point by point, so one cannot be moved without the other.
    EXPECT_TRUE(IsSame(showers.visitPosList, showers.animalPosList));
    EXPECT_TRUE(IsSame(showers.visitPosList.front(), {-5.467f, 0, -25.574f}));
    EXPECT_TRUE(IsSame(showers.visitPosList.back(), {-14.31f, 0, -25.583f}));
    const auto& changing = Places(6).At(1001);
    EXPECT_TRUE(IsSame(changing.visitPosList, Ground({-5.94f, -11.02f})));
    EXPECT_TRUE(IsSame(changing.waitPosList.front(), {-5.9f, 0, -10.49f}));
    EXPECT_TRUE(IsSame(changing.waitPosList.back(), {-5.6f, 0, -6.53f}));
    EXPECT_TRUE(IsSame(Places(6).At(1079).animalPosList, Ground({2.95f, -23.474f})));
}

// Ties the two tables together: the end of way k must lie near visit place k. In centre 6 the
// first way into 1003 ends at -5.41, -24.9 and the first visit place is -5.467, -25.574, about
// 0.68 apart.
TEST(Layout, BathersArriveWhereTheyAreServed) {
    for (int scene = 0; scene < SceneCount; ++scene) {
        std::vector<int> buildings = Services(scene);
        buildings.push_back(1080);
        // A service is checked for its five seats only, although all but 1003 have ten visit
        // places.
        for (int building : buildings)
            for (int k = 0; k < (building == 1080 ? Counters[scene] : 5); ++k) {
                Vector3 end = Path(scene, Format("{0}_in_{1}", building, k)).back();
                Vector3 place = Places(scene).At(building).visitPosList[std::size_t(k)];
                bool isFar = scene == 1 && building == 1080;
                EXPECT_LE(Distance(end, place), isFar ? 2.5f : 1.5f) << scene << " " << building;
            }
    }
}

// Compares each of the centres 1 to 4 with all smaller ones, not just with its neighbour, so a
// floor plan copied from any of them is noticed.
TEST(Layout, CentresDiffer) {
    for (int scene = 1; scene <= 4; ++scene)
        for (int other = 0; other < scene; ++other) {
            for (const auto& [name, way] : Paths(other)) {
                EXPECT_FALSE(IsSame(*way.there, Path(scene, name))) << scene << " " << name;
            }
            for (const auto& [building, places] : Places(other)) {
                const auto& others = Places(scene).At(building);
                for (auto list : {&Game::LittleZooBuildinPos::visitPosList,
                                  &Game::LittleZooBuildinPos::waitPosList,
                                  &Game::LittleZooBuildinPos::animalPosList}) {
                    // Two empty lists count as the same, as with the wait places of 1002, and are
                    // let through here. The lists of 1005, on the other hand, must be alike in all
                    // these centres.
                    bool isNone = (places.*list).empty() && (others.*list).empty();
                    EXPECT_EQ(IsSame(places.*list, others.*list), isNone || building == 1005)
                        << scene << " " << other << " " << building;
                }
            }
        }
    // The largest three share their places, too, but for the pool and the red packets.
    for (int scene : {4, 5})
        for (const auto& [building, places] : Places(scene)) {
            const auto& next = Places(scene + 1).At(building);
            bool hasOwnPool = scene == 4 && building == 1002;
            // Comparing with a bool demands both directions: lists must be the same where no
            // exception is named and must differ where one is. An exception that no longer holds
            // therefore fails as well.
            EXPECT_EQ(IsSame(places.visitPosList, next.visitPosList), !hasOwnPool) << building;
            EXPECT_EQ(IsSame(places.animalPosList, next.animalPosList), !hasOwnPool) << building;
            EXPECT_EQ(IsSame(places.waitPosList, next.waitPosList), building != 1080) << building;
        }
}

// Opens a centre; everything in it is switched on.
void Load(int scene) {
    // Frames are run until the load reports that it is done, so callers can look up objects right
    // after the call.
    auto load = SceneFiles::Load(Config::bath_sceneConfig::getInstace().getCell(scene)->resname);
    while (!load->Done()) Scenes::Frame(0.016f);
}

// Collects names from the tables first and then looks each up in the opened scene, so an object
// renamed on one side only is reported by name.
TEST(Layout, ScenesHoldWhatTheTablesName) {
    for (int scene = 0; scene < SceneCount; ++scene) {
        Load(scene);
        std::vector<std::string> names = {"Camera", "s01_qian", "jishupai_01/bit_0",
                                          "jishupai_01/bit_1", "jishupai_01/bit_2"};
        for (int counter = 0; counter < Counters[scene]; ++counter)
            names.push_back(Format("casher_{0}", counter));
        for (const auto& [key, row] : Config::bath_buildupConfig::getInstace().AllData) {
            // A row of this table counts for its own centre and all later ones, whereas a row of
            // the scenebuild table below counts for one centre only.
            if (row.scene > scene) continue;
            for (int seat = 0; seat < 5; ++seat) {
                names.push_back(row.create_npc + std::to_string(seat));
                if (!row.service_npc.empty())
                    names.push_back(row.service_npc + std::to_string(seat));
            }
            // Slots are asked for from centre 1 on; in centre 0 the loop does not run.
            for (int slot = 0; slot < 4 && scene > 0; ++slot)
                names.push_back(row.create_zsw + std::to_string(slot));
        }
        for (const auto& [key, row] : Config::bath_scenebuildConfig::getInstace().AllData) {
            if (row.scene != scene) continue;
            for (const auto* list : {&row.show, &row.hide})
                for (const std::string& name : *list)
                    if (name != "NULL") names.push_back(name);
        }
        for (const std::string& name : names)
            EXPECT_TRUE(SceneObject::Find(name)) << scene << " " << name;
        for (int digit = 0; digit < 10; ++digit)
            EXPECT_TRUE(SceneObject::Find("jishupai_01/bit_2")->Child(std::to_string(digit)));
        // Seats count from 0, so child 4 is the room of the fifth.
        if (scene > 0) {
            EXPECT_TRUE(SceneObject::Find("anmozs_3")->Child("4")) << "a room for every seat";
        }
        EXPECT_TRUE(SceneObject::Find("massage_4")->GetComponentInChildren<Animation>());
        EXPECT_TRUE(Assets::LoadTemplate(Format("prefabs/EasyCamera_{0}", scene))->Child("camera"));
    }
}

// Shows the scene as it is once all services are built.
void BuildAll(int scene) {
    struct Switch {
        Ref<SceneObject> object;
        bool isOn;
    };
    // Find passes over objects that are switched off, as the next test shows. So everything is
    // looked up while the freshly loaded scene is still fully on, and only then is anything
    // switched. A second call without a Load in between would miss what the first has hidden.
    std::vector<Switch> switches;
    for (const auto& [key, row] : Config::bath_scenebuildConfig::getInstace().AllData) {
        if (row.scene != scene) continue;
        for (const std::string& name : row.show)
            if (name != "NULL") switches.push_back({SceneObject::Find(name), true});
        for (const std::string& name : row.hide)
            if (name != "NULL") switches.push_back({SceneObject::Find(name), false});
    }
    // Applied in the order of the table, so the last row that names an object decides.
    for (const Switch& one : switches) one.object->SetActive(one.isOn);
}

// The pale shape must be gone while the real object is on and be back once it is off. No frame
// runs between the switch and the check, so the change has to come with SetActive itself.
TEST(Layout, WhatIsBoughtReplacesItsPaleShape) {
    Game::AddSceneTagWords();
    Load(0);
    BuildAll(0);
    Scenes::Frame(0.016f);
    for (auto [real, shape] :
         {std::pair{"linyu_1", "pale_linyu_1"}, {"scenes01_fz03", "plot_1006"}}) {
        // Kept in hand, because Find would not return the object again once it is off.
        const Ref<SceneObject> object = SceneObject::Find(real);
        EXPECT_FALSE(SceneObject::Find(shape)) << shape;
        object->SetActive(false);
        EXPECT_TRUE(SceneObject::Find(shape)) << shape;
        object->SetActive(true);
        EXPECT_FALSE(SceneObject::Find(shape)) << shape;
    }
}

// Aims at the middle of each picture that stands at a seat and checks that the ray meets something
// tagged with that service. This needs the built scene, the camera of the same centre and a frame
// run after both.
TEST(Layout, WhatStandsInARoomIsTappedForIt) {
    Game::AddSceneTagWords();
    for (int scene = 0; scene < SceneCount; ++scene) {
        // One manager serves all centres, so it is released before the next one is loaded.
        Game::BathSceneClickTagManager::GetInstance()->Release();
        Load(scene);
        BuildAll(scene);
        Game::BathEditorHelper::LoadCamera(scene);
        Scenes::Frame(0.016f);
        const Camera& camera = *Camera::Main();
        for (int service : Services(scene))
            for (int seat = 0; seat < 5; ++seat) {
                const auto& row = Config::bath_buildupConfig::getInstace().Row(service);
                const auto place = SceneObject::Find(row.create_npc + std::to_string(seat));
                for (Ref<Renderer> thing : place->GetComponentsInChildren<Renderer>()) {
                    const SceneObject& object = thing->Owner();
                    // The picture's size is scaled by its object, and the ray aims half this
                    // height above the object's position, along the camera's up. With a height of
                    // 2 that is 1 above the foot.
                    const float height = thing->picture->size * object.LocalScale().y;
                    if (height < 1) continue;  // somebody may stand before it
                    const Vector3 middle = camera.WorldToScreen(object.Position() +
                                                                camera.Owner().Up() * (height / 2));
                    const RayHit hit = CastRay(camera.ScreenRay({middle.x, middle.y}));
                    // Asserted, not just expected, because the next check follows the pointer to
                    // the object.
                    ASSERT_TRUE(hit.object) << scene << " " << thing->picture->glyph;
                    EXPECT_EQ(hit.object->GetComponent<Game::BathSceneClickTag>()->building,
                              service)
                        << scene << " " << thing->picture->glyph;
                }
            }
    }
}

// All straight walks of a centre: along its paths, and into, along and out of its queues.
std::vector<std::pair<std::string, Points>> Walks(int scene) {
    std::vector<std::pair<std::string, Points>> walks;
    for (const auto& [name, way] : Paths(scene)) walks.emplace_back(name, *way.there);
    for (const auto& [building, places] : Places(scene)) {
        // Leaves 1001, 1003, 1004 and 1006 to 1014. The queues of 1080 are added by counter
        // further down.
        if (building != 1001 && (building < 1003 || building == 1005 || building > 1014)) continue;
        std::string name = Format("queue of {0}", building);
        bool isWayIn = building == 1001;
        Vector3 arrival = isWayIn ? Path(scene, "1000_1001").back()
                                  : Path(scene, Format("{0}_in_0", building)).front();
        // A queue can be joined at each of its places, so each gets a walk straight from the
        // arrival.
        for (Vector3 place : places.waitPosList) walks.push_back({name, {arrival, place}});
        // The first waiting place is the head of the queue, so the list is turned round to walk it
        // from the tail. In centre 6 the queue for 1001 runs from z -6.53 to -10.49 and ends at
        // the visit place at -11.02.
        Points forward(places.waitPosList.rbegin(), places.waitPosList.rend());
        forward.push_back(isWayIn ? places.visitPosList[0] : arrival);
        walks.emplace_back(name, forward);
    }
    for (int counter = 0; counter < Counters[scene]; ++counter) {
        Vector3 place = Places(scene).At(1080).visitPosList[std::size_t(counter)];
        // The queue at a counter lies west of it and ends 1.8 from the place: the first counter of
        // centre 6 has its place at x 3.24 and the end of its queue at 1.44.
        Vector3 end = place - Vector3{6 * 0.3f, 0, 0};
        Vector3 arrival = Path(scene, Format("1080_in_{0}", counter)).back();
        walks.push_back({Format("queue of counter {0}", counter), {arrival, end, place}});
    }
    return walks;
}

// Tests each straight leg of the walks against each wall that still stands once the centre is
// built.
TEST(Layout, NobodyWalksThroughAWall) {
    for (int scene = 0; scene < SceneCount; ++scene) {
        Load(scene);
        BuildAll(scene);
        std::vector<std::pair<Vector3, Vector3>> walls;
        for (SceneObject* root : Scenes::Roots())
            for (Ref<Wall> wall : root->GetComponentsInChildren<Wall>()) {
                const SceneObject& object = wall->Owner();
                // The position is the middle of the wall, so half the length to either side along
                // Right gives its ends.
                Vector3 half = object.Right() * (wall->length / 2);
                // Walls that BuildAll has switched off are no obstacle and are left out.
                if (object.ActiveInScene())
                    walls.emplace_back(object.Position() - half, object.Position() + half);
            }
        // Without this, the test would pass in a scene where no walls are found at all.
        EXPECT_GT(walls.size(), 20u);
        // Legs join a point to the one before it, so a path of a single point has none.
        for (const auto& [name, points] : Walks(scene))
            for (std::size_t i = 1; i < points.size(); ++i)
                for (const auto& [start, end] : walls)
                    EXPECT_FALSE(IsCrossing(points[i - 1], points[i], start, end))
                        << scene << " " << name << " at " << start.x << " " << start.z;
    }
}

// Plays another centre.
void Play(int scene) { Hub().bathPlayerData->sceneID = scene; }

TEST(Layout, PathsAreLookedUpForTheCentreThatIsPlayed) {
    ScenePathManager& paths = *ScenePathManager::GetInstance();
    // Starts with a recognisable value, to show that a failed lookup leaves the argument alone.
    Vector3 pos{1, 2, 3};
    Play(0);
    EXPECT_FALSE(paths.GetPath("1002_1008", false));
    EXPECT_FALSE(paths.GetPath("1002_1008", true));
    EXPECT_FALSE(paths.GetPathBack("1002_1008"));
    EXPECT_FALSE(paths.GetPathFirstPos("1002_1008", pos) || paths.GetPathLastPos("1002_1008", pos));
    EXPECT_TRUE(IsSame(pos, {1, 2, 3}));
    EXPECT_EQ(paths.GetPath("1002_1003", true)->size(), 1u);
    Play(SceneCount);
    EXPECT_FALSE(paths.GetPath("1000_1001", false));

    Play(5);
    auto there = paths.GetPath("1013_in_0", false);
    auto back = paths.GetPath("1013_in_0", true);
    // The forward list and that of GetPathBack are the same object at each call, while GetPath
    // with true makes a new one.
    EXPECT_EQ(there, paths.GetPath("1013_in_0", false));
    EXPECT_NE(back, paths.GetPath("1013_in_0", true)) << "every reversed path is a list of its own";
    EXPECT_EQ(paths.GetPathBack("1013_in_0"), paths.GetPathBack("1013_in_0"));
    // In this centre a way out is the way in reversed, as PathsJoin demands from centre 3 on, so
    // 1013_out_0 supplies the expected points.
    for (const auto& way : {back, paths.GetPathBack("1013_in_0")})
        EXPECT_TRUE(IsSame(*way, *paths.GetPath("1013_out_0", false)));
    EXPECT_TRUE(paths.GetPathFirstPos("1013_in_0", pos) && IsSame(pos, there->front()));
    EXPECT_TRUE(paths.GetPathLastPos("1013_in_0", pos) && IsSame(pos, there->back()));
}

TEST(Layout, PlacesAreLookedUpForTheCentreThatIsPlayed) {
    SceneBuildinPosManager& places = *SceneBuildinPosManager::GetInstance();
    Play(0);
    // With one number the lookup uses the centre that is played; with two, the first names the
    // centre. So 1014 is missing for centre 0 and found for centre 6 at the same moment.
    EXPECT_FALSE(places.GetLittleZooBuildinPos(1014));
    EXPECT_TRUE(places.GetLittleZooBuildinPos(6, 1014));
    EXPECT_FALSE(places.GetLittleZooBuildinPos(SceneCount, 1001));
    Play(6);
    EXPECT_EQ(places.GetLittleZooBuildinPos(1014), places.GetLittleZooBuildinPos(6, 1014));
}

TEST(Layout, WhatComesTwiceStaysAsItWas) {
    std::vector<std::string> log;
    Log::SetHook(
        [&log](const std::string& text, const std::string&, Log::Kind) { log.push_back(text); });
    ScenePathManager& paths = *ScenePathManager::GetInstance();
    // Centres 9 and 10 lie beyond those the other tests compare, so what stays behind in the
    // shared managers does not disturb them.
    paths.AddPath(9, "a", Ground({1, 2}));
    paths.AddPath(9, "a", Ground({3, 4}));
    paths.AddPath(10, "a", Ground({5, 6}));
    EXPECT_TRUE(IsSame(Path(9, "a"), Ground({1, 2})));
    EXPECT_TRUE(IsSame(Path(10, "a"), Ground({5, 6})));

    SceneBuildinPosManager& places = *SceneBuildinPosManager::GetInstance();
    places.AddLittleZooBuildinPos(9, {7, Ground({1, 2}), {}, {}});
    // The repeat has empty lists, so a single visit place afterwards proves that the first record
    // stayed.
    places.AddLittleZooBuildinPos(9, {7, {}, {}, {}});
    EXPECT_EQ(places.GetLittleZooBuildinPos(9, 7)->visitPosList.size(), 1u);
    // One message for each repeat, in order; the path in centre 10 is no repeat and adds none.
    EXPECT_EQ(log, (std::vector<std::string>{"路径重复 a", "动物栏内置点重复 7"}));
}

TEST(Layout, TemplatesStandFirstAtTheOrigin) {
    // The number of roots is checked exactly below, so the scene has to be empty first.
    Scenes::Clear();
    auto object = [](const char* name) { return SceneObject::Create(name); };
    object("old");
    // Each template goes to the front of the roots, so they end up in the reverse order of
    // loading, with the old object last.
    Game::BathEditorHelper::LoadCamera(6);
    Game::BathEditorHelper::LoadBuildIn(0);
    Game::BathEditorHelper::LoadPath(0);
    const auto& roots = Scenes::Roots();
    ASSERT_EQ(roots.size(), 4u);
    EXPECT_EQ(roots[0]->Name(), "path_root_0");
    EXPECT_EQ(roots[1]->Name(), "littlezoo_buildinpos_root_0");
    EXPECT_EQ(roots[2]->Name(), "EasyCamera_6");
    EXPECT_EQ(roots[2]->Position(), Vector3());
    EXPECT_THROW(Game::BathEditorHelper::LoadCamera(SceneCount), std::exception);

    // Roots of places go back to the origin with their children, but no deeper.
    Ref<SceneObject> root = object("root"), child = SceneObject::Create("child", root);
    Ref<SceneObject> place = SceneObject::Create("place", child);
    // Each stands 1 from its parent, so they start at x 1, 2 and 3. The next call puts root and
    // child at 0, while the place keeps its own offset and ends at 1.
    for (Ref<SceneObject> one : {root, child, place}) one->SetLocalPosition({1, 0, 0});
    root->AddComponent<Game::Tools::LittleZooBuildinPosRoot>()->ProtecteRoot();
    EXPECT_EQ(child->Position(), Vector3());
    EXPECT_EQ(place->Position(), (Vector3{1, 0, 0}));
    // A place needs a call of its own to lose that last offset.
    place->AddComponent<Game::Tools::LittleZooPos>()->ProtecteRoot();
    EXPECT_EQ(place->Position(), Vector3());
}

}

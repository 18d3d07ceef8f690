/*
 * Checks the plan of the zoo as a whole: the named ways, the places of seats and animals, the
 * configuration tables and the scene objects have to fit together. The helpers at the top read the
 * ways once, pick the little zoos out of the building table and put the scene together as it looks
 * when everything is open. The tests then follow visitors, animals and cars along their points and
 * look for fences in the way, gaps between walks, corners too tight to drive and objects missing
 * from the scene. A way that does not exist is reported by the lookup itself, so the tests can go
 * on with the next one.
 */
#include "game/zoo/little_zoo_places.h"
#include "game/zoo/zoo_paths.h"
#include "platform/assets.h"
#include "platform/camera.h"
#include "platform/effects.h"
#include "platform/ground.h"
#include "platform/text.h"
#include "tables/common/path.h"
#include "tables/common/resource.h"
#include "tables/zoo/Bubble.h"
#include "tables/zoo/animalup.h"
#include "tables/zoo/buildup.h"
#include "tables/zoo/exitgate.h"
#include "tables/zoo/global.h"
#include "tables/zoo/group.h"
#include "tables/zoo/parking.h"
#include "tables/zoo/sceneaddvisitor.h"
#include "tables/zoo/ticket.h"
#include "tests/game/crossing.h"

#include <gtest/gtest.h>
#include <map>

// The rules that the layout of the zoo keeps. Whoever changes its plan sees here what visitors,
// animals or cars would miss.
namespace {

using Game::LittleZooBuildinPosManager;
using Game::LittleZooPosManager;
using Points = std::vector<Vector3>;

// Read on the first call and kept for all tests of the program. If a name comes twice the check
// fails, and the first way stays because emplace does not replace.
const std::map<std::string, Points>& Ways() {
    static const auto ways = [] {
        std::map<std::string, Points> ways;
        for (Game::ZooPath& path : Game::ReadZooPaths())
            EXPECT_TRUE(ways.emplace(path.name, std::move(path.points)).second) << path.name;
        return ways;
    }();
    return ways;
}

// An unknown name fails the test but still yields one point at zero, so callers may use front()
// and back() without a check of their own.
const Points& Way(const std::string& name) {
    static const Points none(1);
    auto found = Ways().find(name);
    EXPECT_NE(found, Ways().end()) << name;
    return found == Ways().end() ? none : found->second;
}

// Little zoos are the rows of scene 0 with buildtype 3. The keys of the table are strings, so each
// has to be a number.
std::vector<int> LittleZoos() {
    std::vector<int> littleZoos;
    for (const auto& [key, row] : Config::buildupConfig::getInstace().AllData)
        if (row.scene == 0 && row.buildtype == 3) littleZoos.push_back(std::stoi(key));
    return littleZoos;
}

// The row is used without a check, so the id must be one of the building table.
const Config::buildupCell& RowOf(int littleZooID) {
    return *Config::buildupConfig::getInstace().getCell(littleZooID);
}

// Uses EXPECT rather than ASSERT because a fatal check can only stand in a function that returns
// void.
Ref<SceneObject> Make(int resourceID) {
    const auto* resource = Config::resourceConfig::getInstace().getCell(resourceID);
    Ref<SceneObject> original = Assets::LoadTemplate(resource->prefabpath);
    EXPECT_TRUE(original) << resource->prefabpath;
    return SceneObject::Instantiate(original);
}

void LoadScene() {
    auto load = SceneFiles::Load(Constants().ZooSceneName);
    // Loading goes on while frames are run. The limit of 100 keeps a load that never ends from
    // hanging the test.
    for (int frame = 0; frame < 100 && !load->Done(); ++frame) Scenes::Frame(0.016f);
    ASSERT_TRUE(load->Done());
}

// All ground, and every little zoo opened and grown.
void BuildAll() {
    LoadScene();
    // The parts of the ground are laid end to end towards negative x, in the order of the table.
    // With sizes of 50 and 40 they would stand at 0 and -50, and the end part at -90.
    float length = 0;
    for (const auto& [key, group] : Config::groupConfig::getInstace().AllData) {
        if (group.scene != 0) continue;
        Make(group.zoopartresID)->SetPosition({-length, 0, 0});
        length += group.groundsize;
    }
    Make(Constants().EndPartResID)->SetPosition({-length, 0, 0});
    for (int littleZooID : LittleZoos())
        Make(RowOf(littleZooID).loadresource.back())
            ->SetPosition(LittleZooPosManager::GetInstance()->GetPos(littleZooID));
}

// Walks of visitors and animals by what they are.
std::vector<std::pair<std::string, Points>> Walks() {
    std::vector<std::pair<std::string, Points>> walks;
    for (const auto& [key, row] : Config::pathConfig::getInstace().AllData)
        walks.emplace_back(row.path, Way(row.path));
    for (const std::string& name :
         {Constants().EntryQueueObservePath, Constants().AdvertVisitorInto_2,
          Constants().EntryGoBackPath, Constants().NaturalVisitorOut_1,
          Constants().AdvertVisitorOut, Constants().ShuttleVisitorLeavePath,
          Constants().AdvertVisitorLeavePath, Constants().GroundParkingVistorBasePath})
        walks.emplace_back(name, Way(name));
    const auto& places = *LittleZooBuildinPosManager::GetInstance();
    for (int littleZooID : LittleZoos()) {
        const auto& row = RowOf(littleZooID);
        walks.emplace_back(row.outpath, Way(row.outpath));
        // From the point where visitors arrive, which is also where the way out begins, they go to
        // each seat in a straight line, so each seat makes a walk of two points.
        for (int seat = 0; seat < Constants().SightseeingSeat; ++seat)
            walks.push_back({Format("seat {0} of {1}", seat, littleZooID),
                             {Way(row.outpath).front(), places.GetVisitPos(littleZooID, seat)}});
        for (const std::string& name : row.path)
            for (int spot = 0; spot < places.GetAnimalPosCount(littleZooID); ++spot) {
                // An animal first goes from its place to the start of the way. That first leg
                // depends on the place, so every place is combined with every way of the little
                // zoo.
                Points stroll{places.GetAnimalPos(littleZooID, spot)};
                stroll.insert(stroll.end(), Way(name).begin(), Way(name).end());
                walks.emplace_back(name, stroll);
            }
    }
    return walks;
}

TEST(ZooLayout, NobodyCrossesAFence) {
    BuildAll();
    std::vector<std::pair<Vector3, Vector3>> fences;
    for (SceneObject* root : Scenes::Roots())
        for (Ref<Wall> wall : root->GetComponentsInChildren<Wall>()) {
            // A wall is centred on its object and runs along the local x axis. With a length of 4
            // it reaches from -2 to 2, and TransformPoint then brings both ends to where the
            // object stands and how it is turned.
            const SceneObject& object = wall->Owner();
            fences.emplace_back(object.TransformPoint({-wall->length / 2, 0, 0}),
                                object.TransformPoint({wall->length / 2, 0, 0}));
        }
    // Without this the test would pass if no walls were found at all. Every little zoo has to
    // bring more than four on average.
    EXPECT_GT(fences.size(), LittleZoos().size() * 4);
    for (const auto& [name, points] : Walks())
        for (std::size_t i = 1; i < points.size(); ++i)
            for (const auto& [start, end] : fences)
                EXPECT_FALSE(IsCrossing(points[i - 1], points[i], start, end))
                    << name << " at " << start.x << " " << start.z;
}

TEST(ZooLayout, EveryWalkBeginsWhereTheOneBeforeEnds) {
    const Vector3 entry = Way(Constants().FirstPathOfZoo).front();
    const Vector3 exit = Way(Constants().NaturalVisitorOut_1).front();
    // Visitors arrive at a building where its way out begins. For 1006 that point is taken from
    // its way to the exit instead.
    auto arrival = [&](int building) {
        return building == 1006 ? Way("path_1006_1000").front()
                                : Way(RowOf(building).outpath).front();
    };
    // In this table 1000 is no building: as a start it means the entry of the zoo, as an end the
    // exit. The points must be equal, since a gap would make a visitor jump or cut across between
    // two walks.
    for (const auto& [key, row] : Config::pathConfig::getInstace().AllData) {
        EXPECT_EQ(Way(row.path).front(), row.startid == 1000 ? entry : arrival(row.startid))
            << row.path;
        EXPECT_EQ(Way(row.path).back(), row.endid == 1000 ? exit : arrival(row.endid)) << row.path;
    }
    EXPECT_EQ(Way(Constants().EntryGoBackPath).front(), entry);
    EXPECT_EQ(Way(Constants().EntryGoBackPath).back(), exit);
    EXPECT_EQ(Way(Constants().GroundParkingVistorBasePath).front(), exit);
    EXPECT_EQ(Way(Constants().AdvertVisitorLeavePath).front(), exit);

    // Both ways in end on this square, and the ways to the gates as well as the way out for those
    // who turn back start from it.
    const Vector3 square = Way(Constants().EntryQueueObservePath).back();
    EXPECT_EQ(Way(Constants().AdvertVisitorInto_2).back(), square);
    EXPECT_EQ(Way(Constants().AdvertVisitorOut).front(), square);
    int gates = 0;
    for (const auto& [key, gate] : Config::ticketConfig::getInstace().AllData) {
        if (gate.scene != 0) continue;
        ++gates;
        const Points& way = Way(gate.touristwalkinto);
        EXPECT_EQ(way.front(), square);
        // From there the queue leads on to the counter, and some steps into the zoo.
        const float further = Constants().EntryQueueFirstPosOffset + float(gate.maxnumofperqueue) +
                              Constants().ZooFirstPosOffset;
        EXPECT_GE(way.back().x - further, entry.x) << "who has paid would have to turn round";
    }
    // Counted so that the loop cannot pass by skipping all rows.
    EXPECT_EQ(gates, 8);
    // Both directions of an exit gate share one way, point for point.
    for (const auto& [key, row] : Config::exitgateConfig::getInstace().AllData)
        EXPECT_EQ(Way(row.positiveexitgate), Way(row.negativeexitgate));
}

// Cars turn at right angles, on an arc that needs three units before and after the corner.
void ExpectDrivable(const std::string& name, const Points& way) {
    // Fatal, because a way with fewer than two points has no leg to look at.
    ASSERT_GE(way.size(), 2u) << name;
    for (std::size_t i = 1; i < way.size(); ++i) {
        const Vector3 leg = way[i] - way[i - 1];
        // A leg between two corners has to hold the end of one arc and the start of the next, 3 +
        // 3 units.
        EXPECT_GT(leg.Length(), 6) << name << " " << i;
        // The first leg has none before it, and the zero vector lets it pass. For the others a
        // product of zero means a right angle, so a point in the middle of a straight line fails
        // as well.
        const Vector3 before = i > 1 ? way[i - 1] - way[i - 2] : Vector3();
        EXPECT_NEAR(Dot(leg, before), 0, 0.01f) << name << " " << i;
    }
}

// Takes the first way by value, so the stored one is copied and not lengthened.
Points Joined(Points way, const Points& further) {
    way.insert(way.end(), further.begin(), further.end());
    return way;
}

TEST(ZooLayout, CarsFindTheirWayToEverySpace) {
    ExpectDrivable("in", Way(Constants().NaturalVisitorInto));
    ExpectDrivable("out", Way(Constants().NaturalVisitorOut_2));
    // There is one entry for each group of spaces. It multiplies the sideways offset below, so its
    // sign decides on which side of the lane the group lies.
    const auto& sides = Config::parkingConfig::getInstace().getCell(1)->openseatdir;
    ASSERT_EQ(int(sides.size()), Constants().MaxNumGroundParkingGroup);
    for (std::size_t group = 0; group < sides.size(); ++group)
        for (int space = 0; space < Constants().NumGroundParkingGroupSpace; ++space) {
            const Vector3 lane = Way(Constants().GroundParkingBaseInLine).at(group);
            // The distance along the lane from the point where it starts. With a first offset of 5
            // and a spacing of 3, space 2 would be 5 + 3 * 2 = 11 away.
            const float along = Constants().GroundParkingFristSpaceOffset +
                                Constants().GroundParkingSpace * float(space);
            // The point of the lane beside the space, where the car makes its last turn. From
            // there it moves only in z, which gives the right angle that ExpectDrivable asks for.
            const Vector3 before = lane + Vector3{along, 0, 0};
            const float aside = Constants().GroundParkingSpacePosOffset * float(sides[group]);
            const std::string name = Format("space {0} of group {1}", space, int(group));
            ExpectDrivable(name, Joined(Way(Constants().GroundParkingBaseInPath),
                                        {lane, before, before + Vector3{0, 0, aside}}));
            // The way out starts on the lane again, short of that turning point by the radius of
            // the arc and one unit more. From there to the first point of the way out there must
            // still be a leg of more than six units.
            const float back = Constants().CarRightAnglesRadius + 1;
            ExpectDrivable(name, Joined({before - Vector3{back, 0, 0},
                                         Way(Constants().GroundParkingBaseOutLine).at(group)},
                                        Way(Constants().GroundParkingBaseOutPath)));
            EXPECT_EQ(Way(Constants().GroundParkingVisitorObserveBaseLine).at(group).z, lane.z);
        }
}

// These ways are checked only for being there with at least one leg, not for where they lead.
TEST(ZooLayout, TheRestOfTheWaysIsThere) {
    for (const auto& [key, row] : Config::sceneaddvisitorConfig::getInstace().AllData)
        EXPECT_GE(Way(row.intopath).size(), 2u);
    for (const std::string& name :
         {Constants().Path_ShuttleGotoDynamic, Constants().Path_ShuttleGobackStatic,
          Constants().Path_ShuttleGobackDynamic})
        EXPECT_GE(Way(name).size(), 2u);
    for (const auto& [key, animal] : Config::animalupConfig::getInstace().AllData)
        EXPECT_GE(Way(animal.walkingpath).size(), 2u) << key;
    // The exact number shows a way that was added or lost without any table naming it. Whoever
    // changes the plan on purpose has to change it here too.
    EXPECT_EQ(Ways().size(), 454u);
}

// Stops at once if the object itself is missing, as nothing could be looked up below it. Missing
// children are reported one by one, each with its path.
void ExpectChildren(Ref<SceneObject> object, const std::vector<std::string>& paths) {
    ASSERT_TRUE(object);
    for (const std::string& path : paths)
        EXPECT_TRUE(object->Child(path)) << path << " of " << object->Name();
}

// Everything is looked up by name or path, so renaming or moving an object in the scene breaks it
// without an error at compile time. This test is where such a change shows.
TEST(ZooLayout, TheSceneHasWhatTheZooLooksFor) {
    BuildAll();
    for (const std::string& path :
         {std::string("Camera"), Constants().ParkingNumber0, Constants().ParkingNumber1,
          Constants().BuildVisitEffect, Constants().TicketsQueueEffect, std::string("SceneClick"),
          std::string("LittleZoo"), std::string("GiftBox"), std::string("ParckingSencePos"),
          std::string("damen/parking_01/Center"), std::string("damen/damen_02/Center")})
        EXPECT_TRUE(SceneObject::Find(path)) << path;
    EXPECT_TRUE(SceneObject::Find("Camera")->Child("main_camera")->GetComponent<Camera>());
    // Each place of the number has ten children, as many as there are digits.
    for (const std::string& digit : {Constants().ParkingNumber0, Constants().ParkingNumber1})
        EXPECT_EQ(SceneObject::Find(digit)->ChildCount(), 10);
    for (const char* range : {"camer_range/editor_pos_range", "camer_range/game_pos_range"})
        ExpectChildren(SceneObject::Find(range), {"leftdown", "leftup", "rightup", "rightdown"});
    for (int gate = 1; gate <= 8; ++gate) {
        Ref<SceneObject> sign = SceneObject::Find(Format("damen/damen_02/{0}", gate));
        ExpectChildren(sign, {"jinzhitongxing", "damen_shoufei/gewei"});
        EXPECT_EQ(sign->Child("damen_shoufei/gewei")->ChildCount(), 9);
    }
    // An instantiated object carries "(Clone)" after the name of its original; this is the end
    // part that BuildAll puts behind the last ground.
    Ref<SceneObject> end = SceneObject::Find("end(Clone)");
    ASSERT_TRUE(end);
    for (const auto& [key, gate] : Config::exitgateConfig::getInstace().AllData)
        ExpectChildren(end->Child(gate.gameobjectpath.substr(4)),
                       {"gewei/9", "shiwei/9", "ggchezhan_03"});
    for (const auto& [key, bubble] : Config::BubbleConfig::getInstace().AllData) {
        // A bubble without a resource has nothing to show and is skipped. An empty RelationPath is
        // allowed, but one that is given must lead to an object of the scene.
        if (bubble.ResPath.empty()) continue;
        EXPECT_TRUE(bubble.RelationPath.empty() || SceneObject::Find(bubble.RelationPath));
        Ref<SceneObject> original = Assets::LoadTemplate(bubble.ResPath);
        ExpectChildren(original, {bubble.ClickPath, bubble.UiPath, bubble.FlutterTxtPath,
                                  bubble.FlutterEffPath, bubble.HandPath});
        EXPECT_TRUE(original->Child(bubble.ClickPath)->GetComponentInChildren<BoxCollider>());
    }
}

TEST(ZooLayout, LittleZoosHaveTheirLooks) {
    ExpectChildren(Assets::LoadTemplate(Constants().ExclamatoryEffectRes), {"price"});
    for (int littleZooID : LittleZoos()) {
        SCOPED_TRACE(littleZooID);
        const auto& row = RowOf(littleZooID);
        Ref<SceneObject> closed = Make(row.lowresource);
        ExpectChildren(closed, {"animation/close"});
        EXPECT_TRUE(closed->GetComponent<BoxCollider>());
        // Each stage of growth is an object of its own, so each needs its own nodes, animation and
        // collider; one without a collider could not be tapped.
        for (int resource : row.loadresource) {
            Ref<SceneObject> open = Make(resource);
            ExpectChildren(open, {"effect_node", "level"});
            EXPECT_TRUE(open->GetComponentInChildren<Animation>());
            EXPECT_TRUE(open->GetComponent<BoxCollider>()) << "for taps";
        }
        const auto& places = *LittleZooBuildinPosManager::GetInstance();
        EXPECT_GE(places.GetAnimalPosCount(littleZooID), 2);
        // A little zoo without places answers with its own position for every seat, so two seats
        // that differ show that it has places of its own.
        EXPECT_NE(places.GetVisitPos(littleZooID, 0), places.GetVisitPos(littleZooID, 9));
    }
}

}

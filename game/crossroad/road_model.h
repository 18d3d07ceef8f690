#pragma once

#include "platform/scene.h"

#include <vector>

namespace CrossRoadGame {

enum class RoadDir : int { LeftToRight = 0, RightToLeft = 1 };

// One lane of cars.
struct CrossRoad {
    Vector3 startPos;  // where its cars come from
    Vector3 endPos;    // where they are gone
    RoadDir roadDir = RoadDir::LeftToRight;
    int spawnCarCDVal = 0;  // ms between two cars
    float minCarSpeed = 0;  // units a second
    float maxCarSpeed = 0;
};

// The ground that a road covers: its middle, and how far it reaches along x and z.
struct RoadArea {
    float x = 0;
    float y = 0;  // along the world's z
    float width = 0;
    float height = 0;
};

// The roads of a stage. They run along x, and the team crosses them along z.
class RoadModel {
public:
    // Adds a road with so many lanes. Each of them runs the given way or, a little more often, the
    // other one.
    void AddCrossRoad(int numRoad, const RoadArea& rc, Vector3 center, Vector3 startPos,
                      Vector3 endPos, int cdVal, RoadDir roadDir, float carSpeedMin,
                      float carSpeedMax);
    void AddToAnimalRoadSegment(Vector3 crossRoadpos, const RoadArea& rc);
    // Where the line through two points is at a height.
    static float GetXInLineByY(float y, Vector2 p1, Vector2 p2);
    void Release();

    std::vector<CrossRoad> crossRoadList;     // lanes, the nearest ones first
    std::vector<RoadArea> crossRoadRectArea;  // by road
    std::vector<Vector3> animalRoadSegment;   // by road: the middle of its near edge
    std::vector<Ref<SceneObject>> lamps;      // by lane: it lights while a car is coming
    float spaceRoad = 0;                      // depth of the strips between the roads
};

}

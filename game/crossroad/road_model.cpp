/*
 * Splits each road into lanes and keeps its area and near edge for those who place animals and
 * cars.
 */
#include "game/crossroad/road_model.h"

#include "game/crossroad/crossroad_stage_manager.h"
#include "platform/random.h"

#include <utility>

namespace CrossRoadGame {

void RoadModel::AddCrossRoad(int numRoad, const RoadArea& rc, Vector3 center, Vector3 startPos,
                             Vector3 endPos, int cdVal, RoadDir roadDir, float carSpeedMin,
                             float carSpeedMax) {
    // A road 12 deep with 3 lanes has half lanes of 2, which puts the lanes at -4, 0 and 4 from
    // its middle. At least one lane is needed.
    const float halfLane = rc.height / float(2 * numRoad);
    for (int lane = 0; lane < numRoad; ++lane) {
        const Vector3 toLane{0, 0, halfLane * float(2 * lane + 1) - rc.height * 0.5f};
        CrossRoad road{startPos + toLane, endPos + toLane, roadDir, cdVal,
                       carSpeedMin,       carSpeedMax};
        // True for 0.5 of a range of 0.9, about 56 times in 100.
        if (Random::Range(0.1f, 1.0f) > 0.5f) {
            std::swap(road.startPos, road.endPos);
            road.roadDir = RoadDir::RightToLeft;
        }
        const float offset = CrossRoadStageManager::GetInstance()->carStartOffsetX;
        const bool isFromLeft = road.roadDir == RoadDir::LeftToRight;
        road.startPos.x = center.x + (isFromLeft ? -offset : offset);
        crossRoadList.push_back(road);
    }
    crossRoadRectArea.push_back(rc);
}

void RoadModel::AddToAnimalRoadSegment(Vector3 crossRoadpos, const RoadArea& rc) {
    animalRoadSegment.push_back(crossRoadpos - Vector3{0, 0, rc.height * 0.5f});
}

float RoadModel::GetXInLineByY(float y, Vector2 p1, Vector2 p2) {
    // The points must differ in y, or this divides by zero.
    return p1.x + (y - p1.y) * (p2.x - p1.x) / (p2.y - p1.y);
}

void RoadModel::Release() { *this = {}; }

}

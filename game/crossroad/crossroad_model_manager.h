#pragma once

#include "framework/simple_animation.h"
#include "framework/singleton.h"
#include "game/crossroad/crossroad_entity_model.h"
#include "game/crossroad/entity_crossroad_animal.h"
#include "game/crossroad/road_model.h"

namespace Config {
struct crossroadstageCell;
}

namespace CrossRoadGame {

// The state of the stage that is loaded.
class CrossRoadModelManager : public Tessel::Common::Singleton<CrossRoadModelManager> {
public:
    void Init() override {}

    void Release();
    void Release_NoRoad();
    const Config::crossroadstageCell& cellStage() const;  // the stage's row

    RoadModel roadModel;
    CrossRoadEntityModel entityModel;
    int stageID = 0;
    Vector3 standardAnimalBoxSize;       // its depth parts the animals of the line
    std::vector<Vector3> endAnimalPos;   // where each of them stands at the end
    Vector3 endAnimalTransferPos;        // which all of them pass on the way there
    Vector3 endPos;                      // the platform at the end
    Vector3 startPoint;                  // the middle of the first road
    Vector3 spLBW, spLTW, spRBW, spRTW;  // the ground under the corners of the screen
    bool isCameraMoving = false;
    Tessel::SimpleParticle endPosEffectSp;
    CrossRoadAnimalTeamModel animalTeamModel;
};

// The stage that is played.
inline CrossRoadModelManager& Stage() { return *CrossRoadModelManager::GetInstance(); }

}

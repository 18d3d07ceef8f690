/*
 * Empties the stage's state, first the road, then the entities and the line, and finds the table
 * row for its stageID.
 */
#include "game/crossroad/crossroad_model_manager.h"

#include "tables/crossroad/crossroadstage.h"

namespace CrossRoadGame {

void CrossRoadModelManager::Release() {
    roadModel.Release();
    Release_NoRoad();
}

void CrossRoadModelManager::Release_NoRoad() {
    entityModel.Release();
    animalTeamModel.Release();
}

const Config::crossroadstageCell& CrossRoadModelManager::cellStage() const {
    return Config::crossroadstageConfig::getInstace().Row(stageID);
}

}

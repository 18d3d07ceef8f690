#include "game/start/crossroad_start.h"

#include "game/core/global_data_manager.h"
#include "game/core/i18n.h"
#include "game/core/loading_mgr.h"
#include "game/crossroad/crossroad_stage_manager.h"
#include "game/crossroad/crossroad_strength.h"
#include "game/start/zoo_game_loader.h"
#include "game/zoo/player_data.h"
#include "ui/framework/ui_root.h"

#include <utility>

using CrossRoadGame::CrossRoadStageManager;

static bool wasZooRunning = true;  // before the crossroad game

static int NextStage() { return Hub().playerData->playerLittleGame.stageID + 1; }

// It outlives the scenes of the stages. With these values the line turns round while the camera
// glides, and gets through the gaps between the fastest cars. In the first stages it just fits
// between two cars when the player does not hesitate.
static CrossRoadStageManager& StageManager() {
    if (auto* manager = CrossRoadStageManager::GetInstance()) return *manager;
    Ref<SceneObject> object =
        SceneObject::Create("CrossRoadStageManager", &LoadingMgr::Inst()->RootObject());
    Ref<CrossRoadStageManager> manager = object->AddComponent<CrossRoadStageManager>();
    manager->rotateSpeed = 600;
    manager->animalAcceleration = 1;
    manager->animalMoveSpeed = 4.5f;
    return *manager;
}

void PlayCrossRoad() {
    if (CrossRoadGame::HasStrengthOrPrompt(NextStage())) PlayCrossRoad(NextStage());
}

void PlayCrossRoad(int stageID) {
    GameMode::Running().Leave();
    ZooGameLoader::GetInstance()->UnLoad();
    wasZooRunning = std::exchange(Hub().i18n->isZooRunning, true);
    StageManager().Load(stageID);
}

void LeaveCrossRoad() {
    CrossRoadStageManager::GetInstance()->UnLoad();
    Hub().i18n->isZooRunning = wasZooRunning;
    ZooGameLoader::GetInstance()->BackFromCrossRoad();
}

// A player without strength could only look at the stage.
void CrossRoadMode::Start() {
    const int first = stageID ? stageID : NextStage();
    if (std::exchange(hasBegun, true) || !CrossRoadGame::HasStrengthFor(first))
        return ZooMode::Start();
    UIRoot::Instance();
    Hub().i18n->isZooRunning = true;
    PlayMusic();
    PlayCrossRoad(first);
}

// The ground and the line of a stage.

#include "framework/resource_manager.h"
#include "game/core/entity_manager.h"
#include "game/core/global_data_manager.h"
#include "game/core/logic_table_resource.h"
#include "game/crossroad/animal_collision_enter_help.h"
#include "game/crossroad/crossroad_model_manager.h"
#include "game/crossroad/crossroad_stage_manager.h"
#include "game/zoo/player_data.h"
#include "platform/camera.h"
#include "platform/effects.h"
#include "platform/random.h"
#include "tables/common/resource.h"
#include "tables/crossroad/crossroadroad.h"
#include "tables/crossroad/crossroadstage.h"
#include "tables/crossroad/gameranks.h"
#include "tables/zoo/animalup.h"
#include "tables/zoo/global.h"

namespace CrossRoadGame {

// Roads follow one another along z, and cars drive across them along x.
static constexpr Vector3 forward{0, 0, 1};
static constexpr Vector3 right{1, 0, 0};

static Ref<SceneObject> Copy(const std::string& path) {
    return Tessel::MiniGame::ResourceManager::GetInstance()->LoadGameObject(path);
}

// Builds the whole ground within this one call and then moves on. The three fields carry values
// from road to road in LoadRoad, so they are cleared first; a preOffset left from another stage
// would push the second road and those after it too far away.
void StateLoadSceneObject::Enter(int preStateName) {
    FSMState::Enter(preStateName);
    preHalfWidth = preOffset = 0;
    lastRoadPos = {};
    Load();
    GoOnTo(int(CrossRoadGameState::LoadAnimal));
}

void StateLoadSceneObject::Leave() {
    static_cast<FSMCrossRoadGame*>(fsmCtr)->SetLoadingPageSlider();
    FSMState::Leave();
}

void StateLoadSceneObject::Load() {
    // The roads come first, because LoadEndPos starts from lastRoadPos and preHalfWidth as the
    // last road leaves them.
    LoadRoad();
    LoadEndPos();
}

// Between two roads lies a strip that has the same depth everywhere, and one before the first road.
void StateLoadSceneObject::LoadRoad() {
    RoadModel& roads = Stage().roadModel;
    roads.Release();
    // Loaded before the loop, since its depth goes into the place of the roads. From here on this
    // variable holds the strip that waits to be laid before the road of the current pass.
    Ref<SceneObject> strip = LoadAnimalRoad();
    roads.spaceRoad = FSMCrossRoadGame::GetSize_Z(strip);
    const Config::crossroadstageCell& row = Stage().cellStage();
    for (int i = 0; i < row.roadnum; ++i) {
        // The upper bound of a whole-number Range is not drawn itself, hence the + 1: with 1 and 3
        // in the row, a road gets 1, 2 or 3 lanes.
        const int lanes = Random::Range(row.roadweightmin, row.roadweightmax + 1);
        const int resID = Config::crossroadroadConfig::getInstace().Row(lanes).resid;
        Ref<SceneObject> road = Copy(Config::resourceConfig::getInstace().Row(resID).prefabpath);
        const float interval = Random::Range(row.Intervalmin, row.Intervalmax);
        const Vector3 size = road->GetComponent<BoxCollider>()->size;
        const float half = size.z * 0.5f;
        // The centre of road i lies i strips and the depths between the centres beyond the start.
        // With strips of 3 and roads 4, 6 and 2 deep, the centres are at 0, 3 + (3 + 2) = 8 and 6
        // + (1 + 3 + 5) = 15, where the 5 is preOffset from the pass before.
        lastRoadPos = Stage().startPoint + forward * (roads.spaceRoad * float(i));
        if (i > 0) {
            lastRoadPos = lastRoadPos + forward * (half + preHalfWidth + preOffset);
            preOffset += half + preHalfWidth;
        }
        preHalfWidth = half;

        // The area lies flat on the ground: its y is the road's z, and its height is the road's
        // depth. The animals and SteadyHand read it that way.
        const RoadArea area{lastRoadPos.x, lastRoadPos.z, size.x, size.z};
        // Taken before AddCrossRoad makes the list longer, so that AddLamps handles just the lanes
        // of this road.
        const std::size_t firstLane = roads.crossRoadList.size();
        roads.AddCrossRoad(lanes, area, lastRoadPos, lastRoadPos - right * (size.x * 0.5f),
                           lastRoadPos + right * (size.x * 0.5f), int(interval * 1000),
                           RoadDir::LeftToRight, row.speedmin, row.speedmax);
        road->SetPosition(lastRoadPos);
        // Must precede AddLamps, which measures from the last segment in the list.
        roads.AddToAnimalRoadSegment(lastRoadPos, area);
        AddLamps(firstLane);
        // Centres the strip against the near edge of this road. For the road at 8 with a depth of
        // 6 and a strip of 3, that is 8 - 4.5 = 3.5, which fills the gap from 2 to 5.
        strip->SetPosition(lastRoadPos - forward * (0.5f * (size.z + roads.spaceRoad)));
        if (i < row.roadnum - 1) strip = LoadAnimalRoad();
    }
    // The scene's camera looks at a road without depth.
    Ref<SceneObject> camera = &Camera::Main()->Owner();
    // A shift from where the camera stands, not a fixed place. It reads the first segment, so the
    // stage needs at least one road.
    camera->SetPosition(camera->Position() + roads.animalRoadSegment[0] - Stage().startPoint);
}

Ref<SceneObject> StateLoadSceneObject::LoadAnimalRoad() {
    // The paths are gathered from the table on the first call and kept for later ones. At least
    // one row must have this type, or there is nothing to draw from.
    if (animalRoadResPath.empty())
        for (const auto& [key, row] : Config::resourceConfig::getInstace().AllData)
            if (row.restype == int(Game::ResType::CrossRoadAnimalRoad))
                animalRoadResPath.push_back(row.prefabpath);
    return Copy(animalRoadResPath.at(std::size_t(Random::Range(0, int(animalRoadResPath.size())))));
}

// They stand where cars come into view.
void StateLoadSceneObject::AddLamps(std::size_t firstLane) {
    constexpr float inside = 0.9f;  // from the edge of the view
    RoadModel& roads = Stage().roadModel;
    const float nearEdge = roads.animalRoadSegment.back().z;
    // Finds the x of the view's slanted edge at a given depth. The line runs through two ground
    // points whose z serves as the second coordinate, and the depth is counted from the newest
    // segment.
    auto edgeOfView = [&](float z, Vector3 low, Vector3 high) {
        return RoadModel::GetXInLineByY(z - nearEdge, {low.x, low.z}, {high.x, high.z});
    };
    for (std::size_t lane = firstLane; lane < roads.crossRoadList.size(); ++lane) {
        Vector3 place = roads.crossRoadList[lane].startPos;
        // Cars that drive to the right come in at the left edge, the others at the right one, so
        // the lamp moves inwards with opposite signs: an edge at -6 gives -5.1, and one at 6 gives
        // 5.1.
        place.x = roads.crossRoadList[lane].roadDir == RoadDir::LeftToRight
                      ? edgeOfView(place.z, Stage().spLBW, Stage().spLTW) + inside
                      : edgeOfView(place.z, Stage().spRBW, Stage().spRTW) - inside;
        roads.lamps.push_back(Copy("prefabs/Little_scene_prefabs/lamp"));
        roads.lamps.back()->SetPosition(place);
    }
}

// The end piece touches the last road, with no strip between. A last road at 15 with half depth 1
// and an end piece 10 deep put it at 15 + 1 + 5 = 21. It is placed before its spots are read,
// because their positions are stored for the run to the end.
void StateLoadSceneObject::LoadEndPos() {
    endPos = Copy(Config::globalConfig::getInstace().CrossRoadSceneEnd);
    const float half = FSMCrossRoadGame::GetSize_Z(endPos) * 0.5f;
    Stage().endPos = lastRoadPos + forward * (preHalfWidth + half);
    endPos->SetPosition(Stage().endPos);
    GetEndEffect();
    GetEndAnimalePos();
}

void StateLoadSceneObject::GetEndEffect() {
    Stage().endPosEffectSp = {};
    Stage().endPosEffectSp.Init(endPos->Child("EndEffectNodeName"));
}

void StateLoadSceneObject::GetEndAnimalePos() {
    // Without this, the spots of an earlier stage would stay in front. The order of the children
    // matters: an animal takes the spot with its own idxInTeam, so there must be at least as many
    // spots as animals.
    Stage().endAnimalPos.clear();
    for (const SceneObject* spot : endPos->Child("AnimalStopSpot")->Children())
        Stage().endAnimalPos.push_back(spot->Position());
    Stage().endAnimalTransferPos = endPos->Child("AnimalGatherSpot")->Position();
}

// The figures of the line. One row serves everybody, and an animal that does not exist is replaced
// by the one before it.
static std::vector<int> GetAnimaelList() {
    const auto& ranks = Config::gameranksConfig::getInstace();
    const auto& save = Hub().playerData->playerLittleGame;
    // Row 1 serves as long as isFirst is set, and also when the table has no row for the saved
    // stage.
    const Config::gameranksCell* row = save.isFirst ? nullptr : ranks.getCell(save.stageID);
    std::vector<int> figures;
    // If the second of the animals 5, 9 and 7 does not exist, the line gets the figures of 5, 5
    // and 7. A missing animal at the very front has none before it and is left out, which makes
    // the list shorter.
    for (int animalID : (row ? *row : ranks.Row(1)).ranksanimalid) {
        const auto* animal = Config::animalupConfig::getInstace().getCell(animalID);
        if (animal)
            figures.push_back(animal->resourceload);
        else if (!figures.empty())
            figures.push_back(figures.back());
    }
    return figures;
}

// In the zoo some animals are twice as high as others. Here they are more alike, so that none hides
// the one behind it.
static void SetHeight(SceneObject& figure) {
    // Zoo heights of 10 and 20 become 2.1 and 2.55, so double the height shrinks to about a fifth
    // more. The scale is the wanted height divided by the zoo height, which must not be zero.
    const float zooHeight = figure.GetComponent<Renderer>()->picture->size;
    const float height = 1.65f + zooHeight * 0.045f;
    figure.SetLocalScale(Vector3{1, 1, 1} * (height / zooHeight));
}

// Gives an animal what its figure needs: clips, dust, and what cars hit.
static void Equip(EntityCrossRoadAnimal& animal) {
    Ref<SceneObject> figure = animal.mainGameObject;
    Ref<SceneObject> collider = figure->Child("Collider");
    collider->SetActive(true);
    FSMCrossRoadGame::Scale_Z(figure, Stage().standardAnimalBoxSize.z);
    SetHeight(*figure);
    animal.simpleAnimation.Init(figure);
    animal.collision = collider->GetComponent<AnimalCollisionEnterHelp>();
    // A helper that the collider already carries is used again, so that it does not get a second
    // one.
    if (!animal.collision) animal.collision = collider->AddComponent<AnimalCollisionEnterHelp>();
    Ref<SceneObject> dust = figure->Child("Effect/MoveEffect");
    // ArriveAtEnd switches this node off when the stage is won, so a figure that is used again
    // needs it switched on.
    dust->SetActive(true);
    dust->SetPosition(figure->Position() + right * 0.9f);
    dust->SetLocalScale(Vector3{1, 1, 1} * 0.5f);
    animal.runEffSp = {};
    animal.runEffSp.Init(dust);
}

// The list is filled in the order of idx, so that an animal's place in it equals its idxInTeam,
// with the head at 0. Other code relies on this, for instance when it takes line[0] for the head.
// Arrivals are counted from zero again, because the win depends on the exact number.
void StateLoadAnimal::SpawnLine() {
    CrossRoadAnimalTeamModel& team = Stage().animalTeamModel;
    const CrossRoadStageManager& settings = *CrossRoadStageManager::GetInstance();
    const std::vector<int> figures = GetAnimaelList();
    team.numArrivedEndPoint = 0;
    for (int idx = 0; idx < Stage().cellStage().animalnum; ++idx) {
        // The cast holds because EntityManager::Init ties Animal_LittleGame to
        // EntityCrossRoadAnimal. The list of figures must have at least animalnum entries, or at()
        // throws.
        auto& animal =
            static_cast<EntityCrossRoadAnimal&>(*EntityManager::GetInstance()->GenEntityGameObject(
                figures.at(std::size_t(idx)), Game::EntityFuncType::Animal_LittleGame));
        animal.Init(settings.animalAnimSpeed, settings.animalMoveSpeed, idx,
                    settings.animalAcceleration, settings.rotateSpeed);
        Vector3 place = EntityCrossRoadAnimal::PlaceBefore(team.currentRoad, idx);
        place.y = 0;
        animal.position(place);
        animal.forward(forward);
        Equip(animal);
        animal.Active();
        team.entityCrossRoadAnimalList.push_back(&animal);
        Stage().entityModel.AddToEntityMovables(&animal);
    }
}

}

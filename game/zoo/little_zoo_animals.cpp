/*
 * Puts animals into the scene and lets them walk. MakeAnimal creates the entity and SetOut places
 * it, gives it its way and starts it; the two loading methods differ in how they choose spot and
 * way between these steps. LoadPenguinAnimal also enters the animal in the zoo's animal data, as
 * reserve or normal. The remaining methods show the level-up text over an animal and record an
 * animal's ID as the player's.
 */
#include "framework/resource_manager.h"
#include "game/core/entity_manager.h"
#include "game/core/global_data_manager.h"
#include "game/zoo/entity_animal_wander.h"
#include "game/zoo/little_zoo_module.h"
#include "game/zoo/little_zoo_places.h"
#include "game/zoo/path_manager.h"
#include "game/zoo/player_data.h"
#include "game/zoo/zoo_game_animal_data.h"
#include "platform/random.h"
#include "tables/zoo/animalup.h"
#include "tables/zoo/buildup.h"

using Game::Path::StraightLine::PathManager;
using Tessel::BehaviourFloat::PathPosList;

namespace Game {

namespace {

const Config::animalupCell& AnimalRow(int animalID) {
    return Config::animalupConfig::getInstace().Row(animalID);
}

EntityAnimalWander& MakeAnimal(int animalID) {
    // The cast relies on Animal_Wander producing an EntityAnimalWander. The ID has to be set here,
    // because SetOut looks up the walking speed by it.
    auto* animal =
        static_cast<EntityAnimalWander*>(EntityManager::GetInstance()->GenEntityGameObject(
            AnimalRow(animalID).resourceload, EntityFuncType::Animal_Wander));
    animal->animalID = animalID;
    return *animal;
}

void SetOut(EntityAnimalWander& animal, Vector3 spot, PathPosList way) {
    animal.position(spot);
    animal.pathWander->Init(&animal, std::move(way), AnimalRow(animal.animalID).animalwanderspeed,
                            0);
    animal.anim.Init(animal.mainGameObject);
    animal.Active();
    // Comes last, so the animal has its position, way and animation before it is among the
    // entities that get moved.
    EntityManager::GetInstance()->AddToEntityMovables(&animal);
}

}

// The first spot and the first way of a little zoo belong to its own animal.
void LittleZooModule::LoadPenguinAnimal(AnimalType animalType, int littleZooID, int animalID, float,
                                        const std::vector<float>&, int) {
    // Other types must stop here: the code below treats whatever isn't Reserve as Normal.
    if (animalType != AnimalType::Reserve && animalType != AnimalType::Normal)
        Fail("错误的动物类型{0}", int(animalType));
    const auto& places = *LittleZooBuildinPosManager::GetInstance();
    const auto& ways = Config::buildupConfig::getInstace().Row(littleZooID).path;
    int spot = 0, way = 0;
    if (animalType == AnimalType::Normal) {
        // Both ranges start at 1 to leave index 0 to the reserve animal.
        spot = Random::Range(1, places.GetAnimalPosCount(littleZooID));
        way = Random::Range(1, int(ways.size()));
    }
    EntityAnimalWander& animal = MakeAnimal(animalID);
    animal.littleZooID = littleZooID;
    animal.animalType = animalType;

    const PathPosList further = PathManager::GetInstance()->NeedPath(ways.at(std::size_t(way)));
    // A list of its own, so that putting the spot in front doesn't alter the one from NeedPath.
    // Spot S and path A, B become S, A, B, and the animal starts at S and walks on to the path.
    auto stroll = std::make_shared<std::vector<Vector3>>();
    stroll->push_back(places.GetAnimalPos(littleZooID, spot));
    stroll->insert(stroll->end(), further->begin(), further->end());
    SetOut(animal, stroll->front(), stroll);

    GlobalData::ZooGameAnimalData& animals = *Hub().zooGameAnimalData;
    if (animalType == AnimalType::Reserve)
        animals.AddReserveAnimal(littleZooID, &animal);
    else
        animals.AddNormalAnimal(littleZooID, &animal);
}

// Dormant: not used by the zoo as it is.

void LittleZooModule::LoadAnimal(int littleZooID, int animalID, float, const std::vector<float>&,
                                 int) {
    // The spot is the animal's position in the little zoo's animalid list: the third animal gets
    // spot 2. An animal that isn't listed fails there. Unlike LoadPenguinAnimal, this sets neither
    // littleZooID nor animalType and enters nothing in the animal data.
    const int spot = FindArrayRangIndex(littleZooID, animalID);
    SetOut(MakeAnimal(animalID),
           LittleZooBuildinPosManager::GetInstance()->GetAnimalPos(littleZooID, spot),
           PathManager::GetInstance()->NeedPath(AnimalRow(animalID).walkingpath));
}

void LittleZooModule::AddSenceUIToEntity(int, EntityAnimalWander*, AnimalType) {}

void LittleZooModule::ShowReserveAnimalFutterText(EntityAnimalWander* entitys) {
    // The loaded text must carry exactly this name as a child, since that is how later calls find
    // it and don't add another.
    Ref<SceneObject> text = entitys->mainGameObject->Child("SceneUI_AnimalLvUp(Clone)");
    if (!text) {
        text = Tessel::MiniGame::ResourceManager::GetInstance()->LoadGameObject(
            "prefabs/ScenePrefabs/SceneUI_AnimalLvUp");
        text->SetParent(entitys->mainGameObject, false);
    }
    Ref<Animator> animator = text->Child("SceneButton/FlutterText")->GetComponent<Animator>();
    animator->SetEnabled(true);
    animator->Play("UINumber");
}

bool LittleZooModule::GetExamineAnimalShowToLittleZooScene(int animalID) {
    const Config::animalupCell& row = AnimalRow(animalID);
    PlayerAnimal_MSS_15& owned = Hub().playerData->playerZoo.animalMSS15;
    AnimalProp* prop = nullptr;
    // Ownership goes by bigtype and smalltype, not by ID, so an animal whose ID is new can pass.
    // Its ID is then added to the player's data, once.
    if (!owned.FindAnimalProp(row.bigtype, row.smalltype, prop)) return false;
    if (!owned.FindAnimalID(animalID)) owned.animalIDs.push_back(animalID);
    return true;
}

}

#include "game/bath/entity_bather.h"
#include "game/core/entity_manager.h"
#include "game/zoo/entity_animal_wander.h"

using Game::EntityFuncType;

// Who plays what.
void EntityManager::Init() {
    SetEntityClass<Game::EntityBather>(EntityFuncType::Bather_Normal);
    SetEntityClass<Game::EntityAnimalWander>(EntityFuncType::Animal_Wander);
    Run();
}

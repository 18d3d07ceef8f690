/*
 * Looks up the animals of a little zoo, of which it may have many normal ones but one reserve
 * animal, and holds plain pointers that it never deletes.
 */
#include "game/zoo/zoo_game_animal_data.h"

#include "game/zoo/entity_animal_wander.h"
#include "platform/random.h"
#include "platform/text.h"

namespace Game::GlobalData {

void ZooGameAnimalData::AddReserveAnimal(int littleZooID, EntityAnimalWander* entity) {
    if (reserveAnimals.Contains(littleZooID))
        Fail("动物栏{0}重复添加专属动物{1}", littleZooID, entity->animalID);
    reserveAnimals.Add(littleZooID, entity);
}

EntityAnimalWander* ZooGameAnimalData::GetOneNormalAnimal(int littleZooID) const {
    const auto* animals = GetNormalAnimal(littleZooID);
    // No list and an empty list both give null, as there is nothing to draw from.
    if (!animals || animals->empty()) return nullptr;
    return (*animals)[std::size_t(Random::Range(0, int(animals->size())))];
}

EntityAnimalWander* ZooGameAnimalData::GetReserveAnimals(int littleZooID) const {
    EntityAnimalWander* const* animal = reserveAnimals.Find(littleZooID);
    // Find returns the place of the stored pointer, or null without an entry, hence the second
    // step.
    return animal ? *animal : nullptr;
}

void ZooGameAnimalData::Release() {
    normalAnimals.Clear();
    reserveAnimals.Clear();
}

}

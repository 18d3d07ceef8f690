#pragma once

#include "platform/ordered_map.h"

#include <vector>

namespace Game {

class EntityAnimalWander;

namespace GlobalData {

// The animals that walk in the little zoos of the scene. They belong to the registry of entities,
// which keeps them until the scene ends.
class ZooGameAnimalData {
public:
    void AddNormalAnimal(int littleZooID, EntityAnimalWander* entity) {
        normalAnimals[littleZooID].push_back(entity);
    }
    void AddReserveAnimal(int littleZooID, EntityAnimalWander* entity);

    // Of a little zoo, or none.
    const std::vector<EntityAnimalWander*>* GetNormalAnimal(int littleZooID) const {
        return normalAnimals.Find(littleZooID);
    }
    EntityAnimalWander* GetOneNormalAnimal(int littleZooID) const;  // a random one
    EntityAnimalWander* GetReserveAnimals(int littleZooID) const;

    void Release();

private:
    OrderedMap<int, std::vector<EntityAnimalWander*>> normalAnimals;
    OrderedMap<int, EntityAnimalWander*> reserveAnimals;
};

}
}

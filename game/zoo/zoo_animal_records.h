#pragma once

#include "game/core/game_const.h"
#include "platform/fields.h"

#include <string>
#include <vector>

namespace Game {

enum class AnimalState : int { NoneOwn = 0, StayOpen = 1, AlreadyOpen = 2 };

struct LittleAnimal {
    AnimalState animalState = AnimalState::NoneOwn;
    int animalLevel = 0;  // 0: not owned
    int animalEntityID = 0;
    FIELDS(animalState, animalLevel, animalEntityID)
};
using LittleAnimal_MS = LittleAnimal;
using LittleAnimal_MSS = LittleAnimal;

// The animals that a scene can have, as earlier saves kept them.
struct PlayerAnimal {
    int sceneID = GameConst::First_SceneID;
    std::vector<std::string> animalID;
    std::vector<LittleAnimal> littleAnimalList;  // of the same animals
    int playerAnimalsNumber = 0;
    int playerAllAnimalsLevel = 0;
    FIELDS(sceneID, animalID, littleAnimalList, playerAnimalsNumber, playerAllAnimalsLevel)

    // Dormant: not used by the zoo as it is.
    void InitPlayerAnimalDic(int sceneID);
    LittleAnimal& getPlayerAnimalCell(int key) { return getPlayerAnimalCell(std::to_string(key)); }
    LittleAnimal& getPlayerAnimalCell(const std::string& key);
    void SetPlayerAnimalDataStayOpen(int id);
    void SetPlayerAnimalDataAlreadyOpen(int id, int entityID);
    void SetPlayerAnimalLevelData(int id);
    int GetAnimalEntityID(int animalID) { return getPlayerAnimalCell(animalID).animalEntityID; }
    void ClearData();
};
using PlayerAnimal_MS = PlayerAnimal;
using PlayerAnimal_MSS = PlayerAnimal;

// The level of a kind of animal.
struct AnimalProp {
    int animalType = 0;
    int animalDetailType = 0;
    int lv = 0;
    FIELDS(animalType, animalDetailType, lv)

    friend bool operator<(const AnimalProp& a, const AnimalProp& b) {
        return a.animalType != b.animalType ? a.animalType < b.animalType
                                            : a.animalDetailType < b.animalDetailType;
    }
};

// The animals that the player owns. Those of one kind share its level.
struct PlayerAnimal_MSS_15 {
    std::vector<int> animalIDs;
    std::vector<AnimalProp> animalProps;
    int sumLv = 0;
    FIELDS(animalIDs, animalProps, sumLv)

    // With isFindProp its kind gets a first level, if it has none.
    void AddAnimal(int animalID, bool isFindProp);
    bool FindAnimalID(int animalID) const;
    bool FindAnimalProp(int animalType, int animalDetailType, AnimalProp*& animalProp);

    // Dormant: not used by the zoo as it is.
    AnimalProp* GetAnimalProp(int animalID);  // none for an animal that is not owned
    void AnimalLvUp(int animalID, int lv);
    int GetAnimalID(int animalType, int animalDetailType);  // the first of a kind, or -1
};

}

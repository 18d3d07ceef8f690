#pragma once

#include "game/core/game_module.h"
#include "game/zoo/zoo_messages.h"

namespace Game {

// Not in use: nobody asks.
//
// Answers which animals are there to be had: the first of ten species.
class AnimalModule : public GameModule {
public:
    explicit AnimalModule(int orderID) : GameModule(orderID, ModuleType::Scene) {}
    void Init() override;
    void Release() override;
    void Tick(int) override {}

private:
    void OnGetUnlockAnimals(Tessel::MessageCenter::Message& message);

    std::vector<Animal> unLockAnimals;
};

}

#pragma once

#include "game/core/game_module.h"

#include <string>

namespace Config {
struct itemCell;
}

namespace Tessel {
struct MessageInt;
}

namespace Game {

struct Item {
    int itemID = 0;
    int itemType = 0;
    int itemUse = 0;
    std::string itemVal = "0";
};

// Rewards are items. The module hands out what they hold, or keeps them in the player's bag until
// they are used.
class ItemModule : public GameModule {
public:
    explicit ItemModule(int orderID) : GameModule(orderID, ModuleType::Scene) {}
    void Init() override;
    void Tick(int) override {}

private:
    void OnGetItem(Tessel::MessageInt& message);

    // Dormant: not used by the zoo as it is.

public:
    static Item ItemCellToItem(int itemID, const Config::itemCell& row);

private:
    void OnUseItem(Tessel::MessageInt& message);
};

}

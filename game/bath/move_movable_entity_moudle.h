#pragma once

#include "game/bath/bather_mail.h"
#include "game/core/game_module.h"

namespace Game {

// Ticks everybody who moves; the last of the modules.
class MoveMovableEntityMoudle : public GameModule {
public:
    explicit MoveMovableEntityMoudle(int orderID) : GameModule(orderID, ModuleType::Scene) {}
    void Init() override { mail.Open(); }
    void Release() override;
    void Tick(int deltaTimeMS) override;

private:
    BatherMail mail;
};

}

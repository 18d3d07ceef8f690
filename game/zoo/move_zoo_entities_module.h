#pragma once

#include "game/core/game_module.h"
#include "game/zoo/visitor_mail.h"

namespace Game {

// Ticks everybody who moves in the zoo, and brings the visitors their messages; the last of the
// zoo's modules.
class MoveZooEntitiesModule : public GameModule {
public:
    explicit MoveZooEntitiesModule(int orderID) : GameModule(orderID, ModuleType::Scene) {}
    void Init() override { mail.Open(); }
    void Release() override;
    void Tick(int deltaTimeMS) override;

private:
    VisitorMail mail;
};

}

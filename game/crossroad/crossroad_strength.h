#pragma once

#include "framework/int_cd.h"
#include "game/core/game_module.h"

#include <cstdint>

namespace Game::GlobalData {
struct PlayerLittleGame;
}
namespace Tessel {
struct MessageInt;
}

namespace CrossRoadGame {

// What the strength of a player has come to. A point grows in each period until there is no room
// for more.
struct GrownStrength {
    int strength = 0;
    std::int64_t periodStart = 0;  // of the period that runs, in ticks of the clock

    // When the clock was set back, the period that runs begins now, in the save as well.
    static GrownStrength At(Game::GlobalData::PlayerLittleGame& save, std::int64_t now);
};

// Whether the player has the strength for a stage. The first one is free.
bool HasStrengthFor(int stageID);
// The same, and tells a player who has none.
bool HasStrengthOrPrompt(int stageID);

// Stages cost strength, which grows again with time.
class CrossRoadStrengthModule : public Game::GameModule {
public:
    explicit CrossRoadStrengthModule(int orderID) : GameModule(orderID, Game::ModuleType::Scene) {}

    void Init() override;
    void Run() override;
    void Tick(int deltaTimeMS) override;
    void Stop() override;
    void Pause() override;
    void Release() override { Stop(); }

private:
    void AddStrengthCD();  // gives what has grown until now
    void CallbackStrengthCD();
    void OnAddMultiCD();
    void OnAddStrength(Tessel::MessageInt& message);

    std::unique_ptr<Tessel::MultiIntCD> multiCD;  // from the first run on
};

// What the zoo earns meanwhile: nothing, so far.
class CrossRoadLeaveZooCoinModule : public Game::GameModule {
public:
    explicit CrossRoadLeaveZooCoinModule(int orderID)
        : GameModule(orderID, Game::ModuleType::Scene) {}

    void Init() override;
    void Tick(int deltaTimeMS) override { Tick_CD(deltaTimeMS); }
    void Release() override { CD.Stop(); }

private:
    void Tick_CD(int ms);
    void ZooAddCoin(int deltaTimeMs);

    Tessel::IntCD CD{0};
};

}

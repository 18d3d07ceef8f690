#pragma once

#include "framework/entity.h"
#include "framework/int_cd.h"
#include "game/core/game_module.h"

namespace CrossRoadGame {

// A car that drives along its lane and is gone at the far edge of the road.
class EntityCrossRoadCar : public Tessel::EntityFloat::EntityMovable {
public:
    static constexpr float length = 2.2f;  // of what hits animals
    static constexpr float width = 0.5f;

    static Tessel::ObjectPool<EntityCrossRoadCar>& pool();

    void Init(Vector3 startPos, Vector3 endPos, float speed);  // in units a second
    void Tick(int deltaTimeMS) override;
    void Tick_Move(int ms) { position(position() + moveDir * (moveSpeed * float(ms))); }
    bool IsPassed(Vector3 pos) { return Dot(pos - position(), moveDir) <= 0; }
    void Deactive() override;
    void OnDeathToPool() override;
    void OnRecovery() override;

    Vector3 startPos;
    Vector3 endPos;
    Vector3 moveDir;
    std::size_t lane = 0;
};

// Which lane a countdown sends the next car to.
struct SpawnCarParam : Tessel::IVoidParam {
    std::size_t lane = 0;
};

// Sends cars: one to every lane at the start, then one after each interval of the road. A lamp at
// the lane's edge flashes from well before a car is at the crossing until it has passed.
class CrossRoadCarModule : public Game::GameModule {
public:
    explicit CrossRoadCarModule(int orderID) : GameModule(orderID, Game::ModuleType::Scene) {}

    void Init() override {}
    void Run() override;
    void Tick(int deltaTimeMS) override;
    void Stop() override;
    void Pause() override;
    void Release() override;

private:
    void Callback_SpawnCar(Tessel::IntCD* cd, const SpawnCarParam& param);
    void LightLamps();

    std::unique_ptr<Tessel::VoidParamIntCDs> multiCD;  // from the first run on
    std::vector<bool> isComing;                        // by lane
};

}

#pragma once

#include "framework/path_wander.h"
#include "framework/simple_animation.h"
#include "game/core/alarm.h"

namespace Game {

// Animals of a little zoo: the one that comes with it, and those that the player buys.
enum class AnimalType : int { Reserve = 0, Normal = 1 };

// An animal that paces to and fro in its little zoo. At each end of its path it stays for the
// length of a clip. Who spawns it binds path and animation to its figure first.
class EntityAnimalWander : public Tessel::EntityFloat::EntityMovable {
public:
    static Tessel::ObjectPool<EntityAnimalWander>& pool();

    void OnDeathToPool() override { Deactive(); }
    void OnRecovery() override { Deactive(); }
    void Active() override;
    void Deactive() override;
    void Tick(int deltaTimeMS) override;
    int RestMS() override;
    void Reset();  // as if it had just set out

    std::shared_ptr<Tessel::BehaviourFloat::PathWander> pathWander =
        std::make_shared<Tessel::BehaviourFloat::PathWander>();
    Tessel::SimpleAnimation anim;
    int animalID = Tessel::Const::Invalid_Int;
    int littleZooID = Tessel::Const::Invalid_Int;
    AnimalType animalType = AnimalType::Reserve;

private:
    friend class AnimalMail;

    void OnWanderArrived();
    void OnAnimalPlayLevelUpEffect();

    bool isPlayWalk = true;
    Alarm stay;  // at an end of its path
};

}

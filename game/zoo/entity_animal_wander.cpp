/*
 * Lets an animal walk, stop at the end of its way to play a random clip, and walk on when the clip
 * is over. OnWanderArrived halts pathWander and sets stay to the length of the clip; Tick starts
 * the next walk when stay goes off. Messages reach an animal through the one AnimalMail, which
 * looks it up by ID.
 */
#include "game/zoo/entity_animal_wander.h"

#include "framework/math_f.h"
#include "framework/messages.h"
#include "game/core/entity_manager.h"
#include "game/core/game_message_define.h"
#include "game/core/global_data_manager.h"
#include "game/core/pool_manager.h"
#include "game/zoo/animal_animation.h"
#include "tables/zoo/animalup.h"

using Game::MessageCenter::GameMessageDefine;
using Tessel::MessageManager;
using Tessel::TesselBuildinMessage;

namespace Game {

static const GlobalData::AnimalAnimation& Clips() { return *Hub().animalAnimation; }

Tessel::ObjectPool<EntityAnimalWander>& EntityAnimalWander::pool() {
    static auto& pool = *new Tessel::ObjectPool<EntityAnimalWander>;
    return pool;
}

// Brings what is sent to one animal to that one only: there are hundreds.
class AnimalMail : public Tessel::MessageReceiver {
public:
    static void Open() {
        // Never destroyed, so the bus can keep its address.
        static auto& mail = *new AnimalMail;
        auto* bus = MessageManager::GetInstance();
        bus->Regist<&AnimalMail::OnWanderArrived>(TesselBuildinMessage::WanderArrived, &mail);
        bus->Regist<&AnimalMail::OnAnimalPlayLevelUpEffect>(
            GameMessageDefine::AnimalPlayLevelUpEffect, &mail);
    }

private:
    static EntityAnimalWander* Find(int entityID) {
        auto* entity = EntityManager::GetInstance()->Wake(entityID);
        // The kind is checked before the static_cast, which checks nothing itself. A message for a
        // missing or inactive entity is dropped.
        const bool isAnimal = entity && entity->CouldActive() &&
                              entity->entityFuncType == int(EntityFuncType::Animal_Wander);
        return isAnimal ? static_cast<EntityAnimalWander*>(entity) : nullptr;
    }
    void OnWanderArrived(Tessel::WanderArrived& message) {
        if (auto* animal = Find(message.entityID)) animal->OnWanderArrived();
    }
    void OnAnimalPlayLevelUpEffect(Tessel::MessageInt& message) {
        if (auto* animal = Find(message.val)) animal->OnAnimalPlayLevelUpEffect();
    }
};

void EntityAnimalWander::Active() {
    EntityMovable::Active();
    AnimalMail::Open();
    Reset();
    pathWander->Run();
    anim.Play(Clips().walkName);
}

void EntityAnimalWander::Deactive() {
    if (!CouldActive()) return;
    pathWander->Stop();
    position(Tessel::Const::Invisible_Postion);
    anim.Stop();
    EntityMovable::Deactive();
}

void EntityAnimalWander::Reset() {
    isPlayWalk = true;
    stay.Stop();
}

void EntityAnimalWander::Tick(int deltaTimeMS) {
    if (!CouldActive()) return;
    if (stay.GoesOff()) {
        Reset();
        // Ends the clip, so that the check at the end of Tick finds nothing running and starts the
        // walk clip in the same tick.
        anim.Stop();
        pathWander->Run();
    }
    pathWander->Tick(deltaTimeMS);
    if (isPlayWalk && !anim.IsRunning()) anim.Play(Clips().walkName);
}

int EntityAnimalWander::RestMS() {
    if (!CouldActive()) return Forever;
    // Either the walk or the stay is going on, so the time left comes from that one.
    return pathWander->IsRunning() ? pathWander->RestMS() : stay.LeftMS();
}

void EntityAnimalWander::OnWanderArrived() {
    pathWander->Stop();
    anim.Stop();
    const std::string& clip = Clips().GetRandomName();
    anim.Play(clip);
    // Keeps Tick from starting the walk clip once the random one ends.
    isPlayWalk = false;
    stay.Set(Tessel::Math_F::FloatToInt1000(anim.GetClipLength(clip)));
}

// The effect goes back to its pool at once: it plays out where the animal was.
void EntityAnimalWander::OnAnimalPlayLevelUpEffect() {
    const auto& animals = Config::animalupConfig::getInstace();
    auto& effects = MiniGame::PoolManager::GetInstance()->GetGameObjectPool(
        animals.Row(animalID).levelupeffect);
    Ref<SceneObject> effect = effects.New();
    effect->SetParent(GetTrans(), false);
    // An effect from the pool may still have the place and scale of its last use.
    effect->SetLocalPosition({});
    effect->SetLocalScale({1, 1, 1});
    Tessel::SimpleParticle particles;
    particles.Init(effect);
    particles.Play();
    // Let go before it returns to the pool, so it neither follows the animal nor stays its child.
    effect->SetParent(nullptr);
    effects.Delete(effect);
}

}

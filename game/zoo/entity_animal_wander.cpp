#include "game/zoo/entity_animal_wander.h"

#include "framework/math_f.h"
#include "framework/messages.h"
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

void EntityAnimalWander::Active() {
    EntityMovable::Active();
    auto* bus = MessageManager::GetInstance();
    bus->Regist<&EntityAnimalWander::OnWanderArrived>(TesselBuildinMessage::WanderArrived, this);
    bus->Regist<&EntityAnimalWander::OnAnimalPlayLevelUpEffect>(
        GameMessageDefine::AnimalPlayLevelUpEffect, this);
    Reset();
    pathWander->Run();
    anim.Play(Clips().walkName);
}

void EntityAnimalWander::Deactive() {
    if (!CouldActive()) return;
    auto* bus = MessageManager::GetInstance();
    bus->UnRegist<&EntityAnimalWander::OnWanderArrived>(TesselBuildinMessage::WanderArrived, this);
    bus->UnRegist<&EntityAnimalWander::OnAnimalPlayLevelUpEffect>(
        GameMessageDefine::AnimalPlayLevelUpEffect, this);
    position(Tessel::Const::Invisible_Postion);
    pathWander->Stop();
    anim.Stop();
    EntityMovable::Deactive();
}

void EntityAnimalWander::Reset() {
    isPlayWalk = true;
    isStopWander = false;
    stopWanderMS = stopWanderAm = 0;
}

void EntityAnimalWander::Tick(int deltaTimeMS) {
    if (!CouldActive()) return;
    pathWander->Tick(deltaTimeMS);
    if (isPlayWalk && !anim.IsRunning()) anim.Play(Clips().walkName);
    if (!isStopWander) return;
    stopWanderAm += deltaTimeMS;
    if (stopWanderAm < stopWanderMS) return;
    Reset();
    anim.Stop();
    pathWander->Run();
}

void EntityAnimalWander::OnWanderArrived(Tessel::WanderArrived& message) {
    if (message.entityID != entityID) return;
    pathWander->Stop();
    anim.Stop();
    const std::string& clip = Clips().GetRandomName();
    anim.Play(clip);
    isPlayWalk = false;
    isStopWander = true;
    stopWanderAm = 0;
    stopWanderMS = Tessel::Math_F::FloatToInt1000(anim.GetClipLength(clip));
}

// The effect goes back to its pool at once: it plays out where the animal was.
void EntityAnimalWander::OnAnimalPlayLevelUpEffect(Tessel::MessageInt& message) {
    if (message.val != entityID) return;
    const auto& animals = Config::animalupConfig::getInstace().AllData;
    auto& effects = MiniGame::PoolManager::GetInstance()->GetGameObjectPool(
        animals.At(std::to_string(animalID)).levelupeffect);
    Ref<SceneObject> effect = effects.New();
    effect->SetParent(GetTrans(), false);
    effect->SetLocalPosition({});
    effect->SetLocalScale({1, 1, 1});
    Tessel::SimpleParticle particles;
    particles.Init(effect);
    particles.Play();
    effect->SetParent(nullptr);
    effects.Delete(effect);
}

}

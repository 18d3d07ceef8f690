/*
 * Carries a bather through its use and reuse. Active starts the machine and the listening, Tick
 * drives machine, walk and standing timer, and Deactive stops them before the bather goes back to
 * a pool. RestMS tells how long the bather can go without a tick, so a change from outside that
 * may shorten this time has to wake it.
 */
#include "game/bath/entity_bather.h"

#include "framework/messages.h"
#include "game/bath/bath_express_module.h"
#include "game/bath/bather_helper.h"
#include "game/bath/fsm_bather.h"
#include "game/bath/positions/scene_buildin_pos_manager.h"
#include "game/bath/scene_objects.h"
#include "game/core/buff.h"
#include "game/core/entity_manager.h"
#include "game/core/game_const.h"
#include "game/core/pool_manager.h"
#include "platform/random.h"
#include "tables/bath/changecloth.h"

using Tessel::MessageManager;

namespace Game {

using MiniGame::PoolManager;

Tessel::ObjectPool<EntityBather>& EntityBather::pool() {
    // Allocated and never deleted, so the pool can still be used while other static objects are
    // being destroyed at exit.
    static auto& pool = *new Tessel::ObjectPool<EntityBather>;
    return pool;
}

EntityBather::EntityBather() : pathList(std::make_shared<std::vector<Vector3>>()) {}

EntityBather::~EntityBather() = default;

void EntityBather::Active() {
    EntityMovable::Active();
    fsmMachine->Run();
    MessageManager::GetInstance()->Regist<&EntityBather::OnModifyMoveSpeed>(
        Tessel::TesselBuildinMessage::ModifyMoveSpeed, this);
    MessageManager::GetInstance()->Regist<&EntityBather::OnAddBuffSucceed>(
        MessageCenter::GameMessageDefine::AddBuffSucceed, this);
}

// Runs from both OnDeathToPool and OnRecovery, so it may meet a bather that is already stopped or
// has no walker or machine. Hence the checks.
void EntityBather::Deactive() {
    Hide();
    if (followPath) followPath->Stop();
    if (fsmMachine) fsmMachine->Stop();
    entityID = Tessel::Const::Invalid_Int;
    MessageManager::GetInstance()->UnRegist<&EntityBather::OnModifyMoveSpeed>(
        Tessel::TesselBuildinMessage::ModifyMoveSpeed, this);
    MessageManager::GetInstance()->UnRegist<&EntityBather::OnAddBuffSucceed>(
        MessageCenter::GameMessageDefine::AddBuffSucceed, this);
    EntityMovable::Deactive();
}

void EntityBather::Tick(int deltaTimeMS) {
    if (!CouldActive()) return;
    // The machine goes first, so a walk that a state starts now already moves in this tick.
    fsmMachine->Tick(deltaTimeMS);
    followPath->Tick(deltaTimeMS);
    if (standCD.GoesOff()) PlayActionAnim(GameConst::anim_idle);
}

// The shortest of three waits: 500 for the state, 120 for the walk and 300 for the timer give 120.
// A state that is over gives 0, because the change to the next one happens in a tick. There must
// be a current state, which a new machine has only after its first tick.
int EntityBather::RestMS() {
    StateBather& state = *fsmMachine->CurrentState();
    if (state.IsOver()) return 0;
    return std::min({state.RestMS(), followPath->RestMS(), standCD.LeftMS()});
}

void EntityBather::OnDeathToPool() {
    Deactive();
    EntityMovable::OnDeathToPool();
}

// The parts are stopped before they are released. The pointers are then cleared, which tells Spawn
// to make new ones.
void EntityBather::OnRecovery() {
    EntityMovable::OnRecovery();
    Deactive();
    if (followPath) followPath->Release();
    if (fsmMachine) fsmMachine->Release();
    if (anim) anim->Release();
    followPath = nullptr;
    fsmMachine = nullptr;
    anim = nullptr;
}

void EntityBather::Hide() {
    if (mainGameObject) position(Tessel::Const::Invisible_Postion);
}

// Stops the timer so that a switch to idle still pending from before does not cut this animation
// short.
void EntityBather::PlayActionAnim(const std::string& animName) {
    standCD.Stop();
    anim->Play(animName);
}

// Acts only when the animation has to change, so repeated calls neither start it again nor stop
// the timer.
void EntityBather::TickAnim() {
    const char* wanted = followPath->IsRunning() ? GameConst::anim_walk : GameConst::anim_idle;
    if (anim->lastAnimName != wanted) PlayActionAnim(wanted);
}

void EntityBather::ChangeMainGameObject(int resType) {
    // Read before Hide, which moves the old object away and would spoil the place to be restored.
    Vector3 place = position();
    Quaternion turn = rotation();
    Hide();
    // The old object must go back to the pool of its own type, so this lookup has to come before
    // entityResType is overwritten.
    Tessel::GameObjectPool* pool =
        PoolManager::GetInstance()->IsBelongGameObjectPool(entityResType);
    if (!pool) Fail("异常,{0}找不到回收的GameObjectPool {1}", entityID, entityResType);
    pool->Delete(mainGameObject);
    entityResType = resType;
    mainGameObject = PoolManager::GetInstance()->GetGameObjectPool(resType).New();
    ClearCatchTrans();
    position(place);
    rotation(turn);
    anim->Release();
    InitAnim();
}

// The caller names the column of the table, and the bather's present look picks the row. As the
// look changes with the clothes, the next call starts from the new row.
void EntityBather::ChangeCloth(int Config::changeclothCell::*outfit) {
    ChangeMainGameObject(Config::changeclothConfig::getInstace().Row(entityResType).*outfit);
}

void EntityBather::PlayExpression(ResType resType) {
    BathExpressModule::PlayExpression(resType, GetTrans(), nullptr);
}

Ref<SceneObject> EntityBather::ShowEffect(const char* path) {
    Ref<SceneObject> effect = mainGameObject->Child(path);
    SwitchObject(effect, true);
    return effect;
}

// The place is set first, as the direction to the face depends on it.
void EntityBather::StandAt(Vector3 place, Vector3 face) {
    position(place);
    LookAt(face);
}

// The slot is an index into two lists that belong together, where to stand and where to look. Both
// must have an entry for it, or at() throws.
void EntityBather::Bathe(int slot) {
    const auto& places = SceneBuildinPosManager::GetInstance()->Places(BathPool);
    StandAt(places.visitPosList.at(std::size_t(slot)), places.animalPosList.at(std::size_t(slot)));
    int clip = Random::Range(1, GameConst::bathAnimCount + 1);
    PlayActionAnim(GameConst::anim_bath + std::to_string(clip));
    stayBuildingID = BathPool;
}

// A walk under way gets the new speed too. Its remaining time changes with it, so the bather is
// woken rather than left to rest for the time worked out before.
void EntityBather::OnModifyMoveSpeed(Tessel::MessageCenter::Message&) {
    moveSpeed = BatherHelper::MoveSpeed();
    if (followPath) followPath->SetSpeed(moveSpeed);
    EntityManager::GetInstance()->Wake(entityID);
}

// Other kinds of buff are ignored, and so is a bather without a state. The state may now be done
// sooner than RestMS last said, hence the Wake.
void EntityBather::OnAddBuffSucceed(MessageCenter::BroadcastNum& message) {
    bool isSpeedBuff = message.currNum == int(BuffType::RatioFastTimeAdd);
    StateBather* state = fsmMachine->CurrentState();
    if (!isSpeedBuff || !state) return;
    state->OnAddSpeedBuff();
    EntityManager::GetInstance()->Wake(entityID);
}

}

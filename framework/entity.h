#pragma once

#include "framework/const.h"
#include "framework/message_receiver.h"
#include "framework/object_pool.h"
#include "platform/scene.h"

namespace Tessel::EntityFloat {

// What lives in a scene: an identity that moves in space. Its pool recycles it.
class Entity : public IObjectPoolable, public MessageReceiver {
public:
    int entityID = 0;
    int entityResType = 0;   // the resource ID of the scene object it wears
    int entityFuncType = 0;  // its role in the game

    void OnDeathToPool() override {}
    void OnRecovery() override {}

    virtual void Rotate(Vector3 eulers, bool ownAxes) = 0;  // degrees
    virtual Vector3 position() = 0;
    virtual void position(Vector3 value) = 0;
    virtual Quaternion rotation() = 0;
    virtual void rotation(Quaternion value) = 0;
    virtual Vector3 forward() = 0;
    virtual void forward(Vector3 value) = 0;
    virtual Vector3 InverseTransformPoint(Vector3 worldPos) = 0;
    virtual void LookAt(Vector3 target) = 0;
};

// An entity that wears a scene object, which it only borrows.
class EntityGameObject : public Entity {
public:
    Ref<SceneObject> mainGameObject;

    // The transform that it moves. Whoever gives it another scene object calls ClearCatchTrans.
    Ref<Transform> GetTrans() {
        if (!cacheTrans) cacheTrans = mainGameObject;
        return cacheTrans;
    }
    void ClearCatchTrans() { cacheTrans = nullptr; }

    void Rotate(Vector3 eulers, bool ownAxes) override { GetTrans()->Rotate(eulers, ownAxes); }
    Vector3 position() override { return GetTrans()->Position(); }
    void position(Vector3 value) override { GetTrans()->SetPosition(value); }
    Quaternion rotation() override { return GetTrans()->Rotation(); }
    void rotation(Quaternion value) override { GetTrans()->SetRotation(value); }
    Vector3 forward() override { return GetTrans()->Forward(); }
    void forward(Vector3 value) override { GetTrans()->SetForward(value); }
    Vector3 InverseTransformPoint(Vector3 worldPos) override {
        return GetTrans()->InverseTransformPoint(worldPos);
    }
    void LookAt(Vector3 target) override { GetTrans()->LookAt(target); }

private:
    Ref<Transform> cacheTrans;
};

// An entity that walks or drives. The registry of entities ticks it each frame.
class EntityMovable : public EntityGameObject {
public:
    float moveSpeed = Const::Invalid_Float;  // units per second
    bool isActive = false;                   // takes part in the simulation

    virtual void Active() { isActive = true; }
    virtual void Deactive() { isActive = false; }
    virtual bool CouldActive() { return isActive; }
    virtual void Tick(int deltaTimeMS) { (void)deltaTimeMS; }
    // Asked after each tick: for how many ms from now on it need not be ticked.
    virtual int RestMS() { return 0; }
};

}

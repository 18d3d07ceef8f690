#pragma once

#include "framework/fsm_machine.h"
#include "framework/message_receiver.h"
#include "platform/scene.h"

#include <string>

class Camera;
namespace Tessel::MessageCenter {
class Message;
}

namespace CrossRoadGame {

enum class CrossRoadGameState : int { LoadOrgScene = 0, LoadSceneObject = 1, LoadAnimal = 2 };

// Builds a stage, a state a frame: the bare scene, its roads, the line of animals. After each the
// bar of the loading page moves on by a third.
class FSMCrossRoadGame : public Tessel::FSMMachine {
public:
    FSMCrossRoadGame();
    void SetLoadingPageSlider();

    // Brings an object to a depth, that of its collider.
    static Ref<SceneObject> Scale_Z(Ref<SceneObject> object, float z);
    static float GetSize_Z(Ref<SceneObject> object);

    std::string loadingPageName;
};

class StateLoadOrgScene : public Tessel::FSMState {
public:
    explicit StateLoadOrgScene(Tessel::FSMMachine* fsmCtr)
        : FSMState(int(CrossRoadGameState::LoadOrgScene), fsmCtr) {}
    void Enter(int preStateName) override;
    void Tick(int) override {}

    static Vector3 GetScreenPointInWorld(const Camera& camera, Vector2 screenPoint);

private:
    void FinishedCallback();
    void GetScreenConnerLine();
};

class StateLoadSceneObject : public Tessel::FSMState {
public:
    explicit StateLoadSceneObject(Tessel::FSMMachine* fsmCtr)
        : FSMState(int(CrossRoadGameState::LoadSceneObject), fsmCtr) {}
    void Enter(int preStateName) override;
    void Leave() override;
    void Tick(int) override {}
    void Load();

private:
    void LoadRoad();
    Ref<SceneObject> LoadAnimalRoad();  // one of the strips between roads
    void AddLamps(std::size_t firstLane);
    void LoadEndPos();
    void GetEndEffect();
    void GetEndAnimalePos();

    float preHalfWidth = 0;  // half the depth of the road before
    float preOffset = 0;     // by how much the roads so far are deeper than none
    Vector3 lastRoadPos;
    Ref<SceneObject> endPos;
    std::vector<std::string> animalRoadResPath;
};

class StateLoadAnimal : public Tessel::FSMState {
public:
    explicit StateLoadAnimal(Tessel::FSMMachine* fsmCtr)
        : FSMState(int(CrossRoadGameState::LoadAnimal), fsmCtr) {}
    void Enter(int preStateName) override;
    void Tick(int) override {}

private:
    void OnLoadAnimal(Tessel::MessageCenter::Message&) { SpawnLine(); }
    void SpawnLine();
    void WhenLoadFinish();
};

}

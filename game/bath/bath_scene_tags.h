#pragma once

#include "framework/simple_animation.h"
#include "framework/singleton.h"
#include "game/core/game_types.h"
#include "platform/vector.h"

#include <string>
#include <vector>

// What the buildings of a scene are marked with. Scene files say "click=1003" on the collider that
// the player taps and on signs that do the same, and "effect=1003" on the particles that play while
// the service is sped up. A text with "says=Build_1" names a room, and "price=1004" tells what a
// service costs. What "replaces=NAME" hides the object of that name while it is there itself.
namespace Game {

// A building that can be tapped, by its ground or by a sign.
class BathSceneClickTag : public Component {
public:
    explicit BathSceneClickTag(BathBuilding building = Gate);
    void OnStart() override;
    void Mean(BathBuilding newBuilding);

    BathClickedType clickedType;
    BathBuilding building;
};

// The buildings of the running scene that can be tapped.
class BathSceneClickTagManager : public Tessel::Common::Singleton<BathSceneClickTagManager> {
public:
    OrderedMap<int, Ref<Transform>> buildingDict;

    void Init() override {}
    void Release();
    void AddTagTrans(int buildingID, Ref<Transform> trans) { buildingDict.Add(buildingID, trans); }
    Ref<Transform> GetTagTrans(int buildingID) const;  // or none
    Vector3 GetTagCenter(int buildingID) const;        // where the tutorial points

    void AddSign(Ref<BathSceneClickTag> sign) { signs.push_back(sign); }
    Ref<BathSceneClickTag> SignAt(Vector2 place) const;  // under a finger, or none

private:
    std::vector<Ref<BathSceneClickTag>> signs;
};

class BathSceneEffectTag : public Component {
public:
    explicit BathSceneEffectTag(BathBuilding building = CheckOutCounter) : building(building) {}
    void OnStart() override;

    BathBuilding building;
};

// A sign with a text of the text table, in the player's language.
class BathSceneSign : public Component {
public:
    explicit BathSceneSign(std::string key = "") : key(std::move(key)) {}
    void OnStart() override;

    // Lets the signs of the running scene be seen, or what they hang before.
    static void ShowAll(bool isShown);
    static void Add(Ref<SceneObject> sign);  // one more of them

private:
    std::string key;
};

// What a service costs, in the texts named "price". While the player has as much, the child "yes"
// shows instead of "no".
class BathScenePrice : public Component {
public:
    explicit BathScenePrice(BathBuilding building = Gate) : building(building) {}
    void OnStart() override;
    void OnUpdate(float seconds) override;

private:
    void Refresh();

    BathBuilding building;
    float rest = 0;  // seconds until it looks at the balance again
};

// Stands for another object, which is hidden meanwhile.
class BathSceneReplacement : public Component {
public:
    explicit BathSceneReplacement(std::string name = "") : name(std::move(name)) {}
    void OnStart() override;
    void OnEnable() override;
    void OnDisable() override;

private:
    std::string name;
    Ref<SceneObject> other;
};

// The effects of the running scene. They also tell the camera where a building is.
class BathSceneEffectTagManager : public Tessel::Common::Singleton<BathSceneEffectTagManager> {
public:
    OrderedMap<int, Tessel::SimpleParticle> buildingDict;

    void Init() override {}
    void Release();
    void AddTag(int buildingID, Ref<SceneObject> object);  // the first one of a building stays
    void PlayEffect();  // at the counters and at every service that is built
    void StopEffect();
    Vector3 GetEffectTagPos(int buildingId) const;  // the origin when there is none
};

// Lets scene files use the words.
void AddSceneTagWords();

}

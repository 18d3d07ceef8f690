#pragma once

#include "framework/simple_animation.h"
#include "platform/ordered_map.h"

namespace Game {

// What stands at the entry gates of a zoo scene, in the order of the gates.
struct EntryGateSenceData {
    std::vector<Vector3> entryGatesVector;  // where the widgets of the gates float
    std::vector<Tessel::SimpleParticle> entryCoinSpList;
    std::vector<Ref<Transform>> EntrySubscriptGB;  // signs and ticket offices

    void Release();
};

namespace GlobalData {

// What stands in the loaded zoo scene. The scene in which a bath centre runs keeps its camera here
// too.
class ZooGameSceneData {
public:
    void AddExtendLoadGroup(int groupID, Ref<SceneObject> go) { extendLoadGroup.Add(groupID, go); }
    bool IsExtendGroupContains(int groupID) const { return extendLoadGroup.Contains(groupID); }

    void AddLoadLittleZoo(int littleZooID, Ref<SceneObject> go) {
        loadLittleZoo.Add(littleZooID, go);
    }
    void RemoveLoadLittleZoo(int littleZooID);
    Ref<Transform> GetLittleZooTransform(int littleZooID) const {
        return loadLittleZoo.At(littleZooID);
    }

    void Release();  // the scene ends

    Ref<SceneObject> camera;  // with everything that hangs on it
    Ref<Transform> littleZooParentNode;
    Ref<Transform> giftBoxParentNode;   // where the gift boxes stand
    Ref<SceneObject> ParckingSencePos;  // parent of the car park
    Ref<Transform> endNode;             // the exit gate
    std::vector<int> loadGroup;         // IDs of loaded groups
    EntryGateSenceData entryGateSenceData;
    // What plays when a visitor sits down, by little zoo and seat.
    OrderedMap<int, OrderedMap<int, Tessel::SimpleParticle>> visitSeatSpDict;

private:
    OrderedMap<int, Ref<SceneObject>> extendLoadGroup;  // ground by group
    OrderedMap<int, Ref<SceneObject>> loadLittleZoo;

    // Dormant: not used by the zoo as it is.

public:
    int GetExtendLoadGroupCount() const { return int(extendLoadGroup.size()); }
    // What the camera turns to, to show a building.
    Vector3 GetLittleZooFocusPoint(int littleZooID) const;
    Vector3 GetParkingFocusPoint() const;
    Vector3 GetEntryGateGroupFocusPoint() const;
};

}
}

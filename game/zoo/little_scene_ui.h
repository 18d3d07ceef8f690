#pragma once

#include "platform/scene.h"

#include <unordered_map>

namespace Game {

// What hangs over a visit seat or a ticket window: a countdown, and an amount that floats up.
struct SceneUIArray {
    Ref<SceneObject> VisitSeatGB;
    Ref<SceneObject> SceneFlutterGB;
};

// The widgets in the zoo's scene. Each pair is made on first use; the scene takes it along when it
// ends.
class LittleSceneUI {
public:
    // ID 0 is the countdown, 1 the floating amount; there is no other.
    Ref<SceneObject> GetLittleZooVisitSeatGameObject(int littleZooID, int idx, int ID);
    Ref<SceneObject> GetEntryUISceneGameObject(int idx, int ID);

    // A new object of a template, with its number behind its name.
    static Ref<SceneObject> SetLoadGameObject(Vector3 vector, int idx, const std::string& path,
                                              Ref<Transform> transform);
    void Release();

private:
    using Seats = std::unordered_map<int, SceneUIArray>;

    Ref<SceneObject> littleZooMountPoint;
    std::unordered_map<int, Seats> zooSceneUIDic;  // by little zoo
    Ref<SceneObject> ticketMountPoint;
    Seats entrySceneUIDic;
};

}

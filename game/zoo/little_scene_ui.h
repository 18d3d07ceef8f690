#pragma once

#include "framework/simple_animation.h"
#include "platform/big_int.h"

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

    // A new object of a template, with its number behind its name.
    static Ref<SceneObject> SetLoadGameObject(Vector3 vector, int idx, const std::string& path,
                                              Ref<Transform> transform);
    void Release();

    static void FloatAmount(Ref<SceneObject> widget, const BigInt& amount);
    // Plays the coins of the scene, which are made on first use.
    static void PlayCoins(Tessel::SimpleParticle& coins, Vector3 place);

private:
    using Seats = std::unordered_map<int, SceneUIArray>;

    Ref<SceneObject> littleZooMountPoint;
    std::unordered_map<int, Seats> zooSceneUIDic;  // by little zoo

    // Dormant: not used by the zoo as it is.

public:
    Ref<SceneObject> GetEntryUISceneGameObject(int idx, int ID);
    // Empties a countdown to a share.
    static void SetCountdown(Ref<SceneObject> widget, float share);

private:
    Ref<SceneObject> ticketMountPoint;
    Seats entrySceneUIDic;
};

}

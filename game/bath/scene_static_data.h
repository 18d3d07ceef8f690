#pragma once

#include "game/core/game_types.h"
#include "platform/scene.h"

#include <string>
#include <unordered_map>
#include <vector>

class Animator;
class Image;
class ParticleSystem;
class Text;

namespace Game::GlobalData {

// What hangs over the seats and counters of the scene: progress rings, amounts that float up,
// bursts of coins, and the one arrow of the tutorial. Each is made on first use and used again.
class SceneStaticData {
public:
    void Init() {}
    void Release();

    // The world-space page under which a building's rings and texts hang.
    void AddCycleProcessRoot(int key, Ref<Transform> trans) { cycleProcessRoot[key] = trans; }
    Ref<Transform> GetCycleProcessRoot(int key) const { return cycleProcessRoot.at(key); }

    // The empty ring over a seat; who takes it fills it.
    Ref<Image> GetCycleProcess(int key, int idx);
    void HideCycleProcess(Ref<Image> img);
    void ShowFloatText(int key, int idx, const std::string& val);
    void ShowEffCoin(int key, int idx);
    void RefreshArrowObj(bool active, Vector3 v, BathBuilding building = Gate);  // it points at

private:
    struct FloatText {
        Ref<SceneObject> object;
        Ref<Text> text;
        Ref<Animator> animator;
    };
    struct EffCoin {
        Ref<SceneObject> object;
        std::vector<Ref<ParticleSystem>> particles;
    };
    // Overlays by building and seat.
    template <class T>
    using BySeat = std::unordered_map<int, std::unordered_map<int, T>>;

    std::unordered_map<int, Ref<Transform>> cycleProcessRoot;
    BySeat<Ref<Image>> cycleProcessDict;
    BySeat<FloatText> floatTextDict;
    BySeat<EffCoin> effCoinDict;
    Ref<SceneObject> sceneArrowObj;
};

}

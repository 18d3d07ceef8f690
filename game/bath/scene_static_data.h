#pragma once

#include "platform/scene.h"

#include <string>
#include <unordered_map>
#include <vector>

class Animator;
class ParticleSystem;

namespace Game::GlobalData {

// The ring over a seat: how far its service has come, 0 to 1.
class CycleProgress : public Component {
public:
    float fillAmount = 0;
};

// An amount that floats up over a counter.
class FlutterText : public Component {
public:
    std::string text;
};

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
    Ref<CycleProgress> GetCycleProcess(int key, int idx);
    void HideCycleProcess(Ref<CycleProgress> img);
    void ShowFloatText(int key, int idx, const std::string& val);
    void ShowEffCoin(int key, int idx);
    void RefreshArrowObj(bool active, Vector3 v);

private:
    struct FloatText {
        Ref<SceneObject> object;
        Ref<FlutterText> text;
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
    BySeat<Ref<CycleProgress>> cycleProcessDict;
    BySeat<FloatText> floatTextDict;
    BySeat<EffCoin> effCoinDict;
    Ref<SceneObject> sceneArrowObj;
};

}

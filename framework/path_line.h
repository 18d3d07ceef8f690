#pragma once

#include "platform/fields.h"
#include "platform/ordered_map.h"
#include "platform/scene.h"

#include <algorithm>

// Aids for those who lay out paths in a scene.
namespace Tessel::Path::StraightLine {

// Draws a path whose points are the object's children.
class ShowPathLine : public Component {
public:
    void DrawPathLineRender();

    bool isShowPath = true;
    bool isClose = false;  // back to the first point
};

// Draws all paths below an object; each has a line renderer and its points as children.
class ShowPathLines : public Component {
public:
    void DrawPathLineRender();
    // Put the object and its paths, or any node, back to the origin: points count from there.
    void ProtecteRoot();
    static void ProtecteNode(Ref<Transform> node);

    bool isShowPath = true;
};

// A map that is saved as a list of keys and a list of values. Of equal keys the first counts, and
// so does only as much as both lists have.
template <class K, class V>
class ScriptableObjectDictionary {
public:
    const OrderedMap<K, V>& Target() const { return target; }
    void Target(OrderedMap<K, V> value) {
        target = std::move(value);
        OnBeforeSerialize();
    }

    void OnBeforeSerialize() {
        keys.clear();
        values.clear();
        for (const auto& [key, value] : target) {
            keys.push_back(key);
            values.push_back(value);
        }
    }
    void OnAfterDeserialize() {
        target.Clear();
        for (std::size_t i = 0; i < std::min(keys.size(), values.size()); ++i)
            if (!target.Contains(keys[i])) target.Add(keys[i], values[i]);
    }

    // A walk writes or reads the lists, whichever it is for.
    void Each(FieldWalk& walk) {
        OnBeforeSerialize();
        WalkFields(walk, "keys, values", keys, values);
        OnAfterDeserialize();
    }

    std::vector<K> keys;
    std::vector<V> values;

private:
    OrderedMap<K, V> target;
};

// The points of paths, by name.
class PathRoot : public ScriptableObjectDictionary<std::string, std::vector<Vector3>> {};

struct POS {
    float x = 0;
    float y = 0;
    float z = 0;
    FIELDS(x, y, z)
};

struct TestScriptObj {
    int ival = 0;
    Vector3 vVal;
    std::vector<POS> lvVal;
    FIELDS(ival, vVal, lvVal)
};

}

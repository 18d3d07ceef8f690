#pragma once

#include "platform/scene.h"

#include <functional>
#include <vector>

namespace CrossRoadGame {

// Moves its object along a smooth way through points, also while the modules stand still, and tells
// of each point.
class RunThroughPoints : public Component {
public:
    using Reached = std::function<void(std::size_t point)>;

    void Start(std::vector<Vector3> points, float speed, Reached reached);  // units a second
    void OnUpdate(float seconds) override;

private:
    Vector3 PlaceAt(float share) const;  // between the last point and the next one

    std::vector<Vector3> points;
    float speed = 0;
    Reached reached;
    std::size_t next = 0;
    float share = 0;
};

}

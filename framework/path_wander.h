#pragma once

#include "framework/behaviour_base.h"

namespace Tessel::BehaviourFloat {

// Paces an entity to and fro along a path. Where it is follows from the game's clock, whenever
// somebody looks. At the end of a pass it sends WanderArrived; its owner stops it then, and runs it
// again for the way back.
class PathWander final : public BehaviourBase, public MovingPlace {
public:
    struct PathData {
        PathPosList vertices;
        float lenTotal = 0;
        std::vector<float> segmentLens;  // from the point before to each point; the first is 0
    };

    void Init(EntityFloat::EntityMovable* ownerEntity, PathPosList pathPosList, float speed,
              float normalizedTime);
    void Run() override;
    void Stop() override;  // it stays where it is
    void Tick(int deltaTimeMS) override;
    Vector3 Place() const override;
    int RestMS() const;  // until it is at the next corner; until then it need not be ticked

    static void InitPath(PathData& pathData);
    // The point at a share of the path, and the points before and behind it.
    static Vector3 PathEvaluate(const PathData& pathData, float time, Vector3& tgtPos,
                                Vector3& currPos);
    void AnimTo(float normalizedTime);

    PathData pathData;
    double beginTime = 0;       // game time at which the pass began
    float normalizedSpeed = 0;  // share of the path per second
    bool reverse = false;       // on the way from the last point to the first

private:
    float Share() const;  // of the path, from its first point
};

// Walks an entity to a random point of a circle. There it sends WanderArrived in every tick until
// it is run again.
class Wander : public BehaviourBase {
public:
    void Init(EntityFloat::EntityMovable* ownerEntity, Vector3 orgPos, float radius, float speed);
    void Run() override;
    void Tick(int deltaTimeMS) override;

    float radius = 0;
};

}

#pragma once

#include "framework/behaviour_base.h"
#include "framework/int_cd.h"

#include <functional>
#include <string>

namespace Tessel::BehaviourFloat {

// A corner of a path that a vehicle rounds on a quarter of a circle.
struct RightAnglesControllNode {
    Vector3 forwardPos;  // where the arc ends
    Vector3 backPos;     // where it begins
    Vector3 turnOrg;     // its centre
    short turnSign = 1;  // 1: +z towards +x, -1: the other way
};

// Drives a vehicle along a path whose corners are right angles: straight up to a corner, round it
// on an arc, on to the next. At the last point it sends ArrivedRightAngle and stops. It can also
// drive backwards, facing away from where it goes.
class FollowPathRightAngles : public BehaviourBase {
public:
    // The corners of a path, one for each inner point; many vehicles share them.
    using CtrList = std::shared_ptr<const std::vector<RightAnglesControllNode>>;
    using MakeCtrList = std::function<CtrList()>;
    using OnModifyPath = std::function<void(FollowPathRightAngles& followPath, Vector3 offset)>;

    // Answer the corners that are kept for a path or for the way into a parking space; when there
    // are none they keep what `make` gives. The zoo's path managers take these over.
    static inline std::function<CtrList(const std::string& pathName, const MakeCtrList& make)>
        ctrListOfPath = [](const std::string&, const MakeCtrList& make) { return make(); };
    static inline std::function<CtrList(int groupID, int idx, const MakeCtrList& make)>
        ctrListOfSpace = [](int, int, const MakeCtrList& make) { return make(); };

    // Prepare a drive at so many units per second; the caller runs it.
    virtual void Init(EntityFloat::EntityMovable* ownerEntity, const std::string& pathName,
                      PathPosList pathPosList, Vector3 orgPos, int nextPosIdx, float speed);
    virtual void Init(EntityFloat::EntityMovable* ownerEntity, int groupID, int idx,
                      PathPosList pathPosList, Vector3 orgPos, int nextPosIdx, float speed);

    void Tick(int deltaTimeMS) override;
    void Release() override;
    bool IsPassed(Vector3 pos) override;
    bool IsArrivedTarget(Vector3 target);

    virtual void TickTurn(int deltaTimeMS);
    virtual void Follow(int deltaTimeMS);
    virtual void WhenArrivedEndPos();
    virtual void UnArrived(int deltaTimeMS, Vector3 target);

    static CtrList GenControllNodeList(const std::vector<Vector3>& pathPosList,
                                       float turnOrgOffset);
    // Degrees per ms on an arc, for a speed in units per ms.
    float CalcTurnSpeed(float speed);

    void ResetRoation() { ownerEntity->rotation(orgRotation); }
    void TurnTo(Vector3 target);  // on the spot

    // Shifts the points of this drive, not its corners.
    void ModifyPath(Vector3 offset);
    void ModifyPath(const OnModifyPath& onModifyPath, Vector3 offset);

    PathPosList pathPosList = std::make_shared<std::vector<Vector3>>();
    int nextPosIdx = 0;
    Vector3 nextPos;
    bool isArrivedEnd = false;
    Quaternion orgRotation;
    float turnOffset = 3;  // radius of the arcs
    float turnSpeed = 0;   // degrees per ms
    CtrList ctrList;
    int idxCtr = 0;  // the next corner
    IntCD turnCD{0};
    int turnCDVal = 0;  // ms that a corner takes
    float cornerAngle = Const::RightAngles;
    bool isForward = true;
    std::string pathName;
    int groupID = 0;  // of the parking space
    int idx = 0;

private:
    void Begin(EntityFloat::EntityMovable* ownerEntity, PathPosList pathPosList, Vector3 orgPos,
               int nextPosIdx, float speed);
    void TakeCorners(CtrList corners);
    // Where the straight drive goes on to: the next corner's arc, or the last point.
    Vector3 StraightTarget() const;
    bool HasCorner() const { return idxCtr < int(ctrList->size()); }
};

}

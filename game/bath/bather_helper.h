#pragma once

#include "game/bath/entity_bather.h"

#include <string>

namespace Game {

// Makes bathers and walks them.
struct BatherHelper {
    using PathPosList = Tessel::BehaviourFloat::PathPosList;

    // A bather that begins its visit with the given state.
    static EntityBather& Spawn(ResType resType, EntityFuncType entityFuncType, int defaultState) {
        return Spawn(resType, entityFuncType, defaultState, "");
    }
    // One that comes in near the changing room instead of at the gate.
    static EntityBather& SpawnSpEnter(ResType resType, EntityFuncType entityFuncType);
    // Its visit is over.
    static void ClearEntityBather(EntityBather& entity);
    static float MoveSpeed();  // of everybody, with the player's upgrades

    // Names of paths. One between buildings leads from the lower ID to the higher and is walked in
    // reverse the other way.
    static std::string FindPath(int currBuildingID, int nextBuildingID, bool& isReverse);
    static std::string FindServiceInPath(int currBuildingID, int idx);
    static std::string FindServiceOutPath(int currBuildingID, int idx);

    static const PathPosList& PathBetween(int from, int to);

    // Walks a path of the running scene, from its first point on or with the way there: between
    // buildings, to a seat or counter and from there, by name, or any.
    static void GoBetween(EntityBather& entity, int from, int to, bool isMoveToBegin);
    static void GoIn(EntityBather& entity, int building, int idx);
    static void GoOut(EntityBather& entity, int building, int idx);
    static void GodownPath(EntityBather& entity, const std::string& pathName, bool isMoveToBegin);
    static void GodownPath(EntityBather& entity, PathPosList path, bool isMoveToBegin);
    // Walks straight to a point.
    static void GoTo(EntityBather& entity, Vector3 place);

private:
    static EntityBather& Spawn(ResType resType, EntityFuncType entityFuncType, int defaultState,
                               const char* enterPathName);
};

}

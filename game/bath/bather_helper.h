#pragma once

#include "framework/behaviour_base.h"
#include "game/bath/entity_bather.h"

#include <string>

namespace Game {

// Makes bathers and walks them.
struct BatherHelper {
    // A bather that begins its visit with the given state.
    static EntityBather* Spawn(ResType resType, EntityFuncType entityFuncType, int defaultState);
    // One that comes in near the changing room instead of at the gate.
    static EntityBather* SpawnSpEnter(ResType resType, EntityFuncType entityFuncType);
    // Its visit is over.
    static void ClearEntityBather(EntityBather& entity);

    // Walks a path of the scene, beginning at its first point or with the way there.
    static void GodownPath(EntityBather& entity, const std::string& pathName, bool isMoveToBegin);
    static void GodownReversePath(EntityBather& entity, const std::string& pathName,
                                  bool isMoveToBegin);
    static void GodownPath(EntityBather& entity, Tessel::BehaviourFloat::PathPosList path,
                           bool isMoveToBegin);

    // Names of paths. Those between buildings lead from the lower ID to the higher one, and back
    // when they are walked in reverse.
    static std::string FindPath(int currBuildingID, int nextBuildingID, bool& isReverse);
    static std::string FindServiceInPath(int currBuildingID, int idx);
    static std::string FindServiceOutPath(int currBuildingID, int idx);
};

}

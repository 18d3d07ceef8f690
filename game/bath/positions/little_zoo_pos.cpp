/*
 * Passes the marker's own object to ShowPathLines::ProtecteNode, and for the root its direct
 * children as well; deeper descendants are not visited.
 */
#include "game/bath/positions/little_zoo_pos.h"

#include "framework/path_line.h"

namespace Game::Tools {

using Tessel::Path::StraightLine::ShowPathLines;

void LittleZooBuildinPosRoot::ProtecteRoot() {
    ShowPathLines::ProtecteNode(&Owner());
    for (SceneObject* child : Owner().Children()) ShowPathLines::ProtecteNode(child);
}

void LittleZooPos::ProtecteRoot() { ShowPathLines::ProtecteNode(&Owner()); }

}

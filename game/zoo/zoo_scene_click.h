#pragma once

#include "framework/const.h"
#include "framework/tick_base.h"
#include "game/core/game_types.h"

namespace Game {

// Makes a scene object of the zoo answer taps. It needs a collider, too.
class ZooSceneClickTag : public Component {
public:
    ClickedType clickedType = ClickedType::ClickShop;
    int littleZooID = Tessel::Const::Invalid_Int;
};

// Reads taps on the zoo's scene and tells what they hit.
class ZooSceneClick : public Tessel::TickBase {
public:
    void Tick(int) override { Tick_Editor(); }  // also while it was never run
    static void Tick_Editor();
    static void Tick_Mobile() { Tick_Editor(); }  // a finger taps as the mouse does
    static void OnCliked(const ZooSceneClickTag& tag);
};

}

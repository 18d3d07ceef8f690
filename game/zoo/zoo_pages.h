#pragma once

#include "game/core/game_types.h"
#include "platform/scene.h"

namespace Game {

// What the zoo asks of its main page. PageMgr finds it, once it was shown. Its button to the
// crossroad game calls PlayCrossRoad of game/start/crossroad_start.h.
class ZooMainPage {
public:
    virtual ~ZooMainPage() = default;
    // Coins and hearts fly to their counters.
    virtual void OnMoneyEffect() = 0;
    virtual void OnHeardEffect() = 0;
};

// What it asks of the page that guides a new player.
class ZooGuidePage {
public:
    virtual ~ZooGuidePage() = default;
    // The tap that the guide has asked for; the hand pointed at it.
    virtual void GetGuideStageEventHandling(ClickedType clickedType, Ref<SceneObject> handGo) = 0;
};

// What it asks of the page with the world map.
class ZooMapPage {
public:
    virtual ~ZooMapPage() = default;
    virtual void UpdatePieceStatesDisplay() = 0;
};

}

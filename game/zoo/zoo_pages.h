#pragma once

namespace Game {

// What the zoo asks of its main page. PageMgr finds it, once it was shown.
class ZooMainPage {
public:
    virtual ~ZooMainPage() = default;
    // Coins and hearts fly to their counters.
    virtual void OnMoneyEffect() = 0;
    virtual void OnHeardEffect() = 0;
};

// What it asks of the page with the world map.
class ZooMapPage {
public:
    virtual ~ZooMapPage() = default;
    virtual void UpdatePieceStatesDisplay() = 0;
};

}

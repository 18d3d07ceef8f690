#pragma once

#include "game/bath/orders.h"
#include "game/core/bath_money.h"

namespace Game {

// What the whole centre earns. It is held back by whatever is slowest: the gate, the counters
// together, or the seats of a service.
class ModelCommond {
public:
    GlobalData::BathCoin inCome;  // a second
    GlobalData::BathCoin inComePerMin;
    Orders orders;

    void Init() {}
    void RefreshIncomes();
    void Release();
};

}

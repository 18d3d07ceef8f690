#pragma once

namespace Game::GlobalData {

// What the first bathers do only once for the tutorial. The flags last for the whole run of the
// program, whatever the scene.
struct BathLogicToGuide {
    // The camera follows the first bather
    bool isTraceEnterBathCenter = false;  // from the gate,
    bool isTraceInBathPool = false;       // to the pool,
    bool isTraceInServiceHold = false;    // out of it,
    bool isTraceServiceFinish = false;    // from its first service,
    bool isTraceChangeCloth = false;      // to the counters,
    bool isFinishTrace = false;           // until it has paid.

    // The tutorial has heard of the first bather
    bool isSendArriveBathHouse = false;
    bool isSendArriveBathPool = false;
    bool isSendLevelBathPool = false;
    bool isSendArriveService = false;
    bool isSendBeginCheckOut = false;
    bool isSendFinishCheckOut = false;

    // The main screen has asked for these stages.
    bool isSendCreateService = false;
    bool isSendCreateScene = false;
};

}

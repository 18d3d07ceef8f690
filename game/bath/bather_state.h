#pragma once

namespace Game {

// The phases of a bather's visit, by the numbers of their states. The first three have none.
struct BatherState {
    enum ID : int {
        Walk = 1,
        WaitCD = 2,
        FlashMove = 3,
        InBathPool = 4,
        ServiceHold = 5,  // asks where to go next, and goes there
        ServiceWaitQueue = 6,
        InService = 7,
        ChangeCloth = 8,   // back into street clothes
        CheckOutHold = 9,  // asks for a counter, and goes there
        CheckOutWaitQueue = 10,
        CheckOut = 11,
        EnterBathCenter = 12,
        LeaveBathCenter = 13,
        BathHouseHold = 14,  // asks for a locker
        BathHouseWaitQueue = 15,
        InBathHouse = 16,  // changes and walks into the pool
    };
};

}

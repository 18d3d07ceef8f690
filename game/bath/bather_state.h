#pragma once

namespace Game {

// The phases of a bather's visit, by the numbers of their states. The first three have none.
//
//     EnterBathCenter     > BathHouseHold
//     BathHouseHold       > InBathHouse or BathHouseWaitQueue; the queue is full: LeaveBathCenter
//     BathHouseWaitQueue  > InBathHouse
//     InBathHouse         > InBathPool; newcomers have every slot: LeaveBathCenter
//     InBathPool          > ServiceHold, when a newcomer takes its slot
//     ServiceHold         > InService or ServiceWaitQueue; nothing left or all full: ChangeCloth
//     ServiceWaitQueue    > InService
//     InService           > ServiceHold
//     ChangeCloth         > CheckOutHold; it took no service: LeaveBathCenter
//     CheckOutHold        > CheckOut or CheckOutWaitQueue
//     CheckOutWaitQueue   > CheckOut
//     CheckOut            > LeaveBathCenter; only who comes this way has paid
//
// A state that is done calls GoOnTo, and the bather changes at its next tick. States ask
// BathCommandCenterModule for places and hear its answers in OnReply. They stand in states_arrival,
// states_service and states_check_out.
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

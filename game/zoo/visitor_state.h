#pragma once

namespace Game {

// The phases of a visitor's stay, by the numbers of their states. Those without a state of their
// own are marked.
struct VisitorState {
    enum ID : int {
        GotoZooEntry = 1,  // to the gates, where it asks for a place in a queue
        EntryQueue = 2,
        StayFirstPosInEntryQueue = 3,  // checks in and walks into the zoo
        ChoseLittleZoo = 4,            // asks where to go next, and goes there
        EnterLittleZooApply = 5,       // asks for a seat, and goes there
        CrossGroupPath = 6,            // none
        StayWaitSeat = 7,              // not in use
        StayVisitSeat = 8,
        LeaveZoo = 9,                       // none
        LeaveZooEntryQueueFull = 10,        // no place in any queue: home again, angry
        LeaveNonLittleZoo = 11,             // has seen everything
        EnterZoo = 12,                      // none
        GotoStartOfExitGateEntryPath = 13,  // not in use, as the next one
        GotoExitGateEntryQueue = 14,
        LeaveFromZooEntry = 15,  // back to the entry, and on to its car or ship
        GotoParking = 16,        // all that a visitor does who gets off a shuttle
        GotoGroundParking = 17,  // to its car on the ground parking
    };
};

}

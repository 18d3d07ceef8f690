#pragma once

#include "platform/vector.h"

#include <vector>

namespace Game {

// The fixed places of a building. In a bath centre the building's kind gives them their meaning:
//
// building      visitPosList                waitPosList             animalPosList
// services      seats 0 to 4, then what     queue, head first       progress ring of each seat
//               those who sit there face
// bath pool     places in the water                                 what those there face
// way in        where bathers change        queue, head first
// counters      where bathers pay           the camera's place,     the counter: faced, and ring,
//                                           then the red packets    text and coins show above it
// vending       -                           -                       its text and coins
struct LittleZooBuildinPos {
    int LittleZooID = 0;  // in a bath centre the building
    std::vector<Vector3> visitPosList;
    std::vector<Vector3> waitPosList;
    std::vector<Vector3> animalPosList;
};

}

#pragma once

#include "platform/scene.h"

// What a scene is built of, apart from its objects: data for the picture only. All of it grows with
// the scale of its object and of the parents.

// A level patch of ground around its object. Two different colours make it chequered.
class Floor : public Component {
public:
    float width = 1;  // along x
    float depth = 1;  // along z
    bool isRound = false;
    Color color;
    Color secondColor;
};

// A wall along its object's x axis, around the object's place and upward from it.
class Wall : public Component {
public:
    float length = 1;
    float height = 1;
    float thickness = 0.24f;
    Color color;
};

// A level patch of water around its object: a pool with a rim, or in colours of its own a sea.
class Water : public Component {
public:
    float width = 1;
    float depth = 1;
    bool isSea = false;
    Color color;
    Color secondColor;
};

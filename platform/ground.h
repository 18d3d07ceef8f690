#pragma once

#include "platform/scene.h"

// What a scene is built of, apart from its objects: data for the picture only.

// A level patch of ground around its object. Two different colours make it chequered.
class Floor : public Component {
public:
    float width = 1;  // along x
    float depth = 1;  // along z
    Color color;
    Color secondColor;
};

// A wall along its object's x axis, around the object's place and upward from it.
class Wall : public Component {
public:
    float length = 1;
    float height = 1;
    Color color;
};

// A level patch of water around its object.
class Water : public Component {
public:
    float width = 1;
    float depth = 1;
};

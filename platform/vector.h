#pragma once

#include "platform/fields.h"

#include <cmath>

// Points, directions and turns. World space is left-handed with y up; angles are in degrees, and a
// turn of +90 about y takes +z into +x.

struct Vector2 {
    float x = 0;
    float y = 0;
    FIELDS(x, y)

    friend bool operator==(const Vector2&, const Vector2&) = default;
    friend Vector2 operator+(Vector2 a, Vector2 b) { return {a.x + b.x, a.y + b.y}; }
    friend Vector2 operator-(Vector2 a, Vector2 b) { return {a.x - b.x, a.y - b.y}; }
    friend Vector2 operator*(Vector2 a, float s) { return {a.x * s, a.y * s}; }
    friend float Dot(Vector2 a, Vector2 b) { return a.x * b.x + a.y * b.y; }
    float Length() const { return std::sqrt(x * x + y * y); }
    // A vector too short to have a direction gives zero.
    Vector2 Normalized() const;
};

struct Vector3 {
    float x = 0;
    float y = 0;
    float z = 0;
    FIELDS(x, y, z)

    // Equal are points less than a hundred-thousandth of a unit apart.
    friend bool operator==(const Vector3& a, const Vector3& b) {
        return (a - b).SquaredLength() < 1e-10f;
    }
    friend Vector3 operator+(Vector3 a, Vector3 b) { return {a.x + b.x, a.y + b.y, a.z + b.z}; }
    friend Vector3 operator-(Vector3 a, Vector3 b) { return {a.x - b.x, a.y - b.y, a.z - b.z}; }
    friend Vector3 operator*(Vector3 a, float s) { return {a.x * s, a.y * s, a.z * s}; }
    friend float Dot(Vector3 a, Vector3 b) { return a.x * b.x + a.y * b.y + a.z * b.z; }
    friend Vector3 Cross(Vector3 a, Vector3 b) {
        return {a.y * b.z - a.z * b.y, a.z * b.x - a.x * b.z, a.x * b.y - a.y * b.x};
    }
    float SquaredLength() const { return x * x + y * y + z * z; }
    float Length() const { return std::sqrt(SquaredLength()); }
    // A vector too short to have a direction gives zero.
    Vector3 Normalized() const;
};

struct Quaternion {
    float x = 0;
    float y = 0;
    float z = 0;
    float w = 1;

    // Turns about z, then x, then y.
    static Quaternion Euler(Vector3 degrees);
    // The turn that lets +z point along the direction and +y as far up as it can.
    static Quaternion Look(Vector3 direction);

    Vector3 EulerAngles() const;
    Quaternion Inverse() const { return {-x, -y, -z, w}; }
    Quaternion Normalized() const;
    friend bool operator==(const Quaternion&, const Quaternion&) = default;
    friend Quaternion operator*(const Quaternion& a, const Quaternion& b);
    friend Vector3 operator*(const Quaternion& turn, Vector3 v) {
        Vector3 axis{turn.x, turn.y, turn.z};
        Vector3 t = Cross(axis, v) * 2;
        return v + t * turn.w + Cross(axis, t);
    }
};

// Red, green, blue and cover, each 0 to 1.
struct Color {
    float r = 1;
    float g = 1;
    float b = 1;
    float a = 1;
    friend bool operator==(const Color&, const Color&) = default;
};

#pragma once

#include "platform/vector.h"

#include <cstdint>
#include <string>
#include <string_view>
#include <vector>

// People are signs of the emoji font. A sign shows a person in a pose; skin and sex make it
// somebody, and its clothes can be dyed.

bool IsPerson(const std::string& glyph);

// A pose, written for a fair man, as the person of another sign takes it.
std::string PoseOf(std::string pose, const std::string& person);

// The colours of a person's clothes.
struct Clothes {
    Color shirt;
    Color trousers;
    Color shoes;
    bool areShort = false;  // the trousers end above the knee
};

// Reads "shirt,trousers,shoes": colours or the word "skin". Who wears no shirt and no shoes has
// short trousers.
Clothes ReadClothes(std::string_view text, const std::string& person);

// Dyes the clothes in the picture of a person, whose pixels are 0xAARRGGBB.
void Dye(const Clothes& clothes, std::vector<std::uint32_t>& pixels, int width);

/*
 * Fits the people of the emoji font to a given person and dresses them. Signs in a pose are
 * swapped for the person's own, and a text of three colours becomes Clothes. Dye then sorts the
 * pixels into pieces by hue, strength and brightness, and gives each piece its new colour while
 * keeping light and shade. The sorting has to be complete before the first pixel is dyed, because
 * the number and rows of the trouser pixels decide which colours are used.
 */
#include "platform/figure.h"

#include "platform/color.h"
#include "platform/text.h"

#include <algorithm>
#include <array>
#include <cmath>

namespace {

// The five skins of the emoji font: the sign that stands behind a person, and the colour.
struct Skin {
    std::string_view sign;
    std::string_view color;
};
constexpr Skin Skins[] = {{"🏻", "#f9ddbd"},
                          {"🏼", "#e0bb95"},
                          {"🏽", "#ba8d68"},
                          {"🏾", "#a56c43"},
                          {"🏿", "#70534a"}};

// A person without a skin sign gets the first skin.
const Skin& SkinOf(std::string_view person) {
    for (const Skin& skin : Skins)
        if (person.find(skin.sign) != std::string_view::npos) return skin;
    return Skins[0];
}

// Signs that differ for women.
constexpr std::array<std::pair<std::string_view, std::string_view>, 3> ManAndWoman = {
    {{"♂", "♀"}, {"👨", "👩"}, {"🕺", "💃"}}};

bool IsWoman(std::string_view person) {
    return std::any_of(ManAndWoman.begin(), ManAndWoman.end(), [person](const auto& signs) {
        return person.find(signs.second) != std::string_view::npos;
    });
}

void Replace(std::string& text, std::string_view sign, std::string_view other) {
    if (std::size_t at = text.find(sign); at != std::string::npos)
        text.replace(at, sign.size(), other);
}

enum class Piece { None, Shirt, Trousers, Shoes };

// A pixel's colour, its strength 0 to 1, and its brightest part 0 to 255.
struct Shade {
    float hue;  // degrees
    float strength;
    float brightness;
};

Shade ShadeOf(std::uint32_t pixel) {
    float r = float(pixel >> 16 & 0xff);
    float g = float(pixel >> 8 & 0xff);
    float b = float(pixel & 0xff);
    float high = std::max({r, g, b});
    float spread = high - std::min({r, g, b});
    // Greys have no hue, and the divisions below would be by zero.
    if (spread == 0) return {0, 0, high};
    // Counts in sixths of the colour circle: red 0, green 128, blue 128 gives 2 + 128 / 128 = 3,
    // so 180 degrees. Reds with more blue than green come out negative and are turned round by
    // 360.
    float sixth = high == r   ? (g - b) / spread
                  : high == g ? 2 + (b - r) / spread
                              : 4 + (r - g) / spread;
    return {sixth * 60 + (sixth < 0 ? 360.0f : 0.0f), spread / high, high};
}

// The font dresses men in teal, women in purple, and all in grey trousers and blue or dark shoes.
Piece PieceOf(std::uint32_t pixel, bool isAtFeet) {
    if (pixel >> 24 < 40) return Piece::None;
    Shade shade = ShadeOf(pixel);
    auto isHue = [&shade](float from, float to) { return shade.hue >= from && shade.hue <= to; };
    // The hue of a near grey says little, so brightness decides. Dark grey counts as shoes only at
    // the feet; higher up it keeps its colour.
    if (shade.strength < 0.1f) {
        if (shade.brightness > 80 && shade.brightness < 150) return Piece::Trousers;
        return isAtFeet && shade.brightness < 80 ? Piece::Shoes : Piece::None;
    }
    if (isHue(212, 226) && shade.strength < 0.75f) return Piece::Shoes;
    if (isHue(150, 185) && shade.strength > 0.3f) return Piece::Shirt;
    if (isHue(240, 290) && shade.strength > 0.3f) return Piece::Shirt;
    return Piece::None;
}

// The colour of a piece as light or dark as the pixel was in the font's own colour.
std::uint32_t Dyed(std::uint32_t pixel, Piece piece, Color color) {
    Shade shade = ShadeOf(pixel);
    float usual = 124;
    if (piece == Piece::Shirt) usual = shade.hue < 200 ? 191 : 255;
    if (piece == Piece::Shoes) usual = shade.strength < 0.1f ? 66 : 173;
    // Brightness is measured against what is usual for the piece: a trouser pixel of 93 against
    // 124 gives 0.75, so a colour part of 0.8 becomes 0.6, written as 153.
    float light = std::min(shade.brightness / usual, 1.1f);
    auto part = [light](float value) {
        return std::uint32_t(std::lround(std::min(value * light, 1.0f) * 255));
    };
    return (pixel & 0xff000000) | part(color.r) << 16 | part(color.g) << 8 | part(color.b);
}

}

bool IsPerson(const std::string& glyph) {
    return std::any_of(std::begin(Skins), std::end(Skins),
                       [&glyph](const Skin& skin) { return glyph.find(skin.sign) != glyph.npos; });
}

std::string PoseOf(std::string pose, const std::string& person) {
    // Poses are expected with the first skin's sign and the man's signs; Replace changes the first
    // match and leaves a text without one as it is.
    Replace(pose, Skins[0].sign, SkinOf(person).sign);
    if (IsWoman(person))
        for (const auto& [man, woman] : ManAndWoman) Replace(pose, man, woman);
    return pose;
}

Clothes ReadClothes(std::string_view text, const std::string& person) {
    Color colors[3];
    bool isSkin[3] = {};
    for (int i = 0; i < 3; ++i) {
        std::size_t end = text.find(',');
        // The comma must be missing at the third colour and only there, so two colours fail as
        // well as four.
        if ((end == std::string_view::npos) != (i == 2)) Fail("clothes are three colours");
        std::string_view color = text.substr(0, end);
        isSkin[i] = color == "skin";
        colors[i] = ColorOf(isSkin[i] ? SkinOf(person).color : color);
        // Takes the comma along with the colour. After the last colour, end is npos and the
        // smaller value removes just what is left.
        text.remove_prefix(std::min(end, text.size() - 1) + 1);
    }
    return {colors[0], colors[1], colors[2], isSkin[0] && isSkin[2]};
}

void Dye(const Clothes& clothes, std::vector<std::uint32_t>& pixels, int width) {
    int height = int(pixels.size()) / width;
    std::vector<Piece> pieces;
    std::vector<int> trouserRows;  // one for each pixel
    std::uint32_t last = 0;        // signs have large plain parts
    bool wasAtFeet = false;
    for (std::size_t i = 0; i < pixels.size(); ++i) {
        int row = int(i) / width;
        bool isAtFeet = row > height * 5 / 6;
        // PieceOf depends on these two values alone, so a run of equal pixels can share one
        // answer.
        bool isSame = i > 0 && pixels[i] == last && isAtFeet == wasAtFeet;
        pieces.push_back(isSame ? pieces.back() : PieceOf(pixels[i], isAtFeet));
        if (pieces.back() == Piece::Trousers) trouserRows.push_back(row);
        last = pixels[i];
        wasAtFeet = isAtFeet;
    }
    // Who shows no trousers is in the water: the shirt's colour is that of the bathing cap.
    bool isInWater = trouserRows.size() < pixels.size() / 200;
    // Short clothes have skin for a shirt, so a cap takes the colour of the trousers instead.
    Color shirt = isInWater && clothes.areShort ? clothes.trousers : clothes.shirt;
    int knee = height;
    // The rows are already in order, as pixels are read from the top down. Of 1000 trouser pixels,
    // entry 450 gives the knee, with nearly half of them at or above it.
    if (clothes.areShort && !isInWater) knee = trouserRows[trouserRows.size() * 45 / 100];
    for (std::size_t i = 0; i < pixels.size(); ++i) {
        // Trouser pixels below the knee take the shoes' colour, which ReadClothes made the skin's
        // when it set areShort. Otherwise knee is the height, and no row lies beyond it.
        bool isBareLeg = int(i) / width > knee;
        if (pieces[i] == Piece::Shirt)
            pixels[i] = Dyed(pixels[i], pieces[i], shirt);
        else if (pieces[i] == Piece::Trousers)
            pixels[i] = Dyed(pixels[i], pieces[i], isBareLeg ? clothes.shoes : clothes.trousers);
        else if (pieces[i] == Piece::Shoes)
            pixels[i] = Dyed(pixels[i], pieces[i], clothes.shoes);
    }
}

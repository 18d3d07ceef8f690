/*
 * Reads the embedded picture list once, at the first lookup, into a map from lower-case paths to
 * pictures, and answers lookups from it. A line passes through ReadPicture once for each of its
 * names, with that name's number filled into the glyph and the words; a line that fails is
 * reported and the reading goes on. FindPicture tries the whole path, then ever shorter beginnings
 * with "*", and follows a picture that stands for another path.
 */
#include "platform/pictures.h"

#include "platform/color.h"
#include "platform/embedded.h"
#include "platform/template_text.h"
#include "platform/text.h"

#include <unordered_map>

namespace {

const char* const PictureList = "assets/pictures.txt";

// "glyph,size,left,up"
Sprite::Head ReadHead(std::string_view text) {
    Sprite::Head head;
    std::size_t end = text.find(',');
    head.glyph = text.substr(0, end);
    for (float* length : {&head.size, &head.left, &head.up}) {
        if (end == text.npos)
            Fail("a head is a picture with its size, how far left and how far up");
        text.remove_prefix(end + 1);
        // The last number has no comma behind it: the end is then npos and substr takes the rest.
        end = text.find(',');
        *length = ReadNumber(text.substr(0, end));
    }
    return head;
}

Picture ReadPicture(const TemplateLine& line, const std::string& number) {
    Picture picture;
    Sprite& sprite = picture.sprite;
    sprite.glyph = FillNumber(line.text, number);
    for (const auto& [word, text] : line.words) {
        std::string value = FillNumber(text, number);
        if (word == "size")
            sprite.size = ReadNumber(value);
        else if (word == "grows")
            sprite.grows = ReadNumber(value);
        else if (word == "tint")
            sprite.tint = ColorOf(value);
        else if (word == "paint")
            sprite.paint = ColorOf(value);
        else if (word == "white")
            sprite.isWhite = true;
        else if (word == "head")
            sprite.head = ReadHead(value);
        else if (word == "sunk")
            sprite.sunk = ReadNumber(value);
        else if (word == "faces")
            sprite.faces = true;
        else if (word == "above")
            sprite.isAbove = true;
        else if (word == "turn")
            sprite.turn = ReadNumber(value);
        else if (word == "clothes")
            sprite.clothes = ReadClothes(value, sprite.glyph);
        else if (word == "same")
            picture.same = value;
        else if (word == "like")
            picture.base = value;
        else
            Fail("there is no word \"{0}\"", word);
    }
    return picture;
}

using PictureMap = std::unordered_map<std::string, Picture>;

PictureMap ReadPictures() {
    PictureMap pictures;
    for (const TemplateLine& line : ReadTemplateLines(PictureList, EmbeddedFile(PictureList))) {
        try {
            // The picture is read before its place in the map is made, so one that fails leaves no
            // empty entry.
            for (const auto& [name, number] : line.names)
                pictures[LowerCase(FillNumber(name, number))] = ReadPicture(line, number);
        } catch (const std::exception& error) {
            ReportTemplateError(PictureList, line.number, error.what());
        }
    }
    return pictures;
}

}

const Picture* FindPicture(const std::string& path) {
    static const PictureMap& pictures = *new PictureMap(ReadPictures());
    std::string beginning = LowerCase(path);
    // For "ui/Icon7" the search asks in turn for "ui/icon7", "ui/icon7*" and "ui/icon*", so the
    // longest fitting beginning wins.
    auto found = pictures.find(beginning);
    while (found == pictures.end() && !beginning.empty()) {
        found = pictures.find(beginning + "*");
        if (found == pictures.end()) beginning.pop_back();
    }
    if (found == pictures.end()) return nullptr;
    const Picture& picture = found->second;
    return picture.same.empty() ? &picture
                                : FindPicture(picture.same + path.substr(beginning.size()));
}

/*
 * Joins the colours of a renderer with those that assets/shades.txt gives to a keyword of its
 * shader. ShadeOf reads the file once, for the first renderer with a shader, and keeps the list
 * from then on.
 */
#include "platform/draw/shade.h"

#include "platform/color.h"
#include "platform/draw/raster.h"
#include "platform/embedded.h"
#include "platform/template_text.h"
#include "platform/text.h"

namespace {

const char* const ShadeFile = "assets/shades.txt";

std::vector<std::pair<std::string, Shade>> ReadShades() {
    std::vector<std::pair<std::string, Shade>> shades;
    for (const TemplateLine& line : ReadTemplateLines(ShadeFile, EmbeddedFile(ShadeFile))) {
        try {
            Shade shade;
            for (const auto& [word, value] : line.words)
                if (word == "tint")
                    shade.tint = ColorOf(value);
                else if (word == "paint")
                    shade.paint = ColorOf(value);
                else
                    Fail("there is no word \"{0}\"", word);
            shades.emplace_back(line.names[0].text, shade);
        } catch (const std::exception& error) {
            // A line with an error is reported and left out; the others still count.
            ReportTemplateError(ShadeFile, line.number, error.what());
        }
    }
    return shades;
}

}

Shade ShadeOf(const Renderer& renderer) {
    Shade own{renderer.color, renderer.paint};
    if (renderer.shader.empty()) return own;
    static const auto& shades = *new std::vector(ReadShades());
    // The first keyword in the order of the file wins. Tints multiply, so 0.5 and 0.5 give 0.25,
    // while a paint replaces the renderer's own unless its alpha is 0.
    for (const auto& [keyword, shade] : shades)
        if (renderer.HasKeyword(keyword))
            return {own.tint * shade.tint, shade.paint.a > 0 ? shade.paint : own.paint};
    return own;
}

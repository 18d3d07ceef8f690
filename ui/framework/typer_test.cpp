/*
 * Types out the text that the widget holds when TyperEffect is called, so it must be complete by
 * then. A routine lengthens the shown part whenever enough frame time has added up, and
 * EndOfLetter finds where the next part ends.
 */
#include "ui/framework/typer_test.h"

#include "platform/clock.h"

#include <algorithm>

// The end of the letter that begins there; a tag is part of what follows it. A "<" that opens none
// is a letter.
static std::size_t EndOfLetter(const std::string& text, std::size_t place) {
    // Several tags in a row are skipped together. With a tag of three characters before "Hi", the
    // first letter ends at 4.
    while (place < text.size() && text[place] == '<') {
        const std::size_t end = text.find('>', place);
        if (end == text.npos) break;
        place = end + 1;
    }
    // A letter may have several UTF-8 bytes; those after the first begin with the bits 10 and are
    // taken along, so that no letter is cut in two.
    if (place < text.size()) ++place;
    while (place < text.size() && (static_cast<unsigned char>(text[place]) & 0xc0) == 0x80) ++place;
    return place;
}

void TyperTest::TyperEffect() {
    Ref<Text> text = Owner().GetComponent<Text>();
    std::string content = text->Content();
    text->SetContent("");
    StopRoutine(writing);
    writing = StartRoutine(this, [=, this] { return Write(text, content); });
}

Routine TyperTest::Write(Ref<Text> text, std::string content) {
    const float wait = std::max(charsPerSeconds, 0.2f);
    // Starts full, so that the first letter does not have to wait.
    float timer = wait;
    for (std::size_t shown = 0; shown < content.size();) {
        timer += Clock::FrameSeconds() * 100;
        if (timer > wait) {
            timer -= wait;
            shown = EndOfLetter(content, shown);
            text->SetContent(content.substr(0, shown));
        }
        co_await NextFrame();
    }
}

#include "platform/tune.h"

#include "platform/embedded.h"
#include "platform/template_text.h"
#include "platform/text.h"

#include <algorithm>
#include <cmath>
#include <sstream>

namespace {

const char* const SoundList = "assets/sounds.txt";

// "A4", "C#5": vibrations a second.
float PitchOf(std::string_view note) {
    static constexpr std::string_view names = "C D EF G A B";
    std::size_t step = note.empty() || note[0] == ' ' ? names.npos : names.find(note[0]);
    bool isSharp = note.size() == 3 && note[1] == '#';
    if (step == names.npos || note.size() != (isSharp ? 3u : 2u)) Fail("\"{0}\" is no note", note);
    int octave = note.back() - '0';
    int stepsAboveA4 = int(step) + isSharp - 9 + 12 * (octave - 4);
    return 440 * std::pow(2.0f, float(stepsAboveA4) / 12);
}

void ReadNotes(AudioClip& clip, const std::string& text, float beat) {
    std::istringstream words(text);
    float at = 0;
    for (std::string word; words >> word;) {
        if (word == "/") {
            at = 0;
            continue;
        }
        std::size_t colon = word.find(':');
        float seconds = beat * (colon == word.npos ? 1 : ReadNumber(word.substr(colon + 1)));
        std::istringstream notes(word.substr(0, colon));
        for (std::string note; std::getline(notes, note, '+');)
            if (note != "-") clip.notes.push_back({at, seconds, PitchOf(note)});
        at += seconds;
        clip.seconds = std::max(clip.seconds, at);
    }
}

}

std::shared_ptr<const AudioClip> ReadTune(const std::string& path) {
    for (const TemplateLine& line : ReadTemplateLines(SoundList, EmbeddedFile(SoundList))) {
        if (LowerCase(line.names[0].text) != LowerCase(path)) continue;
        auto clip = std::make_shared<AudioClip>();
        clip->path = path;
        try {
            float beat = 0.25f;
            for (const auto& [word, value] : line.words)
                if (word == "beat") beat = ReadNumber(value);
            ReadNotes(*clip, line.text, beat);
        } catch (const std::exception& error) {
            ReportTemplateError(SoundList, line.number, error.what());
        }
        return clip;
    }
    return nullptr;
}

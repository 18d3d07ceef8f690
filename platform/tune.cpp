/*
 * Reads one clip of the sound list into notes with start, length, pitch, instrument, loudness and
 * side. ReadTune finds the clip's line and feeds it and the lines below, in their order, to a
 * ClipReader, which carries voice, loudness and beat from line to line. ReadNotes adds the notes
 * and moves the voice's time on. Since voices are written one after another but sound together,
 * the notes are sorted by start at the end.
 */
#include "platform/tune.h"

#include "platform/embedded.h"
#include "platform/synthesizer.h"
#include "platform/template_text.h"
#include "platform/text.h"

#include <algorithm>
#include <cmath>
#include <sstream>

namespace {

const char* const SoundList = "assets/sounds.txt";

// "A4", "C#5", "Bb3": vibrations a second.
float PitchOf(std::string_view note) {
    // The place of a letter is its half steps above C, with blanks for the black keys: D is 2, A
    // is 9. That is why a blank must be refused before the search.
    static constexpr std::string_view names = "C D EF G A B";
    std::size_t step = note.empty() || note[0] == ' ' ? names.npos : names.find(note[0]);
    int shift = note.size() != 3 ? 0 : note[1] == '#' ? 1 : note[1] == 'b' ? -1 : 0;
    if (step == names.npos || note.size() != (shift ? 3u : 2u)) Fail("\"{0}\" is no note", note);
    int octave = note.back() - '0';
    // A4 gives 9 - 9 + 0 = 0 and so 440. "C#5" gives 0 + 1 - 9 + 12 = 4, about 554.
    int stepsAboveA4 = int(step) + shift - 9 + 12 * (octave - 4);
    return 440 * std::pow(2.0f, float(stepsAboveA4) / 12);
}

// No two notes that somebody plays are equally loud, and hands strum a chord.
constexpr float StrumSeconds = 0.009f;

float Touch(std::size_t note) {
    // Goes by the note's number and not by chance, so a clip sounds the same at each reading. The
    // factor lies between 0.85 and 1.15: note 0 gets 0.85, note 1 about 1.035.
    float share = std::fmod(float(note) * 0.618034f, 1.0f);
    return 0.85f + 0.3f * share;
}

// One voice of a clip, which may go on over several lines.
struct TuneVoice {
    // Serves notes on the clip's own line, which names no instrument.
    const Instrument* instrument = FindInstrument("bell");
    float loud = 1;
    float side = 0;
    float at = 0;  // seconds
};

void ReadNotes(Tune& clip, TuneVoice& voice, const std::string& text, float beat) {
    std::istringstream words(text);
    for (std::string word; words >> word;) {
        if (word == "/") {
            // Back to the start of the clip, to lay a second part over the first.
            voice.at = 0;
            continue;
        }
        std::size_t colon = word.find(':');
        float seconds = beat * (colon == word.npos ? 1 : ReadNumber(word.substr(colon + 1)));
        std::istringstream notes(word.substr(0, colon));
        float start = voice.at;
        // With a beat of 0.25, "A4+C5:2 E5" starts A4 at 0 and C5 at 0.009, both 0.5 long, and E5
        // at 0.5: the strum does not delay what follows. A "-" adds no note but takes its time,
        // also at the end of a clip.
        for (std::string note; std::getline(notes, note, '+'); start += StrumSeconds)
            if (note != "-")
                clip.notes.push_back({start, seconds, PitchOf(note), voice.instrument,
                                      voice.loud * Touch(clip.notes.size()), voice.side});
        voice.at += seconds;
        clip.seconds = std::max(clip.seconds, voice.at);
    }
}

// Reads the lines of a clip: its own and those below it.
class ClipReader {
public:
    explicit ClipReader(Tune& clip) : clip(clip) {}

    void Read(const TemplateLine& line) {
        const std::string& name = line.names[0].text;
        if (line.level == 1) {
            // A line at level 1 begins a new voice at time 0, with the clip's loudness; deeper
            // lines go on with the voice above them.
            voice = {FindInstrument(name), loud};
            if (!voice.instrument) Fail("\"{0}\" is no instrument", name);
        }
        for (const auto& [word, value] : line.words)
            if (word == "beat")
                beat = ReadNumber(value);
            else if (word == "room")
                clip.room = ReadNumber(value);
            else if (word == "loud")
                voice.loud *= ReadNumber(value);
            else if (word == "side")
                voice.side = ReadNumber(value);
            else
                Fail("\"{0}\" is no word of a sound", word);
        // The clip's loudness is kept for its voices, whose own is multiplied with it: 0.5 and 0.8
        // give 0.4. A beat holds until another is given, also in later voices.
        if (line.level == 0) loud = voice.loud;
        // Below level 1 the notes stand where other lines have their name.
        ReadNotes(clip, voice, line.level > 1 ? name : line.text, beat);
    }

private:
    Tune& clip;
    TuneVoice voice;
    float loud = 1;
    float beat = 0.25f;  // seconds
};

}

std::shared_ptr<const Tune> ReadTune(const std::string& path) {
    std::vector<TemplateLine> lines = ReadTemplateLines(SoundList, EmbeddedFile(SoundList));
    auto line = std::ranges::find_if(lines, [wanted = LowerCase(path)](const TemplateLine& line) {
        return line.level == 0 && LowerCase(line.names[0].text) == wanted;
    });
    if (line == lines.end()) return nullptr;
    auto clip = std::make_shared<Tune>();
    clip->path = path;
    ClipReader reader(*clip);
    // The clip's own line is at level 0 too, so the level is tested only from the next line on. A
    // line with a mistake is reported and the rest still read.
    do {
        try {
            reader.Read(*line);
        } catch (const std::exception& error) {
            ReportTemplateError(SoundList, line->number, error.what());
        }
    } while (++line != lines.end() && line->level > 0);
    // Stable, so notes that start together keep the order in which they were read.
    std::ranges::stable_sort(clip->notes, {}, &Tune::Note::start);
    return clip;
}

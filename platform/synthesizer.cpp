/*
 * Turns the notes of a clip into stereo samples by adding up fading sine waves. For each piece,
 * Play begins the notes that start within it, adds what sounds, drops what is over and lays the
 * echo of the room on top. Sounding notes, the room and the count of samples played carry over
 * between calls, so the pieces join without a seam.
 */
#include "platform/synthesizer.h"

#include <algorithm>
#include <cmath>
#include <numbers>
#include <utility>

namespace {

// The overtones of plucked and struck things fade faster the higher they are.
constexpr Instrument Instruments[] = {
    {"bell", 0.004f, 0.7f, 0, {{{1, 1, 4}, {2, 0.3f, 5}, {3, 0.12f, 7}, {5.4f, 0.05f, 14}}}},
    {"harp",
     0.004f,
     0.9f,
     0,
     {{{1, 1, 2.2f}, {2, 0.42f, 3.2f}, {3, 0.2f, 4.5f}, {4, 0.1f, 6}, {5, 0.05f, 8}}}},
    {"vibes", 0.006f, 1.0f, 0.0008f, {{{1, 1, 1.6f}, {4, 0.14f, 5}, {9.9f, 0.03f, 20}}}},
    {"marimba", 0.003f, 0.35f, 0, {{{1, 1, 7}, {3.98f, 0.25f, 18}, {9.8f, 0.07f, 45}}}},
    {"flute",
     0.07f,
     0.16f,
     0.0016f,
     {{{1, 1, 0.25f}, {2, 0.26f, 0.5f}, {3, 0.12f, 0.8f}, {4, 0.03f, 1.2f}}}},
    {"pad",
     0.7f,
     1.1f,
     0.0022f,
     {{{1, 1, 0}, {2, 0.35f, 0.1f}, {3, 0.16f, 0.2f}, {4, 0.07f, 0.3f}, {5, 0.03f, 0.4f}}}},
    {"bass", 0.012f, 0.12f, 0, {{{1, 1, 1.1f}, {2, 0.4f, 2}, {3, 0.14f, 4}, {4, 0.05f, 7}}}},
};

// A tone whose circle has shrunk below this radius is dropped.
constexpr float Silence = 1e-4f;

}

const Instrument* FindInstrument(std::string_view name) {
    auto found = std::ranges::find(Instruments, name, &Instrument::name);
    return found == std::end(Instruments) ? nullptr : found;
}

Synthesizer::Synthesizer(const Tune& clip) : clip(clip) {
    for (std::size_t i = 0; i < room.ways.size(); ++i) room.ways[i].resize(Room::Ways[i]);
}

void Synthesizer::Play(Sample* samples, int count) {
    std::fill(samples, samples + count, Sample{});
    for (; next < clip.notes.size(); ++next) {
        const Tune::Note& note = clip.notes[next];
        // Counted from the start of this piece: a note at 1.2 s begins at sample 26460, so with
        // 22050 played it waits 4410. The first note beyond the piece ends the loop, which is why
        // notes must be sorted by start.
        std::int64_t wait = std::int64_t(note.start * Rate) - played;
        if (wait >= count) break;
        Begin(note, int(wait));
    }
    std::erase_if(notes, [&](Sounding& note) { return !Add(note, samples, count); });
    if (clip.room > 0)
        for (Sample* sample = samples; sample != samples + count; ++sample) {
            Sample answer = room.Answer(sample->left + sample->right);
            sample->left += clip.room * answer.left;
            sample->right += clip.room * answer.right;
        }
    played += count;
}

void Synthesizer::Begin(const Tune::Note& note, int wait) {
    const Instrument& instrument = *note.instrument;
    Sounding sounding;
    sounding.level = 0;
    sounding.rise = 1 / (instrument.attack * Rate);
    sounding.fall = 1 / (instrument.release * Rate);
    sounding.wait = wait;
    sounding.held = int(note.seconds * Rate);
    // The squares of both sides add up to the square of the loudness, so a note keeps its strength
    // wherever it sits. In the middle each side gets 0.707 of it.
    const float left = note.loud * std::sqrt((1 - note.side) / 2);
    const float right = note.loud * std::sqrt((1 + note.side) / 2);
    auto add = [&](const Instrument::Overtone& overtone, float detune, float left, float right) {
        float turn = 2 * std::numbers::pi_v<float> * note.pitch * overtone.ratio * detune / Rate;
        // 2.5 radians a sample are about 8770 vibrations a second, below half the rate, where
        // tones would fold back. Unfilled places of the overtone array have loudness 0 and end
        // here too.
        if (turn > 2.5f || overtone.loud == 0) return;  // too high for the rate
        float left_over = std::exp(-overtone.fading / Rate);
        // Starts at angle zero, where the sine is 0, so nothing clicks. Each step turns the point
        // and shrinks its radius a little.
        sounding.tones.push_back({1, 0, left_over * std::cos(turn), left_over * std::sin(turn),
                                  left * overtone.loud, right * overtone.loud});
    };
    for (const Instrument::Overtone& overtone : instrument.overtones)
        if (instrument.chorus > 0) {
            add(overtone, 1 - instrument.chorus, left, right * 0.3f);
            add(overtone, 1 + instrument.chorus, left * 0.3f, right);
        } else {
            add(overtone, 1, left, right);
        }
    notes.push_back(std::move(sounding));
}

bool Synthesizer::Add(Sounding& note, Sample* samples, int count) {
    std::array<float, 256> levels;
    samples += note.wait;
    // The wait counts once; later pieces go on from their first sample.
    count -= std::exchange(note.wait, 0);
    while (count > 0) {
        int now = std::min(count, int(levels.size()));
        for (int i = 0; i < now; ++i) {
            // A note let go during its attack falls from the level it has reached.
            if (note.held-- > 0)
                note.level = std::min(note.level + note.rise, 1.0f);
            else
                note.level = std::max(note.level - note.fall, 0.0f);
            // Rounds off both ends of the ramp: 0.25 becomes 0.156, 0.5 stays.
            levels[i] = note.level * note.level * (3 - 2 * note.level);
        }
        std::erase_if(note.tones, [](const Tone& tone) {
            return tone.x * tone.x + tone.y * tone.y < Silence * Silence;
        });
        for (Tone& tone : note.tones) {
            Tone t = tone;
            for (int i = 0; i < now; ++i) {
                samples[i].left += levels[i] * t.left * t.y;
                samples[i].right += levels[i] * t.right * t.y;
                // Kept aside because y still needs the old x.
                float x = t.x * t.stepX - t.y * t.stepY;
                t.y = t.x * t.stepY + t.y * t.stepX;
                t.x = x;
            }
            tone = t;
        }
        samples += now;
        count -= now;
    }
    return !note.tones.empty() && (note.held > 0 || note.level > 0);
}

Synthesizer::Sample Synthesizer::Room::Answer(float sound) {
    std::array<float, Ways.size()> back;
    float sum = 0;
    bass += 0.07f * (sound - bass);
    sound -= bass;
    std::array<float*, Ways.size()> ends;
    for (std::size_t i = 0; i < ways.size(); ++i) {
        // Holds what went in one length of this way ago, 683 samples or 31 ms for the shortest. It
        // is read here and overwritten below.
        ends[i] = &ways[i][at % ways[i].size()];
        back[i] = *ends[i];
        dull[i] += 0.55f * (back[i] - dull[i]);
        sum += dull[i];
    }
    // Every way leads into every other one, and nothing grows.
    for (std::size_t i = 0; i < ways.size(); ++i) *ends[i] = 0.8f * (dull[i] - sum / 4) + sound / 4;
    ++at;
    return {back[0] - back[2] + back[4] - back[6], back[1] - back[3] + back[5] - back[7]};
}

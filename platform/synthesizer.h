#pragma once

#include "platform/assets.h"

#include <array>
#include <string_view>
#include <vector>

// How a note of assets/sounds.txt sounds.
struct Instrument {
    struct Overtone {
        float ratio;  // to the pitch
        float loud;
        float fading;  // how fast it fades, in powers of e a second
    };
    static constexpr int MaxOvertones = 6;

    std::string_view name;
    float attack;   // seconds
    float release;  // seconds that it sounds on after its time
    float chorus;   // share of the pitch by which its two sides are out of tune; 0: one sound
    std::array<Overtone, MaxOvertones> overtones;
};

const Instrument* FindInstrument(std::string_view name);

// A clip with all that its players know.
struct Tune : AudioClip {
    struct Note {
        float start;  // seconds
        float seconds;
        float pitch;  // vibrations a second
        const Instrument* instrument;
        float loud = 1;
        float side = 0;  // -1 is left, 1 is right
    };
    std::vector<Note> notes;  // in the order in which they start
    float room = 0;           // how much of it comes back from the walls
};

// Makes the sound of a clip, piece by piece.
class Synthesizer {
public:
    static constexpr int Rate = 22050;      // samples a second
    static constexpr float Ringing = 2.5f;  // seconds until the last note and its room are still

    struct Sample {
        float left = 0;
        float right = 0;
    };

    explicit Synthesizer(const Tune& clip);
    // The next samples. The clip has to stay.
    void Play(Sample* samples, int count);

private:
    // A sine wave as a point that circles around zero, ever closer to it.
    struct Tone {
        float x, y;
        float stepX, stepY;
        float left, right;
    };

    struct Sounding {
        std::vector<Tone> tones;
        float level;  // of its attack and release, 0 to 1
        float rise, fall;
        int wait;  // samples until it begins
        int held;  // samples until it is let go
    };

    // Sound that runs around in a room, a little duller and softer with each wall. Basses stay out:
    // they would boom.
    struct Room {
        static constexpr std::array<int, 8> Ways = {683, 797, 941, 1103, 1259, 1427, 1613, 1801};

        std::array<std::vector<float>, Ways.size()> ways;
        std::array<float, Ways.size()> dull{};
        float bass = 0;
        std::size_t at = 0;

        Sample Answer(float sound);
    };

    void Begin(const Tune::Note& note, int wait);
    // False when the note is over.
    static bool Add(Sounding& note, Sample* samples, int count);

    const Tune& clip;
    std::size_t next = 0;  // note that has not begun
    std::int64_t played = 0;
    std::vector<Sounding> notes;
    Room room;
};

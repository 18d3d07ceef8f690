#include "platform/speaker.h"

#include <SDL.h>
#include <algorithm>
#include <cmath>
#include <numbers>
#include <vector>

namespace {

constexpr int Rate = 32000;      // samples a second
constexpr float Ringing = 0.8f;  // seconds that a note sounds on after its time

struct Voice {
    VoiceID id;
    std::shared_ptr<const AudioClip> clip;
    bool loops;
    float volume;
    bool isPaused = false;
    std::int64_t played = 0;  // samples
};

SDL_AudioDeviceID device = 0;
std::vector<Voice>& voices = *new std::vector<Voice>;  // shared with the device's thread: lock it
VoiceID lastID = 0;

// A soft bell: the note with two overtones, fading.
float Bell(float pitch, float seconds) {
    float turn = 2 * std::numbers::pi_v<float> * pitch * seconds;
    float tone = std::sin(turn) + std::sin(2 * turn) / 3 + std::sin(3 * turn) / 8;
    float attack = std::min(seconds / 0.005f, 1.0f);
    return tone * attack * std::exp(-4 * seconds);
}

void AddNote(const AudioClip::Note& note, float volume, std::int64_t played, float* samples,
             int count) {
    std::int64_t start = std::int64_t(note.start * Rate) - played;
    std::int64_t end = start + std::int64_t((note.seconds + Ringing) * Rate);
    for (std::int64_t i = std::max<std::int64_t>(start, 0); i < std::min<std::int64_t>(end, count);
         ++i)
        samples[i] += volume * Bell(note.pitch, float(i - start) / Rate);
}

// Adds the next samples of a voice; false when it is over.
bool AddVoice(Voice& voice, float* samples, int count) {
    if (voice.isPaused) return true;
    std::int64_t length = std::int64_t(voice.clip->seconds * Rate);
    // In a loop the end of the last round may still ring, and the next may begin.
    std::int64_t round = voice.loops ? voice.played / length : 0;
    std::int64_t lastRound = voice.loops ? round + 1 : 0;
    for (std::int64_t i = std::max<std::int64_t>(round - 1, 0); i <= lastRound; ++i)
        for (const AudioClip::Note& note : voice.clip->notes)
            if (voice.volume > 0)
                AddNote(note, voice.volume, voice.played - i * length, samples, count);
    voice.played += count;
    return voice.loops || voice.played < length + std::int64_t(Ringing * Rate);
}

void Fill(void*, Uint8* bytes, int size) {
    float* samples = reinterpret_cast<float*>(bytes);
    int count = size / int(sizeof(float));
    std::fill(samples, samples + count, 0.0f);
    std::erase_if(voices, [&](Voice& voice) { return !AddVoice(voice, samples, count); });
    for (int i = 0; i < count; ++i) samples[i] = std::tanh(samples[i] * 0.2f);
}

// Works on a voice while the device's thread keeps off.
template <class Call>
void Change(VoiceID id, const Call& call) {
    if (!device || !id) return;
    SDL_LockAudioDevice(device);
    auto voice = std::find_if(voices.begin(), voices.end(), [id](Voice& v) { return v.id == id; });
    if (voice != voices.end()) call(voice);
    SDL_UnlockAudioDevice(device);
}

}

bool Speaker::Open() {
    if (device) return true;
    SDL_AudioSpec wanted{};
    wanted.freq = Rate;
    wanted.format = AUDIO_F32SYS;
    wanted.channels = 1;
    wanted.samples = 1024;
    wanted.callback = Fill;
    if (SDL_InitSubSystem(SDL_INIT_AUDIO) == 0)
        device = SDL_OpenAudioDevice(nullptr, 0, &wanted, nullptr, 0);
    if (device) SDL_PauseAudioDevice(device, 0);
    return device != 0;
}

VoiceID Speaker::Play(std::shared_ptr<const AudioClip> clip, bool loops, float volume) {
    if (!device || !clip || clip->seconds <= 0) return 0;
    SDL_LockAudioDevice(device);
    voices.push_back({++lastID, std::move(clip), loops, volume});
    SDL_UnlockAudioDevice(device);
    return lastID;
}

void Speaker::SetVolume(VoiceID id, float volume) {
    Change(id, [volume](auto voice) { voice->volume = volume; });
}

void Speaker::SetPaused(VoiceID id, bool paused) {
    Change(id, [paused](auto voice) { voice->isPaused = paused; });
}

void Speaker::Stop(VoiceID id) {
    Change(id, [](auto voice) { voices.erase(voice); });
}

#include "platform/speaker.h"

#include "platform/clock.h"
#include "platform/synthesizer.h"

#include <SDL.h>
#include <algorithm>
#include <atomic>
#include <chrono>
#include <cmath>
#include <fcntl.h>
#include <thread>
#include <unistd.h>
#include <utility>
#include <vector>

namespace {

constexpr float FadeSeconds = 1.2f;  // of a sound that is stopped or switched

// The samples of a clip. A thread of its own makes them, so that no frame waits, and they can be
// heard meanwhile.
struct Recording {
    std::shared_ptr<const Tune> clip;
    std::vector<std::int16_t> samples;      // left and right
    std::atomic<std::int64_t> isReady = 0;  // pairs of samples
};

struct Voice {
    VoiceID id;
    std::shared_ptr<Recording> recording;
    bool loops;
    float volume;
    float heard;  // follows the volume, so that nothing clicks
    bool isPaused = false;
    bool isLeaving = false;
    std::int64_t played = 0;  // pairs of samples, in this round
    bool isRepeated = false;  // the end of the last round still rings
};

SDL_AudioDeviceID device = 0;
bool wasOpen = false;
std::vector<Voice>& voices = *new std::vector<Voice>;  // shared with the device's thread: lock it
VoiceID lastVoice = 0;

std::int64_t RoundOf(const Tune& clip) { return std::int64_t(clip.seconds * Synthesizer::Rate); }

std::int64_t LengthOf(const Tune& clip) {
    return std::int64_t((clip.seconds + Synthesizer::Ringing) * Synthesizer::Rate);
}

void Make(const std::shared_ptr<Recording>& recording) {
    std::int64_t length = LengthOf(*recording->clip);
    recording->samples.resize(std::size_t(2 * length));
    Synthesizer synthesizer(*recording->clip);
    std::vector<Synthesizer::Sample> part(Synthesizer::Rate / 2);
    std::int16_t* to = recording->samples.data();
    // Ends early when nobody listens any more.
    for (std::int64_t made = 0; made < length && recording.use_count() > 1;) {
        int count = int(std::min<std::int64_t>(length - made, std::int64_t(part.size())));
        synthesizer.Play(part.data(), count);
        for (int i = 0; i < count; ++i)
            for (float sound : {part[i].left, part[i].right})
                *to++ = std::int16_t(32767 * std::clamp(sound, -1.0f, 1.0f));
        recording->isReady = made += count;
        // The game needs the processor more.
        std::this_thread::sleep_for(std::chrono::milliseconds(10));
    }
}

std::shared_ptr<Recording> Record(std::shared_ptr<const Tune> clip) {
    auto recording = std::make_shared<Recording>();
    recording->clip = std::move(clip);
    std::thread([recording] { Make(recording); }).detach();
    return recording;
}

// Adds the next samples of a voice; false when it is over.
bool AddVoice(Voice& voice, float* samples, int count) {
    const std::int64_t round = RoundOf(*voice.recording->clip);
    const std::int64_t length = LengthOf(*voice.recording->clip);
    const std::int64_t isReady = voice.recording->isReady;
    const std::int16_t* made = voice.recording->samples.data();
    const float wanted = voice.isPaused || voice.isLeaving ? 0 : voice.volume;
    const float step = 1 / (FadeSeconds * Synthesizer::Rate);
    for (int i = 0; i < count; ++i) {
        voice.heard = std::clamp(wanted, voice.heard - step, voice.heard + step);
        if (voice.heard <= 0 && voice.isLeaving) return false;
        if (voice.heard <= 0 && voice.isPaused) return true;
        if (voice.played >= isReady) return voice.played < length;
        const std::int64_t end = voice.played + round;
        for (int side = 0; side < 2; ++side) {
            int sound = made[2 * voice.played + side];
            if (voice.isRepeated && end < isReady) sound += made[2 * end + side];
            samples[2 * i + side] += voice.heard * float(sound) / 32768;
        }
        ++voice.played;
        if (voice.loops && voice.played >= round) {
            voice.played = 0;
            voice.isRepeated = true;
        }
    }
    return true;
}

void Fill(void*, Uint8* bytes, int size) {
    float* samples = reinterpret_cast<float*>(bytes);
    int count = size / int(sizeof(float));
    std::fill(samples, samples + count, 0.0f);
    std::erase_if(voices, [&](Voice& voice) { return !AddVoice(voice, samples, count / 2); });
    for (int i = 0; i < count; ++i) samples[i] = std::tanh(samples[i]);
}

// Where no sound device is, libraries explain it at length.
class Quiet {
public:
    Quiet() : errors(dup(STDERR_FILENO)) {
        const int nowhere = open("/dev/null", O_WRONLY);
        dup2(nowhere, STDERR_FILENO);
        close(nowhere);
    }
    Quiet(const Quiet&) = delete;
    Quiet& operator=(const Quiet&) = delete;
    ~Quiet() {
        dup2(errors, STDERR_FILENO);
        close(errors);
    }

private:
    const int errors;
};

// Works on a voice while the device's thread keeps off.
template <class Call>
void Change(VoiceID id, const Call& call) {
    if (!id) return;
    SDL_LockAudioDevice(device);
    auto voice = std::find_if(voices.begin(), voices.end(), [id](Voice& v) { return v.id == id; });
    if (voice != voices.end()) call(voice);
    SDL_UnlockAudioDevice(device);
}

// A headset may be pulled out, and the system's sound server may start anew. That one needs a
// moment to find its outputs, and who asks for one before may wait for half a minute.
void OpenAgain() {
    constexpr double Pause = 3;  // seconds
    // Up to version 2.26 SDL connects each device to the server. Later all share one connection,
    // which comes back only when SDL starts anew. That crashes where a server has no output at all,
    // so older versions go without.
    constexpr bool SharesConnection = SDL_VERSION_ATLEAST(2, 28, 0);
    static double next = 0;
    const bool isLost = wasOpen && SDL_GetAudioDeviceStatus(device) == SDL_AUDIO_STOPPED;
    if (!isLost || Clock::RealSeconds() < next) return;
    if (device) {
        SDL_CloseAudioDevice(std::exchange(device, 0));
    } else {
        // One that never started would take the window's events down with it.
        if (SharesConnection && SDL_WasInit(SDL_INIT_AUDIO)) SDL_QuitSubSystem(SDL_INIT_AUDIO);
        Speaker::Open();
    }
    next = Clock::RealSeconds() + Pause;
}

}

bool Speaker::Open() {
    if (device) return true;
    SDL_AudioSpec wanted{};
    wanted.freq = Synthesizer::Rate;
    wanted.format = AUDIO_F32SYS;
    wanted.channels = 2;
    wanted.samples = 512;
    wanted.callback = Fill;
    const Quiet quiet;
    if (SDL_WasInit(SDL_INIT_AUDIO) || SDL_InitSubSystem(SDL_INIT_AUDIO) == 0)
        device = SDL_OpenAudioDevice(nullptr, 0, &wanted, nullptr, 0);
    if (device) SDL_PauseAudioDevice(device, 0);
    wasOpen = wasOpen || device;
    return device != 0;
}

VoiceID Speaker::Play(std::shared_ptr<const AudioClip> clip, bool loops, float volume) {
    OpenAgain();
    auto tune = std::dynamic_pointer_cast<const Tune>(clip);
    const bool isHeard = device || (wasOpen && loops);  // music waits for a lost device
    if (!isHeard || !tune || tune->seconds <= 0) return 0;
    SDL_LockAudioDevice(device);
    auto same = std::ranges::find_if(
        voices, [&tune](const Voice& voice) { return voice.recording->clip == tune; });
    std::shared_ptr<Recording> recording = same == voices.end() ? nullptr : same->recording;
    SDL_UnlockAudioDevice(device);
    if (!recording) recording = Record(std::move(tune));
    SDL_LockAudioDevice(device);
    // Music fades in, over what it takes the place of.
    voices.push_back({++lastVoice, std::move(recording), loops, volume, loops ? 0 : volume});
    SDL_UnlockAudioDevice(device);
    return lastVoice;
}

void Speaker::SetVolume(VoiceID id, float volume) {
    Change(id, [volume](auto voice) { voice->volume = volume; });
}

void Speaker::SetPaused(VoiceID id, bool paused) {
    Change(id, [paused](auto voice) { voice->isPaused = paused; });
}

void Speaker::Stop(VoiceID id) {
    Change(id, [](auto voice) { voice->isLeaving = true; });
}

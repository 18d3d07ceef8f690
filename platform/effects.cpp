/*
 * Keeps clips, states, particles and sounds by game time: starting one stores the moment, and
 * questions about it subtract that moment from Clock::GameSeconds(), so nothing here is advanced
 * frame by frame. Pausing particles holds their time at a second stored moment. Sounds also go to
 * Speaker, whose voice numbers are kept to stop them later. Renderer stands apart, with lists that
 * hold one entry a name.
 */
#include "platform/effects.h"

#include "platform/clock.h"

#include <algorithm>
#include <cmath>

void Animation::OnCreate() {
    if (playAutomatically && !defaultClip.empty()) Play(defaultClip);
}

AnimationClip& Animation::Clip(const std::string& name) {
    for (AnimationClip& clip : clips)
        if (clip.name == name) return clip;
    clips.emplace_back().name = name;
    return clips.back();
}

void Animation::Play(const std::string& clip) {
    const AnimationClip& next = Clip(clip);
    // Kept as a place, not a pointer, since a clip added later may move the whole vector.
    playing = int(&next - clips.data());
    startedAt = Clock::GameSeconds();
    if (next.pose) Owner().GetComponent<Renderer>()->picture = next.pose;
}

void Animation::Stop() { playing = -1; }

void Animation::Rewind(const std::string& clip) {
    if (Playing() == clip) startedAt = Clock::GameSeconds();
}

bool Animation::IsPlaying() const {
    // A clip that ran out keeps its place, so Playing() still names it while this is false.
    return playing >= 0 && (clips[std::size_t(playing)].loops ||
                            PlayedSeconds() < clips[std::size_t(playing)].seconds);
}

const std::string& Animation::Playing() const {
    static const std::string none;
    return playing >= 0 ? clips[std::size_t(playing)].name : none;
}

float Animation::PlayedSeconds() const {
    if (playing < 0) return 0;
    const AnimationClip& clip = clips[std::size_t(playing)];
    double played = (Clock::GameSeconds() - startedAt) * double(clip.speed);
    // With 2 seconds at speed 1.5, three game seconds make 4.5: a loop answers 0.5, a single run
    // stops at 2. A loop of length 0 skips fmod, which would not give a number.
    if (clip.loops && clip.seconds > 0) return float(std::fmod(played, double(clip.seconds)));
    return std::min(float(played), clip.seconds);
}

void Animator::Play(const std::string& newState, int, float newStartShare) {
    state = newState;
    startShare = newStartShare;
    startedAt = Clock::GameSeconds();
}

float Animator::StateSeconds() const {
    if (state.empty()) return 0;
    // Speed does not scale the start share: from 0.25 at speed 2, half a second later gives 1.25.
    return startShare + float(Clock::GameSeconds() - startedAt) * speed;
}

void ParticleSystem::OnEnable() {
    if (playAutomatically) Play();
}

void ParticleSystem::OnDisable() { Stop(); }

void ParticleSystem::Play() {
    double now = Clock::GameSeconds();
    // The start moves on by the length of the pause: begun at 10, paused at 14, resumed at 20
    // gives 16, so 4 seconds have still been played.
    startedAt = pausedAt >= 0 ? startedAt + now - pausedAt : now;
    pausedAt = -1;
}

void ParticleSystem::Pause() {
    // A second pause changes nothing, or the time between the two would count as played.
    if (IsPlaying()) pausedAt = Clock::GameSeconds();
}

void ParticleSystem::Stop() { startedAt = pausedAt = -1; }

bool ParticleSystem::IsPlaying() const {
    return startedAt >= 0 && pausedAt < 0 && (loops || PlayedSeconds() < double(seconds));
}

double ParticleSystem::PlayedSeconds() const {
    if (startedAt < 0) return 0;
    return (pausedAt >= 0 ? pausedAt : Clock::GameSeconds()) - startedAt;
}

void AudioSource::Play() {
    // There is room for one voice number, so the old sound must end before it is overwritten.
    Speaker::Stop(voice);
    // Without a clip this is -1, which keeps IsPlaying from reading the clip's length.
    startedAt = clip ? Clock::GameSeconds() : -1;
    voice = Speaker::Play(clip, loops, muted ? 0 : 1);
}

void AudioSource::PlayOneShot(std::shared_ptr<const AudioClip> sound, float volume) {
    double now = Clock::GameSeconds();
    std::erase_if(oneShots, [now](const OneShot& shot) { return shot.until <= now; });
    if (!sound) return;
    double until = now + double(sound->seconds);
    oneShots.push_back({until, Speaker::Play(sound, false, muted ? 0 : volume)});
}

void AudioSource::Stop() {
    startedAt = -1;
    Speaker::Stop(voice);
    for (const OneShot& shot : oneShots) Speaker::Stop(shot.voice);
    oneShots.clear();
}

bool AudioSource::IsPlaying() const {
    double now = Clock::GameSeconds();
    if (startedAt >= 0 && (loops || now - startedAt < double(clip->seconds))) return true;
    return std::any_of(oneShots.begin(), oneShots.end(),
                       [now](const OneShot& shot) { return now < shot.until; });
}

void AudioSource::SetMuted(bool on) {
    muted = on;
    Speaker::SetVolume(voice, muted ? 0 : 1);
}

void AudioSource::OnPause(bool paused) { Speaker::SetPaused(voice, paused); }

void AudioSource::OnDestroy() { Stop(); }

void Renderer::SetKeyword(const std::string& keyword, bool on) {
    std::erase(keywords, keyword);
    if (on) keywords.push_back(keyword);
}

bool Renderer::HasKeyword(const std::string& keyword) const {
    return std::find(keywords.begin(), keywords.end(), keyword) != keywords.end();
}

void Renderer::SetNumber(const std::string& name, float value) {
    std::erase_if(numbers, [&name](const auto& number) { return number.first == name; });
    numbers.emplace_back(name, value);
}

float Renderer::Number(const std::string& name) const {
    for (const auto& [known, value] : numbers)
        if (known == name) return value;
    return 0;
}

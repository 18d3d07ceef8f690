#pragma once

#include "platform/assets.h"
#include "platform/scene.h"
#include "platform/speaker.h"

#include <string>
#include <vector>

// What makes scene objects lively: clips, state animators, particles, sounds. All of it is state
// that goes with the game's time and can be read; drawing and playing it is a matter of the window.

struct AnimationClip {
    std::string name;
    float seconds = 1;
    float speed = 1;
    bool loops = true;
    std::shared_ptr<const Sprite> pose;  // what the figure looks like meanwhile; none: as before
};

// Plays clips by name, one at a time.
class Animation : public Component {
public:
    std::vector<AnimationClip> clips;
    std::string defaultClip;
    bool playAutomatically = true;

    void OnCreate() override;
    // Stops what plays and starts a clip. A clip without an entry lasts a second and loops.
    void Play(const std::string& clip);
    void Stop();
    void Rewind(const std::string& clip);
    bool IsPlaying() const;
    const std::string& Playing() const;  // "" when stopped
    float PlayedSeconds() const;         // time into the clip
    AnimationClip& Clip(const std::string& name);

private:
    int playing = -1;      // place among the clips; -1: stopped
    double startedAt = 0;  // game time
};

// Plays named states, each a second long, from a given share on.
class Animator : public Component {
public:
    float speed = 1;

    void Play(const std::string& state, int layer = 0, float startShare = 0);
    const std::string& State() const { return state; }
    float StateSeconds() const;  // time since the state began, at the animator's speed

private:
    std::string state;
    float startShare = 0;
    double startedAt = 0;
};

// A cloud of small pictures.
class ParticleSystem : public Component {
public:
    std::shared_ptr<const Sprite> picture;
    float seconds = 1;  // length of one emission
    bool loops = false;
    bool playAutomatically = true;
    std::string mesh;  // shape that it rises from

    void OnEnable() override;
    void OnDisable() override;
    void Play();  // from the beginning, or on from a pause
    void Pause();
    void Stop();
    bool IsPlaying() const;
    double PlayedSeconds() const;  // may be months

private:
    double startedAt = -1;  // game time; -1: stopped
    double pausedAt = -1;
};

// Plays sounds: one clip, and any number of short ones over it.
class AudioSource : public Component {
public:
    std::shared_ptr<const AudioClip> clip;
    bool loops = false;

    void Play();  // the clip from its beginning
    void PlayOneShot(std::shared_ptr<const AudioClip> sound, float volume = 1);
    void Stop();  // all of it
    bool IsPlaying() const;
    bool Muted() const { return muted; }
    void SetMuted(bool on);

    void OnPause(bool paused) override;
    void OnDestroy() override;

private:
    struct OneShot {
        double until;  // game time
        VoiceID voice;
    };

    bool muted = false;
    double startedAt = -1;  // game time; -1: stopped
    VoiceID voice = 0;
    std::vector<OneShot> oneShots;
};

// Material switches of a renderer, by name: keywords, numbers and colours that effects set.
class Renderer : public Component {
public:
    std::shared_ptr<const Sprite> picture;
    std::shared_ptr<const Texture> mainTexture;  // worn instead of the picture
    std::string shader;
    Color color;              // tints the picture
    Color paint{1, 1, 1, 0};  // is laid over it

    void SetKeyword(const std::string& keyword, bool on);
    bool HasKeyword(const std::string& keyword) const;
    void SetNumber(const std::string& name, float value);
    float Number(const std::string& name) const;  // 0 until it is set

private:
    std::vector<std::string> keywords;
    std::vector<std::pair<std::string, float>> numbers;
};

// Draws a line through points of the world.
class LineRenderer : public Component {
public:
    std::vector<Vector3> points;
};

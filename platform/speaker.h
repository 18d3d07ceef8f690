#pragma once

#include "platform/assets.h"

#include <cstdint>
#include <memory>

// Names a sound that plays; 0 names none.
using VoiceID = std::uint64_t;

// What sounds come out of. Until it is opened, and on a machine without one, the game is silent.
class Speaker {
public:
    static bool Open();

    static VoiceID Play(std::shared_ptr<const AudioClip> clip, bool loops, float volume);
    // Sounds that are over are ignored.
    static void SetVolume(VoiceID voice, float volume);
    static void SetPaused(VoiceID voice, bool paused);
    static void Stop(VoiceID voice);
};

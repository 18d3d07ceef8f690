/*
 * Plays tunes and clips without a loudspeaker and judges the sound by its numbers. One test
 * renders tunes straight into a buffer with Synthesizer; the others open a Speaker on an SDL
 * driver picked through environment variables, in two cases the one that writes raw samples to a
 * file. These variables belong to the whole process and outlast a test, so each Speaker test sets
 * its driver before it calls Open.
 */
#include "platform/speaker.h"
#include "platform/synthesizer.h"
#include "platform/tune.h"
#include "tests/test_folder.h"

#include <algorithm>
#include <chrono>
#include <cmath>
#include <cstdlib>
#include <filesystem>
#include <fstream>
#include <gtest/gtest.h>
#include <iterator>
#include <thread>

namespace {

using Sample = Synthesizer::Sample;

TEST(Tunes, AreAsLoudAsMusicInGames) {
    for (const char* path : {"music/zoogame_bgm_01_mp3", "music/evening", "music/zoo"}) {
        std::shared_ptr<const Tune> tune = ReadTune(path);
        ASSERT_TRUE(tune) << path;
        EXPECT_GT(tune->seconds, 60) << path;
        std::vector<Sample> samples(12 * Synthesizer::Rate);
        Synthesizer(*tune).Play(samples.data(), int(samples.size()));
        double power = 0;
        float peak = 0;
        for (const Sample& sample : samples) {
            power += sample.left * sample.left + sample.right * sample.right;
            peak = std::max({peak, std::abs(sample.left), std::abs(sample.right)});
        }
        // Mean power of both channels together, in decibels. The range allowed below, -25 to -19
        // dB, is a mean power of about 0.003 to 0.013.
        double loudness = 10 * std::log10(power / double(samples.size()));
        EXPECT_NEAR(loudness, -22, 3) << path;
        EXPECT_LT(peak, 0.5f) << path << " leaves no room for other sounds";
    }
}

std::ptrdiff_t CountThreads() {
    // Linux lists each thread of the process as an entry in this folder; a default-made iterator
    // marks the end.
    return std::distance(std::filesystem::directory_iterator("/proc/self/task"), {});
}

TEST(Speaker, SaysNothingWithoutADevice) {
    setenv("SDL_AUDIODRIVER", "alsa", 1);
    setenv("ALSA_CONFIG_PATH", "/dev/null", 1);  // where devices would be named
    // ALSA's library prints its errors to stderr by itself, so a false from Open alone would not
    // prove silence.
    testing::internal::CaptureStderr();
    EXPECT_FALSE(Speaker::Open());
    EXPECT_EQ(testing::internal::GetCapturedStderr(), "");
}

// A sound server that just started needs a moment to find its outputs.
TEST(Speaker, OpensALostDeviceAgainAfterAWhile) {
    using std::chrono::steady_clock;
    TestFolder folder;
    const std::filesystem::path file = folder.path / "sound.raw";
    setenv("SDL_AUDIODRIVER", "disk", 1);
    // Writes to /dev/full fail for lack of room, so the driver opens and then loses its device.
    // The path is changed right after Open, so the file can only appear once the device has been
    // opened anew.
    setenv("SDL_DISKAUDIOFILE", "/dev/full", 1);
    if (!Speaker::Open()) GTEST_SKIP() << "no driver that writes files";
    setenv("SDL_DISKAUDIOFILE", file.c_str(), 1);
    auto clip = std::make_shared<Tune>();
    clip->seconds = 0.1f;
    const auto lost = steady_clock::now();
    for (int i = 0; i < 1000 && !std::filesystem::exists(file); ++i) {
        Speaker::Play(clip, false, 1);
        std::this_thread::sleep_for(std::chrono::milliseconds(10));
    }
    EXPECT_TRUE(std::filesystem::exists(file));
    EXPECT_GT(steady_clock::now() - lost, std::chrono::seconds(3));
}

TEST(Speaker, RepeatsAndStopsWithoutAClick) {
    TestFolder folder;
    const std::string file = folder.path / "sound.raw";
    setenv("SDL_AUDIODRIVER", "disk", 1);
    setenv("SDL_DISKAUDIOFILE", file.c_str(), 1);
    setenv("SDL_DISKAUDIODELAY", "1", 1);  // ms for a buffer, however much it holds
    if (!Speaker::Open()) GTEST_SKIP() << "no driver that writes files";
    auto clip = std::make_shared<Tune>();
    // 0.412 s at 110 Hz are 45.32 waves, so the end of one round does not fit the start of the
    // next by itself.
    clip->seconds = 0.412f;  // ends in the middle of a wave
    clip->notes = {{0, clip->seconds, 110, FindInstrument("bass"), 0.3f}};
    // Made before it is heard: this device may run ahead of a busy computer.
    const std::ptrdiff_t threads = CountThreads();
    Speaker::Play(clip, true, 0);
    while (CountThreads() > threads) std::this_thread::sleep_for(std::chrono::milliseconds(1));
    VoiceID voice = Speaker::Play(clip, true, 1);
    // Waits by the samples that reach the file, not by the clock, since this device does not keep
    // real time.
    auto hear = [&](std::uintmax_t seconds) {
        const auto end =
            std::filesystem::file_size(file) + seconds * Synthesizer::Rate * sizeof(Sample);
        while (std::filesystem::file_size(file) < end)
            std::this_thread::sleep_for(std::chrono::milliseconds(1));
    };
    hear(2);
    Speaker::Stop(voice);
    hear(2);

    std::vector<Sample> samples(std::filesystem::file_size(file) / sizeof(Sample));  // so far
    std::ifstream(file, std::ios::binary)
        .read(reinterpret_cast<char*>(samples.data()),
              std::streamsize(samples.size() * sizeof(Sample)));
    float peak = 0;
    float step = 0;
    for (std::size_t i = 1; i < samples.size(); ++i) {
        peak = std::max(peak, std::abs(samples[i].left));
        step = std::max(step, std::abs(samples[i].left - samples[i - 1].left));
    }
    EXPECT_GT(peak, 0.15f);
    // A click is a jump between neighbouring samples: cutting off at the peak would give a step as
    // large as the peak itself.
    EXPECT_LT(step, peak / 8);
}

}

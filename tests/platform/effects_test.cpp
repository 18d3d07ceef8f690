/*
 * Hangs one component at a time on a fresh scene object, gives it orders and compares its own
 * account of itself: whether it plays, how far it has come or what was last set. Time passes only
 * as the seconds handed to Scenes::Frame, so the expected values can be worked out by adding up
 * the steps.
 */
#include "platform/effects.h"

#include <gtest/gtest.h>

namespace {

TEST(Animation, PlaysClipsOverGameTime) {
    Ref<SceneObject> object = SceneObject::Create("object");
    Ref<Animation> animation = object->AddComponent<Animation>();
    animation->Clip("walk").seconds = 1;
    animation->Clip("build").seconds = 2;
    animation->Clip("build").loops = false;
    EXPECT_FALSE(animation->IsPlaying());
    animation->Play("walk");
    // A clip loops unless told otherwise: 1.25 seconds into a clip of 1 second is 0.25 into its
    // second round.
    Scenes::Frame(1.25f);
    EXPECT_TRUE(animation->IsPlaying());
    EXPECT_FLOAT_EQ(animation->PlayedSeconds(), 0.25f);
    animation->Rewind("walk");
    EXPECT_FLOAT_EQ(animation->PlayedSeconds(), 0);
    animation->Play("build");
    EXPECT_EQ(animation->Playing(), "build");
    Scenes::Frame(1.5f);
    EXPECT_TRUE(animation->IsPlaying());
    // 1.5 + 1 = 2.5 seconds is past the 2 of a clip that does not loop, so it ends without Stop.
    Scenes::Frame(1);
    EXPECT_FALSE(animation->IsPlaying()) << "it plays once";
    animation->Play("walk");
    animation->Stop();
    EXPECT_FALSE(animation->IsPlaying());
}

TEST(Animator, StatesBeginAtAnyShare) {
    Ref<Animator> animator = SceneObject::Create("object")->AddComponent<Animator>();
    animator->Play("UINumber", 0, 0.25f);
    animator->speed = 2;
    Scenes::Frame(0.5f);
    EXPECT_EQ(animator->State(), "UINumber");
    // The starting share 0.25 counts as 0.25 seconds, and the frame adds 0.5 * 2 at double speed.
    // The sum 1.25 is not wrapped.
    EXPECT_FLOAT_EQ(animator->StateSeconds(), 1.25f);
}

TEST(Particles, PlayPauseAndStopWithTheirObject) {
    Ref<SceneObject> object = SceneObject::Create("object");
    Ref<ParticleSystem> particles = object->AddComponent<ParticleSystem>();
    EXPECT_TRUE(particles->IsPlaying()) << "by itself";
    Scenes::Frame(0.75f);
    particles->Pause();
    EXPECT_FALSE(particles->IsPlaying());
    // Time in a pause must not count, or the effect would be over before it goes on.
    Scenes::Frame(5);
    particles->Play();
    EXPECT_FLOAT_EQ(particles->PlayedSeconds(), 0.75f) << "on from the pause";
    Scenes::Frame(0.5f);
    EXPECT_FALSE(particles->IsPlaying()) << "over";
    // Looping takes hold at once: the effect that was over plays again without another Play.
    particles->loops = true;
    EXPECT_TRUE(particles->IsPlaying());
    object->SetActive(false);
    EXPECT_FALSE(particles->IsPlaying());
}

TEST(Renderers, RememberWhatEffectsSet) {
    Ref<Renderer> renderer = SceneObject::Create("object")->AddComponent<Renderer>();
    // Each value is set twice, so a repeated order must neither toggle the keyword nor pile up:
    // one "off" undoes two "on".
    for (bool on : {true, true, false, false}) {
        renderer->SetKeyword("USE_Trans_ON", on);
        EXPECT_EQ(renderer->HasKeyword("USE_Trans_ON"), on);
    }
    EXPECT_EQ(renderer->Number("_Mode"), 0);
    renderer->SetNumber("_Mode", 2);
    renderer->SetNumber("_Mode", 3);
    EXPECT_EQ(renderer->Number("_Mode"), 3);
}

TEST(Audio, KeepsTimeWithoutADevice) {
    auto music = std::make_shared<AudioClip>();
    music->seconds = 2;
    Ref<AudioSource> source = SceneObject::Create("object")->AddComponent<AudioSource>();
    source->Play();
    EXPECT_FALSE(source->IsPlaying()) << "no clip";
    source->clip = music;
    source->Play();
    Scenes::Frame(1.5f);
    EXPECT_TRUE(source->IsPlaying());
    source->PlayOneShot(music);
    // The clip is over at 2 seconds. The one-shot began at 1.5 and lasts until 3.5, so it alone
    // sounds at 2.5, and nothing does at 4.
    Scenes::Frame(1);
    EXPECT_TRUE(source->IsPlaying()) << "the second sound";
    Scenes::Frame(1.5f);
    EXPECT_FALSE(source->IsPlaying());
    source->loops = true;
    source->Play();
    Scenes::Frame(100);
    EXPECT_TRUE(source->IsPlaying());
    source->SetMuted(true);
    EXPECT_TRUE(source->IsPlaying()) << "muted music plays on";
    source->Stop();
    EXPECT_FALSE(source->IsPlaying());
}

}

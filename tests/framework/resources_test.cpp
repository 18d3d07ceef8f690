/*
 * Checks loading by path, and the sound, animation and particle helpers on scene objects. The path
 * no/such is one without a resource: some calls throw on it, others give null or stay silent, and
 * the tests fix which does what. The helpers are also called before they are set up and after
 * their release, since each step leaves a state that decides what the next call does.
 */
#include "framework/resource_manager.h"
#include "framework/simple_animation.h"
#include "framework/sound_manager.h"
#include "platform/clock.h"

#include <gtest/gtest.h>

namespace {

using Tessel::MiniGame::ResourceManager;
using Tessel::MiniGame::SoundManager;

TEST(ResourceManager, LoadsByPath) {
    auto* resources = ResourceManager::GetInstance();
    const std::string path = "prefabs/Expression/AngerExpression";
    // Each call makes an object of its own, whereas LoadObject below gives the same asset twice.
    EXPECT_NE(resources->LoadGameObject(path), resources->LoadGameObject(path));
    EXPECT_EQ(ResourceManager::LoadSpriteFromPrefab(path)->glyph, "😠");
    EXPECT_EQ(resources->LoadObject<Sprite>(path), resources->LoadObject<Sprite>(path));
    EXPECT_TRUE(resources->LoadObject<AudioClip>("music/button"));
    EXPECT_FALSE(resources->LoadObject<Sprite>("music/button")) << "it is known as a sound";
}

TEST(ResourceManager, RemembersWhatIsMissing) {
    auto* resources = ResourceManager::GetInstance();
    EXPECT_THROW(resources->LoadGameObject("no/such"), std::runtime_error);
    EXPECT_THROW(ResourceManager::LoadSpriteFromPrefab("no/such"), std::runtime_error);
    EXPECT_EQ(resources->LoadObject<AudioClip>("no/such"), nullptr);
    bool isCalled = false;
    // Turns true when called without an asset, so the flag shows both that the call came and that
    // it brought nothing.
    auto call = [&](std::shared_ptr<const Asset> asset) { isCalled = !asset; };
    resources->LoadObjectAsync("no/such", call);
    EXPECT_TRUE(std::exchange(isCalled, false)) << "what is known comes at once";
    // Release drops what was known about the path, so the next request is answered in a later
    // frame.
    resources->Release();
    resources->LoadObjectAsync("no/such", call);
    EXPECT_FALSE(isCalled);
    Scenes::Frame(0.016f);
    EXPECT_TRUE(isCalled);
}

TEST(SoundManager, PlaysWhereThereIsOne) {
    SoundManager::Play("music/button");
    Ref<SoundManager> sounds = SceneObject::Create("sounds")->AddComponent<SoundManager>();
    // The Play above found no manager in the scene; it was dropped and not kept for later.
    EXPECT_FALSE(sounds->normalSource->IsPlaying());
    SoundManager::Play("music/button");
    EXPECT_TRUE(sounds->normalSource->IsPlaying());
}

TEST(SoundManager, SwitchesMusicAndSounds) {
    Ref<SoundManager> sounds = SceneObject::Create("sounds")->AddComponent<SoundManager>();
    // Music starts switched off and sounds on. The path has no clip, so one is put in by hand.
    sounds->InitBGM("no/such", false, true);
    auto clip = std::make_shared<AudioClip>();
    clip->seconds = 10;
    sounds->BGMusicSource->clip = clip;
    EXPECT_TRUE(sounds->BGMusicSource->Muted());
    sounds->PlayBGMusic();
    EXPECT_FALSE(sounds->BGMusicSource->IsPlaying());
    // Switches the music over and returns the new state. Switching on also starts it, as
    // PlayBGMusic did nothing while it was off.
    EXPECT_TRUE(sounds->PauseBGMusic());
    EXPECT_TRUE(sounds->BGMusicSource->IsPlaying());
    EXPECT_FALSE(sounds->PauseBGMusic());
    EXPECT_TRUE(sounds->BGMusicSource->IsPlaying()) << "it goes on unheard";
    sounds->InitBGM("no/such", true, false);
    EXPECT_FALSE(sounds->isBGM) << "it was set up before";
    for (const bool isOn : {false, true}) {
        EXPECT_EQ(sounds->SwitchSound(), isOn);
        sounds->PlaySound("music/button");
        EXPECT_EQ(sounds->normalSource->IsPlaying(), isOn);
    }
    sounds->PlaySound("no/such");
}

TEST(SimpleAnimation, PlaysClipsBelowItsObject) {
    Ref<SceneObject> figure = SceneObject::Create("figure");
    Ref<Animation> clips = SceneObject::Create("body", figure)->AddComponent<Animation>();
    clips->defaultClip = "idle";
    clips->Clip("walk").seconds = 2;
    Tessel::SimpleAnimation animation;
    EXPECT_THROW(animation.Play("walk"), std::runtime_error);
    EXPECT_EQ(animation.GetClipLength(""), 0);
    animation.Init(figure);
    animation.Play("walk");
    EXPECT_TRUE(animation.IsRunning());
    EXPECT_EQ(animation.GetClipLength("walk"), 2);
    // Switching automatic play off stops the clip but keeps its name; switching it on starts the
    // default clip idle, not walk.
    animation.SetAutoPlay(false);
    EXPECT_FALSE(animation.IsRunning());
    EXPECT_EQ(animation.lastAnimName, "walk");
    animation.SetAutoPlay(true);
    EXPECT_EQ(animation.lastAnimName, "idle");
    EXPECT_EQ(clips->Playing(), "idle");
    animation.Release();
    EXPECT_EQ(clips->Playing(), "");
}

TEST(SimpleParticle, KeepsItsSystemsUntilItForgetsThem) {
    Ref<SceneObject> first = SceneObject::Create("first"), second = SceneObject::Create("second");
    Ref<ParticleSystem> firstCloud = first->AddComponent<ParticleSystem>();
    Ref<ParticleSystem> secondCloud =
        SceneObject::Create("below", second)->AddComponent<ParticleSystem>();
    firstCloud->Stop();
    secondCloud->Stop();
    Tessel::SimpleParticle particle;
    particle.Play();  // nothing yet
    EXPECT_FALSE(particle.IsPlaying());
    particle.Init(first);
    // Has no effect, since the particle still holds the systems of first. It takes others after
    // UnInit, which leaves the old ones playing.
    particle.Init(second);
    particle.Play();
    EXPECT_TRUE(firstCloud->IsPlaying());
    EXPECT_FALSE(secondCloud->IsPlaying());
    particle.UnInit();
    EXPECT_TRUE(firstCloud->IsPlaying());
    particle.Init(second);
    particle.Play();
    particle.SetMesh("counter");
    EXPECT_EQ(secondCloud->mesh, "counter");
    // Unlike UnInit, this stops the systems and keeps them.
    particle.Release();
    EXPECT_FALSE(secondCloud->IsPlaying());
    EXPECT_TRUE(particle.isInit());
}

}
